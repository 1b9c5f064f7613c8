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
