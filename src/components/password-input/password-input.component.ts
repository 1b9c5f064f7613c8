import { Component, DoCheck } from '@angular/core';
import { IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { eye, eyeOff } from 'ionicons/icons';
import { openOverlays } from '../../common/overlays/open-overlays';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/**
 * An eye beside a password field, which shows what was typed:
 * `<app-password-input #eye><input [type]="eye.type" formControlName="password"></app-password-input>`
 */
@Component({
  selector: 'app-password-input',
  imports: [IonIcon, TranslatePipe],
  template: `
    <ng-content></ng-content>
    <button type="button" (click)="shown = !shown" [attr.aria-pressed]="shown"
      [attr.aria-label]="(shown ? 'HIDE_PASSWORD' : 'SHOW_PASSWORD') | translate">
      <ion-icon [name]="shown ? 'eye-off' : 'eye'" aria-hidden="true"></ion-icon>
    </button>
  `,
  styles: `
    :host { position: relative; display: block }
    button {
      position: absolute; inset-block: 0; inset-inline-end: 0; width: var(--app-target);
      background: none; border: 0; font-size: 1.375rem; color: var(--app-quiet-ink); display: grid; place-items: center;
    }
  `,
})
export class PasswordInput implements DoCheck {
  shown = false;

  constructor() {
    addIcons({ eye, eyeOff });
  }

  /** A password is sent behind a loader: nobody reads it from then on. */
  ngDoCheck(): void {
    this.shown &&= !openOverlays.size;
  }

  get type(): 'text' | 'password' {
    return this.shown ? 'text' : 'password';
  }
}
