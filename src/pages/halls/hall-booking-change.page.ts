/*
 * Takes chosen bookings of a reservation through three stages: selection, rows and charges.
 * onChangeBtn makes a ChangeRow of each booking the server returns, the row methods load shifts
 * and ask whether one is free, price writes the rows into record and shows the costs, and
 * prceedToChange saves record and opens the payment. The stages share record, so what is saved is
 * what price last wrote there. A save without an answer sets mayHaveMoved, and from then on the
 * server is asked where the bookings stand before anything is sent again.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { IonContent, IonFooter } from '@ionic/angular';
import { stateToday, toIsoDay } from '../../common/util/days';
import { shownDay } from '../../common/util/times';
import { heldRows } from '../../common/util/rows';
import { amountOf, rupees } from '../../common/util/rupees';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { LANG_ID } from '../../config/common/common.config';
import { HallBookingChange, HallFields, Shift } from '../../model/halls/hall-booking';
import { option } from '../../services/common/db/drop-down.service';
import { PaymentPage } from '../../services/common/services/payment-page';
import { ToPay, toPay } from '../../services/common/services/payment-tap';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { changePayment } from '../../services/halls/hall-requests.service';
import { bookedDay, bookedTime, bookingsOf, foundRecord } from '../../services/halls/registration';
import { lastDay, shiftTitle } from '../../services/halls/shifts';
import { BookingList } from './booking-list.component';
import { ChangeRow } from './change-row';
import { ADDRESS, APPLICANT, HALL, HallFacts } from './hall-facts.component';
import { HallPage } from './hall-page';
import { hallWords } from './hall-words';

/** What the price of a change depends on. */
const PRICED = [
  'oldBookingIdList', 'hbShortlistedTempBeanList', 'hallCode', 'categoryCode', 'subsectionCode', 'purposeCode', 'regNo',
];

/** Moves bookings to other days: they are chosen, get a new day and shift each, and what it costs is paid. */
@Component({
  selector: 'page-hall-booking-change',
  imports: [BookingList, Field, HallFacts, IonContent, IonFooter, PageHeader, ReactiveFormsModule, TranslatePipe],
  templateUrl: './hall-booking-change.page.html',
  styleUrl: './halls.css',
})
export class HallBookingChangePage extends HallPage implements OnInit {
  private readonly payments = inject(PaymentPage);
  @ViewChild(PageHeader, { static: true }) private readonly navBar!: PageHeader;
  @ViewChild(IonContent) private readonly content!: IonContent;

  /** What the search has found; forms of the local database give it under a name of their own. */
  hallChangeRegistrationModel?: HallFields;
  preloadedFormData?: HallFields;

  private readonly userId = this.common.getUserDetails().userId;
  protected readonly words = hallWords(this.common.getUserDetails().langId);
  protected readonly facts = { HALL, PERSON: [...APPLICANT, ...ADDRESS] };
  protected readonly rupees = rupees;
  protected readonly bookedTime = bookedTime;

  protected stage: 'selection' | 'rows' | 'charges' = 'selection';
  protected record = new HallBookingChange();
  protected bookings: HallFields[] = [];
  protected rows: ChangeRow[] = [];
  protected old: HallFields[] = [];
  protected new: HallFields[] = [];
  /** The answer to the last change was lost. */
  private mayHaveMoved = false;

  ngOnInit(): void {
    this.common.translate();
    const found = this.hallChangeRegistrationModel ?? this.preloadedFormData;
    // Assigning into the existing record keeps the defaults of HallBookingChange for fields the
    // found reservation lacks.
    Object.assign(this.record, foundRecord(found, this.common.getUlbCode(), this.userId));
    this.bookings = bookingsOf(this.record['hbBookingDtlsBeanList']);
  }

  ionViewDidEnter(): void {
    this.common.popWithConfirmation(this.navCtrl, this.navBar);
  }

  /**
   * Both limits are worked out anew on each read, so they move on when the page stays open past
   * midnight.
   */
  protected get minDate(): string {
    return toIsoDay(stateToday());
  }

  protected get maxDate(): string {
    return toIsoDay(lastDay(stateToday()));
  }

  /**
   * Each row is judged with the whole list at hand, so its status can depend on what the other
   * rows have chosen. Without rows this is true.
   */
  protected get isShiftAvailabel(): boolean {
    return this.rows.every((row) => row.statusAmong(this.rows) === 'Available');
  }

  /**
   * An empty status is returned as it is, since there are no words to look up for it.
   */
  protected nameOf(status: ChangeRow['status']): string {
    return status && this.words.statuses[status];
  }

  protected shownDay({ booking }: ChangeRow): string {
    return shownDay(bookedDay(booking));
  }

  private ask(serviceName: string, fields: object): Promise<HallFields | undefined> {
    return this.requests.ask(serviceName, this.record['ulbCode'], fields);
  }

