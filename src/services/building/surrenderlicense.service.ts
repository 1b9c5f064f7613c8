import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { LicenseBp } from '../../model/building/license';
import { LicenceRequests, faultOf } from './licence-requests';

/** Both requests of a surrender: the record's `serviceName` says whether it is looked up or saved. */
@Injectable({ providedIn: 'root' })
export class surrenderservice {
  private readonly requests = inject(LicenceRequests);

  /** The licence as the server has it; or a record with only the reason, or with nothing when the server gives none. */
  searchSurrenderLicenseDetail(record: LicenseBp): Observable<LicenseBp | undefined> {
    return this.requests.send(record, 'searchSurrenderLicenseDetail', (reply) => {
      const errorMsg = faultOf(reply);
      return errorMsg ? Object.assign(new LicenseBp(), { errorMsg }) : reply['licenseRegistrationBean'] ?? new LicenseBp();
    });
  }
}
