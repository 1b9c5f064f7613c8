/*
 * Drives the water connection page as a citizen would: each test opens it with canned answers
 * keyed by service name, types into fields, and then looks at the form's values, the messages told
 * and the requests sent. Changing `form.answers` in the middle of a test changes what the next
 * request gets, which is how a late or different reply is played. The cases cover new applications
 * first and then actions on stored connections, where `appType` and a connection bean are passed
 * as page parameters.
 */
import { TestBed } from '@angular/core/testing';
import { FormArray, FormGroup } from '@angular/forms';
import { KNOWN_RECORDS } from '../../../sandbox/known-records';
import { Reply } from '../../services/common/http/backend';
import { openPage } from '../../testing/open-form';
import { WaterConnectionPage } from './connection.page';

/**
 * What the register answers for a house. It holds no mobile number and no 'Postal' entries, and
 * several tests rest on these gaps.
 */
const HOUSE: Reply = {
  'Zone': '46001', 'Ward': '460011', 'Apartment or Building number or Shop number': '12 Lake View', 'Street Name': 'Station Road',
  'Area': 'Old Town', 'Property Pin Code': '390046', 'Country': '100000', 'State': '11', 'District': '300013', 'City': '301046',
  'Property Type': ['140210879'], 'Building Group': ['150310902'], 'Building Type': ['150310913'],
  'Owner Details': [{ 'Owner Name': 'Asha Verma' }],
};
/**
 * The plumbers as the server sends them, with `columnId` and `columnName`; the page's own lists
 * use `dropdownId` and `dropdownValue`.
 */
const PLUMBERS = { Result: '1', waterConnectionCustomBean: { plumberLicList: [{ columnId: '1', columnName: 'Asha' }] } };

const ASHA = { dropdownId: '1', dropdownValue: 'Asha' };
/**
 * Answers given by a test come last and replace a default as a whole, without merging. A service
 * set to undefined stands for a reply that did not come. The page starts with a plumber already in
 * its parameters.
 */
const open = (answers: Reply = {}) => openPage(WaterConnectionPage, { params: { plumberLicList: [ASHA] }, answers: {
  loadWaterConnectionPortalApp: PLUMBERS, getPropertyTaxDtlsByTenementNo: { Result: '1', ...HOUSE },
  getPtDues: { Result: '1', DUES: 0 }, ...answers,
} });

