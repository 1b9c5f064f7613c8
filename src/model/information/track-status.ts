import { UploadedDocument } from '../attachment/uploaded-document';

/** One request of the citizen, as lists show it: the order of the fields is that of the labels. */
export interface TrackStatus {
  requestIdentifire: string;
  registrationNumber?: string;
  status?: string;
  registrationOn?: string;
  category?: string;
  /** The server's key of the request, sent back unchanged. */
  hidden?: unknown;
  complainSubCategory?: string;
}

export interface Worklist {
  trackStatusList: TrackStatus[];
  /** "1", or empty for a refusal. */
  result: string;
  errorMsg?: string;
}

export interface WorklistRequest {
  requestIdentifire?: string;
  serviceName?: string;
  userName?: string;
  userId?: string;
  langId?: string;
  ulbCode?: string;
  ulbId?: string;
  registrationNumber?: string;
  hidden?: unknown;
}

export interface RequestAction {
  actionName: string;
  actionServiceName: string;
}

/** By whom, when, what, and under which heading. */
export type HistoryRow = [string, string, string, string];

/** What the server says of one request. Opened by a dynamic form, it holds the server's own names instead. */
export interface TrackSearchDetail {
  number?: string;
  category?: string;
  status?: string;
  subcategory?: string;
  landmark?: string;
  ward?: string;
  complainantName?: string;
  complainantContact?: string;
  expdate?: string;
  descproblem?: string;
  /** What the server tells under names that we don't know. */
  others?: [name: string, value: unknown][];
  hidden?: unknown;
  actionList?: RequestAction[];
  isHistoryAvl?: string | number;
  commonHistoryList?: HistoryRow[];
}

export interface Receipt {
  result: string;
  errorMsg?: string;
  trackSearchDetail: TrackSearchDetail;
  complainAttachmentByCitizenList?: UploadedDocument[];
  complainAttachmentByOfficerList?: UploadedDocument[];
}
