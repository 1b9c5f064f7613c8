import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { BankRow, RcRegistration, RegistrationResult } from '../../model/professional-tax/registrations';
import { Reply } from '../common/http/backend';
import { TaxRequests, isAccepted } from './tax-requests';
import { EmployeeRow } from './tax-rules';

function enrolmentOf(reply: Reply): Reply {
  return isAccepted(reply) ? { ...reply['applicantRegistrationBean'], isAvail: reply['isAvail'] }
    : { errorMsg: reply['errorMsg'] };
}

/** The requests of the employer's registration. */
@Injectable({ providedIn: 'root' })
export class rcprofessionaltaxservice {
  private readonly requests = inject(TaxRequests);

  saveRCProfessionalReg(record: RcRegistration): Observable<RegistrationResult | undefined> {
    return this.requests.save('employersRegistrationBean', record, 'saveRCProfessionalReg');
  }

  /** The enrolment with this number, or a record with only the server's reason. */
  getPECDetails(request: object): Observable<Reply | undefined> {
    return this.requests.post(request, 'getPECDetails', enrolmentOf);
  }

  /** The same by tenement number; `isAvail` "N" when it belongs to another enrolment. */
  chkTenementDetail(request: object): Observable<Reply | undefined> {
    return this.requests.post(request, 'chkTenementDetail', enrolmentOf);
  }

  getTax(request: object): Observable<EmployeeRow & { errorMsg?: string } | undefined> {
    return this.requests.post(request, 'getTax', (reply) => (isAccepted(reply)
      ? { tax: reply['tax'] } : { errorMsg: reply['errorMsg'] }));
  }

  getDetailsFromMICRCode(request: object): Observable<BankRow | undefined> {
    return this.requests.bankOf(request);
  }
}
