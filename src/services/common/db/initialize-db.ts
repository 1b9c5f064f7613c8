import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { Backend, Reply } from '../http/backend';

/** The two questions to the portal about versions. Each delivers the whole reply, or one empty value. */
@Injectable({ providedIn: 'root' })
export class InitializeDb {
  private readonly backend = inject(Backend);

  checkForAppUpdate(body: object): Observable<Reply | undefined> {
    return this.backend.post('P', body, { operation: 'checkForAppUpdate' });
  }

  checkForDBUpdate(body: object): Observable<Reply | undefined> {
    return this.backend.post('P', body, { operation: 'checkForDBUpdate' });
  }
}
