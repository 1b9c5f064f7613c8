/*
 * Checks the sums behind the tab bar on plain numbers, without drawing it.
 */
import { centred, sharedWidth } from './scrollable-tabs.directive';

it('fills the bar with few tabs, lets many scroll, and centres the selected one', () => {
  expect(sharedWidth([96, 96, 96], 360)).toBe(120);
  expect(sharedWidth(Array(10).fill(96), 360)).toBeUndefined();
  expect(sharedWidth([], 360)).toBeUndefined();
  // 864 + 96 / 2 - 360 / 2 = 732.
  expect(centred(864, 96, 360)).toBe(732);
});
