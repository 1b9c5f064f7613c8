/*
 * Checks the grouping by three figures and then pairs, and that shown amounts and plain words come
 * out unchanged.
 */
import { rupees } from './rupees';

describe('a shown amount', () => {
  it.each([
    [0, '₹ 0'], [999, '₹ 999'], ['1562.5', '₹ 1,562.5'], [125000, '₹ 1,25,000'], ['125,000.50', '₹ 1,25,000.50'],
    [-12345678, '₹ -1,23,45,678'], ['1234.56789', '₹ 1,234.56789'], ['₹ 1,250', '₹ 1,250'], ['As per rules', 'As per rules'],
    [undefined, ''],
  ])('%j reads "%s"', (amount, shown) => expect(rupees(amount)).toBe(shown));
});
