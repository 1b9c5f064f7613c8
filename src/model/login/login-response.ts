/** The citizen who is logged in; kept in memory only. */
export class LoginResponse {
  successFlag?: string | number;
  userId?: string;
  userName?: string;
  fullName?: string;
  emailId?: string;
  mobileNo?: string;
  ulbCode?: string;
  /** The one that forms start with instead of the profile's, until the next login. */
  chosenUlbCode?: string;
  langId?: string;
  jwttoken?: string;
  /** The digest of the password, never its text. */
  password?: string;
  notification?: string;
  firstLogin?: string;
  systemGenPswFlag?: string;
  errorMsg?: string;
}
