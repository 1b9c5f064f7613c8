/*
 * Drives a running sandbox over HTTP, as the app does, and checks what comes back across
 * departments, payments, documents and the test controls. One server with a temporary app folder
 * serves the whole run; before each test its state is reset and the first citizen logs in, so a
 * test can rely on seeded numbers and need not clean up. `ask` sends a service call with the
 * current token unless told otherwise, and `login` supplies tokens for other citizens. A few tests
 * reach into the sandbox object directly, to set a switch or file a request.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import lzString from 'lz-string';
import { afterAll, beforeAll, beforeEach, describe, expect, it } from 'vitest';
import { Fields } from './answers';
import { inDays, shiftId } from './hall-calendar';
import { fileRequest } from './requests';
import { Sandbox, startServer } from './server';
import { DEMO_PASSWORD, HOME_ULB, TEST_CODE, digest } from './state';

let sandbox: Sandbox;
/**
 * Token of the first citizen, renewed before each test; `ask` reads it at the time of the call.
 */
let token = '';
let root = '';

/**
 * Fields come after the default municipality, so a test can name another one. An empty `bearer`
 * leaves the header out, while `undefined` would fall back to the current token.
 */
async function ask(serviceName: string, fields: Fields = {}, bearer = token): Promise<Fields> {
  const answer = await fetch(`${sandbox.address}/tovira/webService/GenericService/executeProcessWithJson/`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json', ...(bearer ? { Authorization: `Bearer ${bearer}` } : {}) },
    body: JSON.stringify({ serviceName, ulbCode: HOME_ULB, ...fields }),
  });
  return answer.json() as Promise<Fields>;
}

/**
 * Sends the digest, not the plain password, and no token. It returns the whole answer and leaves
 * `token` as it is, so logging in a second citizen does not change who `ask` speaks for.
 */
async function login(userName = '9000000001', password = DEMO_PASSWORD): Promise<Fields> {
  return ask('DO_LOGIN_FROM_MOBILE', { userName, password: digest(password) }, '');
}

beforeAll(async () => {
  root = mkdtempSync(join(tmpdir(), 'sandbox-'));
  mkdirSync(join(root, 'app'));
  // Lies beside the app folder, not in it: the test of served files tries to get at it.
  writeFileSync(join(root, 'secret.txt'), 'secret');
  writeFileSync(join(root, 'app/index.html'), 'the app');
  writeFileSync(join(root, 'app/main-ABCD1234.js'), 'the code');
  sandbox = await startServer({ appFolder: join(root, 'app') });
});

afterAll(async () => {
  await sandbox.close();
  rmSync(root, { recursive: true });
});

beforeEach(async () => {
  // The reset has to come first: it brings a new state, in which earlier tokens mean nothing.
  await fetch(`${sandbox.address}/sandbox/reset`, { method: 'POST' });
  token = (await login())['jwttoken'];
});

describe('who may ask', () => {
  it('refuses a missing and a foreign token, but lets anybody log in', async () => {
    expect(await ask('getPtDues', { tenementNumber: '4600101' }, '')).toMatchObject({ Result: '-1' });
    expect(await ask('getPtDues', { tenementNumber: '4600101' }, 'abc123')).toMatchObject({ Result: '-1' });
    expect(await ask('getPtDues', { tenementNumber: '4600101' })).toMatchObject({ Result: '1', DUES: '1840' });
    expect(await login('9000000001', 'wrong')).toMatchObject({ successFlag: '0', errorMsg: expect.any(String) });
  });

  it('registers a citizen only with the code that was sent to the same number', async () => {
    const save = (otpCode: string) => ask('SAVE_CITIZEN_REGISTRATION',
      { mobileNo: '9876500000', otpCode, password: digest('Abc@1234') }, '');
    // The right code is refused as long as none was sent to this number. A wrong attempt
    // afterwards does not use up the code, as the last save still succeeds.
    expect(await save(TEST_CODE)).toMatchObject({ Result: '-1' });
    await ask('GENERATE_OTP_REGISTRATION_MOBILE', { mobileNo: '9876500000' }, '');
    expect(await save('000000')).toMatchObject({ Result: '-1', errorMsg: 'Invalid OTP' });
    expect(await save(TEST_CODE)).toMatchObject({ Result: '1' });
    expect(await login('9876500000', 'Abc@1234')).toMatchObject({ successFlag: '1', firstLogin: 'Y' });
  });
});

