import sqlite3InitModule, { type Database } from '@sqlite.org/sqlite-wasm';
import { type OpenDatabase, type SqlStatement, runBatch } from './run-batch';

interface Opening { id: number; open: string; wasm: string }
interface Running { id: number; statements: SqlStatement[] }

let database: Database | undefined;

/** On the browser's private file system; in memory where that is missing or held by another tab. */
async function open(name: string, wasm: string): Promise<boolean> {
  database?.close();
  const sqlite3 = await (sqlite3InitModule as (options: object) => ReturnType<typeof sqlite3InitModule>)({
    locateFile: () => wasm,
    print: () => undefined,
    printErr: () => undefined,
  });
  // After a reload the page before may hold the files for a moment longer.
  for (let tries = 0; tries < 4; tries++) {
    try {
      const pool = await sqlite3.installOpfsSAHPoolVfs(
        { name: 'tovira', initialCapacity: 4, forceReinitIfPreviouslyFailed: true });
      database = new pool.OpfsSAHPoolDb(`/${name}`);
      return true;
    } catch {
      await new Promise((resolve) => setTimeout(resolve, 100));
    }
  }
  database = new sqlite3.oo1.DB(':memory:');
  return false;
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
