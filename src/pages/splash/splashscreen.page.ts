import { Component, OnDestroy, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular/ion-content';
import { injectPageStack } from '../../common/nav/page-stack';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { TranslateService } from '../../services/common/translate/translate.service';

const OPENS_ITSELF_AFTER = 7000;

/**
 * The bottom of the root stack: it leads to the login, by itself at the start and by its arrow after a logout. The page
 * that brings the app (index.html) shows the same until this one has come, and has the styles of both.
 */
@Component({
  selector: 'app-splashscreen',
  imports: [IonContent, TranslatePipe],
  template: `
    <ion-content>
      <div class="splash">
        <img src="images/welcome.svg" alt="" width="320" height="240">
        <h1>{{ 'TOVIRA' | translate }}</h1>
        <p>{{ 'PROJECT_TAGLINE' | translate }}</p>
        <button type="button" (click)="login()" [attr.aria-label]="'LOGIN' | translate">
          <svg viewBox="0 0 24 24" width="30" height="30" aria-hidden="true">
            <path d="M4 12h15M13 5.5l6.5 6.5-6.5 6.5" fill="none" stroke="currentColor" stroke-width="2.4"
              stroke-linecap="round" stroke-linejoin="round"/>
          </svg>
        </button>
      </div>
    </ion-content>
  `,
})
export class SplashscreenPage implements OnInit, OnDestroy {
  private readonly navCtrl = injectPageStack();
  protected readonly translations = inject(TranslateService);
  private changeScreenInterval?: ReturnType<typeof setTimeout>;

  ngOnInit(): void {
    this.changeScreenInterval = setTimeout(() => this.login(), OPENS_ITSELF_AFTER);
  }

  /** What stood here before the app did has done its part. It may have been tapped. */
  ionViewDidEnter(): void {
    const before = document.querySelector('.before-start');
    before?.remove();
    if (before?.querySelector('details')?.open) {
      this.login();
    }
  }

  ngOnDestroy(): void {
    clearTimeout(this.changeScreenInterval);
  }

  /** A longer wait than the usual one. */
  StartTimer(): void {
    clearTimeout(this.changeScreenInterval);
    this.changeScreenInterval = setTimeout(() => this.login(), 20_000);
  }

  login(): void {
    clearTimeout(this.changeScreenInterval);
    void this.navCtrl.push('LoginPage');
  }

  registrationNewUser(): void {
    clearTimeout(this.changeScreenInterval);
    void this.navCtrl.push('RegistrationPage');
  }
}
