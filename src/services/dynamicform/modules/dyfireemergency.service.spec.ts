/*
 * Checks the fire certificate's rules on the renewal form, number 37, on the search that leads to
 * it, number 38, and from a menu where no form is involved. Most tests open a renewal from one
 * stored certificate, change some answers and compare the record that is sent. The search tests
 * follow a found row to the page that it opens. Server answers are given by service name, and a
 * test replaces only those that matter to it.
 */
import { TestBed } from '@angular/core/testing';
import { PageStack } from '../../../common/nav/page-stack';
import { NETWORK } from '../../../config/common/common.config';
import { OpenedForm, openForm } from '../../../testing/open-form';
import { Reply } from '../../common/http/backend';
import { DepartmentRuleFinder } from '../department-rules';
import { DyFireEmergencyService } from './dyfireemergency.service';

const CERTIFICATE: Reply = {
  fireAckNo: 'FN1', ulbCode: '46', fireStationCode: '3400201', fireStationAddressCode: '2', ownershipCode: '3400212',
  ownershipTitle: 'School', noOfBlocks: '1', buildingHeight: '12', plotArea: '300', occupancyCode: '3400224',
  buildingCode: '3400054', houseName: 'H1', streetName: 'Old Street', areaName: 'A', pincode: '390001',
  basementZone: '1', basementZoneNumber: '2', houseNameResDtls: 'H2', areaNameResDtls: 'A2', pincodeResDtls: '400001',
  countryCodeResDtls: '100000', stateCodeResDtls: '11', districtCodeResDtls: '300185', cityCodeResDtls: '301032',
  applicantName: 'Ravi Patel', mobileNumber: '9000000009', emailId: 'old@example.com', fneFireBlockDtlsBean: [{ nameOfBlock: 'North', noOfStoreys: '2', hollowZone: '2' }],
};
const ADDRESSES = { Result: '1', fireStationAddress: ['1', '2'].map((columnId) => ({ columnId, columnName: columnId })) };

/**
 * Stands in for the upload: nothing is reported missing, and submitting the list tells the page at
 * once that checklist C1 has its attachments. Without it the mandatory documents would hold the
 * form back.
 */
function attachAll({ page }: OpenedForm): void {
  const [list] = page.checklistPage;
  Object.assign(list, { missing: () => undefined, onSubmit: async () => page.processedChecklist(
    { checklistId: 'C1', haveAttachments: true } as Parameters<typeof page.processedChecklist>[0]) });
}

