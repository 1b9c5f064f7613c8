/*
 * Builds the local database once in memory, tables first and then the seed, and checks the
 * finished rows with SQL instead of the TypeScript that made them. Most queries select the rows
 * that break a rule, so an empty list means success and a failure prints the offending ids or
 * texts. The tests share one database and only read it, so their order does not matter.
 */
import { PATTERNS } from '../../common/validators/patterns';
import { MemoryDatabase, openInMemory } from '../../testing/memory-database';
import { DBSCRIPT } from './dbscript';
import { CREATETABLEDBSCRIPT } from './tables';

describe('the seed of the local database', () => {
  let database: MemoryDatabase;

  beforeAll(async () => {
    database = await openInMemory();
    database.run(CREATETABLEDBSCRIPT);
    // The inserts name no columns, so the tables must exist first, with their columns in the order
    // of the seed's cells.
    database.run(DBSCRIPT());
  });

  // Keeps just the first column of each row, so a query here should select a single one.
  const values = (sql: string) => database.rows(sql).map((row) => Object.values(row)[0]);

  it.each([
    ['MODULE_ID', 'DYN_MODULE_MST'],
    ['APP_ID', 'DYN_APPLICATION_MST'],
    ['FORM_ID', 'DYN_FORM_MST'],
    ['CONTROL_ID', 'DYN_CONTROL_MST'],
  ])('no %s stands for two rows of %s', (id, table) => {
    // Grouping by language as well lets an id appear once in each language; only a repeat within
    // one language is reported.
    expect(values(`SELECT ${id} FROM ${table} GROUP BY ${id}, LANG_ID HAVING count(*) > 1`)).toEqual([]);
  });

  it.each([
    ['DROPDOWN_ID', 'DYN_DROPDOWN_MST'],
    ['EVENT_ID', 'DYN_EVENT_MST'],
    ['SEARCH_ID', 'DYN_SEARCH_CONTROL_MST'],
    ['AMT_CHKLIST_ID', 'DYN_AMT_CHECKLIST_MST'],
    ['SAA_ID', 'DYN_COPY_FIELD_MST'],
  ])('every %s that a control names is found', (id, table) => {
    expect(values(`SELECT DISTINCT CONTROL_ID || ' | ' || CONTROL_KEY || ': ' || ${id} FROM DYN_CONTROL_MST
      WHERE ${id} IS NOT NULL AND ${id} NOT IN (SELECT ${id} FROM ${table})`)).toEqual([]);
  });

  it('gives every member of repeated rows its group, and every group members', () => {
    expect(values(`SELECT CONTROL_ID FROM DYN_CONTROL_MST WHERE FORM_ID IS NULL
      AND CONTROL_ID NOT IN (SELECT CONTROL_ID FROM DYN_ADD_ROW_MST)`)).toEqual([]);
    expect(values(`SELECT CONTROL_ID FROM DYN_CONTROL_MST WHERE upper(CONTROL_TYPE) = 'ADDROW'
      AND CONTROL_ID NOT IN (SELECT ADD_ROW_ID FROM DYN_ADD_ROW_MST)`)).toEqual([]);
    expect(values(`SELECT CONTROL_ID FROM DYN_ADD_ROW_MST
      WHERE CONTROL_ID NOT IN (SELECT CONTROL_ID FROM DYN_CONTROL_MST)`)).toEqual([]);
  });

  it('tells every form where it is sent, or what happens instead', () => {
    // A missing value is the text 'null' in these columns, hence no IS NULL. A form without a
    // service passes if another names it as parent, as 63 does with 62.
    expect(values(`SELECT APP_ID FROM DYN_APPLICATION_MST AS form WHERE APPLICATION_TYPE = 'null' AND IS_ACTIVE = 1
      AND ON_SAVE_SERVICE_NAME = 'null' AND SUBMIT_FUNCTION_CALL = 'null'
      AND NOT EXISTS (SELECT 1 FROM DYN_APPLICATION_MST WHERE PARENT_ID = form.APP_ID)`)).toEqual([]);
  });

  it('has documents for every checklist and options for every list', () => {
    expect(values(`SELECT CHECKLIST_DB_PROCESS_NAME FROM DYN_AMT_CHECKLIST_MST WHERE CHECKLIST_DB_PROCESS_NAME != 'null'
      AND CHECKLIST_DB_PROCESS_NAME NOT IN (SELECT PROCESS_NAME FROM CHECKLIST_DOCUMENT_MST)`)).toEqual([]);
    // A list without a parent code needs one entry of its table; a list with one needs an entry
    // under that very parent.
    expect(values(`SELECT DD_TABLE_NAME FROM DYN_DROPDOWN_MST WHERE DD_TABLE_NAME != 'null' AND NOT EXISTS (
      SELECT 1 FROM CMN_LOOKUP_MST WHERE LOOKUP_CODE = DD_TABLE_NAME
      AND (PARENT_CODE = 'null' OR PARENT_LOOKUP_ID = PARENT_CODE))`)).toEqual([]);
  });

  it('offers the chief town of every district and "Other" below it, under ids that nothing else has', () => {
    const towns = values(`SELECT group_concat(LOOKUP_NAME, ', ') FROM CMN_LOOKUP_MST WHERE LOOKUP_CODE = 'CMN_CITY_MST'
      AND LANG_ID = 1 AND PARENT_LOOKUP_ID IN (SELECT LOOKUP_ID FROM CMN_LOOKUP_MST WHERE LOOKUP_CODE = 'CMN_DISTRICT_MST'
      AND PARENT_LOOKUP_ID <> 11) GROUP BY PARENT_LOOKUP_ID`) as string[];
    // Districts without towns form no group, so the count catches them; the filter below would
    // accept even an empty list.
    expect(towns).toHaveLength(781);
    expect(towns.filter((names) => !/^[^,]+, Other town or village$/.test(names))).toEqual([]);
    // The sum counts the districts and towns among the rows that share an id. A town and another
    // entry give 2 rows and sum 1, which is reported; two entries of other lists give sum 0 and
    // pass.
    expect(values(`SELECT LOOKUP_ID FROM CMN_LOOKUP_MST WHERE LANG_ID = 1 AND LOOKUP_ID > 302000 GROUP BY LOOKUP_ID
      HAVING count(*) > 1 AND sum(LOOKUP_CODE IN ('CMN_DISTRICT_MST', 'CMN_CITY_MST'))`)).toEqual([]);
  });

  it('speaks Vandarai wherever the citizen reads', () => {
    const shown = values(`SELECT CONTROL_TITLE FROM DYN_CONTROL_MST WHERE LANG_ID = 2 AND IS_HIDDEN = 0
      AND CONTROL_TITLE != 'null'
      UNION SELECT LOOKUP_NAME FROM CMN_LOOKUP_MST WHERE LANG_ID = 2 AND LOOKUP_CODE != 'SGVC_FIN_YEAR_MST'
      UNION SELECT MODULE_NAME FROM DYN_MODULE_MST WHERE LANG_ID = 2
      UNION SELECT CHECKLIST_DOC_NAME FROM CHECKLIST_DOCUMENT_MST WHERE LANG_ID = 2
      UNION SELECT APP_NAME FROM SEARCH_MST WHERE LANG_ID = 2`) as string[];
    // One Devanagari letter is enough, so mixed texts pass; the two tax abbreviations are the only
    // exceptions.
    expect(shown.filter((text) => !/[\u0900-\u097f]/.test(text))).toEqual(['CGST', 'SGST']);
  });

  // 71 and 77 both have order 4, so the id decides between them. 67 is inactive, and 77 and 84 to
  // 86 have "-" as their second title, so language 2 lacks them.
  it.each([
    [1, [62, 69, 71, 77, 86, 85, 84]],
    [2, [62, 69, 71]],
  ])('the menu of building permission in language %i lists %j', (language, expected) => {
    expect(values(`SELECT APP_ID FROM DYN_APPLICATION_MST WHERE MODULE_ID = 10 AND IS_ACTIVE = 1
      AND LANG_ID = ${language} ORDER BY ORDER_NO, APP_ID`)).toEqual(expected);
  });

  it('takes no letters in numbers that have none', () => {
    const patterns = values(`SELECT DISTINCT VALIDATOR_PATTERN FROM DYN_CONTROL_MST WHERE LANG_ID = 1 AND IS_HIDDEN = 0
      AND IS_ENABLE = 1 AND CONTROL_TITLE IN ('Pincode', 'Pin Code', 'Phone Number', 'Fax', 'Mobile Number', 'MICR Code',
        'Account Number')`) as string[];
    const examples = ['39004a', '98765a3210', '39000200a', 'a'];
    // 'null' means that no pattern is set, so it must be caught by itself: as an expression it
    // would match none of the examples.
    expect(patterns.filter((pattern) => pattern === 'null'
      || examples.some((example) => new RegExp(`^(?:${pattern})$`).test(example)))).toEqual([]);
  });

  it('takes the same e-mail addresses as forms by hand', () => {
    // A single enabled e-mail field with another pattern, or with none, would add a second value
    // and fail.
    expect(values(`SELECT DISTINCT VALIDATOR_PATTERN FROM DYN_CONTROL_MST WHERE IS_HIDDEN = 0 AND IS_ENABLE = 1
      AND LANG_ID = 1 AND CONTROL_TITLE LIKE '%mail%'`)).toEqual([PATTERNS.validEmail]);
  });

  it('takes names of people in both languages, and names of firms and institutes as they are', () => {
    // 990 is the firm's name and 1018 the institute's in the building forms; both must stay
    // without a pattern.
    const [person, ...others] = [533, 990, 1018]
      .map((control) => values(`SELECT VALIDATOR_PATTERN FROM DYN_CONTROL_MST WHERE CONTROL_ID = ${control}`)[0]);
    expect(['Asha Verma', 'आशा वर्मा', 'Asha 1'].map((name) => new RegExp(`^(?:${String(person)})$`).test(name)))
      .toEqual([true, true, false]);
    expect(others).toEqual(['null', 'null']);
  });

  it('keeps the special sign of a title whole', () => {
    // The apostrophe has to be doubled in the insert, or it would end the SQL text early; it must
    // come back single.
    expect(values("SELECT SECTION_NAME FROM DYN_FORM_MST WHERE FORM_ID = 271 AND LANG_ID = 1"))
      .toEqual(["Applicant/Power of Attorney holder's details"]);
  });
});
