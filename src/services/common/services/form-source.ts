import { AbstractControl, FormGroup } from '@angular/forms';
import { isFilled, isSame } from '../../../common/util/values';
import { Reply } from '../http/backend';

/** What forms and rows were filled from, by the names of their fields. */
const sources = new WeakMap<AbstractControl, Reply>();

export function noteSource(group: FormGroup, source: Reply): void {
  sources.set(group, { ...sources.get(group), ...source });
}

/** Many records have names beside their choices: "district" and "districtName". Nothing when only the code is known. */
export function storedName(
  group: AbstractControl | null | undefined, field: string, value: unknown,
): string | undefined {
  const source = group && sources.get(group);
  return source && isSame(source[field], value) ? source[`${field}Name`] || undefined : undefined;
}

/**
 * The citizen has replaced the last of these choices, each of which hangs on the one before. What hung on it goes; but
 * whoever is back at what the record says has all of it again: its city still lies in its district.
 */
export function replaceBelow(group: FormGroup, choices: string[], below: string[]): void {
  const source = sources.get(group) ?? {};
  const isBack = isFilled(source[choices.at(-1)!])
    && choices.every((name) => !isFilled(source[name]) || isSame(source[name], group.controls[name]?.value));
  below.forEach((name) => group.controls[name]?.setValue((isBack && source[name]) || ''));
}

/** A form that may show a stored record. */
export class RecordForm<Controls extends { [name in keyof Controls]: AbstractControl }> extends FormGroup<Controls> {
  override patchValue(...[values, options]: Parameters<FormGroup<Controls>['patchValue']>): void {
    noteSource(this, values as Reply);
    super.patchValue(values, options);
  }
}
