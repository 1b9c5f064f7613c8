/*
 * Supplies the town halls that can be reserved, with their shifts and prices, and decides which
 * shifts are free. offer describes and prices one shift, takenAs tells who has it, and takenShifts
 * runs takenAs over the coming days and writes the result as text. shiftId and readIds are a pair:
 * what one writes the other takes apart and checks. Bookings and holds come from the state passed
 * in, while the fixed occupancy follows from the date alone.
 */
import { Fields, refuse } from './answers';
import { State } from './state';

/** Codes and names; the lists are not sorted, as the server's are not. */
type Names = Record<string, string>;

const CATEGORIES: Names = { 2: 'Party plots', 1: 'Community halls' };
/**
 * Keyed by category first and then by hall; SUBSECTIONS below goes on from the hall code.
 */
const HALLS: Record<string, Names> = { 1: { 12: 'Lake View Hall', 11: 'Town Hall' }, 2: { 13: 'Station Road Ground' } };
const PURPOSES: Names = {
  21: 'Wedding', 23: 'Meeting', 22: 'Exhibition', 24: 'Engagement or reception', 25: 'Birthday or family party',
  26: 'Religious programme', 27: 'Cultural programme', 28: 'School or sports event', 29: 'Health camp',
  30: 'Condolence meeting', 31: 'Other event',
};
const SUBSECTIONS: Record<string, Names> = { 11: { 111: 'Main floor', 112: 'Terrace' }, 12: { 121: 'Main floor' }, 13: { 131: 'Lawn' } };
/** It has no halls. */
const BARE_ULB = '48';

export const SHIFTS = [['41', '09:00', '14:00'], ['42', '15:00', '17:00'], ['43', '18:00', '23:00']]
  .map(([shiftCode, fromTime, toTime]) => ({ shiftCode, fromTime, toTime }));
/**
 * Each code in SHIFTS needs a rent here, or the total in offer turns into NaN.
 */
const RENTS: Record<string, number> = { 41: 3000, 42: 2000, 43: 5000 };
/** By weekday, Sunday first. */
export const DAY_CODES = ['7', '1', '2', '3', '4', '5', '6'];
const HOLD_MINUTES = 10;

/**
 * Whole-number keys come out in rising order however they are written, so lists run by code and
 * not by name. An unknown code gives an empty list.
 */
const combo = (names: Names = {}) => Object.entries(names).map(([columnId, columnName]) => ({ columnId, columnName }));
export const categoriesOf = (ulbCode: unknown) => (String(ulbCode) === BARE_ULB ? [] : combo(CATEGORIES));
export const hallsOf = (category: unknown) => combo(HALLS[String(category)]);
export const purposes = () => combo(PURPOSES);
export const subsectionsOf = (hall: unknown) => combo(SUBSECTIONS[String(hall)]);

/** What the codes of a reservation stand for. */
export function namesOf(record: Fields): Fields {
  return {
    categoryName: CATEGORIES[record['categoryCode']], hallName: HALLS[record['categoryCode']]?.[record['hallCode']],
    purposeName: PURPOSES[record['purposeCode']], hallAddress: 'Station Road, Kirankot',
  };
}

/**
 * Uses the local parts of the date, since toISOString goes by UTC and could name the day before or
 * after.
 */
export function isoDay(day: Date): string {
  return [day.getFullYear(), day.getMonth() + 1, day.getDate()].map((part) => String(part).padStart(2, '0')).join('-');
}

/**
 * Gives local midnight. Date carries days past the end of a month, so 31 January plus 1 is 1
 * February.
 */
export function inDays(days: number): Date {
  const today = new Date();
  return new Date(today.getFullYear(), today.getMonth(), today.getDate() + days);
}

/** What one shift of one day costs, and the names that lists show. */
export function offer(subsection: string, day: Date, shiftCode: string): Fields {
  const shift = SHIFTS.find((one) => one.shiftCode === shiftCode) ?? refuse('This shift is not known');
  const hall = Object.values(SUBSECTIONS).find((names) => names[subsection]) ?? refuse('This hall is not known');
  // Shift 41 costs 3000 + 100 + 200 + 1000 = 4300. A fee added here enters the total by itself.
  const fees = { hallFee: RENTS[shiftCode], applicationFee: 100, administrationFee: 200, depositFee: 1000 };
  return {
    subsectionCode: subsection, subsectionCodeName: hall[subsection], bookingDate: isoDay(day),
    bookingDateStr: isoDay(day).split('-').reverse().join('/'), shiftCode, shiftTiming: `${shift.fromTime} - ${shift.toTime}`,
    ...fees, totalFee: Object.values(fees).reduce((sum, fee) => sum + fee),
  };
}

