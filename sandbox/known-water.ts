/*
 * Makes the fixed water and drainage connections and the plumbers' licences, each set kept by
 * number. Two builders fill in a complete record around the shared HOUSE, and the tables pass only
 * what makes a case different, such as a pending code, a way of closing or arrears. A record
 * without such a case lacks the field altogether, so readers must expect undefined. The records
 * are built once, when the module loads, and their lists are made anew in each call, so no two
 * records share one.
 */
import { Fields } from './answers';

/**
 * Holds two addresses in flat fields: the plain names for one, the names with present for the
 * other. Both builders spread it, so a field added here turns up in connections and licences
 * alike.
 */
const HOUSE: Fields = {
  houseName: '12 Lake View', streetName: 'Station Road', landmarkName: 'Near the library', areaName: 'Old Town',
  countryCode: '100000', stateCode: '11', districtCode: '300013', cityCode: '301046', pincode: '390046',
  presentHouseName: '7 Market Road', presentStreetName: 'Market Road', presentLandmarkName: '',
  presentAreaName: 'Old Town', presentCountryCode: '100000', presentStateCode: '11', presentDistrictCode: '300013', presentCityCode: '301046',
  presentPincode: '390046',
};

/**
 * Address ids are the record's id with a 1 or a 2 behind it: 1501 gives 15011 and 15012.
 */
function connection(waterConNumber: string, id: number, more: Fields = {}): Fields {
  // The order of the spreads decides: more comes last and wins over HOUSE and the defaults. WC10
  // relies on this to put its own list of members in place of the empty WdWaterSocietyDtlsBean.
  return {
    waterConId: String(id), waterConNumber, ulbCode: '46', connectionType: '1', connectionUse: '1', applicationType: '1',
    serviceType: '2', tenementNumber: '4600101', propertyTax: '1840', zone: '46001', ward: '460011', ownerName: 'Asha Verma',
    mobileNumber: '9000000001', emailId: ' citizen1@example.com ', addressId: `${id}1`, presentAddressId: `${id}2`,
    ...HOUSE,
    typeOfProperty: '140210879', buildingGroup: '150310902', usageType: '150310913', connectionSize: '1500321',
    plumberLicId: '4601', plumberMobNo: '9000000012', closeType: '-1', WdOtherChargesDtlsBean: [], WdWaterSocietyDtlsBean: [],
    ...more,
  };
}

/**
 * What turns a water connection into a drainage one: spread into more, it overrides connectionType
 * '1' and the size. DC2 adds its pending code to a copy and leaves this object as it is.
 */
const drain = { connectionType: '2', connectionSize: '1500331' };

/**
 * Connections by consumer number. `pending` is the code of an application that keeps others from being made,
 * `closedFor` the way in which a connection was closed.
 */
export const CONNECTIONS: Record<string, Fields> = {
  WC1: connection('WC1', 1501),
  WC2: connection('WC2', 1502, { closedFor: '1500302' }),
  WC3: connection('WC3', 1503, { closedFor: '1500301' }),
  WC4: connection('WC4', 1504, { pending: '2' }),
  WC5: connection('WC5', 1505, { pending: '3' }),
  WC6: connection('WC6', 1506, { pending: '4' }),
  WC7: connection('WC7', 1507, { pending: '5' }),
  WC8: connection('WC8', 1508, { pending: 'R' }),
  WC9: connection('WC9', 1509, { hasArrears: true }),
  WC10: connection('WC10', 1510, {
    connectionUse: '2', tenementNumber: '', societyName: 'Lake View Society',
    WdWaterSocietyDtlsBean: [['4600101', 'Asha Verma', 'A1', '1840'], ['4600102', 'Ravi Joshi', 'A2', '0']]
      .map(([tenementNumberSoc, ownerNameSoc, blockNumberSoc, propertyTaxSoc]) => ({
        tenementNumberSoc, ownerNameSoc, blockNumberSoc, propertyTaxSoc, mobileNumberSoc: '9000000001',
        emailIdSoc: 'citizen1@example.com',
      })),
  }),
  DC1: connection('DC1', 1521, drain),
  DC2: connection('DC2', 1522, { ...drain, pending: '1' }),
};

/**
 * The town fields must stay below the spread of HOUSE, or its district, city and pincode would
 * win; the present address keeps those of HOUSE. totalExp is written by hand and matches the
 * experience rows, 2.5 + 3 = 5.5. Row ids are id and position, so 1551 gives 15510 and 15511 in
 * both lists: they are unique only within their own list.
 */
function licence(licenseNumber: string, id: number, more: Fields = {}): Fields {
  return {
    plumberLicId: String(id), licenseNumber, ulbCode: '46', licenseType: '1', dateOfBirth: '1988-04-12 00:00:00.0',
    firstName: 'Asha', middleName: 'Mohan', lastName: 'Verma', mobNo: '9000000001', emailId: ' citizen1@example.com ',
    zone: '46001', ward: '460011', addressId: `${id}1`, presentAddressId: `${id}2`, ...HOUSE, totalExp: '5.5',
    // The plumber lives in another town than the one that licenses.
    districtCode: '300014', cityCode: '301047', pincode: '390047',
    isRenewSearch: 'false', isCancelSearch: 'false', cancelRemark: '',
    renewDate: '2027-01-01 00:00:00.0', renewExpiryDate: '2029-12-31 00:00:00.0',
    wdPlumberEducationDtlsBean: [
      ['1500311', 'Town School', '2005', ''], ['1500312', 'Industrial Training Institute', '2007', 'Plumbing'],
    ].map(([applicantQualificationList, instituteName, yearOfPassing, branchName], i) =>
      ({ educationId: `${id}${i}`, applicantQualificationList, instituteName, yearOfPassing, branchName })),
    wdPlumberExperienceDtlsBean: [['Town Builders', '2.5'], ['Lake Works', '3']]
      .map(([organizationName, yearsOfExp], i) => ({ experienceId: `${id}${i}`, organizationName, yearsOfExp })),
    ...more,
  };
}

/** Plumbers' licences by number. */
export const PLUMBERS: Record<string, Fields> = {
  PL1: licence('PL1', 1551),
  PL2: licence('PL2', 1552, { pending: '1' }),
  PL3: licence('PL3', 1553, { pending: '2' }),
  PL4: licence('PL4', 1554, { pending: 'R' }),
  PL5: licence('PL5', 1555, { licenseType: '2' }),
};
