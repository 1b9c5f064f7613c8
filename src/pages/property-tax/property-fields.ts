/*
 * Describes the fields of the property tax forms as plain rows and turns the rows of an address
 * into form controls. A row's name becomes the key of its control, so the pages, the lookups and
 * the request all depend on the exact spelling here. The pages pass the flat tables to controlsOf
 * themselves. An address goes through addressControls instead, because its place and its postal
 * code need controls that depend on each other. Rows shared by requests and complaints are single
 * constants, so a change to one of them reaches both forms.
 */
import { AbstractControl } from '@angular/forms';
import { PlaceNames } from '../../components/place/place-fields.component';
import { Level } from '../../services/common/services/place-lists';
import { needed, pincodeIn, shown } from '../common/wizard/fields';
import { TableField, controlsOf } from '../common/wizard/table-fields';

/**
 * COMPLAINANT is derived from this list by looking for the name 'verificationCode'. If that row
 * were renamed here alone, the figures check would silently stop being added for complaints.
 */
export const APPLICANT: TableField[] = [
  { name: 'applicantAadharNumber', label: 'applicantAadharNumberLbl', check: 'figures', max: 20 },
  { name: 'verificationCode', label: 'verificationCodeLbl', max: 20 },
  { name: 'applicantFirstName', label: 'applicantFirstNameLbl', check: 'name', isNeeded: true, max: 50 },
  { name: 'applicantMiddleName', label: 'applicantMiddleNameLbl', check: 'name', max: 50 },
  { name: 'applicantLastName', label: 'applicantLastNameLbl', check: 'name', isNeeded: true, max: 50 },
  { name: 'applicantMobileNo1', label: 'applicantMobileNo1Lbl', check: 'mobile', isNeeded: true, max: 10 },
  { name: 'applicantEmailId1', label: 'applicantEmailId1Lbl', check: 'email', max: 50 },
];

/** Who complains can't write anything but figures into the code either. */
export const COMPLAINANT = APPLICANT.map((field): TableField =>
  (field.name === 'verificationCode' ? { ...field, check: 'figures' } : field));

/** An address: the lines above its place, the place itself, and the code below it. */
export interface AddressTable {
  /**
   * These become controls together with the code. The place is kept apart because its four
   * controls are made differently for an open and a closed address.
   */
  lines: TableField[];
  /**
   * Control names by level. PropertyWizard also uses them to fill in the municipality and to see
   * whether somebody has touched the place.
   */
  place: PlaceNames;
  labels: Record<Level, string>;
  /**
   * A list, so that it can be spread beside the lines, but addressControls reads the name of its
   * first row only. An open address therefore needs at least one row here.
   */
  code: TableField[];
}

/**
 * The postal code is marked but not flatly needed, because the country decides: the specs accept
 * an empty code for country 203 and refuse it for 100000. That rule comes from pincodeIn, which
 * addressControls puts in place of the row's own control.
 */
export const POSTAL_ADDRESS: AddressTable = {
  lines: [
    {
      name: 'postalApartmentorBuildingnumberorShopnumber', label: 'postalApartmentorBuildingnumberorShopnumberLbl',
      isNeeded: true,
    },
    { name: 'postalStreetname', label: 'postalStreetnameLbl' },
    { name: 'postalLandmark', label: 'postalLandmarkLbl' },
    { name: 'postalArea', label: 'postalAreaLbl', isNeeded: true },
  ],
  place: { country: 'postalCountry', state: 'postalState', district: 'postalDistrict', city: 'postalCity' },
  labels: { country: 'postalCountryLbl', state: 'postalStateLbl', district: 'postalDistrictLbl', city: 'postalCityLbl' },
  code: [{ name: 'postalPinCode', label: 'postalPostalPincodeLbl', check: 'homePincode', isMarked: true, max: 6 }],
};

/**
 * The names differ from those of POSTAL_ADDRESS because both addresses live in one form group,
 * where equal keys would overwrite each other. Keep the rows in the same order as there: the
 * request page gives SameAs the two lists of keys, in which streetName stands at the same position
 * as postalStreetname.
 */
export const PROPERTY_ADDRESS: AddressTable = {
  lines: [
    { name: 'apartmentOrBuildingnumberOrShopnumber', label: 'apartmentOrBuildingnumberOrShopnumberLbl', isNeeded: true },
    { name: 'streetName', label: 'STREET_NAME' },
    { name: 'landmark', label: 'LANDMARK_NAME' },
    { name: 'area', label: 'NEWSHOPS_EST_AREA', isNeeded: true },
  ],
  place: { country: 'country', state: 'state', district: 'district', city: 'city' },
  labels: { country: 'COUNTRY', state: 'STATE', district: 'DISTRICT', city: 'CITY' },
  code: [{ name: 'propertyPinCode', label: 'propertyPinCodeLbl', check: 'pincode', isNeeded: true, max: 6 }],
};

