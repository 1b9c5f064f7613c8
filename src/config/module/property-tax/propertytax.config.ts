/** The property types that the server knows; no rule tells them apart. */
export const PROPERTY_TYPES = {
  Residential: '140210879',
  NonResidential: '140210881',
} as const;

/** The documents that can be asked for, by the process under which the local database lists them. */
export const PROPERTY_DOCUMENTS = {
  proofOfIdentity: {
    AdharCard: '1400001',
    Drivinglicense: '1400002',
    PANcard: '1400003',
    IndianPassport: '1400004',
    VoterIdcard: '1400005',
    Defenceidanygovtid: '1400006',
    Pensioncardwithphoto: '1400007',
    Rationcardwithphoto: '1400008',
  },
  dateOfBirth: {
    BirthCertificate: '1400009',
    Electorsphotoidentitycard: '1400010',
    CentralGovernmentHealthschemephotocard: '1400011',
    Pensionpaymentorder: '1400012',
    Marriagecertificateissuedbyregistrar: '1400013',
    Domicilecertificateissuedbygovernment: '1400014',
    Matriculationcertificate: '1400015',
    Aadharcard: '1400016',
    SchoolLeavingCertificate: '1400017',
    LICpolicy: '1400018',
    CollegeCertificate: '1400019',
    Passport: '1400020',
    DrivingLicense: '1400021',
  },
  ownerDetailsCorrectionForPropertySale: {
    CitySurveyOfficePropertyCard: '1400023',
    OriginalofIndexcertificate: '1400024',
    CopyofCurrentYearPropertyTaxpaymentreceipt: '1400025',
    NOCfromotherLegalheir: '1400026',
    OriginalofResolution: '1400027',
    Originalcopy712: '1400028',
    ShareCertificate: '1400029',
    SanadCertificate: '1400030',
    VIDCAllotmentletterandTransferletterforIndustrialonly: '1400031',
  },
  ownerDetailsCorrectionForInheritance: {
    RegistrarDeed: '1400032',
    Index2TrueCopy: '1400033',
    CitySurveyOfficePropertyCardofowner: '1400034',
    Inheritancecertificateon20rupeesstamppapermentioningtheTenementNumber: '1400035',
    NOCfromotherLegalheirincaseconnectionistobechangedinthenameofoneoftheLegalheirs: '1400036',
    OfficialWillforancestorregisteredatcourt: '1400037',
    DeathcertificateoftheOriginalOwner: '1400038',
    CopyofCurrentYearPropertyTaxpaymentreceiptofowner: '1400039',
  },
  occupierDetailsCorrection: {
    RentAgreement: '1400040',
    OwnerNOC: '1400041',
    KabzaPauti: '1400042',
  },
  newPropertyAssessment: {
    CopyofMunicipalitypermissionletter: '1400043',
    CopyofCollectorPermission: '1400044',
    LayoutPlan: '1400045',
    copyofreceiptofbillpaymentofspecialwatertax: '1400046',
    copyofpropertytaxreceiptofpastduespaidismandatory: '1400047',
    SaleDeedIndexcopyAllotmentLetterTransferLetterStampPaper: '1400048',
    CopyofCompletionCertificateBU: '1400050',
    ElectricityBillCopy: '1400051',
  },
  splitJoinOfProperty: {
    SaleDeed: '1400052',
    IndexCopy: '1400053',
    Propertycard: '1400054',
    BuildingPermissionLetter: '1400055',
    Othersupportingdocuments: '1400056',
  },
  complaints: { ForWrongAssessmentSupportingDocuments: '1400057' },
  complaintsForWrongWaterTax: { SupportingDocumentsWater: '1400058' },
  complaintsForWrongDrainageTax: { SupportingDocumentsDrainage: '1400059' },
  complaintsForShiftOfProperty: { SupportingDocumentsProperty: '1400060' },
  complaintsForAssessmentDenied: { SupportingDocumentsDenied: '1400061' },
  complaintsForVacantProperty: { SupportingDocumentsVacantProperty: '1400062' },
} as const;

/** The name of a list of documents, and of the field that takes the id under which they went up. */
export type DocumentProcess = keyof typeof PROPERTY_DOCUMENTS;

/**
 * What a citizen can ask to have changed or recorded. The keys differ from those of
 * PROPERTY_DOCUMENTS, as with `newAssessment` here and `newPropertyAssessment` there, so the list
 * of documents for a category can't be found by its key and needs a mapping of its own. `as const`
 * gives each id its literal type, but only for the compiler: the object is not frozen at run time.
 */
export const REQUEST_CATEGORIES = {
  ownerNameChange: '140211051',
  occupierNameChange: '140211052',
  newAssessment: '140211053',
  splitJoinProperty: '140211054',
} as const;

/**
 * What a citizen can complain about. These ids end at 140211050 and those of REQUEST_CATEGORIES
 * begin at 140211051, so no id stands in both lists and an id alone tells a complaint from a
 * request. A new entry has to keep them apart. Here too the keys are not those of the document
 * lists: `vacant` stands beside `complaintsForVacantProperty`, and `educationalCess` has no list
 * that bears its name.
 */
export const COMPLAINT_CATEGORIES = {
  useChange: '140211043',
  assessmentDenied: '140211044',
  vacant: '140211045',
  wrongAssessment: '140211046',
  wrongWaterTax: '140211047',
  wrongDrainageTax: '140211048',
  educationalCess: '140211049',
  wrongZoneWard: '140211050',
} as const;

/** Parents of the department's lists in the local database, which all have the same code. */
export const PROPERTY_LISTS = {
  code: 'PT_CMP_DATA',
  propertyTypes: '140210870',
  requestCategories: '140210871',
  complaintCategories: '140210872',
} as const;

/**
 * The two directions of a `splitJoinProperty` request. The id follows directly on that category's
 * 140211054, yet it is no category itself: a check against REQUEST_CATEGORIES does not find it.
 */
export const SPLIT = '140211055';
/**
 * The counterpart of SPLIT; both directions share the one document list `splitJoinOfProperty`.
 */
export const JOIN = '140211056';
/**
 * An id that stands for a choice, not a calendar year: it can't be compared with a date or counted
 * up when a new year begins.
 */
export const CURRENT_YEAR = '140235430';
/**
 * The wider choice beside CURRENT_YEAR. It is a single id as well, not a list of years to loop
 * over.
 */
export const ALL_YEARS = '140235431';

/** What the server's workflow calls these applications. */
export const PROPERTY_WORKFLOW = {
  elementCodeofReqRegistration: '1400016',
  elementCodeofComplaint: '1400012',
  eventFkofReqRegistration: '140000006',
  eventFkofBlurReqRegistration: '140000011',
} as const;
