/*
 * Describes as data the slides of the building and the land application: which fields, rows, boxes
 * and files stand on each, and in what order. Small builders such as `loaded`, `typed` and
 * `chosen` turn short notations into TableField objects, and slides that both applications share
 * are written once. A field that is locked or of kind 'kept' is filled from the loaded
 * application; the others are the citizen's to answer. DevelopmentWizard builds its controls from
 * these tables and finds many of them by name, so a name changed here has to be changed there too.
 */
import { Answer } from '../../components/field/radio-choice.component';
import { isForUlb } from '../../services/building/building-lookups.service';
import { TableField } from '../common/wizard/table-fields';
import type { RowLine } from './row-cards.component';

/** A question that several boxes answer. The names of the boxes do not always follow their labels. */
export interface Facility {
  /** Key of the text. */
  title: string;
  /** One box at least has to be ticked. */
  isNeeded?: true;
  /** With the keys of their labels. */
  boxes: [field: string, label: string][];
  /** Shows while the last box is ticked. */
  remarks?: string;
}

/** Loaded rows, one card each. */
export interface RowTable {
  /**
   * Names the rows in the loaded application, and is also the key under which `record` sends them
   * back.
   */
  list: string;
  /** Key of the heading over each card. */
  heading?: string;
  /**
   * Each line gives a field of the row, the key of its label and, where wanted, 'marked'.
   */
  lines: RowLine[];
  /** An application without such rows can't go on. */
  isNeeded?: true;
}

/** One slide: its fields, then its rows, then what the rows add up to. */
export interface DevelopmentSlide {
  /**
   * May be left out, but not with needed rows: `tellLack` uses it to say what is missing.
   */
  title?: string;
  fields?: TableField[];
  rows?: RowTable;
  /**
   * Treated like `fields` when the controls are built and the application is read; only the place
   * on the slide differs.
   */
  totals?: TableField[];
  facilities?: Facility[];
  /** The position of a list of documents in what goes up. */
  documents?: number;
  /** Other files. */
  hasFiles?: true;
}

/**
 * Fields that show what was loaded, one a line: name, key of the label, and what holds for it: "needed", the longest
 * text that passes, "list" with the code of its options, a kind of text.
 */
function loaded(lines: string): TableField[] {
  // Turns each line into one locked field, the words of the third part in any order. "ownerPhone |
  // PHONE_NUMBER | needed unmarked 50" becomes a field with isNeeded, isUnmarked and max 50. The
  // outer trim lets a table begin with a line break, but a blank line in the middle would become a
  // field without a name.
  return lines.trim().split('\n').map((line) => {
    // A line may end after the label, as "ownerVillageNameTxt | VILLAGE" does; it then yields just
    // a locked field.
    const [name, label, more = ''] = line.split('|').map((part) => part.trim());
    const words = more.split(' ').filter(Boolean);
    // Being locked is what makes `isFromRecord` true, so `load` reads these fields and a missing
    // one is reported as a lack of the record.
    const field: TableField = { name, label, locked: 'always' };
    words.forEach((word) => {
      if (word === 'needed') {
        field.isNeeded = true;
      } else if (word === 'marked') {
        // Sets the mark alone: unlike "needed", it does not make the field required.
        field.isMarked = true;
      } else if (word === 'unmarked') {
        field.isUnmarked = true;
      } else if (word === 'list') {
        // A list without a code, such as ownerCountry, gets no `source`. Its options have to be
        // loaded by name in the wizard or come with the application.
        field.kind = 'list';
      } else if (/^\d+$/.test(word)) {
        // A word of digits alone is the length: "100" gives max 100.
        field.max = Number(word);
      } else if (/^(BP|CMN)_/.test(word)) {
        // The prefix tells a code of options from the other words, so a code that starts
        // differently would end up as a `check`.
        field.source = word;
      } else {
        // Takes whatever is left, such as "decimal" or "figures". The cast hides a misspelt word
        // from the compiler, so new words need care.
        field.check = word as TableField['check'];
      }
    });
    return field;
  });
}

const YES_NO_LOADED: Answer[] = [['1', 'NEWSHOPS_EST_YES'], ['2', 'NEWSHOPS_EST_NO']];
/**
 * Comes with the application like a locked field. A label matters where the field is needed, as
 * for applicationFor, because the message about a missing value names it by that key.
 */
const kept = (name: string, label = ''): TableField => ({ name, label, kind: 'kept' });
/**
 * A yes-or-no question that the application has already answered, hence locked.
 */
