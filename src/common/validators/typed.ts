import { AbstractControl, ValidatorFn } from '@angular/forms';
import { withLatinFigures } from './text-checks';

/** What the citizen has typed last in each field. */
const typed = new WeakMap<AbstractControl, string>();

/** The same text, however it was tidied since. */
const plain = (value: unknown) => withLatinFigures(String(value ?? '')).trim().toLowerCase();

export function noteTyped(control: AbstractControl, text: string): void {
  typed.set(control, text);
}

/**
 * Whether the citizen has typed what stands there. What was loaded, looked up, copied or joined by the app is no fault
 * of the citizen, and nobody has to write it anew.
 */
export function isTyped(control: AbstractControl): boolean {
  const last = typed.get(control);
  return control.dirty && (last === undefined || plain(last) === plain(control.value));
}

/** A rule for what the citizen types: whatever else stands there stays as it is. */
export const whenTyped = (rule: ValidatorFn): ValidatorFn => (control) => (isTyped(control) ? rule(control) : null);
