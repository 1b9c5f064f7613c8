/*
 * Sends requests through BackEndCall and the real transport below it, down to a fake HttpClient
 * whose reply each test chooses through `answer`. What was posted, what was logged and how often
 * notices were fetched are collected in shared variables that are reset before each test. The
 * cases cover the shape of the delivered record, the time limit, the single repeat with a new
 * token, the envelope, and what may appear in the log.
 */
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { NETWORK, PORTAL_SERVER_URL, SERVER_URL } from '../../../config/common/common.config';
import { LogUtil } from '../../../common/util/log-util';
import { LoginResponse } from '../../../model/login/login-response';
import { HttpClient, HttpReply, PostOptions } from '../../../platform/http';
import { LoginService } from '../../login/login.service';
import { Reply } from '../http/backend';
import { NotificationService } from '../notification/notification.service';
import { BackEndCall } from './back-end-call';

class Receipt {
  /**
   * Has no start value, unlike the field below it. The record expected for this class holds only
   * `number` and `result`, so a start value that the reply did not supply must not reach the
   * caller.
   */
  number?: number;
  untouched = 'start value';
}

describe('the common call to the back end', () => {
  const logged: string[] = [];
  const posted: { url: string; body: Reply; headers: Record<string, string> }[] = [];
  let answer: (options: PostOptions) => Promise<HttpReply>;
  let fetched: number;
  let calls: BackEndCall;

  beforeEach(() => {
    // Setting the length to 0 empties the arrays in place; they are constants that the fakes below
    // write to.
    [logged.length, posted.length, fetched] = [0, 0, 0];
    NETWORK.isNetworkAvailable = true;
    (['log', 'error'] as const).forEach((level) => vi.spyOn(LogUtil, level)
      .mockImplementation((...parts) => void logged.push(JSON.stringify(parts))));
    const post = (url: string, body: Reply, headers: Record<string, string>, options: PostOptions) => {
      posted.push({ url, body, headers });
      return answer(options);
    };
    TestBed.configureTestingModule({ providers: [
      { provide: HttpClient, useValue: { post } },
      { provide: NotificationService, useValue: { getNewNotifications: async () => fetched++ } },
    ] });
    TestBed.inject(LoginService).setUserDetails(
      Object.assign(new LoginResponse(), { userId: 'u1', jwttoken: 'abc', notification: 'Y' }));
    calls = TestBed.inject(BackEndCall);
  });

  // A string goes out as it is, so that a test can send text that is no JSON; anything else is
  // serialized.
  const replies = (data: unknown, status = 200) => async () => (
    { status, data: typeof data === 'string' ? data : JSON.stringify(data) });
  // The default tells two endings apart: a call that completes without a value gives 'nothing
  // delivered', while one that emits undefined gives undefined.
  const submit = (...more: [server?: string, key?: string, type?: new () => object, record?: Reply]) =>
    firstValueFrom(calls.submit({ serviceName: 's', langId: '' }, ...more), { defaultValue: 'nothing delivered' });

  const whole = { Result: 1, errorMsg: '', bean: { number: 5, inner: { number: 6 } } };
  // `actualRes` carries the whole reply only when a path was asked for; without one, `resultObj`
  // is already the whole reply.
  const success = (resultObj: unknown, actualRes: unknown = null) => ({ result: '1', resultObj, errorMsg: null, actualRes });

  // For 'bean,bean.inner' the parts are merged from left to right: bean brings number 5 and inner,
  // then bean.inner overwrites number with 6. A path that fails at its last step is still a
  // success with an undefined part, but one that breaks earlier delivers undefined instead of a
  // record.
  it.each<[string, unknown, Parameters<typeof submit>, unknown]>([
    ['a success', whole, [], success(whole)],
    ['the part under a path', whole, [undefined, 'bean.number'], success(5, whole)],
    ['a part that is missing at the end', whole, [undefined, 'bean.none'], success(undefined, whole)],
    ['a part that is missing on the way', whole, [undefined, 'none.number'], undefined],
    ['merged parts', whole, [undefined, 'bean,bean.inner'], success({ number: 6, inner: { number: 6 } }, whole)],
    ['a record of a class', whole, [undefined, 'bean.inner', Receipt], { number: 6, result: '1' }],
    ['a refusal, also where a class was named', { Result: '1', errorMsg: 'no' }, [undefined, 'bean', Receipt],
      { result: '-1', resultObj: null, errorMsg: 'no', actualRes: null }],
    ['a refusal that stands in the record', { Result: '1', bean: { number: 5, errorMsg: 'cancelled' } }, [undefined, 'bean'],
      { result: '-1', resultObj: null, errorMsg: 'cancelled', actualRes: null }],
    ['an answer in which nothing stands', '{}', [], undefined],
    ['no JSON', '<html>', [], undefined],
    ['an empty reply', 'null', [], undefined],
  ])('delivers %s', async (_, reply, args, expected) => {
    answer = replies(reply);
    expect(await submit(...args)).toEqual(expected);
    // Notices are fetched only after a success. A reply whose part cannot be reached fails before
    // that step, so it counts 0 as well.
    expect(fetched).toBe((expected as Reply | undefined)?.['result'] === '1' ? 1 : 0);
  });

  it('fills a given record', async () => {
    answer = replies(whole);
    const record: Reply = { kept: 1 };
    // `resultObj` is null because the data went into the given record, where keys that the reply
    // lacks stay as they were.
    expect(await submit(undefined, 'bean.inner', undefined, record)).toEqual(success(null, whole));
    expect(record).toEqual({ kept: 1, number: 6 });
  });

  it('delivers one empty value for a failure status', async () => {
    answer = replies(whole, 500);
    expect(await submit()).toBeUndefined();
  });

  it.each([[{}, 20], [{ attachcontent: 'x' }, 180], [{ fileContent: 'x' }, 180]])(
    'gives up a request with %j, and delivers one empty value, when it stands still for %i seconds', async (fields, seconds) => {
      vi.useFakeTimers();
      let lastProgress: (() => void) | undefined;
      // This post never answers and ends only through the abort signal, so a delivered value means
      // that the request was really given up.
      answer = ({ onProgress, signal }) => new Promise((_, reject) => {
        lastProgress = onProgress;
        signal!.addEventListener('abort', () => reject(new Error('late')));
      });
      const delivered = vi.fn();
      calls.submit({ serviceName: 's', ...fields }).subscribe(delivered);
      // The limit runs from the last progress, not from the start. With 20 seconds: progress comes
      // at 18, nothing is delivered at 36, and the request ends at 38, which is 20 after the
      // progress. With 180 the steps are 162, 324 and 342.
      await vi.advanceTimersByTimeAsync(seconds * 900);
      lastProgress!();
      await vi.advanceTimersByTimeAsync(seconds * 900);
      expect(delivered).not.toHaveBeenCalled();
      await vi.advanceTimersByTimeAsync(seconds * 100);
      expect(delivered.mock.calls).toEqual([[undefined]]);
      vi.useRealTimers();
    });

  const refused = (errorMsg: string) => replies({ Result: '-1', errorMsg });

  // The second case guards against a loop: when the new token is refused too, the caller gets
  // undefined after two posts.
  it.each<[string, typeof answer, typeof answer, unknown]>([
    ['status 403', replies('', 403), replies(whole), success(whole)],
    ['status 403, which the new token gets too', replies('', 403), replies('', 403), undefined],
    ['"Please log in again"', refused('Please log in again'), replies(whole), success(whole)],
    ['"Your session has expired"', refused('Your session has expired'), replies(whole), success(whole)],
    ['"Invalid token"', refused('Invalid token'), replies(whole), success(whole)],
    ['"कृपया पुन: लॉगिन करें"', refused('कृपया पुन: लॉगिन करें'), replies(whole), success(whole)],
  ])('sends a request once more, with a new token, after %s', async (_, first, second, expected) => {
    const login = TestBed.inject(LoginService);
    // Stands in for a new login. The header takes its token from the login service when a request
    // is sent, so storing the new details is enough to change the second post.
    vi.spyOn(login, 'renew').mockImplementation(async () => {
      login.setUserDetails(Object.assign(new LoginResponse(), { userId: 'u1', jwttoken: 'new' }));
      return true;
    });
    // The fake post records a request before it asks for the answer, so the length is already 1
    // during the first one.
    answer = () => (posted.length === 1 ? first : second)({});
    expect(await submit()).toEqual(expected);
    expect(posted.map(({ headers }) => headers['Authorization'])).toEqual(['Bearer abc', 'Bearer new']);
    expect(posted[1].body).toEqual(posted[0].body);
  });

  it('sends what was done only once, whatever is said beside it', async () => {
    // Result 1 means that the server has done the work. Repeating the request because of the words
    // beside it would save twice.
    answer = replies({ Result: 1, errorMsg: 'Saved. Your session has expired, please log in again' });
    await submit();
    expect(posted.length).toBe(1);
  });

  it('sends nothing and delivers nothing without network', async () => {
    NETWORK.isNetworkAvailable = false;
    expect(await submit()).toBe('nothing delivered');
    expect(posted).toEqual([]);
  });

  it('completes the envelope, with the token of the citizen, and chooses the application', async () => {
    answer = replies(whole);
    await submit();
    await submit('P');
    expect(posted.map(({ url }) => url)).toEqual([SERVER_URL, PORTAL_SERVER_URL]);
    // The empty langId stays, since only null and undefined are filled in.
    expect(posted[0].body).toEqual({ serviceName: 's', langId: '', requestIdentifire: 'toviramobileapp', userId: 'u1' });
    expect(posted[0].headers).toEqual({ 'Content-Type': 'application/json', Authorization: 'Bearer abc' });
  });

  it('logs the operation and how it ended, and nothing of what was in it', async () => {
    answer = replies({ Result: '1', user: { jwttoken: 'SECRET', fullName: 'SECRET' }, adharCardNo: 'SECRET' });
    await firstValueFrom(calls.submit({ serviceName: 'saveIt', firmPanCardNo: 'SECRET', bean: { otp1: 'SECRET' } }));
    // Two lines name the service: one for the request, one for its end. The secrets stand in both
    // the request and the reply, at the top level and nested, so neither body may be logged.
    expect(logged.filter((line) => line.includes('saveIt'))).toHaveLength(2);
    expect(logged.join()).not.toContain('SECRET');
  });
});
