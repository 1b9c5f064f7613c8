/*
 * Describes the fields of a building use certificate as tables, from which the page makes its form
 * controls, its drawn fields and the lines of its row cards. An entry holds the control's name,
 * the key of its label and, where they apply, its kind, check, longest length, lock and condition.
 * loaded() gives entries the lock 'loaded' unless they bring their own: certificateExpiryDate
 * stays at 'always'. Many names are also the keys under which the page reads the permission's
 * reply, so renaming one here means changing the page's lists of names as well.
 */
import { isSame } from '../../common/util/values';
import { HOME_COUNTRY } from '../../config/common/common.config';
import { Reply } from '../../services/common/http/backend';
import { TableField } from '../common/wizard/table-fields';

/** Fields that come with a permission of this system: they can be typed only for another's. */
export const loaded = (fields: TableField[]): TableField[] =>
  fields.map((field) => ({ ...field, locked: field.locked ?? 'loaded' }));

/** The slides of a building use certificate, field by field. */

export const PLOT: TableField[] = [
  ...loaded([
    { name: 'commenceCertIssueDate', label: 'DEVELOPMENT_PERMISSION_VALID_FROM', kind: 'day', isNeeded: true },
    {
      name: 'certificateExpiryDate', label: 'DEVELOPMENT_PERMISSION_VALID_TILL', kind: 'day', isNeeded: true,
      locked: 'always',
    },
    { name: 'administrativeZone', label: 'ADMINISTRATIVE_ZONE', kind: 'list', isNeeded: true },
    { name: 'administrativeWard', label: 'ADMINISTRATIVE_WARD', kind: 'list', isNeeded: true },
    { name: 'typeOfApplication', label: 'TYPE_OF_APPLICATION', kind: 'list', isNeeded: true },
    { name: 'typeOfArea', label: 'BUILDINGPLAN_TYPE_OF_AREA', kind: 'list', isNeeded: true },
    { name: 'tpScheme', label: 'TP_SCHEME_NAME', isNeeded: true, max: 100 },
    { name: 'tpSchemeNumber', label: 'TP_SCHEME_NUMBER', isNeeded: true, max: 20 },
    { name: 'revenueSurveyNumber', label: 'REVENUE_SERVEY_NO', isNeeded: true, max: 50 },
    { name: 'gamtalCitySurveyNumber', label: 'CITY_SURVEY_NO', isNeeded: true, max: 50 },
    { name: 'OPNumber', label: 'OP_NO', max: 50 },
    { name: 'finalPlotNumber', label: 'FINAL_PLOT_NO', max: 50 },
    { name: 'subPlotNumber', label: 'BUILDINGPLAN_SUB_PLOT_NUMBER', max: 50 },
    { name: 'tenamentNumber', label: 'BUILDINGPLAN_BLOK_NO__TENAMENT_NUMBER', max: 50 },
    { name: 'sectorPlotNumber', label: 'SECTOR_PLOT_NO', max: 50 },
    { name: 'tikkaPartNumber', label: 'TIKKA_NO_PART_NO', max: 50 },
  ]),
  { name: 'societyName', label: 'SOCIETY_SITE_NAME', max: 100 },
  { name: 'societyAddress', label: 'SOCIETY_SITE_ADDRESS', max: 200 },
];

/** The owner: before the place, the place, and after it. */
export const OWNER = loaded([
  { name: 'ownershipType', label: 'FIREEMERGENCYSERVICES_OWNERSHIP_CODE', kind: 'list', isNeeded: true },
  { name: 'ownerName', label: 'ownerNameLbl', isNeeded: true, max: 100 },
  { name: 'ownerHouseName', label: 'HALLBOOKING_FINAL_BUILDING_APPARTMENT_NO', isNeeded: true, max: 100 },
  { name: 'ownerStreetName', label: 'HALLBOOKING_FINAL_STREETNAME', max: 100 },
  { name: 'ownerLandmarkName', label: 'HALLBOOKING_FINAL_LANDMARK', max: 100 },
  { name: 'ownerAreaName', label: 'HALLBOOKING_FINAL_AREANAME', isNeeded: true, max: 100 },
]);
/**
 * Leads from a level of the place to the name of the owner's control for it. The page finds the
 * controls by these names when it adds validators, and ties the pincode to the country by one of
 * them. The names must therefore be the same as in OWNER_PLACE_FIELDS.
 */
