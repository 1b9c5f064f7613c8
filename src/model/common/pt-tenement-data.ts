type Id = string | number;

/** A property of the property-tax register, with the values as the server gives them. */
export class PTTenementData {
  Zone?: Id;
  Ward?: Id;
  Remarks?: string;
  Postal_Apartment_Building_ShopNo?: string;
  PostalCountry?: Id;
  PostalState?: Id;
  PostalDistrict?: Id;
  PostalCity?: Id;
  PostalArea?: string;
  PostalStreetName?: string;
  PostalLandmark?: string;
  PostalPinCode?: Id;
  Apartment_Building_ShopNo?: string;
  Country?: Id;
  State?: Id;
  District?: Id;
  City?: Id;
  Area?: string;
  StreetName?: string;
  Landmark?: string;
  OwnerName?: string;
  CountryCode?: Id;
  MobileNo?: Id;
  CurrentOwnerEmailId?: string;
  PropertyPinCode?: Id;
  /** Lists: forms use the first entry. */
  PropertyType?: Id[];
  BuildingGroup?: Id[];
  BuildingType?: Id[];
  /** Put in by the form, from the second look-up. */
  DUES?: Id;
}
