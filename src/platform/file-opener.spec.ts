import { TestBed } from '@angular/core/testing';
import { Events } from '../common/util/events';
import { FileOpener } from './file-opener';

it('a document in a window of its own does not reach the app, and goes with the session', () => {
  const window = { opener: globalThis, close: vi.fn() };
  const forget = vi.fn();
  Object.assign(URL, { createObjectURL: () => 'blob:1', revokeObjectURL: forget });
  const open = vi.spyOn(globalThis, 'open').mockReturnValue(window as unknown as Window);
  TestBed.inject(FileOpener).open(new Blob(['%PDF']), 'receipt.pdf', 'application/pdf', () => undefined);
  expect([open.mock.calls, window.opener, window.close.mock.calls.length]).toEqual([[['blob:1', '_blank']], null, 0]);
  TestBed.inject(Events).publish('stopSession');
  expect(window.close).toHaveBeenCalled();
  expect(forget).toHaveBeenCalledWith('blob:1');
  open.mockRestore();
});
