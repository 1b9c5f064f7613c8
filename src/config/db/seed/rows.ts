/*
 * Turns the text tables of a department into rows that start with the name of their database
 * table. Lines are split into cells and notes, checked, and then written out in a fixed order of
 * columns, mostly once per language. Controls go through a map of those already read, which lets a
 * later control copy an earlier one and keeps ids unique, so forms must be read in order and with
 * the same map. A line that fails a check throws, and the caller then gets no rows at all.
 */
import { Department } from './department';
import { Notes, readGroups, readLines, readNotes, slip } from './notes';
import { LABELS, PATTERNS, SHARED_CONTROLS, rangePattern } from './shared';

export type Cell = string | number | null;
/**
 * The values carry no column names: their position alone decides where they end up.
 */
export type Row = [table: string, ...values: Cell[]];

/**
 * 1 is English, 2 the regional language. The numbers also serve as indexes into cells and names,
 * so they can't be changed freely.
 */
export const LANGUAGES = [1, 2] as const;
type Language = (typeof LANGUAGES)[number];

/** Texts write "null" where they have no value, numbers are SQL NULL. */
const text = (value: string | undefined): string => (value === undefined || value === '' || value === '-' ? 'null' : value);
/**
 * A zero stays 0; only a missing or empty cell or the word NULL becomes null.
 */
const number = (value: string | undefined): number | null =>
  (value === undefined || value === '' || value === 'NULL' ? null : Number(value));
/**
 * Only the presence of the note counts: "checked 0" would give 1 here, which is why that note is
 * read with number.
 */
const flag = (notes: Notes, name: string): number => Number(name in notes);

/** The notes that each kind of line can have. */
const NOTES = {
  control: 'len range pattern child by-ULB ULB DUP BEAN FORM_KEY parent EVENT DD SEARCH VALUE INPUT_TYPE radio AMT SAA '
    + 'checked inactive read-only hidden hide visible ignore-validation',
  section: 'HIDE_ON VISIBLE_ON IS_ENABLED',
  dropDown: 'other service key change whole parent',
  event: 'service key',
  checklist: 'hide titled files attachment',
  search: 'event service handler selection by hint labels keys list count bar',
};

/**
 * Types are compared without their star, which marks a required control.
 */
const TYPES = ['text', 'tel', 'INPUT', 'DROPDOWN', 'RADIO', 'checkbox', 'DATETIME', 'DATETIME-Y', 'ADDROW', 'CHECKLIST',
  'ATTACHMENT', 'searchlist', 'HEADER', 'warningheader', 'button', 'hidden'];
const EVENTS = ['ionblur', 'ionchange', 'click', '-'];

/** All rows of a department but those of its controls. */
export function departmentRows(department: Department, titles: Map<number, [string, string]>): Row[] {
  return [
    ...readLines(department.dropDowns).map(dropDownRow),
    ...readLines(department.events).map((cells): Row => {
      const [id, event, hooks, notes] = cells;
      const { service, key } = readNotes(notes, NOTES.event, cells);
      if (!EVENTS.includes(event)) {
        slip(cells, `There is no event "${event}"`);
      }
      return ['DYN_EVENT_MST', Number(id), null, text(event), text(service), text(key), text(hooks), 'null'];
    }),
    ...readLines(department.addRows).flatMap(([group, members]) => members.split(', ').map((member): Row => {
      // A member can carry a hook after a space; "271" alone has none and gets "null".
      const [control, hook] = member.split(' ');
      return ['DYN_ADD_ROW_MST', Number(control), null, Number(group), Number(control), text(hook)];
    })),
    ...readLines(department.checklists).map((cells): Row => {
      const [id, process, rest] = cells;
      const notes = readNotes(rest, NOTES.checklist, cells);
      // A titled checklist uses its process as its title. A missing attachment is written as NULL,
      // not 0.
      return ['DYN_AMT_CHECKLIST_MST', Number(id), null, text(process), text(notes['hide']), 'null',
        'titled' in notes ? process : 'null', number(notes['files']), flag(notes, 'attachment') || null];
    }),
    ...readLines(department.copies).map(([id, from, to]): Row => ['DYN_COPY_FIELD_MST', Number(id), null, from, to, 1]),
    ...readLines(department.searches).map(searchRow),
    ...readGroups(department.documents).flatMap(({ head: [process], lines }) => lines.flatMap(
      ([id, english, regional, mandatory], i) => LANGUAGES.map((language): Row => ['CHECKLIST_DOCUMENT_MST', process, id,
        language === 1 ? english : regional, mandatory ? 'Y' : 'N', 1, i + 1, language, null]))),
    ...lookUpRows(department.lookUps),
    ...(department.found?.split(' ') ?? []).flatMap((id) => LANGUAGES.map((language): Row => {
      // The department's own name wins over the title handed in by the caller; with neither, the
      // application is unknown and slip throws.
      const names = department.foundAs?.[Number(id)] ?? titles.get(Number(id)) ?? slip(['found', id], 'No such application');
      return ['SEARCH_MST', names[language - 1], 'null', language, Number(id), 'null'];
    })),
  ];
}

