import { PROFESSIONALS } from '../../../sandbox/known-professionals';
import { openPage } from '../../testing/open-form';
import { applylicensePage } from './apply-license.page';

it('renews a licence from the tile by hand, and says of its addresses what is true today', async () => {
  const form = await openPage(applylicensePage, {
    answers: { handleSaveLicenseRegistrationRequest: { Result: '1', bpmCommonReceiptBean: { applicationNumber: 'BL77' } } },
    params: { licenseModelDataLoaded: {
      ...structuredClone(PROFESSIONALS['BL4']), applicationType: '2', isNocReceived: '1', saveSameAsPerAdd: '1',
      isPermAddChange: '1', isPresAddChange: '0', cityCodePermanentName: 'Kirankot', cityCodePresentName: 'Kirankot',
    } },
  });
  form.page.changeAddress(true, 'Present');
  form.form.patchValue({ districtCodePresent: '300014', cityCodePresent: '301047' });
  Object.assign(form.page, { hasDocuments: () => true, sendDocuments: async () => true });
  await form.submit();
  expect(form.requests.at(-1)!['licenseRegistrationBean']).toMatchObject({
    cityCode: ['301046', '301047'], cityCodePermanentName: 'Kirankot', cityCodePresentName: '',
    saveSameAsPerAdd: '0', isPermAddChange: '0', isPresAddChange: '1', currentlyServing: '0', isNocReceived: '0',
  });
});
