export type Notes = Record<string, string>;

/** "hidden; VALUE 1; child a;b" as names and their values; a name that stands alone has none. */
export function readNotes(text = ''): Notes {
  const notes: Notes = {};
  for (const note of text ? text.split('; ') : []) {
    const [name] = note.split(' ', 1);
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
      groups[groups.length - 1].lines.push(cells);
    }
  }
  return groups;
}
