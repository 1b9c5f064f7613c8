/*
 * Runs the rules behind the shop licence, intimation and annual return forms. When a page opens,
 * the pair of application ids picks the use of the form, and that decides which totals,
 * subscriptions and people checks are set up. Handlers then react to single answers: they turn an
 * imported fault helper's result into a boolean through accepts, or write derived values back into
 * the form. The two submit validators run the same handlers again, in a fixed order, before finish
 * is called. The sent method finally decides which rows and hidden answers go out, and it relies
 * on the use chosen at opening.
 */
import { Injectable } from '@angular/core';
import { FormControl, FormGroup } from '@angular/forms';
import { distinctUntilChanged } from 'rxjs';
import { readTime } from '../../../common/util/times';
import { isFilled, isOn, isSame } from '../../../common/util/values';
import { HOME_COUNTRY } from '../../../config/common/common.config';
import { FORM_USES, FormUse, UNLISTED_CHANGES } from '../../../config/module/shops/licence-forms.config';
import { LICENCE_DOCUMENTS } from '../../../config/module/shops/licence.config';
import { DropDown } from '../../../model/common/drop-down';
import { formControls } from '../../../model/dynamicform/form-control';
import { Reply } from '../../common/http/backend';
import { isBlank } from '../../common/services/form-values';
import { extractJSONDropDownData } from '../../common/services/option-lists';
import { LEVELS, PlaceLists } from '../../common/services/place-lists';
import { SameAs } from '../../common/services/same-as';
import { LicenceType, finish, isType, keepLoadedRows, setUse, withRows } from '../../shops/licence-form';
import { forForms, intimationForForms } from '../../shops/licence-record';
import { FAMILY, GODOWNS, MEMBERS, NATURES, blankIn, familyFault, familyIn } from '../../shops/licence-rows';
import { Natures } from '../../shops/natures';
import {
  OWNER, OptionsOf, PLACES, SAME_AS, copyOf, falseBoxes, ownerFromEmployer, ownerOf,
} from '../../shops/people';
import { TENEMENT } from '../../shops/shop-look-ups';
import { commencementFault, effectFault, feeOf } from '../../shops/shop-rules';
import {
  ANNUAL_RETURN_STAFF, INTIMATION_STAFF, LICENCE_STAFF, annualReturnTotals, countsOf, intimationSizeFault,
  intimationTotals, licenceSizeFault, licenceTotals,
} from '../../shops/staff';
import { BOX } from '../control-factory';
import { FormPage } from '../form-page';
import { FormRules, fill, rowsIn } from '../rule-tools';

/**
 * Application ids: 73 decides in preloadFor how a found record is converted, 75 makes onPageLoad
 * open the form as an annual return, before any use is considered.
 */
const INTIMATION = 73;
const ANNUAL_RETURN = 75;
/** Since when a shop is registered, and how long that holds, nobody can write: only the office says it. */
const OFFICE_DAYS = ['regDate', 'validFromDate', 'validToDate'];
/**
 * These fields become required together, or are released together, in setAccidentDetails.
 */
const ACCIDENTS = ['applDate', 'disposalDate', 'disposalFees', 'noOfAccidentInEst', 'noOfWorkersInj', 'amtOfCompPaid'];

/** The rules of the forms of shops and establishments: licences, intimations and the annual return. */
@Injectable()
export class DyShopsandEstService extends FormRules {
  readonly ofToday = ['noOfShifts', 'isOffenceMade'];
  /**
   * Keyed by the name of the tick box. Only watchPeople fills it, and only for boxes that the form
   * has; tick reads an entry without a check, so it must not run for a box before that.
   */
  private readonly sameAs: Record<string, SameAs> = {};
  /** The municipality with which the form has opened: its rows ask for the natures of business by themselves. */
  private openedFor?: unknown;
  /**
   * All four members are functions, because this object is built with the service, before a form
   * is there. They read the municipality and the rows at the moment they are called.
   */
  private readonly natures = new Natures({
    ulbCode: () => this.value('ulbCode'),
    ask: () => this.askForNatures(),
    offer: (natures) => void this.offer('busNatCode', natures, NATURES),
    giveUp: (isListed) => this.giveUpNatures(isListed),
  });

