/** A request about a property as the citizen filled it in: one value a field. */
export class RequestRegistration {
  applicationName = 'Request Registration';
  /** The mark of occupiers, and that of owners. */
  ocuprIdntfr = 1;
  ownrIdntfr = 0;
  /**
   * Admits further fields under any name, so the compiler doesn't catch a misspelt one.
   */
  [field: string]: unknown;
}

/** A complaint about the tax of a property. */
export class ComplaintRegistration {
  applicationName = 'Complaint Registration';
  propertyAddress = 0;
  postalAddress = 1;
  [field: string]: unknown;
}

/**
 * Spread into both lists below, so a name added or moved here changes requests and complaints
 * alike.
 */
const APPLICANT = ['applicantAadharNumber', 'verificationCode', 'applicantFirstName', 'applicantMiddleName',
  'applicantLastName', 'applicantMobileNo1', 'applicantEmailId1'];
const POSTAL_ADDRESS = ['postalApartmentorBuildingnumberorShopnumber', 'postalStreetname', 'postalLandmark', 'postalArea',
  'postalCountry', 'postalState', 'postalDistrict', 'postalCity', 'postalPinCode'];

/**
 * The order matters: it becomes the key order of the object built from it. The marks ocuprIdntfr
 * and ownrIdntfr have no entry.
 */
const REQUEST_LISTS = [
  'occupierDetailsMultipleAdd', 'ownerDetailsMultipleAdd', 'requestDate', 'applicationName', 'ulbCode', 'requestCategory',
  'requestCategoryName', 'remarks', 'tenementNumber', 'uLBName', 'zone', 'ward', 'oldTenementNumber', ...APPLICANT,
  ...POSTAL_ADDRESS, 'propertyType', 'isPropertyaddresssameasPostalAddress', 'apartmentOrBuildingnumberOrShopnumber',
  'streetName', 'landmark', 'area', 'country', 'state', 'district', 'city', 'propertyPinCode',
  'isOwnerDetailsSameasApplicantDetails', 'ownerName', 'countryCode', 'occupierName', 'occupierCountryCode',
  'occupierMobileNo', 'occupierEMail', 'occupierVerificationCode', 'occupierAdharNumber', 'ownerAdharNumber',
  'ownerVerificationNumber', 'splitOrJoinProperty', 'submitDocumentsatULBCCCQuorvel', 'mobileNo', 'eMailAddress',
  'ulbSelected', 'elementCode', 'eventFk', 'actionFlag', 'receivedFrom', 'refNo', 'refField', 'proofOfIdentity',
  'dateOfBirth', 'ownerDetailsCorrectionForPropertySale', 'ownerDetailsCorrectionForInheritance',
  'occupierDetailsCorrection', 'newPropertyAssessment', 'splitJoinOfProperty',
];
/**
 * Shared names stand in other places than above: applicationName is first here but fourth there,
 * so neither list can replace the other.
 */
const COMPLAINT_LISTS = [
  'applicationName', 'tenementNumber', 'ulbCode', 'uLBName', 'zone', 'ward', 'oldTenementNumber', 'complaintDate',
  'complaintCategory', 'requestCategoryName', 'remarks', ...APPLICANT, ...POSTAL_ADDRESS,
  'submitDocumentsatULBCCCQuorvel', 'receivedFrom', 'elementCode', 'eventFk', 'actionFlag', 'refNo', 'refField',
  'selectTheYearonWhichYouwanttoCorrect', 'proofOfIdentity', 'dateOfBirth', 'complaints', 'complaintsForWrongWaterTax',
  'complaintsForWrongDrainageTax', 'complaintsForShiftOfProperty', 'complaintsForAssessmentDenied',
  'complaintsForVacantProperty',
];

/** What the server takes: a list for every field, empty ones too, in its own order. */
class FieldLists {
  /**
   * The type promises a list under any name, yet one that the constructor wasn't given reads as
   * undefined.
   */
  [field: string]: unknown[];

  constructor(fields: string[]) {
    // Each field gets an array of its own, so filling one leaves the others empty: ['zone',
    // 'ward'] gives { zone: [], ward: [] }. String keys keep the order in which they are assigned.
    fields.forEach((field) => (this[field] = []));
  }
}

/**
 * Even applicationName starts as an empty list; the text set in RequestRegistration isn't carried
 * over by building this.
 */
export class RequestRegistrationforarray extends FieldLists {
  constructor() {
    super(REQUEST_LISTS);
  }
}

export class ComplaintRegistrationforarray extends FieldLists {
  constructor() {
    super(COMPLAINT_LISTS);
  }
}
