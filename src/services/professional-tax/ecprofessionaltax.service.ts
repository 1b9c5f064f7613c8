import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { BankRow, EcRegistration, RegistrationResult } from '../../model/professional-tax/registrations';
import { TaxRequests, isAccepted } from './tax-requests';

export interface ProfessionCategory {
  professionCodeName?: string;
  totalAmount?: string | number;
  professionCode?: string;
  errorMsg?: string;
}

/** The requests of the enrolment. */
@Injectable({ providedIn: 'root' })
export class ecprofessionaltaxservice {
  private readonly requests = inject(TaxRequests);

  saveECProfessionalReg(record: EcRegistration): Observable<RegistrationResult | undefined> {
    return this.requests.save('applicantRegistrationBean', record, 'saveECProfessionalReg');
  }

  getDetailsFromMICRCode(request: object): Observable<BankRow | undefined> {
    return this.requests.bankOf(request);
  }

  getSubCatFromProfCatCode(request: object): Observable<ProfessionCategory | undefined> {
    return this.requests.post(request, 'getSubCatFromProfCatCode', (reply): ProfessionCategory => {
      if (!isAccepted(reply)) {
        return { errorMsg: reply['errorMsg'] };
      }
      const [professionCode, professionCodeName, totalAmount] = reply['subCatList'][0];
      return { professionCode, professionCodeName, totalAmount };
    });
  }
}
