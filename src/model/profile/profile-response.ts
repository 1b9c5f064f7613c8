/** How saving the profile went. */
export class ProfileResponse {
  result?: string | number;
  successFlag?: string | number;
  errorMsg?: string;
}
