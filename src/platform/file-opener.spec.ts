/*
 * Checks where FileOpener sends a file: to a window, to the downloads or to the share sheet.
 * Device is replaced by a plain object, and the browser's calls by mocks that record what reached
 * them. The cases go through the helper opened, whose default notice does nothing.
 */
import { TestBed } from '@angular/core/testing';
import { Events } from '../common/util/events';
import { Device } from './device';
import { FileOpener } from './file-opener';

describe('a document', () => {
  // Types of the blobs that were given an address, in order.
  const given: string[] = [];
  const forget = vi.fn();
  const phone = { showsPdf: true, standsAlone: false };
  // Starts with an opener, so that null afterwards proves that show() has cut the tie.
  const window = { opener: globalThis as unknown, close: vi.fn() };
  let open: ReturnType<typeof vi.spyOn>;
  let download: ReturnType<typeof vi.spyOn>;

  beforeEach(() => {
    given.length = 0;
    // The same object is handed to TestBed as Device, so it is changed in place and a test can
    // still adjust it before opening.
    Object.assign(phone, { showsPdf: true, standsAlone: false });
    // Assigned directly, not spied on, so restoreAllMocks does not take these two away.
    Object.assign(URL, {
      createObjectURL: ({ type }: Blob) => {
        given.push(type);
        return 'blob:1';
      },
      revokeObjectURL: forget,
    });
    // Returning a window makes show() succeed; with null, the opener would call the notice
    // instead.
    open = vi.spyOn(globalThis, 'open').mockReturnValue(window as unknown as Window);
    download = vi.spyOn(HTMLAnchorElement.prototype, 'click').mockReturnValue();
    TestBed.configureTestingModule({ providers: [{ provide: Device, useValue: phone }] });
  });

  afterEach(() => vi.restoreAllMocks());

  const opened = (name: string, type: string | undefined, notice: (open: () => void) => void = () => undefined) =>
    TestBed.inject(FileOpener).open(new Blob(['%PDF']), name, type, notice);

  it('in a window of its own does not reach the app, and goes with the session', () => {
    opened('receipt.pdf', 'application/pdf');
    expect([open.mock.calls, window.opener, window.close.mock.calls.length]).toEqual([[['blob:1', '_blank']], null, 0]);
    // The opener subscribed when opened() first injected it, so this event reaches its stored
    // windows and addresses.
    TestBed.inject(Events).publish('stopSession');
    expect(window.close).toHaveBeenCalled();
    expect(forget).toHaveBeenCalledWith('blob:1');
  });

  // Text gains a charset. A missing type becomes an empty one on the blob and leads to a download,
  // as does PDF on a phone that can't show it.
  it.each<[string | undefined, boolean, string, boolean]>([
    ['text/plain', true, 'text/plain;charset=utf-8', true],
    ['application/pdf', true, 'application/pdf', true],
    ['application/pdf', false, 'application/pdf', false],
    [undefined, true, '', false],
  ])('of type %s, on a phone that shows PDF: %s, is given as "%s" and shown: %s', (type, showsPdf, shownAs, isShown) => {
    phone.showsPdf = showsPdf;
    expect(opened('a', type)).toBe(isShown);
    expect([given, open.mock.calls.length, download.mock.calls.length])
      .toEqual([[shownAs], isShown ? 1 : 0, isShown ? 0 : 1]);
  });

  it.each<[string, string[], string[], number]>([
    ['is shared', [], ['plan.docx application/msword'], 0],
    ['waits for a tap when the last one is too long ago', ['NotAllowedError'], ['plan.docx application/msword'], 1],
    ['is left alone when the citizen closes the sheet', ['AbortError'], [], 0],
  ])('that could not be left again %s', async (_, faults, expected, notices) => {
    phone.standsAlone = true;
    const shared: string[] = [];
    // Each call uses up one fault. With NotAllowedError the first call throws, the notice taps at
    // once, and the second call finds no fault and shares: one file, one notice.
    const share = async ({ files }: { files: File[] }) => {
      const name = faults.shift();
      if (name) {
        throw new DOMException('', name);
      }
      shared.push(`${files[0].name} ${files[0].type}`);
    };
    vi.stubGlobal('navigator', { canShare: () => true, share });
    const notice = vi.fn((tap: () => void) => tap());
    expect(opened('plan.docx', 'application/msword', notice)).toBe(true);
    // open() returns before the sharing is done. One turn of the timer lets the retry finish while
    // navigator is still the stub.
    await new Promise((done) => setTimeout(done));
    vi.unstubAllGlobals();
    expect([shared, notice.mock.calls.length]).toEqual([expected, notices]);
    expect([open.mock.calls.length, download.mock.calls.length]).toEqual([0, 0]);
  });
});
