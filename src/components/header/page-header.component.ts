/*
 * Draws the toolbar that pages put at their top and decides what a tap on its arrow does. A page
 * can hand in its own action, which then replaces leaving the page altogether. Otherwise the arrow
 * takes the page off the stack, but only while no alert is shown.
 */
import { Component, Input, inject } from '@angular/core';
import { IonButtons, IonHeader, IonIcon, IonTitle, IonToolbar } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { arrowBack } from 'ionicons/icons';
import { injectPageStack } from '../../common/nav/page-stack';
import { NavBar } from '../../common/nav/nav-bar';
import { BaseComponent } from '../../common/overlays/base.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { TranslateService } from '../../services/common/translate/translate.service';

/**
 * The bar at the top of a page: back arrow, title, and whatever the page puts beside it (`slot="end"`).
 * The arrow pops the page unless the page registered a back action of its own (`popWithConfirmation`).
 */
@Component({
  selector: 'app-page-header',
  imports: [IonButtons, IonHeader, IonIcon, IonTitle, IonToolbar, TranslatePipe],
  template: `
    <ion-header>
      <ion-toolbar color="primary">
        @if (back) {
          <ion-buttons slot="start">
            <button type="button" (click)="goBack()" [attr.aria-label]="'BACK' | translate" class="page-back">
              <ion-icon name="arrow-back" aria-hidden="true"></ion-icon>
            </button>
          </ion-buttons>
        }
        <ion-title [class.alone]="!back"><h1>{{ heading }}</h1></ion-title>
        <ion-buttons slot="end"><ng-content></ng-content></ion-buttons>
      </ion-toolbar>
      <ng-content select="[below]"></ng-content>
    </ion-header>
  `,
  styles: `
    ion-title { padding-inline: 8px; }
    .alone { padding-inline-start: 16px; }
    h1 { font-size: min(1.125rem, 6vw); font-weight: 500; line-height: 1.25; margin: 0; white-space: normal }
    .page-back {
      width: 48px; height: 48px; border: 0; background: none; color: inherit; font-size: 1.625rem;
      display: grid; place-items: center;
    }
  `,
})
export class PageHeader implements NavBar {
  /**
   * The stack that this page was opened on; goBack pops from it.
   */
  private readonly stack = injectPageStack();
  protected readonly translations = inject(TranslateService);

  /** Text, already translated. */
  @Input({ required: true }) heading = '';
  /**
   * When false, the arrow is not drawn at all and the title gets a wider inset in its place.
   */
  @Input() back = true;
  /**
   * Set from outside by the page; null brings back the plain pop.
   */
  backButtonClick: (() => void) | null = null;

  constructor() {
    // The template asks for the icon by the name arrow-back, which ionicons can only resolve once
    // it is registered here.
    addIcons({ arrowBack });
  }

  goBack(): void {
    // The page's own action comes first and is not held back by an open alert; the alert check
    // guards the pop alone.
    if (this.backButtonClick) {
      this.backButtonClick();
    } else if (!BaseComponent.alertShown) {
      void this.stack.pop();
    }
  }
}
