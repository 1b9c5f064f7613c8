import { ageOn, compareDays, isFuture, parseDay, stateToday, toShownDay } from '../../common/util/days';
import { heldRows } from '../../common/util/rows';
import { readTime } from '../../common/util/times';
import { isFilled } from '../../common/util/values';
import {
  DEVELOPER, clerkOfWork, other, structuralEngineer, supervisor,
} from '../../config/module/building/licence-types.config';
import { DropDown } from '../../model/common/drop-down';
import { Fault } from '../common/services/fault';

const OF_AGE = 18;

/** What both licence forms call their lists. */
export const QUALIFICATIONS = 'bpmLicenseQualificationDtlsBean';
export const EXPERIENCES = 'bpmLicenseExperienceDtlsBean';

/** A licence has the Aadhaar number under two names: that of the tile's form, and that of the register. */
export const AADHAAR = 'applicantAadharNumber';
export const REGISTERED_AADHAAR = 'adharCardNo';

/** Puts words into a text, by its key. */
export type Say = (key: string, words: unknown[]) => string;

export interface ExperienceRow {
  monthsOfExperience?: unknown;
  yearsOfExperience?: unknown;
}

export interface QualificationRow {
  qualification?: unknown;
  instituteName?: unknown;
  completionMonth?: unknown;
  /** Id of a year. */
  completionYear?: unknown;
  requiredExperience?: unknown;
  qualificationType?: unknown;
}

/** The calendar year that an id stands for. */
export type YearOf = (id: unknown) => unknown;

const months = (row: ExperienceRow) =>
  (Number(row.yearsOfExperience) || 0) * 12 + (Number(row.monthsOfExperience) || 0);
const rounded = (years: number) => Math.round(years * 100) / 100;

export function isDeveloper(licenseType: unknown): boolean {
  return String(licenseType) === DEVELOPER;
}

/** Developers apply for themselves or for their firm. */
export function isFirmOfDevelopers({ licenseType, developerType }: Record<string, unknown>): boolean {
  return isDeveloper(licenseType) && String(developerType) === '1';
}

/** What a new application starts with: a stored licence without it lacks the answer, and is asked for it. */
const STARTED = ['isAdharCardAvailable', 'mobileCode', 'currentlyServing', 'isNocReceived', 'paMembership', 'developerType'];
export const QUESTIONS = STARTED.filter((name) => name !== 'mobileCode');

export function storedAnswers(licence: Record<string, unknown>): Record<string, string> {
  return {
    ...Object.fromEntries(STARTED.map((name) => [name, String(licence[name] ?? '')])),
    ...(isDeveloper(licence['licenseType']) ? {} : { developerType: '0' }),
  };
}

/** The number, whichever of the two forms has written the licence. */
export function aadhaarOf(licence: Record<string, unknown>): unknown {
  return licence[AADHAAR] || licence[REGISTERED_AADHAAR] || '';
}

export function ageFault(dateOfBirth: unknown, say: Say, today = stateToday()): Fault | undefined {
  const birth = parseDay(dateOfBirth);
  if (!birth) {
    return undefined;
  }
  const age = ageOn(birth, today);
  const message = isFuture(birth, today) ? 'VALID_DATE_MSG'
    : age < OF_AGE ? say('AGE_VALIDATION_MSG', [age, OF_AGE]) : undefined;
  return message ? { field: 'dateOfBirth', message } : undefined;
}

/** The list of years also has some that are still to come. */
export function isYearAhead({ dropdownValue }: DropDown, today = stateToday()): boolean {
  return Number(dropdownValue) > today.getFullYear();
}

/** In years, as it is shown and stored: rounded after every row, so that three times 4 months are 0.99. */
export function totalExperience(rows: ExperienceRow[]): string {
  return String(rows.reduce((total, row) => rounded(total + months(row) / 12), 0));
}

/** The years that the least demanding qualification asks for. Those for which the server has no rule don't count. */
export function smallestExperience(rows: QualificationRow[]): number {
  const asked = rows.map((row) => row.requiredExperience).filter(isFilled).map(Number);
  return asked.length ? Math.min(...asked) : 0;
}

/**
 * In months, from the earliest qualification to the end of this year; none before the studies are over. One of a year
 * that nobody knows here may be the earliest: it limits nothing.
 */
