import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormArray, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { KelmoraValidators, patternValidator } from '../../common/validators/kelmora-validators';
import { parseDay, toIsoDay } from '../../common/util/days';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { RowList } from '../../components/row-list/row-list.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide, FormSlides } from '../../components/slides/form-slides.component';
import { SlideButtons } from '../../components/slides/slide-buttons.component';
import { DropDown } from '../../model/common/drop-down';
import { RcRegistration } from '../../model/professional-tax/registrations';
import { Reply } from '../../services/common/http/backend';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { rcprofessionaltaxservice } from '../../services/professional-tax/rcprofessionaltax.service';
import {
  EmployeeRow, OTHER_EMPLOYEE_CLASS, OTHER_OWNER_TYPE, employeeTotals, isCommencementAllowed, isRcDateAllowed, rowTotal,
} from '../../services/professional-tax/tax-rules';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { SaveOutcome } from '../common/wizard/wizard-page';
import { ActRows } from './act-rows.component';
import { BankRows } from './bank-rows.component';
import { FirmAddress } from './firm-address.component';
import { RowRule, TaxRegistrationPage, bankRow, firmFields, needed, shown, text } from './registration-page';

/** Fields of an enrolment that fill the employer's form. */
const ENROLMENT_FIELDS: [to: string, from: string][] = [
  ['pecNo', 'pfsnlTaxNo'], ['ecPfsnlTaxId', 'pfsnlTaxId'], ['tenementNo', 'tenementNumber'], ['seLicenseNo', 'seLicenseNo'],
  ['ownerFirstName', 'applFirstName'], ['ownerMiddleName', 'applMiddleName'], ['ownerLastName', 'applLastName'],
  ['estName', 'estblismntName'], ['ownerType', 'empStatusCode'], ['ownerTypeDesc', 'otherEmpStatusDesc'],
  ...['houseName', 'streetName', 'areaName', 'estcountry', 'eststate', 'estcmnAddressDistrict', 'estcmnAddressCity',
    'pinCode', 'ownerMobileNumber', 'ownerEmailId', 'ownerFaxNumber', 'ownerLandlineNumber']
    .map((key): [string, string] => [key, key]),
];

/** Registers an employer who is enrolled already, with what it pays for its employees. */
@Component({
  selector: 'page-rcregistration',
  imports: [ActRows, BankRows, ChecklistPage, Field, FirmAddress, FormSlide, FormSlides, IonContent, PageHeader,
    ReactiveFormsModule, RowList, SearchableChoice, SlideButtons, TranslatePipe],
  templateUrl: './rc-registration.page.html',
})
export class RcRegistrationPage extends TaxRegistrationPage implements OnInit {
  private readonly service = inject(rcprofessionaltaxservice);
  @ViewChild(FirmAddress) private readonly firm?: FirmAddress;
  protected readonly successKey = 'PROF_RC_DETAIL_SUCCESS_MSG';
  employeeClasses: DropDown[] = [];
  salaryRanges: DropDown[] = [];

  readonly bankdetails = new FormArray([bankRow()]);
  readonly RegistrationActDetails = new FormArray([actRow()]);
  readonly EmpDetails = new FormArray([employeeRow()]);

  readonly form = new FormGroup({
    ulbCode: needed(this.userDetails.ulbCode ?? ''), pecNo: needed(), rcRegDate: shown(this.today), tenementNo: text(),
    seLicenseNo: text(), ownerFirstName: needed('', KelmoraValidators.validName),
    estName: needed('', KelmoraValidators.validName), ownerType: needed(), ownerTypeDesc: needed(),
    empClassCode: needed(), otherEmpClassDesc: needed(), commDate: needed(), rcDate: needed(),
    ...firmFields(),
    ecPfsnlTaxId: shown(), ownerMiddleName: shown(), ownerLastName: shown(),
    totalNoOfEmp: shown('0'), totalTaxAmount: shown('0'),
  }) as FormGroup;