export const OWNER_PLACE = {
  country: 'ownerCountry', state: 'ownerState', district: 'ownerDistrict', city: 'ownerCity',
};
/** They are drawn as a place, not from here. */
export const OWNER_PLACE_FIELDS = loaded([
  { name: 'ownerCountry', label: 'COUNTRY', isNeeded: true }, { name: 'ownerState', label: 'STATE' },
  { name: 'ownerDistrict', label: 'DISTRICT' }, { name: 'ownerCity', label: 'CITY' },
]);
/**
 * Chooses between the two pincode entries below. One uses the test as it is and the other its
 * negation, so for any owner exactly one of them applies.
 */
const livesAtHome = ({ ownerCountry }: Reply) => isSame(ownerCountry, HOME_COUNTRY);
/**
 * ownerPinCode stands here twice under one control name: at home it has the homePincode check and
 * at most 6 characters, elsewhere no check and up to 15. A single control made from this table
 * couldn't follow both rules, so the page puts a control of its own in that place. Keep the two
 * conditions opposite, or the field would be drawn twice or not at all.
 */
export const OWNER_CONTACT = loaded([
  { name: 'ownerVillage', label: 'VILLAGE', kind: 'list' },
  {
    name: 'ownerPinCode', label: 'NEWSHOPS_EST_PINCODE', check: 'homePincode', isMarked: true, max: 6, when: livesAtHome,
  },
  { name: 'ownerPinCode', label: 'NEWSHOPS_EST_PINCODE', max: 15, when: (owner) => !livesAtHome(owner) },
  { name: 'ownerMobile', label: 'HALLBOOKING_FINAL_MOBILENO', check: 'mobile', isNeeded: true, max: 10 },
  { name: 'ownerEmail', label: 'HALLBOOKING_FINAL_EMAIL', check: 'email', isNeeded: true, max: 50 },
  { name: 'ownerPhone', label: 'PHONE_NUMBER', check: 'phone', max: 20 },
]);

/**
 * These don't pass through loaded(), so they have no lock and stay open to the citizen even when a
 * permission was found. None of them is needed: a building without a lift can leave them all
 * empty. OWN_ANSWERS takes their names from this table, so a field added here is included there
 * too.
 */
export const LIFT: TableField[] = [
  { name: 'liftLicenseNo', label: 'LIFT_LICENSE_NUMBER', max: 50 },
  { name: 'fireSafetyNoc', label: 'FIRE_SAFETY_NOC', max: 50 },
  { name: 'fireSafetyIssueDate', label: 'FIRE_SAFETY_ISSUE_DATE', kind: 'day' },
  { name: 'fireConsultantName', label: 'FIRE_CONSULTANT_NAME', max: 50 },
  { name: 'fireConsultantLicense', label: 'FIRE_CONSULTANT_LICENSE_NO', max: 20 },
];

/** Each licence, and its holder as the server knows the name. */
export const PROFESSIONALS: TableField[] = [
  ...loaded([
    { name: 'architectLicense', label: 'ARCHITECT_LICENSE_NUM', isNeeded: true, max: 20 },
    { name: 'architectName', label: 'ARCHITECT_NAME', isNeeded: true, max: 100, locked: 'always' },
    { name: 'designerLicense', label: 'STRUCTURAL_ENGG_LICENSE_NUM', max: 20 },
    { name: 'designerName', label: 'STRUCTURAL_ENGG_NAME', max: 100, locked: 'always' },
    { name: 'clerkLicense', label: 'CLERK_LICENSE_NO', max: 20 },
    { name: 'clerkName', label: 'CLERK_NAME', max: 100, locked: 'always' },
    { name: 'developerLicense', label: 'DEVELOPER_LICENSE_NUM', max: 20 },
    { name: 'developerName', label: 'DEVELOPER_NAME', max: 100, locked: 'always' },
  ]),
  { name: 'fireProtConsultantLicense', label: 'FIRE_PROTECTION_CONSULTANT_LICENSE', max: 20 },
  { name: 'fireProtConsultantName', label: 'FIRE_PROTECTION_CONSULTANT_NAME', max: 100, locked: 'always' },
];

/**
 * The page keeps these in one form group with the fields of BLOCK, but the two behave differently.
 * These describe the whole building and are needed. Those of BLOCK are merely marked, because the
 * page empties them after a block is added, and an empty row must not keep the citizen on the
 * slide. The same holds for FLOOR and TOTALS.
 */
