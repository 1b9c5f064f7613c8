import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** One block of the building. */
export class FneFireBlockDtlsBean {
  nameOfBlock?: string;
  noOfStoreys?: string;
  /** "1" when the block has a hollow plane. */
  hollowZone = '2';
  operationFlag?: string;
}

/** An application for a fire safety certificate, and what the server says of it. Fields that nobody set stay out. */
export class FireEmergencyServicesBean {
  // The many plain fields of the form, by their names on the server.
  [field: string]: unknown;
  fneFireBlockDtlsBean: FneFireBlockDtlsBean[] = [];
  requestIdentifire = REQUEST_IDENTIFIER;
  cityCodeResNameDtls = '';
  result?: string | number;
  fireAckNo?: string;
  errorMsg?: string | null;
}

/** What a citizen looks for among the own certificates; the search sends it as it stands. */
export class RenewFireNOC {
  requestIdentifire = REQUEST_IDENTIFIER;
  fireAckNo: string | null = null;
  ownershipTitle: string | null = null;
  applicantName: string | null = null;
  mobileNumber: string | null = null;
  ulbCode?: string;
  plotArea?: string;
  renewSearch?: string;
  renewSite?: string;
  clerkSearch?: string;
  paymentSearch?: string;
  portalUser?: string;
  postCode?: string;
  langId?: string;
  serviceName?: string;
}

/** A certificate as the list of renewals shows it, in this order. */
export class RenewFireNOCRes {
  fireAckNo?: string;
  ownershipTitle?: string;
  applicantName?: string;
  mobileNumber?: string;
}

export interface RenewalList {
  result: '1' | '-1';
  RenewFireNOCList: RenewFireNOCRes[];
  errorMsg: string | null;
}