describe('the renewal of a fire certificate', () => {
  // The certificate is cloned because the tests share it, and what one form writes into its data
  // must not reach the next. The answers of a test come last and so win over the default one.
  const renew = (answers: Record<string, Reply>, certificate = CERTIFICATE) => openForm(37, {
    answers: { saveFneFireNoc: { Result: '1', fneAckReceiptBean: { fireAckNo: 'FN9' } }, ...answers },
    params: { preloadedFormData: structuredClone(certificate), originalRes: {}, previousAppId: 38 },
  });
  // The receipt number FN9 shows that the save went through; only then is the last request the one
  // whose record is wanted.
  const sent = async (form: OpenedForm) => {
    attachAll(form);
    await form.submit();
    expect(form.told.at(-1)).toContain('FN9');
    return form.requests.at(-1)!['fireemergencyservicesBean'];
  };

  // The stored address '2' has to survive both a list that contains it and a refusal that brings
  // no list at all.
  it.each([['came', ADDRESSES], ['did not come', { Result: '-1' }]])(
    'keeps the address of its station when the list %s', async (_, getFireStationAddressList) => {
      const form = await renew({ getFireStationAddressList });
      expect(form.values['fireStationAddressCode']).toBe('2');
    });

  it('says who sends it, sends empty what was emptied, and nothing that a later answer has hidden or the former application has promised', async () => {
    const form = await renew({ getFireStationAddressList: ADDRESSES }, { ...CERTIFICATE, selectedChkList: '3400111' });
    form.form.patchValue({ streetName: '', emailId: '', basementZone: '2' });
    // The town is typed while state 12 is chosen, so going back to 11 empties it. After that the
    // district and city are picked from lists again, and only the city's code may go out.
    await form.choose('stateCodeResDtls', '12');
    form.form.patchValue({ cityCodeResNameDtls: 'Elsewhere' });
    await form.choose('stateCodeResDtls', '11');
    await form.choose('districtCodeResDtls', '300185');
    await form.choose('cityCodeResDtls', '301032');
    const record = await sent(form);
    expect(record).toMatchObject({
      streetName: '', emailId: '', cityCodeResDtls: '301032', fromPortal: 'Y', createdBy: '7', portalUser: '7',
    });
    // The basement number is hidden by basementZone '2', the typed town went with its state, and
    // the ticked papers belong to the former application. Their keys must be absent, unlike
    // streetName, which is sent as an empty string.
    ['basementZoneNumber', 'basementZoneNumberName', 'cityCodeResNameDtls', 'selectedChkList'].forEach((key) =>
      expect(record).not.toHaveProperty(key));
  });

  it('takes no town to another state', async () => {
    const form = await renew({ getFireStationAddressList: ADDRESSES }, { ...CERTIFICATE, stateCodeResDtls: '12', cityCodeResNameDtls: 'Patna' });
    // Filling the form from the certificate is no change by the citizen, so the typed town stays
    // until another state is chosen by hand.
    expect(form.values['cityCodeResNameDtls']).toBe('Patna');
    await form.choose('stateCodeResDtls', '13');
    expect(form.values['cityCodeResNameDtls']).toBe('');
  });

  it('sends stored choices that the phone does not know as they are, until another is picked', async () => {
    // Only the ownership has a stored name to show. The occupancy is picked anew below, while the
    // building's code '3' is left alone and must go out unchanged.
    const stored = { ...CERTIFICATE, ownershipCode: '1', ownershipCodeName: 'Trust', occupancyCode: '2', buildingCode: '3' };
    const form = await renew({ getFireStationAddressList: ADDRESSES }, stored);
    expect(form.options('ownershipCode')).toContain('Trust');
    await form.choose('occupancyCode', '3400224');
    const record = await sent(form);
    expect(record).toMatchObject({
      ownershipCode: '1', ownershipCodeName: 'Trust', occupancyCode: '3400224', buildingCode: '3',
    });
    // The whole record is searched as text, so that the wording can't slip out under another key.
    expect(JSON.stringify(record)).not.toContain('As on record');
  });

  it('takes what servers write for none as no answer', async () => {
    const form = await renew({ getFireStationAddressList: ADDRESSES }, { ...CERTIFICATE, occupancyCode: '-1' });
    expect(form.values['occupancyCode']).toBe('');
  });

  it('counts no blank block, and asks for nothing else while the height is the same', async () => {
    const form = await renew({ getFireStationAddressList: ADDRESSES });
    // The same height returns early from onBuildingHeightChange. Otherwise the type would be
    // worked out anew from the height and the documents asked for again.
    await form.type('buildingHeight', '12');
    expect(form.values['buildingCode']).toBe('3400054');
    // Adds a blank second row. The form shows two, but noOfBlocks is '1' and only filled rows
    // count, so the form passes and one block is sent.
    await form.page.dcs.addRowDetails(form.form, 'fneFireBlockDtlsBean',
      form.page.getControlDetails('fneFireBlockDtlsBean')!.addrowControls);
    expect(form.values['fneFireBlockDtlsBean']).toHaveLength(2);
    expect((await sent(form)).fneFireBlockDtlsBean).toHaveLength(1);
  });

  it('opens a certificate of the municipality in which it was found', async () => {
    const row = { ...CERTIFICATE, cmnApprFlag: '1', validTillDate: '2020-01-01' };
    const form = await openForm(38, { answers: {
      handleGetSearchFireNoc: { Result: '1', fireemergencyservicesCustomBean: { fireemergencyservicesBeanList: [row] } },
      handleLoadRenewalFireNoc: { Result: '1', fireemergencyservicesBean: { ...CERTIFICATE, fireAckNo: undefined } },
    } });
    // The search form moves on to 48 after the row was found in 46. The row's own municipality has
    // to win, or the certificate would be asked for in the wrong place.
    await form.choose('ulbCode', '48');
    form.page.processStatusList(form.page.searchControl!.searchList[0] as Reply, form.page.searchControl!);
    await form.settle();
    expect(form.requests.at(-1)).toMatchObject({ serviceName: 'handleLoadRenewalFireNoc', ulbCode: '46' });
    // The loaded certificate came without its number; preloadFor puts back FN1, which was kept
    // from the tapped row.
    expect(form.pages).toMatchObject([['DynamicFormComponent', { preloadedFormData: { fireAckNo: 'FN1', applicantName: 'Ravi Patel' } }]]);
  });

  it('opens nothing without its certificate', async () => {
    const row = { ...CERTIFICATE, cmnApprFlag: '1', validTillDate: '2020-01-01' };
    // The list lies directly in the answer here and inside fireemergencyservicesCustomBean in the
    // test before; certificatesIn finds the rows in both.
    const list = await openForm(38, { answers: {
      handleGetSearchFireNoc: { Result: '1', fireemergencyservicesBeanList: [row] },
      handleLoadRenewalFireNoc: { Result: '1' },
    } });
    list.page.processStatusList(list.page.searchControl!.searchList[0] as Reply, list.page.searchControl!);
    await list.settle();
    expect([list.pages, list.told]).toEqual([[], [expect.stringContaining('error')]]);
  });

  it('can\'t be for a municipality without a station, which is said at once', async () => {
    const form = await openForm(37, { answers: { handleLoadFneFireNocReg: { Result: '1' } } });
    expect(form.told).toEqual([expect.stringContaining('No fire station of this municipality')]);
  });

  it('is searched by what an office writes, but not by a piece of SQL', async () => {
    const form = await openForm(38, { answers: { handleGetSearchFireNoc: { Result: '1' } } });
    // Gives the number in the latest request, whether or not this submit sent one. A refused
    // number therefore shows as the one asked for before it.
    const asked = async (fireAckNo: string) => {
      await form.type('fireAckNo', fireAckNo);
      await form.submit();
      return form.requests.at(-1)!['fireemergencyservicesBean'].fireAckNo;
    };
    expect(await asked('KRK/FN/2026-01')).toBe('KRK/FN/2026-01');
    expect(await asked('\' OR 1=1 --')).toBe('KRK/FN/2026-01');
    expect(form.form.controls['fireAckNo'].errors).toEqual({ text: { key: 'SIGNS_REFUSED', signs: '\'' } });
  });

  it('asks nobody abroad for a state of this country', async () => {
    const form = await renew({ getFireStationAddressList: ADDRESSES });
    await form.choose('countryCodeResDtls', '100001');
    // Typed after the country is chosen, since a change of country by hand empties the town. The
    // stored state 11 has to go out empty.
    form.form.patchValue({ cityCodeResNameDtls: 'Elsewhere' });
    expect(await sent(form)).toMatchObject({ countryCodeResDtls: '100001', cityCodeResNameDtls: 'Elsewhere', stateCodeResDtls: '' });
  });
});

