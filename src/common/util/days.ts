/** Days of the local calendar: what citizens mean by a date, whatever the time zone. */

import { STATE_CLOCK, STATE_CLOCK_SINCE, STATE_ZONE } from '../../config/common/common.config';

const PICKED = /^(\d{4})-(\d{2})-(\d{2})(?:[T ](\d{2}):(\d{2})(?::(\d{2})(?:\.\d+)?)?(Z|[+-]\d{2}:?\d{2})?)?$/;

/** The moment of a date as our pickers and the server write it ("yyyy-MM-dd", full date-times); else nothing. */
export function parseDay(value: unknown): Date | undefined {
  if (value instanceof Date) {
    return Number.isNaN(value.getTime()) ? undefined : value;
  }
  const parts = PICKED.exec(String(value ?? '').trim());
  if (!parts) {
    return undefined;
  }
  const [year, month, day, hour, minute, second] = parts.slice(1, 7).map((part) => Number(part ?? 0));
  const calendar = new Date(2000, month - 1, day, hour, minute, second);
  // Given to the constructor, the year 26 would be 1926.
  calendar.setFullYear(year, month - 1, day);
  if (calendar.getMonth() !== month - 1 || calendar.getDate() !== day) {
    return undefined;
  }
  return parts[7] ? onStateClock(new Date(String(value).trim().replace(' ', 'T')).getTime()) : calendar;
}

/** A moment that the server names is one of the state's calendar: midnight there is the evening before elsewhere. */
export function onStateClock(moment: number): Date {
  const there = new Date(moment < STATE_CLOCK_SINCE ? formerClock(moment) : moment + STATE_CLOCK * 60_000);
  return new Date(there.getUTCFullYear(), there.getUTCMonth(), there.getUTCDate(),
    there.getUTCHours(), there.getUTCMinutes(), there.getUTCSeconds());
}

/** Making it takes an old phone a tenth of a second, and only who was born long ago needs it. */
let formerZone: Intl.DateTimeFormat | undefined;

/** From 1941 to 1945 the clock was an hour ahead: by today's, who was born then is a day older. */
function formerClock(moment: number): number {
  formerZone ??= new Intl.DateTimeFormat('en', {
    timeZone: STATE_ZONE, hourCycle: 'h23',
    year: 'numeric', month: 'numeric', day: 'numeric', hour: 'numeric', minute: 'numeric', second: 'numeric',
  });
  const part = Object.fromEntries(formerZone.formatToParts(moment).map(({ type, value }) => [type, Number(value)]));
  return Date.UTC(part['year'], part['month'] - 1, part['day'], part['hour'], part['minute'], part['second']);
}

/** The day that it is for the municipality, wherever the phone is. */
export function stateToday(): Date {
  return onStateClock(Date.now());
}

/** Negative when the first day is the earlier one, 0 for the same day. */
export function compareDays(first: Date, second: Date): number {
  return startOfDay(first).getTime() - startOfDay(second).getTime();
}

export function isFuture(day: Date, today = stateToday()): boolean {
  return compareDays(day, today) > 0;
}

/** Age in calendar years; negative for a birth date in the future. */
export function ageOn(birth: Date, today = stateToday()): number {
  if (isFuture(birth, today)) {
    return -1;
  }
  const years = today.getFullYear() - birth.getFullYear();
  const hadBirthday = today.getMonth() > birth.getMonth()
    || (today.getMonth() === birth.getMonth() && today.getDate() >= birth.getDate());
  return hadBirthday ? years : years - 1;
}

/** "yyyy-MM-dd", as requests carry it. */
export function toIsoDay(day: Date): string {
  return [day.getFullYear(), pad(day.getMonth() + 1), pad(day.getDate())].join('-');
}

/** "dd/MM/yyyy", as all screens show it. */
export function toShownDay(day: Date): string {
  return [pad(day.getDate()), pad(day.getMonth() + 1), day.getFullYear()].join('/');
}

/** From April to March: "2025-26". */
export function financialYearOf(day: Date): string {
  const from = day.getFullYear() - (day.getMonth() < 3 ? 1 : 0);
  return `${from}-${pad((from + 1) % 100)}`;
}

function startOfDay(day: Date): Date {
  return new Date(day.getFullYear(), day.getMonth(), day.getDate());
}

function pad(part: number): string {
  return String(part).padStart(2, '0');
}
