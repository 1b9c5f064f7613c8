/*
 * Shows the logo with a translated title and tagline, and two buttons that push either the login
 * or the registration page. It holds no state and passes no parameters, so the pages that it opens
 * start from their own defaults.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** A first page with the ways in; no control leads here. */
@Component({
  selector: 'page-startup',
  imports: [IonContent, TranslatePipe],
  template: `
    <ion-content>
      <div class="page">
        <img src="images/logo.svg" alt="" width="140" height="140">
        <h1>{{ 'TOVIRA_VANDARA' | translate }}</h1>
        <h2>{{ 'PROJECT_TAGLINE' | translate }}</h2>
        <div class="actions">
          <button type="button" class="button" (click)="login()">{{ 'LOGIN' | translate }}</button>
          <button type="button" class="button button-quiet" (click)="registrationNewUser()">
            {{ 'REGISTER' | translate }}</button>
        </div>
      </div>
    </ion-content>
  `,
  styles: `
    .page { min-height: 100%; display: flex; flex-direction: column; align-items: center; justify-content: center; text-align: center }
    h1 { font-size: 1.75rem; margin: 20px 0 8px }
    h2 { font-size: 1.0625rem; font-weight: 400; margin: 0 0 40px; color: var(--app-quiet-ink) }
    .actions { width: 100% }
  `,
})
export class StartupPage {
  /**
   * Taken in a field initialiser because Angular's injection works only while the component is
   * being created, not later in a click handler.
   */
  private readonly navCtrl = injectPageStack();

  login(): void {
    // Not awaited: the click has nothing left to do once the push has begun.
    void this.navCtrl.push('LoginPage');
  }

  registrationNewUser(): void {
    void this.navCtrl.push('RegistrationPage');
  }
}
