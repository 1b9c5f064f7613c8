import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { OneTimeCode } from '../login/one-time-code';

/** What the three password requests say; each uses its own part. Passwords are digests. */
export class Forgetpassword extends OneTimeCode {
  requestIdentifire = REQUEST_IDENTIFIER;
  serviceName?: string;
  ulbCode?: string;
  userName?: string;
  userId?: string;
  oldPassword?: string;
  newPassword?: string;
  confirmPassword?: string;
}
