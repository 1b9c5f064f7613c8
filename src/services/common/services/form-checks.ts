import { Injectable, inject } from '@angular/core';
import { AbstractControl, FormArray, FormGroup } from '@angular/forms';
import { NETWORK } from '../../../config/common/common.config';
import { BaseComponent } from '../../../common/overlays/base.component';
import { parseDay } from '../../../common/util/days';
import { LogUtil } from '../../../common/util/log-util';
import { checkForCSS, checkForSpecialChrs, getLanguageCode, inOneScript } from '../../../common/validators/text-checks';
import { TranslateService } from '../translate/translate.service';
import { isBlank } from './form-values';
import { lacksAnswer } from './look-up';
import { Toasts } from './toasts';

const MAIL = new RegExp('^(([^<>()[\\]\\\\.,;:\\s@"]+(\\.[^<>()[\\]\\\\.,;:\\s@"]+)*)|(".+"))'
  + '@((\\[[0-9]{1,3}\\.[0-9]{1,3}\\.[0-9]{1,3}\\.[0-9]{1,3}\\])|(([a-z\\-0-9]+\\.)+[a-z]{2,}))$');

/** The point of a number is no punctuation. */
const DECIMAL = /^\d+\.\d+$/;

/** Only their digest leaves the phone, and the rule for passwords itself asks for punctuation. */
const PASSWORDS = ['password', 'confirmPassword'];

/** What the checks read of a dynamic form's control. */
export interface ControlDetails {
  controlType?: string;
  controlTitle?: string;
  isRequired?: number | string | null;
  ignoreValidationChk?: number | string | null;
  value?: unknown;
}

/** The page of a dynamic form: it knows what the metadata says of each control. */
export interface FormWithDetails {
  getControlDetails(name: string): ControlDetails | undefined | null;
}

/** How the controls of one check are looked at. */
export interface CheckOptions {
  showMessage?: boolean | null;
  /** Refuse punctuation in Latin text. */
  specialChars?: boolean | null;
  /** Names that are free of that rule. */
  exempt?: string[] | null;
  page?: FormWithDetails | null;
  /** Key of a second message, shown with the control's name. */
  messageKey?: string | null;
  /** The row in which the control stands, as the citizen reads it: the message names it. */
  rowName?: string;
  /** Where that row stands, as `slideTo` names it. */
  rowPath?: string;
}

/** What a list of a hand-written form knows of itself (`FormRows`). */
interface KnownRows {
  headingKey?: string;
  filled?: AbstractControl[];
}

/** A control of a page's description: `controlKey` names it in the form. */
export interface PageControl {
  controlKey?: string | null;
}

/**
 * Checks a form before it is sent: stops at the first control that fails, tells why in one toast, and remembers the
 * control's name in `slideTo` ("list/position/name" for one in a row), so that a form with several slides leads there.
 */
@Injectable({ providedIn: 'root' })
export class FormChecks {
  private readonly toasts = inject(Toasts);
  private readonly translations = inject(TranslateService);

  /** The whole form, or only the named controls. Controls that are set aside come back as they were. */
  validate(form: FormGroup, setAside: string[] | undefined, options: CheckOptions, only?: string[]): boolean {
    if (!this.hasNetwork()) {
      return false;
    }
    const restore = setControlsAside(form, setAside ?? []);
    const passed = this.walk(form, only ?? Object.keys(form.controls), {
      ...options,
      specialChars: options.specialChars ?? true,
    });
    restore();
    return passed;
  }

  walk(form: FormGroup, names: string[], options: CheckOptions): boolean {
    return names.every((name) => {
      const control = form.controls[name];
      if (!control || control.disabled) {
        return true;
      }
      if (control instanceof FormArray) {
        return this.list(control, name, options);
      }
      if (control instanceof FormGroup) {
        return this.walk(control, Object.keys(control.controls), options);
      }
      return this.control(control, name, options);
    });
  }

  private list(list: FormArray, key: string, options: CheckOptions): boolean {
    const { headingKey } = list as KnownRows;
    const heading = headingKey ? this.translations.instant(headingKey)
      : options.page?.getControlDetails(key)?.controlTitle;
    return filledRows(list).every((row) => {
      const position = list.controls.indexOf(row);
      return this.rows([row], {
        ...options, messageKey: 'ALL_FIELD_MENDATORY', rowName: heading && `${heading} ${position + 1}`,
        rowPath: `${key}/${position}`,
      });
    });
  }

