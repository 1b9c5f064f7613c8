import { Injectable } from '@angular/core';
import { AbstractControl, FormControl, FormGroup } from '@angular/forms';
import { distinctUntilChanged } from 'rxjs';
import { isOn, isSame } from '../../../common/util/values';
import { parseDay, toIsoDay } from '../../../common/util/days';
import {
  FORM_USES, FormUse, OF_ONE_CHANGE, PAYMENT_STATE, UNLISTED_CHANGES,
} from '../../../config/module/shops/licence-forms.config';
import { APPLICATION_TYPE, LICENCE_DOCUMENTS, LICENCE_FROM } from '../../../config/module/shops/licence.config';
import { DropDown } from '../../../model/common/drop-down';
import { formControls } from '../../../model/dynamicform/form-control';
import { Reply } from '../../common/http/backend';
import { isBlank } from '../../common/services/form-values';
import { extractJSONDropDownData, generateDropDownData } from '../../common/services/option-lists';
import { agesFrom, forForms, keepRest } from '../../shops/licence-record';
import { Natures } from '../../shops/natures';
import { AUTHORISED, EMPLOYER, MANAGER, employer, employerAddress, employerName } from '../../shops/people';
import { TENEMENT } from '../../shops/shop-look-ups';
import {
  ANNUAL_RETURN_STAFF, DayFault, FUTURE_COMMENCEMENT, LICENCE_STAFF, canTakeEffect, effectFault, feeOf, isFutureDay,
  menIn, sumOf, womenIn,
} from '../../shops/shop-rules';
import { FormPage } from '../form-page';
import { FormRules, fill, rowsOf } from '../rule-tools';

const NATURES = 'lsGumLicBusNatDtlsBean';
const MEMBERS = 'lsPartnershipDtlsBean';
const GODOWNS = 'lsGumLicGodownDtlsBean';
const FAMILY = 'lsGumLicConfDtlsBean';

const ANNUAL_RETURN = 75;
const ACCIDENTS = ['applDate', 'disposalDate', 'disposalFees', 'noOfAccidentInEst', 'noOfWorkersInj', 'amtOfCompPaid'];
const OWNER = ['premiseOwnerName', 'premiseAddr'];

/** Boxes by which one person's details stand for another's: what they fill, and the fields that it comes from. */
const SAME_AS: Record<string, [filled: string[], sources: string[]]> = {
  checkBoxAuth: [AUTHORISED, EMPLOYER],
  checkBoxMngrEmp: [MANAGER, EMPLOYER],
  checkBoxMngrAuth: [MANAGER, AUTHORISED],
};

/** The rules of the forms of shops and establishments: licences, intimations and the annual return. */
@Injectable()
export class DyShopsandEstService extends FormRules {
  /** What the sources of each ticked box held when it was copied last. */
  private readonly copied: Record<string, string> = {};
  /** The owner of the premises as the form has filled it in; what the citizen has written there stays. */
  private offeredOwner: unknown[] = ['', ''];
  /** The municipality with which the form has opened: its rows ask for the natures of business by themselves. */
  private openedFor?: unknown;
  private readonly natures = new Natures(
    this.common, () => this.askForNatures(), (natures) => this.renewNatures(natures));

  /** What the form does with a licence or an intimation; nothing for the annual return. */
  private use?: FormUse;

  // --- opening ---

  override onPageLoad(form: FormGroup, page: FormPage): void {
    super.onPageLoad(form, page);
    const { appId } = page.applicationMenu;
    const use = this.use = FORM_USES[`${appId} from ${page.previousAppId}`];
    this.openedFor = this.value('ulbCode');
    if (isSame(appId, ANNUAL_RETURN)) {
      this.settingAnnualReturnForm();
    } else if (use) {
      this.setUp(use);
    }
  }

