/*
 * Follows the login record through logins, renewals and the end of a session, with a backend whose
 * replies come only when a test sends them. That makes it possible to end a session while a
 * request is still open. The list of replies also serves as the count of requests sent, which
 * shows whether a renewal was shared or not needed.
 */
import { TestBed } from '@angular/core/testing';
import { Subject } from 'rxjs';
import { Events } from '../../common/util/events';
import { Login } from '../../model/login/login';
import { Backend, Reply } from '../common/http/backend';
import { LoginService } from './login.service';

describe('who is logged in', () => {
  let replies: Subject<Reply | undefined>[];
  let service: LoginService;

  beforeEach(() => {
    replies = [];
    TestBed.configureTestingModule({ providers: [{ provide: Backend, useValue: { post: () => {
      const reply = new Subject<Reply | undefined>();
      replies.push(reply);
      return reply;
    } } }] });
    service = TestBed.inject(LoginService);
  });

  const login = () => {
    const delivered: unknown[] = [];
    service.authenticateUser(Object.assign(new Login(), { userName: 'asha', password: 'd1', LANGID: '2' }))
      .subscribe((record) => delivered.push(record));
    // Looks up the newest request at the moment of the answer, so answer a login before sending
    // the next one.
    return { delivered, answer: (reply?: Reply) => replies.at(-1)!.next(reply) };
  };
  const accepted = { successFlag: 1, userId: '7', userName: 'asha', jwttoken: 'abc', ulbCode: '200', password: '' };

  it('is the citizen of the latest accepted login, in the language of the login', () => {
    const { answer } = login();
    answer(accepted);
    // The code '200' is stored as empty, and the empty password of the reply gives way to the
    // digest that was sent.
    expect(service.getUserDetails())
      .toMatchObject({ userId: '7', jwttoken: 'abc', langId: '2', ulbCode: '', password: 'd1' });
  });

  it('keeps the municipality that was chosen, until somebody else logs in', () => {
    login().answer(accepted);
    // Writes into the live record, as `getUserDetails` hands out no copy. The next login of user 7
    // carries 46 over in place of 47; user 8 gets 47.
    Object.assign(service.getUserDetails(), { ulbCode: '46', chosenUlbCode: '46' });
    login().answer({ ...accepted, ulbCode: '47' });
    expect(service.getUserDetails().ulbCode).toBe('46');
    login().answer({ ...accepted, userId: '8', ulbCode: '47' });
    expect(service.getUserDetails().ulbCode).toBe('47');
  });

  it('is renewed once for all requests that were refused, and never for those of a former citizen', async () => {
    login().answer(accepted);
    const citizen = service.getUserDetails();
    const asked = [service.isRenewed(citizen), service.isRenewed(citizen)];
    replies.at(-1)!.next({ ...accepted, jwttoken: 'new' });
    replies.at(-1)!.complete();
    // Both early calls wait for one renewal. The third sends nothing: the same user already has a
    // newer record than the one passed in.
    expect([await Promise.all(asked), await service.isRenewed(citizen)]).toEqual([[true, true], true]);
    expect(replies).toHaveLength(2);
    login().answer({ ...accepted, userId: '8' });
    // The third request is the login of user 8 itself; the refused check adds none.
    expect([await service.isRenewed(citizen), replies.length]).toEqual([false, 3]);
  });

  it.each([[{ successFlag: '0', errorMsg: 'no' }], [undefined]])(
    'stays the same when a renewal ends with %j', (reply) => {
      login().answer(accepted);
      const citizen = service.getUserDetails();
      const { answer, delivered } = login();
      answer(reply);
      // Even a missing reply is delivered, as undefined, so the caller isn't left waiting.
      expect(delivered).toHaveLength(1);
      expect(service.getUserDetails()).toBe(citizen);
    });

  it.each([[accepted], [{ successFlag: '0' }], [undefined]])(
    'is nobody after the end of the session, whatever a renewal that was under way answers (%j)', (reply) => {
      login().answer(accepted);
      const stopped = vi.fn();
      TestBed.inject(Events).subscribe('stopSession', stopped);
      const renewal = login();
      service.endSession();
      renewal.answer(reply);
      // `endSession` replaces the record, so the late reply no longer matches the session it was
      // sent in and is dropped before it is read.
      expect([renewal.delivered, stopped.mock.calls.length]).toEqual([[], 1]);
      // Only the language outlives the session. `toEqual` passes over fields that are undefined.
      expect(service.getUserDetails()).toEqual({ langId: '2' });
    });
});
