import { APPLICATIONID } from '../../common/common.config';

/** A text in English and in Vandarai. */
export type BothLanguages = [english: string, regional: string];

/** A service whose dues are paid on the portal, found by the number of an application, licence or property. */
export interface PayableService {
  applicationId: string;
  /** Text key of its name. */
  name?: string;
  /** Text key of the number's name. */
  numberLabel: string;
  /** How many characters the number has, at least and at most. */
  length: [least: number, most: number];
  /** Text key of the message for a missing number. */
  noNumber: string;
  /** The search operation, and the field that carries the number. */
  search: string;
  numberField: string;
  /** The portal's page. */
  actionFlag: string;
  /** Names under which a due's amount goes to that page. */
  amountKeys: string[];
  /** What a search answers: it travels on to the portal's page in this order. */
  resultFields: string[];
  /** What of it the citizen sees before paying. */
  shown: [...BothLanguages, field: string][];
}

const APPLICANT: BothLanguages = ['Applicant Name', 'आवेदक का नाम'];
const OWNER: BothLanguages = ["Owner's Name", 'मालिक का नाम'];
const ESTABLISHMENT: BothLanguages = ['Establishment Name', 'प्रतिष्ठान का नाम'];
const KIND: BothLanguages = ['Application Type', 'आवेदन का प्रकार'];
const PAYABLE: BothLanguages = ['Payable Amount', 'बाकी राशि'];
const PAYING: BothLanguages = ['Paying Amount', 'भुगतान की राशि'];

