/*
 * Runs the form builder against the seeded in-memory database: the pages of an application are
 * read, built into a form, then filled, changed and prepared for sending. A case has to await
 * `prepare` first, since that sets up the injector and the shared `builder` on which the other
 * helpers work. The backend answers every post with undefined. The last cases build from hand-made
 * control records instead, for kinds of controls that the seed hardly has.
 */
import { TestBed } from '@angular/core/testing';
import { FormArray, FormGroup } from '@angular/forms';
import { of } from 'rxjs';
import { isFilled } from '../../common/util/values';
import { formControls } from '../../model/dynamicform/form-control';
import { LoginResponse } from '../../model/login/login-response';
import { Sqlite } from '../../platform/sqlite/sqlite';
import { MemorySqlite } from '../../testing/memory-database';
import { SqlStorage } from '../common/db/sql-storage';
import { Backend, Reply } from '../common/http/backend';
import { LoginService } from '../login/login.service';
import { plainKey } from './control-factory';
import { DynamicFormService } from './dynamicform.service';
import { FormPage } from './form-page';
import { KelmoraControlService } from './kelmora-control.service';

/**
 * Shared by the cases, so an expectation on it should name the arguments of a call rather than
 * count calls.
 */
const hooks = vi.fn();
const page = {
  checkForFunctionCall: hooks, applicationMenu: {}, form: new FormGroup({}),
} as unknown as FormPage;

let builder: KelmoraControlService;

async function prepare(langId = '1'): Promise<void> {
  // The builder is listed here because it is not provided in root: each form page is meant to have
  // its own.
  TestBed.configureTestingModule({ providers: [
    KelmoraControlService, { provide: Sqlite, useClass: MemorySqlite },
    { provide: Backend, useValue: { post: () => of(undefined) } },
  ] });
  const storage = TestBed.inject(SqlStorage);
  await storage.createDB();
  await storage.ready();
  // The sender must be known before the builder is made, as the builder reads the user's details
  // while its fields are initialised.
  TestBed.inject(LoginService).setUserDetails(Object.assign(new LoginResponse(), {
    userId: '7', userName: 'asha', mobileNo: '9000000001', ulbCode: '46', langId }));
  builder = TestBed.inject(KelmoraControlService);
}

/**
 * Building writes values and changed keys into the control records, so each build needs records
 * that are freshly read.
 */
async function pagesOf(appId: number): Promise<formControls[][]> {
  const rows = await builder.cmnservices.getFormControlsFromAppId(appId);
  return TestBed.inject(DynamicFormService).populateFormControl(rows);
}

async function build(appId: number, data?: Reply, reply?: Reply): Promise<FormGroup> {
  const form = builder.generateFormGroup(await pagesOf(appId), data, reply, page);
  await builder.rowsReady();
  // Rows from an earlier reply are filled in once `rowsReady` settles, and lists may arrive later
  // still. The pause lets them come in before the lists are followed.
  await new Promise((settled) => setTimeout(settled, 20));
  builder.followLists();
  return form;
}

