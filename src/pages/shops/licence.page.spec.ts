/*
 * Tests the licence page as a whole, opened by `openPage` with its inputs and with prepared
 * answers by service name. The tests then type, submit and look at the requests sent, the messages
 * told and the values left in the form. They cover what is easily broken by time or order: a
 * changed municipality, a late reply, a change of year and a count that is no number.
 */
import { KNOWN_RECORDS } from '../../../sandbox/known-records';
import { APPLICATION_TYPE } from '../../config/module/shops/licence.config';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../../services/common/http/backend';
import { openPage } from '../../testing/open-form';
import { LicencePage } from './licence.page';

it('a licence by hand never takes the natures of business of one municipality to another', async () => {
  // Read anew at each request: municipality 48 has no answer until the test adds one further down.
  const natures: Record<string, Reply | undefined> = { 46: { Result: '1', natOfBusMap: { 1100201: 'Grocery' } } };
  const form = await openPage(LicencePage, {
    params: { licenseApplicationType: APPLICATION_TYPE.new },
    answers: {
      getNatureOfBusinessMobApp: ({ ulbCode }: Reply) => natures[ulbCode],
      saveNewShopsAndEstRegMobApp: { Result: '1', ackReceiptNo: 'NSE7' },
    },
  });
  const saved = () => form.requests.find(({ serviceName }) => serviceName === 'saveNewShopsAndEstRegMobApp');
  form.form.patchValue({
    ...KNOWN_RECORDS['licence']['SE1'], busNatCode: [{ dropdownId: '1100201', dropdownValue: 'Grocery' }],
  });
  form.page.partnerdetail.load(KNOWN_RECORDS['licence']['SE1']['lsPartnershipDtlsBean']);
  form.page.godowndetail.load(KNOWN_RECORDS['licence']['SE1']['lsGumLicGodownDtlsBean']);
  // Typed before zone, ward and fee, because a new municipality empties all three.
  await form.type('ulbCode', '48');
  await form.type('estZone', '48001');
  form.form.patchValue({ estWard: '480011', fees: '500' });
  await form.submit();
  // Without a list for 48 nothing is sent, and the chosen nature stays, as it cannot be judged
  // yet.
  expect([saved(), form.values['busNatCode'].length]).toEqual([undefined, 1]);
  // The new list knows only 7, so this submit drops 1100201 and stops with a message; the next one
  // sends an empty list.
  natures['48'] = { Result: '1', natOfBusMap: { 7: 'Pottery' } };
  await form.submit();
  expect([saved(), form.told.at(-1)]).toEqual([undefined, 'Please check Nature Of Bussiness']);
  await form.submit();
  expect(saved()!['lsGumLicTxnBean']).toMatchObject({ ulbCode: '48', lsGumLicBusNatDtlsBean: [] });
});

it('a licence that is modified stays in its municipality, and so does the day on which it began', async () => {
  // The clone keeps the page from changing the known record that other tests use.
  const form = await openPage(LicencePage, { params: {
    licenseApplicationType: APPLICATION_TYPE.modification, licenceModel: structuredClone(KNOWN_RECORDS['licence']['SE1']),
  } });
  const { ulbCode, commDate, estName } = form.form.controls;
  expect([ulbCode, commDate, estName].map(({ enabled }) => enabled)).toEqual([false, false, true]);
});

it('a late list of natures of business of the former municipality is not offered in the new one', async () => {
  const form = await openPage(LicencePage, {
    params: { licenseApplicationType: APPLICATION_TYPE.new },
    answers: { getNatureOfBusinessMobApp: { Result: '1', natOfBusMap: { 7: 'Pottery' } } },
  });
  let arrive: (natures: DropDown[]) => void = () => undefined;
  // Only the next call is held back; the one that follows the change of municipality gets the
  // prepared answer.
  vi.spyOn(form.page['service'], 'loadNatureofBusList').mockReturnValueOnce(new Promise((go) => (arrive = go)));
  const first = form.page['natures'].load();
  await form.type('ulbCode', '48');
  // The old list arrives last and must not take the place of the newer one.
  arrive([{ dropdownId: '1100201', dropdownValue: 'Grocery' } as DropDown]);
  await first;
  expect(form.page.lists['busNatCode'].map(({ dropdownValue }) => dropdownValue)).toEqual(['Pottery']);
});

it('a renewal that was filled in the old year holds for the new one, and a lost answer to it says that it may have arrived', async () => {
  // Only `Date` is faked, so timers run as usual. Month 11 is December.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 11, 31) });
  const licenceModel = {
    ...structuredClone(KNOWN_RECORDS['licence']['KRK/NSE/2026/01']),
    renewDurationDropDown: [{ dropdownId: '1', dropdownValue: '1' }],
  };
  const form = await openPage(LicencePage, {
    params: { licenseApplicationType: APPLICATION_TYPE.renewal, licenceModel },
    answers: { getRenewShopsAndEstRegFeesMobApp: { Result: '1', fees: '1000' } },
  });
  await form.type('renewDuration', '1');
  expect(form.values).toMatchObject({ renewalDate: '2026-12-31', renewValidToDate: '2026-12-31', fees: '1000' });
  // The form is filled on the last day of 2026 and sent on the first of 2027: one year now ends on
  // 2027-12-31, while the first `validFromDate` stays as it was.
  vi.setSystemTime(new Date(2027, 0, 1));
  await form.submit();
  vi.useRealTimers();
  expect(form.requests.at(-1)!['lsGumLicTxnBean']).toMatchObject({
    renewValidFromDate: '2027-01-01', renewValidToDate: '2027-12-31', managerExist: '0', validFromDate: '2026-01-05',
  });
  expect(form.told.at(-1)).toContain('My Requests');
});

it('no fee is asked for while a count is no number', async () => {
  const form = await openPage(LicencePage, { params: { licenseApplicationType: APPLICATION_TYPE.new } });
  // With the category answered, the count `1,5` is the only thing left to stop the request.
  await form.type('estCategory', '4');
  await form.type('atMaleEmp', '1,5');
  await form.page.calcFees();
  expect(form.requests.map(({ serviceName }) => serviceName as string)).not.toContain('getNewShopsAndEstRegFees');
  expect([form.values['atMaleEmp'], form.page.totalOf('maleEmpTotal')]).toEqual(['1,5', undefined]);
});
