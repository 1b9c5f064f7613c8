/*
 * Moves an enrolment to another profession and shows the old one beside it. The form is filled
 * from the registration first, then the fields of the new profession are emptied, so the user has
 * to choose. Choosing a sub-category runs the look-up that brings the profession and its yearly
 * amount. The base class asks isComplete before saving and adds what extras returns to the record.
 */
import { Component, OnInit } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { AmountText } from '../../components/field/amount-text.directive';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { Reply } from '../../services/common/http/backend';
import { RecordForm } from '../../services/common/services/form-source';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { CATEGORY } from '../../services/professional-tax/amendments';
import { PROFESSION } from '../../services/professional-tax/tax-look-ups';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { needed, shown } from '../common/wizard/fields';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { AmendmentPage } from './amendment-page';

/** Moves an enrolment to another profession, from a financial year on. */
@Component({
  selector: 'page-categoryupdateform',
  imports: [AmountText, ChecklistPage, Field, FormSlide, NumberText, ReactiveFormsModule, SearchableChoice,
    TranslatePipe, WizardFrame],
  templateUrl: './category-update.page.html',
})
export class categoryupdateformPage extends AmendmentPage implements OnInit {
  protected readonly amendment = CATEGORY;
  protected readonly successKey = 'PROF_CATEGORY_DETAIL_UPDATE_SUCCESS_MSG';
  /**
   * The fields ending in Old and the names and dates above them are for display. The new amount is
   * needed and must be positive although the look-up fills it, so the form cannot be sent before a
   * tax has come with the profession.
   */
  readonly form = new RecordForm({
    applFirstName: shown(), estblismntName: shown(), registrationDate: shown(), tenementNumber: shown(),
    commDate: shown(),
    professionSubCatCodeNameOld: shown(), professionCodeNameOld: shown(), totalAmountOld: shown(),
    professionSubCatCode: needed(), professionCodeName: shown(), professionCode: shown(),
    totalAmount: needed('', KelmoraValidators.positiveNumber), finYear: needed(),
  }) as FormGroup;

  override ngOnInit(): void {
    // Has to come before the patch below: filling the form from the registration afterwards would
    // bring the old profession back into the emptied fields.
    super.ngOnInit();
    // The new profession is chosen anew, and its tax comes with it.
    this.form.patchValue({ professionSubCatCode: '', professionCodeName: '', professionCode: '', totalAmount: '' });
    // The list is asked for in the language of the session and not awaited, so the form can be
    // seen before the choices are there.
    void this.offered.load('professionSubCatCode', () =>
      this.common.getDropDownFromDB(this.common.langId, 'PFSNL_TAX_PROF_SUB_CAT_MST'));
  }

  async getSubCatFromProfCatCode(): Promise<void> {
    // Called without a row, unlike the look-up of a bank account, because the profession belongs
    // to the form itself.
    await this.lookUp(PROFESSION);
  }

  protected isComplete(): boolean {
    return this.isFormValid();
  }

  protected override extras(): Reply {
    // The stored category details have no control in the form, so they are taken from the
    // registration and passed on as they came.
    return {
      pfsnlTaxEcProfsnCatDtl: this.registration['pfsnlTaxEcProfsnCatDtl'], createdBy: this.userDetails.userId,
    };
  }
}
