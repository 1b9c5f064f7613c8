/*
 * Checks the tax estimate, the employer's tax and the water rates against the real rate tables of
 * the app, so a changed rate can fail a test as well as changed code. A building is written as one
 * line of text, which `estimate` takes apart and sends through the same lookups of rates that
 * precede the calculation.
 */
import { PropertyBaseTax } from '../../config/module/property-tax/propertytaxrate.config';
import { SALARY_SLABS, employerTax } from './employer-tax';
import { waterRatesOf } from './fees';
import { ageGroup, baseRatesOf, estimatePropertyTax, factorsOf } from './property-tax';

const THIS_YEAR = 2026;

/** "municipality | type | location | age | area | occupancy | usage". */
function estimate(line: string, taxes = { waterTax: '', cleaningTax: '', otherTax: '' }) {
  const [ulb, propertyType, locationType, age, totalArea, occupancyType, buildingGroup] = line.split(' | ');
  // An empty age must stay an empty year: `Number('')` is 0 and would make it a building of 2026.
  // Age 15 becomes '2011', from which the calculation gets 15 back.
  return estimatePropertyTax({
    propertyType, locationType, totalArea, occupancyType, buildingGroup, ...taxes,
    constructionYear: age && String(THIS_YEAR - Number(age)),
  }, baseRatesOf(ulb), factorsOf(propertyType), THIS_YEAR);
}

describe('the property tax of a building', () => {
  // Municipality 7 has no base rates and the last building has no age. Either way a rate is '',
  // which counts as 0 and makes the whole product 0.
  it.each([
    ['8 | residential | A | 15 | 100 | SELF | personal', 1562.5],
    ['9 | nonresidential | B | 35 | 2 | TENANT | shop', 102.94],
    // Exactly 3.125: half a paisa goes up.
    ['11 | residential | A | 5 | 1 | SELF | plot', 3.13],
    ['8 | nonresidential | A | 5 | 100 | SELF | temple', 0],
    ['7 | residential | A | 5 | 100 | SELF | personal', 0],
    ['8 | residential | A |  | 100 | SELF | personal', 0],
  ])('%s: %s', (line, expected) => {
    expect(estimate(line).generalTax).toBe(expected);
  });

  it('adds the other taxes without the crumbs of binary sums', () => {
    const { generalTax, totalOther, total } = estimate(
      '8 | residential | A | 15 | 100 | SELF | personal', { waterTax: '500.1', cleaningTax: '200.2', otherTax: '' });
    // The empty field counts as 0. `toEqual` compares numbers exactly, so a sum left unrounded
    // could fail here.
    expect([generalTax, totalOther, total]).toEqual([1562.5, 700.3, 2262.8]);
  });

  it('finds the group of an age', () => {
    // Both sides of each border: the last age still belongs to its group, and 41 is past them all.
    expect([0, 10, 11, 20, 21, 30, 31, 40, 41].map(ageGroup)).toEqual(
      ['0to10', '0to10', '11to20', '11to20', '21to30', '21to30', '31to40', '31to40', 'other']);
  });

  it('has two rates for each municipality from 8 to 170, the higher one for business', () => {
    expect(PropertyBaseTax.map((one) => Number(one.ulbCode))).toEqual(Array.from({ length: 163 }, (_, i) => i + 8));
    // The negated comparison also catches a rate that is no number, since comparing with NaN is
    // false; `>=` would let it through.
    expect(PropertyBaseTax.filter(({ baseRate: [home, business] }) => !(Number(home.rate) < Number(business.rate))))
      .toEqual([]);
  });
});

it('adds up what an employer pays', () => {
  const taxOf = (counts: string[]) =>
    employerTax(Object.fromEntries(SALARY_SLABS.map(({ label }, i) => [label, counts[i]])));
  // Empty counts are 0, and the two lowest ranges cost nothing. One employee in each of the others
  // makes 80 + 150 + 200 = 430.
  expect([['', '', '', '', ''], ['5', '7', '', '', ''], ['', '', '1', '1', '1'], ['', '', '', '', '12']].map(taxOf))
    .toEqual([0, 0, 430, 2400]);
});

it('finds the water rates of a municipality by its whole code', () => {
  expect(waterRatesOf('46').map((row) => row.rate)).toEqual(['50000', '0']);
  // '6' is the end of '46', so a match on part of the code would find rows here.
  expect(waterRatesOf('6')).toEqual([]);
});
