import { FormControl } from '@angular/forms';
import { compareDays, parseDay } from '../../common/util/days';
import { DropDown } from '../../model/common/drop-down';
import { HallFields } from '../../model/halls/hall-booking';
import { availability } from '../../services/halls/registration';

/** A booking that moves: its new day and shift, and what the server says of them. */
export class ChangeRow {
  /** "yyyy-MM-dd" */
  readonly day = new FormControl('', { nonNullable: true });
  readonly shift = new FormControl('', { nonNullable: true });
  shifts: DropDown[] = [];
  amount?: unknown;
  dayCode?: unknown;
  status: ReturnType<typeof availability> = '';

  constructor(readonly booking: HallFields) {
    // Nothing that was found for another day or shift may be sent on.
    [this.day, this.shift].forEach((field) => field.valueChanges.subscribe(() => this.forget()));
  }

  private forget(): void {
    this.amount = undefined;
    this.dayCode = undefined;
    this.status = '';
  }

  /** The answer for a day and a shift; when others stand there by now, it says nothing of them. */
  take(reply: HallFields, day: string, shift: string): void {
    if (day !== this.day.value || shift !== this.shift.value) {
      return;
    }
    this.amount = reply['amount'];
    this.dayCode = reply['dayCode'];
    this.status = availability(reply['successFlag']);
  }

  /** What is known of the shift. Two bookings can't both move to one: the lower row comes too late. */
  statusAmong(rows: ChangeRow[]): ChangeRow['status'] {
    const place = (row: ChangeRow) => [row.booking['subsectionCode'], row.day.value, row.shift.value].join('~');
    const isTwice = rows.slice(0, rows.indexOf(this)).some((row) => place(row) === place(this));
    return this.status === 'Available' && isTwice ? 'Already Booked' : this.status;
  }

  /** -1 for a day before the first, 1 for one after the last, 0 for one on offer; nothing when no day was given. */
  sideOf(first: Date, last: Date): -1 | 0 | 1 | undefined {
    // While a year is typed, it starts with zeros.
    const day = this.day.value.startsWith('0') ? undefined : parseDay(this.day.value);
    return day && (compareDays(day, first) < 0 ? -1 : compareDays(day, last) > 0 ? 1 : 0);
  }

  /** What the server is told of the new booking. */
  toBooking(record: HallFields, userId: string | undefined): HallFields {
    const { categoryCode, hallCode, purposeCode } = record;
    return {
      categoryCode, hallCode,
      subsectionCode: this.booking['subsectionCode'],
      subsectionCodeName: this.booking['subsectionCodeName'],
      purposeCode,
      shiftCode: this.shift.value,
      shiftTiming: this.shifts.find(({ dropdownId }) => String(dropdownId) === this.shift.value)?.dropdownValue,
      bookingDate: this.day.value,
      bookingDay: this.dayCode,
      bookingId: this.booking['bookingId'],
      langId: '1', userId, locationCode: '1', createdPostCode: '10',
    };
  }
}
