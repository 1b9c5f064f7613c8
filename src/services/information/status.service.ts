import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { Worklist, WorklistRequest } from '../../model/information/track-status';
import { Backend } from '../common/http/backend';
import { readWorklist } from './worklist';

/** The worklist for the older pages: unlike elsewhere, a call that failed is a failure for the caller. */
@Injectable({ providedIn: 'root' })
export class StatusService {
  private readonly backend = inject(Backend);

  searchDetails(request: WorklistRequest): Observable<Worklist> {
    return this.backend.post(undefined, request, { operation: 'searchDetails' }).pipe(map((reply) => {
      if (!reply) {
        throw new Error('ERROR_WHILE_PROCESS');
      }
      return readWorklist(reply);
    }));
  }
}