  /** What the form does with a licence or an intimation; nothing for the annual return. */
  private use?: FormUse;

  /**
   * An arrow function, so that it can be handed to the fault helpers as a plain function and still
   * find this service.
   */
  private readonly say = (key: string, words?: unknown) => this.text(key, words);

  /**
   * The raw value includes disabled controls, so totals and copies also see fields that are locked
   * on the page.
   */
  private get values(): Reply {
    return this.form.getRawValue();
  }

  /**
   * A field without details or without a list gives an empty list, so callers need no check of
   * their own.
   */
  private readonly optionsOf: OptionsOf = (field) => this.page.getControlDetails(field)?.dropDown ?? [];

  private rows(list: string): FormGroup[] {
    return rowsIn(this.form, list);
  }

  private isOpen(list: string): boolean {
    return isOn(this.page.getControlDetails(list)?.isEnabled);
  }

  private isType(...types: LicenceType[]): boolean {
    return isType(this.page, ...types);
  }

  // --- opening ---

  override onPageLoad(form: FormGroup, page: FormPage): void {
    // Has to come first: this.form and this.page, which the rest of the class reads, are not set
    // here but by the base class.
    super.onPageLoad(form, page);
    const { appId } = page.applicationMenu;
    // Application 73 opened from 70 would be looked up as "73 from 70". A pair without an entry
    // leaves the use undefined, and then setUp is skipped and sent returns its values unchanged.
    this.use = FORM_USES[`${appId} from ${page.previousAppId}`];
    this.openedFor = this.value('ulbCode');
    this.natures.licence = page.preloadedFormData ?? {};
    if (isSame(appId, ANNUAL_RETURN)) {
      this.settingAnnualReturnForm();
      // A registration in June 2015 gives 2015 as firstYear; without a readable date it is
      // undefined.
      this.change(['returnYear'], { firstYear: readTime(this.value('regDate'))?.getFullYear() });
    } else if (this.use) {
      this.setUp(this.use);
    }
  }

  /** What was found, in the municipality that was searched; what an earlier change said is asked anew. */
  async preloadFor(appId: number, record: Reply): Promise<Reply> {
    // Only the conversion of a licence needs the place lists, so only that branch waits for them.
    const found = isSame(appId, INTIMATION) ? intimationForForms(record)
      : forForms(record, await this.placesIn(record));
    // Each of the office's days gets a value, an empty string if the record has none, so the
    // result holds all three keys in any case.
    const days = Object.fromEntries(OFFICE_DAYS.map((day) => [day, found[day] ?? '']));
    // An empty number in the record also falls back to the one in the form, hence || and not ??.
    const licRegNo: unknown = found['licRegNo'] || this.value('licRegNo');
    return { ...found, ...days, licRegNo, ulbCode: this.value('ulbCode') };
  }

  /** The lists in which the places of its people stand. */
  private async placesIn(licence: Reply): Promise<OptionsOf> {
    // Applicant and manager may live in different places, so each gets a PlaceLists of its own;
    // both load at the same time.
    const lists = await Promise.all(['appl', 'mngr'].map(async (whose) => {
      // The order of PLACES matters: its first three entries are used as country, state and
      // district, and each entry is paired by index with the one in LEVELS.
      const fields = PLACES.map((place) => whose + place);
      const places = new PlaceLists(this.common);
      await places.loadAll({
        country: licence[fields[0]] || HOME_COUNTRY, state: licence[fields[1]], district: licence[fields[2]],
      });
      return fields.map((field, i) => [field, places.lists[LEVELS[i]]]);
    }));
    // Flattening joins the pairs of both people into one table from field name to options, for
    // instance one entry for each applicant field and one for each manager field.
    const options: Record<string, DropDown[]> = Object.fromEntries(lists.flat());
    return (field) => options[field] ?? [];
  }

