import { Component, EventEmitter, Input, Output, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { digestOf } from '../../common/util/digest';
import { NEW_PASSWORD } from '../../common/validators/kelmora-validators';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { Field } from '../field/field.component';
import { PasswordInput } from '../password-input/password-input.component';

/** The three fields with which a password is replaced. */
@Component({
  selector: 'app-password-change',
  imports: [Field, PasswordInput, ReactiveFormsModule, TranslatePipe],
  template: `
    <form class="card" [formGroup]="form" (submit)="$event.preventDefault(); submitted.emit()">
      <app-field [label]="oldLabel | translate" [control]="form.controls.oldPassword">
        <app-password-input #first>
          <input [type]="first.type" formControlName="oldPassword" autocomplete="current-password">
        </app-password-input>
      </app-field>
      <app-field [label]="'NEW_PASSWORD' | translate" [control]="form.controls.newPassword"
        [message]="'PASSWORD_PATTERN' | translate">
        <app-password-input #second>
          <input [type]="second.type" formControlName="newPassword" autocomplete="new-password">
        </app-password-input>
      </app-field>
      <app-field [label]="'Confirm_Password' | translate" [control]="form.controls.confirmPassword"
        [message]="'PASSWORD_PATTERN' | translate">
        <app-password-input #third>
          <input [type]="third.type" formControlName="confirmPassword" autocomplete="new-password"
            (blur)="matchPwd()">
        </app-password-input>
        @if (unequal) {
          <p hint class="field-message" role="alert">{{ 'VALID_PASSWORD' | translate }}</p>
        }
      </app-field>
      <div class="actions">
        <button type="submit" class="button" [disabled]="form.invalid || unequal">
          {{ 'CHANGE_PASSWORD' | translate }}</button>
      </div>
    </form>
  `,
})
export class PasswordChange {
  private readonly common = inject(cmnServices);

  /** Text key of the first field's name. */
  @Input() oldLabel = 'OLD_PASSWORD';
  @Output() readonly submitted = new EventEmitter<void>();

  readonly form = new FormGroup({
    oldPassword: new FormControl('', { nonNullable: true, validators: Validators.required }),
    newPassword: new FormControl('', { nonNullable: true, validators: NEW_PASSWORD }),
    confirmPassword: new FormControl('', { nonNullable: true, validators: NEW_PASSWORD }),
  });

  get unequal(): boolean {
    const { newPassword, confirmPassword } = this.form.getRawValue();
    return !!confirmPassword && newPassword !== confirmPassword;
  }

  matchPwd(): void {
    this.trim();
    if (this.form.value.newPassword && this.unequal) {
      this.form.controls.confirmPassword.setValue('');
      void this.common.tell('CONFIRM_PASS_NOT_MATCH');
    }
  }

  /** Text key of what is wrong. */
  fault(): string | undefined {
    this.trim();
    const { oldPassword, newPassword, confirmPassword } = this.form.getRawValue();
    return !oldPassword || !newPassword || !confirmPassword ? 'CHECK_DETAILS'
      : newPassword !== confirmPassword ? 'CONFIRM_PASSWORD_CHECK'
      : oldPassword === newPassword ? 'OLD_NEW_PWD_SAME' : undefined;
  }

  /** A blank at the end can't be seen, and the login leaves it out. */
  private trim(): void {
    Object.values(this.form.controls).forEach((control) => control.setValue(control.value.trim()));
  }

  /** What a request carries. */
  digests(): Record<'oldPassword' | 'newPassword' | 'confirmPassword', string> {
    const { oldPassword, newPassword, confirmPassword } = this.form.getRawValue();
    return {
      oldPassword: digestOf(oldPassword),
      newPassword: digestOf(newPassword),
      confirmPassword: digestOf(confirmPassword),
    };
  }
}