it('answers in the language that is asked for, and leaves the words of citizens as they are', async () => {
  const details = await ask('handleLoadComplainReceiptMobileApp',
    { registrationNumber: 'CMP260001', ulbCode: '46', langId: '2' });
  // The label and the category are translated and the ward keeps its number, but the citizen's
  // name comes back as it was entered.
  expect(details['commonReceiptMap']).toMatchObject({
    'शिकायत का विषय': 'स्ट्रीट लाइट', Ward: 'वार्ड 1', Status: 'In Progress', 'शिकायत करने वाले का नाम': 'Asha Mohan Verma',
  });
  // The name of the action is for reading, so it is translated; the service name goes back to the
  // server and must not change.
  expect(details['actionList'][0]).toMatchObject({ actionName: 'बदलें', actionServiceName: 'handleLoadUpdateMobileApp' });
  expect((await ask('closeCngMobileApp', { langId: '2' }))['errorMsg']).toBe('इस नगरपालिका में ऐसा कोई आवेदन नहीं है');
});

it('keeps documents of one application under one id and gives them back byte by byte', async () => {
  // Values on both sides of 127 and the two ends of a byte: they come back changed if something on
  // the way treats them as text or as signed numbers.
  const content = Buffer.from([0, 127, 128, 255, 37]);
  // The upload is Base64 text compressed with lz-string; the answer below is a plain list of
  // numbers.
  const fileContent = lzString.compressToUTF16(content.toString('base64'));
  const first = await ask('SAVE_MOBILE_CHECKLIST', { fileName: 'a.pdf', fileContent, checkListDocumentId: '7' });
  const second = await ask('SAVE_MOBILE_CHECKLIST',
    { fileName: 'b.pdf', fileContent, checkListDocumentId: '8', existingCheckListId: first['checkListId'] });
  expect(second).toMatchObject({ checkListId: first['checkListId'], checkListDocumentId: '8' });
  const { byteArray } = await ask('fetchAttachmentForMobileApp',
    { attachmentId: second['AttachmentId'], attachmentSerialNumber: second['AttachmentSrNo'] });
  expect(Buffer.from(byteArray as number[])).toEqual(content);
});

