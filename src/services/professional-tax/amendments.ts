import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { listOf } from '../../common/util/rows';
import { asIsoDay } from '../../common/util/times';
import { isFilled } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../common/http/backend';
import { phoneOf } from './tax-rules';

/** One way to change a registration: it is found first, then a new record with the listed fields is saved. */
export interface Amendment {
  search: {
    service: string;
    /** The part of the reply that holds the registration. */
    part: string;
    /** The form offers financial years, which stand beside the registration. */
    hasYears?: boolean;
    /** What the request says from the start. */
    start?: Reply;
    /** Enrolments and employers are searched apart. */
    asksType?: boolean;
    isEnveloped?: boolean;
  };
  save: {
    service: string;
    /** The key of the record. */
    bean: string;
    /** Everything that goes out as text, from the form or else as it was found; what is missing goes as empty text. */
    fields: string[];
    /** Where the reply has the new number. */
    number: string;
  };
}

const NAMES = ['applFirstName', 'applMiddleName', 'applLastName'];
const PLACE = ['houseName', 'streetName', 'areaName', 'countryCode', 'stateCode', 'distCode', 'cityCode', 'pincode'];

export const BANK_DETAILS: Amendment = {
  search: {
    service: 'getPfsnlTaxEcRcBankDtls', part: 'pfsnlTaxUpdateEcRcBankDtlsBean', asksType: true,
    start: { ownerFirstName: '', ownerMiddleName: '', ownerLastName: '', pfsnlTaxEcRcBankDtlsBean: [] },
  },
  save: {
    service: 'savePfsnlTaxEcRcUpdatedBankDtls', bean: 'pfsnlTaxUpdateEcRcBankDtlsBean',
    fields: ['pfsnlTaxId', 'ownerFirstName', 'ownerMiddleName', 'ownerLastName', 'estblismntName', 'professionType'],
    number: 'pfsnlTaxAckReceiptBean.applicationNumber',
  },
};

export const CATEGORY: Amendment = {
  search: {
    service: 'getEcCategoryDtls', part: 'applicantRegistrationBean', hasYears: true, start: { pfsnlTaxEcProfsnCatDtl: [] },
  },
  save: {
    service: 'handleSaveCategoryUpdt', bean: 'applicantRegistrationBean',
    fields: ['pfsnlTaxId', 'pfsnlTaxNo', ...NAMES, 'estblismntName', 'registrationDate', 'tenementNumber', 'commDate',
      'professionSubCatCodeNameOld', 'professionCodeNameOld', 'totalAmountOld', 'professionSubCatCode', 'professionCode',
      'professionCodeName', 'totalAmount', 'pfsnlTaxCatId', 'bankDtlsFlag', 'finYear', 'fileId', 'areOtherTenemnetDtls'],
    number: 'ackReceiptNo',
  },
};

export const EXEMPTION: Amendment = {
  search: {
    service: 'getEcExemptionDtls', part: 'pfsnlTaxExemptionBean', hasYears: true,
    start: { applMiddleName: '', phoneNo: '', fax: '' },
  },
  save: {
    service: 'handleSavePfsnlTaxExemption', bean: 'pfsnlTaxExemptionBean',
    fields: ['pfsnlTaxNo', 'pfsnlTaxId', ...NAMES, 'estName', ...PLACE, 'mobileNo', 'phoneNo', 'fax', 'emailId',
      'commDate', 'birthDate', 'age', 'finYear', 'remarks', 'tenementNumber'],
    number: 'ackReceiptNo',
  },
};

export const NAME_AND_ADDRESS: Amendment = {
  search: {
    service: 'getEcNameAddrDtls', part: 'applicantRegistrationBean', start: { pfsnlTaxECTenementDtlsBean: [] },
  },
  save: {
    service: 'handleSaveNameAddrUpdt', bean: 'applicantRegistrationBean',
    fields: ['regFor', 'birthDate', ...NAMES, 'estblismntName', 'registrationDate', 'tenementNumber', 'commDate',
      'empStatusCode', 'houseName', 'streetName', 'areaName', 'estcountry', 'eststate', 'estcmnAddressDistrict',
      'estcmnAddressCity', 'pinCode', 'ownerLandlineNumber', 'ownerMobileNumber', 'ownerFaxNumber', 'ownerEmailId',
      'pfsnlTaxId', 'pfsnlTaxNo', 'bankDtlsFlag', 'fileId', 'areOtherTenemnetDtls'],
    number: 'ackReceiptNo',
  },
};

