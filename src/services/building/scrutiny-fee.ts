import { AbstractControl, FormGroup } from '@angular/forms';
import { amountOf } from '../../common/util/rupees';
import { BuildingFloorDetailsModel } from '../../model/building/use-certificate';
import { Reply } from '../common/http/backend';
import { AskOptions } from '../common/services/ask';
import { ResultRecord } from '../common/services/reply';
import { sumOf } from './blocks-and-floors';

/** The amounts of the fee, and what the reply calls them. */
const AMOUNTS = {
  bucResiScrutinyAmt: 'totalFeeRes', bucNonResiScrutinyAmt: 'totalFeeNonRes', totalBucScrutinyAmt: 'totalFeeScrutiny',
};

/** What the fee hangs on. */
export interface ChargedBuilding {
  ulbCode: unknown;
  ownershipType: unknown;
  /** The field: what stands there may be no number. */
  height: AbstractControl;
  floorsOf: (blocks: ReadonlySet<string>) => BuildingFloorDetailsModel[];
}

/** What asking for the fee needs of the common service. */
interface Help {
  ask(request: object, options?: AskOptions): Promise<ResultRecord | undefined>;
  langId: string;
  tell(message: string): Promise<void>;
}

/** The fee for looking at a finished building. The server works it out for the blocks that the citizen ticks. */
export class ScrutinyFee {
  /** The ticked blocks, by name. */
  readonly blocks = new Set<string>();
  /** The height that the fee was asked for last. */
  private height = '';
  /** The newest question: an earlier answer changes nothing. */
  private question?: symbol;

  /** `shown` are the fields that show it. */
  constructor(
    private readonly common: Help, private readonly shown: FormGroup, private readonly building: () => ChargedBuilding,
  ) {}

  tick(block: string, isTicked: boolean): void {
    this.blocks[isTicked ? 'add' : 'delete'](block);
    if (this.building().floorsOf(new Set([block])).length) {
      void this.ask();
    }
  }

  /** The building has changed: what was ticked and asked for belongs to another one now. */
  renew(): void {
    this.forget();
    void this.ask();
  }

  /** The same after a change that only counts once there is a fee. */
  follow(): void {
    if (this.blocks.size || amountOf(this.shown.value.totalBucScrutinyAmt)) {
      this.renew();
    }
  }

  followHeight(): void {
    if (String(this.building().height.value ?? '') !== this.height) {
      this.renew();
    }
  }

  /** Nothing is ticked, and no answer is waited for. */
  forget(): void {
    this.blocks.clear();
    this.question = undefined;
    this.shown.reset();
  }

  /** For the floors of the ticked blocks. */
  async ask(): Promise<void> {
    const { floorsOf, height, ulbCode, ownershipType } = this.building();
    const question = (this.question = Symbol());
    this.height = String(height.value ?? '');
    // The old amounts belong to other ticks.
    this.shown.reset();
    if (this.height && height.invalid) {
      return;
    }
    const charged = floorsOf(this.blocks);
    const answer = await this.common.ask({
      serviceName: 'handleCalculateBuildingUseScrutinyAmt', langId: this.common.langId, ulbCode: ulbCode ?? '', ownershipType,
      buildingHeight: this.height || 0, totalAreaResiScrutinyAmt: sumOf(charged, 'areaOfResidentUnit'),
      totalAreaNonResiScrutinyAmt: sumOf(charged, 'areaOfNonresidentUnit'),
    }, { refusals: true });
    if (!answer || question !== this.question) {
      return;
    }
    if (answer.result === '1') {
      this.show(answer.resultObj['buildingDevelopmentBean'] ?? {});
    }
    // An answer without one of the amounts is no fee.
    if (this.shown.invalid) {
      void this.common.tell(answer.errorMsg || 'ERROR_WHILE_PROCESS');
    }
  }

  private show(fee: Reply): void {
    this.shown.patchValue({
      totalAreaResiScrutinyAmt: fee['totalAreaResidentialUnits'],
      totalAreaNonResiScrutinyAmt: fee['totalAreaNonResidentialArea'],
      ...Object.fromEntries(Object.entries(AMOUNTS).filter(([, source]) => amountOf(fee[source]) !== undefined)
        .map(([name, source]) => [name, String(fee[source])])),
    });
  }
}
