import { inject } from '@angular/core';
import { AbstractControl, FormArray, FormGroup } from '@angular/forms';
import { Observable, Subject } from 'rxjs';
import { BaseComponent } from '../../../common/overlays/base.component';
import { ageOn, isFuture, parseDay } from '../../../common/util/days';
import { Events } from '../../../common/util/events';
import { LoginResponse } from '../../../model/login/login-response';
import { LoginService } from '../../login/login.service';
import { AppLog } from './app-log';
import { Fault } from './fault';
import { FormChecks, FormWithDetails, isNeitherDateNorMail } from './form-checks';
import { fillForDemonstration, generateArrayObj, isBlank, isPanNumber, joinFilled } from './form-values';
import { LeavingPages } from './leaving-pages';
import { LookUps } from './look-ups';
import { OfflineQueue } from './offline-queue';
import {
  extractDropDownData, extractEmpDropDownData, extractJSONDropDownData, generateDropDownData,
} from './option-lists';
import { PaymentPage } from './payment-page';
import { ResultRecord, copyModeltoArrayModel, copyModeltoModel, copyProperty } from './reply';
import { SavedFiles } from './saved-files';
import { ServerImages } from './server-images';
import { TenementHelp, TenementLookUps } from './tenement-look-ups';

/** A control of a page's description: `controlKey` names it in the form. */
interface PageControl {
  controlKey?: string | null;
}

/**
 * Operations that keep their names for whoever calls the common service by them from outside. Nothing in the app calls
 * them, but for a few that pages use too, like `checkFormArray`: one without a caller here is not dead. What is new
 * belongs in `cmnServices`.
 */
export abstract class NamedOperations extends BaseComponent implements TenementHelp {
  protected readonly appLog = inject(AppLog);
  protected readonly checks = inject(FormChecks);
  protected readonly events = inject(Events);
  protected readonly leaving = inject(LeavingPages);
  protected readonly loginService = inject(LoginService);
  protected readonly lookUps = inject(LookUps);
  protected readonly queue = inject(OfflineQueue);
  private readonly payments = inject(PaymentPage);
  private readonly savedFiles = inject(SavedFiles);
  private readonly serverImages = inject(ServerImages);
  private readonly tenements = new TenementLookUps(this);

  readonly defaultTextLength = 200;
  readonly defaultNumLength = 20;
  readonly defaultNameLength = 50;
  readonly defaultMailLength = 50;
  readonly defaultMobileLength = 10;
  readonly defaultPANCardLength = 10;
  readonly defaultCountryCodeLength = 3;
  readonly defaultAgeLength = 3;
  readonly defaultPinLength = 6;
  readonly defaultPinLengthOtherThanIndia = 25;
  readonly defaultPasswordLength = 16;

  selectedLink: unknown = '';

  abstract getUserDetails(): LoginResponse;
  abstract onSubmit(request: object): Observable<ResultRecord | undefined>;
  abstract showToast(message: string): void;
  abstract tell(message: string, title?: string): Promise<void>;
  abstract tellFailure(message?: string | null): Promise<void>;
  abstract test(message: string): void;
  abstract translateKey(key: string, words?: unknown): string;

  // --- requests and records ---

  /** Keeps a request until `checkForOfflineService` sends it. */
  readonly addtoOfflineServiceCall = this.queue.addtoOfflineServiceCall.bind(this.queue);
  readonly checkForOfflineService = this.queue.checkForOfflineService.bind(this.queue);

  /** Ends everything that listens until this signal. */
  cancelTrasaction(signal: Subject<void>): void {
    signal.next();
    signal.complete();
  }

  copyProperty<T extends object>(json: object, targetModel: new () => T): T {
    return copyProperty(json, targetModel);
  }

  copyModeltoModel(sourceModel: object, targetModel: object, isStrictMode = false): void {
    copyModeltoModel(sourceModel, targetModel, isStrictMode);
  }

  copyModeltoArrayModel(sourceModel: object, targetModel: Record<string, unknown[]>): void {
    copyModeltoArrayModel(sourceModel, targetModel);
  }

  // --- log ---

  writeLog(log: string): Promise<void> {
    return this.appLog.writeLog(log);
  }

  // --- session ---

  /** While the open form can be filled on. Where the password is needed after all, that form stays as it is. */
  renewUserSession(): void {
    const { canRenew } = this.loginService;
    void this.loginService.renew().then((isRenewed) => {
      if (canRenew && isRenewed === false) {
        void this.tellFailure();
      }
    });
  }

  processResponse(res: LoginResponse | undefined): void {
    if (!this.loginService.endRenewal(res)) {
      void this.tellFailure();
    }
  }

  unRegisterBackButton(): void {
    this.leaving.unregisterNewest();
  }

  /** What pages still have to send in the citizen's name goes first. */
  onLogoutClick(): void {
    this.events.publish('beforeLogout');
    this.events.publish('onLogoutClick');
  }

  // --- lists ---

