/*
 * Builds two option lists, for floors and land uses, and the fixed permissions that refer to their
 * codes. A floor row belongs to its block by name alone, so blockName must repeat
 * buildingBlockName. BPL2 is a shallow copy of ORCHARD: owner, block and floor beans are the same
 * objects in both, and a change made through one shows in the other. Totals are written by hand
 * and must follow the floor rows: homes 1 + 2 + 2 give totalResidentialUnits 5, and the areas add
 * up to 610.5.
 */
import { Fields } from './answers';

/**
 * The order gives the codes, so a new floor belongs at the end. A floor row reads FLOORS[number -
 * 1]: 1 gives Ground floor, and a number outside 1 to 3 throws.
 */
const FLOORS = [['Ground floor', 'भूतल'], ['First floor', 'पहली मंज़िल'], ['Second floor', 'दूसरी मंज़िल']];
/**
 * Codes follow the order here too: landSubUse '3' in ORCHARD is the third pair, Homes and shops.
 */
const SUB_USES = [['Homes', 'घर'], ['Shops and offices', 'दुकानें और दफ़्तर'], ['Homes and shops', 'घर और दुकानें']];
/**
 * String() lets langId be a number or a text: 2 and '2' both pick the Hindi name, while others,
 * such as 1 or undefined, fall back to English.
 */
const list = (names: string[][]) => (langId: unknown): Fields[] =>
  names.map((both, i) => ({ columnId: String(i + 1), columnName: both[String(langId) === '2' ? 1 : 0] }));
export const floorNumbers = list(FLOORS);
export const landSubUses = list(SUB_USES);

const block = (id: string, buildingBlockName: string, noOfFloors: string): Fields => ({
  buildingBlockDtlsId: id, buildingPermissionAppId: '5501', buildingPermissionAppCode: 'BPA5501',
  buildingBlockHeight: '9.5', buildingBlockName, noOfFloors,
});
/** Homes and shops: how many, and their area. */
const floor = (
  id: string, blockName: string, number: number, homes: [string, string], shops: [string, string],
): Fields => ({
  floorDetailsId: id, buildingPermissionAppCode: 'BPA5501', blockName, cmbfloorNumber: String(number),
  floorNumberName: FLOORS[number - 1][0], noOfResidentUnit: homes[0], areaOfResidentUnit: homes[1],
  noOfNonresidentUnit: shops[0], areaOfNonresidentUnit: shops[1],
});

/** The permission of a building with two blocks: what a use certificate and a report of progress ask of it. */
const ORCHARD: Fields = {
  ulbCode: '46', authorityCode: '-1', commenceCertIssueDate: '15-Jun-2025', certificateExpiryDate: '2026/06/14',
  applicationNumber: 'BPA20250001', buildingPermissionAppId: '5501', buildingPermissionAppCode: 'BPA5501',
  typeOfApplication: '1303101', typeOfArea: '1300012', tpScheme: 'Old Town TP scheme', tpSchemeNumber: '12',
  revenueSurveyNumber: '104/2', gamtalCitySurveyNumber: '88', architectLicense: 'BL6', architectName: 'Asha Mohan Verma',
  buildingHeight: '9.5', landSubUse: '3', noOfBlocks: '2', totalNonResidentialUnits: '2', totalResidentialUnits: '5',
  totalBuildUpArea: '610.5', administrativeZone: '46001', administrativeWard: '460011',
  bpmOwnerDtlsBean: {
    ownershipType: '1303301', ownerName: 'Asha Verma', ownerEmail: 'citizen1@example.com', ownerPhone: '0265 240001',
    ownerMobile: '9000000001', bpmAddressDtlsBean: {
      houseName: ['12 Lake View'], streetName: ['Station Road'], landmarkName: ['Near the library'], areaName: ['Old Town'],
      countryCode: ['100000'], stateCode: ['11'], districtCode: ['300013'], cityCode: ['301999'], villageCode: ['30199901'],
      pincode: ['390046'],
    },
  },
  bpmBuildingBlockDtlsBean: [null, block('71', 'Mango', '2'), block('72', 'Neem', '1')],
  bpmBuildFloorDtlsTxnBean: [
    floor('81', 'Mango', 1, ['1', '80.5'], ['2', '120']), floor('82', 'Mango', 2, ['2', '200'], ['0', '0']),
    floor('83', 'Neem', 1, ['2', '210'], ['0', '0']),
  ],
};

/** By the number of the permission letter: one of a municipality, and one of a development authority. */
export const PERMISSIONS: Record<string, Fields> = {
  BPL1: ORCHARD,
  BPL2: {
    ...ORCHARD, ulbCode: '201', authorityCode: '1303801', administrativeZone: '13038011', administrativeWard: '130380111',
  },
};
