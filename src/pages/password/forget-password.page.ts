/*
 * Runs two requests over one shared record: `getPwd` asks for a code, `varifyOtp` has it checked.
 * The first success stores the user id in the record, locks the name, opens the code boxes and
 * starts the countdown, so the second request depends on what the first left behind. Both go
 * through `send`, which reports failures itself; the callers deal only with success. After the
 * code is accepted, closing the alert also closes the page.
 */
import { Component, OnDestroy, OnInit, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { HQR_ULB_CODE } from '../../config/common/common.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { Countdown } from '../../common/util/countdown';
import { AccountFrame } from '../../components/account-frame/account-frame.component';
import { Field } from '../../components/field/field.component';
import { clearBoxes, isOTPEntered } from '../../components/otp-boxes/one-time-code';
import { OtpBoxes } from '../../components/otp-boxes/otp-boxes.component';
import { Forgetpassword } from '../../model/account/forget-password';
import { LoginResponse } from '../../model/login/login-response';
import { ForgetPasswordService } from '../../services/account/forget-password.service';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

const RESEND_AFTER = 120;

/** Gets a citizen a new password: the user name, then the code that was sent; the server sends the password. */
@Component({
  selector: 'page-forgetpassword',
  imports: [AccountFrame, Field, IonContent, OtpBoxes, ReactiveFormsModule, TranslatePipe],
  templateUrl: './forget-password.page.html',
  styles: `
    .close { align-self: flex-end; width: 44px; height: 44px; margin: -12px -8px -32px 0; border: 0; background: none;
      color: inherit; font-size: 1.375rem }
  `,
})
export class ForgetPasswordPage extends BaseComponent implements OnInit, OnDestroy {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly passwords = inject(ForgetPasswordService);

  /** One record for all requests: the code's check also carries the name. */
  readonly forgetpassword = new Forgetpassword();
  /**
   * Started anew by each code that is sent, and stopped when the page is destroyed, so that it
   * does not tick on behind a closed page.
   */
  readonly timer = new Countdown(RESEND_AFTER);
  /**
   * These two flags change together, and only on success: until a code has been sent the name
   * stays open and the boxes stay closed.
   */
  isuserNameDisabled = false;
  isotpCodeisabled = true;
  readonly forgetpasswordForm = new FormGroup({
    userName: new FormControl('', { nonNullable: true, validators: Validators.required }),
  });

  ngOnInit(): void {
    this.common.translate();
  }

  ngOnDestroy(): void {
    this.timer.stop();
  }

  /** Asks for a code, the first one or another. */
  async getPwd(): Promise<void> {
    const userName = this.forgetpasswordForm.controls.userName.value;
    if (!userName) {
      this.forgetpasswordForm.markAllAsTouched();
      this.tell('Alert', this.common.translateKey('VALID_USERNAME'));
      return;
    }
    // Written before the request, because `send` passes on the record and not the form.
    this.forgetpassword.userName = userName;
    const answer = await this.send('FORGOT_PASSWORD_FROM_MOBILE');
    if (answer) {
      // Kept for the check of the code, which sends this same record.
      this.forgetpassword.userId = answer.userId;
      this.isuserNameDisabled = true;
      this.isotpCodeisabled = false;
      // A further code makes the digits of the earlier one useless, so the boxes are emptied. When
      // the request fails this is not reached, and the digits stay.
      clearBoxes(this.forgetpassword);
      this.timer.startTimer();
      this.tell('SUCCESS', this.common.translateKey('OTP_SENT'));
    }
  }

  async varifyOtp(): Promise<void> {
    // A falsy `otpCode` stops here without a request.
    if (!this.forgetpassword.otpCode) {
      this.tell('Alert', this.common.translateKey('CHECK_DETAILS'));
      return;
    }
    if (await this.send('VERIFY_OTP_CODE_FROM_MOBILE')) {
      // Names a handler of its own: the page closes only when the citizen confirms the alert, so
      // the message can be read first.
      this.tell('SUCCESS', this.common.translateKey('PASSWORD_MSG'), 'onOkClickLogin');
    }
  }

  isOTPEntered(): boolean {
    // Calls the imported function, not itself: a method is reached only through `this`, so the
    // bare name means the import.
    return isOTPEntered(this.forgetpassword);
  }

  closeModal(): void {
    void this.navCtrl.pop();
  }

  onOkClick(): void {
    // Most alerts of this page need nothing more than to be closed.
  }

  onOkClickLogin(): void {
    this.closeModal();
  }

  /** The record of a success. Says what went wrong otherwise; what was typed stays. */
  private async send(serviceName: string): Promise<LoginResponse | undefined> {
    const loader = this.presentLoading(this.common.translateKey('PLEASE_WAIT'));
    // The service name is replaced on each call while everything else stays in the record. That is
    // why a second request must not start with fields that only the first one should carry.
    Object.assign(this.forgetpassword, { serviceName, ulbCode: HQR_ULB_CODE });
    const answer = await firstValueFrom(
      this.passwords.generatePassward(this.forgetpassword), { defaultValue: undefined });
    await loader.dismiss();
    if (String(answer?.successFlag) === '1') {
      return answer;
    }
    // An empty `errorMsg` also falls back to the general text, because `||` is used rather than
    // `??`.
    this.tell('Alert', answer?.errorMsg || this.common.translateKey('ERROR_WHILE_PROCESS'));
    return undefined;
  }

  private tell(titleKey: string, message: string, onOk = 'onOkClick'): void {
    this.showAlert(this.common.translateKey(titleKey), message, this.common.translateKey('Ok'), onOk);
  }
}
