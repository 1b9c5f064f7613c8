import { BuildingBlockFloorDetailsModel, BuildingFloorDetailsModel } from '../../model/building/use-certificate';

type Block = BuildingBlockFloorDetailsModel;
type Floor = BuildingFloorDetailsModel;

/** Areas are measured to the third decimal; sums have no longer tail. */
export function sumOf<T extends object>(rows: T[], ...fields: (keyof T)[]): number {
  const sum = rows.flatMap((row) => fields.map((field) => Number(row[field]) || 0)).reduce((all, one) => all + one, 0);
  return Number(sum.toFixed(3));
}

/** Units and built-up area over all floors, by the names of their fields. */
export function totalsOf(floors: Floor[]): Record<string, string> {
  return {
    totalResidentialUnits: String(sumOf(floors, 'noOfResidentUnit')),
    totalNonResidentialUnits: String(sumOf(floors, 'noOfNonresidentUnit')),
    totalBuildUpArea: String(sumOf(floors, 'areaOfResidentUnit', 'areaOfNonresidentUnit')),
  };
}

export function areasOf(floors: Floor[]): { totalAreaResidentialUnits: string; totalAreaNonResidentialArea: string } {
  return {
    totalAreaResidentialUnits: String(sumOf(floors, 'areaOfResidentUnit')),
    totalAreaNonResidentialArea: String(sumOf(floors, 'areaOfNonresidentUnit')),
  };
}

/** A block goes with its floors. */
export function withoutBlock(name: unknown, blocks: Block[], floors: Floor[]): { blocks: Block[]; floors: Floor[] } {
  return {
    blocks: blocks.filter((block) => block.buildingBlockName !== name),
    floors: floors.filter((floor) => floor.blockName !== name),
  };
}

/** A floor may stand there twice: then both go. */
export function withoutFloor(gone: Floor, floors: Floor[]): Floor[] {
  return floors.filter((floor) =>
    floor.blockName !== gone.blockName || String(floor.cmbfloorNumber) !== String(gone.cmbfloorNumber));
}

/** A permission is valid for a year: until the day before it began. */
export function lastDayOfPermission(begins: Date): Date {
  return new Date(begins.getFullYear() + 1, begins.getMonth(), begins.getDate() - 1);
}
