import {
  ageFault, experienceFault, largestExperience, qualificationFault, smallestExperience, surrenderFault, totalExperience,
  typesOutOfReach,
} from './licence-rules';

const worked = (...rows: [years: unknown, months?: unknown][]) =>
  rows.map(([yearsOfExperience, monthsOfExperience]) => ({ yearsOfExperience, monthsOfExperience }));
const studied = (...rows: [year: unknown, month?: unknown, requiredExperience?: unknown][]) =>
  rows.map(([completionYear, completionMonth, requiredExperience]) =>
    ({ completionYear, completionMonth, requiredExperience }));
/** Years stand for themselves here. */
const yearOf = (id: unknown) => id;
/**
 * Joins the key and its words, so an expected text such as 'AGE_VALIDATION_MSG 17 18' also proves
 * which numbers were handed over.
 */
const say = (key: string, words: unknown[]) => [key, ...words].join(' ');

describe('the rules of licences', () => {
  // Born on 24 December 2008, somebody is still 17 on the day before the birthday. An empty date
  // gives no fault.
  it.each([
    ['2008-12-23', undefined],
    ['2008-12-24', 'AGE_VALIDATION_MSG 17 18'],
    ['2044-12-23', 'VALID_DATE_MSG'],
    ['', undefined],
  ])('somebody born on %s may apply on 23 December 2026: %j', (birth, message) => {
    expect(ageFault(birth, say, new Date(2026, 11, 23))).toEqual(message && { field: 'dateOfBirth', message });
  });

  // Rounding after each row shows in the second case: 1/12 becomes 0.08, and 0.08 + 1/12 becomes
  // 0.16, where a single rounding at the end would give 0.17.
  it.each([
    [worked(['0']), '0'],
    [worked([0, 1], [0, 1]), '0.16'],
    [worked([2, 6], ['1', undefined], [null, '']), '3.5'],
  ])('%j add up to %s years', (rows, total) => expect(totalExperience(rows)).toBe(total));

  // June 2015 to the end of 2019 is 4 * 12 + 12 - 6 = 54 months. A year that is no number lifts
  // the limit, an empty year in the first row sets it to 0, and a year ahead can't make it
  // negative.
  it.each([
    [studied([2015, 6]), 2019, 54],
    [studied([2015, 12]), 2019, 48],
    [studied([2014, 11], [2012, 3], [2012, 1]), 2026, 177],
    [studied(['', 6], [2012, 3]), 2026, 0],
    [studied(['on record', 6]), 2026, Infinity],
    [studied([2020, 6], ['on record', 6]), 2026, Infinity],
    [studied([2030, 6]), 2026, 0],
  ])('%j leave room for work until %i: %d months', (rows, year, expected) => {
    expect(largestExperience(rows, yearOf, new Date(year, 5, 1))).toBe(expected);
  });

  // A required 0 counts as an answer and wins over 5, while an empty value is left out.
  it('asks for the experience of the least demanding qualification', () => {
    expect([[5, 2], [5, 0], [5, ''], ['', undefined]].map((years) =>
      smallestExperience(years.map((requiredExperience) => ({ requiredExperience }))))).toEqual([2, 0, 5, 0]);
  });

  // Whole months decide: three times 4 months meet 1 year, though the shown total would be 0.99.
  // With 55 months against room for 54, the mismatch is reported before the missing years, as that
  // check comes first.
  it.each([
    ['1300091', [2010, 6, 1], worked([0, 4], [0, 4], [0, 4]), undefined],
    ['1300091', [2010, 6, 2], worked([1, 11]), 'BP_APPLY_LIC_NOT_ENOUGH_EXP 2'],
    ['1300091', [2015, 6, 2], worked([4, 6]), undefined],
    ['1300091', [2015, 6, 5], worked([4, 7]), 'BP_APPLY_LIC_EDU_NOT_MATCH'],
    ['1300102', ['', '', 5], worked([3, 0]), undefined],
  ] as const)('type %s, studied %j, worked %j: %j', (type, study, work, message) => {
    expect(experienceFault(type, studied([...study]), work, yearOf, say, new Date(2019, 0, 1))?.message).toBe(message);
  });

  it('wants every qualification whole, but none of a developer', () => {
    const whole = { qualification: '1', instituteName: 'College', completionMonth: '6', completionYear: '23' };
    expect([[whole], [whole, { ...whole, instituteName: '' }], []].map((rows) => !qualificationFault('1300091', rows)))
      .toEqual([true, false, false]);
    expect(qualificationFault('1300102', [])).toBeUndefined();
  });

  it.each([
    ['1300094', ['1300092', '1300093']],
    ['1300099', ['1300098', '1300100', '1300101']],
  ])('lets type %s change to %j', (type, expected) => {
    const all = Array.from({ length: 14 }, (_, i) => String(1300090 + i));
    expect(all.filter((one) => !typesOutOfReach(type).includes(one))).toEqual(expected);
  });

  // Both bounds belong to the validity, and the time of day in the expiry date doesn't matter.
  it.each([
    ['2026-01-10', true], ['2027-01-09', true], ['2026-01-09', false], ['2027-01-10', false], ['', true],
  ])('a licence of 2026 can be given up from %s on: %s', (day, allowed) => {
    const validity = { licenseIssueDate: '2026-01-10', licenseExpiryDate: '2027-01-09T10:00:00' };
    expect(surrenderFault(day, validity, say)?.message)
      .toBe(allowed ? undefined : 'SURRENDER_LIC_VALIDATIN_MSG 10/01/2026 09/01/2027');
    expect(surrenderFault(day, { licenseIssueDate: '' }, say)).toBeUndefined();
  });
});
