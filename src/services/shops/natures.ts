import { DropDown } from '../../model/common/drop-down';
import { cmnServices } from '../common/services/services.service';

/**
 * Every municipality has its own natures of business. Until those of a new one have come, what was chosen from the
 * former list can't be sent: the new one is asked for again then.
 */
export class Natures {
  private areMissing = false;
  private newest?: Promise<DropDown[] | undefined>;

  /**
   * `ask` says what went wrong when it gives nothing. `offer` lets the citizen choose from the new list and gives up
   * what was chosen and is not in it; true when something went.
   */
  constructor(
    private readonly common: cmnServices, private readonly ask: () => Promise<DropDown[] | undefined>,
    private readonly offer: (natures: DropDown[]) => boolean,
  ) {}

  /** Another municipality was chosen. True when something that was chosen went. */
  async renew(): Promise<boolean> {
    const asked = this.newest = this.ask();
    const natures = await asked;
    if (asked !== this.newest) {
      return false;
    }
    this.areMissing = !natures;
    return !!natures && this.offer(natures);
  }

  /** Says it when the citizen has to choose anew. */
  async canBeSent(): Promise<boolean> {
    const isLost = this.areMissing && await this.renew();
    if (isLost) {
      const { common } = this;
      void common.tell(common.translateKey('PLEASE_CHK_DETAIL', [common.translateKey('NATURE_OF_BUSINESS')]));
    }
    return !isLost && !this.areMissing;
  }
}
