import { Component, ElementRef, EventEmitter, Input, OnChanges, Output, inject } from '@angular/core';
import { stateToday, toShownDay } from '../../common/util/days';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { DayEvent, ShiftBox } from '../../services/halls/shifts';
import { HallWords, ShownState, hallWords } from './hall-words';

const WEEK = 7;
/** So many days on: what an arrow key means. */
const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowRight: 1, ArrowUp: -WEEK, ArrowDown: WEEK };
const LEGEND: ShownState[] = ['booked', 'blocked', 'available', 'inprogress', 'shortlist'];

/**
 * A month in which every day shows its shifts as small boxes. The tapped day's shifts stand below in full size, where
 * a thumb can tick them. Each state has a sign and a word of its own beside its colour.
 */
@Component({
  selector: 'app-shift-calendar',
  imports: [TranslatePipe],
  templateUrl: './shift-calendar.component.html',
  styleUrl: './shift-calendar.component.css',
})
export class ShiftCalendar implements OnChanges {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  @Input({ required: true }) eventSource: DayEvent[] = [];
  /** Its month is shown. */
  @Input({ required: true }) currentDate = stateToday();
  @Input() langId?: string;
  /** The box that was tapped. Its mark changes with the next `eventSource`. */
  @Output() readonly shiftChecked = new EventEmitter<ShiftBox>();

  protected readonly legend = LEGEND;
  protected words: HallWords = hallWords('1');
  protected weekdays: { short: string; long: string }[] = [];
  /** Days without shifts have only a number; cells outside the month have nothing. */
  protected weeks: { number?: number; event?: DayEvent }[][] = [];
  protected selected?: DayEvent;

  ngOnChanges(): void {
    this.words = hallWords(this.langId);
    // 4 January 1970 was a Sunday.
    this.weekdays = Array.from({ length: WEEK }, (_, i) => new Date(1970, 0, 4 + i))
      .map((day) => ({ short: this.name(day, { weekday: 'short' }), long: this.name(day, { weekday: 'long' }) }));
    this.weeks = this.weeksOf(this.currentDate.getFullYear(), this.currentDate.getMonth());
    this.selected = this.eventSource.find(({ startTime }) => startTime.getTime() === this.selected?.startTime.getTime())
      ?? this.eventSource[0];
  }

  private weeksOf(year: number, month: number): typeof this.weeks {
    const before = new Date(year, month, 1).getDay();
    const days = new Date(year, month + 1, 0).getDate();
    const cell = (position: number) => {
      const number = position - before + 1;
      return number < 1 || number > days ? {}
        : { number, event: this.eventSource.find(({ startTime }) => startTime.getDate() === number) };
    };
    return Array.from({ length: Math.ceil((before + days) / WEEK) }, (_, week) =>
      Array.from({ length: WEEK }, (_day, weekday) => cell(week * WEEK + weekday)));
  }

  protected name(day: Date, parts: Intl.DateTimeFormatOptions): string {
    return day.toLocaleDateString(this.words.locale, parts);
  }

  /** "Friday 5 March" */
  protected dayName(event: DayEvent): string {
    return this.name(event.startTime, { weekday: 'long', day: 'numeric', month: 'long' });
  }

  protected shortDay({ startTime }: DayEvent): string {
    return toShownDay(startTime);
  }

  protected statesOf(event: DayEvent): string {
    return event.shift.map((box) => this.words.states[box.color]).join(', ');
  }

  protected move(key: KeyboardEvent, from: DayEvent): void {
    const to = this.eventSource[this.eventSource.indexOf(from) + STEPS[key.key]];
    if (to) {
      key.preventDefault();
      this.selected = to;
      this.host.querySelector<HTMLElement>(`[data-day="${to.startTime.getDate()}"]`)?.focus();
    }
  }
}
