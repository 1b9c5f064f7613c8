import { Injectable, inject } from '@angular/core';
import { CLOSE_PAYMENT_URL, PG_BD_SUCCESS, URL_TARGET_BLANK } from '../../../config/common/common.config';
import { PageStack } from '../../../common/nav/page-stack';
import { isShown, showsAgain } from '../../../common/nav/shown';
import { BaseComponent } from '../../../common/overlays/base.component';
import { openOverlays } from '../../../common/overlays/open-overlays';
import { Events } from '../../../common/util/events';
import { LogUtil } from '../../../common/util/log-util';
import { BrowserWindow, InAppBrowser } from '../../../platform/in-app-browser';
import { LoginService } from '../../login/login.service';
import { TranslateService } from '../translate/translate.service';
import { LeavingPages } from './leaving-pages';
import { PageState, ToPay, tapOn } from './payment-tap';
import { RecentPayments } from './recent-payments';
import { Toasts } from './toasts';

const CLOSE_AFTER = 3000;

/** The buttons of the question whether a payment page that is still open shall be left. */
const [LEAVE, GO_ON] = [0, 1];
/** The button that pays although it may have been paid already. */
const PAY = 1;

/** A payment page beside the app. */
class OpenPage {
  window!: BrowserWindow;
  isLeft = false;
  /** Takes the notice back that asks for a tap to open it. */
  withdraw: () => void = () => undefined;

  /** `end`: what follows when it has gone, or shall not be opened. */
  constructor(readonly toPay: ToPay, readonly end: () => void) {}

  get state(): PageState {
    const { wasOpened, hasGone } = this.window;
    return !wasOpened ? 'refused' : hasGone ? 'gone' : this.isLeft ? 'left' : 'open';
  }
}

/**
 * Owns "a payment is under way": one payment page of the portal at a time stands beside the app. Only the server knows
 * whether anything was paid there. So "duesOutdated" says that what a screen knows of dues counts no more: a payment
 * page has gone, however that came. "cameBack" says that it may be outdated: the citizen has been elsewhere, and may
 * have paid there. A bank may cut its page off from the app: that looks like a closed page, and is paid on.
 */
@Injectable({ providedIn: 'root' })
export class PaymentPage extends BaseComponent {
  private readonly browser = inject(InAppBrowser);
  private readonly toasts = inject(Toasts);
  private readonly translations = inject(TranslateService);
  private readonly leaving = inject(LeavingPages);
  private readonly login = inject(LoginService);
  private readonly events = inject(Events);
  private readonly recent = inject(RecentPayments);
  private pages: OpenPage[] = [];
  /** Payments that the citizen wants although the due may be paid: asked once a tap. */
  private readonly wanted = new WeakSet<ToPay>();

  constructor() {
    super();
    addEventListener('focus', () => this.returned());
    document.addEventListener('visibilitychange', () => this.returned());
    // The next citizen has nothing to do with it, and shall not find it open.
    this.events.subscribe('stopSession', () => {
      const { pages } = this;
      this.pages = [];
      pages.forEach(({ window }) => window.close());
    });
  }

  /**
   * Whether this payment can begin, and shall; what stands in its way has come forward, or was left. To be asked before
   * anything is saved for a payment.
   */
  async mayBegin(toPay: ToPay): Promise<boolean> {
    const tap = tapOn(toPay, this.pages);
    this.pages.forEach(({ window }) => window.look());
    if (tap.does === 'show') {
      this.show(tap.page);
    } else if (tap.does === 'ask') {
      const { page } = tap;
      const answer = await this.showButtons(
        this.text('CONFIRM_TITLE'), this.text('PAYMENT_STILL_OPEN', [page.toPay.name, toPay.name]),
        [this.text('PAYMENT_LEAVE'), this.text('PAYMENT_GO_ON')], true);
      if (answer === LEAVE) {
        page.isLeft = true;
        page.window.close();
        if (page.toPay.due === toPay.due) {
          this.wanted.add(toPay);
        }
        return this.isWanted(toPay);
      }
      if (answer === GO_ON) {
        this.show(page);
      }
    }
    return tap.does === 'begin' && this.isWanted(toPay);
  }