/** The controls of an address; nobody chooses a closed place. */
export function addressControls(
  { lines, place, code }: AddressTable, isClosed = false,
): Record<string, AbstractControl> {
  // Listed from the country down, so that two addresses yield their place keys in the same order.
  const places = [place.country, place.state, place.district, place.city];
  // Later spreads win. For an open address the last one replaces the code control just made by
  // controlsOf with one that follows the country; a closed address keeps the control from its row.
  // The replaced key stays at its first position, so the order of keys is the same either way.
  return {
    ...controlsOf([...lines, ...code]),
    ...Object.fromEntries(places.map((name) => [name, isClosed ? shown() : needed()])),
    ...(isClosed ? {} : { [code[0].name]: pincodeIn(place.country) }),
  };
}

/**
 * PropertyWizard reads and fills this control by the name 'ulbCode', in requests and complaints
 * alike.
 */
const MUNICIPALITY: TableField = { name: 'ulbCode', label: 'ULB', kind: 'list', isNeeded: true };
/**
 * An answer to 'tenementNumber' starts the search in the register. PropertyWizard compares that
 * name literally, so a rename has to be made there too.
 */
const TENEMENT: TableField = { name: 'tenementNumber', label: 'tenementNumberLbl', isNeeded: true, max: 20 };
const REMARKS: TableField = { name: 'remarks', label: 'NEWSHOPS_EST_REMARKS', isNeeded: true };
const MUNICIPALITY_NAME: TableField = { name: 'uLBName', label: 'ULB_NAME' };
const OLD_TENEMENT: TableField = { name: 'oldTenementNumber', label: 'oldTenementNumberLbl', max: 20 };

/**
 * The groups let a template place parts separately, while the page flattens them into one form, so
 * a name may occur in one group only. With satisfies, each row is checked and the group names stay
 * known to the compiler.
 */
export const REQUEST = {
  municipality: [MUNICIPALITY],
  request: [
    { name: 'requestCategory', label: 'requestCategoryLbl', kind: 'list', isNeeded: true },
    { name: 'requestDate', label: 'requestDateLbl', isNeeded: true, isShown: true },
    REMARKS,
  ],
  property: [TENEMENT, MUNICIPALITY_NAME],
  formerNumber: [OLD_TENEMENT],
  // Marked on the form, but the register may know it better.
  propertyType: [{ name: 'propertyType', label: 'propertyTypeLbl', kind: 'list', isMarked: true }],
} satisfies Record<string, TableField[]>;

/**
 * Unlike in REQUEST, the municipality stands in the same group as the property here.
 */
export const COMPLAINT = {
  property: [MUNICIPALITY, TENEMENT, MUNICIPALITY_NAME],
  formerNumber: [OLD_TENEMENT],
  complaint: [
    { name: 'complaintDate', label: 'complaintDateLbl', isShown: true },
    { name: 'complaintCategory', label: 'complaintCategoryLbl', kind: 'list', isNeeded: true },
  ],
  remarks: [REMARKS],
} satisfies Record<string, TableField[]>;

/**
 * Rows for one person. The request page builds a separate form group from them for each occupier,
 * so the names need to be unique only within this list.
 */
export const OCCUPIER: TableField[] = [
  { name: 'occupierName', label: 'occupierNameLbl', check: 'name', isNeeded: true, max: 50 },
  { name: 'occupierCountryCode', label: 'occupierCountryCodeLbl', check: 'figures', max: 3 },
  { name: 'occupierMobileNo', label: 'occupierMobileNoLbl', check: 'mobile', isNeeded: true, max: 10 },
  { name: 'occupierEMail', label: 'occupierEMailLbl', check: 'email', max: 50 },
  { name: 'occupierAdharNumber', label: 'occupierAadharLbl', check: 'figures', max: 20 },
  { name: 'occupierVerificationCode', label: 'occupierVarificationLbl', max: 20 },
];

/**
 * Several names lack an owner prefix, such as 'mobileNo' and 'countryCode'. They can't clash with
 * the main form, because each owner is a form group of its own.
 */
export const OWNER: TableField[] = [
  { name: 'ownerName', label: 'ownerNameLbl', check: 'name', isNeeded: true, max: 50 },
  { name: 'countryCode', label: 'ownerCountryCodeLbl', check: 'figures', max: 3 },
  { name: 'mobileNo', label: 'NEWSHOPS_EST_MOBILE', check: 'mobile', isNeeded: true, max: 10 },
  { name: 'eMailAddress', label: 'EMAILID', check: 'email', max: 50 },
  { name: 'ownerAdharNumber', label: 'ownerAadharLbl', check: 'figures', max: 20 },
  { name: 'ownerVerificationNumber', label: 'ownerVarificationLbl', max: 20 },
];
