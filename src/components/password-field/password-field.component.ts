import { Component, EventEmitter, Input, Output } from '@angular/core';
import { FormControl, ReactiveFormsModule } from '@angular/forms';
import { IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { eyeOffOutline, eyeOutline } from 'ionicons/icons';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

let count = 0;

/** A password that can be looked at while it is typed. Further messages of the page go inside. */
@Component({
  selector: 'app-password-field',
  imports: [IonIcon, ReactiveFormsModule, TranslatePipe],
  template: `
    <div class="field" [class.field-wrong]="wrong">
      <label class="field-label" [for]="id">{{ label }}<span class="field-mark" aria-hidden="true"> *</span></label>
      <div class="line">
        <input [id]="id" [formControl]="control" [type]="shown ? 'text' : 'password'" [maxLength]="max"
          [placeholder]="placeholder" [autocomplete]="fills" autocapitalize="off" spellcheck="false"
          (blur)="left.emit()" (keydown.enter)="$event.preventDefault(); enter.emit()">
        <button type="button" (click)="toggle()" 
          [attr.aria-label]="((shown ? 'HIDE_PASSWORD' : 'SHOW_PASSWORD') | translate) + ': ' + label">
          <ion-icon [name]="shown ? 'eye-off-outline' : 'eye-outline'" aria-hidden="true"></ion-icon>
        </button>
      </div>
    </div>
    @if (wrong && control.hasError('required')) {
      <p class="field-message" role="alert">{{ 'FIELD_REQUIRED' | translate: [label] }}</p>
    }
    @if (wrong && withRules) {
      <p class="field-message" role="alert">{{ 'PASSWORD_PATTERN' | translate: [label] }}</p>
    }
    <ng-content></ng-content>
  `,
  styles: `
    :host { display: block; margin-bottom: 14px }
    .line { position: relative }
    .field input { padding-right: 52px }
    button {
      position: absolute; inset: 0 0 0 auto; width: 48px; border: 0; background: none; color: var(--app-quiet-ink);
      font-size: 1.375rem; display: grid; place-items: center; cursor: pointer;
    }
  `,
})
export class PasswordField {
  protected readonly id = `password-${++count}`;

  /** Text, already translated. */
  @Input({ required: true }) label = '';
  @Input({ required: true }) control!: FormControl<string | null>;
  @Input() placeholder = '';
  @Input() max = 16;
  /** What the phone may fill in: a known password or a new one. */
  @Input() fills: 'current-password' | 'new-password' = 'new-password';
  /** Tell the rules for new passwords while they are broken. */
  @Input() withRules = false;
  @Input() shown = false;
  @Output() readonly shownChange = new EventEmitter<boolean>();
  @Output() readonly left = new EventEmitter<void>();
  @Output() readonly enter = new EventEmitter<void>();

  constructor() {
    addIcons({ eyeOutline, eyeOffOutline });
  }

  protected get wrong(): boolean {
    return this.control.invalid && (this.control.touched || this.control.dirty);
  }

  protected toggle(): void {
    this.shown = !this.shown;
    this.shownChange.emit(this.shown);
  }
}
