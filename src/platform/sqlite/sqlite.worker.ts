import sqlite3InitModule, { type Database } from '@sqlite.org/sqlite-wasm';
import { type OpenDatabase, type SqlStatement, runBatch } from './run-batch';

interface Opening { id: number; open: string; wasm: string }
interface Running { id: number; statements: SqlStatement[] }

type Sqlite3 = Awaited<ReturnType<typeof sqlite3InitModule>>;
type Pool = Awaited<ReturnType<Sqlite3['installOpfsSAHPoolVfs']>>;

let sqlite3: Sqlite3 | undefined;
let pool: Pool | undefined;
let database: Database | undefined;

/** On the browser's private file system; in memory where that is missing or held by another tab. */
async function open(name: string, wasm: string): Promise<boolean> {
  sqlite3 ??= await (sqlite3InitModule as (options: object) => Promise<Sqlite3>)({
    locateFile: () => wasm,
    print: () => undefined,
    printErr: () => undefined,
  });
  pool ??= await filesOf(sqlite3);
  if (pool) {
    database?.close();
    database = new pool.OpfsSAHPoolDb(`/${name}`);
    return true;
  }
  database ??= new sqlite3.oo1.DB(':memory:');
  return false;
}

/** Only one page can hold the files. After a reload the page before may do so for a moment longer. */
async function filesOf(sqlite: Sqlite3): Promise<Pool | undefined> {
  for (let tries = 0; tries < 4; tries++) {
    try {
      return await sqlite.installOpfsSAHPoolVfs({
        name: 'tovira', initialCapacity: 4, verbosity: 0, forceReinitIfPreviouslyFailed: true,
        // The files that can't be had are the database of the other page.
        preserveOnInitFailure: true,
      } as object);
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }
  return undefined;
}

// One message after another: transactions run in the order in which they were begun.
let last = Promise.resolve();
addEventListener('message', ({ data }: MessageEvent<Opening | Running>) => {
  last = last.then(async () => {
    try {
      const answer = 'open' in data ? { lasting: await open(data.open, data.wasm) }
        : runBatch(database as unknown as OpenDatabase, data.statements);
      postMessage({ id: data.id, ...answer });
    } catch (error) {
      const message = error instanceof Error ? error.message : String(error);
      postMessage({ id: data.id, error: { message, statement: 0 } });
    }
  });
});
