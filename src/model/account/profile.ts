/*
 * Describes both sides of saving a profile: the request and the answer to it. The request is flat,
 * so the present and the permanent address stand side by side, told apart only by the prefix of
 * their fields.
 */
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** A citizen's profile, and the request that saves it. Fields that nobody set are not sent. */
export class Profile {
  /**
   * Set here, so that every new profile carries it without help from the caller.
   */
  requestIdentifire = REQUEST_IDENTIFIER;
  serviceName?: string;
  mode?: string;
  userId?: string;
  userName?: string;
  langId?: string;
  ulbCode?: string;
  salutationCode?: string;
  fname?: string;
  mname?: string;
  lname?: string;
  /** yyyy-MM-dd */
  dob?: string;
  gender?: string;
  mobileNo?: string;
  emailId?: string;
  secretQueCode?: string;
  secretAnswer?: string;
  notification?: string;
  presentAddressType?: string;
  presentAddressId?: string;
  presentAddressLine1?: string;
  presentAddressLine2?: string;
  presentLandMark?: string;
  presentAreaName?: string;
  presentCountry?: string;
  presentState?: string;
  presentDistrict?: string;
  presentCity?: string;
  presentStateName?: string;
  presentCityName?: string;
  presentPincode?: string;
  permanentAddressType?: string;
  permanentAddressId?: string;
  permanentAddressLine1?: string;
  permanentAddressLine2?: string;
  permanentLandMark?: string;
  permanentAreaName?: string;
  permanentCountry?: string;
  permanentState?: string;
  permanentDistrict?: string;
  permanentCity?: string;
  permanentStateName?: string;
  permanentCityName?: string;
  permanentPincode?: string;
}

/**
 * Both codes may be a text or a number, so convert before a strict comparison: '1' === 1 is false.
 */
export class ProfileResponse {
  result?: string | number;
  successFlag?: string | number;
  errorMsg?: string;
}
