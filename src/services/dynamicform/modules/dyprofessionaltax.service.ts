import { Injectable, inject } from '@angular/core';
import { AbstractControl, FormArray, FormGroup } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../../config/common/common.config';
import { LogUtil } from '../../../common/util/log-util';
import { Reply } from '../../common/http/backend';
import { ResultRecord } from '../../common/services/reply';
import { cmnServices } from '../../common/services/services.service';
import {
  EmployeeRow, PAN_ACT, employeeTotals, isCommencementAllowed, isExempt, isRcDateAllowed, joinedName,
  repeatsSalaryRange, rowTotal,
} from '../../professional-tax/tax-rules';
import { DepartmentRules } from '../department-rules';
import { FormPage } from '../form-page';

/** The address that a licence names, field by field. */
const LICENCE_FIELDS: [from: string, to: string[]][] = [
  ['estHouseName', ['houseName']], ['estStreetName', ['streetName']], ['estLandmarkName', ['landMarkName']],
  ['estAreaName', ['areaName']], ['estCountryCode', ['estcountry']], ['estStateCode', ['eststate']],
  ['estDistCode', ['estcmnAddressDistrict']], ['estCityCode', ['estcmnAddressCity']], ['estPincode', ['pinCode']],
  ['estMobileNo', ['ownerMobileNumber']], ['estMailId', ['ownerEmailId']], ['estName', ['estblismntName', 'estName']],
  ['estTenementNo', ['tenementNumber', 'tenementNo']],
];
const BANK_FIELDS = ['branchCode', 'bankCode', 'branchCodeName', 'ifscCode', 'bankCodeName'];
const TENEMENTS = 'PfsnlTaxECTenementDtlsBean';
/** The server gives and also takes the same list under this name. */
const TENEMENTS_OF_SERVER = 'pfsnlTaxECTenementDtlsBean';

/** The rules of the professional-tax forms: look-ups that fill them, dates, sums and who is exempt. */
@Injectable()
export class DyProfessionalTaxService implements DepartmentRules {
  [hook: string]: unknown;
  private readonly cmnservices = inject(cmnServices);
  private dynamicFormComponent?: FormPage;

  onPageLoad(form: FormGroup, component: FormPage): void {
    this.dynamicFormComponent = component;
    // Whole records of the search's answer, which the form has taken apart already.
    component.removePerameter(['pfsnlTaxEstAddDtlsBean', 'pfsnlTaxResAddDtlsBean']);
    void this.showTenements(form, component);
  }

  private async showTenements(form: FormGroup, component: FormPage): Promise<void> {
    const stored: unknown = component.preloadedFormData?.[TENEMENTS_OF_SERVER];
    await component.dcs.rowsReady();
    const list = form.controls[TENEMENTS];
    if (!Array.isArray(stored) || !(list instanceof FormArray)) {
      return;
    }
    component.dcs.populateAddRowDetails(form, TENEMENTS, stored, component);
    list.valueChanges.subscribe(() => form.controls[TENEMENTS_OF_SERVER]?.setValue(list.getRawValue()));
  }

  initialize(): void {
    // The form that was given when it opened stays the one that is meant.
  }

  // --- look-ups ---

  async chkTenementDetails(form: FormGroup): Promise<void> {
    const tenement = form.controls['tenementNo'];
    const tenementNo = String(tenement?.value ?? '').trim();
    if (!tenementNo) {
      this.tell('Info', this.text('TENEMENT_INVALID_MSG'));
      return;
    }
    const answer = await this.ask(form, {
      serviceName: 'getCheckTenementNoForRCReg', tenementNo, ecPfsnlTaxId: form.controls['ecPfsnlTaxId']?.value ?? '',
    });
    if (!answer) {
      return;
    }
    if (answer.result !== '1') {
      tenement.setValue('');
      this.tell('Info', answer.errorMsg);
    } else if (answer.resultObj?.isAvail === 'N') {
      tenement.setValue('');
      this.tell('Alert', this.text('TENEMENT_NOT_ASS_PEC'));
    } else {
      this.dynamicFormComponent?.processEventResponse({
        ...answer, resultObj: answer.resultObj?.applicantRegistrationBean ?? {} });
    }
  }

  async getSubCatFromProfCatCode(form: FormGroup): Promise<void> {
    const code: unknown = form.controls['professionSubCatCode']?.value;
    const answer = code ? await this.ask(form, {
      serviceName: 'handleGetSubCatFromProfCatCode', professionSubCatCode: String(code), langId: '1',
    }, 'subCatList') : undefined;
    if (answer?.result === '1') {
      const [, professionCodeName, totalAmount, professionCode] = (answer.resultObj?.[0] ?? []) as unknown[];
      if (answer.resultObj?.[0]) {
        fill(form, { professionCodeName, totalAmount, professionCode });
      }
    } else if (answer) {
      this.tell('Alert', answer.errorMsg);
    }
  }

