import { Injectable, inject } from '@angular/core';
import { BaseComponent } from '../../../common/overlays/base.component';
import { NavBar } from '../../../common/nav/nav-bar';
import { PageStack } from '../../../common/nav/page-stack';
import { Events } from '../../../common/util/events';
import { BackButton } from '../../../platform/back';
import { TranslateService } from '../translate/translate.service';
import { Toasts } from './toasts';

/** How pages with a back action of their own are left. Each handler lives as long as its page. */
@Injectable({ providedIn: 'root' })
export class LeavingPages {
  private readonly backButton = inject(BackButton);
  private readonly events = inject(Events);
  private readonly toasts = inject(Toasts);
  private readonly translations = inject(TranslateService);
  private readonly removers = new Map<HTMLElement, () => void>();
  /** The page whose warning can be seen, and the warning. */
  private warned?: { page: HTMLElement; toast: Promise<HTMLIonToastElement> };

  constructor() {
    // A reload or a closed tab asks in the browser's own words, while something typed stands in a form with this mark.
    addEventListener('beforeunload', (event) => {
      if (document.querySelector('[data-entry] .ng-dirty')) {
        event.preventDefault();
      }
    });
  }

  /** Where `isBegun` says that nothing was entered, the page leaves at once. */
  withConfirmation(
    navCtrl: PageStack, navBar?: NavBar, warning = 'GO_BACK_ALERT', isBegun: () => boolean = () => true,
  ): void {
    navCtrl.element.dataset['entry'] = '';
    this.register(navCtrl, navBar, () => {
      if (this.warned?.page === navCtrl.element || !isBegun()) {
        void this.pop(navCtrl);
      } else {
        this.warn(navCtrl.element, warning);
      }
    });
  }

  atOnce(navCtrl: PageStack, navBar?: NavBar): void {
    this.register(navCtrl, navBar, () => void this.pop(navCtrl));
  }

  pop(navCtrl: PageStack): Promise<boolean> {
    this.unregister(navCtrl.element);
    this.toasts.pageChanged();
    return navCtrl.close();
  }

  unregisterNewest(): void {
    this.unregister([...this.removers.keys()].pop());
  }

  private unregister(page?: HTMLElement): void {
    if (page) {
      this.forget(page);
    }
    this.events.publish('registerBackButtonAction');
  }

  private forget(page: HTMLElement): void {
    this.removers.get(page)?.();
    this.removers.delete(page);
  }

  private register(navCtrl: PageStack, navBar: NavBar | undefined, leave: () => void): void {
    const handler = () => {
      if (!BaseComponent.alertShown) {
        leave();
      }
    };
    this.forget(navCtrl.element);
    // A logout takes the page along without asking here.
    navCtrl.element.addEventListener('ionViewWillUnload', () => this.forget(navCtrl.element), { once: true });
    this.removers.set(navCtrl.element, this.backButton.register(handler, navCtrl.element));
    if (navBar) {
      navBar.backButtonClick = handler;
    }
  }

  private warn(page: HTMLElement, warning: string): void {
    const toast = this.toasts.show(this.translations.instant(warning), {
      position: 'bottom',
      closeButton: true,
      closeText: this.translations.instant('Cancel'),
    });
    const warned = { page, toast };
    this.warned = warned;
    void toast.then((shown) => shown.onDidDismiss()).then(() => {
      if (this.warned === warned) {
        this.warned = undefined;
      }
    });
  }
}
