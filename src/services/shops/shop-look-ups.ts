import { LookUp } from '../common/services/look-up';
import { readProperty } from '../common/services/tenement-look-ups';

/** The property-tax register knows the address of the premises. */
export const TENEMENT: LookUp = {
  key: 'estTeneNo', label: 'NEWSHOPS_EST_TEN_NO', service: 'getPropertyTaxDtlsByTenementNo',
  request: (tenementNumber) => ({ tenementNumber }),
  found: readProperty,
  emptiesRefused: true,
  offers: {
    estHouseName: 'Apartment_Building_ShopNo', estStreetName: 'StreetName', estLandmarkName: 'Landmark',
    estAreaName: 'Area', estPincode: 'PropertyPinCode',
  },
};