/** Shifts that somebody holds for a while. */
export interface Hold extends Fields {
  groupCode: string;
  userId: string;
  until: number;
  rows: Fields[];
}

/**
 * Holds that have run out are skipped when read, so they end without a timer.
 */
export function holds(state: State): Hold[] {
  return ([...state.all('hallHold').values()] as Hold[]).filter((hold) => hold.until > Date.now());
}

export function holdFor(minutes = HOLD_MINUTES): { until: number; sessionExpireTime: string } {
  return { until: Date.now() + minutes * 60_000, sessionExpireTime: String(minutes) };
}

export type Taken = 'booked' | 'shortlisted' | 'blocked';

/**
 * Who was first. Besides what citizens do: somebody books Saturday evenings and looks at Wednesday afternoons, and the
 * hall is cleaned on the 15th.
 */
export function takenAs(state: State, subsection: string, day: Date, shiftCode: string): Taken | undefined {
  // Compares strictly, so rows must hold their codes as text.
  const isIt = (row: Fields) => row['subsectionCode'] === subsection && row['bookingDate'] === isoDay(day)
    && row['shiftCode'] === shiftCode;
  const weekday = day.getDay();
  // The order decides when reasons meet: a Saturday evening on the 15th is booked, a Wednesday
  // afternoon on the 15th is blocked.
  if ((weekday === 6 && shiftCode === '43')
    || [...state.all('hall').values()].some((record) => record['hbBookingDtlsBeanList'].some(isIt))) {
    return 'booked';
  }
  if (day.getDate() === 15) {
    return 'blocked';
  }
  return (weekday === 3 && shiftCode === '42') || holds(state).some((hold) => hold.rows.some(isIt)) ? 'shortlisted' : undefined;
}

/** The id of a shift, as both sides make it. */
export function shiftId(choice: Fields, day: Date, shiftCode: string): string {
  const { categoryCode, hallCode, subsectionCode, purposeCode } = choice;
  // For example, 1~11~111~21~05032027~5~41~1 is the morning of Friday, 5 March 2027, in the main
  // floor of the Town Hall.
  return [categoryCode, hallCode, subsectionCode, purposeCode, isoDay(day).split('-').reverse().join(''),
    DAY_CODES[day.getDay()], shiftCode, '1'].join('~');
}

/** All taken shifts of a part of a hall, as the text of three lists. */
export function takenShifts(state: State, choice: Fields): string {
  const lists: Record<Taken, string[]> = { booked: [], shortlisted: [], blocked: [] };
  // Today and the 92 days after it, so 93 days with three shifts each.
  for (let i = 0; i <= 92; i++) {
    SHIFTS.forEach(({ shiftCode }) => {
      const taken = takenAs(state, String(choice['subsectionCode']), inDays(i), shiftCode);
      if (taken) {
        lists[taken].push(shiftId(choice, inDays(i), shiftCode));
      }
    });
  }
  // The lists follow the order of their keys: booked, shortlisted, blocked. An empty one leaves
  // its place empty, so there are two underscores in any case.
  return Object.values(lists).map((ids) => ids.join(';')).join('_');
}

/** The shifts that a text of ids names. */
export function readIds(text: unknown): { id: string; subsection: string; day: Date; shiftCode: string }[] {
  return String(text || refuse('No shift was chosen')).split(';').map((id) => {
    const [categoryCode, hallCode, subsectionCode, purposeCode, date, , shiftCode] = id.split('~');
    const day = new Date(Number(date?.slice(4)), Number(date?.slice(2, 4)) - 1, Number(date?.slice(0, 2)));
    // Builds the id again from its parts and compares. That catches a wrong weekday, a missing
    // part, or a date such as 31022027, which Date would move into March.
    if (id !== shiftId({ categoryCode, hallCode, subsectionCode, purposeCode }, day, shiftCode)) {
      refuse('This shift is not known');
    }
    return { id, subsection: subsectionCode, day, shiftCode };
  });
}
