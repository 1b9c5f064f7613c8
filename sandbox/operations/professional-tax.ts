/*
 * Answers requests about professional tax: it looks up bank branches, categories, licences and
 * registrations, and it saves new registrations and changes to them. Lookups find an enrolment by
 * its number and hand out its internal pfsnlTaxId, and the operations that save changes find the
 * record by that id. They alter the stored record in place, so the next lookup shows the new
 * values. A save also files a request of the citizen under a fresh number, which the answer
 * returns as the receipt. The code relies on refuse to end an operation, since what follows uses
 * the value as found.
 */
import { readGroups } from '../../src/config/db/seed/notes';
import { PROFESSIONAL_TAX } from '../../src/config/db/seed/professional-tax';
import { Fields, bean, done, refuse } from '../answers';
import { Context, Operation, Operations } from '../operation';
import { fileRequest } from '../requests';
import { State } from '../state';

const ENROLMENTS = 'enrolment';
/**
 * The id is 26 plus the position: 2025-2026 gets 26 and 2026-2027 gets 27. Add later years at the
 * end, because one put in front would shift the ids of the others.
 */
const YEARS = ['2025-2026', '2026-2027'].map((year, i) => ({ columnId: String(26 + i), columnName: year }));

/** Names and yearly tax of the categories. */
const CATEGORIES: Record<string, [english: string, regional: string, amount: string]> = {
  '2900035': ['Legal professions', 'कानूनी पेशे', '2500'],
  '2900036': ['Medical professions', 'चिकित्सा के पेशे', '2500'],
  '2900037': ['Technical and financial advisers', 'तकनीकी और वित्तीय सलाहकार', '2500'],
  '2900038': ['Agents and brokers', 'एजेंट और दलाल', '2000'],
  '2900039': ['Contractors', 'ठेकेदार', '2000'],
  '2900040': ['Traders', 'व्यापारी', '1200'],
  '2900041': ['Other services', 'अन्य सेवाएँ', '1000'],
};
/**
 * The code is the key of the category in CATEGORIES, not the id of the profession, which is the
 * key in the map below. The names keep the order of the seed row, and getEcCategoryDtls takes the
 * first.
 */
interface Profession { code: string; names: string[] }
/** The professions that the app offers, each under its category. */
const PROFESSIONS = new Map(readGroups(PROFESSIONAL_TAX.lookUps)
  .filter(({ head: [list] }) => list === 'PFSNL_TAX_PROF_SUB_CAT_MST')
  .flatMap(({ head: [, code], lines }) => lines.map(([id, ...names]): [string, Profession] => [id, { code, names }])));
/**
 * A tax of 0 is a valid answer. The lookup refuses with ??, so 2901101 yields 0 and is not taken
 * for an unknown range.
 */
const TAX_OF_SALARY: Record<string, number> = {
  '2901101': 0, '2901102': 0, '2901103': 80, '2901104': 150, '2901105': 200,
};
/**
 * The key is the MICR code, and the entry itself does not repeat it. KNOWN spreads the first entry
 * into its bank row, so a change here shows there too.
 */
const BANKS: Record<string, Fields> = {
  '390002001': { ifscCode: 'TSBK0000001', bankCode: '71', bankCodeName: 'Town Savings Bank', branchCode: '7101', branchCodeName: 'Kirankot' },
  '390003002': { ifscCode: 'RVBK0000042', bankCode: '72', bankCodeName: 'Riverside Bank', branchCode: '7242', branchCodeName: 'Station Road' },
};

/** One enrolment that every stand-in knows: PEC1. */
const KNOWN: Fields = {
  pfsnlTaxNo: 'PEC1', pfsnlTaxId: '5001', regFor: '2', birthDate: '1958-03-14', applFirstName: 'Asha Mohan Verma',
  applMiddleName: '', applLastName: '', estblismntName: 'M/s Verma & Sons', registrationDate: '2020-04-01',
  commDate: '2020-01-15', tenementNumber: '4600101', seLicenseNo: 'SE1', empStatusCode: '2900010', otherEmpStatusDesc: '',
  houseName: 'Shop 4', streetName: 'Market Road', landMarkName: '', areaName: 'Old Town', estcountry: '100000',
  eststate: '11', estcmnAddressDistrict: '300013', estcmnAddressCity: '301046', pinCode: '390046',
  ownerLandlineNumber: '', ownerMobileNumber: '9000000001', ownerFaxNumber: '', ownerEmailId: 'citizen1@example.com',
  professionSubCatCode: '2901004', professionCodeName: 'Traders', totalAmount: '1200', areOtherTenemnetDtls: '1',
  banks: [{ mircCode: '390002001', ...BANKS['390002001'], accountNo: '10002000300' }],
  tenements: [{ ecTenementNumber: '4600102', ecSELicenseNo: 'SE2' }],
};

