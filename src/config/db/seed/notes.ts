export type Notes = Record<string, string>;

/** "hidden; VALUE 1; child a;b" as names and their values; a name that stands alone has none. */
export function readNotes(text = ''): Notes {
  return Object.fromEntries(text.split('; ').filter(Boolean).map((note) => {
    const blank = note.indexOf(' ');
    return blank < 0 ? [note, ''] : [note.slice(0, blank), note.slice(blank + 1)];
  }));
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
