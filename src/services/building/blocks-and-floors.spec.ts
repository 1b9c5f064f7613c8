import { toIsoDay } from '../../common/util/days';
import { BuildingFloorDetailsModel } from '../../model/building/use-certificate';
import { areasOf, lastDayOfPermission, totalsOf, withoutBlock, withoutFloor } from './blocks-and-floors';

const floor = (blockName: string, cmbfloorNumber: string, homes = ['0', '0'], shops = ['0', '0']) =>
  Object.assign(new BuildingFloorDetailsModel(), {
    blockName, cmbfloorNumber, noOfResidentUnit: homes[0], areaOfResidentUnit: homes[1], noOfNonresidentUnit: shops[0],
    areaOfNonresidentUnit: shops[1],
  });
const shown = (floors: BuildingFloorDetailsModel[]) => floors.map((one) => `${one.blockName}${one.cmbfloorNumber}`);

describe('blocks and floors', () => {
  it.each([
    [[], ['0', '0', '0'], ['0', '0']],
    [[floor('A', '0', ['2', '10.5']), floor('A', '1', ['1', '2'])], ['3', '0', '12.5'], ['12.5', '0']],
    [[floor('A', '0', ['1', '0.1'], ['2', '1.25']), floor('B', '0', ['1', '0.2'], ['', ''])], ['2', '2', '1.55'], ['0.3', '1.25']],
  ])('are added up to the third decimal (%#)', (floors, totals, areas) => {
    expect(Object.values(totalsOf(floors))).toEqual(totals);
    expect(Object.values(areasOf(floors))).toEqual(areas);
  });

  it('go together: a block with its floors, a floor with its double', () => {
    const floors = [floor('A', '0'), floor('A', '0'), floor('A', '1'), floor('B', '0')];
    expect(shown(withoutFloor(floors[0], floors))).toEqual(['A1', 'B0']);
    const blocks = ['A', 'B'].map((buildingBlockName) => ({ operationFlag: 'A', rowNumber: '0', buildingBlockName }));
    const left = withoutBlock('A', blocks, floors);
    expect([left.blocks.map((one) => one.buildingBlockName), shown(left.floors)]).toEqual([['B'], ['B0']]);
  });

  it.each([
    ['2023-06-15', '2024-06-14'], ['2024-02-29', '2025-02-28'], ['2023-03-01', '2024-02-29'], ['2023-12-31', '2024-12-30'],
  ])('may be built from %s to %s', (from, to) => {
    const [year, month, day] = from.split('-').map(Number);
    expect(toIsoDay(lastDayOfPermission(new Date(year, month - 1, day)))).toBe(to);
  });
});
