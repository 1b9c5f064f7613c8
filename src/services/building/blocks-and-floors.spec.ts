/*
 * Checks how blocks and floors are summed and removed, and when a permission ends. The `building`
 * helper makes a building from short tuples, and `shown` writes its floors as block name plus
 * floor number, so that expectations stay readable.
 */
import { toIsoDay } from '../../common/util/days';
import { BlocksAndFloors, lastDayOfPermission } from './blocks-and-floors';

type Area = [units: string, area: string];

function building(...floors: [block: string, floor: string, homes?: Area, shops?: Area][]): BlocksAndFloors {
  const made = new BlocksAndFloors();
  // The set adds a block once, however many floors name it; a second `addBlock` with that name
  // would be refused.
  new Set(floors.map(([block]) => block)).forEach((buildingBlockName) => made.addBlock({ buildingBlockName }));
  floors.forEach(([blockName, cmbfloorNumber, homes = ['0', '0'], shops = ['0', '0']]) => made.addFloor({
    blockName, cmbfloorNumber, noOfResidentUnit: homes[0], areaOfResidentUnit: homes[1], noOfNonresidentUnit: shops[0],
    areaOfNonresidentUnit: shops[1],
  }));
  return made;
}
const shown = ({ floors }: BlocksAndFloors) => floors.map((one) => `${one.blockName}${one.cmbfloorNumber}`);

describe('blocks and floors', () => {
  // In the third row the homes measure 0.1 + 0.2, which floating point makes slightly more than
  // 0.3; rounding brings back '0.3'. Empty texts count as 0, so the built-up area is 0.1 + 1.25 +
  // 0.2 = 1.55.
  it.each([
    [building(), ['0', '0', '0'], ['0', '0']],
    [building(['A', '0', ['2', '10.5']], ['A', '1', ['1', '2']]), ['3', '0', '12.5'], ['12.5', '0']],
    [building(['A', '0', ['1', '0.1'], ['2', '1.25']], ['B', '0', ['1', '0.2'], ['', '']]), ['2', '2', '1.55'], ['0.3', '1.25']],
  ])('are added up to the third decimal (%#)', ({ totals, areas }, units, sums) => {
    // The values are compared by position, so the order of the properties in the two getters
    // matters here.
    expect(Object.values(totals)).toEqual(units);
    expect(Object.values(areas)).toEqual(sums);
  });

  it('go together: a block with its floors, a floor with its double', () => {
    const made = building(['A', '0'], ['A', '0'], ['A', '1'], ['B', '0']);
    expect(made.addBlock({ buildingBlockName: 'B' })).toEqual({ field: 'buildingBlockName', message: 'BLOCK_NAME_USED' });
    made.removeFloor(0);
    expect(shown(made)).toEqual(['A1', 'B0']);
    expect(made.removeBlock(0)).toBe('A');
    expect([made.names, shown(made)]).toEqual([['B'], ['B0']]);
  });

  it.each([
    ['2023-06-15', '2024-06-14'], ['2024-02-29', '2025-02-28'], ['2023-03-01', '2024-02-29'], ['2023-12-31', '2024-12-30'],
  ])('may be built from %s to %s', (from, to) => {
    // Built from its parts, the date is local midnight; `new Date(from)` would read UTC and could
    // fall on the day before. Months count from 0.
    const [year, month, day] = from.split('-').map(Number);
    expect(toIsoDay(lastDayOfPermission(new Date(year, month - 1, day)))).toBe(to);
  });
});
