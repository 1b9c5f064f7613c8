import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** What the login request says. */
export class Login {
  serviceName?: string;
  requestIdentifire = REQUEST_IDENTIFIER;
  userName?: string;
  /** The digest of the password. */
  password?: string;
  langId?: string;
  /** The language that the citizen chose. */
  LANGID?: string;
  ulbCode?: string;
  otp1?: string;
  otp2?: string;
  otp3?: string;
  otp4?: string;
  otp5?: string;
  otp6?: string;
  otpCode?: string;
}
