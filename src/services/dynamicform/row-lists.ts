import { AbstractControl, FormArray, FormControl, FormGroup } from '@angular/forms';
import { LogUtil } from '../../common/util/log-util';
import { isFilled, isOn, isSame } from '../../common/util/values';
import { heldRows } from '../../common/util/rows';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../common/http/backend';
import { setAside } from '../common/services/form-checks';
import { noteSource } from '../common/services/form-source';
import { isBlank } from '../common/services/form-values';
import { dayValue, valueControl } from './control-factory';
import type { FormPage } from './form-page';
import type { KelmoraControlService } from './kelmora-control.service';
import { rowsIn } from './rule-tools';

/** Marks a row that the server is to store. */
const MARK = 'operationFlag';

/** The repeating rows of a form: witnesses, partners, accounts. One set of records describes every row of a list. */
export class RowLists {
  /** Lists whose records have not been read yet. */
  addrowCnt = 0;
  readonly addrowControlKeyList: string[] = [];
  readonly addrowControlMap: Record<string, formControls[]> = {};
  /** Lists that the last sweep found empty: the request leaves them out. */
  blankAddrowKeyList: string[] = [];
  /** Those of them that had rows when the form opened: they go out empty, so that the server forgets these. */
  emptiedLists: string[] = [];
  private readonly stored = new Set<string>();
  private readonly reading: Promise<void>[] = [];

  constructor(private readonly builder: KelmoraControlService) {}

  /** Settles when every list stands, or could not be read. */
  async ready(): Promise<void> {
    await Promise.all(this.reading);
  }

  /** Counts the list, reads what its rows look like, and puts it into the form with one row. */
  take(control: formControls, form: () => FormGroup | undefined, earlierReply?: Reply, page?: FormPage): void {
    const key = control.controlKey!;
    this.addrowCnt++;
    this.addrowControlKeyList.push(key);
    this.reading.push(this.read(control).then((records) => {
      if (records.length) {
        control.addrowControls = records;
        this.addrowControlMap[key] = records;
        form()?.setControl(key, new FormArray([this.initializeRowDetails(records, earlierReply, key, page)]));
      }
    }).catch((error: unknown) => LogUtil.error('the rows could not be read', key, error)).finally(() => {
      this.addrowCnt--;
    }));
  }

  private async read(control: formControls): Promise<formControls[]> {
    const rows = await this.builder.cmnservices.getFormControlsFromAddRowId(control.controlId ?? 0);
    return this.builder.forms.populateFormControl(rows)[0] ?? [];
  }

  /** A new row, which starts as its records say, or a stored one: what that lacks can be written. */
  initializeRowDetails(
    records: formControls[], earlierReply?: Reply, addrowKey?: string, page?: FormPage, data?: Reply,
  ): FormGroup {
    const row = new FormGroup({});
    noteSource(row, data ?? {});
    records.forEach((record) => {
      if (record.DUPKey) {
        record.value = this.builder.userDetails[record.DUPKey as 'mobileNo'];
      }
      const start = data && !isOn(record.isHidden) ? null : record.value;
      const value = record.DUPKey ? record.value : data?.[record.controlKey!] ?? start;
      if (record.controlType === 'dropdown') {
        this.builder.setDropDown(record, earlierReply, page);
      }
      row.addControl(record.controlKey!, valueControl(
        record, record.controlType === 'datetime' && isFilled(value) ? dayValue(value) : value));
    });
    row.addControl(MARK, new FormControl(null));
    return row;
  }

  /** The citizen's own wish for another row: the last one has to be complete, and the department may refuse. */
  async addRowDetails(form: FormGroup, key: string, records: formControls[], page?: FormPage): Promise<void> {
    const list = form.controls[key];
    const last = list instanceof FormArray ? list.length - 1 : -1;
    if (!(list instanceof FormArray) || !this.isComplete(list, key)) {
      return;
    }
    if (!page || await page.checkForFunctionCall(records[0]?.addrowFunctionCall, key, last)) {
      list.push(this.initializeRowDetails(records, undefined, undefined, page));
    }
  }

