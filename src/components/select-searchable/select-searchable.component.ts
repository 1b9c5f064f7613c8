import {
  Component, EventEmitter, HostBinding, HostListener, Input, OnInit, Output, forwardRef, inject,
} from '@angular/core';
import { ControlValueAccessor, NG_VALUE_ACCESSOR } from '@angular/forms';
import { injectPageStack } from '../../common/nav/page-stack';
import { cmnServices } from '../../services/common/services/services.service';
import { Field } from '../field/field.component';

// Options are records of whatever kind the host has.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type Item = any;

/** A field whose long list opens as a screen of its own. Its value is the chosen record itself, or several of them. */
@Component({
  selector: 'select-searchable',
  template: `
    <button type="button" class="field-choice" [attr.aria-disabled]="isdisabled || null" aria-haspopup="dialog"
      [attr.aria-label]="field?.nameWith(shown, !!formatValue())">
      <span>{{ shown }}</span><span aria-hidden="true">▾</span>
    </button>
  `,
  styles: `
    :host { display: block }
    button { display: flex; justify-content: space-between; gap: 8px; align-items: center }
  `,
  providers: [{ provide: NG_VALUE_ACCESSOR, useExisting: forwardRef(() => SelectSearchable), multi: true }],
})
export class SelectSearchable implements ControlValueAccessor, OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  protected readonly field = inject(Field, { optional: true });
  private changed: (value: Item) => void = () => undefined;
  /** One list for the whole life of the field: an open picker shows new options at once. */
  private readonly options: Item[] = [];

  @Input() itemValueField?: string;
  @Input() itemTextField?: string;
  @Input() itemTemplate?: (item: Item) => string;
  @Input() title = '';
  @Input() canSearch = false;
  @Input() searchPlaceholder = this.common.translateKey('SEARCH_PLACEHOLDER');
  @Input() multiple = false;
  @HostBinding('class.select-searchable-can-reset') @Input() canReset = false;
  @Input() isdisabled = false;
  @Input() isSearching = false;
  @Input() hasInfiniteScroll = false;
  /* eslint-disable @angular-eslint/no-output-on-prefix -- the names by which forms know these */
  @Output() readonly onChange = new EventEmitter<{ component: SelectSearchable; value: Item }>();
  @Output() readonly onSearch = new EventEmitter<{ component: SelectSearchable; text: string }>();
  @Output() readonly onInfiniteScroll = new EventEmitter<{ component: SelectSearchable; infiniteScroll: unknown }>();
  /* eslint-enable @angular-eslint/no-output-on-prefix */
  @HostBinding('class.select-searchable') readonly marked = true;

  value: Item = null;
  filterText = '';
  hasSearchEvent = false;

  get items(): Item[] {
    return this.options;
  }

  @Input() set items(items: Item[] | undefined) {
    this.options.splice(0, this.options.length, ...(items ?? []));
    if (this.options.length) {
      this.setValue(this.value);
    }
  }

  ngOnInit(): void {
    this.common.translate();
    this.hasSearchEvent = this.onSearch.observed && !this.hasInfiniteScroll;
  }

  @HostListener('click', ['$event'])
  open(event: MouseEvent): void {
    // A form that is sent from the keyboard "clicks" its first button.
    if (event.detail === 0 && event.isTrusted === false) {
      return;
    }
    event.stopPropagation();
    if (!this.isdisabled) {
      void this.navCtrl.push('SelectSearchablePage', { selectComponent: this, navController: this.navCtrl });
    }
  }

  /** A record that holds only the id takes the place of the option with that id. */
  setValue(value: Item): void {
    const field = this.itemValueField;
    const id = field && value ? value[field] : undefined;
    const isGiven = id !== undefined && id !== null && String(id).trim() !== '';
    this.value = (isGiven && this.options.find((item) => item[field!] === id)) || value;
  }

  select(value: Item): void {
    this.value = value;
    this.emitChange();
  }

  reset(): void {
    this.setValue(null);
    this.emitChange();
  }

  emitSearch(): void {
    this.onSearch.emit({ component: this, text: this.filterText });
  }

  formatItem(item: Item): string {
    if (this.itemTemplate) {
      return this.itemTemplate(item);
    }
    const text: unknown = item && this.itemTextField ? item[this.itemTextField] : item;
    return text === undefined || text === null ? '' : String(text);
  }

  formatValue(): string {
    const chosen: Item[] = Array.isArray(this.value) ? this.value : this.value ? [this.value] : [];
    return chosen.map((item) => this.formatItem(item)).join(', ');
  }

  protected get shown(): string {
    return this.formatValue() || this.common.translateKey('SELECT');
  }

  writeValue(value: Item): void {
    this.setValue(value);
  }

  registerOnChange(changed: (value: Item) => void): void {
    this.changed = changed;
  }

  registerOnTouched(): void {
    // Hosts judge the value, not the visit.
  }

  private emitChange(): void {
    this.changed(this.value);
    this.onChange.emit({ component: this, value: this.value });
  }
}
