import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { RegistrationResult } from '../../model/professional-tax/registrations';
import { Backend, Reply } from '../common/http/backend';
import { read } from '../common/http/read-reply';

/** How records of this department are saved. Names and tax data stay out of the log. */
@Injectable({ providedIn: 'root' })
export class TaxRequests {
  private readonly backend = inject(Backend);

  /** Saves a record under its own key. Gives one value: how it ended, or nothing when no usable reply came. */
  save(bean: string, record: Reply, operation: string): Observable<RegistrationResult | undefined> {
    const { serviceName, ulbCode, langId, userId, checklistId } = record;
    return this.backend.post(undefined, {
      [bean]: record, serviceName, ulbCode, langId, postCode: userId, requestIdentifire: REQUEST_IDENTIFIER,
      checklistId, userId, receivedFrom: '3',
    }, { operation, confidential: true }).pipe(read(operation, (reply) => ({
      result: reply['Result'],
      ...(String(reply['Result']) === '1' ? { ackReceiptNo: reply['ackReceiptNo'] } : { errorMsg: reply['errorMsg'] }),
    })));
  }
}
