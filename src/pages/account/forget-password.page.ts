import { Component, OnDestroy, OnInit, ViewChild, inject } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { HQR_ULB_CODE } from '../../config/common/common.config';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { clearBoxes, isOTPEntered } from '../../components/otp-boxes/one-time-code';
import { OtpBoxes } from '../../components/otp-boxes/otp-boxes.component';
import { PasswordChange } from '../../components/password-change/password-change.component';
import { Forgetpassword } from '../../model/account/forget-password';
import { LoginResponse } from '../../model/login/login-response';
import { ForgetPasswordService } from '../../services/account/forget-password.service';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

const RESEND_AFTER = 120;

/** Gets a new password sent to a citizen who proves by a one-time code who is asking. */
@Component({
  selector: 'page-forgetpassword',
  imports: [Field, FormsModule, IonContent, OtpBoxes, PageHeader, PasswordChange, TranslatePipe],
  template: `
    <app-page-header [heading]="'FORGOT_PASSWORD' | translate"></app-page-header>
    <ion-content>
      <form class="page" (submit)="$event.preventDefault()">
        <div class="card">
          @if (!codeSent) {
            <app-field [label]="'USERNAME' | translate" required holds="account">
              <input name="userName" [(ngModel)]="forgetpassword.userName" autocomplete="username" autocapitalize="none"
                (keydown.enter)="getPwd()">
            </app-field>
            <div class="actions">
              <button type="button" class="button" (click)="getPwd()">{{ 'GENERATE_OTP' | translate }}</button>
            </div>
          } @else {
            <app-otp-boxes [record]="forgetpassword" (complete)="verify.focus()"></app-otp-boxes>
            <div class="actions">
              <button #verify type="button" class="button" [class.gone]="!isOTPEntered()" (click)="varifyOtp()">
                {{ 'VARIFY_OTP' | translate }}</button>
              <button type="button" class="button button-quiet" [disabled]="secondsRemaining > 0" (click)="getPwd()">
                {{ 'RESEND_OTP' | translate }}</button>
            </div>
            @if (secondsRemaining > 0) {
              <p class="wait" role="timer">{{ 'RESEND_AFTER' | translate: [displayTime] }}</p>
            }
          }
        </div>
      </form>
      @if (!isResetDisabled) {
        <div class="page">
          <button type="button" class="button-link" (click)="help()">{{ 'INFO' | translate }}</button>
          <app-password-change oldLabel="CURRENT_PASSWORD" (submitted)="changePwd()"></app-password-change>
        </div>
      }
    </ion-content>
  `,
  styles: '.wait { color: var(--app-wrong); margin: 0 } .gone { visibility: hidden }',
})
export class ForgetPasswordPage extends BaseComponent implements OnInit, OnDestroy {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly passwords = inject(ForgetPasswordService);

  @ViewChild(PasswordChange) private readonly fields?: PasswordChange;

  readonly forgetpassword = new Forgetpassword();
  loginResponse = new LoginResponse();
  codeSent = false;
  /** The server makes the new password itself: no step asks for one here. */
  isResetDisabled = true;
  secondsRemaining = 0;
  private timer?: ReturnType<typeof setInterval>;

  ngOnInit(): void {
    this.common.translate();
  }

  ngOnDestroy(): void {
    clearInterval(this.timer);
  }

  get displayTime(): string {
    const two = (part: number) => String(part).padStart(2, '0');
    return `${two(Math.floor(this.secondsRemaining / 60))}:${two(this.secondsRemaining % 60)}`;
  }

  async getPwd(): Promise<void> {
    if (!this.forgetpassword.userName) {
      void this.common.tell('VALID_USERNAME');
      return;
    }
    const sent = await this.send('FORGOT_PASSWORD_FROM_MOBILE');
    if (sent) {
      this.loginResponse = sent;
      this.codeSent = true;
      void this.common.tell('OTP_SENT', 'SUCCESS');
      clearBoxes(this.forgetpassword);
      this.startTimer();
    }
  }

  isOTPEntered(): boolean {
    return isOTPEntered(this.forgetpassword);
  }

  async varifyOtp(): Promise<void> {
    if (!this.forgetpassword.otpCode) {
      void this.common.tell('CHECK_DETAILS');
      return;
    }
    this.forgetpassword.userId = this.loginResponse.userId;
    if (await this.send('VERIFY_OTP_CODE_FROM_MOBILE')) {
      this.showAlert(this.common.translateKey('SUCCESS'), this.common.translateKey('PASSWORD_MSG'),
        this.common.translateKey('Ok'), 'onOkClickLogin');
    }
  }

  // --- a new password of the citizen's own choice ---

  async changePwd(): Promise<void> {
    const fault = this.fields?.fault();
    if (!this.fields || fault) {
      void this.common.tell(fault ?? 'CHECK_DETAILS', 'Error');
      return;
    }
    const { userId, userName } = this.loginResponse;
    Object.assign(this.forgetpassword, { userId, userName, ...this.fields.digests() });
    if (await this.send('CHANGE_PASSWORD_FROM_MOBILE')) {
      this.closeModal();
      void this.common.tell('CHANGE_PASSWORD_MSG', 'SUCCESS');
    } else {
      this.fields.form.reset();
    }
  }

  help(): void {
    void this.common.tell('PASSWORD_MSG', 'INFO');
  }

  // --- the wait before another code ---

  pauseTimer(): void {
    clearInterval(this.timer);
  }

  resumeTimer(): void {
    clearInterval(this.timer);
    this.timer = setInterval(() => {
      if (--this.secondsRemaining <= 0) {
        clearInterval(this.timer);
      }
    }, 1000);
  }

  loginpageTapped(): void {
    void this.navCtrl.push('LoginPage');
  }

  onOkClickLogin(): void {
    this.closeModal();
  }

  closeModal(): void {
    void this.navCtrl.pop();
  }

  /** The record of a success; anything else is said here, and the step stays as it was. */
  private async send(serviceName: string): Promise<LoginResponse | undefined> {
    Object.assign(this.forgetpassword, { serviceName, ulbCode: HQR_ULB_CODE });
    const answer = await this.common.waitFor(this.passwords.generatePassward(this.forgetpassword));
    if (String(answer?.successFlag) === '1') {
      return answer;
    }
    void this.common.tell(answer?.errorMsg || 'ERROR_WHILE_PROCESS');
    return undefined;
  }

  private startTimer(): void {
    this.secondsRemaining = RESEND_AFTER;
    this.resumeTimer();
  }
}