  async getLicenseDetails(form: FormGroup): Promise<void> {
    const licence = form.controls['seLicenseNo'];
    const answer = licence?.value ? await this.ask(form, {
      serviceName: 'getLicenseDetailsMap', licenseNo: String(licence.value), langId: '1',
    }, 'licenseDetailsMap') : undefined;
    if (answer?.result === '1') {
      await this.takeLicence(form, (answer.resultObj ?? {}) as Reply);
    } else if (answer) {
      licence.setValue('');
      this.tell('Alert', answer.errorMsg);
    }
  }

  private async takeLicence(form: FormGroup, licence: Reply): Promise<void> {
    if (licence['licenseStatus'] === 'F' || !Object.keys(licence).length) {
      this.tell('Alert', this.text('NOT_VALIDE_EST_NO'));
      return;
    }
    const has = (keys: string[]) => keys.find((key) => form.controls[key]);
    LICENCE_FIELDS.forEach(([from, to]) => form.controls[has(to) ?? '']?.setValue(licence[from] ?? ''));
    form.controls[has(['applFirstName', 'ownerFirstName']) ?? '']?.setValue(joinedName(
      licence['applicantFirstName'], licence['applicantMiddleName'], licence['applicantLastName']));
    const component = this.dynamicFormComponent;
    const lists = ['eststate', 'estcmnAddressDistrict', 'estcmnAddressCity']
      .map((key) => component?.getControlDetails(key)).filter((record) => record !== undefined);
    component?.dcs.refreshDropDown(lists, component);
  }

  async getTax(form: FormGroup, list: string, position: number): Promise<void> {
    const rows = rowsOf(form, list);
    const row = rows.at(position) as FormGroup;
    const range: unknown = row.controls['salaryRangeCode'].value;
    if (!range) {
      return;
    }
    if (repeatsSalaryRange(rows.getRawValue() as EmployeeRow[], position)) {
      fill(row, { salaryRangeCode: '', tax: '' });
      this.countTotalAmt(form, list, position);
      this.cmnservices.showAlert('Invalid', 'Same salary range not allowed', 'ok', 'onOkClick');
      return;
    }
    const answer = await this.ask(form, { serviceName: 'getEmpPfsnlTaxAmount', salaryRangeCode: range });
    fill(row, { tax: answer?.result === '1' ? answer.resultObj?.tax : '' });
    this.countTotalAmt(form, list, position);
    if (answer && answer.result !== '1') {
      this.tell('Alert', answer.errorMsg);
    }
  }

  async getBankDetails(form: FormGroup, list: string, position: number): Promise<void> {
    const row = rowsOf(form, list).at(position) as FormGroup;
    const micr = row.controls['mircCode'];
    const isStored = micr.pristine && !!row.controls['bankCodeName']?.value;
    const empty = Object.fromEntries(BANK_FIELDS.map((key) => [key, '']));
    if (!micr.value) {
      fill(row, empty);
    } else {
      const code = String(micr.value).trim();
      const answer = await this.ask(form, {
        serviceName: 'handleGetBankDtlsFromMICR', mircCode: code, inputMicrCode: code,
      }, undefined, true);
      const bank = (answer?.result === '1' ? answer.resultObj ?? {} : {}) as Reply;
      if (bank['branchCode'] || bank['ifscCode']) {
        fill(row, Object.fromEntries(BANK_FIELDS.map((key) => [key, bank[key]])));
      } else {
        // An account that is stored already stays as it is when its bank can't be looked up now.
        if (!isStored && answer) {
          fill(row, empty);
        }
        this.cmnservices.showToast(answer?.errorMsg || this.text('ERROR_WHILE_PROCESS'));
      }
    }
    this.dynamicFormComponent?.enableControl(['accountNo']);
  }

  // --- dates ---

  checkDate(form: FormGroup): boolean {
    return this.refuseFuture(form.controls['birthDate']);
  }

  CompareDate(form: FormGroup, list: string, position: number): void {
    this.refuseFuture((rowsOf(form, list).at(position) as FormGroup).controls['actRegDate']);
  }

