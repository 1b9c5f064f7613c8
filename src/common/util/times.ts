import { onStateClock, parseDay, toIsoDay, toShownDay } from './days';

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

/**
 * "25/12/2019", or "25/12/2019 14:30" for a time of that day: so the app writes all of them. A text that is no moment
 * stays as it is.
 */
export function shownDay(value: unknown): string {
  const time = readTime(value);
  if (!time) {
    return String(value ?? '');
  }
  const clock = `${two(time.getHours())}:${two(time.getMinutes())}`;
  return toShownDay(time) + (clock === '00:00' ? '' : ` ${clock}`);
}

function two(part: number | string): string {
  return String(part).padStart(2, '0');
}
