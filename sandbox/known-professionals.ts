/*
 * Makes the fixed licences of building professionals and indexes them by registration number. Each
 * record starts from the same person, address and history, and differs by number, id, kind of
 * licence and the fields passed in more. The index is read from the finished record, so if two had
 * the same number the later one would replace the earlier.
 */
import { Fields } from './answers';

const HOUSE: Fields = {
  houseName: '12 Lake View', streetName: 'Station Road', landmarkName: 'Near the library', areaName: 'Old Town',
  pincode: '390046', countryCode: '100000', stateCode: '11', districtCode: '300013', cityCode: '301046',
};

/** Both addresses of a licence, line by line: the permanent one first. */
function twice(address: Fields): Fields {
  // Turns each value into a pair of itself: pincode '390046' becomes ['390046', '390046']. The
  // addressId pair keeps the same order, permanent first.
  return Object.fromEntries(Object.entries(address).map(([line, value]) => [line, [value, value]]));
}

/**
 * The kind must come as text, because its last three digits go into the qualification: '1300091'
 * gives '091' and so '1309101'. A licence that needs a number there, like BL6, sets it through
 * more, after the qualification has been worked out.
 */
function professional(
  licenseRegistrationNo: string, id: number, [licenseType, licenseTypeName]: [string, string], more: Fields = {},
): Fields {
  // Ids of nested rows grow from id: 1301 gives addresses 13011 and 13012, qualification 130101
  // and experience 130151. more is spread last and replaces whole fields without merging, which is
  // how BL4 ends up with no qualifications.
  return {
    licenseRegistrationId: String(id), licenseRegistrationNo, tempRegistrationNo: licenseRegistrationNo,
    applicationFor: 'ULB', ulbCode: '46', authorityCode: '-1', licenseType, licenseTypeName, isAdharCardAvailable: '0',
    firstName: 'Asha', middleName: 'Mohan', lastName: 'Verma', dateOfBirth: '12-Apr-1988', mobileCode: '91',
    mobileNumber: '9000000001', mailId: 'citizen1@example.com', phone: '', licenseIssueDate: 'Jan 10, 2024 12:00:00 AM',
    licenseExpiryDate: '2027-01-09', applicationStatusName: 'Approved', ...twice(HOUSE), addressId: [String(id) + '1', String(id) + '2'],
    totalExperience: '4', currentlyServing: '0', isNocReceived: '0', paMembership: '0', developerType: '0',
    isMigrated: 0,
    bpmLicenseQualificationDtlsBean: [{
      qualificationDtlsId: `${id}01`, qualification: `13${licenseType.slice(-3)}01`, instituteName: 'State Technical College',
      completionMonth: '6', completionYear: '23', qualificationType: 'G',
    }],
    bpmLicenseExperienceDtlsBean: [{
      experienceDtlsId: `${id}51`, organizationName: 'Town Builders', natureOfJob: 'Site engineer', monthsOfExperience: '0',
      yearsOfExperience: '4',
    }],
    ...more,
  };
}

/** One licence of each kind, a migrated one, and one of a development authority. */
export const PROFESSIONALS: Record<string, Fields> = Object.fromEntries([
  professional('BL1', 1301, ['1300091', 'Engineer']),
  professional('BL2', 1302, ['1300094', 'Structural Engineer grade - 3']),
  professional('BL3', 1303, ['1300096', 'Clerk of work grade - 2']),
  professional('BL4', 1304, ['1300102', 'Developer'], {
    developerType: '1', firmName: 'Verma Homes', natureOfFirm: '1300126', firmPanCardNo: 'ABCDE1234F',
    typeOfEngineerInFirm: '1300130', firmExperience: '6', bpmLicenseQualificationDtlsBean: [],
  }),
  professional('BL5', 1305, ['1300103', 'Fire Protection Consultant']),
  // The old files never counted the years, and have numbers where others have texts.
  professional('BL6', 1306, ['1300090', 'Architect'], {
    isMigrated: 1, licenseType: 1300090, isAdharCardAvailable: '1', adharCardNo: '234567890123', totalExperience: '0',
  }),
  professional('BL7', 1307, ['1300093', 'Structural Engineer grade - 2'], {
    applicationFor: 'AUTHORITY', ulbCode: '93', authorityCode: '1303801',
  }),
].map((one) => [one['licenseRegistrationNo'], one]));
