/*
 * Runs a many-slide application form whose number, typed on the first slide, fetches most of the
 * data. Each entry of `table` becomes one FormGroup, while `control`, `value` and `values` treat
 * the groups as one flat set of names. Answering the number field or leaving the first slide runs
 * `load`, which empties the form for a new number, asks the server and hands the result to `show`.
 * `application` and `isRecordIncomplete` decide whether a number has to be asked about again. On
 * submission `sendDocuments` has to come before `save`, because `record` picks up the ids that it
 * leaves behind.
 */
import { Directive, OnInit, QueryList, ViewChild, ViewChildren } from '@angular/core';
import { FormControl, FormGroup, Validators } from '@angular/forms';
import { isSame } from '../../common/util/values';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { AREA_TYPE_NON_TP } from '../../config/module/building/bplicense.config';
import { COMPLAINT_MAX_ATTACHMENT } from '../../config/module/complaint/complaint.config';
import { MultiAttachment } from '../../model/attachment/attachment';
import { DropDown } from '../../model/common/drop-down';
import { grantorCode, isForUlb, ulbCodeOf } from '../../services/building/building-lookups.service';
import { DevelopmentApplication, readApplication } from '../../services/building/development-application';
import { DocumentList } from '../../services/building/land-documents';
import { Reply } from '../../services/common/http/backend';
import { AttachmentPage } from '../common/attachment/attachment.page';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { TableField, controlsOf } from '../common/wizard/table-fields';
import { SaveOutcome } from '../common/wizard/wizard-page';
import { BuildingWizard } from './building-wizard';
import {
  ANSWER, DevelopmentSlide, FACILITIES, Facility, PLOT, SCHEME_NUMBERS, SURVEY_NUMBERS, hasRemarks,
} from './development.fields';

/**
 * Stands for "nothing loaded". The same object serves each reset, so `found` is replaced as a
 * whole and must not be written into.
 */
const NONE: DevelopmentApplication = { fields: {}, rows: {}, lists: {} };

const fieldsOf = ({ fields = [], totals = [] }: DevelopmentSlide): TableField[] => [...fields, ...totals];
/**
 * Compares with true because a box that was reset holds ''.
 */
const isTicked = ({ boxes }: Facility, group: FormGroup) => boxes.some(([name]) => group.value[name] === true);
/** Words that no longer show, because their box was unticked again. */
const hiddenRemarks = (values: Reply) => FACILITIES.filter((facility) => !hasRemarks(facility, values))
  .map(({ remarks }) => remarks);

/**
 * Builds the controls of one slide: fields and totals through controlsOf, then a plain control for
 * each box and each remarks field. WATER_SUPPLY_FACILITY gives five, four boxes and its remarks.
 * The plain ones carry no validators, so a needed question without a tick is caught by
 * `unanswered` and not by the group.
 */
function groupOf(slide: DevelopmentSlide): FormGroup {
  const names = (slide.facilities ?? []).flatMap(({ boxes, remarks }) =>
    [...boxes.map(([name]) => name), ...(remarks ? [remarks] : [])]);
  return new FormGroup({
    ...controlsOf(fieldsOf(slide)), ...Object.fromEntries(names.map((name) => [name, new FormControl('')])),
  });
}

/**
 * Goes on with an application of the state's own system: its number brings nearly everything, the citizen adds what the
 * municipality asks for besides. Building and land differ in their slides.
 */
@Directive()
export abstract class DevelopmentWizard extends BuildingWizard implements OnInit {
  @ViewChildren(ChecklistPage) private readonly checklists!: QueryList<ChecklistPage>;
  /**
   * Undefined while no such page is rendered; `sendDocuments` then takes it that there are no
   * other files to store.
   */
  @ViewChild(AttachmentPage) private readonly files?: AttachmentPage;

  abstract readonly heading: string;
  abstract readonly table: DevelopmentSlide[];
  /** A record as it is before anything is known. */
  protected abstract newRecord(): Reply;
  protected abstract documentsFor(application: Reply): DocumentList[];

