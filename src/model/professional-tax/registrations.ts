import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** A bank account; the five fields of the bank come from its MICR code. */
export interface BankRow {
  operationFlag?: string;
  mircCode?: string;
  ifscCode?: string;
  branchCodeName?: string;
  bankCodeName?: string;
  branchCode?: string;
  bankCode?: string;
  accountNo?: string;
}

/** Who pays professional tax, as it is enrolled. Fields that nobody set are not sent. */
export class EcRegistration {
  // The many plain fields of the form, by their names on the server.
  [field: string]: unknown;
  requestIdentifire = REQUEST_IDENTIFIER;
  ownerFaxNumber = '';
  ownerEmailId = '';
  areOtherTenemnetDtls = '0';
  pfsnlTaxECBankDtlsBean: BankRow[] = [];
  pfsnlTaxApplRegActTxnDtlsBean: object[] = [];
  pfsnlTaxECTenementDtlsBean: object[] = [];
}

/** An employer, with the employees that it pays in each salary range. */
export class RcRegistration {
  [field: string]: unknown;
  requestIdentifire = REQUEST_IDENTIFIER;
  ownerMiddleName = '';
  totalNoOfEmp = '0';
  totalTaxAmount = '0';
  pfsnlTaxEmployersBankDtlsBean: BankRow[] = [];
  pfsnlTaxRegActTxnDtlsBean: object[] = [];
  pfsnlTaxEmployersEmployeeDtlsBean: object[] = [];
}

/** How a registration ended. */
export interface RegistrationResult {
  result?: string | number;
  ackReceiptNo?: string;
  errorMsg?: string;
}