export function lookUpRows(table?: string): Row[] {
  // The order starts again at 1 in each group, and both languages share id and order: 140210881,
  // second under its parent, gets 2 twice.
  return readGroups(table).flatMap(({ head: [code, parent, ulb], lines }) => lines.flatMap(
    ([id, english, regional], i) => LANGUAGES.map((language): Row => ['CMN_LOOKUP_MST', Number(id), number(parent), code,
      language === 1 ? english : regional, i + 1, language, number(ulb)])));
}

function dropDownRow(cells: string[]): Row {
  const [id, list, rest] = cells;
  const notes = readNotes(rest, NOTES.dropDown, cells);
  // Without the note, splitting the empty string leaves an empty id and no key, and text writes
  // both as "null".
  const [otherId, otherKey] = (notes['other'] ?? '').split(' ');
  return ['DYN_DROPDOWN_MST', Number(id), null, text(list), 'null', text(notes['service']), 'null', text(notes['key']),
    text(notes['change']), flag(notes, 'whole'), text(notes['parent']), text(otherId), text(otherKey), 0, 'null'];
}

function searchRow(cells: string[]): Row {
  const [id, rest] = cells;
  const notes = readNotes(rest, NOTES.search, cells);
  return ['DYN_SEARCH_CONTROL_MST', Number(id), null, flag(notes, 'event'), text(notes['service']), text(notes['handler']),
    0, flag(notes, 'selection'), 0, 'null', text(notes['by']), text(notes['hint']), text(notes['labels']),
    text(notes['keys']), text(notes['list']), flag(notes, 'count'), flag(notes, 'bar')];
}

interface Control {
  type: string;
  english: string;
  regional: string;
  notes: Notes;
}

/** Sections and controls. `known` holds the controls read so far, which later ones may be like. */
export function formRows(department: Department, known: Map<string, Control>): Row[] {
  const sections: Row[] = [];
  const controls: Row[] = [];
  for (const { head: [appId, ulbKey], lines } of readGroups(department.controls)) {
    // Gathered before the loop because a control may name one further down: ulbCode has the child
    // zone, which follows later.
    const keys = lines.map(([, , key]) => key);
    let section = 0;
    let order = 0;
    for (const cells of lines) {
      if (cells[0].startsWith('# ')) {
        section = Number(cells[0].slice(2));
        order++;
        sections.push(...LANGUAGES.map((language) => sectionRow(section, Number(appId), cells, language, order)));
        continue;
      }
      // "> 271" is a control inside a repeated group. Its section is written as null; the add-row
      // table ties it to its group.
      const inRows = cells[0].startsWith('> ');
      const id = inRows ? cells[0].slice(2) : cells[0];
      if (known.has(id)) {
        slip(cells, `The id ${id} is taken by "${known.get(id)!.english}"`);
      }
      const control = readControl(cells, known);
      const { child, parent } = control.notes;
      // Copied notes are checked too, against the keys of the present form: a ward that is like
      // 268 needs a zone here as well.
      const stranger = [child, parent].flatMap((names) => names?.split(';') ?? []).find((name) => !keys.includes(name));
      if (stranger) {
        slip(cells, `No control of this form has the key "${stranger}"`);
      }
      // Stored only after its checks, so "like" can refer only to controls read earlier.
      known.set(id, control);
      controls.push(...LANGUAGES.map((language) => controlRow({
        id: Number(id), section: inRows ? null : section, appId: Number(appId), ulbKey, order: Number(cells[1]),
        key: cells[2], control, language, searches: department.regionalSearch ?? {},
      })));
    }
  }
  return [...sections, ...controls];
}

function sectionRow(id: number, appId: number, cells: string[], language: Language, order: number): Row {
  const { HIDE_ON, VISIBLE_ON, IS_ENABLED } = readNotes(cells[3], NOTES.section, cells);
  // Sections are enabled unless told otherwise, and "IS_ENABLED 0" stays 0 because ?? replaces
  // only null. A section without titles, such as 156, gets "null" as its name.
  return ['DYN_FORM_MST', id, appId, text(cells[language]), number(IS_ENABLED) ?? 1, language, order,
    text(HIDE_ON), text(VISIBLE_ON)];
}

const SHARED = new Map(readLines(SHARED_CONTROLS).map(([name, ...cells]) => [name, cells]));

