import { isOn, isSame } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';

/** Fields of the people whom a licence names, in one order: name, address, country code, mobile, e-mail, Aadhaar. */
export const AUTHORISED = [
  'authPrsnName', 'authPrsnFullAddr', 'authPrsnMobCountryCode', 'authPrsnMobile', 'authPrsnEmail', 'authPerAadharNo',
];
export const MANAGER = ['mngrName', 'mngrFullAddr', 'mngrMobCountryCode', 'mngrMobile', 'mngrEmail', 'mngrAadharNo'];

const NAME = ['applName', 'applNameMid', 'applNameLast'];
const STREET = ['applHouseName', 'applStreetName', 'applLandmarkName', 'applAreaName'];
const PLACES = ['applCountryCode', 'applStateCode', 'applDistCode', 'applCityCode'];
/** All that the fields of another person take from the employer. */
export const EMPLOYER = [
  ...NAME, ...STREET, ...PLACES, 'applPincode', 'applMobCountryCode', 'applMobileNo', 'applMailId', 'aadharCardAvl',
  'aadharCardNo',
];

export type OptionsOf = (field: string) => DropDown[];

function filled(form: Reply, fields: string[]): string[] {
  return fields.filter((field) => !isBlank(form[field])).map((field) => String(form[field]));
}

export function employerName(form: Reply): string {
  return filled(form, NAME).join(' ');
}

/** In one line, with the names of the places. */
export function employerAddress(form: Reply, optionsOf: OptionsOf): string {
  const places = PLACES.map((field) => optionsOf(field)
    .find(({ dropdownId }) => !isBlank(form[field]) && isSame(dropdownId, form[field]))?.dropdownValue ?? '');
  const pincode = filled(form, ['applPincode']).map((code) => `-${code}`).join('');
  return [...filled(form, STREET), ...places].join(', ') + pincode;
}

/** The employer in the order of the other people's fields; without an Aadhaar number, theirs stays. */
export function employer(form: Reply, optionsOf: OptionsOf): unknown[] {
  return [employerName(form), employerAddress(form, optionsOf), form['applMobCountryCode'], form['applMobileNo'],
    form['applMailId'], isOn(form['aadharCardAvl']) ? form['aadharCardNo'] : undefined];
}
