import { LookUp } from '../common/services/look-up';
import { BY_TENEMENT } from '../common/services/tenement-look-ups';

/** The property-tax register knows the address of the premises. */
export const TENEMENT: LookUp = {
  ...BY_TENEMENT, key: 'estTeneNo', label: 'NEWSHOPS_EST_TEN_NO',
  offers: {
    estHouseName: 'Apartment_Building_ShopNo', estStreetName: 'StreetName', estLandmarkName: 'Landmark',
    estAreaName: 'Area', estPincode: 'PropertyPinCode',
  },
};