export const BUILDING = loaded([
  { name: 'buildingHeight', label: 'PROPOSED_BUILDING_HEIGHT', check: 'decimal', isNeeded: true, max: 5 },
  { name: 'landSubUse', label: 'LAND_SUB_USE', kind: 'list', isNeeded: true },
  { name: 'noOfBlocks', label: 'NO_OF_BLOCKS', check: 'figures', isNeeded: true, max: 3 },
]);
/** What is typed for the next block. */
export const BLOCK: TableField[] = [
  { name: 'buildingBlockName', label: 'BUILDING_BLOCK_NAME', isMarked: true, max: 100 },
  { name: 'noOfFloors', label: 'NUMBER_OF_FLOORS', check: 'figures', isMarked: true, max: 5 },
  { name: 'buildingBlockHeight', label: 'BUILDING_BLOCK_HEIGHT', check: 'decimal', isMarked: true, max: 8 },
];
/** What is typed for the next floor. */
export const FLOOR: TableField[] = [
  { name: 'cmbfloorNumber', label: 'FLOOR_NUMBER', kind: 'list', isMarked: true },
  { name: 'blockName', label: 'BUILDING_BLOCK_NAME', kind: 'list', isMarked: true },
  { name: 'noOfResidentUnit', label: 'NO_OF_RESIDENTIAL_UNITS', check: 'figures', isMarked: true, max: 5 },
  { name: 'areaOfResidentUnit', label: 'AREA_OF_RESIDENTIAL_UNITS', check: 'decimal', isMarked: true, max: 20 },
  { name: 'noOfNonresidentUnit', label: 'NO_OF_NON_RESIDENTIAL_UNITS', check: 'figures', isMarked: true, max: 5 },
  { name: 'areaOfNonresidentUnit', label: 'BUILT_UP_AREA', check: 'decimal', isMarked: true, max: 7 },
];
/**
 * Nobody types these, hence the lock 'always' instead of loaded(). The page writes them anew when
 * floors are added or rows are removed, and takes them from the letter when a permission is found.
 * The names must equal the keys of the totals that are patched in, since patchValue passes over an
 * unknown key without an error.
 */
export const TOTALS: TableField[] = [
  { name: 'totalNonResidentialUnits', label: 'TOTAL_NO_OF_NON_RESIDENTIAL_UNITS', isNeeded: true, locked: 'always' },
  { name: 'totalResidentialUnits', label: 'TOTAL_NO_OF_RESIDENTIAL_UNITS', isNeeded: true, locked: 'always' },
  { name: 'totalBuildUpArea', label: 'TOTAL_BUILT_UP_AREA', isNeeded: true, locked: 'always' },
];
/**
 * Amounts that come from the fee calculation. They are needed and locked at once, so the citizen
 * can't fill a gap by hand. The page relies on this: if a block is ticked and the slide is still
 * invalid, it asks for the fee again instead of pointing to a field.
 */
export const FEE: TableField[] = [
  { name: 'totalAreaResiScrutinyAmt', label: 'TOTAL_AREA_RESIDENTIAL', isNeeded: true, locked: 'always' },
  { name: 'totalAreaNonResiScrutinyAmt', label: 'TOTAL_AREA_NON_RESIDENTIAL', isNeeded: true, locked: 'always' },
  { name: 'bucResiScrutinyAmt', label: 'TOTAL_FEE_RESIDENTIAL', isNeeded: true, locked: 'always' },
  { name: 'bucNonResiScrutinyAmt', label: 'TOTAL_FEE_NON_RESIDENTIAL', isNeeded: true, locked: 'always' },
  { name: 'totalBucScrutinyAmt', label: 'TOTAL_SCRUTINY_FEE', isNeeded: true, locked: 'always' },
];

/** What no permission tells, and the citizen does. */
export const OWN_ANSWERS = [
  'societyName', 'societyAddress', ...LIFT.map(({ name }) => name), 'fireProtConsultantLicense', 'fireProtConsultantName',
];

/** The lines of a block's card and of a floor's card: the row's field and the key of its label. */
export const BLOCK_LINES: [string, string][] = BLOCK.map(({ name, label }) => [name, label]);
/**
 * A floor's row keeps the id of the chosen option in cmbfloorNumber and the option's text in
 * floorNumberName, which the page adds to the row. The card shows the text, so the first line
 * becomes ['floorNumberName', 'FLOOR_NUMBER'] while the other lines keep their field's own name.
 */
export const FLOOR_LINES: [string, string][] = FLOOR.map(({ name, label }) =>
  [name === 'cmbfloorNumber' ? 'floorNumberName' : name, label]);
