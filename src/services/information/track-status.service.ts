import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { Receipt, Worklist, WorklistRequest } from '../../model/information/track-status';
import { Backend, Reply } from '../common/http/backend';
import { read } from '../common/http/read-reply';
import { readReceipt } from './receipt';
import { readWorklist } from './worklist';

/** Asks for the citizen's requests, and passes on the actions that the server offers for one of them. */
@Injectable({ providedIn: 'root' })
export class TrackStatusService {
  private readonly backend = inject(Backend);

  /** Delivers nothing usable when no good reply came. */
  trackSearch(request: WorklistRequest): Observable<Worklist | undefined> {
    return this.backend.post(undefined, request, { operation: 'trackSearch' })
      .pipe(read('trackSearch', readWorklist));
  }

  /** The reply as it came; a list of requests is read as one. An acknowledgement may have nothing in it. */
  getCallOnAction(request: WorklistRequest, mayBeEmpty = false): Observable<Reply | undefined> {
    return this.backend.post(undefined, request, { operation: 'getCallOnAction', mayBeEmpty })
      .pipe(read('getCallOnAction', (reply): Reply => (reply['commonMobileWorklist'] ? readWorklist(reply) : reply)));
  }
}

/** Asks what the server knows of one request. */
@Injectable({ providedIn: 'root' })
export class TrackStatusSearchService {
  private readonly backend = inject(Backend);

  trackDetailSearch(request: WorklistRequest): Observable<Receipt | undefined> {
    return this.backend.post(undefined, request, { operation: 'trackDetailSearch' })
      .pipe(read('trackDetailSearch', readReceipt));
  }
}
