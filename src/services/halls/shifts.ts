import { HallChoice, Shift } from '../../model/halls/hall-booking';

/** Shifts can be had from today until so many days ahead. */
const DAYS_AHEAD = 90;
const MONTHS = 4;

/** An earlier one wins: a shift that is booked and blocked counts as booked. */
const TAKEN = ['booked', 'blocked', 'shortlist'] as const;
export type ShiftStatus = (typeof TAKEN)[number] | 'available';

/** Ids of the shifts that can't be had, by the reason. */
export type TakenShifts = Record<(typeof TAKEN)[number], string[]>;

/** One shift of one day, as the calendar draws it. */
export interface ShiftBox {
  id: string;
  title: string;
  checked: boolean;
  /** Can't be ticked. */
  disabled: boolean;
  color: ShiftStatus;
}

export interface DayEvent {
  title: string;
  startTime: Date;
  endTime: Date;
  /** That of the day's first shift. */
  eventColor: ShiftStatus;
  shift: ShiftBox[];
}

/** Everything that the days of a calendar are made from. */
export interface ShiftPlan {
  choice: HallChoice;
  shifts: Shift[];
  /** The server's code of each weekday, Sunday first. */
  dayCodes: unknown[];
  taken: TakenShifts;
}

export function shiftTitle(shift: Shift): string {
  return `${shift.fromTime} - ${shift.toTime}`;
}

/** The name of one shift on one day, by which the server knows it. */
export function shiftId({ choice, dayCodes }: Pick<ShiftPlan, 'choice' | 'dayCodes'>, day: Date, shiftCode: unknown): string {
  const date = [day.getDate(), day.getMonth() + 1].map((part) => String(part).padStart(2, '0')).join('') + day.getFullYear();
  return [
    choice.categoryCode, choice.hallCode, choice.subsectionCode, choice.purposeCode, date, dayCodes[day.getDay()], shiftCode, '1',
  ].join('~');
}

/** The server's text of taken shifts: booked, shortlisted and blocked ones, joined by "_". */
export function readTaken(text: unknown): TakenShifts {
  const [booked, shortlist, blocked] = String(text ?? '').split('_').map((ids) => ids.split(';').filter(Boolean));
  return { booked, shortlist: shortlist ?? [], blocked: blocked ?? [] };
}

export function statusOf(id: string, taken: TakenShifts): ShiftStatus {
  return TAKEN.find((status) => taken[status].includes(id)) ?? 'available';
}

/** The first day on offer of each month: from this one to that of the last day on offer, four at most. */
export function monthsOnOffer(today: Date): Date[] {
  const months = [startOf(today)];
  for (let next = monthAfter(today); next <= lastDay(today) && months.length < MONTHS; next = monthAfter(next)) {
    months.push(next);
  }
  return months;
}

/** The days of a month on which shifts are offered. */
export function daysOnOffer(month: Date, today: Date): Date[] {
  const first = monthsOnOffer(today).find((one) => one.getMonth() === month.getMonth());
  const days: Date[] = [];
  for (let day = first; day && day.getMonth() === month.getMonth() && day <= lastDay(today); day = daysAfter(day, 1)) {
    days.push(day);
  }
  return days;
}

/**
 * The days of a month with their shifts. A ticked shift is drawn ticked again. Who asks for a notice (`forNotice`)
 * picks among the taken shifts instead of the free ones.
 */
export function dayEvents(
  plan: ShiftPlan, month: Date, today: Date, ticked: string[] = [], forNotice = false,
): DayEvent[] {
  // Without the codes of all weekdays no id would fit, and every shift would look free.
  return plan.shifts.length && plan.dayCodes.length === 7 ? daysOnOffer(month, today).map((day) => {
    const shift = plan.shifts.map((one): ShiftBox => {
      const id = shiftId(plan, day, one.shiftCode);
      const color = statusOf(id, plan.taken);
      const isTaken = color !== 'available';
      return {
        id, title: shiftTitle(one), color,
        checked: ticked.includes(id) || (isTaken && !forNotice),
        disabled: isTaken !== forNotice,
      };
    });
    return {
      title: '', startTime: day, endTime: new Date(daysAfter(day, 1).getTime() - 1000), eventColor: shift[0].color, shift,
    };
  }) : [];
}

function startOf(day: Date): Date {
  return new Date(day.getFullYear(), day.getMonth(), day.getDate());
}

function daysAfter(day: Date, days: number): Date {
  return new Date(day.getFullYear(), day.getMonth(), day.getDate() + days);
}

function monthAfter(day: Date): Date {
  return new Date(day.getFullYear(), day.getMonth() + 1, 1);
}

/** The last day on offer. */
export function lastDay(today: Date): Date {
  return daysAfter(today, DAYS_AHEAD);
}
