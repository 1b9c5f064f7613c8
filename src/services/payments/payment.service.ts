import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { LANG_ID, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { payableService } from '../../config/module/payments/payable-services';
import { listOf } from '../../common/util/rows';
import { amountOf, rupees } from '../../common/util/rupees';
import { DropDown } from '../../model/common/drop-down';
import { Payment, QuickPayment, QuickPaymentResponse } from '../../model/payments/payment';
import { option } from '../common/db/drop-down.service';
import { Backend, Reply } from '../common/http/backend';
import { TranslateService } from '../common/translate/translate.service';
import { isAccepted } from '../common/services/reply';

export interface PaymentHistory {
  PaymentHistoryList: Reply[];
  result: 1 | -1;
}

/** Word for a status, and the text key of what can be done then. */
const STATUSES: Record<string, [word: string, action?: string]> = {
  '0': ['PENDING', 'CHECK_STATUS'],
  '1': ['SUCCESS', 'PAYMENT_RECEIPT'],
  '3': ['FAILURE'],
};

/** The questions of the payment screens. Each delivers one empty value when no good reply came. */
@Injectable({ providedIn: 'root' })
export class PaymentService {
  private readonly backend = inject(Backend);
  private readonly translations = inject(TranslateService);

  getSearchForQuickPayment(request: QuickPayment): Observable<QuickPaymentResponse | undefined> {
    return this.backend.post(undefined, request, { operation: 'getSearchForQuickPayment' })
      .pipe(map((reply) => reply && this.extractQuicksearch(reply, request)));
  }

  extractQuicksearch(reply: Reply, request: QuickPayment): QuickPaymentResponse {
    if (reply['errorCode'] || String(reply['Result']) === '-1') {
      return { errorMsg: reply['errorCode'] || reply['errorMsg'], result: -1 };
    }
    const service = payableService(request.applicationId);
    if (!service?.amountKeys.some((key) => amountOf(reply[key]) !== undefined)) {
      return { errorMsg: undefined, result: -1 };
    }
    const { actionFlag, numberField, resultFields } = service;
    // The portal's page needs the number, whether the answer repeats it or not.
    const found: Reply = { ...reply, [numberField]: reply[numberField] || request[numberField as keyof QuickPayment] };
    return {
      actionFlag,
      ...Object.fromEntries(resultFields.map((field) => [field, found[field]])),
      result: 1,
    };
  }

  getUlbZoneList(ulbCode: string, userId?: string): Observable<DropDown[] | undefined> {
    return this.places('loadLangZoneForMobileApp', 'ptZoneList', ulbCode, userId);
  }

  getUlbWardList(ulbCode: string, userId?: string): Observable<DropDown[] | undefined> {
    return this.places('loadLangWardForMobileApp', 'ptWardList', ulbCode, userId);
  }

  private places(serviceName: string, list: string, ulbCode: string, userId?: string) {
    const request = {
      requestIdentifire: REQUEST_IDENTIFIER, ulbCode, userId, langId: LANG_ID, serviceName, receivedFrom: '3',
    };
    return this.backend.post(undefined, request).pipe(map((reply): DropDown[] | undefined => {
      const found = reply && isAccepted(reply) ? listOf<Reply>(reply[list]) : [];
      return reply && found.map((one) => option(one['columnId'], one['columnName']));
    }));
  }

  trackPaymentHistory(request: Payment): Observable<PaymentHistory | undefined> {
    return this.backend.post('P', request, { operation: 'trackPaymentHistory' })
      .pipe(map((reply) => reply && this.extractDatasearch(reply)));
  }

  extractDatasearch(reply: Reply): PaymentHistory {
    if (!isAccepted(reply)) {
      return { PaymentHistoryList: [{ errorMsg: reply['errorMsg'] }], result: -1 };
    }
    return { PaymentHistoryList: listOf<Reply>(reply['onlineTxnDtlsList']).map((payment) => this.historyRow(payment)), result: 1 };
  }

  /** The order of the fields is the order on the card. */
  private historyRow(payment: Reply): Reply {
    const code: unknown = payment['paymentStatus'] ?? undefined;
    const [word, action] = code === undefined ? [undefined] : STATUSES[String(code)] ?? ['REFUND'];
    return {
      trackId: payment['trackId'],
      paymentAmount: rupees(payment['paymentAmount']),
      paymentDate: payment['paymentDate'],
      merchantName: payment['merchantName'],
      paymentStatus: word,
      applicationName: payment['applicationName'],
      ulbName: payment['ulbName'],
      needAction: !!action,
      ...(action && { eventLable: this.translations.instant(action) }),
      hidden: payment['applicationType'],
    };
  }
}
