import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { LogUtil } from '../../common/util/log-util';
import { Forgetpassword } from '../../model/account/forget-password';
import { LoginResponse } from '../../model/login/login-response';
import { Backend, Reply } from '../common/http/backend';
import { TranslateService } from '../common/translate/translate.service';

/** Sends the account's password requests; the caller names the operation in the record. */
@Injectable({ providedIn: 'root' })
export class ForgetPasswordService {
  private readonly backend = inject(Backend);
  private readonly translations = inject(TranslateService);

  /** One record, or nothing when no usable reply came. The citizen who is logged in is not touched. */
  generatePassward(forgetpassword: Forgetpassword): Observable<LoginResponse | undefined> {
    LogUtil.log(`in newUser service ${forgetpassword.serviceName}`);
    // A code is asked for to get a new token: an old one would only be refused.
    const withToken = forgetpassword.serviceName === 'CHANGE_PASSWORD_FROM_MOBILE';
    return this.backend.post('P', forgetpassword, { operation: 'generatePassward', withToken })
      .pipe(map((reply) => reply && this.extractData(reply)));
  }

  private extractData(reply: Reply): LoginResponse {
    const record = new LoginResponse();
    if (String(reply['successFlag']) === '1') {
      record.successFlag = reply['successFlag'];
      record.userId = reply['userId'] || undefined;
      record.userName = reply['userName'] || undefined;
    } else {
      record.errorMsg = reply['errorMsg'] ?? this.translations.instant('ERROR_WHILE_PROCESS');
    }
    return record;
  }
}
