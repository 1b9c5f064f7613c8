import { NgTemplateOutlet } from '@angular/common';
import { Component, Input, OnInit, ViewChild, forwardRef, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { man, woman } from 'ionicons/icons';
import { toIsoDay } from '../../common/util/days';
import { isOn, isSame } from '../../common/util/values';
import { listOf } from '../../common/util/rows';
import { asIsoDay } from '../../common/util/times';
import { Field } from '../../components/field/field.component';
import { RadioChoice } from '../../components/field/radio-choice.component';
import { PlaceFields, PlaceNames } from '../../components/place/place-fields.component';
import { RowList } from '../../components/row-list/row-list.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { SelectSearchable } from '../../components/select-searchable/select-searchable.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { HOME_COUNTRY, HOME_STATE, LANG_ID, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import {
  APPLICATION_TYPE, LICENCE_DOCUMENTS, LICENCE_LISTS, PARTNERSHIP, SUNDAY,
} from '../../config/module/shops/licence.config';
import { DropDown } from '../../model/common/drop-down';
import { Licence } from '../../model/shops/licence';
import { changeDocuments, requiredIf } from '../../services/common/checklist/document-change';
import { Reply } from '../../services/common/http/backend';
import { isBlank } from '../../services/common/services/form-values';
import { Level } from '../../services/common/services/place-lists';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { LICENCE_ACTIONS, LicenceAction } from '../../services/shops/licence-actions';
import { employerIn, forPage, keepRest, rolesFrom } from '../../services/shops/licence-record';
import { ShopLicenceService } from '../../services/shops/licence.service';
import { Natures } from '../../services/shops/natures';
import {
  DayFault, FUTURE_COMMENCEMENT, PAGE_TOTALS, canTakeEffect, effectFault, isFutureDay, sumOf,
} from '../../services/shops/shop-rules';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { needed, neededInRow, shown, text } from '../common/wizard/fields';
import { FormRows, TO_STORE } from '../common/wizard/form-rows';
import { SameAs } from '../common/wizard/same-as';
import { controlsOf } from '../common/wizard/table-fields';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';
import { FIELDS } from './licence-fields';

const placeOf = (whose: string): PlaceNames => ({
  country: `${whose}CountryCode`, state: `${whose}StateCode`, district: `${whose}DistCode`, city: `${whose}CityCode`,
});
const ADDRESS = ['HouseName', 'StreetName', 'LandmarkName', 'AreaName', 'StateCode', 'DistCode', 'CityCode', 'Pincode'];
/** The manager's fields beside the employer's. */
const MANAGER = ['Name', ...ADDRESS, 'MobCountryCode', 'MobileNo', 'MailId']
  .map((field): [string, string] => [`mngr${field}`, `appl${field}`]);

const COUNTS = Object.values(PAGE_TOTALS).flat();
const DAYS = ['regDate', 'commDate', 'validFromDate', 'validToDate', 'paymentDate', 'createdDate', 'updatedDate'];
/** Any sign may stand in these. */
const FREE_TEXT = ['applMobCountryCode', 'mngrMobCountryCode'];

/** The lists that are the same everywhere: field, code and parent in the local database. */
const LISTS: [field: string, code: string, parent?: string][] = [
  ['constType', 'LS_CMN_DESC_MST', LICENCE_LISTS.constitutions],
  ['applGender', 'LS_CMN_DESC_MST', LICENCE_LISTS.genders],
  ['applDsgn', 'LS_EMP_DESIGNATION_MST', LICENCE_LISTS.designations],
  ['weeklyHoliday', 'LS_CMN_DESC_MST', LICENCE_LISTS.holidays],
  ['estCategory', 'LS_GUM_EST_CAT_MST'],
];

/** The licence of a shop or an establishment: a new one is filled in, one that exists is changed or only shown. */
@Component({
  selector: 'page-licence',
  imports: [ChecklistPage, Field, FormSlide, IonIcon, NgTemplateOutlet, PlaceFields, RadioChoice, ReactiveFormsModule,
    RowList, SearchableChoice, SelectSearchable, TableFields, TranslatePipe, WizardFrame],
  templateUrl: './licence.page.html',
  providers: [{ provide: TableForm, useExisting: forwardRef(() => LicencePage) }],
  styles: `
    :host(:not(.ion-page)) { display: contents }
    .people { display: flex; gap: 32px; justify-content: center; font-size: 1.5rem; margin: 8px 0 }
    .fee { margin-block: 8px 16px }
  `,
})
export class LicencePage extends WizardPage implements TableForm, OnInit {
  private readonly service = inject(ShopLicenceService);
  private readonly userDetails = this.common.getUserDetails();
  @ViewChild('establishment') private readonly establishment?: PlaceFields;
  @ViewChild('employer') private readonly employer?: PlaceFields;
  @ViewChild('manager') private readonly manager?: PlaceFields;

  @Input() licenseApplicationType: string = APPLICATION_TYPE.new;
  /** The licence that was found; without it, a new one begins. */
  @Input() licenceModel?: Reply;

  /** As the server has it. */
  private found: Reply = {};

  protected readonly fields = FIELDS;
  protected readonly places = { est: placeOf('est'), appl: placeOf('appl'), mngr: placeOf('mngr') };
  protected readonly inTheCountry: Level[] = ['state', 'district', 'city'];
  protected readonly noDocuments: string[] = [];
  override readonly lists: Record<string, DropDown[]> = { busNatCode: [], estZone: [], estWard: [] };

  readonly partnerdetail = new FormRows('PARTNER_DETAILS', () =>
    new FormGroup({ partnerName: neededInRow(), partnerGender: neededInRow() }));
  readonly godowndetail = new FormRows('NEWSHOPS_EST_WS_DTLS', () =>
    new FormGroup({ godownName: needed(), godownAddress: needed() }));
  readonly confpersondetail = new FormRows('CONF_PER', () => new FormGroup({ confName: text() }));
  readonly form = new FormGroup({
    ...controlsOf(Object.values(FIELDS).flat()),
    estPropOnRent: text('1'), godownAvl: text('0'), checkBox: text('0'), managerExist: text('0'), busNatCode: text([]),
    estCountryCode: shown(), estStateCode: shown(), estDistCode: shown(), estCityCode: shown(),
    applCountryCode: text(HOME_COUNTRY), applStateCode: needed(), applDistCode: needed(), applCityCode: needed(),
    mngrCountryCode: text(HOME_COUNTRY), mngrStateCode: text(), mngrDistCode: text(), mngrCityCode: text(),
    cancelEffectiveDate: needed(), modEffectiveDate: needed(),
    partnerdetail: this.partnerdetail, godowndetail: this.godowndetail, confpersondetail: this.confpersondetail,
  }) as FormGroup;
  private readonly natures = new Natures(
    this.common, () => this.askForNatures(), (natures) => this.offerNatures(natures));
  readonly sameManager = new SameAs(this.form, MANAGER, () => this.manager?.refresh());

  /** What follows from an answer. */
  private readonly reactions: Record<string, () => unknown> = {
    ulbCode: () => this.onSelectULB(),
    estZone: () => this.onZoneSelect(),
    estCategory: () => this.resetRenewDetail(),
    commDate: () => this.onChangeCommDate(),
    applName: () => this.getAttachmentOnName(),
    renewDuration: () => this.onRenewDurationSelect(),
    ...Object.fromEntries(COUNTS.map((count) => [count, () => this.recount()])),
  };

  constructor() {
    super();
    addIcons({ man, woman });
  }

  get action(): LicenceAction {
    return LICENCE_ACTIONS[this.licenseApplicationType];
  }

  get successKey(): string {
    return this.action.success;
  }

  protected override readonly failureTitle = 'Error';

  get isRenewal(): boolean {
    return this.licenseApplicationType === APPLICATION_TYPE.renewal;
  }

  get isPartnership(): boolean {
    return isSame(this.value('constType'), PARTNERSHIP);
  }

  is(question: string): boolean {
    return isOn(this.value(question));
  }

  private value(name: string): unknown {
    return this.form.controls[name].value;
  }

  totalOf(name: string): number {
    return sumOf(this.form.getRawValue(), PAGE_TOTALS[name]);
  }

  // --- opening ---

  override ngOnInit(): void {
    super.ngOnInit();
    if (this.licenceModel) {
      this.showLicence(this.licenceModel);
    } else {
      this.beginLicence();
    }
    this.loadLists();
  }

  private beginLicence(): void {
    const today = toIsoDay(new Date());
    const { ulbCode, mobileNo, emailId } = this.userDetails;
    this.form.patchValue({
      ...Object.fromEntries(COUNTS.map((count) => [count, '0'])),
      ulbCode, applMobileNo: mobileNo, applMailId: emailId, regDate: today, validFromDate: today,
      validToDate: endOfYear(0), weeklyHoliday: SUNDAY, applMobCountryCode: '+91', mngrMobCountryCode: '+91',
    });
  }

  private showLicence(found: Reply): void {
    const licence = (this.licenceModel = forPage(found));
    this.found = found;
    const days = DAYS.map((name) => [name, asIsoDay(licence[name]) ?? licence[name]]);
    Object.assign(licence, Object.fromEntries(days.filter(([, day]) => !isBlank(day))), {
      // The licence may be known under another code than the one by which it was found.
      ulbCode: this.common.getUlbCode(),
    });
    this.form.patchValue({
      ...Object.fromEntries(Object.entries(licence)
        .filter(([name]) => this.form.controls[name] instanceof FormControl)),
      ...Object.fromEntries(COUNTS.map((count) => [count, String(licence[count] || '0')])),
      busNatCode: listOf<Reply>(licence['lsGumLicBusNatDtlsBean'])
        .map(({ busNatCode, busNatDesc }) => ({ dropdownId: busNatCode, dropdownValue: busNatDesc, checked: true })),
      fees: '', renewDuration: '', renewValidToDate: '', cancelEffectiveDate: '', modEffectiveDate: '',
    });
    this.loadRows(this.partnerdetail, licence['lsPartnershipDtlsBean']);
    this.loadRows(this.godowndetail, licence['lsGumLicGodownDtlsBean']);
    this.loadRows(this.confpersondetail, licence['lsGumLicConfDtlsBean']);
    // The kind that was chosen in a form says nothing about another name.
    this.godowndetail.controls.forEach((row) => row.controls['godownName'].valueChanges.subscribe(() => {
      if (row.controls['godownName'].dirty) {
        row.removeControl('godownNameVal', { emitEvent: false });
      }
    }));
    const open = ['renewDuration', 'cancelEffectiveDate'];
    this.common.setDisableFormControl(this.form, this.action.isLocked
      ? Object.keys(this.form.controls).filter((name) => !open.includes(name)) : ['commDate']);
    if (this.isRenewal) {
      const today = toIsoDay(new Date());
      this.form.patchValue({ renewalDate: today, renewValidFromDate: today });
      this.lists['renewDuration'] = listOf<DropDown>(licence['renewDurationDropDown']);
    }
  }

  private loadRows(rows: FormRows, stored: unknown): void {
    rows.load(listOf<Reply>(stored));
    keepRest(rows.controls, stored);
  }

  private loadLists(): void {
    const { common } = this;
    const { langId } = common;
    const take = (field: string, list: Promise<DropDown[]>) =>
      void list.then((options) => (this.lists[field] = options));
    take('ulbCode', common.getulbFromDB(langId));
    LISTS.forEach(([field, code, parent]) => take(field, parent
      ? common.getDropDownFromDBFromParentId(langId, code, parent) : common.getDropDownFromDB(langId, code)));
    void this.loadNatures();
    void this.loadWards();
    void this.loadMunicipality();
  }

  // --- municipality ---

  /** What hangs on the municipality: zones, and the place of a shop that has none yet. */
  private async loadMunicipality(): Promise<void> {
    const ulbCode = String(this.value('ulbCode') ?? '');
    if (!ulbCode) {
      return;
    }
    const [zones, address] = await Promise.all([
      this.common.getZoneFromDB(ulbCode, this.common.langId), this.common.getUlbAddress(ulbCode),
    ]);
    if (!isSame(ulbCode, this.value('ulbCode'))) {
      return;
    }
    this.lists['estZone'] = zones;
    if (isBlank(this.value('estCityCode'))) {
      const { countryId, stateId, distictId, cityId } = address;
      const place = { estCountryCode: countryId, estStateCode: stateId, estDistCode: distictId, estCityCode: cityId };
      this.form.patchValue(Object.fromEntries(Object.entries(place).map(([name, id]) => [name, String(id ?? '')])));
    }
    void this.establishment?.refresh();
  }

  private onSelectULB(): void {
    this.form.patchValue({ estZone: '', estWard: '', estCityCode: '' });
    this.lists['estWard'] = [];
    this.resetRenewDetail();
    void this.loadMunicipality();
    void this.natures.renew();
  }

  /** The first list. A licence keeps those that it has, also when they are on offer no more. */
  private async loadNatures(): Promise<void> {
    const ulbCode = this.value('ulbCode');
    const natures = await this.askForNatures();
    if (natures && isSame(ulbCode, this.value('ulbCode'))) {
      this.lists['busNatCode'] = natures;
    }
  }

  private async askForNatures(): Promise<DropDown[] | undefined> {
    const ulbCode = this.value('ulbCode');
    return isBlank(ulbCode) ? [] : this.service.loadNatureofBusList(String(ulbCode));
  }

  private offerNatures(natures: DropDown[]): boolean {
    this.lists['busNatCode'] = natures;
    const chosen = listOf<DropDown>(this.value('busNatCode'));
    const known = chosen.filter((one) => natures.some(({ dropdownId }) => isSame(dropdownId, one.dropdownId)));
    this.form.patchValue({ busNatCode: known });
    return known.length < chosen.length;
  }

  private onZoneSelect(): void {
    this.form.patchValue({ estWard: '' });
    void this.loadWards();
  }

  private async loadWards(): Promise<void> {
    const [ulbCode, zone] = [String(this.value('ulbCode') ?? ''), String(this.value('estZone') ?? '')];
    const wards = zone ? await this.common.getWardFromDB(ulbCode, zone, this.common.langId) : [];
    if (isSame(zone, this.value('estZone'))) {
      this.lists['estWard'] = wards;
    }
  }

  // --- answers that change others ---

  onAnswer(name: string): void {
    void this.reactions[name]?.();
  }

  /** "No" leaves nothing of a manager behind. */
  onManagerAnswer(): void {
    if (!this.is('managerExist')) {
      this.sameManager.tick(false);
      this.form.patchValue({ mngrStateCode: HOME_STATE, mngrMobCountryCode: '+91' });
    }
  }

  private recount(): void {
    const empty = COUNTS.filter((count) => isBlank(this.value(count)));
    this.form.patchValue(Object.fromEntries(empty.map((count) => [count, '0'])));
    this.resetRenewDetail();
  }

  /** A fee holds only for the people and the category for which it was asked. */
  private resetRenewDetail(): void {
    this.form.patchValue({ renewDuration: '', renewValidToDate: '', fees: '' });
  }

  async calcFees(): Promise<void> {
    if (isBlank(this.value('estCategory'))) {
      this.refuse('ESTABLISMENT_CATEGORY_MSG');
      return;
    }
    this.form.patchValue({ fees: '', renewValidToDate: '' });
    const fees = await this.service.getFees({ ...this.licenceModel, ...this.form.getRawValue() });
    const years = Number(this.value('renewDuration'));
    this.form.patchValue({ fees: fees ?? '', renewValidToDate: !isBlank(fees) && years ? endOfYear(years - 1) : '' });
  }

  private async onRenewDurationSelect(): Promise<void> {
    await this.calcFees();
    if (isBlank(this.value('fees'))) {
      // Chosen again, it asks again.
      this.form.patchValue({ renewDuration: '' });
    }
  }

  addGodown(): void {
    if (this.common.checkFormArray(this.godowndetail.at(-1).controls,
      this.common.translateKey('PLEASE_CHK_DETAIL', [this.text('NEWSHOPS_EST_WS_DTLS')]), true)) {
      this.godowndetail.addBlank();
    }
  }

  private getAttachmentOnName(): void {
    if (this.licenceModel) {
      const isRenamed = !isSame(this.value('applName'), this.licenceModel['applName']);
      changeDocuments(this.checklist, requiredIf(isRenamed, LICENCE_DOCUMENTS.Identity_Proof));
    }
  }

  // --- days ---

  private onChangeCommDate(): void {
    this.acceptsDay('commDate', !isFutureDay(this.value('commDate')), FUTURE_COMMENCEMENT);
  }

  onChangeEffectiveDate(): boolean {
    const { effect } = this.action;
    return !effect || this.acceptsDay(
      effect.day, canTakeEffect(this.value(effect.day), this.value('commDate')), effectFault(effect.label));
  }

  private acceptsDay(name: string, isPossible: boolean, [textKey, wordKeys]: DayFault): boolean {
    if (!isPossible) {
      this.form.patchValue({ [name]: '' });
      this.refuse(this.common.translateKey(textKey, wordKeys.map((word) => this.text(word))), 'Error');
    }
    return isPossible;
  }

  // --- sending ---

  /** What nobody sees now, or what has nothing to choose from. */
  private get hidden(): string[] {
    return [
      ...(this.is('managerExist') ? [] : MANAGER.map(([field]) => field)),
      ...(this.isPartnership ? [] : ['partnerdetail']),
      ...(this.is('godownAvl') ? [] : ['godowndetail']),
      ...(this.isRenewal ? [] : ['renewDuration']),
      ...['cancelEffectiveDate', 'modEffectiveDate'].filter((day) => day !== this.action.effect?.day),
      ...['estZone', 'estWard'].filter((field) => !this.lists[field].length),
      ...(this.employer?.unneeded() ?? []),
      'busNatCode',
    ];
  }

  protected async isComplete(): Promise<boolean> {
    const { isLocked, hasFee } = this.action;
    if (!this.isFormValid(this.hidden, FREE_TEXT) || !this.onChangeEffectiveDate()) {
      return false;
    }
    const fault = !isLocked && this.is('godownAvl') && !this.is('checkBox') ? 'GODOWN_UNDERTAKING'
      : hasFee && isBlank(this.value('fees')) ? 'FEES_CONFIRMATION' : undefined;
    if (fault) {
      this.refuse(fault);
      return false;
    }
    return await this.natures.canBeSent() || this.accepts({ field: 'busNatCode' });
  }

  protected save(checklistId?: string): Promise<SaveOutcome> {
    return this.service.saveLicence(this.action, { ...this.record(), ...(checklistId ? { checklistId } : {}) });
  }

  private record(): Reply {
    const values = this.form.getRawValue();
    const { isLocked, save: serviceName, unsent } = this.action;
    // The documents of an earlier application are not those of this one.
    const loaded: Reply = { ...this.licenceModel };
    delete loaded['checklistId'];
    // Rows of a licence that is only shown go back as they came.
    const rows = (list: FormRows, isAsked: boolean) => (isLocked || isAsked ? list.values(TO_STORE) : []);
    const nothing = (fields: string[]) => Object.fromEntries(fields.map((field) => [field, null]));
    return {
      ...new Licence(), ...loaded, ...values,
      ...Object.fromEntries(Object.keys(PAGE_TOTALS).map((total) => [total, String(this.totalOf(total))])),
      ...(isLocked ? {} : { checkBoxMngr: this.sameManager.isTicked ? '1' : '0' }),
      ...employerIn(values, this.found), ...(isLocked ? {} : rolesFrom(values, this.found)),
      lsGumLicBusNatDtlsBean: this.chosenNatures(),
      lsPartnershipDtlsBean: rows(this.partnerdetail, this.isPartnership),
      lsGumLicGodownDtlsBean: rows(this.godowndetail, this.is('godownAvl')),
      lsGumLicConfDtlsBean: this.confpersondetail.values(),
      serviceName, userId: this.userDetails.userId, langId: LANG_ID, requestIdentifire: REQUEST_IDENTIFIER,
      validFromDate: values.regDate,
      ...nothing(unsent),
      ...(this.is('managerExist') ? {} : nothing(['mngrMobileNo', 'mngrPincode'])),
    };
  }

  private chosenNatures(): Reply[] {
    const stored = listOf<Reply>(this.licenceModel?.['lsGumLicBusNatDtlsBean']);
    return listOf<DropDown>(this.value('busNatCode')).map(({ dropdownId, dropdownValue }) => ({
      ...stored.find(({ busNatCode }) => isSame(busNatCode, dropdownId)),
      busNatCode: dropdownId, busNatDesc: dropdownValue, ...TO_STORE,
    }));
  }
}

function endOfYear(yearsAhead: number): string {
  return `${new Date().getFullYear() + yearsAhead}-12-31`;
}
