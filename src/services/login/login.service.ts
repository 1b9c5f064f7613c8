import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { LANG_ID } from '../../config/common/common.config';
import { Login } from '../../model/login/login';
import { LoginResponse } from '../../model/login/login-response';
import { Backend } from '../common/http/backend';

/** Holds the one citizen who is logged in, and sends the login request. */
@Injectable({ providedIn: 'root' })
export class LoginService {
  private readonly backend = inject(Backend);
  private loginResponse: LoginResponse = new LoginResponse();
  langID = LANG_ID;

  /** The record itself, not a copy. */
  getUserDetails(): LoginResponse {
    return this.loginResponse;
  }

  setUserDetails(record: LoginResponse): void {
    this.loginResponse = record;
  }

  /**
   * Delivers the record of an accepted login, a record with `errorMsg` for a refused one, or nothing when no reply
   * came. Only an accepted login replaces the current record: an open form goes on with the old one.
   */
  authenticateUser(login: Login): Observable<LoginResponse | undefined> {
    login.serviceName = 'DO_LOGIN_FROM_MOBILE';
    this.langID = login.LANGID ?? LANG_ID;
    return this.backend.post('P', login, { operation: 'authenticateUser', withToken: false })
      .pipe(map((reply) => reply && this.extractData(reply, login)));
  }

  private extractData(reply: Record<string, string>, login: Login): LoginResponse {
    const record = new LoginResponse();
    record.successFlag = reply['successFlag'];
    if (String(reply['successFlag']) !== '1') {
      record.errorMsg = reply['errorMsg'] ?? 'RETRY';
      return record;
    }
    record.emailId = reply['emailId'];
    record.userId = reply['userId'];
    record.firstLogin = reply['firstLogin'];
    record.userName = reply['userName'];
    record.fullName = reply['fullName'];
    record.mobileNo = reply['mobileNo'];
    record.jwttoken = reply['jwttoken'];
    record.notification = reply['notification'];
    record.systemGenPswFlag = reply['systemGenPswFlag'];
    record.ulbCode = String(reply['ulbCode']) === '200' ? '' : reply['ulbCode'];
    record.langId = login.LANGID;
    record.password = reply['password'] || login.password;
    this.loginResponse = record;
    return record;
  }
}
