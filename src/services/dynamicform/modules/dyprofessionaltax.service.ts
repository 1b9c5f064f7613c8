import { Injectable } from '@angular/core';
import { AbstractControl, FormGroup } from '@angular/forms';
import { Reply } from '../../common/http/backend';
import {
  BANK, ENROLLED_TENEMENT, ENROLMENT, LICENCE, PROFESSION, SALARY_TAX,
} from '../../professional-tax/tax-look-ups';
import {
  EmployeeRow, PAN_ACT, employeeTotals, hiddenFields, isCommencementAllowed, isExempt, isRcDateAllowed, phoneOf,
  repeatsSalaryRange, rowTotal,
} from '../../professional-tax/tax-rules';
import { FormPage } from '../form-page';
import { FormRules, fill, rowAt, rowsOf } from '../rule-tools';

/** The form that changes a profession's category asks for that and its amount anew. */
const CATEGORY_UPDATE = 20;
const PHONES = ['ownerLandlineNumber', 'ownerFaxNumber', 'phoneNo', 'fax'];

/** The rules of the professional-tax forms: look-ups that fill them, dates, sums and who is exempt. */
@Injectable()
export class DyProfessionalTaxService extends FormRules {
  readonly lookUps = [ENROLMENT, PROFESSION];

  override onPageLoad(form: FormGroup, component: FormPage): void {
    super.onPageLoad(form, component);
    // Whole records of the search's answer, which the form has taken apart already.
    component.removePerameter(['pfsnlTaxEstAddDtlsBean', 'pfsnlTaxResAddDtlsBean']);
    PHONES.forEach((key) => form.controls[key]?.setValue(phoneOf(form.controls[key].value)));
  }

  sent(values: Reply): Reply {
    return { ...values, ...Object.fromEntries(hiddenFields(values).map((key) => [key, null])) };
  }

  preloadFor(appId: number, record: Reply): Reply {
    return appId === CATEGORY_UPDATE ? { ...record, totalAmount: undefined, professionSubCatCode: undefined } : record;
  }

  // --- look-ups ---

  async chkTenementDetails(form: FormGroup): Promise<void> {
    if (!this.value('tenementNo')) {
      void this.common.tell('TENEMENT_INVALID_MSG', 'Info');
    }
    await this.fillFrom(ENROLLED_TENEMENT, form);
  }

  getSubCatFromProfCatCode(form: FormGroup): Promise<unknown> {
    return this.fillFrom(PROFESSION, form);
  }

  getLicenseDetails(form: FormGroup): Promise<unknown> {
    return this.fillFrom(LICENCE, form);
  }

  async getTax(form: FormGroup, list: string, position: number): Promise<void> {
    const rows = rowsOf(form, list);
    const row = rows.at(position);
    if (repeatsSalaryRange(rows.getRawValue() as EmployeeRow[], position)) {
      row.controls['salaryRangeCode'].setValue('');
      void this.common.tell('Same salary range not allowed', 'Invalid');
    }
    await this.fillFrom(SALARY_TAX, row);
    this.countTotalAmt(form, list, rows.controls.indexOf(row));
  }

  async getBankDetails(form: FormGroup, list: string, position: number): Promise<void> {
    const row = rowsOf(form, list).at(position);
    if (!row.controls['bankCodeName']?.value) {
      // A stored account without its bank needs the answer as much as a new one.
      row.controls['mircCode'].markAsDirty();
    }
    await this.fillFrom(BANK, row);
    this.page.enableControl(['accountNo']);
  }

  // --- dates ---

  checkDate(form: FormGroup): boolean {
    return this.refuseFuture(form.controls['birthDate']);
  }

  CompareDate(form: FormGroup, list: string, position: number): void {
    this.refuseFuture(rowAt(form, list, position)['actRegDate']);
  }

