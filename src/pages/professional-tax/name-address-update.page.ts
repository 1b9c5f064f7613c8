/*
 * Changes the names, address and other businesses of an enrolment. The base class fills the form
 * from the registration, and this page then loads the rows of other businesses, which are stored
 * under another name. The answers for regFor and owner type decide whether the birth date and the
 * description of the owner are asked for. What is hidden is not checked, and on saving extras
 * settles what is sent in its place.
 */
import { Component, OnInit, ViewChild } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { listOf } from '../../common/util/rows';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { RadioChoice } from '../../components/field/radio-choice.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { Reply } from '../../services/common/http/backend';
import { RecordForm } from '../../services/common/services/form-source';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { NAME_AND_ADDRESS } from '../../services/professional-tax/amendments';
import { OTHER_OWNER_TYPE, birthFault, hiddenFields, unseenValues, withoutDay } from '../../services/professional-tax/tax-rules';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { needed, shown, text } from '../common/wizard/fields';
import { FormRows } from '../common/wizard/form-rows';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { AmendmentPage } from './amendment-page';
import { FirmAddress } from './firm-address.component';
import { ENROLLED_AS, FIRM, firmFields } from './registration-page';
import { TenementRows, tenementRow } from './tenement-rows.component';

/** Changes the names, the address and the other businesses of an enrolment. */
@Component({
  selector: 'page-nameaddressupdate',
  imports: [ChecklistPage, Field, FirmAddress, FormSlide, RadioChoice, ReactiveFormsModule, SearchableChoice,
    TenementRows, TranslatePipe, WizardFrame],
  templateUrl: './name-address-update.page.html',
})
export class nameaddressupdatePage extends AmendmentPage implements OnInit {
  @ViewChild(FirmAddress) private readonly firm?: FirmAddress;
  protected readonly amendment = NAME_AND_ADDRESS;
  protected readonly successKey = 'PROF_NAME_ADD_UPDATE_DETAIL_SUCCESS_MSG';
  protected readonly firmNames = FIRM;
  protected readonly enrolledAs = ENROLLED_AS;
  readonly tenementDetails = new FormRows('TENEMENT_DETAILS', tenementRow);
  /**
   * birthDate and otherEmpStatusDesc are marked as needed although some answers hide them.
   * isComplete lists the hidden ones so that they are not demanded.
   */
  readonly form = new RecordForm({
    regFor: needed(), birthDate: needed(), applFirstName: needed('', KelmoraValidators.validName),
    estblismntName: needed(), registrationDate: shown(), tenementNumber: text(),
    commDate: shown(), empStatusCode: needed(), otherEmpStatusDesc: needed(), ...firmFields(),
    tenementDetails: this.tenementDetails,
  }) as FormGroup;

  get isIndividual(): boolean {
    return this.form.value.regFor === '2';
  }

  get isOtherOwner(): boolean {
    // The stored status may be the number 2900027 while a chosen one is text, so both are compared
    // as text.
    return String(this.form.value.empStatusCode) === OTHER_OWNER_TYPE;
  }

  override ngOnInit(): void {
    super.ngOnInit();
    // The record calls this list pfsnlTaxECTenementDtlsBean and the form calls it tenementDetails,
    // so it is loaded by hand.
    this.tenementDetails.load(listOf<Reply>(this.registration['pfsnlTaxECTenementDtlsBean']));
    void this.offered.load('empStatusCode', () =>
      this.common.getDropDownFromDBFromParentId(this.common.langId, 'PFSNL_TAX_CMN_DESC_MST', '2900009'));
  }

  checkDate(): boolean {
    return this.accepts(withoutDay(this.form, birthFault(this.form.value)));
  }

  protected isComplete(): boolean {
    // The place part is missing until the address component has been built. In that case no
    // address field is excused.
    const hidden = [...hiddenFields(this.form.value), ...(this.firm?.place.unneeded() ?? [])];
    return this.isFormValid(hidden) && this.checkDate();
  }

  protected override extras(): Reply {
    const { form: { value }, registration } = this;
    // Values for hidden fields are spread last and win over what the form still holds. If the
    // status changes from 2900027 to 2900010, a description typed in between is sent as empty. If
    // the record already had 2900010 with the description 'Heir', then 'Heir' goes back unchanged.
    const { birthDate, otherEmpStatusDesc } = { ...value, ...unseenValues(value, registration) };
    // The two fields stand for "nothing" in different ways: a missing birth date is sent as empty
    // text, a missing description as null.
    return {
      pfsnlTaxECTenementDtlsBean: this.tenementDetails.values(),
      birthDate: birthDate ?? '', otherEmpStatusDesc: otherEmpStatusDesc ?? null,
    };
  }
}
