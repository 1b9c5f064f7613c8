import { Injectable, inject } from '@angular/core';
import { CLOSE_PAYMENT_URL, PG_BD_SUCCESS, URL_TARGET_BLANK } from '../../../config/common/common.config';
import { PageStack } from '../../../common/nav/page-stack';
import { isShown } from '../../../common/nav/shown';
import { Events } from '../../../common/util/events';
import { LogUtil } from '../../../common/util/log-util';
import { InAppBrowser } from '../../../platform/in-app-browser';
import { LeavingPages } from './leaving-pages';
import { Toasts } from './toasts';

const CLOSE_AFTER = 3000;

/**
 * Shows a payment page of the portal beside the app. When it has gone, however that came, the page that asked for it
 * leaves and the lists ask again: only the server knows whether anything was paid.
 */
@Injectable({ providedIn: 'root' })
export class PaymentPage {
  private readonly browser = inject(InAppBrowser);
  private readonly toasts = inject(Toasts);
  private readonly leaving = inject(LeavingPages);
  private readonly events = inject(Events);

  /** `errorURL`: a page that closes by itself soon after it shows. `payScript` runs in every page that has loaded. */
  intiatePaymentURL(redirectURL: string, navCtrl?: PageStack, errorURL?: string, payScript?: string): void {
    this.open(redirectURL, () => {
      // Another page may have been opened over the one that asked.
      if (navCtrl && isShown(navCtrl.element)) {
        void this.leaving.pop(navCtrl);
      }
      this.events.publish('onSearchClick', false);
    }, errorURL, payScript);
  }

  /** The same for pages that have another way to go on when the payment page has gone. */
  open(redirectURL: string, gone: () => void, errorURL?: string, payScript?: string): void {
    let closing: ReturnType<typeof setInterval> | undefined;
    const end = () => {
      clearInterval(closing);
      gone();
    };
    const page = this.browser.open(redirectURL, URL_TARGET_BLANK,
      (open) => this.toasts.offer('TAP_TO_OPEN', open, end));
    page.on('loadstart', (url) => {
      LogUtil.log(`intiatePaymentURL loadstart --> ${url.split('?')[0]}`);
      if (url.includes(CLOSE_PAYMENT_URL)) {
        page.close();
      } else if (errorURL && url.includes(errorURL)) {
        closing ??= setInterval(() => page.close(), CLOSE_AFTER);
      }
    }).on('loadstop', () => {
      if (payScript) {
        page.executeScript(payScript);
      }
    }).on('exit', end);
  }

  /** The gateway's message says it in its fifteenth field. */
  chkPaymentStatus(statusMsg?: string | null): boolean {
    return statusMsg?.split('|')[14] === PG_BD_SUCCESS;
  }
}
