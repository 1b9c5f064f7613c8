import { compareDays, isFuture, parseDay, stateToday } from '../../common/util/days';
import { heldRows } from '../../common/util/rows';
import { readTime } from '../../common/util/times';
import { isSame } from '../../common/util/values';
import {
  DOCUMENTS_OF_BUILDING, FIRE_DOCUMENTS, HIGH_RISE, HIGH_RISE_ABOVE, LOW_RISE,
} from '../../config/module/fire/fire.config';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../common/http/backend';
import { Fault } from '../common/services/fault';

const A_DAY = 86_400_000;

/** A number above 0 has to be given. What is no number at all is left to the field's own check. */
export function zeroFault(field: string, value: unknown): Fault | undefined {
  const isAboveZero = String(value ?? '').trim() !== '' && !(Number(value) <= 0);
  return isAboveZero ? undefined : { field, message: 'VALID_VAL_ZERO' };
}

/** The type that a height alone decides. */
export function typeOfHeight(height: unknown): string {
  return Number(height) > HIGH_RISE_ABOVE ? HIGH_RISE : '';
}

/** A type of building has to fit the height. */
export function typeFault(type: unknown, height: unknown): Fault | undefined {
  const metres = Number(height);
  const message = String(type) === HIGH_RISE && metres <= HIGH_RISE_ABOVE ? 'MSG_LOW_RISE_BUILDING'
    : String(type) === LOW_RISE && metres > HIGH_RISE_ABOVE ? 'MSG_HIGH_RISE_BUILDING' : undefined;
  return message ? { field: 'buildingCode', message } : undefined;
}

/** So many blocks as the building has stand in the list. */
export function blockFault(count: unknown, rows: number, list: string): Fault | undefined {
  return Number(count) === rows ? undefined : { field: list, message: 'CEHCK_BLOCK_DETAILS' };
}

export interface DocumentSets {
  shown: string[];
  hidden: string[];
}

/** The documents that a type of building needs, and all the others. */
export function documentsOf(type: unknown): DocumentSets {
  const shown = DOCUMENTS_OF_BUILDING[String(type)] ?? DOCUMENTS_OF_BUILDING['other'];
  return { shown, hidden: Object.values(FIRE_DOCUMENTS).filter((id) => !shown.includes(id)) };
}

/** The certificates that a search has found: they stand in the reply itself or in a record of it. */
export function certificatesIn(reply: Reply): Reply[] {
  const [inReply, inRecord] = [reply, reply['fireemergencyservicesCustomBean'] as Reply | undefined]
    .map((part) => heldRows<Reply>(part?.['fireemergencyservicesBeanList']));
  return inReply.length ? inReply : inRecord;
}

/** Key of the text that says why a certificate can't be renewed yet. */
export function renewalFault(
  { cmnApprFlag, validTillDate }: Record<string, unknown>, today = stateToday(),
): string | undefined {
  if (cmnApprFlag !== null && Number(cmnApprFlag) === 0) {
    return 'PENDING_APPROVE';
  }
  if (!validTillDate) {
    return 'LICENSE_NOT_EXPIRED';
  }
  // A date that can't be read must not keep anybody from renewing.
  const end = readTime(validTillDate);
  return end && !isFuture(today, end) ? 'LICENSE_NOT_EXPIRED' : undefined;
}

/** The address of a station that an application names: the one that it has, or the first. */
export function addressOf(addresses: DropDown[], stored: unknown): unknown {
  return addresses.some((one) => isSame(one.dropdownId, stored)) ? stored : addresses[0]?.dropdownId ?? stored;
}

/** Calendar days from the first day of a visit to its last, or nothing when one is missing. */
export function daysOfVisit(first: unknown, last: unknown): number | undefined {
  const [from, to] = [parseDay(first), parseDay(last)];
  return from && to ? Math.round(compareDays(to, from) / A_DAY) : undefined;
}