const answered = (name: string, label: string, heading?: string): TableField =>
  ({ name, label, kind: 'choice', answers: YES_NO_LOADED, locked: 'always', heading });
/**
 * Text that the citizen types, at most 50 characters unless another limit is given.
 */
const typed = (name: string, label: string, max = 50): TableField => ({ name, label, max });
/**
 * A list open to the citizen, unless `locked` is added as for ulbCode. It has no `source`, so the
 * options come from elsewhere.
 */
const chosen = (name: string, label: string): TableField => ({ name, label, kind: 'list' });

/**
 * Neither locked nor kept, since the citizen types it. It has to stand on the first slide: the
 * wizard loads the application on leaving slide 0.
 */
const NUMBER: TableField = { name: 'zelpApplicationId', label: 'ZELP_APPLICATION_ID', isNeeded: true, max: 20 };
/** A municipality or an authority was asked: the form shows which one. */
const GRANTOR: TableField[] = [
  { ...kept('applicationFor', 'APPLICATION_FOR'), isNeeded: true },
  { ...chosen('ulbCode', 'ULB'), locked: 'always', isMarked: true, when: isForUlb },
  {
    ...chosen('authorityCode', 'AUTHORITY'), source: 'CMN_AUTHORITY_MST', locked: 'always',
    // The form starts with 'ULB', so the authority stays hidden until an application brings
    // 'AUTHORITY'.
    when: ({ applicationFor }) => applicationFor === 'AUTHORITY',
  },
];

/**
 * Two lines, license before name: the land slides take them apart by position.
 */
const ARCHITECT = `
architectLicense | ARCHITECT_LICENSE_NUM | needed 50
architectName | ARCHITECT_NAME | needed 50`;

/**
 * The names of the four place lists are put together in `loadPlaces` from 'owner' and 'Country',
 * 'State', 'District' or 'City', so the prefix must stay. They have no code because each but the
 * first depends on the one above.
 */
const OWNER: DevelopmentSlide = { title: 'OWNER_DETAILS', fields: [...loaded(`
ownershipType | FIREEMERGENCYSERVICES_OWNERSHIP_CODE | list BP_OWNERSHIP_TYPE needed
ownerName | OWNER_NAME | needed 100
ownerHouseName | HALLBOOKING_FINAL_BUILDING_APPARTMENT_NO | needed 100
ownerStreetName | HALLBOOKING_FINAL_STREETNAME | 100
ownerLandmarkName | HALLBOOKING_FINAL_LANDMARK | 100
ownerAreaName | HALLBOOKING_FINAL_AREANAME | needed 100
ownerCountry | NEWSHOPS_EST_COUNTRY | list needed
ownerState | NEWSHOPS_EST_STATE | list needed
ownerDistrict | NEWSHOPS_EST_DISTRICT | list needed
ownerCity | NEWSHOPS_EST_CITY | list needed
ownerVillageNameTxt | VILLAGE
ownerPinCode | NEWSHOPS_EST_PINCODE | needed 6
ownerMobile | HALLBOOKING_FINAL_MOBILENO | needed 10
ownerEmail | HALLBOOKING_FINAL_EMAIL | needed 50
ownerPhone | PHONE_NUMBER | needed unmarked 50`), kept('ownerVillage')] };

/**
 * Same pattern as the owner's slide, with the prefix 'occupier' for `loadPlaces`.
 */
const APPLICANT: DevelopmentSlide = { title: 'APPLICANT_DETAILS', fields: [...loaded(`
applicantType | APPLICANT_TYPE | list BP_APPLICANT_TYPE needed
occupierName | APPLICANTNAME | needed 100
occupierHouseName | HALLBOOKING_FINAL_BUILDING_APPARTMENT_NO | needed 100
occupierStreetName | HALLBOOKING_FINAL_STREETNAME | 100
occupierLandmarkName | HALLBOOKING_FINAL_LANDMARK | 100
occupierAreaName | HALLBOOKING_FINAL_AREANAME | needed 100
occupierCountry | NEWSHOPS_EST_COUNTRY | list needed
occupierState | NEWSHOPS_EST_STATE | list needed
occupierDistrict | NEWSHOPS_EST_DISTRICT | list needed
occupierCity | NEWSHOPS_EST_CITY | list needed
occupierVillageNameTxt | VILLAGE
occupierPinCode | NEWSHOPS_EST_PINCODE | needed 6
occupierMobile | HALLBOOKING_FINAL_MOBILENO | needed 10
occupierEmail | HALLBOOKING_FINAL_EMAIL | needed 50
occupierPhone | PHONE_NUMBER | 50`), kept('occupierVillage')] };

