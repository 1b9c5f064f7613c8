import { Directive, ElementRef, forwardRef, inject } from '@angular/core';
import { ControlValueAccessor, NG_VALUE_ACCESSOR } from '@angular/forms';
import { rupees } from '../../common/util/rupees';

/**
 * Shows an amount that the citizen only reads: `<input formControlName="totalAmount" appAmount>`. The form holds the
 * figures as they came, so that they go out as they came.
 */
@Directive({
  selector: 'input[appAmount]',
  providers: [{ provide: NG_VALUE_ACCESSOR, useExisting: forwardRef(() => AmountText), multi: true }],
})
export class AmountText implements ControlValueAccessor {
  private readonly input = inject<ElementRef<HTMLInputElement>>(ElementRef).nativeElement;

  constructor() {
    this.input.readOnly = true;
  }

  writeValue(amount: unknown): void {
    this.input.value = rupees(amount);
  }

  setDisabledState(isDisabled: boolean): void {
    this.input.disabled = isDisabled;
  }

  registerOnChange(): void {
    // Nobody types here.
  }

  registerOnTouched(): void {
    // Nor leaves anything behind.
  }
}
