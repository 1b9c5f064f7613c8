import { Injectable } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { filter, map, startWith } from 'rxjs';
import { openOverlays } from '../../../common/overlays/open-overlays';
import { ageOn, isFuture, parseDay } from '../../../common/util/days';
import { heldRows } from '../../../common/util/rows';
import { isFilled } from '../../../common/util/values';
import { Reply } from '../../common/http/backend';
import { Fault } from '../../common/services/fault';
import { AMENDMENTS, withAsked } from '../../professional-tax/amendments';
import {
  BANK, ENROLLED_TENEMENT, ENROLMENT, LICENCE, PROFESSION, SALARY_TAX,
} from '../../professional-tax/tax-look-ups';
import {
  EmployeeRow, FOLLOWING, PAN_ACT, Say, birthFault, commencementFault, employeeTotals, exemptionFault, futureFault,
  phoneOf, rcDateFault, repeatsSalaryRange, rowTotal, unseenValues, withoutDay,
} from '../../professional-tax/tax-rules';
import { FormPage } from '../form-page';
import { FormRules, fill, rowAt, rowsOf } from '../rule-tools';

/** The form that changes a profession's category asks for that and its amount anew. */
const CATEGORY_UPDATE = 20;
const EXEMPT_FROM = 65;
const PHONES = ['ownerLandlineNumber', 'ownerFaxNumber', 'phoneNo', 'fax'];
const TENEMENTS = 'PfsnlTaxECTenementDtlsBean';

/** The rules of the professional-tax forms: look-ups that fill them, dates, sums and who is exempt. */
@Injectable()
export class DyProfessionalTaxService extends FormRules {
  readonly lookUps = [ENROLMENT, PROFESSION];
  readonly ofToday = ['cancelEffectDate'];
  /** What stood in the fields that are hidden now. */
  private readonly aside = new Map<string, unknown>();
  /** What the form held when it opened. */
  private opened: Reply = {};

  override onPageLoad(form: FormGroup, component: FormPage): void {
    super.onPageLoad(form, component);
    // Whole records of the search's answer, which the form has taken apart already.
    component.removePerameter(['pfsnlTaxEstAddDtlsBean', 'pfsnlTaxResAddDtlsBean']);
    PHONES.forEach((key) => form.controls[key]?.setValue(phoneOf(form.controls[key].value)));
    component.dcs.leaveOut(PHONES);
    if (component.getControlDetails('age')) {
      this.followBirth(form);
    }
    this.opened = form.getRawValue();
    this.follow(form);
    form.valueChanges.subscribe(() => this.follow(form));
  }

  /**
   * Whoever is exempt by age is as old as the register says. Where it has none, which it may write as 0, the birth date
   * says it; without that too, it can be written.
   */
  private followBirth({ controls: { birthDate, age } }: FormGroup): void {
    if (Number(age.value) > 0) {
      return;
    }
    age.setValue('');
    if (!isFilled(birthDate.value)) {
      this.page.enableControl(['birthDate']);
    }
    birthDate.valueChanges.pipe(startWith(birthDate.value), map(parseDay), filter((birth) => !!birth))
      .subscribe((birth) => age.setValue(isFuture(birth) ? '' : String(ageOn(birth))));
  }

  /**
   * Shows what is asked for, whoever has chosen the answer above it. What the citizen's answers have hidden is empty,
   * so that the server forgets it; it comes back with that answer.
   */
  private follow(form: FormGroup): void {
    const unseen = unseenValues(form.getRawValue(), this.opened);
    FOLLOWING.filter((key) => form.controls[key]).forEach((key) => {
      const isHidden = key in unseen;
      this.change([key], { isHidden: isHidden ? 1 : 0 });
      if (isHidden !== this.aside.has(key)) {
        const value: unknown = isHidden ? unseen[key] : this.aside.get(key);
        this.aside.delete(key);
        if (isHidden) {
          this.aside.set(key, form.controls[key].value);
        }
        form.controls[key].setValue(value);
      }
    });
  }

