/*
 * Turns a request object into a ResultRecord that is delivered as an Observable. submit() fills in
 * the envelope, posts it, and lets extractData() shape the reply; whatever throws while the reply
 * is read reaches the caller as undefined. Without network the Observable completes without a
 * value, so a caller that waits for a first value needs a default.
 */
import { Injectable, inject } from '@angular/core';
import { EMPTY, Observable } from 'rxjs';
import { LANG_ID, NETWORK, REQUEST_IDENTIFIER } from '../../../config/common/common.config';
import { LoginService } from '../../login/login.service';
import { Backend, Reply } from '../http/backend';
import { read } from '../http/read-reply';
import { NotificationService } from '../notification/notification.service';
import { AppLog } from './app-log';
import { inCommonForm } from './remarks';
import { ResultRecord, copyModeltoModel, copyProperty, isSuccess, partOf, refusalIn } from './reply';

/** The common call to the back end: envelope, post, and a result record that says how it went. */
@Injectable({ providedIn: 'root' })
export class BackEndCall {
  private readonly backend = inject(Backend);
  private readonly login = inject(LoginService);
  private readonly notifications = inject(NotificationService);
  private readonly log = inject(AppLog);

  submit(
    request: Reply, server?: string, rootKey?: string | null, recordClass?: (new () => object) | null,
    recordToFill?: Reply | null,
  ): Observable<ResultRecord | undefined> {
    if (!NETWORK.isNetworkAvailable) {
      return EMPTY;
    }
    // Writes into the caller's own object, so a request that is used again keeps the values from
    // its first sending.
    this.completeEnvelope(request);
    return this.backend.post(server, request, { operation: 'onSubmit' })
      .pipe(read('onSubmit', (reply) =>
        this.extractData(inCommonForm(reply, request['serviceName']), rootKey, recordClass, recordToFill)));
  }

  completeEnvelope(request: Reply): void {
    request['requestIdentifire'] ??= REQUEST_IDENTIFIER;
    request['langId'] ??= LANG_ID;
    request['userId'] ??= this.login.getUserDetails().userId;
    // A missing key is only logged; the request still goes out.
    ['ulbCode', 'serviceName'].filter((key) => request[key] === undefined || request[key] === null)
      .forEach((key) => this.log.test(`${key} not setted....`));
  }

  extractData(
    reply: Reply, rootKey?: string | null, recordClass?: (new () => object) | null, recordToFill?: Reply | null,
  ): ResultRecord {
    if (!isSuccess(reply)) {
      this.log.test('cmnService call fail');
      return { result: '-1', resultObj: null, errorMsg: refusalIn(reply), actualRes: null };
    }
    const wanted = rootKey ? partOf(reply, rootKey) : reply;
    const record: ResultRecord = { result: '1', resultObj: wanted, errorMsg: null, actualRes: rootKey ? reply : null };
    let delivered = record;
    if (recordClass) {
      // Here the filled instance itself is the record, without `resultObj` or `actualRes`.
      // `result` is set last and replaces a field of that name from the reply.
      delivered = Object.assign(copyProperty(wanted ?? {}, recordClass), { result: '1' }) as ResultRecord;
    } else if (recordToFill) {
      if (wanted === undefined || wanted === null) {
        // Thrown before the notices are asked for, so this reply ends as undefined and not as a
        // success with an untouched record.
        throw new Error('nothing to fill the record from');
      }
      copyModeltoModel(wanted, recordToFill);
      record.resultObj = null;
    }
    this.log.test('cmnService call Successful');
    if (this.login.getUserDetails().notification === 'Y') {
      // Not awaited: the caller gets the record at once, and a failed fetch only leaves a line in
      // the log.
      this.notifications.getNewNotifications().then(
        () => this.log.test('Notification received'),
        () => this.log.test('Error while receiving notifications'),
      );
    }
    return delivered;
  }
}
