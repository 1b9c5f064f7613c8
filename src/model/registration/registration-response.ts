/** Why a registration was refused. */
export class RegistrationResponse {
  successFlag?: string | number;
  errorMsg?: string;
}
