import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { Events } from '../../common/util/events';
import { HQR_ULB_CODE } from '../../config/common/common.config';
import { PageHeader } from '../../components/header/page-header.component';
import { PasswordChange } from '../../components/password-change/password-change.component';
import { Forgetpassword } from '../../model/account/forget-password';
import { ForgetPasswordService } from '../../services/account/forget-password.service';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Replaces the citizen's password; the new one is asked for right afterwards. */
@Component({
  selector: 'page-changepassword',
  imports: [IonContent, PageHeader, PasswordChange, TranslatePipe],
  template: `
    <app-page-header [heading]="'CHANGE_PASSWORD' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        <img src="images/lock.svg" alt="" width="96" height="96">
        <app-password-change (submitted)="changePwd()"></app-password-change>
      </div>
    </ion-content>
  `,
  styles: 'img { display: block; margin: 8px auto 16px }',
})
export class ChangePasswordPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly passwords = inject(ForgetPasswordService);
  private readonly events = inject(Events);
  @ViewChild(PasswordChange) private readonly fields!: PasswordChange;

  readonly userDetails = this.common.getUserDetails();

  ngOnInit(): void {
    this.common.translate();
  }

  async changePwd(): Promise<void> {
    const fault = this.fields.fault();
    if (fault) {
      void this.common.tell(fault, 'Error');
      return;
    }
    // Enter does no more than the button, which is locked while a rule is broken.
    if (this.fields.form.invalid) {
      return;
    }
    const { userId, userName } = this.userDetails;
    const changed = await this.common.waitFor(this.passwords.generatePassward(Object.assign(new Forgetpassword(), {
      serviceName: 'CHANGE_PASSWORD_FROM_MOBILE', ulbCode: HQR_ULB_CODE, userId, userName,
      ...this.fields.digests(),
    })));
    if (String(changed?.successFlag) === '1') {
      void this.common.tell('PASSWORD_CHANGE', 'SUCCESS');
      this.events.publish('onLogoutClick');
      return;
    }
    if (changed) {
      this.fields.form.reset();
    }
    void this.common.tellFailure(changed ? changed.errorMsg : 'PASSWORD_UNANSWERED');
  }

  loginpageTapped(): void {
    void this.navCtrl.push('LoginPage');
  }
}
