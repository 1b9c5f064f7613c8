import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { digestOf } from '../../common/util/digest';
import { Events } from '../../common/util/events';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { HQR_ULB_CODE } from '../../config/common/common.config';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { PasswordInput } from '../../components/password-input/password-input.component';
import { Forgetpassword } from '../../model/account/forget-password';
import { ForgetPasswordService } from '../../services/account/forget-password.service';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

const NEW_PASSWORD = [
  Validators.required, Validators.minLength(8), Validators.maxLength(16), KelmoraValidators.password,
];

/** Replaces the citizen's password; the new one is asked for right afterwards. */
@Component({
  selector: 'page-changepassword',
  imports: [Field, IonContent, PageHeader, PasswordInput, ReactiveFormsModule, TranslatePipe],
  template: `
    <app-page-header [heading]="'CHANGE_PASSWORD' | translate"></app-page-header>
    <ion-content>
      <form class="page" [formGroup]="forgetpasswordForm" (submit)="changePwd()">
        <img src="images/lock.svg" alt="" width="96" height="96">
        <div class="card">
          <app-field [label]="'OLD_PASSWORD' | translate" [control]="forgetpasswordForm.controls.oldPassword">
            <app-password-input #first>
              <input [type]="first.type" formControlName="oldPassword" autocomplete="current-password" maxlength="20">
            </app-password-input>
          </app-field>
          <app-field [label]="'NEW_PASSWORD' | translate" [control]="forgetpasswordForm.controls.newPassword"
            [message]="'PASSWORD_PATTERN' | translate">
            <app-password-input #second>
              <input [type]="second.type" formControlName="newPassword" autocomplete="new-password" maxlength="20">
            </app-password-input>
          </app-field>
          <app-field [label]="'Confirm_Password' | translate" [control]="forgetpasswordForm.controls.confirmPassword"
            [message]="'PASSWORD_PATTERN' | translate">
            <app-password-input #third>
              <input [type]="third.type" formControlName="confirmPassword" autocomplete="new-password" maxlength="20"
                (blur)="matchPwd()">
            </app-password-input>
            @if (unequal) {
              <p hint class="field-message" role="alert">{{ 'VALID_PASSWORD' | translate }}</p>
            }
          </app-field>
          <div class="actions">
            <button type="submit" class="button" [disabled]="forgetpasswordForm.invalid || unequal">
              {{ 'CHANGE_PASSWORD' | translate }}</button>
          </div>
        </div>
      </form>
    </ion-content>
  `,
  styles: 'img { display: block; margin: 8px auto 16px }',
})
export class ChangePasswordPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly passwords = inject(ForgetPasswordService);
  private readonly events = inject(Events);
  @ViewChild(PageHeader) private readonly navBar!: PageHeader;

  readonly userDetails = this.common.getUserDetails();
  readonly forgetpasswordForm = new FormGroup({
    oldPassword: new FormControl('', { nonNullable: true, validators: Validators.required }),
    newPassword: new FormControl('', { nonNullable: true, validators: NEW_PASSWORD }),
    confirmPassword: new FormControl('', { nonNullable: true, validators: NEW_PASSWORD }),
  });

  get unequal(): boolean {
    const { newPassword, confirmPassword } = this.forgetpasswordForm.getRawValue();
    return !!confirmPassword && newPassword !== confirmPassword;
  }

  ngOnInit(): void {
    this.common.translate();
  }

  ionViewDidEnter(): void {
    this.common.goToHomePage(this.navCtrl, this.navBar);
  }

  matchPwd(): void {
    if (this.forgetpasswordForm.value.newPassword && this.unequal) {
      this.forgetpasswordForm.controls.confirmPassword.setValue('');
    }
  }

  async changePwd(): Promise<void> {
    const { oldPassword, newPassword, confirmPassword } = this.forgetpasswordForm.getRawValue();
    const fault = !oldPassword || !newPassword || !confirmPassword ? 'CHECK_DETAILS'
      : newPassword !== confirmPassword ? 'CONFIRM_PASSWORD_CHECK'
      : oldPassword === newPassword ? 'OLD_NEW_PWD_SAME' : undefined;
    if (fault) {
      this.refuse(this.common.translateKey(fault));
      return;
    }
    // Enter does no more than the button, which is locked while a rule is broken.
    if (this.forgetpasswordForm.invalid) {
      return;
    }
    const loader = this.presentLoading(this.common.translateKey('PLEASE_WAIT'));
    const { userId, userName } = this.userDetails;
    const changed = await firstValueFrom(this.passwords.generatePassward(Object.assign(new Forgetpassword(), {
      serviceName: 'CHANGE_PASSWORD_FROM_MOBILE', ulbCode: HQR_ULB_CODE, userId, userName,
      oldPassword: digestOf(oldPassword), newPassword: digestOf(newPassword),
      confirmPassword: digestOf(confirmPassword),
    })), { defaultValue: undefined });
    await loader.dismiss();
    if (String(changed?.successFlag) === '1') {
      this.showAlert(this.common.translateKey('SUCCESS'), this.common.translateKey('PASSWORD_CHANGE'),
        this.common.translateKey('Ok'), 'onOkClick');
      this.events.publish('onLogoutClick');
      return;
    }
    if (changed) {
      this.forgetpasswordForm.reset();
    }
    this.refuse(changed?.errorMsg || this.common.translateKey('ERROR_WHILE_PROCESS'));
  }

  onOkClick(): void {
    // The alerts have only to be closed.
  }

  private refuse(message: string): void {
    this.showAlert(this.common.translateKey('Error'), message, this.common.translateKey('Ok'), 'onOkClick');
  }
}
