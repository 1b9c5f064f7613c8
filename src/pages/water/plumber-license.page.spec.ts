/*
 * Opens the plumber licence page with given licences, answers as a user would, and checks which
 * controls can be written and what is sent. The cases cover a renewal, a gap in a stored address
 * and a cancellation.
 */
import { TestBed } from '@angular/core/testing';
import { KNOWN_RECORDS } from '../../../sandbox/known-records';
import { openPage } from '../../testing/open-form';
import { PlumberLicensePage } from './plumber-license.page';

it('renews a licence whose holder has no education on record, once it is written', async () => {
  const answers = { saveRenewPlumberLicensePortalApp: { Result: '1', plumberLicenseBean: { applicationNumber: 'P8' } } };
  // The same licence each time, differing only in its education rows.
  const open = (education: object[]) => openPage(PlumberLicensePage, { answers, params: {
    appType: 1, serviceName: 'saveRenewPlumberLicensePortalApp',
    plumberLicenseBean: { ...KNOWN_RECORDS['plumber']['PL5'], emailId: 'asha@example.com', wdPlumberExperienceDtlsBean: [], wdPlumberEducationDtlsBean: education },
  } });
  const form = await open([]);
  const [row] = form.page.edudetails.controls;
  // The blank education row is open because the licence has none, while the stored licence type is
  // locked.
  expect([row.enabled, form.form.controls['licenseType'].enabled]).toEqual([true, false]);
  // isComplete stops without documents, so both document steps are replaced to let the submission
  // reach save.
  Object.assign(form.page, { hasDocuments: () => true, sendDocuments: async () => true });
  row.patchValue({ applicantQualificationList: '1500311', instituteName: 'Town School', yearOfPassing: '2005' });
  await form.submit();
  expect(form.requests.at(-1)!['plumberLicenseBean'].wdPlumberEducationDtlsBean).toMatchObject([{ yearOfPassing: '2005' }]);
  // A TestBed in use can't be configured anew, hence the reset before the second page.
  TestBed.resetTestingModule();
  const whole = await open([{ instituteName: 'Town School', yearOfPassing: '2005' }]);
  expect(whole.page.edudetails.disabled).toBe(true);
});

it('lets the PIN code be written that a licence lacks together with its country', async () => {
  const licence = { ...KNOWN_RECORDS['plumber']['PL1'], presentCountryCode: '', presentPincode: '' };
  const form = await openPage(PlumberLicensePage, { params: { appType: 1, plumberLicenseBean: licence } });
  await form.choose('presentCountryCode', '100000');
  // Only the PIN code that was emptied opens with its country; the other one stays locked.
  expect(['pincode', 'presentPincode'].map((name) => form.form.controls[name].enabled)).toEqual([false, true]);
});

describe('a plumber who gives a licence up', () => {
  it('has to say why, and nothing else of the licence changes', async () => {
    const stored = {
      plumberLicId: '1551', licenseType: 2, dateOfBirth: '1988-04-12', cityCode: '301047', isRenewSearch: 'false',
      wdPlumberEducationDtlsBean: [{ educationId: '7', instituteName: 'Town School', yearOfPassing: '2005' }],
    };
    // A copy is handed over, because the page writes into the bean it gets and `stored` is
    // compared below.
    const form = await openPage(PlumberLicensePage, { params: {
      appType: 2, serviceName: 'saveCancelPlumberLicensePortalApp', plumberLicenseBean: { ...stored },
    } });
    // Without a remark nothing may be sent.
    await form.submit();
    expect(form.requests).toEqual([]);
    await form.type('cancelRemark', 'Moved away');
    await form.submit();
    // The education row stored with id 7 goes back with id 0 and the flag 'A', as save sets them
    // on the rows.
    expect(form.requests.at(-1)).toMatchObject({
      serviceName: 'saveCancelPlumberLicensePortalApp', applicationId: '1500013', isRenewSearch: 'false', isCancelSearch: 'true',
      plumberLicenseBean: {
        ...stored, cancelRemark: 'Moved away',
        wdPlumberEducationDtlsBean: [{ educationId: '0', operationFlag: 'A', instituteName: 'Town School', yearOfPassing: '2005' }],
      },
    });
  });
});
