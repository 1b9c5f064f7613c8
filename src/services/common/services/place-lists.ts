import { DropDown } from '../../../model/common/drop-down';
import { OfferedLists, Options, comingOptions } from './offered-lists';
import type { cmnServices } from './services.service';

export type Level = 'country' | 'state' | 'district' | 'city';
export const LEVELS: Level[] = ['country', 'state', 'district', 'city'];

type Id = string | number | null | undefined;

/** The four lists of an address, each under the choice above it. */
export class PlaceLists {
  private readonly offered: OfferedLists;
  readonly lists: Record<Level, Options>;

  /** `arrived` is told of every list that comes. */
  constructor(private readonly common: cmnServices, arrived?: (level: Level, options: DropDown[]) => void) {
    this.offered = new OfferedLists(arrived as ConstructorParameters<typeof OfferedLists>[0]);
    LEVELS.forEach((level) => (this.offered.lists[level] = comingOptions()));
    this.lists = this.offered.lists as Record<Level, Options>;
  }

  private read(level: Level, parent: Id): Promise<DropDown[]> {
    const langId = this.common.langId;
    if (level === 'country') {
      return this.common.getcountryFromDB(langId);
    }
    if (parent === undefined || parent === null || parent === '') {
      return Promise.resolve([]);
    }
    return level === 'state' ? this.common.getStateFromDB(parent, langId)
      : level === 'district' ? this.common.getDistrictFromDB(parent, langId)
      : this.common.getCityFromDB(parent, langId);
  }

  /** The list under a choice. */
  load(level: Level, parent?: Id): Promise<DropDown[] | undefined> {
    return this.offered.refresh(level, () => this.read(level, parent));
  }

  /** Whether it is known that nothing can be chosen there. */
  hasNone(level: Level): boolean {
    return this.offered.hasNone(level);
  }

  /** All four at once, each under the id that is given above it. */
  async loadAll(ids: Partial<Record<Level, Id>>): Promise<void> {
    await Promise.all(LEVELS.map((level, i) => this.load(level, i ? ids[LEVELS[i - 1]] : undefined)));
  }
}
