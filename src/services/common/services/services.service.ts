import { Injectable, inject } from '@angular/core';
import { AbstractControl, FormArray, FormGroup } from '@angular/forms';
import { EMPTY, Observable, ObservableInput, Subject, firstValueFrom, from } from 'rxjs';
import { BaseComponent } from '../../../common/overlays/base.component';
import { NavBar } from '../../../common/nav/nav-bar';
import { PageStack } from '../../../common/nav/page-stack';
import { ageOn, isFuture, parseDay } from '../../../common/util/days';
import { NETWORK } from '../../../config/common/common.config';
import { Events } from '../../../common/util/events';
import { NotificationBean } from '../../../model/notification/notification';
import { LoginResponse } from '../../../model/login/login-response';
import { LoginService } from '../../login/login.service';
import { StatementResult } from '../db/sql-storage';
import { Reply } from '../http/backend';
import { Inbox } from '../notification/inbox';
import { TranslateService } from '../translate/translate.service';
import { AppLog } from './app-log';
import { AskOptions, ask } from './ask';
import { BackEndCall } from './back-end-call';
import { FormChecks, FormWithDetails, PageControl, isNeitherDateNorMail } from './form-checks';
import { fillForDemonstration, generateArrayObj, isBlank, isPanNumber, joinFilled } from './form-values';
import { LeavingPages } from './leaving-pages';
import { LookUp, runLookUp } from './look-up';
import { LookUps } from './look-ups';
import {
  extractDropDownData, extractEmpDropDownData, extractJSONDropDownData, generateDropDownData,
} from './option-lists';
import { OfflineQueue } from './offline-queue';
import { PaymentPage } from './payment-page';
import { ResultRecord, copyModeltoArrayModel, copyModeltoModel, copyProperty } from './reply';
import { SavedFiles } from './saved-files';
import { ServerImages } from './server-images';
import { SessionRenewal } from './session-renewal';
import { TenementLookUps } from './tenement-look-ups';
import { Toasts } from './toasts';

/**
 * The one door to the common layer. It is thin: each concern behind it is a file of its own in this folder.
 */
@Injectable({ providedIn: 'root' })
export class cmnServices extends BaseComponent {
  /** True while the login screen asks again for the password of a running session. */
  static IS_RENEW_MODE = false;

  private readonly calls = inject(BackEndCall);
  private readonly appLog = inject(AppLog);
  private readonly toasts = inject(Toasts);
  private readonly leaving = inject(LeavingPages);
  private readonly checks = inject(FormChecks);
  private readonly lookUps = inject(LookUps);
  private readonly queue = inject(OfflineQueue);
  private readonly payments = inject(PaymentPage);
  private readonly savedFiles = inject(SavedFiles);
  private readonly serverImages = inject(ServerImages);
  private readonly loginService = inject(LoginService);
  private readonly translations = inject(TranslateService);
  private readonly events = inject(Events);
  private readonly inbox = inject(Inbox);
  private readonly renewal = new SessionRenewal(this, this.loginService, this.events);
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
  ulbCode = '';

  // --- back end ---

  /**
   * Posts a request and delivers at most one value: a result record, or nothing usable (undefined) when no good reply
   * came. Without network it only completes. It never fails. A caller may have the request kept for later instead:
   * when there is no network (`needOfflineService`), or always (`pushToOffline`).
   */
  onSubmit(
    searviceBean: object, ServerName?: string, RootKeyToReceive?: string | null,
    copyToModelProperty?: (new () => object) | null, copyToModelObj?: object | null,
    appName?: string, haveAttach = false, haveChklist = false, needOfflineService = false, pushToOffline = false,
    // eslint-disable-next-line @typescript-eslint/no-explicit-any
  ): Observable<any> {
    if (pushToOffline || (needOfflineService && !NETWORK.isNetworkAvailable)) {
      this.calls.completeEnvelope(searviceBean as Reply);
      void this.addtoOfflineServiceCall(
        searviceBean, appName ?? '', ServerName, RootKeyToReceive, false, haveAttach, haveChklist);
      return EMPTY;
    }
    return this.calls.submit(searviceBean as Reply, ServerName, RootKeyToReceive, copyToModelProperty, copyToModelObj);
  }

