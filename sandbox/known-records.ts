import { DEVELOPMENTS } from './known-developments';
import { Fields } from './answers';
import { inDays, isoDay } from './hall-calendar';
import { PERMISSIONS } from './known-permissions';
import { PROFESSIONALS } from './known-professionals';
import { CONNECTIONS, PLUMBERS } from './known-water';

/** The citizen to whom the records below belong. */
const OWNER = '9000000001';

/** Records that every back end knows from its start: by department's register, then by number. */
export const KNOWN_RECORDS: Record<string, Record<string, Fields>> = {
  licence: {
    SE1: {
      licRegNo: 'SE1', licTxnPk: '110001', ulbCode: '46', estName: 'Verma Stores', estTeneNo: '4600101', pecNo: 'PEC1',
      estHouseName: 'Shop 4', estStreetName: 'Market Road', estLandmarkName: 'Near the library', estAreaName: 'Old Town',
      estCountryCode: '100000', estStateCode: '11', estDistCode: '300013', estCityCode: '301046', estPincode: '390046',
      estMailId: 'citizen1@example.com', regHouseName: 'Shop 4', regStreetName: 'Market Road', regAreaName: 'Old Town',
      regCountryCode: '100000', regStateCode: '11', regDistCode: '300013', regCityCode: '301046', regPincode: '390046',
      commDate: '2020-01-15', regDate: '2020-04-01', validFromDate: '2020-04-01', validToDate: '2026-12-31',
      estCategory: '1', fees: '500', estFallsUnder: '0', orgType: '1100116', godownAvl: '1', checkBox: '1', estPropOnRent: '0',
      applName: 'Asha', applNameMid: 'Mohan', applNameLast: 'Verma', applDsgn: '1100011', aadharCardAvl: '0',
      applHouseName: '12 Lake View', applStreetName: 'Station Road', applAreaName: 'Old Town', applCountryCode: '100000',
      applStateCode: '11', applDistCode: '300013', applCityCode: '301046', applPincode: '390046',
      applMobCountryCode: '91', applMobileNo: OWNER, applMailId: 'citizen1@example.com',
      authPrsnName: 'Ravi Joshi', authPrsnFullAddr: '7 Market Road', authPrsnMobCountryCode: '91',
      authPrsnMobile: '9000000003', authPrsnEmail: 'citizen3@example.com', mngrName: 'Ravi Joshi',
      mngrFullAddr: '7 Market Road', mngrMobCountryCode: '91', mngrMobile: '9000000003',
      premiseOwnerName: 'Asha Mohan Verma', premiseAddr: 'Shop 4, Market Road',
      empMaleMan: '1', empFemaleMan: '2', empMaleSup: '0', empFemaleSup: '0', empMaleCon: '0', empFemaleCon: '0',
      empMaleOth: '5', empFemaleOth: '4', empMaleApp: '0', empFemaleApp: '0', empMaleLab: '0', empFemaleLab: '0',
      empMalePtw: '0', empFemalePtw: '0',
      // The same by hand.
      constType: '1100006', estZone: '46001', estWard: '460011', applGender: '1100028', weeklyHoliday: '1100064',
      atMaleFm: '0', ygMaleFm: '0', atFemaleFm: '0', ygFemaleFm: '0', atMaleEmp: '6', ygMaleEmp: '0', atFemaleEmp: '6',
      ygFemaleEmp: '0', managerExist: '1', mngrMobileNo: '9000000003',
      mngrHouseName: '7 Market Road', mngrStateCode: '11', mngrDistCode: '300013', mngrCityCode: '301046',
      mngrPincode: '390046',
      lsGumLicBusNatDtlsBean: [{ busNatCode: '1100201', busNatDesc: 'Grocery' }],
      lsPartnershipDtlsBean: [{
        partnerName: 'Ravi Joshi', partnerAddr: '7 Market Road', partnerMobCountryCode: '91', partnerMobile: '9000000003',
        partnerEmail: 'citizen3@example.com', partnerGender: '1100027',
      }],
      lsGumLicGodownDtlsBean: [
        { godownName: 'Store room', godownNameVal: '1100132', godownAddress: '9 Market Road' },
      ],
      lsGumLicConfDtlsBean: [],
    },
    // Made by hand, and one of its natures of business is on offer no more.
    'KRK/NSE/2026/01': {
      licRegNo: 'KRK/NSE/2026/01', licTxnPk: '110003', ulbCode: '46', constType: '1100001', estName: 'Verma\'s Sweets',
      estPropOnRent: '0', estZone: '46001', estWard: '460011', estHouseName: 'Shop No. 4/A, Plot #12',
      estStreetName: 'Market Road', estAreaName: 'Old Town', estCountryCode: '100000', estStateCode: '11',
      estDistCode: '300013', estCityCode: '301046', estPincode: '390046', estMailId: 'citizen1@example.com',
      estCategory: '4', commDate: '2022-10-24', regDate: '2026-01-05', validFromDate: '2026-01-05',
      validToDate: '2026-12-31', fees: '1000', weeklyHoliday: '1100058', godownAvl: '1', checkBox: '1',
      applName: 'Asha Mohan Verma', applGender: '1100028', applDsgn: '1100011', applHouseName: '12 Lake View',
      applStreetName: 'Station Road', applAreaName: 'Old Town', applCountryCode: '100000', applStateCode: '11',
      applDistCode: '300013', applCityCode: '301046', applPincode: '390046', applMobCountryCode: '+91',
      applMobileNo: OWNER, applMailId: 'citizen1@example.com', managerExist: '0', checkBoxMngr: '0',
      atMaleFm: '1', ygMaleFm: '0', atFemaleFm: '1', ygFemaleFm: '0', atMaleEmp: '6', ygMaleEmp: '0', atFemaleEmp: '5',
      ygFemaleEmp: '0',
      lsGumLicBusNatDtlsBean: [
        { busNatCode: '1100204', busNatDesc: 'Restaurant' }, { busNatCode: '1100199', busNatDesc: 'Sweets and snacks' },
      ],
      lsPartnershipDtlsBean: [],
      lsGumLicGodownDtlsBean: [{ godownName: 'Kitchen', godownAddress: '9 Market Road' }],
      lsGumLicConfDtlsBean: [{ confName: 'Mohan Joshi' }],
    },
  },
  intimation: {
    SI1: {
      licRegNo: 'SI1', licTxnPk: '110002', ulbCode: '46', estName: 'Verma Tailoring', estTeneNo: '4600102',
      estHouseName: '12 Lake View', estStreetName: 'Station Road', estLandmarkName: 'Near the library',
      estAreaName: 'Old Town', estCountryCode: '100000', estStateCode: '11', estDistCode: '300013', estCityCode: '301046',
      estPincode: '390046', saveSameAsPerAdd: '1', regHouseName: '12 Lake View', regStreetName: 'Station Road',
      regLandmarkName: 'Near the library', regAreaName: 'Old Town', regCountryCode: '100000', regStateCode: '11',
      regDistCode: '300013', regCityCode: '301046', regPincode: '390046', commDate: '2024-02-01', regDate: '2024-02-10',
      estCategory: '2', estFallsUnder: '0', orgType: '1100115', godownAvl: '0', aadharCardAvl: '0', applName: 'Asha',
      applNameMid: 'Mohan', applNameLast: 'Verma', applDsgn: '1100011', applHouseName: '12 Lake View',
      applStreetName: 'Station Road', applAreaName: 'Old Town', applCountryCode: '100000', applStateCode: '11',
      applDistCode: '300013', applCityCode: '301046', applPincode: '390046', applMobCountryCode: '91',
      applMobileNo: OWNER, applMailId: 'citizen1@example.com', empMaleMan: '0', empFemaleMan: '2',
      lsGumLicBusNatDtlsBean: [{ busNatCode: '1100202', busNatDesc: 'Clothing' }],
      lsGumLicConfDtlsBean: [{ confName: 'Mohan Verma', relWithEmp: '1100141' }],
    },
  },
  marriage: {
    MRA462026000000001: {
      rbdMarriageMstId: '1201', marriageRegNo: 'MR46202600000001', applicationNumber: 'MRA462026000000001', ulbCode: '46',
      marriageDate: '2026-02-14', marriageRegDate: '2026-03-02', marriagePlace: '3',
      marriagePlaceAddressEng: 'Town Hall Station Road', marriagePlaceAddressVnd: 'टाउन हॉल, स्टेशन रोड',
      groomNameEng: 'Ravi Joshi', groomNameVnd: 'रवि जोशी', groomDob: '1995-05-20', brideGroomCountryCode: '91',
      brideGroomMobileNo: '9000000003', groomReligion: '1', groomMaritalStatus: '0', woIndia: '2',
      presentHouseNameEng: '7 Market Road', presentHouseNameVnd: '७ बाज़ार रोड', presentStreetNameEng: 'Market Road',
      presentStreetNameVnd: 'बाज़ार रोड', presentAreaNameEng: 'Old Town', presentAreaNameVnd: 'पुराना शहर',
      presentCountryName: '100000', presentStateName: '11', presentDistrictName: '300013', presentCityName: '301046',
      presentPinCode: '390046', groomGarNameEng: 'Dinesh Joshi', groomGarNameVnd: 'दिनेश जोशी', groomParentAge: '58',
      groomParentsAddressEng: '7 Market Road', groomParentsAddressVnd: '७ बाज़ार रोड',
      brideNameEng: 'Asha Verma', brideNameVnd: 'आशा वर्मा', brideDob: '1996-08-11', brideCountryCode: '91',
      brideMobile: OWNER, brideReligion: '1', brideMaritalStatus: '1', dateOfDeathHusband: '2021-06-30', woIndia2: '2',
      presentHouseNameEng2: '12 Lake View', presentHouseNameVnd2: '१२ लेक व्यू', presentStreetNameEng2: 'Station Road',
      presentStreetNameVnd2: 'स्टेशन रोड', presentAreaNameEng2: 'Old Town', presentAreaNameVnd2: 'पुराना शहर',
      presentCountryName2: '100000', presentStateName2: '11', presentDistrictName2: '300013', presentCityName2: '301046',
      presentPinCode2: '390046', brideGarNameEng: 'Mohan Verma', brideGarNameVnd: 'मोहन वर्मा', brideParentAge: '55',
      brideParentsAddressEng: '12 Lake View', brideParentsAddressVnd: '१२ लेक व्यू',
      priestName: 'Anand Rao', priestAge: '60', priestAdd: 'Temple Road',
      witness: [['Meera Rao', '41'], ['Kiran Shah', '39']].map(([witnessNameEng, witnessAge]) =>
        ({ witnessNameEng, witnessAge, witnessAddEng: 'Station Road' })),
      applicantRelation: '2', applicantNameEng: 'Asha Verma', applicantAddress: '12 Lake View', applicantCountryCode: '91',
      applicantMob: OWNER, applicantEmail: 'citizen1@example.com',
    },
  },
  fireCertificate: {
    FN1: {
      fireAckNo: 'FN1', ulbCode: '46', owner: OWNER, ownershipTitle: 'Verma Plaza', applicantName: 'Asha Verma',
      mobileNumber: OWNER, fireStationCode: '3400201', ownershipCode: '3400212', noOfBlocks: '1', plotArea: '400',
      buildingCode: '3400009', buildingHeight: '12', occupancyCode: '3400222', houseName: 'Plot 9',
      streetName: 'Market Road', areaName: 'Old Town', pincode: '390046', cmnApprFlag: '1',
      validTillDate: '2026-11-30', applicationDate: '2025-11-03', basementZone: 2, landmarkName: '',
      houseNameResDtls: '12 Lake View', streetNameResDtls: 'Station Road', landmarkNameResDtls: '', areaNameResDtls: 'Old Town',
      countryCodeResDtls: '100000', stateCodeResDtls: '11', districtCodeResDtls: '300013', cityCodeResDtls: '301046',
      pincodeResDtls: '390046', emailId: 'citizen1@example.com',
      fneFireBlockDtlsBean: [{ nameOfBlock: 'A', noOfStoreys: '4', hollowZone: '2' }],
    },
  },
  rent: {
    RA1: {
      rentLeaveLicenseNo: 'RA1', UlbCode: '46', agremntStartDate: '2025-04-01', agremntEndDate: '2028-03-31',
      tenementNo: '4600102', buildingAptNo: 'Shop 2', streetName: 'Market Road', landmarkName: 'Bus stand',
      areaName: 'Old Town', state: '11', district: '300013', city: '301046', pincode: '390046',
      firmName: 'Verma Stores', tenantName: 'Asha Verma', mobileNo: OWNER, emailid: 'citizen1@example.com',
      isTaxApplicable: 'YES', category: 'RENTESTATEUNIT', dueRent: 0, cgstTotal: 0, sgstTotal: 0, penaltyCalc: 0,
      totalAmountPayable: 0, amtTopay: 0,
      estRentEstateIdFk: '6101',
      estRentDemandDtlsBean: [
        ['August', 95], ['September', 70], ['October', 45], ['November', 20], ['December', 0],
      ].map(([monthName, penalty]) => ({
        finYear: '2026-2027', monthName, year: '2026', renAmt: '2000', cgst: '180', sgst: '180', penalty: String(penalty),
        totalAmtToPay: String(2360 + Number(penalty)), dueDate: '2026-12-31T00:00:00Z',
      })),
    },
    // Nothing is due on the second; the third has not begun.
    RA2: { rentLeaveLicenseNo: 'RA2', UlbCode: '46', agremntStartDate: '2025-04-01', category: 'RENTESTATEUNIT' },
    RA3: { rentLeaveLicenseNo: 'RA3', UlbCode: '46', category: 'RENTESTATEUNIT', estRentDemandDtlsBean: [] },
  },
  hoarding: {
    HC1: {
      contractNumber: 'HC1', UlbCode: '46', estRentUlbHoardingFk: '6201', firmName: 'Verma Stores', contractStartDate: '2026-01-01',
      contractEndDate: '2026-12-31', buildingAptNo: 'Shop 4', streetName: 'Market Road', landmarkName: 'Bus stand',
      areaName: 'Old Town', state: '11', district: '300013', city: '301046', pincode: '390046',
      autherisedName: 'Asha Verma', mobileNo: OWNER, emailId: 'citizen1@example.com', ulbDiscount: 100,
      estInstalmentDemandDtlsBean: ['1', '2', '3'].map((instalmntNumber) => ({
        instalmntNumber, instalmnttotalAmount: '5000', penalty: '0', cgst: '450', sgst: '450', gst: '900',
        dueDate: '2026-12-31T00:00:00Z',
      })),
    },
  },
  hall: {
    HB1: {
      regNo: 'HB1', ulbCode: '46', categoryCode: '1', hallCode: '11', purposeCode: '21', applicantName: 'Asha Verma',
      mobileNo: OWNER, email: 'citizen1@example.com',
      hbAddressDtlsBean: {
        houseName: '12 Lake View', streetName: 'Station Road', landmarkName: 'Near the library', areaName: 'Old Town',
        pincode: '390046',
      },
      hbBookingDtlsBeanList: [30, 31].map((days, i) => ({
        bookingId: String(301 + i), subsectionCode: '111', subsectionCodeName: 'Main floor', bookingDate: isoDay(inDays(days)),
        shiftCode: '41', shiftTime: '09:00 - 14:00', amount: 3000,
      })),
    },
  },
  professional: PROFESSIONALS,
  connection: CONNECTIONS,
  plumber: PLUMBERS,
  buildingPermission: PERMISSIONS,
  developmentPermission: DEVELOPMENTS,
};
