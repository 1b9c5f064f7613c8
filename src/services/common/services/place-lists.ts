import { LogUtil } from '../../../common/util/log-util';
import { DropDown } from '../../../model/common/drop-down';
import type { cmnServices } from './services.service';

export type Level = 'country' | 'state' | 'district' | 'city';
export const LEVELS: Level[] = ['country', 'state', 'district', 'city'];

type Id = string | number | null | undefined;

/** The four lists of an address, each under the choice above it. */
export class PlaceLists {
  readonly lists: Record<Level, DropDown[]> = { country: [], state: [], district: [], city: [] };
  private readonly asked: Partial<Record<Level, number>> = {};

  constructor(private readonly common: cmnServices) {}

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

  /** The list under a choice. A late answer to an earlier choice changes nothing. */
  async load(level: Level, parent?: Id): Promise<DropDown[]> {
    const question = (this.asked[level] = (this.asked[level] ?? 0) + 1);
    try {
      const options = await this.read(level, parent);
      if (question === this.asked[level]) {
        this.lists[level] = options;
      }
    } catch (error) {
      LogUtil.error('a list of places could not be read', error);
    }
    return this.lists[level];
  }

  /** All four at once, each under the id that is given above it. */
  async loadAll(ids: Partial<Record<Level, Id>>): Promise<void> {
    await Promise.all(LEVELS.map((level, i) => this.load(level, i ? ids[LEVELS[i - 1]] : undefined)));
  }
}
