export type Notes = Record<string, string>;

/** A slip in a line would be silent on every phone, or break the forms of all departments: it is told at once. */
export function slip(cells: string[], what: string): never {
  throw new Error(`${what}: ${cells.join(' | ')}`);
}

/**
 * "hidden; VALUE 1; child a;b" as names and their values; a name that stands alone has none. The cells are those of the
 * line with these notes, `known` are the names that can stand there.
 */
export function readNotes(text = '', known: string, cells: string[]): Notes {
  const notes: Notes = {};
  for (const note of text ? text.split('; ') : []) {
    const [name] = note.split(' ', 1);
    if (!` ${known} `.includes(` ${name} `)) {
      slip(cells, `There is no note "${name}"`);
    }
    notes[name] = note.slice(name.length + 1);
  }
  return notes;
}

/** The cells of every line. A blank at the end of a text is written "␣". */
export function readLines(table = ''): string[][] {
  return table.split('\n').filter(Boolean).map((line) => line.split('|').map((cell) => cell.trim().replace('␣', ' ')));
}

/** Lines below their heading ("@ ..."). */
export function readGroups(table = ''): { head: string[]; lines: string[][] }[] {
  const groups: { head: string[]; lines: string[][] }[] = [];
  for (const cells of readLines(table)) {
    if (cells[0].startsWith('@ ')) {
      groups.push({ head: [cells[0].slice(2), ...cells.slice(1)], lines: [] });
    } else {
      (groups.at(-1) ?? slip(cells, 'A line that begins with "@" has to stand above')).lines.push(cells);
    }
  }
  return groups;
}
