import { isFilled } from '../../../common/util/values';
import { Reply } from '../http/backend';
import { isAccepted, refusalIn } from './reply';

/**
 * Most operations have done what was asked when `Result` is "1" and no `errorMsg` stands beside it. These write there
 * also when all went well ("Success"): what they bring says then that it is no refusal.
 */
const BROUGHT: [parts: string[], by: string[]][] = [
  [['ackReceiptNo'], [
    'saveNewShopsAndEstRegMobApp', 'saveDuplicateShopsAndEstRegMobApp', 'saveRenewShopsAndEstRegMobApp',
    'saveCancelShopsAndEstRegMobApp', 'saveNewModifyShopsAndEstRegMobApp', 'handleSaveEcRegistration',
    'handleSaveRcRegistration', 'handleSaveCategoryUpdt', 'handleSavePfsnlTaxExemption', 'handleSaveNameAddrUpdt',
  ]],
  [['applNo'], ['savePfsnlTaxNoCnclPortaReqTemp']],
  [['pfsnlTaxAckReceiptBean'], ['savePfsnlTaxEcRcUpdatedBankDtls']],
  [['fees'], ['getNewShopsAndEstRegFees', 'getRenewShopsAndEstRegFeesMobApp']],
  [['natOfBusMap'], ['getNatureOfBusinessMobApp']],
  [['branchCode', 'ifscCode'], ['handleGetBankDtlsFromMICR']],
  [['subCatList'], ['handleGetSubCatFromProfCatCode']],
  [['tax'], ['getEmpPfsnlTaxAmount']],
  [['applicantRegistrationBean', 'isAvail'], [
    'getApplicantRegDetailsForRC', 'getCheckTenementNoForRCReg', 'getEcCategoryDtls', 'getEcNameAddrDtls',
  ]],
  [['pfsnlTaxUpdateEcRcBankDtlsBean'], ['getPfsnlTaxEcRcBankDtls']],
  [['pfsnlTaxExemptionBean'], ['getEcExemptionDtls']],
  [['pfsnlTaxNumberCancellationBean'], ['getEcRcPfsnlTaxDtlsForPortal']],
];

/** These say nothing but what they have against a request. */
const ONLY_REFUSING = ['checkZELPNumberExists'];

/** The reply of an operation as all others write theirs, so that one rule judges them all. */
export function inCommonForm(reply: Reply, operation: string): Reply {
  if (ONLY_REFUSING.includes(operation)) {
    return { ...reply, Result: refusalIn(reply) ? '-1' : '1' };
  }
  const isRemark = isAccepted(reply)
    && BROUGHT.some(([parts, by]) => by.includes(operation) && parts.some((part) => isBrought(part, reply[part])));
  return isRemark ? { ...reply, errorMsg: '' } : reply;
}

/** A list may be empty, but a record in which nothing stands comes with a refusal. */
function isBrought(name: string, part: unknown): boolean {
  return isFilled(part) && (!name.endsWith('Bean') || Object.values(part as object).some(isFilled));
}
