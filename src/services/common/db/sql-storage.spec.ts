/*
 * Runs `SqlStorage` against a real SQLite database in memory, with the opening of files and the
 * portal replaced. A test prepares `database`, logs in through `createDB` and `ready`, and then
 * looks at the rows, at how the database was opened and at what was posted. The replaced
 * `openDatabase` may put a new database in place of the old one, so tests that care about the old
 * one keep their own reference. Error reports go through the same replaced portal as the question
 * for changes, and both end up in `posted`.
 */
import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';
import { LogUtil } from '../../../common/util/log-util';
import { DB_VERSION } from '../../../config/common/common.config';
import { TABLES } from '../../../config/db/tables';
import { BatchRunner, Opening, SqlDatabase, Sqlite } from '../../../platform/sqlite/sqlite';
import { MemoryDatabase, filledDatabase, openInMemory } from '../../../testing/memory-database';
import { Backend, Reply } from '../http/backend';
import { SqlStorage } from './sql-storage';

describe('the local database', () => {
  let database: MemoryDatabase;
  let opened: Opening[];
  let runner: BatchRunner;
  let reply: Reply;
  let posted: Reply[];

  beforeEach(async () => {
    vi.spyOn(LogUtil, 'log').mockReturnValue();
    vi.spyOn(LogUtil, 'error').mockReturnValue();
    [posted, opened] = [[], []];
    database = await openInMemory();
    // `database` is looked up at each call, so a test can exchange it between two logins and the
    // same runner works on the new one.
    runner = { lasting: true, run: async (statements) => database.batch(statements) };
    TestBed.configureTestingModule({
      providers: [
        { provide: Sqlite, useValue: { openDatabase: async (_: string, how: Opening) => {
          // 'kept' goes on with the present database. Any other way starts an empty one, which
          // counts as lasting for 'anew' but not for memory.
          opened.push(how);
          if (how !== 'kept') {
            database = await openInMemory();
            runner = { ...runner, lasting: how === 'anew' };
          }
          return new SqlDatabase(runner);
        } } },
        { provide: Backend, useValue: { post: (_: string, body: Reply) => {
          posted.push(body);
          return of(reply);
        } } },
      ],
    });
  });

  // The first column of the first row, or undefined when there is no row.
  const value = (sql: string) => Object.values(database.rows(sql)[0] ?? {})[0];
  const version = () => value('SELECT DB_VERSION FROM SYSTEMCONFIG');
  // Bodies without an error, such as the question for changes, give undefined here; tests that ask
  // for changes must allow for that.
  const reports = () => posted.map((body) => body['errorMsg']);

  // Both steps are needed: `createDB` starts the work, and `ready` tells whether the database can
  // be used.
  async function login(storage: SqlStorage): Promise<boolean> {
    await storage.createDB();
    return storage.ready();
  }

  it('is filled at the first login, rebuilt at the second and left alone at the third', async () => {
    const storage = TestBed.inject(SqlStorage);
    expect(await login(storage)).toBe(true);
    // After the first filling the stored version is 0, and that is why the second login rebuilds.
    expect(version()).toBe('0');
    const lists = value('SELECT count(*) FROM CMN_LOOKUP_MST');
    const modules = value('SELECT count(*) FROM DYN_MODULE_MST');
    expect(lists).toBeGreaterThan(1000);

    // The notice and the request must outlive the rebuild. The deleted modules show that it took
    // place, as only a new filling brings them back.
    database.run([
      "INSERT INTO NOTIFICATION_MST VALUES (1, 'A1', 'approved', 1)",
      "INSERT INTO OFFLINE_APPLICATION_EXEC VALUES (7, 'Complaint', '{}', 0, 0, null, null, 'u', 'today')",
      'DELETE FROM DYN_MODULE_MST',
    ]);
    expect(await login(storage)).toBe(true);
    expect(version()).toBe(String(DB_VERSION));
    expect(value('SELECT count(*) FROM CMN_LOOKUP_MST')).toBe(lists);
    expect(value('SELECT count(*) FROM DYN_MODULE_MST')).toBe(modules);
    expect(value('SELECT NOTIFICATION_VALUE FROM NOTIFICATION_MST')).toBe('approved');
    expect(value('SELECT APP_NAME FROM OFFLINE_APPLICATION_EXEC')).toBe('Complaint');

    // The same deletion again, now with the current version stored: the modules stay away, so
    // nothing was rebuilt.
    database.run(['DELETE FROM DYN_MODULE_MST']);
    expect(await login(storage)).toBe(true);
    expect(value('SELECT count(*) FROM DYN_MODULE_MST')).toBe(0);

    // Another build of the app brought other rows.
    database.run(['PRAGMA user_version = 5']);
    // DB_VERSION has not changed since the last login, so the other `user_version` alone must
    // cause this filling.
    expect(await login(storage)).toBe(true);
    expect(value('SELECT count(*) FROM DYN_MODULE_MST')).toBe(modules);
    expect(value('SELECT NOTIFICATION_VALUE FROM NOTIFICATION_MST')).toBe('approved');
    expect(posted).toEqual([]);
  });

  it('is filled once, also when the next login comes before its rows have arrived', async () => {
    const storage = TestBed.inject(SqlStorage);
    // `ready` is left out here, so the second `createDB` starts while the first may still be
    // filling. The current version at the end shows that the second login did its rebuild as well.
    await storage.createDB();
    expect([await login(storage), storage.lasting, version()]).toEqual([true, true, String(DB_VERSION)]);
    expect(posted).toEqual([]);
  });

  it('is whole again after the next login, whichever part of its file was damaged', async () => {
    const storage = TestBed.inject(SqlStorage);
    const whole = await filledDatabase();
    const counts = () => Object.keys(TABLES).map((table) => [table, value(`SELECT count(*) FROM ${table}`)]);
    // The counts are taken from an undamaged copy first, as the measure for each damaged one.
    database = await openInMemory(whole);
    const expected = counts();
    for (let part = 0; part < 8; part++) {
      // The starts are spread evenly: with 800,000 bytes they would be 0, 100,000 and so on up to
      // 700,000. The first part hits the header of the file. `slice` copies, so damage from one
      // round does not reach the next.
      const from = Math.floor(whole.length / 8) * part;
      database = await openInMemory(whole.slice().fill(7, from, from + 10_000));
      expect(await login(storage)).toBe(true);
      // The part stands on both sides so that a failure names the place of the damage.
      expect([part, counts()]).toEqual([part, expected]);
    }
  });

  it.each([[`${DB_VERSION}0`, false], [` ${DB_VERSION} `, false], [`${DB_VERSION}1`, true], ['', true], [null, true], ['new', true]])(
    'with the stored version %j it is rebuilt: %s', async (stored, rebuilt) => {
      database = await openInMemory(await filledDatabase());
      const storage = TestBed.inject(SqlStorage);
      await login(storage);
      // APP_VERSION serves as a marker: a rebuild writes '1' over it, otherwise 'kept' remains. A
      // missing version has to be written as a bare null, since quotes would make it a text.
      database.run([`UPDATE SYSTEMCONFIG SET APP_VERSION = 'kept', DB_VERSION = ${stored === null ? 'null' : `'${stored}'`}`]);
      await login(storage);
      expect(value('SELECT APP_VERSION FROM SYSTEMCONFIG')).toBe(rebuilt ? '1' : 'kept');
    });

  it('is made anew when it can\'t be read, with the notices and requests that can', async () => {
    const storage = TestBed.inject(SqlStorage);
    await login(storage);
    // One table is missing and SYSTEMCONFIG has lost its columns, so the version can't be read.
    // Notices and requests are still whole and have to be carried over.
    database.run([
      "INSERT INTO NOTIFICATION_MST VALUES (5, 'A1', 'It''s approved', 1)",
      "INSERT INTO OFFLINE_APPLICATION_EXEC VALUES (7, 'Complaint', '{}', 0, 0, null, null, 'u', 'today')",
      'DROP TABLE APP_ATTACH_MST', 'DROP TABLE SYSTEMCONFIG', 'CREATE TABLE SYSTEMCONFIG (SCRAP)',
    ]);
    expect(await login(storage)).toBe(true);
    // The first login opens once. The second opens the kept database, fails on it and opens
    // another anew.
    expect([opened, storage.lasting]).toEqual([['kept', 'kept', 'anew'], true]);
    expect(value('SELECT count(*) FROM CMN_LOOKUP_MST')).toBeGreaterThan(1000);
    // Joining id and text checks both at once: the number is kept, and the apostrophe survives the
    // copying.
    expect(value("SELECT NOTIFICATION_ID || NOTIFICATION_VALUE FROM NOTIFICATION_MST")).toBe("5It's approved");
    expect(value('SELECT OFFLINE_SERVICE_ID FROM OFFLINE_APPLICATION_EXEC')).toBe(7);
  });

  it('stays in memory where the phone has no room, and reports that as the reason', async () => {
    const storage = TestBed.inject(SqlStorage);
    // Falling back to memory replaces `database`, so the limited one is held here to be examined
    // afterwards.
    const files = database;
    // SQLite refuses to grow beyond this many pages and reports the database as full, just as on a
    // phone without room.
    files.run(['PRAGMA max_page_count = 60']);
    expect(await login(storage)).toBe(true);
    expect([opened, storage.lasting, storage.DBINITIALIZED]).toEqual([['kept', 'memory'], false, true]);
    expect(reports()[0]).toContain('full');
    // The filling that failed must leave no part of its rows behind.
    expect(files.rows('SELECT * FROM CMN_LOOKUP_MST')).toEqual([]);
  });

  it('is rebuilt as a whole or not at all', async () => {
    const storage = TestBed.inject(SqlStorage);
    await login(storage);
    const files = database;
    const modules = () => files.rows('SELECT * FROM DYN_MODULE_MST');
    const before = modules();
    const { run } = runner;
    // The connection to the database breaks off right after the lists were dropped.
    runner.run = async (statements) => {
      // Batches without a DROP run unchanged. In the rebuild, as many statements as there are
      // drops are let through from the start, followed by one that is no SQL, so the batch fails
      // after its first part.
      const drops = statements.filter(({ sql }) => sql.startsWith('DROP')).length;
      return drops ? run([...statements.slice(0, drops), { sql: 'broken off' }]) : run(statements);
    };
    await login(storage);
    // Version 0 is what the first login left, so the failed rebuild has been taken back whole.
    expect(files.rows('SELECT DB_VERSION FROM SYSTEMCONFIG')).toEqual([{ DB_VERSION: '0' }]);
    // Guards the next comparison, which two empty lists would also pass.
    expect(before.length).toBeGreaterThan(0);
    expect(modules()).toEqual(before);
  });

  it('says that it could not be opened', async () => {
    TestBed.overrideProvider(Sqlite, { useValue: { openDatabase: async () => undefined } });
    const storage = TestBed.inject(SqlStorage);
    // `createDB` answers with the text 'false', which is truthy, while `ready` gives a real
    // boolean.
    expect(await storage.createDB()).toBe('false');
    expect(await storage.ready()).toBe(false);
    expect(reports()).toEqual([expect.stringContaining(' --> Whilte creating database')]);
  });

  describe('changed by the portal', () => {
    let storage: SqlStorage;
    const change = (queryType: string, order: string | number, fields: object) => ({ queryType, order, ...fields });

    beforeEach(async () => {
      // Starts from a filled database, which spares each test the filling.
      database = await openInMemory(await filledDatabase());
      storage = TestBed.inject(SqlStorage);
      await login(storage);
    });

    it('runs the changes by their numbers, takes any text and records the version', async () => {
      // Each renaming finds its row by the name that the one before it gave, so a wrong order
      // would leave the row with an earlier name.
      const named = (order: string, from: string, to: string) => change('1', order,
        { tableName: 'CMN_ULB_MST', perameters: { ULB_NAME: to }, whereperameters: { ULB_NAME: from, LANG_ID: '1' } });
      // By number they run 2, 9, 10, 11, 12: 'Town' is inserted, becomes "Town's end" and then the
      // text with the DROP. Compared as texts, '10' would come before '2' and find no row. Table
      // LATER must exist before change 12 reads its column.
      reply = { Result: '1', DB_VERSION: String(DB_VERSION + 1), updatedDBEntries: [
        named('10', "Town's end", "'; DROP TABLE CMN_ULB_MST; --"),
        change('0', '2', { tableName: 'CMN_ULB_MST', perameters: { ULB_CODE: 900, ULB_NAME: 'Town', LANG_ID: 1 } }),
        named('9', 'Town', "Town's end"),
        change('-1', '11', { DQ: 'CREATE TABLE LATER (A)' }),
        change('0', '12', { tableName: 'LATER', perameters: { A: 'x' } }),
      ] };
      await storage.checkForDBUpdate();
      expect(reports().filter(Boolean)).toEqual([]);
      // The apostrophe is doubled in the statement, so the DROP is stored as a name and not run.
      expect(value('SELECT ULB_NAME FROM CMN_ULB_MST WHERE ULB_CODE = 900')).toBe("'; DROP TABLE CMN_ULB_MST; --");
      expect(value('SELECT A FROM LATER')).toBe('x');
      expect(version()).toBe(String(DB_VERSION + 1));
    });

    // The first two fail the pattern for names. TRUE passes it, but the reading of
    // `SEARCH_MST.TRUE` finds no such column. Without a condition the statement ends after WHERE,
    // which is a syntax error.
    it.each([
      ['a table that is none', { tableName: 'CMN_ULB_MST;DELETE FROM SEARCH_MST', whereperameters: { LANG_ID: 1 } }],
      ['a column that is none', { tableName: 'SEARCH_MST', whereperameters: { '1=1 OR LANG_ID': 1 } }],
      ['a word that is always true', { tableName: 'SEARCH_MST', whereperameters: { TRUE: 1 } }],
      ['no condition', { tableName: 'SEARCH_MST' }],
    ])('refuses %s, and everything that came with it', async (_, fields) => {
      const count = value('SELECT count(*) FROM SEARCH_MST');
      // The first change is valid by itself; its rows must still be there afterwards, which shows
      // that the whole batch was taken back.
      reply = { Result: '1', DB_VERSION: String(DB_VERSION + 1), updatedDBEntries: [
        change('2', 1, { tableName: 'CMN_ULB_MST', whereperameters: { LANG_ID: 1 } }), change('2', 2, fields),
      ] };
      await storage.checkForDBUpdate();
      expect(reports().some((text) => text?.startsWith('error >> '))).toBe(true);
      expect(value('SELECT count(*) FROM SEARCH_MST')).toBe(count);
      expect(value('SELECT count(*) FROM CMN_ULB_MST WHERE LANG_ID = 1')).toBeGreaterThan(0);
      // The version stays too.
      expect(version()).toBe(String(DB_VERSION));
    });
  });
});
