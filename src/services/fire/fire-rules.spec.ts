/*
 * Checks the rules of certificates as plain calls, mostly from tables of input and expected
 * answer. Faults are compared by their message key, and undefined stands for no fault. The current
 * day is passed in, so the results don't hang on the clock.
 */
import { FIRE_DOCUMENTS } from '../../config/module/fire/fire.config';
import { daysOfVisit, documentsOf, renewalFault, typeFault, typeOfHeight, zeroFault } from './fire-rules';

describe('the rules of fire safety certificates', () => {
  // The limit itself still counts as low: 18 metres refuses the high type 3400008, while 18.5
  // passes. Type 3400054 is neither, so 40 metres raises nothing.
  it.each([
    ['3400008', '18', 'MSG_LOW_RISE_BUILDING'], ['3400008', '18.5', undefined], ['3400009', '18', undefined],
    ['3400009', 19, 'MSG_HIGH_RISE_BUILDING'], ['3400054', '40', undefined],
  ])('takes type %s at %s metres: %s', (type, height, fault) => {
    expect(typeFault(type, height)?.message).toBe(fault);
    expect(typeOfHeight(height)).toBe(Number(height) > 18 ? '3400008' : '');
  });

  it.each([['', false], [' ', false], [null, false], ['0', false], ['-3', false], ['0.5', true], ['12', true]])(
    'tells whether "%s" is above 0: %s', (value, expected) => expect(!zeroFault('height', value)).toBe(expected));

  it('asks every type of building for its documents, and for no other', () => {
    // Holds only while `DECLARATION` stands last in `FIRE_DOCUMENTS`, after six others; adding or
    // moving a document changes this.
    expect(documentsOf('3400054')).toEqual({
      shown: [FIRE_DOCUMENTS.DECLARATION],
      hidden: Object.values(FIRE_DOCUMENTS).slice(0, 6),
    });
    expect(documentsOf('3400009').shown).toHaveLength(4);
    expect(documentsOf('3400008').hidden).toEqual([FIRE_DOCUMENTS.DECLARATION]);
  });

  // Months count from 0, so this is 23 December 2026, at 01:30. A certificate that ends on that
  // very day is still not expired.
  const today = new Date(2026, 11, 23, 1, 30);
  // A flag of 0 wins over a date long past. A null flag is not pending, although `Number(null)` is
  // 0.
  it.each([
    [{ cmnApprFlag: '0', validTillDate: '2020-01-01' }, 'PENDING_APPROVE'],
    [{ cmnApprFlag: 1 }, 'LICENSE_NOT_EXPIRED'],
    [{ cmnApprFlag: null, validTillDate: '2020-01-01' }, undefined],
    [{ cmnApprFlag: '1', validTillDate: '2026-12-23' }, 'LICENSE_NOT_EXPIRED'],
    [{ cmnApprFlag: '1', validTillDate: '22/12/2026' }, undefined],
    [{ cmnApprFlag: '1', validTillDate: new Date(2027, 0, 1).getTime() }, 'LICENSE_NOT_EXPIRED'],
    [{ cmnApprFlag: '1', validTillDate: 'Dec 24, 2026' }, 'LICENSE_NOT_EXPIRED'],
    [{ cmnApprFlag: '1', validTillDate: 'by next winter' }, undefined],
  ])('answers a renewal of %j with %s', (row, fault) => expect(renewalFault(row, today)).toBe(fault));

  it('counts the days of a visit by the calendar', () => {
    expect(daysOfVisit('2026-12-31', '2027-01-01')).toBe(1);
    // Both ends on one day count 0, not 1.
    expect(daysOfVisit('2026-12-31', '2026-12-31')).toBe(0);
    expect(daysOfVisit('2026-12-31', '2026-12-30')).toBe(-1);
    // A missing day gives undefined, which can't be mistaken for the 0 of a single day.
    expect(daysOfVisit('', '2026-12-30')).toBeUndefined();
  });
});
