/*
 * Lets the user filter and choose among the items of a field component, working on that component
 * directly. The opener sets selectComponent and navController before ngOnInit, which copies the
 * current value and runs the first filter. Taps change only selectedItems while several may be
 * chosen, and ok hands them over; a single choice is handed over at once. The filter text lives on
 * the field component, not here.
 */
import { Component, ElementRef, OnInit, ViewChild, inject } from '@angular/core';
import { IonContent, IonIcon, IonInfiniteScroll, IonInfiniteScrollContent, IonSpinner } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { checkmark, checkmarkCircle, ellipseOutline, refresh } from 'ionicons/icons';
import { PageStack } from '../../../common/nav/page-stack';
import { isSame } from '../../../common/util/values';
import { PageHeader } from '../../../components/header/page-header.component';
import { Nothing } from '../../../components/nothing/nothing.component';
import { Item, SelectSearchable } from '../../../components/select-searchable/select-searchable.component';
import { cmnServices } from '../../../services/common/services/services.service';
import { TranslatePipe } from '../../../services/common/translate/translate.pipe';

/** The options of a searchable field: one tap chooses, or several are confirmed together. */
@Component({
  selector: 'select-searchable-page',
  imports: [IonContent, IonIcon, IonInfiniteScroll, IonInfiniteScrollContent, IonSpinner, Nothing, PageHeader,
    TranslatePipe],
  templateUrl: './select-searchable.page.html',
  styleUrl: './select-searchable.page.css',
})
export class SelectSearchablePage implements OnInit {
  private readonly common = inject(cmnServices);
  @ViewChild('search') private readonly searchBar?: ElementRef<HTMLInputElement>;

  selectComponent!: SelectSearchable;
  navController!: PageStack;
  selectedItems: Item[] = [];
  filteredItems: Item[] = [];

  constructor() {
    addIcons({ checkmark, checkmarkCircle, ellipseOutline, refresh });
  }

  ngOnInit(): void {
    this.common.translate();
    const { value } = this.selectComponent;
    // The copy keeps the field's own array apart from this page's choices. A single value becomes
    // a list of one, and an empty one becomes an empty list.
    this.selectedItems = Array.isArray(value) ? [...value] : value ? [value] : [];
    // Set before filtering, because with a search event filterItems only emits and would leave
    // this list empty.
    this.filteredItems = this.selectComponent.items;
    this.filterItems();
  }

  /**
   * Focus waits for Ionic's signal that the page has finished entering.
   */
  ionViewDidEnter(): void {
    this.searchBar?.nativeElement.focus();
  }

  filterItems(): void {
    const { hasSearchEvent, items, itemTextField } = this.selectComponent;
    // Blanks alone count as nothing typed, so they bring back the full list.
    const typed = this.selectComponent.filterText.trim().toLowerCase();
    if (hasSearchEvent) {
      this.selectComponent.emitSearch();
    } else {
      this.filteredItems = typed ? items.filter((item: Item) => {
        const text: unknown = itemTextField ? item[itemTextField] : item;
        // An item whose text is missing or is no string drops out as soon as something is typed.
        return typeof text === 'string' && text.toLowerCase().includes(typed);
      }) : items;
    }
  }

  isItemSelected(item: Item): boolean {
    return this.matching(item).length > 0;
  }

  select(item: Item): void {
    const isChosen = this.isItemSelected(item);
    if (this.selectComponent.multiple) {
      // Takes out the stored entry, which may be another object than the tapped item. Of two
      // separate entries with the same value, one tap removes only the later. A new array is made
      // each time.
      this.selectedItems = isChosen
        ? this.selectedItems.filter((one) => one !== this.matching(item).at(-1)) : [...this.selectedItems, item];
      return;
    }
    // Tapping the option that is already chosen just closes the page; the field is not told again.
    if (!isChosen) {
      this.selectedItems = [item];
      this.selectComponent.select(item);
    }
    this.close();
  }

  /**
   * Compares by the value field if the component names one, so a stored 1100201 meets an item with
   * '1100201'. Without such a field only the same object matches.
   */
  private matching(item: Item): Item[] {
    const field = this.selectComponent.itemValueField;
    return this.selectedItems.filter((one) => (field ? isSame(one[field], item[field]) : one === item));
  }

  ok(): void {
    // An empty choice is passed as null, not as an empty array.
    this.selectComponent.select(this.selectedItems.length ? this.selectedItems : null);
    this.close();
  }

  reset(): void {
    void this.navController.pop();
    this.selectComponent.reset();
  }

  getMoreItems(infiniteScroll: unknown): void {
    this.selectComponent.onInfiniteScroll.emit({ component: this.selectComponent, infiniteScroll });
  }

  private close(): void {
    void this.navController.pop();
    // Clears the text so that the next opening starts with all items; with a search event the
    // host's search text is kept.
    if (!this.selectComponent.hasSearchEvent) {
      this.selectComponent.filterText = '';
    }
  }
}
