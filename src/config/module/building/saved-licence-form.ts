/*
 * Describes an unfilled licence application as plain data: an ordered list of panels, each with
 * its fields and sometimes a table. Small builders produce the repeated parts, such as number
 * lists, addresses and row buttons, while the module loads, so they and the constants they use
 * have to stand above the form. A field carries its preset value and its fixed options; where it
 * also names a saved list, the rows of that list still have to be joined to them. Nothing here
 * loads those rows or reacts to an entry: what is closed or locked is only flagged.
 */
import { HOME_COUNTRY, HOME_STATE } from '../../common/common.config';

/** A text in English and Vandarai. */
export type Both = [english: string, regional: string];
/**
 * The value is a string even for numbers. A text that is a plain string, such as "Select" or "12",
 * has no regional form, so whoever reads an option must handle both shapes.
 */
export type Option = [value: string, text: string | Both];

/** Lists whose options stand in the local database. */
export type SavedList = 'ulbs' | 'licenceTypes' | 'firmKinds' | 'engineers' | 'countries' | 'states' | 'districts' | 'years';

/** A field of the portal's own form. Without a kind, it is a line of text. */
export interface SavedField {
  /**
   * Not unique across the form: both address panels hold a "houseName", a "pincode" and an
   * "addressTypeId". A field is identified by its panel together with its name.
   */
  name: string;
  /**
   * "list" and "choices" both pick one of the options. A "button" has its caption in the value
   * instead of a label.
   */
  kind?: 'list' | 'choices' | 'note' | 'box' | 'button' | 'hidden';
  /**
   * Absent on buttons, hidden fields and the two closed boxes of the address panels, so it can't
   * be relied on for every kind.
   */
  label?: Both;
  /** The portal marks it; nobody checks it here. */
  mark?: true;
  /**
   * For a list or choices this is the value of the chosen option, not its text. Without it nothing
   * is chosen beforehand, as with "isNocReceived".
   */
  value?: string;
  placeholder?: string;
  /**
   * A length in characters, not a highest number: 6 for the pin code, 10 for the mobile number.
   */
  max?: number;
  /**
   * With a saved list these are only the leading entries, such as "Select"; without one they are
   * all that the field offers here.
   */
  options?: Option[];
  /**
   * A preset can depend on these rows: "ulbCode" starts at '8', which its own options don't
   * contain.
   */
  from?: SavedList;
  /** Stands in a part of the form that only the portal's scripts would open. */
  closed?: true;
  /**
   * Separate from being closed: "ulbCode" and "totalExperience" are locked, yet stand in the open
   * part of the form.
   */
  locked?: true;
}

export interface SavedPanel {
  /**
   * A plain string is a title in English only, as for the two addresses; a pair has both
   * languages.
   */
  title: string | Both;
  /**
   * Required even when there is nothing to fill in: the panel of eligibility criteria passes an
   * empty list and has only its table.
   */
  fields: SavedField[];
  closed?: true;
  /** Headings of a table that the portal would fill. */
  table?: { id?: string; headings: string[] };
}

/**
 * The four yes-or-no questions share this one array, so a change to it reaches all of them. A
 * preset of '0' means "No", which differs from having no preset at all.
 */
const YES_NO: Option[] = [['1', ['Yes', 'हाँ']], ['0', ['No', 'नहीं']]];
/**
 * '-1' stands for "nothing chosen yet". It can't be '0', because that is a real answer in the
 * lists of experience.
 */
const SELECT: Option = ['-1', 'Select'];
/**
 * Both ends are included, hence the + 1, and "Select" comes first. upTo(0, 11) makes 12 numbers,
 * '0' to '11', so 13 options in all; upTo(1, 12) also gives 13.
 */
const upTo = (first: number, last: number): Option[] => [SELECT, ...Array.from({ length: last - first + 1 },
  (_, i): Option => [String(first + i), String(first + i)])];

/**
 * An empty preset picks the first option, whose text comes from the English label, such as "Select
 * Country"; '-1' remains as a second empty choice. Countries have a saved list in both addresses,
 * states and districts only in the permanent one, and cities in neither, where just these two
 * options are left.
 */
const place = (
  name: string, label: Both, from: SavedList | undefined, value: string,
): SavedField => ({
  name, kind: 'list', label, mark: true, from, value, options: [['', `Select ${label[0]}`], SELECT],
});

