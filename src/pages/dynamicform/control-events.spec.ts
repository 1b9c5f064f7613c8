import { FormArray, FormControl, FormGroup } from '@angular/forms';
import { Observable, firstValueFrom, of } from 'rxjs';
import { formControls } from '../../model/dynamicform/form-control';
import { LookUp, runLookUp } from '../../services/common/services/look-up';
import { ResultRecord } from '../../services/common/services/reply';
import { cmnServices } from '../../services/common/services/services.service';
import { ControlEvents } from './control-events';
import { OpenForm } from './open-form';

/**
 * Clears the list of hooks unless a test gives one; `fields` comes last and therefore wins.
 */
const record = (fields: Partial<formControls>) =>
  Object.assign(new formControls(), { eventFunctionToCallList: undefined }, fields);

/** A form of a few fields; its records follow their controls, as the builder sees to. */
function scene(records: formControls[], answer: unknown = of(undefined)) {
  // `serviceName` has its own control because `setService` writes there and the request is read
  // from the form.
  const form = new FormGroup({ serviceName: new FormControl<unknown>(null) }) as FormGroup;
  // An 'addrow' record becomes an array with one row, whose ' 12 ' has blanks on purpose; other
  // records become a single control with their value or null.
  records.forEach((one) => form.addControl(one.controlKey!, one.controlType === 'addrow'
    ? new FormArray([new FormGroup({ micr: new FormControl<unknown>(' 12 '), bank: new FormControl<unknown>(null) })])
    : new FormControl<unknown>(one.value ?? null)));
  const find = (key: string) => records.find((one) => one.controlKey === key);
  const onSubmit = vi.fn((_request: Record<string, unknown>) => answer);
  const alerts: string[] = [];
  // `lookUp` hands this same object to the real function, which then asks and tells through these
  // stubs. `tellFailure` and `onSubmit` are not among them, so a test that reaches those calls has
  // to add them.
  const common = {
    translateKey: (key: string) => key, getUlbCode: () => '46', getUserDetails: () => ({ userId: '7', langId: '1' }),
    ask: (request: Record<string, unknown>) => firstValueFrom(onSubmit(request) as Observable<ResultRecord>),
    tell: (text: string) => alerts.push(text),
    lookUp: (lookUp: LookUp, group: FormGroup) => runLookUp(common as unknown as cmnServices, lookUp, group),
  };
  // No `rules` by default, so `lookUpOf` builds the general look-up from the record.
  const page = {
    form, ready: true, applicationMenu: { ULBKeyInControl: 'ulbCode' }, kelmoraGroup: [records],
    userDetails: { userId: '7', userName: 'asha', mobileNo: '9' },
    getControlDetails: find, getControlDetailsByBeanKey: (key: string) => records.find((one) => one.beanKey === key),
    takeUlb: () => 0, setService: (name: string) => form.controls['serviceName'].setValue(name),
    presentLoading: () => ({ dismiss: async () => undefined }),
    checkForFunctionCall: vi.fn(),
    dcs: { refreshDropDown: () => 0, formatDateTime: () => 0, missingPostalCodes: () => [] },
    cmnservices: common,
  } as unknown as OpenForm;
  return { events: new ControlEvents(page), page, form, onSubmit, alerts };
}
const success = (resultObj: unknown) => of({ result: '1', resultObj });

