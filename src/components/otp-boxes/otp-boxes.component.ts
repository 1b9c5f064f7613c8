import { Component, ElementRef, EventEmitter, Input, Output, inject } from '@angular/core';
import { OneTimeCode } from '../../model/account/one-time-code';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { BOXES, isOTPEntered, joinBoxes } from './one-time-code';

/** Six boxes of one digit each. Typing moves on, deleting moves back, a pasted code fills them all. */
@Component({
  selector: 'app-otp-boxes',
  imports: [TranslatePipe],
  template: `
    <fieldset>
      <legend class="field-label">{{ 'ENTER_OTP' | translate }}</legend>
      <div class="boxes">
        @for (box of boxes; track box; let i = $index) {
          <input type="tel" inputmode="numeric" maxlength="1" [value]="record[box] ?? ''"
            [attr.autocomplete]="i ? 'off' : 'one-time-code'"
            [attr.aria-label]="('ENTER_OTP' | translate) + ' ' + (i + 1)" (input)="set(i, $any($event.target).value)"
            (focus)="$any($event.target).select()" (keyup)="next(i, $any($event).key)" (paste)="paste($event)">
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
  protected readonly boxes = BOXES;

  @Input({ required: true }) record: OneTimeCode = {};
  @Input() join: (record: OneTimeCode) => string | undefined = joinBoxes;
  /** The last digit of a complete code was typed. */
  @Output() readonly complete = new EventEmitter<void>();

  focus(box = 0): void {
    this.host.querySelectorAll('input')[box]?.focus();
  }

  protected set(box: number, value: string): void {
    this.record[BOXES[box]] = value;
    this.record.otpCode = this.join(this.record);
  }

  protected next(box: number, key: string): void {
    if (key === 'Tab' || key === 'Shift') {
      return;
    }
    if (!this.record[BOXES[box]]) {
      this.focus(Math.max(0, box - 1));
    } else if (box < BOXES.length - 1) {
      this.focus(box + 1);
    } else if (isOTPEntered(this.record)) {
      this.complete.emit();
    }
  }

  protected paste(event: ClipboardEvent): void {
    const digits = (event.clipboardData?.getData('text') ?? '').replace(/\D/g, '');
    if (digits.length > 1) {
      event.preventDefault();
      BOXES.forEach((_, box) => this.set(box, digits[box] ?? ''));
      this.focus(Math.min(digits.length, BOXES.length) - 1);
    }
  }
}
