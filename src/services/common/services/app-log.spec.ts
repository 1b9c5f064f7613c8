/*
 * Exercises AppLog against a fake file store that appends to a string and can be told to fail. The
 * queue and the flags live in the shared CMN_VARIABLE, so each test starts by resetting them.
 */
import { TestBed } from '@angular/core/testing';
import { CMN_VARIABLE } from '../../../config/common/common.config';
import { Files } from '../../../platform/files';
import { AppLog } from './app-log';

describe('the developer log', () => {
  let text: string;
  let full: boolean;
  let log: AppLog;

  beforeEach(() => {
    [text, full] = ['', false];
    Object.assign(CMN_VARIABLE, { isReadyToWriteLog: false, isWritingLog: false, logsInQueue: '' });
    const append = async (_folder: string, _name: string, more: string) => {
      // Ends the write only after the synchronous calls to test(), so "two" and "three" find a
      // write under way and wait in the queue until the flush.
      await Promise.resolve();
      if (full) {
        throw new Error('full');
      }
      text += more;
    };
    TestBed.configureTestingModule({ providers: [{ provide: Files, useValue: { append } }] });
    log = TestBed.inject(AppLog);
  });

  const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
  // Cuts the time stamp, which ends in "): " after the zone name; the header line has no such
  // ending and stays whole.
  const lines = () => text.split('\n').filter(Boolean).map((line) => line.replace(/^.*\): /, ''));

  it('writes no file outside developer mode', async () => {
    log.test('one');
    await settle();
    expect(text).toBe('');
  });

  it('writes one header and the lines in their order; the last ones leave with the flush', async () => {
    log.isTestingEnabled = true;
    ['one', 'two', 'three'].forEach((line) => log.test(line));
    await settle();
    log.flush();
    await settle();
    expect(lines()).toEqual([expect.stringContaining('------- Active Log as of'), 'one', 'two', 'three']);
  });

  it('loses only the text that could not be written', async () => {
    log.isTestingEnabled = true;
    full = true;
    log.test('one');
    await settle();
    full = false;
    log.test('two');
    await settle();
    // The header was lost with "one", so the next write brings it again.
    expect(lines()).toEqual([expect.stringContaining('------- Active Log as of'), 'two']);
  });
});