  /**
   * Asks the server behind a loader that closes however the call ends. Gives the result record of a success; says
   * what went wrong otherwise and gives nothing.
   */
  ask(request: object, options?: AskOptions): Promise<ResultRecord | undefined> {
    return ask(this, request, options);
  }

  /**
   * Looks up what stands in the look-up's key field and fills the form, or one row of it. Gives what was found; what
   * went wrong is said.
   */
  lookUp(lookUp: LookUp, group: FormGroup, page?: PageStack): Promise<Reply | undefined> {
    return runLookUp(this, lookUp, group, page);
  }

  /**
   * For services that post on their own: waits behind a loader that closes however the call ends. A call that fails
   * gives nothing, like one without an answer.
   */
  async waitFor<T>(call: ObservableInput<T>, loaderKey = 'PLEASE_WAIT'): Promise<T | undefined> {
    const loader = this.presentLoading(this.translateKey(loaderKey));
    try {
      return await firstValueFrom(from(call), { defaultValue: undefined });
    } catch {
      return undefined;
    } finally {
      await loader.dismiss();
    }
  }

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

  getUserDetails(): LoginResponse {
    return this.loginService.getUserDetails();
  }

  // --- log ---

  get isTestingEnabled(): boolean {
    return this.appLog.isTestingEnabled;
  }

  set isTestingEnabled(on: boolean) {
    this.appLog.isTestingEnabled = on;
  }

  test(message: string): void {
    this.appLog.test(message);
  }

  writeLog(log: string): Promise<void> {
    return this.appLog.writeLog(log);
  }

  /** Hands the lines that still wait to the file. */
  flushLog(): void {
    this.appLog.flush();
  }

  // --- session ---

  /** The shell calls this once a session; there is no question to the citizen. */
  promptRenewUserSession(): void {
    this.test('promptRenewUserSession');
    this.renewUserSession();
  }

  renewUserSession(): void {
    this.renewal.renew();
  }

  processResponse(res: LoginResponse | undefined): void {
    this.renewal.end(res);
  }

  // --- notices ---

  /** Keeps every entry of a notice's payload but the mark that it was tapped. */
  newNotification(data: Record<string, string>): void {
    Object.entries(data).filter(([key]) => key !== 'wasTapped')
      .forEach(([key, value]) => void this.inbox.store(key, value).catch(() => undefined));
  }

  loadAllNotification(refresher?: { complete(): unknown }): Promise<NotificationBean[]> {
    refresher?.complete();
    return this.inbox.load();
  }

  getNewNotificationCount(): Promise<StatementResult> {
    return this.inbox.unread();
  }

  // --- messages and texts ---

  /** A message with "Ok". Both texts may be keys. Settles when it was closed. */
  async tell(message: string, title = 'Alert'): Promise<void> {
    await this.showButtons(this.translateKey(title), this.translateKey(message), [this.translateKey('Ok')]);
  }

  /** What went wrong: in the server's own words, if it had any. */
  tellFailure(message?: string | null): Promise<void> {
    return this.tell(message || 'ERROR_WHILE_PROCESS', 'Error');
  }

  /** A question: true for "Ok", false for "Cancel". */
  async confirm(question: string, title = 'Confirmation'): Promise<boolean> {
    const buttons = [this.translateKey('Cancel'), this.translateKey('Ok')];
    return await this.showButtons(this.translateKey(title), this.translateKey(question), buttons) === 1;
  }

  showToast(
    Message: string, _durationInMili?: number, disPosition?: 'top' | 'bottom' | 'middle', cssOption?: string,
    dispCloseButton?: boolean, closeButtonText?: string, _dismissOnPageChange?: boolean,
  ): void {
    void this.toasts.show(Message, {
      position: disPosition, cssClass: cssOption, closeButton: dispCloseButton, closeText: closeButtonText,
    });
  }

