import { ChangeDetectorRef, Component, ElementRef, EventEmitter, Input, OnInit, Output, inject } from '@angular/core';
import { BaseComponent } from '../../../common/overlays/base.component';
import { filterByText } from '../../../common/util/filter-by-text';
import { LogUtil } from '../../../common/util/log-util';
import { Nothing } from '../../../components/nothing/nothing.component';
import { DropDown } from '../../../model/common/drop-down';
import { cmnServices } from '../../../services/common/services/services.service';
import { TranslatePipe } from '../../../services/common/translate/translate.pipe';
import { CardRow, actionText, fieldsOf, isLineHidden, isToPay, lacksAction, linesOf } from './card-lines';

/** In milliseconds: nobody can hold back a tap sooner. */
const REACTION_TAKES = 400;
const topOf = (card: Element) => card.getBoundingClientRect().top;

/**
 * A list of records as cards of label and value, with a button a card where the host wants one. Hosts call
 * `setSearchList` after every change; `processStatusList` gives back the very record that was tapped.
 */
@Component({
  selector: 'page-searchlist',
  imports: [Nothing, TranslatePipe],
  templateUrl: './search-status.page.html',
  styleUrl: './search-status.page.css',
})
export class SearchStatusPage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  private readonly changes = inject(ChangeDetectorRef);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;

  @Input() searchStatusList: CardRow[] | null | undefined;
  @Input() searchLableList: (string | null | undefined)[] | null | undefined;
  @Input() hasEvent: unknown = false;
  @Input() needHeader: unknown = false;
  @Input() needSelection: unknown = false;
  @Input() needExpColleps: unknown = false;
  @Input() eventLable: string | null | undefined;
  @Input() searchBy: string | null | undefined;
  /** A text, or the key of one. */
  @Input() searchBarPlaceHolder: string | null | undefined = 'SEARCH';
  @Input() displaySearchCount: unknown = true;
  @Input() displaySearchBar: unknown = false;
  /** Days stay as the host has written them. Otherwise all are written alike. */
  @Input() daysAsGiven: unknown = false;
  @Output() readonly processStatusList = new EventEmitter<CardRow>();

  /** Set by hosts when the rows could not be had: asks for them anew. */
  again?: () => unknown;
  /** Before the first rows have come, nobody can say that there are none. */
  isKnown = false;
  searchStatusListCopy: CardRow[] = [];
  StatusSearchList: DropDown[][] = [];
  totalSearchResult = 0;
  haveRecords = false;
  expColleps = true;
  expCollepsLbl = '';
  searchQuery = '';

  ngOnInit(): void {
    this.common.translate();
    this.eventLable ??= this.common.translateKey('MORE_DETAILS');
    this.expCollepsLbl = this.common.translateKey('EXPANDALL');
    this.setSearchList(this.searchStatusList, this.searchLableList);
  }

  /** Builds all cards anew. `modifyReq` marks the widget's own filtering, which leaves the full list alone. */
  setSearchList(
    rows: CardRow[] | null | undefined, labels?: (string | null | undefined)[] | null, modifyReq = false,
  ): void {
    const shown = rows ?? [];
    if (!modifyReq) {
      this.isKnown = !!rows;
      this.again = undefined;
      this.searchQuery = '';
      this.searchStatusList = shown;
      this.haveRecords = shown.length > 0;
    }
    this.searchStatusListCopy = shown;
    this.totalSearchResult = shown.length;
    this.StatusSearchList = shown.map((row) => linesOf(row, labels, !!this.daysAsGiven));
    this.searchLableList = labels;
    if (!modifyReq && shown.length) {
      this.prepareSearchBar([...new Set(shown.flatMap(fieldsOf))]);
    }
  }

  /**
   * The same list with other rows in it: a search goes on in them, and the card in view stays where it is. Cards that
   * have come to lie elsewhere take no taps yet, which were meant for their neighbours.
   */
  async renewSearchList(rows: CardRow[], labels?: (string | null | undefined)[] | null): Promise<void> {
    this.host.classList.add('growing');
    const typed = this.searchQuery;
    const before = new Map(this.cards.map((card) => [card, topOf(card)]));
    const inView = this.cards.find((card) => card.getBoundingClientRect().bottom > innerHeight / 2);
    this.setSearchList(rows, labels);
    this.getItems(typed);
    this.changes.detectChanges();
    if (inView?.isConnected) {
      await this.host.closest('ion-content')?.scrollByPoint(0, topOf(inView) - before.get(inView)!, 0);
    }
    if (before.size) {
      this.cards.filter((card) => Math.abs(topOf(card) - (before.get(card) ?? Infinity)) > 2)
        .forEach((card) => card.animate({ pointerEvents: ['none', 'none'] }, REACTION_TAKES));
    }
  }

  private get cards(): Element[] {
    return [...this.host.querySelectorAll('article')];
  }

  getItems(typed: string): void {
    this.searchQuery = typed;
    const kept = filterByText(this.searchStatusList ?? [], typed, (row) => row[this.searchBy ?? '']);
    this.setSearchList(kept, this.searchLableList, true);
  }

  expandAll(): void {
    this.expColleps = !this.expColleps;
    this.expCollepsLbl = this.common.translateKey(this.expColleps ? 'EXPANDALL' : 'COLLAPSEALL');
  }

  /** A card belongs to its record, wherever it stands. */
  protected recordOf(row: CardRow): unknown {
    return row['hidden'] && typeof row['hidden'] === 'object' ? row['hidden'] : row;
  }

  onClickItem(position: number): void {
    this.processStatusList.emit(this.searchStatusListCopy[position]);
  }

  isHidden(label: unknown, position: number): boolean {
    return isLineHidden(label, position, {
      needHeader: !!this.needHeader,
      needSelection: !!this.needSelection,
      folded: !!this.needExpColleps && this.expColleps,
    });
  }

  isAction(position: number): boolean {
    return lacksAction(this.searchStatusListCopy[position], !!this.hasEvent);
  }

  protected isToPay(lines: DropDown[]): boolean {
    return isToPay(lines, this.eventLable ?? '');
  }

  getEventLabel(lines: DropDown[]): string {
    return actionText(lines, this.eventLable ?? '', (key) => this.common.translateKey(key));
  }

  checkBackgroundColor(position: number): string | null {
    return this.needSelection ? this.searchStatusListCopy[position]['selectionList']?.color ?? null : null;
  }

  private prepareSearchBar(fields: string[]): void {
    if (this.displaySearchBar && !this.searchBy) {
      this.searchBy = fields[0];
      LogUtil.log(`SearchBy is not definded... setting up one for it :: > ${fields[0]}`);
    }
    const position = fields.indexOf(this.searchBy ?? '');
    if (position >= 0 && !this.searchBarPlaceHolder) {
      this.searchBarPlaceHolder = this.searchLableList ? this.searchLableList[position] : 'SEARCH';
    }
  }
}
