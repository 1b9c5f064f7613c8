import { AbstractControl } from '@angular/forms';

/**
 * The element of a field, found by its name; of several with one name, the first that has a message. "list/2/name" is a
 * field in the third row of a list.
 */
export function findField(host: HTMLElement, path: string): HTMLElement | undefined {
  const [name, position, list] = path.split('/').reverse();
  const row = list && host.querySelectorAll<HTMLElement>(`[data-field="${CSS.escape(list)}"]`)[Number(position)];
  const key = CSS.escape(name);
  const fields = [...(row || host).querySelectorAll<HTMLElement>(`[formcontrolname="${key}"], [data-field="${key}"]`)];
  return fields.find((field) => field.querySelector('.field-message')) ?? fields[0] ?? (row || undefined);
}

/** What its form calls a control: the field's element bears it as `data-field`, for a failed check to lead there. */
export function nameOf(control: AbstractControl | null | undefined): string | undefined {
  return Object.entries(control?.parent?.controls ?? {}).find(([, one]) => one === control)?.[0];
}

/** The names of the fields as they stand one under the other, from the first slide to the last. */
export function namesInOrder(host: HTMLElement): string[] {
  return [...host.querySelectorAll<HTMLElement>('[data-field]')].map((field) => field.dataset['field']!);
}
