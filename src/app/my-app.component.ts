import { AfterViewInit, Component, NgZone, ViewChild, ViewEncapsulation, inject } from '@angular/core';
import { IonApp } from '@ionic/angular/ion-app';
import { IonNav } from '@ionic/angular/ion-nav';
import { PageFetching } from '../common/nav/page-fetching';
import { PAGE_REGISTRY } from '../common/nav/page-stack';
import { BaseComponent } from '../common/overlays/base.component';
import { Events, Topic } from '../common/util/events';
import { LogUtil } from '../common/util/log-util';
import { Login } from '../model/login/login';
import { SplashscreenPage } from '../pages/splash/splashscreen.page';
import { BackButton } from '../platform/back';
import { Device } from '../platform/device';
import { Network } from '../platform/network';
import { cmnServices } from '../services/common/services/services.service';
import { Toasts } from '../services/common/services/toasts';
import { TranslatePipe } from '../services/common/translate/translate.pipe';
import { LoginService } from '../services/login/login.service';
import { holdDays } from './hold-days';
import { holdTaps } from './hold-taps';
import { keepFocus } from './keep-focus';
import { watchNetwork } from './network-watch';
import { letKeysScroll } from './scroll-by-keys';
import { SessionCountdown } from './session-countdown';

/** Screens on which back asks for logout, beside the tabs. The login screen is one while it renews a session. */
const HOMES = ['PAGE-DYNAMIC-HOME', 'PAGE-HOME'];
const TIME_TO_EXIT = 2000;

/**
 * The shell: owns the root stack, with the splash page at its bottom, and answers the events with which pages ask to
 * log out, to start or renew the session, or to leave the app.
 */
@Component({
  selector: 'app-root',
  imports: [IonApp, IonNav, TranslatePipe],
  template: `
    <ion-app>
      <ion-nav [root]="rootPage"></ion-nav>
      @if (fetching.underWay) {
        <div class="fetching" role="progressbar" [attr.aria-label]="'PLEASE_WAIT' | translate"></div>
      }
    </ion-app>
  `,
  // The styles of the whole app come with it: a file of their own would hold back the first picture.
  styleUrl: '../theme/global.css',
  encapsulation: ViewEncapsulation.None,
})
export class MyApp implements AfterViewInit {
  private readonly events = inject(Events);
  private readonly common = inject(cmnServices);
  private readonly loginService = inject(LoginService);
  private readonly backButton = inject(BackButton);
  private readonly device = inject(Device);
  private readonly network = inject(Network);
  private readonly registry = inject(PAGE_REGISTRY);
  private readonly toasts = inject(Toasts);
  private readonly zone = inject(NgZone);
  protected readonly fetching = inject(PageFetching);

  @ViewChild(IonNav) private readonly nav!: IonNav;
  readonly rootPage = SplashscreenPage;
  private readonly countdown = new SessionCountdown(
    () => this.common.promptRenewUserSession(), (line) => this.common.test(line), () => this.tell('NO_NETWORK'),
    () => this.loginService.canRenew);
  private withdrawBack?: () => void;
  private readonly topics: [Topic, () => void][] = [
    ['registerBackButtonAction', () => this.registerBackButtonAction()],
    ['onLogoutClick', () => void this.onLogoutClick()],
    ['startSession', () => this.countdown.setSession()],
    ['stopSession', () => this.countdown.stop()],
    ['resetandExit', () => void this.resetandExit()],
    ['renewSession', () => void this.renewSession()],
    ['unsubscribeEvents', () => this.unsubscribeEvents()],
  ];

  ngAfterViewInit(): void {
    this.registerBackButtonAction();
    this.backButton.connect();
    holdTaps();
    holdDays(this.device.opensDaysWithToday);
    keepFocus(this.zone);
    this.device.setStatusBarColour('#1491eb');
    // Stacks tell of their changes without passing it upwards; it can be heard on the way down.
    addEventListener('ionNavWillChange', () => this.toasts.pageChanged(), { capture: true });
    addEventListener('pageFailed', () => void this.common.tellFailure(), { capture: true });
    addEventListener('ionViewDidEnter', ({ target }) => void letKeysScroll(target as HTMLElement), { capture: true });
    this.topics.forEach(([topic, handler]) => this.events.subscribe(topic, handler));
    watchNetwork(this.network, (key) => this.tell(key));
    this.fetching.tellUnreachable = () => void this.tellUnreachable();
    // The splash page shows; what comes after it is fetched meanwhile.
    setTimeout(() => void this.registry.load('LoginPage').catch(() => undefined), 500);
  }

  /** A newer app has other files, and some browsers ask only once for one that was lost: a new start helps both. */
  private async tellUnreachable(): Promise<void> {
    if (!await this.network.reachesApp()) {
      this.tell('NO_NETWORK');
    } else if (await this.common.confirm('PAGE_LOST')) {
      location.reload();
    }
  }

  private tell(key: string): void {
    this.common.showToast(this.common.translateKey(key));
  }

  registerBackButtonAction(): void {
    this.withdrawBack?.();
    this.withdrawBack = this.backButton.register(() => void this.handleBackAction());
  }

  async handleBackAction(): Promise<void> {
    if (BaseComponent.alertShown) {
      return;
    }
    const page = (await this.nav.getActive())?.element?.tagName ?? '';
    LogUtil.log(` Inside handleBackAction >> ${page}`);
    if (HOMES.includes(page) || (page === 'APP-LOGIN' && cmnServices.IS_RENEW_MODE)) {
      this.common.logout();
    } else if (page === 'APP-SPLASHSCREEN') {
      this.backOnSplash();
    } else {
      if (page === 'PAGE-SEARCHDD') {
        this.common.showAlertDD();
      }
      await this.nav.pop();
    }
  }

  /** Nobody is logged in here: the next press may leave at once. */
  private backOnSplash(): void {
    this.common.showToast(this.common.translateKey('PRESS_BACK_TO_EXIT'), undefined, 'bottom');
    this.common.flushLog();
    this.backButton.stepAside(TIME_TO_EXIT);
  }

  /** Nothing of the citizen stays in memory; the splash shows again. */
  async onLogoutClick(): Promise<void> {
    cmnServices.IS_RENEW_MODE = false;
    this.common.flushLog();
    this.loginService.endSession();
    await this.nav.popToRoot();
  }

  /** Opens the login screen above the open page, for the password of the citizen who is logged in. */
  async renewSession(): Promise<void> {
    this.common.test('renewSession');
    const citizen = this.common.getUserDetails();
    const { userName, langId, ulbCode } = citizen;
    const page = await this.registry.load('LoginPage');
    if (page && !cmnServices.IS_RENEW_MODE && userName && citizen === this.common.getUserDetails()) {
      // Several requests may have been refused at once.
      cmnServices.IS_RENEW_MODE = true;
      // A list of choices may be open, behind which alerts wait unseen: those of the login don't.
      this.common.showAlertDD();
      await this.nav.push(page, { loginModel: Object.assign(new Login(), { userName, langId, ulbCode }) });
      this.tell('TOVIRA_NEED_UR_PWD');
    }
  }

  /** An app that can't be closed stays: nothing that it needs is taken down here. */
  async resetandExit(): Promise<void> {
    this.common.test('Inside resetandExit >> Remove Subscription, write logs & exit from application...');
    await this.onLogoutClick();
    this.backButton.leave();
  }

  unsubscribeEvents(): void {
    LogUtil.log('Unsbscribed Events from Login....');
    this.events.unsubscribe('renewSession');
    this.events.unsubscribe('unsubscribeEvents');
  }
}