  private setUp(use: FormUse): void {
    const { form, page } = this;
    // Comes before the branches below, because they ask isType about this same page.
    setUse(page, use);
    // The control empTotal tells the two kinds of form apart: with it the form is set up as a
    // licence, without it as an intimation.
    if (form.controls['empTotal']) {
      this.setUpLicence();
    } else {
      this.calcTotalEmp();
      // Here nothing else asks when the municipality changes.
      form.controls['ulbCode'].valueChanges.pipe(distinctUntilChanged()).subscribe(() => void this.getnatureofBusList());
    }
    // Not awaited, so watchPeople starts without waiting for the rows.
    void keepLoadedRows(page);
    this.watchPeople();
  }

  private setUpLicence(): void {
    const { form } = this;
    // listChanges writes to this control without a check and would throw if it were absent.
    if (!form.controls['changesMade']) {
      form.addControl('changesMade', new FormControl(''));
    }
    this.calculateLabourCount();
    if (this.isType('modification')) {
      this.setLicenseFee();
      this.listChanges();
      form.valueChanges.subscribe(() => this.listChanges());
    }
  }

  // --- natures of business ---

  listIn(control: formControls, reply: Reply): DropDown[] | undefined {
    // For another service the answer is undefined, which leaves that list to the caller.
    return control.ddServiceName === 'getNatureOfBusinessMobApp'
      ? this.natures.withKept(extractJSONDropDownData(reply)) : undefined;
  }

  /** Another municipality has other natures of business. */
  async getnatureofBusList(): Promise<void> {
    // The remembered municipality counts once only. If the form opened with 46, a first call with
    // 46 asks for nothing; a later change to 47 and back to 46 renews the list both times.
    const isOpening = isSame(this.value('ulbCode'), this.openedFor);
    this.openedFor = undefined;
    if (!isOpening) {
      await this.natures.renew();
    }
  }

  private async askForNatures(): Promise<DropDown[] | undefined> {
    // Without an answer the result is undefined, which is different from a list that came back
    // empty.
    const answer = await this.ask({ serviceName: 'getNatureOfBusinessMobApp', ulbCode: this.value('ulbCode') });
    return answer && extractJSONDropDownData((answer.resultObj as Reply)['natOfBusMap']);
  }

  /**
   * Empties natures that isListed refuses but keeps their rows, and tells whether there were any.
   * With 5, a blank and 9 in the rows and only 5 listed, the third is emptied and the result is
   * true.
   */
  private giveUpNatures(isListed: (id: unknown) => boolean): boolean {
    const unknown = this.rows(NATURES).map((row) => row.controls['busNatCode'])
      .filter(({ value }) => !isBlank(value) && !isListed(value));
    unknown.forEach((nature) => nature.setValue(''));
    return unknown.length > 0;
  }

  // --- rows ---

  validateGodownDetail(_form: FormGroup, _list?: string, position?: number): boolean {
    // Form and list are ignored, as the list is known here. A position left undefined makes
    // isWhole take the last row.
    return this.isWhole(GODOWNS, 'NEWSHOPS_EST_WS_DTLS', position);
  }

  validateMemberDetails(_form: FormGroup, _list?: string, position?: number): boolean {
    return this.isWhole(MEMBERS, 'PARTNER_DETAILS', position);
  }

  /** Before another row comes: the last one has to hold everything. */
  private isWhole(list: string, nameKey: string, position = this.rows(list).length - 1): boolean {
    // In an empty list the default position is -1, so there is no row and the check passes; a
    // closed list passes too.
    const row = this.rows(list)[position];
    const message = this.text('PLEASE_CHK_DETAIL', [this.text(nameKey)]);
    // The fault is built only after checkFormArray has refused the row. Its path consists of list,
    // position and the field that blankIn names, as in list/0/field.
    return !row || !this.isOpen(list) || this.common.checkFormArray(row.controls, message, true)
      || this.accepts({ field: `${list}/${position}/${blankIn(row)}` });
  }

  /** Whoever has other premises names one at least. */
  private validateAllGodownDetails(): boolean {
    // Rows that exist but are not filled do not count, so an open list with one empty row is still
    // a fault.
    const isMissing = isOn(this.value('godownAvl')) && this.isOpen(GODOWNS)
      && !this.page.dcs.filledPositions(this.form, GODOWNS).length;
    return this.accepts(isMissing ? {
      field: `${GODOWNS}/0/godownNameVal`,
      message: this.text('PLEASE_CHK_DETAIL', [`${this.text('NEWSHOPS_EST_WS_DTLS')} 1`]),
    } : undefined);
  }

