/** The six boxes of a one-time password, and the code that they make. */
export class OneTimeCode {
  otp1?: string | null;
  otp2?: string | null;
  otp3?: string | null;
  otp4?: string | null;
  otp5?: string | null;
  otp6?: string | null;
  otpCode?: string | null;
}
