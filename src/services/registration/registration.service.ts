/*
 * Sends a registration or a request for a one-time password through the same private path, which
 * differs only in the operation name. Callers get one text to compare or show, while the details
 * of a refusal stay in a response object that is shared by all users of this root service.
 */
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { Registration } from '../../model/registration/registration';
import { RegistrationResponse } from '../../model/registration/registration-response';
import { Backend, Reply } from '../common/http/backend';
import { TranslateService } from '../common/translate/translate.service';

/** Posts a registration as the caller prepared it, and reduces the answer to one text. */
@Injectable({ providedIn: 'root' })
export class RegistrationService {
  private readonly backend = inject(Backend);
  private readonly translations = inject(TranslateService);
  /** The latest refusal. */
  readonly registrationResponse = new RegistrationResponse();

  /** "Success", the words of a refusal, or nothing when no reply came. */
  newUser(registration: Registration): Observable<string | undefined> {
    return this.send(registration, 'newUser');
  }

  generateOtp(registration: Registration): Observable<string | undefined> {
    return this.send(registration, 'generateOtp');
  }

  private send(registration: Registration, operation: string): Observable<string | undefined> {
    // An empty reply passes through unread, so extractData can rely on having an object.
    return this.backend.post('P', registration, { operation, confidential: true })
      .pipe(map((reply) => reply && this.extractData(reply)));
  }

  private extractData(reply: Reply): string {
    // Through String, both the number 1 and the text "1" count as success.
    if (String(reply['successFlag']) === '1') {
      return 'Success';
    }
    // Success leaves this object as it was, so it describes the current call only after a refusal.
    this.registrationResponse.successFlag = reply['successFlag'];
    this.registrationResponse.errorMsg = reply['errorMsg'] || this.translations.instant('ERROR_WHILE_PROCESS');
    return this.registrationResponse.errorMsg!;
  }
}
