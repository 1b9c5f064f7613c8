import { Component, OnDestroy, OnInit, ViewChild, inject } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { IonContent, IonFooter } from '@ionic/angular';
import { stateToday, toIsoDay } from '../../common/util/days';
import { readTime } from '../../common/util/times';
import { ForeignMarkupPipe } from '../../components/foreign-markup/foreign-markup.pipe';
import { PageHeader } from '../../components/header/page-header.component';
import { LANG_ID } from '../../config/common/common.config';
import { DropDown } from '../../model/common/drop-down';
import { HallBookingReg, HallFields } from '../../model/halls/hall-booking';
import { PaymentPage } from '../../services/common/services/payment-page';
import { ToPay, toPay } from '../../services/common/services/payment-tap';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { HallCalendar } from '../../services/halls/hall-calendar';
import { REMOVE_SHIFT, recordToSave, reservationPayment } from '../../services/halls/hall-requests.service';
import { HeldShifts } from '../../services/halls/held-shifts';
import { ShiftBox, readTaken } from '../../services/halls/shifts';
import { ApplicantFields } from './applicant-fields.component';
import { Fact, HallFacts } from './hall-facts.component';
import { HallPage } from './hall-page';
import { HallPicker } from './hall-picker.component';
import { hallWords } from './hall-words';
import { HeldShiftList } from './held-shift-list.component';
import { CHOICE, reservationForm } from './reservation-form';
import { ACTIONS, Action, HEADINGS, LABELS, Mode, STEPS, Step } from './reservation-steps';
import { ShiftCalendar } from './shift-calendar.component';

const FACTS: Fact[] = [
  ['HALLBOOKING_CANCEL_CATEGORY', 'categoryCodeName'],
  ['HALLBOOKING_CHANGE_HALLNAME', 'hallCodeName'],
  ['HALLBOOKING_CHANGE_PURPOSEOFPROGRAM', 'purposeCodeName'],
];

const ofMonth = (day: Date) => ({ todayDate: toIsoDay(day), monthName: String(day.getMonth()) });

/** Reserves a hall: free shifts are found in a calendar, held for some minutes, and paid on the portal's page. */
@Component({
  selector: 'page-hall-booking-reg',
  imports: [ApplicantFields, ForeignMarkupPipe, HallFacts, HallPicker, HeldShiftList, IonContent, IonFooter, PageHeader,
    ReactiveFormsModule, ShiftCalendar, TranslatePipe],
  templateUrl: './hall-booking-reg.page.html',
  styleUrl: './halls.css',
})
export class HallBookingRegPage extends HallPage implements OnInit, OnDestroy {
  private readonly payments = inject(PaymentPage);
  private readonly listening = this.requests.beforeLogout(() => void this.release());
  @ViewChild(PageHeader, { static: true }) private readonly navBar!: PageHeader;
  @ViewChild(IonContent) private readonly content!: IonContent;
  @ViewChild(HallPicker) private readonly picker!: HallPicker;
  @ViewChild(ApplicantFields) private readonly applicant?: ApplicantFields;

  /** The halls of the citizen's own municipality, when the opener has asked for them. */
  categoryCodeList?: DropDown[];

  protected readonly user = this.common.getUserDetails();
  protected readonly words = hallWords(this.user.langId);
  protected readonly labels = LABELS;
  protected readonly facts = FACTS;
  protected readonly allFacts: Fact[] = [
    ...FACTS, ['HALLBOOKING_CANCEL_HALLADDRESS', 'hallAddress'],
    ['HALLBOOKING_REGSTERATION_HALLCAPACITY', 'subsectionCapacity'],
  ];
  readonly form = reservationForm(this.user.ulbCode);

  mode: Mode = 'choosing';
  protected readonly calendar = new HallCalendar(() => this.form.getRawValue());
  protected readonly held = new HeldShifts(() => void this.onHoldEnded(), () => this.isBusy);
  /** The answer to a save was lost: nobody knows whether the held shifts are reserved by now. */
  private mayBeReserved = false;

  ngOnInit(): void {
    this.common.translate();
  }

  ionViewDidEnter(): void {
    this.common.popWithConfirmation(this.navCtrl, this.navBar);
  }