describe('the form of an application', () => {
  it('builds for every seeded application, in both languages', async () => {
    await prepare();
    const storage = TestBed.inject(SqlStorage);
    const { res } = await storage.query('SELECT DISTINCT APP_ID, LANG_ID FROM DYN_FORM_MST');
    const forms = Array.from({ length: res.rows.length }, (_, i) => res.rows.item(i));
    for (const { APP_ID, LANG_ID } of forms) {
      TestBed.inject(LoginService).getUserDetails().langId = String(LANG_ID);
      const form = builder.generateFormGroup(await pagesOf(Number(APP_ID)), undefined, undefined, page);
      // The builder returns early for these four kinds and puts no control under their key;
      // repeating rows join the form later, which is not awaited here. Boxes and multiple choices
      // pass because their record already bears the changed key.
      const missing = builder.kelmoraGroup.flat().filter((control) =>
        control.controlKey && !form.controls[control.controlKey] && !['addrow', 'header', 'warningheader', 'checkboxlist'].includes(control.controlType ?? ''));
      expect(missing.map((control) => `${APP_ID}/${LANG_ID} ${control.controlKey} ${control.controlType}`)).toEqual([]);
    }
    // Without this an empty seed would pass, as the loop would have nothing to build.
    expect(forms.length).toBeGreaterThan(80);
  }, 30_000);

  it.each<[number, string, string]>([
    [20, 'totalAmount', '1200.5'], [26, 'disabilityPerc', '45'], [32, 'empMaleMan', '0'], [37, 'plotArea', '300.25'],
  ])('%i takes no words where %s is a number', async (appId, key, number) => {
    await prepare();
    const control = (await build(appId)).controls[key];
    // Setting a value by code leaves a control pristine in Angular, so the mark of a citizen's
    // typing has to be set by hand.
    control.markAsDirty();
    const accepted = [number, 'abc', '-2', '1-5'].filter((typed) => {
      control.setValue(typed);
      return control.valid;
    });
    expect(accepted).toEqual([number]);
  });

  it('starts with who sends it, the place of the municipality and lists that hang on each other', async () => {
    await prepare();
    const form = await build(15);
    // The sender's id and "3" come from the builder's fixed values; country, state and city follow
    // from municipality 46.
    expect(form.getRawValue()).toMatchObject({
      userId: '7', ulbCode: '46', estcountry: 100000, eststate: 11, estcmnAddressCity: 301046, receivedFrom: '3' });
    // A list that hangs on another may need more than one pass, so each attempt follows the lists
    // again.
    await vi.waitFor(() => {
      builder.followLists();
      expect(builder.getControlDetails('estcmnAddressCity')?.dropDown.length).toBeGreaterThan(0);
    });
    expect(form.controls['registrationDate'].value).toMatch(/^\d{4}-\d\d-\d\d$/);
  });

  it('that stays open over New Year starts with the new day, unless a day was stored', async () => {
    await prepare();
    // Only the date is faked. `build` waits for a real timeout and would hang if timers were faked
    // too.
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 11, 31) });
    const daysAfter = async (stored?: Reply) => {
      // Set back for each run, because the one before left the clock in the new year.
      vi.setSystemTime(new Date(2026, 11, 31));
      const { controls } = await build(32, stored);
      vi.setSystemTime(new Date(2027, 0, 1));
      builder.syncControls();
      return ['regDate', 'validToDate'].map((key) => controls[key].value as string);
    };
    const days = [await daysAfter(), await daysAfter({ regDate: '2026-12-31', validToDate: '2026-12-31' })];
    // Done before the expectation, so that a wrong day does not leave later cases with a fixed
    // date.
    vi.useRealTimers();
    // On 31 December "today" and the end of the year are the same day, and one becomes 2027-01-01,
    // the other 2027-12-31. The stored days equal those start values, so comparing values could
    // not tell them apart: they stay because their fields count as preloaded.
    expect(days).toEqual([['2027-01-01', '2027-12-31'], ['2026-12-31', '2026-12-31']]);
  });

  it('keeps an address that is known already', async () => {
    await prepare();
    const form = await build(37, { cityCode: '301047', renewal: 0 });
    // The city differs from the 301046 of the citizen's own municipality and must not be replaced
    // by it. The state is not in the record but is known through its city, and 0 is an answer, not
    // a gap.
    await vi.waitFor(() => expect(form.getRawValue()).toMatchObject({ stateCode: 11, cityCode: '301047', renewal: 0 }));
  });

  it('fills beside a record only what nobody sees, whatever that lacks', async () => {
    await prepare();
    const { res } = await TestBed.inject(SqlStorage).query('SELECT DISTINCT APP_ID FROM DYN_FORM_MST');
    const wrong: string[] = [];
    for (let i = 0; i < res.rows.length; i++) {
      const appId = Number(res.rows.item(i)['APP_ID']);
      const starts = (await build(appId)).getRawValue() as Reply;
      const started = builder.kelmoraGroup.flat().filter(({ controlKey = '', controlType = '', isEnabled }) =>
        isFilled(starts[controlKey]) && isEnabled && !['addrow', 'checkbox'].includes(controlType));
      // An input that starts empty is the record's one entry, so the form counts as preloaded
      // while the fields under test are missing from the record.
      const known = builder.kelmoraGroup.flat().find((one) => one.controlType === 'input' && !started.includes(one));
      const values = (await build(appId, { [known?.controlKey ?? '']: 'known' })).getRawValue() as Reply;
      // Wrong is a field where "kept its start value" and "is hidden" disagree: a visible one must
      // have lost the value, a hidden one must still have it.
      wrong.push(...started.filter(({ controlKey = '', isHidden }) => (values[controlKey] === starts[controlKey]) !== !!isHidden)
        .map(({ controlKey }) => `${appId} ${controlKey}`));
    }
    expect([res.rows.length > 0, wrong]).toEqual([true, []]);
  });

  it('checks rows only when something was entered in them, and one of a required list', async () => {
    await prepare();
    const form = await build(32);
    const states = () => ['lsPartnershipDtlsBean', 'lsGumLicBusNatDtlsBean'].map((key) => form.controls[key].valid);
    const restore = builder.setBlankRowsAside(form);
    // A disabled control is not `valid` in Angular, so the first list shows false because it was
    // set aside. The second is required: it stays in the check and fails it while nothing is
    // entered.
    expect([form.controls['lsPartnershipDtlsBean'].disabled, ...states()]).toEqual([true, false, false]);
    restore();
    expect(form.controls['lsPartnershipDtlsBean'].disabled).toBe(false);
    // One filled field is enough to keep the list in the check.
    (form.controls['lsPartnershipDtlsBean'] as FormArray).at(0).get('partnerName')!.setValue('Ravi');
    builder.setBlankRowsAside(form);
    expect(form.controls['lsPartnershipDtlsBean'].disabled).toBe(false);
  });

  it('keeps in mind that a row was taken away, also after a check', async () => {
    await prepare();
    const form = await build(32, { lsPartnershipDtlsBean: [{ partnerName: 'Ravi' }] });
    const list = form.controls['lsPartnershipDtlsBean'] as FormArray;
    builder.removeRowDetails(list, 0, 'lsPartnershipDtlsBean', builder.addrowControlMap['lsPartnershipDtlsBean']);
    // Restored at once: disabling and enabling the list must not wipe out the mark that the
    // removal has left.
    builder.setBlankRowsAside(form)();
    expect(list.dirty).toBe(true);
  });

  it('shows each preloaded row with its own data, and starts a new one empty', async () => {
    await prepare();
    const accounts = [{ mircCode: '390002001', accountNo: '1' }, { mircCode: '390003002' }];
    const form = await build(22, { pfsnlTaxEcRcBankDtlsBean: accounts, userId: 'another', extra: 'kept' });
    const list = form.controls['pfsnlTaxEcRcBankDtlsBean'] as FormArray;
    // The second account has no number, and must show null rather than the "1" of the row before
    // it.
    expect(list.getRawValue().map((row) => [row['mircCode'], row['accountNo']]))
      .toEqual([['390002001', '1'], ['390003002', null]]);
    // New rows are made from the same records as the preloaded ones, so this shows whether data of
    // a row has stuck to them.
    expect(builder.initializeRowDetails(builder.addrowControlMap['pfsnlTaxEcRcBankDtlsBean']).value['mircCode']).toBeNull();
    // The record's sender does not replace the real one, while a value without a control of its
    // name travels on.
    expect([form.controls['userId'].value, form.controls['extra'].value]).toEqual(['7', 'kept']);
    // Positions count from 0, so this is the call for the second account.
    expect(hooks).toHaveBeenCalledWith(['getBankDetails'], 'pfsnlTaxEcRcBankDtlsBean', 1);
  });

  it('drops blank rows before sending and remembers lists with nothing in them', async () => {
    await prepare();
    const form = await build(15);
    const list = form.controls['pfsnlTaxECBankDtlsBean'] as FormArray;
    // The blank row that the form starts with stays first, so the filled one at position 1 has to
    // move up when blank rows are dropped.
    list.push(builder.initializeRowDetails(builder.addrowControlMap['pfsnlTaxECBankDtlsBean']));
    (list.at(1) as FormGroup).controls['accountNo'].setValue('12');
    builder.settingUpAddRow(form);
    expect(list.getRawValue()).toMatchObject([{ accountNo: '12', operationFlag: 'A' }]);
    expect(builder.blankAddrowKeyList).toContain('pfsnlTaxApplRegActTxnDtlsBean');
    (list.at(0) as FormGroup).controls['accountNo'].setValue('');
    builder.settingUpAddRow(form);
    expect(builder.blankAddrowKeyList).toContain('pfsnlTaxECBankDtlsBean');
    // A list whose only row was emptied keeps that row, but the row loses the "A" that it got when
    // it was filled.
    expect(list.at(0).value['operationFlag']).toBeNull();
  });
});

