import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** The requests about passwords: a one-time code, its check, and a change. Passwords go as digests. */
export class Forgetpassword {
  requestIdentifire = REQUEST_IDENTIFIER;
  serviceName?: string;
  ulbCode?: string;
  userName?: string;
  userId?: string;
  otp1?: string;
  otp2?: string;
  otp3?: string;
  otp4?: string;
  otp5?: string;
  otp6?: string;
  otpCode?: string;
  oldPassword?: string;
  newPassword?: string;
  confirmPassword?: string;
}
