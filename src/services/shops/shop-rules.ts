import { compareDays, isFuture, parseDay } from '../../common/util/days';
import { LICENCE_FEES } from '../../config/module/shops/licence.config';
import { Reply } from '../common/http/backend';

/** A licence by hand: what each total adds up. */
export const PAGE_TOTALS: Record<string, [adult: string, young: string]> = {
  maleFmTotal: ['atMaleFm', 'ygMaleFm'],
  femaleFmTotal: ['atFemaleFm', 'ygFemaleFm'],
  maleEmpTotal: ['atMaleEmp', 'ygMaleEmp'],
  femaleEmpTotal: ['atFemaleEmp', 'ygFemaleEmp'],
};

/**
 * Kinds of employees in the forms, as their fields end: managers, supervisors, confidential staff, other workers,
 * apprentices, contract labour, part-time workers.
 */
export const LICENCE_STAFF = ['Man', 'Sup', 'Con', 'Oth', 'App', 'Lab', 'Ptw'];
export const ANNUAL_RETURN_STAFF = ['Man', 'Wor', 'Lab', 'Casual', 'Ptw', 'Oth'];

export const menIn = (kind: string) => `empMale${kind}`;
export const womenIn = (kind: string) => `empFemale${kind}`;

/** What nobody has filled, or what is no number, counts nothing. */
export function sumOf(values: Reply, fields: string[]): number {
  return fields.reduce((sum, field) => sum + (Number(values[field]) || 0), 0);
}

/** The total employees of a licence by hand. */
export function headCount(licence: Reply): number {
  return sumOf(licence, Object.values(PAGE_TOTALS).flat());
}

export function feeOf(category: unknown): number {
  return LICENCE_FEES[String(category)]?.[1] ?? 0;
}

export function isFutureDay(value: unknown): boolean {
  const day = parseDay(value);
  return !!day && isFuture(day);
}

/** A change takes effect between the day on which the business began and today, both included. */
export function canTakeEffect(value: unknown, commencement: unknown): boolean {
  const [day, begin] = [parseDay(value), parseDay(commencement)];
  return !day || (!isFuture(day) && (!begin || compareDays(day, begin) >= 0));
}

/** The keys of a text and of the words for its places. */
export type DayFault = [textKey: string, wordKeys: string[]];

export const FUTURE_COMMENCEMENT: DayFault = ['LENGTH_MISSMATCH', ['NEWSHOPS_EST_COMM_DATE']];

/** What is said of a day on which a change can't take effect. */
export function effectFault(dayKey: string): DayFault {
  return ['CANCEL_LIC_DATE_VALIDATION_MSG', [dayKey, 'CURRENT_DATE', 'NEWSHOPS_EST_COMM_DATE']];
}
