import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { DropDown } from '../common/drop-down';

/** The addresses of a licence, line by line: the permanent one first, the present one second. */
export const ADDRESS_LISTS = ['houseName', 'streetName', 'landmarkName', 'areaName', 'pincode', 'countryCode', 'stateCode',
  'districtCode', 'cityCode'] as const;

export class BpmLicenseQualificationDtlsBean {
  operationFlag?: string;
  qualificationDtlsId: string | number = '0';
  qualification?: string | number;
  qualificationName?: string;
  instituteName?: string;
  completionMonth?: string | number;
  /** Id of a year in the local database. */
  completionYear?: string | number;
  /** The certificates that prove it: "G" graduation, "PG" post-graduation, "B" both. */
  qualificationType?: string;
  /** Years of experience that a licence asks for beside it. */
  requiredExperience?: string | number;
}

export class BpmLicenseExperienceDtlsBean {
  operationFlag?: string;
  experienceDtlsId: string | number = '0';
  organizationName?: string;
  natureOfJob?: string;
  monthsOfExperience?: string | number;
  yearsOfExperience: string | number = '0';
  yearsOfExperienceName = '0';
}

/**
 * The licence of a building professional, or an application for one. The form works with flat addresses
 * (`houseNamePermanent`, `houseNamePresent`), the server with lists of two. Fields that nobody set are not sent.
 */
export class LicenseBp {
  // The many plain fields of the form, by their names on the server.
  [field: string]: unknown;
  requestIdentifire = REQUEST_IDENTIFIER;
  /** "1" new, "2" renewal, "3" grade change, "4" duplicate. */
  applicationType = '1';
  firstName = '';
  middleName = '';
  lastName = '';
  totalExperience = '0';
  /** 1 for a licence that was taken over from the files of a municipality. */
  isMigrated: string | number = 0;
  bpmLicenseExperienceDtlsBean: BpmLicenseExperienceDtlsBean[] = [];
  bpmLicenseQualificationDtlsBean: BpmLicenseQualificationDtlsBean[] = [];
  licenseIssueDate?: unknown;
  licenseExpiryDate?: unknown;
  addressId: unknown[] = [];
  addressTypeId: unknown[] = [];
  houseName: unknown[] = [];
  streetName: unknown[] = [];
  landmarkName: unknown[] = [];
  areaName: unknown[] = [];
  pincode: unknown[] = [];
  countryCode: unknown[] = [];
  stateCode: unknown[] = [];
  districtCode: unknown[] = [];
  cityCode: unknown[] = [];
  /** The types that a loaded licence may change to. */
  licenseTypeList?: DropDown[];
  errorMsg?: string;
}

/** How a request about a licence ended. */
export interface licensebpresponse {
  result?: string | number;
  errorMsg?: string;
  ackReceiptNo?: string;
  requiredExperience?: string | number;
  qualificationType?: string;
  aklNumber?: string;
}

/** An application in the citizen's list, in the order in which it is shown. */
export interface LicenceRow {
  licenseRegistrationId: string;
  licenseRegistrationNo: string;
  tempRegistrationNo: string;
  /** The whole name. */
  firstName: string;
  licenseTypeName: string;
  mobileNumber: string;
  mailId: string;
  licenseExpiryDate: string;
  applicationStatusName: string;
}

export interface LicenceList {
  licensedetailslist: LicenceRow[];
  errorMsg: string;
  result: '1' | '-1';
}
