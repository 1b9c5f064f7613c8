/*
 * Opens three forms at 23:50 on New Year's Eve, submits them at 00:10, and expects the date of the
 * submit, each in its form's own format.
 */
import { openPage } from '../testing/open-form';
import { FireNocPage } from './fire/fire-noc.page';
import { MarriageDetailsPage } from './marriage/marriage-details.page';
import { EcRegistrationPage } from './professional-tax/ec-registration.page';

describe('a form that was opened yesterday', () => {
  // Only `Date` is faked, so real timers still run while a page opens; month 11 is December.
  beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 11, 31, 23, 50) }));
  afterEach(() => void vi.useRealTimers());

  it.each([
    [FireNocPage, 'applicationDate', '2027-01-01'], [MarriageDetailsPage, 'marriageRegDate', '01/01/2027'],
    [EcRegistrationPage, 'registrationDate', '2027-01-01'],
  ])('is filed today (%#)', async (page, field, today) => {
    const opened = await openPage<InstanceType<typeof page>>(page);
    vi.setSystemTime(new Date(2027, 0, 1, 0, 10));
    await opened.submit();
    expect(opened.values[field]).toBe(today);
  });
});