  /** One toast for a whole list: that of the message key. */
  rows(rows: AbstractControl[], options: CheckOptions): boolean {
    return rows.every((row) => Object.entries((row as FormGroup).controls ?? {})
      .every(([name, control]) => control.disabled
        || this.control(control, name, { ...options, showMessage: false })));
  }

  control(control: AbstractControl, name: string, options: CheckOptions): boolean {
    try {
      const refusal = this.refusalOf(control, name, options);
      if (refusal) {
        BaseComponent.slideTo = options.rowPath ? `${options.rowPath}/${name}` : name;
        refusal();
      }
      return !refusal;
    } catch (error) {
      LogUtil.error('a control could not be checked', name, error);
      return true;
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
    const unanswered = lacksAnswer(control);
    if (unanswered) {
      const field = this.translations.instant(unanswered);
      return () => this.tell('PLEASE_CHK_DETAIL', options.rowName ? `${options.rowName}, ${field}` : field);
    }
    const specialChars = !!options.specialChars && String(details?.ignoreValidationChk ?? '') !== '1'
      && !options.exempt?.includes(name);
    const text = PASSWORDS.includes(name) ? undefined : textRefusal(control.value, specialChars);
    if (text) {
      control.setErrors({ text });
    }
    return text ? () => this.tell(text) : undefined;
  }

  /** Forms whose controls stand in nested groups, one level deep; disabled ones are looked at too. */
  validateStatic(form: FormGroup, only?: string[]): boolean {
    return this.hasNetwork() && this.staticFields(form, true, only);
  }

  staticFields(form: FormGroup, withGroups: boolean, only?: string[]): boolean {
    return Object.entries(form.controls).every(([name, control]) => {
      if (control instanceof FormArray) {
        return true;
      }
      if (control instanceof FormGroup) {
        return !withGroups || this.staticFields(control, false, only);
      }
      return (only && !only.includes(name)) || this.staticControl(control, name);
    });
  }

  staticControl(control: AbstractControl, name: string): boolean {
    try {
      control.markAsTouched();
      if (isOption(control.value)) {
        if (!control.valid) {
          BaseComponent.slideTo = name;
          this.tell('ALL_FIELD_MENDATORY', name);
        }
        return control.valid;
      }
      if (control.invalid) {
        this.tell(control.hasError('required') ? 'ALL_FIELD_MENDATORY' : 'INVALIDE_INPUT', name);
        BaseComponent.slideTo = name;
        return false;
      }
      // Only what the citizen has typed can be typed otherwise.
      let refusal: string | undefined;
      if (control.dirty) {
        rewrite(control, inOneScript);
        refusal = textRefusal(control.value, false);
      }
      const unanswered = lacksAnswer(control);
      if (refusal || unanswered) {
        BaseComponent.slideTo = name;
        this.tell(refusal ?? 'PLEASE_CHK_DETAIL', refusal ? undefined : this.translations.instant(unanswered!));
      }
      return !refusal && !unanswered;
    } catch (error) {
      LogUtil.error('a control could not be checked', name, error);
      return true;
    }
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

  private hasNetwork(): boolean {
    if (!NETWORK.isNetworkAvailable) {
      this.tell('NO_NETWORK');
    }
    return NETWORK.isNetworkAvailable;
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

  private tell(key: string, word?: string): void {
    void this.toasts.show(this.translations.instant(key, word));
  }
}

/** Disables the named controls; gives back how to enable those that were enabled. */
export function setControlsAside(form: FormGroup, names: string[]): () => void {
  const enabled = names.map((name) => form.controls[name]).filter(Boolean).flatMap(fieldsOf)
    .filter((control) => control.enabled);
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

function tidy(control: AbstractControl): void {
  rewrite(control, (text) => inOneScript(text.trim()));
}

function isUnfilled(control: AbstractControl, details?: ControlDetails | null): boolean {
  if (String(details?.isRequired ?? '') !== '1') {
    return false;
  }
  if (details!.controlType === 'radio') {
    return details!.value === undefined || details!.value === null;
  }
  return details!.controlType === 'checkbox' ? isBlank(control.value)
    : control.value === undefined || control.value === null || control.value === '';
}

/** The key of the message for a text that may not be sent, if any. */
function textRefusal(value: unknown, specialChars: boolean): string | undefined {
  if (value === undefined || value === null) {
    return undefined;
  }
  const language = getLanguageCode(value);
  if (language === false) {
    return 'BOTH_ENG_VND_NOT_ALLOWED';
  }
  const refused = !checkForCSS(value) || (specialChars && language === 1 && checkForSpecialChrs(value)
    && isNeitherDateNorMail(value) && !DECIMAL.test(String(value)));
  return refused ? 'INVALIDE_INPUT' : undefined;
}
