import { Injectable, inject } from '@angular/core';
import { Observable, filter, map } from 'rxjs';
import { LANG_ID } from '../../config/common/common.config';
import { Events } from '../../common/util/events';
import { Login } from '../../model/login/login';
import { LoginResponse } from '../../model/login/login-response';
import { Backend } from '../common/http/backend';

/**
 * Owns "who is logged in": an accepted login begins a session or renews it, `endSession` ends it, and nothing else
 * replaces the record.
 */
@Injectable({ providedIn: 'root' })
export class LoginService {
  private readonly backend = inject(Backend);
  private readonly events = inject(Events);
  private loginResponse: LoginResponse = new LoginResponse();
  langID = LANG_ID;

  /** The record itself, not a copy. */
  getUserDetails(): LoginResponse {
    return this.loginResponse;
  }

  setUserDetails(record: LoginResponse): void {
    this.loginResponse = record;
  }

  /** Nobody is logged in any more: neither name nor token goes with what is sent from now on. */
  endSession(langId = this.loginResponse.langId): void {
    this.loginResponse = Object.assign(new LoginResponse(), { langId });
    this.events.publish('stopSession');
  }

  /**
   * Delivers the record of an accepted login, a record with `errorMsg` for a refused one, or nothing when no reply
   * came. Only an accepted login replaces the current record: an open form goes on with the old one. When the session
   * in which it was sent has ended meanwhile, the reply changes nothing and nothing is delivered at all.
   */
  authenticateUser(login: Login): Observable<LoginResponse | undefined> {
    const session = this.loginResponse;
    login.serviceName = 'DO_LOGIN_FROM_MOBILE';
    this.langID = login.LANGID ?? LANG_ID;
    return this.backend.post('P', login, { operation: 'authenticateUser', withToken: false })
      .pipe(filter(() => session === this.loginResponse), map((reply) => reply && this.extractData(reply, login)));
  }

  private extractData(reply: Record<string, string>, login: Login): LoginResponse {
    const record = new LoginResponse();
    record.successFlag = reply['successFlag'];
    if (String(reply['successFlag']) !== '1') {
      record.errorMsg = reply['errorMsg'];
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
