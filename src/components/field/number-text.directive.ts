import { Directive, ElementRef, Input, NgZone, forwardRef, inject } from '@angular/core';
import { AbstractControl, NG_VALIDATORS, ValidationErrors, Validator } from '@angular/forms';
import { withLatinFigures } from '../../common/validators/text-checks';
import { isTyped } from '../../common/validators/typed';

/** "phone" has figures among other signs; a "coordinate" is a decimal number with more places. */
export type NumberKind = 'phone' | 'figures' | 'decimal' | 'coordinate';

const LOOKS: Record<NumberKind, [pattern: RegExp, message: string]> = {
  phone: [/^/, ''],
  figures: [/^\d+$/, 'ONLY_NUMBER_ALLOWED'],
  decimal: [/^\d+(\.\d*)?$/, 'ONLY_DECIMAL_ALLOWED'],
  coordinate: [/^\d+(\.\d*)?$/, 'GEOGRAPHIC_DECIMAL_ALLOWED'],
};

/** "1,250" may be a thousand or a fraction: nobody guesses which. */
const MAYBE_THOUSANDS = /^\d{1,3},\d{3}$/;

/** The same number as the form writes it; a text that is none stays as it is. */
export function asNumber(text: string, kind: NumberKind): string {
  const figures = withLatinFigures(text.trim());
  const isFraction = /^\d*[.,]\d+$/.test(figures) && !MAYBE_THOUSANDS.test(figures);
  const number = isFraction && (kind === 'decimal' || kind === 'coordinate')
    ? figures.replace(',', '.').replace(/^\./, '0.') : figures;
  return LOOKS[kind][0].test(number) ? number : text;
}

/** How contacts write a mobile number: "+91 98765-43210", "098765 43210", some with signs that nobody sees. */
const BESIDE_FIGURES = /[\s()\-\u200e\u200f\u202a-\u202e\u2066-\u2069]/g;
const MOBILE = /^(?:(?:\+|00)?91|0)?([6-9]\d{9})$/;

/** A mobile number as the server knows it; any other text stays, with figures that the server can read. */
export function asMobile(text: string): string {
  const figures = withLatinFigures(text).trim();
  return MOBILE.exec(figures.replace(BESIDE_FIGURES, ''))?.[1] ?? figures;
}

/** A user name may be any figures: those alone stay as typed. Anything else may be a mobile number. */
export function asAccount(text: string): string {
  const figures = withLatinFigures(text).trim();
  return /^\d+$/.test(figures) ? figures : asMobile(text);
}

/** Writes a text as the citizen would. */
export function retype(input: HTMLInputElement | HTMLTextAreaElement, text: string): void {
  if (text !== input.value) {
    input.value = text;
    input.dispatchEvent(new Event('input', { bubbles: true }));
  }
}

/**
 * A field for a number: `<input formControlName="age" inputmode="numeric" appNumber="figures">`. Whatever way the
 * citizen writes it, the form holds the same number; what is none stays there, with its message, and stops the form.
 * So such a field has no `maxlength`: a number that is cut is another one.
 */
@Directive({
  selector: 'input[appNumber]',
  providers: [{ provide: NG_VALIDATORS, useExisting: forwardRef(() => NumberText), multi: true }],
})
export class NumberText implements Validator {
  /** Nothing for a field that may hold any text now. */
  @Input({ required: true, alias: 'appNumber' }) kind?: NumberKind;
  /** The most figures that it may have. */
  @Input() maxFigures?: number;

  constructor() {
    const { nativeElement: input } = inject<ElementRef<HTMLInputElement>>(ElementRef);
    // Comes before the blur on which pages look at the value. The form hears of a change by itself.
    inject(NgZone).runOutsideAngular(() => input.addEventListener('change', () => this.write(input)));
  }

  private write(input: HTMLInputElement): void {
    if (this.kind) {
      retype(input, asNumber(input.value, this.kind));
    }
  }

  validate(control: AbstractControl): ValidationErrors | null {
    const { kind, maxFigures = Infinity } = this;
    if (!kind || !control.value || !isTyped(control)) {
      return null;
    }
    const number = asNumber(String(control.value), kind);
    const [pattern, message] = LOOKS[kind];
    return !pattern.test(number) ? { number: message } : number.length > maxFigures ? { maxlength: true } : null;
  }
}
