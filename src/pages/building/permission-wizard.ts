import { Directive } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { asIsoDay } from '../../common/util/times';
import { isFilled } from '../../common/util/values';
import { grantorCode, isForUlb, ulbCodeOf } from '../../services/building/building-lookups.service';
import { Reply } from '../../services/common/http/backend';
import { Fault } from '../../services/common/services/fault';
import { LookUp, askAgain, keepLookedUp, lacksAnswer } from '../../services/common/services/look-up';
import { TableField } from '../common/wizard/table-fields';
import { BuildingWizard } from './building-wizard';

/**
 * A form about a building whose permission was granted by letter. What was granted in this system is loaded by the
 * letter's number, and most of it can't be changed then.
 */
@Directive()
export abstract class PermissionWizard extends BuildingWizard {
  protected readonly successKey = 'REQUESTSAVED_WITH_ID';
  protected readonly lackKey = 'PERMISSION_LACKS';
  /** The number that was asked about last, and whether its permission stands on the slides. */
  private askedLetter = '';
  private showsPermission = false;
  private question?: Promise<boolean>;

  /** What the form calls the number of the letter. */
  protected abstract readonly letter: string;
  /** What the server calls the record. */
  protected abstract readonly bean: string;
  abstract readonly generalDetails: FormGroup;
  abstract readonly plotDetails: FormGroup;
  abstract readonly professionalDetails: FormGroup;
  /** The licences, by the name of their field. */
  protected abstract readonly holders: Record<string, LookUp>;
  /** Answers that no permission brings: they stay when another one is meant. */
  protected abstract readonly ownAnswers: string[];

  protected abstract letterRequest(number: string): Reply;
  protected abstract loadApplicationData(reply: Reply): void;

  /** Whether the permission was granted in this system: then the slides show what was loaded. */
  get isLoaded(): boolean {
    return String(this.generalDetails.value.grantFromToviraSystem) === '1';
  }

  protected isFromRecord({ locked }: TableField): boolean {
    return this.isLoaded && !!locked;
  }

  /** Whether the server is asked about the letter. */
  protected isLetterAsked(): boolean {
    return true;
  }

  // --- the letter ---

  /** Another permission is meant: who grants it, or where, is no longer the same. */
  changePermission(): void {
    this.generalDetails.controls[this.letter].reset('');
    this.forgetLetter();
    const grantor = this.generalDetails.value;
    if (grantorCode(grantor)) {
      void askAgain(this.common, this.professionalDetails, ulbCodeOf(grantor));
    }
  }

  /** What a letter has brought goes with it. What the citizen has typed stays. */
  private forgetLetter(): void {
    this.askedLetter = '';
    if (this.showsPermission) {
      this.showsPermission = false;
      this.clearSlides();
    }
  }

  /** Empties everything that a permission brings. */
  protected clearSlides(): void {
    this.onRecord = {};
    this.slideGroups.slice(1).flatMap(({ controls }) => Object.entries(controls))
      .filter(([name]) => !this.ownAnswers.includes(name)).forEach(([, control]) => control.reset(''));
    this.keepHolders();
  }

  /** Loads what belongs to the letter, unless that stands there already. False when it was said why it can't be. */
  getPermissionDetails(): Promise<boolean> {
    return (this.question ??= this.askForLetter().finally(() => (this.question = undefined)));
  }

