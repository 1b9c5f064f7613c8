/*
 * Drives the real NotificationService and Inbox over an in-memory database, with only the server
 * replaced. A test puts texts into `sent`, the service fetches and stores them, and the inbox is
 * then read back through unread() and load(). load() also marks what it returns as read, so the
 * order of these calls decides the counts.
 */
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';
import { Events } from '../../../common/util/events';
import { LoginResponse } from '../../../model/login/login-response';
import { Sqlite } from '../../../platform/sqlite/sqlite';
import { MemorySqlite } from '../../../testing/memory-database';
import { LoginService } from '../../login/login.service';
import { SqlStorage } from '../db/sql-storage';
import { Backend } from '../http/backend';
import { Inbox } from './inbox';
import { NotificationService } from './notification.service';

describe('the inbox of notices', () => {
  let inbox: Inbox;
  let sent: object[];

  beforeEach(async () => {
    sent = [];
    // The fake post reads `sent` when it is called and empties it with splice, so a notice is
    // handed out once, as the real service expects.
    TestBed.configureTestingModule({ providers: [
      { provide: Sqlite, useClass: MemorySqlite },
      { provide: Backend, useValue: { post: () => of({ Result: 1, NotificationList: sent.splice(0) }) } },
    ] });
    const storage = TestBed.inject(SqlStorage);
    await storage.createDB();
    await storage.ready();
    inbox = TestBed.inject(Inbox);
  });

  const unread = async () => (await inbox.unread()).res.rows.length;
  const fetch = (...texts: string[]) => {
    sent = texts.map((sentSmsData) => ({ sentSmsData }));
    return TestBed.inject(NotificationService).getNewNotifications();
  };

  it('stores what the server sends, counts it, and keeps it marked on the visit that reads it', async () => {
    const recount = vi.fn();
    TestBed.inject(Events).subscribe('refreshNotificationCount', recount);
    await fetch("It's approved", '', 'Pay your dues');
    // One recount for three messages: they are stored as one batch, and the blank text is dropped
    // before that, which leaves two.
    expect([recount.mock.calls.length, await unread()]).toEqual([1, 2]);
    // The rows are read before the update that clears IS_NEW, so they still say 1 here while the
    // count afterwards is 0.
    expect((await inbox.load()).map((notice) => [notice.notificationValue, notice.isNotificationNew]))
      .toEqual([["It's approved", 1], ['Pay your dues', 1]]);
    expect(await unread()).toBe(0);
  });

  it('keeps what came to another citizen of this phone for that citizen', async () => {
    const login = TestBed.inject(LoginService);
    // Inbox asks the login service for the user on each call, so the same instance follows the
    // switch.
    const citizen = (userId: string) => login.setUserDetails(Object.assign(new LoginResponse(), { userId }));
    citizen('7');
    await fetch('for the first');
    citizen('8');
    expect([await unread(), await inbox.load()]).toEqual([0, []]);
    citizen('7');
    expect((await inbox.load()).map((notice) => notice.notificationValue)).toEqual(['for the first']);
  });

  it('neither reads nor clears what came in after the list was shown', async () => {
    await fetch('seen');
    const shown = await inbox.load();
    await fetch('unseen');
    await inbox.remove(shown);
    expect((await inbox.load()).map((notice) => notice.notificationValue)).toEqual(['unseen']);
  });
});
