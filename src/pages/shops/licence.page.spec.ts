import { KNOWN_RECORDS } from '../../../sandbox/known-records';
import { APPLICATION_TYPE } from '../../config/module/shops/licence.config';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../../services/common/http/backend';
import { openPage } from '../../testing/open-form';
import { LicencePage } from './licence.page';

it('a licence by hand never takes the natures of business of one municipality to another', async () => {
  const natures: Record<string, Reply | undefined> = { 46: { Result: '1', natOfBusMap: { 1100201: 'Grocery' } } };
  const form = await openPage(LicencePage, {
    params: {
      licenseApplicationType: APPLICATION_TYPE.modification, licenceModel: structuredClone(KNOWN_RECORDS['licence']['SE1']),
    },
    answers: {
      getNatureOfBusinessMobApp: ({ ulbCode }: Reply) => natures[ulbCode],
      saveNewModifyShopsAndEstRegMobApp: { Result: '1', ackReceiptNo: 'MSE7' },
    },
  });
  const saved = () => form.requests.find(({ serviceName }) => serviceName === 'saveNewModifyShopsAndEstRegMobApp');
  await form.type('ulbCode', '48');
  await form.type('estZone', '48001');
  form.form.patchValue({ estWard: '480011', modEffectiveDate: '2026-06-01' });
  await form.submit();
  expect([saved(), form.values['busNatCode'].length]).toEqual([undefined, 1]);
  natures['48'] = { Result: '1', natOfBusMap: { 7: 'Pottery' } };
  await form.submit();
  expect([saved(), form.told.at(-1)]).toEqual([undefined, 'Please check Nature Of Bussiness']);
  await form.submit();
  expect(saved()!['lsGumLicTxnBean']).toMatchObject({ ulbCode: '48', lsGumLicBusNatDtlsBean: [] });
});

it('a late list of natures of business of the former municipality is not offered in the new one', async () => {
  const form = await openPage(LicencePage, {
    params: { licenseApplicationType: APPLICATION_TYPE.new },
    answers: { getNatureOfBusinessMobApp: { Result: '1', natOfBusMap: { 7: 'Pottery' } } },
  });
  let arrive: (natures: DropDown[]) => void = () => undefined;
  vi.spyOn(form.page['service'], 'loadNatureofBusList').mockReturnValueOnce(new Promise((go) => (arrive = go)));
  const first = form.page['natures'].load();
  await form.type('ulbCode', '48');
  arrive([{ dropdownId: '1100201', dropdownValue: 'Grocery' } as DropDown]);
  await first;
  expect(form.page.lists['busNatCode'].map(({ dropdownValue }) => dropdownValue)).toEqual(['Pottery']);
});
