/*
 * Holds the plain fields of the licence form as a table, grouped by the part of the form they
 * belong to. The licence page flattens the groups and lets `controlsOf` make the controls, so an
 * entry's `name` is also the name under which the page reads, patches and sends the value.
 * Countries, states, districts and cities, the yes-or-no questions, the natures of business, the
 * effective dates and the lists of rows are not in the table; the page adds those controls itself.
 */
import { TableField } from '../common/wizard/table-fields';

/**
 * A name may stand in one group only, since the controls of all groups share one form and are kept
 * by name. Renaming an entry reaches beyond the table: the page puts together names like
 * `mngrMobileNo` and `applMobileNo` from a prefix and a common ending, and names others, such as
 * `estZone` and `fees`, directly. `satisfies` checks the entries against `TableField` and still
 * keeps the group names as known keys, so a misspelt group is a compile error where it is used.
 */
export const FIELDS = {
  municipality: [{ name: 'ulbCode', label: 'ULB', kind: 'list', isNeeded: true }],
  constitution: [{ name: 'constType', label: 'NEWSHOPS_EST_CONSTITUTION_TYPE', kind: 'list', isNeeded: true }],
  establishment: [
    { name: 'estName', label: 'NEWSHOPS_EST_NAME', isNeeded: true, max: 50 },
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
    { name: 'atMaleFm', label: 'NEWSHOPS_EST_ADULT_MALE', check: 'figures', isNeeded: true, max: 5 },
    { name: 'ygMaleFm', label: 'NEWSHOPS_EST_YOUNG_AGE_MALE', check: 'figures', isNeeded: true, max: 5 },
    { name: 'atFemaleFm', label: 'NEWSHOPS_EST_ADULT_FEMALE', check: 'figures', isNeeded: true, max: 5 },
    { name: 'ygFemaleFm', label: 'NEWSHOPS_EST_YOUNG_AGE_FEMALE', check: 'figures', isNeeded: true, max: 5 },
  ],
  staff: [
    { name: 'atMaleEmp', label: 'NEWSHOPS_EST_ADULT_MALE', check: 'figures', isNeeded: true, max: 5 },
    { name: 'ygMaleEmp', label: 'NEWSHOPS_EST_YOUNG_AGE_MALE', check: 'figures', isNeeded: true, max: 5 },
    { name: 'atFemaleEmp', label: 'NEWSHOPS_EST_ADULT_FEMALE', check: 'figures', isNeeded: true, max: 5 },
    { name: 'ygFemaleEmp', label: 'NEWSHOPS_EST_YOUNG_AGE_FEMALE', check: 'figures', isNeeded: true, max: 5 },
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
} satisfies Record<string, TableField[]>;
