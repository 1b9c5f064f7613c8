/*
 * These tables describe the inputs of the progress report, one entry for each field: its name, the
 * key of its label and the rules for filling it. The page turns them into form groups with
 * controlsOf and also flattens them into one list, whose names it uses to copy a loaded permission
 * into the form. A name is therefore both the key of a control and the key in the server's bean,
 * so renaming one here breaks the loading and the saving of that field.
 */
import { TableField } from '../common/wizard/table-fields';

/** The slides of a report of progress, field by field. */

export const BUILDING: TableField[] = [
  { name: 'commenceCertIssueDate', label: 'BUILDING_PERMISSION_LETTER_ISSUE_DATE', kind: 'day', isNeeded: true, locked: 'loaded' },
  { name: 'proposedUseOfBuilding', label: 'PROPOSED_BUILDING_DETAILS', isNeeded: true, max: 100 },
  { name: 'ownerName', label: 'ownerNameLbl', isNeeded: true, max: 100, locked: 'loaded' },
  { name: 'ownerAddress', label: 'OWNER_ADDRESS', isNeeded: true, max: 100, locked: 'loaded' },
  { name: 'ownerMobileNumber', label: 'HALLBOOKING_FINAL_MOBILENO', check: 'mobile', isNeeded: true, max: 10, locked: 'loaded' },
  { name: 'ownerEmail', label: 'HALLBOOKING_FINAL_EMAIL', check: 'email', isNeeded: true, max: 50, locked: 'loaded' },
  { name: 'siteAddress', label: 'SITE_ADDRESS', isNeeded: true, max: 200, locked: 'loaded' },
  { name: 'buildingCommencementDate', label: 'BUILDING_COMMENCEMENT_DATE', kind: 'day', isNeeded: true },
  { name: 'plotArea', label: 'PLOT_AREA', check: 'decimal', isNeeded: true, max: 20 },
];

/**
 * The options of the three lists come from different places: typeOfArea and the zones are loaded
 * when the page opens, the wards only once a permission is loaded or a zone is answered. The page
 * puts this table into one group with COMPLETION and the isComplete answer.
 */
export const PLOT: TableField[] = [
  { name: 'administrativeZone', label: 'ADMINISTRATIVE_ZONE', kind: 'list', isNeeded: true },
  { name: 'administrativeWard', label: 'ADMINISTRATIVE_WARD', kind: 'list', isNeeded: true },
  { name: 'typeOfArea', label: 'BUILDINGPLAN_TYPE_OF_AREA', kind: 'list', isNeeded: true },
  { name: 'tpNtpSchemeNumber', label: 'TP_SCHEME_NUMBER', max: 20, locked: 'loaded' },
  { name: 'tpNtpName', label: 'TP_SCHEME_NAME', isNeeded: true, max: 100 },
  { name: 'revenueSurvayNumber', label: 'REVENUE_SERVEY_NO', max: 50, locked: 'loaded' },
  { name: 'citySurveyNumber', label: 'CITY_SURVEY_NO', max: 50, locked: 'loaded' },
  { name: 'originalPlotNumber', label: 'OP_NO', max: 50 },
  { name: 'finalPlotNumber', label: 'FINAL_PLOT_NO', max: 50 },
  { name: 'subPlotNumber', label: 'BUILDINGPLAN_SUB_PLOT_NUMBER', max: 50, locked: 'loaded' },
  { name: 'tenementBlockNumber', label: 'BUILDINGPLAN_BLOK_NO__TENAMENT_NUMBER', max: 50 },
  { name: 'sectorPlotNumber', label: 'SECTOR_PLOT_NO', max: 50 },
  { name: 'tikkaPartNumber', label: 'TIKKA_NO_PART_NO', max: 50 },
];
/**
 * It has isMarked instead of isNeeded because the rule changes while the form is open:
 * onCompletedChange in the page makes the day required when isComplete is set and drops that rule
 * otherwise.
 */
export const COMPLETION: TableField[] = [
  { name: 'buildingCompletionDate', label: 'BUILDING_COMPLETION_DATE', kind: 'day', isMarked: true },
];

/**
 * HEIGHT, BLOCK and STAGE share the group progressDetails, but only the values of HEIGHT are
 * overwritten when a permission is loaded.
 */
export const HEIGHT: TableField[] = [
  { name: 'proposedHeightOfBuilding', label: 'PROPOSED_BUILDING_HEIGHT', check: 'decimal', isNeeded: true, max: 10, locked: 'loaded' },
  { name: 'noOfBlock', label: 'NO_OF_BLOCKS', check: 'figures', isNeeded: true, max: 3, locked: 'loaded' },
];
/** Where the blocks are not known from the permission. */
export const BLOCK: TableField[] = [{ name: 'nameOfBlock', label: 'BUILDING_BLOCK_NAME', max: 50 }];
/**
 * Both names also stand in REPORTED in the page, so loading a permission leaves them as the
 * citizen entered them.
 */
export const STAGE: TableField[] = [
  { name: 'stage', label: 'STAGE', kind: 'list', isNeeded: true },
  { name: 'stageCompletionDate', label: 'STAGE_COMPLETED_ON', kind: 'day', isNeeded: true },
];

/**
 * Four registration numbers here are keys of holders in the page, each paired there with the field
 * of a name, such as seorRegistrationNo with nameOfSeor. Change such a name in both places, or the
 * look-up no longer starts from its number.
 */
export const PROFESSIONALS: TableField[] = [
  { name: 'aorEorRegistrationNo', label: 'AOR_EOR_NUMBER', isNeeded: true, max: 50, locked: 'loaded' },
  { name: 'nameOfAorEor', label: 'NAME_OF_AOR_EOR', isNeeded: true, locked: 'always' },
  { name: 'mobileAor', label: 'AOR_MOBILE_NUMBER', check: 'mobile', max: 10, locked: 'loaded' },
  { name: 'addressAor', label: 'ADDRESS_OF_AOR', max: 200, locked: 'loaded' },
  { name: 'seorRegistrationNo', label: 'STRUCTURAL_ENGG_LICENSE_NUM', max: 50 },
  { name: 'nameOfSeor', label: 'STRUCTURAL_ENGG_NAME', locked: 'always' },
  { name: 'coworRegistrationNo', label: 'CLERK_LICENSE_NO', max: 50 },
  { name: 'nameOfCowor', label: 'CLERK_NAME', locked: 'always' },
  { name: 'addressCowor', label: 'COWOR_ADDRESS', max: 200 },
  { name: 'cwMobile', label: 'COWOR_MOBILE', check: 'mobile', max: 10 },
  { name: 'ownerLicenseNumber', label: 'DEVELOPER_LICENSE_NUM', max: 50 },
  { name: 'developerOwnerName', label: 'DEVELOPER_NAME', max: 50, locked: 'loaded' },
  { name: 'address', label: 'NEWSHOPS_EST_ADDRESS', max: 200 },
  { name: 'mobileOwner', label: 'OWNER_MOBILE_NUMBER', check: 'mobile', max: 10 },
];