/** Who changes a registration has said its number: the answer does not repeat it. */
const UNSAID: Fields = { pfsnlTaxNo: undefined };

/**
 * Gives undefined for a missing or unknown sub category and leaves it to the caller whether to
 * refuse or to go on without a name.
 */
const professionOf = (record: Fields) => PROFESSIONS.get(String(record['professionSubCatCode']));

/**
 * Reading and writing both go through here, so PEC1 is in place before the first registration is
 * added. Asking the state directly for this register could find it empty.
 */
function enrolments(state: State): Map<string, Fields> {
  const all = state.all(ENROLMENTS);
  if (!all.size) {
    // The copy has to be deep. Saves write into the stored record, and KNOWN is one constant for
    // the whole module, so without the copy a change made in one state would show up in the next.
    all.set('PEC1', structuredClone(KNOWN));
  }
  return all;
}

/** Changes are requests of the citizen too: they are found again under their number. */
function filed({ state, citizen }: Context, prefix: string): string {
  // The number is drawn first because it is both the key of the filed request and the receipt. The
  // prefix tells the kinds of change apart, such as NA for name and address or BU for banks.
  const number = state.number(prefix);
  fileRequest(state, citizen, 'professionalTax', number);
  return number;
}

/**
 * Spaces around the number do not matter: " PEC1 " finds PEC1. A missing number becomes an empty
 * text and is refused like an unknown one.
 */
function byNumber(state: State, number: unknown): Fields {
  return enrolments(state).get(String(number ?? '').trim()) ?? refuse('No registration has this professional tax number');
}

/**
 * The map is keyed by number, so the ids are searched one by one. The result is the stored record
 * itself, which is how the saves below change the register. Ids must be stored as text, as a
 * number 5001 would not equal "5001".
 */
function byId(state: State, id: unknown): Fields {
  return [...enrolments(state).values()].find((one) => one['pfsnlTaxId'] === String(id)) ?? refuse('Please search again');
}

/** Rows come under names that differ between the two kinds of forms. */
function rows(bean: Fields, ...names: string[]): Fields[] {
  // The first name that holds an array wins, even if that array is empty; later names are not
  // tried then. If none holds an array, the result is an empty list, so callers never store
  // undefined.
  return names.map((name) => bean[name]).find(Array.isArray) ?? [];
}

/**
 * Translates the names of the stored fields into those of an address, for example estcountry into
 * countryCode. Three lookups share it.
 */
function firmAddress(one: Fields): Fields {
  return {
    houseName: one['houseName'], streetName: one['streetName'], areaName: one['areaName'], countryCode: one['estcountry'],
    stateCode: one['eststate'], distCode: one['estcmnAddressDistrict'], cityCode: one['estcmnAddressCity'],
    pincode: one['pinCode'], phoneNo: one['ownerLandlineNumber'], mobileNo: one['ownerMobileNumber'],
    mailId: one['ownerEmailId'], faxNo: one['ownerFaxNumber'],
  };
}

/**
 * Leaves out the two lists, which the forms expect under other names or not at all. The result is
 * a new object, so callers can add fields without touching the stored record.
 */
function plain({ banks: _banks, tenements: _tenements, ...fields }: Fields): Fields {
  return fields;
}

const micr: Operation = (request) =>
  done(BANKS[String(request['inputMicrCode'])] ?? refuse('No bank branch has this MICR code'));

