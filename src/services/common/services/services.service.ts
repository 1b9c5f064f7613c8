import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { BaseComponent } from '../../../common/overlays/base.component';
import { NavBar } from '../../../common/nav/nav-bar';
import { PageStack } from '../../../common/nav/page-stack';
import { Events } from '../../../common/util/events';
import { LogUtil } from '../../../common/util/log-util';
import { LoginResponse } from '../../../model/login/login-response';
import { LoginService } from '../../login/login.service';
import { Reply } from '../http/backend';
import { TranslateService } from '../translate/translate.service';
import { AppLog } from './app-log';
import { AskOptions, ask } from './ask';
import { BackEndCall } from './back-end-call';
import { LeavingPages } from './leaving-pages';
import { ResultRecord, copyModeltoArrayModel, copyModeltoModel, copyProperty } from './reply';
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
  private readonly loginService = inject(LoginService);
  private readonly translations = inject(TranslateService);
  private readonly events = inject(Events);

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
   * came. Without network it only completes. It never fails.
   */
  onSubmit(
    searviceBean: object, ServerName?: string, RootKeyToReceive?: string | null,
    copyToModelProperty?: (new () => object) | null, copyToModelObj?: object | null,
    // eslint-disable-next-line @typescript-eslint/no-explicit-any
  ): Observable<any> {
    return this.calls.submit(searviceBean as Reply, ServerName, RootKeyToReceive, copyToModelProperty, copyToModelObj);
  }

  /**
   * Asks the server behind a loader that closes however the call ends. Gives the result record of a success; says
   * what went wrong otherwise and gives nothing.
   */
  ask(request: object, options?: AskOptions): Promise<ResultRecord | undefined> {
    return ask(this, request, options);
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

  // --- messages and texts ---

  showToast(
    Message: string, _durationInMili?: number, disPosition?: 'top' | 'bottom' | 'middle', cssOption?: string,
    dispCloseButton?: boolean, closeButtonText?: string, dismissOnPageChange?: boolean,
  ): void {
    this.toasts.show(Message, { position: disPosition, cssClass: cssOption, closeButton: dispCloseButton,
      closeText: closeButtonText, dismissOnPageChange });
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

  // --- leaving pages ---

  /** Back asks before what was entered is lost: a second press while the notice shows leaves. */
  popWithConfirmation(navCtrl: PageStack, navBar?: NavBar): void {
    this.leaving.withConfirmation(navCtrl, navBar);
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
      this.translateKey('Cancel'), 'onLogoutClick', 'onCancel');
  }

  onLogoutClick(): void {
    this.events.publish('onLogoutClick');
  }

  onOkClick(): void {
    // The alerts of the common service need nothing more than to be closed.
  }

  onCancel(): void {
    LogUtil.log('Cancel clicked');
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
