import { Directive, ElementRef, Input, inject } from '@angular/core';

/** Up to five figures, and one behind the point. */
export const SHORT_AMOUNT = /^\d{1,5}(\.\d?)?$/;
export const FIGURES = /^\d+$/;
export const AMOUNT = /^\d+(\.\d*)?$/;

/** Refuses what would spoil a text and keeps the former one: `<input [appAllowed]="FIGURES">`. */
@Directive({ selector: 'input[appAllowed]' })
export class AllowedText {
  @Input({ required: true, alias: 'appAllowed' }) pattern!: RegExp;
  private former = '';

  constructor() {
    const { nativeElement: input } = inject<ElementRef<HTMLInputElement>>(ElementRef);
    input.addEventListener('focus', () => (this.former = input.value));
    // Before the form hears of the change.
    input.addEventListener('input', () => this.check(input), { capture: true });
  }

  private check(input: HTMLInputElement): void {
    // What the form has filled in may look otherwise; it can still be deleted, sign by sign.
    const isShortened = !this.pattern.test(this.former) && input.value.length < this.former.length;
    if (!input.value || this.pattern.test(input.value) || isShortened) {
      this.former = input.value;
      return;
    }
    const caret = (input.selectionStart ?? 0) - (input.value.length - this.former.length);
    input.value = this.former;
    input.setSelectionRange(Math.max(caret, 0), Math.max(caret, 0));
  }
}