  /** A page that this version of the app does not have yet says so. */
  async tellUnlessOpened(opening: Promise<boolean>): Promise<void> {
    if (!await opening) {
      this.showToast(this.translateKey('NOT_IN_APP_YET'));
    }
  }

  translateKey(key: string, words?: unknown): string {
    return this.translations.instant(key, words);
  }

  /** Texts in the language of the citizen. */
  translate(): void {
    const langId = this.getUserDetails().langId;
    if (langId !== undefined && langId !== null) {
      this.translations.use(String(langId) === '1' ? 'en' : 'vd');
    }
  }

  // --- lists and the metadata of forms ---

  get langId(): string {
    return this.lookUps.langId;
  }

  /** For the few words that no text table has. */
  get isEnglish(): boolean {
    return String(this.langId) === '1';
  }

  readonly getDropDownFromDB = this.lookUps.getDropDownFromDB.bind(this.lookUps);
  readonly getDropDownFromDBFromParentId = this.lookUps.getDropDownFromDBFromParentId.bind(this.lookUps);
  readonly getDropDownFromDBFromParentIdforULB = this.lookUps.getDropDownFromDBFromParentIdforULB.bind(this.lookUps);
  readonly getulbFromDB = this.lookUps.getulbFromDB.bind(this.lookUps);
  readonly getUlbsToChoose = this.lookUps.getUlbsToChoose.bind(this.lookUps);
  readonly getcountryFromDB = this.lookUps.getcountryFromDB.bind(this.lookUps);
  readonly getStateFromDB = this.lookUps.getStateFromDB.bind(this.lookUps);
  readonly getDistrictFromDB = this.lookUps.getDistrictFromDB.bind(this.lookUps);
  readonly getCityFromDB = this.lookUps.getCityFromDB.bind(this.lookUps);
  readonly getZoneFromDB = this.lookUps.getZoneFromDB.bind(this.lookUps);
  readonly getWardFromDB = this.lookUps.getWardFromDB.bind(this.lookUps);
  readonly getPTWardFromDB = this.lookUps.getPTWardFromDB.bind(this.lookUps);
  readonly getUlbAddress = this.lookUps.getUlbAddress.bind(this.lookUps);
  readonly populateUlbAddress = this.lookUps.populateUlbAddress.bind(this.lookUps);
  readonly getApplicationNameFromDB = this.lookUps.getApplicationNameFromDB.bind(this.lookUps);
  readonly getItems = this.lookUps.getItems.bind(this.lookUps);
  readonly getModulesFromDatabase = this.lookUps.getModulesFromDatabase.bind(this.lookUps);
  readonly getApplicationsFromModuleId = this.lookUps.getApplicationsFromModuleId.bind(this.lookUps);
  readonly getSubApplicationsFromParentId = this.lookUps.getSubApplicationsFromParentId.bind(this.lookUps);
  readonly getApplicationsFromAppId = this.lookUps.getApplicationsFromAppId.bind(this.lookUps);
  readonly chkSubMenuFromParentId = this.lookUps.chkSubMenuFromParentId.bind(this.lookUps);
  readonly getFormControlsFromAppId = this.lookUps.getFormControlsFromAppId.bind(this.lookUps);
  readonly getFormControlsFromAddRowId = this.lookUps.getFormControlsFromAddRowId.bind(this.lookUps);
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

  /** Checks a whole form before it is sent; shows one toast for the first control that fails. */
  validateFormGroup(
    form: FormGroup, setAside?: string[], showMessage = true, specialChars?: boolean | null, exempt?: string[],
    page?: FormWithDetails,
  ): boolean {
    return this.checks.validate(form, setAside, { showMessage, specialChars, exempt, page });
  }

  validateAllFormFields(
    form: FormGroup, showMessage?: boolean, specialChars = false, exempt?: string[], page?: FormWithDetails,
  ): boolean {
    return this.checks.walk(form, Object.keys(form.controls), { showMessage, specialChars, exempt, page });
  }

