import { APPLICATIONID, BASE_URL } from '../../config/common/common.config';
import { PayableService, payableService } from '../../config/module/payments/payable-services';
import { AddressPair, addressPairs } from '../../common/util/address-pairs';
import { listOf } from '../../common/util/rows';
import { isSame } from '../../common/util/values';
import { Due, QuickPaymentResponse, UrlParameter } from '../../model/payments/payment';

/** The portal knows the number of a due under the service's own name. */
const NUMBER_NAMES: Record<string, string> = {
  [APPLICATIONID.PTAX_APP_ID]: 'tenementNumber',
  [APPLICATIONID.RBD_APP_ID]: 'rbdRegNo',
};

/** The kind of a shop licence shows in its number; the first that is found counts. */
const LICENCE_KINDS = [['NSE', '1100037'], ['RSE', '1100037'], ['MSE', '1100039'], ['DSE', '1100041']];

/** `only`: the one service whose dues the list shows; its page is opened whatever the due says. */
export function dueAddress(due: Due, userId: string | undefined, only?: PayableService): string {
  const renames = !only || isSame(due.applicationId, only.applicationId);
  const numberName = renames ? NUMBER_NAMES[String(due.applicationId)] : undefined;
  return BASE_URL + addressPairs([
    ...listOf<UrlParameter>(due.urlParameters).map(({ paraName, paraVal }): AddressPair =>
      [paraName === 'applicationNumber' ? numberName ?? paraName : paraName, paraVal]),
    ['userId', userId],
    ['receivedFrom', '3'],
    ['ulbCode', due.ulbId],
    ...actionPairs(only ?? payableService(due.applicationId), due.regNo, due.totalAmount),
    ['pagedisp', 'static'],
    ['mobileNumberQuickPay', ''],
    ['emailIdQuickPay', ''],
  ]);
}

function actionPairs(service: PayableService | undefined, regNo = '', amount: unknown = ''): AddressPair[] {
  if (!service) {
    return [];
  }
  const kind = service.applicationId === APPLICATIONID.SHOPS_EST_APP_ID
    && LICENCE_KINDS.find(([code]) => String(regNo).includes(code));
  return [
    ['actionFlag', service.actionFlag],
    ...service.amountKeys.map((key): AddressPair => [key, amount]),
    ...(kind ? [['applType', kind[1]] as AddressPair] : []),
  ];
}

export interface QuickPayContact {
  ulbId: string;
  mobile: string;
  email: string;
  userId?: string;
}

/** Everything that the search found goes on to the portal's page. */
export function quickPayAddress(found: QuickPaymentResponse, contact: QuickPayContact): string {
  return BASE_URL + addressPairs([
    ...Object.entries(found),
    ['ulbId', contact.ulbId],
    ['mobileNumberQuickPay', contact.mobile],
    ['emailIdQuickPay', contact.email],
    ['userId', contact.userId],
    ['receivedFrom', '3'],
    ['pagedisp', 'static'],
  ]);
}