  ngOnDestroy(): void {
    this.listening.unsubscribe();
    this.held.time.stop();
    void this.release();
  }

  // --- what shows ---

  protected get isCalendar(): boolean {
    return this.mode === 'calendar' || this.mode === 'noticeChoice';
  }

  protected get isNotice(): boolean {
    return this.mode === 'noticeContact';
  }

  /** Key of what stands above the shifts of the last answer; nothing while none are shown. */
  protected get heading(): string | undefined {
    return this.mode === 'locked' && !this.held.isGranted ? HEADINGS.shortlisted : HEADINGS[this.mode];
  }

  /** The time that is left, or else what the server has to say. */
  protected get isHoldShown(): boolean {
    return !!this.heading && this.held.isGranted;
  }

  protected get actions(): Action[] {
    const { isGranted } = this.held;
    const hidden: Partial<Record<Action, boolean>> = {
      notify: !this.calendar.isAnyTaken, loadFees: !isGranted, save: !isGranted,
    };
    return ACTIONS[this.mode].filter((action) => !hidden[action]);
  }

  /** While the shifts are held and no fees are known. */
  protected get remark(): string | undefined {
    return this.held.time.isRunning && this.mode !== 'feeForm' ? this.held.record['shortlistedMessage'] : undefined;
  }

  protected nameOfMonth(month: Date): string {
    return month.toLocaleDateString(this.words.locale, { month: 'long' });
  }

  // --- requests ---

  /** The record as the server knows it. A field without a value is left out. */
  private body(more: object = {}): HallBookingReg {
    const filled = Object.entries(this.form.getRawValue()).filter(([, value]) => value !== '' && value !== null);
    const { userId } = this.user;
    const isLocked = this.mode === 'locked' || this.mode === 'feeForm';
    return Object.assign(new HallBookingReg(), {
      createdByPostId: '10', userId, createdUserId: userId, locationCode: '1', langId: LANG_ID,
      ...ofMonth(this.calendar.month),
    }, this.held.record, isLocked && this.held.listed, Object.fromEntries(filled), more);
  }

  private ask(
    serviceName: string, more: object = {}, options: { bean?: string; quiet?: boolean; unanswered?: string } = {},
  ): Promise<HallFields | undefined> {
    const { bean = 'hallRegistrationBean', quiet, unanswered } = options;
    return this.requests.ask(serviceName, this.form.controls['ulbCode'].value,
      { [bean]: this.body({ serviceName, ...more }), receivedFrom: '3' }, { unanswered, quiet });
  }

  private askForTaken(month: Date, quiet = false): Promise<HallFields | undefined> {
    return this.ask('getshiftStatusDetails_AJAX', ofMonth(month), { bean: 'hallRegistrationBookingBean', quiet });
  }

  /** The shifts in the list, also those of an earlier try. */
  private get heldIds(): string {
    const ids = this.held.rows.map((row) => this.calendar.idOf(row));
    return (ids.every(Boolean) ? ids : this.calendar.selectedShortList).join(';');
  }

  // --- the calendar ---

  protected onHallChosen(): void {
    void this.once(() => this.gethalldetails());
  }

  /** Loads the calendar of the chosen hall and starts over with it. */
  async gethalldetails(): Promise<void> {
    this.startOver();
    if (!this.accepts(this.common.check(this.form, { only: CHOICE }))) {
      return;
    }
    const today = stateToday();
    const reply = await this.ask('saveHallShortlistedShift', ofMonth(today));
    if (reply) {
      this.held.take(reply);
      this.calendar.read(reply, today);
      this.mode = this.calendar.eventSource.length ? 'calendar' : 'choosing';
      if (this.mode === 'choosing' && !this.held.record['mainMessage']) {
        this.common.showToast(this.text('NO_RECORD'));
      }
    }
  }

  /** Nothing is chosen and nothing held. Who may have reserved something hears it before anything else is chosen. */
  private startOver(): void {
    if (this.mayBeReserved) {
      void this.common.tellUnanswered();
    }
    this.mode = this.calendar.eventSource.length ? 'calendar' : 'choosing';
    this.calendar.startOver();
    this.held.startOver();
    this.mayBeReserved = false;
  }