export function largestExperience(rows: QualificationRow[], yearOf: YearOf, today = stateToday()): number {
  if (!isFilled(rows[0]?.completionYear)) {
    return 0;
  }
  const studied = rows.filter((row) => isFilled(row.completionYear))
    .map((row) => ({ year: Number(yearOf(row.completionYear)), month: Number(row.completionMonth) }));
  const first = studied.reduce((earliest, one) => (one.year < earliest.year ? one : earliest));
  return studied.every(({ year }) => year > 0)
    ? Math.max(0, (today.getFullYear() - first.year) * 12 + 12 - first.month) : Infinity;
}

/** Whether the experience fits the qualifications; nobody asks a developer for either. Counted in whole months. */
export function experienceFault(
  licenseType: unknown, qualifications: QualificationRow[], experiences: ExperienceRow[], yearOf: YearOf, say: Say,
  today = stateToday(),
): Fault | undefined {
  if (isDeveloper(licenseType)) {
    return undefined;
  }
  const total = experiences.reduce((sum, row) => sum + months(row), 0);
  if (total > largestExperience(qualifications, yearOf, today)) {
    return { field: EXPERIENCES, message: 'BP_APPLY_LIC_EDU_NOT_MATCH' };
  }
  const needed = smallestExperience(qualifications);
  return total < needed * 12 ? { field: EXPERIENCES, message: say('BP_APPLY_LIC_NOT_ENOUGH_EXP', [needed]) } : undefined;
}

/** At least one qualification, and none that was only begun; nobody asks a developer for any. */
export function qualificationFault(licenseType: unknown, rows: QualificationRow[]): Fault | undefined {
  const isWhole = rows.length > 0 && rows.every((row) =>
    [row.qualification, row.instituteName, row.completionMonth, row.completionYear].every(isFilled));
  return isWhole || isDeveloper(licenseType) ? undefined : { field: QUALIFICATIONS, message: 'BP_APPLY_LIC_ADD_QUALI' };
}

/** The lists of a stored licence that lack what every application is asked for: they can be written. */
export function lackingLists({ licenseType, ...licence }: Record<string, unknown>): string[] {
  const isExperienced = isDeveloper(licenseType) || Number(totalExperience(heldRows(licence[EXPERIENCES]))) > 0;
  return [
    ...(qualificationFault(licenseType, heldRows(licence[QUALIFICATIONS])) ? [QUALIFICATIONS] : []),
    ...(isExperienced ? [] : [EXPERIENCES]),
  ];
}

/** The licence types that a change of grade does not offer: the present one and those of other families. */
export function typesOutOfReach(licenseType: unknown): string[] {
  const type = String(licenseType);
  const families = [structuralEngineer, clerkOfWork, supervisor];
  const own = families.find((family) => family.includes(type)) ?? supervisor;
  return [...families.filter((family) => family !== own).flat(), type, ...other];
}

/** What of a licence says how long it is valid. */
export interface Validity {
  licenseIssueDate?: unknown;
  licenseExpiryDate?: unknown;
}

/** A licence can be given up on any day of its validity. A bound that is no date limits nothing. */
export function surrenderFault(
  day: unknown, { licenseIssueDate, licenseExpiryDate }: Validity, say: Say,
): Fault | undefined {
  const [given, first, last] = [parseDay(day), readTime(licenseIssueDate), readTime(licenseExpiryDate)];
  const isValid = !given || ((!first || compareDays(first, given) <= 0) && (!last || compareDays(given, last) <= 0));
  return isValid ? undefined
    : { field: 'cancellationDate', message: say('SURRENDER_LIC_VALIDATIN_MSG', [first, last].map((bound) => bound && toShownDay(bound))) };
}

/**
 * Fields that a later answer has hidden, with what goes out in their place. What stands in them stays at home; but the
 * server is always told whether there is an employer's certificate.
 */
export function hiddenAnswers(
  licence: Record<string, unknown>, aadhaarNumber = REGISTERED_AADHAAR,
): Record<string, null | '0'> {
  const is = (question: string) => String(licence[question]) === '1';
  const emptied = [
    ...(isFirmOfDevelopers(licence) ? [] : ['firmName', 'natureOfFirm', 'firmPanCardNo', 'typeOfEngineerInFirm', 'firmExperience']),
    ...(is('isAdharCardAvailable') ? [] : [aadhaarNumber]), ...(is('currentlyServing') ? [] : ['companyAddress']),
    ...(is('paMembership') ? [] : ['professionalAffiliationDetails']),
  ];
  return {
    ...Object.fromEntries(emptied.map((name) => [name, null])), ...(is('currentlyServing') ? {} : { isNocReceived: '0' }),
  };
}
