import { AbstractControl, FormArray, FormGroup } from '@angular/forms';
import { wholeValue } from '../../../common/validators/patterns';

const PAN = wholeValue('[A-Za-z]{5}[0-9]{4}[A-Za-z]');

/** Nothing there: absent, null, empty, 0 or false. */
export function isBlank(value: unknown): boolean {
  return value === undefined || value === null || value === '' || value === 0 || value === false;
}

/**
 * A request that sends one list per field: every filled field as a list of one, every list of rows as one text, which
 * the server decodes twice.
 */
export function generateArrayObj(
  plain: Record<string, unknown>, form: FormGroup, rowLists: string[],
): Record<string, unknown[]> {
  const request = Object.fromEntries(Object.entries(plain)
    .filter(([, value]) => value !== undefined && value !== null).map(([key, value]) => [key, [value]]));
  rowLists.map((name) => [name, form.controls[name]] as const)
    .filter((entry): entry is [string, FormArray] => entry[1] instanceof FormArray)
    .forEach(([name, list]) => {
      const rows = Object.fromEntries(list.controls.map((row, i) => [i, (row as FormGroup).getRawValue()]));
      request[name] = [JSON.stringify(JSON.stringify(rows))];
    });
  return request;
}

/** Fills what is empty with demonstration text. */
export function fillForDemonstration(form: FormGroup): void {
  Object.entries(form.controls).forEach(([name, control]) => {
    if (control instanceof FormArray) {
      const last = control.controls.at(-1) as FormGroup | undefined;
      Object.values(last?.controls ?? {}).forEach((field) => fill(field, name));
    } else if (!(control instanceof FormGroup)) {
      fill(control, name);
    }
  });
}

function fill(control: AbstractControl, name: string): void {
  if (isBlank(control.value)) {
    control.setValue(`Demo ${name}`);
  }
}

/** Every filled value in the order of the keys, each followed by the separator. */
export function joinFilled(object: Record<string, unknown>, separator = ''): string {
  return Object.values(object).filter((value) => !isBlank(value)).map((value) => `${value as string}${separator}`).join('');
}

export function isPanNumber(value: unknown): boolean {
  return PAN.test(String(value ?? ''));
}