describe('departments', () => {
  const building = {
    ownershipTitle: 'Rao Mall', ownershipCode: '3400212', fireStationCode: '3400201', fireStationAddressCode: '3400301',
    buildingHeight: '12', buildingCode: '3400009', plotArea: '400', occupancyCode: '3400222', applicantName: 'Meera Rao',
    mobileNumber: '9000000001', noOfBlocks: '1', checklistId: '1',
    fneFireBlockDtlsBean: [{ nameOfBlock: 'A', noOfStoreys: '3', hollowZone: '2', operationFlag: 'A' }],
  };
  // Seven address lines, each under two names: `houseNamePermanent` is 1 and `houseNamePresent` is
  // 2, and so on, 14 fields in all.
  const developer = {
    applicationType: '1', licenseType: '1300102', firstName: 'Meera', lastName: 'Rao', dateOfBirth: '1990-01-01',
    mobileNumber: '9000000001', mailId: 'meera@example.com',
    ...Object.fromEntries(['houseName', 'areaName', 'pincode', 'countryCode', 'stateCode', 'districtCode', 'cityCode']
      .flatMap((line) => [[`${line}Permanent`, '1'], [`${line}Present`, '2']])),
  };
  const shop = (estName: string) => ({ lsGumLicTxnBean: {
    estName, estHouseName: '4', estAreaName: 'Old Town', estPincode: '390046', estCategory: '3', fees: '2500',
    commDate: '2026-01-15', applName: 'Meera Rao', applMobileNo: '9000000001',
  } });
  // Holds ids for the category, not words. These two are also those of a seeded complaint, and the
  // word Pothole that the search must find comes from the server.
  const hole = {
    complainantName: 'Meera Rao', zoneId: '46001', wardId: '460011', complainCategoryId: '7601010',
    complainSubCategoryId: '7601011', location: 'Market Road',
  };
  const wedding = {
    marriageDate: '2026-12-01', groomNameEng: 'Kiran Rao', ulbCode: HOME_ULB, checklistId: '1',
    witness: ['Ravi', 'Meera'].map((witnessNameEng) => ({ witnessNameEng, witnessAge: '40' })),
  };
  const connection = {
    ulbCode: HOME_ULB, connectionType: '1', connectionUse: '3', ownerName: 'Meera Rao', mobileNumber: '9000000001', zone: '46001',
    ward: '460011', houseName: '4', cityCode: '301046', pincode: '390046', connectionSize: '1500321',
  };
  const pipe = { waterConnectionBean: { connectionType: '1' } };
  // Spans the date of `wedding`, 1 December 2026; the search for marriages works by period.
  const period = { ulbCode: HOME_ULB, frommarriageDate: '2026-11-01', tomarriageDate: '2026-12-31' };

  // What is filed, where its number stands in the answer, and the search that has to find it.
  it.each<[string, Fields, string, string, (number: string) => Fields, string]>([
    ['saveNewShopsAndEstRegMobApp', shop('Rao Books'), 'ackReceiptNo',
      'handleLoadNewModShopsAndEstReg', (licRegNo) => ({ licRegNo }), 'Rao Books'],
    ['saveNewShopsAndEstIntMobApp', shop('Rao Tea'), 'ackReceiptNo',
      'handleLoadCancelShopsAndEstInt', (licRegNo) => ({ licRegNo }), 'Rao Tea'],
    ['saveMarriageRegistrationApp', wedding, 'ackReceiptNo', 'handleSearchPortalMarriageRegRequest',
      (applicationNumber) => ({ MarriageRegistrationBean: { ...period, applicationNumber } }), 'Kiran Rao'],
    ['saveFneFireNoc', { fireemergencyservicesBean: building }, 'fneAckReceiptBean.fireAckNo',
      'handleGetSearchFireNoc', (fireAckNo) => ({ fireemergencyservicesBean: { fireAckNo } }), 'Rao Mall'],
    ['handleSaveLicenseRegistrationRequest', { licenseRegistrationBean: developer },
      'bpmCommonReceiptBean.applicationNumber', 'handleLoadLicenseRegistrationRequest',
      (licenseRegistrationNo) => ({ licenseRegistrationBean: { licenseRegistrationNo } }), 'Meera'],
    ['handleSaveWaterConnectionPortalApp', { waterConnectionBean: connection }, 'waterConnectionBean.applicationNumber',
      'loadWaterConnectionPortalApp', (waterConnectionNumber) => ({ ...pipe, waterConnectionNumber }), 'Meera Rao'],
    ['saveCngMobileApp', { cngComplainAndGrievanceTxnBean: hole },
      'complainNumber', 'handleLoadComplainReceiptMobileApp', (registrationNumber) => ({ registrationNumber }), 'Pothole'],
  ])('%s files what a search finds, and what My Requests shows', async (save, form, path, search, criteria, expected) => {
    const saved = await ask(save, form);
    // Walks down the answer key by key: `fneAckReceiptBean.fireAckNo` takes the bean first, then
    // the number in it. A missing last key gives undefined, which the next check refuses.
    const number = path.split('.').reduce<Fields | string>((part, key) => (part as Fields)[key], saved) as string;
    expect(number).toMatch(/\d{4}$/);
    // The searches answer in different shapes, so the expected word is looked for in the whole
    // text.
    expect(JSON.stringify(await ask(search, criteria(number)))).toContain(expected);
    const { citizenRequestListBeanList: requests } = await ask('handleGetCitizenRequestList', { pageNumber: '1', pageSize: '10' });
    expect(requests[0]).toMatchObject({ applicationNumber: number, ulbName: 'Kirankot' });
  });

  // Each row has a number that the seeded data knows and one that must not be found, or none at
  // all for the hall.
  it.each([
    ['handleLoadNewModShopsAndEstReg', { licRegNo: 'SE1' }, { licRegNo: 'SE2' }],
    ['handleLoadAnnualReturnTxn', { licRegNo: 'SE1' }, { licRegNo: 'SE2' }],
    ['getRentPaymentDtls', { rentLeaveLicenseNo: 'RA1' }, { rentLeaveLicenseNo: 'RA9' }],
    ['getInstallmentPaymentDtls', { contractNumber: 'HC1' }, { contractNumber: 'HC2' }],
    ['loadHallRegCancellationPortalApp', { hallRegCancellationBean: { regNo: 'HB1' } }, { hallRegCancellationBean: {} }],
    ['handleLoadLicenseCancellationRequest', { licenseRegistrationBean: { licenseRegistrationNo: 'BL1' } },
      { licenseRegistrationBean: { licenseRegistrationNo: 'BL99' } }],
    ['loadWaterConnectionPortalApp', { ...pipe, waterConnectionNumber: 'WC1' }, { ...pipe, waterConnectionNumber: 'DC1' }],
    ['handleLoadPlumberLicenseRequestCombo', { licenseNumber: 'PL1' }, { licenseNumber: 'PL9' }],
  ])('%s finds a number in its own municipality only', async (search, known, unknown) => {
    expect(await ask(search, known)).toMatchObject({ Result: '1' });
    expect(await ask(search, unknown)).toMatchObject({ Result: '-1', errorMsg: expect.stringMatching(/^No /) });
    // Spread order matters: the later `ulbCode` overrides the default in `ask`, and a number known
    // at home must be unknown in 47.
    expect(await ask(search, { ...known, ulbCode: '47' })).toMatchObject({ Result: '-1' });
  });

  it('lets a connection go on to what its state allows', async () => {
    // Asks whether a step is open for a connection. The answer is a code in `ajaxKey`; `T` is the
    // one that lets the step go on, as the closing below shows.
    const codeFor = async (action: string, waterConNumber: string) =>
      (await ask(action, { waterConNumber, connectionType: '1' }))['ajaxKey'];
    const [reopen, close] = ['getRenewWdLicValidationPortalApp', 'getWdCloseLicValidationPortalApp'];
    expect(await Promise.all(['WC1', 'WC2', 'WC3', 'WC4', 'DC1'].map((number) => codeFor(reopen, number))))
      .toEqual(['G', 'T', 'C', '2', 'I']);
    expect(await codeFor(close, 'WC1')).toBe('T');
    const found = await ask('loadWaterConnectionPortalApp', { ...pipe, waterConnectionNumber: 'WC1' });
    expect(await ask('handleSaveCloseWaterConnectionPortalApp', { waterConnectionBean: {
      ...found['waterConnectionBean'], closeType: '1500302', closeRemark: 'We travel',
    } })).toMatchObject({ Result: '1' });
    // Closing turns the codes round: WC1 could be closed and not reopened, now it can be reopened
    // and not closed again.
    expect([await codeFor(close, 'WC1'), await codeFor(reopen, 'WC1')]).toEqual(['1', 'T']);
  });

  it('takes an application about a property only in lists, with documents that it has received', async () => {
    const { checkListId } = await ask('SAVE_MOBILE_CHECKLIST', {
      fileName: 'proof.pdf', fileContent: lzString.compressToUTF16('JVBERg=='), checkListDocumentId: '1400001',
    });
    // Each value is a list, even a single one. The document is named by the id that its upload
    // returned.
    const lists = { requestCategory: ['140211051'], ulbCode: ['46'], proofOfIdentity: [checkListId] };
    // `more` comes last, so a case can add one bad field or replace a good one and leave the rest
    // valid.
    const file = (more: Fields) => ask('processPTaxRequest', { elementCode: '1400016', paramMap: { ...lists, ...more } });
    expect(await file({})).toMatchObject({ Result: '1', wfRefNo: expect.stringMatching(/^PT/) });
    expect(await file({ remarks: 'Sold' })).toMatchObject({ errorMsg: 'remarks is not a list' });
    expect(await file({ requestCategory: ['140211043'] })).toMatchObject({ errorMsg: 'This category is not known' });
    // Here the value is taken for the id of a document, and none was uploaded under 1.
    expect(await file({ dateOfBirth: ['1'] })).toMatchObject({ errorMsg: expect.stringContaining('never received') });
  });

  it('lists marriages of the asked period only', async () => {
    const search = async (tomarriageDate: string) => (await ask('handleSearchPortalMarriageRegRequest', {
      MarriageRegistrationBean: { ulbCode: HOME_ULB, frommarriageDate: '2026-01-01', tomarriageDate },
    }))['marriageRegCustomBean']['marriageRegistrationBeanList'];
    // The one seeded marriage in this span falls on 14 February: ending the period on that day
    // finds it, a day earlier does not. So the last day is included.
    expect(await search('2026-02-14')).toHaveLength(1);
    expect(await search('2026-02-13')).toEqual([]);
  });
});

