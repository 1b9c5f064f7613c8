import { Component, Input, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { AllowedText, FIGURES } from '../../../components/field/allowed-text.directive';
import { Field } from '../../../components/field/field.component';
import { SearchableChoice } from '../../../components/searchable-choice/searchable-choice.component';
import { DropDown } from '../../../model/common/drop-down';
import { emailMessage, mobileMessage } from '../../../services/common/services/field-messages';
import { cmnServices } from '../../../services/common/services/services.service';
import { TranslatePipe } from '../../../services/common/translate/translate.pipe';
import { TableField } from './table-fields';

const OF_FIGURES: TableField['check'][] = ['mobile', 'pincode', 'figures'];

/** The page to which the fields belong: it provides itself under this name. */
export abstract class TableForm {
  abstract readonly form: FormGroup;
  /** The options of the lists, by the fields' names. */
  abstract readonly lists: Record<string, DropDown[]>;
  /** The citizen has chosen something, or left a text. */
  abstract onAnswer(field: string): void;
}

/** A stretch of a form, drawn from its table: `<app-table-fields [fields]="FIELDS.applicant">`. */
@Component({
  selector: 'app-table-fields',
  imports: [AllowedText, Field, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  template: `
    <div [formGroup]="group">
      @for (field of fields; track field.name) {
        <app-field [label]="field.label | translate" [control]="group.controls[field.name]"
          [required]="!!field.isNeeded || !!field.isMarked" [message]="messageOf(field)">
          @switch (field.kind) {
            @case ('list') {
              <app-searchable-choice [formControlName]="field.name" [options]="host.lists[field.name] || []"
                (picked)="host.onAnswer(field.name)"></app-searchable-choice>
            }
            @case ('day') {
              <input type="date" [formControlName]="field.name" (change)="host.onAnswer(field.name)">
            }
            @default {
              <input [formControlName]="field.name" [maxlength]="field.max || 200"
                [inputMode]="isOfFigures(field) ? 'numeric' : 'text'"
                [appAllowed]="isOfFigures(field) ? figures : anything" (blur)="host.onAnswer(field.name)">
            }
          }
        </app-field>
      }
    </div>
  `,
})
export class TableFields {
  private readonly common = inject(cmnServices);
  protected readonly figures = FIGURES;
  protected readonly anything = /^/;

  protected readonly host = inject(TableForm);
  @Input({ required: true }) fields: TableField[] = [];
  /** A repeated row of the form, where the fields stand in one. */
  @Input() row?: FormGroup;

  protected get group(): FormGroup {
    return this.row ?? this.host.form;
  }

  protected isOfFigures({ check }: TableField): boolean {
    return OF_FIGURES.includes(check);
  }

  protected messageOf({ name, label, check }: TableField): string {
    switch (check) {
      case 'name': return this.common.translateKey('VALID_NAME', [this.common.translateKey(label)]);
      case 'email': return emailMessage(this.common);
      case 'mobile': return mobileMessage(this.common, this.group.controls[name]);
      case 'pan': return this.common.translateKey('PAN_VALID_MSG');
      case 'pincode': return this.common.translateKey('PINCODE_VALID_MSG');
      default: return '';
    }
  }
}
