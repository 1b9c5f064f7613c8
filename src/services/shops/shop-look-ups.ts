import { LookUp } from '../common/services/look-up';

/** The property-tax register knows the address of the premises. */
export const TENEMENT: LookUp = {
  key: 'estTeneNo', label: 'NEWSHOPS_EST_TEN_NO', service: 'getPropertyTaxDtlsByTenementNo',
  request: (tenementNumber) => ({ tenementNumber }),
  emptiesRefused: true,
  offers: {
    estHouseName: 'Apartment or Building number or Shop number',
    estStreetName: (property) => property['Street name'] ?? property['Street Name'],
    estLandmarkName: 'Landmark', estAreaName: 'Area', estPincode: 'Property Pin Code',
  },
};
