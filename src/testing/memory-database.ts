import sqlite3InitModule from '@sqlite.org/sqlite-wasm';
import { DB_VERSION } from '../config/common/common.config';
import { DBSCRIPT } from '../config/db/dbscript';
import { CREATETABLEDBSCRIPT } from '../config/db/tables';
import { BatchResult, OpenDatabase, SqlRow, SqlStatement, runBatch } from '../platform/sqlite/run-batch';
import { SqlDatabase } from '../platform/sqlite/sqlite';

/** The real SQLite, in memory: what the tests run against. */
export interface MemoryDatabase {
  run(script: string[]): void;
  rows(sql: string): SqlRow[];
  batch(statements: SqlStatement[]): BatchResult;
  /** The whole of it, to open copies from. */
  content(): Uint8Array;
  close(): void;
}

let sqlite3: ReturnType<typeof sqlite3InitModule> | undefined;
let filled: Promise<Uint8Array> | undefined;

/** Opens an empty database, or a copy of one. */
export async function openInMemory(content?: Uint8Array): Promise<MemoryDatabase> {
  const { oo1, capi, wasm } = await (sqlite3 ??= sqlite3InitModule());
  const opened = new oo1.DB(':memory:');
  if (content) {
    const { length } = content;
    opened.checkRc(capi.sqlite3_deserialize(opened, 'main', wasm.allocFromTypedArray(content), length, length,
      capi.SQLITE_DESERIALIZE_FREEONCLOSE | capi.SQLITE_DESERIALIZE_RESIZEABLE));
  }
  const database = opened as unknown as OpenDatabase;
  const batch = (statements: SqlStatement[]) => runBatch(database, statements);
  const rows = (...scripts: string[]) => {
    const result = batch(scripts.map((sql) => ({ sql })));
    if (result.error) {
      throw new Error(`${result.error.message}: ${scripts[result.error.statement]}`);
    }
    return result.rows!;
  };
  return {
    batch, run: (script) => void rows(...script), rows: (sql) => rows(sql)[0],
    content: () => capi.sqlite3_js_db_export(opened), close: () => opened.close(),
  };
}

/** What the app has filled and brought to its version. Filling takes longer than most tests, so it is done once. */
export function filledDatabase(): Promise<Uint8Array> {
  return filled ??= openInMemory().then((database) => {
    database.run([...CREATETABLEDBSCRIPT, ...DBSCRIPT(), `UPDATE SYSTEMCONFIG SET DB_VERSION = ${DB_VERSION}`]);
    return database.content();
  });
}

/** Stands in for the worker: `{ provide: Sqlite, useClass: MemorySqlite }`. An earlier start has filled it. */
export class MemorySqlite {
  private static readonly opened: MemoryDatabase[] = [];

  /** Who opens hundreds of forms in one test runs out of memory otherwise. */
  static closeAll(): void {
    MemorySqlite.opened.splice(0).forEach((database) => database.close());
  }

  async openDatabase(): Promise<SqlDatabase> {
    const database = await openInMemory(await filledDatabase());
    MemorySqlite.opened.push(database);
    return new SqlDatabase({ lasting: true, run: async (statements) => database.batch(statements) });
  }
}
