import { Injectable, inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import {
  DB_NAME, DB_ROWS, DB_VERSION, HQR_ULB_CODE, LANG_ID, REQUEST_IDENTIFIER,
} from '../../../config/common/common.config';
import { CREATETABLEDBSCRIPT, DROPTABLEDBSCRIPT, OWN_TABLES } from '../../../config/db/tables';
import { LogUtil } from '../../../common/util/log-util';
import { SqlRow, SqlValue } from '../../../platform/sqlite/run-batch';
import { Opening, SqlDatabase, SqlError, SqlTransaction, Sqlite } from '../../../platform/sqlite/sqlite';
import { LoginService } from '../../login/login.service';
import { Backend } from '../http/backend';
import { InitializeDb } from './initialize-db';
import { inOrder, statementsOf } from './server-changes';

/** Statements that run together or not at all; `args[i]` belongs to `query[i]`. */
export class SqlModel {
  query: string[] = [];
  args: SqlValue[][] = [];
}

export interface SqlResult {
  rows: { length: number; item(i: number): SqlRow };
}

export interface StatementResult {
  tx: SqlTransaction;
  res: SqlResult;
}

/** SQLite's numbers for files that are damaged, are no database, or don't hold the tables that the app asks for. */
const DAMAGED = [1, 11, 26];
const CORRUPT = 11;
/** The database remembers with which rows it was filled: a new app may bring others under the same version. */
const FILLED_WITH = 'PRAGMA user_version';
const STORED_VERSIONS = 'select APP_VERSION, DB_VERSION from SYSTEMCONFIG limit 1';

const fetchRows = () => import('../../../config/db/dbscript');

/** Owns the local database: opens it, fills it, keeps it at the app's version, and runs every statement. */
@Injectable({ providedIn: 'root' })
export class SqlStorage {
  private readonly sqlite = inject(Sqlite);
  private readonly backend = inject(Backend);
  private readonly login = inject(LoginService);
  private readonly versions = inject(InitializeDb);
  private database?: SqlDatabase;
  private initialised: Promise<boolean> = Promise.resolve(false);
  private isEmpty = false;
  /** What fills an empty database, when that was begun ahead. */
  private rows?: Promise<string[]>;

  /** True once the screens may ask; it stays so for the run. */
  DBINITIALIZED = false;

  /** Fetches what the database is made of, for an empty one its rows too. Nothing is opened before it is wanted. */
  async prepare(isEmpty = false): Promise<void> {
    this.isEmpty ||= isEmpty;
    await Promise.all([this.sqlite.prepare(), isEmpty && fetchRows()]);
  }

  /** "true" once the database is open and its initialisation has begun; `ready` tells how that ended. */
  async createDB(): Promise<'true' | 'false'> {
    const opened = this.open('kept').catch(() => this.open('memory'));
    if (this.isEmpty) {
      this.isEmpty = false;
      // A slow phone takes a quarter of a second to make the rows: its worker opens the files meanwhile.
      setTimeout(() => (this.rows = this.seed()).catch(() => undefined));
    }
    try {
      await opened;
    } catch (error) {
      this.initialised = Promise.resolve(false);
      this.test(JSON.stringify(error instanceof Error ? error.stack : error), 'Whilte creating database');
      LogUtil.error('the database could not be opened', error);
      return 'false';
    }
    this.initializeDb();
    return 'true';
  }

  private async open(how: Opening): Promise<void> {
    const database = await this.sqlite.openDatabase(DB_NAME, how);
    if (!database) {
      throw new Error('no database was given');
    }
    this.database = database;
  }

  /** Whether the initialisation that was begun last has left a database to work with. */
  ready(): Promise<boolean> {
    return this.initialised;
  }

  /** False when the data goes with the page: another tab holds the files, or the phone has no room for them. */
  get lasting(): boolean {
    return this.database?.lasting ?? false;
  }

  /** One after another: what an earlier login has begun may still wait for the rows to arrive. */
  initializeDb(): void {
    this.initialised = this.initialised.then(() => this.initialise()).catch((error: unknown) => {
      LogUtil.error('the database could not be prepared', error);
      return this.recover(error);
    });
  }

  /**
   * Files that can't be read are made anew. Where they can't be written, this run does without them. Whatever else went
   * wrong is no fault of theirs: the next login tries again.
   */
  private async recover(error: unknown): Promise<boolean> {
    const code = codeOf(error);
    if (code === undefined) {
      return false;
    }
    const isDamaged = DAMAGED.includes(code);
    const own = isDamaged ? await this.ownRows() : [];
    return (isDamaged && await this.startAnew('anew', own)) || this.startAnew('memory', own);
  }

  private async startAnew(how: Opening, own: SqlModel[]): Promise<boolean> {
    try {
      await this.open(how);
      await this.createTable();
      await this.loadData();
      await Promise.all(own.map((rows) => this.queryAll(rows, 'own rows').catch(() => undefined)));
      return true;
    } catch (error) {
      LogUtil.error(`the database could not be started (${how})`, error);
      return false;
    }
  }

  /** The citizen's notices and waiting requests, as far as they can still be read, as statements that put them back. */
  private async ownRows(): Promise<SqlModel[]> {
    const tables = await Promise.all(OWN_TABLES.map(async (table) => {
      const rows = await this.query(`SELECT * FROM ${table}`).then(({ res }) => this.fetchAll(res), () => []);
      return Object.assign(new SqlModel(), {
        query: rows.map((row) => `INSERT INTO ${table} (${Object.keys(row).join(',')})`
          + ` VALUES (${Object.keys(row).map(() => '?').join(',')})`),
        args: rows.map((row) => Object.values(row)),
      });
    }));
    return tables.filter(({ query }) => query.length);
  }

  // Batches follow each other in the order in which they are begun: only answers are waited for.
  private async initialise(): Promise<boolean> {
    const checked = this.check();
    const created = this.createTable();
    created.catch(() => undefined);
    await checked;
    let count: StatementResult;
    try {
      count = await this.query('select count(LOOKUP_ID) as RECORD_COUNT from CMN_LOOKUP_MST');
    } catch (error) {
      this.test(`${JSON.stringify(error)} Error while Chekcing DB data`,
        'select count(LOOKUP_ID) as RECORD_COUNT from CMN_LOOKUP_MST');
      throw error;
    }
    if (count.res.rows.item(0)['RECORD_COUNT'] === 0) {
      const start = performance.now();
      await this.loadData();
      // Read by `npm run bench`.
      performance.measure('database filled', { start });
      return true;
    }
    return this.checkForDBUpdateFromLocal();
  }

  /** A damaged page would else be noticed only by the form that needs it. */
  private async check(): Promise<void> {
    const { res } = await this.query('PRAGMA quick_check(1)');
    const found = Object.values(res.rows.item(0))[0];
    if (found !== 'ok') {
      throw new SqlError(String(found), 'PRAGMA quick_check(1)', CORRUPT);
    }
  }

  async checkForDBUpdateFromLocal(): Promise<boolean> {
    const [{ res }, rows] = await Promise.all([this.query(STORED_VERSIONS), this.query(FILLED_WITH)]);
    const stored = res.rows.length ? res.rows.item(0)['DB_VERSION'] : null;
    LogUtil.log(`database version: stored ${stored}, ours ${DB_VERSION}`);
    if (isVersion(stored, DB_VERSION) && rows.res.rows.item(0)['user_version'] === DB_ROWS) {
      this.DBINITIALIZED = true;
      LogUtil.log('Database update not required');
      return true;
    }
    // All of it or nothing: a rebuild that fails leaves the version as it was, and is tried again.
    await this.runScript([
      ...DROPTABLEDBSCRIPT, ...CREATETABLEDBSCRIPT, ...await this.seed(),
      `UPDATE systemconfig SET DB_VERSION = ${DB_VERSION}`,
    ], 'loadData');
    LogUtil.log('Database updated');
    return true;
  }

  createTable(): Promise<unknown> {
    return this.runScript(CREATETABLEDBSCRIPT, 'createTable');
  }

  async loadData(): Promise<unknown> {
    const rows = this.rows ?? this.seed();
    this.rows = undefined;
    return this.runScript(await rows, 'loadData');
  }

  dropTable(): Promise<unknown> {
    return this.runScript(DROPTABLEDBSCRIPT, 'dropTable');
  }

  /** Asks the portal for changes to the lists and forms and applies them: all of them or none. */
  async checkForDBUpdate(): Promise<void> {
    this.DBINITIALIZED = true;
    let stored: SqlRow | undefined;
    try {
      stored = this.fetchAll((await this.query(STORED_VERSIONS)).res)[0];
    } catch (error) {
      this.test(`Error in update db > ${asText(error)}`, '');
      return;
    }
    if (!stored) {
      this.test('Error in fatching app and db version from db!!', '');
      return;
    }
    await this.applyServerChanges(String(stored['APP_VERSION']), String(stored['DB_VERSION']));
  }

  /** The same for a database of which nothing is known. */
  testcheckForDBUpdate(): Promise<void> {
    return this.applyServerChanges('1', '0');
  }

  private async applyServerChanges(appVersion: string, DBVersion: string): Promise<void> {
    LogUtil.log(`app version ${appVersion}, database version ${DBVersion}`);
    const reply = await firstValueFrom(this.versions.checkForDBUpdate({
      ulbCode: HQR_ULB_CODE,
      serviceName: 'checkForMobAppDBUpdate',
      requestIdentifire: REQUEST_IDENTIFIER,
      userId: this.login.getUserDetails().userId,
      appVersion,
      DBVersion,
    }), { defaultValue: undefined });
    if (reply?.Result !== '1') {
      this.test('Error processing in update request!!', '');
      return;
    }
    if (!reply.DBList.length) {
      return;
    }
    let query: string[] = [];
    const args: SqlValue[][] = [];
    try {
      query = inOrder(reply.DBList).flatMap(statementsOf);
      LogUtil.log(` DBSCRIPT > ${query}`);
      if (reply.DB_VERSION) {
        args[query.length] = [reply.DB_VERSION, appVersion];
        query.push('UPDATE systemconfig SET DB_VERSION=? WHERE APP_VERSION=?');
      }
      await this.queryAll(Object.assign(new SqlModel(), { query, args }), 'updateData');
      LogUtil.log('auto update script inserted...');
    } catch (error) {
      this.test(`error >> ${asText(error)}`, query.join(','));
    }
  }

  private async seed(): Promise<string[]> {
    return [...(await fetchRows()).DBSCRIPT(), `${FILLED_WITH} = ${DB_ROWS}`];
  }

  private runScript(query: string[], source: string): Promise<unknown> {
    return this.queryAll(Object.assign(new SqlModel(), { query }), source);
  }

  /** Runs one statement in a transaction of its own; every failure is reported to the server. */
  async query(sql: string, params: SqlValue[] = []): Promise<StatementResult> {
    const tx = this.begin(sql);
    try {
      const found = await tx.executeSql(sql, params);
      return { tx, res: resultOf(found) };
    } catch (err) {
      this.test(asText(err), sql);
      throw Object.assign(new Error(asText(err)), { tx, err });
    }
  }

  /** Runs all statements in one transaction. Filling the database makes it ready. */
  queryAll(model: SqlModel, source: string, raw?: false): Promise<SqlRow[][]>;
  queryAll(model: SqlModel, source: string, raw: true): Promise<SqlResult[]>;
  async queryAll(model: SqlModel, source: string, raw = false): Promise<SqlRow[][] | SqlResult[]> {
    const tx = this.begin(source);
    try {
      const result = await Promise.all(model.query.map((sql, i) => tx.executeSql(sql, model.args[i])));
      LogUtil.log('In queryAll after Data Loaded');
      if (source === 'loadData' || source === 'updateData') {
        this.DBINITIALIZED = true;
      }
      return raw ? result.map(resultOf) : result;
    } catch (error) {
      this.test(asText(error), error instanceof SqlError ? error.sql : '');
      this.test(asText(error), '');
      throw error;
    }
  }

  /** Adds a statement to a transaction that was just begun. */
  queryTx(tx: SqlTransaction, sql: string, bindings?: SqlValue[], raw?: false): Promise<SqlRow[]>;
  queryTx(tx: SqlTransaction, sql: string, bindings: SqlValue[], raw: true): Promise<SqlResult>;
  async queryTx(
    tx: SqlTransaction, sql: string, bindings: SqlValue[] = [], raw = false,
  ): Promise<SqlRow[] | SqlResult> {
    try {
      const found = await tx.executeSql(sql, bindings);
      return raw ? resultOf(found) : found;
    } catch (error) {
      this.test(asText(error), sql);
      throw error;
    }
  }

  fetchAll(result: SqlResult): SqlRow[] {
    return resultRows(result);
  }

  printAll(result: StatementResult): void {
    try {
      this.fetchAll(result.res).forEach((row) => LogUtil.log(row));
    } catch (error) {
      this.test(`Error in printAll ${JSON.stringify(error)}`, '');
    }
  }

  /** Reports a failure of the database to the server; nothing depends on whether that arrives. */
  test(message: string, query: string): void {
    LogUtil.log(message);
    const { userId, userName } = this.login.getUserDetails();
    this.backend.post('P', {
      requestIdentifire: REQUEST_IDENTIFIER,
      langId: LANG_ID,
      userId,
      userName,
      errorMsg: `${message} --> ${query}`,
      ulbCode: HQR_ULB_CODE,
      serviceName: 'logErrorMsgMobile',
    }).subscribe();
  }

  private begin(statement: string): SqlTransaction {
    if (!this.database) {
      const err = new Error('the database is not open');
      this.test(asText(err), statement);
      throw Object.assign(new Error(err.message), { err });
    }
    return this.database.transaction();
  }
}

export function resultRows({ rows }: SqlResult): SqlRow[] {
  return Array.from({ length: rows.length }, (_, i) => rows.item(i));
}

function resultOf(found: SqlRow[]): SqlResult {
  return { rows: { length: found.length, item: (i) => found[i] } };
}

function isVersion(stored: SqlValue, version: number): boolean {
  return stored !== null && String(stored).trim() !== '' && Number(stored) === version;
}

/** `query` wraps the error of the database. */
function codeOf(error: unknown): number | undefined {
  const { err = error } = error as { err?: unknown };
  return err instanceof SqlError ? err.code : undefined;
}

function asText(error: unknown): string {
  return JSON.stringify(error instanceof Error ? error.message : error);
}
