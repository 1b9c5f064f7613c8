/*
 * Turns the shifts of a reservation into rows for the shared search list and shows the total below
 * them. Rows and labels are rebuilt together whenever an input changes. Each row carries its shift
 * under the key 'hidden', and that is how a tap on remove gives the parent the shift itself.
 */
import { Component, EventEmitter, Input, OnChanges, Output, ViewChild, inject } from '@angular/core';
import { rupees } from '../../common/util/rupees';
import { HallFields } from '../../model/halls/hall-booking';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { CardRow } from '../common/search-status/card-lines';
import { SearchStatusPage } from '../common/search-status/search-status.page';
import { hallWords } from './hall-words';

/** The shifts of a reservation as cards, with what each costs and their sum; for a notice there is nothing to pay. */
@Component({
  selector: 'app-held-shift-list',
  imports: [SearchStatusPage, TranslatePipe],
  template: `
    <page-searchlist [searchStatusList]="cards" [searchLableList]="labels" [displaySearchCount]="false"
      [hasEvent]="mayRemove" [eventLable]="'REMOVE' | translate" (processStatusList)="removed.emit($event['hidden'])">
    </page-searchlist>
    @if (!forNotice) {
      <p class="card total"><span>{{ 'HALLBOOKING_REGISTERATION_TOTALAMOUNT' | translate }}</span> <b>{{ rupees(total) }}</b></p>
    }
  `,
  styles: '.total { display: flex; justify-content: space-between; font-size: 1.0625rem }',
})
export class HeldShiftList implements OnChanges {
  /**
   * Read once on creation, so a later change of language does not reach a list that is already
   * shown.
   */
  private readonly words = hallWords(inject(cmnServices).getUserDetails().langId);
  @ViewChild(SearchStatusPage) private readonly list?: SearchStatusPage;

  @Input({ required: true }) shifts: HallFields[] = [];
  /**
   * Shown as handed in, not added up from the shifts, so the parent must keep the two in step.
   */
  @Input({ required: true }) total = 0;
  @Input({ required: true }) forNotice = false;
  @Input({ required: true }) mayRemove = false;
  /** What the server says of shifts that it holds for a while; the fees of each without it. */
  @Input() remark?: string;
  @Output() readonly removed = new EventEmitter<HallFields>();

  protected readonly rupees = rupees;
  protected cards: CardRow[] = [];
  protected labels: string[] = [];

  ngOnChanges(): void {
    // The labels run in the same order as the keys of a card below. For a notice they are the
    // three row words and 'hidden'; otherwise total and remark come before 'hidden'.
    this.labels = [...this.words.rows, ...(this.forNotice ? [] : [this.words.total, this.words.remark]), 'hidden'];
    this.cards = this.shifts.map((shift) => ({
      subsectionCodeName: shift['subsectionCodeName'],
      bookingDateStr: shift['bookingDateStr'],
      shiftTiming: shift['shiftTiming'],
      ...(this.forNotice ? {} : { totalFee: rupees(shift['totalFee']), remark: this.remark || this.feesOf(shift) || '–' }),
      hidden: shift,
    }));
    // On the first run the view does not exist yet and the bindings bring the rows; later runs
    // hand them to the list directly.
    this.list?.setSearchList(this.cards, this.labels);
  }

  /**
   * Only null and undefined are left out, so a fee of 0 is listed. With hallFee 500 and depositFee
   * 0 the English text names Hall and Deposit, joined by a comma, in the order of the words table.
   */
  private feesOf(shift: HallFields): string {
    return Object.entries(this.words.fees).filter(([key]) => shift[key] !== undefined && shift[key] !== null)
      .map(([key, name]) => `${name} : ${rupees(shift[key])}`).join(', ');
  }
}
