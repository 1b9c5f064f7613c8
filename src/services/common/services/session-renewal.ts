import { NETWORK } from '../../../config/common/common.config';
import { LogUtil } from '../../../common/util/log-util';
import { Events } from '../../../common/util/events';
import { Login } from '../../../model/login/login';
import { LoginResponse } from '../../../model/login/login-response';
import { LoginService } from '../../login/login.service';

/** What the renewal needs of the common service. */
export interface RenewalHelp {
  getUserDetails(): LoginResponse;
  tellFailure(): Promise<void>;
  test(message: string): void;
}

/**
 * Logs the citizen in again without asking, with the digest that is held, while the open form can be filled on. When
 * that can't be done, the shell opens the login screen for the password; the citizen's record and the open form stay as
 * they are.
 */
export class SessionRenewal {
  constructor(
    private readonly common: RenewalHelp,
    private readonly loginService: LoginService,
    private readonly events: Events,
  ) {}

  renew(): void {
    this.common.test('renewSession');
    const { userName, ulbCode, password, langId } = this.common.getUserDetails();
    if (!NETWORK.isNetworkAvailable) {
      this.events.publish('renewSession');
      return;
    }
    const login = Object.assign(new Login(), { userName, ulbCode, password, LANGID: langId, langId: '1' });
    this.loginService.authenticateUser(login).subscribe((record) => this.end(record));
  }

  end(record: LoginResponse | undefined): void {
    LogUtil.log('Inside processResponse');
    if (String(record?.successFlag) === '1') {
      this.events.publish('startSession');
      return;
    }
    void this.common.tellFailure();
    this.events.publish('renewSession');
  }
}