describe('the application by hand, opened from a menu', () => {
  // The columns are the title, the server's answer, the network, the expected pushes and the
  // messages. In the second row {} also matches a fireStationCodeList that is undefined, because
  // toEqual ignores such keys; an empty list would not match.
  it.each([
    ['with what the server lists', { Result: '1' }, true, [['FireNocPage', { fireStationCodeList: [] }]], []],
    ['with its own stations when the answer is lost', undefined, true, [['FireNocPage', {}]], []],
    ['not after a refusal', { Result: '-1', errorMsg: 'Closed today' }, true, [], ['Closed today']],
    ['not without network', { Result: '1' }, false, [], []],
  ])('opens %s', async (_, handleLoadFneFireNocReg, isNetworkAvailable, pages, told) => {
    const form = await openForm(38, { answers: { handleGetSearchFireNoc: { Result: '1' }, handleLoadFneFireNocReg } });
    // From a menu the rules get no form: initilize hands them the page stack, and loadFireStation
    // without an argument takes the citizen's own municipality.
    const rules = await TestBed.inject(DepartmentRuleFinder).forMenus(6) as DyFireEmergencyService;
    const push = vi.fn();
    rules.initilize({ push } as unknown as PageStack);
    // Opening the search form may have left messages. They are cleared in place, so that told
    // holds just what loadFireStation says.
    form.told.length = 0;
    // Set only now, because the form above has to open with a network in the offline case too.
    NETWORK.isNetworkAvailable = isNetworkAvailable;
    await rules.loadFireStation();
    expect(push.mock.calls).toEqual(pages);
    expect(form.told).toEqual(told);
  });
});
