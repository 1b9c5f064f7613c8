import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { LicenseBp } from '../../model/building/license';
import { Backend, Reply } from '../common/http/backend';
import { read } from '../common/http/read-reply';
import { isSuccess, refusalIn } from '../common/services/reply';

/** Why a reply is no success: the server's words, or the key of ours. Nothing for a success. */
export function faultOf(reply: Reply): string | undefined {
  return isSuccess(reply) ? undefined : refusalIn(reply) || 'ERROR_WHILE_PROCESS';
}

/**
 * What the requests about licences share. Each gives one value, which is empty when no usable reply came. Names and
 * addresses stay out of the log.
 */
@Injectable({ providedIn: 'root' })
export class LicenceRequests {
  private readonly backend = inject(Backend);

  post<T>(request: Reply, operation: string, reader: (reply: Reply) => T): Observable<T | undefined> {
    return this.backend.post(undefined, request, { operation }).pipe(read(operation, reader));
  }

  /** Sends a licence as the record says: its `serviceName` tells the server what to do with it. */
  send<T>(
    record: LicenseBp, operation: string, reader: (reply: Reply) => T, more: Reply = {},
  ): Observable<T | undefined> {
    const { serviceName, ulbCode, langId, userId } = record;
    return this.post({
      licenseRegistrationBean: record, serviceName, ulbCode, langId, postCode: userId, userId,
      requestIdentifire: REQUEST_IDENTIFIER, receivedFrom: '3', ...more,
    }, operation, reader);
  }
}

/** A part without which a reply is of no use. */
export function partOfReply(reply: Reply, name: string): Reply {
  const part: Reply | undefined = reply[name];
  if (!part) {
    throw new Error(`the reply has no ${name}`);
  }
  return part;
}
