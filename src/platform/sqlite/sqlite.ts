import { Injectable } from '@angular/core';
import { fetchFile } from '../http';
import { BatchError, BatchResult, SqlRow, SqlStatement, SqlValue } from './run-batch';

export class SqlError extends Error {
  constructor(message: string, readonly sql: string, readonly code?: number) {
    super(message);
  }
}

/** Runs batches one at a time, in the order in which they arrive. */
export interface BatchRunner {
  run(statements: SqlStatement[]): Promise<BatchResult>;
  /** False when the database is gone with the page: another tab holds the files, or the browser has none. */
  lasting: boolean;
}

interface Issued extends SqlStatement {
  resolve: (rows: SqlRow[]) => void;
  reject: (error: SqlError) => void;
}

/**
 * A transaction takes the statements that are issued right after it was begun, and leaves as a whole. One that fails
 * takes all of them back.
 */
export class SqlTransaction {
  private readonly issued: Issued[] = [];

  constructor(runner: BatchRunner) {
    queueMicrotask(() => void this.leave(runner));
  }

  executeSql(sql: string, args: SqlValue[] = []): Promise<SqlRow[]> {
    return new Promise((resolve, reject) => this.issued.push({ sql, args, resolve, reject }));
  }

  private async leave(runner: BatchRunner): Promise<void> {
    const result = await runner.run(this.issued.map(({ sql, args }) => ({ sql, args })))
      .catch((error: Error): BatchResult => ({ error: { message: error.message, statement: 0 } }));
    if (result.error) {
      const { message, statement, code } = result.error;
      const error = new SqlError(message, this.issued[statement]?.sql ?? '', code);
      this.issued.forEach((one) => one.reject(error));
    } else {
      this.issued.forEach((one, i) => one.resolve(result.rows![i]));
    }
  }
}

/**
 * "kept": the files of earlier runs, or memory where there are none to be had. "anew": without what they hold.
 * "memory": without the files.
 */
export type Opening = 'kept' | 'anew' | 'memory';

export class SqlDatabase {
  constructor(private readonly runner: BatchRunner) {}

  get lasting(): boolean {
    return this.runner.lasting;
  }

  /** Transactions run in the order in which they are begun. */
  transaction(): SqlTransaction {
    return new SqlTransaction(this.runner);
  }
}

/** Opens the databases of the app, in a worker beside the screen. */
@Injectable({ providedIn: 'root' })
export class Sqlite {
  private worker?: Worker;
  /** A worker that takes the place of a broken one opens this first. */
  private opened?: object;
  private readonly waiting = new Map<number, { resolve: (answer: never) => void; reject: (error: Error) => void }>();
  private lastId = 0;
  private engine?: Promise<Blob>;

  /**
   * Fetches the engine, the largest file of the app, and starts it. It touches no database: another page may hold the
   * files, or need them. An engine that does not come is asked for anew the next time.
   */
  prepare(): Promise<Blob> {
    this.worker ??= this.start();
    this.engine ??= this.fetchEngine().catch((error: unknown) => {
      this.engine = undefined;
      throw error;
    });
    return this.engine;
  }

  private async fetchEngine(): Promise<Blob> {
    const wasm = await fetchFile('sqlite/sqlite3.wasm');
    this.ask({ wasm }).catch(() => undefined);
    return wasm;
  }

  async openDatabase(name: string, how: Opening = 'kept'): Promise<SqlDatabase> {
    const wasm = await this.prepare();
    const { lasting, error } = await this.ask<{ lasting: boolean; error?: BatchError }>({ open: name, how, wasm });
    if (error) {
      throw new SqlError(error.message, '', error.code);
    }
    this.opened = { open: name, how: 'kept', wasm };
    return new SqlDatabase({ lasting, run: (statements) => this.ask({ statements }) });
  }

  private ask<T>(question: object): Promise<T> {
    this.worker ??= this.start();
    const id = ++this.lastId;
    return new Promise<T>((resolve, reject) => {
      this.waiting.set(id, { resolve, reject });
      this.worker!.postMessage({ id, ...question });
    });
  }

  private start(): Worker {
    const worker = new Worker(new URL('./sqlite.worker', import.meta.url), { type: 'module' });
    worker.onmessage = ({ data }: MessageEvent<{ id: number }>) => {
      this.waiting.get(data.id)?.resolve(data as never);
      this.waiting.delete(data.id);
    };
    worker.onerror = () => {
      this.waiting.forEach((one) => one.reject(new Error('the database does not answer')));
      this.waiting.clear();
      // It still holds the files.
      worker.terminate();
      this.worker = undefined;
    };
    if (this.opened) {
      worker.postMessage(this.opened);
    }
    return worker;
  }
}
