import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { OneTimeCode } from '../login/one-time-code';

/** What the request for a new account says. */
export class Registration extends OneTimeCode {
  requestIdentifire = REQUEST_IDENTIFIER;
  serviceName?: string;
  otpTimesExceedFlag = false;
  otpWrongTimesExceedFlag = false;
  langId?: string;
  /** One of the two names the account. */
  mobileNo?: string | null;
  emailId?: string | null;
  /** Digests when sent. */
  password?: string | null;
  confirmPassword?: string | null;
  ulbCode?: string;
  mode?: string;
}