/**
 * A function because the slides differ in the heading alone: the building slides pass one, the
 * land slides don't. The rows are needed in both cases.
 */
const roads = (heading?: string): DevelopmentSlide => ({ title: 'ABUTTING_ROAD_WIDTH', rows: {
  list: 'bpmAbutingRoadWidthTxnBean', heading, isNeeded: true, lines: [
    ['siteName', 'SITE'], ['subTypeName', 'SUB_TYPE'], ['abuttingRoadName', 'ABUTTING_ROAD'], ['roadWidth', 'DETAILS']],
} });

/**
 * Begins with a line break on purpose: the building slides append it directly to the line of
 * presentUseOfLand, and without the break the two lines would run together. The options of all
 * four lists come with the application.
 */
const LAND_USE = `
landUse | LAND_USE | list
landSubUse | LAND_SUB_USE | list
zone | ZONE | list
baseLandUseZone | BASE_LAND_USE_ZONE | list`;

/** What the citizen may correct. Which of the numbers are needed hangs on the type of area. */
export const PLOT: TableField[] = [
  chosen('gisDistrict', 'NEWSHOPS_EST_DISTRICT'), chosen('gisTaluka', 'NEWSHOPS_EST_CITY'), chosen('gisVillage', 'VILLAGE'),
  { name: 'continueWithMorvik', label: 'CONTINUE_WITH_MORVIK', kind: 'choice' },
  typed('tpSchemeNumber', 'TP_SCHEME_NUMBER', 20), typed('tpScheme', 'TP_SCHEME_NAME', 100),
  typed('revenueSurveyNumber', 'REVENUE_SERVEY_NO'), typed('gamtalCitySurveyNumber', 'CITY_SURVEY_NO'),
  typed('OPNumber', 'OP_NO'), typed('finalPlotNumber', 'FINAL_PLOT_NO'),
  typed('subPlotNumber', 'BUILDINGPLAN_SUB_PLOT_NUMBER'),
  typed('tenamentNumber', 'BUILDINGPLAN_BLOK_NO__TENAMENT_NUMBER'), typed('sectorPlotNumber', 'SECTOR_PLOT_NO'),
  typed('tikkaPartNumber', 'TIKKA_NO_PART_NO'),
];
/**
 * Required when the type of area is the one outside town planning; otherwise SCHEME_NUMBERS are.
 * The names have to match fields in PLOT, as `applyTypeOfArea` finds the controls by them.
 */
export const SURVEY_NUMBERS = ['revenueSurveyNumber', 'gamtalCitySurveyNumber'];
export const SCHEME_NUMBERS = ['tpSchemeNumber', 'OPNumber', 'finalPlotNumber'];

/**
 * Not locked and not part of PLOT, so coordinates are never read from the application: the citizen
 * has to type all four.
 */
const coordinate = (name: string, label: string): TableField =>
  ({ name, label, check: 'coordinate', isNeeded: true, max: 50 });
const COORDINATES: DevelopmentSlide = { title: 'GEOGRAPHIC_DATA', fields: [
  coordinate('bdpMinx', 'MINX'), coordinate('bdpMiny', 'MINY'), coordinate('bdpMaxx', 'MAXX'), coordinate('bdpMaxy', 'MAXY'),
] };

/**
 * The first line is taken out by position so that the question about construction can be set
 * between it and the areas. A line put before siteAddress would move that question.
 */
const [SITE, ...AREAS] = loaded(`
siteAddress | SITE_ADDRESS | needed
plotAreaValidationCert | SUB_PLOT_AREA_ACTUAL_SQ_METER | needed
applicantIntActual | APPLICANT_INTEREST | list BP_ROR needed
plotSubPlotAreaValidation | SUB_PLOT_AREA_VALIDATION_SQ_METER | needed
applicantInterest | APPLICANT_INTEREST | list BP_ROR needed
plotAreaRevenueRec | SUB_PLOT_AREA_REVENUE_SQ_METER
applicantIntRevenue | APPLICANT_INTEREST | list BP_ROR needed
areaOfPlot | AREA_OF_PLOT_CONSIDERED`);
const BUILDING_DETAILS: DevelopmentSlide = { title: 'BUILDING_DETAILS', fields: [
  SITE, { ...answered('hasConstructionStarted', 'CONSTRUCTION_STARTED'), isMarked: true }, ...AREAS,
] };

