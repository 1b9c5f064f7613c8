/** A request for plans of a plot, by a professional or a citizen. */
export class BuildingPlan {
  // The plain fields of the form, by their names on the server.
  [field: string]: unknown;
  ulbCode?: string;
  serviceName?: string;
  /** The licence that a look-up asked for. */
  type?: string;
  userId?: string;
  langId?: string;
}

export interface BuildingPlanResponse {
  result?: string | number;
  errorMsg?: string;
  ackReceiptNo?: string;
  architectname?: string;
}
