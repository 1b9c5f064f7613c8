import { Component, DestroyRef, EventEmitter, Input, OnInit, Output, booleanAttribute, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { AbstractControl, ReactiveFormsModule } from '@angular/forms';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { nameOf } from '../slides/find-field';

export type Answer = [value: string, textKey: string];
export const YES_NO: Answer[] = [['1', 'NEWSHOPS_EST_YES'], ['0', 'NEWSHOPS_EST_NO']];

let groups = 0;

/**
 * A question with a few answers side by side, "Yes" and "No" unless others are given:
 * `<app-radio-choice [label]="'IS_NOC' | translate" [control]="form.controls.isNocReceived" (picked)="...">`
 */
@Component({
  selector: 'app-radio-choice',
  imports: [ReactiveFormsModule, TranslatePipe],
  template: `
    <fieldset class="choice" role="radiogroup" [attr.aria-required]="required || null">
      <legend class="field-label">{{ label }}@if (required) {
        <span class="field-mark" aria-hidden="true"> *</span>}</legend>
      @for (answer of answers; track answer[0]) {
        <label class="check"><input type="radio" [name]="name" [formControl]="$any(control)" [value]="answer[0]"
          [attr.disabled]="locked || null" (change)="picked.emit()"> {{ answer[1] | translate }}</label>
      }
    </fieldset>
  `,
  styles: ':host { display: block }',
  host: { '[attr.data-field]': 'field' },
})
export class RadioChoice implements OnInit {
  private readonly gone = inject(DestroyRef);
  /** Text, already translated. */
  @Input({ required: true }) label = '';
  @Input({ required: true }) control!: AbstractControl;
  @Input() answers = YES_NO;
  /** Marks the question as one that needs an answer. */
  @Input({ transform: booleanAttribute }) required = false;
  /** Only shown. */
  @Input() locked = false;
  /** The citizen has tapped another answer. */
  @Output() readonly picked = new EventEmitter<void>();
  protected readonly name = `choice-${++groups}`;
  protected field?: string;

  ngOnInit(): void {
    this.field = nameOf(this.control);
    this.takeNumber();
    this.control.valueChanges.pipe(takeUntilDestroyed(this.gone)).subscribe(() => this.takeNumber());
  }

  /** The server may have stored the answer as a number, which no text would match. */
  private takeNumber(): void {
    if (typeof this.control.value === 'number') {
      this.control.setValue(String(this.control.value));
    }
  }
}
