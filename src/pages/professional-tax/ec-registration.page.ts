/*
 * Enrols a person or a firm for professional tax, from the empty form to the saved record. One
 * form holds the fields and the three lists of rows: bank accounts, registrations under acts and
 * other businesses. Some answers hide other fields, and these are left out twice, first when the
 * form is checked and again when the record is built. The user can copy the firm's address to the
 * registered one. Look-ups fill in the licence and the profession, and saving turns the form into
 * the names that the service expects.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { AmountText } from '../../components/field/amount-text.directive';
import { Field } from '../../components/field/field.component';
import { RadioChoice } from '../../components/field/radio-choice.component';
import { AddressFields, AddressNames, partsOf } from '../../components/place/address-fields.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { EcRegistration } from '../../model/professional-tax/registrations';
import { SameAs } from '../../services/common/services/same-as';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { ecprofessionaltaxservice } from '../../services/professional-tax/ecprofessionaltax.service';
import { LICENCE, PROFESSION } from '../../services/professional-tax/tax-look-ups';
import {
  OTHER_OWNER_TYPE, birthFault, commencementFault, hiddenFields, withoutDay,
} from '../../services/professional-tax/tax-rules';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { needed, neededInRow, pincodeIn, shown, text } from '../common/wizard/fields';
import { FormRows, TO_STORE, fieldsOf } from '../common/wizard/form-rows';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome } from '../common/wizard/wizard-page';
import { ActRows } from './act-rows.component';
import { BankRows } from './bank-rows.component';
import { ADDRESS_LABELS, FirmAddress, FirmNames } from './firm-address.component';
import { ENROLLED_AS, FIRM, TaxRegistrationPage, firmFields } from './registration-page';
import { TenementRows, tenementRow } from './tenement-rows.component';

/**
 * FIRM with the landmark field named as this form calls it, so the landmark can be shown and
 * copied along with the rest of the address.
 */
const ENROLLED: FirmNames = { ...FIRM, landmark: 'landMarkName' };
/**
 * Maps the parts of an address to the controls of the registered address. Each value must be the
 * name of a control in the form below.
 */
const REGISTERED: AddressNames = {
  house: 'resHouseName', street: 'resStreetName', landmark: 'resLandMarkName', area: 'resAreaName', country: 'rescountry',
  state: 'resstate', district: 'rescmnAddressDistrict', city: 'rescmnAddressCity', pincode: 'respinCode',
};

/** Enrols an individual or a company for professional tax. */
@Component({
  selector: 'page-ecregistration',
  imports: [ActRows, AddressFields, AmountText, BankRows, ChecklistPage, Field, FirmAddress, FormSlide, RadioChoice,
    ReactiveFormsModule, SearchableChoice, TenementRows, TranslatePipe, WizardFrame],
  templateUrl: './ec-registration.page.html',
})
export class EcRegistrationPage extends TaxRegistrationPage implements OnInit {
  private readonly service = inject(ecprofessionaltaxservice);
  /**
   * Undefined until the view has been built, which is why isComplete reads both address components
   * with a question mark.
   */
  @ViewChild(FirmAddress) private readonly firm?: FirmAddress;
  /**
   * Found by its template variable and not by class, to tell it from the address fields inside the
   * firm's own component.
   */
  @ViewChild('registered') private readonly registered?: AddressFields;
  protected readonly successKey = 'PROF_EC_REG_SUCCESS_MSG';
  protected readonly dayKey = 'registrationDate';
  protected override readonly firmNames = ENROLLED;
  protected readonly registeredNames = REGISTERED;
  protected readonly enrolledAs = ENROLLED_AS;
  protected readonly addressLabels = ADDRESS_LABELS;

  readonly registrationActDetails = new FormRows('REG_ACT_DETAILS', actRow);
  readonly tenementDetails = new FormRows('TENEMENT_DETAILS', tenementRow);

  /**
   * Fields that are asked for in some cases, such as birthDate, are needed here without condition.
   * isComplete names the hidden ones, so they do not hold up the form.
   */
  readonly form = new FormGroup({
    ulbCode: needed(this.userDetails.ulbCode ?? ''), regFor: needed('2'), birthDate: needed(), tenementNumber: text(),
    seLicenseNo: text(), registrationDate: shown(this.today), applFirstName: needed('', KelmoraValidators.validName),
    commDate: needed(), estblismntName: needed(),
    ...firmFields(), landMarkName: text(),
    resHouseName: needed(), resStreetName: text(), resLandMarkName: text(), resAreaName: needed(),
    rescountry: needed(HOME_COUNTRY), resstate: needed(HOME_STATE), rescmnAddressDistrict: needed(),
    rescmnAddressCity: needed(), respinCode: pincodeIn('rescountry'),
    professionSubCatCode: needed(), professionCodeName: shown(), totalAmount: shown(), professionCode: shown(),
    empStatusCode: needed(), otherEmpStatusDesc: text(),
    bankdetails: this.bankdetails, registrationActDetails: this.registrationActDetails,
    areOtherTenementDtls: text(false), tenementDetails: this.tenementDetails,
  }) as FormGroup;
  /**
   * Copies from the firm's address to the registered one, never the other way round: sources are
   * read and copies are written.
   */
  readonly sameAddress = new SameAs(this, { copies: partsOf(REGISTERED), sources: partsOf(ENROLLED) });