  readonly maxFiles = COMPLAINT_MAX_ATTACHMENT;
  protected readonly successKey = 'REQUESTSAVED';
  protected readonly lackKey = 'APPLICATION_LACKS';
  documents: DocumentList[] = [];
  /** The number whose application stands on the slides. */
  application = '';
  protected found = NONE;
  private question?: Promise<boolean>;
  /** What the documents of this submission are stored under. */
  private stored: Reply = {};
  private filesId?: string;

  override readonly slideGroups: FormGroup[] = [];
  form = new FormGroup({}) as FormGroup;

  /**
   * The subclass supplies `table`, and its field initialisers run after those of this class. That
   * is why the groups are built here and not where `slideGroups` is declared.
   */
  override ngOnInit(): void {
    super.ngOnInit();
    this.slideGroups.push(...this.table.map(groupOf));
    // The groups are keyed by their position, "0", "1" and so on, in the order of `table`.
    this.form = new FormGroup(Object.fromEntries(this.slideGroups.map((group, i) => [i, group])));
    // Fields without a `source` are skipped: their options depend on the application or on another
    // answer, and come from `show` or `onAnswer`.
    this.allFields.forEach(({ name, source }) => source && this.loadList(name, source));
    const langId = this.common.langId;
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(langId));
    void this.offered.load('gisDistrict', () => this.common.getDistrictFromDB(HOME_STATE, langId));
    // Has to follow the building of the groups, since it writes the starting values into their
    // controls.
    this.clearAllControlValue();
  }

  protected get allFields(): TableField[] {
    return this.table.flatMap(fieldsOf);
  }

  private get values(): Reply {
    // getRawValue includes disabled controls too. If two slides had a field of the same name, the
    // later one would win here while `control` finds the first, so names have to be unique across
    // the slides.
    return Object.assign({}, ...this.slideGroups.map((group) => group.getRawValue() as Reply)) as Reply;
  }

  /** The application's own; where that of an authority names none, the one that stands for all of them. */
  get ulbCode(): string {
    return String(this.value('ulbCode') || ulbCodeOf(this.values) || '');
  }

  private set(values: Reply): void {
    // Names without a control on the slides are passed over, and controls that are not named keep
    // their value.
    Object.entries(values).forEach(([name, value]) => this.control(name)?.setValue(value));
  }

  // --- the application ---

  /** Loads the application whose number stands in the form, unless it is on the slides already. */
  getZELPDetails(): Promise<boolean> {
    // While a question is under way, each caller gets the same promise, so leaving the number
    // field and tapping "Next" at once asks the server a single time. It is dropped when settled,
    // so that a later call can ask again.
    return (this.question ??= this.load().finally(() => (this.question = undefined)));
  }

  /**
   * Resolves to true when the way is open, which includes an empty number: the required field then
   * stops the citizen by itself. It resolves to false when no answer came or the application was
   * refused.
   */
  private async load(): Promise<boolean> {
    const { number } = this;
    const isNew = number !== this.application;
    // The same number is asked about again only if the record was found lacking, for someone may
    // have completed it meanwhile.
    if (!isNew && !this.isRecordIncomplete) {
      return true;
    }
    // A repeated question about the same number skips this, so what the citizen has typed on later
    // slides survives.
    if (isNew) {
      this.clearAllControlValue();
    }
    if (!number) {
      return true;
    }
    const { ulbCode } = this.userDetails;
    const answer = await this.common.ask({
      ZELPApplicationId: number, ulbCode, ulbId: ulbCode, serviceName: 'getAllZELPApplicationData', receivedFrom: '3',
      langId: this.common.langId,
    }, { refusals: true, page: this.navCtrl });
    if (!answer) {
      return false;
    }
    // The plot fields are read on the first load alone; on a repeat they would overwrite the
    // citizen's corrections. `includes` compares by identity, so the slides have to hold the very
    // objects of PLOT, not copies.
    const names = this.allFields.filter((field) => this.isFromRecord(field) || (isNew && PLOT.includes(field)))
      .map(({ name }) => name);
    const rows = this.table.flatMap((slide) => slide.rows?.list ?? []);
    const found = answer.result === '1' ? readApplication(answer.resultObj, names, rows) : undefined;
    if (!found) {
      // clearAllControlValue spares the number, so a refused one is emptied here. On a repeat the
      // former data and its number stay.
      if (isNew) {
        this.control('zelpApplicationId')?.reset('');
      }
      this.refuse(answer.errorMsg, answer.errorMsg ? 'Alert' : 'Error');
      return false;
    }
    // Set only after success. Until then `application` differs from the typed number, which keeps
    // the first slide asking.
    this.application = number;
    this.isRecordIncomplete = false;
    this.show(found);
    return true;
  }

  protected isFromRecord({ kind, locked }: TableField): boolean {
    return kind === 'kept' || !!locked;
  }

  /**
   * Puts a loaded application on the slides. The values go in before the places, talukas, villages
   * and zones are loaded, because those questions read their parent's id from the form.
   */
  private show(found: DevelopmentApplication): void {
    this.found = found;
    this.onRecord = found.fields;
    Object.entries(found.lists).forEach(([name, options]) => this.offered.set(name, options));
    this.applyTypeOfArea(found.fields['typeOfArea']);
    // An authority's application belongs to no municipality, least of all to the citizen's.
    this.set({ ...(isForUlb(found.fields) ? {} : { ulbCode: '' }), ...found.fields });
    this.documents = this.documentsFor(found.fields);
    this.loadPlaces('owner');
    this.loadPlaces('occupier');
    void this.offered.load('gisTaluka', this.talukas);
    void this.offered.load('gisVillage', this.villages);
    void this.offered.load('administrativeZone', this.zones);
  }

  /** Town-planning schemes number their plots; elsewhere the survey does. */
  private applyTypeOfArea(typeOfArea: unknown): void {
    const needed = isSame(typeOfArea, AREA_TYPE_NON_TP) ? SURVEY_NUMBERS : SCHEME_NUMBERS;
    // Both groups are gone through each time, as setValidators replaces what a control had:
    // otherwise the numbers needed for the former type of area would stay required.
    [...SURVEY_NUMBERS, ...SCHEME_NUMBERS].forEach((name) => {
      const control = this.control(name);
      control?.setValidators([...(needed.includes(name) ? [Validators.required] : []), Validators.maxLength(50)]);
      // New validators take effect only when the control is validated again.
      control?.updateValueAndValidity();
    });
  }

  // --- lists ---

  /** The names of a place that is only shown. */
  private loadPlaces(person: string): void {
    const langId = this.common.langId;
    // Wraps a question so that it reads the parent's id when it is run, and gives an empty list
    // without one. The four lists need not wait for each other, since the ids come from the form
    // and not from the list above.
    const under = (parent: string, read: (id: string) => Promise<DropDown[]>) => async () => {
      const id = this.value(person + parent) as string;
      return id ? read(id) : [];
    };
    void this.offered.load(`${person}Country`, () => this.common.getcountryFromDB(langId));
    void this.offered.load(`${person}State`, under('Country', (id) => this.common.getStateFromDB(id, langId)));
    void this.offered.load(`${person}District`, under('State', (id) => this.common.getDistrictFromDB(id, langId)));
    void this.offered.load(`${person}City`, under('District', (id) => this.common.getCityFromDB(id, langId)));
  }

  private readonly talukas = async () => {
    const district = this.value('gisDistrict') as string | undefined;
    return district ? this.common.getCityFromDB(district, this.common.langId) : [];
  };

  private readonly villages = async () => {
    const taluka = this.value('gisTaluka');
    return taluka ? this.places.villages(taluka, this.askingFor('gisVillage')) : [];
  };

  /**
   * Without a grantor's code there is nobody whose zones could be asked for, so the list is empty.
   */
  private readonly zones = async () => (grantorCode(this.values)
    ? this.places.zones(this.values, {}, this.askingFor('administrativeZone')) : []);

  private readonly wards = async () => {
    const zone = this.value('administrativeZone');
    return zone ? this.places.wards(this.values, zone, this.askingFor('administrativeWard')) : [];
  };

  /** Another application is meant: nothing of the former one stays, its files neither. */
  clearAllControlValue(): void {
    // With '' here, even the number that was loaded before counts as new.
    this.application = '';
    this.isRecordIncomplete = false;
    this.found = NONE;
    this.onRecord = {};
    this.stored = {};
    this.filesId = undefined;
    // These lists hang on the application or on an answer. Those that `ngOnInit` loads, such as
    // gisDistrict, hold for any number and stay.
    ['ownerCity', 'occupierCity', 'gisTaluka', 'gisVillage', 'administrativeZone', 'administrativeWard',
      'landUse', 'landSubUse', 'zone', 'baseLandUseZone'].forEach((name) => this.offered.set(name, []));
    // The number itself is left alone, because `load` calls this while the new number stands in
    // the field. The NOC answers go back to '0', the rest to ''.
    this.slideGroups.forEach(({ controls }) => Object.entries(controls)
      .filter(([name]) => name !== 'zelpApplicationId')
      .forEach(([name, control]) => control.reset(name.startsWith(ANSWER) ? '0' : '')));
    // The first slide keeps its shape under the finger that is on its way to "Next".
    this.set({
      applicationFor: 'ULB', ulbCode: this.userDetails.ulbCode ?? '', ownerCountry: HOME_COUNTRY, ownerState: HOME_STATE,
      occupierCountry: HOME_COUNTRY, occupierState: HOME_STATE,
    });
  }

  // --- answers that change others ---

  onAnswer(field: string): void {
    // Each branch refills the list right below the answer. If `refill` changes the value there, it
    // calls this method again, so a new district can empty the taluka and through it the village.
    if (field === 'zelpApplicationId') {
      void this.getZELPDetails();
    } else if (field === 'gisDistrict') {
      void this.refill('gisTaluka', this.talukas);
    } else if (field === 'gisTaluka') {
      void this.refill('gisVillage', this.villages);
    } else if (field === 'administrativeZone') {
      void this.refill('administrativeWard', this.wards);
    }
  }

  // --- the way through the slides ---

  foundRows({ rows }: DevelopmentSlide): object[] {
    return (rows && this.found.rows[rows.list]) ?? [];
  }

  /**
   * Rows that are not marked as needed may be missing, as on the subdivision slides for land.
   */
  private get lacksRows(): boolean {
    const slide = this.table[this.activeSlide];
    return !!slide.rows?.isNeeded && !this.foundRows(slide).length;
  }

  /** A question of this slide to which no box was ticked. */
  private get unanswered(): Facility | undefined {
    return this.table[this.activeSlide].facilities
      ?.find((facility) => facility.isNeeded && !isTicked(facility, this.slideGroups[this.activeSlide]));
  }

  private get number(): string {
    // Null counts as empty and spaces around the number don't matter: ' 123 ' is the same
    // application as '123'.
    return String(this.value('zelpApplicationId') ?? '').trim();
  }

  /** With a number that has to be asked about the way is open: the tap loads it. */
  override isSlideInvalid(): boolean {
    // With '123' typed and nothing loaded, the slide counts as valid although the fields from the
    // record are still empty. Once '123' is loaded, the usual checks below apply.
    const isAsked = this.activeSlide === 0 && !!this.number
      && (this.number !== this.application || this.isRecordIncomplete);
    return !isAsked && (super.isSlideInvalid() || this.lacksRows || !!this.unanswered);
  }

  /**
   * Missing rows are told first, then a question without a tick, then the fields. Rows can't be
   * added here, so they count as a lack of the record, which makes the first slide ask for it
   * again.
   */
  protected override tellSlideFault(): void {
    const { unanswered } = this;
    if (this.lacksRows) {
      this.tellLack(this.table[this.activeSlide].title!);
    } else if (unanswered) {
      this.tellMissing(unanswered.title, unanswered.boxes[0][0]);
    } else {
      super.tellSlideFault();
    }
  }

  override async goToNextSlide(): Promise<void> {
    // A second tap waits for the same answer, and must not leave the next slide too.
    if (this.activeSlide !== 0 || (await this.getZELPDetails() && this.activeSlide === 0)) {
      await super.goToNextSlide();
    }
  }

  // --- submission ---

  protected isComplete(): boolean {
    const { values } = this;
    // Remarks whose box is not ticked are out of sight, so they must not hold up the submission. A
    // facility without remarks adds an undefined, which matches no name.
    const hidden = hiddenRemarks(values);
    const seen = Object.keys(values).filter((name) => !hidden.includes(name));
    return this.accepts(this.common.checkGroups(this.form, seen));
  }

  protected override hasDocuments(): boolean {
    return this.checklists.toArray().every((checklist) => this.accepts(checklist.missing()));
  }

  /** First the lists, then the other files: each is stored under an id of its own. */
  protected override async sendDocuments(): Promise<boolean> {
    const ids: [process: string, id: string | undefined][] = [];
    // One after the other, because the id is read from the shared `checklistSet` right after each
    // upload. Running them side by side would mix up the ids.
    for (const checklist of this.checklists) {
      await checklist.onSubmit();
      if (!checklist.isAllAttachmentUploaded) {
        return false;
      }
      ids.push([checklist.processName, this.checklistSet.checklistId]);
    }
    // The server wants to hear of the first two in any case.
    const listed = ids.filter(([, id], i) => i < 2 || id);
    // The two arrays run in parallel. With ids 7, none, none and 9 for lists A to D, C drops out:
    // the types are A, B, D and the ids 7, null, 9.
    this.stored = ids.length
      ? { checkListType: listed.map(([process]) => process), checklistId: listed.map(([, id]) => id ?? null) } : {};
    await this.files?.onSubmit();
    return this.files?.isAllAttachmentUploaded ?? true;
  }

  processedAttachment({ AttachmentId }: MultiAttachment): void {
    // Without files in the list no id is kept, and `record` leaves bdpOtherAttachmentId out.
    this.filesId = this.files?.multiAttachmentList.length ? AttachmentId : undefined;
  }

  private get record(): Reply {
    const { userId } = this.userDetails;
    const { fields, rows } = this.found;
    const { values } = this;
    const hidden = hiddenRemarks(values);
    // Blank values are left out so that the defaults of `newRecord` stand. A field that came with
    // the application goes up even when blank.
    const isKnown = ([name, value]: [string, unknown]) =>
      (value !== '' && value !== null && !hidden.includes(name)) || name in fields;
    // Each box also goes up as a number: a ticked waterSupplyFacilityUlb adds
    // waterSupplyFacilityUlb_boolean with 1, an unticked one with 0.
    const flags = FACILITIES.flatMap(({ boxes }) => boxes)
      .map(([name]) => [`${name}_boolean`, values[name] === true ? 1 : 0]);
    // Later parts overwrite earlier ones: defaults, loaded rows, answers, document ids. The number
    // comes last and from `application`, so what is saved belongs to the application that was
    // loaded.
    return {
      ...this.newRecord(), ...rows, ...Object.fromEntries([...Object.entries(values).filter(isKnown), ...flags]),
      ...this.stored, ...(this.filesId ? { bdpOtherAttachmentId: this.filesId } : {}),
      zelpApplicationId: this.application, userId, langId: this.common.langId, postCode: userId,
    };
  }

  protected async save(): Promise<SaveOutcome | undefined> {
    const saved = await this.common.ask({
      buildingDevelopmentBean: this.record, serviceName: 'handleSaveBuildingDevelopmentMobileAppRequest',
      ulbCode: this.ulbCode, langId: this.common.langId, postCode: this.userDetails.userId, receivedFrom: '3',
    }, { loader: null, refusals: true, quiet: true });
    // Without an answer the falsy value is passed on, and a null message becomes undefined.
    return saved && { result: saved.result, errorMsg: saved.errorMsg ?? undefined };
  }
}
