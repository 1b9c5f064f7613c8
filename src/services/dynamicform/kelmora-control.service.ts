import { Injectable, inject } from '@angular/core';
import { AbstractControl, FormArray, FormControl, FormGroup } from '@angular/forms';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { LogUtil } from '../../common/util/log-util';
import { isFilled, isOn, isSame } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { formControls } from '../../model/dynamicform/form-control';
import { formModule } from '../../model/dynamicform/form-module';
import { StatementResult } from '../common/db/sql-storage';
import { Reply } from '../common/http/backend';
import { noteSource, storedName } from '../common/services/form-source';
import { areNone, dropUnchosen, dropUnlisted } from '../common/services/offered-lists';
import { cmnServices } from '../common/services/services.service';
import {
  BOX, SELECTION, dayValue, heldValue, isRequired, plainKey, validatorsOf, valueControl,
} from './control-factory';
import type { DepartmentRules } from './department-rules';
import { DynamicFormService } from './dynamicform.service';
import type { FormPage } from './form-page';
import { MunicipalPlace, isPlace } from './municipal-place';
import { Offer, OptionLoader, isSameId } from './option-loader';
import { PostalCodes } from './postal-codes';
import { RowLists } from './row-lists';

/** Every form tells the server who sends it; earlier replies never change these. */
function fixedValues(
  { userId, userName, mobileNo, langId, ulbCode }: Reply,
): [key: string, value: unknown, always: boolean][] {
  return [
    ['ulbCode', ulbCode, false],
    ['ulbId', ulbCode, false],
    ['serviceName', null, true],
    ['receivedFrom', '3', true],
    ['userId', userId, true],
    ['createdUserId', userId, false],
    ['createdBy', userId, false],
    ['postCode', userId, false],
    ['createdPostCode', '10', false],
    ['loggedinPostCode', userId, true],
    ['requestIdentifire', REQUEST_IDENTIFIER, true],
    ['userName', userName, true],
    ['mobileNo', mobileNo, true],
    ['langId', langId, true],
    ['locationCode', '1', true],
  ];
}

/** Kinds of controls that a citizen can empty. */
const ANSWERS = ['input', 'dropdown', 'datetime', 'datetime-y'];

/**
 * Builds the form of one application from its description and prepares it for sending. Each form page has a builder of
 * its own, which holds the state of that form.
 */
@Injectable()
export class KelmoraControlService {
  readonly cmnservices = inject(cmnServices);
  readonly forms = inject(DynamicFormService);

  userDetails = this.cmnservices.getUserDetails();
  /** Those of the form's department. */
  rules?: DepartmentRules;
  kelmoraGroup: formControls[][] = [];
  private options = new OptionLoader(this);
  private rows = new RowLists(this);
  private form?: FormGroup;
  private datetimeControlKeyList: string[] = [];
  private formKeyControls: formControls[] = [];
  private dropDownControlList: formControls[] = [];
  private multiSelectDropDownControlList: string[] = [];
  /** Fields that an earlier reply has filled. */
  private preloaded = new Set<formControls>();
  /** Those of them that came with a value, by name: the server keeps it until it is told otherwise. */
  private stored = new Set<string>();
  /** Lists with an answer and hooks, which run once the form is built. */
  private startingHooks: formControls[] = [];
  private place = this.newPlace();
  private postalCodes = new PostalCodes([]);
  /** Fields that start with "today" or the end of the year, and the day that this was. */
  private startDays: { record: formControls; start: unknown; day: unknown }[] = [];

  get addrowCnt(): number {
    return this.rows.addrowCnt;
  }

  get addrowControlKeyList(): string[] {
    return this.rows.addrowControlKeyList;
  }

  get addrowControlMap(): Record<string, formControls[]> {
    return this.rows.addrowControlMap;
  }

  get blankAddrowKeyList(): string[] {
    return this.rows.blankAddrowKeyList;
  }

  /**
   * What came filled and has been emptied since: it goes out empty, or the server would keep what it has. Numbers go
   * out as none at all.
   */
  emptied(form: FormGroup): Reply {
    const fields = [...this.stored].filter((key) => !isFilled(form.controls[key]?.value));
    return Object.fromEntries([...this.rows.emptiedLists.map((key) => [key, []]),
      ...fields.map((key) => [key, form.controls[key]?.value ?? null])]);
  }

  /** These are not the form's to send. */
  leaveOut(names: string[]): void {
    names.forEach((name) => this.stored.delete(name));
  }

