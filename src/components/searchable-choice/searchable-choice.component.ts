import { Component, EventEmitter, Injector, Input, OnChanges, Output, forwardRef, inject } from '@angular/core';
import { AbstractControl, ControlValueAccessor, NG_VALUE_ACCESSOR, NgControl } from '@angular/forms';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { noteTyped } from '../../common/validators/typed';
import { DropDown } from '../../model/common/drop-down';
import { option } from '../../services/common/db/drop-down.service';
import { storedName } from '../../services/common/services/form-source';
import { Options, askIfOffered, comingOptions, isChosen } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { Field } from '../field/field.component';
import { nameOf } from '../slides/find-field';

/**
 * A field whose long list opens as a page with a search bar. The chosen id is its value, as text:
 * `<app-searchable-choice formControlName="ulbCode" [options]="ulbs" (picked)="...">`
 *
 * The state knows places, years and kinds that the phone doesn't. What a record or a look-up has put here is shown and
 * stays, whatever the list offers, until the citizen picks another answer or the form empties the field.
 */
@Component({
  selector: 'app-searchable-choice',
  template: `
    <button type="button" class="field-choice" [attr.aria-disabled]="isShut || null" aria-haspopup="dialog"
      [attr.aria-label]="field?.nameWith(shown, !!chosen)" (click)="tapped()">
      <span [class.unset]="!chosen">{{ shown }}</span>
      <span aria-hidden="true" class="arrow">▾</span>
    </button>
  `,
  styles: `
    :host { display: block }
    button { display: flex; justify-content: space-between; gap: 8px; align-items: center; cursor: pointer }
    .unset { color: var(--app-quiet-ink) }
  `,
  providers: [{ provide: NG_VALUE_ACCESSOR, useExisting: forwardRef(() => SearchableChoice), multi: true }],
})
export class SearchableChoice implements ControlValueAccessor, OnChanges {
  private readonly stack = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly injector = inject(Injector);
  protected readonly field = inject(Field, { optional: true });
  private changed: (value: string) => void = () => undefined;
  private touched: () => void = () => undefined;

  @Input({ transform: (options?: Options) => options ?? comingOptions() }) options: Options = comingOptions();
  /** Closed until another answer is given. */
  @Input() locked = false;
  /** The citizen's own choice, also of the answer that stands there; values that are set by code do not come here. */
  @Output() readonly picked = new EventEmitter<string>();
  /** The citizen has chosen another answer than this one: what hung on it is out of date. */
  @Output() readonly replaced = new EventEmitter<string>();
  value = '';
  /** What the form has put here. */
  private given = '';
  /** Whether the citizen has tapped the answer that stood there already. */
  isAgain = false;
  disabled = false;

  get chosen(): string {
    const held = this.options.find(({ dropdownId }) => String(dropdownId) === this.value)
      ?? (this.value === this.given ? this.unlisted : undefined);
    return held?.dropdownValue ?? '';
  }

  /** What the form has put here, where the list lacks it. */
  private get unlisted(): DropDown | undefined {
    const { given, options } = this;
    if (!isChosen(given) || options.areComing || options.some(({ dropdownId }) => String(dropdownId) === given)) {
      return undefined;
    }
    const { control } = this;
    return option(given, storedName(control?.parent, nameOf(control) ?? '', given) ?? this.common.translateKey('ON_RECORD'));
  }

  private get control(): AbstractControl | null | undefined {
    return this.injector.get(NgControl, null, { self: true, optional: true })?.control;
  }

  ngOnChanges(): void {
    // The page is being drawn with what was asked until now.
    queueMicrotask(() => this.control && askIfOffered(this.control, this.options));
  }

  protected get shown(): string {
    return this.chosen || (this.isShut ? '–' : this.common.translateKey('SELECT'));
  }

  protected get isShut(): boolean {
    return this.disabled || this.locked || !(this.options.length || this.options.again);
  }

  writeValue(value: unknown): void {
    this.value = this.given = String(value ?? '');
  }

  registerOnChange(changed: (value: string) => void): void {
    this.changed = changed;
  }

  registerOnTouched(touched: () => void): void {
    this.touched = touched;
  }

  setDisabledState(disabled: boolean): void {
    this.disabled = disabled;
  }

  /** A list that did not come is asked for once more, and opens when it is there. */
  protected async tapped(): Promise<void> {
    if (this.isShut) {
      return;
    }
    const { again } = this.options;
    if (again && !this.options.length) {
      await this.common.waitFor(again());
      // The page has handed the new list over by now.
      await new Promise((drawn) => setTimeout(drawn));
    }
    if (this.options.length) {
      this.open();
    } else if (again && !BaseComponent.alertShown) {
      // Whoever asked may have said why.
      void this.common.tellFailure();
    }
  }

  open(): void {
    this.common.hideAlertDD();
    void this.stack.push('SearchDropDown', {
      title: this.field?.label,
      dropDown: [...this.options, this.unlisted ?? []].flat(),
      ddId: this.value,
      callback: async ({ id }: { id: string | number }) => {
        const former = this.value;
        this.value = String(id);
        this.isAgain = this.value === former;
        if (this.field?.control) {
          noteTyped(this.field.control, this.value);
        }
        this.changed(this.value);
        this.touched();
        if (!this.isAgain) {
          this.replaced.emit(former);
        }
        this.picked.emit(this.value);
      },
    });
  }
}