/**
 * The first field is split off to carry the heading for the whole group.
 */
const [AERODROME, ...DISTANCES] = loaded(`
aerodromeType | AERODROME_TYPE
aeroDistance | AERO_DISTANCE
aeroDistanceFunnel | AERO_DISTANCE_FUNNEL`);
const AIRPORT: DevelopmentSlide = { title: 'GEOGRAPHIC_DETAILS', fields: [
  answered('siteWithinAirportOperator', 'WITHIN_AIRPORT_AUTHORITY', 'AIRPORT_AUTHORITY'),
  answered('airportAuthPermission', 'PERMISSION_LETTER_FROM_AIRPORT'),
  { ...AERODROME, heading: 'AERODROME_DETAILS' }, ...DISTANCES,
] };

/**
 * The order of the boxes counts: `hasRemarks` looks at the last one, so a new box belongs before
 * it. The names are also the keys under which the answers go up, each with a "_boolean" twin.
 * Questions without `isNeeded` may be left without a tick.
 */
export const FACILITIES: Facility[] = [
  {
    title: 'WATER_SUPPLY_FACILITY', isNeeded: true, remarks: 'waterSupplyfacilityRemarks', boxes: [
      ['waterSupplyFacilityPrivate', 'FACILITY_PRIVATE'], ['waterSupplyFacilityGovernment', 'FACILITY_GOVERNMENT'],
      ['waterSupplyFacilityUlb', 'FACILITY_ULB'], ['waterSupplyFacilityOther', 'FACILITY_OTHER']],
  },
  {
    title: 'DRAINAGE_FACILITY', isNeeded: true, remarks: 'drainageFacilityRemarks', boxes: [
      ['drainageFacilityOpenDrainage', 'FACILITY_LOCAL'], ['drainageFacilityCloseDrainage', 'FACILITY_AUTHORITY'],
      ['drainageFacilitySepticTank', 'FACILITY_SOAK_WELL'], ['drainageFacilityOther', 'FACILITY_OTHER']],
  },
  {
    title: 'STORM_WATER_FACILITY', boxes: [
      ['stormWaterSupplyFacilityCityNetwork', 'FACILITY_CITY_NETWORK'],
      ['stormWaterSupplyFacilityPercolationPit', 'FACILITY_PERCOLATION_PIT'],
      ['stormWaterSupplyFacilityPercolationWell', 'FACILITY_PERCOLATION_WELL'],
      ['stormWaterSupplyFacilityRechargePit', 'FACILITY_RECHARGE_PIT']],
  },
  {
    title: 'ELECTRICITY_FACILITY', remarks: 'electricityFacilityRemarks', boxes: [
      ['electricityFacilityBrivent', 'FACILITY_BRIVENT'], ['electricityFacilityHalvex', 'FACILITY_HALVEX'],
      ['electricityFacilityOthers', 'FACILITY_OTHER']],
  },
  {
    title: 'SOLID_WASTE_FACILITY', remarks: 'solidWsteDspslFcltRemarks', boxes: [
      ['solidWasteDisposalFacilityLocal', 'FACILITY_LOCAL'],
      ['solidWasteDisposalFacilityAuthority', 'FACILITY_AUTHORITY'], ['solidWasteDisposalFacilityNone', 'FACILITY_OTHER']],
  },
];

/**
 * Zone and ward are found by name: `show` loads the zones, and choosing one refills the wards.
 * Nothing here is locked or needed, so the slide can be left with these blank.
 */
const ADMINISTRATION = [
  chosen('administrativeZone', 'ADMINISTRATIVE_ZONE'), chosen('administrativeWard', 'ADMINISTRATIVE_WARD'),
  // The state's lists for these two are not known yet: they stay empty.
  chosen('consequencesOfClass', 'OCNSEQUENCES_OF_CLASSES'), chosen('supervisionRequired', 'SUPERVISION_REQUIRED_BY'),
];
/**
 * Adds the fees of one kind of application to the shared fields. At least one line is required,
 * because the first one carries the heading; land passes a single line, which leaves `others`
 * empty.
 */
const administration = (fees: string): DevelopmentSlide => {
  const [first, ...others] = loaded(fees);
  return { title: 'ADMINISTRATIVE_DETAILS', fields: [
    ...ADMINISTRATION, { ...first, heading: 'APPLICATION_FEE_DETAILS' }, ...others, kept('scrutinyPassedDate'),
  ] };
};

