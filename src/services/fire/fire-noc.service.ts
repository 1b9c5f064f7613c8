/*
 * Sends the requests of fire safety certificates and turns each raw reply into a typed record. A
 * request method builds the envelope, or takes it ready-made, and passes it to `post` together
 * with the reader that fits the answer. `post` runs that reader over the reply through `read`, so
 * the readers hold the rules of success and refusal. No state is kept between calls, and they may
 * come in any order.
 */
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { FireEmergencyServicesBean, RenewFireNOC, RenewalList } from '../../model/fire/fire-noc';
import { LoginResponse } from '../../model/login/login-response';
import { Backend, Reply } from '../common/http/backend';
import { read } from '../common/http/read-reply';
import { isAccepted, isSuccess, recordIn, refusalIn, savedPart } from '../common/services/reply';
import { certificatesIn } from './fire-rules';


/** The requests of fire safety certificates. Each gives one value, which is empty when no usable reply came. */
@Injectable({ providedIn: 'root' })
export class FireNocService {
  private readonly backend = inject(Backend);

  /** Files an application; its number is in `fireAckNo`. */
  onSubmit(record: FireEmergencyServicesBean, user: LoginResponse): Observable<FireEmergencyServicesBean | undefined> {
    const { userId, langId } = user;
    // The municipality comes from the application, not from the user who files it.
    return this.post({
      fireemergencyservicesBean: record, serviceName: 'saveFneFireNoc', loggedInLocationCode: '1', userId,
      postCode: userId, requestIdentifire: REQUEST_IDENTIFIER, langId, loggedinPostCode: userId,
      ulbCode: record['ulbCode'], receivedFrom: '3',
    }, (reply) => this.extractData(reply));
  }

  /**
   * The criteria serve twice: whole as the bean, and with some fields lifted to the top level.
   * Their `serviceName` decides which operation runs.
   */
  getRenewList(criteria: RenewFireNOC): Observable<RenewalList | undefined> {
    const { portalUser, langId, ulbCode, serviceName } = criteria;
    return this.post({
      fireemergencyservicesBean: criteria, postCode: '10', userId: portalUser, langId,
      requestIdentifire: REQUEST_IDENTIFIER, ulbCode, serviceName,
    }, (reply) => this.processList(reply));
  }

  /** The whole certificate, as the server keeps it. */
  getRenewDetails(request: object): Observable<FireEmergencyServicesBean | undefined> {
    return this.post(request, (reply) => this.processDetails(reply));
  }

  extractData(reply: Reply): FireEmergencyServicesBean {
    const outcome = new FireEmergencyServicesBean();
    if (isAccepted(reply)) {
      return Object.assign(outcome, { result: '1', fireAckNo: savedPart(reply, 'fneAckReceiptBean.fireAckNo') });
    }
    // A refusal keeps the server's own `Result`, which is undefined if the reply has none; test
    // for '1' to know of success.
    return Object.assign(outcome, { result: reply['Result'], errorMsg: reply['errorMsg'] });
  }

  processList(reply: Reply): RenewalList {
    if (!isAccepted(reply)) {
      return { result: '-1', RenewFireNOCList: [], errorMsg: reply['errorMsg'] ?? null };
    }
    // Rows are cut down to these fields. Without `validTillDate`, `renewalFault` would answer
    // LICENSE_NOT_EXPIRED for a row, so that check needs the record from `getRenewDetails`.
    return {
      result: '1', errorMsg: null,
      RenewFireNOCList: certificatesIn(reply).map(({ fireAckNo, ownershipTitle, applicantName, mobileNumber }) =>
        ({ fireAckNo, ownershipTitle, applicantName, mobileNumber })),
    };
  }

  processDetails(reply: Reply): FireEmergencyServicesBean {
    // The '1' is assigned last and so replaces a `result` that the record brings along. A refusal
    // sets `errorMsg` alone.
    return isSuccess(reply) ? Object.assign(recordIn<FireEmergencyServicesBean>(reply, 'fireemergencyservicesBean'), { result: '1' })
      : Object.assign(new FireEmergencyServicesBean(), { errorMsg: refusalIn(reply) });
  }

  private post<T>(request: Reply, reader: (reply: Reply) => T): Observable<T | undefined> {
    return this.backend.post(undefined, request).pipe(read(String(request['serviceName']), reader));
  }
}
