import { Injectable, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { EMPTY, Observable, ObservableInput, firstValueFrom, from } from 'rxjs';
import { NavBar } from '../../../common/nav/nav-bar';
import { PageStack } from '../../../common/nav/page-stack';
import { NETWORK } from '../../../config/common/common.config';
import { NotificationBean } from '../../../model/notification/notification';
import { LoginResponse } from '../../../model/login/login-response';
import { StatementResult } from '../db/sql-storage';
import { Reply } from '../http/backend';
import { Inbox } from '../notification/inbox';
import { TranslateService } from '../translate/translate.service';
import { AskOptions, ask } from './ask';
import { BackEndCall } from './back-end-call';
import { Fault } from './fault';
import { CheckOptions } from './form-checks';
import { LookUp, runLookUp } from './look-up';
import { NamedOperations } from './named-operations';
import { ResultRecord } from './reply';
import { Toasts } from './toasts';

/**
 * The one door to the common layer. It is thin: each concern behind it is a file of its own in this folder. What the
 * pages of the app don't call stands in `NamedOperations`.
 */
@Injectable({ providedIn: 'root' })
export class cmnServices extends NamedOperations {
  /** True while the login screen asks again for the password of a running session. */
  static IS_RENEW_MODE = false;

  private readonly calls = inject(BackEndCall);
  private readonly inbox = inject(Inbox);
  private readonly toasts = inject(Toasts);
  private readonly translations = inject(TranslateService);

  ulbCode = '';

  constructor() {
    super();
    // The municipality of one citizen's last screen is not the next citizen's.
    this.events.subscribe('stopSession', () => this.setUlbCode(''));
  }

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

  // --- notices ---

  /** Keeps every entry of a notice's payload but the mark that it was tapped. */
  newNotification(data: Record<string, string>): void {
    this.inbox.store(Object.entries(data).filter(([key]) => key !== 'wasTapped')).catch(() => undefined);
  }

  loadAllNotification(refresher?: { complete(): unknown }): Promise<NotificationBean[]> {
    refresher?.complete();
    return this.inbox.load();
  }

  getNewNotificationCount(): Promise<StatementResult> {
    return this.inbox.unread();
  }

  // --- messages and texts ---

  /** A message with "Ok", or several below each other. All texts may be keys. Settles when it was closed. */
  async tell(message: string | string[], title = 'Alert'): Promise<void> {
    const texts = [message].flat().filter(Boolean).map((text) => this.translateKey(text));
    await this.showButtons(this.translateKey(title), texts.join('<br><br>'), [this.translateKey('Ok')]);
  }

  /** An application has arrived: where to find it again is said here for all of them, and what else is to be done. */
  tellSaved(message: string, title = 'CONFIRM_MSG', next = ''): Promise<void> {
    return this.tell([message, 'MORE_DETAIL_CHK_MY_REQ', next], title);
  }

  /** What went wrong: in the server's own words, if it had any. */
  tellFailure(message?: string | null): Promise<void> {
    return this.tell(message || 'ERROR_WHILE_PROCESS', 'Error');
  }

  /** The answer to a save was lost. It may have arrived: who simply sends it again may apply twice. */
  tellUnanswered(messageKey = 'SAVE_UNANSWERED'): Promise<void> {
    return this.tell(messageKey, 'Error');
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

  /** What servers call the municipalities is English whatever the language: this lets it be translated too. */
  async learnMunicipalities(): Promise<void> {
    const [english, regional] = await Promise.all(['1', '2'].map((langId) => this.getulbFromDB(langId)));
    const names = new Map(regional.map((ulb) => [String(ulb.dropdownId), ulb.dropdownValue]));
    this.translations.learn(english.flatMap(({ dropdownId, dropdownValue }) => {
      const name = names.get(String(dropdownId));
      return name ? [[dropdownValue, name], [`${dropdownValue} Municipality`, `${name} नगरपालिका`]] : [];
    }));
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
  readonly getApplicationNameFromDB = this.lookUps.getApplicationNameFromDB.bind(this.lookUps);
  readonly getModulesFromDatabase = this.lookUps.getModulesFromDatabase.bind(this.lookUps);
  readonly getApplicationsFromModuleId = this.lookUps.getApplicationsFromModuleId.bind(this.lookUps);
  readonly getSubApplicationsFromParentId = this.lookUps.getSubApplicationsFromParentId.bind(this.lookUps);
  readonly getApplicationsFromAppId = this.lookUps.getApplicationsFromAppId.bind(this.lookUps);
  readonly getFormControlsFromAppId = this.lookUps.getFormControlsFromAppId.bind(this.lookUps);
  readonly getFormControlsFromAddRowId = this.lookUps.getFormControlsFromAddRowId.bind(this.lookUps);

  // --- checks of forms ---

  /** Checks a form as it is about to be sent. Says what is wrong, and gives back which field it is. */
  check(form: FormGroup, options?: CheckOptions): Fault | undefined {
    return this.checks.form(form, options);
  }

  /** The same for a form whose fields stand in groups, one a slide. With names, only those fields are looked at. */
  checkGroups(form: FormGroup, only?: string[]): Fault | undefined {
    return this.checks.nested(form, only);
  }

  // --- leaving pages ---

  /**
   * Back asks before what was entered is lost: a second press while the notice shows leaves. Short forms ask only once
   * they are begun.
   */
  popWithConfirmation(navCtrl: PageStack, navBar?: NavBar, warningKey?: string, isBegun?: () => boolean): void {
    this.leaving.withConfirmation(navCtrl, navBar, warningKey, isBegun);
  }

  /** Back leaves at once. */
  goToHomePage(navCtrl: PageStack, navBar?: NavBar): void {
    this.leaving.atOnce(navCtrl, navBar);
  }

  onPopView(navCtrl: PageStack): Promise<boolean> {
    return this.leaving.pop(navCtrl);
  }

  logout(): void {
    this.showPrompt(this.translateKey('Confirmation'), this.translateKey('LOGOUT_MSG'), this.translateKey('Ok'),
      this.translateKey('Cancel'), 'onLogoutClick');
  }

  // --- shared choices ---

  /** The municipality that requests of the open screen use. */
  setUlbCode(ulbCode: string): void {
    this.ulbCode = ulbCode;
  }

  getUlbCode(): string {
    return this.ulbCode;
  }

  /** Keeps alerts out of sight while the searchable list stands in for a select's own dialog. */
  hideAlertDD(): void {
    document.querySelector('.app-root')?.classList.add('alert-hide');
  }

  showAlertDD(): void {
    document.querySelector('.app-root')?.classList.remove('alert-hide');
  }
}
