/*
 * Draws one group of fields for each row of a FormArray that belongs to the parent form. Typing
 * and removing change that array directly, while adding is only announced, so the parent has to
 * build the new row.
 */
import { Component, EventEmitter, Input, Output } from '@angular/core';
import { FormArray, ReactiveFormsModule } from '@angular/forms';
import { Field } from '../../components/field/field.component';
import { RowList } from '../../components/row-list/row-list.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { DropDown } from '../../model/common/drop-down';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Registrations of the firm under other acts. The two forms call the number of such a registration differently. */
@Component({
  selector: 'app-act-rows',
  imports: [Field, ReactiveFormsModule, RowList, SearchableChoice, TranslatePipe],
  template: `
    <app-row-list [rows]="rows" [heading]="'REG_ACT_DETAILS' | translate" (add)="add.emit()"
      (remove)="rows.removeAt($event)">
      <ng-template let-row>
        <div [formGroup]="row">
          <app-field [label]="'REG_ACT' | translate" [control]="row.controls.actCode">
            <app-searchable-choice formControlName="actCode" [options]="acts"></app-searchable-choice></app-field>
          <app-field [label]="'NEWSHOPS_EST_REG_NO' | translate" [control]="row.controls[numberKey]">
            <input [formControlName]="numberKey" maxlength="20"></app-field>
          <app-field [label]="'NEWSHOPS_EST_REG_DATE' | translate" [control]="row.controls.actRegDate">
            <input type="date" formControlName="actRegDate"></app-field>
        </div>
      </ng-template>
    </app-row-list>
  `,
})
export class ActRows {
  /**
   * Each row must be a group with the controls actCode and actRegDate and the one that numberKey
   * names, since the template binds to all three.
   */
  @Input({ required: true }) rows!: FormArray;
  @Input({ required: true }) acts: DropDown[] = [];
  /**
   * Used both to find the control for the field and to bind the input, so it must match the
   * control's name exactly.
   */
  @Input({ required: true }) numberKey = '';
  @Output() readonly add = new EventEmitter<void>();
}
