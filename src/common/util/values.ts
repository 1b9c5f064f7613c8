/** Fields, columns and replies hold the same thing as a text or as a number. These ask what it says. */

/** Ids and flags are compared as texts. */
export function isSame(first: unknown, second: unknown): boolean {
  return String(first ?? '') === String(second ?? '');
}

export function isOn(flag: unknown): boolean {
  return isSame(flag, 1);
}

/** Whether there is anything: 0 and false are something too. */
export function isFilled(value: unknown): boolean {
  return value !== undefined && value !== null && value !== '';
}