/** Whether there is room for words: the last box is ticked. */
export function hasRemarks({ boxes, remarks }: Facility, values: Record<string, unknown>): boolean {
  // Must be exactly true: a box that was reset holds '' and opens nothing. With
  // waterSupplyFacilityOther ticked, the remarks on water supply show; with only
  // waterSupplyFacilityUlb ticked, they don't.
  return !!remarks && values[boxes[boxes.length - 1][0]] === true;
}

/**
 * Besides naming the questions, this prefix tells `clearAllControlValue` which controls go back to
 * '0'. The remarks begin with nocChecklistRemarks, which does not match, and go back to ''.
 */
export const ANSWER = 'nocChecklistRadio';
/**
 * Makes two fields for each number, the answer and its remarks. `questions(6, 14)` gives four
 * fields, from nocChecklistRadio6 to nocChecklistRemarks14, so the numbers stay the same in both
 * applications.
 */
const questions = (...numbers: number[]): DevelopmentSlide => ({
  title: 'NOC_DETAILS',
  fields: numbers.flatMap((n): TableField[] => [
    { name: `${ANSWER}${n}`, label: `NOC_QUESTION_${n}`, kind: 'choice' },
    { name: `nocChecklistRemarks${n}`, label: 'NEWSHOPS_EST_REMARKS', max: 100 },
  ]),
});
/**
 * The numbers 1 to 18, which gives 36 fields on the building slide.
 */
const ALL_QUESTIONS = Array.from({ length: 18 }, (_, i) => i + 1);
const FILES: DevelopmentSlide = { title: 'ATTACHMENTS', hasFiles: true };

/**
 * The order is the citizen's way through the form, and the position of a slide is also that of its
 * FormGroup. The slide with the number has to come first.
 */
export const BUILDING_SLIDES: DevelopmentSlide[] = [
  { title: 'GENERAL_DETAILS', fields: [NUMBER, ...GRANTOR, ...loaded(`
typeOfApplication | TYPE_OF_APPLICATION | list BP_TYPE_OF_APPLICATION needed unmarked
typeOfCase | CASE_TYPE | list BP_TYPE_OF_CASE needed
specialControl | SPECIAL_CONTROL | list BP_SPECIAL_CONTROL needed unmarked
typeOfArea | BUILDINGPLAN_TYPE_OF_AREA | list BP_TYPE_OF_AREA needed`)] },
  { title: 'LICENSE_DETAILS', fields: loaded(`${ARCHITECT}
designerLicense | STRUCTURAL_ENGG_LICENSE_NUM | 50
designerName | STRUCTURAL_ENGG_NAME | 50
supervisorLicNo | SUPERVISOR_LICENSE_NO | 50
supervisorLicName | SUPERVISOR_NAME | 50
clerkLicense | CLERK_LICENSE_NO | 50
clerkName | CLERK_NAME | 50
developerLicense | DEVELOPER_LICENSE_NUM | 50
developerName | DEVELOPER_NAME | 50
fireConsultantLicense | FIRE_PROTECTION_CONSULTANT_LICENSE | 50
fireConsultantName | FIRE_PROTECTION_CONSULTANT_NAME | 50`) },
  OWNER, APPLICANT, roads('ABUTTING_ROAD_WIDTH'),
  { title: 'LAND_DETAILS', fields: loaded(`
landOccupancyType | LAND_OCCUPANCY_TYPE | list BP_OCCUPANCY_TYPE needed
presentUseOfLand | PRESENT_USE_OF_LAND | needed${LAND_USE}`) },
  { title: 'PLOT_DETAILS', fields: PLOT },
  COORDINATES, BUILDING_DETAILS, AIRPORT,
  {
    title: 'PLOT_BLOCK_DETAILS',
    fields: loaded(`
buildingHeight | PROPOSED_BUILDING_HEIGHT | needed decimal 100
noOfBlocks | NO_OF_BLOCKS | needed figures 3`),
    rows: { list: 'bpmBuildingBlockDtlsBean', heading: 'BLOCK_DETAILS', isNeeded: true, lines: [
      ['buildingBlockName', 'BUILDING_BLOCK_NAME', 'marked'], ['noOfFloors', 'NUMBER_OF_FLOORS', 'marked'],
      ['buildingBlockHeight', 'BUILDING_BLOCK_HEIGHT']] },
  },
  {
    title: 'FLOOR_NUMBER',
    rows: { list: 'bpmBuildFloorDtlsTxnBean', heading: 'BLOCK_DETAILS', isNeeded: true, lines: [
      ['floorNumberName', 'FLOOR_NUMBER', 'marked'], ['blockName', 'BUILDING_BLOCK_NAME', 'marked'],
      ['noOfResidentUnit', 'NO_OF_RESIDENTIAL_UNITS'], ['floorUsage', 'FLOOR_USAGE', 'marked'],
      ['noOfNonresidentUnit', 'NO_OF_NON_RESIDENTIAL_UNITS', 'marked'], ['buildUpArea', 'BUILD_UP_AREA']] },
    totals: loaded(`
totalNonResidentialUnits | TOTAL_NO_OF_NON_RESIDENTIAL_UNITS | needed 100
totalResidentialUnits | TOTAL_NO_OF_RESIDENTIAL_UNITS | needed 100
totalBuildUpArea | TOTAL_BUILT_UP_AREA | needed 100`),
  },
  { title: 'AREA_DETAILS', fields: loaded(`
parkingArea | PARKING_AREA | needed 100
totalFsiArea | TOTAL_FSI_AREA | marked
chargeableFSIArea | CHARGEABLE_FSI_AREA | marked
regularFSIArea | REGULAR_FSI_AREA | marked`) },
  { title: 'GENERAL_DETAILS', facilities: FACILITIES },
  administration(`
totalFeeRes | TOTAL_FEE_RESIDENTIAL
totalFeeNonRes | TOTAL_FEE_NON_RESIDENTIAL
totalFeeScrutiny | SCRUTINY_FEE`),
  questions(...ALL_QUESTIONS), FILES,
];

