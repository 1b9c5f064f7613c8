type Row = Record<string, unknown>;

/** A list of a reply: one that is missing is empty, and a list of one entry may come as that entry itself. */
export function listOf<T = Row>(value: unknown): T[] {
  if (Array.isArray(value) || typeof value !== 'object' || value === null) {
    return Array.isArray(value) ? value : [];
  }
  // A list that was copied into a record has its positions for names.
  const isCopy = Object.keys(value).every((name) => /^\d+$/.test(name));
  return (isCopy ? Object.values(value) : [value]) as T[];
}

/** The rows of a reply's list that hold something: it may have holes. */
export function heldRows<T = Row>(value: unknown): T[] {
  return listOf<T | null>(value).filter((row): row is T => Object.keys(row ?? {}).length > 0);
}

/** Whether anything was entered; values that a look-up fills don't count. */
export function isBlankRow(row: Row, entered: string[]): boolean {
  return entered.every((key) => !String(row[key] ?? '').trim());
}
