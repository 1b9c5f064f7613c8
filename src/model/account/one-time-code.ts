/** The six boxes of a one-time code, and the code that they make. */
export class OneTimeCode {
  otp1?: string;
  otp2?: string;
  otp3?: string;
  otp4?: string;
  otp5?: string;
  otp6?: string;
  otpCode?: string;
}
