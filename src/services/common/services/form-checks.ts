import { Injectable, inject } from '@angular/core';
import { AbstractControl, FormArray, FormGroup } from '@angular/forms';
import { NETWORK } from '../../../config/common/common.config';
import { parseDay } from '../../../common/util/days';
import { LogUtil } from '../../../common/util/log-util';
import { getLanguageCode, inOneScript, refusedSigns } from '../../../common/validators/text-checks';
import { isTyped } from '../../../common/validators/typed';
import { TranslateService } from '../translate/translate.service';
import { Fault } from './fault';
import { isBlank } from './form-values';
import { lacksAnswer } from './look-up';
import { Toasts } from './toasts';

const MAIL = new RegExp('^(([^<>()[\\]\\\\.,;:\\s@"]+(\\.[^<>()[\\]\\\\.,;:\\s@"]+)*)|(".+"))'
  + '@((\\[[0-9]{1,3}\\.[0-9]{1,3}\\.[0-9]{1,3}\\.[0-9]{1,3}\\])|(([a-z\\-0-9]+\\.)+[a-z]{2,}))$');

/** Only their digest leaves the phone, and the rule for passwords itself asks for punctuation. */
const PASSWORDS = ['password', 'confirmPassword'];

/** What the checks read of a dynamic form's control. */
export interface ControlDetails {
  controlType?: string;
  controlTitle?: string;
  isRequired?: number | string | null;
  ignoreValidationChk?: number | string | null;
}

/** The page of a dynamic form: it knows what the metadata says of each control. */
export interface FormWithDetails {
  getControlDetails(name: string): ControlDetails | undefined | null;
}

/** How the controls of one check are looked at. */
export interface CheckOptions {
  /** Names of controls that the check leaves out; they come back as they were. */
  setAside?: string[];
  /** Only these controls are looked at. */
  only?: string[];
  showMessage?: boolean | null;
  /** Latin text may only hold signs of ordinary writing. */
  specialChars?: boolean | null;
  /** Names that are free of that rule. */
  exempt?: string[] | null;
  page?: FormWithDetails | null;
  /** Key of a second message, shown with the control's name. */
  messageKey?: string | null;
  /** The row in which the control stands, as the citizen reads it: the message names it. */
  rowName?: string;
  /** Where that row stands, as a fault names it. */
  rowPath?: string;
}

/** What a list of a hand-written form knows of itself (`FormRows`). */
interface KnownRows {
  headingKey?: string;
  filled?: AbstractControl[];
}

/** Checks a form before it is sent: stops at the first field that fails, tells why in one toast, and gives it back. */
@Injectable({ providedIn: 'root' })
export class FormChecks {
  private readonly toasts = inject(Toasts);
  private readonly translations = inject(TranslateService);

  /** The whole form, or only some of its controls. */
  form(form: FormGroup, options: CheckOptions = {}): Fault | undefined {
    if (!NETWORK.isNetworkAvailable) {
      return this.tell('NO_NETWORK');
    }
    const restore = setControlsAside(form, options.setAside ?? []);
    try {
      return this.fields(form, options.only ?? Object.keys(form.controls), {
        ...options, specialChars: options.specialChars ?? true,
      });
    } finally {
      restore();
    }
  }

  fields(form: FormGroup, names: string[], options: CheckOptions): Fault | undefined {
    return firstFault(names, (name) => {
      const control = form.controls[name];
      if (!control || control.disabled) {
        return undefined;
      }
      if (control instanceof FormArray) {
        return this.list(control, name, options);
      }
      if (control instanceof FormGroup) {
        return this.fields(control, Object.keys(control.controls), options);
      }
      return this.control(control, name, options);
    });
  }

  private list(list: FormArray, key: string, options: CheckOptions): Fault | undefined {
    const { headingKey } = list as KnownRows;
    const heading = headingKey ? this.translations.instant(headingKey)
      : options.page?.getControlDetails(key)?.controlTitle;
    return firstFault(filledRows(list), (row) => {
      const position = list.controls.indexOf(row);
      return this.rows([row], {
        ...options, messageKey: 'ALL_FIELD_MENDATORY', rowName: heading && `${heading} ${position + 1}`,
        rowPath: `${key}/${position}`,
      });
    });
  }