  private show(stage: typeof this.stage): void {
    this.stage = stage;
    void this.content.scrollToTop();
  }

  // --- which bookings ---

  onChangeBtn(): Promise<void> {
    return this.once(async () => {
      if (!this.hasChosen(this.record)) {
        return;
      }
      const reply = await this.ask('loadSelectedHallChangeRegPortalApp', { hallChangeRegistrationBean: this.record });
      const chosen = heldRows<HallFields>(reply?.['hbBookingDtlsBeanList']);
      if (chosen.length) {
        this.rows = chosen.map((booking) => new ChangeRow(booking));
        this.show('rows');
      } else if (reply) {
        // The server answered but named no booking to move. When there is no reply at all, nothing
        // is told here.
        void this.common.tellFailure();
      }
    });
  }

  goBack(): void {
    this.show('selection');
    // Drops what price wrote and the chosen ids, so that the next choice starts without old rows,
    // amounts or group code. A group code left behind would give the next change the due of this
    // one. mayHaveMoved stays, because a lost save may still have arrived.
    const cleared = { hbShortlistedTempBeanList: [], bookingDateList: [], shiftCodeList: [], oldBookingIdList: [] };
    Object.assign(this.record, cleared, { selectedBookingId: [], transferCharges: undefined, adjustedAmount: undefined,
      netAmount: undefined, groupCode: undefined });
  }

  // --- new days and shifts ---

  async onDateSelect(row: ChangeRow): Promise<void> {
    // A shift picked for the former day must not count for the new one.
    row.shift.setValue('');
    // The day is read once, so both limits belong to the same date even around midnight.
    const today = stateToday();
    const side = row.sideOf(today, lastDay(today));
    // A side below 0 means too early and one above 0 too late; both empty the day. Exactly 0 is
    // within the limits and loads the shifts. If sideOf gives nothing, neither branch runs.
    if (side) {
      row.day.setValue('');
      void this.common.tell(side < 0 ? 'BOOKINGDATEFUTURE' : 'HALL_DAY_TOO_LATE', 'Error');
    } else if (side === 0) {
      await this.loadShifts(row);
    }
  }

  async loadShifts(row: ChangeRow): Promise<void> {
    // The whole record is sent as the question, so the subsection of this row has to be put there
    // first.
    this.record['subsectionCode'] = row.booking['subsectionCode'];
    const reply = await this.ask('GetHallbookingShiftList_AJAX', { hbShiftMstBean: this.record });
    // Without a list in the reply the row keeps the shifts it had, and askAgain can repeat the
    // question.
    if (reply?.['hbShiftMstBeanList']) {
      row.shifts = heldRows<Shift>(reply['hbShiftMstBeanList'])
        .map((shift) => option(shift.shiftCode, shiftTitle(shift)));
    }
  }

  async onShiftSelect(row: ChangeRow): Promise<void> {
    // Both values are read before the wait and handed to take with the reply, so the row learns
    // which day and shift the answer is about, even if the fields have changed meanwhile.
    const [day, shift] = [row.day.value, row.shift.value];
    // onDateSelect empties the shift; there is nothing to ask until another is picked.
    if (!shift) {
      return;
    }
    this.record['subsectionCode'] = row.booking['subsectionCode'];
    const { categoryCode, hallCode, subsectionCode, purposeCode } = this.record;
    const reply = await this.ask('getAvailabilityOfHallByAjax', { hallRegistrationBookingBean: {
      categoryCode, hallCode, subsectionCode, purposeCode,
      bookingDateList: [day], shiftCodeList: [shift],
    } });
    if (reply) {
      row.take(reply, day, shift);
    }
  }

  /** For a question that had no answer. */
  askAgain(row: ChangeRow): Promise<void> {
    // A row without shifts is still waiting for their list; one that has them can only lack the
    // answer about availability.
    return row.shifts.length ? this.onShiftSelect(row) : this.loadShifts(row);
  }

  // --- what it costs ---

  onFinalProcessBtnSelected(): Promise<void> {
    return this.once(() => this.price());
  }

