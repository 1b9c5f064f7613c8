/*
 * Runs OfflineQueue on an in-memory database made with the real table script, with the backend and
 * the toasts replaced. Tests queue requests with `keep` and documents with `keepDocument`, then
 * start a run and compare what was posted (`sent`), what still lies in the table (`waiting`) and
 * what the citizen was told (`told`). Each post, also one for a document, takes the next entry of
 * `answers`, so their order must follow the order of the calls.
 */
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';
import { DB_VERSION, NETWORK } from '../../../config/common/common.config';
import { CREATETABLEDBSCRIPT } from '../../../config/db/tables';
import { LogUtil } from '../../../common/util/log-util';
import { LoginResponse } from '../../../model/login/login-response';
import { SqlDatabase, Sqlite } from '../../../platform/sqlite/sqlite';
import { MemoryDatabase, openInMemory } from '../../../testing/memory-database';
import { LoginService } from '../../login/login.service';
import { SqlStorage } from '../db/sql-storage';
import { Backend, Reply } from '../http/backend';
import { OfflineQueue } from './offline-queue';
import { Toasts } from './toasts';

describe('requests that wait for the network', () => {
  let database: MemoryDatabase;
  let queue: OfflineQueue;
  let answers: (Reply | undefined)[];
  const sent: Reply[] = [];
  const told: string[] = [];

  beforeEach(async () => {
    vi.spyOn(LogUtil, 'log').mockReturnValue();
    NETWORK.isNetworkAvailable = true;
    // `sent` and `told` are shared by the tests and captured by the fakes, so they are emptied in
    // place and not replaced.
    [sent.length, told.length, answers] = [0, 0, []];
    database = await openInMemory();
    database.run(CREATETABLEDBSCRIPT);
    database.run(["INSERT INTO CMN_LOOKUP_MST (LOOKUP_ID) VALUES (1)",
      `INSERT INTO SYSTEMCONFIG VALUES ('1', '${DB_VERSION}', null, null, 0)`]);
    const runner = { lasting: true, run: async (statements: never) => database.batch(statements) };
    TestBed.configureTestingModule({
      providers: [
        { provide: Sqlite, useValue: { openDatabase: async () => new SqlDatabase(runner) } },
        { provide: Toasts, useValue: { show: async (text: string) => told.push(text) } },
        { provide: Backend, useValue: { post: (_: string, body: Reply) => {
          // A copy, so that later changes to the request don't alter what was recorded. With
          // `answers` used up, the reply is undefined.
          sent.push({ ...body });
          return of(answers.shift());
        } } },
      ],
    });
    TestBed.inject(LoginService).setUserDetails(Object.assign(new LoginResponse(), { userId: 'u1' }));
    await TestBed.inject(SqlStorage).createDB();
    queue = TestBed.inject(OfflineQueue);
    // The prefix shows in `sent` whether a document's content went through this step.
    queue.compress = async (text) => `small ${text}`;
  });

  // `withDocuments` sets the checklist flag, without which the queue doesn't look for documents at
  // all.
  const keep = (name: string, remark: string, withDocuments = false, userId = 'u1') =>
    queue.addtoOfflineServiceCall({ userId, remark }, name, 'P', 'bean.number', false, false, withDocuments);
  // The last argument marks a document: `fileContent` is dropped before storing, and the content
  // comes back from its own column when it is sent.
  const keepDocument = (name: string, content: string) => queue.addtoOfflineServiceCall(
    { userId: 'u1', serviceName: 'SAVE_MOBILE_CHECKLIST', fileContent: 'x', attachmentBase64: content }, name,
    undefined, undefined, true);
  const waiting = () => database.rows('SELECT APP_JSON FROM OFFLINE_APPLICATION_EXEC')
    .map((row) => JSON.parse(String(row['APP_JSON']))['remark']);
  const saved = { Result: '1', bean: { number: 5 } };

  it('are sent in their order, up to the first that is refused', async () => {
    await keep('Complaint', 'a');
    await keep('Complaint', 'b');
    await keep('Complaint', 'c');
    await keep('Complaint', 'of somebody else', false, 'u2');
    // 'a' is saved as number 5 and 'b' is refused, so 'c' is not even tried. The request of u2
    // isn't part of this citizen's run.
    answers = [saved, { Result: '0', errorMsg: 'closed' }];
    await queue.checkForOfflineService();
    expect(sent.map((body) => body['remark'])).toEqual(['a', 'b']);
    expect(waiting()).toEqual(['b', 'c', 'of somebody else']);
    expect(told.pop()).toMatch(/^Complaint : .*\b5\b/);
    expect(database.rows('SELECT NOTIFICATION_TITLE FROM NOTIFICATION_MST')).toEqual([{ NOTIFICATION_TITLE: 'Complaint' }]);
  });

  it('are done when the server has saved them, whatever else it says', async () => {
    await keep('Complaint', 'a');
    // The reply has no `bean.number`. The second run shows that the request is not sent twice for
    // want of a number.
    answers = [{ Result: '1' }];
    await queue.checkForOfflineService();
    await queue.checkForOfflineService();
    expect(sent).toHaveLength(1);
    expect(waiting()).toEqual([]);
  });

  it('never go out in the name of the next citizen', async () => {
    await keepDocument('Licence', 'a1');
    await keep('Licence', 'a', true);
    // There are good answers for both the document and the request, so an empty `sent` can only
    // come from the change of citizen.
    answers = [{ Result: '1', checkListId: 'A' }, saved];
    queue.compress = async (text) => {
      // Another citizen logs in while the document is made ready.
      TestBed.inject(LoginService).setUserDetails(Object.assign(new LoginResponse(), { userId: 'u2' }));
      return text;
    };
    await queue.checkForOfflineService();
    expect([sent, waiting()]).toEqual([[], ['a']]);
  });

  it('take their own documents along, also when two have one name', async () => {
    await keepDocument('Licence', 'a1');
    await keepDocument('Licence', 'a2');
    await keep('Licence', 'a', true);
    await keepDocument('Licence', 'b1');
    await keep('Licence', 'b', true);
    const stored = (checkListId: string) => ({ Result: '1', checkListId });
    // In turn: a1 is stored as 'A'; a2 gets no reply and is sent once more, both times with 'A';
    // the request 'a' is saved; b1 fails twice, so 'b' is never sent and stays.
    answers = [stored('A'), undefined, stored('A'), saved, undefined, undefined];
    await queue.checkForOfflineService();
    expect(sent.map((body) => [body['fileContent'] ?? body['remark'], body['existingCheckListId'] ?? body['checklistId']]))
      .toEqual([['small a1', undefined], ['small a2', 'A'], ['small a2', 'A'], ['a', 'A'],
        ['small b1', undefined], ['small b1', undefined]]);
    expect(waiting()).toEqual(['b']);
    expect(database.rows('SELECT ATTACH_BASE64 FROM APP_ATTACH_MST')).toEqual([{ ATTACH_BASE64: 'b1' }]);
  });
});