  readonly populateUlbAddress = this.lookUps.populateUlbAddress.bind(this.lookUps);
  readonly getItems = this.lookUps.getItems.bind(this.lookUps);
  readonly chkSubMenuFromParentId = this.lookUps.chkSubMenuFromParentId.bind(this.lookUps);
  readonly executeQuery = this.lookUps.executeQuery.bind(this.lookUps);
  readonly generateDropDownData = generateDropDownData;
  readonly extractDropDownData = extractDropDownData;
  readonly extractJSONDropDownData = extractJSONDropDownData;
  readonly extractEmpDropDownData = extractEmpDropDownData;

  // --- the property-tax register ---

  readonly getPTTenementDetails = this.tenements.getPTTenementDetails.bind(this.tenements);
  readonly getPTTemenetDues = this.tenements.getPTTemenetDues.bind(this.tenements);
  readonly processPTTenementData = this.tenements.processPTTenementData.bind(this.tenements);
  readonly processDues = this.tenements.processDues.bind(this.tenements);

  // --- payment pages ---

  readonly intiatePaymentURL = this.payments.intiatePaymentURL.bind(this.payments);
  readonly chkPaymentStatus = this.payments.chkPaymentStatus.bind(this.payments);

  // --- files ---

  readonly downloadFileandOpen = this.savedFiles.downloadFileandOpen.bind(this.savedFiles);
  readonly savebase64AsImageFile = this.savedFiles.savebase64AsImageFile.bind(this.savedFiles);
  readonly b64toBlob = this.savedFiles.b64toBlob.bind(this.savedFiles);
  readonly getMIME = this.savedFiles.getMIME.bind(this.savedFiles);
  readonly getSizeinMB = this.savedFiles.getSizeinMB.bind(this.savedFiles);
  readonly chkForNewImageFromDB = this.serverImages.chkForNewImageFromDB.bind(this.serverImages);
  readonly chkForNewIconsFromDB = this.serverImages.chkForNewIconsFromDB.bind(this.serverImages);
  readonly saveFileToLocalDir = this.serverImages.saveFileToLocalDir.bind(this.serverImages);
  readonly isAllImageFlushed = this.serverImages.isAllImageFlushed.bind(this.serverImages);
  readonly isAllIconFlushed = this.serverImages.isAllIconFlushed.bind(this.serverImages);
  readonly getTotalImage = this.serverImages.getTotalImage.bind(this.serverImages);
  readonly getImagesFromDB = this.serverImages.getImagesFromDB.bind(this.serverImages);
  readonly getIconsFromDB = this.serverImages.getIconsFromDB.bind(this.serverImages);
  readonly getImagesFromDBWithULB = this.serverImages.getImagesFromDBWithULB.bind(this.serverImages);

  // --- checks of forms ---

  /** The answer of a check: who knows these operations by name finds the field that failed in `slideTo`. */
  private passes(fault?: Fault): boolean {
    if (fault?.field) {
      BaseComponent.slideTo = fault.field;
    }
    return !fault;
  }

  /** Checks a whole form before it is sent; shows one toast for the first control that fails. */
  validateFormGroup(
    form: FormGroup, setAside?: string[], showMessage = true, specialChars?: boolean | null, exempt?: string[],
    page?: FormWithDetails,
  ): boolean {
    return this.passes(this.checks.form(form, { setAside, showMessage, specialChars, exempt, page }));
  }

  validateAllFormFields(
    form: FormGroup, showMessage?: boolean, specialChars = false, exempt?: string[], page?: FormWithDetails,
  ): boolean {
    return this.passes(
      this.checks.fields(form, Object.keys(form.controls), { showMessage, specialChars, exempt, page }));
  }

  /** Only the last row: the one that is being completed before another is added. */
  validateAllFormArray(
    list: FormArray, messageKey?: string, specialChars = true, exempt?: string[], page?: FormWithDetails,
  ): boolean {
    return this.passes(this.checks.rows(list.controls.slice(-1), { messageKey, specialChars, exempt, page }));
  }

  validateControl(
    control: AbstractControl, name: string, messageKey?: string, specialChars = false, showMessage?: boolean,
    exempt?: string[], page?: FormWithDetails,
  ): boolean {
    return this.passes(this.checks.control(control, name, { messageKey, specialChars, showMessage, exempt, page }));
  }

  setDisableFormControl(form: FormGroup, names: string[]): void {
    names.forEach((name) => form.controls[name]?.disable());
  }

  setEnableFormControl(form: FormGroup, names: string[]): void {
    names.forEach((name) => form.controls[name]?.enable());
  }

  /** Checks only the controls of one page of a dynamic form. */
  validatePageControls(
    form: FormGroup, controls: PageControl[], setAside?: string[], showMessage = true, specialChars?: boolean | null,
    exempt?: string[], page?: FormWithDetails,
  ): boolean {
    return this.passes(this.checks.form(form, {
      setAside, showMessage, specialChars, exempt, page, only: namesOf(controls),
    }));
  }

