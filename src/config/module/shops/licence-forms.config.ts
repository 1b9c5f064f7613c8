import { APPLICATION_TYPE, LICENCE_DOCUMENTS } from './licence.config';

const {
  Identity_Proof, Establishment_Photo, Copy_Of_License, Establishment_Address, Sale_Bill_Owner, Lease_Agreement,
  Sale_Bill_Rent, NOC_Premise_Owner, Old_Certificate, Partnership_Registration, NOC_From_Society,
  Authority_Registration, Applicant_Photo,
} = LICENCE_DOCUMENTS;

/** Fields that a cancellation only shows; all of them still go to the server. */
const LOCKED_IN_BOTH = [
  'ulbCode', 'existingRegNo', 'estName', 'estTeneNo', 'estHouseName', 'estStreetName', 'estLandmarkName', 'estAreaName',
  'estCountryCode', 'estStateCode', 'estDistCode', 'estCityCode', 'estPincode', 'saveSameAsPerAdd_boolean',
  'regHouseName', 'regStreetName', 'regLandmarkName', 'regAreaName', 'regCountryCode', 'regStateCode', 'regDistCode',
  'regCityCode', 'regPincode', 'commDate', 'regDate', 'lsGumLicBusNatDtlsBean', 'estCategory', 'estFallsUnder',
  'orgType', 'lsPartnershipDtlsBean', 'godownAvl', 'checkBox_boolean', 'aadharCardAvl', 'applName', 'applNameMid',
  'applNameLast', 'applDsgn', 'applHouseName', 'applStreetName', 'applLandmarkName', 'applAreaName', 'applCountryCode',
  'applStateCode', 'applDistCode', 'applCityCode', 'applPincode', 'applMobCountryCode', 'applMobileNo', 'applMailId',
  'lsGumLicConfDtlsBean', 'empMaleMan', 'empFemaleMan',
];
const LOCKED_LICENCE = [
  ...LOCKED_IN_BOTH, 'fees', 'lsGumLicGodownDtlsBean', 'aadharCardNo',
  'checkBoxAuth_boolean', 'authPrsnName', 'authPrsnFullAddr', 'authPrsnMobCountryCode', 'authPrsnMobile',
  'authPrsnEmail', 'authPerAadharNo', 'checkBoxMngrEmp_boolean', 'checkBoxMngrAuth_boolean', 'mngrName', 'mngrFullAddr',
  'mngrMobCountryCode', 'mngrMobile', 'mngrEmail', 'mngrAadharNo', 'empMaleSup', 'empFemaleSup', 'empMaleCon',
  'empFemaleCon', 'empMaleOth', 'empFemaleOth', 'empMaleApp', 'empFemaleApp', 'empMaleLab', 'empFemaleLab',
  'empMalePtw', 'empFemalePtw', 'estPropOnRent', 'premiseOwnerName', 'premiseAddr',
];
const LOCKED_INTIMATION = [...LOCKED_IN_BOTH, 'totalFmEmp', 'empIntTotal'];

/** Boxes and dates that say nothing about what a modification changes. */
export const UNLISTED_CHANGES = [
  'saveSameAsPerAdd_boolean', 'checkBox_boolean', 'checkBoxAuth_boolean', 'checkBoxMngrEmp_boolean',
  'checkBoxMngrAuth_boolean', 'checkBoxDoc_boolean', 'modEffectiveDate', 'testControl',
];

/** How an earlier payment of the licence ended: no part of a new application. */
export const PAYMENT_STATE = [
  'paymentreceiptNo', 'paymentId', 'cancelRegFlag', 'tokenId', 'paymentDate', 'isDigitallySigned', 'penaltyAvl',
  'penaltyAmount', 'updatedDate',
];

/** What a citizen says of one change of the licence, its documents and its declaration: the next one has its own. */
export const OF_ONE_CHANGE = [
  'modEffectiveDate', 'cancelEffectiveDate', 'forceCancelRemarks', 'changesMade', 'checkBoxDoc', 'checklistId',
  'renewDuration', 'renewalDate', 'renewValidFromDate', 'renewValidToDate',
];

/** The page by hand sends its rows a second time as it shows them: no form keeps these up to date. */
export const SHOWN_ROWS = ['busNatCode', 'partnerdetail', 'godowndetail', 'confpersondetail'];

/** What one form is when it was opened from one application. */
export interface FormUse {
  /** The form brings its own, if none is given. */
  type?: string;
  /** The operation that saves it, when it is not the form's own. */
  service?: string;
  /** The process that lists its documents; an empty one asks for none. */
  process?: string;
  mandatoryDocuments?: string[];
  hideDocuments?: string[];
  locked?: string[];
}

/** By the application and the one that has opened it: from the menu, that is the same. */
export const FORM_USES: Record<string, FormUse> = {
  '32 from 32': {
    type: APPLICATION_TYPE.new, process: 'NewShopsandEstablishmnetRegistration1',
    mandatoryDocuments: [Identity_Proof, Establishment_Photo, Establishment_Address, Sale_Bill_Owner, Applicant_Photo],
    hideDocuments: [Partnership_Registration, Old_Certificate, Authority_Registration],
  },
  '32 from 35': {
    type: APPLICATION_TYPE.modification, service: 'saveNewModifyShopsAndEstRegMobApp',
    process: 'ModifyShopsandEstablishmnetRegistration',
    mandatoryDocuments: [Establishment_Photo, Old_Certificate],
    hideDocuments: [Identity_Proof, Copy_Of_License, Establishment_Address],
    locked: ['ulbCode', 'commDate'],
  },
  '32 from 36': {
    type: APPLICATION_TYPE.cancellation, service: 'saveCancelShopsAndEstRegMobApp', process: '', locked: LOCKED_LICENCE,
  },
  '73 from 73': {
    service: 'saveNewShopsAndEstIntMobApp',
    mandatoryDocuments: [Identity_Proof, Establishment_Photo, Applicant_Photo],
    hideDocuments: [Copy_Of_License, Establishment_Address, Sale_Bill_Owner, Lease_Agreement, Sale_Bill_Rent,
      NOC_Premise_Owner, NOC_From_Society, Old_Certificate, Partnership_Registration, Authority_Registration],
  },
  '73 from 76': {
    type: APPLICATION_TYPE.cancelledIntimation, service: 'saveCancelShopsAndEstIntMobApp', process: '',
    locked: LOCKED_INTIMATION,
  },
};