/** The same nine fields twice; only the permanent address has its lists. */
const address = (isPermanent: boolean): SavedField[] => [
  { name: 'houseName', label: ['Building/Apartment no.', 'भवन/अपार्टमेंट नंबर'], mark: true, max: 100 },
  { name: 'streetName', label: ['Street Name', 'सड़क का नाम'], max: 100 },
  {
    name: 'landmarkName', label: ['Land Mark Name', 'पहचान की जगह'], max: 100,
    placeholder: isPermanent ? 'Landmark Name' : 'Land Mark Name',
  },
  { name: 'areaName', label: ['Area Name', 'इलाके का नाम'], mark: true, max: 100 },
  place('countryCode', ['Country', 'देश'], 'countries', isPermanent ? HOME_COUNTRY : ''),
  place('stateCode', ['State', 'राज्य'], isPermanent ? 'states' : undefined, isPermanent ? HOME_STATE : ''),
  place('districtCode', ['District', 'ज़िला'], isPermanent ? 'districts' : undefined, ''),
  place('cityCode', ['City', 'शहर'], undefined, ''),
  { name: 'pincode', label: ['Pin Code', 'पिन कोड'], mark: true, max: 6 },
];

/**
 * The argument becomes the end of each name: 'BpmLicenseExperienceDtls' gives
 * "btnAddBpmLicenseExperienceDtls". That keeps the buttons of the education and experience tables
 * apart. Update starts closed, while Add and Reset are open.
 */
const rowButtons = (rows: string): SavedField[] => [
  { name: `btnAdd${rows}`, kind: 'button', value: 'Add' },
  { name: `btnUpdate${rows}`, kind: 'button', value: 'Update', closed: true },
  { name: `btnReset${rows}`, kind: 'button', value: 'Reset' },
];

/**
 * The presets and the closed flags belong together: with "New" chosen the old licence number and
 * its search are closed, and with "No" for Aadhaar so is its number. The last group, about
 * developers and firms, gets its closed flag from one map, so a field added inside that group is
 * closed too. The cast there keeps kinds and labels from widening to plain strings and arrays,
 * which would not fit SavedField.
 */
const PERSONAL: SavedField[] = [
  { name: 'ulbCode', kind: 'list', label: ['Select ULB', 'नगरपालिका चुनें'], mark: true, locked: true, from: 'ulbs', value: '8',
    options: [SELECT] },
  ...['tempRegistrationNo', 'applicationStatus', 'fileId'].map((name): SavedField => ({ name, kind: 'hidden' })),
  { name: 'licenseRegistrationId', kind: 'hidden', value: '0' },
  { name: 'applicationType', kind: 'choices', label: ['Type of Application', 'आवेदन का प्रकार'], value: '1', options: [
    ['1', ['New', 'नया']], ['2', ['Renew', 'नवीनीकरण']], ['3', ['Grade Change', 'श्रेणी बदलना']],
    ['4', ['Duplicate', 'दूसरी प्रति']]] },
  { name: 'licenseRegistrationNo', label: ['License Registration Number', 'लाइसेंस नंबर'], closed: true },
  { name: 'searchLicenseButton', kind: 'button', value: 'Search', closed: true },
  { name: 'licenseType', kind: 'list', label: ['License Type', 'लाइसेंस का प्रकार'], mark: true, from: 'licenceTypes', value: '-1',
    options: [SELECT] },
  { name: 'isAdharCardAvailable', kind: 'choices', label: ['Is Aadhaar Card Available?', 'क्या आधार कार्ड है?'], value: '0',
    options: YES_NO },
  { name: 'adharCardNo', label: ['Aadhaar Card Number', 'आधार कार्ड नंबर'], mark: true, max: 12, closed: true },
  { name: 'firstName', label: ['First Name', 'पहला नाम'], mark: true },
  { name: 'middleName', label: ['Middle Name', 'बीच का नाम'] },
  { name: 'lastName', label: ['Last Name', 'उपनाम'], mark: true },
  { name: 'dateOfBirth', label: ['Date of Birth', 'जन्म तारीख'], mark: true },
  { name: 'mobileCode', label: ['Country Code', 'देश कोड'], max: 5 },
  { name: 'mobileNumber', label: ['Mobile Number', 'मोबाइल नंबर'], mark: true, max: 10 },
  { name: 'mailId', label: ['Email Id', 'ईमेल पता'], mark: true },
  { name: 'phone', label: ['Phone Number', 'फ़ोन नंबर'], max: 15 },
  ...([
    { name: 'developerType', kind: 'choices', label: ['Developer Type', 'डेवलपर का प्रकार'], value: '1',
      options: [['1', ['Individual', 'व्यक्तिगत']], ['2', ['Firm', 'फ़र्म']]] },
    { name: 'firmName', label: ['Firm Name', 'फ़र्म का नाम'], mark: true },
    { name: 'parentLicenseRegId', kind: 'hidden' },
    { name: 'natureOfFirm', kind: 'list', label: ['Nature of Firm', 'फ़र्म का प्रकार'], mark: true, from: 'firmKinds', value: '-1',
      options: [SELECT] },
    { name: 'firmPanCardNo', label: ['Firm Pan Card Number', 'फ़र्म का पैन कार्ड नंबर'], mark: true, max: 10 },
    { name: 'typeOfEngineerInFirm', kind: 'list', label: ['Type of Engineer', 'इंजीनियर का प्रकार'], mark: true, from: 'engineers',
      value: '-1', options: [SELECT] },
    { name: 'firmExperience', label: ['Firm Experience', 'फ़र्म का अनुभव'], mark: true, max: 3 },
  ] as SavedField[]).map((field): SavedField => ({ ...field, closed: true })),
];