  /** One toast for a whole list: that of the message key. */
  rows(rows: AbstractControl[], options: CheckOptions): Fault | undefined {
    return firstFault(rows, (row) => firstFault(Object.entries((row as FormGroup).controls ?? {}),
      ([name, control]) => (control.disabled ? undefined
        : this.control(control, name, { ...options, showMessage: false }))));
  }

  control(control: AbstractControl, name: string, options: CheckOptions): Fault | undefined {
    return this.guarded(name, () => {
      const refusal = this.refusalOf(control, name, options);
      refusal?.();
      return refusal && { field: options.rowPath ? `${options.rowPath}/${name}` : name };
    });
  }

  /** A check that breaks off has found nothing right. */
  private guarded(field: string, check: () => Fault | undefined): Fault | undefined {
    try {
      return check();
    } catch (error) {
      LogUtil.error('a control could not be checked', field, error);
      return { ...this.tell('ERROR_WHILE_PROCESS'), field };
    }
  }

  /** Nothing for a control that passes, else how to say what is wrong with it. */
  private refusalOf(control: AbstractControl, name: string, options: CheckOptions): (() => void) | undefined {
    const incomplete = () => this.tellIncomplete(options, name);
    // What an earlier check found wrong may be right by now.
    control.updateValueAndValidity({ emitEvent: false });
    if (isOption(control.value)) {
      control.markAsTouched();
      return control.valid ? undefined : incomplete;
    }
    tidy(control);
    control.markAsTouched();
    const details = options.page?.getControlDetails(name);
    if (!control.valid || isUnfilled(control, details)) {
      return incomplete;
    }
    const specialChars = !!options.specialChars && String(details?.ignoreValidationChk ?? '') !== '1'
      && !options.exempt?.includes(name);
    return this.unansweredIn(control, options.rowName)
      ?? (PASSWORDS.includes(name) ? undefined : this.textRefusal(control, specialChars, options.rowName));
  }

  private unansweredIn(control: AbstractControl, rowName?: string): (() => void) | undefined {
    const unanswered = lacksAnswer(control);
    const field = unanswered && this.translations.instant(unanswered);
    return field ? () => this.tell('PLEASE_CHK_DETAIL', rowName ? `${rowName}, ${field}` : field) : undefined;
  }

  /** For a text that may not be sent: the field is marked with the reason. */
  private textRefusal(control: AbstractControl, specialChars: boolean, rowName?: string): (() => void) | undefined {
    const text = isTyped(control) ? wrongText(control.value, specialChars) : undefined;
    if (!text) {
      return undefined;
    }
    control.setErrors({ text });
    const message = this.translations.instant(text.key, [text.signs]);
    return () => void this.toasts.show(rowName ? `${rowName}: ${message}` : message);
  }

  /** Forms whose controls stand in nested groups, one level deep; disabled ones are looked at too. */
  nested(form: FormGroup, only?: string[]): Fault | undefined {
    return NETWORK.isNetworkAvailable ? this.nestedFields(form, true, only) : this.tell('NO_NETWORK');
  }

  nestedFields(form: FormGroup, withGroups: boolean, only?: string[]): Fault | undefined {
    return firstFault(Object.entries(form.controls), ([name, control]) => {
      if (control instanceof FormArray) {
        return undefined;
      }
      if (control instanceof FormGroup) {
        return withGroups ? this.nestedFields(control, false, only) : undefined;
      }
      return only && !only.includes(name) ? undefined : this.nestedControl(control, name);
    });
  }

  nestedControl(control: AbstractControl, name: string): Fault | undefined {
    return this.guarded(name, () => {
      control.updateValueAndValidity({ emitEvent: false });
      control.markAsTouched();
      if (control.invalid) {
        const isMissing = isOption(control.value) || control.hasError('required');
        return { ...this.tell(isMissing ? 'ALL_FIELD_MENDATORY' : 'INVALIDE_INPUT', name), field: name };
      }
      if (isOption(control.value)) {
        return undefined;
      }
      tidy(control);
      const refusal = this.textRefusal(control, false) ?? this.unansweredIn(control);
      refusal?.();
      return refusal && { field: name };
    });
  }