  private readonly banks: RowRule = {
    list: this.bankdetails, headingKey: 'BANK_DETAILS', entered: ['mircCode', 'accountNo'],
    needed: ['mircCode', 'bankCodeName', 'branchCode'],
  };
  private readonly registrationActs: RowRule = {
    list: this.RegistrationActDetails, headingKey: 'REG_ACT_DETAILS', entered: ['actCode', 'regNo', 'actRegDate'],
    needed: ['actCode', 'regNo', 'actRegDate'],
  };
  private readonly employees: RowRule = {
    list: this.EmpDetails, headingKey: 'EMP_DETAILS', entered: ['salaryRangeCode', 'noOfEmp'],
    needed: ['salaryRangeCode', 'noOfEmp', 'tax'],
  };

  get isOtherOwner(): boolean {
    return String(this.form.value.ownerType) === OTHER_OWNER_TYPE;
  }

  get isOtherClass(): boolean {
    return String(this.form.value.empClassCode) === OTHER_EMPLOYEE_CLASS;
  }

  override ngOnInit(): void {
    super.ngOnInit();
    void this.descriptions('2900000').then((list) => (this.employeeClasses = list));
    void this.common.getDropDownFromDB(this.userDetails.langId ?? '1', 'PFSNL_TAX_SALARY_RANGE_MST')
      .then((list) => (this.salaryRanges = list));
  }

  // --- the enrolment ---

  async getPECDetails(): Promise<void> {
    const pecNo = String(this.form.value.pecNo ?? '').trim();
    if (pecNo) {
      this.form.patchValue({ ecPfsnlTaxId: '' });
      await this.takeEnrolment('pecNo', await this.lookUp(
        this.service.getPECDetails(this.request('getApplicantRegDetailsForRC', { pecNo }))));
    }
  }

  async chkTenementDetails(): Promise<void> {
    const tenementNo = String(this.form.value.tenementNo ?? '').trim();
    if (tenementNo) {
      await this.takeEnrolment('tenementNo', await this.lookUp(this.service.chkTenementDetail(this.request(
        'getCheckTenementNoForRCReg', { tenementNo, ecPfsnlTaxId: String(this.form.getRawValue().ecPfsnlTaxId ?? '') }))));
    }
  }

  /** A refused number is emptied, and only that; a lost answer leaves everything as it was. */
  private async takeEnrolment(asked: 'pecNo' | 'tenementNo', found: Reply | undefined): Promise<void> {
    if (!found) {
      return;
    }
    if (found['errorMsg'] || !found['pfsnlTaxId']) {
      this.form.controls[asked].setValue('');
      this.refuse(found['errorMsg'] || this.text('WRONG_PEC_MSG'), 'Error');
    } else if (found['isAvail'] === 'N') {
      this.form.controls['tenementNo'].setValue('');
      this.refuse(this.text('TENEMENT_NOT_ASS_PEC'));
    } else {
      const begun = parseDay(found['commDate']);
      this.form.patchValue({
        ...Object.fromEntries(ENROLMENT_FIELDS.map(([to, from]) => [to, found[from] ?? ''])),
        commDate: begun ? toIsoDay(begun) : '',
      });
      await this.firm?.place.refresh();
    }
  }

  // --- dates ---

  compareDate(isSubmit = false): boolean {
    const { commDate, rcDate, rcRegDate } = this.form.controls;
    if (!isSubmit) {
      rcDate.setValue('');
    }
    const allowed = isCommencementAllowed(commDate.value, rcRegDate.value);
    if (!allowed) {
      commDate.setValue('');
      this.refuse(this.text('COMM_DATE_VALIDATION_MSG'));
    }
    return allowed;
  }

  compareRCDate(): boolean {
    const { commDate, rcDate, rcRegDate } = this.form.controls;
    const fault = !commDate.value
      ? this.common.translateKey('SELECT_MSG', [this.text('APPLICANTREGISTRATION_COMMENCEMENT_DATE')])
      : isRcDateAllowed(rcDate.value, commDate.value, rcRegDate.value) ? undefined : this.text('RC_DATE_VALIDATION_MSG');
    if (fault) {
      rcDate.setValue('');
      this.refuse(fault);
    }
    return !fault;
  }

