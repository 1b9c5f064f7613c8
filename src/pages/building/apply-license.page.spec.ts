/*
 * Opens the licence form on a known professional with canned server answers, then checks either
 * the lists that the page offers or the requests that it sends. Each test lays its own changes
 * over the stored licence before the page starts, since the page decides at the start what is
 * locked.
 */
import { FormGroup } from '@angular/forms';
import { PROFESSIONALS } from '../../../sandbox/known-professionals';
import { Reply } from '../../services/common/http/backend';
import { openPage } from '../../testing/open-form';
import { applylicensePage } from './apply-license.page';

/** The form on a licence that a search has found; its documents are in order. */
async function openLicence(number: string, changes: Reply) {
  // The clone covers the nested rows too, which the spread alone would share with the other tests.
  const form = await openPage(applylicensePage, {
    answers: { handleSaveLicenseRegistrationRequest: { Result: '1', bpmCommonReceiptBean: { applicationNumber: 'BL77' } } },
    params: { licenseModelDataLoaded: { ...structuredClone(PROFESSIONALS[number]), ...changes } },
  });
  // Both document steps are replaced, so that submitting gets as far as the save without any
  // papers.
  Object.assign(form.page, { hasDocuments: () => true, sendDocuments: async () => true });
  return form;
}

it('renews a licence from the tile by hand, and says of its addresses what is true today', async () => {
  const form = await openLicence('BL4', {
    applicationType: '2', isNocReceived: '1', saveSameAsPerAdd: '1', isPermAddChange: '1', isPresAddChange: '0',
    cityCodePermanentName: 'Kirankot', cityCodePresentName: 'Kirankot',
  });
  // Only the present address is opened, so isPermAddChange has to come back as '0' although the
  // licence holds '1'.
  form.page.changeAddress(true, 'Present');
  form.form.patchValue({ districtCodePresent: '300014', cityCodePresent: '301047' });
  await form.submit();
  // The cities 301046 and 301047 now differ, which takes away the tick for equal addresses and the
  // old name of the present city.
  expect(form.requests.at(-1)!['licenseRegistrationBean']).toMatchObject({
    cityCode: ['301046', '301047'], cityCodePermanentName: 'Kirankot', cityCodePresentName: '',
    saveSameAsPerAdd: '0', isPermAddChange: '0', isPresAddChange: '1', currentlyServing: '0', isNocReceived: '0',
  });
});

it.each(['2', '4'])('asks nothing of the studies and jobs that an application of type %s can\'t change', async (applicationType) => {
  const [studied] = PROFESSIONALS['BL2']['bpmLicenseQualificationDtlsBean'];
  // This year is no id from a list; it passes because locked rows are sent as they were stored.
  const form = await openLicence('BL2', {
    applicationType, bpmLicenseQualificationDtlsBean: [{ ...studied, completionYear: 'on record' }],
  });
  await form.submit();
  expect(form.requests).toMatchObject([{ licenseRegistrationBean: {
    bpmLicenseQualificationDtlsBean: [{ completionYear: 'on record' }], totalExperience: '4' } }]);
});

it.each([
  [[], ['Structural Engineer grade - 1', 'Structural Engineer grade - 2']],
  [[{ dropdownId: '1300093', dropdownValue: 'Grade 2' }, { dropdownId: '99', dropdownValue: 'Master' }],
    ['Structural Engineer grade - 2', 'Master']],
])('offers the grades %j as %j', async (licenseTypeList, offered) => {
  // With an empty list the page falls back on its own types. Otherwise 1300093 takes the page's
  // name for it, while 99 is unknown there and keeps 'Master'.
  const { page } = await openLicence('BL2', { applicationType: '3', licenseTypeList });
  expect(page.lists['licenseType'].map(({ dropdownValue }) => dropdownValue)).toEqual(offered);
});

it('sends an application though the server has no rule for the qualification', async () => {
  const form = await openLicence('BL2', { applicationType: '3' });
  form.answers['handleGetExperienceForMobileApp'] = { Result: '-1', errorMsg: 'No rule for this' };
  await form.choose('licenseType', '1300093');
  await form.choose('qualification', '1309301', form.page.edudetails.at(0) as FormGroup);
  await form.submit();
  // The qualification is asked about once, when it is chosen; submitting does not repeat the
  // refused question.
  expect(form.requests.map(({ serviceName }) => serviceName))
    .toEqual(['handleGetExperienceForMobileApp', 'handleSaveLicenseRegistrationRequest']);
});
