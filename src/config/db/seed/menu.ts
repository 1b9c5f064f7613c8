/*
 * Turns the piped lines of the departments into rows for DYN_MODULE_MST and DYN_APPLICATION_MST,
 * one per language. Tiles and applications are cut into cells by readLines; an application's
 * fourth cell then goes through readNotes, which throws on an unknown name.
 */
import { Department } from './department';
import { readLines, readNotes } from './notes';
import { LANGUAGES, Row } from './rows';

/** Tiles that belong to no department. */
const COMMON_TILES = `
11 | Payments | भुगतान | 1 | quick
12 | My Request | मेरे आवेदन | 2 | quick
13 | News Events | समाचार और कार्यक्रम | 3 | quick
`;

/** Descriptions that are not the English name, the second where that of Vandarai differs again. */
const DESCRIPTIONS: Record<number, [string, string?]> = {
  18: ['Applicant Name and Address Update – Detail Page'],
  20: ['Applicant Profession Category Update – Detail Page'],
  22: ['Bank Details Update – Detail Page'],
  24: ['Registration Cancellation – Detail Page'],
  26: ['Professional Tax Exemption – Detail Page'],
  32: ['Shops and Establishment New License Registration', 'New License Registration'],
  42: ['Drainage Connection', 'Drainage Connection Registration'],
  46: ['Payment of Installment'],
  47: ['Payment of Installment – Detail Page'],
  49: ['Payment of Estate Rent – Detail Page'],
  51: ['Renew Plumber Connection'],
  76: ['Cancellation of Shops and Establishment Intimation', 'दुकान और प्रतिष्ठान सूचना रद्द करना'],
};

/** Where the entry for Vandarai opens another screen than the English one. */
const REGIONAL: Record<number, string> = {
  48: 'module 9; order 2; save getRentPaymentDtls; ulb ulbCode; reply rentPaymentDetailsBean; next 49',
  49: 'check proceedToPayRent; service-type 0',
};

/**
 * Tile rows come first, then the applications, language by language. An application whose name is
 * "-" in a language gets no row there.
 */
export function menuRows(departments: Department[]): Row[] {
  const applications = departments.flatMap((department) => readLines(department.applications));
  return [
    ...[...departments.map(({ tile }) => tile), COMMON_TILES].flatMap(readLines).flatMap(
      ([id, english, regional, order, quick]) => LANGUAGES.map((language): Row => {
        const name = language === 1 ? english : regional;
        // Without a fifth cell the flag is 0: hall tile 8 gets 0 and order 4, while tile 11 gets 1
        // and order 1.
        return ['DYN_MODULE_MST', Number(id), name, name, Number(id), quick ? 1 : 0, 1, 1, language, 'null', Number(order)];
      })),
    ...LANGUAGES.flatMap((language) => applications.filter((cells) => cells[language] !== '-')
      .map((cells) => applicationRow(cells, language))),
  ];
}

/** The names of every application in both languages. */
export function applicationTitles(departments: Department[]): Map<number, [string, string]> {
  // Names of "-" are kept here, and a repeated id keeps its last names.
  return new Map(departments.flatMap((department) => readLines(department.applications))
    .map(([id, english, regional]) => [Number(id), [english, regional]]));
}

/**
 * The blank after "service-type" must stay: readNotes looks for names between blanks, so joined to
 * "outside" both would be rejected.
 */
const NOTES = 'module under order inactive static searchlist page opens load save bean ulb reply next button service-type '
  + 'outside check';

function applicationRow(cells: string[], language: 1 | 2): Row {
  const [id, english, regional, rest] = cells;
  // A regional entry replaces the notes whole, so whatever it leaves out falls back to the
  // defaults below.
  const notes = readNotes((language === 2 && REGIONAL[Number(id)]) || rest, NOTES, cells);
  const text = (name: string) => notes[name] ?? 'null';
  const number = (name: string, without: number | null) => (name in notes ? Number(notes[name]) : without);
  // Id 32 has a text per language, id 18 repeats its one text, and id 43, not listed, uses its
  // English name in both.
  const [described = english, describedAgain = described] = DESCRIPTIONS[Number(id)] ?? [];
  const kind = 'page' in notes || 'static' in notes ? 'static' : 'searchlist' in notes ? 'searchlist' : 'null';
  // Values stand in column order. "reply" fills two columns, the first only beside "load". "button
  // none" gives null, no button note gives 1.
  return ['DYN_APPLICATION_MST', Number(id), number('under', -1), number('module', null), kind,
    language === 1 ? english : regional, language === 1 ? described : describedAgain,
    text('load'), text('save'), text('bean'), text('ulb'),
    'load' in notes ? text('reply') : 'null', text('reply'), number('next', null),
    notes['button'] === 'none' ? null : number('button', 1), number('service-type', null), text('outside'), text('opens'),
    text('check'), text('page'), 'null', 'inactive' in notes ? 0 : 1, language, number('order', 1), 'null'];
}