  /** Whatever the form calls them: when they are empty, the server is told, and forgets what it has. */
  forget(names: string[]): void {
    names.forEach((name) => this.stored.add(name));
  }

  /** Settles when the repeating rows of the form stand. */
  rowsReady(): Promise<void> {
    return this.rows.ready();
  }

  // --- building ---

  generateFormGroup(
    pages: formControls[][], preloadedFormData?: Reply, earlierReply?: Reply, page?: FormPage,
  ): FormGroup {
    this.userDetails = this.cmnservices.getUserDetails();
    this.kelmoraGroup = pages;
    this.options = new OptionLoader(this);
    this.rows = new RowLists(this);
    [this.datetimeControlKeyList, this.multiSelectDropDownControlList] = [[], []];
    [this.formKeyControls, this.dropDownControlList] = [[], []];
    this.preloaded = new Set();
    this.stored = new Set();
    this.startDays = [];
    this.startingHooks = [];
    this.place = this.newPlace();
    this.postalCodes = new PostalCodes(pages);

    const controls: Record<string, AbstractControl> = {};
    pages.flat().forEach((control) => this.addControls(control, controls, earlierReply, page));
    this.addFixedControls(controls);
    const form = new FormGroup(controls);
    this.form = form;
    this.linkRecords(form);
    if (preloadedFormData) {
      this.settingUpFormData(form, preloadedFormData, page);
    }
    this.options.follow();
    const ulb = pages.flat().find(({ ddTableName }) => ddTableName === 'CMN_ULB_MST')?.value;
    void this.setULBAddress(form, isFilled(ulb) ? ulb : this.userDetails.ulbCode);
    return form;
  }

  private addControls(
    control: formControls, controls: Record<string, AbstractControl>, earlierReply?: Reply, page?: FormPage,
  ): void {
    const key = control.controlKey;
    if (!key) {
      return;
    }
    if (control.DUPKey) {
      control.value = this.userDetails[control.DUPKey as 'mobileNo'];
    }
    if (control.formKey) {
      this.formKeyControls.push(control);
    }
    switch (control.controlType) {
      case 'addrow':
        this.rows.take(control, () => this.form, earlierReply, page);
        return;
      case 'checkboxlist':
      case 'header':
      case 'warningheader':
        return;
      case 'dropdown':
        if (isOn(control.ddIsMultiSelect)) {
          this.multiSelectDropDownControlList.push(key);
          controls[key] = new FormArray([]);
          control.controlKey = key + SELECTION;
        }
        this.setDropDown(control, earlierReply, page);
        if (!isOn(control.ddIsMultiSelect)) {
          this.dropDownControlList.push(control);
          // Searches go out before there is a text beside the id: they have it twice.
          controls[`${key}Name`] ??= new FormControl({ value: control.value ?? null, disabled: true });
        }
        break;
      case 'datetime':
        this.datetimeControlKeyList.push(key);
        if (isFilled(control.value)) {
          const start = control.value;
          control.value = dayValue(start);
          this.startDays.push({ record: control, start, day: control.value });
        }
        break;
      case 'checkbox':
        // The server reads "1" or "0" under the plain key; the box itself is a control of its own.
        control.value = control.checked ? '1' : control.value;
        controls[key] = new FormControl(control.value ?? null);
        control.controlKey = key + BOX;
        control.value = isOn(control.value);
        break;
    }
    controls[control.controlKey!] = valueControl(control);
  }

  private addFixedControls(controls: Record<string, AbstractControl>): void {
    fixedValues(this.userDetails).forEach(([key, value, always]) => {
      if (controls[key] && !always) {
        return;
      }
      const record = this.kelmoraGroup.flat().find((control) => control.controlKey === key);
      controls[key] = new FormControl(value ?? null, record && validatorsOf(record));
    });
  }

  /** What the citizen enters, and what code sets in a control, stands in the control's record too. */
  private linkRecords(form: FormGroup): void {
    this.kelmoraGroup.flat().forEach((record) => {
      const control = form.controls[record.controlKey ?? ''];
      if (control instanceof FormControl) {
        record.value = control.value;
        control.valueChanges.subscribe((value) => (record.value = value));
      }
    });
  }

  /** What code has set in a record reaches its control. */
  syncControls(): void {
    this.renewStartDays();
    this.kelmoraGroup.forEach((page) => page.forEach((record) => {
      const control = this.form?.controls[record.controlKey ?? ''];
      if (control instanceof FormControl && (record.value ?? null) !== (control.value ?? null)) {
        control.setValue(record.value ?? null);
      }
    }));
  }

