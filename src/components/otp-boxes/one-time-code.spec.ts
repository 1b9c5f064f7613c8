/*
 * Compares the two ways of joining the boxes: with the third box untouched, one skips the gap and
 * gives 489, the other stops at 48.
 */
import { joinBoxes, joinTouchedBoxes } from './one-time-code';

describe('a one-time code', () => {
  it.each([
    [{}, '', undefined],
    [{ otp1: '4', otp2: '8', otp4: '9' }, '489', '48'],
    [{ otp1: '4', otp2: '', otp3: '9' }, '49', '49'],
    [{ otp2: '8', otpCode: 'old' }, '8', 'old'],
  ])('joins %o', (boxes, all, touched) => {
    expect(joinBoxes(boxes)).toBe(all);
    expect(joinTouchedBoxes(boxes)).toBe(touched);
  });
});
