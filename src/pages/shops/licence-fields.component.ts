/*
 * Draws form fields from a table of entries. An entry's `name` picks the control out of the given
 * form, its `kind` decides between a searchable list, a date input and a plain text input, and its
 * `check` decides the keyboard and the message for a wrong value. Once a field is answered only
 * its name goes out, so the parent reads the value from the form it shares with this component.
 */
import { Component, EventEmitter, Input, Output, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { AllowedText, FIGURES } from '../../components/field/allowed-text.directive';
import { Field } from '../../components/field/field.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { DropDown } from '../../model/common/drop-down';
import { emailMessage, mobileMessage } from '../../services/common/services/field-messages';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { LicenceField } from './licence-fields';

/**
 * Checks whose inputs ask for the numeric keyboard and take the `FIGURES` pattern.
 */
const OF_FIGURES: LicenceField['check'][] = ['mobile', 'pincode', 'figures'];

/** A stretch of the licence form, drawn from its table. */
@Component({
  selector: 'app-licence-fields',
  imports: [AllowedText, Field, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  template: `
    <div [formGroup]="form">
      @for (field of fields; track field.name) {
        <app-field [label]="field.label | translate" [control]="form.controls[field.name]"
          [required]="!!field.isNeeded || !!field.isMarked" [message]="messageOf(field)">
          @switch (field.kind) {
            @case ('list') {
              <app-searchable-choice [formControlName]="field.name" [options]="lists[field.name] || []"
                (picked)="answered.emit(field.name)"></app-searchable-choice>
            }
            @case ('day') {
              <input type="date" [formControlName]="field.name" (change)="answered.emit(field.name)">
            }
            @default {
              <input [formControlName]="field.name" [maxlength]="field.max || 200" [inputMode]="isOfFigures(field) ? 'numeric' : 'text'"
                [appAllowed]="isOfFigures(field) ? figures : anything" (blur)="answered.emit(field.name)">
            }
          }
        </app-field>
      }
    </div>
  `,
})
export class LicenceFields {
  private readonly common = inject(cmnServices);
  protected readonly figures = FIGURES;
  /**
   * Matches at the start of whatever text there is, the empty one included, so it holds nothing
   * back.
   */
  protected readonly anything = /^/;

  @Input({ required: true }) form = new FormGroup({}) as FormGroup;
  @Input({ required: true }) fields: LicenceField[] = [];
  /** The options of the lists, by the fields' names. */
  @Input() lists: Record<string, DropDown[]> = {};
  /** The citizen has chosen something, or left a text. */
  @Output() readonly answered = new EventEmitter<string>();

  /**
   * A field without a `check` gives false here, and so gets the text keyboard and the pattern that
   * matches everything.
   */
  protected isOfFigures({ check }: LicenceField): boolean {
    return OF_FIGURES.includes(check);
  }

  /**
   * The message for a mobile number also needs the control itself, the others only the
   * translations. A check without a case, such as `figures`, gives an empty text.
   */
  protected messageOf({ name, label, check }: LicenceField): string {
    switch (check) {
      case 'name': return this.common.translateKey('VALID_NAME', [this.common.translateKey(label)]);
      case 'email': return emailMessage(this.common);
      case 'mobile': return mobileMessage(this.common, this.form.controls[name]);
      case 'pan': return this.common.translateKey('PAN_VALID_MSG');
      case 'pincode': return this.common.translateKey('PINCODE_VALID_MSG');
      default: return '';
    }
  }
}
