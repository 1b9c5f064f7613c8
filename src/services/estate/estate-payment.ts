import { Injectable, inject } from '@angular/core';
import { RENT_ESTATE_PAYMENT_URL, RENT_HOARDING_ULB_PAYMENT_URL } from '../../config/common/common.config';
import { PageStack } from '../../common/nav/page-stack';
import { AddressPair, addressPairs } from '../../common/util/address-pairs';
import { heldRows } from '../../common/util/rows';
import { EstateDue, EstateRecord } from '../../model/estate/estate';
import { PaymentPage } from '../common/services/payment-page';
import { ToPay, toPay } from '../common/services/payment-tap';
import { cmnServices } from '../common/services/services.service';
import { instalmentFields, rentFields } from './dues';

/** One kind of dues: where they stand in the record, how they are named and summed, and how they are paid. */
export interface EstateDuesKind {
  /** Key of the text that names them. */
  title: string;
  /** Key of the record in requests and replies. */
  bean: string;
  list: string;
  name: [string, string];
  /** The field of a due that holds the rent or instalment itself. */
  amount: string;
  fields: (ticked: EstateDue[], record: EstateRecord) => EstateRecord;
  searchService: string;
  saveService: string;
  extra?: { postCode: string };
  paymentPage: string;
  /** What the portal's page is told of the saved request, its number first. */
  keys: string[];
}

export const RENT: EstateDuesKind = {
  title: 'RENT_ESTATE_UNIT',
  bean: 'rentPaymentDetailsBean',
  list: 'estRentDemandDtlsBean',
  name: ['monthName', 'year'],
  amount: 'renAmt',
  fields: rentFields,
  searchService: 'getRentPaymentDtls',
  saveService: 'saveRentPaymentMobileAppRequest',
  paymentPage: RENT_ESTATE_PAYMENT_URL,
  keys: ['rentLeaveLicenseNo', 'firmName', 'tenantName', 'ulbCode', 'trackId', 'estRentEstateIdFk', 'amtTopay', 'userId'],
};

export const INSTALMENTS: EstateDuesKind = {
  title: 'RENTING_HOARDING_ULB',
  bean: 'instalmentdetailsBean',
  list: 'estInstalmentDemandDtlsBean',
  name: ['instalmntNumber', 'instalmnttotalAmount'],
  amount: 'instalmnttotalAmount',
  fields: instalmentFields,
  searchService: 'getInstallmentPaymentDtls',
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
    if (this.isSaving) {
      return;
    }
    this.isSaving = true;
    try {
      const due = toPay(kind.bean, this.common.translateKey(kind.title), record[kind.keys[0]], record['amtTopay'],
        record['ulbCode']);
      if (await this.paymentPage.mayBegin(due) && await this.isStillOwed(kind, record, navCtrl)) {
        await this.save(kind, record, due, navCtrl, loader);
      }
    } finally {
      this.isSaving = false;
    }
  }

  /** The list may have been open for long, and some of it may have been paid on another phone. */
  private async isStillOwed(kind: EstateDuesKind, record: EstateRecord, navCtrl: PageStack): Promise<boolean> {
    const [number] = kind.keys;
    const found = await this.common.ask(
      { ulbCode: record['ulbCode'], [number]: record[number], serviceName: kind.searchService },
      { key: kind.bean, unanswered: 'PAYMENT_UNANSWERED' });
    const [now, before] = [found?.resultObj, record].map((one) => heldRows(one?.[kind.list]).length);
    const isPaid = !!found && now < before;
    if (isPaid) {
      void this.common.tell('DUES_PAID_SINCE');
      await this.common.onPopView(navCtrl);
    }
    return !!found && !isPaid;
  }

  private async save(
    kind: EstateDuesKind, record: EstateRecord, due: ToPay, navCtrl: PageStack, loader: string,
  ): Promise<void> {
    const { userId } = this.common.getUserDetails();
    const saved = await this.common.ask({
      // The server reads the record as a text of its own.
      [kind.bean]: JSON.stringify(record),
      serviceName: kind.saveService,
      receivedFrom: '3',
      ulbCode: record['ulbCode'],
      ...kind.extra,
    }, { server: 'P', loader, unanswered: 'PAYMENT_UNANSWERED' });
    const payment: EstateRecord | undefined = saved?.resultObj?.[kind.bean];
    if (payment) {
      const address = paymentAddress(kind, payment, userId, record['ulbCode']);
      void this.common.intiatePaymentURL(address, navCtrl, undefined, undefined, due);
    } else if (saved) {
      void this.common.tell('UNABLE_TO_PROCEED_PAYMENT', 'Info');
    }
  }
}
