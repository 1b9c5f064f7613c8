import sqlite3InitModule, { type Database } from '@sqlite.org/sqlite-wasm';
import { type OpenDatabase, type SqlStatement, batchError, runBatch } from './run-batch';

/** Without a name, only the engine is started. */
interface Opening { id: number; wasm: Blob; open?: string; how?: 'kept' | 'anew' | 'memory' }
interface Running { id: number; statements: SqlStatement[] }

type Sqlite3 = Awaited<ReturnType<typeof sqlite3InitModule>>;
type Pool = Awaited<ReturnType<Sqlite3['installOpfsSAHPoolVfs']>>;

let sqlite3: Sqlite3 | undefined;
let pool: Pool | undefined;
let database: Database | undefined;
let inMemory = false;

/** Left alone, the package would fetch the engine itself, and wait for it without a limit. */
async function start(wasm: Blob): Promise<Sqlite3> {
  if (!sqlite3) {
    const engine = await WebAssembly.compile(await wasm.arrayBuffer());
    sqlite3 = await (sqlite3InitModule as (options: object) => Promise<Sqlite3>)({
      instantiateWasm: (imports: WebAssembly.Imports, started: (instance: WebAssembly.Instance) => void) =>
        void WebAssembly.instantiate(engine, imports).then(started),
      print: () => undefined,
      printErr: () => undefined,
    });
  }
  return sqlite3;
}

/**
 * On the browser's private file system; in memory where that is missing, full or held by another tab. What is in memory
 * stays there until the page goes.
 */
async function open({ open: name, how, wasm }: Opening): Promise<boolean> {
  const sqlite = await start(wasm);
  if (!name || (how === 'kept' && database && inMemory)) {
    return false;
  }
  database?.close();
  database = undefined;
  pool ??= await filesOf(sqlite);
  inMemory = !pool || how === 'memory';
  if (how === 'anew') {
    pool?.unlink(`/${name}`);
  }
  database = !pool || inMemory ? new sqlite.oo1.DB(':memory:') : new pool.OpfsSAHPoolDb(`/${name}`);
  // Filling the database is a write for each page. Files that exist keep the size they have.
  database.exec('PRAGMA page_size = 32768');
  return !inMemory;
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
      const answer = 'wasm' in data ? { lasting: await open(data) }
        : runBatch(database as unknown as OpenDatabase, data.statements);
      postMessage({ id: data.id, ...answer });
    } catch (error) {
      postMessage({ id: data.id, error: batchError(error) });
    }
  });
});
