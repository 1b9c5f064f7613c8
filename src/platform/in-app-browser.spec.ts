/*
 * Plays a window's life with plain objects, fake timers and a spied `document.hidden`, and checks
 * what the app is told of it. The first two cases attach such an object to a BrowserWindow
 * directly, so that its look, every 250 ms, finds what the case has changed. The last two go
 * through InAppBrowser.open, where the callback handed to the notice plays the citizen's tap.
 */
import { TestBed } from '@angular/core/testing';
import { Device } from './device';
import { BrowserWindow, InAppBrowser } from './in-app-browser';

describe('a watched window', () => {
  const shown = (url: string, closed = false) =>
    ({ closed, location: { href: url }, document: { readyState: 'complete' } });

  beforeEach(() => vi.useFakeTimers());
  afterEach(() => {
    // The spies sit on globals, `document.hidden` and `open`, and would reach into the next case.
    vi.useRealTimers();
    vi.restoreAllMocks();
  });

  it('tells of our pages with their address, keeps quiet about foreign ones, and ends once', () => {
    const told: string[] = [];
    const browser = new BrowserWindow();
    for (const event of ['loadstart', 'loadstop', 'exit'] as const) {
      browser.on(event, (url) => told.push(`${event} ${url}`));
    }
    const page = shown('https://us/pay');
    browser.attach(page as unknown as Window);
    vi.advanceTimersByTime(1000);
    const ours = page.location;
    // A browser throws when the address of a foreign page is read. The look then forgets the
    // address it had, without telling. Without `configurable` the address could not be put back
    // below.
    Object.defineProperty(page, 'location', { configurable: true, get: () => { throw new Error('foreign'); } });
    vi.advanceTimersByTime(1000);
    Object.defineProperty(page, 'location', { value: ours });
    vi.advanceTimersByTime(1000);
    page.closed = true;
    vi.advanceTimersByTime(1000);
    // The same address is told twice because the foreign page in between had cleared it.
    expect(told).toEqual([
      'loadstart https://us/pay', 'loadstop https://us/pay', 'loadstart https://us/pay', 'loadstop https://us/pay',
      'exit https://us/pay',
    ]);
  });

  it('is not taken for closed while another page hides the app', () => {
    const gone = vi.fn();
    const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
    new BrowserWindow().on('exit', gone).attach(shown('', true) as unknown as Window);
    // Twenty looks find it closed, and each leaves the timer running, so the first look after the
    // app shows again can tell the exit.
    vi.advanceTimersByTime(5000);
    expect(gone).not.toHaveBeenCalled();
    hidden.mockReturnValue(false);
    vi.advanceTimersByTime(1000);
    expect(gone).toHaveBeenCalledOnce();
  });

  it('that the browser refused is opened by the next tap that asks for it, once', () => {
    const window = { ...shown('about:blank'), opener: 'the app' } as unknown as Window;
    const places: string[] = [];
    // The opener is read at the moment of the replace: one cleared only afterwards would be noted
    // as 'the app'.
    Object.assign(window.location, { replace: (url: string) => places.push(`${url}, opener ${window.opener}`) });
    const open = vi.spyOn(globalThis, 'open').mockReturnValueOnce(null).mockReturnValue(window);
    const notice = vi.fn();
    const browser = TestBed.inject(InAppBrowser).open('https://us/pay', '_blank', notice);
    expect([notice.mock.calls.length, browser.wasOpened]).toEqual([1, false]);
    browser.show();
    // No page can reach back to the app: the window has let go of it before.
    expect(places).toEqual(['https://us/pay, opener null']);
    // From then on it is only called to the front.
    notice.mock.calls[0][0]();
    // Three calls: the refused one, the one from show(), and the one by name, which loads no
    // address again.
    expect([open.mock.calls.length, open.mock.lastCall, places.length]).toEqual([3, ['', 'tovira'], 1]);
  });

  it('that only a link can open is there from its tap on, and gone when the app is in front again', () => {
    TestBed.overrideProvider(Device, { useValue: { standsAlone: true } });
    const open = vi.spyOn(globalThis, 'open');
    const notice = vi.fn();
    const gone = vi.fn();
    const page = TestBed.inject(InAppBrowser).open('https://us/pay', '_blank', notice).on('exit', gone);
    const [tap, link] = notice.mock.calls[0];
    page.show();
    // The app is in front here too, but without a tap that doesn't count as gone.
    page.look();
    expect([link, page.wasOpened, page.hasGone]).toEqual(['https://us/pay', false, false]);
    const hidden = vi.spyOn(document, 'hidden', 'get').mockReturnValue(true);
    tap();
    vi.advanceTimersByTime(5000);
    page.look();
    expect([page.wasOpened, page.hasGone, gone.mock.calls.length]).toEqual([true, false, 0]);
    hidden.mockReturnValue(false);
    page.look();
    page.look();
    expect([page.hasGone, gone.mock.calls.length, open.mock.calls.length]).toEqual([true, 1, 0]);
  });
});
