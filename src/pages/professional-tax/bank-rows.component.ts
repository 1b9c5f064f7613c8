/*
 * Draws a list of bank accounts for the page that owns them, one group of fields for each row. It
 * works directly on the rows it is given and keeps no copy, so what is typed here is at once part
 * of the owner's form. Removing a row happens here, but adding one and looking up a bank are left
 * to the owner through events.
 */
import { Component, EventEmitter, Input, Output } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { RowList } from '../../components/row-list/row-list.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { FormRows } from '../common/wizard/form-rows';

/** Bank accounts: the MICR code names the bank and its branch. */
@Component({
  selector: 'app-bank-rows',
  imports: [Field, NumberText, ReactiveFormsModule, RowList, TranslatePipe],
  template: `
    <app-row-list [rows]="rows" [heading]="'BANK_DETAILS' | translate" (add)="add.emit()" (remove)="rows.removeAt($event)">
      <ng-template let-row let-i="index">
        <div [formGroup]="row">
          <app-field [label]="'MICR_CODE' | translate" [control]="row.controls.mircCode" [required]="needed">
            <input formControlName="mircCode" type="tel" appNumber="figures" (blur)="micrLeft.emit(i)"></app-field>
          <app-field [label]="'IFSC_CODE' | translate"><input formControlName="ifscCode"></app-field>
          <app-field [label]="'BANK_NAME' | translate"><input formControlName="bankCodeName"></app-field>
          <app-field [label]="'BRANCH_NAME' | translate"><input formControlName="branchCodeName"></app-field>
          <app-field [label]="'ACCOUNT_NUMBER' | translate" [control]="row.controls.accountNo" [required]="needed">
            <input formControlName="accountNo" type="tel" appNumber="figures"></app-field>
        </div>
      </ng-template>
    </app-row-list>
  `,
})
export class BankRows {
  /**
   * The owner's own form array. Its validators come from there as well; the needed flag below only
   * passes the required mark to the code and account number fields.
   */
  @Input({ required: true }) rows!: FormRows;
  /** Whether there has to be an account. */
  @Input() needed = false;
  /**
   * Emitted without adding anything, because the owner first checks whether the present rows allow
   * another one.
   */
  @Output() readonly add = new EventEmitter<void>();
  /** The position of the row whose MICR code was left. */
  @Output() readonly micrLeft = new EventEmitter<number>();
}