  setFamilyMemberCount(): boolean {
    // A closed list is right without a look at its rows. A faulty one leaves totalFmEmp as it was,
    // since the total is written only after the rows have passed.
    const isRight = !this.isOpen(FAMILY) || this.accepts(familyFault(this.rows(FAMILY)));
    if (isRight && this.isOpen(FAMILY)) {
      this.form.patchValue({ totalFmEmp: familyIn(this.values[FAMILY]) });
    }
    return isRight;
  }

  // --- days ---

  onChangeCommDate(): boolean {
    // The result is a boolean, so the same method serves as the handler of the field and as a step
    // of both submit validators.
    return this.accepts(commencementFault(this.form, this.say));
  }

  onChangeModificationEffectiveDate(): boolean {
    return this.accepts(effectFault('modEffectiveDate', this.form, this.say));
  }

  onChangeCancelEffectiveDate(): boolean {
    return this.accepts(effectFault('cancelEffectiveDate', this.form, this.say));
  }

  // --- employees ---

  readonly calculateManagerialTotal = () => this.count('Man');
  readonly calculateSupervisoryTotal = () => this.count('Sup');
  readonly calculateConfidentialTotal = () => this.count('Con');
  readonly calculateWorkersTotal = () => this.count('Oth');
  readonly calculateApprenticeTotal = () => this.count('App');
  readonly calculateLabourTotal = () => this.count('Lab');
  readonly calculateParttimeTotal = () => this.count('Ptw');

  calculateLabourCount(): void {
    this.count(...LICENCE_STAFF);
  }

  /** Adds up these kinds of employees, then all of them. */
  private count(...kinds: string[]): void {
    // Comes first, so that the totals are taken from counts that already hold their zeros.
    this.fillCounts(kinds);
    this.form.patchValue(licenceTotals(this.values, kinds));
  }

  /** Whoever empties a count has nobody there. Those that a licence should have and lacks are unknown. */
  private fillCounts(kinds: string[], zero: string | number = 0): void {
    // Without a loaded licence this list is empty, so each empty count gets its zero. With one, an
    // empty licence count stays empty until the citizen has touched it.
    const ofLicence = this.page.preloadedFormData ? countsOf(LICENCE_STAFF) : [];
    const empty = countsOf(kinds).filter((count) => !isFilled(this.value(count))
      && (this.form.controls[count].dirty || !ofLicence.includes(count)));
    this.form.patchValue(Object.fromEntries(empty.map((count) => [count, zero])));
  }

  /** Giving up an intimation is possible whatever its size. */
  calcTotalEmp(): boolean {
    // The zero is written as a string here, unlike the number that the other callers use. The
    // totals are stored even if the size is refused afterwards.
    this.fillCounts(INTIMATION_STAFF, '0');
    this.form.patchValue(intimationTotals(this.values));
    return this.isType('cancelledIntimation') || this.accepts(intimationSizeFault(this.values));
  }

  settingAnnualReturnForm(): void {
    // Zeros first, totals second, as annualReturnTotals reads the form's values.
    this.fillCounts(ANNUAL_RETURN_STAFF);
    this.form.patchValue({ ...annualReturnTotals(this.values), existingRegNo: this.value('licRegNo') });
  }

  // --- fee, premises, accidents ---

  setLicenseFee(): void {
    const category = this.value('estCategory');
    // Without a category the fee that stands there is left alone.
    if (!isBlank(category)) {
      this.form.patchValue({ fees: feeOf(category) });
    }
  }

  async getShopTenementDetails(): Promise<void> {
    await this.fillFrom(TENEMENT);
  }

