import { Injectable, inject } from '@angular/core';
import {
  HALL_BOOKING_CHANGE_PAYMENT_URL, HALL_BOOKING_PAYMENT_URL, LANG_ID, REQUEST_IDENTIFIER,
} from '../../config/common/common.config';
import { PageStack } from '../../common/nav/page-stack';
import { AddressPair, addressPairs } from '../../common/util/address-pairs';
import { Events } from '../../common/util/events';
import { DropDown } from '../../model/common/drop-down';
import { HallBookingReg, HallFields } from '../../model/halls/hall-booking';
import { LoginResponse } from '../../model/login/login-response';
import { AskOptions } from '../common/services/ask';
import { cmnServices } from '../common/services/services.service';

/** What the payment page is told of a saved reservation, in this order. */
const TOLD = [
  'regNo', 'ulbCode', 'applicantName', 'trackId', 'regId', 'totalFee', 'userId', 'createdPostCode', 'groupCode',
];
/** Of no use once the shifts are locked. */
const NOT_SAVED = [
  'mainMessage', 'hallCodeName', 'categoryCodeName', 'requestIdentifire', 'serviceName', 'todayDate', 'createdUserId',
  'subsectionCode', 'sessionExpireTime', 'purposeCodeName', 'hallAddress', 'monthName', 'shortlistedId',
  'subsectionCapacity', 'filedescription', 'remarks', 'selectedShortList',
];

/** The record that the server keeps of a reservation. */
export function recordToSave(record: HallBookingReg): HallFields {
  return {
    ...Object.fromEntries(Object.entries(record).filter(([field]) => !NOT_SAVED.includes(field))),
    groupCode: String(record['groupCode'] ?? ''),
    createdPostCode: '10',
  };
}

export function reservationPayment(saved: HallFields, user: LoginResponse): string {
  return HALL_BOOKING_PAYMENT_URL + addressPairs([
    ...filledPairs(TOLD.map((field) => [field, saved[field]])),
    ['createdUserId', user.userId], ['receivedFrom', '3'], ['paymentStatus', '0'],
    ['mobileNo', user.mobileNo], ['email', user.emailId],
  ]);
}

export function changePayment(saved: HallFields, user: LoginResponse): string {
  return HALL_BOOKING_CHANGE_PAYMENT_URL + addressPairs([
    ...filledPairs(Object.entries(saved)),
    ['createdUserId', user.userId], ['receivedFrom', '3'], ['paymentStatus', '0'],
  ]);
}

/** Lists and records are written as JSON: there is no other form in which they arrive whole. */
function filledPairs(pairs: AddressPair[]): AddressPair[] {
  return pairs.filter(([, value]) => value)
    .map(([name, value]) => [name, typeof value === 'object' ? JSON.stringify(value) : value]);
}

/** What all pages of hall booking ask and how they are paid. */
@Injectable({ providedIn: 'root' })
export class HallRequests {
  private readonly common = inject(cmnServices);
  private readonly events = inject(Events);
  private isAsking = false;

  /**
   * `ulbCode`: the municipality of the hall. `fields`: the record under its key, and what else the operation reads.
   * One question at a time: a second tap, quicker than the loader, asks and saves nothing more.
   */
  async ask(
    serviceName: string, ulbCode: unknown, fields: object, options?: AskOptions,
  ): Promise<HallFields | undefined> {
    if (this.isAsking) {
      return undefined;
    }
    this.isAsking = true;
    try {
      const answer = await this.common.ask({
        ...fields, requestIdentifire: REQUEST_IDENTIFIER, langId: LANG_ID, ulbCode, serviceName,
        userId: this.common.getUserDetails().userId,
      }, { unanswered: 'TRYAGAIN', ...options });
      return answer && (answer.resultObj ?? {});
    } finally {
      this.isAsking = false;
    }
  }

  /** The kinds of halls of a municipality; nothing when they could not be had. */
  async categories(ulbCode: unknown, more: object = {}): Promise<DropDown[] | undefined> {
    const { userId } = this.common.getUserDetails();
    const answer = await this.ask('loadHallReservationPortalApp', ulbCode, {
      hallRegistrationBean: { ulbCode, langId: LANG_ID, userId, locationCode: '1' }, ...more,
    });
    return answer && this.common.extractDropDownData(answer, 'categoryCodeList');
  }

  /** What the reservation page opens with: the halls of the citizen's own municipality. */
  async reservationParams(): Promise<{ categoryCodeList: DropDown[] } | undefined> {
    const categoryCodeList = await this.categories(this.common.getUserDetails().ulbCode ?? '');
    return categoryCodeList && { categoryCodeList };
  }

  /** `told` runs when a payment is known to be made. Gives back how to stop listening. */
  whenPaid(told: () => void): () => void {
    const heard = (paid: unknown) => {
      if (paid === true) {
        told();
      }
    };
    this.events.subscribe('onSearchClick', heard);
    return () => this.events.unsubscribe('onSearchClick', heard);
  }

  /** When the payment page has gone, the page that asked for it leaves. */
  pay(address: string, navCtrl: PageStack): void {
    this.common.test('the payment page of a hall was opened');
    this.common.intiatePaymentURL(address, navCtrl);
  }
}
