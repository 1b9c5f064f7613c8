/*
 * Checks the water, drainage and plumber forms by opening them against canned server answers and
 * using them as a citizen would. Each test opens a form by its application id, types, chooses and
 * submits, then looks at the values, the locks, the messages told and the last request. Answers
 * are looked up by service name and may be functions of the request; some tests replace them
 * halfway to let the server change its mind. The constants at the top are shared, so tests spread
 * them into new objects instead of editing them.
 */
import { FormArray } from '@angular/forms';
import { Checklist } from '../../../model/checklist/checklist';
import { Reply } from '../../common/http/backend';
import { FormOptions, OpenedForm, openForm } from '../../../testing/open-form';

/**
 * Ravi stands before Asha on purpose for the first test, which expects the form to offer Asha
 * first.
 */
const LISTS = { waterConnectionCustomBean: {
  plumberLicList: [{ columnId: '2', columnName: 'Ravi' }, { columnId: '1', columnName: 'Asha' }],
  connectionSizeList: [{ columnId: '9', columnName: '15 mm' }],
} };
/**
 * The register answers with labels as keys and gives the type of property and building as lists of
 * one. The codes equal those in RECORD, so both describe the same house.
 */
const PROPERTY = {
  'Zone': '46001', 'Ward': '460011', 'Apartment or Building number or Shop number': '12 Lake View', 'Street Name': 'Station Road',
  'Area': 'Old Town', 'Property Pin Code': '390046', 'Country': '100000', 'State': '11', 'District': '300013', 'City': '301046',
  'Property Type': ['140210879'], 'Building Group': ['150310902'], 'Building Type': ['150310913'],
  'Owner Details': [{ 'Owner Name': 'Asha Verma', 'Mobile No.': '9000000001' }],
};
/**
 * Each address line is built twice, houseName as A and presentHouseName as B, so a mix-up of the
 * two addresses shows. The closeType of -1 has to count as no answer: the closing test is told of
 * something mandatory until one is chosen.
 */
const RECORD = {
  waterConId: '15', ulbCode: '46', connectionUse: '2', applicationType: '1', societyName: 'Lake View Society', zone: '46001',
  ward: '460011', ownerName: 'Asha Verma', mobileNumber: '9000000001', connectionSize: '9', plumberLicId: '1',
  plumberMobNo: '9000000003', closeType: '-1', typeOfProperty: '140210879', buildingGroup: '150310902', usageType: '150310913',
  ...Object.fromEntries(['houseName', 'streetName', 'areaName'].flatMap((line) =>
    [[line, 'A'], [`present${line[0].toUpperCase()}${line.slice(1)}`, 'B']])),
  countryCode: '100000', stateCode: '11', districtCode: '300013', cityCode: '301046', pincode: '390046',
  presentCountryCode: '100000', presentStateCode: '11', presentDistrictCode: '300013', presentCityCode: '301046',
  presentPincode: '390046',
  WdWaterSocietyDtlsBean: [{
    tenementNumberSoc: '4600101', mobileNumberSoc: '9000000001', ownerNameSoc: 'Asha', propertyTaxSoc: null,
    emailIdSoc: 'asha@example.com', blockNumberSoc: 'A1',
  }],
};

/**
 * Answers are merged apart from the other options, so a test adds to the default lists or replaces
 * them by using the same service name.
 */
const open = (appId: number, { answers, ...options }: FormOptions = {}) => openForm(appId, {
  moduleId: 7, answers: { loadWaterConnectionPortalApp: { Result: '1', ...LISTS }, ...answers }, ...options,
});
const isLocked = (form: OpenedForm, key: string) => form.form.controls[key].disabled;
/**
 * Reads the latest request at the time of the call, so it has to follow the submit it is meant to
 * check.
 */
const last = (form: OpenedForm): Reply => form.requests.at(-1)!;

