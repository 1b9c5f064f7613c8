/*
 * Hands an employer's record to TaxRequests under the key employersRegistrationBean.
 */
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { RcRegistration, RegistrationResult } from '../../model/professional-tax/registrations';
import { TaxRequests } from './tax-requests';

/** Saves employers. What fills their form is in `tax-look-ups.ts`. */
@Injectable({ providedIn: 'root' })
export class rcprofessionaltaxservice {
  private readonly requests = inject(TaxRequests);

  saveRCProfessionalReg(record: RcRegistration): Observable<RegistrationResult | undefined> {
    // The record must bring its own serviceName, ulbCode, langId and userId, because save copies
    // them beside the bean.
    return this.requests.save('employersRegistrationBean', record, 'saveRCProfessionalReg');
  }
}
