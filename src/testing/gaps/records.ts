/*
 * Builds the list of records that are tried with gaps: water, professional tax, building, shops
 * and fire. Each entry says how to reach a form, what to answer beside the record, and which
 * differences are no fault. Entries are put together by spreading, first the road to the form and
 * then what the department shares, so a part written later replaces an earlier one.
 */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { LicenceSearch } from '../../pages/building/licence-search.component';
import { LicenceActionSteps } from '../../pages/shops/licence-action.component';
import { Reply } from '../../services/common/http/backend';
import { cmnServices } from '../../services/common/services/services.service';
import { RecordKind } from './try-record';

const DAY = '2026-12-24';
const KIRANKOT = '46';

/**
 * The search is filled with these values and sent without further help; a form has to open from it
 * unless the entry also has a find.
 */
const tile = (appId: number, moduleId: number, typed: Reply) =>
  ({ search: { appId, moduleId, typed: { ulbCode: KIRANKOT, ...typed } } });
/**
 * The method gets the municipality and the number as one object. If it returns nothing, the last
 * page it went to is taken as the form.
 */
const byHand = (page: string | Type<unknown>, method: string, number: string, params?: Reply) =>
  ({ search: { page, params }, find: (search: Reply) => search[method]({ ulbCode: KIRANKOT, number }) });

/**
 * The three gaps hold for water connections; the society and the drainage connection replace them
 * with none, and so run only with GAPS.
 */
const WATER = {
  answers: { closeType: '1500301', closeRemark: 'Moved' }, keys: ['waterConId', 'waterConNumber'],
  // Dues that nobody knows of are none.
  ruled: /propertyTax|plumberLicList/, gaps: ['zone', 'countryCode', 'ownerName'],
};
/**
 * The pattern totalExp has no anchors, so it covers every path that contains it, in rows as well.
 */
const PLUMBER = {
  answers: { presentLandmarkName: 'Lake' }, keys: ['plumberLicId', 'licenseNumber'], ruled: /totalExp/,
  gaps: ['zone', 'dateOfBirth', 'renewDate'],
};
/**
 * It has no gaps of its own, so every entry that uses it must state them, if only as an empty
 * list.
 */
const TAX = { keys: ['pfsnlTaxId'], ruled: /areOtherTenemnetDtls|TenementDtls/ };
/**
 * "pincode single" hands the form one entry in place of a list, which a form that expects rows
 * must bear.
 */
const PROFESSIONAL = {
  answers: { termsAndConditions: '1', termsAndConditions_boolean: true }, keys: ['licenseRegistrationNo', 'licenseType'],
  ruled: /totalExperience/, gaps: ['firstName', 'pincode single'],
};
/**
 * The pattern takes emp at the start of a path or after a dot: empTotal and rows.0.empTotal are
 * ruled, tempTotal is not.
 */
const SHOP = {
  answers: { modEffectiveDate: DAY, checkBoxDoc: '1', checkBoxDoc_boolean: true }, keys: ['licTxnPk'],
  // People are counted anew, and an address in one line names its places.
  ruled: /^emp|\.emp|FullAddr|godownNameVal|partnerGender/,
};
/**
 * Only the municipality is typed; the certificate itself comes from find.
 */
const STATION = { appId: 38, moduleId: 6, typed: { ulbCode: KIRANKOT } };

/**
 * An entry with an empty list of gaps is passed over in the ordinary run and is there for GAPS.
 */
export const RECORDS: RecordKind[] = [
  { name: 'water connection, from the tile', ...tile(56, 7, { waterConNumber: 'WC1' }), ...WATER },
  { name: 'water connection, by hand', ...byHand('searchConnectionPage', 'onSearchClick', 'WC1', { Process: 'W', appType: 4 }), ...WATER },
  { name: 'society, from the tile', ...tile(56, 7, { waterConNumber: 'WC10' }), ...WATER, gaps: [] },
  { name: 'drainage connection, from the tile', ...tile(59, 7, { waterConNumber: 'DC1' }), ...WATER, gaps: [] },
  { name: 'plumber, from the tile', ...tile(51, 7, { licenseType: '1', waterConNumber: 'PL1' }), ...PLUMBER },
  { name: 'plumber, by hand', ...byHand('searchConnectionPage', 'onSearchClick', 'PL1', { Process: 'P', appType: 1 }), ...PLUMBER },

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

  { name: 'professional, from the tile', ...tile(64, 10, { applicationFor: 'ULB', licenseRegistrationNo: 'BL1' }), ...PROFESSIONAL },
  {
    name: 'professional, by hand', ...PROFESSIONAL, answers: {},
    ...byHand(LicenceSearch, 'onSearchClick', 'BL1', { heading: 'RENEW_LICENSE', applicationType: '2' }),
  },
  {
    name: 'developer, from the tile', ...tile(64, 10, { applicationFor: 'ULB', licenseRegistrationNo: 'BL4' }), ...PROFESSIONAL,
    gaps: ['natureOfFirm'],
  },

  { name: 'shop, from the tile', ...tile(35, 4, { licRegNo: 'SE1' }), ...SHOP, gaps: ['regDate'] },
  {
    name: 'shop, by hand', ...SHOP, answers: { modEffectiveDate: DAY }, gaps: [],
    search: { page: LicenceActionSteps, params: { type: '5' } },
    // The search page keeps what it found in its own fields, so they are read after the search has
    // ended and handed to LicencePage. Without a licence the result is empty, and then the citizen
    // must have been told something, or the test fails.
    find: async (search) => {
      await search['onSearch']({ ulbCode: KIRANKOT, number: 'SE1' });
      const { type: licenseApplicationType, licence: licenceModel } = search;
      return licenceModel && ['LicencePage', { licenseApplicationType, licenceModel }];
    },
  },
  {
    name: 'intimation, from the tile', ...tile(76, 4, { licRegNo: 'SI1' }), ...SHOP, answers: {}, gaps: [],
  },

  {
    name: 'fire certificate, from the tile', search: STATION, keys: ['fireAckNo'], gaps: ['buildingCode'],
    ruled: /applicationDate/,
    // Stands for a tap on a result: the municipality is set in the service first, then the rule
    // gets the row with its hidden values. The form is the page that this call opens.
    find: async (search) => {
      TestBed.inject(cmnServices).setUlbCode(KIRANKOT);
      await search['dcs'].rules.processRenewSeachClick({ fireAckNo: 'FN1', hidden: { ulbCode: KIRANKOT, validTillDate: '2026-11-30' } });
    },
  },
];
