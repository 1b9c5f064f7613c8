import { heldRows } from '../../common/util/rows';
import { isSame } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { option } from '../common/db/drop-down.service';
import { Reply } from '../common/http/backend';
import { Fault } from '../common/services/fault';
import { isBlank } from '../common/services/form-values';
import { OfferedLists, Options, comingOptions, missingOptions } from '../common/services/offered-lists';
import { NATURES } from './licence-rows';
import { Say } from './shop-rules';

/** Where the natures of business of a shop are chosen. */
export interface NatureChoice {
  /** The municipality that the form names now. */
  ulbCode(): unknown;
  /** Its natures; nothing when they did not come, which has been said then. */
  ask(): Promise<DropDown[] | undefined>;
  /** These can be chosen from now on. */
  offer(natures: Options): void;
  /** Takes back what was chosen and is not in the new list. True when something went. */
  giveUp(isListed: (id: unknown) => boolean): boolean;
}

/**
 * Every municipality has its own natures of business. Until those of a new one have come, what was chosen from the
 * former list can't be sent.
 */
export class Natures {
  private readonly offered = new OfferedLists();
  private areForeign = false;
  /** The licence that was found. It keeps its natures, also when they are on offer no more. */
  licence: Reply = {};

  constructor(private readonly choice: NatureChoice) {}

  /** Offers the list of the municipality; when it did not come, a tap on the field asks again. */
  async load(): Promise<DropDown[] | undefined> {
    const asked = this.offered.load(NATURES, () => this.choice.ask());
    this.choice.offer(comingOptions());
    const natures = await asked;
    const { [NATURES]: list } = this.offered.lists;
    this.choice.offer(list.again ? missingOptions(() => this.load()) : this.withKept(list));
    return natures;
  }

  /** With what the licence has already, under the names that it has there. */
  withKept(natures: DropDown[]): DropDown[] {
    const { choice, licence } = this;
    const kept = heldRows<Reply>(isSame(choice.ulbCode(), licence['ulbCode']) ? licence[NATURES] : [])
      .filter(({ busNatCode }) => !isBlank(busNatCode) && !isIn(natures, busNatCode));
    return [...natures, ...kept.map(({ busNatCode, busNatDesc }) => option(busNatCode, busNatDesc || busNatCode))];
  }

  /** Another municipality was chosen. True when something that was chosen went. */
  async renew(): Promise<boolean> {
    this.areForeign = true;
    return this.settle(await this.load());
  }

  private settle(natures: DropDown[] | undefined): boolean {
    this.areForeign &&= !natures;
    const all = natures && this.withKept(natures);
    return !!all && this.choice.giveUp((id) => isIn(all, id));
  }

  /** What did not come is asked for once more. */
  async fault(field: string, say: Say): Promise<Fault | undefined> {
    if (!this.areForeign) {
      return undefined;
    }
    const { [NATURES]: natures } = this.offered.lists;
    const isLost = natures.length ? this.settle(natures) : await this.renew();
    return isLost ? { field, message: say('PLEASE_CHK_DETAIL', [say('NATURE_OF_BUSINESS')]) }
      : this.areForeign ? { field } : undefined;
  }
}

function isIn(natures: DropDown[], id: unknown): boolean {
  return natures.some(({ dropdownId }) => isSame(dropdownId, id));
}