  private refuseFuture(date: AbstractControl | undefined): boolean {
    const allowed = !!date && this.common.valideDate(date.value);
    if (date && !allowed) {
      date.setValue('');
    }
    return allowed;
  }

  compareDate(form: FormGroup): boolean {
    return this.checkCommencement(form, 'registrationDate');
  }

  compareCommRegDateForRC(form: FormGroup): boolean {
    return this.checkCommencement(form, 'rcRegDate');
  }

  private checkCommencement(form: FormGroup, registrationKey: string): boolean {
    const [commencement, registration] = [form.controls['commDate'], form.controls[registrationKey]];
    if (!commencement || !registration) {
      return false;
    }
    const allowed = isCommencementAllowed(commencement.value, registration.value);
    if (!allowed) {
      void this.common.tell('COMM_DATE_VALIDATION_MSG', 'Alert');
      commencement.setValue('');
    }
    return allowed;
  }

  compareRCDate(form: FormGroup): boolean {
    const { commDate, rcRegDate, rcDate } = form.controls;
    const fault = !commDate?.value
      ? this.common.translateKey('SELECT_MSG', [this.text('APPLICANTREGISTRATION_COMMENCEMENT_DATE')])
      : isRcDateAllowed(rcDate?.value, commDate.value, rcRegDate?.value) ? undefined : this.text('RC_DATE_VALIDATION_MSG');
    if (fault) {
      rcDate?.setValue('');
      void this.common.tell(fault);
    }
    return !fault;
  }

  // --- rows ---

  countTotalAmt(form: FormGroup, list: string, position: number): void {
    const row = rowsOf(form, list).at(position);
    fill(row, { totalAmount: rowTotal(row.getRawValue() as EmployeeRow) });
    this.recountTotalEmpTax(form, list);
  }

  recountTotalEmpTax(form: FormGroup, list: string): void {
    fill(form, employeeTotals(rowsOf(form, list).getRawValue() as EmployeeRow[]));
  }

  verifyPANCard(form: FormGroup, list: string, position: number): boolean {
    const { actCode, registrationNo } = rowAt(form, list, position);
    const refused = String(actCode?.value) === PAN_ACT && !this.common.PANCardValidator(registrationNo?.value);
    if (refused) {
      registrationNo.setValue('');
      void this.common.tell('PAN_VALID_MSG', 'Alert');
    }
    return !refused;
  }

  verifyRegActDetail(form: FormGroup, list: string, position: number): boolean {
    const fields = { ...rowAt(form, list, position) };
    delete fields['operationFlag'];
    return this.verifyPANCard(form, list, position)
      && this.common.checkFormArray(fields, this.text('REG_ACT_DETAILS'), true);
  }

  chkBankDetaiandAdd(form: FormGroup, list: string, position: number): boolean {
    const hasAccount = !!rowAt(form, list, position)['accountNo']?.value;
    if (!hasAccount) {
      this.common.showToast(this.text('PROVIDE_ACC_NO'));
    }
    return hasAccount;
  }

  /** What is asked before another row is added, is asked of each that is sent. */
  isRowComplete(form: FormGroup, list: string, position: number): boolean {
    const row = rowAt(form, list, position);
    return (!row['accountNo'] || this.chkBankDetaiandAdd(form, list, position))
      && (!row['registrationNo'] || this.verifyRegActDetail(form, list, position));
  }

  // --- exemption ---

  validatePer(form: FormGroup): void {
    if (Number(form.controls['disabilityPerc']?.value) > 100) {
      void this.common.tell('INVALID_PERCENTAGE', 'Invalid');
      form.controls['disabilityPerc'].setValue(0);
    }
  }

  validateAgeAndDisability(form: FormGroup): boolean {
    const exempt = isExempt(form.controls['age']?.value, form.controls['disabilityPerc']?.value);
    if (!exempt) {
      void this.common.tell('AGE_AND_DISABILITY_MSG', 'Alert');
    }
    return exempt;
  }
}
