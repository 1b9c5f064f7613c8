/*
 * Checks how the profile is put together from the login and the stored record, and which fields
 * stay out of it.
 */
import { profileRecord } from './profile-record';

const user = { userId: '7', userName: '9000000001', mobileNo: '9000000001', emailId: 'a@b.in', ulbCode: '' };

describe('the profile that the screen starts from', () => {
  it('is the citizen who is logged in, at home in the state', () => {
    // The round trip through JSON drops undefined fields, so `in` below sees only what would be
    // sent.
    const sent = JSON.parse(JSON.stringify(profileRecord(user)));
    expect(sent).toMatchObject({ ...user, langId: '1', presentCountry: '100000', permanentState: '11' });
    expect('mname' in sent || 'dob' in sent || 'notification' in sent).toBe(false);
  });

  it('keeps what the server knows, the hidden fields included', () => {
    const stored = {
      userName: '9000000001', ulbCode: '46', emailId: 'new@b.in', secretAnswer: 'blue', permanentPincode: '390046',
      presentCountry: '5', presentStateName: '', permanentCityName: 'Far Town', notification: '',
    };
    // The stored email wins over the login's, and country 5 over the default 100000; `userId`,
    // which is not stored, comes from the login.
    const profile = profileRecord(user, stored);
    expect(profile).toMatchObject({
      userId: '7', ulbCode: '46', emailId: 'new@b.in', secretAnswer: 'blue', permanentPincode: '390046',
      presentCountry: '5', permanentCityName: 'Far Town',
    });
    const { presentStateName, notification, mobileNo } = profile;
    // toEqual passes over undefined fields: empty stored texts count as absent, and the login's
    // mobile number isn't filled in.
    expect({ presentStateName, notification, mobileNo }).toEqual({});
  });

  // With slashes the day comes first: 12/04 is 12 April. An empty date stays empty, distinct from
  // a missing one.
  it.each([['1988-04-12', '1988-04-12'], ['12/04/1988', '1988-04-12'], ['1988-04-12 00:00:00.0', '1988-04-12'],
    ['', ''], [undefined, undefined]])('sends the birth date %s as %s', (dob, sent) => {
    expect(profileRecord(user, { dob: dob as string }).dob).toBe(sent);
  });
});