export const professionalTax: Operations = {
  handleGetBankDtlsFromMICR: micr,

  handleGetSubCatFromProfCatCode: (request) => {
    // The request itself serves as the record here, because it carries professionSubCatCode at its
    // top level.
    const { code } = professionOf(request) ?? refuse('There is no tax for this sub category');
    const [english, regional, amount] = CATEGORIES[code];
    // A sub category of 2900040 gives the row 2900040, Traders, 1200, 2900040; with langId 2 the
    // name is the regional one. Category codes of the seed need an entry in CATEGORIES, or taking
    // the entry apart above throws.
    return done({ subCatList: [[code, String(request['langId']) === '2' ? regional : english, amount, code]] });
  },

  getLicenseDetailsMap: (request, { state }) => {
    const found = state.all('licence').get(String(request['licenseNo']).trim());
    // An unknown licence is not refused: the answer has the status F and no details. A known one
    // has the status A, and its mail address falls back to that of the applicant.
    return done({ licenseDetailsMap: !found ? { licenseStatus: 'F' } : {
      licenseStatus: 'A', estName: found['estName'], estTenementNo: found['estTeneNo'],
      applicantFirstName: found['applName'], applicantMiddleName: found['applNameMid'],
      applicantLastName: found['applNameLast'], estHouseName: found['estHouseName'], estStreetName: found['estStreetName'],
      estLandmarkName: found['estLandmarkName'], estAreaName: found['estAreaName'],
      estCountryCode: found['estCountryCode'], estStateCode: found['estStateCode'], estDistCode: found['estDistCode'],
      estCityCode: found['estCityCode'], estPincode: found['estPincode'], estMobileNo: found['applMobileNo'],
      estMailId: found['estMailId'] ?? found['applMailId'],
    } });
  },

  // The number stays in this answer, unlike in the lookups that spread UNSAID.
  getApplicantRegDetailsForRC: (request, { state }) =>
    done({ applicantRegistrationBean: plain(byNumber(state, request['pecNo'])) }),

  getCheckTenementNoForRCReg: (request, { state }) => {
    // If several registrations share a tenement, the earliest one is taken, since a Map keeps the
    // order of insertion.
    const found = [...enrolments(state).values()].find((one) => one['tenementNumber'] === request['tenementNo'])
      ?? refuse('No registration has this tenement number');
    // Without an id in the request, a registration of the tenement is enough. With one, it must be
    // the same registration: tenement 4600101 with id 5001 gives Y and the details, with another
    // id N and no details.
    const belongs = !request['ecPfsnlTaxId'] || String(request['ecPfsnlTaxId']) === found['pfsnlTaxId'];
    return done(belongs ? { applicantRegistrationBean: plain(found), isAvail: 'Y' } : { isAvail: 'N' });
  },

  getEmpPfsnlTaxAmount: (request) =>
    done({ tax: TAX_OF_SALARY[String(request['salaryRangeCode'])] ?? refuse('There is no tax for this salary range') }),

  handleSaveEcRegistration: (request, { state, citizen }) => {
    const sent = bean(request, 'applicantRegistrationBean');
    const number = state.number('PEC046', 4);
    // The number and the id come after the fields of the form, so nothing sent under those names
    // can replace them. The lists are stored again as banks, acts and tenements, the names that
    // this module uses for stored lists.
    enrolments(state).set(number, {
      ...sent, pfsnlTaxNo: number, pfsnlTaxId: state.number(),
      banks: rows(sent, 'pfsnlTaxECBankDtlsBean'), acts: rows(sent, 'pfsnlTaxApplRegActTxnDtlsBean'),
      tenements: rows(sent, 'pfsnlTaxECTenementDtlsBean', 'PfsnlTaxECTenementDtlsBean'),
    });
    fileRequest(state, citizen, 'professionalTax', number);
    return done({ ackReceiptNo: number });
  },

  handleSaveRcRegistration: (request, { state, citizen }) => {
    const sent = bean(request, 'employersRegistrationBean');
    // The enrolment number is optional. If given, byNumber is called just for its refusal, before
    // a number is drawn or anything is kept.
    if (sent['pecNo']) {
      byNumber(state, sent['pecNo']);
    }
    const number = state.number('RC046', 5);
    state.keep('employer', number, sent);
    fileRequest(state, citizen, 'professionalTax', number);
    return done({ ackReceiptNo: number });
  },

  getEcNameAddrDtls: (request, { state }) => {
    const found = byNumber(state, request['pfsnlTaxNo']);
    // UNSAID must follow the record, because its undefined overrides the number. The tenements
    // that plain took out return under the name that the form uses.
    return done({ applicantRegistrationBean: {
      ...plain(found), ...UNSAID, pfsnlTaxECTenementDtlsBean: found['tenements'], pfsnlTaxEstAddDtlsBean: firmAddress(found),
    } });
  },

  getEcCategoryDtls: (request, { state }) => {
    const found = byNumber(state, request['pfsnlTaxNo']);
    // The present values go out under names that end in Old, which leaves the plain names to the
    // new choice. A sub category that the seed lacks yields no old name, but does not stop the
    // answer.
    return done({
      applicantRegistrationBean: {
        ...plain(found), ...UNSAID, professionSubCatCodeNameOld: professionOf(found)?.names[0],
        professionCodeNameOld: found['professionCodeName'], totalAmountOld: found['totalAmount'], pfsnlTaxCatId: '1',
      },
      applicantregistrationCustomBean: { finYearList: YEARS },
    });
  },

  // The id in this answer is what savePfsnlTaxEcRcUpdatedBankDtls needs to find the record again.
  getPfsnlTaxEcRcBankDtls: (request, { state }) => {
    const found = byNumber(state, request['pfsnlTaxNo']);
    return done({ pfsnlTaxUpdateEcRcBankDtlsBean: {
      pfsnlTaxId: found['pfsnlTaxId'], ownerFirstName: found['applFirstName'], ownerMiddleName: '', ownerLastName: '',
      estblismntName: found['estblismntName'], pfsnlTaxEcRcBankDtlsBean: found['banks'],
    } });
  },

  getEcRcPfsnlTaxDtlsForPortal: (request, { state }) => {
    // This form sends the number inside its bean, not at the top level of the request.
    const found = byNumber(state, bean(request, 'pfsnlTaxNumberCancellationBean')['pfsnlTaxNo']);
    return done({ pfsnlTaxNumberCancellationBean: {
      pfsnlTaxId: found['pfsnlTaxId'], applFirstName: found['applFirstName'], estblismntName: found['estblismntName'],
      tenementNumber: found['tenementNumber'], arrearsAmount: '0',
      pfsnlTaxEstAddDtlsBean: firmAddress(found),
    } });
  },

  getEcExemptionDtls: (request, { state }) => {
    const found = byNumber(state, request['pfsnlTaxNo']);
    // The exemption form calls two of the address fields fax and emailId. They are taken out and
    // added again under these names, while the rest passes unchanged.
    const { faxNo: fax, mailId: emailId, ...address } = firmAddress(found);
    return done({
      pfsnlTaxExemptionBean: {
        pfsnlTaxId: found['pfsnlTaxId'], applFirstName: found['applFirstName'],
        estName: found['estblismntName'], commDate: found['commDate'], tenementNumber: found['tenementNumber'],
        ...address, fax, emailId, birthDate: found['birthDate'] ?? '1990-01-01', disabilityPerc: found['disabilityPerc'] ?? '',
      },
      applicantregistrationCustomBean: { finYearList: YEARS },
    });
  },

  handleSaveNameAddrUpdt: (request, context) => {
    const sent = bean(request, 'applicantRegistrationBean');
    const found = byId(context.state, sent['pfsnlTaxId']);
    // Takes over just the fields that the record already has. An empty text counts as sent, so a
    // citizen can clear the landmark, while a field unknown to the record is dropped.
    Object.keys(found).filter((key) => key in sent).forEach((key) => (found[key] = sent[key]));
    // The tenements are replaced as a whole, not merged with the earlier ones.
    found['tenements'] = rows(sent, 'PfsnlTaxECTenementDtlsBean', 'pfsnlTaxECTenementDtlsBean');
    return done({ ackReceiptNo: filed(context, 'NA') });
  },

  handleSaveCategoryUpdt: (request, context) => {
    const sent = bean(request, 'applicantRegistrationBean');
    // The category follows from the sub category, so the form's own word for it is not used. A sub
    // category of 2900038 stores "Agents and brokers". An unknown one is refused before the record
    // is touched.
    const { code } = professionOf(sent) ?? refuse('Choose a sub category');
    Object.assign(byId(context.state, sent['pfsnlTaxId']), {
      professionSubCatCode: sent['professionSubCatCode'], professionCodeName: CATEGORIES[code][0], totalAmount: sent['totalAmount'],
    });
    return done({ ackReceiptNo: filed(context, 'CU') });
  },

  savePfsnlTaxEcRcUpdatedBankDtls: (request, context) => {
    const sent = bean(request, 'pfsnlTaxUpdateEcRcBankDtlsBean');
    // The rows sent replace the whole list of banks, and getPfsnlTaxEcRcBankDtls then returns
    // them.
    byId(context.state, sent['pfsnlTaxId'])['banks'] = rows(sent, 'pfsnlTaxEcRcBankDtlsBean');
    return done({ pfsnlTaxAckReceiptBean: { applicationNumber: filed(context, 'BU') } });
  },

  savePfsnlTaxNoCnclPortaReqTemp: (request, context) => {
    const sent = bean(request, 'pfsnlTaxNumberCancellationBean');
    byId(context.state, sent['pfsnlTaxId'])['cancelled'] = sent['cancelEffectDate'];
    return done({ applNo: filed(context, 'CN') });
  },

  handleSavePfsnlTaxExemption: (request, context) => {
    const sent = bean(request, 'pfsnlTaxExemptionBean');
    const { birthDate, disabilityPerc, finYear } = sent;
    // The birth date and the percentage go under the names that getEcExemptionDtls reads, so its
    // defaults no longer apply once they are saved.
    Object.assign(byId(context.state, sent['pfsnlTaxId']), { birthDate, disabilityPerc: disabilityPerc ?? '', exemptFrom: finYear });
    return done({ ackReceiptNo: filed(context, 'EX') });
  },
};
