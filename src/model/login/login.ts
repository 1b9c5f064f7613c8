import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { OneTimeCode } from '../account/one-time-code';

/** What the login request says. */
export class Login extends OneTimeCode {
  serviceName?: string;
  requestIdentifire = REQUEST_IDENTIFIER;
  userName?: string;
  /** The digest of the password. */
  password?: string;
  langId?: string;
  /** The language that the citizen chose. */
  LANGID?: string;
  ulbCode?: string;
}
