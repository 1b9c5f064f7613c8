import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** A request for the fire brigade; its details of a visit stay null unless a gathering is the reason. */
export class EmergencyModel {
  requestIdentifire = REQUEST_IDENTIFIER;
  ulbCode?: string;
  callerName?: string;
  emergencyAddress?: string;
  mobileNo?: string;
  emergencyCode?: string;
  dateOfVisit: string | null = null;
  visitEndDate: string | null = null;
  placeOfVisit: string | null = null;
  durationHours: string | null = null;
  durationDays: string | null = null;
  populationNo: string | null = null;
  remarks: string | null = null;
  userId?: string;
  createdBy?: string;
  createdPostCode?: string;
  serviceName?: string;
  langId?: string;
  renewSite = '0';
  result: string | null = null;
  errorMsg: string | null = null;
  emergencyAckNo: string | null = null;
}
