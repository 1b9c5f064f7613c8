import { heldRows } from '../../common/util/rows';
import { BuildingBlockFloorDetailsModel, BuildingFloorDetailsModel } from '../../model/building/use-certificate';
import { Reply } from '../common/http/backend';
import { Fault } from '../common/services/fault';

type Block = BuildingBlockFloorDetailsModel;
type Floor = BuildingFloorDetailsModel;

/** Areas are measured to the third decimal; sums have no longer tail. */
export function sumOf<T extends object>(rows: T[], ...fields: (keyof T)[]): number {
  const sum = rows.flatMap((row) => fields.map((field) => Number(row[field]) || 0)).reduce((all, one) => all + one, 0);
  return Number(sum.toFixed(3));
}

/** The register may write a block's name in other capitals at its floors, or as a number. */
function isSameBlock(first: unknown, second: unknown): boolean {
  const [one, other] = [first, second].map((name) => String(name ?? '').trim().toLowerCase());
  return one === other;
}

/**
 * The blocks of a building with their floors: as a permission brings them, or as the citizen adds them. A block goes
 * with its floors.
 */
export class BlocksAndFloors {
  blocks: Block[] = [];
  floors: Floor[] = [];

  /** What a permission says of them. */
  load(found: Reply): void {
    const loaded = { operationFlag: 'N' };
    this.blocks = heldRows(found['bpmBuildingBlockDtlsBean'])
      .map((row) => Object.assign(new BuildingBlockFloorDetailsModel(), row, loaded));
    this.floors = heldRows(found['bpmBuildFloorDtlsTxnBean'])
      .map((row) => Object.assign(new BuildingFloorDetailsModel(), row, loaded));
  }

  get names(): string[] {
    return this.blocks.map((block) => String(block.buildingBlockName ?? ''));
  }

  /** The floors of the blocks with these names. Those of no named block belong to the one without a name. */
  floorsOf(blocks: ReadonlySet<string>): Floor[] {
    return this.floors.filter(({ blockName }) =>
      blocks.has(this.names.find((name) => isSameBlock(name, blockName)) ?? ''));
  }

  /** Names tell the blocks apart. */
  addBlock(row: Partial<Block>): Fault | undefined {
    if (this.names.some((name) => isSameBlock(name, row.buildingBlockName))) {
      return { field: 'buildingBlockName', message: 'BLOCK_NAME_USED' };
    }
    this.blocks.push(Object.assign(new BuildingBlockFloorDetailsModel(), row, { operationFlag: 'A' }));
    return undefined;
  }

  /** Gives back its name. */
  removeBlock(position: number): string {
    const name = this.names[position];
    this.blocks = this.blocks.filter((block) => block.buildingBlockName !== name);
    this.floors = this.floors.filter((floor) => floor.blockName !== name);
    return name;
  }

  addFloor(row: Partial<Floor>): void {
    this.floors.push(Object.assign(new BuildingFloorDetailsModel(), row, { floorDetailsId: '0', operationFlag: 'A' }));
  }

  /** A floor may stand there twice: then both go. */
  removeFloor(position: number): void {
    const gone = this.floors[position];
    this.floors = this.floors.filter((floor) =>
      floor.blockName !== gone.blockName || String(floor.cmbfloorNumber) !== String(gone.cmbfloorNumber));
  }

  /** Units and built-up area over all floors, by the names of their fields. */
  get totals(): Record<string, string> {
    return {
      totalResidentialUnits: String(sumOf(this.floors, 'noOfResidentUnit')),
      totalNonResidentialUnits: String(sumOf(this.floors, 'noOfNonresidentUnit')),
      totalBuildUpArea: String(sumOf(this.floors, 'areaOfResidentUnit', 'areaOfNonresidentUnit')),
    };
  }

  get areas(): { totalAreaResidentialUnits: string; totalAreaNonResidentialArea: string } {
    return {
      totalAreaResidentialUnits: String(sumOf(this.floors, 'areaOfResidentUnit')),
      totalAreaNonResidentialArea: String(sumOf(this.floors, 'areaOfNonresidentUnit')),
    };
  }
}

/** A permission is valid for a year: until the day before it began. */
export function lastDayOfPermission(begins: Date): Date {
  return new Date(begins.getFullYear() + 1, begins.getMonth(), begins.getDate() - 1);
}