  get isIndividual(): boolean {
    // Compares with text, so a number 2 in regFor would not count as an individual. The form
    // starts with '2'.
    return this.form.value.regFor === '2';
  }

  get isOtherOwner(): boolean {
    // The status may be a number or text, depending on where it came from. String makes 2900027
    // and '2900027' equal.
    return String(this.form.value.empStatusCode) === OTHER_OWNER_TYPE;
  }

  get hasOtherTenements(): boolean {
    return !!this.form.value.areOtherTenementDtls;
  }

  override ngOnInit(): void {
    super.ngOnInit();
    this.offer('empStatusCode', '2900009');
    void this.offered.load('professionSubCatCode', () =>
      this.common.getDropDownFromDB(this.common.langId, 'PFSNL_TAX_PROF_SUB_CAT_MST'));
  }

  checkDate(): boolean {
    // birthFault finds what is wrong with the day, withoutDay takes a refused day out of the form
    // and hands the fault on, and accepts turns it into true or false.
    return this.accepts(withoutDay(this.form, birthFault(this.form.value)));
  }

  compareDate(): boolean {
    // Works like checkDate, but measures the day of commencement against the day the page takes as
    // today.
    return this.accepts(withoutDay(this.form, commencementFault(this.form.value.commDate, this.today)));
  }

  async getLicenseDetails(): Promise<void> {
    await this.lookUp(LICENCE);
  }

  async getSubCatFromProfCatCode(): Promise<void> {
    await this.lookUp(PROFESSION);
  }

  addBankDetails(): void {
    // A negative index counts from the end of a form array, so this is the last account.
    const last = this.bankdetails.at(-1).getRawValue();
    // A code such as 390002001 without an account number gets its own message and no new row. In
    // all other cases addRow takes over, also when both fields are empty.
    if (last['mircCode'] && !last['accountNo']) {
      this.common.showToast(this.text('PROVIDE_ACC_NO'));
    } else {
      this.addRow(this.bankdetails);
    }
  }

  protected isComplete(): boolean {
    this.keepDay();
    // Collected anew at each check, because the list depends on the present answers: fields hidden
    // by a choice, the rows of other businesses when there are none, and address parts that the
    // chosen place does not need.
    const hidden = [
      ...hiddenFields(this.form.value), ...(this.hasOtherTenements ? [] : ['tenementDetails']),
      ...(this.firm?.place.unneeded() ?? []), ...(this.registered?.place.unneeded() ?? []),
    ];
    // The checks stop at the first that fails, so the dates are not looked at until the fields are
    // in order, and the user is not told of several faults at once.
    return this.isFormValid(hidden) && this.checkDate() && this.compareDate();
  }

  protected async save(checklistId?: string): Promise<SaveOutcome | undefined> {
    const fields = fieldsOf(this.form);
    // Rows that were typed before the question was answered with no are still in the form. They
    // are replaced by an empty list here.
    const tenements = this.hasOtherTenements ? this.tenementDetails.values(TO_STORE) : [];
    // Later entries win over earlier ones. The form's fields come first, so the envelope, the
    // flags and the cleared hidden fields can replace them, and the lists are added last under the
    // names of the service.
    const record = Object.assign(new EcRegistration(), fields, {
      ...this.envelope('handleSaveEcRegistration', checklistId),
      applMiddleName: '',
      // Whether there are other businesses is said by their rows.
      areOtherTenemnetDtls: tenements.length ? '1' : '0', areOtherTenementDtls: !!tenements.length,
      // What a later choice has hidden is not part of the enrolment.
      ...Object.fromEntries(hiddenFields(fields).map((name) => [name, undefined])),
      pfsnlTaxECBankDtlsBean: this.bankdetails.values(TO_STORE),
      pfsnlTaxApplRegActTxnDtlsBean: this.registrationActDetails.values(TO_STORE),
      pfsnlTaxECTenementDtlsBean: tenements,
    });
    // Without a default, firstValueFrom rejects when the stream ends with no value. With it, such
    // an end gives undefined.
    const saved = await firstValueFrom(this.service.saveECProfessionalReg(record), { defaultValue: undefined });
    // An undefined answer is passed on as it is. Otherwise the receipt number is also given as
    // number, so ackReceiptNo 'EC7' becomes number 'EC7' too.
    return saved && { ...saved, number: saved.ackReceiptNo };
  }
}

/**
 * Builds new controls at each call, so no two rows share a value.
 */
function actRow(): FormGroup {
  return new FormGroup({ actCode: neededInRow(), registrationNo: neededInRow(), actRegDate: neededInRow() });
}