  private refuseFuture(date: AbstractControl | undefined): boolean {
    const allowed = !!date && this.cmnservices.valideDate(date.value);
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
      this.tell('Alert', this.text('COMM_DATE_VALIDATION_MSG'));
      commencement.setValue('');
    }
    return allowed;
  }

  compareRCDate(form: FormGroup): boolean {
    const { commDate, rcRegDate, rcDate } = form.controls;
    const fault = !commDate?.value
      ? this.cmnservices.translateKey('SELECT_MSG', [this.text('APPLICANTREGISTRATION_COMMENCEMENT_DATE')])
      : isRcDateAllowed(rcDate?.value, commDate.value, rcRegDate?.value) ? undefined : this.text('RC_DATE_VALIDATION_MSG');
    if (fault) {
      rcDate?.setValue('');
      this.tell('Alert', fault);
    }
    return !fault;
  }

  // --- rows ---

  countTotalAmt(form: FormGroup, list: string, position: number): void {
    const row = rowsOf(form, list).at(position) as FormGroup;
    fill(row, { totalAmount: rowTotal(row.getRawValue() as EmployeeRow) });
    this.recountTotalEmpTax(form, list);
  }

  recountTotalEmpTax(form: FormGroup, list: string): void {
    fill(form, employeeTotals(rowsOf(form, list).getRawValue() as EmployeeRow[]));
  }

  verifyPANCard(form: FormGroup, list: string, position: number): boolean {
    const { actCode, registrationNo } = (rowsOf(form, list).at(position) as FormGroup).controls;
    const refused = String(actCode?.value) === PAN_ACT && !this.cmnservices.PANCardValidator(registrationNo?.value);
    if (refused) {
      registrationNo.setValue('');
      this.tell('Alert', this.text('PAN_VALID_MSG'));
    }
    return !refused;
  }

  verifyRegActDetail(form: FormGroup, list: string, position: number): boolean {
    const fields = { ...(rowsOf(form, list).at(position) as FormGroup).controls };
    delete fields['operationFlag'];
    return this.verifyPANCard(form, list, position)
      && this.cmnservices.checkFormArray(fields, this.text('REG_ACT_DETAILS'), true);
  }

  chkBankDetaiandAdd(form: FormGroup, list: string, position: number): boolean {
    const hasAccount = !!(rowsOf(form, list).at(position) as FormGroup).controls['accountNo']?.value;
    if (!hasAccount) {
      this.cmnservices.showToast(this.text('PROVIDE_ACC_NO'));
    }
    return hasAccount;
  }

  // --- exemption ---

  validatePer(form: FormGroup): void {
    if (Number(form.controls['disabilityPerc']?.value) > 100) {
      this.cmnservices.showAlert('Invalid', 'Invalid Percentage..It should be less than 100', 'ok', 'onOkClick');
      form.controls['disabilityPerc'].setValue(0);
    }
  }

  validateAgeAndDisability(form: FormGroup): boolean {
    const exempt = isExempt(form.controls['age']?.value, form.controls['disabilityPerc']?.value);
    if (!exempt) {
      this.tell('Alert', this.text('AGE_AND_DISABILITY_MSG'));
    }
    return exempt;
  }

  onOkClick(): void {
    // Alerts have only to be closed.
  }

  onCancel(): void {
    LogUtil.log('Cancel clicked');
  }

  /** Nothing when there is no network or no answer; the latter is said here. */
  private async ask(
    form: FormGroup, fields: Reply, key?: string, quiet = false,
  ): Promise<ResultRecord | undefined> {
    const { langId, userId } = this.cmnservices.getUserDetails();
    const loader = this.cmnservices.presentLoading(this.text('PLEASE_WAIT'));
    const answer: ResultRecord | undefined | null = await firstValueFrom(this.cmnservices.onSubmit({
      ulbCode: form.controls['ulbCode']?.value, langId, userId, requestIdentifire: REQUEST_IDENTIFIER,
      receivedFrom: '3', ...fields,
    }, undefined, key), { defaultValue: null });
    await loader.dismiss();
    if (answer === undefined && !quiet) {
      this.tell('Alert', this.text('ERROR_WHILE_PROCESS'));
    }
    return answer ?? undefined;
  }

  private tell(titleKey: string, message: string | null | undefined): void {
    this.cmnservices.showAlert(this.text(titleKey), message || this.text('ERROR_WHILE_PROCESS'), this.text('Ok'),
      'onOkClick');
  }

  private text(key: string): string {
    return this.cmnservices.translateKey(key);
  }
}

function rowsOf(form: FormGroup, list: string): FormArray {
  return form.controls[list] as FormArray;
}

function fill(group: FormGroup, values: Reply): void {
  Object.keys(values).forEach((key) => group.controls[key]?.setValue(values[key] ?? ''));
}
