/*
 * Checks that a list is read alike whether it comes as an array, as an object with numbered or
 * named keys, or as its only entry.
 */
import { PROPERTY } from '../../water/water-look-ups';
import { PROFESSION } from '../../professional-tax/tax-look-ups';
import { valuesOf } from './look-up';
import { extractDropDownData } from './option-lists';

const [first, second] = [{ columnId: '1', columnName: 'Ann' }, { columnId: '2', columnName: 'Bob' }];

it.each([
  [[second, first], ['Ann', 'Bob']], [{ 0: second, 1: first }, ['Ann', 'Bob']], [{ a: second, b: first }, ['Ann', 'Bob']],
  [first, ['Ann']], [undefined, []], ['', []], [[null, first], ['Ann']],
])('offers what stands in %j', (list, names) => {
  // `second` stands before `first` in the longer inputs, so Ann before Bob also proves the
  // sorting.
  expect(extractDropDownData({ list }, 'list').map(({ dropdownValue }) => dropdownValue)).toEqual(names);
});

it('reads a list of one that comes as that entry itself', () => {
  const property = PROPERTY.found!({ 'Property Type': '140210879', 'Owner Details': { 'Owner Name': 'Asha' } })!;
  expect(valuesOf(PROPERTY.offers as never, property)).toMatchObject({ typeOfProperty: '140210879', ownerName: 'Asha' });
  const row = ['2901', 'Medical professions', '2500'];
  // A row is an array itself, so a bare row must not be taken for a list of three entries.
  expect([[row], row, undefined].map((subCatList) => PROFESSION.found!({ subCatList }))).toEqual([row, row, undefined]);
});
