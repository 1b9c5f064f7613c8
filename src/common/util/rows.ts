type Row = Record<string, unknown>;

/** A list of a reply: one that is missing, or is no list, is empty. */
export function listOf<T = Row>(value: unknown): T[] {
  return Array.isArray(value) ? value : [];
}

/** The rows of a reply's list that hold something: it may have holes. */
export function heldRows<T = Row>(value: unknown): T[] {
  return listOf<T | null>(value).filter((row): row is T => Object.keys(row ?? {}).length > 0);
}

/** Whether anything was entered; values that a look-up fills don't count. */
export function isBlankRow(row: Row, entered: string[]): boolean {
  return entered.every((key) => !String(row[key] ?? '').trim());
}
