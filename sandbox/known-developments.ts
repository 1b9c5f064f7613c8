/*
 * Holds sample development applications under their outside numbers, together with the option
 * lists that go with them. ORCHARD is a complete building application; FIELD starts from it and
 * turns it into a division of land, and the third record changes FIELD once more. The lists are
 * built for each call in the language asked for, whereas the records are built once on loading and
 * share their nested parts.
 */
import { Fields } from './answers';
import { floorNumbers, landSubUses } from './known-permissions';

/**
 * Returns a function that builds the list for a language: 2, as number or text, takes the second
 * name, anything else the first. The code is the place in the list counted from 1, so
 * landUses('2') starts with code 1 and रिहायशी. Putting a name in the middle shifts the codes
 * after it, and the records below refer to them.
 */
const named = (names: [string, string][]) => (langId: unknown): Fields[] =>
  names.map((both, i) => ({ columnId: String(i + 1), columnName: both[String(langId) === '2' ? 1 : 0] }));
const landUses = named([['Homes', 'रिहायशी'], ['Trade', 'व्यापार'], ['Industry', 'उद्योग']]);
const landZones = named([['Old town', 'पुराना शहर'], ['New town', 'नया शहर']]);

/** The options that come with every application. */
export const developmentLists = (langId: unknown): Fields => ({
  landUseList: landUses(langId), landSubUseList: landSubUses(langId), landZoneList: landZones(langId),
  baseLandUseZoneList: landZones(langId),
});

/**
 * Each field is a list with a single value, unlike the plain texts in the rest of the record. Only
 * the house name differs between the owner and the occupier.
 */
const address = (houseName: string): Fields => ({
  houseName: [houseName], streetName: ['Station Road'], landmarkName: ['Near the library'], areaName: ['Old Town'],
  countryCode: ['100000'], stateCode: ['11'], districtCode: ['300013'], cityCode: ['301046'], villageCode: ['30104601'],
  villageNameTxt: ['Amba'], pincode: ['390046'],
});
/**
 * Read once on loading, so the code and the name of the floor in ORCHARD come from the same entry.
 * The list must not be empty, or reading the code throws.
 */
const ground = floorNumbers('1')[0];

/**
 * Numbers come partly as numbers and partly as text, and blanks as empty text or null, so readers
 * have to cope with each form; the list of roads even begins with null. The sums agree: 410.25 for
 * homes plus 0 for the rest is the built-up area, and 4100 plus 0 is the fee. Whoever changes one
 * part has to change its total.
 */