  /** What was found, in the municipality that was searched; what an earlier change said is asked anew. */
  preloadFor(_appId: number, record: Reply): Reply {
    const nothing = Object.fromEntries(OF_ONE_CHANGE.map((field) => [field, undefined]));
    return { licRegNo: this.value('licRegNo'), ...forForms(record), ...nothing, ulbCode: this.value('ulbCode') };
  }

  private setUp({ type, service, process, mandatoryDocuments = [], hideDocuments = [], locked = [] }: FormUse): void {
    const { form, page } = this;
    const documents = page.getControlDetails('checklistId')!;
    Object.assign(documents, { mandatoryDocuments, hideDocuments, processName: process ?? documents.processName });
    // The list may have been read already.
    page.checklistPage[0]?.setAttachmentsHidden(hideDocuments);
    page.checklistPage[0]?.setAttachmentsMandatory(mandatoryDocuments);
    page.applicationMenu.onSaveServiceName = service ?? page.applicationMenu.onSaveServiceName;
    if (type) {
      form.patchValue({ licenseApplicationType: type });
    }
    const isIntimation = !form.controls['empTotal'];
    if (isIntimation) {
      this.countIntimation();
      // Here nothing else asks when the municipality changes.
      this.form.controls['ulbCode'].valueChanges.pipe(distinctUntilChanged())
        .subscribe(() => void this.getnatureofBusList());
    } else {
      if (!form.controls['changesMade']) {
        form.addControl('changesMade', new FormControl(''));
      }
      this.calculateLabourCount();
      if (this.isType('modification')) {
        this.setLicenseFee();
        this.listChanges();
      }
    }
    const isGodownOpen = isIntimation && locked.length && isOn(this.value('godownAvl'));
    page.disbleControl(isGodownOpen ? [...locked, GODOWNS] : locked);
    this.keepLoadedRows();
    this.watchSources();
  }

  private isType(type: keyof typeof APPLICATION_TYPE): boolean {
    return isSame(this.value('licenseApplicationType'), APPLICATION_TYPE[type]);
  }

  /** Rows show only some of what the server knows of them: the rest goes back with them. */
  private keepLoadedRows(): void {
    const { preloadedFormData: loaded, dcs } = this.page;
    if (loaded) {
      void dcs.rowsReady().then(() => {
        [NATURES, MEMBERS, GODOWNS, FAMILY].forEach((list) => keepRest(this.rows(list), loaded[list]));
        if (!this.isOpen(GODOWNS)) {
          this.showTypedGodowns();
        }
      });
    }
  }

  /** By hand, the kind of a godown is typed: where it can't be chosen anew, the list has to show those words. */
  private showTypedGodowns(): void {
    const typed = this.rows(GODOWNS).map(({ controls }) => controls)
      .filter(({ godownNameVal, godownName }) => godownName && isBlank(godownNameVal.value));
    const kinds = this.page.getControlDetails('godownNameVal', GODOWNS);
    if (kinds && typed.length) {
      typed.forEach(({ godownNameVal, godownName }) => godownNameVal.setValue(godownName.value));
      const words = generateDropDownData(typed.map(({ godownName }) => godownName.value));
      const { dcs } = this.page;
      void dcs.fillChild(kinds, dcs.loadChild(kinds, kinds.ddParentCode).then((known) => [...known, ...words]));
    }
  }

  private rows(list: string): FormGroup[] {
    return rowsOf(this.form, list)?.controls ?? [];
  }

  // --- natures of business ---

  takeList(control: formControls, reply: Reply): boolean {
    const isNatures = control.ddServiceName === 'getNatureOfBusinessMobApp';
    if (isNatures) {
      this.offerNatures(extractJSONDropDownData(reply));
    }
    return isNatures;
  }

  /** Another municipality has other natures of business. */
  async getnatureofBusList(): Promise<void> {
    const isOpening = isSame(this.value('ulbCode'), this.openedFor);
    this.openedFor = undefined;
    if (!isOpening) {
      await this.natures.renew();
    }
  }

