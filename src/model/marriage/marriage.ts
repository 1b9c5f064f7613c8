import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** One witness of a marriage. */
export interface witness {
  witnessNameEng?: string;
  witnessAge?: string;
  witnessAddEng?: string;
}

/** The registration of a marriage, as the server keeps it. Fields that nobody set are not sent. */
export class MarriageDetails {
  // The many plain fields of both forms, by their names on the server.
  [field: string]: unknown;
  requestIdentifire = REQUEST_IDENTIFIER;
  /** "1" for a registration that was found and opened again. */
  Type = '0';
  witness: witness[] = [];
  brideGroomCountryCode = '91';
  brideCountryCode = '91';
  applicantCountryCode = '91';
  errorMsg?: string;
}

export interface MarriageResponse {
  result?: string | number;
  ackReceiptNo?: string;
  errorMsg?: string;
}

/** What a registration is looked for by; what nobody typed goes out as null. */
export class MarriageSearchreq {
  groomNameEng: string | null = null;
  brideNameEng: string | null = null;
  applicantMob: string | null = null;
  brideGarNameEng: string | null = null;
  groomGarNameEng: string | null = null;
  applicationNumber: string | null = null;
  marriageRegNo: string | null = null;
  frommarriageDate: string | null = null;
  tomarriageDate: string | null = null;
  result: string | null = null;
  createdBy: string | null = null;
  serviceName: string | null = null;
  userId: string | null = null;
  langId: string | null = null;
  userName: string | null = null;
  portalRequest = '1';
  portalReqFlag = '1';
  selLanguage = '0';
  requestIdentifire = REQUEST_IDENTIFIER;
  ulbCode: string | null = null;
}

/** A registration that was found. */
export interface MarriageSearch {
  applicationNumber?: string;
  marriageRegNo?: string;
  marriageDate?: string;
  marriageRegDate?: string;
  brideNameEng?: string;
  brideNameVnd?: string;
  groomNameEng?: string;
  groomGarNameEng?: string;
  marriagePlace?: string;
  rbdMarriageMstId?: string;
}

export interface MarriagesFound {
  result?: number;
  marrigedataList: MarriageSearch[];
  errorMsg?: string;
}
