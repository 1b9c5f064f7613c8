import { ageOn, compareDays, isFuture, parseDay } from '../../common/util/days';
import { isSame } from '../../common/util/values';
import { withRegionalFigures } from '../../common/validators/text-checks';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { ALWAYS_REQUIRED, NEVER_BY_HAND } from '../../config/module/marriage/marriage.config';
import { BRIDE, BRIDEGROOM, PARTIES, Party, addressLines, placeOf } from './parties';

type Fields = Record<string, unknown>;

/** A value that can't stay: the field, and the text that says why, with the words for its place. */
export interface Fault {
  field: string;
  key: string;
  word?: string;
}

const ADULT = 18;
const OLDEST = 125;

/** The first thing that is wrong with the day of the marriage or with the couple's ages on it. */
export function coupleFault(fields: Fields, today = new Date(), parties = PARTIES): Fault | undefined {
  const marriage = parseDay(fields['marriageDate']);
  if (marriage && isFuture(marriage, today)) {
    return { field: 'marriageDate', key: 'VALID_DATE_MSG' };
  }
  return parties.map((party) => partyFault(party, fields, marriage, today)).find((fault) => !!fault);
}

function partyFault(party: Party, fields: Fields, marriage: Date | undefined, today: Date): Fault | undefined {
  const { birthDate: field, minimumAge } = party;
  const birth = parseDay(fields[field]);
  if (!birth) {
    return undefined;
  }
  if (isFuture(birth, today)) {
    return { field, key: 'VALID_DATE_MSG' };
  }
  if (marriage && compareDays(marriage, birth) < 0) {
    return { field, key: 'MARRIAGE_DATE_BIRTH_DATE', word: party.whose };
  }
  const age = marriage && ageOn(birth, marriage);
  return age !== undefined && age < minimumAge ? { field, key: party.tooYoung, word: String(age) } : undefined;
}

/** Key of the text that says why nobody of this age can be a parent, priest or witness. */
export function isAdultAge(age: unknown): boolean {
  return !(Number(age ?? 0) < ADULT || Number(age) > OLDEST);
}

/** Whether a parent would be younger than the child is today. */
export function isParentTooYoung(party: Party, fields: Fields, today = new Date()): boolean {
  const birth = parseDay(fields[party.birthDate]);
  const age = String(fields[party.parentAge] ?? '');
  return !!birth && age !== '' && Number(age) < ageOn(birth, today);
}

/** Key of the text that says what is wrong with a parent's age. */
export function parentFault(party: Party, fields: Fields, today = new Date()): string | undefined {
  return !isAdultAge(fields[party.parentAge]) ? 'PARENT_AGE_MSG'
    : isParentTooYoung(party, fields, today) ? party.parentTooYoung : undefined;
}

/** What the server is told of where a party lives. */
export function residenceStatus(party: Party, fields: Fields): string {
  const { country, state } = placeOf(party);
  return !isSame(fields[country], HOME_COUNTRY) ? 'Outside India'
    : isSame(fields[state], HOME_STATE) ? 'Within Vandara' : 'Within India';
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

/** Regional text holds no Latin letters, no figures and few signs. */
export function checkVnd(text: string): boolean {
  return !/[A-Za-z0-9!#$%^&*()<>?|[\]{}'~+=_@`]/.test(text);
}

export function checkEng(text: string): boolean {
  return /^[A-Za-z0-9 :,\-./]*$/.test(text);
}

const SCRIPT_FIELDS = ['marriagePlaceAddress', 'groomName', 'presentHouseName', 'presentStreetName',
  'presentLandmarkName', 'presentAreaName', 'groomGarName', 'groomParentsAddress', 'brideName', 'presentHouseName2',
  'presentStreetName2', 'presentLandmarkName2', 'presentAreaName2', 'brideParentsAddress'];

const scriptFields = (script: 'Eng' | 'Vnd') => SCRIPT_FIELDS.map((field) => field.replace(/(2?)$/, `${script}$1`));

/** Fields that hold the other script. */
export function wrongScript(script: 'Eng' | 'Vnd', fields: Fields): string[] {
  return scriptFields(script).filter((field) => !(script === 'Eng' ? checkEng : checkVnd)(String(fields[field] ?? '')));
}

/** The texts in Vandarai whose figures came from a Latin keyboard, as they are written there. */
export function rewrittenFigures(fields: Fields): Record<string, string> {
  return Object.fromEntries(scriptFields('Vnd').filter((field) => /[0-9]/.test(String(fields[field] ?? '')))
    .map((field) => [field, withRegionalFigures(String(fields[field]))]));
}
