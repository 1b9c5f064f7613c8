/*
 * Runs the licence form, both for a new licence and for one that was found. One form group is the
 * shared state: opening fills it with defaults or with the found licence, and only then are the
 * lists loaded that depend on it. Each answer comes in through `onAnswer`, whose reaction empties
 * what no longer holds and loads what follows. Sending first passes `isComplete`, which renews the
 * dates and checks the form, and then `save`, which joins the found licence, the page's copy and
 * the form's values into one record.
 */
import { NgTemplateOutlet } from '@angular/common';
import { Component, Input, OnInit, ViewChild, forwardRef, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { man, woman } from 'ionicons/icons';
import { stateToday, toIsoDay } from '../../common/util/days';
import { isOn, isSame } from '../../common/util/values';
import { listOf } from '../../common/util/rows';
import { Field } from '../../components/field/field.component';
import { RadioChoice } from '../../components/field/radio-choice.component';
import { PlaceFields, PlaceNames } from '../../components/place/place-fields.component';
import { RowList } from '../../components/row-list/row-list.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { SelectSearchable } from '../../components/select-searchable/select-searchable.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import {
  ALWAYS_NEEDED, APPLICATION_TYPE, LICENCE_DOCUMENTS, LICENCE_LISTS, PARTNERSHIP, SUNDAY,
} from '../../config/module/shops/licence.config';
import { DropDown } from '../../model/common/drop-down';
import { changeDocuments, requiredIf } from '../../services/common/checklist/document-change';
import { Reply } from '../../services/common/http/backend';
import { RecordForm, replaceBelow } from '../../services/common/services/form-source';
import { isBlank } from '../../services/common/services/form-values';
import { Options } from '../../services/common/services/offered-lists';
import { LEVELS, Level } from '../../services/common/services/place-lists';
import { SameAs } from '../../services/common/services/same-as';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { LICENCE_ACTIONS, LicenceAction } from '../../services/shops/licence-actions';
import { forPage } from '../../services/shops/licence-record';
import { FAMILY, GODOWNS, MEMBERS, NATURES, blankIn, keepRest } from '../../services/shops/licence-rows';
import { ShopLicenceService } from '../../services/shops/licence.service';
import { Natures } from '../../services/shops/natures';
import { ADDRESS } from '../../services/shops/people';
import { savedLicence } from '../../services/shops/saved-licence';
import { commencementFault, effectFault, undertakingFault } from '../../services/shops/shop-rules';
import { AGES, PAGE_TOTALS, sumOf } from '../../services/shops/staff';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { needed, neededInRow, shown, text } from '../common/wizard/fields';
import { FormRows } from '../common/wizard/form-rows';
import { controlsOf } from '../common/wizard/table-fields';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';
import { FIELDS } from './licence-fields';

/**
 * For `est` this gives `estCountryCode`, `estStateCode`, `estDistCode` and `estCityCode`, the
 * names of controls in the form.
 */
const placeOf = (whose: string): PlaceNames => ({
  country: `${whose}CountryCode`, state: `${whose}StateCode`, district: `${whose}DistCode`, city: `${whose}CityCode`,
});
/**
 * The order matters: `MANAGER` and `EMPLOYER` are built from this list, and their entries are
 * paired by position, `mngrName` with `applName` and so on.
 */
const PERSON = ['Name', ...ADDRESS, 'MobCountryCode', 'MobileNo', 'MailId'];
const MANAGER = PERSON.map((field) => `mngr${field}`);
const EMPLOYER = PERSON.map((field) => `appl${field}`);

/** A plus may stand in these. */
const DIALLING_CODES = ['applMobCountryCode', 'mngrMobCountryCode'];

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
  /**
   * These three are undefined until the view is drawn, and whenever the template leaves the part
   * out, so their users must allow for that.
   */
  @ViewChild('establishment') private readonly establishment?: PlaceFields;
  @ViewChild('employer') private readonly employer?: PlaceFields;
  @ViewChild('manager') private readonly manager?: PlaceFields;

  @Input() licenseApplicationType: string = APPLICATION_TYPE.new;
  /** The licence that was found; without it, a new one begins. */
  @Input() licenceModel?: Reply;

  /** The same as this page has it. */
  private licence: Reply = {};

  protected readonly fields = FIELDS;
  protected readonly places = { est: placeOf('est'), appl: placeOf('appl'), mngr: placeOf('mngr') };
  protected readonly inTheCountry: Level[] = ['state', 'district', 'city'];
  protected readonly noDocuments: string[] = [];

  readonly partnerdetail = new FormRows('PARTNER_DETAILS', () =>
    new FormGroup({ partnerName: neededInRow(), partnerGender: neededInRow() }));
  readonly godowndetail = new FormRows('NEWSHOPS_EST_WS_DTLS', () =>
    new FormGroup({ godownName: needed(), godownAddress: needed() }));
  readonly confpersondetail = new FormRows('CONF_PER', () => new FormGroup({ confName: text() }));
  /**
   * Ties each list of rows to its name in the record. Loading and saving both go through these
   * pairs, so a new kind of row needs its entry here to be shown and sent.
   */
  private readonly rowLists: [rows: FormRows, list: string][] = [
    [this.partnerdetail, MEMBERS], [this.godowndetail, GODOWNS], [this.confpersondetail, FAMILY],
  ];
  /**
   * Class fields are set from top to bottom, so the three lists of rows must be declared above the
   * form that takes them in. The table's controls come first, followed by those the table does not
   * hold; `busNatCode` keeps an array of chosen options, not a single code.
   */
  readonly form = new RecordForm({
    ...controlsOf(Object.values(FIELDS).flat()),
    estPropOnRent: text('1'), godownAvl: text('0'), checkBox: text('0'), managerExist: text('0'), busNatCode: text([]),
    estCountryCode: shown(), estStateCode: shown(), estDistCode: shown(), estCityCode: shown(),
    applCountryCode: text(HOME_COUNTRY), applStateCode: needed(), applDistCode: needed(), applCityCode: needed(),
    mngrCountryCode: text(HOME_COUNTRY), mngrStateCode: text(), mngrDistCode: text(), mngrCityCode: text(),
    cancelEffectiveDate: needed(), modEffectiveDate: needed(),
    partnerdetail: this.partnerdetail, godowndetail: this.godowndetail, confpersondetail: this.confpersondetail,
  }) as FormGroup;
  /**
   * Gets functions instead of values, so that it sees the municipality of the moment. Without a
   * municipality the list is empty and no request is made.
   */
  private readonly natures = new Natures({
    ulbCode: () => this.ulbCode,
    ask: async () => (this.ulbCode ? this.service.loadNatureofBusList(this.ulbCode) : []),
    offer: (natures) => this.offerNatures(natures),
    giveUp: (isListed) => this.giveUpNatures(isListed),
  });
  readonly sameManager = new SameAs(this, { copies: MANAGER, sources: EMPLOYER });

  /** What follows from an answer. */
  private readonly reactions: Record<string, () => unknown> = {
    ulbCode: () => this.onSelectULB(),
    estZone: () => this.onZoneSelect(),
    estCategory: () => this.resetRenewDetail(),
    // `say` is declared further down, which does no harm: the arrow reads it only when the day is
    // answered.
    commDate: () => this.accepts(commencementFault(this.form, this.say)),
    applName: () => this.getAttachmentOnName(),
    renewDuration: () => this.onRenewDurationSelect(),
    ...Object.fromEntries(AGES.map((count) => [count, () => this.recount(count)])),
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

  private readonly say = (key: string, words?: unknown) => this.common.translateKey(key, words);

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

  /**
   * Counts from the raw value, so disabled fields of a locked licence are included. A count that
   * is no number, such as `1,5`, makes the total undefined.
   */
  totalOf(name: string): number | undefined {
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
    // Comes after the form is filled, because zones, wards and natures of business are looked up
    // by the municipality and zone that stand in it.
    this.loadLists();
  }

  private beginLicence(): void {
    const { ulbCode, mobileNo, emailId } = this.userDetails;
    // The counts start at `0` and not empty, in line with `recount`, which turns an emptied count
    // back into `0`.
    this.form.patchValue({
      ...Object.fromEntries(AGES.map((count) => [count, '0'])),
      ulbCode, applMobileNo: mobileNo, applMailId: emailId, weeklyHoliday: SUNDAY, applMobCountryCode: '+91',
      mngrMobCountryCode: '+91',
    });
    this.beginToday();
  }

  /** What begins today begins on the day on which it is sent: a form may stay open over New Year. */
  private beginToday(): void {
    // Called on opening, after a fee has been asked for and again just before sending. For actions
    // on a found licence other than renewal it changes nothing.
    const today = toIsoDay(stateToday());
    const years = Number(this.value('renewDuration'));
    if (!this.licenceModel) {
      this.form.patchValue({ regDate: today, validFromDate: today, validToDate: endOfYear(0) });
    } else if (this.isRenewal) {
      // The current year counts as the first: in 2026 a duration of 1 ends on 2026-12-31 and one
      // of 3 on 2028-12-31. As long as the fee or the duration is missing, the end stays empty.
      const renewValidToDate = !isBlank(this.value('fees')) && years ? endOfYear(years - 1) : '';
      this.form.patchValue({ renewalDate: today, renewValidFromDate: today, renewValidToDate });
    }
  }

  private showLicence(found: Reply): void {
    // The page works on what `forPage` returns and keeps `licenceModel` beside it, since `record`
    // hands over both.
    const licence = this.licence = forPage(found);
    this.natures.licence = licence;
    const { form } = this;
    // The order decides what wins. The three empty answers come first, so that a licence without
    // them does not show the defaults of a new one; the licence's own values go over them. Names
    // without a plain control are left out, among them the lists of rows, which are loaded
    // separately below. `busNatCode` and `fees` come last: the first is rebuilt as options, the
    // second is emptied whatever the licence says.
    form.patchValue({
      estPropOnRent: '', godownAvl: '', checkBox: '',
      ...Object.fromEntries(Object.entries(licence).filter(([name]) => form.controls[name] instanceof FormControl)),
      busNatCode: listOf<Reply>(licence[NATURES])
        .map(({ busNatCode, busNatDesc }) => ({ dropdownId: busNatCode, dropdownValue: busNatDesc, checked: true })),
      fees: '',
    });
    this.rowLists.forEach(([rows, list]) => {
      rows.load(listOf<Reply>(licence[list]));
      keepRest(rows.controls, licence[list]);
    });
    // Worked out after the patch, since a field counts as blank by what the licence has put into
    // it. Under a locked action these alone can be filled in, so a needed field that the record
    // lacks does not block the form for good.
    const open = ['renewDuration', 'cancelEffectiveDate', ...ALWAYS_NEEDED.filter((field) => isBlank(this.value(field)))];
    if (this.action.isLocked) {
      this.common.setDisableFormControl(form, Object.keys(form.controls).filter((name) => !open.includes(name)));
    } else {
      // Another municipality knows nothing of this licence.
      this.lockStored(['ulbCode', 'commDate']);
    }
    // The stored tick alone is not enough: each field of the manager must also equal the
    // employer's field at the same position. One difference, say in the mobile number, leaves the
    // box unticked and the manager's own details in place.
    const isManagerSame = isOn(licence['checkBoxMngr'])
      && MANAGER.every((copy, i) => isSame(licence[copy], licence[EMPLOYER[i]]));
    if (isManagerSame && !this.action.isLocked) {
      this.sameManager.tick(true);
    }
    // The durations on offer come with the licence itself and not from the local database.
    this.offered.set('renewDuration', listOf<DropDown>(licence['renewDurationDropDown']));
    // The fee has just been emptied, so a renewal opens without an end date until a fee has been
    // found.
    this.beginToday();
  }

  private loadLists(): void {
    const { common } = this;
    const { langId } = common;
    void this.offered.load('ulbCode', () => common.getulbFromDB(langId));
    // The lists load side by side and nothing waits for them. An entry with a parent asks for that
    // parent's options only; `estCategory` has none and takes the list by its code alone.
    LISTS.forEach(([field, code, parent]) => void this.offered.load(field, () => (parent
      ? common.getDropDownFromDBFromParentId(langId, code, parent) : common.getDropDownFromDB(langId, code))));
    void this.natures.load();
    this.loadMunicipality();
    this.loadWards();
  }

  // --- municipality ---

  private get ulbCode(): string {
    return String(this.value('ulbCode') ?? '');
  }

  /** What hangs on the municipality: zones, and the place of a shop that has none yet. */
  private loadMunicipality(): void {
    const { common, ulbCode } = this;
    void this.offered.load('estZone', async () => (ulbCode ? common.getZoneFromDB(ulbCode, common.langId) : []));
    // A licence that brings its city keeps its place. `onSelectULB` empties the city first, which
    // is what lets a new municipality put its own place here.
    if (ulbCode && isBlank(this.value('estCityCode'))) {
      void this.takePlaceOf(ulbCode);
    }
  }

  private async takePlaceOf(ulbCode: string): Promise<void> {
    const { countryId, stateId, distictId, cityId } = await this.common.getUlbAddress(ulbCode);
    // The municipality may have changed during the wait. If 46 was asked for and 48 is chosen by
    // now, the reply for 46 is dropped.
    if (ulbCode === this.ulbCode) {
      const place = { estCountryCode: countryId, estStateCode: stateId, estDistCode: distictId, estCityCode: cityId };
      this.form.patchValue(Object.fromEntries(Object.entries(place).map(([name, id]) => [name, String(id ?? '')])));
    }
  }

  private onSelectULB(): void {
    // Must run before the loads below: the empty city lets the new place in, and the empty zone
    // makes `loadWards` offer no wards.
    this.form.patchValue({ estZone: '', estWard: '', estCityCode: '' });
    this.resetRenewDetail();
    this.loadMunicipality();
    this.loadWards();
    void this.natures.renew();
  }

  /** What the record has chosen without a name gets its name from the list. */
  private offerNatures(natures: Options): void {
    this.offered.set('busNatCode', natures);
    // The entry from the list is spread over the chosen one, so it brings the name while marks
    // such as `checked` remain. If the list does not know the id, the choice stays as it is, still
    // without a name.
    const named = (one: DropDown) => (isBlank(one.dropdownValue)
      ? { ...one, ...natures.find(({ dropdownId }) => isSame(dropdownId, one.dropdownId)) } : one);
    this.form.patchValue({ busNatCode: listOf<DropDown>(this.value('busNatCode')).map(named) });
  }

  private giveUpNatures(isListed: (id: unknown) => boolean): boolean {
    const chosen = listOf<DropDown>(this.value('busNatCode'));
    const known = chosen.filter(({ dropdownId }) => isListed(dropdownId));
    this.form.patchValue({ busNatCode: known });
    // True if something was dropped. With 1100201 chosen and only 7 listed, the choice becomes
    // empty and the answer is true; with nothing chosen it is false.
    return known.length < chosen.length;
  }

  private onZoneSelect(): void {
    replaceBelow(this.form, ['estZone'], ['estWard']);
    this.loadWards();
  }

  private loadWards(): void {
    const { common, ulbCode } = this;
    const zone = String(this.value('estZone') ?? '');
    // Without a zone the list of wards is emptied and the database is not asked.
    void this.offered.load('estWard', async () => (zone ? common.getWardFromDB(ulbCode, zone, common.langId) : []));
  }

  // --- answers that change others ---

  onAnswer(name: string): void {
    // A field without a reaction is passed over. Reactions that load or ask for something are not
    // waited for.
    void this.reactions[name]?.();
  }

  /** "No" leaves nothing of a manager behind. */
  onManagerAnswer(): void {
    if (!this.is('managerExist')) {
      // The tick goes first, so that the home state and the dialling code set after it are what
      // remains in the form.
      this.sameManager.tick(false);
      this.form.patchValue({ mngrStateCode: HOME_STATE, mngrMobCountryCode: '+91' });
    }
  }

  /** Whoever leaves a count empty has nobody there. */
  private recount(count: string): void {
    // Only a blank becomes `0`; a wrong entry such as `1,5` stays for the checks to find. The fee
    // is dropped in both cases.
    if (isBlank(this.value(count))) {
      this.form.patchValue({ [count]: '0' });
    }
    this.resetRenewDetail();
  }

  /** A fee holds only for the people and the category for which it was asked. */
  private resetRenewDetail(): void {
    // The duration goes too, since in a renewal choosing it is what asks for the fee again.
    this.form.patchValue({ renewDuration: '', renewValidToDate: '', fees: '' });
  }

  async calcFees(): Promise<void> {
    const hasCategory = this.accepts(isBlank(this.value('estCategory'))
      ? { field: 'estCategory', message: 'ESTABLISMENT_CATEGORY_MSG' } : undefined);
    // Checks the counts only, so a fee can be asked for while the rest of the form is still
    // unfinished. The category is checked first, and a fault in either means no request.
    if (hasCategory && this.accepts(this.common.check(this.form, { only: AGES }))) {
      // The old fee is cleared before the wait, so that it cannot pass for the new one while the
      // answer is under way or if none comes.
      this.form.patchValue({ fees: '', renewValidToDate: '' });
      const fees = await this.service.getFees({ ...this.licence, ...this.form.getRawValue() });
      this.form.patchValue({ fees: fees ?? '' });
      // Needed after the fee is set, because the end of a renewal depends on it.
      this.beginToday();
    }
  }

  private async onRenewDurationSelect(): Promise<void> {
    // The duration must still stand in the form during this call, as the request and the end date
    // both use it; it is emptied only afterwards, if no fee came.
    await this.calcFees();
    if (isBlank(this.value('fees'))) {
      // Chosen again, it asks again.
      this.form.patchValue({ renewDuration: '' });
    }
  }

  addGodown(): void {
    // Looks at the last row only, so the list must hold at least one. A new row is added once that
    // one is filled; otherwise the fault points to the blank field by a path such as
    // `godowndetail/0/godownName`.
    const position = this.godowndetail.length - 1;
    const last = this.godowndetail.at(position);
    const message = this.say('PLEASE_CHK_DETAIL', [this.say('NEWSHOPS_EST_WS_DTLS')]);
    if (this.common.checkFormArray(last.controls, message, true)) {
      this.godowndetail.addBlank();
    } else {
      this.accepts({ field: `godowndetail/${position}/${blankIn(last)}` });
    }
  }

  private getAttachmentOnName(): void {
    if (this.licenceModel) {
      // Compared with the name as it was loaded, so typing the old name again passes false and the
      // proof of identity is no longer asked for on that ground.
      const isRenamed = !isSame(this.value('applName'), this.licence['applName']);
      changeDocuments(this.checklist, requiredIf(isRenamed, LICENCE_DOCUMENTS.Identity_Proof));
    }
  }

  onChangeEffectiveDate(): boolean {
    const { effect } = this.action;
    // An action without an effective day has no `effect`, and the missing fault counts as
    // accepted.
    return this.accepts(effect && effectFault(effect.day, this.form, this.say));
  }

  // --- sending ---

  /** What nobody sees now. */
  private get hidden(): string[] {
    // These names are handed to the form check as fields to leave out. Of the two effective days
    // only the one of the current action is checked. `busNatCode` is listed in every case because
    // `isComplete` checks it on its own, through `natures.fault`.
    return [
      ...(this.is('managerExist') ? [] : MANAGER),
      ...(this.isPartnership ? [] : ['partnerdetail']),
      ...(this.is('godownAvl') ? [] : ['godowndetail']),
      ...(this.isRenewal ? [] : ['renewDuration']),
      ...['cancelEffectiveDate', 'modEffectiveDate'].filter((day) => day !== this.action.effect?.day),
      ...(this.employer?.unneeded() ?? []),
      'busNatCode',
    ];
  }

  protected async isComplete(): Promise<boolean> {
    const { isLocked, hasFee } = this.action;
    // Comes before the checks, so that they and the saved record see the dates of today, even if
    // the form was opened yesterday.
    this.beginToday();
    // The checks stop at the first fault, so one message is told at a time. The undertaking is
    // skipped for locked actions, where its box cannot be ticked. The natures of business come
    // last, as that check may have to wait for a list.
    return this.isFormValid(this.hidden, DIALLING_CODES) && this.onChangeEffectiveDate()
      && (!!isLocked || this.accepts(undertakingFault(this.form.getRawValue())))
      && this.accepts(hasFee && isBlank(this.value('fees')) ? { field: 'fees', message: 'FEES_CONFIRMATION' } : undefined)
      && this.accepts(await this.natures.fault('busNatCode', this.say));
  }

  protected save(checklistId?: string): Promise<SaveOutcome | undefined> {
    return this.service.saveLicence(this.action, { ...this.record(), checklistId });
  }

  private record(): Reply {
    const { action, licence, licenceModel: found = {}, optionsOf } = this;
    // Under a locked action `showLicence` does not tick the box, so its state says nothing there
    // and the stored answer is sent back. The raw value used below includes disabled fields, which
    // `value` would leave out.
    const checkBoxMngr = action.isLocked ? licence['checkBoxMngr'] : this.sameManager.isTicked ? '1' : '0';
    return savedLicence({
      action, found, licence, optionsOf, values: { ...this.form.getRawValue(), checkBoxMngr },
      rows: Object.fromEntries(this.rowLists.map(([rows, list]) => [list, rows.filled])),
    });
  }

  /** The names of what was chosen, also of places. */
  private readonly optionsOf = (field: string): DropDown[] => {
    // An arrow function, because `record` passes it on without its object. The name `applDistCode`
    // is found among the employer's places and takes the options of its district list; a name
    // outside the places falls back to the page's own lists, and an unknown one to an empty list.
    const place = [this.establishment, this.employer, this.manager]
      .find((fields) => fields && Object.values(fields.names).includes(field));
    const level = LEVELS.find((one) => place?.names[one] === field);
    return (level ? place!.places.lists[level] : this.lists[field]) ?? [];
  };
}

function endOfYear(yearsAhead: number): string {
  // The year is that of `stateToday`, as in `beginToday`, so start and end follow the same
  // calendar. In 2026 a value of 1 gives 2027-12-31.
  return `${stateToday().getFullYear() + yearsAhead}-12-31`;
}
