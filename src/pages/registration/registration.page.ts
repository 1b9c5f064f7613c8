/*
 * Registers a citizen by mobile number or e-mail address. Leaving the user name starts an
 * availability check, and asking for a code waits for that check, validates the form and sends the
 * request. Success locks the first step and opens the boxes for the code, after which newUser
 * sends everything together. Requests go through one private method that handles the network, the
 * loading sign and a lacking answer, so callers only judge answers that exist. Answers may arrive
 * after the citizen has typed on or left, and the flags decide whether they still count.
 */
import { Component, OnDestroy, ViewChild, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { at, phonePortrait } from 'ionicons/icons';
import { firstValueFrom } from 'rxjs';
import { HQR_ULB_CODE, NETWORK, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { md5 } from '../../common/util/md5';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { AccountFrame } from '../../components/account-frame/account-frame.component';
import { Field } from '../../components/field/field.component';
import { clearBoxes, isOTPEntered, joinTouchedBoxes } from '../../components/otp-boxes/one-time-code';
import { OtpBoxes } from '../../components/otp-boxes/otp-boxes.component';
import { PasswordField, newPasswordControl } from '../../components/password-field/password-field.component';
import { Registration } from '../../model/account/registration';
import { ResultRecord } from '../../services/common/services/reply';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/**
 * Creates an account in two steps: number or address with a password, then the code that was sent there. The number
 * or address is the user name afterwards.
 */
@Component({
  selector: 'page-registration',
  imports: [AccountFrame, Field, IonContent, IonIcon, OtpBoxes, PasswordField, ReactiveFormsModule, TranslatePipe],
  templateUrl: './registration.page.html',
  styleUrl: './registration.page.css',
})
export class RegistrationPage extends BaseComponent implements OnDestroy {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  @ViewChild(OtpBoxes) private readonly boxes?: OtpBoxes;

  /** Holds what is the same in every request, and the code. */
  readonly registration = Object.assign(new Registration(), { langId: '1' });
  /**
   * Makes the imported function reachable for the template.
   */
  readonly join = joinTouchedBoxes;
  isRegByMob = true;
  isuserDetailsDisabled = false;
  /**
   * Becomes false once a code has been sent. From then on isAvailable also treats its answers as
   * outdated, so a late one can't empty a user name that the code belongs to.
   */
  isOtpDisabled = true;
  /**
   * Set when the page is destroyed, so that a late answer neither changes the form nor opens an
   * alert.
   */
  private gone = false;
  /** The availability check under way: whether the citizen may go on. */
  private checking?: Promise<boolean>;

  /**
   * Both number and address are required here although a citizen gives only one. generateOtp names
   * the unused one when it validates.
   */
  readonly userregistrationForm = new FormGroup({
    mobileNo: new FormControl<string | null>(null, [
      Validators.required, Validators.minLength(10), Validators.maxLength(10), KelmoraValidators.validMobile,
    ]),
    emailId: new FormControl<string | null>(null, [Validators.required, KelmoraValidators.validEmail]),
    password: newPasswordControl(),
    confirmPassword: newPasswordControl(),
  });

  constructor() {
    super();
    addIcons({ at, phonePortrait });
  }

  ngOnDestroy(): void {
    this.gone = true;
  }

  /**
   * Follows the chosen way at the moment of reading. After a switch it is another control, which
   * is how isAvailable notices that its answer is about an abandoned entry.
   */
  get userName(): FormControl<string | null> {
    const { mobileNo, emailId } = this.userregistrationForm.controls;
    return this.isRegByMob ? mobileNo : emailId;
  }

  /**
   * A short number may yield two texts, joined by a full stop. An empty field yields none, since
   * only length and pattern are asked for.
   */
  get mobileMessage(): string {
    const { mobileNo } = this.userregistrationForm.controls;
    return [
      mobileNo.hasError('minlength') && 'MOBILE_SHOULD_10_DIGIT_MSG',
      mobileNo.hasError('pattern') && 'MOBILE_START_WITH_789_MSG',
    ].filter((key) => key !== false).map((key) => this.common.translateKey(key)).join('. ');
  }

  /** 0: by mobile number, else by e-mail address. The other way's entry is dropped. */
  loadFields(type: number): void {
    this.isRegByMob = type === 0;
    const { mobileNo, emailId } = this.userregistrationForm.controls;
    (this.isRegByMob ? emailId : mobileNo).reset();
  }

  validateMobileEmail(): void {
    // One check at a time. If the entry changes meanwhile, the running check ends with false,
    // because its answer is no longer about the present value.
    if (this.userName.value && !this.checking) {
      this.checking = this.isAvailable(this.userName.value).finally(() => (this.checking = undefined));
    }
  }

  /** Both passwords have to be the same; a differing confirmation is emptied. */
  matchPwd(): boolean {
    // Counts as a match while either password is empty; that case is left to the required rule,
    // which generateOtp applies before it calls this.
    const { password, confirmPassword } = this.userregistrationForm.controls;
    const differs = !!password.value && !!confirmPassword.value && password.value !== confirmPassword.value;
    if (differs) {
      confirmPassword.setValue('');
      this.tell('Alert', this.common.translateKey('CONFIRM_PASS_NOT_MATCH'));
    }
    return !differs;
  }

  async generateOtp(): Promise<void> {
    // A check that ends with false stops here without a further message. If none is under way, an
    // entry refused earlier has been emptied and fails the validation below.
    if (this.checking && !await this.checking) {
      return;
    }
    // By mobile number this is 'emailId', whose control is empty and would otherwise fail as
    // required.
    const otherWay = this.isRegByMob ? 'emailId' : 'mobileNo';
    if (!this.common.validateFormGroup(this.userregistrationForm, [otherWay], false, false) || !this.matchPwd()) {
      return;
    }
    const answer = await this.send({
      ulbCode: HQR_ULB_CODE,
      serviceName: 'GENERATE_OTP_REGISTRATION_MOBILE',
      requestIdentifire: REQUEST_IDENTIFIER,
      otpTimesExceedFlag: false,
      otpWrongTimesExceedFlag: false,
      [this.isRegByMob ? 'mobileNo' : 'emailId']: this.userName.value,
    });
    if (!answer) {
      return;
    }
    // String() accepts the flag as a number or as text. A result of '1' alone is not enough: the
    // flag has to be 1 too.
    if (answer.result === '1' && String(answer.resultObj?.['successFlag']) === '1') {
      this.isOtpDisabled = false;
      this.isuserDetailsDisabled = true;
      this.tell('SUCCESS', this.common.translateKey(this.isRegByMob ? 'OTP_MSG' : 'OTP_BY_EMAIL_MSG'));
    } else {
      this.tell('Error', answer.errorMsg);
    }
  }

  /**
   * The call inside reaches the imported function, not this method, which would need this.
   */
  isOTPEntered(): boolean {
    return isOTPEntered(this.registration);
  }

  async newUser(): Promise<void> {
    if (!this.registration.otpCode) {
      this.tell('Alert', this.common.translateKey('CHECK_DETAILS'));
      return;
    }
    // The raw value also contains controls that are disabled, which value would leave out.
    const { mobileNo, emailId, password, confirmPassword } = this.userregistrationForm.getRawValue();
    // Copies into a new object, so the hashed passwords and the mode don't end up in
    // this.registration, which is still needed if the code has to be typed again.
    const answer = await this.send(Object.assign(new Registration(), this.registration, {
      mobileNo,
      emailId,
      password: md5(password),
      confirmPassword: md5(confirmPassword),
      ulbCode: HQR_ULB_CODE,
      mode: 'register',
      serviceName: 'SAVE_CITIZEN_REGISTRATION',
    }));
    if (!answer) {
      return;
    }
    if (answer.result === '1') {
      this.tell('SUCCESS', this.common.translateKey('USER_REGISTER'));
      this.closeModal();
      return;
    }
    this.tell('Error', answer.errorMsg);
    // Only a message that mentions the OTP empties the boxes. After other refusals the code stays
    // and can be sent again.
    if (answer.errorMsg?.includes('OTP')) {
      clearBoxes(this.registration);
      this.boxes?.focus();
    }
  }

  closeModal(): void {
    void this.navCtrl.pop();
  }

  /**
   * tell passes this method's name as a string, so a rename has to be made there as well.
   */
  onOkClick(): void {
    // The alerts of this page need nothing more than to be closed.
  }

  /** Empties a number or address that somebody has already, or that the server refuses. */
  private async isAvailable(userName: string): Promise<boolean> {
    const answer = await this.send({
      ulbCode: HQR_ULB_CODE,
      serviceName: 'doCheckUserNameAvailabilityMobileApp',
      requestIdentifire: REQUEST_IDENTIFIER,
      userName,
    });
    // Three things make an answer outdated: the page has gone, the entry or the way has changed,
    // or a code has been sent. It then gives false without touching the form.
    const current = !this.gone && this.userName.value === userName && this.isOtpDisabled;
    if (!answer || !current) {
      return false;
    }
    // Result '1' with flag '0' means that the name is taken. Result '1' with another flag lets the
    // citizen go on, and any other result is a refusal shown with the server's own text.
    const taken = answer.result === '1' && String(answer.resultObj?.['successFlag']) === '0';
    if (answer.result === '1' && !taken) {
      return true;
    }
    this.userName.setValue('');
    if (taken) {
      const word = this.common.translateKey(this.isRegByMob ? 'Mobile_No' : 'EMAILID');
      this.tell('Alert', this.common.translateKey('ALREADY_EXIST', word));
    } else {
      this.tell('Error', answer.errorMsg);
    }
    return false;
  }

  /** The server's answer, also when it refuses. Without network or an answer, says so and gives nothing. */
  private async send(request: object): Promise<ResultRecord | undefined> {
    if (!NETWORK.isNetworkAvailable) {
      this.common.showToast(this.common.translateKey('NO_NETWORK'));
      return undefined;
    }
    const loader = this.presentLoading(this.common.translateKey('PLEASE_WAIT'));
    // The default covers a stream that ends without a value, for which firstValueFrom would
    // otherwise reject.
    const answer = await firstValueFrom(this.common.onSubmit(request, 'P'), { defaultValue: undefined });
    await loader.dismiss();
    // An empty message makes tell fall back to its general text.
    if (!answer && !this.gone) {
      this.tell('Error', '');
    }
    return answer;
  }

  /**
   * Uses || rather than ??, so an empty message is replaced by the general one just like a lacking
   * one.
   */
  private tell(titleKey: string, message?: string | null): void {
    this.showAlert(this.common.translateKey(titleKey), message || this.common.translateKey('ERROR_WHILE_PROCESS'),
      this.common.translateKey('Ok'), 'onOkClick');
  }
}
