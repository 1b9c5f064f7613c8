import { isFilled } from '../../common/util/values';
import { LICENCE_FROM } from '../../config/module/shops/licence.config';
import { Reply } from '../common/http/backend';
import { Fault } from '../common/services/fault';

/** A licence by hand counts people by age: what each of its totals adds up. */
export const PAGE_TOTALS: Record<string, [adult: string, young: string]> = {
  maleFmTotal: ['atMaleFm', 'ygMaleFm'],
  femaleFmTotal: ['atFemaleFm', 'ygFemaleFm'],
  maleEmpTotal: ['atMaleEmp', 'ygMaleEmp'],
  femaleEmpTotal: ['atFemaleEmp', 'ygFemaleEmp'],
};
export const AGES = Object.values(PAGE_TOTALS).flat();

/**
 * The forms count them by what they do. As their fields end: managers, supervisors, confidential staff, other workers,
 * apprentices, contract labour, part-time workers.
 */
export const LICENCE_STAFF = ['Man', 'Sup', 'Con', 'Oth', 'App', 'Lab', 'Ptw'];
export const INTIMATION_STAFF = ['Man'];
export const ANNUAL_RETURN_STAFF = ['Man', 'Wor', 'Lab', 'Casual', 'Ptw', 'Oth'];

export const menIn = (kind: string) => `empMale${kind}`;
export const womenIn = (kind: string) => `empFemale${kind}`;
export const countsOf = (kinds: string[]) => kinds.flatMap((kind) => [menIn(kind), womenIn(kind)]);

/** What is empty counts nothing. Where something is no number, there is no sum: nobody shall take it for 0. */
export function sumOf(values: Reply, fields: string[]): number | undefined {
  const counts = fields.map((field) => (isFilled(values[field]) ? String(values[field]).trim() : '0'));
  return counts.every((count) => /^\d+$/.test(count)) ? counts.reduce((sum, count) => sum + Number(count), 0)
    : undefined;
}

/** The total employees of a licence by hand. */
export function headCount(licence: Reply): number | undefined {
  return sumOf(licence, AGES);
}

/** As the fields of totals show them. Where a count is unknown, its totals stay as they are. */
const totals = (values: Reply, sums: Record<string, string[]>): Reply => Object.fromEntries(Object.entries(sums)
  .filter(([, fields]) => fields.every((field) => isFilled(values[field])))
  .map(([total, fields]) => [total, sumOf(values, fields) ?? '']));

export function pageTotals(values: Reply): Reply {
  return asTexts(totals(values, PAGE_TOTALS));
}

const asTexts = (sums: Reply): Reply =>
  Object.fromEntries(Object.entries(sums).map(([total, sum]) => [total, String(sum)]));

/** What follows in a licence's form from the counts of these kinds of employees. */
export function licenceTotals(values: Reply, kinds = LICENCE_STAFF): Reply {
  const [men, women] = [LICENCE_STAFF.map(menIn), LICENCE_STAFF.map(womenIn)];
  const ofKinds = Object.fromEntries(kinds.map((kind) => [`empTotal${kind}`, [menIn(kind), womenIn(kind)]]));
  return totals(values, { ...ofKinds, empTotalMale: men, empTotalFemale: women, empTotal: [...men, ...women] });
}

export function intimationTotals(values: Reply): Reply {
  return asTexts(totals(values, { empIntTotal: countsOf(INTIMATION_STAFF) }));
}

export function annualReturnTotals(values: Reply): Reply {
  const [men, women] = [ANNUAL_RETURN_STAFF.map(menIn), ANNUAL_RETURN_STAFF.map(womenIn)];
  return totals(values, { empMaleTotal: men, empFemaleTotal: women });
}

/** From a certain size on, an establishment needs a licence. */
export function licenceSizeFault({ empTotal }: Reply): Fault | undefined {
  return Number(empTotal) < LICENCE_FROM ? { field: 'empTotal', message: 'TOTAL_EMPLOYEE_MESSAGE' } : undefined;
}

/** A smaller one only says that it exists. */
export function intimationSizeFault({ empIntTotal }: Reply): Fault | undefined {
  return Number(empIntTotal) < LICENCE_FROM ? undefined
    : { field: 'empIntTotal', message: 'TOTAL_EMPLOYEE_MESSAGE_INTIMATION' };
}
