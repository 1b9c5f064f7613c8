import { Injectable, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { isFilled, isOn, isSame } from '../../../common/util/values';
import { heldRows } from '../../../common/util/rows';
import {
  ExperienceCertificate, OLD_CONNECTION, OWN_USE, QualificationCertificate, SOCIETY_USE, TEMPORARY_USE,
} from '../../../config/module/water/waterconnection.config';
import { DropDown } from '../../../model/common/drop-down';
import { searchConnection } from '../../../model/water/water';
import { changeDocuments, requiredIf } from '../../common/checklist/document-change';
import { Reply } from '../../common/http/backend';
import { LookUp, forgetAnswer, isLookedUp } from '../../common/services/look-up';
import { missingOptions } from '../../common/services/offered-lists';
import { extractDropDownData } from '../../common/services/option-lists';
import { ACTIONS, Action, Process } from '../../water/actions';
import { PRESENT_ADDRESS, outdatedMarks } from '../../water/addresses';
import {
  isTooYoung, lackingList, licenceApplication, licenceFault, plumberAge, totalExperience, yearsSincePassing,
} from '../../water/plumber-rules';
import { plumberListRequest } from '../../water/requests';
import { MEMBER, NO_PLUMBER, PLUMBER, PROPERTY, PROPERTY_FIELDS, unknownOf } from '../../water/water-look-ups';
import { SearchConnectionService } from '../../water/water-requests.service';
import { FormPage } from '../form-page';
import { FormRules, fill, rowsOf } from '../rule-tools';

/** The menu entry above a form tells what it is about. */
const PROCESSES: Record<number, Process> = { 40: 'P', 41: 'W', 42: 'D' };
const NEW_WATER_CONNECTION = 52;

/** What a connection is stays as it is, whatever is done with it. */
const CONNECTION_FIELDS = ['ulbCode', 'connectionUse', 'applicationType', 'tenementNumber', 'WdWaterSocietyDtlsBean'];
const PROOFS: [string, string] = ['wdPlumberEducationDtlsBean', 'wdPlumberExperienceDtlsBean'];
const LICENCE_FIELDS = ['ulbCode', 'licenseType', 'dateOfBirth', 'firstName', 'middleName', 'lastName', 'mobNo', 'emailId',
  'zone', 'ward', 'houseName', 'streetName', 'landmarkName', 'areaName', 'countryCode', 'stateCode', 'districtCode',
  'cityCode', 'pincode', 'saveSameAsPerAdd', ...PRESENT_ADDRESS, ...PROOFS, 'totalExp', 'renewDate', 'renewExpiryDate'];

/** What an action leaves open besides its own remarks. */
function lockedBy(process: Process, { title }: Action): string[] {
  const isChangeOfUse = title.startsWith('CHANGE_OF_USE');
  return process === 'P' ? LICENCE_FIELDS : [...PROPERTY_FIELDS, ...CONNECTION_FIELDS,
    ...(isChangeOfUse ? [] : ['connectionSize']), ...(title.startsWith('CLOSE') ? PRESENT_ADDRESS : [])];
}

/** The rules of water, drainage and plumbers: the search that opens a form for an action, and what fields ask for. */
@Injectable()
export class DywaterdrainageService extends FormRules {
  private readonly searches = inject(SearchConnectionService);
  readonly ofToday = ['closeType'];
  readonly indispensable = [PLUMBER.key];
  private process: Process = 'W';
  /** What the form is for; nothing for a new application. */
  private action?: Action;
  /** Whether the form shows what the search has found. */
  private isDetail = false;
  /** The municipality whose plumbers are on offer. */
  private ulbCode?: string;
  private arePlumbersKnown = false;

  override onPageLoad(form: FormGroup, page: FormPage): void {
    super.onPageLoad(form, page);
    const { appId, parentId } = page.applicationMenu;
    this.process = PROCESSES[Number(parentId)] ?? this.process;
    const position = ACTIONS[this.process].findIndex(({ searchApp }) => isSame(searchApp, page.previousAppId));
    this.action = ACTIONS[this.process][position];
    this.isDetail = !!this.action && !isSame(appId, page.previousAppId);
    if (this.action) {
      fill(form, { apptype: String(position + 1) });
    }
    if (this.process !== 'P') {
      this.openConnection(form);
    }
    if (this.isDetail) {
      this.openFor(form, this.action!);
    }
  }

  private openConnection(form: FormGroup): void {
    const applicationId = this.process === 'W' ? '1500002' : '1500003';
    fill(form, { applicationTypeId: applicationId, applicationId });
    if (this.process === 'W' && !this.value('propertyTax')) {
      fill(form, { propertyTax: '0' });
    } else if (this.process === 'D') {
      // Drains are neither laid for a while nor taken over.
      this.change(['connectionUse'], { removeElementsFromDD: [TEMPORARY_USE] });
      this.change(['applicationType'], { removeElementsFromDD: [OLD_CONNECTION] });
    }
    void this.getPlumberList(form);
  }

  private openFor(form: FormGroup, action: Action): void {
    const { documents, processNameForm, savedAs, save, applicationId } = action;
    this.change(['checkListId'], { processName: documents });
    fill(form, { processNameForm: savedAs ?? processNameForm, serviceName: save, applicationId });
    if (this.process === 'P') {
      fill(form, { isRenewSearch: 'true' });
      // From when to when a licence holds is said by the server alone, and not every address has a landmark.
      this.require(['renewDate', 'renewExpiryDate', 'presentLandmarkName'], false);
      const proofs = this.provenBy(this.page.preloadedFormData);
      this.change(['checkListId'], { visibleDocuments: proofs, mandatoryDocuments: proofs });
    }
    const isClosing = action.title.startsWith('CLOSE');
    if (isClosing) {
      // What a connection was once closed for says nothing of today.
      fill(form, { closeType: '' });
    }
    this.page.applicationMenu.onSaveServiceName = save;
    if (this.process !== 'P') {
      this.askAsUsed();
    }
    const record = this.page.preloadedFormData ?? {};
    const open = this.process === 'P' ? lackingList(record, PROOFS)
      : isClosing || heldRows(record['WdWaterSocietyDtlsBean']).length ? undefined : 'WdWaterSocietyDtlsBean';
    this.lock(lockedBy(this.process, action).filter((field) => field !== open));
  }

  /** The rows of a licence that exists are locked: nothing that is done in them will ask for their proof. */
  private provenBy(licence: Reply = {}): string[] {
    const since = yearsSincePassing(heldRows(licence['wdPlumberEducationDtlsBean']));
    const years = Number(totalExperience(heldRows(licence['wdPlumberExperienceDtlsBean'])));
    return [...(since !== -1 ? [QualificationCertificate] : []), ...(years > 0 ? [ExperienceCertificate] : [])];
  }

  // --- the search for a connection or licence ---

  /** The search is a chain of its own: there is nothing for the form to send. */
  onSearch(form: FormGroup): false {
    fill(form, { licenseNumber: this.value('waterConNumber') });
    void this.search(form.getRawValue());
    return false;
  }

  private async search(fields: Reply): Promise<void> {
    const { common, page, process } = this;
    common.setUlbCode(fields['ulbCode']);
    const found = await page.navCtrl.answer(
      common.waitFor(this.searches.find(process, this.action!, fields as searchConnection, common.getUserDetails()), 'SUBMIT_REQ'));
    if (found?.record) {
      common.setUlbCode(fields['ulbCode']);
      // What only hand-written pages need of it would go out with the next form.
      const record = { ...found.record, plumberLicList: undefined, result: undefined };
      await page.openNext(page.applicationMenu.nextPageAppId ?? NEW_WATER_CONNECTION, { record });
    } else if (found?.refusal) {
      void common.tell(this.text(found.refusal, [fields['waterConNumber']]));
    } else if (found) {
      void common.tellFailure(found.errorMsg);
    }
  }

  // --- connections ---

  /** Who applies for the own house is looked up; who applies for others fills in the place. */
  onConnectionUseSelect(): void {
    const use = String(this.value('connectionUse') ?? '');
    if (!use) {
      return;
    }
    if (this.isForOwnHouse) {
      // What stands there may have been written for others since.
      forgetAnswer(this.form.controls['tenementNumber']);
      void this.getTenementDetails(this.form);
    } else if (!this.isDetail) {
      this.page.enableControl(PROPERTY_FIELDS);
    }
    void this.getPlumberList(this.form);
    this.askAsUsed();
  }

  /** Asks for the house and the plumber that a connection of this kind has. */
  private askAsUsed(): void {
    const isTemporary = isSame(this.value('connectionUse'), TEMPORARY_USE);
    // It may be left out; but when one is given, it has to be known.
    this.change(['tenementNumber'], { isRequired: isTemporary ? 0 : 1 });
    this.showPlumber(isTemporary || !this.isOldConnection);
  }

  onChangeApplicationType(): void {
    this.showPlumber(!this.isOldConnection);
  }

  private get isOldConnection(): boolean {
    return isSame(this.value('applicationType'), OLD_CONNECTION);
  }

  private showPlumber(isShown: boolean): void {
    this.change(['plumberLicId', 'plumberMobNo'], { isHidden: isShown ? 0 : 1 });
  }

  /** Of a new connection: what is done with an old one changes nothing of this. */
  private get isForOwnHouse(): boolean {
    return !this.isDetail && isSame(this.value('connectionUse'), OWN_USE);
  }

  async getTenementDetails(form: FormGroup): Promise<void> {
    if (this.isForOwnHouse && !isLookedUp(form.controls['tenementNumber'])) {
      this.page.disbleControl(PROPERTY_FIELDS);
    }
    if (await this.lookUpProperty(PROPERTY, form, 'propertyTax') && this.isForOwnHouse) {
      this.page.enableControl(unknownOf(form));
    }
  }

  getSocietyTenementDetails(form: FormGroup, list: string, position: number): Promise<boolean> {
    return this.lookUpProperty(MEMBER, rowsOf(form, list).at(position), 'propertyTaxSoc');
  }

  /** True when the property was found. What it owes is asked after it. An old connection keeps what is stored of it. */
  private async lookUpProperty(lookUp: LookUp, group: FormGroup, dues: string): Promise<boolean> {
    if (this.isDetail || !await this.fillFrom(lookUp, group)) {
      return false;
    }
    const tenementNumber = group.controls[lookUp.key].value;
    const answer = await this.ask({ serviceName: 'getPtDues', tenementNumber });
    if (isSame(group.controls[lookUp.key].value, tenementNumber)) {
      fill(group, { [dues]: answer?.resultObj?.DUES });
      if (!answer) {
        forgetAnswer(group.controls[lookUp.key]);
      }
    }
    return true;
  }

  async getPlumberList(form: FormGroup): Promise<void> {
    const ulbCode = String(this.value('ulbCode') ?? '');
    if (ulbCode === this.ulbCode && this.arePlumbersKnown) {
      return;
    }
    if (this.ulbCode !== undefined && ulbCode !== this.ulbCode) {
      this.leaveMunicipality(form);
    }
    Object.assign(this, { ulbCode, arePlumbersKnown: !!ulbCode });
    if (!ulbCode) {
      return;
    }
    const request = plumberListRequest(this.value('connectionType'), ulbCode, this.common.getUserDetails());
    const answer = await this.common.ask(request, { page: this.page.navCtrl });
    if (ulbCode !== this.ulbCode) {
      return;
    }
    const lists: Reply = answer?.resultObj?.waterConnectionCustomBean ?? {};
    [['plumberLicId', 'plumberLicList'], ['connectionSize', 'connectionSizeList']].forEach(([key, name]) => {
      const record = this.page.getControlDetails(key);
      // A search has no list of them, only a value that it passes on.
      if (record?.controlType === 'dropdown') {
        void this.offer(key, answer ? extractDropDownData(lists, name)
          : missingOptions(() => this.getPlumberList(form)));
        if (answer && !isOn(record.isHidden)) {
          this.dropUnlisted(form, key, record.dropDown);
        }
      }
    });
    // Lists that did not come are asked for again.
    this.arePlumbersKnown = !!answer;
    this.tellMissingPlumber();
  }

  /** Nobody gets further without a plumber to choose. */
  askForMissing(form: FormGroup): void {
    if (this.process === 'P') {
      return;
    }
    if (form.controls['plumberLicId'].touched) {
      this.tellMissingPlumber();
    }
    void this.getPlumberList(form);
  }

  /** Where a municipality lists none, that is told before anything is filled in, and again where one is missed. */
  private tellMissingPlumber(): void {
    const plumbers = this.page.getControlDetails('plumberLicId');
    if (this.arePlumbersKnown && plumbers?.controlType === 'dropdown' && !plumbers.dropDown.length
      && !isOn(plumbers.isHidden) && !isFilled(this.value('plumberLicId'))) {
      void this.common.tell(NO_PLUMBER.message);
    }
  }

  /** What the list no longer holds would be saved unseen. An old connection keeps it where there is nothing else. */
  private dropUnlisted(form: FormGroup, key: string, options: DropDown[]): void {
    const { value, enabled } = form.controls[key];
    if (value && enabled && (options.length || !this.isDetail)
      && !options.some(({ dropdownId }) => isSame(dropdownId, value))) {
      fill(form, { [key]: '', ...(key === PLUMBER.key ? { plumberMobNo: '' } : {}) });
    }
  }

  /** Another municipality has other properties and plumbers. */
  private leaveMunicipality(form: FormGroup): void {
    fill(form, { tenementNumber: '', plumberLicId: '', plumberMobNo: '' });
    void this.getTenementDetails(form);
    rowsOf(form, 'WdWaterSocietyDtlsBean')?.controls.forEach((row) => {
      fill(row, { tenementNumberSoc: '' });
      void this.fillFrom(MEMBER, row);
    });
  }

  async onSearchPlumber(): Promise<void> {
    if (this.value('plumberLicId')) {
      await this.fillFrom(PLUMBER);
    } else {
      void this.common.tell(this.text('SELECT_MSG', [this.text('PLUMBER_NAME')]));
    }
  }

  /** Kept for forms that ask the server for the wards of a zone; none of them shows the answer. */
  async getPlumberWardList(): Promise<void> {
    await this.ask({ serviceName: 'getPlumberWardList', sourceEle: String(this.value('zone') ?? '') });
  }

  /** What a later answer has hidden stays at home. Of what is stored, nothing was hidden by an answer. */
  sent(values: Reply): Reply {
    const use = String(this.value('connectionUse') ?? '');
    const hidden = this.process === 'P' || this.isDetail ? [] : [
      ...(use === SOCIETY_USE ? ['tenementNumber', 'propertyTax'] : ['societyName', 'WdWaterSocietyDtlsBean']),
      ...(use === TEMPORARY_USE ? ['applicationType'] : this.isOldConnection ? ['plumberLicId', 'plumberMobNo'] : []),
    ];
    return { ...values, ...outdatedMarks(values), ...Object.fromEntries(hidden.map((name) => [name, null])) };
  }

  // --- plumbers ---

  getAge(form: FormGroup): void {
    const age = plumberAge(this.value('dateOfBirth'));
    if (isTooYoung(age)) {
      fill(form, { dateOfBirth: '' });
      void this.common.tell(this.text('AGE_VALIDATION_MSG', [String(age), '18']));
    }
  }

  getMaxExpYear(form: FormGroup): number {
    const since = yearsSincePassing(rowsOf(form, 'wdPlumberEducationDtlsBean').getRawValue());
    this.askFor(QualificationCertificate, since !== -1);
    return since;
  }

  recountTotalExp(form: FormGroup): void {
    const totalExp = totalExperience(rowsOf(form, 'wdPlumberExperienceDtlsBean').getRawValue());
    fill(form, { totalExp });
    this.askFor(ExperienceCertificate, Number(totalExp) > 0);
  }

  private askFor(document: string, isNeeded: boolean): void {
    changeDocuments(this.page.checklistPage[0], requiredIf(isNeeded, document));
  }

  validatePlumber(form: FormGroup): boolean {
    const since = this.getMaxExpYear(form);
    this.recountTotalExp(form);
    if (!this.accepts(this.page.checklistPage[0]?.missing())) {
      return false;
    }
    const lists: [string, string] = ['wdPlumberEducationDtlsBean', 'wdPlumberExperienceDtlsBean'];
    if (!this.accepts(licenceFault(String(this.value('totalExp')), since, lists))) {
      return false;
    }
    const applicationId = licenceApplication(this.value('licenseType'));
    if (applicationId) {
      fill(form, { applicationId, applicationType: applicationId });
    }
    return true;
  }
}