  private async askForLetter(): Promise<boolean> {
    const control = this.generalDetails.controls[this.letter];
    const number = String(control.value ?? '').trim();
    if (!this.isLetterAsked() || (number === this.askedLetter && !this.isRecordIncomplete)) {
      return true;
    }
    this.forgetLetter();
    if (!number) {
      return true;
    }
    const grantor = this.generalDetails.value;
    if (!this.accepts(grantorFault(grantor))) {
      return false;
    }
    const answer = await this.common.ask(
      { langId: this.common.langId, ulbCode: ulbCodeOf(grantor), ...this.letterRequest(number) }, { refusals: true });
    if (!answer) {
      return false;
    }
    const isFound = answer.result === '1' && (!this.isLoaded || answer.resultObj[this.bean]);
    const refusal = answer.resultObj?.['message'] || (isFound ? '' : answer.errorMsg || 'ERROR_WHILE_PROCESS');
    if (refusal) {
      control.reset('');
      void this.common.tell(refusal);
      return false;
    }
    this.askedLetter = number;
    this.isRecordIncomplete = false;
    this.showsPermission = this.isLoaded;
    if (this.isLoaded) {
      this.clearSlides();
    }
    this.loadApplicationData(answer.resultObj);
    if (this.isLoaded) {
      this.keepHolders();
    }
    return true;
  }

  override async goToNextSlide(): Promise<void> {
    const { activeSlide } = this;
    const mayGo = activeSlide === 0 ? this.getPermissionDetails() : this.knowsHolders();
    // A second tap waits for the same answer, and must not leave the next slide too.
    if (await mayGo && activeSlide === this.activeSlide) {
      await super.goToNextSlide();
    }
  }

  // --- places ---

  /** After the citizen has chosen a zone. */
  protected onChangeZone(): Promise<void> {
    return this.refill('administrativeWard', this.wards);
  }

  protected readonly wards = async () => {
    const zone = this.plotDetails.value.administrativeZone;
    return zone ? this.places.wards(this.generalDetails.value, zone, this.askingFor('administrativeWard')) : [];
  };

  // --- people ---

  /** The citizen has left the number of a licence. True when it has a holder. */
  async validateLicenseNumber(name: string): Promise<boolean> {
    this.common.setUlbCode(String(ulbCodeOf(this.generalDetails.value) ?? ''));
    await this.common.lookUp(this.holders[name], this.professionalDetails, this.navCtrl);
    const control = this.professionalDetails.controls[name];
    return !!control.value && !lacksAnswer(control);
  }

  /** A holder's name whose answer was lost is asked for again. */
  private async knowsHolders(): Promise<boolean> {
    const { controls } = this.professionalDetails;
    const names = this.slideGroups[this.activeSlide] === this.professionalDetails ? Object.keys(this.holders) : [];
    for (const name of names.filter((one) => lacksAnswer(controls[one]))) {
      if (!await this.validateLicenseNumber(name)) {
        return false;
      }
    }
    return true;
  }

  /** The names that a permission brings belong to the numbers that it brings. */
  private keepHolders(): void {
    Object.entries(this.holders).filter(([name]) => !this.ownAnswers.includes(name))
      .forEach(([, holder]) => keepLookedUp(holder, this.professionalDetails));
  }

  // --- submission ---

  protected isComplete(): boolean {
    return this.accepts(this.common.checkGroups(this.form));
  }

  /** What stands on all slides, by the names of the fields. Fields that nobody filled stay out. */
  protected get filledFields(): Reply {
    const groups: Reply[] = Object.values(this.form.getRawValue());
    return Object.fromEntries(groups.flatMap((group) => Object.entries(group))
      .filter(([, value]) => isFilled(value)));
  }

  /** Who sends a record, in it and around it. */
  protected get sender(): Reply {
    const { userId } = this.userDetails;
    return { ulbCode: this.generalDetails.value.ulbCode ?? '', langId: this.common.langId, postCode: userId, userId };
  }
}

/** The server has to know whom to ask about a letter. */
function grantorFault(grantor: Reply): Fault | undefined {
  const isUlb = isForUlb(grantor);
  return grantorCode(grantor) ? undefined
    : { field: isUlb ? 'ulbCode' : 'authorityCode', message: isUlb ? 'SELECT_ULB_FIRST' : 'SELECT_AUTHORITY_FIRST' };
}

/** The day as forms keep it; nothing when there is none. */
export function dayOf(value: unknown): string {
  return asIsoDay(value) ?? '';
}
