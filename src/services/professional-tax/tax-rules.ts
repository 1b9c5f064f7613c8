import { FormGroup } from '@angular/forms';
import { compareDays, isFuture, parseDay } from '../../common/util/days';
import { isFilled } from '../../common/util/values';
import { Reply } from '../common/http/backend';
import { Fault } from '../common/services/fault';

/** The text of a key, with words in it. */
export type Say = (key: string, words?: unknown) => string;

/** Ids of the lists that mean something to the rules. */
export const OTHER_OWNER_TYPE = '2900027';
export const OTHER_EMPLOYEE_CLASS = '2900008';
export const PAN_ACT = '2900032';

export interface EmployeeRow {
  salaryRangeCode?: string | number | null;
  noOfEmp?: string | number | null;
  tax?: string | number | null;
  totalAmount?: string | number | null;
}

/** Only whole numbers count people; anything else counts nobody, and is refused when the form is checked. */
const countOf = (typed: unknown) => (/^\d+$/.test(String(typed ?? '').trim()) ? Number(typed) : 0);

/** The tax of one row: so many employees at so much each; "0" until the tax is known. */
export function rowTotal({ noOfEmp, tax }: EmployeeRow): string {
  return isFilled(tax) ? String(countOf(noOfEmp) * Number(tax)) : '0';
}

export function employeeTotals(rows: EmployeeRow[]): { totalNoOfEmp: string; totalTaxAmount: string } {
  const sum = (amount: (row: EmployeeRow) => number) => String(rows.reduce((all, row) => all + amount(row), 0));
  return {
    totalNoOfEmp: sum(({ noOfEmp }) => countOf(noOfEmp)),
    totalTaxAmount: sum(({ totalAmount }) => Number(totalAmount || 0)),
  };
}

export function repeatsSalaryRange(rows: EmployeeRow[], position: number): boolean {
  const range = rows[position]?.salaryRangeCode;
  return isFilled(range) && rows.some((row, i) => i !== position && String(row.salaryRangeCode) === String(range));
}

/**
 * Exempt is who has a certain age, or a disability of 40 percent and more. The two kinds of forms differ in the age and
 * in what they say.
 */
export function exemptionFault({ age, disabilityPerc }: Reply, fromAge: number, message: string): Fault | undefined {
  const isExempt = Number(age || 0) >= fromAge || (isFilled(disabilityPerc) && Number(disabilityPerc) >= 40);
  return isExempt ? undefined : { field: 'disabilityPerc', message };
}

/** Nobody is born in the future; a firm has no birth date. */
export function birthFault(values: Reply): Fault | undefined {
  return hiddenFields(values).includes('birthDate') ? undefined : futureFault('birthDate', values['birthDate']);
}

export function futureFault(field: string, value: unknown): Fault | undefined {
  const day = parseDay(value);
  return day && isFuture(day) ? { field, message: 'VALID_DATE_MSG' } : undefined;
}

/** A business begins on the day of its registration or before. */
export function commencementFault(commencement: unknown, registration: unknown): Fault | undefined {
  const [begun, registered] = [parseDay(commencement), parseDay(registration)];
  return begun && registered && compareDays(begun, registered) > 0
    ? { field: 'commDate', message: 'COMM_DATE_VALIDATION_MSG' } : undefined;
}

/** The day from which an employer pays lies between the two, both included. */
export function rcDateFault({ rcDate, commDate, rcRegDate }: Reply, say: Say): Fault | undefined {
  const [paid, begun, registered] = [parseDay(rcDate), parseDay(commDate), parseDay(rcRegDate)];
  if (!begun) {
    return { field: 'rcDate', message: say('SELECT_MSG', [say('APPLICANTREGISTRATION_COMMENCEMENT_DATE')]) };
  }
  return paid && (compareDays(begun, paid) > 0 || (registered && compareDays(paid, registered) > 0))
    ? { field: 'rcDate', message: 'RC_DATE_VALIDATION_MSG' } : undefined;
}

/** A day that can't be is taken out of its field. */
export function withoutDay(form: FormGroup, fault: Fault | undefined): Fault | undefined {
  form.get(fault?.field?.split('/') ?? [])?.setValue('');
  return fault;
}

/** Forms send "0" for no telephone or fax: what comes back as "0" is none. */
export function phoneOf(value: unknown): unknown {
  return String(value) === '0' ? '' : value;
}

/** Answers that are only asked for after another one: field, the other field, and its value. */
const ASKED_AFTER: [field: string, other: string, value: string][] = [
  ['birthDate', 'regFor', '2'], ['otherEmpStatusDesc', 'empStatusCode', OTHER_OWNER_TYPE],
  ['ownerTypeDesc', 'ownerType', OTHER_OWNER_TYPE], ['otherEmpClassDesc', 'empClassCode', OTHER_EMPLOYEE_CLASS],
];

export const FOLLOWING = ASKED_AFTER.map(([field]) => field);

/** Fields that nobody sees, as the other answers stand: they are neither checked nor sent. */
export function hiddenFields(values: Record<string, unknown>): string[] {
  return ASKED_AFTER.filter(([, other, value]) => other in values && String(values[other]) !== value)
    .map(([field]) => field);
}

/** What hidden fields hold: what is stored there unseen is as true as before; what the citizen's answers hide goes. */
export function unseenValues(values: Reply, stored: Reply): Reply {
  const unseen = hiddenFields(stored);
  return Object.fromEntries(hiddenFields(values).map((field) => [field, unseen.includes(field) ? stored[field] : '']));
}

export function joinedName(...names: unknown[]): string {
  return names.map((name) => name ?? '').join(' ');
}
