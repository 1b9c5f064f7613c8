import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { DropDown } from '../common/drop-down';

/** A member of the housing society that applies. Every row that goes out is a new one to the server. */
export class WdWaterSocietyDtlsBean {
  propertyTaxSoc = '0';
  operationFlag?: string;
  tenementNumberSoc?: string;
  mobileNumberSoc?: string;
  ownerNameSoc?: string;
  emailIdSoc?: string;
  blockNumberSoc?: string;
}

/** A water or drainage connection. Its names and start values are those that the server knows. */
export class WaterConnectionBean {
  // The many plain fields of the form, by their names on the server.
  [field: string]: unknown;
  waterConId = '0';
  processName = 'WDWaterConnectionRegistration';
  processNameForm = 'WaterConnectionRegistration';
  addressId = '0';
  presentAddressId = '0';
  requestIdentifire = REQUEST_IDENTIFIER;
  WdOtherChargesDtlsBean: object[] = [];
  WdWaterSocietyDtlsBean: WdWaterSocietyDtlsBean[] = [];
  /** "1" for water, "2" for drainage. */
  connectionType = '1';
  closeType = '-1';
  applicationNumber?: string;
  plumberLicList?: DropDown[];
  result?: string;
  errorMsg?: string;
}

/** A plumber's licence. */
export class PlumberLicenseBean {
  [field: string]: unknown;
  requestIdentifire = REQUEST_IDENTIFIER;
  addressId = '0';
  isRenewSearch = 'false';
  isCancelSearch = 'false';
  renewDate: string | null = null;
  renewExpiryDate: string | null = null;
  cancelRemark = '';
  presentAddressId = '0';
  processName = 'WDPlumberLicenseRegistration';
  processNameForm = 'PlumberLicenseRegistration';
  wdPlumberEducationDtlsBean: object[] = [];
  wdPlumberExperienceDtlsBean: object[] = [];
  applicationNumber?: string;
  result?: string;
  errorMsg?: string;
}

/** What a connection or licence is looked for by. */
export class searchConnection {
  requestIdentifire = REQUEST_IDENTIFIER;
  ulbCode?: string;
  /** Only plumbers have one. */
  licenseType?: string;
  waterConNumber?: string;
  userId?: string;
  langId?: string;
  licenseNumber?: string;
  serviceName?: string;
  connectionType?: string;
}

/** The server's word on whether a number may go on to an action. */
export interface Validation {
  /** A code of one sign: "T" lets it go on. */
  proceed?: string;
  result?: string;
  errorMsg?: string;
}
