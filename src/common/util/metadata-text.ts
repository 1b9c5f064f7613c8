/** How rows of the local database write texts: "null" for nothing, ";" between items, "~" inside a pair. */

export interface Radio {
  id: string;
  value: string;
  checked: boolean;
}

/** The text, or nothing where the column has none. */
export function textOf(column: unknown): string | undefined {
  return column === null || column === undefined || column === 'null' ? undefined : String(column);
}

export function piecesOf(column: unknown): string[] {
  return textOf(column)?.split(';') ?? [];
}

/** Pairs of an id and a value; what follows a second "~" is ignored. */
export function pairsOf(column: unknown): Radio[] {
  return piecesOf(column).map((piece) => {
    const [id, value] = piece.split('~');
    return { id, value, checked: false };
  });
}
