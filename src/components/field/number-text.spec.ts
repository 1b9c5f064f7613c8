import { NumberKind, asNumber } from './number-text.directive';

describe('a number field', () => {
  it.each<[NumberKind, string, string]>([
    ['coordinate', '72,5714', '72.5714'],
    ['coordinate', '72,571', '72.571'],
    ['coordinate', '७२.५७', '72.57'],
    ['coordinate', ' 72.5714 ', '72.5714'],
    ['decimal', '.5', '0.5'],
    ['decimal', '12,5', '12.5'],
    ['figures', '९००', '900'],
    ['phone', '+९१ 90', '+91 90'],
  ])('of kind %s holds "%s" as %s', (kind, typed, held) => expect(asNumber(typed, kind)).toBe(held));

  it.each<[NumberKind, string]>([
    ['decimal', '1,250'], ['decimal', '12,50,000'], ['coordinate', '72 34 12'], ['coordinate', '-23.02'],
    ['coordinate', '72.5714° E'], ['figures', '1.5'], ['figures', '1,5'], ['figures', '12 a'],
  ])('of kind %s makes no other number of "%s"', (kind, typed) => expect(asNumber(typed, kind)).toBe(typed));
});