const ORCHARD: Fields = {
  applicationFor: 'ULB', ulbCode: 46, authorityCode: -1, typeOfApplication: '1303101', typeOfCase: '1300001',
  specialControl: '1303201', typeOfArea: 1300012, scrutinyPassedDate: '2026-11-20',
  architectLicense: 'BL1', architectName: 'Ravi Mohan Kumar', designerLicense: 'BL2', designerName: 'Meera Shah',
  supervisorLicNo: '', supervisorLicName: '', clerkLicense: 'BL3', clerkName: 'Imran Ali', developerLicense: 'BL4',
  developerName: 'Asha Mohan Verma', fireConsultantLicense: 'BL5', fireConsultantName: 'Kiran Rao',
  ownershipType: '1303301',
  bpmOwnerDtlsBean: {
    ownerName: 'Asha Verma', ownerMobile: '9000000001', ownerEmail: 'citizen1@example.com', ownerPhone: '0265 240001',
    bpmAddressDtlsBean: address('12 Lake View'),
  },
  bpmOccupierDtlsBean: {
    applicantType: '1303402', occupierName: 'Ravi Verma', occupierMobile: '9000000002',
    occupierEmail: 'citizen2@example.com', occupierPhone: null, bpmAddressDtlsBean: address('4 Lake View'),
  },
  bpmAbutingRoadWidthTxnBean: [null, {
    cmbabuttingRoad: '1', abuttingRoadName: 'Station Road', roadWidth: '18 m', site: '2', siteName: 'North', subType: '3',
    subTypeName: 'Town road', rowNumber: 1,
  }],
  landOccupancyType: '1303501', presentUseOfLand: 'Open land', landUse: '1', landSubUse: '3', zone: '1',
  baseLandUseZone: '2', gisDistrict: '300013', gisTaluka: '301046', gisVillage: '30104602', continueWithMorvik: '1',
  tpScheme: 'Old Town TP scheme', tpSchemeNumber: '12', revenueSurveyNumber: '104/2', gamtalCitySurveyNumber: '88',
  OPNumber: '17', finalPlotNumber: '21', subPlotNumber: '', tenamentNumber: '', sectorPlotNumber: null, tikkaPartNumber: '',
  siteAddress: '21 Orchard Lane, Old Town', hasConstructionStarted: 2, plotAreaValidationCert: 850.5,
  applicantIntActual: '1303601', plotSubPlotAreaValidation: '850.5', applicantInterest: '1303601', plotAreaRevenueRec: '850',
  applicantIntRevenue: '1303601', areaOfPlot: '850', siteWithinAirportOperator: '2', airportAuthPermission: '2',
  aerodromeType: 'Civil', aeroDistance: '14 km', aeroDistanceFunnel: '9 km',
  buildingHeight: '9.5', noOfBlocks: 1, totalResidentialUnits: 4, totalNonResidentialUnits: 0, totalBuildUpArea: '410.25',
  bpmBuildingBlockDtlsBean: [{ buildingBlockName: 'Mango', buildingBlockHeight: '9.5', noOfFloors: '2' }],
  bpmBuildFloorDtlsTxnBean: [{
    blockName: 'Mango', floorUsage: 'Homes', cmbfloorNumber: ground['columnId'], floorNumberName: ground['columnName'],
    noOfResidentUnit: 4, areaOfResidentUnit: '410.25', noOfNonresidentUnit: 0, areaOfNonresidentUnit: '0',
    buildUpArea: '410.25', rowNumber: 1,
  }],
  parkingArea: '120', totalFsiArea: '410.25', chargeableFSIArea: '0', regularFSIArea: '410.25', totalFeeRes: 4100,
  totalFeeNonRes: 0, totalFeeScrutiny: 4100,
};

/**
 * The spread comes first so that the fields after it win; what isn't named stays as in ORCHARD. It
 * copies one level only: the owner, the occupier and the roads are the same objects in all
 * records, and a change to them would show everywhere. The two new plots add up to the old one,
 * 100.5 + 200.25 = 300.75, and with nothing deducted the net area equals the gross.
 */
const FIELD: Fields = {
  ...ORCHARD, typeOfApplication: '1303103', typeOfArea: '1300010', tpScheme: '', tpSchemeNumber: '', OPNumber: '',
  finalPlotNumber: '', bpmBuildingBlockDtlsBean: [], bpmBuildFloorDtlsTxnBean: [], totalFeeScrutiny: 1500,
  bpmBuildExistSubdivisionTxnBean: [{
    existingPlotNo: '104', existingGrossPlotArea: '300.75', existingDeductionArea: '', existingDeductionFor: '',
    existingNetPlotArea: '300.75',
  }],
  bpmBuildSubdivisionTxnBean: [['104/A', '100.5'], ['104/B', '200.25']].map(([mainPlotNumber, area]) => ({
    mainPlotNumber, grossPlotArea: area, deductionFor: '', deductionArea: '', netPlotArea: area,
  })),
};

/** By the number in the state's own system: a building, and land outside and inside a town-planning scheme. */
export const DEVELOPMENTS: Record<string, Fields> = {
  ZELP1: ORCHARD,
  ZELP2: FIELD,
  ZELP3: {
    ...FIELD, typeOfArea: '1300012', typeOfCase: '1300002', tpScheme: 'New Town TP scheme', tpSchemeNumber: '4',
    OPNumber: '9', finalPlotNumber: '11',
  },
};