it('a stored list goes out as it was left, under both of its names, and empty when its only row is blank', async () => {
  await prepare();
  // The record and the form's control differ in the first letter of the name. `settingUpAddRow`
  // copies the rows to the server's spelling.
  const form = await build(18, { pfsnlTaxECTenementDtlsBean: [{ ecTenementNumber: '4600102' }] });
  const list = form.controls['PfsnlTaxECTenementDtlsBean'] as FormArray;
  builder.settingUpAddRow(form);
  expect(form.getRawValue()['pfsnlTaxECTenementDtlsBean']).toMatchObject([{ ecTenementNumber: '4600102' }]);
  expect(builder.emptied(form)).toEqual({});
  (list.at(0) as FormGroup).controls['ecTenementNumber'].setValue('');
  builder.settingUpAddRow(form);
  expect(form.getRawValue()['pfsnlTaxECTenementDtlsBean']).toEqual([]);
  // Reported under the form's own key, as the server's spelling already holds an empty list.
  expect(builder.emptied(form)).toEqual({ PfsnlTaxECTenementDtlsBean: [] });
});

it('what a department has emptied under a name of the server goes out empty, once it says so', async () => {
  await prepare();
  const form = await build(32, { mngrMobileNo: '9000000003' });
  form.controls['mngrMobileNo'].setValue('');
  // The number was merely carried along and not answered in a field, so emptying it goes unnoticed
  // until `forget` adds its name to those that are watched.
  expect(builder.emptied(form)).toEqual({});
  builder.forget(['mngrMobileNo']);
  expect(builder.emptied(form)).toEqual({ mngrMobileNo: '' });
});

