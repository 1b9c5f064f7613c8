import { Reply } from '../http/backend';
import { isAccepted } from '../services/reply';

/** One change to the local database, as the portal sends it. */
export interface DbChange {
  /** "-1" a whole statement, "0" insert, "1" update, "2" delete, "3" drop a table. */
  queryType: string | number;
  tableName?: string;
  perameters?: Record<string, unknown> | null;
  whereperameters?: Record<string, unknown> | null;
  order?: string | number;
  DQ?: string;
}

export interface DbUpdateReply {
  Result: string;
  errorMsg?: string;
  DBList: DbChange[];
  DB_VERSION?: string;
}

export interface ColumnTexts {
  columns: string;
  values: string;
  colval: string;
}

/** A success that names no list of changes is none. */
export function mapUpdateReply(reply: Reply): DbUpdateReply {
  if (!isAccepted(reply)) {
    return { Result: '-1', errorMsg: reply['errorMsg'], DBList: [] };
  }
  const changes: DbChange[] | undefined = reply['updatedDBEntries'];
  return changes ? { Result: '1', DBList: changes, DB_VERSION: reply['DB_VERSION'] } : { Result: '', DBList: [] };
}

/** By number where every position is one, else as they are written. */
export function inOrder(changes: DbChange[]): DbChange[] {
  const numbered = changes.every(({ order }) => isNumber(order));
  const position = ({ order }: DbChange) => (numbered ? Number(order) : order ?? '');
  return [...changes].sort((a, b) => (position(a) > position(b) ? 1 : position(a) < position(b) ? -1 : 0));
}

/**
 * The statements of a change. Before the rows of a table are touched, a reading of the named columns makes sure that
 * the table has them at that moment: it fails, and takes the whole batch back, when a name means anything else.
 */
export function statementsOf(change: DbChange): string[] {
  const { perameters, whereperameters } = change;
  const type = String(change.queryType);
  if (type === '-1') {
    return [change.DQ ?? ''];
  }
  if (!['0', '1', '2', '3'].includes(type)) {
    return [];
  }
  const table = nameOf(change.tableName);
  const columns = Object.keys({ ...perameters, ...whereperameters }).map((column) => `${table}.${nameOf(column)}`);
  const check = `SELECT ${columns.join(',') || '*'} FROM ${table} LIMIT 0`;
  const set = columnTexts(perameters);
  const where = columnTexts(whereperameters, true).colval;
  switch (type) {
    case '0': return [check, `INSERT INTO ${table} ${set.columns} values${set.values}`];
    case '1': return [check, `UPDATE ${table} SET ${set.colval} WHERE ${where}`];
    case '2': return [check, `DELETE FROM ${table} WHERE ${where}`];
    default: return [`DROP TABLE IF EXISTS ${table}`];
  }
}

/** Columns with their values, as the parts of a statement. */
export function columnTexts(data?: Record<string, unknown> | null, isCondition = false): ColumnTexts {
  if (!data) {
    return { columns: '', values: '', colval: '' };
  }
  const pairs = Object.entries(data).map(([column, value]) => [nameOf(column), literal(column, value)]);
  return {
    columns: `(${pairs.map(([column]) => column).join(',')})`,
    values: `(${pairs.map(([, value]) => value).join(',')})`,
    colval: pairs.map((pair) => pair.join(' = ')).join(isCondition ? ' AND ' : ','),
  };
}

/** Start values of controls (`VALUE`) are texts, and say "null" where they have none. */
function literal(column: string, value: unknown): string {
  const text = String(value);
  const bare = value === 'null' || value === 'NULL'
    || column !== 'VALUE' && (value === null || typeof value === 'boolean' || isNumber(value));
  return bare ? text : `'${text.replace(/'/g, "''")}'`;
}

function isNumber(value: unknown): boolean {
  return /^\s*[+-]?(\d+\.?\d*|\.\d+)(e[+-]?\d+)?\s*$/i.test(String(value));
}

function nameOf(name: unknown): string {
  if (!/^[a-z_]\w*$/i.test(String(name))) {
    throw new Error(`no name of a table or column: ${name}`);
  }
  return String(name);
}
