import { Component, OnDestroy, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent, IonFooter } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { toIsoDay } from '../../common/util/days';
import { listOf } from '../../common/util/rows';
import { amountOf, rupees, toPaise } from '../../common/util/rupees';
import { readTime } from '../../common/util/times';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { NumberText } from '../../components/field/number-text.directive';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { findField } from '../../components/slides/find-field';
import { AddressFields, AddressNames } from '../../components/place/address-fields.component';
import { HOME_COUNTRY, HOME_STATE, LANG_ID } from '../../config/common/common.config';
import { DropDown } from '../../model/common/drop-down';
import { HallBookingReg, HallFields } from '../../model/halls/hall-booking';
import { PaymentPage } from '../../services/common/services/payment-page';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { HallCalendar } from '../../services/halls/hall-calendar';
import { HallRequests, recordToSave, reservationPayment } from '../../services/halls/hall-requests.service';
import { Hold } from '../../services/halls/hold';
import { ShiftBox } from '../../services/halls/shifts';
import { AttachmentPage } from '../common/attachment/attachment.page';
import { CardRow } from '../common/search-status/card-lines';
import { SearchStatusPage } from '../common/search-status/search-status.page';
import { PINCODE, email, mobile, needed, text } from '../common/wizard/fields';
import { Fact, HallFacts } from './hall-facts.component';
import { HallPicker } from './hall-picker.component';
import { hallWords } from './hall-words';
import { ACTIONS, Action, HEADINGS, LABELS, Mode, STEPS, Step } from './reservation-steps';
import { ShiftCalendar } from './shift-calendar.component';

const CHOICE = ['ulbCode', 'categoryCode', 'hallCode', 'purposeCode', 'subsectionCode'];
const FACTS: Fact[] = [
  ['HALLBOOKING_CANCEL_CATEGORY', 'categoryCodeName'],
  ['HALLBOOKING_CHANGE_HALLNAME', 'hallCodeName'],
  ['HALLBOOKING_CHANGE_PURPOSEOFPROGRAM', 'purposeCodeName'],
];
const CONTACT = ['applicantName', 'mobileNo', 'email'];
/** What a reply says of the hall, under the names by which the record keeps it. */
const TOLD: Record<string, string> = {
  mainMessage: 'mainMessage', blockHallMessage: 'blockHallMessage', shortlistedMessage: 'shortlistedMessage',
  hallCodeName: 'hallName', categoryCodeName: 'categoryName', purposeCodeName: 'purposeName', hallAddress: 'hallAddress',
};

const ofMonth = (day: Date) => ({ todayDate: toIsoDay(day), monthName: String(day.getMonth()) });

const isConsent = (reply: HallFields) => String(reply['successFlag'] ?? '1') === '1';

/** Reserves a hall: free shifts are found in a calendar, held for some minutes, and paid on the portal's page. */
@Component({
  selector: 'page-hall-booking-reg',
  imports: [AddressFields, AttachmentPage, Field, HallFacts, HallPicker, IonContent, IonFooter, NumberText, PageHeader,
    ReactiveFormsModule, SearchStatusPage, ShiftCalendar, TranslatePipe],
  templateUrl: './hall-booking-reg.page.html',
  styleUrl: './halls.css',
})
export class HallBookingRegPage extends BaseComponent implements OnInit, OnDestroy {
  private readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  private readonly requests = inject(HallRequests);
  private readonly payments = inject(PaymentPage);
  private readonly stopListening = this.requests.whenPaid(() => void this.checkBookingStatus());
  @ViewChild(PageHeader, { static: true }) private readonly navBar!: PageHeader;
  @ViewChild(IonContent) private readonly content!: IonContent;
  @ViewChild(HallPicker) private readonly picker!: HallPicker;
  @ViewChild(SearchStatusPage) private readonly list?: SearchStatusPage;
  @ViewChild(AddressFields) private readonly address?: AddressFields;
  @ViewChild(AttachmentPage) private readonly attachment?: AttachmentPage;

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
  protected readonly rupees = rupees;
  protected readonly addressNames: AddressNames = {
    house: 'houseName', street: 'streetName', landmark: 'landmarkName', area: 'areaName', country: 'countryId',
    state: 'stateId', district: 'districtId', city: 'cityId', pincode: 'pincode',
  };
  protected readonly addressLabels = {
    house: 'HALLBOOKING_FINAL_BUILDING_APPARTMENT_NO', street: 'HALLBOOKING_FINAL_STREETNAME',
    landmark: 'HALLBOOKING_FINAL_LANDMARK', area: 'HALLBOOKING_FINAL_AREANAME',
  };
  readonly form = new FormGroup({
    ulbCode: needed(this.user.ulbCode ?? ''),
    categoryCode: needed(),
    hallCode: needed(),
    purposeCode: needed(),
    subsectionCode: text(),
    applicantName: needed('', KelmoraValidators.validName),
    mobileNo: mobile(),
    email: email(),
    numOfGuest: needed('', Validators.maxLength(4)),
    houseName: needed(),
    streetName: text(),
    landmarkName: text(),
    areaName: needed(),
    countryId: needed(HOME_COUNTRY),
    stateId: needed(HOME_STATE),
    districtId: needed(),
    cityId: needed(),
    pincode: needed('', PINCODE),
  }) as FormGroup;

