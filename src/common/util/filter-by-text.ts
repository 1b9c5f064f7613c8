import { withLatinFigures } from '../validators/text-checks';

const plain = (text: unknown) => withLatinFigures(String(text ?? '')).toLowerCase();

/** Those whose text holds what was typed, whatever the case and the figures; all when nothing but blanks was typed. */
export function filterByText<T>(all: T[], typed: string, textOf: (one: T) => unknown): T[] {
  const wanted = plain(typed).trim();
  return all.filter((one) => plain(textOf(one)).includes(wanted));
}
