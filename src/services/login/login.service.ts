import { Injectable, inject } from '@angular/core';
import { Observable, filter, firstValueFrom, map } from 'rxjs';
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
  /** The renewal that is under way: it serves everybody who needs one. */
  private renewal?: Promise<boolean | undefined>;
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
    this.renewal = undefined;
    this.events.publish('stopSession');
  }

  /** A login by a one-time code may leave no digest: the next one needs the citizen. */
  get canRenew(): boolean {
    return !!this.loginResponse.password;
  }

  /**
   * Logs the citizen in again without asking, with the digest that is held. False when that can't be done: the shell
   * asks for the password then. Nothing when the session has ended meanwhile.
   */
  renew(): Promise<boolean | undefined> {
    const renewal = this.renewal ?? this.logInAgain().finally(() => {
      if (this.renewal === renewal) {
        this.renewal = undefined;
      }
    });
    this.renewal = renewal;
    return renewal;
  }

  /** Fetches the record anew, by another login. The session goes on without it: nobody is asked for the password. */
  refresh(): Promise<boolean | undefined> {
    return this.logInAgain(false);
  }

  /** Tells the shell how a renewal has ended. */
  endRenewal(record?: LoginResponse, isNeeded = true): boolean {
    const isRenewed = String(record?.successFlag) === '1';
    if (isRenewed || isNeeded) {
      this.events.publish(isRenewed ? 'startSession' : 'renewSession');
    }
    return isRenewed;
  }

  /** For a request of this citizen, whose session the server has ended: whether it may be sent once more. */
  async isRenewed(citizen: LoginResponse): Promise<boolean> {
    const isSame = !!citizen.userId && citizen.userId === this.loginResponse.userId;
    return isSame && (citizen !== this.loginResponse || !!await this.renew());
  }

  private async logInAgain(isNeeded = true): Promise<boolean | undefined> {
    if (!this.canRenew) {
      return this.endRenewal(undefined, isNeeded);
    }
    const session = this.loginResponse;
    const { userName, ulbCode, password, langId } = session;
    const login = Object.assign(new Login(), { userName, ulbCode, password, LANGID: langId, langId: '1' });
    const record = await firstValueFrom(this.authenticateUser(login), { defaultValue: undefined });
    return record === this.loginResponse || session === this.loginResponse ? this.endRenewal(record, isNeeded)
      : undefined;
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
    const { userId, chosenUlbCode } = this.loginResponse;
    if (chosenUlbCode && userId === record.userId) {
      record.ulbCode = record.chosenUlbCode = chosenUlbCode;
    }
    record.langId = login.LANGID;
    record.password = reply['password'] || (login.otpCode ? undefined : login.password);
    this.loginResponse = record;
    return record;
  }
}
