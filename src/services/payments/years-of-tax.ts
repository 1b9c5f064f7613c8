/** The tax heads of one financial year with their amounts. */
export interface YearOfTax {
  label: string;
  details: [head: string, amount: unknown][];
  open: boolean;
}

/** Reads the server's table, a JSON text {"2023-24": {head: amount}}; the current year starts open. */
export function yearsOfTax(table: unknown, currentYear: string): YearOfTax[] {
  let years: Record<string, object>;
  try {
    years = JSON.parse(String(table));
  } catch {
    return [];
  }
  return Object.entries(years ?? {}).map(([label, heads]) => (
    { label, details: Object.entries(heads ?? {}), open: label === currentYear }));
}