  mode: Mode = 'choosing';
  /** What the server has said, beside what stands in the form. */
  protected record: HallFields = {};
  /** The server's consent: without "1" there is no way on. */
  private successFlag = '1';

  protected readonly calendar = new HallCalendar(() => this.form.getRawValue());

  /** The shifts that the server holds for the citizen, or will tell of. */
  private held: HallFields[] = [];
  protected rows: CardRow[] = [];
  protected readonly rowLabels = [...this.words.rows, this.words.total, this.words.remark, 'hidden'];
  protected totalFee = 0;

  private isSending = false;
  protected readonly hold = new Hold(() => void this.onHoldEnded(), () => this.isSending);

  ngOnInit(): void {
    this.common.translate();
  }

  ionViewDidEnter(): void {
    this.common.popWithConfirmation(this.navCtrl, this.navBar);
  }

  ngOnDestroy(): void {
    this.stopListening();
    this.hold.stop();
  }

  // --- what shows ---

  protected get isCalendar(): boolean {
    return this.mode === 'calendar' || this.mode === 'noticeChoice';
  }

  /** Key of what stands above the held shifts; nothing while none are shown. */
  protected get heading(): string | undefined {
    return HEADINGS[this.mode];
  }

  /** The time that is left, or else what the server has to say. */
  protected get isHoldShown(): boolean {
    return !!this.heading && this.successFlag === '1';
  }

  protected get actions(): Action[] {
    const hidden: Partial<Record<Action, boolean>> = {
      notify: !this.calendar.isAnyTaken, loadFees: this.successFlag !== '1', save: this.successFlag !== '1',
    };
    return ACTIONS[this.mode].filter((action) => !hidden[action]);
  }

  protected get mayRemove(): boolean {
    return this.mode === 'shortlisted' || this.mode === 'noticeContact';
  }

  protected nameOfMonth(month: Date): string {
    return month.toLocaleDateString(this.words.locale, { month: 'long' });
  }

  // --- requests ---

  /** The record as the server knows it. A field without a value is left out. */
  private body(more: object = {}): HallBookingReg {
    const filled = Object.entries(this.form.getRawValue()).filter(([, value]) => value !== '' && value !== null);
    const { userId } = this.user;
    return Object.assign(new HallBookingReg(), {
      createdByPostId: '10', userId, createdUserId: userId, locationCode: '1', langId: LANG_ID,
      ...ofMonth(this.calendar.month),
    }, this.record, Object.fromEntries(filled), more);
  }

  private async ask(
    serviceName: string, more: object = {}, bean = 'hallRegistrationBean', quiet = false,
  ): Promise<HallFields | undefined> {
    this.isSending = true;
    try {
      return await this.requests.ask(serviceName, this.form.controls['ulbCode'].value,
        { [bean]: this.body({ serviceName, ...more }), receivedFrom: '3' }, { unanswered: undefined, quiet });
    } finally {
      this.isSending = false;
    }
  }

  private get shiftText(): { selectedShortList: string } {
    return { selectedShortList: this.calendar.selectedShortList.join(';') };
  }

  // --- the calendar ---

  /** Loads the calendar of the chosen hall and starts over with it. */
  async gethalldetails(): Promise<void> {
    this.startOver();
    if (!this.isComplete(CHOICE)) {
      return;
    }
    const today = new Date();
    const reply = await this.ask('saveHallShortlistedShift', ofMonth(today));
    if (reply) {
      this.takeReply(reply, today);
      this.mode = this.calendar.eventSource.length ? 'calendar' : 'choosing';
      if (this.mode === 'choosing' && !this.record['mainMessage']) {
        this.common.showToast(this.text('NO_RECORD'));
      }
    }
  }

  /** Nothing is chosen and nothing held; the server's group stays, so that it knows whose shifts it held. */
  private startOver(): void {
    this.hold.stop();
    this.mode = this.calendar.eventSource.length ? 'calendar' : 'choosing';
    this.calendar.startOver();
    this.showRows([]);
    this.record = { groupCode: this.record['groupCode'], blockHallMessage: this.record['blockHallMessage'] };
  }

  /** Back to the choice of a hall. */
  private reset(): void {
    this.calendar.clear();
    this.startOver();
    this.record = {};
    this.picker.reset();
  }