  sent(values: Reply): Reply {
    const seen = this.withoutUnseen(values);
    // Whether there are other businesses is said by the rows of a new enrolment; a stored one keeps what it says.
    const hasTenements = heldRows<Reply>(seen[TENEMENTS]).some(({ operationFlag }) => operationFlag);
    // No telephone and no fax are "0" to the server.
    const none = PHONES.filter((key) => isFilled(this.page.preloadedFormData?.[key]) && !isFilled(seen[key]));
    return {
      ...seen,
      ...Object.fromEntries(none.map((key) => [key, '0'])),
      // The record has one postal code, wherever the city is.
      ...(seen['cityInput'] ? { respinCode: seen['cityInput'] } : {}),
      ...('areOtherTenemnetDtls_boolean' in values
        ? { areOtherTenemnetDtls: hasTenements ? '1' : '0', areOtherTenemnetDtls_boolean: null } : {}),
      // What the register holds unseen goes back to it.
      ...unseenValues(values, this.opened),
    };
  }

  preloadFor(appId: number, found: Reply): Reply {
    const amendment = AMENDMENTS.find(({ search }) => search.service === this.page.applicationMenu.onSaveServiceName);
    const record = amendment ? withAsked(found, amendment, this.form.getRawValue()) : found;
    return appId === CATEGORY_UPDATE ? { ...record, totalAmount: undefined, professionSubCatCode: undefined } : record;
  }

  // --- look-ups ---

  async chkTenementDetails(form: FormGroup): Promise<void> {
    // A loader takes the focus too: nobody has left the field empty then.
    if (!this.value('tenementNo') && !openOverlays.size) {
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
    return this.acceptsDay(birthFault(form.getRawValue()));
  }

  CompareDate(form: FormGroup, list: string, position: number): void {
    const { actRegDate } = rowAt(form, list, position);
    this.acceptsDay(futureFault(`${list}/${position}/actRegDate`, actRegDate?.value));
  }

  compareDate(): boolean {
    return this.acceptsDay(commencementFault(this.value('commDate'), this.value('registrationDate')));
  }

  compareCommRegDateForRC(): boolean {
    return this.acceptsDay(commencementFault(this.value('commDate'), this.value('rcRegDate')));
  }

  compareRCDate(form: FormGroup): boolean {
    return this.acceptsDay(rcDateFault(form.getRawValue(), this.say));
  }

  private acceptsDay(fault: Fault | undefined): boolean {
    return this.accepts(withoutDay(this.form, fault));
  }

  private readonly say: Say = (key, words) => this.text(key, words);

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
    const isRefused = String(actCode?.value) === PAN_ACT && !this.common.PANCardValidator(registrationNo?.value);
    return this.accepts(isRefused ? { field: `${list}/${position}/registrationNo`, message: 'PAN_VALID_MSG' } : undefined);
  }

  verifyRegActDetail(form: FormGroup, list: string, position: number): boolean {
    const fields = { ...rowAt(form, list, position) };
    delete fields['operationFlag'];
    return this.verifyPANCard(form, list, position)
      && this.common.checkFormArray(fields, this.text('PLEASE_CHK_DETAIL', [this.text('REG_ACT_DETAILS')]), true);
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

  /** The number stays, with its message: the form can't be sent with it. */
  validatePer(): void {
    if (Number(this.value('disabilityPerc')) > 100) {
      void this.common.tell('INVALID_PERCENTAGE', 'Invalid');
    }
  }

  validateAgeAndDisability(form: FormGroup): boolean {
    const isTyped = form.controls['birthDate'].enabled;
    return (!isTyped || this.acceptsDay(birthFault(form.getRawValue())))
      && this.accepts(exemptionFault(form.getRawValue(), EXEMPT_FROM, 'AGE_AND_DISABILITY_MSG'));
  }
}