  private async price(): Promise<void> {
    const { record, rows } = this;
    // All four lists are built from the same rows in the same order, so one index means one move
    // in each: a booking 301 that goes to 2027-03-06 has its old id and its new day at the same
    // place.
    Object.assign(record, {
      hbShortlistedTempBeanList: rows.map((row) => row.toBooking(record, this.userId)),
      bookingDateList: rows.map(({ day }) => day.value),
      shiftCodeList: rows.map(({ shift }) => shift.value),
      oldBookingIdList: rows.map(({ booking }) => booking['bookingId']),
    });
    // Just the fields in PRICED are taken from record, not amounts of an earlier pricing.
    const asked = Object.fromEntries(PRICED.map((field) => [field, record[field]]));
    const reply = await this.ask('getShortlistChangeRegistrationAjax', { hallChangeRegistrationBean: {
      ...asked, langId: LANG_ID, ulbCode: record['ulbCode'], userId: this.userId, locationCode: '1', createdPostCode: '10',
    } });
    if (reply) {
      const { transferCharges, adjustedAmount, netAmount, hallChangeRegistrationBean: changed } = reply;
      // If the reply has no changed registration, groupCode becomes undefined and prceedToChange
      // falls back on the days and shifts.
      Object.assign(record, { transferCharges, adjustedAmount, netAmount, groupCode: changed?.groupCode });
      // The server need not name the bookings again.
      const named = (...lists: unknown[]) => lists.map((list) => bookingsOf(list)).find(({ length }) => length) ?? [];
      // named takes the first list that holds bookings. If the reply brings a price alone, the old
      // side comes from the rows, say 2027-03-05, and the new side from what was just sent, say
      // 2027-03-06.
      this.old = named(reply['oldBookingDtlsList'], rows.map(({ booking }) => booking));
      this.new = named(changed?.hbShortlistedTempBeanList, record['hbShortlistedTempBeanList']);
      this.show('charges');
    }
  }

  prceedToChange(): Promise<void> {
    return this.once(async () => {
      const { regNo, netAmount, bookingDateList, shiftCodeList } = this.record;
      // The due must tell one change of a reservation from another. Without a group code the days
      // and shifts are joined: 2027-03-06 with shift 41 gives '2027-03-06,41', and another day
      // gives another key.
      const change = this.record['groupCode'] ?? [bookingDateList, shiftCodeList].join();
      const due = toPay(`change ${change}`, this.common.translateKey('CHANGE_HALL_RESER'), regNo, netAmount);
      // The payment is checked first; the server is asked about the bookings only after a lost
      // answer. The save needs both to agree.
      if (await this.payments.mayBegin(due) && (!this.mayHaveMoved || await this.isUnmoved())) {
        await this.save(due);
      }
    });
  }

  /** Before a change goes once more whose answer was lost: nobody shall pay twice. */
  private async isUnmoved(): Promise<boolean> {
    const reply = await this.ask('loadHallChangeRegistrationPortalApp', { hallChangeRegistrationBean: this.record });
    // A booking may keep its id when it moves.
    const placeOf = (one: HallFields) => [one['bookingId'], bookedDay(one), bookedTime(one)].join(' ');
    const places = bookingsOf(reply?.['hallRegistrationBean']?.hbBookingDtlsBeanList).map(placeOf);
    // bookings is filled once in ngOnInit and so still holds the old places. If 301 stood on
    // 2027-03-05 and the server now has it on 2027-03-06, or no longer lists it, its place is not
    // found. One such booking is enough to treat the change as done.
    const isUnmoved = this.bookings.filter(({ bookingId }) => this.record.selectedBookingId.includes(bookingId))
      .every((one) => places.includes(placeOf(one)));
    if (reply && !isUnmoved) {
      await this.common.onPopView(this.navCtrl);
      this.tellMoved();
    }
    // Without a reply nobody knows where the bookings stand, so the save is held back and the page
    // stays for another try.
    return !!reply && isUnmoved;
  }

  private async save(due: ToPay): Promise<void> {
    const answer = await this.requests.save('saveHallChangeRegistrationMobileApp', this.record['ulbCode'],
      { hallChangeRegistrationBean: JSON.stringify(this.record) }, 'P');
    // Once set, the flag stays: a later answer, such as a refusal, does not prove that the lost
    // request never arrived.
    this.mayHaveMoved ||= !answer;
    const saved: HallFields | undefined = answer?.resultObj?.['hallChangeRegistrationBean'];
    // A returned registration leads on to payment. Result '1' without one still means that the
    // bookings have moved, but there is nothing to build a payment from. Otherwise the page stays
    // at the charges.
    if (saved) {
      const address = changePayment(saved, this.common.getUserDetails());
      // The payment is not awaited, so prceedToChange ends while it is still being opened; the
      // message follows when that is settled.
      void this.requests.pay(address, due, this.navCtrl).then((wasOpened) => this.tellMoved(wasOpened));
    } else if (answer?.result === '1') {
      await this.common.onPopView(this.navCtrl);
      this.tellMoved();
    }
  }

  /** The bookings have moved, whatever becomes of the payment page. */
  private tellMoved(wasPageOpened = false): void {
    // -400 and 0 get the plain message. A price that cannot be read is undefined and goes the way
    // of 2200, where payment is mentioned, rather than being taken for nothing to pay.
    const price = amountOf(this.record['netAmount']);
    // Who gets money back has nothing to pay either.
    if (price !== undefined && price <= 0) {
      void this.common.tellSaved('REQUESTSAVED', 'SUCCESS');
    } else {
      this.tellSaved(this.record, wasPageOpened);
    }
  }
}
