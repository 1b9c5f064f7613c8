import { FormArray, FormGroup } from '@angular/forms';
import { isSame } from '../../common/util/values';
import { formControls } from '../../model/dynamicform/form-control';
import { Fault } from '../../services/common/services/fault';
import { isRequired, validatorsOf } from '../../services/dynamicform/control-factory';
import { isChecked } from '../../services/dynamicform/visibility';
import { OpenForm } from './open-form';

/** Rows that are only shown: what a licence lacks must not keep it from being given back. */
function isLocked({ controlType, isEnabled }: formControls): boolean {
  return controlType === 'addrow' && isSame(isEnabled, 0);
}

/** What a control's checks were made for: they follow the record that is shown, and what the rules change in it. */
interface Followed {
  record: formControls;
  asked: string;
}

function askedOf(record: formControls): string {
  return `${isRequired(record)} ${record.minInputLength} ${record.maxInputLength} ${record.validatorPattern}`;
}

/** Checks a form as the citizen sees it: what is hidden, locked or blank asks for nothing. */
export class FormValidity {
  private readonly followed = new Map<string, Followed>();
  private readonly cells = new Map<formControls, string>();
  /** The records of each control, with the page that they stand on; some share one. */
  private readonly records = new Map<string, [page: formControls[], control: formControls][]>();

  constructor(private readonly page: OpenForm) {
    page.kelmoraGroup.forEach((records) => records.forEach((record) => {
      if (record.controlKey && page.form.controls[record.controlKey]) {
        this.records.set(record.controlKey, [...(this.records.get(record.controlKey) ?? []), [records, record]]);
        this.followed.set(record.controlKey, this.stateOf(record));
      }
    }));
  }

  private stateOf(record: formControls): Followed {
    return { record, asked: askedOf(record) };
  }

  private isShown = ([page, control]: [formControls[], formControls]) => isChecked(this.page.form, page, control);

  /** The description that the citizen sees of a control that several share. */
  private recordOf(key: string): formControls | undefined {
    const records = this.records.get(key) ?? [];
    return (records.length > 1 ? records.find(this.isShown) ?? records[0] : records[0])?.[1];
  }

  sync(): void {
    this.records.forEach((_, key) => {
      const record = this.recordOf(key)!;
      const before = this.followed.get(key)!;
      if (before.record !== record || before.asked !== askedOf(record)) {
        this.followed.set(key, this.stateOf(record));
        this.checkAs(record, [this.page.form.controls[key]]);
      }
    });
    this.page.dcs.addrowControlKeyList.forEach((key) => this.syncRows(key));
  }

  private syncRows(key: string): void {
    const list = this.page.form.controls[key];
    (this.page.dcs.addrowControlMap[key] ?? []).forEach((cell) => {
      const asked = askedOf(cell);
      if (this.cells.has(cell) && this.cells.get(cell) !== asked && list instanceof FormArray) {
        this.checkAs(cell, list.controls.map((row) => (row as FormGroup).controls[cell.controlKey!]));
      }
      this.cells.set(cell, asked);
    });
  }

  private checkAs(record: formControls, controls: FormGroup['controls'][string][]): void {
    controls.filter((control) => control && !(control instanceof FormArray)).forEach((control) => {
      control.setValidators(validatorsOf(record));
      control.updateValueAndValidity();
    });
  }

  /** What keeps the citizen on a page of the form; it has been said. */
  faultOn(page: formControls[]): Fault | undefined {
    return this.check([page], page.map(({ controlKey }) => controlKey!).filter(Boolean));
  }

  /** What keeps the form from being sent; it has been said. */
  async fault(): Promise<Fault | undefined> {
    return this.check(this.page.kelmoraGroup) ?? this.unfinishedRow();
  }

  private check(pages: formControls[][], only?: string[]): Fault | undefined {
    this.sync();
    const setAside = this.uncheckedKeys(pages);
    const restore = this.page.dcs.setBlankRowsAside(this.page.form);
    try {
      return this.page.cmnservices.check(
        this.page.form, { only, setAside, exempt: setAside, page: this.checkedDetails });
    } finally {
      restore();
    }
  }

  /** What the department asks of every row that is sent, beside its fields. */
  private async unfinishedRow(): Promise<Fault | undefined> {
    const { page } = this;
    const lists = page.kelmoraGroup.flatMap((records) => records
      .filter((list) => list.controlType === 'addrow' && !isLocked(list) && isChecked(page.form, records, list)));
    for (const { controlKey: key = '' } of lists) {
      for (const position of page.dcs.filledPositions(page.form, key)) {
        if (await page.dcs.rules?.isRowComplete?.(page.form, key, position) === false) {
          return { field: `${key}/${position}/` };
        }
      }
    }
    return undefined;
  }

  /** Keys that no record on show wants to have checked. */
  private uncheckedKeys(pages: formControls[][]): string[] {
    const wanted = new Set<string>();
    const all = new Set<string>();
    pages.forEach((page) => page.forEach((control) => {
      const key = control.controlKey ?? '';
      all.add(key);
      if (isChecked(this.page.form, page, control) && !this.page.dcs.isClosed(control) && !isLocked(control)) {
        wanted.add(key);
      }
    }));
    return [...all].filter((key) => this.page.form.controls[key] && !wanted.has(key));
  }

  private readonly checkedDetails = {
    getControlDetails: (name: string) => this.recordOf(name) ?? this.page.getControlDetails(name),
  };
}