  private async goBack(): Promise<void> {
    await this.common.waitFor(this.release());
    await this.gethalldetails();
  }

  /**
   * Who goes away from held shifts gives them back: else nobody could have them until their time is over, the citizen
   * included.
   */
  private async release(): Promise<void> {
    const isOwn = this.user.userId === this.common.getUserDetails().userId;
    const isHeld = isOwn && !this.isNotice && !this.mayBeReserved;
    const selectedShortList = this.heldIds;
    const rows = this.held.giveBack();
    await this.requests.release(this.form.controls['ulbCode'].value, isHeld ? rows.map(({ shortlistedId }) =>
      this.body({ serviceName: REMOVE_SHIFT, selectedShortList, shortlistedId })) : []);
  }

  /** Back to the choice of a hall. */
  private reset(): void {
    void this.release();
    this.calendar.clear();
    this.startOver();
    this.held.record = {};
    this.picker.reset();
  }

  /** The month changes when its taken shifts are known. */
  async onMonthSelect(month: Date, quiet = false): Promise<void> {
    const reply = await this.askForTaken(month, quiet);
    if (reply) {
      this.calendar.showMonth(month, reply['shiftStatusString']);
    }
  }

  protected onMonth(month: Date): void {
    void this.once(() => this.onMonthSelect(month));
  }

  onShiftChecked({ id }: ShiftBox): void {
    this.calendar.tick(id);
  }

  // --- steps ---

  run(action: Action): void {
    const others: Partial<Record<Action, () => unknown>> = {
      notify: () => this.notify(), save: () => this.save(), goBack: () => this.goBack(), reset: () => this.reset(),
    };
    void this.once(others[action] ?? (() => this.go(action as Step)));
  }

  private notify(): void {
    this.mode = 'noticeChoice';
    this.calendar.startOver({ forNotice: true });
  }

  private async go(name: Step): Promise<void> {
    const { service, names, leadsTo, unanswered } = STEPS[name];
    const selectedShortList = names === 'ticked' ? this.calendar.selectedShortList.join(';') : this.heldIds;
    if (!selectedShortList) {
      this.accepts({ field: 'selectedShortList', message: 'SELECTEDSHIFT' });
      return;
    }
    if (name === 'saveNotice' && !this.accepts(this.applicant!.fault())) {
      return;
    }
    if (name === 'askNotice' || name === 'loadFees') {
      this.offerOwnContact();
    }
    const reply = await this.ask(service, names && { selectedShortList }, { unanswered });
    if (reply && leadsTo) {
      this.goOn(leadsTo, reply);
    } else if (reply) {
      void this.common.tell('HALL_NOTIFY_SAVED', 'SUCCESS');
      void this.common.onPopView(this.navCtrl);
    } else if (this.isCalendar) {
      // Somebody else may have been quicker: the calendar shows which shift has gone.
      await this.onMonthSelect(this.calendar.month, true);
    }
  }

  private goOn(mode: Mode, reply: HallFields): void {
    if (this.held.isEmptyConsent(reply)) {
      void this.common.tellFailure();
      return;
    }
    this.mode = mode;
    this.held.take(reply);
    if (!this.held.rows.length) {
      this.held.record['mainMessage'] ||= this.text('SESSIONTIMEOUT');
    }
    this.calendar.read(reply);
    this.calendar.addCodes(this.held.rows);
    void this.content.scrollToTop();
  }

  protected async remove(row: HallFields): Promise<void> {
    // Their time may have ended while the question stood there.
    if (await this.agrees('CONFIRM_SHIFT_DELETE') && this.held.rows.includes(row)) {
      await this.once(() => this.removeHeld(row));
    }
  }

  private async agrees(question: string): Promise<boolean> {
    const buttons = [this.text('NEWSHOPS_EST_NO'), this.text('NEWSHOPS_EST_YES')];
    return await this.showButtons(this.text('CONFIRM_TITLE'), this.text(question), buttons) === 1;
  }

