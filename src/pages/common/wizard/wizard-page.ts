import { Directive, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { injectPageStack } from '../../../common/nav/page-stack';
import { BaseComponent } from '../../../common/overlays/base.component';
import { LogUtil } from '../../../common/util/log-util';
import { NETWORK } from '../../../config/common/common.config';
import { ChecklistSet } from '../../../model/checklist/checklist';
import { Reply } from '../../../services/common/http/backend';
import { Fault } from '../../../services/common/services/fault';
import { LookUp, askAgain } from '../../../services/common/services/look-up';
import { OfferedLists, dropUnchosen } from '../../../services/common/services/offered-lists';
import { cmnServices } from '../../../services/common/services/services.service';
import { ChecklistPage } from '../checklist/checklist.page';
import { FormRows } from './form-rows';
import { WizardFrame } from './wizard-frame.component';

/** How a save ended: with a number, or with the server's reason. Nothing when no answer came. */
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
  protected readonly offered = new OfferedLists((field, options) => dropUnchosen(
    this.form.controls[field], options, field === 'ulbCode' ? this.common.getUserDetails().ulbCode : undefined));
  /** The options of the form's fields, by name. */
  readonly lists = this.offered.lists;
  /** How the last upload ended. */
  protected checklistSet = new ChecklistSet();
  private isSending = false;
  /** For wizards whose slides open one after another: the part of the form that each slide must have right. */
  protected readonly slideGroups: FormGroup[] = [];

  abstract readonly form: FormGroup;

  /** Whether the form may go. What keeps it is said, and shown: see `accepts`. */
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
   * The ordinary check of the whole form, rows included: the first fault that the citizen comes by is named. `hidden`
   * are the fields that nobody sees now, `freeText` those that may hold any sign.
   */
  protected isFormValid(hidden: string[] = [], freeText: string[] = []): boolean {
    const only = this.frame.slides.inOrder(Object.keys(this.form.controls));
    return this.accepts(this.common.check(this.form, { only, setAside: hidden, exempt: [...freeText, ...hidden] }));
  }

  /** True when nothing is wrong. A fault is said, unless that was done, and the form leads to its field. */
  protected accepts(fault: Fault | undefined): boolean {
    if (fault?.message) {
      void this.common.tell(fault.message);
    }
    if (fault?.field) {
      this.frame.slides.showField(fault.field);
    }
    return !fault;
  }

  enableControl(names: string[]): void {
    this.common.setEnableFormControl(this.form, names);
  }

  disbleControl(names: string[]): void {
    this.common.setDisableFormControl(this.form, names);
  }

  /**
   * Closes what a stored record says. What it lacks and the form asks for can be written, but for its municipality: it
   * belongs to the one in which it was found.
   */
  protected lockStored(names: string[]): void {
    // What a field needs may hang on one that was filled after it.
    names.forEach((name) => this.form.controls[name].updateValueAndValidity({ emitEvent: false }));
    this.common.setDisableFormControl(this.form,
      names.filter((name) => name === 'ulbCode' || !this.form.controls[name].hasError('required')));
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
    this.accepts(this.common.checkGroups(this.slideGroups[this.activeSlide]));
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
    const { ulbCode } = this.form.controls;
    if (ulbCode) {
      this.common.setUlbCode(String(ulbCode.value ?? ''));
    }
    return this.common.lookUp(lookUp, group, this.navCtrl);
  }

  async onClickSubmit(): Promise<void> {
    try {
      if (await this.isComplete() && this.hasDocuments()
        && (!this.asksFirst || await this.common.confirm('SUBMIT_CONFIRMATION'))) {
        await this.onSubmit();
      }
    } catch (error) {
      LogUtil.error('a form could not be checked', error);
      void this.common.tellFailure();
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
    let outcome: SaveOutcome | undefined;
    try {
      if (!await this.sendDocuments()) {
        return;
      }
      if (!NETWORK.isNetworkAvailable) {
        this.common.showToast(this.text('NO_NETWORK'));
        return;
      }
      outcome = await this.save(this.checklistSet.checklistId).catch((error: unknown) => {
        LogUtil.error('nobody knows how a save ended', error);
        return undefined;
      });
    } finally {
      await loader.dismiss();
    }
    if (String(outcome?.result) === '1') {
      await this.common.onPopView(this.navCtrl);
      const lacksNumber = !outcome?.number && this.text(this.successKey).includes('%0');
      void this.common.tellSaved(lacksNumber ? 'REQUESTSAVED' : this.successText(outcome?.number), this.successTitle);
    } else if (outcome) {
      this.refuse(outcome.errorMsg, this.failureTitle);
    } else {
      void this.common.tellUnanswered();
    }
  }

  /** Says which document is missing. Forms with several lists have their own ways, here and to send them. */
  protected hasDocuments(): boolean {
    return this.accepts(this.checklist?.missing());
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
