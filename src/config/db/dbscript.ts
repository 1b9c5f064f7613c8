import { BUILDING } from './seed/building';
import { COMPLAINTS } from './seed/complaints';
import { ESTATE } from './seed/estate';
import { FIRE } from './seed/fire';
import { HALLS } from './seed/halls';
import { MARRIAGE } from './seed/marriage';
import { applicationTitles, menuRows } from './seed/menu';
import { slip } from './seed/notes';
import { PLACES, placeRows } from './seed/places';
import { PROFESSIONAL_TAX } from './seed/professional-tax';
import { PROPERTY_TAX } from './seed/property-tax';
import { qualificationRows, yearRows } from './seed/qualifications';
import { Cell, LANGUAGES, Row, departmentRows, formRows } from './seed/rows';
import { SHOPS } from './seed/shops';
import { WATER } from './seed/water';

export const DEPARTMENTS = [
  PLACES, COMPLAINTS, PROFESSIONAL_TAX, ESTATE, HALLS, MARRIAGE, PROPERTY_TAX, WATER, FIRE, SHOPS, BUILDING,
];

/** Every row is made in both languages: those of the first, then those of the other. */
function byLanguage(rows: Row[]): Row[] {
  return LANGUAGES.flatMap((language) => rows.filter((_, i) => i % LANGUAGES.length === language - 1));
}

/** Lists, events, searches and the like have ids that are theirs in all departments. */
function withOwnIds(rows: Row[]): Row[] {
  const taken = new Set<string>();
  rows.filter(([table]) => table.startsWith('DYN_')).forEach(([table, id, ...cells]) => {
    const name = `${table} ${id}`;
    if (taken.has(name)) {
      slip([id, ...cells].map(String), `The id ${id} of ${table} is taken`);
    }
    taken.add(name);
  });
  return rows;
}

function allRows(): Row[] {
  const known = new Map();
  const forms = DEPARTMENTS.flatMap((department) => formRows(department, known));
  const titles = applicationTitles(DEPARTMENTS);
  return [
    ...menuRows(DEPARTMENTS),
    ...byLanguage(forms.filter(([table]) => table === 'DYN_FORM_MST')),
    ...byLanguage(forms.filter(([table]) => table === 'DYN_CONTROL_MST')),
    ...placeRows(),
    ...withOwnIds(DEPARTMENTS.flatMap((department) => departmentRows(department, titles))),
    ...yearRows(),
    ...qualificationRows(),
  ];
}

function literal(cell: Cell): string {
  return typeof cell === 'string' ? `'${cell.replace(/'/g, "''")}'` : String(cell);
}

/** As many rows of a table as go in together: a statement for each would take twice as long. */
const TOGETHER = 200;

function insertsOf(rows: Row[]): string[] {
  const tables = new Map<string, string[]>();
  rows.forEach(([table, ...cells]) => {
    const values = tables.get(table) ?? [];
    values.push(`(${cells.map(literal).join(',')})`);
    tables.set(table, values);
  });
  return [...tables].flatMap(([table, values]) => Array.from({ length: Math.ceil(values.length / TOGETHER) }, (_, i) =>
    `INSERT INTO ${table} VALUES ${values.slice(i * TOGETHER, (i + 1) * TOGETHER).join(',')}`));
}

/**
 * Fills the local database; values stand in the order of the columns. Made when it is needed: a slow phone takes a
 * quarter of a second, and has this file while the citizen is typing.
 */
export const DBSCRIPT = (): string[] => ["insert into SYSTEMCONFIG values('1',0,null,null,0)", ...insertsOf(allRows())];
