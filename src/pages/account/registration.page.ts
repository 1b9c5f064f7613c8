import { Component, OnDestroy, ViewChild, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { at, phonePortrait } from 'ionicons/icons';
import { firstValueFrom } from 'rxjs';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { digestOf } from '../../common/util/digest';
import { LogUtil } from '../../common/util/log-util';
import { KelmoraValidators, NEW_PASSWORD } from '../../common/validators/kelmora-validators';
import { HQR_ULB_CODE, LANG_ID, NETWORK } from '../../config/common/common.config';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { PageHeader } from '../../components/header/page-header.component';
import { clearBoxes, isOTPEntered, joinTouchedBoxes } from '../../components/otp-boxes/one-time-code';
import { OtpBoxes } from '../../components/otp-boxes/otp-boxes.component';
import { PasswordInput } from '../../components/password-input/password-input.component';
import { Registration } from '../../model/account/registration';
import { ResultRecord } from '../../services/common/services/reply';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { TranslateService } from '../../services/common/translate/translate.service';
import { acceptOn } from '../common/wizard/accept';

/** Makes an account for a mobile number or an e-mail address, which a one-time code proves to be the citizen's. */
@Component({
  selector: 'page-registration',
  imports: [Field, IonContent, IonIcon, NumberText, OtpBoxes, PageHeader, PasswordInput, ReactiveFormsModule,
    TranslatePipe],
  templateUrl: './registration.page.html',
  styleUrl: './registration.page.css',
})
export class RegistrationPage extends BaseComponent implements OnDestroy {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly translations = inject(TranslateService);
  @ViewChild(OtpBoxes) private readonly otpBoxes?: OtpBoxes;

  readonly registration = Object.assign(new Registration(), { langId: LANG_ID });
  readonly join = joinTouchedBoxes;
  isRegByMob = true;
  /** The code has been sent: the details can't be changed any more. */
  codeSent = false;
  /** The check whether the name is free, while it is under way. */
  private availability?: Promise<void>;
  private left = false;

  readonly userregistrationForm = new FormGroup({
    mobileNo: new FormControl<string | null>(null, [Validators.required, KelmoraValidators.validMobile]),
    emailId: new FormControl<string | null>(null, [Validators.required, KelmoraValidators.validEmail]),
    password: new FormControl('', NEW_PASSWORD),
    confirmPassword: new FormControl('', NEW_PASSWORD),
  });

  constructor() {
    super();
    addIcons({ at, phonePortrait });
  }

  ngOnDestroy(): void {
    this.left = true;
  }

  private get channel(): 'mobileNo' | 'emailId' {
    return this.isRegByMob ? 'mobileNo' : 'emailId';
  }

  loadFields(type: 0 | 1): void {
    this.isRegByMob = type === 0;
    this.userregistrationForm.controls[this.isRegByMob ? 'emailId' : 'mobileNo'].reset();
  }

  validateMobileEmail(): void {
    const userName = this.userregistrationForm.controls[this.channel].value;
    if (userName) {
      const check = this.checkAvailability(userName).finally(() => {
        if (this.availability === check) {
          this.availability = undefined;
        }
      });
      this.availability = check;
    }
  }

  matchPwd(): boolean {
    const { password, confirmPassword } = this.userregistrationForm.value;
    const differ = !!password && !!confirmPassword && password.trim() !== confirmPassword.trim();
    if (differ) {
      this.userregistrationForm.controls.confirmPassword.setValue('');
      this.showAlert(this.text('Alert'), this.text('CONFIRM_PASS_NOT_MATCH'), 'ok');
    }
    return !differ;
  }

  async generateOtp(): Promise<void> {
    await this.availabilityKnown();
    if (this.codeSent || BaseComponent.alertShown || !this.isComplete() || !this.matchPwd()) {
      return;
    }
    const sent = await this.send({
      ulbCode: HQR_ULB_CODE,
      serviceName: 'GENERATE_OTP_REGISTRATION_MOBILE',
      otpTimesExceedFlag: false,
      otpWrongTimesExceedFlag: false,
      [this.channel]: this.userregistrationForm.controls[this.channel].value,
    });
    if (!sent) {
      return;
    }
    if (sent.result === '1' && String(sent.resultObj?.successFlag) === '1') {
      this.codeSent = true;
      void this.common.tell(this.isRegByMob ? 'OTP_MSG' : 'OTP_BY_EMAIL_MSG', 'SUCCESS');
    } else {
      void this.common.tellFailure(sent.errorMsg);
    }
  }

  isOTPEntered(): boolean {
    return isOTPEntered(this.registration);
  }

  async newUser(): Promise<void> {
    if (!this.registration.otpCode) {
      void this.common.tell('CHECK_DETAILS');
      return;
    }
    const { mobileNo, emailId, password, confirmPassword } = this.userregistrationForm.getRawValue();
    const saved = await this.send(Object.assign(new Registration(), this.registration, {
      mobileNo, emailId, password: digestOf(password), confirmPassword: digestOf(confirmPassword),
      ulbCode: HQR_ULB_CODE, mode: 'register', serviceName: 'SAVE_CITIZEN_REGISTRATION',
    }), 'ACCOUNT_UNANSWERED');
    if (saved?.result === '1') {
      void this.common.tell(['USER_REGISTER', 'LOGIN_NEXT'], 'SUCCESS');
      await this.navCtrl.pop();
    } else if (saved) {
      void this.common.tellFailure(saved.errorMsg);
      if ((saved.errorMsg ?? '').toUpperCase().includes('OTP')) {
        clearBoxes(this.registration);
        this.otpBoxes?.focus();
      }
    }
  }

  onLanguageSelect(langId: string): void {
    LogUtil.log(`registration.langId=${langId}`);
    this.registration.langId = langId;
    this.translations.use(langId === '1' ? 'en' : 'vd');
  }

  homepageTapped(): void {
    void this.navCtrl.push('HomePage');
  }

  loginpageTapped(): void {
    void this.navCtrl.push('LoginPage');
  }

  closeModal(): void {
    void this.navCtrl.pop();
  }

  private isComplete(): boolean {
    const other = this.isRegByMob ? 'emailId' : 'mobileNo';
    return acceptOn(this.navCtrl, this.common, this.common.check(
      this.userregistrationForm, { setAside: [other], showMessage: false, specialChars: false }));
  }

  /** The answer about a name that was just typed may still empty it. */
  private async availabilityKnown(): Promise<void> {
    if (this.availability) {
      await this.common.waitFor(this.availability);
    }
  }

  /** Asks while the citizen types on. Without an answer nothing is said: the server looks at the name again later. */
  private async checkAvailability(userName: string): Promise<void> {
    const control = this.userregistrationForm.controls[this.channel];
    const found: ResultRecord | undefined = await this.navCtrl.answer(firstValueFrom(this.common.onSubmit(
      { ulbCode: HQR_ULB_CODE, serviceName: 'doCheckUserNameAvailabilityMobileApp', userName }, 'P'),
    { defaultValue: undefined }));
    if (!found || control.value !== userName || this.codeSent) {
      return;
    }
    if (found.result !== '1') {
      control.setValue('');
      void this.common.tellFailure(found.errorMsg);
    } else if (String(found.resultObj?.successFlag) === '0') {
      control.setValue('');
      void this.common.tell(
        this.common.translateKey('ALREADY_EXIST', [this.text(this.isRegByMob ? 'Mobile_No' : 'EMAILID')]));
    }
  }

  /** Nothing when no answer came, which is said here, or when the page has gone. What was typed stays. */
  private async send(request: object, unanswered?: string): Promise<ResultRecord | undefined> {
    if (!NETWORK.isNetworkAvailable) {
      this.common.showToast(this.text('NO_NETWORK'));
      return undefined;
    }
    const answer: ResultRecord | undefined = await this.common.waitFor(this.common.onSubmit(request, 'P'));
    if (this.left) {
      return undefined;
    }
    if (!answer) {
      void this.common.tellFailure(unanswered);
    }
    return answer;
  }

  private text(key: string): string {
    return this.common.translateKey(key);
  }
}