export const PAYABLE_SERVICES: PayableService[] = [
  {
    applicationId: APPLICATIONID.RBD_APP_ID,
    name: 'MARRIAGE_REGISTRATION_PAYMENT',
    numberLabel: 'APPLICATION_NUMBER',
    length: [18, 18],
    noNumber: 'VALID_APPLICATION_NUMBER',
    search: 'getRbdPaymentDtlsForQuickPay',
    numberField: 'rbdRegNo',
    actionFlag: 'loadRbdFeePayment',
    amountKeys: ['rbdPayableAmt'],
    resultFields: [
      'payAppType', 'totalAmount', 'ulbCodeForFee', 'rbdRegNo', 'rbdAplicantName', 'rbdAppMobNo', 'processName',
      'applicationID', 'modulePk', 'rbdPayableAmt',
    ],
    shown: [
      [...APPLICANT, 'rbdAplicantName'],
      ['Applicant Mobile Number', 'आवेदक का मोबाइल नंबर', 'rbdAppMobNo'],
      [...PAYABLE, 'rbdPayableAmt'],
    ],
  },
  {
    applicationId: APPLICATIONID.PROFESSIONAL_APP_ID,
    name: 'PROFESSIONAL_TAX_PAYMENT',
    numberLabel: 'NEWSHOPS_EST_PROTAX_NO',
    length: [10, 15],
    noNumber: 'VALID_PROF_TAX_NO',
    search: 'getEcPaymentDtlsForQuickPay',
    numberField: 'pfsnlTaxNo',
    actionFlag: 'saveEcPaymentDtls',
    amountKeys: ['payableAmount', 'payingAmount'],
    resultFields: [
      'totalAmount', 'pfsnlTaxNo', 'applicationStatus', 'applFirstName', 'estblismntName', 'payingAmount', 'ulbName',
      'creditAmount', 'payableAmount', 'applicationName',
    ],
    shown: [
      [...OWNER, 'applFirstName'], [...ESTABLISHMENT, 'estblismntName'], [...PAYABLE, 'payableAmount'],
      [...PAYING, 'payingAmount'],
    ],
  },
  {
    applicationId: APPLICATIONID.PTAX_APP_ID,
    name: 'PROPERTY_TAX_PAYMENT',
    numberLabel: 'TENEMENT_NUMBER',
    length: [5, 12],
    noNumber: 'VALID_TENEMENT_NO',
    search: 'getPtPaymentDtlsForQuickPay',
    numberField: 'tenementNumber',
    actionFlag: 'doHandlePtPayment',
    amountKeys: ['amountPayable'],
    resultFields: [
      'propertyAddress', 'applicationNumber', 'mobileNumber', 'amountPayable', 'ownerName', 'totalTax', 'totalAmount',
      'payingAmount', 'tenementNumber', 'ulbName', 'totalRebate', 'applicationName',
    ],
    shown: [
      [...OWNER, 'ownerName'],
      ['Property Address', 'संपत्ति का पता', 'propertyAddress'],
      ['Tax Amount', 'कर की राशि', 'totalTax'],
      ['Rebate Amount', 'छूट की राशि', 'totalRebate'],
      [...PAYABLE, 'amountPayable'],
      [...PAYING, 'payingAmount'],
    ],
  },
  {
    applicationId: APPLICATIONID.SHOPS_EST_APP_ID,
    name: 'SHOPS_PAYMENT',
    numberLabel: 'APPLICATION_REGISTERATION_NUMBER',
    length: [15, 15],
    noNumber: 'INVALID_REGNO',
    search: 'getSNEPaymentDtlsForQuickPay',
    numberField: 'applicationNumber',
    actionFlag: 'saveShopsAndEstPaymentDtls',
    amountKeys: ['payAmount'],
    resultFields: [
      'applType', 'ackReceiptNo', 'applicationNumber', 'estName', 'applFullName', 'ulbCode', 'totalAmount', 'payAmount',
      'applTypeStr', 'ulbName', 'applicationName',
    ],
    shown: [
      [...APPLICANT, 'applFullName'], [...KIND, 'applTypeStr'], [...ESTABLISHMENT, 'estName'],
      ['Fees Amount', 'शुल्क की राशि', 'payAmount'],
    ],
  },
  {
    applicationId: APPLICATIONID.WATER_REG_APP_ID,
    name: 'WATER_DRAINAGE_PAYMENT',
    numberLabel: 'APPLICATION_NUMBER',
    length: [16, 16],
    noNumber: 'VALID_APPLICATION_NUMBER',
    search: 'getWdPaymentDtlsForQuickPay',
    numberField: 'applicationNumber',
    actionFlag: 'saveWaterConnectionPaymentPage',
    amountKeys: ['payAmount'],
    resultFields: [
      'ulbCode', 'licenseTypeName', 'payAmount', 'applicationNumber', 'applicantFullName', 'modulePk',
      'applicationName',
    ],
    shown: [
      [...APPLICANT, 'applicantFullName'], [...KIND, 'licenseTypeName'],
      ['Service Name', 'सेवा का नाम', 'applicationName'], [...PAYABLE, 'payAmount'],
    ],
  },
  {
    // Without a name: no list offers it, but dues of it can be paid.
    applicationId: APPLICATIONID.FIRE_NOC_APP_ID,
    numberLabel: 'NEWSHOPS_EST_ACK_REC_NO',
    length: [0, 0],
    noNumber: 'VALID_ACK_RECEIPT_NUM',
    search: 'getFirePaymentDtlsForQuickPay',
    numberField: 'ackReceiptNo',
    actionFlag: 'saveFireNocPaymentDtls',
    amountKeys: ['amount'],
    resultFields: [
      'amount', 'ackReceiptNo', 'applicationNumber', 'noOfBlocks', 'fmsApprFlag', 'applicantName', 'paymentType',
      'reqId', 'ulbCode', 'fireAckNo', 'ulbName', 'fireNocId', 'modulePk',
    ],
    shown: [
      ['Application Number', 'आवेदन नंबर', 'fireAckNo'], [...APPLICANT, 'applicantName'],
      ['No Of Blocks', 'ब्लॉकों की संख्या', 'noOfBlocks'], ['Amount', 'राशि', 'amount'],
    ],
  },
];

export function payableService(applicationId: unknown): PayableService | undefined {
  return PAYABLE_SERVICES.find((service) => service.applicationId === String(applicationId));
}
