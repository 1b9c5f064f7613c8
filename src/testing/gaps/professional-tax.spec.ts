/*
 * Tries the professional tax forms: changes of name and bank, cancelling, exemption, and the
 * enrolment of persons and employers. The first four find a tax payer by a search; the enrolments
 * open at once and look up a licence, a tax number or a tenement from within the form. The
 * constants hold what several entries share, and an entry replaces a part by writing it after the
 * spread.
 */
import { DAY, KIRANKOT, byHand, pageWith, tile, tileWith } from './kinds';
import { tryGaps } from './try-record';

/**
 * The number is needed to find the tax payer at all, so it is left out of the gaps that GAPS
 * tries.
 */
const TAX = { keys: ['pfsnlTaxId'], ruled: /TenementDtls/ };
/**
 * The registered address, answered in this order, district before city. The employer's form by
 * hand gets none of it in advance.
 */
const REGISTERED = {
  resHouseName: '12 Lake View', resAreaName: 'Old Town', rescmnAddressDistrict: '300013', rescmnAddressCity: '301046',
  respinCode: '390046',
};
/**
 * Both are filled in before the look-up. What the server replies up to then is the record from
 * which a gap is cut; later replies stay whole.
 */
const SHOP = { ulbCode: KIRANKOT, seLicenseNo: 'SE1' };
/**
 * No field is a key here, so with GAPS every field of the licence is tried.
 */
const ENROLLING = {
  keys: [], gaps: ['estDistCode'],
  answers: {
    birthDate: '1990-01-01', commDate: '2020-01-15', empStatusCode: '2900010', professionSubCatCode: '2901004', ...REGISTERED,
  },
};
const EMPLOYER = {
  keys: ['pfsnlTaxId'], gaps: ['pfsnlTaxNo'],
  answers: { empClassCode: '2900004', rcDate: '2021-01-01' },
};
/**
 * The tile calls the list of employees PfsnlTaxRcEmployeeDtlsBean and the form by hand calls it
 * EmpDetails, so the first row is answered under another name there.
 */
const TILE_EMPLOYER = {
  ...EMPLOYER.answers, ...REGISTERED, 'PfsnlTaxRcEmployeeDtlsBean/0/salaryRangeCode': '2901103',
  'PfsnlTaxRcEmployeeDtlsBean/0/noOfEmp': '3',
};

// The employer found by tenement has its gaps emptied after EMPLOYER is spread, so the ordinary
// run tries a missing tax number only for those found by pecNo.
tryGaps([
  { name: 'name of a tax payer, from the tile', ...tile(17, 5, { pfsnlTaxNo: 'PEC1' }), ...TAX, gaps: [] },
  { name: 'name of a tax payer, by hand', ...byHand('nameaddressupdatesearchPage', 'onSubmit', 'PEC1'), ...TAX, gaps: [] },
  { name: 'bank of a tax payer, from the tile', ...tile(21, 5, { pfsnlTaxNo: 'PEC1' }), ...TAX, gaps: [] },
  { name: 'bank of a tax payer, by hand', ...byHand('bankdetailsupdatesearchPage', 'onSubmit', 'PEC1'), ...TAX, gaps: [] },
  {
    name: 'tax registration that is cancelled, from the tile', ...tile(23, 5, { pfsnlTaxNo: 'PEC1' }), ...TAX, gaps: [],
    answers: { cancelRemarks: 'Moved', cancelEffectDate: DAY },
  },
  {
    name: 'tax registration that is cancelled, by hand', ...byHand('registrationcancellationsearchPage', 'onSubmit', 'PEC1'),
    ...TAX, gaps: [], answers: { cancelRemarks: 'Moved', cancelEffectDate: DAY },
  },
  {
    name: 'tax payer who is exempt, from the tile', ...tile(25, 5, { pfsnlTaxNo: 'PEC1' }), ...TAX, gaps: ['mobileNo'],
    answers: { finYear: '27', disabilityPerc: '50', cancelRemarks: 'Old' },
  },
  {
    name: 'tax payer who is exempt, by hand', ...byHand('exemptionsearchPage', 'onSubmit', 'PEC1'), ...TAX, gaps: [],
    answers: { finYear: '27', disabilityPerc: '50', remarks: 'Old' },
  },
  { name: 'enrolment with a licence, from the tile', ...tileWith(15, 5, SHOP), ...ENROLLING },
  { name: 'enrolment with a licence, by hand', ...pageWith('EcRegistrationPage', 'getLicenseDetails', SHOP), ...ENROLLING },
  {
    name: 'employer who is enrolled, from the tile', ...tileWith(16, 5, { ulbCode: KIRANKOT, pecNo: 'PEC1' }), ...EMPLOYER,
    answers: TILE_EMPLOYER,
  },
  {
    name: 'employer whose tenement is enrolled, from the tile', ...EMPLOYER, answers: TILE_EMPLOYER, gaps: [],
    ...tileWith(16, 5, { ulbCode: KIRANKOT, tenementNo: '4600101' }),
  },
  {
    name: 'employer who is enrolled, by hand', ...pageWith('RcRegistrationPage', 'getPECDetails', { ulbCode: KIRANKOT, pecNo: 'PEC1' }), ...EMPLOYER,
    answers: { ...EMPLOYER.answers, 'EmpDetails/0/salaryRangeCode': '2901103', 'EmpDetails/0/noOfEmp': '3' },
  },
]);
