import { openPage } from '../../testing/open-form';
import { PlumberLicensePage } from './plumber-license.page';

describe('a plumber who gives a licence up', () => {
  it('has to say why, and nothing else of the licence changes', async () => {
    const stored = {
      plumberLicId: '1551', licenseType: 2, dateOfBirth: '1988-04-12', cityCode: '301047', isRenewSearch: 'false',
      wdPlumberEducationDtlsBean: [{ educationId: '7', instituteName: 'Town School', yearOfPassing: '2005' }],
    };
    const form = await openPage(PlumberLicensePage, { params: {
      appType: 2, serviceName: 'saveCancelPlumberLicensePortalApp', plumberLicenseBean: { ...stored },
    } });
    await form.submit();
    expect(form.requests).toEqual([]);
    await form.type('cancelRemark', 'Moved away');
    await form.submit();
    expect(form.requests.at(-1)).toMatchObject({
      serviceName: 'saveCancelPlumberLicensePortalApp', applicationId: '1500013', isRenewSearch: 'false', isCancelSearch: 'true',
      plumberLicenseBean: {
        ...stored, cancelRemark: 'Moved away',
        wdPlumberEducationDtlsBean: [{ educationId: '0', operationFlag: 'A', instituteName: 'Town School', yearOfPassing: '2005' }],
      },
    });
  });
});
