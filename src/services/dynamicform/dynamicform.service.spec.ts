/*
 * Feeds hand-made query results through the mapping service and checks the records that come out.
 * Plain column objects are wrapped in the shape that a database statement answers with, so no
 * database is opened, and the service itself comes from the injector with its real column readers.
 */
import { TestBed } from '@angular/core/testing';
import { StatementResult } from '../common/db/sql-storage';
import { DynamicFormService } from './dynamicform.service';

const result = (rows: Record<string, unknown>[]) =>
  ({ res: { rows: { length: rows.length, item: (i: number) => rows[i] } } }) as unknown as StatementResult;
const forms = () => TestBed.inject(DynamicFormService);

describe('the records of the local database', () => {
  it('tell an absent value from an empty one and from 0', () => {
    const [[control]] = forms().populateFormControl(result([{
      CONTROL_KEY: ' name ', CONTROL_TYPE: 'DATETIME-Y', VALUE: '', IS_ENABLE: 0, IS_HIDDEN: null, PARENT_KEY: 'null',
      FUNCTION_TO_CALL: 'one;two', CONTROL_VISIBLE_ON: 'country~11;city', MAX_LENGTH: '20',
    }]));
    expect(control).toMatchObject({
      controlKey: 'name', controlType: 'datetime-y', value: '', isEnabled: 0, maxInputLength: 20, ddIsMultiSelect: 0,
      eventFunctionToCallList: ['one', 'two'], controlHideOn: [], checked: false,
    });
    // A null column, the text "null" and a column that the row lacks all come out as undefined,
    // whereas the empty VALUE and the 0 of IS_ENABLE above survive as they are.
    expect([control.isHidden, control.parentKey, control.saaCopyTo]).toEqual([undefined, undefined, undefined]);
    expect(control.controlVisibleOn.map(({ id, value }) => [id, value])).toEqual([['country', '11'], ['city', undefined]]);
  });

  it('mark the option that an answer starts with', () => {
    // VALUE is a number here while the option ids are cut out of a text, so 1 has to match "1"
    // across the two types.
    const [[{ options }]] = forms().populateFormControl(result([{ VALUE: 1, RADIO_OPTIONS: '0~No;1~Yes' }]));
    expect(options.map(({ checked }) => checked)).toEqual([false, true]);
  });

  it('make a page of each run of one section, in the order of its controls', () => {
    const rows = [[1, 2], [1, 1], [2, 5], [1, 3]].map(([FORM_ID, ORDER_NO]) => ({ FORM_ID, ORDER_NO }));
    // Section 1 comes back after section 2, so its last control opens a third page instead of
    // joining the first.
    expect(forms().populateFormControl(result(rows)).map((page) => page.map(({ orderNo }) => orderNo)))
      .toEqual([[1, 2], [5], [3]]);
    expect(forms().populateFormControl(result([]))).toEqual([]);
  });

  it('part tiles from quick services, and stand in rows of three where they are asked for so', () => {
    const rows = [1, 0, undefined, 0].map((IS_QUICK_SERVICE, i) => (
      { MODULE_ID: i, MODULE_NAME: `M${i}`, IS_QUICK_SERVICE, RESTRICTED_ULBS: '1,2' }));
    const { formModuleGroup, formServiceGroup } = forms().populateFormModule(result(rows));
    // A missing flag counts as "no": three of the four are tiles. The rows of three below hold all
    // four records, the quick service too.
    expect([formModuleGroup.length, formServiceGroup.map(({ moduleId }) => moduleId)]).toEqual([3, [0]]);
    expect(forms().populateModuleRows(result(rows)).map((row) => row.length)).toEqual([3, 1]);
  });

  it('of an application without page parameters have none', () => {
    const [application] = forms().populateMenuForModule(result([{ ULB_KEY_IN_CONTROL: ' ulbCode ', KEYS_OUTSIDE_BEAN: 'a;b' }]));
    expect(application).toMatchObject({ ULBKeyInControl: 'ulbCode', keysOutsideBean: ['a', 'b'], staticPageParam: undefined });
  });
});
