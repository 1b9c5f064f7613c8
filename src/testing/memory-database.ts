import sqlite3InitModule from '@sqlite.org/sqlite-wasm';
import { BatchResult, OpenDatabase, SqlRow, SqlStatement, runBatch } from '../platform/sqlite/run-batch';
import { SqlDatabase } from '../platform/sqlite/sqlite';

/** The real SQLite, in memory: what the tests run against. */
export interface MemoryDatabase {
  run(script: string[]): void;
  rows(sql: string): SqlRow[];
  batch(statements: SqlStatement[]): BatchResult;
}

export async function openInMemory(): Promise<MemoryDatabase> {
  const sqlite3 = await sqlite3InitModule();
  const database = new sqlite3.oo1.DB(':memory:') as unknown as OpenDatabase;
  const batch = (statements: SqlStatement[]) => runBatch(database, statements);
  const rows = (...scripts: string[]) => {
    const result = batch(scripts.map((sql) => ({ sql })));
    if (result.error) {
      throw new Error(`${result.error.message}: ${scripts[result.error.statement]}`);
    }
    return result.rows!;
  };
  return { batch, run: (script) => void rows(...script), rows: (sql) => rows(sql)[0] };
}

/** Stands in for the worker: `{ provide: Sqlite, useClass: MemorySqlite }` */
export class MemorySqlite {
  async openDatabase(): Promise<SqlDatabase> {
    const { batch } = await openInMemory();
    return new SqlDatabase({ lasting: true, run: async (statements) => batch(statements) });
  }
}