  private async removeHeld(row: HallFields): Promise<void> {
    const { shortlistedId } = row;
    const service = this.isNotice ? 'getSelectedHallShiftForNotifyRemovePortalApp' : REMOVE_SHIFT;
    const reply = await this.ask(service, { selectedShortList: this.heldIds, shortlistedId });
    if (reply) {
      this.calendar.drop(row);
      this.held.takeWithout(row, reply);
      this.calendar.read(reply);
      this.calendar.addCodes(this.held.rows);
      if (!this.held.rows.length) {
        await this.gethalldetails();
      }
    }
  }

  /** A citizen who is elsewhere is told on the way back. */
  private async onHoldEnded(): Promise<void> {
    if (await this.navCtrl.answer(Promise.resolve(true))) {
      if (!this.mayBeReserved) {
        void this.common.tell('SESSIONTIMEOUT', 'TIMEOUT');
      }
      await this.once(() => this.gethalldetails());
    }
  }

  private offerOwnContact(): void {
    const { fullName, mobileNo, emailId } = this.user;
    Object.entries({ applicantName: fullName, mobileNo, email: emailId }).forEach(([name, value]) => {
      if (!this.form.controls[name].value) {
        this.form.controls[name].setValue(value ?? '');
      }
    });
  }

  // --- save and payment ---

  private async save(): Promise<void> {
    if (!this.accepts(this.applicant!.fault()) || !await this.payments.mayBegin(this.due())
      || (this.mayBeReserved && !await this.maySendAgain())) {
      return;
    }
    const docAttachmentId = await this.applicant!.upload();
    if (docAttachmentId) {
      await this.sendReservation(docAttachmentId);
    }
  }

  private due(regNo?: unknown): ToPay {
    return toPay(`hall ${this.held.record['groupCode']}`, this.text('HALLBOOKING_REGISTERATION'), regNo, this.held.total);
  }

  /** Before a reservation goes once more whose answer was lost: nobody shall book and pay twice. */
  private async maySendAgain(): Promise<boolean> {
    return await this.isBooked() === false && await this.agrees('HALL_SEND_AGAIN');
  }

  /**
   * Whether the held shifts are booked by now, which ends this reservation; nothing when the server doesn't say. Any
   * other state may be that of shifts that are only held. The server names nobody: a booking is the citizen's own for
   * certain only while the citizen holds the shifts.
   */
  private async isBooked(quiet = false): Promise<boolean | undefined> {
    const [row] = this.held.rows;
    const reply = await this.askForTaken(readTime(row['bookingDateStr']) ?? this.calendar.month, quiet);
    const { booked } = readTaken(reply?.['shiftStatusString']);
    if (!this.heldIds.split(';').some((id) => booked.includes(id))) {
      return reply && false;
    }
    if (this.held.time.isRunning) {
      await this.common.onPopView(this.navCtrl);
      this.tellSaved({}, false);
    } else {
      await this.gethalldetails();
    }
    return true;
  }

  private async sendReservation(docAttachmentId: string): Promise<void> {
    const record = this.body({ docAttachmentId });
    const answer = await this.requests.save('saveHallReservationFromMobileApp', record['ulbCode'],
      { hallRegistrationBean: JSON.stringify(recordToSave(record)), receivedFrom: '3' }, 'P',
      // The first one may have come late, and have taken the shifts.
      async () => this.mayBeReserved && !!await this.isBooked(true));
    this.mayBeReserved ||= !answer;
    if (answer?.result !== '1') {
      return;
    }
    const saved: HallFields | undefined = answer.resultObj?.['HallRegistrationBean'];
    const due = this.due(saved?.['regNo']);
    this.mode = 'saved';
    this.held.startOver();
    Object.assign(this.held.record, saved);
    // Nothing can be lost any more.
    this.common.goToHomePage(this.navCtrl, this.navBar);
    if (saved) {
      void this.requests.pay(reservationPayment({ ...record, ...saved }, this.user), due, this.navCtrl)
        .then((wasOpened) => this.tellSaved(saved, wasOpened));
    } else {
      await this.common.onPopView(this.navCtrl);
      this.tellSaved({}, false);
    }
  }

  private text(key: string): string {
    return this.common.translateKey(key);
  }
}