  private async askForNatures(): Promise<DropDown[] | undefined> {
    const answer = await this.ask({ serviceName: 'getNatureOfBusinessMobApp', ulbCode: this.value('ulbCode') });
    return answer && extractJSONDropDownData((answer.resultObj as Reply)['natOfBusMap']);
  }

  private renewNatures(natures: DropDown[]): boolean {
    this.offerNatures(natures);
    const unknown = this.rows(NATURES).map((row) => row.controls['busNatCode'])
      .filter(({ value }) => !isBlank(value) && !natures.some(({ dropdownId }) => isSame(dropdownId, value)));
    unknown.forEach((nature) => nature.setValue(''));
    return unknown.length > 0;
  }

  private offerNatures(natures: DropDown[]): void {
    this.change(['busNatCode'], { dropDown: natures }, NATURES);
  }

  /** Beside the chosen id, its words: the licence by hand shows those. */
  private nameChoices(list: string, idField: string, nameField: string): void {
    const options = this.page.getControlDetails(idField, list)?.dropDown ?? [];
    this.rows(list).forEach((row) => {
      const chosen = options.find(({ dropdownId }) => isSame(dropdownId, row.controls[idField]?.value));
      if (chosen) {
        row.setControl(nameField, new FormControl(chosen.dropdownValue));
      }
    });
  }

  // --- rows ---

  validateGodownDetail(_form: FormGroup, _list?: string, position?: number): boolean {
    return this.isWhole(GODOWNS, 'NEWSHOPS_EST_WS_DTLS', position);
  }

  validateMemberDetails(_form: FormGroup, _list?: string, position?: number): boolean {
    return this.isWhole(MEMBERS, 'PARTNER_DETAILS', position);
  }

  private isWhole(list: string, nameKey: string, position = -1): boolean {
    const row = this.rows(list).at(position);
    return !row || !this.isOpen(list) || this.common.checkFormArray(
      row.controls, this.text('PLEASE_CHK_DETAIL', [this.text(nameKey)]), true);
  }

  private isOpen(list: string): boolean {
    return isOn(this.page.getControlDetails(list)?.isEnabled);
  }

  private validateAllGodownDetails(): boolean {
    if (!isOn(this.value('godownAvl')) || !this.isOpen(GODOWNS)) {
      return true;
    }
    const rows = this.rows(GODOWNS);
    const filled = this.page.dcs.filledPositions(this.form, GODOWNS);
    const asked = filled.length ? filled : [0];
    const unfinished = asked.find((i) => !rows[i] || !this.common.checkFormArray(rows[i].controls, '', true, false));
    const fault = unfinished !== undefined
      ? this.text('PLEASE_CHK_DETAIL', [`${this.text('NEWSHOPS_EST_WS_DTLS')} ${unfinished + 1}`])
      : isOn(this.value('checkBox')) ? undefined : 'GODOWN_UNDERTAKING';
    return this.passes(fault);
  }

  /** Counts the members of the employer's family; each needs a name and a relation. */
  setFamilyMemberCount(): boolean {
    if (!this.isOpen(FAMILY)) {
      return true;
    }
    const filled = this.rows(FAMILY).map(({ controls }) =>
      ['confName', 'relWithEmp'].filter((field) => !isBlank(controls[field].value)).length);
    if (!filled.includes(1)) {
      this.form.patchValue({ totalFmEmp: filled.filter((count) => count === 2).length });
    }
    return this.passes(filled.includes(1) ? 'INCOMPLETE_FAMILY_DETAILS' : undefined);
  }

  private passes(fault: string | undefined): boolean {
    if (fault) {
      void this.common.tell(fault);
    }
    return !fault;
  }

  // --- days ---

  onChangeCommDate(): boolean {
    return this.acceptsDay('commDate', !isFutureDay(this.value('commDate')), FUTURE_COMMENCEMENT);
  }

