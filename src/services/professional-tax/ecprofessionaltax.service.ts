/*
 * Hands an enrolment to TaxRequests under the key applicantRegistrationBean and returns its
 * Observable as it is.
 */
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { EcRegistration, RegistrationResult } from '../../model/professional-tax/registrations';
import { TaxRequests } from './tax-requests';

/** Saves enrolments. What fills their form is in `tax-look-ups.ts`. */
@Injectable({ providedIn: 'root' })
export class ecprofessionaltaxservice {
  private readonly requests = inject(TaxRequests);

  saveECProfessionalReg(record: EcRegistration): Observable<RegistrationResult | undefined> {
    // Without a fourth argument, an accepted reply is read for its number at ackReceiptNo.
    return this.requests.save('applicantRegistrationBean', record, 'saveECProfessionalReg');
  }
}
