/*
 * Tries what can be done with a shop's licence: change, close, copy, renew and file a return, from
 * the tile and by hand, and an intimation from the tile. The sample licence SE1 is altered as the
 * file loads, before any test runs, so that a default of an empty form can be told from the
 * record's own value. By hand, all kinds share one search page and differ in the type it is given.
 */
import { KNOWN_RECORDS } from '../../../sandbox/known-records';
import { APPLICATION_TYPE } from '../../config/module/shops/licence.config';
import { LicenceActionSteps } from '../../pages/shops/licence-action.component';
import { Reply } from '../../services/common/http/backend';
import { KIRANKOT, tile, DAY } from './kinds';
import { tryGaps } from './try-record';

// What a new form starts with must not stand for what this record lacks, so it says something else.
Object.assign(KNOWN_RECORDS['licence']['SE1'], {
  validToDate: '2027-12-31', aadharCardAvl: '1', aadharCardNo: '123412341234', applMobCountryCode: '977',
});

/**
 * Covers empTotal and empIntTotal, but leaves single counts such as empMaleOth to be checked,
 * which is why that one can be a gap.
 */
const SHOP = {
  keys: ['licTxnPk'], gaps: [],
  // Totals are worked out, and so is the manager's address in one line.
  ruled: /emp(Int)?Total|(Fm|Emp)Total|mngrFullAddr|godownNameVal|partnerGender/,
};
/**
 * The declaration is needed beside the record on the tile's forms for changing and closing.
 */
const DECLARED = { checkBoxDoc: '1', checkBoxDoc_boolean: true };

/**
 * The wider pattern replaces the one from SHOP and keeps all of its alternatives. The doubled
 * backslash leaves an escaped dot, so busNatCode.0 is ruled while busNatCode alone is not.
 */
const byHand = (type: string, answers: Reply = {}) => ({
  ...SHOP, answers,
  // The page sends its rows a second time as it shows them.
  ruled: new RegExp(`${SHOP.ruled.source}|busNatCode\\.|(partner|godown|confperson)detail`),
  search: { page: LicenceActionSteps, params: { type } },
  // An empty licence is returned as it is, and no LicencePage is opened for it.
  find: async (search: Reply) => {
    await search['onSearch']({ ulbCode: KIRANKOT, number: 'SE1' });
    const { type: licenseApplicationType, licence: licenceModel } = search;
    return licenceModel && ['LicencePage', { licenseApplicationType, licenceModel }];
  },
});

// The gap applName stands after byHand, which brings the empty list from SHOP. For the annual
// return lsGumLicTxnBean is a key as well, so it isn't left out even with GAPS.
tryGaps([
  {
    name: 'shop, from the tile', ...SHOP, ...tile(35, 4, { licRegNo: 'SE1' }), answers: { modEffectiveDate: DAY, ...DECLARED },
    gaps: ['regDate', 'empMaleOth', 'applHouseName'],
  },
  {
    name: 'shop that closes, from the tile', ...SHOP, ...tile(36, 4, { licRegNo: 'SE1' }),
    answers: { cancelEffectiveDate: DAY, forceCancelRemarks: 'Moved away', ...DECLARED },
  },
  {
    name: 'shop and its annual return, from the tile', ...SHOP, ...tile(74, 4, { licRegNo: 'SE1' }),
    keys: ['licTxnPk', 'lsGumLicTxnBean'], answers: {
      returnYear: '2025', drinkingWaterAvl: '1', toiletAvl: '1', firstAidAvl: '1', canteenAvl: '0', crecheAvl: '0',
    },
  },
  { name: 'shop, by hand', ...byHand(APPLICATION_TYPE.modification, { modEffectiveDate: DAY }), gaps: ['applName'] },
  { name: 'shop that closes, by hand', ...byHand(APPLICATION_TYPE.cancellation, { cancelEffectiveDate: DAY }) },
  { name: 'shop that gets a copy of its licence, by hand', ...byHand(APPLICATION_TYPE.duplicate) },
  { name: 'shop that renews its licence, by hand', ...byHand(APPLICATION_TYPE.renewal, { renewDuration: '1' }) },
  { name: 'intimation, from the tile', ...SHOP, ...tile(76, 4, { licRegNo: 'SI1' }), gaps: ['estHouseName'] },
]);
