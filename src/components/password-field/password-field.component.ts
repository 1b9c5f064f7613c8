import { Component, EventEmitter, Input, Output, booleanAttribute, numberAttribute } from '@angular/core';
import { FormControl, ReactiveFormsModule, Validators } from '@angular/forms';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { Field } from '../field/field.component';
import { PasswordInput } from '../password-input/password-input.component';

/** The control of a password that a citizen chooses. */
export function newPasswordControl(): FormControl<string> {
  return new FormControl('', {
    nonNullable: true,
    validators: [
      Validators.required, Validators.minLength(8), Validators.maxLength(16), KelmoraValidators.password,
    ],
  });
}

/** A password of a form, with its eye and, for a new one, the rules that it has to keep. Messages go inside. */
@Component({
  selector: 'app-password-field',
  imports: [Field, PasswordInput, ReactiveFormsModule, TranslatePipe],
  template: `
    <app-field [label]="label" [control]="control" [message]="'PASSWORD_PATTERN' | translate" required>
      <app-password-input #eye>
        <input [type]="eye.type" [formControl]="control" [maxLength]="max" [autocomplete]="known ? 'current-password'
          : 'new-password'" (blur)="left.emit()" (keydown.enter)="$event.preventDefault(); enter.emit()">
      </app-password-input>
      <ng-container hint>
        @if (!known && control.touched && control.hasError('required')) {
          <p class="field-message">{{ 'PASSWORD_PATTERN' | translate }}</p>
        }
        <ng-content></ng-content>
      </ng-container>
    </app-field>
  `,
})
export class PasswordField {
  /** Text, already translated. */
  @Input({ required: true }) label = '';
  @Input({ required: true }) control!: FormControl<string>;
  @Input({ transform: numberAttribute }) max = 16;
  /** The password that the citizen has, not a new one. */
  @Input({ transform: booleanAttribute }) known = false;
  @Output() readonly left = new EventEmitter<void>();
  @Output() readonly enter = new EventEmitter<void>();
}
