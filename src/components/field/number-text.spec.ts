/*
 * Runs the three text functions of the number directive on plain strings, with no form or input,
 * and fixes which spellings become the same number and which stay as typed.
 */
import { NumberKind, asAccount, asMobile, asNumber } from './number-text.directive';

describe('a number field', () => {
  // Eleven figures such as 98765432100 fit no known prefix before a ten-figure number, so they
  // stay whole.
  it.each([
    ['98765 43210 ', '9876543210'], ['+91 98765-43210', '9876543210'], ['\u202a+91 98765 43210\u202c', '9876543210'],
    ['098765 43210', '9876543210'], ['९८७६५४३२१०', '9876543210'], ['919876543210', '9876543210'],
    ['98765432100', '98765432100'], ['+44 98765 43210', '+44 98765 43210'],
  ])('takes "%s" for the mobile number %s', (typed, held) => expect(asMobile(typed)).toBe(held));

  // Twelve bare figures keep their 91 here, since they may be a user name; the plus sign is what
  // sends the second case on to asMobile.
  it.each([
    ['919876543210', '919876543210'], ['+91 98765 43210', '9876543210'], ['९८७६५४३२१० ', '9876543210'],
    ['asha१@example.com ', 'asha1@example.com'],
  ])('takes "%s" for the user name %s', (typed, held) => expect(asAccount(typed)).toBe(held));

  // Four figures after the comma in 72,5714 rule out thousands, so the comma becomes a point.
  it.each<[NumberKind, string, string]>([
    ['coordinate', '72,5714', '72.5714'],
    ['coordinate', '७२.५७', '72.57'],
    ['coordinate', ' 72.5714 ', '72.5714'],
    ['decimal', '.5', '0.5'],
    ['decimal', '12,5', '12.5'],
    ['figures', '९००', '900'],
    ['phone', '+९१ 90', '+91 90'],
  ])('of kind %s holds "%s" as %s', (kind, typed, held) => expect(asNumber(typed, kind)).toBe(held));

  it.each<[NumberKind, string]>([
    ['decimal', '1,250'], ['coordinate', '254,321'], ['decimal', '12,50,000'], ['coordinate', '72 34 12'], ['coordinate', '-23.02'],
    ['coordinate', '72.5714° E'], ['figures', '1.5'], ['figures', '1,5'], ['figures', '12 a'],
  ])('of kind %s makes no other number of "%s"', (kind, typed) => expect(asNumber(typed, kind)).toBe(typed));
});
