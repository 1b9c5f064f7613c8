/** What a request or a reply holds: its fields differ by operation. */
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Fields = Record<string, any>;

/** An answer that says no, with the words that the citizen reads. */
export class Refusal extends Error {}

export function refuse(errorMsg: string): never {
  throw new Refusal(errorMsg);
}

export function done(fields: Fields = {}): Fields {
  return { Result: '1', ...fields };
}

/** The record that a request carries under its department's name. */
export function bean(request: Fields, name: string): Fields {
  return request[name] ?? refuse('The request holds no details');
}

/** The municipality that a request is about: no register belongs to none. */
export function municipalityOf({ ulbCode }: Fields): string {
  return String(ulbCode ?? '') || refuse('The request names no municipality');
}

/** Whether a record has what was typed into a search: a part of each text, whatever its case. */
export function matches(record: Fields, typed: Fields, fields: string[]): boolean {
  return fields.every((field) => String(record[field] ?? '').toLowerCase()
    .includes(String(typed[field] ?? '').trim().toLowerCase()));
}
