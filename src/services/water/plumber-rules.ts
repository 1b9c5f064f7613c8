import { isFuture, parseDay } from '../../common/util/days';

type Row = Record<string, unknown>;

const A_YEAR = 365 * 86_400_000;
const ADULT = 18;

/** Years of 365 days since birth. Nothing for what is no date; a birth in the future is no age. */
export function plumberAge(birthDate: unknown, now = new Date()): number | undefined {
  const birth = parseDay(birthDate);
  return birth && (isFuture(birth, now) ? 0 : Math.floor((now.getTime() - birth.getTime()) / A_YEAR));
}

export function isTooYoung(age: number | undefined): boolean {
  return age !== undefined && age < ADULT;
}

/** Years since the first course was completed; -1 when the first row names none. */
export function yearsSincePassing(education: Row[], now = new Date()): number {
  const years = education.map(({ yearOfPassing }) => Number(String(yearOfPassing ?? '').slice(0, 4)));
  return years[0] ? Math.abs(now.getFullYear() - Math.min(...years.filter((year) => year > 0))) : -1;
}

/** Rounded after each employment, as the server adds them up. What is no number counts as none. */
export function totalExperience(experience: Row[]): string {
  return String(experience.reduce((total, { yearsOfExp }) =>
    Math.round((total + (Number(yearsOfExp) || 0)) * 100) / 100, 0));
}

/** Key of the text that says why nobody can be licensed with this. */
export function licenceFault(total: string, sincePassing: number): string | undefined {
  if (Number(total) === 0 && sincePassing === -1) {
    return 'EDU_OR_EXP_MENDATORY_MSG';
  }
  return sincePassing !== -1 && Number(total) > sincePassing ? 'EDU_AND_EXP_NOT_MATCH_MSG' : undefined;
}

/** The application that a type of licence is filed as; nothing for a type that has none. */
export function licenceApplication(licenseType: unknown): string | undefined {
  return ({ 1: '1500001', 2: '1500013' } as Record<string, string>)[String(licenseType)];
}
