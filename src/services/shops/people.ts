import { isOn, isSame } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';

/** Fields of the people whom the forms name, in one order: name, address, country code, mobile, e-mail, Aadhaar. */
export const AUTHORISED = [
  'authPrsnName', 'authPrsnFullAddr', 'authPrsnMobCountryCode', 'authPrsnMobile', 'authPrsnEmail', 'authPerAadharNo',
];
export const MANAGER = ['mngrName', 'mngrFullAddr', 'mngrMobCountryCode', 'mngrMobile', 'mngrEmail', 'mngrAadharNo'];
/** Whoever the premises belong to: name and address. */
export const OWNER = ['premiseOwnerName', 'premiseAddr'];

const NAME = ['applName', 'applNameMid', 'applNameLast'];
const STREET = ['HouseName', 'StreetName', 'LandmarkName', 'AreaName'];
/** From the country down. */
export const PLACES = ['CountryCode', 'StateCode', 'DistCode', 'CityCode'];
/** An address in parts, as these fields end. */
export const ADDRESS = [...STREET, 'StateCode', 'DistCode', 'CityCode', 'Pincode'];
/** All that the fields of another person take from the employer. */
export const EMPLOYER = [
  ...NAME, ...[...STREET, ...PLACES, 'Pincode'].map((part) => `appl${part}`), 'applMobCountryCode', 'applMobileNo',
  'applMailId', 'aadharCardAvl', 'aadharCardNo',
];

/** Boxes by which one person's details stand for another's: what they fill, and the fields that it comes from. */
export const SAME_AS: Record<string, [filled: string[], sources: string[]]> = {
  checkBoxAuth: [AUTHORISED, EMPLOYER],
  checkBoxMngrEmp: [MANAGER, EMPLOYER],
  checkBoxMngrAuth: [MANAGER, AUTHORISED],
};

/** The options of a field: they know the names of places. */
export type OptionsOf = (field: string) => DropDown[];

function filled(form: Reply, fields: string[]): string[] {
  return fields.filter((field) => !isBlank(form[field])).map((field) => String(form[field]));
}

export function employerName(form: Reply): string {
  return filled(form, NAME).join(' ');
}

/** In one line; with the names of the places, where they are known. */
export function addressOf(whose: 'appl' | 'mngr', form: Reply, optionsOf?: OptionsOf): string {
  const nameOf = (field: string) => (isBlank(form[field]) ? undefined
    : optionsOf?.(field).find(({ dropdownId }) => isSame(dropdownId, form[field]))?.dropdownValue);
  const places = PLACES.map((place) => nameOf(`${whose}${place}`)).filter(Boolean);
  const pincode = filled(form, [`${whose}Pincode`]).map((code) => `-${code}`).join('');
  return [...filled(form, STREET.map((part) => `${whose}${part}`)), ...places].join(', ') + pincode;
}

/** What a ticked box puts into the fields that it fills. Without an Aadhaar number of the employer, theirs stays. */
export function copyOf(box: string, form: Reply, optionsOf?: OptionsOf): unknown[] {
  const [, sources] = SAME_AS[box];
  return sources !== EMPLOYER ? sources.map((field) => form[field]) : [
    employerName(form), addressOf('appl', form, optionsOf), form['applMobCountryCode'], form['applMobileNo'],
    form['applMailId'], isOn(form['aadharCardAvl']) ? form['aadharCardNo'] : undefined,
  ];
}

/** Ticked boxes of a stored licence beside the details of somebody else, who stays. */
export function falseBoxes(licence: Reply): string[] {
  return Object.keys(SAME_AS).filter((box) => {
    const stored = licence[SAME_AS[box][0][0]];
    return isOn(licence[box]) && !isBlank(stored) && !isSamePerson(stored, copyOf(box, licence)[0]);
  });
}

/** Everybody who has this Aadhaar number, by their fields: when the employer withdraws it, nobody has it from there. */
export function holdersOf(aadhaar: unknown, form: Reply): string[] {
  return ['aadharCardNo', 'authPerAadharNo', 'mngrAadharNo'].filter((field) => isSame(form[field], aadhaar));
}

/** Owned premises belong to the employer. */
export function ownerOf(form: Reply, optionsOf?: OptionsOf): unknown[] {
  const name = isSame(form['estPropOnRent'], 0) && employerName(form);
  return name ? [name, addressOf('appl', form, optionsOf)] : ['', ''];
}

/** What of the owner is the employer's. An address begins with its lines; places have other names in each language. */
export function ownerFromEmployer(form: Reply): string[] {
  const lines = filled(form, STREET.map((part) => `appl${part}`)).join(', ');
  return OWNER.filter((field, i) => (i ? String(form[field] ?? '').startsWith(lines) : isSame(form[field], employerName(form))));
}

/** Names are corrected now and then, but another first name is another person. Who had no name yet only gets one. */
export function isSamePerson(now: unknown, stored: unknown): boolean {
  const firstName = (name: unknown) => String(name ?? '').trim().toLowerCase().split(/\s+/)[0];
  return isBlank(stored) || firstName(now) === firstName(stored);
}