  onChangeModificationEffectiveDate(): boolean {
    return this.canTakeEffect('modEffectiveDate', 'MODIFICATION_EFFECTIVE_DATE');
  }

  onChangeCancelEffectiveDate(): boolean {
    return this.canTakeEffect('cancelEffectiveDate', 'NEWSHOPS_EST_CANCEL_DATE');
  }

  private canTakeEffect(key: string, nameKey: string): boolean {
    return this.acceptsDay(key, canTakeEffect(this.value(key), this.value('commDate')), effectFault(nameKey));
  }

  /** A day that can't be is emptied, so that it can't be sent. */
  private acceptsDay(key: string, isPossible: boolean, [textKey, wordKeys]: DayFault): boolean {
    if (!isPossible) {
      this.form.patchValue({ [key]: '' });
    }
    return this.passes(isPossible ? undefined : this.text(textKey, wordKeys.map((word) => this.text(word))));
  }

  private writeDays(keys: string[]): void {
    keys.map((key) => [this.form.controls[key], parseDay(this.value(key))] as const)
      .forEach(([control, day]) => day && control.setValue(toIsoDay(day)));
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
    const values = this.form.getRawValue();
    const counts = Object.fromEntries(kinds.flatMap((kind) => {
      const [men, women] = [menIn(kind), womenIn(kind)];
      return [[men, sumOf(values, [men])], [women, sumOf(values, [women])], [`empTotal${kind}`, sumOf(values, [men, women])]];
    }));
    const empTotalMale = sumOf(values, LICENCE_STAFF.map(menIn));
    const empTotalFemale = sumOf(values, LICENCE_STAFF.map(womenIn));
    this.form.patchValue({ ...counts, empTotalMale, empTotalFemale, empTotal: empTotalMale + empTotalFemale });
  }

  private countIntimation(): number {
    const values = this.form.getRawValue();
    const [men, women] = [sumOf(values, ['empMaleMan']), sumOf(values, ['empFemaleMan'])];
    this.form.patchValue({ empMaleMan: String(men), empFemaleMan: String(women), empIntTotal: String(men + women) });
    return men + women;
  }

  /** From a certain size on, an establishment needs a licence; giving up an intimation is always possible. */
  calcTotalEmp(): boolean {
    const isSmall = this.countIntimation() < LICENCE_FROM || this.isType('cancelledIntimation');
    return this.passes(isSmall ? undefined : 'TOTAL_EMPLOYEE_MESSAGE_INTIMATION');
  }

  settingAnnualReturnForm(): void {
    const values = this.form.getRawValue();
    const [men, women] = [ANNUAL_RETURN_STAFF.map(menIn), ANNUAL_RETURN_STAFF.map(womenIn)];
    const unfilled = [...men, ...women].filter((count) => isBlank(values[count]));
    this.form.patchValue({
      ...Object.fromEntries(unfilled.map((count) => [count, 0])),
      empMaleTotal: sumOf(values, men), empFemaleTotal: sumOf(values, women), existingRegNo: values['licRegNo'],
    });
  }

  // --- fee, premises, accidents ---

  setLicenseFee(): void {
    const category = this.value('estCategory');
    if (!isBlank(category)) {
      this.form.patchValue({ fees: feeOf(category) });
    }
  }

  async getShopTenementDetails(): Promise<void> {
    await this.fillFrom(TENEMENT);
  }

  /** Owned premises belong to the employer; rented ones need other documents. */
  setOwnerDetails(): void {
    const isOwned = isSame(this.value('estPropOnRent'), 0);
    this.offeredOwner = isOwned ? this.ownerAsEmployer() : ['', ''];
    this.setAll(OWNER, this.offeredOwner);
    const [documents] = this.page.checklistPage;
    const { Sale_Bill_Owner, Sale_Bill_Rent, Lease_Agreement } = LICENCE_DOCUMENTS;
    const [ofOwner, ofTenant] = [[Sale_Bill_Owner], [Sale_Bill_Rent, Lease_Agreement]];
    documents?.setAttachmentsMandatorywithPresentState(isOwned ? ofOwner : ofTenant);
    documents?.setAttachmentsNonMandatorywithPresentState(isOwned ? ofTenant : ofOwner);
  }

