import { FormControl, ValidatorFn, Validators } from '@angular/forms';
import { KelmoraValidators, patternValidator } from '../../common/validators/kelmora-validators';
import { whenTyped } from '../common/wizard/fields';

/** Kinds of texts, with what they have to look like. */
export const CHECKS = {
  // What was registered long ago may hold figures.
  name: [whenTyped(KelmoraValidators.validName)],
  email: [KelmoraValidators.validEmail],
  mobile: [Validators.minLength(10), Validators.maxLength(10), KelmoraValidators.validMobile],
  pan: [patternValidator('[A-Za-z]{5}[0-9]{4}[A-Za-z]')],
  pincode: [patternValidator('[0-9]{6,15}')],
  figures: [patternValidator('[0-9]+')],
} satisfies Record<string, ValidatorFn[]>;

export interface LicenceField {
  name: string;
  /** Key of the text. */
  label: string;
  /** A text, if nothing else. */
  kind?: 'list' | 'day';
  check?: keyof typeof CHECKS;
  isNeeded?: true;
  /** Marked as needed, but not checked. */
  isMarked?: true;
  /** The citizen only reads it. */
  isShown?: true;
  max?: number;
}

export const FIELDS = {
  municipality: [{ name: 'ulbCode', label: 'ULB', kind: 'list', isNeeded: true }],
  constitution: [{ name: 'constType', label: 'NEWSHOPS_EST_CONSTITUTION_TYPE', kind: 'list', isNeeded: true }],
  establishment: [
    { name: 'estName', label: 'NEWSHOPS_EST_NAME', check: 'name', isNeeded: true, max: 50 },
    { name: 'panNumber', label: 'PAN_NUMBER', check: 'pan', max: 10 },
    { name: 'estTeneNo', label: 'NEWSHOPS_EST_TEN_NO', max: 20 },
  ],
  ward: [
    { name: 'estZone', label: 'NEWSHOPS_EST_ZONE', kind: 'list', isNeeded: true },
    { name: 'estWard', label: 'NEWSHOPS_EST_WARD', kind: 'list', isNeeded: true },
  ],
  address: [
    { name: 'estHouseName', label: 'NEWSHOPS_EST_BUILDING', isNeeded: true },
    { name: 'estStreetName', label: 'STREET_NAME' },
    { name: 'estLandmarkName', label: 'LANDMARK_NAME' },
    { name: 'estAreaName', label: 'NEWSHOPS_EST_AREA', isNeeded: true },
  ],
  business: [
    { name: 'estPincode', label: 'PINCODE', check: 'pincode', isNeeded: true, max: 6 },
    { name: 'estMailId', label: 'NEWSHOPS_EST_EMAIL', check: 'email', max: 50 },
    { name: 'estCategory', label: 'NEWSHOPS_EST_ESTA_CATEGORY', kind: 'list', isNeeded: true },
  ],
  opening: [
    { name: 'commDate', label: 'NEWSHOPS_EST_COMM_DATE', kind: 'day', isNeeded: true },
    { name: 'weeklyHoliday', label: 'NEWSHOPS_EST_WEEKLY_HOLIDAY', kind: 'list', isMarked: true },
  ],
  employer: [
    { name: 'aadharCardNo', label: 'NEWSHOPS_EST_ADHAR_NUMBER', check: 'figures', max: 20 },
    { name: 'applName', label: 'NEWSHOPS_EST_EMPLOYER_NAME', check: 'name', isNeeded: true, max: 50 },
    { name: 'applGender', label: 'NEWSHOPS_EST_EMPLOYER_GENDER', kind: 'list', isNeeded: true },
    { name: 'applDsgn', label: 'NEWSHOPS_EST_EMPLOYER_DSGN', kind: 'list', isNeeded: true },
    { name: 'applHouseName', label: 'NEWSHOPS_EST_BUILDING_APART_NUM', isNeeded: true },
    { name: 'applStreetName', label: 'STREET_NAME' },
    { name: 'applLandmarkName', label: 'LANDMARK_NAME' },
    { name: 'applAreaName', label: 'NEWSHOPS_EST_AREA', isNeeded: true },
  ],
  employerContact: [
    { name: 'applPincode', label: 'PINCODE', check: 'pincode', isNeeded: true, max: 6 },
    { name: 'applMobCountryCode', label: 'NEWSHOPS_EST_COUNTRY_CODE', isNeeded: true, max: 3 },
    { name: 'applMobileNo', label: 'NEWSHOPS_EST_MOBILE', check: 'mobile', isNeeded: true, max: 10 },
    { name: 'applMailId', label: 'NEWSHOPS_EST_EMAIL', check: 'email', max: 50 },
  ],
  manager: [
    { name: 'mngrName', label: 'NEWSHOPS_EST_MANAGER_NAME', check: 'name', max: 50 },
    { name: 'mngrHouseName', label: 'NEWSHOPS_EST_BUILDING_APART_NUM' },
    { name: 'mngrStreetName', label: 'STREET_NAME' },
    { name: 'mngrLandmarkName', label: 'LANDMARK_NAME' },
    { name: 'mngrAreaName', label: 'NEWSHOPS_EST_AREA' },
  ],
  managerContact: [
    { name: 'mngrPincode', label: 'PINCODE', check: 'pincode', max: 6 },
    { name: 'mngrMobCountryCode', label: 'NEWSHOPS_EST_COUNTRY_CODE', max: 3 },
    { name: 'mngrMobileNo', label: 'NEWSHOPS_EST_MOBILE', check: 'mobile', max: 10 },
    { name: 'mngrMailId', label: 'NEWSHOPS_EST_EMAIL', check: 'email', max: 50 },
  ],
  family: [
    { name: 'atMaleFm', label: 'NEWSHOPS_EST_ADULT_MALE', check: 'figures', max: 5 },
    { name: 'ygMaleFm', label: 'NEWSHOPS_EST_YOUNG_AGE_MALE', check: 'figures', max: 5 },
    { name: 'atFemaleFm', label: 'NEWSHOPS_EST_ADULT_FEMALE', check: 'figures', max: 5 },
    { name: 'ygFemaleFm', label: 'NEWSHOPS_EST_YOUNG_AGE_FEMALE', check: 'figures', max: 5 },
  ],
  staff: [
    { name: 'atMaleEmp', label: 'NEWSHOPS_EST_ADULT_MALE', check: 'figures', max: 5 },
    { name: 'ygMaleEmp', label: 'NEWSHOPS_EST_YOUNG_AGE_MALE', check: 'figures', max: 5 },
    { name: 'atFemaleEmp', label: 'NEWSHOPS_EST_ADULT_FEMALE', check: 'figures', max: 5 },
    { name: 'ygFemaleEmp', label: 'NEWSHOPS_EST_YOUNG_AGE_FEMALE', check: 'figures', max: 5 },
  ],
  fee: [{ name: 'fees', label: 'FEES', isNeeded: true, isShown: true }],
  validity: [
    { name: 'regDate', label: 'NEWSHOPS_EST_REG_DATE', kind: 'day', isNeeded: true, isShown: true },
    { name: 'validFromDate', label: 'NEWSHOPS_EST_VALID_FROM', kind: 'day', isNeeded: true, isShown: true },
    { name: 'validToDate', label: 'NEWSHOPS_EST_VALID_TILL', kind: 'day', isNeeded: true, isShown: true },
  ],
  renewal: [
    { name: 'renewDuration', label: 'RENEWSHOPS_EST_RENEW_YEARS', kind: 'list', isNeeded: true },
    { name: 'renewalDate', label: 'RENEWSHOPS_EST_RENEW_DATE', kind: 'day', isNeeded: true, isShown: true },
    { name: 'renewValidFromDate', label: 'RENEWSHOPS_EST_RENEWAL_VALID_FROM_DATE', kind: 'day', isNeeded: true, isShown: true },
    { name: 'renewValidToDate', label: 'RENEWSHOPS_EST_RENEWAL_VALID_TO_DATE', kind: 'day', isNeeded: true, isShown: true },
  ],
} satisfies Record<string, LicenceField[]>;

/** The controls of a form, by name. */
export function controlsOf(fields: LicenceField[]): Record<string, FormControl> {
  return Object.fromEntries(fields.map(({ name, check, isNeeded, isShown }) => [name, new FormControl(
    { value: '', disabled: !!isShown }, [...(isNeeded ? [Validators.required] : []), ...(check ? CHECKS[check] : [])])]));
}