it('holds shifts of a hall for one citizen, books, moves and frees them', async () => {
  const choice = { categoryCode: '1', hallCode: '11', subsectionCode: '111', purposeCode: '21' };
  // Takes the first of three days that is neither Saturday (6 % 6 = 0), Sunday (0) nor the 15th.
  // Counted from today, the day stays ahead whenever the test runs.
  const evening = [40, 41, 42].map(inDays).find((day) => day.getDay() % 6 && day.getDate() !== 15)!;
  const id = shiftId(choice, evening, '43');
  const other = (await login('9000000003'))['jwttoken'];
  const askHall = (name: string, fields: Fields, bearer = token) => ask(name, { hallRegistrationBean: fields }, bearer);
  // Tells how the shift stands by the group that lists it: groups are parted by `_`, ids by `;`.
  // As the steps below show, 1 means held, 0 booked and -1 free. Without `selectedShortList` the
  // call holds nothing.
  const taken = async () => (await askHall('saveHallShortlistedShift', choice))['shiftIdListString'].split('_')
    .findIndex((ids: string) => ids.split(';').includes(id));
  expect(await taken()).toBe(-1);
  const hold = await askHall('saveHallShortlistedShift', { ...choice, selectedShortList: id });
  expect(await taken()).toBe(1);
  expect(await askHall('saveHallShortlistedShift', { ...choice, selectedShortList: id }, other)).toMatchObject({ Result: '-1' });
  const form = { ...choice, ulbCode: HOME_ULB, groupCode: hold['HallRegistrationBean'].groupCode, applicantName: 'Asha',
    docAttachmentId: '8' };
  // This service gets its bean as JSON text inside the JSON body, unlike the hold above.
  const save = (bearer: string) => ask(
    'saveHallReservationFromMobileApp', { hallRegistrationBean: JSON.stringify(form) }, bearer);
  // Knowing the group code is not enough: the hold belongs to the citizen of the token. The
  // refusal must also leave the hold intact for the next line.
  expect(await save(other)).toMatchObject({ Result: '-1' });
  const { regNo } = (await save(token))['HallRegistrationBean'];
  expect(await taken()).toBe(0);
  const found = await ask('loadHallRegCancellationPortalApp', { hallRegCancellationBean: { regNo } });
  const [{ bookingId }] = found['hallRegistrationBean'].hbBookingDtlsBeanList;
  expect(await ask('saveHallRegCancellationPortalApp', { hallRegCancellationBean: JSON.stringify(
    { regNo, selectedBookingId: [bookingId], reason: 'Moved' }) })).toMatchObject({ Result: '1' });
  expect(await taken()).toBe(-1);
});

