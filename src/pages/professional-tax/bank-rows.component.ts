import { Component, EventEmitter, Input, Output } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { Field } from '../../components/field/field.component';
import { RowList } from '../../components/row-list/row-list.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import type { TaxRegistrationPage } from './registration-page';

/** Bank accounts: the MICR code names the bank and its branch. */
@Component({
  selector: 'app-bank-rows',
  imports: [Field, ReactiveFormsModule, RowList, TranslatePipe],
  template: `
    <app-row-list [rows]="page.bankdetails" [heading]="'BANK_DETAILS' | translate" (add)="add.emit()"
      (remove)="page.bankdetails.removeAt($event)">
      <ng-template let-row let-i="index">
        <div [formGroup]="row">
          <app-field [label]="'MICR_CODE' | translate" [control]="row.controls.mircCode">
            <input formControlName="mircCode" type="tel" maxlength="9" (blur)="page.getDetailsFromMICRCode(i)"></app-field>
          <app-field [label]="'IFSC_CODE' | translate"><input formControlName="ifscCode"></app-field>
          <app-field [label]="'BANK_NAME' | translate"><input formControlName="bankCodeName"></app-field>
          <app-field [label]="'BRANCH_NAME' | translate"><input formControlName="branchCodeName"></app-field>
          <app-field [label]="'ACCOUNT_NUMBER' | translate" [control]="row.controls.accountNo">
            <input formControlName="accountNo" type="tel" maxlength="16"></app-field>
        </div>
      </ng-template>
    </app-row-list>
  `,
})
export class BankRows {
  @Input({ required: true }) page!: TaxRegistrationPage;
  @Output() readonly add = new EventEmitter<void>();
}