describe('the rules of water, drainage and plumber forms', () => {
  it('fill the place of an own connection from its tenement, and free it for others', async () => {
    const form = await open(52, { answers: {
      // Only one tenement is known; any other number is refused with a message.
      getPropertyTaxDtlsByTenementNo: ({ tenementNumber }) =>
        (tenementNumber === '4600101' ? { Result: '1', ...PROPERTY } : { Result: '-1', errorMsg: 'Unknown' }),
      getPtDues: { Result: '1', DUES: '1840' },
    } });
    expect([form.options('plumberLicId'), form.options('connectionSize')]).toEqual([['Asha', 'Ravi'], ['15 mm']]);
    await form.choose('connectionUse', '1');
    expect(['zone', 'cityCode', 'usageType'].every((key) => isLocked(form, key))).toBe(true);
    await form.type('tenementNumber', '4600101');
    // Two answers meet here: the tax comes from the dues, the rest from the property.
    expect(form.values).toMatchObject({
      propertyTax: '1840', ward: '460011', streetName: 'Station Road', usageType: '150310913', ownerName: 'Asha Verma',
    });
    expect(form.options('usageType')).toContain('Owner lives here');
    await form.type('tenementNumber', '7');
    expect(form.told).toEqual(['Unknown']);
    // A refused number takes with it what the earlier number had filled in, not just itself.
    expect(form.values).toMatchObject({ tenementNumber: '', propertyTax: '', ward: '', streetName: '' });
    // Filled once more, so that the change of municipality has something to clear.
    await form.type('tenementNumber', '4600101');
    await form.choose('ulbCode', '47');
    expect(form.values).toMatchObject({ tenementNumber: '', propertyTax: '', zone: '', ward: '', streetName: '' });
    await form.choose('connectionUse', '3');
    // With use 3 the place is open again and the tenement is no longer required.
    expect([isLocked(form, 'zone'), form.page.getControlDetails('tenementNumber')!.isRequired]).toEqual([false, 0]);
  });

  it('let the citizen write what the register does not know, and take the own house from it again', async () => {
    // The owner comes without a mobile number and the dues are the number 0, two answers that are
    // easily taken for nothing.
    const form = await open(52, { answers: {
      getPropertyTaxDtlsByTenementNo: { Result: '1', ...PROPERTY, 'Owner Details': [{ 'Owner Name': 'Asha Verma' }] },
      getPtDues: { Result: '1', DUES: 0 },
    } });
    await form.choose('connectionUse', '1');
    await form.type('tenementNumber', '4600101 ');
    // A tax of 0 has to stay 0 and not turn into an empty field. The name that the register knows
    // is locked, the number it lacks stays open.
    expect(form.values).toMatchObject({ propertyTax: 0, mobileNumber: '' });
    expect([isLocked(form, 'ownerName'), isLocked(form, 'mobileNumber')]).toEqual([true, false]);
    await form.choose('connectionUse', '2');
    await form.type('ownerName', 'Ravi Joshi');
    await form.choose('connectionUse', '1');
    // The tenement is not typed again: going back to use 1 alone must replace Ravi Joshi with the
    // registered owner.
    expect([form.values['ownerName'], isLocked(form, 'ownerName')]).toEqual(['Asha Verma', true]);
  });

  it('ask again for plumbers that did not come, and keep what was answered meanwhile', async () => {
    // The undefined answer overrides the default of open, so the form starts without plumbers and
    // sizes.
    const form = await open(52, { answers: { loadWaterConnectionPortalApp: undefined } });
    await form.type('tenementNumber', '7');
    // Set before the submit, so that the second request for the lists succeeds. The tenement typed
    // in between must survive it.
    form.answers['loadWaterConnectionPortalApp'] = { Result: '1', ...LISTS };
    // Who misses them fails the check.
    await form.submit();
    expect([form.options('plumberLicId'), form.values['tenementNumber']]).toEqual([['Asha', 'Ravi'], '7']);
    // Another municipality may lay other pipes.
    await form.choose('connectionSize', '9');
    // Size 9 is no longer offered, only 8, so the chosen size has to be emptied. The plumbers are
    // left out altogether, which leads to the message below.
    form.answers['loadWaterConnectionPortalApp'] = { Result: '1', waterConnectionCustomBean: {
      connectionSizeList: [{ columnId: '8', columnName: '20 mm' }],
    } };
    await form.choose('ulbCode', '47');
    expect([form.values['connectionSize'], form.told.at(-1)]).toEqual(['', expect.stringContaining('no licensed plumber')]);
  });

  it('offer for drains only what there is for drains', async () => {
    const form = await open(57);
    // Whole lists are compared, so a choice too many fails as well as one too few.
    expect([form.options('connectionUse'), form.options('applicationType')])
      .toEqual([['Individual connection', 'Society connection'], ['New connection']]);
  });

  // Each row holds the key in the server's answer, a part of the expected message and, in the last
  // row, a text of the server's own. The key x is one without a special message and ends in the
  // general error.
  it.each<[string, string, string?]>([
    ['5', 'For Consumer number 123, application for'], ['I', 'This number is not valid'], ['G', 'temporar'],
    ['R', 'For Consumer number 123, application not found'], ['x', 'There is an error'], ['T', 'Closed today', 'Closed today'],
  ])('say why a number can not be closed: %s', async (ajaxKey, text, errorMsg) => {
    // Result is 1 in each case, so the form has to judge by ajaxKey and errorMsg.
    const form = await open(56, { answers: { getWdCloseLicValidationPortalApp: { Result: '1', ajaxKey, errorMsg } } });
    await form.type('waterConNumber', '123');
    await form.submit();
    // The check is still the last request, so a refusal was not followed by another one.
    expect(last(form)).toMatchObject({
      applicationId: '1500002', apptype: '4', connectionType: '1', langId: '1', plumberLicId: '0',
    });
    expect(form.told.at(-1)).toContain(text);
  });

  it('open the connection that was found, again and again', async () => {
    // Starts with an empty connection. The answer below returns this same object, so filling it
    // later changes what the server says.
    const found: Reply = { Result: '1', ...LISTS, waterConnectionBean: {} };
    // Here T comes without an errorMsg and lets the form go on, whereas T with a text is refused
    // in the test before.
    const form = await open(59, { answers: {
      getWdCloseLicValidationPortalApp: { Result: '1', ajaxKey: 'T' },
      // One service answers two questions: with a connection number it gives the connection,
      // without one the lists for opening the form.
      loadWaterConnectionPortalApp: ({ waterConnectionNumber }) => (waterConnectionNumber ? found : { Result: '1', ...LISTS }),
    } });
    await form.type('waterConNumber', '123');
    await form.submit();
    // The number may be closed, yet the connection is empty: that has to end in an error and not
    // open a page.
    expect(form.told.at(-1)).toContain('There is an error');
    found['waterConnectionBean'] = RECORD;
    await form.submit();
    expect(last(form)).toMatchObject({
      waterConnectionNumber: '123', applicationId: '1500006', processNameForm: 'CloseDrainageConnectionRegistration',
      waterConnectionBean: { connectionType: '2', waterConNumber: '123', applicationTypeId: '1500006' },
    });
    // A second submit must open the page again and not be held back by the first.
    await form.submit();
    // Exactly two pages are expected, so the submit with the empty connection opened none. The
    // lists of the reply are not to travel along in the record.
    expect(form.pages.map(([, given]) => given)).toMatchObject(Array.from({ length: 2 }, () => ({
      previousAppId: 59, preloadedFormData: { waterConId: '15', plumberLicList: undefined }, applicationMenu: { appId: 57 },
    })));
  });

  it('close a connection as it stands, once it is said how', async () => {
    // When it was new, both addresses were the same; the register has forgotten a member since.
    const form = await open(52, {
      params: { previousAppId: 56, preloadedFormData: { ...RECORD, saveSameAsPerAdd: '1', propertyTax: '7' } },
      answers: {
        getPropertyTaxDtlsByTenementNo: { Result: '-1', errorMsg: 'Unknown' },
        handleSaveCloseWaterConnectionPortalApp: { Result: '1', waterConnectionBean: { applicationNumber: 'W7' } },
      },
    });
    // Filtering for fields that are not locked lets a failure name the field that is open by
    // mistake.
    expect(['ownerName', 'houseName', 'presentHouseName', 'connectionSize', 'ulbCode']
      .filter((key) => !isLocked(form, key))).toEqual([]);
    await form.type('closeRemark', 'We move');
    await form.submit();
    // The remark alone is not enough; the way of closing is still to be chosen.
    expect(form.told.at(-1)).toContain('mandatory');
    await form.choose('closeType', '1500301');
    await form.submit();
    expect(form.told.at(-1)).toContain('W7');
    // Locked fields have to be sent too, such as the name of the society. The stored
    // saveSameAsPerAdd of 1 becomes 0, because the addresses differ: A in one, B in the other. The
    // member's row goes out although the register answers Unknown for its tenement.
    expect(last(form)).toMatchObject({
      serviceName: 'handleSaveCloseWaterConnectionPortalApp', applicationId: '1500005',
      processNameForm: 'getWdCloseLicValidationPortalApp',
      waterConnectionBean: {
        waterConId: '15', closeType: '1500301', societyName: 'Lake View Society', presentHouseName: 'B', propertyTax: '7',
        saveSameAsPerAdd: '0',
        WdWaterSocietyDtlsBean: [{ tenementNumberSoc: '4600101', ownerNameSoc: 'Asha' }],
      },
    });
  });

  // The last entry of a row lists what has to be reported as unanswered around the plumber. Only
  // the old connection, with applicationType 3, may be closed without one.
  it.each<[string, Reply, string[]]>([
    ['a temporary connection that belongs to no house', { connectionUse: '3', applicationType: null }, ['plumberLicId']],
    ['an old connection that no plumber has laid', { connectionUse: '1', applicationType: '3', tenementNumber: '4600101' }, []],
    ['the connection of a society whose members nobody knows', { tenementNumber: '4600101' }, ['plumberLicId']],
  ])('close %s', async (_, record, asked) => {
    // The row's own record is spread last, so it wins over the emptied plumber and members set for
    // all three cases.
    const form = await open(52, { params: { previousAppId: 56, preloadedFormData: {
      ...RECORD, plumberLicId: null, plumberMobNo: null, WdWaterSocietyDtlsBean: [], ...record,
    } } });
    await form.choose('closeType', '1500301');
    await form.type('closeRemark', 'We move');
    expect([isLocked(form, 'tenementNumber'), form.missingBeside('plumberLicId')]).toEqual([true, asked]);
    // An empty list of members must not make the society's part of the form incomplete.
    expect(form.missingBeside('societyName')).toEqual([]);
  });

  it('send no answer that the use of a connection has hidden, and no tenement that is not known', async () => {
    const form = await open(52, { answers: { handleSaveWaterConnectionPortalApp: { Result: '1' } } });
    // Chosen before the use, so that a real answer is there when use 3 hides it.
    await form.choose('applicationType', '3');
    await form.choose('connectionUse', '3');
    // Writes to controls directly, hidden ones included. Without values such as the society's name
    // there would be nothing to leave out at the end.
    form.form.patchValue({ ...RECORD, connectionUse: '3', applicationType: '3', WdWaterSocietyDtlsBean: [] });
    // Takes the documents out of play, so that the submit is stopped by the tenement alone.
    vi.spyOn(form.page.checklistPage[0], 'missing').mockReturnValue(undefined);
    // No answer is set up for looking up a tenement, so this number stays unknown and blocks
    // sending. Emptied, it passes, as use 3 does not require it.
    await form.type('tenementNumber', '4600101');
    await form.submit();
    expect(form.told.at(-1)).toBe('Please check Tenement Number');
    await form.type('tenementNumber', '');
    await form.submit();
    const { applicationType, waterConnectionBean: sent } = last(form);
    expect([applicationType, sent.connectionUse, sent.plumberLicId]).toEqual([null, '3', '1']);
    // Matches applicationType and applicationTypeName at the end of a key and anything that begins
    // with society; a key such as applicationTypeId is not caught by it.
    expect(Object.keys(sent).filter((key) => /applicationType(Name)?$|^society/.test(key))).toEqual([]);
  });

  it('license plumbers whose experience fits what they learnt', async () => {
    const form = await open(50, { answers: {
      handleSavePlumberLicenseRequest: { Result: '1', plumberLicenseBean: { applicationNumber: 'P7' } },
    } });
    // Years are counted back from today, so the limits of age and experience hold whenever the
    // test runs.
    const year = new Date().getFullYear();
    await form.type('dateOfBirth', `${year - 10}-01-01`);
    expect([form.told.at(-1), form.values['dateOfBirth']]).toEqual([expect.stringMatching(/must be above 18/), '']);
    await form.type('dateOfBirth', '1990-01-01');
    // RECORD belongs to a connection, but patchValue skips keys without a control, so only the
    // fields that both share, such as the address, are filled.
    form.form.patchValue({ ...RECORD, licenseType: '2', firstName: 'Asha', lastName: 'Verma', presentLandmarkName: 'B' });
    // Takes the first row, so the form has to open with one in each list.
    const row = (list: string) => (form.form.controls[list] as FormArray).at(0);
    // Passing three years ago leaves room for three years of work: 4 is refused as not matching, 3
    // is accepted.
    row('wdPlumberEducationDtlsBean').patchValue({
      applicantQualificationList: '1500311', instituteName: 'Town School', yearOfPassing: String(year - 3), branchName: 'A',
    });
    row('wdPlumberExperienceDtlsBean').patchValue({ organizationName: 'Builders', yearsOfExp: '4' });
    // Both certificates have to come with it now.
    await form.submit();
    expect(form.told.at(-1)).toContain('Qualification certificate,Experience certificate');
    // Set only after the message about both certificates has been seen; from here on the documents
    // no longer stop the submit.
    vi.spyOn(form.page.checklistPage[0], 'missing').mockReturnValue(undefined);
    await form.submit();
    expect(form.told.at(-1)).toContain('do not match');
    row('wdPlumberExperienceDtlsBean').patchValue({ yearsOfExp: '3' });
    await form.submit();
    expect(form.told.at(-1)).toContain('P7');
    // The total experience is sent as a string, taken from the single row with 3 years.
    expect(last(form)).toMatchObject({
      applicationId: '1500013', plumberLicenseBean: { totalExp: '3', wdPlumberEducationDtlsBean: [{ yearOfPassing: String(year - 3) }] },
    });
  });

  it('ask for the proof of a licence that is renewed from the start', async () => {
    // The stored education holds a null beside a real row, which must not disturb the opening. The
    // experience is empty, so its certificate is not demanded.
    const form = await open(50, { params: { previousAppId: 51, preloadedFormData: {
      licenseType: '1', wdPlumberEducationDtlsBean: [null, { yearOfPassing: '2005' }], wdPlumberExperienceDtlsBean: [],
    } } });
    // The cast opens the way to checklistItems, which the declared type of the page does not offer
    // here.
    const [{ checklistItems }] = form.page.checklistPage as unknown as { checklistItems: Checklist[] }[];
    expect(checklistItems.filter((one) => one.mandatory === 'Y').map((one) => one.checkListDocumentName)).toEqual(['Qualification certificate']);
    expect(form.values).toMatchObject({ isRenewSearch: 'true', apptype: '1', processNameForm: 'RenewPlumberLicenseRegistration' });
  });

  it('ask of an address that is stored for its PIN code, once it lies in India, but for no landmark', async () => {
    // Country, PIN code and landmark are left out: the first two have to be asked for, the
    // landmark must not appear among them.
    const address = { presentHouseName: '7', presentStreetName: 'Market Road', presentAreaName: 'Old Town' };
    const form = await open(50, { params: { previousAppId: 51, preloadedFormData: address } });
    // A function and not a value, so that it is worked out anew after the country is chosen.
    // Locked fields are dropped, since the citizen could not fill them.
    const missing = () => form.missingBeside('presentPincode').filter((key) => !isLocked(form, key));
    expect(missing()).toEqual(['presentCountryCode']);
    await form.choose('presentCountryCode', '100000');
    // The PIN code is asked for only now: before a country was chosen, the country was the sole
    // thing reported.
    expect(missing()).toEqual(['presentStateCode', 'presentPincode']);
  });
});
