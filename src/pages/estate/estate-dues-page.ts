import { Directive, OnInit, ViewChild, inject } from '@angular/core';
import { FormControl, FormGroup, Validators } from '@angular/forms';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { stateToday, toIsoDay } from '../../common/util/days';
import { heldRows } from '../../common/util/rows';
import { rupees } from '../../common/util/rupees';
import { asIsoDay } from '../../common/util/times';
import { isFilled } from '../../common/util/values';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { whenTyped } from '../../common/validators/typed';
import { FormSlides } from '../../components/slides/form-slides.component';
import { HOME_COUNTRY } from '../../config/common/common.config';
import { EstateDue, EstateRecord } from '../../model/estate/estate';
import { Fault } from '../../services/common/services/fault';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { Toasts } from '../../services/common/services/toasts';
import { DUES_LIST, dueDay, markRun, payLists, runAfterTap, tapFault } from '../../services/estate/dues';
import { EstateDuesKind, EstatePayment } from '../../services/estate/estate-payment';

/** What is shown beside a label, and how; two fields are joined by "-". */
export type Line = [label: string, field: string, shown?: 'day' | 'amount' | 'state' | 'district' | 'city'];

export interface DuesSlide {
  heading: string;
  lines: Line[];
  /** What stands below the lines: the two fields that can be changed, or the dues with their tick boxes. */
  below?: 'contact' | 'dues';
}

export const ADDRESS: Line[] = [
  ['NEWSHOPS_EST_BUILDING_APART_NUM', 'buildingAptNo'],
  ['STREET_NAME', 'streetName'],
  ['LANDMARK_NAME', 'landmarkName'],
  ['AREA_NAME', 'areaName'],
  ['HALLBOOKING_FINAL_STATE', 'state', 'state'],
  ['HALLBOOKING_FINAL_DISTRICT', 'district', 'district'],
  ['HALLBOOKING_FINAL_CITY', 'city', 'city'],
  ['HALLBOOKING_FINAL_PINCODE', 'pincode'],
];

/** The dues of an agreement or a contract: the citizen ticks them from the oldest on and pays on the portal's page. */
@Directive()
export abstract class EstateDuesPage extends BaseComponent implements OnInit {
  protected readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  private readonly payment = inject(EstatePayment);
  private readonly toasts = inject(Toasts);
  protected readonly userDetails = this.common.getUserDetails();

  abstract readonly title: string;
  abstract readonly parts: DuesSlide[];
  abstract readonly dueLines: Line[];
  protected abstract readonly kind: EstateDuesKind;
  /** The field that holds the e-mail address. */
  abstract readonly emailKey: string;
  /** The field that holds the day of the payment. */
  abstract readonly dayKey: string;

  record: EstateRecord = {};
  dues: EstateDue[] = [];
  /** How many dues are ticked, from the oldest on. */
  run = 0;
  contact = new FormGroup<Record<string, FormControl<string>>>({});
  private readonly offered = new OfferedLists();
  private readonly places = this.offered.lists;

  @ViewChild(FormSlides) set slideSet(slides: FormSlides | undefined) {
    if (slides) {
      this.initializeSlides(slides);
    }
  }

  /** The record as the search has found it. */
  protected abstract found(): EstateRecord;

  ngOnInit(): void {
    this.common.translate();
    const found = this.found();
    this.dues = heldRows(found[this.kind.list]);
    this.record = {
      ...found, [this.kind.list]: this.dues, [this.dayKey]: toIsoDay(stateToday()),
      ulbCode: found['UlbCode'] || this.common.getUlbCode(),
    };
    this.contact = new FormGroup<Record<string, FormControl<string>>>({
      mobileNo: new FormControl(String(this.record['mobileNo'] ?? ''),
        { nonNullable: true, validators: [Validators.required, whenTyped(KelmoraValidators.validMobile)] }),
      [this.emailKey]: new FormControl(String(this.record[this.emailKey] ?? ''),
        { nonNullable: true, validators: [whenTyped(KelmoraValidators.validEmail)] }),
    });
    this.loadPlaces();
  }

  protected isoDay(value: unknown): string {
    return asIsoDay(value) ?? '';
  }

  private loadPlaces(): void {
    const { record: { state, district }, common: { langId } } = this;
    void this.offered.load('state', () => this.common.getStateFromDB(HOME_COUNTRY, langId));
    void this.offered.load('district', () => this.common.getDistrictFromDB(String(state ?? ''), langId));
    void this.offered.load('city', () => this.common.getCityFromDB(String(district ?? ''), langId));
  }

  protected shown(record: EstateRecord, [, field, how]: Line): string {
    // Months have the names that the server knows.
    const value: unknown = field.includes('-')
      ? field.split('-').map((one) => this.text(String(record[one] ?? ''))).join('-') : record[field];
    if (!isFilled(value)) {
      return '–';
    }
    if (how === 'day') {
      return dueDay(value);
    }
    if (how === 'amount') {
      return rupees(value);
    }
    const place = how && this.places[how]?.find((one) => String(one.dropdownId) === String(value));
    return how ? place?.dropdownValue ?? '–' : String(value);
  }

  // --- ticking ---

  calculateAmtToPay(position: number, box: HTMLInputElement): void {
    const fault = tapFault(this.dues, this.run, position, this.kind.amount);
    if (fault) {
      this.common.showToast(this.text(fault), undefined, 'top', undefined, true, this.text('Ok'));
    } else {
      // What was said of another tick is settled.
      this.toasts.pageChanged();
      this.run = runAfterTap(this.run, position);
      markRun(this.dues, this.run);
      Object.assign(this.record, this.kind.fields(this.dues.slice(0, this.run), this.record));
    }
    // The box has changed by itself.
    box.checked = position < this.run;
  }

  // --- slides ---

  /** Key of the text that keeps the citizen on the slide in view. */
  protected faultOn(_part: DuesSlide): string | undefined {
    return undefined;
  }

  forward(): void {
    const fault = this.faultOn(this.parts[this.slides?.getActiveIndex() ?? 0]);
    if (fault) {
      this.common.showToast(this.text(fault));
    } else {
      this.goNextSlide();
    }
  }

  // --- payment ---

  /** Why the ticked dues can't be paid as they are. */
  protected payFault(): Fault | undefined {
    return undefined;
  }

  async proceedToPay(): Promise<void> {
    if (!this.run) {
      this.common.showToast(this.text('SELECT_AMT_TO_PAY'));
    }
    const fault = this.run ? this.payFault() ?? this.common.check(this.contact) : { field: DUES_LIST };
    if (fault?.message) {
      void this.common.tell(fault.message);
    }
    if (fault) {
      (this.slides as FormSlides).showField(fault.field ?? '');
      return;
    }
    Object.assign(this.record, this.contact.getRawValue(), payLists(this.dues, this.run, this.kind.name),
      { createdBy: this.userDetails.userId, createdPostCode: '10', userId: this.userDetails.userId, langId: '1',
        // The dues may have been open since yesterday.
        [this.dayKey]: toIsoDay(stateToday()) });
    await this.payment.pay(this.kind, this.record, this.navCtrl);
  }

  protected text(key: string): string {
    return this.common.translateKey(key);
  }
}
