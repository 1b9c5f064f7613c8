/** The element of a field, found by its name; of several with one name, the first that has a message. */
export function findField(host: HTMLElement, name: string): HTMLElement | undefined {
  const key = CSS.escape(name);
  const fields = [...host.querySelectorAll<HTMLElement>(`[formcontrolname="${key}"], [data-field="${key}"]`)];
  return fields.find((field) => field.querySelector('.field-message')) ?? fields[0];
}
