import { firstOf } from '../../common/util/rows';
import { isSame } from '../../common/util/values';
import { LANG_ID } from '../../config/common/common.config';
import { COMPLAINT_CATEGORIES, PROPERTY_WORKFLOW } from '../../config/module/property-tax/propertytax.config';
import { LookUp } from '../common/services/look-up';
import { readProperty } from '../common/services/tenement-look-ups';

/** The property-tax register knows where a property stands, and where letters to its owner go. */
export const TENEMENT: LookUp = {
  key: 'tenementNumber', label: 'tenementNumberLbl', service: 'getPropertyTaxDtlsByTenementNo',
  request: (tenementNumber, { elementId }) => ({
    tenementNumber, langId: LANG_ID,
    // Only forms of the local database know the step of the workflow.
    ...(elementId ? {
      eventFk: PROPERTY_WORKFLOW.eventFkofBlurReqRegistration, refField: 'Tenement Number', refNo: tenementNumber, elementId,
    } : {}),
  }),
  found: readProperty,
  // Who was denied an assessment complains of just that: the register does not know the property.
  mayBeUnknown: ({ complaintCategory }) => isSame(complaintCategory, COMPLAINT_CATEGORIES.assessmentDenied),
  offers: {
    zone: 'Zone',
    ward: 'Ward',
    postalApartmentorBuildingnumberorShopnumber: 'Postal_Apartment_Building_ShopNo',
    postalStreetname: 'PostalStreetName',
    postalLandmark: 'PostalLandmark',
    postalArea: 'PostalArea',
    postalCountry: 'PostalCountry',
    postalState: 'PostalState',
    postalDistrict: 'PostalDistrict',
    postalCity: 'PostalCity',
    postalPinCode: 'PostalPinCode',
    propertyType: ({ PropertyType }) => firstOf(PropertyType),
    apartmentOrBuildingnumberOrShopnumber: 'Apartment_Building_ShopNo',
    streetName: 'StreetName',
    landmark: 'Landmark',
    area: 'Area',
    country: 'Country',
    state: 'State',
    district: 'District',
    city: 'City',
    propertyPinCode: 'PropertyPinCode',
  },
};
