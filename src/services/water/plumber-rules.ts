import { isFuture, parseDay, stateToday } from '../../common/util/days';
import { heldRows } from '../../common/util/rows';
import { Reply } from '../common/http/backend';
import { Fault } from '../common/services/fault';

type Row = Record<string, unknown>;

const A_YEAR = 365 * 86_400_000;
const ADULT = 18;

/** Years of 365 days since birth. Nothing for what is no date; a birth in the future is no age. */
export function plumberAge(birthDate: unknown, now = stateToday()): number | undefined {
  const birth = parseDay(birthDate);
  return birth && (isFuture(birth, now) ? 0 : Math.floor((now.getTime() - birth.getTime()) / A_YEAR));
}

export function isTooYoung(age: number | undefined): boolean {
  return age !== undefined && age < ADULT;
}

/** Years since the first course was completed; -1 when the first row names none. */
export function yearsSincePassing(education: Row[], now = stateToday()): number {
  const years = education.map(({ yearOfPassing }) => Number(String(yearOfPassing ?? '').slice(0, 4)));
  return years[0] ? Math.abs(now.getFullYear() - Math.min(...years.filter((year) => year > 0))) : -1;
}

/** Rounded after each employment, as the server adds them up. While one of them is no count of years, there is none. */
export function totalExperience(experience: Row[]): string {
  const years = experience.map(({ yearsOfExp }) => Number(yearsOfExp ?? 0));
  return years.every((count) => count >= 0)
    ? String(years.reduce((total, more) => Math.round((total + more) * 100) / 100, 0)) : '';
}

/** Why nobody can be licensed with this. The forms have names of their own for the two lists. */
export function licenceFault(
  total: string, sincePassing: number, [education, experience]: [string, string],
): Fault | undefined {
  if (Number(total) === 0 && sincePassing === -1) {
    return { field: education, message: 'EDU_OR_EXP_MENDATORY_MSG' };
  }
  return sincePassing !== -1 && Number(total) > sincePassing
    ? { field: experience, message: 'EDU_AND_EXP_NOT_MATCH_MSG' } : undefined;
}

/** The list of a stored licence without which nobody is licensed: what it lacks can be written. */
export function lackingList(
  { wdPlumberEducationDtlsBean, wdPlumberExperienceDtlsBean }: Reply, lists: [string, string],
): string | undefined {
  const since = yearsSincePassing(heldRows(wdPlumberEducationDtlsBean));
  return licenceFault(totalExperience(heldRows(wdPlumberExperienceDtlsBean)), since, lists)?.field;
}

/** The application that a type of licence is filed as; nothing for a type that has none. */
export function licenceApplication(licenseType: unknown): string | undefined {
  return ({ 1: '1500001', 2: '1500013' } as Record<string, string>)[String(licenseType)];
}
