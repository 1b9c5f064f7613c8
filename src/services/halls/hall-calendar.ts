import { stateToday } from '../../common/util/days';
import { heldRows } from '../../common/util/rows';
import { readTime } from '../../common/util/times';
import { isFilled } from '../../common/util/values';
import { HallChoice, HallFields, Shift } from '../../model/halls/hall-booking';
import { DayEvent, ShiftPlan, dayEvents, monthsOnOffer, readTaken, shiftId, shiftTitle } from './shifts';

/** The shifts of one hall in the months on offer, with those that the citizen has ticked. */
export class HallCalendar {
  months = monthsOnOffer(stateToday());
  month = this.months[0];
  /** The days of the month that shows; none before a hall's shifts are known. */
  eventSource: DayEvent[] = [];
  /** Ids of the ticked shifts, in the order of the taps. */
  selectedShortList: string[] = [];
  private today = stateToday();
  private shifts: Shift[] = [];
  private dayCodes: unknown[] = [];
  private taken = readTaken('');
  /** Taken shifts can be picked, and only they: the citizen wants to hear when one is free again. */
  private forNotice = false;

  constructor(private readonly choice: () => HallChoice) {}

  get isAnyTaken(): boolean {
    return this.eventSource.some(({ shift }) => shift.some(({ color }) => color !== 'available'));
  }

  private get plan(): ShiftPlan {
    return { choice: this.choice(), shifts: this.shifts, dayCodes: this.dayCodes, taken: this.taken };
  }

  /** Nothing is ticked any more. */
  startOver({ forNotice = false } = {}): void {
    this.forNotice = forNotice;
    this.selectedShortList = [];
    this.draw();
  }

  /** No hall is chosen any more. */
  clear(): void {
    this.shifts = [];
    this.startOver();
  }

  /** Takes what a reply says of shifts. One that answers for `today` starts with this month, if it has any. */
  read(reply: HallFields, today?: Date): void {
    this.dayCodes = reply['daysCodeList'] ?? this.dayCodes;
    const shifts = heldRows<Shift>(reply['hbShiftMstBeanList']);
    if (!shifts.length) {
      return;
    }
    // A month is never drawn with the taken shifts of another one: there all would look free.
    if (today) {
      this.today = today;
      this.months = monthsOnOffer(today);
      this.month = this.months[0];
    }
    this.shifts = shifts;
    this.taken = readTaken(reply['shiftIdListString']);
    this.draw();
  }

  /** Shows another month, of which the server has told the taken shifts. */
  showMonth(month: Date, taken: unknown): void {
    this.month = month;
    this.taken = readTaken(taken);
    this.draw();
    // A ticked shift that somebody else has taken meanwhile could not be unticked any more.
    const closed = this.eventSource.flatMap(({ shift }) => shift).flatMap(({ id, disabled }) => (disabled ? id : []));
    this.selectedShortList = this.selectedShortList.filter((id) => !closed.includes(id));
    this.draw();
  }

  tick(id: string): void {
    const { selectedShortList: ticked } = this;
    this.selectedShortList = ticked.includes(id) ? ticked.filter((one) => one !== id) : [...ticked, id];
    this.draw();
  }

  /** A removed shift is not ticked any more. */
  drop(row: HallFields): void {
    this.selectedShortList = this.selectedShortList.filter((id) => id !== this.idOf(row));
  }

  /** The id of a shift that the server names; nothing when its day can't be read, or its code is missing. */
  idOf({ bookingDateStr, shiftCode }: HallFields): string | undefined {
    const day = readTime(bookingDateStr);
    return day && isFilled(shiftCode) ? shiftId(this.plan, day, shiftCode) : undefined;
  }

  /** The server need not repeat the codes of shifts: their times tell them, or else what was ticked for that day. */
  addCodes(rows: HallFields[]): void {
    for (const row of rows.filter(({ shiftCode }) => !isFilled(shiftCode))) {
      const named = rows.map((one) => this.idOf(one));
      const others = this.selectedShortList.filter((id) => !named.includes(id));
      const shift = this.shifts.find((one) => shiftTitle(one) === row['shiftTiming'])
        ?? this.shifts.find(({ shiftCode }) => others.includes(this.idOf({ ...row, shiftCode }) ?? ''));
      row['shiftCode'] = shift?.shiftCode;
    }
  }

  private draw(): void {
    this.eventSource = dayEvents(this.plan, this.month, this.today, this.selectedShortList, this.forNotice);
  }
}
