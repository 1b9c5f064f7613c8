/*
 * Shows one pair of number fields for each row of a list that the parent owns. Removing a row
 * changes that list directly, whereas adding is only announced through an event, so the parent
 * decides whether a row may be added and how.
 */
import { Component, EventEmitter, Input, Output } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Field } from '../../components/field/field.component';
import { RowList } from '../../components/row-list/row-list.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { text } from '../common/wizard/fields';
import { FormRows } from '../common/wizard/form-rows';

/** Other businesses under the same tax number: one of the two numbers is enough. */
export function tenementRow(): FormGroup {
  // Neither control is marked as needed, since either may stay blank. The template looks both up
  // by these names, so a rename has to be made there too.
  return new FormGroup({ ecTenementNumber: text(), ecSELicenseNo: text() });
}

@Component({
  selector: 'app-tenement-rows',
  imports: [Field, ReactiveFormsModule, RowList, TranslatePipe],
  template: `
    <app-row-list [rows]="rows" [heading]="'TENEMENT_DETAILS' | translate" (add)="add.emit()"
      (remove)="rows.removeAt($event)">
      <ng-template let-row>
        <div [formGroup]="row">
          <app-field [label]="'APPLICANTREGISTRATION_TENEMENT_NUMBER' | translate" [control]="row.controls.ecTenementNumber">
            <input formControlName="ecTenementNumber" maxlength="20"></app-field>
          <app-field [label]="'RENEWSHOPS_EST_LIC_NO' | translate" [control]="row.controls.ecSELicenseNo">
            <input formControlName="ecSELicenseNo" maxlength="20"></app-field>
        </div>
      </ng-template>
    </app-row-list>
  `,
})
export class TenementRows {
  /**
   * This is the parent's own list, not a copy: a row removed here is gone from the parent's form
   * as well.
   */
  @Input({ required: true }) rows!: FormRows;
  @Output() readonly add = new EventEmitter<void>();
}
