import { LicenceActionSteps } from '../../pages/shops/licence-action.component';
import { KIRANKOT, tile, DAY } from './kinds';
import { tryGaps } from './try-record';

const SHOP = {
  answers: { modEffectiveDate: DAY, checkBoxDoc: '1', checkBoxDoc_boolean: true }, keys: ['licTxnPk'],
  // People are counted anew, and an address in one line names its places.
  ruled: /^emp|\.emp|FullAddr|godownNameVal|partnerGender/,
};

tryGaps([
  { name: 'shop, from the tile', ...tile(35, 4, { licRegNo: 'SE1' }), ...SHOP, gaps: ['regDate'] },
  {
    name: 'shop, by hand', ...SHOP, answers: { modEffectiveDate: DAY }, gaps: [],
    search: { page: LicenceActionSteps, params: { type: '5' } },
    find: async (search) => {
      await search['onSearch']({ ulbCode: KIRANKOT, number: 'SE1' });
      const { type: licenseApplicationType, licence: licenceModel } = search;
      return licenceModel && ['LicencePage', { licenseApplicationType, licenceModel }];
    },
  },
  {
    name: 'intimation, from the tile', ...tile(76, 4, { licRegNo: 'SI1' }), ...SHOP, answers: {}, gaps: [],
  },
]);