describe('controls that the seed does not use, or hardly', () => {
  const control = (fields: Partial<formControls>) => Object.assign(new formControls(), { isEnabled: 1 }, fields);

  it('keeps a box and its "1" or "0" together, whoever ticks it', async () => {
    await prepare();
    const box = control({ controlKey: 'agree', controlType: 'checkbox' });
    const form = builder.generateFormGroup([[box]], { agree: '1' });
    // Building has changed the record's key to that of the box, and `plainKey` leads back to the
    // name that the server reads.
    expect([box.controlKey, plainKey(box)]).toEqual(['agree_boolean', 'agree']);
    expect([form.controls['agree'].value, form.controls['agree_boolean'].value]).toEqual(['1', true]);
  });

  it('sends several chosen options as rows, and none when the choice was emptied', async () => {
    await prepare();
    const wards = control({ controlKey: 'wards', controlType: 'dropdown', ddIsMultiSelect: 1,
      ddIsMultiSelectFields: ['id', 'name'], dropDown: [{ dropdownId: 5, dropdownValue: 'North' }] as never });
    const form = builder.generateFormGroup([[wards]], { wards: [{ id: 5, name: 'North' }] });
    // The selection holds ids as texts, yet the row that goes out has the option's own number 5,
    // so options must be found across both types.
    expect(form.controls['wards_ms'].value).toEqual(['5']);
    builder.settingUpMultiSelect(form);
    expect(form.getRawValue()['wards']).toEqual([{ id: 5, name: 'North' }]);
    form.controls['wards_ms'].setValue([]);
    builder.settingUpMultiSelect(form);
    // The rows are built anew from the selection each time, so North does not linger from the call
    // before.
    expect(form.getRawValue()['wards']).toEqual([]);
  });

  it('names the chosen option, and forgets the name with the choice', async () => {
    await prepare();
    const zone = control({ controlKey: 'zone', controlType: 'dropdown',
      dropDown: [{ dropdownId: 5, dropdownValue: 'North' }] as never });
    const form = builder.generateFormGroup([[zone]]);
    const named = (value: unknown) => {
      form.controls['zone'].setValue(value);
      builder.setDropDownNames(form);
      return form.controls['zoneName'].value as unknown;
    };
    // "9" has no option in a list that did arrive, so its name is cleared just as for an empty
    // choice. The number 5 finds the same option as the text "5".
    expect([named('5'), named('9'), named(5), named('')]).toEqual(['North', null, 'North', null]);
  });

  it('leaves a name that the citizen types to him', async () => {
    await prepare();
    const education = control({ controlKey: 'education', controlType: 'dropdown',
      dropDown: [{ dropdownId: 6, dropdownValue: 'Other' }] as never });
    // The form has a field called `educationName` itself, so the builder leaves it alone;
    // otherwise "Other" would overwrite what was typed.
    const form = builder.generateFormGroup([[education, control({ controlKey: 'educationName', controlType: 'input' })]]);
    form.patchValue({ education: '6', educationName: 'Gurukul' });
    builder.setDropDownNames(form);
    expect(form.value).toMatchObject({ education: '6', educationName: 'Gurukul' });
  });

  it('keeps the rules of a number that is filled with the citizen’s own', async () => {
    await prepare();
    const mobile = control({ controlKey: 'mobileNo', controlType: 'input', isRequired: 1, minInputLength: 10 });
    const { mobileNo } = builder.generateFormGroup([[mobile]]).controls;
    // The sender's number replaces the control that was built from the record, and the new control
    // has to take over the record's validators, or the two digits below would pass a minimum of
    // ten.
    expect(mobileNo.value).toBe('9000000001');
    mobileNo.markAsDirty();
    mobileNo.setValue('12');
    expect(mobileNo.valid).toBe(false);
  });
});
