import * as documents from '../../config/module/marriage/marriage.config';

/** Where a party lives. */
export const ABROAD = '0';
export const IN_INDIA = '1';
export const IN_HOME_STATE = '2';

/** What both forms, their rules and their documents know of the bridegroom or the bride. Fields go by their names. */
export interface Party {
  name: string;
  nameVnd: string;
  birthDate: string;
  minimumAge: number;
  countryCode: string;
  mobile: string;
  religion: string;
  otherReligion: string;
  status: string;
  /** Where the party lives: "0" abroad, "1" in India, "2" in the home state. */
  residence: string;
  /** What the server is told of it. */
  residenceStatus: string;
  /** Behind the names of all fields of the address. */
  suffix: '' | '2';
  parentName: string;
  parentNameVnd: string;
  parentAge: string;
  parentAddress: string;
  parentAddressVnd: string;
  nriType: string;
  /** Asked of those who live abroad without being overseas citizens. */
  passportFields: string[];
  /** Everything that is only asked of those who live abroad. */
  abroadFields: string[];
  /** The document that goes with each marital status, and what is asked of it; unmarried needs none. */
  statusDocuments: Record<string, string>;
  statusFields: Record<string, string>;
  nriDocuments: string[];
  uniqueId: string;
  /** Key of the word for "the bridegroom's", "the bride's". */
  whose: string;
  tooYoung: string;
  parentTooYoung: string;
  /** Keys of the texts of the hand-written form. */
  labels: {
    details: string; name: string; nameVnd: string; birthDate: string; religion: string; status: string;
    address: string; parents: string; parentName: string; parentNameVnd: string; parentAge: string;
    parentAddress: string; parentAddressVnd: string;
  };
  /** The marital statuses to choose from. */
  statuses: [value: string, textKey: string][];
}

const travelFields = (party: string) => ['PassportNo', 'PassportFromDate', 'PassportToDate', 'VisaCountry', 'VisaNumber',
  'VisaFromDate', 'VisaToDate'].map((field) => party + field);

const abroadFields = (party: string, relatives: string) => ['NriType', 'SsnNumber', 'Education', 'EducationName',
  'Occupation', 'OccupationName', 'VisaCountryName', 'Email', 'CompanyName', 'CompanyAddress']
  .map((field) => party + field).concat(travelFields(party), relatives);

const labelsOf = (party: 'BRIDEGROOM' | 'BRIDE'): Party['labels'] => ({
  details: `${party}_DETAILS`, name: `${party}_FULLNAME`, nameVnd: `${party}_FULLNAME_VND`,
  birthDate: `${party}_DOB`, religion: `${party}_RELIGION`, status: `${party}_STATUS`, address: `${party}_ADDRESS`,
  parents: `${party}_PARENTS_DETAILS`, parentName: `${party}_PARENTS_FULLNAME`,
  parentNameVnd: `${party}_PARENTS_FULLNAME_VND`, parentAge: `${party}_PARENTS_AGE`,
  parentAddress: `${party}_PARENTS_ADDRESS`, parentAddressVnd: `${party}_PARENTS_ADDRESS_VND`,
});

const STATUSES: Party['statuses'] = [['0', 'UNMARRIED'], ['1', 'WIDOW'], ['2', 'DIVORCED']];

export const BRIDEGROOM: Party = {
  name: 'groomNameEng', nameVnd: 'groomNameVnd', birthDate: 'groomDob', minimumAge: 21,
  countryCode: 'brideGroomCountryCode', mobile: 'brideGroomMobileNo', religion: 'groomReligion',
  otherReligion: 'groomReligionOther', status: 'groomMaritalStatus', residence: 'woIndia',
  residenceStatus: 'tovira_marriage_bridegroom_rstatus', suffix: '',
  parentName: 'groomGarNameEng', parentNameVnd: 'groomGarNameVnd', parentAge: 'groomParentAge',
  parentAddress: 'groomParentsAddressEng', parentAddressVnd: 'groomParentsAddressVnd',
  nriType: 'groomNriType', passportFields: travelFields('groom'),
  abroadFields: abroadFields('groom', 'brideGroomRelative'),
  statusDocuments: {
    1: documents.Death_Certi_Late_Wife, 2: documents.Court_Divorce_Order_For_Briadegrrom,
    3: documents.Court_Order_Second_Marriage,
  },
  statusFields: { 1: 'dateOfDeathWife', 2: 'dateOfDivorceGroom', 3: 'wivesAlive' },
  nriDocuments: [documents.Visa_Bridegroom, documents.Passport_Bridegroom, documents.Nri_Proof_Bridegroom,
    documents.Unique_Id_Bridegroom],
  uniqueId: documents.Unique_Id_Bridegroom,
  whose: 'BRIDEGROOMS', tooYoung: 'GROOM_AGE_VALID_MSG', parentTooYoung: 'BRIDEGROOM_PARENT_AGE_GT_CHIELD_AGE',
  labels: labelsOf('BRIDEGROOM'),
  statuses: [...STATUSES, ['3', 'MARRIED']],
};

export const BRIDE: Party = {
  name: 'brideNameEng', nameVnd: 'brideNameVnd', birthDate: 'brideDob', minimumAge: 18,
  countryCode: 'brideCountryCode', mobile: 'brideMobile', religion: 'brideReligion',
  otherReligion: 'brideReligionOther', status: 'brideMaritalStatus', residence: 'woIndia2',
  residenceStatus: 'tovira_marriage_bride_rstatus', suffix: '2',
  parentName: 'brideGarNameEng', parentNameVnd: 'brideGarNameVnd', parentAge: 'brideParentAge',
  parentAddress: 'brideParentsAddressEng', parentAddressVnd: 'brideParentsAddressVnd',
  nriType: 'brideNriType', passportFields: travelFields('bride'),
  abroadFields: abroadFields('bride', 'brideRelative'),
  statusDocuments: { 1: documents.Death_Certi_Late_Husband, 2: documents.Court_Divorce_Order_For_Briade },
  statusFields: { 1: 'dateOfDeathHusband', 2: 'dateOfDivorceBride' },
  nriDocuments: [documents.Visa_Bride, documents.Passport_Bride, documents.Nri_Proof_Bride, documents.Unique_Id_Bride],
  uniqueId: documents.Unique_Id_Bride,
  whose: 'BRIDES', tooYoung: 'BRIDE_AGE_VALID_MSG', parentTooYoung: 'BRIDE_PARENT_AGE_GT_CHIELD_AGE',
  labels: labelsOf('BRIDE'),
  statuses: STATUSES,
};

export const PARTIES = [BRIDEGROOM, BRIDE];

const LINES = ['presentHouseName', 'presentStreetName', 'presentLandmarkName', 'presentAreaName'];

/** House, street, landmark and area, in one of the two scripts. */
export function addressLines({ suffix }: Party, script: 'Eng' | 'Vnd' = 'Eng'): string[] {
  return LINES.map((line) => line + script + suffix);
}

/** The names of a party's place, as `PlaceFields` wants them. */
export function placeOf({ suffix }: Party) {
  const name = (field: string) => `present${field}${suffix}`;
  return {
    country: name('CountryName'), state: name('StateName'), district: name('DistrictName'), city: name('CityName'),
    typedState: name('StateNameOther'), typedDistrict: name('DistrictNameOther'), typedCity: name('CityNameOther'),
    pincode: name('PinCode'),
  };
}
