/** One application of the citizen, in any department. */
export interface CitizenRequestListBean {
  /** Of all that match the filter, in every row. */
  totalCount?: number | string;
  requestId?: string | number;
  applicationNumber?: string;
  applicantName?: string;
  applicationName?: string;
  applicationStatusName?: string;
  applicationStageName?: string;
  initDate?: string;
  ulbName?: string;
  ulbId?: string | number;
  initUserId?: string | number;
  /** "1" once it was rated. */
  feedbackFlag?: string | number;
  feedbackRating?: string | number;
}

/** One page of them, or why the server refused. */
export interface CitizenRequests {
  rows?: CitizenRequestListBean[];
  errorMsg?: string;
}
