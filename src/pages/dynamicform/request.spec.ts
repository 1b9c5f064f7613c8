/*
 * Checks how the values of a filled form become the request that goes out: what is dropped, what
 * turns into text, and which shape the menu asks for. One shared form feeds the cases, and a small
 * helper lays menu settings over a fixed base, so a case names just what it changes. Nothing is
 * sent; the cases look at the object that comes back.
 */
import { FormArray, FormControl, FormGroup } from '@angular/forms';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { cleaned, generateAddiPeram, saveRequest } from './request';

const form = new FormGroup({
  name: new FormControl<unknown>('Asha'), amount: new FormControl<unknown>(0), agreed: new FormControl<unknown>(true),
  empty: new FormControl<unknown>(''), text: new FormControl<unknown>('null'),
  locked: new FormControl<unknown>({ value: 12, disabled: true }),
  address: new FormControl<unknown>({ houseName: '1' }),
  accounts: new FormArray([new FormGroup({ no: new FormControl('1') }), new FormGroup({ no: new FormControl('2') })]),
  others: new FormArray([new FormGroup({ no: new FormControl('') })]),
  userId: new FormControl('7'), userName: new FormControl('asha'), postCode: new FormControl('7'),
  loggedinPostCode: new FormControl('7'), langId: new FormControl('2'), requestIdentifire: new FormControl('app'),
  receivedFrom: new FormControl('3'), checklistId: new FormControl<unknown>('91'), fileId: new FormControl('5'),
}) as FormGroup;

/**
 * 'others' is named both as a list and as a blank one, so requests built here must come back
 * without it.
 */
const request = (fields: Partial<formApplicationMenu>, isDraft = false) => saveRequest({
  form, menu: Object.assign(new formApplicationMenu(), { onSaveServiceName: 'save' }, fields), ulbCode: '46', userId: '7',
  blankRowLists: ['others'], rowLists: ['accounts', 'others'], isDraft,
});

describe('the request of a form', () => {
  it('leaves out what is empty, sends locked fields, and writes everything but lists and 0 as text', () => {
    // The raw value is needed because form.value would leave out the disabled 'locked'; its number
    // 12 comes out as '12'.
    expect(cleaned(form.getRawValue(), ['others'])).toMatchObject({
      name: 'Asha', amount: 0, agreed: 'true', locked: '12', accounts: [{ no: '1' }, { no: '2' }] });
    expect(Object.keys(cleaned(form.getRawValue(), ['others'])))
      .not.toEqual(expect.arrayContaining(['empty']));
    ['empty', 'text', 'others', 'address'].forEach((key) =>
      expect(cleaned(form.getRawValue(), ['others'])).not.toHaveProperty(key));
  });

  it('sends lists empty that had rows before, and what the department makes of the values', () => {
    const sent = saveRequest({
      form, menu: new formApplicationMenu(), ulbCode: '46', blankRowLists: ['others'], emptied: { others: [], empty: '', text: '' },
      rowLists: ['others'], sent: ({ name: _hidden, ...values }) => ({ ...values, empty: '-1', text: null }),
    });
    // The department turns 'text' into null, so the emptied '' takes its place; 'empty' holds '-1'
    // by then and keeps it.
    expect(sent).toMatchObject({ others: [], empty: '-1', text: '' });
    expect(sent).not.toHaveProperty('name');
  });

  it('is the values themselves without a bean', () => {
    // The pair name~Ravi is applied after the form's own 'Asha' and so replaces it.
    expect(request({ additionalPerameters: 'a~1;name~Ravi;b' })).toMatchObject({ name: 'Ravi', a: '1', userId: '7' });
  });

  it('wraps the values under the bean, with who sends them and what belongs outside', () => {
    const sent = request({ beanName: 'bean', keysOutsideBean: ['fileId', 'unknown'] }, true);
    expect(sent).toMatchObject({ serviceName: 'save', ulbCode: '46', userId: '7', locationCode: '1', langId: '2',
      checklistId: '91', fileId: '5', bean: { name: 'Asha', saveBeforeSubmitFlag: '1' } });
    // A key named for outside the bean needs a control in the form, or it is skipped.
    expect(sent).not.toHaveProperty('unknown');
    expect(sent).not.toHaveProperty('userSessionInfo');
  });

  it('sends lists of one, and rows as a text that is read twice, where the application asks for it', () => {
    const { paramMap, userSessionInfo } = request({ beanName: 'paramMap', serviceType: 1 });
    expect(paramMap['name']).toEqual(['Asha']);
    // Rows are keyed by position, and the text was encoded twice, so one parse would give back a
    // string.
    expect(JSON.parse(JSON.parse(paramMap['accounts'][0]))).toEqual({ 0: { no: '1' }, 1: { no: '2' } });
    expect(paramMap).not.toHaveProperty('others');
    // This langId is the configured constant, not the '2' that the form holds.
    expect(userSessionInfo).toEqual({ userId: '7', langId: '1', loggedinPostCode: '7' });
  });

  it('reads pairs with and without a value', () => {
    // What follows a second "~" is lost: 'a~1~2' gives a the value '1'.
    expect(generateAddiPeram('a~1~2;b', { c: 3 })).toEqual({ a: '1', b: undefined, c: 3 });
  });
});