  /** A form may stay open over midnight: what still starts with a day starts with the new one. */
  private renewStartDays(): void {
    this.startDays.filter(({ start, day }) => dayValue(start) !== day).forEach((field) => {
      const { record, start, day } = field;
      field.day = dayValue(start);
      if (record.value === day && !this.preloaded.has(record) && this.form?.controls[record.controlKey!]?.pristine) {
        record.value = field.day;
      }
    });
  }

  private settingUpFormData(form: FormGroup, data: Reply, page?: FormPage): void {
    noteSource(form, data);
    const rowsOfLists: [string, Reply[]][] = [];
    this.kelmoraGroup.flat().forEach((control) => {
      const entry = [plainKey(control), control.beanKey].map((key) => data[key ?? '']).find((one) => one !== undefined && one !== null);
      if (entry === undefined) {
        this.dropStartValue(form, control, data);
      } else if (control.controlType === 'addrow') {
        rowsOfLists.push([control.controlKey!, entry]);
      } else {
        this.preload(form, control, entry);
      }
    });
    Object.entries(data).filter(([key]) => !form.controls[key] && !this.addrowControlKeyList.includes(key))
      .forEach(([key, value]) => this.keep(form, key, value));
    this.formatDateTime(form);
    this.untickOthers(form);
    void this.rowsReady().then(() =>
      rowsOfLists.forEach(([key, rows]) => this.populateAddRowDetails(form, key, rows, page)));
  }

  /** A second address that is another one stays as it is stored, whatever the box beside it says. */
  private untickOthers(form: FormGroup): void {
    const valueOf = (key = '') => form.controls[key]?.value as unknown;
    this.kelmoraGroup.flat().filter(({ saaId, value }) => saaId && value === true).forEach((box) => {
      const isOther = (to: string, i: number) => {
        const [copy, source] = [valueOf(to), valueOf(box.saaCopyFrom?.[i])];
        return isFilled(copy) && isFilled(source) && !isSame(copy, source);
      };
      if (box.saaCopyTo?.some(isOther)) {
        form.controls[box.controlKey!].setValue(false);
        form.controls[plainKey(box)]?.setValue('0');
      }
    });
  }

  /**
   * What nobody sees is filled as in a new form. What the citizen can see and answer takes nothing in the place of what
   * the record lacks: neither the citizen's own number, nor what a new form starts with, nor a place under another
   * answer. It can be written, and belongs to the municipality in which the record was found.
   */
  private dropStartValue(form: FormGroup, control: formControls, data: Reply): void {
    const field = form.controls[control.controlKey!];
    if (!(field instanceof FormControl) || isOn(control.isHidden)) {
      return;
    }
    const parent = control.parentKey ? this.getControlDetails(control.parentKey) : undefined;
    const isUnderRecord = !!parent && this.preloaded.has(parent);
    if (control.DUPKey === 'ulbCode') {
      field.setValue(this.cmnservices.getUlbCode());
    } else if (isUnderRecord || this.isOfRecord(control, data)) {
      field.setValue(null);
    }
    if (isUnderRecord && isRequired(control)) {
      control.isEnabled = 1;
      field.enable();
    }
  }

  /** A box is never unanswered, and a country is known by its state. */
  private isOfRecord(control: formControls, data: Reply): boolean {
    const { controlKey = '', controlType, dependantChield = '', isEnabled } = control;
    return !isSame(isEnabled, 0) && controlType !== 'checkbox' && !(isPlace(control) && isFilled(data[dependantChield]))
      && !this.rules?.ofToday?.includes(controlKey);
  }

  /** A value without a control of its name travels on; what the form calls otherwise goes as the citizen leaves it. */
  private keep(form: FormGroup, key: string, value: unknown): void {
    const kept = new FormControl({ value, disabled: true });
    form.addControl(key, kept);
    const record = this.kelmoraGroup.flat().find((control) => control.beanKey === key);
    form.controls[record?.controlKey ?? '']?.valueChanges.subscribe((changed) => kept.setValue(changed));
  }

