import { Injectable, inject } from '@angular/core';
import { Subscription } from 'rxjs';
import {
  HALL_BOOKING_CHANGE_PAYMENT_URL, HALL_BOOKING_PAYMENT_URL, LANG_ID,
} from '../../config/common/common.config';
import { PageStack } from '../../common/nav/page-stack';
import { AddressPair, addressPairs } from '../../common/util/address-pairs';
import { Events } from '../../common/util/events';
import { DropDown } from '../../model/common/drop-down';
import { HallBookingReg, HallFields } from '../../model/halls/hall-booking';
import { LoginResponse } from '../../model/login/login-response';
import { AskOptions } from '../common/services/ask';
import { ToPay } from '../common/services/payment-tap';
import { ResultRecord } from '../common/services/reply';
import { cmnServices } from '../common/services/services.service';

/** Takes one shift out of those that are held. */
export const REMOVE_SHIFT = 'getShortlistedShiftRemovePortalApp';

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
    // A booking more must not make the address longer than a server reads.
    ...filledPairs(Object.entries(saved).filter(([, value]) => typeof value !== 'object')),
    ['createdUserId', user.userId], ['receivedFrom', '3'], ['paymentStatus', '0'],
  ]);
}

function filledPairs(pairs: AddressPair[]): AddressPair[] {
  return pairs.filter(([, value]) => value);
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
    const answer = await this.askOnce({ ...fields, ulbCode, serviceName }, { unanswered: 'TRYAGAIN', ...options });
    return answer && (answer.resultObj ?? {});
  }

  /**
   * How a save ended, which has been said unless it went well. Nothing when no answer came: it may have arrived.
   * `isExplained`: whether a refusal needs no words any more.
   */
  async save(
    serviceName: string, ulbCode: unknown, fields: object, server?: string, isExplained = async () => false,
  ): Promise<ResultRecord | undefined> {
    const answer = await this.askOnce(
      { ...fields, ulbCode, serviceName }, { server, refusals: true, unanswered: 'SAVE_UNANSWERED' });
    if (answer?.result === '-1' && !await isExplained()) {
      void this.common.tellFailure(answer.errorMsg);
    }
    return answer;
  }

  private async askOnce(request: object, options: AskOptions): Promise<ResultRecord | undefined> {
    if (this.isAsking) {
      return undefined;
    }
    this.isAsking = true;
    try {
      return await this.common.ask(request, options);
    } finally {
      this.isAsking = false;
    }
  }

  /**
   * Lets shifts go that are held, each named by its record: else nobody could have them until their time is over. The
   * requests leave at once, and nothing is said of them.
   */
  async release(ulbCode: unknown, records: HallFields[]): Promise<void> {
    await Promise.all(records.map((hallRegistrationBean) => this.common.ask(
      { hallRegistrationBean, receivedFrom: '3', ulbCode, serviceName: REMOVE_SHIFT }, { loader: null, quiet: true })));
  }

  /** The kinds of halls of a municipality; nothing when they could not be had. */
  async categories(ulbCode: unknown, more: object = {}): Promise<DropDown[] | undefined> {
    const { userId } = this.common.getUserDetails();
    const answer = await this.ask('loadHallReservationPortalApp', ulbCode, {
      hallRegistrationBean: { ulbCode, langId: LANG_ID, userId, locationCode: '1' }, ...more,
    });
    return answer && this.common.extractDropDownData(answer, 'categoryCodeList');
  }

  /** What the reservation page opens with: the halls of the citizen's own municipality, if there is one. */
  async reservationParams(): Promise<{ categoryCodeList: DropDown[] } | undefined> {
    const { ulbCode } = this.common.getUserDetails();
    const categoryCodeList = ulbCode ? await this.categories(ulbCode) : [];
    return categoryCodeList && { categoryCodeList };
  }

  /** `run` still acts in the name of the citizen, who has said yes to logging out. */
  beforeLogout(run: () => void): Subscription {
    this.events.subscribe('beforeLogout', run);
    return new Subscription(() => this.events.unsubscribe('beforeLogout', run));
  }

  /** When the payment page has gone, the page that asked for it leaves. False when it was never open. */
  pay(address: string, due: ToPay, navCtrl: PageStack): Promise<boolean> {
    this.common.test('the payment page of a hall was opened');
    return this.common.intiatePaymentURL(address, navCtrl, undefined, undefined, due);
  }
}
