import { Directive, OnInit, QueryList, ViewChild, ViewChildren, inject } from '@angular/core';
import { FormControl, FormGroup, Validators } from '@angular/forms';
import { isSame } from '../../common/util/values';
import { HOME_COUNTRY, HOME_STATE, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { AREA_TYPE_NON_TP } from '../../config/module/building/bplicense.config';
import { COMPLAINT_MAX_ATTACHMENT } from '../../config/module/complaint/complaint.config';
import { MultiAttachment } from '../../model/attachment/attachment';
import { DropDown } from '../../model/common/drop-down';
import { BuildingLookUps, isForUlb } from '../../services/building/building-lookups.service';
import { DevelopmentApplication, readApplication } from '../../services/building/development-application';
import { DocumentList } from '../../services/building/land-documents';
import { Reply } from '../../services/common/http/backend';
import { LEVELS, PlaceLists } from '../../services/common/services/place-lists';
import { AttachmentPage } from '../common/attachment/attachment.page';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { TableField, controlsOf } from '../common/wizard/table-fields';
import { TableForm } from '../common/wizard/table-fields.component';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';
import {
  ANSWER, DevelopmentSlide, FACILITIES, Facility, PLOT, SCHEME_NUMBERS, SURVEY_NUMBERS, hasRemarks,
} from './development.fields';

const NONE: DevelopmentApplication = { fields: {}, rows: {}, lists: {} };

const fieldsOf = ({ fields = [], totals = [] }: DevelopmentSlide): TableField[] => [...fields, ...totals];
const isTicked = ({ boxes }: Facility, group: FormGroup) => boxes.some(([name]) => group.value[name] === true);
/** Words that no longer show, because their box was unticked again. */
const hiddenRemarks = (values: Reply) => FACILITIES.filter((facility) => !hasRemarks(facility, values))
  .map(({ remarks }) => remarks);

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
export abstract class DevelopmentWizard extends WizardPage implements TableForm, OnInit {
  private readonly places = inject(BuildingLookUps);
  private readonly userDetails = this.common.getUserDetails();
  @ViewChildren(ChecklistPage) private readonly checklists!: QueryList<ChecklistPage>;
  @ViewChild(AttachmentPage) private readonly files?: AttachmentPage;

  abstract readonly heading: string;
  abstract readonly table: DevelopmentSlide[];
  /** A record as it is before anything is known. */
  protected abstract newRecord(): Reply;
  protected abstract documentsFor(application: Reply): DocumentList[];

  readonly maxFiles = COMPLAINT_MAX_ATTACHMENT;
  protected readonly successKey = 'REQUESTSAVED';
  protected override readonly successTitle = 'Alert';
  protected override readonly failureTitle = 'Error';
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

  override ngOnInit(): void {
    super.ngOnInit();
    this.slideGroups.push(...this.table.map(groupOf));
    this.form = new FormGroup(Object.fromEntries(this.slideGroups.map((group, i) => [i, group])));
    const langId = this.common.langId;
    const show = (name: string, list: Promise<DropDown[]>) => void list.then((options) => (this.lists[name] = options));
    this.table.flatMap(fieldsOf).forEach(({ name, source }) =>
      source && show(name, this.common.getDropDownFromDB(langId, source)));
    show('ulbCode', this.common.getulbFromDB(langId));
    show('gisDistrict', this.common.getDistrictFromDB(HOME_STATE, langId));
    this.clearAllControlValue();
    this.set({ applicationFor: 'ULB', ulbCode: this.userDetails.ulbCode ?? '' });
  }

  // --- the fields, whatever slide they stand on ---

  private control(name: string): FormControl | undefined {
    return this.slideGroups.find(({ controls }) => controls[name])?.controls[name] as FormControl | undefined;
  }

  private value(name: string): unknown {
    return this.control(name)?.value;
  }

  private get values(): Reply {
    return Object.assign({}, ...this.slideGroups.map((group) => group.getRawValue() as Reply)) as Reply;
  }

  get ulbCode(): string {
    return String(this.value('ulbCode') ?? '');
  }

  private set(values: Reply): void {
    Object.entries(values).forEach(([name, value]) => this.control(name)?.setValue(value));
  }

  // --- the application ---

  /** Loads the application whose number stands in the form, unless it is on the slides already. */
  getZELPDetails(): Promise<boolean> {
    return (this.question ??= this.load().finally(() => (this.question = undefined)));
  }

  private async load(): Promise<boolean> {
    const { number } = this;
    if (number === this.application) {
      return true;
    }
    this.clearAllControlValue();
    if (!number) {
      return true;
    }
    const { ulbCode, userId, langId } = this.userDetails;
    const answer = await this.common.ask({
      ZELPApplicationId: number, ulbCode, ulbId: ulbCode, serviceName: 'getAllZELPApplicationData', receivedFrom: '3',
      userId, requestIdentifire: REQUEST_IDENTIFIER, langId,
    }, { refusals: true, page: this.navCtrl });
    if (!answer) {
      return false;
    }
    const names = this.table.flatMap(fieldsOf).filter((field) => !this.isEntered(field)).map(({ name }) => name);
    const rows = this.table.flatMap((slide) => slide.rows?.list ?? []);
    const found = answer.result === '1' ? readApplication(answer.resultObj, names, rows) : undefined;
    if (!found) {
      this.control('zelpApplicationId')?.reset('');
      this.refuse(answer.errorMsg, answer.errorMsg ? 'Alert' : 'Error');
      return false;
    }
    this.application = number;
    this.show(found);
    return true;
  }

  /** What only the citizen knows never comes with the application. */
  private isEntered({ kind, locked, name }: TableField): boolean {
    return kind !== 'kept' && !locked && !PLOT.some((field) => field.name === name);
  }

  private show(found: DevelopmentApplication): void {
    this.found = found;
    Object.assign(this.lists, found.lists);
    this.applyTypeOfArea(found.fields['typeOfArea']);
    this.set(found.fields);
    this.documents = this.documentsFor(found.fields);
    void this.loadLists();
  }

  /** Town-planning schemes number their plots; elsewhere the survey does. */
  private applyTypeOfArea(typeOfArea: unknown): void {
    const needed = isSame(typeOfArea, AREA_TYPE_NON_TP) ? SURVEY_NUMBERS : SCHEME_NUMBERS;
    [...SURVEY_NUMBERS, ...SCHEME_NUMBERS].forEach((name) => {
      const control = this.control(name);
      control?.setValidators([...(needed.includes(name) ? [Validators.required] : []), Validators.maxLength(50)]);
      control?.updateValueAndValidity();
    });
  }

  /** What the slides behind the first one can be chosen from comes while the citizen reads. */
  private async loadLists(): Promise<void> {
    const { application } = this;
    const keep = (name: string, options: DropDown[] | undefined) => {
      if (application === this.application) {
        this.lists[name] = options ?? [];
      }
    };
    await Promise.all([
      ...['owner', 'occupier'].map(async (person) => {
        const places = new PlaceLists(this.common);
        const nameOf = (level: string) => `${person}${level[0].toUpperCase()}${level.slice(1)}`;
        await places.loadAll(Object.fromEntries(LEVELS.map((level) => [level, this.value(nameOf(level)) as string])));
        LEVELS.forEach((level) => keep(nameOf(level), places.lists[level]));
      }),
      this.talukas().then((list) => keep('gisTaluka', list)),
      this.loadVillages(true),
      this.loadZones(true),
    ]);
  }

  private async loadVillages(quiet = false): Promise<void> {
    const { application } = this;
    const taluka = this.value('gisTaluka');
    const villages = taluka
      ? await this.places.villages(taluka, { loader: null, page: this.navCtrl, quiet }) : undefined;
    // The citizen may have chosen another taluka by then, which has villages of its own.
    if (villages && application === this.application && taluka === this.value('gisTaluka')) {
      this.lists['gisVillage'] = villages;
    }
  }

  private async loadZones(quiet = false): Promise<void> {
    const { application } = this;
    if (this.hasGrantor) {
      const zones = await this.places.zones(this.values, {}, { loader: null, page: this.navCtrl, quiet });
      if (zones && application === this.application) {
        this.lists['administrativeZone'] = zones;
      }
    }
  }

  private get hasGrantor(): boolean {
    return !!this.value(isForUlb(this.values) ? 'ulbCode' : 'authorityCode');
  }

  private talukas(): Promise<DropDown[]> {
    const district = this.value('gisDistrict') as string | undefined;
    return district ? this.common.getCityFromDB(district, this.common.langId) : Promise.resolve([]);
  }

  /** Another application is meant: nothing of the former one stays, its files neither. */
  clearAllControlValue(): void {
    this.application = '';
    this.found = NONE;
    this.stored = {};
    this.filesId = undefined;
    ['ownerCity', 'occupierCity', 'gisTaluka', 'gisVillage', 'administrativeZone', 'administrativeWard',
      'landUse', 'landSubUse', 'zone', 'baseLandUseZone'].forEach((name) => (this.lists[name] = []));
    this.slideGroups.forEach(({ controls }) => Object.entries(controls)
      .filter(([name]) => name !== 'zelpApplicationId')
      .forEach(([name, control]) => control.reset(name.startsWith(ANSWER) ? '0' : '')));
    this.set({
      ownerCountry: HOME_COUNTRY, ownerState: HOME_STATE, occupierCountry: HOME_COUNTRY, occupierState: HOME_STATE,
    });
  }

  // --- answers that change others ---

  onAnswer(field: string): void {
    if (field === 'zelpApplicationId') {
      void this.getZELPDetails();
    } else if (field === 'gisDistrict') {
      void this.refill('gisTaluka', field, () => this.talukas());
    } else if (field === 'gisTaluka') {
      void this.refill('gisVillage', field, (taluka) => this.places.villages(taluka));
    } else if (field === 'administrativeZone') {
      void this.refill('administrativeWard', field, (zone) => this.places.wards(this.values, zone));
    }
  }

  /** A choice has changed: what hung on the former one goes, unless the new list has it too. */
  private async refill(
    name: string, above: string, read: (parent: unknown) => Promise<DropDown[] | undefined>,
  ): Promise<void> {
    const parent = this.value(above);
    const options = parent ? await read(parent) ?? [] : [];
    if (parent !== this.value(above)) {
      return;
    }
    this.lists[name] = options;
    if (this.value(name) && !options.some(({ dropdownId }) => isSame(dropdownId, this.value(name)))) {
      this.set({ [name]: '' });
      this.onAnswer(name);
    }
  }

  // --- the way through the slides ---

  rowsOf({ rows }: DevelopmentSlide): object[] {
    return (rows && this.found.rows[rows.list]) ?? [];
  }

  /** Key of what the slide in view lacks beside its fields. */
  private get missing(): string | undefined {
    const slide = this.table[this.activeSlide];
    const group = this.slideGroups[this.activeSlide];
    return slide.rows?.isNeeded && !this.rowsOf(slide).length ? slide.title
      : slide.facilities?.find((facility) => facility.isNeeded && !isTicked(facility, group))?.title;
  }

  private get number(): string {
    return String(this.value('zelpApplicationId') ?? '').trim();
  }

  /** With a number that was not asked for yet the way is open: the tap loads it. */
  override isSlideInvalid(): boolean {
    const isNew = this.activeSlide === 0 && !!this.number && this.number !== this.application;
    return !isNew && (super.isSlideInvalid() || !!this.missing);
  }

  protected override tellSlideFault(): void {
    const { missing } = this;
    if (missing) {
      this.common.showToast(this.common.translateKey('FIELD_REQUIRED', [this.text(missing)]));
    } else {
      super.tellSlideFault();
    }
  }

  override async goToNextSlide(): Promise<void> {
    // A second tap waits for the same answer, and must not leave the next slide too.
    if (this.activeSlide !== 0 || (await this.getZELPDetails() && this.activeSlide === 0)) {
      super.goToNextSlide();
      this.askAgain();
    }
  }

  /** Nobody has chosen what is above these lists, so nothing else would ask again when their answer was lost. */
  private askAgain(): void {
    const isOpen = (name: string) => !!this.slideGroups[this.activeSlide].controls[name] && !this.lists[name].length;
    if (isOpen('gisVillage')) {
      void this.loadVillages();
    } else if (isOpen('administrativeZone')) {
      void this.loadZones();
    }
  }

  // --- submission ---

  /** What was loaded was looked at on its slide, and nobody could mend it here. */
  protected isComplete(): boolean {
    const names = this.table.flatMap(fieldsOf).filter(({ locked }) => !locked).map(({ name }) => name);
    const { values } = this;
    const remarks = FACILITIES.filter((facility) => hasRemarks(facility, values)).map((facility) => facility.remarks!);
    return this.common.validateStaticFormGroup(this.form, [...names, ...remarks]);
  }

  protected override hasDocuments(): boolean {
    return this.checklists.toArray().every((checklist) => this.accepts(checklist.missing()));
  }

  /** First the lists, then the other files: each is stored under an id of its own. */
  protected override async sendDocuments(): Promise<boolean> {
    const ids: [process: string, id: string | undefined][] = [];
    for (const checklist of this.checklists) {
      await checklist.onSubmit();
      if (!checklist.isAllAttachmentUploaded) {
        return false;
      }
      ids.push([checklist.processName, this.checklistSet.checklistId]);
    }
    // The server wants to hear of the first two in any case.
    const listed = ids.filter(([, id], i) => i < 2 || id);
    this.stored = ids.length
      ? { checkListType: listed.map(([process]) => process), checklistId: listed.map(([, id]) => id ?? null) } : {};
    await this.files?.onSubmit();
    return this.files?.isAllAttachmentUploaded ?? true;
  }

  processedAttachment({ AttachmentId }: MultiAttachment): void {
    this.filesId = this.files?.multiAttachmentList.length ? AttachmentId : undefined;
  }

  private get record(): Reply {
    const { userId, langId } = this.userDetails;
    const { fields, rows } = this.found;
    const { values } = this;
    const hidden = hiddenRemarks(values);
    const isKnown = ([name, value]: [string, unknown]) =>
      (value !== '' && value !== null && !hidden.includes(name)) || name in fields;
    const flags = FACILITIES.flatMap(({ boxes }) => boxes)
      .map(([name]) => [`${name}_boolean`, values[name] === true ? 1 : 0]);
    return {
      ...this.newRecord(), ...rows, ...Object.fromEntries([...Object.entries(values).filter(isKnown), ...flags]),
      ...this.stored, ...(this.filesId ? { bdpOtherAttachmentId: this.filesId } : {}),
      zelpApplicationId: this.application, userId, langId, postCode: userId,
    };
  }

  protected async save(): Promise<SaveOutcome | undefined> {
    const { userId, langId } = this.userDetails;
    const saved = await this.common.ask({
      buildingDevelopmentBean: this.record, serviceName: 'handleSaveBuildingDevelopmentMobileAppRequest',
      ulbCode: this.ulbCode, langId, postCode: userId, requestIdentifire: REQUEST_IDENTIFIER, userId,
      receivedFrom: '3',
    }, { loader: null, refusals: true, quiet: true });
    return { result: saved?.errorMsg ? '-1' : saved?.result };
  }
}