it('misbehaves as it is told, as often as it is told, and shows what it was asked', async () => {
  const dues = () => ask('getPtDues', { tenementNumber: '4600101' });
  // With `times: 1` the refusal is spent on the first call, and the second gets the real answer.
  sandbox.switch({ serviceName: 'getPtDues', mode: 'refuse', errorMsg: 'Closed today', times: 1 });
  expect(await dues()).toEqual({ Result: '-1', errorMsg: 'Closed today' });
  expect(await dues()).toMatchObject({ DUES: '1840' });
  sandbox.switch({ serviceName: 'getPtDues', mode: 'broken' });
  // The broken answer is not JSON, so `ask` fails while parsing it.
  await expect(dues()).rejects.toThrow();
  const asked = await fetch(`${sandbox.address}/sandbox/requests?serviceName=getPtDues`);
  // The refused, the answered and the broken call all count.
  expect(await asked.json()).toHaveLength(3);
});

it('serves the files of the app and nothing beside them', async () => {
  const get = async (path: string) => {
    const answer = await fetch(sandbox.address + path);
    return [answer.status, answer.headers.get('cache-control'), await answer.text()];
  };
  expect(await get('/main-ABCD1234.js')).toEqual([200, expect.stringContaining('immutable'), 'the code']);
  expect(await get('/')).toEqual([200, 'no-cache', 'the app']);
  expect((await get('/some/page'))[0]).toBe(404);
  // The slash is encoded because `fetch` would resolve a plain `/../` before sending it.
  expect((await get('/..%2fsecret.txt'))[0]).toBe(404);
  // A percent sequence cut short cannot be decoded: a bad request, not a server error.
  expect((await get('/%E0%A4%A'))[0]).toBe(400);
});

