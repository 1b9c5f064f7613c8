import { FormGroup } from '@angular/forms';
import { firstOf } from '../../common/util/rows';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';
import { LookUp } from '../common/services/look-up';
import { BY_TENEMENT } from '../common/services/tenement-look-ups';

const first = (field: string) => (found: Reply) => firstOf(found[field]);

/** The property that gets the connection, with who owns it. What it owes is asked after it. */
export const PROPERTY: LookUp = {
  ...BY_TENEMENT, key: 'tenementNumber', label: 'TENEMENT_NUMBER',
  fills: { propertyTax: () => '' },
  offers: {
    countryCode: 'Country', stateCode: 'State', districtCode: 'District', cityCode: 'City', zone: 'Zone', ward: 'Ward',
    houseName: 'Apartment_Building_ShopNo', streetName: 'StreetName', landmarkName: 'Landmark', areaName: 'Area',
    pincode: 'PropertyPinCode', typeOfProperty: first('PropertyType'), buildingGroup: first('BuildingGroup'),
    usageType: first('BuildingType'), ownerName: 'OwnerName', mobileNumber: 'MobileNo', emailId: 'CurrentOwnerEmailId',
  },
};

/** What the register says of the own house: nobody writes it. */
export const PROPERTY_FIELDS = [
  'zone', 'ward', 'societyName', 'ownerName', 'mobileNumber', 'emailId', 'houseName', 'streetName', 'landmarkName',
  'areaName', 'countryCode', 'stateCode', 'districtCode', 'cityCode', 'pincode', 'typeOfProperty', 'buildingGroup',
  'usageType',
];

/** What the register doesn't know of the own house has to be written after all. */
export function unknownOf(form: FormGroup): string[] {
  return PROPERTY_FIELDS.filter((name) => isBlank(form.controls[name]?.value));
}

/** The same for a member of a housing society: one row. */
export const MEMBER: LookUp = {
  ...PROPERTY,
  key: 'tenementNumberSoc',
  fills: { propertyTaxSoc: () => '' },
  offers: {
    mobileNumberSoc: 'MobileNo', ownerNameSoc: 'OwnerName', emailIdSoc: 'CurrentOwnerEmailId',
    blockNumberSoc: 'Apartment_Building_ShopNo',
  },
};

/** No municipality lays pipes without one of its plumbers: when it lists none, its office is the one to ask. */
export const NO_PLUMBER = { field: 'plumberLicId', message: 'NO_PLUMBER_LISTED' };

/** The mobile number of the plumber who will do the work. The office knows the plumber without it. */
export const PLUMBER: LookUp = {
  key: 'plumberLicId', label: 'PLUMBER_NAME', service: 'getPlumberMobileNumberPortalApp',
  request: (plumberLicId) => ({ plumberLicId }),
  fills: { plumberMobNo: 'plumberMobileNumber' }, mayBeUnknown: () => true,
};