  /** Only the last row: the one that is being completed before another is added. */
  validateAllFormArray(
    list: FormArray, messageKey?: string, specialChars = true, exempt?: string[], page?: FormWithDetails,
  ): boolean {
    return this.checks.rows(list.controls.slice(-1), { messageKey, specialChars, exempt, page });
  }

  validateControl(
    control: AbstractControl, name: string, messageKey?: string, specialChars = false, showMessage?: boolean,
    exempt?: string[], page?: FormWithDetails,
  ): boolean {
    return this.checks.control(control, name, { messageKey, specialChars, showMessage, exempt, page });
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
    return this.checks.validate(form, setAside, { showMessage, specialChars, exempt, page }, namesOf(controls));
  }

  validateAllPageFields(
    controls: PageControl[], form: FormGroup, showMessage?: boolean, specialChars = false, exempt?: string[],
    page?: FormWithDetails,
  ): boolean {
    return this.checks.walk(form, namesOf(controls), { showMessage, specialChars, exempt, page });
  }

  validateAllPageFormArray(
    list: FormArray, messageKey?: string, specialChars = true, exempt?: string[], page?: FormWithDetails,
  ): boolean {
    return this.checks.rows(list.controls, { messageKey, specialChars, exempt, page });
  }

  setDisablePageControl(form: FormGroup, names: string[]): void {
    this.setDisableFormControl(form, names);
  }

  setEnablePageControl(form: FormGroup, names: string[]): void {
    this.setEnableFormControl(form, names);
  }

  /** With names, only those controls are looked at. */
  validateStaticFormGroup(form: FormGroup, only?: string[]): boolean {
    return this.checks.validateStatic(form, only);
  }

  validateStaticAllFormFields(form: FormGroup): boolean {
    return this.checks.staticFields(form, true);
  }

  validateStaticFormGroupAllFormFields(form: FormGroup): boolean {
    return this.checks.staticFields(form, false);
  }

  validateStaticControl(control: AbstractControl, name: string): boolean {
    return this.checks.staticControl(control, name);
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

  // --- leaving pages ---

  /** Back asks before what was entered is lost: a second press while the notice shows leaves. */
  popWithConfirmation(navCtrl: PageStack, navBar?: NavBar, warningKey?: string): void {
    this.leaving.withConfirmation(navCtrl, navBar, warningKey);
  }

  /** Back leaves at once. */
  goToHomePage(navCtrl: PageStack, navBar?: NavBar): void {
    this.leaving.atOnce(navCtrl, navBar);
  }

  onPopView(navCtrl: PageStack): Promise<boolean> {
    return this.leaving.pop(navCtrl);
  }

  unRegisterBackButton(): void {
    this.leaving.unregisterNewest();
  }

  logout(): void {
    this.showPrompt(this.translateKey('Confirmation'), this.translateKey('LOGOUT_MSG'), this.translateKey('Ok'),
      this.translateKey('Cancel'), 'onLogoutClick');
  }

  onLogoutClick(): void {
    this.events.publish('onLogoutClick');
  }

  // --- shared choices ---

  /** The municipality that requests of the open screen use. */
  setUlbCode(ulbCode: string): void {
    this.ulbCode = ulbCode;
  }

  getUlbCode(): string {
    return this.ulbCode;
  }

  setSelected(e: unknown): void {
    this.selectedLink = e;
  }

  isValueSelected(name: unknown): boolean {
    return !!this.selectedLink && this.selectedLink === name;
  }

  /** Keeps alerts out of sight while the searchable list stands in for a select's own dialog. */
  hideAlertDD(): void {
    document.querySelector('.app-root')?.classList.add('alert-hide');
  }

  showAlertDD(): void {
    document.querySelector('.app-root')?.classList.remove('alert-hide');
  }

  generateRangeArray(Range: number): number[] {
    return Array.from({ length: Range > 1 ? Range : 1 }, (_, i) => i);
  }
}

function namesOf(controls: PageControl[]): string[] {
  return controls.map((control) => control.controlKey).filter((name): name is string => !!name);
}