  validateAllPageFields(
    controls: PageControl[], form: FormGroup, showMessage?: boolean, specialChars = false, exempt?: string[],
    page?: FormWithDetails,
  ): boolean {
    return this.passes(this.checks.fields(form, namesOf(controls), { showMessage, specialChars, exempt, page }));
  }

  validateAllPageFormArray(
    list: FormArray, messageKey?: string, specialChars = true, exempt?: string[], page?: FormWithDetails,
  ): boolean {
    return this.passes(this.checks.rows(list.controls, { messageKey, specialChars, exempt, page }));
  }

  setDisablePageControl(form: FormGroup, names: string[]): void {
    this.setDisableFormControl(form, names);
  }

  setEnablePageControl(form: FormGroup, names: string[]): void {
    this.setEnableFormControl(form, names);
  }

  /** With names, only those controls are looked at. */
  validateStaticFormGroup(form: FormGroup, only?: string[]): boolean {
    return this.passes(this.checks.nested(form, only));
  }

  validateStaticAllFormFields(form: FormGroup): boolean {
    return this.passes(this.checks.nestedFields(form, true));
  }

  validateStaticFormGroupAllFormFields(form: FormGroup): boolean {
    return this.passes(this.checks.nestedFields(form, false));
  }

  validateStaticControl(control: AbstractControl, name: string): boolean {
    return this.passes(this.checks.nestedControl(control, name));
  }

  checkForDateorMail(control: AbstractControl): boolean {
    return isNeitherDateNorMail(control.value);
  }

  checkFormArray(
    row: Record<string, AbstractControl>, message?: string, allNeeded = false, showMessage = true,
  ): boolean {
    return this.checks.row(row, message, allNeeded, showMessage);
  }

  /** False when the row has nothing in it. */
  chkFormArray(row: Record<string, AbstractControl>): boolean {
    return Object.values(row).some((control) => !isBlank(control.value));
  }

  removeAllUndefindFormFields(form: FormGroup): void {
    Object.values(form.controls).forEach((control) => {
      if (control instanceof FormGroup) {
        this.validateAllFormFields(control, true);
      } else if (!(control instanceof FormArray)) {
        const value: unknown = control.value;
        control.markAsTouched();
        control.setValue(typeof value === 'string' ? value.trim() : value ?? null);
      }
    });
  }

  isFieldValid(name: string, form: FormGroup): boolean {
    return !!form.get(name)?.invalid && !!form.get(name)?.touched;
  }

  displayFieldCss(name: string, form: FormGroup): Record<string, boolean> {
    const wrong = this.isFieldValid(name, form);
    return { 'has-error': wrong, 'has-feedback': wrong };
  }

  // --- values of forms ---

  generateArrayObj(plain: object, form: FormGroup, rowLists: string[] = []): Record<string, unknown[]> {
    return generateArrayObj(plain as Record<string, unknown>, form, rowLists);
  }

  generateFackFormGroupDeta(form: FormGroup): void {
    fillForDemonstration(form);
  }

  CopyModelFromFomGroup<T extends object>(form: FormGroup, record: T): T {
    return Object.assign(record, form.getRawValue());
  }

  reset(form: FormGroup): void {
    form.reset();
  }

  clearFormArray(list: FormArray): void {
    list.clear();
  }

  removeUndefinedorNull(object: object, separator?: string): string {
    return joinFilled(object as Record<string, unknown>, separator);
  }

  PANCardValidator(value: unknown): boolean {
    return isPanNumber(value);
  }

  /** True when the value is no date. */
  isDate(value: unknown): boolean {
    return !parseDay(value);
  }

  /** Empties a birth date that makes the citizen too young, and says so. */
  validateAge(control: AbstractControl, minimumAge: number): void {
    const birth = parseDay(control.value);
    if (birth && ageOn(birth) < minimumAge) {
      const age = Math.max(0, ageOn(birth));
      control.setValue('');
      void this.tell(this.translateKey('AGE_VALIDATION_MSG', [age, minimumAge]), 'Error');
    }
  }

  CompareTwoDate(laterDate: unknown, earlierDate: unknown, messageKey: string): boolean {
    const [later, earlier] = [parseDay(laterDate), parseDay(earlierDate)];
    const ordered = !later || !earlier || later.getTime() >= earlier.getTime();
    if (!ordered) {
      this.showToast(this.translateKey(messageKey));
    }
    return ordered;
  }

  /** Refuses a day after today. */
  valideDate(date: unknown): boolean {
    const day = parseDay(date);
    const allowed = !day || !isFuture(day);
    if (!allowed) {
      void this.tell('VALID_DATE_MSG');
    }
    return allowed;
  }

  // --- shared choices ---

  setSelected(e: unknown): void {
    this.selectedLink = e;
  }

  isValueSelected(name: unknown): boolean {
    return !!this.selectedLink && this.selectedLink === name;
  }

  generateRangeArray(Range: number): number[] {
    return Array.from({ length: Range > 1 ? Range : 1 }, (_, i) => i);
  }
}

function namesOf(controls: PageControl[]): string[] {
  return controls.map((control) => control.controlKey).filter((name): name is string => !!name);
}
