/*
 * Spreads typed or pasted digits over the boxes, writes them into the record it was given and
 * moves the focus along. Each input event rebuilds the joined code in that record, and the event
 * for completion follows only when the last box is reached and the code has its full length.
 */
import { Component, ElementRef, EventEmitter, Injector, Input, Output, afterNextRender, inject } from '@angular/core';
import { withLatinFigures } from '../../common/validators/text-checks';
import { OneTimeCode } from '../../model/account/one-time-code';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { BOXES, isOTPEntered, joinBoxes } from './one-time-code';

/**
 * Six boxes of one digit each. Typing moves on, deleting moves back. A whole code fills them all, whether it is pasted
 * or put in by the phone's keyboard, which knows it from the message.
 */
@Component({
  selector: 'app-otp-boxes',
  imports: [TranslatePipe],
  template: `
    <fieldset>
      <legend class="field-label">{{ 'ENTER_OTP' | translate }}</legend>
      <div class="boxes">
        @for (box of boxes; track box; let i = $index) {
          <input type="tel" inputmode="numeric" [value]="record[box] ?? ''"
            [attr.autocomplete]="i ? 'off' : 'one-time-code'"
            [attr.aria-label]="('ENTER_OTP' | translate) + ' ' + (i + 1)" (input)="type(i, $any($event.target))"
            (focus)="$any($event.target).select()" (keydown.backspace)="leaveEmpty(i)">
        }
      </div>
    </fieldset>
  `,
  styles: `
    fieldset { border: 0; padding: 0; margin: 0 0 12px; min-width: 0 }
    legend { padding: 0 }
    .boxes { display: grid; grid-template-columns: repeat(6, 1fr); gap: 8px }
    input {
      width: 100%; height: 52px; padding: 0; text-align: center; font: inherit; font-size: 1.375rem;
      border: 1px solid var(--app-line); border-radius: 8px; background: var(--app-paper); color: var(--app-ink);
    }
  `,
})
export class OtpBoxes {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly injector = inject(Injector);
  protected readonly boxes = BOXES;

  /**
   * Changed in place: the page that owns the object reads the digits and otpCode from it.
   */
  @Input({ required: true }) record: OneTimeCode = {};
  /**
   * Can be replaced, for example by joinTouchedBoxes, where a gap should end the code.
   */
  @Input() join: (record: OneTimeCode) => string | undefined = joinBoxes;
  /** The last digit of a complete code was typed. */
  @Output() readonly complete = new EventEmitter<void>();

  focus(box = 0): void {
    this.host.querySelectorAll('input')[box]?.focus();
  }

  protected type(box: number, input: HTMLInputElement): void {
    // Regional figures have to become Latin ones first, or the next step would strip them as
    // non-digits.
    const digits = withLatinFigures(input.value).replace(/\D/g, '');
    // Judged by the raw text: a typed letter leaves no digits either, but it must not move the
    // focus back.
    const isDeleted = !input.value;
    // Six digits or more start at the first box wherever they were pasted. Fewer start here: "123"
    // in the fifth box fills the fifth and sixth, and the 3 is dropped.
    const first = digits.length < BOXES.length ? box : 0;
    const typed = [...digits].slice(0, BOXES.length - first);
    this.record[BOXES[box]] = '';
    typed.forEach((digit, i) => (this.record[BOXES[first + i]] = digit));
    this.record.otpCode = this.join(this.record);
    // Written by hand, because the binding does not rewrite an unchanged value: a letter in an
    // empty box would stay visible.
    input.value = this.record[BOXES[box]] ?? '';
    const next = first + typed.length;
    if (isDeleted) {
      this.focus(Math.max(0, box - 1));
    } else if (next < BOXES.length) {
      this.focus(next);
    } else if (isOTPEntered(this.record)) {
      // What follows can be used once it is drawn.
      afterNextRender(() => this.complete.emit(), { injector: this.injector });
    }
  }

  protected leaveEmpty(box: number): void {
    // Backspace in an empty box changes no text, so type() would not hear of it. A filled box is
    // left to type(), which moves back after the deletion.
    if (!this.record[BOXES[box]]) {
      this.focus(Math.max(0, box - 1));
    }
  }
}
