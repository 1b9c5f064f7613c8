/*
 * Saves an application for plans of a plot and finds the architect's name for a licence. Both
 * requests go through `LicenceRequests.post` with a function that reads the reply. Each result
 * holds the server's `Result` and beside it either `errorMsg` or the value that was wanted, so a
 * caller can decide by `errorMsg`.
 */
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { BuildingPlan, BuildingPlanResponse } from '../../model/building/building-plan';
import { savedPart } from '../common/services/reply';
import { LicenceRequests, faultOf } from './licence-requests';

/** The requests of the form for plans of a plot. */
@Injectable({ providedIn: 'root' })
export class buildingplanservice {
  private readonly requests = inject(LicenceRequests);

  savebuildingplan(buildingPlanBean: BuildingPlan): Observable<BuildingPlanResponse | undefined> {
    const { ulbCode, serviceName, langId, userId } = buildingPlanBean;
    // The record travels whole under `buildingPlanBean`, and some of its fields are repeated
    // beside it. `userId` goes out twice, once as `postCode`.
    return this.requests.post({
      buildingPlanBean, ulbCode, serviceName, langId, postCode: userId, requestIdentifire: REQUEST_IDENTIFIER, userId,
      receivedFrom: '3',
    }, 'savebuildingplan', (reply): BuildingPlanResponse => {
      const errorMsg = faultOf(reply);
      return { result: reply['Result'], ...(errorMsg ? { errorMsg }
        : { ackReceiptNo: savedPart(reply, 'buildingPlanBean.applicationNumber') as string }) };
    });
  }

  /** The record itself is the question: it names the licence. */
  getarchitectname(record: BuildingPlan): Observable<BuildingPlanResponse | undefined> {
    // Here the record is posted bare, without the envelope that saving puts around it.
    return this.requests.post(record, 'getarchitectname', (reply): BuildingPlanResponse => {
      const errorMsg = faultOf(reply);
      return { result: reply['Result'], ...(errorMsg ? { errorMsg } : { architectname: reply['erName'] }) };
    });
  }
}
