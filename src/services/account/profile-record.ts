import { asIsoDay } from '../../common/util/times';
import { isSame } from '../../common/util/values';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { Profile } from '../../model/account/profile';
import { LoginResponse } from '../../model/login/login-response';

const ADDRESS = [
  'AddressId', 'AddressLine1', 'AddressLine2', 'LandMark', 'AreaName', 'Country', 'State', 'District', 'City', 'Pincode',
];
const both = (parts: string[]) => ['present', 'permanent'].flatMap((place) => parts.map((part) => place + part));

/** Taken as the server keeps them, empty or not. */
const KEPT = [
  'userName', 'secretQueCode', 'secretAnswer', 'ulbCode', 'salutationCode', 'fname', 'mname', 'lname', 'dob', 'gender',
  'mobileNo', 'emailId', ...both(ADDRESS),
];
/** Taken only when they say something. */
const KEPT_WHEN_FILLED = [...both(['StateName', 'CityName']), 'notification'];

/**
 * The profile that the screen starts from: the citizen who is logged in and, over that, the profile as the server
 * keeps it. What the screen does not show travels back with the save.
 */
export function profileRecord(user: LoginResponse, stored?: Record<string, string>): Profile {
  const { userName, userId, mobileNo, emailId, ulbCode } = user;
  const profile = Object.assign(new Profile(), {
    userName, userId, mobileNo, emailId, ulbCode,
    langId: '1',
    presentAddressType: '1',
    permanentAddressType: '2',
  });
  if (!stored) {
    return Object.assign(profile, {
      presentCountry: HOME_COUNTRY,
      permanentCountry: HOME_COUNTRY,
      presentState: HOME_STATE,
      permanentState: HOME_STATE,
    });
  }
  const names = [...KEPT, ...KEPT_WHEN_FILLED.filter((name) => stored[name])];
  return Object.assign(profile, Object.fromEntries(names.map((name) => [name, stored[name]])), {
    dob: asIsoDay(stored['dob']) ?? stored['dob'],
    // The server's word for none.
    ulbCode: isSame(stored['ulbCode'], 200) ? '' : stored['ulbCode'],
  });
}
