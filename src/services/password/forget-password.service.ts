import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { LoginResponse } from '../../model/login/login-response';
import { Forgetpassword } from '../../model/password/forgetpassword';
import { Backend, Reply } from '../common/http/backend';
import { TranslateService } from '../common/translate/translate.service';

/** Sends the password requests: a code for a forgotten password, its check, and the change of a password. */
@Injectable({ providedIn: 'root' })
export class ForgetPasswordService {
  private readonly backend = inject(Backend);
  private readonly translations = inject(TranslateService);

  /** The record's `serviceName` says which of the three is meant. Delivers nothing usable when no reply came. */
  generatePassward(forgetpassword: Forgetpassword): Observable<LoginResponse | undefined> {
    return this.backend.post('P', forgetpassword, { operation: 'generatePassward', confidential: true })
      .pipe(map((reply) => reply && this.extractData(reply)));
  }

  extractData(reply: Reply): LoginResponse {
    const record = new LoginResponse();
    if (String(reply['successFlag']) !== '1') {
      record.errorMsg = reply['errorMsg'] ?? this.translations.instant('ERROR_WHILE_PROCESS');
      return record;
    }
    record.successFlag = reply['successFlag'];
    record.userId = reply['userId'] || undefined;
    record.userName = reply['userName'] || undefined;
    return record;
  }
}
