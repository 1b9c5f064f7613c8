import { LogUtil } from '../../../common/util/log-util';
import { DropDown } from '../../../model/common/drop-down';

/** The options of a field. When they could not be had, the field is tapped to ask for them once more. */
export type Options = DropDown[] & { again?: () => Promise<unknown> };

/** An empty list in the place of one that did not come. */
export function missingOptions(again: () => Promise<unknown>): Options {
  return Object.assign([], { again });
}

/**
 * The lists that a page offers, by the names of their fields:
 *
 *     this.offered.load('ward', () => this.common.getWardFromDB(ulbCode, zone, langId));
 *
 * Of several questions for one field only the newest counts.
 */
export class OfferedLists {
  readonly lists: Record<string, Options> = {};
  private readonly newest: Record<string, symbol> = {};
  private readonly answered = new Set<string>();

  /** Offers what the question gives. A page can't choose from a list that belongs to a former answer: that one goes. */
  async load(field: string, question: () => Promise<DropDown[] | undefined>): Promise<void> {
    const asked = this.begin(field);
    let options: DropDown[] | undefined;
    try {
      options = await question();
    } catch (error) {
      LogUtil.error('a list could not be read', field, error);
    }
    if (this.newest[field] === asked) {
      this.lists[field] = options ?? missingOptions(() => this.load(field, question));
      if (options) {
        this.answered.add(field);
      }
    }
  }

  /** Offers options that are known already; what was asked before changes nothing any more. */
  set(field: string, options: DropDown[]): void {
    this.begin(field);
    this.lists[field] = options;
    this.answered.add(field);
  }

  /** Whether it is known that there is nothing to choose: nobody can be asked to fill such a field. */
  hasNone(field: string): boolean {
    return this.answered.has(field) && !this.lists[field]?.length;
  }

  private begin(field: string): symbol {
    this.answered.delete(field);
    this.lists[field] = [];
    return (this.newest[field] = Symbol());
  }
}