  private preload(form: FormGroup, control: formControls, entry: unknown): void {
    const field = form.controls[control.controlKey!];
    if (!field) {
      return;
    }
    this.preloaded.add(control);
    // What is typed for "others" shows only while that is chosen.
    const isShown = !isOn(control.isHidden)
      || this.kelmoraGroup.flat().some(({ ddOthersControlKey }) => ddOthersControlKey === control.controlKey);
    if (ANSWERS.includes(control.controlType ?? '') && isShown && isFilled(entry)
      && field instanceof FormControl && !isOn(control.ddIsMultiSelect)) {
      [control.controlKey!, control.beanKey].filter((key) => key).forEach((key) => this.stored.add(key!));
    }
    if (control.controlType === 'checkbox') {
      form.controls[plainKey(control)]?.setValue(isTicked(entry) ? '1' : '0');
      field.setValue(isTicked(entry));
    } else if (isOn(control.ddIsMultiSelect)) {
      const [idField] = control.ddIsMultiSelectFields ?? [];
      field.setValue(Array.isArray(entry) ? entry.map((row: Reply) => String(row[idField])) : entry);
    } else {
      field.setValue(heldValue(control, entry));
    }
  }

  /** Addresses that lie where the municipality lies follow it. */
  setULBAddress(form: FormGroup, ulb: unknown): Promise<void> {
    return this.place.follow(ulb, this.preloaded.size > 0);
  }

  private newPlace(): MunicipalPlace {
    return new MunicipalPlace(this, (control, id) => {
      control.value = id ?? null;
      this.form?.controls[control.controlKey!]?.setValue(control.value);
    });
  }

  /** Days of an earlier reply, as the form's own fields hold them. */
  formatDateTime(form: FormGroup): void {
    this.datetimeControlKeyList.map((key) => form.controls[key]).filter((control) => isFilled(control?.value))
      .forEach((control) => control.setValue(dayValue(control.value) ?? control.value));
  }

  // --- lists ---

  setDropDown(control: formControls, earlierReply?: Reply, page?: FormPage): void {
    this.place.take(control);
    this.options.add(control, earlierReply, page);
    if (control.eventFunctionToCallList && isFilled(control.value)
      && !this.startingHooks.some((one) => one.controlKey === control.controlKey)) {
      this.startingHooks.push(control);
    }
  }

  /** Hands in a list that the department knows better than the form's description, or the question that gives it. */
  offer(control: formControls, options: Offer): Promise<DropDown[] | undefined> {
    return this.options.offer(control, options);
  }

  /** Whatever has changed in the form: its lists offer what belongs to it, and postal codes follow their countries. */
  followLists(): void {
    this.place.complete();
    this.postalCodes.follow();
    this.options.follow();
  }

  missingPostalCodes(country: formControls): formControls[] {
    return this.postalCodes.missingIn(country);
  }

  /** What a field starts with may be no answer in its list: a code for "nothing chosen", the citizen's municipality. */
  dropUnchosen(control: formControls, options?: DropDown[]): void {
    const field = this.form?.controls[control.controlKey!];
    if (options && this.preloaded.has(control)) {
      dropUnchosen(field, options);
    } else if (field && control.DUPKey) {
      dropUnlisted(field, options);
    }
  }

  askForMissing(page: FormPage): void {
    this.options.askForMissing();
    this.rules?.askForMissing?.(page.form);
  }

  isClosed(control: formControls): boolean {
    return this.options.isClosed(control);
  }

  refreshDropDown(controls: formControls[], page?: FormPage): void {
    controls.forEach((control) => this.options.renew(control, page));
  }

  callFunctionAfterDDLoaded(page?: FormPage): void {
    this.startingHooks.forEach((control) => page?.checkForFunctionCall(control.eventFunctionToCallList));
  }

  /** The record with this key: of the rows named, else of the last page that has it, else of any rows. */
  getControlDetails(controlKey: string, addrowKey?: string): formControls | undefined {
    const find = (records: formControls[] | undefined) => records?.find((one) => one.controlKey === controlKey);
    const last = (groups: (formControls[] | undefined)[]) => groups.map(find).filter(Boolean).pop();
    return (addrowKey ? find(this.addrowControlMap[addrowKey]) : undefined)
      ?? last(this.kelmoraGroup) ?? last(this.addrowControlKeyList.map((key) => this.addrowControlMap[key]));
  }

  // --- repeating rows ---

  initializeRowDetails(records: formControls[], earlierReply?: Reply, addrowKey?: string, page?: FormPage): FormGroup {
    return this.rows.initializeRowDetails(records, earlierReply, addrowKey, page);
  }

  /** A row with the data that an earlier reply has under the key of the list. */
  initializeRowDetailsNew(records: formControls[], earlierReply: Reply, addrowKey: string, page?: FormPage): FormGroup {
    return this.rows.initializeRowDetails(records, earlierReply, addrowKey, page, earlierReply[addrowKey]);
  }