  /** The month changes when its taken shifts are known. */
  async onMonthSelect(month: Date, quiet = false): Promise<void> {
    const reply = await this.ask(
      'getshiftStatusDetails_AJAX', ofMonth(month), 'hallRegistrationBookingBean', quiet);
    if (reply) {
      this.calendar.showMonth(month, reply['shiftStatusString']);
    }
  }

  onShiftChecked({ id }: ShiftBox): void {
    this.calendar.tick(id);
  }

  // --- steps ---

  run(action: Action): void {
    if (this.isSending) {
      return;
    }
    const others: Partial<Record<Action, () => unknown>> = {
      notify: () => this.notify(), save: () => this.save(), goBack: () => this.gethalldetails(),
      reset: () => this.reset(),
    };
    void (others[action] ?? (() => this.go(action as Step)))();
  }

  private notify(): void {
    this.mode = 'noticeChoice';
    this.calendar.startOver({ forNotice: true });
  }

  private async go(name: Step): Promise<void> {
    const step = STEPS[name];
    if (!this.calendar.selectedShortList.length && !this.held.length) {
      void this.common.tell('SELECTEDSHIFT');
      return;
    }
    if (name === 'saveNotice' && !this.isComplete(CONTACT)) {
      return;
    }
    if (name === 'askNotice' || name === 'loadFees') {
      this.offerOwnContact();
    }
    const reply = await this.ask(step.service, step.withShifts && this.shiftText);
    if (reply && step.leadsTo) {
      this.goOn(step.leadsTo, reply);
    } else if (reply) {
      void this.common.tell('HALL_NOTIFY_SAVED', 'SUCCESS');
      void this.common.onPopView(this.navCtrl);
    } else if (this.isCalendar) {
      // Somebody else may have been quicker: the calendar shows which shift has gone.
      await this.onMonthSelect(this.calendar.month, true);
    }
  }

  private goOn(mode: Mode, reply: HallFields): void {
    // Consent without shifts is none: a reservation of nothing could be saved and paid.
    if (isConsent(reply) && !listOf(reply['hbShortlistedTempBeanList']).length) {
      void this.common.tellFailure();
      return;
    }
    this.mode = mode;
    this.takeReply(reply);
    if (mode === 'feeForm' && this.form.value.numOfGuest) {
      // Typed for another hall, perhaps.
      this.onChangeNoOfGuest();
    }
    void this.content.scrollToTop();
  }

  private takeReply(reply: HallFields, today?: Date): void {
    const { record } = this;
    record['groupCode'] = reply['HallRegistrationBean']?.groupCode ?? record['groupCode'];
    this.successFlag = String(reply['successFlag'] ?? '1');
    if (this.successFlag === '1' && reply['sessionExpireTime']) {
      record['sessionExpireTime'] = reply['sessionExpireTime'];
      this.hold.start(reply['sessionExpireTime']);
    }
    Object.entries(TOLD).forEach(([field, key]) => (record[field] = reply[key]));
    const [part] = listOf<HallFields>(reply['hbHallSubsectionMstBeanList']);
    if (part) {
      record['subsectionCapacity'] = part['subsectionCapacity'];
    }
    const held = listOf<HallFields>(reply['hbShortlistedTempBeanList']);
    if (held.length) {
      this.showRows(held);
    }
    this.calendar.read(reply, today);
  }

  /** The shifts as cards. Once they are locked, their codes and days go with the reservation. */
  private showRows(held: HallFields[]): void {
    this.held = held.filter((row) => row['subsectionCodeName']);
    const { shortlistedMessage } = this.record;
    this.rows = this.held.map((row) => ({
      subsectionCodeName: row['subsectionCodeName'],
      bookingDateStr: row['bookingDateStr'],
      shiftTiming: row['shiftTiming'],
      totalFee: rupees(row['totalFee']),
      remark: (this.hold.isRunning && this.mode !== 'feeForm' ? shortlistedMessage : this.feesOf(row)) || '–',
      hidden: row,
    }));
    this.totalFee = toPaise(this.held.reduce((sum, row) => sum + (amountOf(row['totalFee']) ?? 0), 0));
    const isLocked = this.mode === 'locked' || this.mode === 'feeForm';
    this.record['shiftCodeList'] = isLocked ? this.held.map((row) => String(row['shiftCode'])) : [];
    this.record['bookingDateList'] = isLocked ? this.held.map((row) => row['bookingDateStr']) : [];
    this.list?.setSearchList(this.rows, this.rowLabels);
  }

  private feesOf(row: HallFields): string {
    return Object.entries(this.words.fees).filter(([key]) => row[key] !== undefined && row[key] !== null)
      .map(([key, name]) => `${name} : ${rupees(row[key])}`).join(', ');
  }