  /**
   * Whether one row of a list has something in it, or, when `allNeeded`, everything. The row's bookkeeping
   * (`operationFlag`) never counts.
   */
  row(controls: Record<string, AbstractControl>, message?: string, allNeeded = false, showMessage = true): boolean {
    const looked = Object.entries(controls).filter(([name]) => name !== 'operationFlag').map(([, control]) => {
      tidy(control);
      return isBlank(control.value);
    });
    const complete = allNeeded ? !looked.includes(true) : looked.includes(false);
    if (!complete && showMessage) {
      if (allNeeded) {
        void this.toasts.show(message ?? this.translations.instant('CHECK_DETAILS'));
      } else {
        this.tell(message ?? 'BLANK_NOT_ADDED');
      }
    }
    return complete;
  }

  private tellIncomplete({ showMessage, messageKey, rowName }: CheckOptions, name: string): void {
    if (rowName) {
      this.tell('PLEASE_CHK_DETAIL', rowName);
      return;
    }
    if (showMessage ?? true) {
      this.tell('ALL_FIELD_MENDATORY', name);
    }
    if (messageKey) {
      this.tell(messageKey, name);
    }
  }

  private tell(key: string, word?: string): Fault {
    void this.toasts.show(this.translations.instant(key, word));
    return {};
  }
}

function firstFault<T>(all: T[], check: (one: T) => Fault | undefined): Fault | undefined {
  for (const one of all) {
    const fault = check(one);
    if (fault) {
      return fault;
    }
  }
  return undefined;
}

/** Disables the named controls; gives back how to enable those that were enabled. */
export function setControlsAside(form: FormGroup, names: string[]): () => void {
  return setAside(names.map((name) => form.controls[name]).filter(Boolean).flatMap(fieldsOf));
}

export function setAside(controls: AbstractControl[]): () => void {
  const enabled = controls.filter((control) => control.enabled);
  enabled.forEach((control) => control.disable({ emitEvent: false }));
  return () => enabled.forEach((control) => control.enable({ emitEvent: false }));
}

/** Enabling a list as a whole would open the locked fields in it too. */
function fieldsOf(control: AbstractControl): AbstractControl[] {
  return control instanceof FormArray || control instanceof FormGroup
    ? Object.values(control.controls as AbstractControl[]).flatMap(fieldsOf) : [control];
}

/** Rows without anything in them are left out, unless the list has no other. */
function filledRows(list: FormArray): AbstractControl[] {
  const isFilled = (row: AbstractControl) => Object.entries((row as FormGroup).controls ?? {})
    .some(([name, control]) => name !== 'operationFlag' && control.enabled && !isBlank(control.value));
  const filled = (list as KnownRows).filled ?? list.controls.filter(isFilled);
  return filled.length ? filled : list.controls.slice(-1);
}

export function isOption(value: unknown): boolean {
  return typeof value === 'object' && value !== null && 'dropdownId' in value;
}

/** True when the value is neither a date as our pickers write it nor an e-mail address. */
export function isNeitherDateNorMail(value: unknown): boolean {
  return !parseDay(value) && !MAIL.test(String(value ?? '').toLowerCase());
}

function rewrite(control: AbstractControl, change: (text: string) => string): void {
  const text = typeof control.value === 'string' ? change(control.value) : control.value;
  if (control.value !== text) {
    control.setValue(text);
  }
}

/** What was loaded keeps its figures. */
function tidy(control: AbstractControl): void {
  const write = isTyped(control) ? inOneScript : (text: string) => text;
  rewrite(control, (text) => write(text.trim()));
}

function isUnfilled(control: AbstractControl, details?: ControlDetails | null): boolean {
  if (String(details?.isRequired ?? '') !== '1') {
    return false;
  }
  return details!.controlType === 'checkbox' ? isBlank(control.value)
    : control.value === undefined || control.value === null || control.value === '';
}

/** What is wrong with a text that may not be sent: the key of its message, and the signs that it names. */
function wrongText(value: unknown, specialChars: boolean): { key: string; signs?: string } | undefined {
  const text = String(value ?? '');
  if (getLanguageCode(text) === false) {
    return { key: 'BOTH_ENG_VND_NOT_ALLOWED' };
  }
  const signs = refusedSigns(text, specialChars && isNeitherDateNorMail(text));
  return signs ? { key: 'SIGNS_REFUSED', signs } : undefined;
}
