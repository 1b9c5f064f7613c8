import { Injectable, inject } from '@angular/core';
import { CLOSE_PAYMENT_URL, PG_BD_SUCCESS, URL_TARGET_BLANK } from '../../../config/common/common.config';
import { PageStack } from '../../../common/nav/page-stack';
import { isShown, showsAgain } from '../../../common/nav/shown';
import { Events } from '../../../common/util/events';
import { LogUtil } from '../../../common/util/log-util';
import { BrowserWindow, InAppBrowser } from '../../../platform/in-app-browser';
import { LeavingPages } from './leaving-pages';
import { Toasts } from './toasts';

const CLOSE_AFTER = 3000;

/**
 * Owns "a payment is under way": one payment page of the portal at a time stands beside the app. Only the server knows
 * whether anything was paid there. So "duesOutdated" says when what a screen knows of dues counts no more: when the
 * payment page has gone, however that came, and, if the app did not close it itself, at every later return to the app.
 * A bank may cut its page off from the app: that looks like a closed page, and is paid on.
 */
@Injectable({ providedIn: 'root' })
export class PaymentPage {
  private readonly browser = inject(InAppBrowser);
  private readonly toasts = inject(Toasts);
  private readonly leaving = inject(LeavingPages);
  private readonly events = inject(Events);
  private current?: BrowserWindow;
  private mayStillBeOpen = false;

  constructor() {
    addEventListener('focus', () => this.returned());
    document.addEventListener('visibilitychange', () => this.returned());
    // The next citizen has nothing to do with it, and shall not find it open.
    this.events.subscribe('stopSession', () => {
      const page = this.current;
      this.current = undefined;
      this.mayStillBeOpen = false;
      page?.close();
    });
  }

  /** True while a payment page is open: it comes to the front. To be asked before anything is saved for a payment. */
  bringForward(): boolean {
    this.current?.show();
    return !!this.current;
  }

  /**
   * The page that asked leaves when the payment page has gone, and the lists ask again. `errorURL`: a page that closes
   * by itself soon after it shows. `payScript` runs in every page that has loaded.
   */
  intiatePaymentURL(redirectURL: string, navCtrl?: PageStack, errorURL?: string, payScript?: string): void {
    this.open(redirectURL, () => {
      if (navCtrl) {
        void this.leave(navCtrl);
      }
      this.events.publish('onSearchClick', false);
    }, errorURL, payScript);
  }

  /** The same for pages that have another way to go on when the payment page has gone. */
  open(redirectURL: string, gone: () => void = () => undefined, errorURL?: string, payScript?: string): void {
    if (this.bringForward()) {
      return;
    }
    let closing: ReturnType<typeof setTimeout> | undefined;
    let closedHere = false;
    const end = () => {
      clearTimeout(closing);
      if (this.current === page) {
        this.current = undefined;
        this.mayStillBeOpen ||= !closedHere;
        gone();
        this.events.publish('duesOutdated');
      }
    };
    const close = () => {
      closedHere = true;
      page.close();
    };
    const page = this.browser.open(redirectURL, URL_TARGET_BLANK,
      (open) => this.toasts.offer('TAP_TO_OPEN', open, () => {
        if (!page.wasOpened) {
          end();
        }
      }));
    this.current = page;
    page.on('loadstart', (url) => {
      LogUtil.log(`intiatePaymentURL loadstart --> ${url.split('?')[0]}`);
      if (url.includes(CLOSE_PAYMENT_URL)) {
        close();
      } else if (errorURL && url.includes(errorURL)) {
        closing ??= setTimeout(close, CLOSE_AFTER);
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

  /** Another page may lie over the one that asked: it leaves when it would show again, with the dues it knew. */
  private async leave(navCtrl: PageStack): Promise<void> {
    if (isShown(navCtrl.element) || await showsAgain(navCtrl.element)) {
      await this.leaving.pop(navCtrl);
    }
  }

  private returned(): void {
    if (this.mayStillBeOpen && !this.current && !document.hidden) {
      this.events.publish('duesOutdated');
    }
  }
}
