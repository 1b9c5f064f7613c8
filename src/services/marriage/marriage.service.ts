import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { DropDown } from '../../model/common/drop-down';
import { MarriageDetails, MarriageResponse } from '../../model/marriage/marriage';
import { CmnLookupService } from '../common/db/cmn-lookup.service';
import { Backend } from '../common/http/backend';
import { read } from '../common/http/read-reply';
import { isAccepted } from '../common/services/reply';

/** Saves registrations, and reads the lists of their form. */
@Injectable({ providedIn: 'root' })
export class MarriageService {
  private readonly backend = inject(Backend);
  private readonly database = inject(CmnLookupService);

  /** The record is the request: it has no envelope. */
  saveMarriageDtls(record: MarriageDetails): Observable<MarriageResponse | undefined> {
    return this.backend.post(undefined, record).pipe(read('saveMarriageDtls', (reply): MarriageResponse => ({
      result: reply['Result'],
      ...(isAccepted(reply) ? { ackReceiptNo: reply['ackReceiptNo'] } : { errorMsg: reply['errorMsg'] }),
    })));
  }

  getapplicantRelationFromDB(langId: string): Promise<DropDown[]> {
    return this.database.getCmnLookUpMst('RBD_APPLICANT_RELATION_MST', langId);
  }

  getgroomReligionDB(langId: string): Promise<DropDown[]> {
    return this.database.getCmnLookUpMst('RBD_RELIGION_MST', langId);
  }

  getmarriagePlaceDB(langId: string): Promise<DropDown[]> {
    return this.database.getCmnLookUpMst('RBD_MARRIAGE_PLACE_MST', langId);
  }
}
