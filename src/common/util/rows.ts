import { isFilled } from './values';

type Row = Record<string, unknown>;

/** All entries of a reply's list: a missing one has none, and a list of one entry may come as that entry itself. */
export function listOf<T = Row>(value: unknown): T[] {
  if (Array.isArray(value)) {
    return value;
  }
  if (typeof value !== 'object' || value === null) {
    return isFilled(value) ? [value as T] : [];
  }
  // A list that was copied into a record has its positions for names.
  const isCopy = Object.keys(value).every((name) => /^\d+$/.test(name));
  return (isCopy ? Object.values(value) : [value]) as T[];
}

/** The first of them, where only one counts. */
export function firstOf<T = Row>(value: unknown): T | undefined {
  return listOf<T>(value)[0];
}

/** The rows of a reply's list that hold something: it may have holes. */
export function heldRows<T = Row>(value: unknown): T[] {
  return listOf<T | null>(value).filter((row): row is T => typeof row === 'object' && Object.keys(row ?? {}).length > 0);
}

/** Whether anything was entered; values that a look-up fills don't count. */
export function isBlankRow(row: Row, entered: string[]): boolean {
  return entered.every((key) => !String(row[key] ?? '').trim());
}
