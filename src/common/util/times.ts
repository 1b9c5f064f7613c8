import { onStateClock, parseDay, toIsoDay, toShownDay } from './days';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const DAY_FIRST = /^(\d{1,2})[/-](\d{1,2})[/-](\d{4})(?:\s+(\d{1,2}):(\d{2})(?::(\d{2}))?(?:\.\d+)?\s*([ap]m)?)?$/i;
const MONTH_FIRST = /^[a-z]{3,9}\.? \d{1,2}, \d{4}/i;

/**
 * The moment that the server means, in any of the forms in which it writes one: milliseconds, ISO, day first, or with
 * the month's name. Nothing for anything else.
 */
export function readTime(value: unknown): Date | undefined {
  const text = String(value ?? '').trim();
  if ((typeof value === 'number' && value) || /^-?\d{11,14}$/.test(text)) {
    return onStateClock(Number(text));
  }
  const parts = DAY_FIRST.exec(text);
  if (parts) {
    const [, day, month, year, hour = '0', minute = '00', second = '00', half] = parts;
    const hours = half ? Number(hour) % 12 + (half.toLowerCase() === 'pm' ? 12 : 0) : Number(hour);
    return parseDay(`${year}-${two(month)}-${two(day)} ${two(hours)}:${minute}:${second}`);
  }
  return parseDay(value) ?? (MONTH_FIRST.test(text) ? parseDay(new Date(text)) : undefined);
}

/** "yyyy-MM-dd", as forms and requests carry a day; nothing for what is none. */
export function asIsoDay(value: unknown): string | undefined {
  const time = readTime(value);
  return time && toIsoDay(time);
}

/** "Dec 5, 2019 9:05:07 AM"; a text that is no moment stays as it is. */
export function asListTime(value: unknown): string {
  const time = readTime(value);
  return time ? `${MONTHS[time.getMonth()]} ${time.getDate()}, ${time.getFullYear()} ${clock(time, false)}`
    : String(value ?? '');
}

/** "25/12/2019 02:30:00 PM"; a text that is no moment stays as it is. */
export function asDayFirstTime(value: unknown): string {
  const time = readTime(value);
  return time ? `${toShownDay(time)} ${clock(time, true)}` : String(value ?? '');
}

function clock(time: Date, padded: boolean): string {
  const hours = time.getHours() % 12 || 12;
  return `${padded ? two(hours) : hours}:${two(time.getMinutes())}:${two(time.getSeconds())} `
    + (time.getHours() < 12 ? 'AM' : 'PM');
}

function two(part: number | string): string {
  return String(part).padStart(2, '0');
}
