import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { OneTimeCode } from './one-time-code';

/** The requests about passwords: a one-time code, its check, and a change. Passwords go as digests. */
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
