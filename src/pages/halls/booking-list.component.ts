/*
 * Turns bookings into card rows and labels for the search list, and reports taps as a new choice
 * of ids. ngOnChanges rebuilds both whenever an input changes; toggle only emits, so the marks
 * change once the parent hands the new array back.
 */
import { Component, EventEmitter, Input, OnChanges, Output, ViewChild, inject } from '@angular/core';
import { rupees } from '../../common/util/rupees';
import { HallFields } from '../../model/halls/hall-booking';
import { cmnServices } from '../../services/common/services/services.service';
import { bookedDay, bookedTime } from '../../services/halls/registration';
import { CardRow, selectionMark } from '../common/search-status/card-lines';
import { SearchStatusPage } from '../common/search-status/search-status.page';
import { hallWords } from './hall-words';

/** Bookings as cards. With `[(chosen)]` each can be chosen; the ids stand in the order of the taps. */
@Component({
  selector: 'app-booking-list',
  imports: [SearchStatusPage],
  template: `
    <page-searchlist [searchStatusList]="rows" [searchLableList]="labels" [displaySearchCount]="false" [daysAsGiven]="true"
      [needSelection]="!!chosen" (processStatusList)="toggle($event)"></page-searchlist>
  `,
})
export class BookingList implements OnChanges {
  private readonly common = inject(cmnServices);
  private readonly words = hallWords(this.common.getUserDetails().langId);
  @ViewChild(SearchStatusPage) private readonly list?: SearchStatusPage;

  @Input({ required: true }) bookings: HallFields[] = [];
  /**
   * Leaving it out makes the cards plain; an empty array already makes them selectable, since it
   * is truthy.
   */
  @Input() chosen?: unknown[];
  @Output() readonly chosenChange = new EventEmitter<unknown[]>();
  /** Each shows what would be paid back. */
  @Input({ transform: (value: unknown) => value === '' || value === true }) refund = false;

  protected rows: CardRow[] = [];
  protected labels: string[] = [];

  /**
   * Angular calls this for a new reference only, so a parent that pushes into the same array sees
   * no change here.
   */
  ngOnChanges(): void {
    const translate = (key: string) => this.common.translateKey(key);
    // The labels follow the order of the row's keys below; the refund has to stand in the same
    // place in both.
    this.labels = [...this.words.rows, ...(this.refund ? [this.words.refund] : []), 'hidden', 'selectionList'];
    this.rows = this.bookings.map((booking) => ({
      subsectionCodeName: booking['subsectionCodeName'],
      bookingDate: bookedDay(booking),
      shiftTime: bookedTime(booking),
      ...(this.refund ? { estimatedRefundAmount: rupees(booking['estimatedRefundAmount']) } : {}),
      hidden: booking,
      ...(this.chosen ? { selectionList: selectionMark(this.chosen.includes(booking['bookingId']), translate) } : {}),
    }));
    // On the first run the list doesn't exist yet and gets its rows through the template.
    this.list?.setSearchList(this.rows, this.labels);
  }

  /**
   * Builds a new array and leaves the parent's untouched: with [3, 8] chosen, a tap on 3 emits
   * [8], and one on 5 emits [3, 8, 5].
   */
  protected toggle({ hidden: { bookingId } }: CardRow): void {
    const chosen = this.chosen ?? [];
    this.chosenChange.emit(
      chosen.includes(bookingId) ? chosen.filter((id) => id !== bookingId) : [...chosen, bookingId]);
  }
}
