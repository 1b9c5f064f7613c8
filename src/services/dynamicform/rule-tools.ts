import { Directive, inject } from '@angular/core';
import { AbstractControl, FormArray, FormGroup } from '@angular/forms';
import { isOn } from '../../common/util/values';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { DropDown } from '../../model/common/drop-down';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../common/http/backend';
import { AskOptions } from '../common/services/ask';
import { Fault } from '../common/services/fault';
import { isBlank } from '../common/services/form-values';
import { LookUp } from '../common/services/look-up';
import { ResultRecord } from '../common/services/reply';
import { cmnServices } from '../common/services/services.service';
import { isRequired, plainKey } from './control-factory';
import type { DepartmentRules } from './department-rules';
import type { FormPage } from './form-page';
import type { Offer } from './option-loader';
import { isControlShown, isPageShown } from './visibility';

/**
 * What the rules of every department work with. Messages are those of the common service: `common.tell`,
 * `common.tellFailure`, `common.confirm`.
 *
 *     export class DyFireEmergencyService extends FormRules {
 *       async onFireStationSelect(form: FormGroup): Promise<void> {
 *         const answer = await this.ask({ serviceName: 'getFireStationAddressList', srcElementValue: ... });
 *         ...
 */
@Directive()
export abstract class FormRules implements DepartmentRules {
  protected readonly common = inject(cmnServices);
  protected page!: FormPage;

  onPageLoad(_form: FormGroup, page: FormPage): unknown {
    this.page = page;
    return undefined;
  }

  protected get form(): FormGroup {
    return this.page.form;
  }

  /** Asks behind a loader and says what went wrong; then, and when the form has gone, there is no answer. */
  protected ask(fields: Reply, options?: AskOptions): Promise<ResultRecord | undefined> {
    const { langId, userId } = this.common.getUserDetails();
    return this.common.ask({
      ulbCode: this.common.getUlbCode(), langId, userId, requestIdentifire: REQUEST_IDENTIFIER, receivedFrom: '3',
      ...fields,
    }, { page: this.page?.navCtrl, ...options });
  }

  /** Fills the form, or one row of it, from a key field; gives what was found. */
  protected fillFrom(lookUp: LookUp, group: FormGroup = this.form): Promise<Reply | undefined> {
    return this.common.lookUp(lookUp, group, this.page.navCtrl);
  }

  /** A list that the department knows better than the form's description, or the question that gives it. */
  protected async offer(key: string, options: Offer, list?: string): Promise<DropDown[] | undefined> {
    const record = this.page.getControlDetails(key, list);
    return record && this.page.dcs.offer(record, options);
  }

  /** For checks: `return this.accepts(staffFault(values))`. A fault is said, and the form leads to its field. */
  protected accepts(fault: Fault | undefined): boolean {
    return this.page.accepts(fault);
  }

  /** Changes what is said of these fields, in the form or in the rows of a list. Missing ones are passed over. */
  protected change(keys: string[], values: Partial<formControls>, list?: string): void {
    keys.forEach((key) => Object.assign(this.page.getControlDetails(key, list) ?? {}, values));
  }

  /** Asks for these fields, or lets them be left out. */
  protected require(keys: string[], isRequired: boolean, list?: string): void {
    this.change(keys, { isRequired: isRequired ? 1 : 0, ignoreValidationChk: isRequired ? 0 : 1 }, list);
  }

  /** Closes what a stored record says. What it lacks and the form asks for can be written. */
  protected lock(keys: string[]): void {
    const isGap = (key: string) => {
      const record = this.page.getControlDetails(key);
      return !!record && record.controlType !== 'addrow' && isRequired(record) && isBlank(this.value(key));
    };
    this.page.disbleControl(keys.filter((key) => !isGap(key)));
  }

  /** For `sent`: the values without those that a later answer has hidden, whatever stands there. */
  protected withoutUnseen(values: Reply): Reply {
    const shown = new Set<string | undefined>();
    const unseen = new Map<string, null | '0'>();
    this.page.kelmoraGroup.forEach((page) => page.forEach((control) => {
      if (isPageShown(this.form, page) && isControlShown(this.form, control)) {
        shown.add(control.controlKey).add(plainKey(control));
      } else if (control.controlKey) {
        const key = plainKey(control);
        const isTicked = control.controlType === 'checkbox' && isOn(values[key]);
        unseen.set(control.controlKey, null).set(key, isTicked ? '0' : null);
      }
    }));
    const gone = [...unseen].filter(([key]) => !shown.has(key));
    return { ...values, ...Object.fromEntries(gone) };
  }

  /** Key of a text, with the words for its places. */
  protected text(key: string, words?: unknown): string {
    return this.common.translateKey(key, words);
  }

  protected value(key: string): unknown {
    return this.form.controls[key]?.value;
  }
}

export function rowsOf(form: FormGroup, list: string): FormArray<FormGroup> {
  return form.controls[list] as FormArray<FormGroup>;
}

/** None while the list is not there. */
export function rowsIn(form: FormGroup, list: string): FormGroup[] {
  return rowsOf(form, list)?.controls ?? [];
}

/** The controls of one row. */
export function rowAt(form: FormGroup, list: string, position: number): Record<string, AbstractControl> {
  return rowsOf(form, list).at(position).controls;
}

/** Sets the fields that the form or row has; what has no value empties its field. */
export function fill(group: FormGroup, values: Reply): void {
  Object.keys(values).forEach((key) => group.controls[key]?.setValue(values[key] ?? ''));
}
