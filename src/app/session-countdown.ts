import { NETWORK, SessionTimer } from '../config/common/common.config';

const MINUTE = 60_000;

/**
 * Keeps a login alive: it counts down from 30 minutes and asks for a renewal when 15 are left, or at the first tick
 * after the phone has slept past the deadline. An accepted login starts it afresh.
 */
export class SessionCountdown {
  private backTime = 0;
  private timer?: ReturnType<typeof setTimeout>;
  private waitsForNetwork = false;

  constructor(
    private readonly renew: () => void,
    private readonly test: (line: string) => void,
    /** Says that a renewal has to wait for the network. */
    private readonly tellOffline: () => void,
    /** Whether the renewal needs nobody: else it waits until the time is over. */
    private readonly isSilent: () => boolean,
  ) {}

  setSession(): void {
    this.backTime = Date.now() / MINUTE + SessionTimer.sessionTimeOutIn;
    this.test('Session Started...');
    SessionTimer.timeRemainin = SessionTimer.sessionTimeOutIn * 60;
    SessionTimer.hasExpired = false;
    SessionTimer.displayRenewPrompt = true;
    this.waitsForNetwork = false;
    this.stop();
    this.tick();
  }

  stop(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
  }

  private tick(): void {
    const late = this.backTime < Date.now() / MINUTE;
    const due = SessionTimer.timeRemainin <= (this.isSilent() ? SessionTimer.promptForAutoRenewBefore * 60 : 0);
    // The timer stands before the renewal begins: an answer that comes at once may start the countdown anew.
    this.timer = setTimeout(() => this.next(), 1000);
    SessionTimer.timeRemainin--;
    if (SessionTimer.displayRenewPrompt && (due || late)) {
      if (late && !SessionTimer.hasExpired) {
        this.expire();
      }
      this.renewOnceConnected();
    }
  }

  /** Without network the password would not help either. */
  private renewOnceConnected(): void {
    if (NETWORK.isNetworkAvailable) {
      SessionTimer.displayRenewPrompt = false;
      this.renew();
    } else if (!this.waitsForNetwork) {
      this.waitsForNetwork = true;
      this.tellOffline();
    }
  }

  private next(): void {
    if (SessionTimer.displayRenewPrompt || (!SessionTimer.hasExpired && SessionTimer.timeRemainin > 0)) {
      this.tick();
    } else {
      this.expire();
    }
  }

  private expire(): void {
    SessionTimer.hasExpired = true;
    this.test('Session Expired...');
  }
}
