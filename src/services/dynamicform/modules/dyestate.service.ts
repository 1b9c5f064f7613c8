import { Injectable, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { amountOf, rupees } from '../../../common/util/rupees';
import { EstateDue } from '../../../model/estate/estate';
import { formControls } from '../../../model/dynamicform/form-control';
import { Reply } from '../../common/http/backend';
import { Toasts } from '../../common/services/toasts';
import {
  DUES_LIST, discountFault, dueDay, foundBy, instalmentFault, payLists, rentFault, runAfterTap, tapFault,
} from '../../estate/dues';
import { EstateDuesKind, EstatePayment, INSTALMENTS, RENT } from '../../estate/estate-payment';
import { FormRules, fill } from '../rule-tools';

/** The forms that show what is due, and why they may not open. */
const DUES_FORMS: Record<number, { kind: EstateDuesKind; faultIn: (found: Reply) => string | undefined }> = {
  47: { kind: INSTALMENTS, faultIn: instalmentFault }, 49: { kind: RENT, faultIn: rentFault },
};
const AMOUNTS = ['renAmt', 'instalmnttotalAmount', 'penalty', 'totalAmtToPay'];

/** The rules of the estate forms: dues are ticked from the oldest on, and paid on the portal's page. */
@Injectable()
export class DyEstateService extends FormRules {
  private readonly payment = inject(EstatePayment);
  private readonly toasts = inject(Toasts);

  refusalOf(appId: number, record: Reply): string | undefined {
    return DUES_FORMS[appId]?.faultIn(record);
  }

  preloadFor(appId: number, record: Reply): Reply {
    const [number] = DUES_FORMS[appId]?.kind.keys ?? [];
    return number ? foundBy(number, this.value(number), record) : record;
  }

  calculateAmtToPay(_row: Reply, _list: formControls, position: number): boolean {
    return this.tap(RENT, position);
  }

  calculateAmtToPayInstallment(_row: Reply, _list: formControls, position: number): boolean {
    return this.tap(INSTALMENTS, position);
  }

  shownRow(row: Reply): Reply {
    const amounts = AMOUNTS.filter((field) => amountOf(row[field]) !== undefined)
      .map((field) => [field, rupees(row[field])]);
    const month = row['monthName'] && { monthName: this.text(row['monthName']) };
    return { ...row, ...month, ...Object.fromEntries(amounts), dueDate: dueDay(row['dueDate']) };
  }

  /** False when the discount leaves nothing to pay. */
  chkDiscount(form: FormGroup): boolean {
    return this.accepts(discountFault(this.dues.slice(0, this.run), form.getRawValue()));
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
    const fault = tapFault(this.dues, this.run, position, kind.amount);
    if (fault) {
      this.common.showToast(this.text(fault), undefined, 'top', undefined, true, this.text('Ok'));
      return false;
    }
    // What was said of another tick is settled.
    this.toasts.pageChanged();
    this.page.unselect(this.rows.slice(position + 1));
    fill(this.form, kind.fields(this.dues.slice(0, runAfterTap(this.run, position)), this.form.getRawValue()));
    return true;
  }

  mayLeave(page: formControls[]): boolean {
    return !page.some(({ searchPreloadedList }) => searchPreloadedList === RENT.list) || this.isAnyTicked('SELECT_RENT');
  }

  private isAnyTicked(otherwise = 'SELECT_AMT_TO_PAY'): boolean {
    if (!this.run) {
      this.common.showToast(this.text(otherwise));
    }
    return this.accepts(this.run ? undefined : { field: DUES_LIST });
  }

  private pay(kind: EstateDuesKind, form: FormGroup, sender: Reply): void {
    fill(form, { createdBy: this.common.getUserDetails().userId, createdPostCode: '10', ...sender });
    const record = { ...form.getRawValue(), ...payLists(this.dues, this.run, kind.name) };
    void this.payment.pay(kind, record, this.page.navCtrl, 'SUBMIT_REQ');
  }
}
