import { Injectable } from '@angular/core';
import { AbstractControl, FormArray, FormGroup } from '@angular/forms';
import { Reply } from '../../common/http/backend';
import { ResultRecord } from '../../common/services/reply';
import {
  EmployeeRow, PAN_ACT, employeeTotals, isCommencementAllowed, isExempt, isRcDateAllowed, joinedName,
  repeatsSalaryRange, rowTotal,
} from '../../professional-tax/tax-rules';
import { FormPage } from '../form-page';
import { FormRules, fill, rowAt, rowsOf } from '../rule-tools';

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
/** The form that changes a profession's category asks for that and its amount anew. */
const CATEGORY_UPDATE = 20;

/** The rules of the professional-tax forms: look-ups that fill them, dates, sums and who is exempt. */
@Injectable()
export class DyProfessionalTaxService extends FormRules {
  override onPageLoad(form: FormGroup, component: FormPage): void {
    super.onPageLoad(form, component);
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

  readAnswer(serviceName: string | undefined, reply: Reply): Reply {
    const [, professionCodeName, totalAmount] = reply['subCatList']?.[0] ?? [];
    return serviceName === 'handleGetSubCatFromProfCatCode' && reply['subCatList']?.[0]
      ? { ...reply, professionCodeName, totalAmount } : reply;
  }

  preloadFor(appId: number, record: Reply): Reply {
    return appId === CATEGORY_UPDATE ? { ...record, totalAmount: undefined, professionSubCatCode: undefined } : record;
  }

  // --- look-ups ---

  async chkTenementDetails(form: FormGroup): Promise<void> {
    const tenement = form.controls['tenementNo'];
    const tenementNo = String(tenement?.value ?? '').trim();
    if (!tenementNo) {
      void this.common.tell('TENEMENT_INVALID_MSG', 'Info');
      return;
    }
    const answer = await this.inquire({
      serviceName: 'getCheckTenementNoForRCReg', tenementNo, ecPfsnlTaxId: form.controls['ecPfsnlTaxId']?.value ?? '',
    });
    if (!answer) {
      return;
    }
    if (answer.result !== '1') {
      tenement.setValue('');
      void this.common.tell(answer.errorMsg || 'ERROR_WHILE_PROCESS', 'Info');
    } else if (answer.resultObj?.isAvail === 'N') {
      tenement.setValue('');
      void this.common.tell('TENEMENT_NOT_ASS_PEC', 'Alert');
    } else {
      this.page.processEventResponse({
        ...answer, resultObj: answer.resultObj?.applicantRegistrationBean ?? {} });
    }
  }

  async getSubCatFromProfCatCode(form: FormGroup): Promise<void> {
    const code: unknown = form.controls['professionSubCatCode']?.value;
    const answer = code ? await this.inquire({
      serviceName: 'handleGetSubCatFromProfCatCode', professionSubCatCode: String(code), langId: '1',
    }, 'subCatList') : undefined;
    if (answer?.result === '1') {
      const [, professionCodeName, totalAmount, professionCode] = (answer.resultObj?.[0] ?? []) as unknown[];
      if (answer.resultObj?.[0]) {
        fill(form, { professionCodeName, totalAmount, professionCode });
      }
    } else if (answer) {
      void this.common.tell(answer.errorMsg || 'ERROR_WHILE_PROCESS');
    }
  }

  async getLicenseDetails(form: FormGroup): Promise<void> {
    const licence = form.controls['seLicenseNo'];
    const answer = licence?.value ? await this.inquire({
      serviceName: 'getLicenseDetailsMap', licenseNo: String(licence.value), langId: '1',
    }, 'licenseDetailsMap') : undefined;
    if (answer?.result === '1') {
      await this.takeLicence(form, (answer.resultObj ?? {}) as Reply);
    } else if (answer) {
      licence.setValue('');
      void this.common.tell(answer.errorMsg || 'ERROR_WHILE_PROCESS');
    }
  }

  private async takeLicence(form: FormGroup, licence: Reply): Promise<void> {
    if (licence['licenseStatus'] === 'F' || !Object.keys(licence).length) {
      void this.common.tell('NOT_VALIDE_EST_NO', 'Alert');
      return;
    }
    const has = (keys: string[]) => keys.find((key) => form.controls[key]);
    LICENCE_FIELDS.forEach(([from, to]) => form.controls[has(to) ?? '']?.setValue(licence[from] ?? ''));
    form.controls[has(['applFirstName', 'ownerFirstName']) ?? '']?.setValue(joinedName(
      licence['applicantFirstName'], licence['applicantMiddleName'], licence['applicantLastName']));
    const component = this.page;
    const lists = ['eststate', 'estcmnAddressDistrict', 'estcmnAddressCity']
      .map((key) => component?.getControlDetails(key)).filter((record) => record !== undefined);
    component?.dcs.refreshDropDown(lists, component);
  }

  async getTax(form: FormGroup, list: string, position: number): Promise<void> {
    const rows = rowsOf(form, list);
    const row = rows.at(position);
    const range: unknown = row.controls['salaryRangeCode'].value;
    if (!range) {
      return;
    }
    if (repeatsSalaryRange(rows.getRawValue() as EmployeeRow[], position)) {
      fill(row, { salaryRangeCode: '', tax: '' });
      this.countTotalAmt(form, list, position);
      void this.common.tell('Same salary range not allowed', 'Invalid');
      return;
    }
    const answer = await this.inquire({ serviceName: 'getEmpPfsnlTaxAmount', salaryRangeCode: range });
    fill(row, { tax: answer?.result === '1' ? answer.resultObj?.tax : '' });
    this.countTotalAmt(form, list, position);
    if (answer && answer.result !== '1') {
      void this.common.tell(answer.errorMsg || 'ERROR_WHILE_PROCESS');
    }
  }

  async getBankDetails(form: FormGroup, list: string, position: number): Promise<void> {
    const row = rowsOf(form, list).at(position);
    const micr = row.controls['mircCode'];
    const isStored = micr.pristine && !!row.controls['bankCodeName']?.value;
    const empty = Object.fromEntries(BANK_FIELDS.map((key) => [key, '']));
    if (!micr.value) {
      fill(row, empty);
    } else {
      const code = String(micr.value).trim();
      const answer = await this.inquire({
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
        this.common.showToast(answer?.errorMsg || this.text('ERROR_WHILE_PROCESS'));
      }
    }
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

  // --- exemption ---

  validatePer(form: FormGroup): void {
    if (Number(form.controls['disabilityPerc']?.value) > 100) {
      void this.common.tell('Invalid Percentage..It should be less than 100', 'Invalid');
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

  /** Refusals come back too: the field that asked is emptied then. */
  private inquire(fields: Reply, key?: string, quiet?: boolean): Promise<ResultRecord | undefined> {
    return this.ask(fields, { key, quiet, refusals: true });
  }
}
