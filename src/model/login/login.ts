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
  otpCode?: string;
}