/** The first step of the portal's form for professionals' licences, as it stands before anything was entered. */
export const SAVED_LICENCE_FORM: SavedPanel[] = [
  { title: ['Personal Details', 'व्यक्तिगत विवरण'], fields: PERSONAL },
  { title: 'Permanent Address', fields: [
    { name: 'checkPermanentDetails', kind: 'box', value: '0', closed: true },
    { name: 'addressTypeId', kind: 'hidden', value: 'ADDR006' }, { name: 'permanentAddressId', kind: 'hidden' },
    ...address(true),
  ] },
  { title: 'Present Address', fields: [
    { name: 'checkPresentDetails', kind: 'box', value: '0', closed: true },
    { name: 'sameAsAbove', kind: 'box', value: '1', label: ['Same as above', 'ऊपर जैसा ही'] },
    { name: 'addressTypeId', kind: 'hidden', value: 'ADDR006' }, { name: 'presentAddressId', kind: 'hidden' },
    ...address(false),
  ] },
  { title: ['Eligibility Criteria', 'पात्रता'], closed: true, fields: [], table: {
    headings: ['License Type', 'Qualification', 'Required Experience', 'Permissible Date'] } },
  { title: ['Education Details', 'शिक्षा का विवरण'], fields: [
    { name: 'qualificationDtlsId', kind: 'hidden' },
    { name: 'qualification', kind: 'list', label: ['Qualification', 'योग्यता'], value: '-1', options: [SELECT] },
    { name: 'instituteName', label: ['Institute Name', 'संस्थान का नाम'] },
    { name: 'completionMonth', kind: 'list', label: ['Completion Month', 'पूरा होने का महीना'], value: '-1', options: upTo(1, 12) },
    { name: 'completionYear', kind: 'list', label: ['Completion Year', 'पूरा होने का साल'], value: '-1', from: 'years',
      options: [SELECT] },
    ...rowButtons('BpmLicenseQualificationDtls'),
  ], table: { id: 'bpmLicenseQualificationDtlsBean', headings: [
    'Qualification', 'Institute Name', 'Completion Month', 'Completion Year', 'Actions'] } },
  { title: ['Experience Details', 'अनुभव का विवरण'], fields: [
    { name: 'experienceDtlsId', kind: 'hidden' },
    { name: 'organizationName', label: ['Name of Institute/Organization', 'संस्थान/संगठन का नाम'] },
    { name: 'natureOfJob', label: ['Nature of Job', 'काम का प्रकार'] },
    { name: 'monthsOfExperience', kind: 'list', label: ['Month of Experience', 'अनुभव के महीने'], value: '-1', options: upTo(0, 11) },
    { name: 'yearsOfExperience', kind: 'list', label: ['Year of Experience', 'अनुभव के साल'], value: '-1', options: upTo(0, 50) },
    ...rowButtons('BpmLicenseExperienceDtls'),
    { name: 'totalExperience', label: ['Total Experience', 'कुल अनुभव'], locked: true },
  ], table: { id: 'bpmLicenseExperienceDtlsBean', headings: [
    'Name of Institute/Organization', 'Nature of Job', 'Month of Experience', 'Year of Experience', 'Actions'] } },
  { title: ['License Related Questions', 'लाइसेंस से जुड़े सवाल'], fields: [
    { name: 'currentlyServing', kind: 'choices', label: ['Is serving Anywhere', 'क्या कहीं नौकरी करते हैं'], value: '0', options: YES_NO },
    { name: 'isNocReceived', kind: 'choices', label: ['Is NOC Received', 'क्या एनओसी मिल गई है'], options: YES_NO, closed: true },
    { name: 'companyAddress', kind: 'note', label: ['Company Address', 'कंपनी का पता'], max: 200, closed: true },
    { name: 'paMembership', kind: 'choices', value: '0', options: YES_NO, label: [
      'Do you have Membership of Professional Associations?', 'क्या आप किसी पेशेवर संघ के सदस्य हैं?'] },
    { name: 'professionalAffiliationDetails', kind: 'note', max: 500, closed: true, label: [
      'Professional Associations Details', 'पेशेवर संघ का विवरण'] },
  ] },
];

/** The municipalities that it offers, in its order; an authority stands last. */
export const SAVED_ULBS = ['7', '8', '38', '43', '61', '72', '84', '96', '101', '109', '113', '137', '166', '201'];
