import { Directive, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { asIsoDay } from '../../common/util/times';
import { isFilled } from '../../common/util/values';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { BuildingLookUps, isForUlb, ulbCodeOf } from '../../services/building/building-lookups.service';
import { Reply } from '../../services/common/http/backend';
import { LookUp, keepLookedUp, lacksAnswer } from '../../services/common/services/look-up';
import { TableForm } from '../common/wizard/table-fields.component';
import { WizardPage } from '../common/wizard/wizard-page';

/**
 * A form about a building whose permission was granted by letter. What was granted in this system is loaded by the
 * letter's number, and most of it can't be changed then.
 */
@Directive()
export abstract class PermissionWizard extends WizardPage implements TableForm {
  protected readonly places = inject(BuildingLookUps);
  protected readonly userDetails = this.common.getUserDetails();
  protected readonly successKey = 'REQUESTSAVED_WITH_ID';
  protected override readonly successTitle = 'Alert';
  protected override readonly failureTitle = 'Error';
  /** The number whose data stands on the slides. */
  private loadedLetter = '';
  /** What leaving a field has asked; a tap on "Next" waits for the answer. */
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

  protected abstract letterRequest(number: string): Reply;
  protected abstract loadApplicationData(reply: Reply): void;
  /** Empties everything that hangs on the letter. */
  protected abstract clearSlides(): void;
  abstract onAnswer(field: string): void;

  /** Whether the permission was granted in this system: then the slides show what was loaded. */
  get isLoaded(): boolean {
    return String(this.generalDetails.value.grantFromToviraSystem) === '1';
  }

  /** Whether the server is asked about the letter. */
  protected isLetterAsked(): boolean {
    return true;
  }

  protected loadList(name: string, code: string): void {
    void this.common.getDropDownFromDB(this.common.langId, code)
      .then((list) => (this.lists[name] = list));
  }

  // --- the letter ---

  /** Another permission is meant: who grants it, or where, is no longer the same. */
  changePermission(): void {
    this.generalDetails.controls[this.letter].reset('');
    this.clear();
  }

  private clear(): void {
    this.loadedLetter = '';
    this.clearSlides();
    this.keepHolders();
  }

  /** Loads what belongs to the letter, unless it stands there already. False when it was said why that can't be. */
  getPermissionDetails(): Promise<boolean> {
    return this.remember(this.question ?? this.askForLetter());
  }

  private async askForLetter(): Promise<boolean> {
    const control = this.generalDetails.controls[this.letter];
    const number = String(control.value ?? '').trim();
    if (number === this.loadedLetter || !this.isLetterAsked()) {
      return true;
    }
    this.clear();
    if (!number) {
      return true;
    }
    const grantor = this.generalDetails.value;
    if (!(isForUlb(grantor) ? grantor.ulbCode : grantor.authorityCode)) {
      void this.common.tell(`Please select ${isForUlb(grantor) ? 'ULB' : 'Authority'} first`, 'ALERT');
      return false;
    }
    const { langId, userId } = this.userDetails;
    const answer = await this.common.ask({
      requestIdentifire: REQUEST_IDENTIFIER, langId, userId, ulbCode: ulbCodeOf(grantor), ...this.letterRequest(number),
    }, { refusals: true });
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
    this.loadedLetter = number;
    this.loadApplicationData(answer.resultObj);
    this.keepHolders();
    return true;
  }

  private remember(question: Promise<boolean>): Promise<boolean> {
    this.question = question;
    void question.finally(() => (this.question = this.question === question ? undefined : this.question));
    return question;
  }

  override async goToNextSlide(): Promise<void> {
    const { activeSlide } = this;
    const mayGo = activeSlide === 0 ? this.getPermissionDetails() : this.question ?? this.askAgain();
    // A second tap waits for the same answer, and must not leave the next slide too.
    if (await (mayGo ?? true) && activeSlide === this.activeSlide) {
      super.goToNextSlide();
    }
  }

  /** A holder's name whose answer was lost. */
  private askAgain(): Promise<boolean> | undefined {
    const names = this.slideGroups[this.activeSlide] === this.professionalDetails ? Object.keys(this.holders) : [];
    const unanswered = names.find((name) => lacksAnswer(this.professionalDetails.controls[name]));
    return unanswered ? this.remember(this.askForHolder(unanswered)) : undefined;
  }

  // --- places ---

  /** After the citizen has chosen a zone. */
  async onChangeZone(): Promise<void> {
    await this.loadWards();
    const { administrativeWard } = this.plotDetails.controls;
    if (!this.lists['administrativeWard'].some((ward) => String(ward.dropdownId) === String(administrativeWard.value))) {
      administrativeWard.setValue('');
    }
  }

  protected async loadWards(): Promise<void> {
    const zone = this.plotDetails.value.administrativeZone;
    const wards = zone ? await this.places.wards(this.generalDetails.value, zone) : [];
    if (zone === this.plotDetails.value.administrativeZone) {
      this.lists['administrativeWard'] = wards ?? [];
    }
  }

  // --- people ---

  /** The citizen has left the number of a licence. */
  validateLicenseNumber(name: string): void {
    void this.remember(this.askForHolder(name));
  }

  private async askForHolder(name: string): Promise<boolean> {
    this.common.setUlbCode(String(ulbCodeOf(this.generalDetails.value) ?? ''));
    const control = this.professionalDetails.controls[name];
    const typed = control.value;
    await this.common.lookUp(this.holders[name], this.professionalDetails, this.navCtrl);
    return control.value === typed && !lacksAnswer(control);
  }

  /** The names that stand there belong to the numbers that stand there. */
  private keepHolders(): void {
    Object.values(this.holders).forEach((holder) => keepLookedUp(holder, this.professionalDetails));
  }

  // --- submission ---

  protected isComplete(): boolean {
    return this.common.validateStaticFormGroup(this.form);
  }

  /** What stands on all slides, by the names of the fields. Fields that nobody filled stay out. */
  protected get filledFields(): Reply {
    const groups: Reply[] = Object.values(this.form.getRawValue());
    return Object.fromEntries(groups.flatMap((group) => Object.entries(group))
      .filter(([, value]) => isFilled(value)));
  }

  protected envelope(): Reply {
    const { langId, userId } = this.userDetails;
    return {
      ulbCode: this.generalDetails.value.ulbCode ?? '', langId, postCode: userId, userId,
      requestIdentifire: REQUEST_IDENTIFIER, receivedFrom: '3',
    };
  }
}

/** The day as forms keep it; nothing when there is none. */
export function dayOf(value: unknown): string {
  return asIsoDay(value) ?? '';
}
