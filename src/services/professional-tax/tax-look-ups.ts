import { firstOf } from '../../common/util/rows';
import { asIsoDay } from '../../common/util/times';
import { Reply } from '../common/http/backend';
import { Fills, LookUp } from '../common/services/look-up';
import { joinedName, phoneOf } from './tax-rules';

const BANK_FIELDS = ['ifscCode', 'bankCodeName', 'branchCodeName', 'branchCode', 'bankCode'];

function same(fields: string[]): Fills {
  return Object.fromEntries(fields.map((field) => [field, field]));
}

/** The bank of an account, by the MICR code on its cheques: for a row of accounts. */
export const BANK: LookUp = {
  key: 'mircCode', label: 'MICR_CODE', service: 'handleGetBankDtlsFromMICR',
  request: (code) => ({ mircCode: code, inputMicrCode: code }),
  found: (reply) => (reply['branchCode'] || reply['ifscCode'] ? reply : undefined),
  fills: same(BANK_FIELDS),
};

/** Category, its name and its yearly tax. The answer is a list of such rows, or one such row. */
export function professionIn({ subCatList }: Reply): Reply | undefined {
  const first = firstOf<Reply | string>(subCatList);
  return first === undefined || typeof first === 'object' ? first : subCatList;
}

/**
 * Category and yearly tax of a profession. An enrolment asks in English, whatever the citizen reads; a change of
 * category, which shows the former one beside the new, in the citizen's language.
 */
export const PROFESSION: LookUp = {
  key: 'professionSubCatCode', label: 'PROF_SUB_CATEGORY', service: 'handleGetSubCatFromProfCatCode',
  request: (professionSubCatCode, fields) => ({
    professionSubCatCode, ...('professionCodeNameOld' in fields ? {} : { langId: '1' }),
  }),
  found: professionIn,
  fills: { professionCode: '0', professionCodeName: '1', totalAmount: '2' },
};

/** The tax for each employee of a salary range: for a row of employees. */
export const SALARY_TAX: LookUp = {
  key: 'salaryRangeCode', label: 'SALARY_RANGE', service: 'getEmpPfsnlTaxAmount',
  request: (salaryRangeCode) => ({ salaryRangeCode }),
  fills: { tax: 'tax' },
};

/** A shop's licence knows the firm, its place and its owner. */
export const LICENCE: LookUp = {
  key: 'seLicenseNo', label: 'RENEWSHOPS_EST_LIC_NO', service: 'getLicenseDetailsMap',
  request: (licenseNo) => ({ licenseNo, langId: '1' }),
  found: (reply) => reply['licenseDetailsMap'],
  unfit: (licence) => (licence['licenseStatus'] === 'F' || !Object.keys(licence).length ? 'NOT_VALIDE_EST_NO' : undefined),
  emptiesRefused: true,
  offers: {
    houseName: 'estHouseName', streetName: 'estStreetName', landMarkName: 'estLandmarkName', areaName: 'estAreaName',
    estcountry: 'estCountryCode', eststate: 'estStateCode', estcmnAddressDistrict: 'estDistCode',
    estcmnAddressCity: 'estCityCode', pinCode: 'estPincode', ownerMobileNumber: 'estMobileNo', ownerEmailId: 'estMailId',
    // An enrolment and an employer call these differently.
    estblismntName: 'estName', estName: 'estName', tenementNumber: 'estTenementNo', tenementNo: 'estTenementNo',
    applFirstName: ownerOf, ownerFirstName: ownerOf,
  },
};

function ownerOf(licence: Reply): string {
  return joinedName(licence['applicantFirstName'], licence['applicantMiddleName'], licence['applicantLastName']);
}

/** An employer is enrolled already: its enrolment fills the form. */
export const ENROLMENT: LookUp = {
  key: 'pecNo', label: 'PEC_NUMBER', service: 'getApplicantRegDetailsForRC',
  request: (pecNo) => ({ pecNo }),
  found: (reply) => (reply['applicantRegistrationBean']?.pfsnlTaxId ? reply['applicantRegistrationBean'] : undefined),
  nothingFound: 'WRONG_PEC_MSG',
  emptiesRefused: true,
  fills: { ecPfsnlTaxId: 'pfsnlTaxId' },
  offers: {
    pecNo: 'pfsnlTaxNo', tenementNo: 'tenementNumber', seLicenseNo: 'seLicenseNo', ownerFirstName: 'applFirstName',
    ownerMiddleName: 'applMiddleName', ownerLastName: 'applLastName', estName: 'estblismntName',
    ownerType: 'empStatusCode', ownerTypeDesc: 'otherEmpStatusDesc',
    ...same(['houseName', 'streetName', 'areaName', 'estcountry', 'eststate', 'estcmnAddressDistrict', 'estcmnAddressCity',
      'pinCode', 'ownerMobileNumber', 'ownerEmailId']),
    ownerFaxNumber: ({ ownerFaxNumber }) => phoneOf(ownerFaxNumber),
    ownerLandlineNumber: ({ ownerLandlineNumber }) => phoneOf(ownerLandlineNumber),
    commDate: ({ commDate }) => asIsoDay(commDate) ?? '',
  },
};

/** The same enrolment by the number of its tenement, which has to be its own. */
export const ENROLLED_TENEMENT: LookUp = {
  ...ENROLMENT,
  key: 'tenementNo', label: 'APPLICANTREGISTRATION_TENEMENT_NUMBER', service: 'getCheckTenementNoForRCReg',
  request: (tenementNo, { ecPfsnlTaxId }) => ({ tenementNo, ecPfsnlTaxId: String(ecPfsnlTaxId ?? '') }),
  // The answer may do without the enrolment, whether the tenement is its own or not.
  found: ({ applicantRegistrationBean: found, isAvail }) => ({ ...found, isAvail }),
  refusal: ({ isAvail }) => (isAvail === 'N' ? 'TENEMENT_NOT_ASS_PEC' : undefined),
  hangsOn: 'pecNo',
};