  private isComplete(list: FormArray, key: string): boolean {
    const { cmnservices } = this.builder;
    const last = list.at(-1) as FormGroup | undefined;
    const restore = setAside(last ? this.unaskedIn([last], key) : []);
    try {
      return !last || (cmnservices.validateAllFormArray(list) && cmnservices.checkFormArray(last.controls));
    } finally {
      restore();
    }
  }

  removeRowDetails(list: FormArray, position: number, key: string, records: formControls[], page?: FormPage): void {
    list.removeAt(position);
    if (!list.length) {
      list.push(this.initializeRowDetails(records, undefined, undefined, page));
    }
    // A list without an edited field in it would count as untouched after the next check.
    (list.at(-1) as FormGroup).controls[MARK]?.markAsDirty();
    page?.checkForFunctionCall(records[1]?.addrowFunctionCall, key, list.length - 1);
  }

  /** Shows the rows of an earlier reply, each built from its own data alone. */
  populateAddRowDetails(form: FormGroup, key: string, rows: Reply[], page?: FormPage): void {
    const list = form.controls[key];
    const records = this.addrowControlMap[key];
    const held = heldRows<Reply>(rows);
    if (!(list instanceof FormArray) || !records || !held.length) {
      return;
    }
    this.stored.add(key);
    list.clear();
    held.forEach((data, position) => {
      list.push(this.initializeRowDetails(records, undefined, undefined, page, data));
      records.filter((record) => isFilled(data[record.controlKey!]) && record.eventFunctionToCallList)
        .forEach((record) => page?.checkForFunctionCall(record.eventFunctionToCallList, key, position));
    });
  }

  /** Before sending: empty rows go, filled ones are marked, and lists with nothing in them are remembered. */
  settingUpAddRow(form: FormGroup): void {
    this.blankAddrowKeyList = this.addrowControlKeyList.filter((key) => {
      const list = form.controls[key];
      if (!(list instanceof FormArray)) {
        return false;
      }
      const filled = [...list.controls.keys()].reverse()
        .filter((i) => this.validateAddrowDetails(list.at(i) as FormGroup, list, i, key));
      return !filled.length;
    });
    this.emptiedLists = this.blankAddrowKeyList.filter((key) => this.stored.has(key));
  }

  /** A value that every row starts with fills none. In a list that is only shown, hidden ones count too. */
  private isRowFilled(row: FormGroup, key: string): boolean {
    return (this.addrowControlMap[key] ?? []).some((record) => {
      const value: unknown = row.controls[record.controlKey!]?.value;
      return (!isOn(record.isHidden) || isSame(record.isEnabled, 0)) && !isBlank(value) && String(value) !== String(record.value ?? '');
    });
  }

  /** Where a list has rows that will be sent. */
  filledPositions(form: FormGroup, key: string): number[] {
    return rowsIn(form, key).map((row, i) => (this.isRowFilled(row, key) ? i : -1)).filter((i) => i >= 0);
  }

  /** Blank rows need no answers, but a required list needs one row. Gives back how to restore them. */
  setBlankRowsAside(form: FormGroup, requiredLists: string[]): () => void {
    return setAside(this.addrowControlKeyList.flatMap((key) => {
      const rows = rowsIn(form, key);
      const blank = rows.filter((row) => !this.isRowFilled(row, key));
      const unasked = requiredLists.includes(key) && blank.length === rows.length ? blank.slice(0, -1) : blank;
      return [...unasked.flatMap((row) => Object.values(row.controls)), ...this.unaskedIn(rows, key)];
    }));
  }

  /** What nobody sees, and lists without options, need no answers. */
  private unaskedIn(rows: FormGroup[], key: string): AbstractControl[] {
    const unasked = (this.addrowControlMap[key] ?? []).filter((record) =>
      isOn(record.isHidden) || isOn(record.ignoreValidationChk) || this.builder.isClosed(record));
    return rows.flatMap((row) => unasked.flatMap((record) => row.controls[record.controlKey!] ?? []));
  }

  /** True for a filled row, which is marked; an empty one goes, unless it is the only one. */
  validateAddrowDetails(row: FormGroup, list: FormArray, position: number, key: string): boolean {
    const isRowFilled = this.isRowFilled(row, key);
    row.controls[MARK]?.setValue(isRowFilled ? 'A' : null);
    if (!isRowFilled && list.length > 1) {
      list.removeAt(position);
    }
    return isRowFilled;
  }
}
