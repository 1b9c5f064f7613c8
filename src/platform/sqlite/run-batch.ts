export type SqlValue = string | number | null;
export type SqlRow = Record<string, SqlValue>;

export interface SqlStatement {
  sql: string;
  args?: SqlValue[];
}

export interface BatchError {
  message: string;
  /** SQLite's own number for what went wrong. */
  code?: number;
  statement: number;
}

export interface BatchResult {
  rows?: SqlRow[][];
  /** What went wrong, and in which statement; nothing of the batch remains then. */
  error?: BatchError;
}

/** The little that is needed of an open database of the SQLite package. */
export interface OpenDatabase {
  exec(options: { sql: string; bind?: SqlValue[]; rowMode: 'object'; resultRows: SqlRow[] }): unknown;
  exec(sql: string): unknown;
}

/** Runs all statements in one transaction, or none of them. */
export function runBatch(database: OpenDatabase, statements: SqlStatement[]): BatchResult {
  let at = 0;
  database.exec('BEGIN');
  try {
    const rows = statements.map(({ sql, args }, i) => {
      at = i;
      const resultRows: SqlRow[] = [];
      database.exec({ sql, bind: args?.length ? args : undefined, rowMode: 'object', resultRows });
      return resultRows;
    });
    database.exec('COMMIT');
    return { rows };
  } catch (error) {
    try {
      database.exec('ROLLBACK');
    } catch {
      // After a grave failure, a full disk say, SQLite has done that itself. What counts is the first error.
    }
    return { error: batchError(error, at) };
  }
}

export function batchError(error: unknown, statement = 0): BatchError {
  const code = (error as { resultCode?: number } | null)?.resultCode;
  const message = error instanceof Error ? error.message : String(error);
  return { message, statement, ...(code !== undefined && { code: code & 0xff }) };
}