  private ownerAsEmployer(): unknown[] {
    const values = this.form.getRawValue();
    const name = employerName(values);
    return name ? [name, employerAddress(values, this.optionsOf)] : ['', ''];
  }

  private readonly optionsOf = (field: string) => this.page.getControlDetails(field)?.dropDown ?? [];

  /** Accidents are asked for only after an offence. */
  setAccidentDetails(): void {
    this.require(ACCIDENTS, isOn(this.value('isOffenceMade')));
  }

  // --- people whose details are the same ---

  setAuthorizedPersonAsEmployer(): void {
    this.tick('checkBoxAuth');
  }

  setManagerAsEmployer(): void {
    this.tick('checkBoxMngrEmp', 'checkBoxMngrAuth');
  }

  setManagerAsAuthorizedPerson(): void {
    this.tick('checkBoxMngrAuth', 'checkBoxMngrEmp');
  }

  /** A manager can't be the same as two people: the box that was ticked last holds. */
  private tick(box: string, other?: string): void {
    const [filled] = SAME_AS[box];
    if (isOn(this.value(box))) {
      if (other) {
        this.form.patchValue({ [other]: '0', [`${other}_boolean`]: false });
      }
      this.copy(box);
      this.page.disbleControl(filled);
    } else {
      this.setAll(filled, ['', '', '91', '', '', '']);
      this.page.enableControl(filled);
    }
  }

  private copy(box: string): void {
    const [filled, sources] = SAME_AS[box];
    const values = this.form.getRawValue();
    this.copied[box] = this.sourcesOf(box);
    this.setAll(filled, sources === EMPLOYER ? employer(values, this.optionsOf) : sources.map((key) => values[key]));
  }

  private sourcesOf(box: string): string {
    return JSON.stringify(SAME_AS[box][1].map((key) => this.value(key)));
  }

  private setAll(keys: string[], values: unknown[]): void {
    keys.forEach((key, i) => {
      if (values[i] !== undefined) {
        this.form.controls[key].setValue(values[i]);
      }
    });
  }

  /** Ticked boxes follow their sources; so does the owner of owned premises, until somebody else is written there. */
  private watchSources(): void {
    const isFree = (control?: AbstractControl) => !!control?.enabled;
    const boxes = Object.keys(SAME_AS).filter((box) => isFree(this.form.controls[`${box}_boolean`]));
    boxes.filter((box) => isOn(this.value(box))).forEach((box) => {
      this.copied[box] = this.sourcesOf(box);
      this.page.disbleControl(SAME_AS[box][0]);
    });
    const address = this.page.getControlDetails('saveSameAsPerAdd_boolean');
    if (isOn(this.value('saveSameAsPerAdd')) && address?.saaCopyTo) {
      this.page.disbleControl(address.saaCopyTo);
    }
    const hasOwner = isFree(this.form.controls['premiseOwnerName']);
    this.form.valueChanges.subscribe(() => {
      boxes.filter((box) => isOn(this.value(box)) && this.copied[box] !== this.sourcesOf(box))
        .forEach((box) => this.copy(box));
      if (this.isType('modification')) {
        this.listChanges();
      }
      if (hasOwner && isSame(this.value('estPropOnRent'), 0)) {
        this.followOwner();
      }
    });
  }

  private followOwner(): void {
    const owner = this.ownerAsEmployer();
    const isOffered = OWNER.every((key, i) => isSame(this.value(key), this.offeredOwner[i]));
    if (isOffered && OWNER.some((key, i) => !isSame(this.value(key), owner[i]))) {
      this.offeredOwner = owner;
      this.setAll(OWNER, owner);
    }
  }