describe('a field that asks the server', () => {
  // Shared by the tests and changed through `Object.assign`, so each scene sets the value that it
  // needs.
  const pec = record({ controlKey: 'pecNo', eventService: 'find', eventAddiionalPerameters: 'kind~1' });

  it('sends the form, and copies the answer by key or by the name that the server uses', async () => {
    const { events, form, onSubmit } = scene([
      Object.assign(pec, { value: ' PEC1 ' }), record({ controlKey: 'owner', beanKey: 'ownerName' }),
      record({ controlKey: 'ulbCode', value: '46' }),
    ], success({ ownerName: 'Asha', ulbCode: '99', unknown: 1 }));
    // ' PEC1 ' goes out trimmed, and 'kind~1' becomes the field `kind` with '1'. In the reply
    // `ownerName` reaches `owner` through its `beanKey`, the municipality's '99' is ignored, and
    // `unknown` has no field to go to.
    await events.handle(pec);
    expect(onSubmit.mock.calls[0][0]).toMatchObject({ pecNo: 'PEC1', serviceName: 'find', kind: '1' });
    expect(form.value).toMatchObject({ owner: 'Asha', ulbCode: '46' });
  });

  it('is emptied when the server refuses it, and kept when no answer comes', async () => {
    const refused = scene([Object.assign(pec, { value: 'X' })], of({ result: '-1', errorMsg: 'Unknown number' }));
    await refused.events.handle(pec);
    expect([refused.form.value['pecNo'], refused.alerts]).toEqual(['', ['Unknown number']]);
    // Without a given answer the reply is undefined: the input survives and nothing is alerted
    // here.
    const lost = scene([Object.assign(pec, { value: 'X' })]);
    await lost.events.handle(pec);
    expect([lost.form.value['pecNo'], lost.alerts]).toEqual(['X', []]);
    // An empty field must not cause a request at all.
    const empty = scene([Object.assign(pec, { value: '' })]);
    await empty.events.handle(pec);
    expect(empty.onSubmit).not.toHaveBeenCalled();
  });

  it('fills what the department says, and empties it with the key', async () => {
    const { events, page, form, onSubmit } = scene([Object.assign(pec, { value: 'A' }), record({ controlKey: 'owner' })],
      success({ name: 'Asha' }));
    const lookUp: LookUp = { key: 'pecNo', label: 'PEC', service: 'find', request: (no) => ({ no }), fills: { owner: 'name' } };
    // The rule applies because both its service and its key match the control; it can be added
    // late, as it is looked up on each event.
    Object.assign(page.dcs, { rules: { lookUps: [lookUp] } });
    await events.handle(pec);
    expect([form.value['owner'], onSubmit.mock.calls[0][0]]).toMatchObject(['Asha', { no: 'A', ulbCode: '46' }]);
    // Emptying the key must also clear what an earlier answer filled, or the owner of another
    // number would remain.
    form.controls['pecNo'].setValue('');
    await events.handle(pec);
    expect(form.value['owner']).toBe('');
  });

  it('in a row sends that row, and fills only it', async () => {
    const micr = record({ controlKey: 'micr', eventService: 'bank' });
    const { events, form, onSubmit } = scene([record({ controlKey: 'accounts', controlType: 'addrow' })],
      success({ bank: 'Town', other: 1 }));
    // The place names the array and the index of the row, which sends the look-up to that row
    // instead of the form.
    await events.handle(micr, { addrowKey: 'accounts', position: 0 });
    expect(onSubmit.mock.calls[0][0]).toMatchObject({ micr: '12', inputMicrCode: '12', langId: '1', userId: '7' });
    // `other` has no control in the row and is dropped.
    expect(form.value['accounts']).toEqual([{ micr: '12', bank: 'Town' }]);
  });
});

it('a changed choice empties everything below it, and shows the field for others', async () => {
  const list = (controlKey: string, dependantChield?: string) =>
    record({ controlKey, controlType: 'dropdown', dependantChield, value: '5' });
  const country = Object.assign(list('country', 'state'), { ddTableName: 'CMN_COUNTRY_MST', value: '7' });
  const { events, form } = scene([country, Object.assign(list('state', 'district'), { ddTableName: 'CMN_STATE_MST' }),
    list('district', 'city'), list('city')]);
  // The third argument marks a repeated pass over an unchanged choice, which must empty nothing.
  await events.onChangeDropDown(country, {}, true);
  expect(form.value).toMatchObject({ state: '5', district: '5', city: '5' });
  // A real change runs down the whole chain, from state through district to city, and leaves the
  // country itself alone.
  await events.onChangeDropDown(country);
  expect(form.value).toMatchObject({ country: '7', state: '', district: '', city: '' });
  // The number 9 has to match the text '9', so `isHidden` goes from 1 to 0.
  const kind = Object.assign(list('kind'), { ddOthersId: '9', ddOthersControlKey: 'other', value: 9 });
  const other = record({ controlKey: 'other', isHidden: 1 });
  await scene([kind, other]).events.onChangeDropDown(kind);
  expect(other.isHidden).toBe(0);
});