  /** Owned premises belong to the employer; rented ones need other documents. */
  setOwnerDetails(): void {
    const [owner] = OWNER;
    // The answer 0 means owned. The first owner field speaks for the whole owner: it is filled
    // anew if it is blank, if the premises are owned but it is not the employer's, or if they are
    // rented but it still is.
    const isOwned = isSame(this.value('estPropOnRent'), 0);
    // Whoever stands there already stays, if the answer is true of them.
    if (isBlank(this.value(owner)) || isOwned !== ownerFromEmployer(this.values).includes(owner)) {
      this.fillOwner(ownerOf(this.values, this.optionsOf));
    }
    const [documents] = this.page.checklistPage;
    const { Sale_Bill_Owner, Sale_Bill_Rent, Lease_Agreement } = LICENCE_DOCUMENTS;
    const ofOwner = [Sale_Bill_Owner];
    const ofTenant = [Sale_Bill_Rent, Lease_Agreement];
    // Both calls are needed, since a changed answer has to release the documents that the former
    // answer demanded.
    documents?.setAttachmentsMandatorywithPresentState(isOwned ? ofOwner : ofTenant);
    documents?.setAttachmentsNonMandatorywithPresentState(isOwned ? ofTenant : ofOwner);
  }

  /** Accidents are asked for only after an offence. */
  setAccidentDetails(): void {
    this.require(ACCIDENTS, isOn(this.value('isOffenceMade')));
  }

  // --- people whose details are the same ---

  private watchPeople(): void {
    const { form, page } = this;
    // Boxes whose tick does not hold for the stored values are cleared before the SameAs objects
    // are built, because each of those takes its first state from its box. Disabled boxes stay as
    // stored.
    falseBoxes(this.values).filter((box) => form.controls[box + BOX].enabled)
      .forEach((box) => fill(form, { [box]: '0', [box + BOX]: false }));
    Object.entries(SAME_AS).filter(([box]) => form.controls[box]).forEach(([box, [copies, sources]]) => {
      this.sameAs[box] = new SameAs(page, {
        copies, sources, read: () => copyOf(box, this.values, this.optionsOf),
        // A stored manager may be the same as both.
        isAtWork: () => form.controls[box + BOX].enabled && !(box === 'checkBoxMngrAuth' && isOn(this.value('checkBoxMngrEmp'))),
      }, isOn(this.value(box)));
    });
    if (form.controls['premiseOwnerName']?.enabled) {
      this.followEmployer();
    }
  }

  /** Owned premises belong to the employer: name and address follow, until something else is written there. */
  private followEmployer(): void {
    // Keeps the values from before the change; by the time a change is announced, the form holds
    // only the new ones.
    let former = this.values;
    this.form.valueChanges.subscribe(() => {
      const { values } = this;
      const [before, now] = [former, values].map((one) => ownerOf(one, this.optionsOf));
      // Judged by the former values. If the employer goes from Asha to Ravi, an owner named Asha
      // followed and becomes Ravi, while an owner named Meera did not and stays.
      const followed = ownerFromEmployer(former);
      // Must precede fillOwner: each setValue there announces a change at once and runs this
      // subscription again. That inner run then finds before and now equal and stops.
      former = values;
      this.fillOwner(now, (field, i) => followed.includes(field) && !isSame(before[i], now[i]));
    });
  }

  /**
   * Owner values are matched with OWNER by index. Without isStale each field is overwritten.
   */
  private fillOwner(owner: unknown[], isStale: (field: string, i: number) => boolean = () => true): void {
    OWNER.forEach((field, i) => isStale(field, i) && this.form.controls[field].setValue(owner[i]));
  }

  setAuthorizedPersonAsEmployer(): void {
    this.tick('checkBoxAuth');
  }

  setManagerAsEmployer(): void {
    this.tick('checkBoxMngrEmp', 'checkBoxMngrAuth');
  }

  setManagerAsAuthorizedPerson(): void {
    this.tick('checkBoxMngrAuth', 'checkBoxMngrEmp');
  }

  /** Nobody is the same as two people: of two boxes for one person, the one that was ticked last holds. */
  private tick(box: string, other?: string): void {
    const isTicked = isOn(this.value(box));
    // The other box is released before this one takes hold, so two sources do not write to the
    // same person. Its value, its box control and its SameAs each have to be told.
    if (isTicked && other && isOn(this.value(other))) {
      fill(this.form, { [other]: '0', [other + BOX]: false });
      this.sameAs[other].tick(false);
    }
    this.sameAs[box].tick(isTicked);
    if (!isTicked) {
      // The first entry of SAME_AS holds the copied fields, and the third of these is the dialling
      // code. It is written last, so it reads 91 whatever the untick has left there.
      const [[, , diallingCode]] = SAME_AS[box];
      fill(this.form, { [diallingCode]: '91' });
    }
  }

