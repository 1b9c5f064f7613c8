/**
 * Replies have holes: takes the empty rows out of every list of a reply, so that no reader meets one. Lists of plain
 * values keep theirs, because there the position may count.
 */
export function withoutHoles<T>(value: T): T {
  if (Array.isArray(value)) {
    const holdsValues = value.some((one) => one !== null && typeof one !== 'object');
    return (holdsValues ? value : value.filter((row) => !isEmpty(row)).map(withoutHoles)) as T;
  }
  if (value !== null && typeof value === 'object') {
    const record = value as Record<string, unknown>;
    Object.keys(record).forEach((key) => (record[key] = withoutHoles(record[key])));
  }
  return value;
}

/** Nothing stands in it: no row, and no answer. */
export function isEmpty(row: object | null): boolean {
  return row === null || (!Array.isArray(row) && !Object.keys(row).length);
}
