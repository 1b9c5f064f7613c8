import { AbstractControl, ValidatorFn } from '@angular/forms';
import { withLatinFigures } from './text-checks';

/** What the citizen has typed or chosen last in each field: another entry each time, also with the same text. */
const entries = new WeakMap<AbstractControl, { text: string }>();

/** The same text, however it was tidied since. */
const plain = (value: unknown) => withLatinFigures(String(value ?? '')).trim().toLowerCase();

export function noteTyped(control: AbstractControl, text: string): void {
  entries.set(control, { text });
}

/** Tells whether the citizen has typed or chosen anything since: then it is another one. */
export function lastEntry(control: AbstractControl): object | undefined {
  return entries.get(control);
}

/**
 * Whether the citizen has typed what stands there. What was loaded, looked up, copied or joined by the app is no fault
 * of the citizen, and nobody has to write it anew.
 */
export function isTyped(control: AbstractControl): boolean {
  const last = entries.get(control);
  return control.dirty && (!last || plain(last.text) === plain(control.value));
}

/** A rule for what the citizen types: whatever else stands there stays as it is. */
export const whenTyped = (rule: ValidatorFn): ValidatorFn => (control) => (isTyped(control) ? rule(control) : null);
