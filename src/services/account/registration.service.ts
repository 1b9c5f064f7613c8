/*
 * Sends a registration to the server for one of two operations, which differ only in the name
 * passed to `Backend`. Both run through `send`, which turns the reply into a single string or
 * undefined. A refusal is a string too, so a caller has to compare with "Success" and can't just
 * test for a value.
 */
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { Registration, RegistrationResponse } from '../../model/account/registration';
import { Backend, BackendOptions } from '../common/http/backend';
import { TranslateService } from '../common/translate/translate.service';

/** Posts a registration record as it is and reduces the reply to one text. */
@Injectable({ providedIn: 'root' })
export class RegistrationService {
  private readonly backend = inject(Backend);
  private readonly translations = inject(TranslateService);
  private readonly registrationResponse = new RegistrationResponse();

  /** "Success", the reason of a refusal, or nothing when no usable reply came. */
  newUser(registration: Registration): Observable<string | undefined> {
    return this.send(registration, { operation: 'newUser' });
  }

  generateOtp(registration: Registration): Observable<string | undefined> {
    return this.send(registration, { operation: 'generateOtp' });
  }

  private send(registration: Registration, options: BackendOptions): Observable<string | undefined> {
    return this.backend.post('P', registration, options).pipe(map((reply) => {
      // The flag is compared as text, so 1 and '1' both count as success. A missing reply takes
      // this branch too and leaves it as undefined, not as "Success".
      if (!reply || String(reply['successFlag']) === '1') {
        return reply && 'Success';
      }
      this.registrationResponse.successFlag = reply['successFlag'];
      // With `successFlag` '0' and no `errorMsg`, the caller gets the translated general text, so
      // a refusal has words even if the server sent none.
      this.registrationResponse.errorMsg = reply['errorMsg'] || this.translations.instant('ERROR_WHILE_PROCESS');
      return this.registrationResponse.errorMsg;
    }));
  }
}
