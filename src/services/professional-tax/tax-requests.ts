import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { RegistrationResult } from '../../model/professional-tax/registrations';
import { Backend, Reply } from '../common/http/backend';
import { read } from '../common/http/read-reply';
import { isAccepted, savedPart } from '../common/services/reply';

/** How records of this department are saved. Names and tax data stay out of the log. */
@Injectable({ providedIn: 'root' })
export class TaxRequests {
  private readonly backend = inject(Backend);

  /**
   * Saves a record under its own key. Gives one value: how it ended, or nothing when no usable reply came. `numberKey`
   * is where the reply has the new number.
   */
  save(
    bean: string, record: Reply, operation: string, numberKey = 'ackReceiptNo',
  ): Observable<RegistrationResult | undefined> {
    const { serviceName, ulbCode, langId, userId, checklistId, loggedinPostCode } = record;
    return this.backend.post(undefined, {
      [bean]: record, serviceName, ulbCode, langId, postCode: userId, requestIdentifire: REQUEST_IDENTIFIER,
      checklistId, userId, loggedinPostCode, receivedFrom: '3',
    }, { operation }).pipe(read(operation, (reply) => ({
      result: reply['Result'],
      ...(isAccepted(reply) ? { ackReceiptNo: savedPart(reply, numberKey) as string } : { errorMsg: reply['errorMsg'] }),
    })));
  }
}