  async remove({ hidden: row }: CardRow): Promise<void> {
    const buttons = [this.text('NEWSHOPS_EST_NO'), this.text('NEWSHOPS_EST_YES')];
    const answer = await this.showButtons(this.text('CONFIRM_TITLE'), this.text('CONFIRM_SHIFT_DELETE'), buttons);
    if (answer !== 1 || !this.held.includes(row)) {
      return;
    }
    const { shortlistedId } = row;
    const service = this.mode === 'noticeContact' ? 'getSelectedHallShiftForNotifyRemovePortalApp'
      : 'getShortlistedShiftRemovePortalApp';
    const reply = await this.ask(service, { ...this.shiftText, shortlistedId });
    if (!reply) {
      return;
    }
    const day = readTime(row['bookingDateStr']);
    if (day) {
      this.calendar.untick(day, row['shiftCode']);
    }
    this.takeReply(reply);
    this.showRows(this.held.filter((one) => one['shortlistedId'] !== shortlistedId));
    if (!this.held.length) {
      await this.gethalldetails();
    }
  }

  /** A citizen who is elsewhere is told on the way back. */
  private async onHoldEnded(): Promise<void> {
    if (await this.navCtrl.answer(Promise.resolve(true))) {
      void this.common.tell('SESSIONTIMEOUT', 'TIMEOUT');
      await this.gethalldetails();
    }
  }

  // --- the applicant ---

  private offerOwnContact(): void {
    const { fullName, mobileNo, emailId } = this.user;
    Object.entries({ applicantName: fullName, mobileNo, email: emailId }).forEach(([name, value]) => {
      if (!this.form.controls[name].value) {
        this.form.controls[name].setValue(value ?? '');
      }
    });
  }

  private isComplete(names: string[]): boolean {
    const setAside = Object.keys(this.form.controls).filter((name) => !names.includes(name));
    const fault = this.common.check(this.form, { setAside });
    if (fault?.field) {
      findField(this.navCtrl.element, fault.field)?.scrollIntoView({ block: 'center' });
    }
    return !fault;
  }

  onChangeNoOfGuest(): void {
    const guests = this.form.controls['numOfGuest'];
    const count = Number(guests.value);
    if (!(count > 0)) {
      guests.setValue('');
      this.common.showToast(
        this.common.translateKey('PLEASE_CHK_DETAIL', this.text('HALLBOOKING_FINAL_EXPECTED_ATTENDEES')));
    } else if (Number(this.record['subsectionCapacity'] || count) < count) {
      guests.setValue('');
      this.common.showToast(this.text('HALL_NO_GUEST_MORE'), undefined, undefined, undefined, true, this.text('Ok'));
    }
  }

  // --- save and payment ---

  private async save(): Promise<void> {
    const unneeded = [...CHOICE, ...this.address!.place.unneeded()];
    if (!this.isComplete(Object.keys(this.form.controls).filter((name) => !unneeded.includes(name)))) {
      return;
    }
    if (!this.attachment!.validateAttachment()) {
      this.common.showToast(this.text('MANDATORY_ATTACHMENT'));
      return;
    }
    if (this.payments.bringForward()) {
      return;
    }
    this.isSending = true;
    const docAttachmentId = await this.upload(this.attachment!);
    if (docAttachmentId) {
      await this.sendReservation(docAttachmentId);
    }
    this.isSending = false;
  }

  private async upload(attachment: AttachmentPage): Promise<string | undefined> {
    const uploaded = firstValueFrom(attachment.processedAttachment);
    void attachment.onSubmit();
    return (await uploaded).AttachmentId;
  }

  private async sendReservation(docAttachmentId: string): Promise<void> {
    const record = this.body({ docAttachmentId });
    const reply = await this.requests.ask('saveHallReservationFromMobileApp', record['ulbCode'],
      { hallRegistrationBean: JSON.stringify(recordToSave(record)), receivedFrom: '3' },
      { server: 'P', unanswered: undefined });
    const saved: HallFields | undefined = reply?.['HallRegistrationBean'];
    if (saved) {
      this.hold.stop();
      this.mode = 'saved';
      Object.assign(this.record, saved);
      this.requests.pay(reservationPayment({ ...record, ...saved }, this.user), this.navCtrl);
    } else if (reply) {
      void this.common.tell('SOMETHINGRONG', 'Error');
    }
  }

  private async checkBookingStatus(): Promise<void> {
    if (this.mode === 'saved') {
      await this.common.tell(this.text('HALLBOOKINGREQUESTSAVED') + this.record['regNo'], 'SUCCESS');
      this.record = {};
      await this.gethalldetails();
    }
  }

  private text(key: string): string {
    return this.common.translateKey(key);
  }
}