  // --- what a modification changes ---

  checkChangedFields(): boolean {
    if (this.isType('modification') && this.onChangeModificationEffectiveDate()) {
      this.listChanges();
    }
    return true;
  }

  /** Names what the citizen has edited, whether or not it differs now. */
  private listChanges(): void {
    const edited = this.page.kelmoraGroup.flat().filter(({ controlKey = '' }) =>
      this.form.controls[controlKey]?.dirty && !UNLISTED_CHANGES.includes(controlKey));
    const changes = edited.map(({ controlTitle }) => `${controlTitle}, `).join('') || this.text('NO_CHANGES');
    this.form.controls['changesMade'].setValue(changes, { emitEvent: false });
    this.page.getControlDetails('changesMade')!.controlTitle = changes.replace(/, $/, '');
  }

  // --- sending ---

  async validateLicense(form: FormGroup): Promise<boolean> {
    const needsStaff = this.isType('new') || this.isType('modification');
    const isRight = this.validateAllGodownDetails() && this.onChangeCommDate() && this.setFamilyMemberCount()
      && (!this.isType('modification') || this.onChangeModificationEffectiveDate())
      && (!this.isType('cancellation') || this.onChangeCancelEffectiveDate())
      && this.passes(needsStaff && Number(this.value('empTotal')) < LICENCE_FROM ? 'TOTAL_EMPLOYEE_MESSAGE' : undefined);
    if (!isRight || !await this.natures.canBeSent()) {
      return false;
    }
    this.writeDays(['regDate', 'validToDate', 'commDate', 'modEffectiveDate', 'cancelEffectiveDate',
      'renewValidFromDate', 'renewValidToDate']);
    fill(form, {
      ...(this.isType('renewal') ? { renewalDate: this.value('renewValidFromDate') } : {}),
      ...(needsStaff || this.isType('renewal') ? {} : { fees: '' }),
      ...(this.isType('cancellation') ? {} : { cancelEffectiveDate: '' }),
      ...(this.isType('modification') ? {} : { modEffectiveDate: '' }),
    });
    this.finish();
    return true;
  }

  async validateIntimationLicense(): Promise<boolean> {
    const isRight = this.validateAllGodownDetails() && this.onChangeCommDate() && this.setFamilyMemberCount()
      && this.calcTotalEmp() && await this.natures.canBeSent();
    if (isRight) {
      this.writeDays(['regDate', 'commDate']);
      this.finish();
    }
    return isRight;
  }

  /** What a later answer has hidden stays at home, and the server forgets its rows. What is given up goes whole. */
  sent(values: Reply): Reply {
    if (!this.use || this.isType('cancellation') || this.isType('cancelledIntimation')) {
      return values;
    }
    const seen = this.withoutUnseen(values);
    const gone = [MEMBERS, GODOWNS].filter((list) => !seen[list] && this.page.preloadedFormData?.[list]?.length);
    return {
      ...seen, ...Object.fromEntries(gone.map((list) => [list, []])),
      ...agesFrom(values, this.page.preloadedFormData ?? {}),
    };
  }

  private finish(): void {
    if (this.form.controls['aadharCardAvl']?.enabled && !isOn(this.value('aadharCardAvl'))) {
      // Whoever got the employer's number has none then either.
      const withdrawn = ['aadharCardNo', 'authPerAadharNo', 'mngrAadharNo']
        .filter((key) => isSame(this.value(key), this.value('aadharCardNo')));
      fill(this.form, Object.fromEntries(withdrawn.map((key) => [key, ''])));
    }
    this.nameChoices(NATURES, 'busNatCode', 'busNatDesc');
    this.nameChoices(GODOWNS, 'godownNameVal', 'godownName');
    fill(this.form, Object.fromEntries(PAYMENT_STATE.map((key) => [key, ''])));
  }
}