function readControl(cells: string[], known: Map<string, Control>): Control {
  const [, , key, type = '', ...own] = cells;
  if (type.startsWith('like ')) {
    // Type, star and names come from the earlier control; only notes can differ. They are merged
    // into a new object, so the earlier control stays as it was.
    const like = known.get(type.slice(5)) ?? slip(cells, `No control ${type.slice(5)} stands above`);
    return checked({ ...like, notes: { ...like.notes, ...readNotes(own[0], NOTES.control, cells) } }, cells);
  }
  const shared = SHARED.get(type.replace('*', ''));
  // A shared control brings its own names and notes, so the cell after the type holds extra notes.
  // Otherwise the cells are English name, regional name and notes.
  const [english, regional, notes] = shared?.slice(1) ?? own;
  // Only the part before the star is replaced, so each use decides whether the control is
  // required. The name "=" stands for the key in both languages, which also passes the check for
  // Vandarai.
  return checked({
    type: shared ? type.replace(/^[^*]+/, shared[0]) : type,
    english: english === '=' ? key : english,
    regional: english === '=' ? key : regional,
    notes: {
      ...readNotes(notes, NOTES.control, cells), ...(shared && readNotes(own[0], NOTES.control, cells)),
    },
  }, cells);
}

function checked(control: Control, cells: string[]): Control {
  const { type, english, regional } = control;
  if (!TYPES.includes(type.replace('*', ''))) {
    slip(cells, `There is no type or shared control "${type}"`);
  }
  if (regional !== english && !/[\u0900-\u097f]/.test(regional)) {
    slip(cells, 'The control lacks its name in Vandarai');
  }
  const { pattern, radio, range = '0-0' } = control.notes;
  if (pattern && !(pattern in PATTERNS)) {
    slip(cells, `There is no pattern "${pattern}"`);
  }
  const [first, last] = range.split('-').map(Number);
  // Written as a negation so that NaN fails too: "5" has no second number, and any comparison with
  // NaN is false.
  if (!(first <= last)) {
    slip(cells, `The range "${range}" holds no number`);
  }
  // inVandarai would write "undefined" for a label that LABELS lacks, so it is caught here.
  const unnamed = labelsOf(radio).find((label) => !(label in LABELS));
  if (unnamed) {
    slip(cells, `LABELS has no Vandarai for "${unnamed}"`);
  }
  return control;
}

const labelsOf = (radio = '') => Array.from(radio.matchAll(/~([^;]+)/g), ([, label]) => label.trim());

/**
 * Only the labels change; the ids before ~ stay the same in both languages.
 */
const inVandarai = (options?: string) =>
  options?.replace(/~([^;]+)/g, (_, label: string) => `~${LABELS[label.trim()]}`);

interface Placed {
  id: number;
  section: number | null;
  appId: number;
  ulbKey: string;
  order: number;
  key: string;
  control: Control;
  language: Language;
  searches: Record<number, number>;
}

function controlRow({ id, section, appId, ulbKey, order, key, control, language, searches }: Placed): Row {
  const { notes } = control;
  const type = control.type.replace('*', '');
  const isInput = ['text', 'tel', 'INPUT'].includes(type);
  // Inputs accept 0 to 200 characters unless "len" says otherwise; other types get NULL. "len
  // 10-10" demands exactly 10.
  const [shortest, longest] = notes['len']?.split('-') ?? (isInput ? ['0', '200'] : []);
  // A named pattern wins over a range. The messages after it are in the order of the languages.
  const [pattern, ...messages] = PATTERNS[notes['pattern']] ?? rangePattern(notes['range']);
  const search = number(notes['SEARCH']);
  // The order must match the table's columns. "VALUE empty" gives an empty string, while no VALUE
  // gives "null". The notes inactive and read-only are turned round: without them the columns hold
  // 1.
  return ['DYN_CONTROL_MST', id, section, appId, text(language === 1 ? control.english : control.regional), text(key),
    isInput ? 'INPUT' : type, notes['INPUT_TYPE'] ?? (type === 'text' || type === 'tel' ? type : 'null'),
    number(shortest), number(longest), text(notes['child']), 'by-ULB' in notes ? number(notes['by-ULB']) : 0,
    text(notes['ULB'] ?? ulbKey), text(notes['DUP']), text(notes['BEAN']), text(notes['FORM_KEY']), text(notes['parent']),
    number(notes['EVENT']), number(notes['DD']), search && language === 2 ? searches[search] ?? search : search,
    notes['VALUE'] === 'empty' ? '' : notes['VALUE'] ?? 'null', text(pattern), text(messages[language - 1]),
    text(language === 1 ? notes['radio'] : inVandarai(notes['radio'])),
    number(notes['AMT']), number(notes['SAA']), number(notes['checked']), 1 - flag(notes, 'inactive'),
    Number(control.type.endsWith('*')), 1 - flag(notes, 'read-only'), flag(notes, 'hidden'), language, order,
    text(notes['hide']), text(notes['visible']), flag(notes, 'ignore-validation')];
}
