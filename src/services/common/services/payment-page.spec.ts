import { TestBed } from '@angular/core/testing';
import { CLOSE_PAYMENT_URL } from '../../../config/common/common.config';
import { PageStack } from '../../../common/nav/page-stack';
import { Events } from '../../../common/util/events';
import { LogUtil } from '../../../common/util/log-util';
import { InAppBrowser, TapNotice } from '../../../platform/in-app-browser';
import { LeavingPages } from './leaving-pages';
import { PaymentPage } from './payment-page';
import { Toasts } from './toasts';

describe('a payment page', () => {
  let handlers: Record<string, (url: string) => void>;
  let refused: boolean;
  let cancel: () => void;
  const done: string[] = [];
  const element = document.createElement('div');

  beforeEach(() => {
    vi.useFakeTimers();
    vi.spyOn(LogUtil, 'log').mockReturnValue();
    [done.length, refused, handlers] = [0, false, {}];
    document.body.append(element);
    element.className = '';
    const page = {
      on: (event: string, handler: () => void) => {
        handlers[event] = handler;
        return page;
      },
      close: () => handlers['exit'](''),
      show: () => done.push('brought forward'),
    };
    TestBed.configureTestingModule({
      providers: [
        { provide: InAppBrowser, useValue: { open: (_url: string, _target: string, notice: TapNotice) => {
          if (refused) {
            notice(() => undefined);
          }
          return page;
        } } },
        { provide: Toasts, useValue: {
          offer: (_: string, _open: () => void, cancelled: () => void) => (cancel = cancelled),
        } },
        { provide: LeavingPages, useValue: { pop: () => done.push('left') } },
      ],
    });
    TestBed.inject(Events).subscribe('onSearchClick', (paid) => done.push(`asked again, paid ${paid}`));
  });

  afterEach(() => void vi.useRealTimers());

  const open = () => TestBed.inject(PaymentPage)
    .intiatePaymentURL('/KELMORA/pay', { element } as unknown as PageStack, '/failed');

  it('closes at the close address, also in the middle of a longer one', () => {
    open();
    handlers['loadstart']('/KELMORA/pay?step=2');
    expect(done).toEqual([]);
    handlers['loadstart'](`https://gate/back?to=${CLOSE_PAYMENT_URL}&id=1`);
    expect(done).toEqual(['left', 'asked again, paid false']);
  });

  it('closes a while after a page that says that it failed, once', () => {
    open();
    handlers['loadstart']('/failed?a=1');
    expect(done).toEqual([]);
    vi.advanceTimersByTime(10_000);
    expect(done).toEqual(['left', 'asked again, paid false']);
  });

  it('leaves a page alone that was opened in the meantime', () => {
    open();
    element.className = 'ion-page-hidden';
    handlers['exit']('');
    expect(done).toEqual(['asked again, paid false']);
  });

  it('ends in the same way when the citizen does not want it opened', () => {
    refused = true;
    open();
    cancel();
    expect(done).toEqual(['left', 'asked again, paid false']);
  });

  it('is the only one: a second tap brings it forward', () => {
    const payments = TestBed.inject(PaymentPage);
    expect(payments.bringForward()).toBe(false);
    open();
    const first = handlers;
    payments.open('/KELMORA/other');
    expect([payments.bringForward(), handlers === first, done]).toEqual([true, true, ['brought forward', 'brought forward']]);
    handlers['exit']('');
    expect(payments.bringForward()).toBe(false);
  });

  it.each([
    ['the app has closed it', () => handlers['loadstart'](CLOSE_PAYMENT_URL), 1],
    ['it may have been cut off from the app, at every return to the app', () => handlers['exit'](''), 3],
  ])('outdates what is known of dues when %s', (_, leave, times) => {
    const outdated = vi.fn();
    TestBed.inject(Events).subscribe('duesOutdated', outdated);
    TestBed.inject(PaymentPage).open('/KELMORA/pay');
    dispatchEvent(new Event('focus'));
    expect(outdated).not.toHaveBeenCalled();
    leave();
    dispatchEvent(new Event('focus'));
    dispatchEvent(new Event('focus'));
    expect(outdated).toHaveBeenCalledTimes(times);
  });

  it.each([
    [`${'x|'.repeat(14)}0300|y`, true],
    [`${'x|'.repeat(14)}0399`, false],
    ['0300', false],
    [undefined, false],
  ])('reads the status in %j as %s', (message, paid) => {
    expect(TestBed.inject(PaymentPage).chkPaymentStatus(message)).toBe(paid);
  });
});
