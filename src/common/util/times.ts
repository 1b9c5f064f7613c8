import { onStateClock, parseDay, toIsoDay, toShownDay } from './days';

const MONTHS = ['january', 'february', 'march', 'april', 'may', 'june', 'july', 'august', 'september', 'october',
  'november', 'december'];
/** "14:30", "2:30:15.0 PM", "2:30 PM GMT+05:30" */
const TIME = String.raw`(?<hour>\d{1,2}):(?<minute>\d{2})(?::(?<second>\d{2}))?(?:\.\d+)?\s*(?<half>[ap]m)?`
  + String.raw`(?:\s*(?<zone>(?:GMT|UTC)(?:[+-]\d{2}:?\d{2})?))?`;
/** Days that can be read in one way only: of figures alone, the state writes the day or the year first. */
const FORMS = [
  String.raw`(?<day>\d{1,2})[/-](?<month>\d{1,2})[/-](?<year>\d{4})`,
  String.raw`(?<year>\d{4})/(?<month>\d{2})/(?<day>\d{2})`,
  String.raw`(?<day>\d{1,2})[ /-](?<month>[a-z]{3,9})\.?,?[ /-](?<year>\d{4})`,
  String.raw`(?<month>[a-z]{3,9})\.? (?<day>\d{1,2}),? (?<year>\d{4})`,
].map((day) => new RegExp(`^${day}(?:,?\\s+${TIME})?$`, 'i'));

/**
 * The moment that the server means, in any of the forms in which it writes one: milliseconds, ISO, or a day that can be
 * read in one way only. Nothing for anything else.
 */
export function readTime(value: unknown): Date | undefined {
  const text = String(value ?? '').trim();
  if ((typeof value === 'number' && value) || /^-?\d{11,14}$/.test(text)) {
    return onStateClock(Number(text));
  }
  return parseDay(value) ?? parseDay(isoOf(text));
}

/** The same moment as `parseDay` reads it. Browsers differ in what they make of such a text. */
function isoOf(text: string): string | undefined {
  const parts = FORMS.map((form) => form.exec(text)?.groups).find(Boolean);
  if (!parts) {
    return undefined;
  }
  const { day, month, year, hour = '0', minute = '00', second = '00', half, zone } = parts;
  const position = MONTHS.findIndex((name) => name.startsWith(month.toLowerCase())) + 1;
  const hours = half ? Number(hour) % 12 + (half.toLowerCase() === 'pm' ? 12 : 0) : Number(hour);
  return `${year}-${two(position || month)}-${two(day)} ${two(hours)}:${minute}:${second}${zone ? zone.slice(3) || 'Z' : ''}`;
}

/** "yyyy-MM-dd", as forms and requests carry a day; nothing for what is none. */
export function asIsoDay(value: unknown): string | undefined {
  const time = readTime(value);
  return time && toIsoDay(time);
}

/**
 * "25/12/2019", or "25/12/2019 14:30" for a time of that day: so the app writes them, but for the few lists with a form
 * of their own. A text that is no moment stays as it is everywhere.
 */
export function shownDay(value: unknown): string {
  return written(value, (time) => {
    const ofDay = `${two(time.getHours())}:${two(time.getMinutes())}`;
    return toShownDay(time) + (ofDay === '00:00' ? '' : ` ${ofDay}`);
  });
}

/** "Dec 5, 2019 9:05:07 AM", in Vandarai "5 दिसंबर 2019 9:05:07 AM". */
export function asListTime(value: unknown, isEnglish: boolean): string {
  const [locale, dateStyle] = isEnglish ? ['en-US', 'medium'] as const : ['hi-IN', 'long'] as const;
  return written(value, (time) => `${time.toLocaleDateString(locale, { dateStyle })} ${clock(time, String)}`);
}

/** "25/12/2019 02:30:00 PM" */
export function asDayFirstTime(value: unknown): string {
  return written(value, (time) => `${toShownDay(time)} ${clock(time, two)}`);
}

function written(value: unknown, write: (time: Date) => string): string {
  const time = readTime(value);
  return time ? write(time) : String(value ?? '');
}

/** No line ends between the time and its half of the day. */
function clock(time: Date, hours: (hours: number) => string): string {
  return `${hours(time.getHours() % 12 || 12)}:${two(time.getMinutes())}:${two(time.getSeconds())}\u00a0`
    + (time.getHours() < 12 ? 'AM' : 'PM');
}

function two(part: number | string): string {
  return String(part).padStart(2, '0');
}
