/*
 * Takes a citizen from the form to the next screen. authenticateUser checks the form, waits for
 * the update check, sends the request and passes the reply to processResponse; that closes the
 * page after a renewal, or calls enter, which prepares local data and pushes a screen. `renewing`
 * is settled once in ngOnInit and decides between these paths. Name and password live in the form
 * group, while `login` holds the code and the chosen language. The static IS_RENEW_MODE outlives
 * the page and tells ngOnDestroy whether a renewal is still open.
 */
import { Component, OnDestroy, OnInit, ViewChild, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { HQR_ULB_CODE, NETWORK } from '../../config/common/common.config';
import { PageFetching } from '../../common/nav/page-fetching';
import { injectPageStack } from '../../common/nav/page-stack';
import { isShown } from '../../common/nav/shown';
import { BaseComponent } from '../../common/overlays/base.component';
import { ChoiceSheet } from '../../common/overlays/choice-sheet';
import { openOverlays } from '../../common/overlays/open-overlays';
import { Loader } from '../../common/overlays/loader';
import { digestOf } from '../../common/util/digest';
import { Events } from '../../common/util/events';
import { CODE_LENGTH, clearBoxes, isOTPEntered } from '../../components/otp-boxes/one-time-code';
import { OtpBoxes } from '../../components/otp-boxes/otp-boxes.component';
import { Field } from '../../components/field/field.component';
import { PasswordInput } from '../../components/password-input/password-input.component';
import { Forgetpassword } from '../../model/account/forget-password';
import { Login } from '../../model/login/login';
import { LoginResponse } from '../../model/login/login-response';
import { Device } from '../../platform/device';
import { NewVersion } from '../../platform/new-version';
import { ForgetPasswordService } from '../../services/account/forget-password.service';
import { UpdateCheck } from '../../services/login/update-check';
import { AfterLogin } from '../../services/login/after-login';
import { LoginService } from '../../services/login/login.service';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { TranslateService } from '../../services/common/translate/translate.service';

/**
 * Logs a citizen in with a password or a one-time code. Opened with `loginModel`, it renews a running session: the
 * user name and the language are locked, and the citizen comes back to the page that was open.
 */
@Component({
  selector: 'app-login',
  imports: [Field, IonContent, OtpBoxes, PasswordInput, ReactiveFormsModule, TranslatePipe],
  templateUrl: './login.page.html',
  styleUrl: './login.page.css',
})
export class LoginPage extends BaseComponent implements OnDestroy, OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly loginService = inject(LoginService);
  private readonly passwords = inject(ForgetPasswordService);
  private readonly translations = inject(TranslateService);
  private readonly events = inject(Events);
  private readonly sheet = inject(ChoiceSheet);
  private readonly afterLogin = inject(AfterLogin);
  private readonly updates = inject(UpdateCheck);
  private readonly newVersion = inject(NewVersion);
  private readonly device = inject(Device);
  private readonly fetching = inject(PageFetching);

  /**
   * Optional, because the boxes can be asked for focus only while the view shows them.
   */
  @ViewChild(OtpBoxes) private readonly boxes?: OtpBoxes;

  /** The record of the citizen whose session is renewed. */
  loginModel?: Login;
  /**
   * In a renewal this is replaced by the very object that was passed in, so changes to the code or
   * the language land in that object too.
   */
  login = new Login();
  renewing = false;
  withOTP = false;
  /** A code was sent for the name that stands in the field. */
  userNameEntered = false;
  isUpdateAvl = false;
  /**
   * Already resolved by default, so a renewal, which starts no check, has nothing to wait for
   * here.
   */
  private updateChecked: Promise<void> = Promise.resolve();

  readonly loginForm = new FormGroup({
    userName: new FormControl('', { nonNullable: true, validators: Validators.required }),
    password: new FormControl('', { nonNullable: true, validators: Validators.required }),
    langId: new FormControl('1', { nonNullable: true }),
  });

  ngOnInit(): void {
    this.renewing = !!this.loginModel;
    cmnServices.IS_RENEW_MODE = this.renewing;
    if (this.loginModel) {
      this.login = this.loginModel;
      this.loginForm.patchValue({ userName: this.login.userName, langId: this.login.langId });
      // A disabled control takes no part in the form's validity and is missing from `value`. That
      // is why the request reads the form with getRawValue.
      this.loginForm.controls.userName.disable();
      this.loginForm.controls.langId.disable();
    }
    // An open form can't be sent without its session, and an update would lose it: that waits for the next login.
    if (!this.renewing) {
      this.updateChecked = this.checkForUpdate();
    }
  }

  /** Whoever logs in here begins a new session; the mark says in which language the texts are. */
  ionViewWillEnter(): void {
    if (!this.renewing) {
      // Any language other than 'en' counts as '2'. The field and `login` are set together because
      // the request takes the language from `login`, not from the form.
      this.login.langId = this.translations.currentLang === 'en' ? '1' : '2';
      this.loginForm.controls.langId.setValue(this.login.langId);
      this.loginService.endSession(this.login.langId);
    }
  }

  /** A form below that was being saved takes this page along when it closes: the password is still needed. */
  ngOnDestroy(): void {
    // A successful renewal clears the flag before it pops the page. If it is still set here, the
    // page went away without one, and the renewal is published again after the flag is lowered.
    if (this.renewing && cmnServices.IS_RENEW_MODE) {
      cmnServices.IS_RENEW_MODE = false;
      this.events.publish('renewSession');
    }
  }

  ionViewDidEnter(): void {
    if (!this.renewing) {
      // Neither call is awaited: the names can be offered while the fetching goes on.
      void this.offerRememberedNames();
      void this.fetchNext();
    }
  }

  /** What the login leads to comes while the citizen types, once this screen has all that it needs itself. */
  private async fetchNext(): Promise<void> {
    // An available update blocks the login, so nothing is prepared until the check has settled.
    // `isUpdateAvl` is reliable only after this wait.
    await this.updates.settled(this.updateChecked, Date.now());
    if (!this.isUpdateAvl && await this.afterLogin.fetch()) {
      ['TabsPage', 'DynamicModuleForm'].forEach((name) => this.navCtrl.prepare(name));
    }
  }

  onLanguageSelect(langId: string): void {
    this.login.langId = langId;
    // Screens that are opened from here speak the language that is chosen here.
    this.loginService.getUserDetails().langId = langId;
    // This mirrors ionViewWillEnter: '1' stands for 'en', and every other value for 'vd'.
    this.translations.use(langId === '1' ? 'en' : 'vd');
  }

  changeAuthenticationMode(withOTP: boolean): void {
    this.withOTP = withOTP;
    // A code belongs to the name it was sent for, so changing the way of logging in forgets that
    // one was sent. Name and field are freed as well, except in a renewal, where the name stays
    // locked.
    this.userNameEntered = false;
    if (!this.renewing) {
      this.loginForm.controls.userName.reset();
      this.loginForm.controls.userName.enable();
    }
    const { password } = this.loginForm.controls;
    // With a code the password stays empty and must not block the form. Angular applies changed
    // validators only when the validity is reckoned anew, hence the call that follows.
    password.setValidators(withOTP ? null : Validators.required);
    password.updateValueAndValidity();
    this.clearOTP();
  }

  async generateOTP(): Promise<void> {
    // Reading the control directly works even while it is disabled, as it is in a renewal.
    const userName = this.loginForm.controls.userName.value;
    if (!userName) {
      void this.common.tell('VALID_USERNAME');
      return;
    }
    const sent = await this.common.waitFor(this.passwords.generatePassward(Object.assign(new Forgetpassword(), {
      userName, serviceName: 'FORGOT_PASSWORD_FROM_MOBILE', ulbCode: HQR_ULB_CODE,
    })));
    // Three outcomes are kept apart: no reply, a sent code, and a refusal with the server's own
    // message. The flag is compared as text, so 1 and '1' both count as success.
    if (!sent) {
      void this.common.tellFailure();
    } else if (String(sent.successFlag) === '1') {
      void this.common.tell('OTP_SENT', 'SUCCESS');
      this.userNameEntered = true;
      // The name is locked so that it can't drift from the one the code was sent for; forgetCode
      // or a change of the login method opens it again.
      this.loginForm.controls.userName.disable();
      clearBoxes(this.login);
    } else {
      void this.common.tell(sent.errorMsg ?? '');
    }
  }

  isOTPEntered(): boolean {
    return isOTPEntered(this.login);
  }

  async authenticateUser(): Promise<void> {
    // Checked before anything else, so that no loader appears for a request that can't be made.
    if (!NETWORK.isNetworkAvailable) {
      this.common.showToast(this.common.translateKey('NO_NETWORK'), undefined, 'top', undefined, false, undefined, true);
      return;
    }
    if (!this.isComplete()) {
      return;
    }
    // Taken before the loader and the wait, so that settled gets the moment of the tap.
    const tapped = Date.now();
    const loader = this.presentLoading(this.common.translateKey(this.renewing ? 'PLEASE_WAIT' : 'LOGIN_PLEASE_WAIT'));
    await this.updates.settled(this.updateChecked, tapped);
    // The alert about the update may have been closed already, so the reason for stopping is told
    // once more.
    if (this.isUpdateAvl) {
      this.common.showToast(this.common.translateKey('NEW_VERSION_AVL_MSG'));
      await loader.dismiss();
      return;
    }
    // A stream that ends without a value would make firstValueFrom reject; the default turns that
    // into undefined, which processResponse treats as no reply.
    const record = await firstValueFrom(
      this.loginService.authenticateUser(this.request()), { defaultValue: undefined });
    // The loader is handed over still open: each path in processResponse and enter has to dismiss
    // it.
    await this.processResponse(record, loader);
  }

  forgetPwd(): void {
    void this.navCtrl.push('ForgetPasswordPage');
  }

  registrationNewUser(): void {
    void this.navCtrl.push('RegistrationPage');
  }

  availableServices(): void {
    void this.navCtrl.push('AvailableServicesPage');
  }

  /** A session that is being renewed can only be ended, not left. */
  closeModal(): void {
    if (this.renewing) {
      this.common.logout();
    } else {
      void this.navCtrl.pop();
    }
  }

  async onUpdateClick(): Promise<void> {
    await this.common.waitFor(this.newVersion.fetch());
    this.common.flushLog();
    this.newVersion.open(this.updates.storeAddress(this.device.platform));
  }

  /** The digest goes into the request only: the field keeps what was typed. */
  private request(): Login {
    const { userName, password } = this.loginForm.getRawValue();
    // Later sources win in Object.assign: the fields of `login` are copied first, the code among
    // them, then replaced where named here. The chosen language travels as `LANGID`, while
    // `langId` is '1' whatever was chosen. A fresh object is filled, so `login` itself is left
    // unchanged.
    return Object.assign(new Login(), this.login, {
      userName,
      password: digestOf(this.withOTP ? '' : password),
      LANGID: this.login.langId,
      langId: '1',
      ulbCode: HQR_ULB_CODE,
    });
  }

  private isComplete(): boolean {
    const valid = this.common.validateAllFormFields(this.loginForm, false);
    // The code is no control of the form and needs its own test. The anchors demand exactly
    // CODE_LENGTH digits: a missing digit, a letter or a space fails. A code that isn't set is
    // tested as an empty string and fails too.
    return valid && (!this.withOTP || new RegExp(`^[0-9]{${CODE_LENGTH}}$`).test(this.login.otpCode ?? ''));
  }

  private async processResponse(record: LoginResponse | undefined, loader: Loader): Promise<void> {
    // A renewal is judged by its success flag. A login is accepted when `firstLogin` is 'Y' or
    // 'N'; a reply without either value counts as a refusal.
    const accepted = this.renewing ? String(record?.successFlag) === '1'
      : record?.firstLogin === 'Y' || record?.firstLogin === 'N';
    if (accepted) {
      this.forgetCode();
    }
    // A login keeps the loader open while enter prepares the data; all other outcomes dismiss it
    // first.
    if (record && accepted && !this.renewing) {
      await this.enter(record, loader);
      return;
    }
    await loader.dismiss();
    if (record && accepted) {
      // This must come before the pop: popping destroys the page, and ngOnDestroy would otherwise
      // ask for the renewal again.
      cmnServices.IS_RENEW_MODE = false;
      this.events.publish('startSession');
      this.loginForm.controls.password.reset();
      await this.navCtrl.pop();
    } else if (record) {
      if (!this.renewing) {
        // A reply that lacks a part may have brought a token all the same.
        this.loginService.endSession(this.login.langId);
      }
      void this.common.tell(record.errorMsg || 'ERROR_WHILE_PROCESS');
      // A refusal empties what was typed, whereas without a reply only the password goes and the
      // name stays for another try.
      this.emptyAfterRefusal();
    } else {
      void this.common.tellFailure();
      this.loginForm.controls.password.reset();
    }
  }

  private emptyAfterRefusal(): void {
    if (this.withOTP) {
      this.clearOTP();
      // The boxes were just emptied, so the citizen can type the next code at once.
      this.boxes?.focus();
      return;
    }
    this.loginForm.controls.password.reset();
    // The name of a renewal is locked and was filled in by the page; once emptied, it could not be
    // typed again.
    if (!this.renewing) {
      this.loginForm.controls.userName.reset();
    }
  }

  /** Prepares the local database behind the loader of the login, and opens the screen that comes next. */
  private async enter(record: LoginResponse, loader: Loader): Promise<void> {
    // For a first login the session is not announced here, because that citizen is sent to the
    // profile instead of the tabs.
    if (record.firstLogin === 'N') {
      this.events.publish('startSession');
    }
    this.common.translate();
    loader.setText(this.common.translateKey('CONFIG_APP'));
    // The local data is prepared for the name as it stands in the form, disabled or not.
    const ready = await this.afterLogin.prepare(this.loginForm.getRawValue().userName);
    await loader.dismiss();
    this.loginForm.controls.password.reset();
    if (!ready) {
      // The server has accepted the login by now, but without local data no screen is opened, so
      // the session is given up and the citizen stays on this page.
      this.loginService.endSession();
      this.fetching.tellUnreachable();
    } else if (record.firstLogin === 'Y') {
      await this.navCtrl.push('ProfilePage', { fromLogin: true });
    } else {
      // Whoever has a password that the system made is led to change it before the tabs.
      await this.navCtrl.push(record.systemGenPswFlag === 'Y' ? 'ChangePasswordPage' : 'TabsPage');
    }
    // The push alone doesn't show whether a screen came. If this page's own element is still the
    // active one, the citizen hasn't moved on and the session must not stay open.
    const top = await this.navCtrl.nav.getActive();
    if (top?.element === this.navCtrl.element) {
      // The next screen could not be fetched.
      this.loginService.endSession();
    } else if (!this.afterLogin.keepsData) {
      // Told after the next screen is up, and only as a notice: the login holds even where no data
      // can be kept. The browser's isSecureContext decides which of the two reasons is given.
      void this.common.tell(isSecureContext ? 'NOTHING_KEPT' : 'NOT_SECURE');
    }
  }

  /** A code logs in once. */
  private forgetCode(): void {
    // Called for every accepted reply, also for one to a password; clearing empty boxes changes
    // nothing.
    clearBoxes(this.login);
    this.userNameEntered = false;
    if (!this.renewing) {
      this.loginForm.controls.userName.enable();
    }
  }

  private clearOTP(): void {
    clearBoxes(this.login);
    this.loginForm.controls.password.reset();
  }

  private async checkForUpdate(): Promise<void> {
    this.isUpdateAvl = await this.updates.isNewerAvailable();
    if (this.isUpdateAvl) {
      // The last argument is this page's method by its name as a string, so the compiler won't
      // notice when onUpdateClick is renamed.
      this.showAlert(this.common.translateKey('UPDATE_AVL'), this.common.translateKey('NEW_VERSION_AVL_MSG'),
        this.common.translateKey('NEWSHOPS_EST_UPDATE'), 'onUpdateClick');
    }
  }

  private async offerRememberedNames(): Promise<void> {
    const names = this.afterLogin.rememberedNames();
    // The sheet waits until other overlays, such as the alert about an update, are gone.
    await openOverlays.none();
    // All of this is tested after the wait, since meanwhile a code may have been sent for a typed
    // name or another page may have been opened.
    if (!names.length || this.userNameEntered || !isShown(this.navCtrl.element)) {
      return;
    }
    await this.sheet.show(this.common.translateKey('LOGIN_WITH'), [
      ...names.map((name) => ({ text: name, handler: () => this.loginForm.controls.userName.setValue(name) })),
      { text: this.common.translateKey('Cancel'), role: 'cancel' },
    ]);
  }
}
