/*
 * Drives PaymentPage with fake windows, fake timers and replaced toasts, so that a test can play
 * both the browser and the citizen. `openWindow` leaves the newest window's handlers in
 * `handlers`: calling 'loadstart' reports an address, and 'exit' says that the window has gone.
 * What happens is collected in `done`, in its order, while `offer`, `notice` and `question` hold
 * what the citizen was last shown. `answer` is the reply to the next question and must be set
 * before the step that asks it.
 */
import { TestBed } from '@angular/core/testing';
import { LoginResponse } from '../../../model/login/login-response';
import { CLOSE_PAYMENT_URL } from '../../../config/common/common.config';
import { PageStack } from '../../../common/nav/page-stack';
import { openOverlays } from '../../../common/overlays/open-overlays';
import { Events } from '../../../common/util/events';
import { LogUtil } from '../../../common/util/log-util';
import { InAppBrowser, TapNotice } from '../../../platform/in-app-browser';
import { LoginService } from '../../login/login.service';
import { LeavingPages } from './leaving-pages';
import { PaymentPage } from './payment-page';
import { toPay } from './payment-tap';
import { RecentPayments } from './recent-payments';
import { Toasts } from './toasts';

describe('a payment page', () => {
  let handlers: Record<string, (url: string) => void>;
  let refused: boolean;
  // When set, `close` does nothing and no 'exit' follows, as with a page that can't be closed from
  // here.
  let isForeign: boolean;
  let windows: ReturnType<typeof openWindow>[];
  let offer: { tap: () => void; cancel: () => void } | undefined;
  let question: string | undefined;
  let answer: number;
  let notice: string | undefined;
  const done: string[] = [];
  const element = document.createElement('div');

  function openWindow(url: string) {
    // Each window keeps its own handlers, so closing an older one reaches its own 'exit' even when
    // `handlers` belongs to a newer one.
    const own: typeof handlers = {};
    const window = {
      wasOpened: !refused, hasGone: false,
      on: (event: string, handler: () => void) => {
        own[event] = handler;
        return window;
      },
      // A window can go without a word: the test sets `hasGone`, and 'exit' is heard only when
      // somebody looks.
      look: () => {
        if (window.hasGone) {
          own['exit']('');
        }
      },
      show: () => {
        // Reads `refused` anew, so a window that was refused at first can open on a later tap.
        window.wasOpened = !refused;
        done.push(`show ${url}`);
      },
      close: () => {
        if (!isForeign) {
          window.hasGone = true;
          own['exit']('');
        }
      },
    };
    handlers = own;
    return window;
  }

  beforeEach(() => {
    // The clock is faked along with the timers, which lets tests move the time by minutes or days.
    vi.useFakeTimers();
    // Payments remembered from one test would raise questions in the next.
    localStorage.clear();
    vi.spyOn(LogUtil, 'log').mockReturnValue();
    [done.length, refused, isForeign, answer] = [0, false, false, -1];
    [windows, offer, question, notice] = [[], undefined, undefined, undefined];
    document.body.append(element);
    element.className = '';
    TestBed.configureTestingModule({
      providers: [
        { provide: InAppBrowser, useValue: { open: (url: string, _target: string, notice: TapNotice) => {
          const window = openWindow(url);
          windows.push(window);
          if (refused) {
            // A refused window hands over a way to open it by a tap; from this the page makes its
            // offer.
            notice(() => window.show());
          }
          return window;
        } } },
        { provide: Toasts, useValue: {
          show: (text: string) => (notice = text),
          pageChanged: () => undefined,
          offer: (_: string, tap: () => void, cancel: () => void) => {
            offer = { tap, cancel };
            // Calling what is returned takes the offer away, so an undefined `offer` shows that
            // the notice has gone.
            return () => (offer = undefined);
          },
        } },
        { provide: LeavingPages, useValue: { pop: () => done.push('left') } },
      ],
    });
    // Answers at once in place of the dialog and keeps its text; no dialog is drawn.
    vi.spyOn(TestBed.inject(PaymentPage), 'showButtons').mockImplementation(async (_, message) => {
      question = String(message);
      return answer;
    });
    TestBed.inject(Events).subscribe('onSearchClick', (paid) => done.push(`asked again, paid ${paid}`));
  });

  afterEach(() => void vi.useRealTimers());

  // Moving on by 0 ms lets waiting promises and timers that are due run, without time passing.
  const settle = () => vi.advanceTimersByTimeAsync(0);
  const logIn = (userId: string) =>
    TestBed.inject(LoginService).setUserDetails(Object.assign(new LoginResponse(), { userId }));
  const open = async () => {
    const wasOpened = TestBed.inject(PaymentPage)
      .intiatePaymentURL('/KELMORA/pay', { element } as unknown as PageStack, '/failed');
    await settle();
    // Wrapped in an object, because an async function that returns a bare promise waits for it,
    // and the tests must act before it settles.
    return { wasOpened };
  };
  const pay = async (number: string) => {
    // The number serves as address and as due: `pay('A')` opens '/A' for the due 'A'.
    await TestBed.inject(PaymentPage).open(`/${number}`, toPay('1', 'Tax', number, 75));
    await settle();
  };

  it('closes at the close address, also in the middle of a longer one', async () => {
    const { wasOpened } = await open();
    // An address of the payment itself, even with parameters, must not close the window.
    handlers['loadstart']('/KELMORA/pay?step=2');
    expect(done).toEqual([]);
    handlers['loadstart'](`https://gate/back?to=${CLOSE_PAYMENT_URL}&id=1`);
    expect(done).toEqual(['left', 'asked again, paid false']);
    expect(await wasOpened).toBe(true);
  });

  it('closes a while after a page that says that it failed, once', async () => {
    await open();
    handlers['loadstart']('/failed?a=1');
    expect(done).toEqual([]);
    // The test only needs the delay to end within ten seconds. A second closing would add further
    // entries to `done`.
    vi.advanceTimersByTime(10_000);
    expect(done).toEqual(['left', 'asked again, paid false']);
  });

  it('leaves a page alone that was opened in the meantime', async () => {
    await open();
    // Ionic gives this class to a page that lies under another. Nothing is left then, but the
    // search is still asked again.
    element.className = 'ion-page-hidden';
    handlers['exit']('');
    expect(done).toEqual(['asked again, paid false']);
  });

  it.each<[string, string, unknown]>([
    ['who comes back to the page below', '7', expect.stringContaining('“Receipts”')],
    ['but not to who has logged out', '', undefined],
  ])('that has gone behind another page says where to find the payment to the citizen %s', async (_, userId, said) => {
    logIn('7');
    await open();
    element.className = 'ion-page-hidden';
    handlers['exit']('');
    await settle();
    // The login changes after the window has gone and before the page is entered again, so the
    // notice has to go by who is there at that moment.
    logIn(userId);
    element.className = '';
    dispatchEvent(new Event('ionViewDidEnter'));
    await settle();
    expect(notice).toEqual(said);
  });

  it('ends in the same way when the citizen does not want it opened: then nothing was paid there', async () => {
    refused = true;
    const { wasOpened } = await open();
    offer!.cancel();
    expect(done).toEqual(['left', 'asked again, paid false']);
    expect(await wasOpened).toBe(false);
  });

  it('of the same due comes forward; for another one the citizen is asked', async () => {
    await pay('A');
    // The second tap for the same due shows the open window without a question, hence the single
    // 'show /A'.
    await pay('A');
    expect([done, question]).toEqual([['show /A'], undefined]);
    // Answer 1 brings the window of A forward and opens none for B; answer 0, below, closes A's
    // window and opens a second one.
    answer = 1;
    await pay('B');
    expect([done, windows.length]).toEqual([['show /A', 'show /A'], 1]);
    answer = 0;
    await pay('B');
    expect([windows[0].hasGone, windows.length]).toEqual([true, 2]);
  });

  it('of a bank can be left, not closed, and is not opened twice', async () => {
    await pay('A');
    // Answer 0 can't close this window, so B gets one beside it. The next tap for A then shows A's
    // window and opens no third.
    [isForeign, answer] = [true, 0];
    await pay('B');
    await pay('A');
    expect([windows.length, windows[0].hasGone, done]).toEqual([2, false, ['show /A']]);
  });

  it('that the browser has refused makes room for another one, and its notice goes', async () => {
    refused = true;
    await pay('A');
    const first = offer;
    // The refused window of A never showed anything, so B needs no question, and its offer takes
    // the place of A's.
    await pay('B');
    expect([question, windows.length, offer === first]).toEqual([undefined, 2, false]);
    refused = false;
    // The same due tries its own window again: it opens now, the count stays at 2 and the offer
    // goes.
    await pay('B');
    expect([windows.length, done, offer]).toEqual([2, ['show /B'], undefined]);
  });

  it('outdates what is known of dues when it has gone, and says where to find the payment', async () => {
    const heard: string[] = [];
    ['duesOutdated', 'cameBack'].forEach((topic) => TestBed.inject(Events).subscribe(topic, () => heard.push(topic)));
    await pay('A');
    // Focus makes the page look at its window. That is still open, so only 'cameBack' is heard.
    dispatchEvent(new Event('focus'));
    expect([heard.splice(0), notice]).toEqual([['cameBack'], undefined]);
    windows[0].hasGone = true;
    // Stands for an open dialog: the notice has to wait until `close` is called.
    const close = openOverlays.add();
    // A tap before anybody has looked waits for that.
    await pay('A');
    expect([heard.splice(0), notice, windows.length]).toEqual([['duesOutdated'], undefined, 1]);
    // It would lie over what a page says of the payment.
    close();
    await settle();
    expect(notice).toContain('“Receipts”');
    // The going of the window was reported before, so this focus doesn't outdate the dues again.
    dispatchEvent(new Event('focus'));
    expect(heard).toEqual(['cameBack']);
  });

  describe('that was open a short time ago', () => {
    const payAndClose = async (number: string) => {
      await pay(number);
      handlers['exit']('');
      // Forgets earlier questions, so that only what is asked from here on counts.
      question = undefined;
    };
    const asksAgain = expect.stringContaining('was open a short time ago');
    /** The app has started anew: it remembers only what the browser has kept. */
    const restart = () => Object.assign(TestBed.inject(RecentPayments), { known: '' });

    it.each<[string, boolean, () => unknown]>([
      ['another amount of the same due', true, () => undefined],
      ['the same due after a new start', true, restart],
      ['the same due in a browser that keeps nothing', true, () => localStorage.clear()],
      ['the same due twenty minutes later', false, () => vi.setSystemTime(Date.now() + 20 * 60_000)],
      ['the same due after the clock was set back by a day', false, () => vi.setSystemTime(Date.now() - 86_400_000)],
      ['another citizen on the same phone', false, () => logIn('8')],
    ])('counts for %s: %s', async (_, counts, then) => {
      logIn('7');
      await payAndClose('A');
      then();
      // Written ' a ' with 80 where 'A' with 75 was paid: case, spaces and amount don't make it
      // another due.
      const again = toPay('1', 'Tax', ' a ', 80);
      await TestBed.inject(PaymentPage).open('/again', again);
      // Where the payment counts, the answer is still -1, so nothing new opens and one window
      // remains; otherwise a second opens unasked.
      expect([question, windows.length]).toEqual(counts ? [asksAgain, 1] : [undefined, 2]);
    });

    it('is paid again only after a question, which comes once a tap', async () => {
      await payAndClose('A');
      // Here 1 means to go on. `mayBegin` has asked already, so `open` with the same `again` must
      // not ask once more.
      answer = 1;
      const again = toPay('1', 'Tax', 'A', 75);
      expect(await TestBed.inject(PaymentPage).mayBegin(again)).toBe(true);
      expect(question).toEqual(asksAgain);
      question = undefined;
      await TestBed.inject(PaymentPage).open('/A', again);
      expect([question, windows.length]).toEqual([undefined, 2]);
    });

    it('is no reason to ask for another due, nor one that the browser has refused', async () => {
      await payAndClose('A');
      await payAndClose('B');
      refused = true;
      await pay('C');
      offer!.cancel();
      refused = false;
      await pay('C');
      // Four windows: A, B, the refused C and C again. The refused one left no trace that would
      // call for a question.
      expect([question, windows.length]).toEqual([undefined, 4]);
    });
  });

  // The status is the fifteenth field between the bars: fourteen times 'x|' puts 0300 there. A
  // bare '0300' is in the first field and doesn't count as paid, nor does a missing message.
  it.each([
    [`${'x|'.repeat(14)}0300|y`, true],
    [`${'x|'.repeat(14)}0399`, false],
    ['0300', false],
    [undefined, false],
  ])('reads the status in %j as %s', (message, paid) => {
    expect(TestBed.inject(PaymentPage).chkPaymentStatus(message)).toBe(paid);
  });
});
