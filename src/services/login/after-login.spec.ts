/*
 * Plays a connection that loses one file, to show that `fetch` reports the loss and leaves the
 * database alone until a later call gets every file.
 */
import { TestBed } from '@angular/core/testing';
import { SqlStorage } from '../common/db/sql-storage';
import { AfterLogin } from './after-login';

afterEach(() => vi.unstubAllGlobals());

it('runs nothing ahead of the login while one of its files has not come', async () => {
  const files = new Map([['after-login.json', '["home.js","rows.js"]'], ['home.js', '']]);
  vi.stubGlobal('fetch', async (url: string) => {
    const text = files.get(url.split('/').pop()!);
    // Compared with undefined because the files here are empty texts, which still count as having
    // come.
    return text === undefined ? Promise.reject(new TypeError('no connection')) : new Response(text);
  });
  // Has to return a promise, because `fetch` calls `catch` on the result.
  const prepare = vi.fn().mockResolvedValue(undefined);
  TestBed.configureTestingModule({ providers: [{ provide: SqlStorage, useValue: { prepare } }] });
  const ahead = TestBed.inject(AfterLogin);
  expect([await ahead.fetch(), prepare.mock.calls.length]).toEqual([false, 0]);
  files.set('rows.js', '');
  expect([await ahead.fetch(), prepare.mock.calls.length]).toEqual([true, 1]);
});
