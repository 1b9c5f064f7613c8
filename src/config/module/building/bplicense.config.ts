/**
 * Ids of the building-permission department. Each means something only within its own list: the same number can be a
 * document, a kind of case and the parent of a look-up.
 */

// Documents of a professional's licence ("BPMLicenseRegistration").
export const PHOTO = '1300023';
export const PHOTO_ID_PROOF = '1300024';
export const LOCAL_ADDRESS_PROOF = '1300025';
export const GRADUATION_CERTIFICATE = '1300026';
export const PG_CERTIFICATE = '1300027';
export const EXPERIENCE_CERTIFICATE = '1300028';
export const NO_OBJECTION_CERTIFICATE_IF_APPLICABLE = '1300029';
export const PROOF_OF_MEMBERSHIP_OF_PROFESSIONAL_ASSOCIATION = '1300030';
export const FIRM_DOCUMENT = '1300031';
export const OLD_LICENSE = '1300032';

// Documents of a building use certificate ("BpmUseCertificate").
export const OWNERSHIP_PROOF = '1300004';
export const FORM_12 = '1300050';
export const FORM_2A = '1300051';
export const COMPLETION_PLAN_DWG = '1300052';
export const COMPLETION_PLAN_PDF = '1300054';
export const FIRE_NOC = '1300055';
export const LIFT_NOC = '1300060';
export const BPM_LETTER = '1300081';
export const REGISTRATION_CERTIFICATE = '1300083';
export const PROGRESS_ENTRY_FORM = '1300084';
export const OTHERS = '1300087';

// General documents of a development permission ("BPMBuildingDevelopmentPermission"), beside the proof of ownership.
export const STRUCTURE_ENGG_LICENSE = '1300001';
export const CLERK_OF_WORK_LICENSE = '1300002';
export const DEVELOPER_LICENSE = '1300003';
export const SOIL_REPORT = '1300008';
export const FORM_11 = '1300056';
export const FORM_2A_BP = '1300058';
export const PLOT_VALIDATION_CERTI = '1300078';
export const SELF_DECLARATION_CERTI = '1300079';
export const LAYOUT_PLAN = '1300080';
export const INDEMNIFYING_SELF_DECLARATION = '1300088';
export const AFFIDAVIT_BY_APPLICANT = '1300089';

// Outside a town planning scheme ("BPMOtherThanVIDC").
export const PLOT_DETAILS = '1300015';
export const DP_PART_PLAN = '1300016';

// Inside one ("BPMTpScheme").
export const ZONING_CERTIFICATE = '1300013';
export const TP_PART_PLAN = '1300068';
export const DP_PART_PLAN_TP = '1300069';

// No-objection certificates ("BPMNocCheckList").
export const NOC_FROM_RAILWAY = '1300034';
export const NOC_FROM_AIRPORT = '1300035';
export const NOC_FROM_POLICE = '1300037';
export const NOC_FROM_VIDC = '1300038';
export const NOC_FROM_IRRIGATION = '1300039';
export const NOC_FROM_ARCHEOLOGY = '1300040';
export const NOC_FROM_CRZ = '1300041';
export const NOC_FROM_OIL_WELL = '1300042';
export const NOC_FROM_FOREST = '1300043';
export const NOC_FROM_RL = '1300059';
export const NOC_FROM_FIRE = '1300061';
export const NOC_FROM_ENVIRONMENTAL = '1300062';
export const NOC_FROM_JAIL = '1300063';
export const NOC_FROM_ISRO = '1300064';
export const NOC_FROM_DEFENCE = '1300065';

// Opinions ("BPMOpinionRequired").
export const LAND_ACQUISITION_OPINION = '1300044';
export const HERITAGE_OPINION = '1300070';
export const ONGC_OPINION = '1300071';
export const HOUSING_OPINION = '1300072';

// Kinds of case and of area of a development application.
export const CASE_TYPE_NEW = '1300001';
export const AREA_TYPE_NON_TP = '1300010';
export const AREA_TYPE_DRAFT_TP = '1300011';
export const AREA_TYPE_FINAL_TP = '1300012';