/**
 * Taken apart so that the license can carry a heading; land shows both on its first slide instead
 * of on one of their own.
 */
const [LICENCE, NAME] = loaded(ARCHITECT);
/**
 * Shares most slides with the building form but has rows on subdivision in place of blocks and
 * floors, and asks two of the NOC questions. The type of case is kept here without being a list.
 * Slides with `documents` have no fields, so their groups are empty and what is missing there is
 * found by `hasDocuments`.
 */
export const LAND_SLIDES: DevelopmentSlide[] = [
  { title: 'GENERAL_DETAILS', fields: [
    { ...NUMBER, heading: 'CASE_SELECTION' }, ...GRANTOR, ...loaded(`
typeOfApplication | TYPE_OF_APPLICATION | list BP_TYPE_OF_APPLICATION needed unmarked
typeOfArea | BUILDINGPLAN_TYPE_OF_AREA | list BP_TYPE_OF_AREA needed`),
    { ...LICENCE, heading: 'LICENSE_DETAILS' }, NAME, kept('typeOfCase'),
  ] },
  OWNER, APPLICANT, roads(), { title: 'LAND_DETAILS', fields: loaded(LAND_USE) }, { title: 'PLOT_DETAILS', fields: PLOT },
  COORDINATES, BUILDING_DETAILS, AIRPORT,
  { title: 'SUBDEVICISION_EXISTING', rows: { list: 'bpmBuildExistSubdivisionTxnBean', lines: [
    ['existingPlotNo', 'EXISTING_PLOT_NUMBER'], ['existingGrossPlotArea', 'EXISTING_PLOT_AREA'],
    ['existingDeductionArea', 'EXISTING_DEDUCTION_AREA'], ['existingDeductionFor', 'EXISTING_DEDUCTION_FOR'],
    ['existingNetPlotArea', 'EXISTING_NET_AREA']] } },
  {
    title: 'SUBDEVISION_PROPOSED',
    rows: { list: 'bpmBuildSubdivisionTxnBean', lines: [
      ['mainPlotNumber', 'BUILDINGPLAN_PLOT_NUMBER'], ['grossPlotArea', 'GROSS_PLOT_AREA'],
      ['deductionFor', 'DEDUCTION_FOR'], ['deductionArea', 'DEDUCTION_AREA'], ['netPlotArea', 'NET_PLOT_AREA']] },
    totals: loaded(`
totalPlotAreaSubDivision | TOTAL_GROSS_AREA | marked
totalDeductionArea | TOTAL_DEDUCTION_AREA | marked
totalNetPlotArea | TOTAL_NET_AREA | marked`),
  },
  { title: 'GENERAL_DETAILS', facilities: FACILITIES },
  administration('totalFeeScrutiny | SCRUTINY_FEE'),
  questions(6, 14),
  { documents: 0 }, { documents: 1 }, FILES, { documents: 2 }, { documents: 3 },
];
