import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** The request for dues and for the history; the history also shows its rows as such records. */
export class Payment {
  requestIdentifire = REQUEST_IDENTIFIER;
  userName?: string;
  ulbCode?: string;
  userId?: string;
  langId?: string;
  serviceName?: string;
  pageSize?: string;
  pageNumber?: string;
  fromMobileFlag?: string;
  applicationId?: string;
}

/** Something that the portal's page of a due needs to know. */
export interface UrlParameter {
  paraName: string;
  paraVal: unknown;
}

/** What the server says is due on one linked registration. */
export interface Due {
  ulbName?: string;
  applicationName?: string;
  regNo?: string;
  totalAmount?: string | number;
  /** Of all pages. */
  totalCount?: string | number;
  applicationId?: string | number;
  ulbId?: string | number;
  urlParameters?: UrlParameter[];
  /** 0: can't be paid now. */
  active?: string | number;
}

/** A search for what is due on a number. Fields that were never set are not sent. */
export class QuickPayment {
  requestIdentifire = REQUEST_IDENTIFIER;
  receivedFrom = '3';
  ulbCode?: string;
  langId?: string;
  userId?: string;
  applicationId?: string;
  serviceName?: string;
  ackReceiptNo?: string;
  rbdRegNo?: string;
  pfsnlTaxNo?: string;
  applicationNumber?: string;
  tenementNumber?: string;
  zone?: string;
  ward?: string;
  oldTenamentNumber?: string;
}

/** What was found, in the order in which it goes on to the portal's page; `result` is 1 or -1. */
export type QuickPaymentResponse = Record<string, unknown>;

/** A registration that the citizen ties to the profile. */
export class LinkDelinkapplication {
  ulbCode = '';
  applicationId = '';
  regNo = '';
}

/** What is due on a professional-tax enrolment. */
export class ECPaymentBean {
  applFirstName?: string;
  estblismntName?: string;
  tenementNumber?: string;
  mobileNo?: string;
  mailId?: string;
  totalTaxAmount?: string;
  totalPreviousInterest?: string;
  totalInterest?: string;
  penalty?: string;
  noticeFee?: string;
  previousCreditAmount?: string;
  totalPayableAmount?: string;
  payingAmount?: string;
  outstandingAmount?: string = '0';
  creditAmount?: string = '0';
  APPLICANTREGISTRATION_LINK_MAIL_MOBILE?: string = '0';
  /** One entry a year. */
  ecBalancePayableBeans?: Record<string, unknown>[];
}