  // --- employees ---

  async getTax(position: number): Promise<void> {
    const row = this.EmpDetails.at(position);
    const salaryRangeCode = row.value['salaryRangeCode'];
    row.patchValue({ tax: '' });
    const found = salaryRangeCode
      ? await this.lookUp(this.service.getTax(this.request('getEmpPfsnlTaxAmount', { salaryRangeCode }))) : undefined;
    row.patchValue({ tax: found?.tax ?? '' });
    this.countTotalAmt(position);
    if (found) {
      this.sayRefusal(found.errorMsg, found);
    }
  }

  countTotalAmt(position: number): void {
    const row = this.EmpDetails.at(position);
    row.patchValue({ totalAmount: rowTotal(row.getRawValue() as EmployeeRow) });
    this.recountTotalEmpTax();
  }

  private recountTotalEmpTax(): void {
    this.form.patchValue(employeeTotals(this.EmpDetails.getRawValue() as EmployeeRow[]));
  }

  // --- rows ---

  addBankDetails(): void {
    this.addRow(this.banks, bankRow());
  }

  addRegistrationActDetails(): void {
    this.addRow(this.registrationActs, actRow());
  }

  addEmpDetails(): void {
    if (this.common.validateAllFormArray(this.EmpDetails, 'EMPLOYEE_VALID_MSG')) {
      this.EmpDetails.push(employeeRow());
    }
  }

  removeEmpDetails(position: number): void {
    this.EmpDetails.removeAt(position);
    this.recountTotalEmpTax();
  }

  protected isComplete(): boolean {
    const left = [
      ...(this.isOtherOwner ? [] : ['ownerTypeDesc']), ...(this.isOtherClass ? [] : ['otherEmpClassDesc']),
      ...(this.firm?.place.unneeded() ?? []),
    ];
    if (!this.common.validateFormGroup(this.form, left, true, true, ['ownerFirstName', ...left])) {
      return false;
    }
    if (!this.form.getRawValue().ecPfsnlTaxId) {
      this.common.showToast(this.common.translateKey('PLEASE_CHK_DETAIL', [this.text('PEC_NUMBER')]));
      return false;
    }
    return this.compareDate(true) && this.compareRCDate()
      && this.areRowsFinished([this.banks, this.registrationActs, this.employees]);
  }

  protected async save(checklistId?: string): Promise<SaveOutcome | undefined> {
    this.recountTotalEmpTax();
    const fields = this.form.getRawValue();
    const saved = await firstValueFrom(this.service.saveRCProfessionalReg(Object.assign(new RcRegistration(), fields, {
      ...this.envelope('handleSaveRcRegistration', checklistId),
      ownerMiddleName: fields.ownerMiddleName || '',
      ownerTypeDesc: this.isOtherOwner ? fields.ownerTypeDesc : undefined,
      otherEmpClassDesc: this.isOtherClass ? fields.otherEmpClassDesc : undefined,
      pfsnlTaxEmployersBankDtlsBean: this.finishedRows(this.banks),
      pfsnlTaxRegActTxnDtlsBean: this.finishedRows(this.registrationActs),
      pfsnlTaxEmployersEmployeeDtlsBean: this.finishedRows(this.employees),
    })), { defaultValue: undefined });
    return saved && { ...saved, number: saved.ackReceiptNo };
  }
}

function actRow(): FormGroup {
  return new FormGroup({ actCode: text(), regNo: text(), actRegDate: text() });
}

function employeeRow(): FormGroup {
  return new FormGroup({
    salaryRangeCode: text('', Validators.required), noOfEmp: text('', patternValidator('[1-9][0-9]*')),
    tax: shown(), totalAmount: shown(),
  });
}
