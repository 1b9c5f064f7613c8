import { Injectable, inject } from '@angular/core';
import { RENT_ESTATE_PAYMENT_URL, RENT_HOARDING_ULB_PAYMENT_URL } from '../../config/common/common.config';
import { PageStack } from '../../common/nav/page-stack';
import { AddressPair, addressPairs } from '../../common/util/address-pairs';
import { EstateDue, EstateRecord } from '../../model/estate/estate';
import { PaymentPage } from '../common/services/payment-page';
import { cmnServices } from '../common/services/services.service';
import { instalmentFields, rentFields } from './dues';

/** One kind of dues: where they stand in the record, how they are named and summed, and how they are paid. */
export interface EstateDuesKind {
  /** Key of the record in requests and replies. */
  bean: string;
  list: string;
  name: [string, string];
  fields: (ticked: EstateDue[], record: EstateRecord) => EstateRecord;
  saveService: string;
  extra?: { postCode: string };
  paymentPage: string;
  /** What the portal's page is told of the saved request. */
  keys: string[];
}

export const RENT: EstateDuesKind = {
  bean: 'rentPaymentDetailsBean',
  list: 'estRentDemandDtlsBean',
  name: ['monthName', 'year'],
  fields: rentFields,
  saveService: 'saveRentPaymentMobileAppRequest',
  paymentPage: RENT_ESTATE_PAYMENT_URL,
  keys: ['rentLeaveLicenseNo', 'firmName', 'tenantName', 'ulbCode', 'trackId', 'estRentEstateIdFk', 'amtTopay', 'userId'],
};

export const INSTALMENTS: EstateDuesKind = {
  bean: 'instalmentdetailsBean',
  list: 'estInstalmentDemandDtlsBean',
  name: ['instalmntNumber', 'instalmnttotalAmount'],
  fields: instalmentFields,
  saveService: 'saveInstallmentPaymentMobileAppRequest',
  extra: { postCode: '10' },
  paymentPage: RENT_HOARDING_ULB_PAYMENT_URL,
  keys: ['contractNumber', 'autherisedName', 'trackId', 'estRentUlbHoardingFk', 'amtTopay', 'userId'],
};

export function paymentAddress(kind: EstateDuesKind, saved: EstateRecord, userId: unknown, ulbCode: unknown): string {
  return kind.paymentPage + addressPairs([
    ...kind.keys.filter((key) => saved[key]).map((key): AddressPair => [key, saved[key]]),
    ['createdUserId', userId],
    ['receivedFrom', '3'],
    ['paymentStatus', '0'],
    ['ulbCode', ulbCode],
  ]);
}

/** Saves what shall be paid and opens the portal's page for it. When that has gone, the page that asked leaves. */
@Injectable({ providedIn: 'root' })
export class EstatePayment {
  private readonly common = inject(cmnServices);
  private readonly paymentPage = inject(PaymentPage);
  private isSaving = false;

  async pay(kind: EstateDuesKind, record: EstateRecord, navCtrl: PageStack, loader = 'PLEASE_WAIT'): Promise<void> {
    // A second tap may be quicker than the loader.
    if (this.isSaving || this.paymentPage.bringForward()) {
      return;
    }
    this.isSaving = true;
    const { userId } = this.common.getUserDetails();
    const saved = await this.common.ask({
      // The server reads the record as a text of its own.
      [kind.bean]: JSON.stringify(record),
      serviceName: kind.saveService,
      receivedFrom: '3',
      ulbCode: record['ulbCode'],
      ...kind.extra,
    }, { server: 'P', loader, unanswered: 'PAYMENT_UNANSWERED' }).finally(() => (this.isSaving = false));
    const payment: EstateRecord | undefined = saved?.resultObj?.[kind.bean];
    if (payment) {
      this.common.intiatePaymentURL(paymentAddress(kind, payment, userId, record['ulbCode']), navCtrl);
    } else if (saved) {
      void this.common.tell('UNABLE_TO_PROCEED_PAYMENT', 'Info');
    }
  }
}