  // --- what a modification changes ---

  checkChangedFields(): boolean {
    // A wrong day only keeps the list from being renewed; the result is true either way. What
    // holds back sending is the same check in validateLicense.
    if (this.isType('modification') && this.onChangeModificationEffectiveDate()) {
      this.listChanges();
    }
    return true;
  }

  /** Names what the citizen has edited, whether or not it differs now. */
  private listChanges(): void {
    // Entries without a key get an empty string, find no control and drop out.
    const edited = this.page.kelmoraGroup.flat().filter(({ controlKey = '' }) =>
      this.form.controls[controlKey]?.dirty && !UNLISTED_CHANGES.includes(controlKey));
    // Edited fields titled Name and Address give "Name, Address, " as the value; the title set
    // below loses the last comma. With nothing edited the text for no changes takes their place.
    const changes = edited.map(({ controlTitle = '' }) => `${controlTitle.trim()}, `).join('') || this.text('NO_CHANGES');
    // Without emitEvent: false this would announce a change of the form, which calls listChanges
    // again, without end.
    this.form.controls['changesMade'].setValue(changes, { emitEvent: false });
    this.page.getControlDetails('changesMade')!.controlTitle = changes.replace(/, $/, '');
  }

  // --- sending ---

  async validateLicense(form: FormGroup): Promise<boolean> {
    const needsStaff = this.isType('new', 'modification');
    // The chain stops at the first fault, so one is reported at a time. The natures come last
    // because their check is awaited.
    const isRight = this.validateAllGodownDetails() && this.onChangeCommDate() && this.setFamilyMemberCount()
      && (!this.isType('modification') || this.onChangeModificationEffectiveDate())
      && (!this.isType('cancellation') || this.onChangeCancelEffectiveDate())
      && (!needsStaff || this.accepts(licenceSizeFault(this.values)))
      && this.accepts(await this.natures.fault(NATURES, this.say));
    if (isRight) {
      if (this.isType('modification')) {
        this.listChanges();
      }
      // Fees survive for new, modified and renewed licences and are emptied otherwise; an
      // effective date survives only for the type it belongs to. This has to happen before finish.
      fill(form, {
        ...(this.isType('renewal') ? { renewalDate: this.value('renewValidFromDate') } : {}),
        ...(needsStaff || this.isType('renewal') ? {} : { fees: '' }),
        ...(this.isType('cancellation') ? {} : { cancelEffectiveDate: '' }),
        ...(this.isType('modification') ? {} : { modEffectiveDate: '' }),
      });
      finish(this.page);
    }
    return isRight;
  }

  async validateIntimationLicense(): Promise<boolean> {
    // calcTotalEmp also renews the totals here, so they match the counts at the moment of sending.
    const isRight = this.validateAllGodownDetails() && this.onChangeCommDate() && this.setFamilyMemberCount()
      && this.calcTotalEmp() && this.accepts(await this.natures.fault(NATURES, this.say));
    if (isRight) {
      finish(this.page);
    }
    return isRight;
  }

  /** What a later answer has hidden stays at home, and the server forgets its rows. What is given up goes whole. */
  sent(values: Reply): Reply {
    // No use was chosen for the annual return, so its values go out as they are.
    if (!this.use) {
      return values;
    }
    const whole = withRows(this.page, values);
    if (this.isType('cancellation', 'cancelledIntimation')) {
      return whole;
    }
    const seen = this.withoutUnseen(whole);
    // A list qualifies if it was loaded with rows and is not among the seen values now. Two loaded
    // godowns that got hidden are sent as an empty list; if none were loaded, nothing is added.
    const gone = [MEMBERS, GODOWNS].filter((list) => !seen[list] && this.page.preloadedFormData?.[list]?.length);
    return { ...seen, ...Object.fromEntries(gone.map((list) => [list, []])) };
  }
}
