/*
 * Checks the three passwords on the device, sends their MD5 digests and reacts to the flag in the
 * answer. All comparisons work on the typed text, before anything is hashed. A success shows an
 * alert and publishes the logout event; a refusal empties the form, while an absent answer leaves
 * it as typed. The messages go through `tell`, whose alerts only need closing.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { HQR_ULB_CODE } from '../../config/common/common.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { Events } from '../../common/util/events';
import { md5 } from '../../common/util/md5';
import { PageHeader } from '../../components/header/page-header.component';
import { PasswordField, newPasswordControl } from '../../components/password-field/password-field.component';
import { Forgetpassword } from '../../model/account/forget-password';
import { ForgetPasswordService } from '../../services/account/forget-password.service';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Replaces the password of the citizen who is logged in, and logs out: the next login uses the new one. */
@Component({
  selector: 'page-changepassword',
  imports: [IonContent, PageHeader, PasswordField, ReactiveFormsModule, TranslatePipe],
  templateUrl: './change-password.page.html',
})
export class ChangePasswordPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly passwords = inject(ForgetPasswordService);
  private readonly events = inject(Events);
  private readonly userDetails = this.common.getUserDetails();
  @ViewChild(PageHeader) private readonly navBar?: PageHeader;

  readonly forgetpasswordForm = new FormGroup({
    oldPassword: new FormControl('', { nonNullable: true, validators: Validators.required }),
    newPassword: newPasswordControl(),
    confirmPassword: newPasswordControl(),
  });

  ngOnInit(): void {
    this.common.translate();
  }

  /**
   * Waits for this hook because `navBar` is a view child, which is not set while the page is being
   * built.
   */
  ionViewDidEnter(): void {
    this.common.goToHomePage(this.navCtrl, this.navBar);
  }

  /**
   * Two empty fields count as equal here; that they are filled is left to the validators of the
   * form.
   */
  get differs(): boolean {
    const { newPassword, confirmPassword } = this.forgetpasswordForm.getRawValue();
    return newPassword !== confirmPassword;
  }

  /** A confirmation that differs is emptied when it is left. */
  matchPwd(): void {
    const { newPassword, confirmPassword } = this.forgetpasswordForm.controls;
    // Nothing happens while either field is empty, so someone who fills in the confirmation first
    // does not lose it.
    if (newPassword.value && confirmPassword.value && this.differs) {
      confirmPassword.setValue('');
    }
  }

  async changePwd(): Promise<void> {
    const { oldPassword, newPassword, confirmPassword } = this.forgetpasswordForm.getRawValue();
    // `differs` is asked separately because no validator of the group compares the two fields: the
    // form can be valid with `abc` in one and `abd` in the other.
    if (this.forgetpasswordForm.invalid || this.differs) {
      this.forgetpasswordForm.markAllAsTouched();
      return;
    }
    // Compared after the validity check, so two empty fields are never reported as the same
    // password.
    if (oldPassword === newPassword) {
      this.tell('Error', this.common.translateKey('OLD_NEW_PWD_SAME'));
      return;
    }
    const loader = this.presentLoading(this.common.translateKey('PLEASE_WAIT'));
    // `firstValueFrom` rejects when a stream ends without a value; the default turns that case
    // into `undefined`, which the code below treats as a failure.
    const answer = await firstValueFrom(this.passwords.generatePassward(Object.assign(new Forgetpassword(), {
      serviceName: 'CHANGE_PASSWORD_FROM_MOBILE',
      ulbCode: HQR_ULB_CODE,
      userId: this.userDetails.userId,
      userName: this.userDetails.userName,
      oldPassword: md5(oldPassword),
      newPassword: md5(newPassword),
      confirmPassword: md5(confirmPassword),
    })), { defaultValue: undefined });
    // Closed before either alert is shown, so that the loader does not lie over the message.
    await loader.dismiss();
    // Through `String` both the number 1 and the text `'1'` count as success, and a missing answer
    // becomes `'undefined'`.
    if (String(answer?.successFlag) === '1') {
      this.tell('SUCCESS', this.common.translateKey('PASSWORD_CHANGE'));
      this.events.publish('onLogoutClick');
      return;
    }
    // Only a server that did answer costs the citizen what was typed; without an answer the same
    // entries can be sent again.
    if (answer) {
      this.forgetpasswordForm.reset();
    }
    this.tell('Error', answer?.errorMsg || this.common.translateKey('ERROR_WHILE_PROCESS'));
  }

  onOkClick(): void {
    // The alerts of this page need nothing more than to be closed.
  }

  /**
   * The title is a key and is translated here, the message must arrive ready to show, since it may
   * be the server's own text. The handler is passed by name, so renaming `onOkClick` means
   * changing this string too.
   */
  private tell(titleKey: string, message: string): void {
    this.showAlert(this.common.translateKey(titleKey), message, this.common.translateKey('Ok'), 'onOkClick');
  }
}
