/*
 * Collects an employer's registration in one form that holds three repeating lists: bank accounts,
 * acts and employees. Look-ups run on the whole form or on a single employee row, and a look-up on
 * a row ends in a new count of that row and of the totals. isComplete tells whether the fields and
 * both dates hold; save counts once more and turns the form into the request.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { AmountText } from '../../components/field/amount-text.directive';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { RowList } from '../../components/row-list/row-list.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { RcRegistration } from '../../model/professional-tax/registrations';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { rcprofessionaltaxservice } from '../../services/professional-tax/rcprofessionaltax.service';
import { ENROLLED_TENEMENT, ENROLMENT, SALARY_TAX } from '../../services/professional-tax/tax-look-ups';
import {
  EmployeeRow, OTHER_EMPLOYEE_CLASS, OTHER_OWNER_TYPE, commencementFault, employeeTotals, hiddenFields, rcDateFault,
  rowTotal, withoutDay,
} from '../../services/professional-tax/tax-rules';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { COUNT, needed, neededInRow, shown, text } from '../common/wizard/fields';
import { FormRows, TO_STORE, fieldsOf } from '../common/wizard/form-rows';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome } from '../common/wizard/wizard-page';
import { ActRows } from './act-rows.component';
import { BankRows } from './bank-rows.component';
import { FirmAddress } from './firm-address.component';
import { TaxRegistrationPage, firmFields } from './registration-page';

/** Registers an employer who is enrolled already, with what it pays for its employees. */
@Component({
  selector: 'page-rcregistration',
  imports: [ActRows, AmountText, BankRows, ChecklistPage, Field, FirmAddress, FormSlide, NumberText,
    ReactiveFormsModule, RowList, SearchableChoice, TranslatePipe, WizardFrame],
  templateUrl: './rc-registration.page.html',
})
export class RcRegistrationPage extends TaxRegistrationPage implements OnInit {
  private readonly service = inject(rcprofessionaltaxservice);
  /**
   * Undefined until the view has rendered the address, which is why isComplete falls back to an
   * empty list.
   */
  @ViewChild(FirmAddress) private readonly firm?: FirmAddress;
  protected readonly successKey = 'PROF_RC_DETAIL_SUCCESS_MSG';
  protected readonly dayKey = 'rcRegDate';

  /**
   * Both lists must stay above form, because class fields are set in the order they are written
   * and form takes them in. The bankdetails of the base class are ready even earlier.
   */
  readonly RegistrationActDetails = new FormRows('REG_ACT_DETAILS', actRow);
  readonly EmpDetails = new FormRows('EMP_DETAILS', employeeRow);

  readonly form = new FormGroup({
    ulbCode: needed(this.userDetails.ulbCode ?? ''), pecNo: needed(), rcRegDate: shown(this.today), tenementNo: text(),
    seLicenseNo: text(), ownerFirstName: needed('', KelmoraValidators.validName),
    estName: needed(), ownerType: needed(), ownerTypeDesc: needed(),
    empClassCode: needed(), otherEmpClassDesc: needed(), commDate: needed(), rcDate: needed(),
    ...firmFields(),
    ecPfsnlTaxId: shown(), ownerMiddleName: shown(), ownerLastName: shown(),
    bankdetails: this.bankdetails, RegistrationActDetails: this.RegistrationActDetails, EmpDetails: this.EmpDetails,
    totalNoOfEmp: shown('0'), totalTaxAmount: shown('0'),
  }) as FormGroup;

  /**
   * String lets a code match whether the form holds it as a number or as text.
   */
  get isOtherOwner(): boolean {
    return String(this.form.value.ownerType) === OTHER_OWNER_TYPE;
  }

  get isOtherClass(): boolean {
    return String(this.form.value.empClassCode) === OTHER_EMPLOYEE_CLASS;
  }

  /**
   * The base class asks for the ulbCode and actCode lists, and three more are added here. None is
   * awaited, so the page does not wait for them to arrive.
   */
  override ngOnInit(): void {
    super.ngOnInit();
    this.offer('ownerType', '2900009');
    this.offer('empClassCode', '2900000');
    void this.offered.load('salaryRangeCode', () =>
      this.common.getDropDownFromDB(this.common.langId, 'PFSNL_TAX_SALARY_RANGE_MST'));
  }

  // --- the enrolment ---

  async getPECDetails(): Promise<void> {
    await this.lookUp(ENROLMENT);
  }

  async chkTenementDetails(): Promise<void> {
    await this.lookUp(ENROLLED_TENEMENT);
  }

