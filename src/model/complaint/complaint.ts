import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** Of a complaint that is new; any other type is a change of one that the server has. */
export const NEW_COMPLAINT = '1';

/**
 * A complaint as the server keeps it. One that came from the server keeps every field that it was given, and goes back
 * with them; what was never set is not sent.
 */
export class Complaint {
  complainNumber: string | null = null;
  type = NEW_COMPLAINT;
  /** The server's own key of the complaint. */
  hidden: unknown = null;
  requestIdentifire = REQUEST_IDENTIFIER;
  registrationNumber: string | null = null;
  complainantName?: string | null;
  /** The municipality that the complaint is for; the server's replies call it `ulbCode`. */
  cityId?: string | null;
  ulbCode?: string | number | null;
  ulbId?: string | null;
  zoneId?: string | number | null;
  wardId?: string | number | null;
  complainCategoryId?: string | number | null;
  complainSubCategoryId?: string | number | null;
  location?: string | null;
  landmark?: string | null;
  problemDescription?: string | null;
  mobileNo?: string;
  userId?: string;
  userName?: string;
  langId?: string;
  serviceName?: string;
  /** One id for all its photos. */
  attachmentId?: string | null;
  attachmentmap?: unknown;
  reopenRemarks?: string | null;
  reopenOtherRemarks?: string | null;
}

/** How a save ended. `result` is the whole reply when it succeeded. */
export interface ComplaintResponse {
  result: Record<string, unknown> | '-1';
  complainNumber?: string;
  errorMsg?: string;
}
