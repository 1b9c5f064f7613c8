export type SqlValue = string | number | null;
export type SqlRow = Record<string, SqlValue>;

export interface SqlStatement {
  sql: string;
  args?: SqlValue[];
}

export interface BatchResult {
  rows?: SqlRow[][];
  /** What went wrong, and in which statement; nothing of the batch remains then. */
  error?: { message: string; statement: number };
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
    database.exec('ROLLBACK');
    return { error: { message: error instanceof Error ? error.message : String(error), statement: at } };
  }
}
