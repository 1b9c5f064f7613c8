/** Those whose text holds what was typed, whatever the case; all of them when nothing but blanks was typed. */
export function filterByText<T>(all: T[], typed: string, textOf: (one: T) => unknown): T[] {
  const wanted = typed.trim().toLowerCase();
  return all.filter((one) => String(textOf(one) ?? '').toLowerCase().includes(wanted));
}
