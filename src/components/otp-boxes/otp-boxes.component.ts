import { Component, ElementRef, EventEmitter, Input, Output, QueryList, ViewChildren } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { OneTimeCode } from '../../model/login/one-time-code';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { BOXES, joinBoxes } from './one-time-code';

/** The controls of the boxes, for the form of a page that shows them. */
export function codeControls(): Record<keyof OneTimeCode, FormControl<string | null>> {
  const control = () => new FormControl<string | null>(null);
  return { otp1: control(), otp2: control(), otp3: control(), otp4: control(), otp5: control(), otp6: control(),
    otpCode: control() };
}

/**
 * Six boxes for the digits of a one-time password, bound to the controls `otp1` to `otp6` of the page's form. The
 * joined code goes into its control `otpCode`; typing leads to the next box, deleting to the one before.
 */
@Component({
  selector: 'app-otp-boxes',
  imports: [ReactiveFormsModule, TranslatePipe],
  template: `
    <fieldset [formGroup]="form">
      <legend class="field-label">{{ 'ENTER_OTP' | translate }}</legend>
      <div class="boxes">
        @for (name of names; track name; let i = $index) {
          <input #box [formControlName]="name" (input)="next(i)" (keydown.backspace)="goBack(i)" type="text"
            inputmode="numeric" maxlength="1" [attr.autocomplete]="i ? 'off' : 'one-time-code'"
            [attr.aria-label]="('ENTER_OTP' | translate) + ' ' + (i + 1)">
        }
      </div>
    </fieldset>
  `,
  styles: `
    fieldset { border: 0; margin: 0 0 14px; padding: 0; min-width: 0 }
    legend { padding: 0 }
    .boxes { display: grid; grid-template-columns: repeat(6, 1fr); gap: 8px }
    input {
      width: 100%; min-height: var(--app-target); padding: 0; text-align: center; font: inherit; font-size: 1.375rem;
      color: var(--app-ink); background: var(--app-paper); border: 1px solid var(--app-line); border-radius: 8px;
    }
  `,
})
export class OtpBoxes {
  protected readonly names = BOXES;
  @ViewChildren('box') private readonly boxes!: QueryList<ElementRef<HTMLInputElement>>;

  @Input({ required: true }) form!: FormGroup;
  /** How the boxes make the code. */
  @Input() join: (boxes: OneTimeCode) => string = joinBoxes;
  /** The last box was filled: the page may lead on to its button. */
  @Output() readonly past = new EventEmitter<void>();

  next(i: number): void {
    this.form.controls['otpCode'].setValue(this.join(this.form.getRawValue()));
    if (!this.form.controls[this.names[i]].value) {
      this.focus(i - 1);
    } else if (i < this.names.length - 1) {
      this.focus(i + 1);
    } else {
      // The button may only now come into being.
      setTimeout(() => this.past.emit());
    }
  }

  /** Deleting in a box that is already empty. */
  protected goBack(i: number): void {
    if (!this.form.controls[this.names[i]].value) {
      this.focus(i - 1);
    }
  }

  focus(i: number): void {
    this.boxes.get(i)?.nativeElement.focus();
  }

  /** Empties boxes and code. */
  static clear(form: FormGroup): void {
    [...BOXES, 'otpCode'].forEach((name) => form.controls[name].setValue(''));
  }
}
