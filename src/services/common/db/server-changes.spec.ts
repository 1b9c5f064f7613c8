/*
 * Checks the SQL text that `statementsOf` makes from single changes, without running it.
 */
import { DbChange, statementsOf } from './server-changes';

describe('a change from the portal', () => {
  // Numbers stand bare except in the column VALUE, where 12 becomes '12' and null becomes 'null'.
  // The text "null" gives a bare null in other columns.
  it.each<[string, Partial<DbChange>, string]>([
    ['0', { perameters: { ULB_CODE: 200, ULB_NAME: 'New' } }, "INSERT INTO CMN_ULB_MST (ULB_CODE,ULB_NAME) values(200,'New')"],
    ['1', { perameters: { IS_ACTIVE: 'Y' }, whereperameters: { ULB_CODE: 200, LANG_ID: 1 } },
      "UPDATE CMN_ULB_MST SET IS_ACTIVE = 'Y' WHERE ULB_CODE = 200 AND LANG_ID = 1"],
    ['2', { whereperameters: { ULB_CODE: '12' } }, 'DELETE FROM CMN_ULB_MST WHERE ULB_CODE = 12'],
    ['0', { perameters: { VALUE: '12', A: 'null', B: null, C: '' } },
      "INSERT INTO CMN_ULB_MST (VALUE,A,B,C) values('12',null,null,'')"],
    ['0', { perameters: { VALUE: null } }, "INSERT INTO CMN_ULB_MST (VALUE) values('null')"],
    ['3', {}, 'DROP TABLE IF EXISTS CMN_ULB_MST'],
  ])('of type %s with %j', (queryType, fields, statement) => {
    // Takes the last statement, because inserts, updates and deletes are preceded by the reading
    // that checks their columns.
    expect(statementsOf({ queryType, tableName: 'CMN_ULB_MST', ...fields }).pop()).toBe(statement);
  });
});