export const CANCELLATION: Amendment = {
  search: {
    service: 'getEcRcPfsnlTaxDtlsForPortal', part: 'pfsnlTaxNumberCancellationBean', asksType: true, isEnveloped: true,
  },
  save: {
    service: 'savePfsnlTaxNoCnclPortaReqTemp', bean: 'pfsnlTaxNumberCancellationBean',
    fields: ['pfsnlTaxId', ...NAMES, ...PLACE, 'estblismntName', 'professionType', 'cancelEffectDate', 'cancelRemarks',
      'tenementNumber', 'arrearsAmount'],
    number: 'applNo',
  },
};

export const AMENDMENTS = [BANK_DETAILS, CATEGORY, EXEMPTION, NAME_AND_ADDRESS, CANCELLATION];

/** The search, made of its inputs alone: nothing of an earlier answer travels under a new number. */
export function searchRequest({ search }: Amendment, inputs: Reply, userId: string | undefined): Reply {
  const { professionType, ...asked } = inputs;
  const record: Reply = {
    requestIdentifire: REQUEST_IDENTIFIER, ...search.start, ...(search.asksType ? { professionType } : {}), ...asked,
    serviceName: search.service, userId, langId: '1',
  };
  const { ulbCode, serviceName, langId } = record;
  return search.isEnveloped ? {
    [search.part]: record, serviceName, ulbCode, langId, requestIdentifire: REQUEST_IDENTIFIER, postCode: userId,
    userId, receivedFrom: '3',
  } : record;
}

/** The registration with the numbers that it was searched by: the answer need not repeat what the change has to say. */
export function withAsked(registration: Reply, { save }: Amendment, inputs: Reply): Reply {
  const missing = ['pfsnlTaxNo', 'professionType'].filter((key) => save.fields.includes(key) && !isFilled(registration[key]));
  return { ...registration, ...Object.fromEntries(missing.map((key) => [key, inputs[key]])) };
}

/** The part of a reply that holds the financial years. */
const YEARS = 'applicantregistrationCustomBean';
const PHONES = ['phoneNo', 'fax', 'ownerLandlineNumber', 'ownerFaxNumber'];
const DAYS = ['registrationDate', 'commDate', 'birthDate'];
/** The lines of a firm's address, as some forms call them. */
const LINES_OF_FIRM: Record<string, string> = {
  estcountry: 'countryCode', eststate: 'stateCode', estcmnAddressDistrict: 'distCode', estcmnAddressCity: 'cityCode',
  pinCode: 'pincode', ownerLandlineNumber: 'phoneNo', ownerMobileNumber: 'mobileNo', ownerEmailId: 'mailId',
  ownerFaxNumber: 'faxNo',
};

/**
 * The registration as its form takes it: days as forms hold them, and the firm's address line by line. There is none
 * when the reply lacks a part that the form needs.
 */
export function registrationOf({ search }: Amendment, reply: Reply): Reply | undefined {
  const found = reply[search.part] as Reply | undefined;
  if (!found || (search.hasYears && !reply[YEARS])) {
    return undefined;
  }
  const address = (found['pfsnlTaxEstAddDtlsBean'] ?? {}) as Reply;
  const lines = [...PLACE.map((key) => [key, address[key]]),
    ...Object.entries(LINES_OF_FIRM).map(([to, from]) => [to, address[from]])]
    .filter(([, value]) => value !== undefined && value !== null);
  const registration: Reply = { ...found, ...Object.fromEntries(lines) };
  DAYS.forEach((key) => (registration[key] = asIsoDay(registration[key]) ?? registration[key]));
  PHONES.forEach((key) => (registration[key] = phoneOf(registration[key])));
  return registration;
}

/** The financial years that are offered, in the order of their names. */
export function yearsOf(reply: Reply): DropDown[] {
  return listOf<Reply>(reply[YEARS]?.finYearList)
    .map(({ columnId, columnName }) => ({ dropdownId: columnId, dropdownValue: String(columnName) }))
    .sort((a, b) => (a.dropdownValue < b.dropdownValue ? -1 : 1));
}

/** A new record: the listed fields and nothing else of what was found. */
export function amendmentRecord({ save }: Amendment, values: Reply): Reply {
  const plain = Object.fromEntries(save.fields.map((key) => [key, String(values[key] ?? '')]));
  // No telephone and no fax are "0" to the server.
  PHONES.filter((key) => plain[key] === '')
    .forEach((key) => (plain[key] = '0'));
  return { requestIdentifire: REQUEST_IDENTIFIER, ...plain, langId: '1', serviceName: save.service };
}