  /** For a while, nobody but the receipts can tell whether a due is paid whose payment page was open. */
  private async isWanted(toPay: ToPay): Promise<boolean> {
    if (this.recent.has(toPay.due) && !this.wanted.has(toPay)) {
      // The notice of the receipts would lie over the question, which says it too.
      this.toasts.pageChanged();
      const answer = await this.showButtons(this.text('CONFIRM_TITLE'), this.text('PAYMENT_MAYBE_DONE', toPay.name),
        [this.text('Cancel'), this.text('PAY_NOW')], true);
      if (answer !== PAY) {
        return false;
      }
      this.wanted.add(toPay);
    }
    return true;
  }

  private show(page: OpenPage, open = () => page.window.show()): void {
    if (page.state !== 'refused') {
      // Where the browser brings no page forward, the citizen has to look for it.
      void this.toasts.show(this.text('PAYMENT_ELSEWHERE'));
    }
    open();
    if (page.window.wasOpened) {
      page.withdraw();
      this.note(page);
    }
  }

  /** A page that the browser has refused was never open. */
  private note({ toPay, window }: OpenPage): void {
    if (window.wasOpened) {
      this.recent.note(toPay.due);
    }
  }

  /**
   * The page that asked leaves when the payment page has gone, and the lists ask again. `errorURL`: a page that closes
   * by itself soon after it shows. `payScript` runs in every page that has loaded. Settles when it has gone, or will
   * not be opened: false when nothing can have been paid there.
   */
  intiatePaymentURL(
    redirectURL: string, navCtrl?: PageStack, errorURL?: string, payScript?: string,
    toPay: ToPay = { due: redirectURL, id: redirectURL, name: this.text('PAYMENT') },
  ): Promise<boolean> {
    return new Promise((settled, failed) => {
      const gone = (wasOpened: boolean) => {
        const left = navCtrl && this.leave(navCtrl);
        this.events.publish('onSearchClick', false);
        settled(wasOpened);
        return left;
      };
      this.open(redirectURL, toPay, gone, errorURL, payScript).then((begins) => begins || settled(false), failed);
    });
  }

  /** The same for pages that have another way to go on when the payment page has gone. False when none begins. */
  async open(
    redirectURL: string, toPay: ToPay, gone: (wasOpened: boolean) => unknown = () => undefined, errorURL?: string,
    payScript?: string,
  ): Promise<boolean> {
    if (!await this.mayBegin(toPay)) {
      return false;
    }
    // A page that was never opened makes room.
    this.pages.filter(({ state }) => state === 'refused').forEach((page) => page.end());
    let closing: ReturnType<typeof setTimeout> | undefined;
    const page = new OpenPage(toPay, () => {
      clearTimeout(closing);
      page.withdraw();
      if (this.pages.includes(page)) {
        this.pages = this.pages.filter((one) => one !== page);
        this.note(page);
        const left = gone(page.window.wasOpened);
        if (page.window.wasOpened) {
          this.events.publish('duesOutdated');
          void this.tellReceipts(left);
        }
      }
    });
    page.window = this.browser.open(redirectURL, URL_TARGET_BLANK, (open, link) => {
      page.withdraw = this.toasts.offer('TAP_TO_OPEN', () => this.show(page, open), () => {
        if (!page.window.wasOpened) {
          page.end();
        }
      }, link);
    });
    this.pages.push(page);
    this.note(page);
    page.window.on('loadstart', (url) => {
      LogUtil.log(`intiatePaymentURL loadstart --> ${url.split('?')[0]}`);
      if (url.includes(CLOSE_PAYMENT_URL)) {
        page.window.close();
      } else if (errorURL && url.includes(errorURL)) {
        closing ??= setTimeout(() => page.window.close(), CLOSE_AFTER);
      }
    }).on('loadstop', () => {
      if (payScript) {
        page.window.executeScript(payScript);
      }
    }).on('exit', page.end);
    return true;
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

  /**
   * On the page that shows then: the notice goes with its page, and covers nothing else that is said of the payment.
   * Whoever has logged out meanwhile hears nothing.
   */
  private async tellReceipts(left: unknown): Promise<void> {
    const { userId } = this.login.getUserDetails();
    await left;
    await openOverlays.none();
    if (userId === this.login.getUserDetails().userId) {
      void this.toasts.show(this.text('PAYMENT_WHERE'), { closeButton: true });
    }
  }

  private returned(): void {
    if (!document.hidden) {
      // One that has gone meanwhile outdates more.
      this.pages.forEach(({ window }) => window.look());
      this.events.publish('cameBack');
    }
  }

  private text(key: string, words?: unknown): string {
    return this.translations.instant(key, words);
  }
}