it('takes a payment on the portal page, which ends at the close address', async () => {
  const due = () => ask('getPtPaymentDtlsForQuickPay', { applicationId: '1400001', tenementNumber: '4600101' });
  expect(await due()).toMatchObject({ amountPayable: '1,840' });
  // The owner holds a tag and an ampersand in encoded form, to see that the page escapes what it
  // shows.
  const pairs = 'actionFlag=doHandlePtPayment&tenementNumber=4600101&owner=%3Cb%3E%26';
  const page = await (await fetch(`${sandbox.address}/KELMORA/kelmora.htm?${pairs}`)).text();
  expect(page).not.toContain('<b>');
  const { userId } = await login();
  // `userId` says who pays, as this request carries no token. `fetch` follows the redirect, so
  // `paid.url` is the address where the portal ends.
  const paid = await fetch(`${sandbox.address}/KELMORA/kelmora.htm?${pairs}&userId=${userId}&paid=1`);
  expect(paid.url).toContain('pagedisp=static&mobileAction=close');
  expect(await due()).toEqual({ errorCode: expect.any(String) });

  const [{ trackId }] = (await ask('PG_GET_TXN_HISTORY'))['onlineTxnDtlsList'];
  const neighbour = (await login('9000000003'))['jwttoken'];
  // The first citizen's `userId` is sent with the neighbour's token: the token decides, not the
  // field.
  expect(await ask('PG_GET_TXN_HISTORY', { userId }, neighbour)).toMatchObject({ onlineTxnDtlsList: [] });
  expect(await ask('PG_CHECK_PAYMENT_STATUS', { trackId }, neighbour)).toMatchObject({ Result: '-1' });
  expect(await ask('PG_CHECK_PAYMENT_STATUS', { trackId })).toMatchObject({ checked: true });
});

it('finds, collects and certifies what any department has filed', async () => {
  // Taken after the reset, so it belongs to the state that the requests below go into.
  const citizen = sandbox.state.citizen('9000000001');
  const cases = [
    ['marriage', 'MRA462026000009001', '1200001', 'getRbdPaymentDtlsForQuickPay', 'rbdRegNo', 'MARRIAGE'],
    ['professionalTax', 'PEC0469002', '1002', 'getEcPaymentDtlsForQuickPay', 'pfsnlTaxNo', 'PROFESSIONAL_TAX'],
    ['shops', 'NSE462026009003', '1110004', 'getSNEPaymentDtlsForQuickPay', 'applicationNumber', 'SHOP_ESTABLISMENT'],
    ['water', 'WD46202600009004', '1500002', 'getWdPaymentDtlsForQuickPay', 'applicationNumber', undefined],
  ] as const;
  for (const [kind, number, applicationId, search, field, certificate] of cases) {
    fileRequest(sandbox.state, citizen, kind, number);
    const tracked = async () => (await ask('handleLoadWorklistMobileApp', { registrationNumber: number }))['commonMobileWorklist'];
    expect(await tracked()).toMatchObject([{ Number: number, Status: 'Submitted' }]);
    expect(await ask('handleLoadComplainReceiptMobileApp', { registrationNumber: number })).toMatchObject({
      commonReceiptMap: { 'Complain Number': number }, actionList: [] });
    expect(await ask('SAVE_LINK_APPL_PROFILE', { applicationId, regNo: number })).toMatchObject({ msg: 'Success' });
    expect(await ask('PORTAL_GET_USER_DUES', { applicationId, pageSize: 5, pageNumber: 1 }))
      .toMatchObject({ userRegDtlsMpgBeanList: [{ regNo: number }] });
    expect(await ask(search, { applicationId, [field]: number })).toMatchObject({ [field]: number });

    await fetch(`${sandbox.address}/KELMORA/kelmora.htm?${field}=${number}&userId=${citizen.userId}&paid=1`);
    expect(await ask(search, { applicationId, [field]: number })).toEqual({ errorCode: expect.any(String) });
    expect(await tracked()).toMatchObject([{ Status: 'Completed' }]);
    if (certificate) {
      // The list comes as JSON text within the answer. The certificate just earned is expected at
      // its end.
      const list = JSON.parse((await ask('getCommonCertficateDetails', { moduleId: certificate, langId: '1' }))['getCommonCertficateDetailsAjax']);
      expect(await ask('getByteArrayCmnCertfPDF', { filePath: list.at(-1).filePath })).toMatchObject({ fileName: `certificates/${number}.pdf` });
    }
  }
});
