import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { LicenseBp, licensebpresponse } from '../../model/building/license';
import { extractDropDownData } from '../common/services/option-lists';
import { savedPart } from '../common/services/reply';
import { LicenceRequests, faultOf, partOfReply } from './licence-requests';

/** The requests of an application for a licence. */
@Injectable({ providedIn: 'root' })
export class applylicensebpservice {
  private readonly requests = inject(LicenceRequests);

  saveLicenseApplication(record: LicenseBp): Observable<licensebpresponse | undefined> {
    return this.requests.send(record, 'saveLicenseApplication', (reply): licensebpresponse => {
      const errorMsg = faultOf(reply);
      return { result: reply['Result'], ...(errorMsg ? { errorMsg }
        : { ackReceiptNo: savedPart(reply, 'bpmCommonReceiptBean.applicationNumber') as string }) };
    });
  }

  /** The experience that a licence asks for beside a qualification, and the certificates that prove it. */
  getExp(request: object): Observable<licensebpresponse | undefined> {
    return this.requests.post(request, 'getExp', (reply): licensebpresponse => {
      const result = reply['Result'];
      if (String(result) !== '1' || reply['errorMsg']) {
        return { result, errorMsg: String(result) === '1' ? reply['errorMsg'] : 'Something Went Wrong...' };
      }
      const { requiredExperience, qualificationType } = reply;
      return { result, qualificationType, ...(requiredExperience ? { requiredExperience } : {}) };
    });
  }

  /** The licence with this number and the types that it may change to; only the reason when there is none. */
  searchLicenseApplication(record: LicenseBp): Observable<LicenseBp | undefined> {
    return this.requests.send(record, 'searchLicenseApplication', (reply) => {
      const errorMsg = faultOf(reply);
      return errorMsg ? Object.assign(new LicenseBp(), { errorMsg })
        : Object.assign(partOfReply(reply, 'licenseRegistrationBean') as LicenseBp, {
          licenseTypeList: extractDropDownData(reply['licenseRegistrationCustomBean'], 'licenseTypeList'),
        });
    }, { applicationType: record.applicationType });
  }
}
