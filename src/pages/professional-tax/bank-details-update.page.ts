/*
 * Shows the stored bank accounts of a registration as editable rows and sends the whole list back.
 * On opening, the rows are filled from the registration, and a row without a bank name has its
 * bank looked up by MICR code. Leaving a MICR code looks up the bank of that row again. On saving,
 * the base class asks isComplete and adds what extras returns, so a row that is dropped before
 * that is gone from the stored list too.
 */
import { Component, OnInit } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { listOf } from '../../common/util/rows';
import { Field } from '../../components/field/field.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { BankRow } from '../../model/professional-tax/registrations';
import { Reply } from '../../services/common/http/backend';
import { keepLookedUp } from '../../services/common/services/look-up';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { BANK_DETAILS } from '../../services/professional-tax/amendments';
import { BANK } from '../../services/professional-tax/tax-look-ups';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { needed, shown } from '../common/wizard/fields';
import { FormRows, TO_STORE } from '../common/wizard/form-rows';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { AmendmentPage } from './amendment-page';
import { BankRows } from './bank-rows.component';
import { bankRow } from './registration-page';

/** Changes the bank accounts of a registration. The list that is sent takes the place of all that were stored. */
@Component({
  selector: 'page-bankdetailsupdate',
  imports: [BankRows, ChecklistPage, Field, FormSlide, ReactiveFormsModule, TranslatePipe, WizardFrame],
  templateUrl: './bank-details-update.page.html',
})
export class bankdetailsupdatePage extends AmendmentPage implements OnInit {
  protected readonly amendment = BANK_DETAILS;
  protected readonly successKey = 'PROF_BANK_DETAIL_UPDATE_SUCCESS_MSG';
  // An account of which only the bank is known must not be lost either.
  readonly bankdetails = new FormRows('BANK_DETAILS', () => bankRow(needed), true);
  readonly form = new FormGroup({
    ownerFirstName: shown(), estblismntName: shown(), bankdetails: this.bankdetails,
  }) as FormGroup;

  override ngOnInit(): void {
    // The base class goes first, since the lines below read the registration and fill the form it
    // has set up.
    super.ngOnInit();
    this.bankdetails.load(listOf<Reply>(this.registration['pfsnlTaxEcRcBankDtlsBean']));
    this.bankdetails.filled.forEach((row) => {
      // A row that came with its bank name is noted as looked up already. One with code 390002001
      // and no name goes to the other branch and is asked for.
      if ((row.getRawValue() as BankRow).bankCodeName) {
        keepLookedUp(BANK, row);
      } else {
        // Angular leaves a control pristine when code sets its value, so the MICR code is marked
        // by hand as if the user had just typed it.
        row.controls['mircCode'].markAsDirty();
        // Not awaited, so the page opens while answers are still on their way.
        void this.lookUp(BANK, row);
      }
    });
  }

  addBankDetails(): void {
    // No blank row is added while the present ones fail validation.
    if (this.common.validateAllFormArray(this.bankdetails, 'BANK_DETAILS_REQUIRED')) {
      this.bankdetails.addBlank();
    }
  }

  async getDetailsFromMICRCode(position: number): Promise<void> {
    await this.lookUp(BANK, this.bankdetails.at(position));
  }

  protected isComplete(): boolean {
    return this.isFormValid();
  }

  protected override extras(): Reply {
    return { pfsnlTaxEcRcBankDtlsBean: this.bankdetails.values(TO_STORE), loggedinPostCode: this.userDetails.userId };
  }
}