  addRowDetails(form: FormGroup, key: string, records: formControls[], page?: FormPage): Promise<void> {
    return this.rows.addRowDetails(form, key, records, page);
  }

  removeRowDetails(list: FormArray, position: number, key: string, records: formControls[], page?: FormPage): void {
    this.rows.removeRowDetails(list, position, key, records, page);
  }

  populateAddRowDetails(form: FormGroup, key: string, rows: Reply[], page?: FormPage): void {
    this.rows.populateAddRowDetails(form, key, rows, page);
  }

  // --- before sending ---

  /** Rows that nobody has filled need not pass the checks. Gives back how to restore them. */
  setBlankRowsAside(form: FormGroup): () => void {
    return this.rows.setBlankRowsAside(form, this.addrowControlKeyList.filter((key) => {
      const list = this.getControlDetails(key);
      return !!list && isRequired(list);
    }));
  }

  filledPositions(form: FormGroup, key: string): number[] {
    return this.rows.filledPositions(form, key);
  }

  settingUpAddRow(form: FormGroup): void {
    this.rows.settingUpAddRow(form);
    // A list that the server calls otherwise goes out under both names.
    this.kelmoraGroup.flat().filter(({ controlType, beanKey }) => controlType === 'addrow' && form.controls[beanKey ?? ''])
      .forEach(({ controlKey, beanKey }) => form.controls[beanKey!].setValue(
        this.blankAddrowKeyList.includes(controlKey!) ? [] : (form.controls[controlKey!] as FormArray).getRawValue()));
  }

  /** The chosen options of each multiple choice, as rows. */
  settingUpMultiSelect(form: FormGroup): void {
    this.multiSelectDropDownControlList.forEach((key) => {
      const record = this.getControlDetails(key + SELECTION);
      const fields = record?.ddIsMultiSelectFields ?? [];
      const chosen = record ? this.getDropDown(form.controls[key + SELECTION]?.value, record) : [];
      if (fields.length !== 2) {
        LogUtil.log('settingUpMultiSelect child length missmatch!!');
      }
      const [idField, textField] = fields;
      form.setControl(key, new FormArray(fields.length === 2 ? chosen.map((option) => new FormGroup({
        [idField]: new FormControl(option.dropdownId), [textField]: new FormControl(option.dropdownValue),
      })) : []));
    });
  }

  settingUpFormKeyControls(form: FormGroup): void {
    this.formKeyControls.forEach(({ controlKey, formKey }) => {
      if (form.controls[controlKey!] && form.controls[formKey!]) {
        form.controls[controlKey!].setValue(form.controls[formKey!].value);
      }
    });
  }

  /**
   * Beside each id the text that was chosen, or is stored with it; it stays while a value waits for its options. A
   * field of that name on the form is the citizen's.
   */
  setDropDownNames(form: FormGroup): void {
    this.dropDownControlList.filter(({ controlKey }) => form.controls[controlKey!]
      && !this.getControlDetails(`${controlKey}Name`)).forEach((record) => {
      const { value } = form.controls[record.controlKey!];
      const name = form.controls[`${record.controlKey}Name`];
      const [option] = this.getDropDown([value], record);
      const stored = storedName(form, record.controlKey!, value);
      if (option || stored || !isFilled(value) || record.dropDown.length || areNone(record.dropDown)) {
        name?.setValue(option?.dropdownValue || stored || null);
      }
    });
  }

  getDropDown(ids: unknown, record: formControls): DropDown[] {
    return (Array.isArray(ids) ? ids : [])
      .map((id) => record.dropDown.find((option) => isSameId(option.dropdownId, id)))
      .filter((option): option is DropDown => !!option);
  }

  // --- menus, for those who hold only a builder ---

  populateFormModule(result: StatementResult): formModule[][] {
    return this.forms.populateModuleRows(result);
  }

  populateMenuForModule(result: StatementResult): formApplicationMenu[] {
    return this.forms.populateMenuForModule(result);
  }

  generateFakeFormModule(count: number): formModule[][] {
    return this.forms.generateFakeFormModule(count);
  }

  generateFakeMenuForModule(moduleName: string, count: number): formApplicationMenu[] {
    return this.forms.generateFakeMenuForModule(moduleName, count);
  }
}

function isTicked(entry: unknown): boolean {
  return entry === true || ['1', 'true', 'Y'].includes(String(entry));
}