  // --- dates ---

  compareDate(isSubmit = false): boolean {
    // A changed commencement date empties rcDate, which has to be chosen again. On submit it must
    // stay, or isComplete would wipe the very date that compareRCDate checks next.
    if (!isSubmit) {
      this.form.patchValue({ rcDate: '' });
    }
    return this.accepts(withoutDay(this.form, commencementFault(this.form.value.commDate, this.today)));
  }

  compareRCDate(): boolean {
    // Must come before the raw values are read: a form opened on the 4th and submitted on the 5th
    // is then judged with the 5th as its rcRegDate.
    this.keepDay();
    // Raw values include disabled controls, which form.value leaves out.
    return this.accepts(withoutDay(this.form, rcDateFault(this.form.getRawValue(), this.say)));
  }

  // --- employees ---

  async getTax(position: number): Promise<void> {
    // Holds the row itself, since its position can change during the look-up. If row 0 is removed
    // while row 2 waits, indexOf finds the waiting row at 1 and the total lands in the right
    // place.
    const row = this.EmpDetails.at(position);
    await this.lookUp(SALARY_TAX, row);
    this.countTotalAmt(this.EmpDetails.controls.indexOf(row));
  }

  /**
   * The row's own total is written first, because the totals of the form are then counted from the
   * raw values of the rows.
   */
  countTotalAmt(position: number): void {
    const row = this.EmpDetails.at(position);
    row.patchValue({ totalAmount: rowTotal(row.getRawValue() as EmployeeRow) });
    this.recountTotalEmpTax();
  }

  private recountTotalEmpTax(): void {
    this.form.patchValue(employeeTotals(this.EmpDetails.getRawValue() as EmployeeRow[]));
  }

  // --- rows ---

  addEmpDetails(): void {
    // A new row is added only when the check of the existing rows passes, so unfinished rows do
    // not pile up.
    if (this.common.validateAllFormArray(this.EmpDetails, 'EMPLOYEE_VALID_MSG')) {
      this.EmpDetails.addBlank();
    }
  }

  /**
   * The totals still include the removed row until they are counted again.
   */
  removeEmpDetails(position: number): void {
    this.EmpDetails.removeAt(position);
    this.recountTotalEmpTax();
  }

  protected isComplete(): boolean {
    // Fields that the present choices hide, or that the address does not need, are passed along as
    // exceptions; otherwise an empty field nobody can see could block the form.
    const hidden = [...hiddenFields(this.form.value), ...(this.firm?.place.unneeded() ?? [])];
    // Checks stop at the first that fails, so the dates are looked at only once the fields are
    // valid. The true keeps rcDate from being emptied.
    return this.isFormValid(hidden) && this.compareDate(true) && this.compareRCDate();
  }

  /**
   * Gives undefined when the service ends without an answer. Otherwise the answer is passed on
   * with its ackReceiptNo as number.
   */
  protected async save(checklistId?: string): Promise<SaveOutcome | undefined> {
    // Has to run before fieldsOf, so that the request is built from fresh totals.
    this.recountTotalEmpTax();
    const fields = fieldsOf(this.form);
    // Later entries win. The envelope replaces an empty fax or landline number with '0', and
    // hidden fields become undefined even if something was typed before they were hidden. The
    // three lists are added last under the names used in the request.
    const saved = await firstValueFrom(this.service.saveRCProfessionalReg(Object.assign(new RcRegistration(), fields, {
      ...this.envelope('handleSaveRcRegistration', checklistId),
      ownerMiddleName: fields['ownerMiddleName'] || '',
      ...Object.fromEntries(hiddenFields(fields).map((name) => [name, undefined])),
      pfsnlTaxEmployersBankDtlsBean: this.bankdetails.values(TO_STORE),
      pfsnlTaxRegActTxnDtlsBean: this.RegistrationActDetails.values(TO_STORE),
      pfsnlTaxEmployersEmployeeDtlsBean: this.EmpDetails.values(TO_STORE),
    })), { defaultValue: undefined });
    return saved && { ...saved, number: saved.ackReceiptNo };
  }
}

/**
 * An act's three fields use the rule for rows, while an employee row uses the plain needed, which
 * does not wait for the row to be begun.
 */
function actRow(): FormGroup {
  return new FormGroup({ actCode: neededInRow(), regNo: neededInRow(), actRegDate: neededInRow() });
}

function employeeRow(): FormGroup {
  return new FormGroup({
    salaryRangeCode: needed(), noOfEmp: needed('', COUNT),
    tax: shown(), totalAmount: shown(),
  });
}
