import { Injectable, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { EstateDue } from '../../../model/estate/estate';
import { formControls } from '../../../model/dynamicform/form-control';
import { Reply } from '../../common/http/backend';
import { cmnServices } from '../../common/services/services.service';
import { discountFault, payLists, runAfterTap } from '../../estate/dues';
import { EstateDuesKind, EstatePayment, INSTALMENTS, RENT } from '../../estate/estate-payment';
import { DepartmentRules } from '../department-rules';
import { FormPage } from '../form-page';

/** The rules of the estate forms: dues are ticked from the oldest on, and paid on the portal's page. */
@Injectable()
export class DyEstateService implements DepartmentRules {
  [hook: string]: unknown;
  private readonly common = inject(cmnServices);
  private readonly payment = inject(EstatePayment);
  private page!: FormPage;

  onPageLoad(_form: FormGroup, page: FormPage): void {
    this.page = page;
  }

  calculateAmtToPay(_row: Reply, _list: formControls, position: number): boolean {
    return this.tap(RENT, position);
  }

  calculateAmtToPayInstallment(_row: Reply, _list: formControls, position: number): boolean {
    return this.tap(INSTALMENTS, position);
  }

  /** False when the discount leaves nothing to pay. */
  chkDiscount(form: FormGroup): boolean {
    const fault = discountFault(this.dues.slice(0, this.run), form.getRawValue());
    if (fault) {
      void this.common.tell(fault);
    }
    return !fault;
  }

  /** The form is sent here, as a payment: there is nothing left for the form to send. */
  proceedToPayRent(form: FormGroup): false {
    if (this.isAnyTicked()) {
      this.pay(RENT, form, {});
    }
    return false;
  }

  proceedToPayInstallment(form: FormGroup): false {
    if (this.isAnyTicked() && this.chkDiscount(form)) {
      this.pay(INSTALMENTS, form, { userId: this.common.getUserDetails().userId, langId: '1' });
    }
    return false;
  }

  private get rows(): Reply[] {
    return (this.page.searchControl?.searchList ?? []) as Reply[];
  }

  /** Every row of the list keeps the due that it shows. */
  private get dues(): EstateDue[] {
    return this.rows.map((row) => row['hidden'] as EstateDue);
  }

  /** How many dues are ticked, from the oldest on. */
  private get run(): number {
    return this.page.selectedStatusList.length;
  }

  /** The list turns the tapped row itself when the answer is true. */
  private tap(kind: EstateDuesKind, position: number): boolean {
    const run = runAfterTap(this.run, position);
    if (run === undefined) {
      this.common.showToast(this.common.translateKey('DO_THE_PAY_PREV_MONTH'), undefined, 'top', undefined, true,
        this.common.translateKey('Ok'));
      return false;
    }
    this.page.unselect(this.rows.slice(position + 1));
    const { form } = this.page;
    fill(form, kind.fields(this.dues.slice(0, run), form.getRawValue()));
    return true;
  }

  private isAnyTicked(): boolean {
    if (!this.run) {
      this.common.showToast(this.common.translateKey('SELECT_AMT_TO_PAY'));
    }
    return this.run > 0;
  }

  private pay(kind: EstateDuesKind, form: FormGroup, sender: Reply): void {
    fill(form, { createdBy: this.common.getUserDetails().userId, createdPostCode: '10', ...sender });
    const record = { ...form.getRawValue(), ...payLists(this.dues, this.run, kind.name) };
    void this.payment.pay(kind, record, this.page.navCtrl, 'SUBMIT_REQ');
  }
}

function fill(form: FormGroup, fields: Reply): void {
  Object.entries(fields).forEach(([key, value]) => form.controls[key]?.setValue(value));
}
