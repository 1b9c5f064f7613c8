import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { LogUtil } from '../../common/util/log-util';
import { BankRow, RegistrationResult } from '../../model/professional-tax/registrations';
import { Backend, Reply } from '../common/http/backend';

const BANK_FIELDS = ['ifscCode', 'bankCode', 'bankCodeName', 'branchCode', 'branchCodeName'] as const;

export function isAccepted(reply: Reply): boolean {
  return String(reply['Result']) === '1';
}

/**
 * What the requests of this department share. Each gives one value: a record made of the reply, or nothing when no
 * usable reply came. Names and tax data stay out of the log.
 */
@Injectable({ providedIn: 'root' })
export class TaxRequests {
  private readonly backend = inject(Backend);

  post<T>(request: object, operation: string, read: (reply: Reply) => T): Observable<T | undefined> {
    return this.backend.post(undefined, request, { operation, confidential: true }).pipe(map((reply) => {
      try {
        return reply && read(reply);
      } catch (error) {
        LogUtil.error(`${operation} failed: `, error);
        return undefined;
      }
    }));
  }

  /** Saves a record under its own key. */
  save(bean: string, record: Reply, operation: string): Observable<RegistrationResult | undefined> {
    const { serviceName, ulbCode, langId, userId, checklistId } = record;
    return this.post({
      [bean]: record, serviceName, ulbCode, langId, postCode: userId, requestIdentifire: REQUEST_IDENTIFIER,
      checklistId, userId, receivedFrom: '3',
    }, operation, (reply) => ({
      result: reply['Result'],
      ...(isAccepted(reply) ? { ackReceiptNo: reply['ackReceiptNo'] } : { errorMsg: reply['errorMsg'] }),
    }));
  }

  bankOf(request: object): Observable<BankRow | undefined> {
    return this.post(request, 'getDetailsFromMICRCode', (reply): BankRow => (isAccepted(reply)
      ? Object.fromEntries(BANK_FIELDS.map((key) => [key, reply[key]])) : { errorMsg: reply['errorMsg'] }));
  }
}
