/*
 * Checks the form rules as plain functions on literal values. The fault functions return undefined
 * when all is well, so the tables negate the result to compare it with a boolean.
 */
import {
  commencementFault, employeeTotals, exemptionFault, rcDateFault, repeatsSalaryRange, rowTotal,
} from './tax-rules';

describe('the rules of professional tax', () => {
  it('adds up employees and tax; a row without tax counts its employees', () => {
    // Tax is 3 × 200 + 2 × 150 = 900; the row without tax gives "0", and "-2" counts nobody, so
    // the people are 3 + 2 + 4 = 9.
    const rows = [{ noOfEmp: '3', tax: 200 }, { noOfEmp: 2, tax: '150' }, { noOfEmp: 4 }, { noOfEmp: '-2', tax: 200 }]
      .map((row) => ({ ...row, totalAmount: rowTotal(row) }));
    expect(employeeTotals(rows)).toEqual({ totalNoOfEmp: '9', totalTaxAmount: '900' });
  });

  it('finds a salary range that another row has', () => {
    // Codes are compared as text, so "1" repeats 1, while blank ranges never repeat each other.
    const rows = [{ salaryRangeCode: '1' }, { salaryRangeCode: 1 }, { salaryRangeCode: '' }, { salaryRangeCode: '' }];
    expect([0, 1, 2].map((i) => repeatsSalaryRange(rows, i))).toEqual([true, true, false]);
  });

  it.each([[65, '', true], ['64', 40, true], [64, '39', false], ['', '5', false], [64, null, false]])(
    'exempts age %s with a disability of %s: %s', (age, disability, expected) => {
      expect(!exemptionFault({ age, disabilityPerc: disability }, 65, 'TOO_YOUNG')).toBe(expected);
    });

  // Both ends are allowed; one day outside either is a fault.
  it.each([
    ['2026-01-10', '2026-01-10', '2026-02-01', true],
    ['2026-02-01', '2026-01-10', '2026-02-01', true],
    ['2026-01-09', '2026-01-10', '2026-02-01', false],
    ['2026-02-02', '2026-01-10', '2026-02-01', false],
  ])('takes %s as a day between %s and %s: %s', (rcDate, commDate, rcRegDate, expected) => {
    expect(!rcDateFault({ rcDate, commDate, rcRegDate }, (key) => key)).toBe(expected);
    expect(commencementFault(commDate, rcRegDate)).toBeUndefined();
    expect(commencementFault('2026-02-02', rcRegDate)?.field).toBe('commDate');
  });
});
