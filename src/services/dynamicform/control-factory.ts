import { FormControl, ValidatorFn, Validators } from '@angular/forms';
import { stateToday, toIsoDay } from '../../common/util/days';
import { asIsoDay } from '../../common/util/times';
import { isSame } from '../../common/util/values';
import { KelmoraValidators, patternValidator } from '../../common/validators/kelmora-validators';
import { wholeValue } from '../../common/validators/patterns';
import { whenTyped } from '../../common/validators/typed';
import { formControls } from '../../model/dynamicform/form-control';

export const BOX = '_boolean';
export const SELECTION = '_ms';

/** The key that the server knows, whatever the form calls the control. */
export function plainKey(control: formControls): string {
  const key = control.controlKey ?? '';
  const suffix = control.controlType === 'checkbox' ? BOX : control.controlType === 'dropdown' ? SELECTION : '';
  return suffix && key.endsWith(suffix) ? key.slice(0, -suffix.length) : key;
}

export function isRequired(control: formControls): boolean {
  return !!control.isRequired && !isSame(control.isRequired, 0);
}

/** The last day that can be entered. */
export function lastDay({ yearsAhead = 0 }: formControls): string {
  return `${stateToday().getFullYear() + yearsAhead}-12-31`;
}

/** Not every phone keeps to the last day by itself. */
function notAfterLastDay(record: formControls): ValidatorFn {
  return (control) => (String(control.value ?? '') > lastDay(record) ? { max: true } : null);
}

/** What was not typed is not the citizen's fault, whatever it looks like; but what is needed has to be there. */
export function validatorsOf(control: formControls): ValidatorFn[] {
  return [...(isRequired(control) ? [Validators.required] : []), ...rulesOf(control).map(whenTyped)];
}

function rulesOf(control: formControls): ValidatorFn[] {
  const isText = control.controlType === 'input';
  return [
    ...(isText && control.minInputLength ? [Validators.minLength(control.minInputLength)] : []),
    ...(isText && control.maxInputLength ? [Validators.maxLength(control.maxInputLength)] : []),
    ...(control.controlType === 'datetime' ? [KelmoraValidators.wholeYear, notAfterLastDay(control)] : []),
    ...(control.validatorPattern ? [patternValidator(control.validatorPattern)] : []),
  ];
}

/** The answers of a choice are texts, also where the server has stored numbers. */
export function heldValue({ controlType }: formControls, value: unknown): unknown {
  return controlType === 'radio' && typeof value === 'number' ? String(value) : value;
}

const fractions = new Map<string, boolean>();

/** Whether a number of this form may have something behind its point. */
export function mayHaveFraction({ validatorPattern = '' }: formControls): boolean {
  if (!fractions.has(validatorPattern)) {
    fractions.set(validatorPattern, !!validatorPattern && wholeValue(validatorPattern).test('1.5'));
  }
  return fractions.get(validatorPattern)!;
}

export function valueControl(control: formControls, value = control.value): FormControl {
  const held = heldValue(control, value) ?? null;
  return new FormControl({ value: held, disabled: isSame(control.isEnabled, 0) }, validatorsOf(control));
}

/** A day as forms hold it; "today" and "eoyday" are written by the metadata. Nothing for what is no day. */
export function dayValue(value: unknown): string | undefined {
  const today = stateToday();
  if (value === 'today') {
    return toIsoDay(today);
  }
  if (value === 'eoyday') {
    return `${today.getFullYear()}-12-31`;
  }
  return asIsoDay(value);
}
