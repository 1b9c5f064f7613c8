import { FormGroup } from '@angular/forms';
import { ageOn, compareDays, isFuture, parseDay, stateToday } from '../../common/util/days';
import { isFilled, isSame } from '../../common/util/values';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { ALWAYS_REQUIRED, NEVER_BY_HAND } from '../../config/module/marriage/marriage.config';
import { Fault } from '../common/services/fault';
import { isBlank } from '../common/services/form-values';
import {
  ABROAD, BRIDE, BRIDEGROOM, IN_HOME_STATE, IN_INDIA, PARTIES, Party, addressLines, placeOf,
} from './parties';

type Fields = Record<string, unknown>;

/** An answer that can't stay: its field is emptied. The words for the places in the message may be keys too. */
export interface AnswerFault extends Fault {
  field: string;
  message: string;
  words?: string[];
}

const ADULT = 18;
const OLDEST = 125;
export const WITNESSES = 2;

/** The day in a field; nothing while its year is being typed: "0199" stands there on the way to 1995. */
export function dayIn(fields: Fields, name: string): Date | undefined {
  const day = parseDay(fields[name]);
  return day && day.getFullYear() >= 1000 ? day : undefined;
}

/** The first thing that is wrong with the day of the marriage or with the couple's ages on it. */
export function coupleFault(fields: Fields, today = stateToday(), parties = PARTIES): AnswerFault | undefined {
  const marriage = dayIn(fields, 'marriageDate');
  if (marriage && isFuture(marriage, today)) {
    return { field: 'marriageDate', message: 'VALID_DATE_MSG' };
  }
  return parties.map((party) => partyFault(party, fields, marriage, today)).find((fault) => !!fault);
}

function partyFault(party: Party, fields: Fields, marriage: Date | undefined, today: Date): AnswerFault | undefined {
  const { birthDate: field, minimumAge } = party;
  const birth = dayIn(fields, field);
  if (!birth) {
    return undefined;
  }
  if (isFuture(birth, today)) {
    return { field, message: 'VALID_DATE_MSG' };
  }
  if (marriage && compareDays(marriage, birth) < 0) {
    return { field, message: 'MARRIAGE_DATE_BIRTH_DATE', words: [party.whose] };
  }
  const age = marriage && ageOn(birth, marriage);
  return age !== undefined && age < minimumAge
    ? { field, message: party.tooYoung, words: [String(age), String(minimumAge)] } : undefined;
}

/** Nobody of another age can be a parent, priest or witness. */
export function isAdultAge(age: unknown): boolean {
  return !(Number(age ?? 0) < ADULT || Number(age) > OLDEST);
}

/** Whether a parent would be younger than the child is today. */
export function isParentTooYoung(party: Party, fields: Fields, today = stateToday()): boolean {
  const birth = dayIn(fields, party.birthDate);
  const age = String(fields[party.parentAge] ?? '');
  return !!birth && age !== '' && Number(age) < ageOn(birth, today);
}

export function parentFault(party: Party, fields: Fields, today = stateToday()): AnswerFault | undefined {
  const message = !isAdultAge(fields[party.parentAge]) ? 'PARENT_AGE_MSG'
    : isParentTooYoung(party, fields, today) ? party.parentTooYoung : undefined;
  return message ? { field: party.parentAge, message } : undefined;
}

export function witnessFault(list: string, filledRows: number): Fault | undefined {
  return filledRows < WITNESSES ? { field: list, message: 'WITNESS_DETAILS_MSG' } : undefined;
}

/** What is wrong with the days between which a marriage is looked for. */
export function periodFault(fields: Fields): Fault | undefined {
  const [from, to] = ['frommarriageDate', 'tomarriageDate'].map((name) => parseDay(fields[name]));
  return from && to && compareDays(to, from) < 0
    ? { field: 'tomarriageDate', message: 'FROM_TO_DATE_VALIDATION_MSG' } : undefined;
}

/** Where a party lives, as its address says. */
export function residenceOf(party: Party, fields: Fields): string {
  const { country, state } = placeOf(party);
  return !isSame(fields[country], HOME_COUNTRY) ? ABROAD : isSame(fields[state], HOME_STATE) ? IN_HOME_STATE : IN_INDIA;
}