describe('a connection that is applied for by hand', () => {
  it('lets the citizen write what the register does not know of the own house, and correct it', async () => {
    const form = await open();
    await form.type('connectionUse', '1');
    // The blank at the end must go before the number is used, and dues of 0 must show as '0' and
    // not as an empty field.
    await form.type('tenementNumber', '4600101 ');
    expect(form.values).toMatchObject({ tenementNumber: '4600101', ownerName: 'Asha Verma', propertyTax: '0' });
    const locked = (name: string) => form.form.controls[name].disabled;
    // The register knows the owner, so that field is locked; it sent no mobile number, so that one
    // stays open.
    expect([locked('ownerName'), locked('mobileNumber')]).toEqual([true, false]);
    await form.type('mobileNumber', '9000000001');
    // The same number once more: the mobile number now filled in by hand must not be taken for one
    // from the register and locked.
    await form.type('tenementNumber', '4600101');
    expect(locked('mobileNumber')).toBe(false);
  });

  it('leaves the address of who lives abroad there when another municipality is chosen', async () => {
    const form = await open();
    await form.type('ulbCode', '47');
    expect(form.values['cityCode']).toBe('301047');
    // A country other than the register's '100000' marks an address abroad. Before it was typed,
    // the new municipality did move the city along.
    await form.type('countryCode', '133');
    await form.type('ulbCode', '46');
    expect(form.values['countryCode']).toBe('133');
  });

  it('asks for a municipality where it does not offer that of the citizen', async () => {
    const form = await openPage(WaterConnectionPage, { citizen: { ulbCode: '201' } });
    await form.submit();
    expect(form.values['ulbCode']).toBe('');
  });

  it('asks for no building group where the phone knows none, and for one where it does', async () => {
    // The spread of the house comes first, so that the empty lists after it win.
    const form = await open({ getPropertyTaxDtlsByTenementNo: {
      Result: '1', ...HOUSE, 'Property Type': ['77'], 'Building Group': [], 'Building Type': [] } });
    await form.type('connectionUse', '1');
    await form.type('tenementNumber', '4600101');
    form.page['frame'].slides.slideTo(3);
    await form.settle();
    const group = form.form.controls['buildingGroup'];
    // For type '77' the empty group is valid. Once '140210879' is chosen the same empty value is
    // not, so the rule has to be worked out again when the type changes.
    expect([form.values['typeOfProperty'], group.value, group.valid]).toEqual(['77', '', true]);
    await form.choose('typeOfProperty', '140210879');
    expect(group.valid).toBe(false);
  });

  it('takes the own house from the register again after it was written over for others', async () => {
    const form = await open();
    await form.type('connectionUse', '1');
    await form.type('tenementNumber', '4600101');
    await form.type('connectionUse', '2');
    await form.type('ownerName', 'Ravi Joshi');
    // The tenement number is not typed again here: the change of use alone has to bring the
    // register's owner back.
    await form.type('connectionUse', '1');
    expect(form.values['ownerName']).toBe('Asha Verma');
  });

  it('asks again for dues that did not come, once the number is left anew', async () => {
    const form = await open({ getPtDues: undefined });
    await form.type('tenementNumber', '4600101');
    expect(form.values['propertyTax']).toBe('');
    // The number stays the same, so the page may skip a repeated question only when the earlier
    // one was answered.
    form.answers['getPtDues'] = { Result: '1', DUES: 1840 };
    await form.type('tenementNumber', '4600101');
    expect(form.values['propertyTax']).toBe('1840');
  });

  it('keeps what members have typed when the municipality changes, and asks nothing for their old houses', async () => {
    const form = await open({ loadWaterConnectionPortalApp: { Result: '0', errorMsg: 'Closed' } });
    await form.type('connectionUse', '2');
    // A function, so that the row is looked up in the form array at each use and not held across a
    // change.
    const member = () => (form.form.controls['societydetails'] as FormArray<FormGroup>).at(0);
    await form.type('tenementNumberSoc', '4600101', member());
    await form.type('emailIdSoc', 'ravi@example.com', member());
    // Set before the municipality changes: a question about the old house would now add 'Unknown'
    // to the messages, so the single 'Closed' proves that none was asked.
    form.answers['getPropertyTaxDtlsByTenementNo'] = { Result: '0', errorMsg: 'Unknown' };
    await form.type('ulbCode', '47');
    expect(form.told).toEqual(['Closed']);
    // What hangs on the house is emptied, since a tenement number belongs to one municipality; the
    // typed email stays.
    expect(member().getRawValue()).toMatchObject({
      tenementNumberSoc: '', ownerNameSoc: '', propertyTaxSoc: '', emailIdSoc: 'ravi@example.com',
    });
    // The plumbers are still missing, but the municipality is known.
    form.answers['getPropertyTaxDtlsByTenementNo'] = { Result: '1', ...HOUSE };
    await form.type('tenementNumberSoc', '4700101', member());
    expect(form.requests.at(-1)).toMatchObject({ serviceName: 'getPtDues', ulbCode: '47' });
  });

  it('asks again for the plumbers that did not come, when somebody wants to choose one', async () => {
    const form = await openPage(WaterConnectionPage, { answers: { loadWaterConnectionPortalApp: PLUMBERS } });
    // Calls the list's own `again`, which fetches anew. The page was opened without plumbers in
    // its parameters.
    await form.page.lists['plumberLicId'].again?.();
    expect(form.page.lists['plumberLicId']).toMatchObject([{ dropdownValue: 'Asha' }]);
  });

  it('says at once that a municipality lists no plumber, and again when it is missed', async () => {
    const form = await open({ loadWaterConnectionPortalApp: { Result: '1', waterConnectionCustomBean: {} } });
    // Silent at first, because the parameters brought a plumber. Only the new municipality's empty
    // answer is told, and a submit repeats the same text, which makes two messages.
    expect(form.told).toEqual([]);
    await form.type('ulbCode', '47');
    expect(form.told).toEqual([expect.stringContaining('lists no licensed plumber')]);
    await form.submit();
    expect(form.told.at(-1)).toBe(form.told[0]);
    expect(form.told.length).toBe(2);
  });

  it('names what is missing in the order in which it is shown', async () => {
    const form = await open();
    await form.type('connectionUse', '3');
    form.form.patchValue({ tenementNumber: '4600101', ownerName: 'Asha Verma' });
    // Three steps from slide 0 lead to slide 3. The submit must then go back to the earliest gap
    // and not stop at the one in view.
    [1, 2, 3].forEach(() => form.page.goToNextSlide());
    await form.settle();
    expect(form.page.activeSlide).toBe(3);
    // The plumber is missing here, the zone on the first slide.
    await form.submit();
    expect(form.page.activeSlide).toBe(0);
  });

  it('keeps the present address where the register knows none', async () => {
    const form = await open();
    await form.type('presentHouseName', '7 Market Road');
    await form.type('tenementNumber', '4600101');
    expect(form.values).toMatchObject({ houseName: '12 Lake View', presentHouseName: '7 Market Road', presentStateCode: '11' });
    // With postal entries the register's address replaces the present one entirely: the house name
    // typed by hand is emptied, as the reply has none.
    form.answers['getPropertyTaxDtlsByTenementNo'] = { Result: '1', ...HOUSE, 'Postal City': '301047', 'Postal Area': 'Lake' };
    await form.type('tenementNumber', '4600102');
    expect(form.values).toMatchObject({ presentHouseName: '', presentAreaName: 'Lake', presentCityCode: '301047' });
  });

  it('asks for another plumber when the one of an old connection is no longer on the list', async () => {
    // The list has the id as the number 1 and the connection as a string, and '1' must still be
    // found. For '2' the mobile number goes together with its plumber.
    const openFor = (plumberLicId: string) => openPage(WaterConnectionPage, { params: {
      appType: 1, waterConnectionBean: { plumberLicId, plumberMobNo: '9', plumberLicList: [{ dropdownId: 1, dropdownValue: 'Asha' }] },
    } });
    expect((await openFor('2')).values).toMatchObject({ plumberLicId: '', plumberMobNo: '' });
    // A test module can't be configured again once it has been used, so a second page in one test
    // needs a reset.
    TestBed.resetTestingModule();
    expect((await openFor('1')).values).toMatchObject({ plumberLicId: '1', plumberMobNo: '9' });
  });

  it('closes a temporary connection that belongs to no house, and leaves its owner to one whose number is missing', async () => {
    // The undefined number stands after the spread, so it removes the one of the known record. The
    // register names another owner than the record, which shows whose name is kept in the end.
    const openWithout = (connectionUse: string) => openPage(WaterConnectionPage, {
      params: { appType: 4, waterConnectionBean: { ...KNOWN_RECORDS['connection']['WC1'], connectionUse, tenementNumber: undefined } },
      answers: { getPropertyTaxDtlsByTenementNo: { Result: '1', ...HOUSE, 'Owner Details': [{ 'Owner Name': 'Ravi Joshi' }] } },
    });
    const temporary = await openWithout('3');
    await temporary.type('closeType', '1500301');
    await temporary.type('closeRemark', 'Sold');
    await temporary.submit();
    expect(temporary.requests.at(-1)!['waterConnectionBean']).toMatchObject({ connectionUse: '3', closeRemark: 'Sold' });
    TestBed.resetTestingModule();
    const own = await openWithout('1');
    await own.type('tenementNumber', '4600102');
    expect(own.values).toMatchObject({ tenementNumber: '4600102', ownerName: 'Asha Verma' });
  });

  it('goes without the mobile number of its plumber when the server refuses it, but not while it is unanswered', async () => {
    // A refusal is an answer: it is told once and saving goes on. With undefined there is no
    // answer yet, and the submit stops at the plumber.
    const form = await open({ getPlumberMobileNumberPortalApp: { Result: '-1', errorMsg: 'No number' } });
    form.form.patchValue({ ...KNOWN_RECORDS['connection']['WC1'], connectionUse: '1' });
    await form.type('plumberLicId', '1');
    expect(form.told).toEqual(['No number']);
    await form.submit();
    expect(form.requests.at(-1)!['serviceName']).toBe('handleSaveWaterConnectionPortalApp');
    form.answers['getPlumberMobileNumberPortalApp'] = undefined;
    await form.type('plumberLicId', '2');
    await form.submit();
    expect(form.told.at(-1)).toBe('Please check Plumber Name');
  });

  it('has no name of the former pipe beside the new one, when the connection comes from the tile', async () => {
    // The size's name describes the old pipe, so it must be emptied when the size changes. The
    // zone is untouched and keeps its name.
    const form = await openPage(WaterConnectionPage, { params: { appType: 3, waterConnectionBean: {
      ...KNOWN_RECORDS['connection']['WC1'], connectionSizeName: '15 mm', zoneName: 'East Zone',
    } } });
    await form.type('changeOfUseRemark', 'A shop');
    await form.type('connectionSize', '1500322');
    await form.submit();
    expect(form.requests.at(-1)!['waterConnectionBean']).toMatchObject(
      { connectionSize: '1500322', connectionSizeName: '', zoneName: 'East Zone' });
  });

  it('asks for the number of a house that was left empty', async () => {
    const form = await open();
    await form.type('connectionUse', '2');
    // Leaving the field empty gives the message alone; no request may go out without a number.
    await form.type('tenementNumberSoc', '', (form.form.controls['societydetails'] as FormArray<FormGroup>).at(0));
    expect([form.told, form.requests]).toEqual([['Please select Tenement Number First...'], []]);
  });

  // The last column is the property tax expected in the request: a stored null becomes '0' for a
  // single connection and stays null for a society. The first row gives the use as a number, the
  // second as a string.
  it.each([
    ['a connection', { connectionUse: 3 }, '0'],
    ['one of a society whose members nobody knows', { connectionUse: '2', societyName: 'Lake View Society' }, null],
  ])('closes %s and sends all else back as the server had it', async (_, kind, propertyTax) => {
    // Holds values that closing doesn't ask for, such as `meter` and a null landmark, to show that
    // they come back unchanged.
    const stored = {
      ...KNOWN_RECORDS['connection']['WC1'], ...kind, plumberLicId: 1, closeType: -1, meter: 'M7',
      landmarkName: null, propertyTax: null,
      saveSameAsPerAdd: '1', emailId: 'asha@example.com',
    };
    // The page gets a copy, so nothing it sets on the bean itself can slip into the expected value
    // below.
    const form = await openPage(WaterConnectionPage, { params: {
      appType: 4, processNameForm: 'closing', serviceName: 'close', waterConnectionBean: { ...stored },
    } });
    await form.submit();
    // Nothing may be sent while the close type and the remark are still to be given.
    expect(form.requests).toEqual([]);
    await form.type('closeType', '1500301');
    await form.type('closeRemark', 'Sold');
    await form.submit();
    // `toEqual` compares the whole bean, so a stored value that was lost or turned into another
    // type fails here: `plumberLicId` must still be the number 1.
    expect(form.requests.at(-1)?.['waterConnectionBean']).toEqual({
      ...stored, closeType: '1500301', closeRemark: 'Sold', propertyTax, saveSameAsPerAdd: '0', connectionType: '1', processNameForm: 'closing',
      serviceName: 'close', applicationId: '1500002', applicationTypeId: '1500002', WdWaterSocietyDtlsBean: [],
      ulbCode: '', langId: '1', userId: '7', receivedFrom: '3',
    });
  });
});
