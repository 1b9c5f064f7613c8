import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** A new account; one of mobile number and e-mail address is its user name. */
export class Registration {
  requestIdentifire = REQUEST_IDENTIFIER;
  otpTimesExceedFlag = false;
  otpWrongTimesExceedFlag = false;
  langId?: string;
  mobileNo?: string | null;
  emailId?: string | null;
  password?: string;
  confirmPassword?: string;
  otp1?: string;
  otp2?: string;
  otp3?: string;
  otp4?: string;
  otp5?: string;
  otp6?: string;
  otpCode?: string;
  ulbCode?: string;
  mode?: string;
  serviceName?: string;
}

export class RegistrationResponse {
  successFlag?: string | number;
  errorMsg?: string;
}