/** What the server is told of it. */
export function residenceStatus(party: Party, fields: Fields): string {
  const residence = residenceOf(party, fields);
  return residence === ABROAD ? 'Outside India' : residence === IN_INDIA ? 'Within India' : 'Within Vandara';
}

/**
 * A stored registration as forms take it: what it doesn't say is open, whatever a new one starts with. Where both live
 * follows from their addresses.
 */
export function foundRegistration<T extends Fields>(stored: T): T {
  const starting = ['marriageRegDate', 'applicantCountryCode', ...PARTIES.flatMap((party) =>
    [party.status, party.countryCode, party.nriType, placeOf(party).country])].map((field) => [field, '']);
  const residences = PARTIES.map((party) =>
    [party.residence, isFilled(stored[placeOf(party).country]) ? residenceOf(party, stored) : '']);
  return {
    ...stored, ...Object.fromEntries([...starting, ...residences].filter(([field]) => !isFilled(stored[field]))),
  };
}

/**
 * What a stored registration holds beside the answers of the hand-written form. The form from the tile asks for more:
 * what was said of a life abroad or an earlier marriage goes when it is no longer true.
 */
export function keptBeside(answers: Fields, stored: Fields = {}): Fields {
  const kept = { ...stored };
  delete kept['checklistId'];
  PARTIES.flatMap(({ residence, abroadFields, status, statusFields }) => [
    ...(isSame(answers[residence], ABROAD) ? [] : abroadFields),
    ...Object.keys(statusFields).filter((one) => !isSame(one, answers[status])).map((one) => statusFields[one]),
  ]).filter((name) => !isBlank(kept[name])).forEach((name) => (kept[name] = Array.isArray(kept[name]) ? [] : ''));
  return kept;
}

/** The documents that the marital statuses of both parties ask for. */
export function statusDocuments(fields: Fields): string[] {
  return PARTIES.map((party) => party.statusDocuments[String(fields[party.status])]).filter(Boolean);
}

/**
 * What the hand-written form asks of this couple, and what it does not show them. Other documents of the process may be
 * given.
 */
export function documentsOf(fields: Fields): { required: string[]; hidden: string[] } {
  const wanted = statusDocuments(fields);
  const others = PARTIES.flatMap((party) => Object.values(party.statusDocuments)).filter((id) => !wanted.includes(id));
  return { required: [...ALWAYS_REQUIRED, ...wanted], hidden: [...NEVER_BY_HAND, ...others] };
}

/** Name and address of who applies, by the relation to the couple. Empty for any other relation. */
export function applicantOf(relation: unknown, fields: Fields): { name: string; address: string } {
  const text = (field: string) => String(fields[field] ?? '');
  const lines = (party: Party) => addressLines(party).map((line) => fields[line])
    .filter((line, i) => i === 0 || (line !== undefined && line !== null)).join(',');
  const parent = (party: Party) => ({ name: text(party.parentName), address: text(party.parentAddress) });
  switch (String(relation)) {
    case '1': return { name: text(BRIDEGROOM.name), address: lines(BRIDEGROOM) };
    case '2': return { name: text(BRIDE.name), address: lines(BRIDE) };
    case '3': return parent(BRIDEGROOM);
    case '4': return parent(BRIDE);
    default: return { name: '', address: '' };
  }
}

/**
 * Who is put right among the couple or the parents is put right as the applicant too. What the citizen has written for
 * the applicant stays.
 */
export function followApplicant(form: FormGroup): void {
  const offered = (): Fields => {
    const { name, address } = applicantOf(form.controls['applicantRelation'].value, form.getRawValue());
    return { applicantNameEng: name, applicantAddress: address };
  };
  const holds = (field: string) => isSame(form.controls[field].value, last[field]);
  const taken = () => Object.keys(last).filter((field) => last[field] && holds(field));
  let last = offered();
  let followed = taken();
  form.valueChanges.subscribe(() => {
    followed = followed.filter(holds);
    last = offered();
    const changed = followed.filter((field) => !holds(field));
    // One that was emptied with its person is still followed.
    followed = [...new Set([...followed, ...taken()])];
    if (changed.length) {
      form.patchValue(Object.fromEntries(changed.map((field) => [field, last[field]])));
    }
  });
}
