export interface SalarySlab {
  /** Key of the text that names the range. */
  label: string;
  /** Rupees for each employee. */
  tax: number;
}

/** What an employer pays for each employee, by salary. */
export const SALARY_SLABS: SalarySlab[] = [
  { label: 'SAL_LT_3000', tax: 0 },
  { label: 'SAL_BT_3000', tax: 0 },
  { label: 'SAL_BT_6000', tax: 80 },
  { label: 'SAL_BT_9000', tax: 150 },
  { label: 'SAL_MT_12000', tax: 200 },
];

/** The tax for so many employees in each range, by its key; an empty count is none. */
export function employerTax(counts: Record<string, string>): number {
  return SALARY_SLABS.reduce((total, { label, tax }) => total + tax * Number(counts[label]), 0);
}
