import { Directive, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { injectPageStack } from '../../../common/nav/page-stack';
import { BaseComponent } from '../../../common/overlays/base.component';
import { ChecklistSet } from '../../../model/checklist/checklist';
import { Reply } from '../../../services/common/http/backend';
import { LookUp, askAgain } from '../../../services/common/services/look-up';
import { cmnServices } from '../../../services/common/services/services.service';
import { ChecklistPage } from '../checklist/checklist.page';
import { FormRows } from './form-rows';
import { WizardFrame } from './wizard-frame.component';

/** How a save ended: with a number, or with the server's reason. */
export interface SaveOutcome {
  result?: string | number;
  number?: string;
  errorMsg?: string;
}

/**
 * A hand-written form on several slides, which stand in `<app-wizard>`: it is checked, confirmed, its documents go up
 * first, then the record. What was entered stays until the server has said yes.
 */
@Directive()
export abstract class WizardPage extends BaseComponent implements OnInit {
  protected readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  @ViewChild(WizardFrame, { static: true }) private readonly frame!: WizardFrame;
  @ViewChild(ChecklistPage) protected readonly checklist?: ChecklistPage;
  /** How the last upload ended. */
  protected checklistSet = new ChecklistSet();
  private isSending = false;
  /** For wizards whose slides open one after another: the part of the form that each slide must have right. */
  protected readonly slideGroups: FormGroup[] = [];

  abstract readonly form: FormGroup;

  /** Says what is wrong when something is. */
  protected abstract isComplete(): boolean | Promise<boolean>;
  protected abstract save(checklistId?: string): Promise<SaveOutcome | undefined>;
  /** Key of the text that names the new number. */
  protected abstract readonly successKey: string;
  /** Keys of the titles over what the server has said. */
  protected readonly successTitle: string = 'CONFIRM_MSG';
  protected readonly failureTitle: string = 'Alert';
  /** Whether the citizen is asked once more before a complete form goes. */
  protected readonly asksFirst: boolean = true;

  ngOnInit(): void {
    this.common.translate();
    this.common.popWithConfirmation(this.navCtrl, this.frame.header);
    // The page's own answer to another municipality comes first: it may empty what would be asked.
    this.form.controls['ulbCode']?.valueChanges.subscribe((ulbCode) =>
      queueMicrotask(() => void askAgain(this.common, this.form, ulbCode)));
  }

  /**
   * The ordinary check of the whole form, rows included. `hidden` are the fields that nobody sees now, `freeText` those
   * that may hold any sign.
   */
  protected isFormValid(hidden: string[] = [], freeText: string[] = []): boolean {
    return this.common.validateFormGroup(this.form, hidden, true, true, [...freeText, ...hidden]);
  }

  get activeSlide(): number {
    return this.frame.slides.getActiveIndex();
  }

  /** Whether the next slide is still shut. */
  isSlideInvalid(): boolean {
    return !!this.slideGroups[this.activeSlide]?.invalid;
  }

  goToNextSlide(): void {
    if (this.isSlideInvalid()) {
      this.tellSlideFault();
    } else {
      this.frame.slides.slideNext();
    }
  }

  /** Says what this slide lacks and leads there. */
  protected tellSlideFault(): void {
    BaseComponent.slideTo = undefined;
    this.common.validateStaticAllFormFields(this.slideGroups[this.activeSlide]);
    this.frame.slides.showField(BaseComponent.slideTo ?? '');
  }

  /** Another row, when the last one holds something. */
  addRow(rows: FormRows): void {
    if (rows.filled.includes(rows.at(-1))) {
      rows.addBlank();
    } else {
      this.common.showToast(this.text('BLANK_NOT_ADDED'));
    }
  }

  /** Fills the form, or one of its rows, from its key field; in the municipality that the form names. */
  protected lookUp(lookUp: LookUp, group: FormGroup = this.form): Promise<Reply | undefined> {
    const ulbCode: unknown = this.form.controls['ulbCode']?.value;
    if (ulbCode) {
      this.common.setUlbCode(String(ulbCode));
    }
    return this.common.lookUp(lookUp, group, this.navCtrl);
  }

  async onClickSubmit(): Promise<void> {
    BaseComponent.slideTo = undefined;
    if (!await this.isComplete()) {
      this.frame.slides.showField(BaseComponent.slideTo ?? '');
    } else if (this.hasDocuments() && (!this.asksFirst || await this.common.confirm('SUBMIT_CONFIRMATION'))) {
      await this.onSubmit();
    }
  }

  /** A second tap may be quicker than the loader. */
  async onSubmit(): Promise<void> {
    if (!this.isSending) {
      this.isSending = true;
      await this.send().finally(() => (this.isSending = false));
    }
  }

  private async send(): Promise<void> {
    const loader = this.presentLoading(this.text('SUBMIT_REQ'));
    const uploaded = await this.sendDocuments();
    const outcome = uploaded ? await this.save(this.checklistSet.checklistId) : undefined;
    await loader.dismiss();
    if (!uploaded) {
      return;
    }
    if (String(outcome?.result) === '1') {
      await this.common.onPopView(this.navCtrl);
      void this.common.tell(this.successText(outcome?.number), this.successTitle);
    } else {
      this.refuse(outcome?.errorMsg, this.failureTitle);
    }
  }

  /** Says which document is missing. Forms with several lists have their own ways, here and to send them. */
  protected hasDocuments(): boolean {
    return this.checklist?.validateChecklist() ?? true;
  }

  /** False when they could not go up, which has been said then. */
  protected async sendDocuments(): Promise<boolean> {
    await this.checklist?.onSubmit();
    return !this.checklist || this.checklist.isAllAttachmentUploaded;
  }

  protected successText(number?: string): string {
    return this.common.translateKey(this.successKey, [number]);
  }

  processedChecklist(set: ChecklistSet): void {
    this.checklistSet = set;
  }

  fillForDemonstration(): void {
    this.common.generateFackFormGroupDeta(this.form);
  }

  protected refuse(message: string | null | undefined, titleKey = 'Alert'): void {
    void this.common.tell(message || 'ERROR_WHILE_PROCESS', titleKey);
  }

  protected text(key: string): string {
    return this.common.translateKey(key);
  }
}
