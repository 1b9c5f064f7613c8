import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { OneTimeCode } from './one-time-code';

/** A new account; one of mobile number and e-mail address is its user name. */
export class Registration extends OneTimeCode {
  requestIdentifire = REQUEST_IDENTIFIER;
  otpTimesExceedFlag = false;
  otpWrongTimesExceedFlag = false;
  langId?: string;
  mobileNo?: string | null;
  emailId?: string | null;
  password?: string;
  confirmPassword?: string;
  ulbCode?: string;
  mode?: string;
  serviceName?: string;
}

export class RegistrationResponse {
  successFlag?: string | number;
  errorMsg?: string;
}
