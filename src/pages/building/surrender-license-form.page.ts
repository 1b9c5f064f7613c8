/*
 * The page shows a licence found earlier, lets its holder enter the type, remarks and date of the
 * cancellation, and sends the surrender. When a licence is there, ngOnInit fills the form from it
 * and disables everything but those three answers. Saving therefore merges two sources: the
 * holder's data from the licence and the new answers from the form.
 */
import { Component, OnInit, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { asIsoDay } from '../../common/util/times';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { RadioChoice } from '../../components/field/radio-choice.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { LICENCE_TYPES } from '../../config/module/building/licence-types.config';
import { LicenseBp } from '../../model/building/license';
import { Say, aadhaarOf, surrenderFault } from '../../services/building/licence-rules';
import { surrenderservice } from '../../services/building/surrenderlicense.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { mobile, needed, text } from '../common/wizard/fields';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';

/**
 * These are rewritten by asIsoDay before they reach the form.
 */
const DAYS = ['licenseIssueDate', 'licenseExpiryDate', 'dateOfBirth', 'cancellationDate'];
/**
 * The controls that stay open when a licence is loaded; a new question about the surrender has to
 * be named here, or it is disabled with the holder's data.
 */
const CANCELLATION = ['cancellationType', 'cancellationRemarks', 'cancellationDate'];

/** A professional gives up a licence: its holder is only shown, the reason and the date are asked for. */
@Component({
  selector: 'page-surrenderlicenseform',
  imports: [Field, FormSlide, NumberText, RadioChoice, ReactiveFormsModule, SearchableChoice, TranslatePipe,
    WizardFrame],
  templateUrl: './surrender-license-form.page.html',
})
export class surrenderlicenseformPage extends WizardPage implements OnInit {
  private readonly service = inject(surrenderservice);
  private readonly userDetails = this.common.getUserDetails();
  /** The licence that the search has found. */
  LicenseModel?: LicenseBp;
  /** The municipality in which it was found. */
  private readonly ulbCode = this.common.getUlbCode();

  protected readonly successKey = 'SURRENDER_LIC_SUCCESS';
  protected override readonly successTitle = 'Alert';
  protected override readonly failureTitle = 'Error';
  protected readonly names = [['firstName', 'FIRSTNAME'], ['middleName', 'MIDDLENAME'], ['lastName', 'LASTNAME']];

  /**
   * A disabled control takes no part in validation, so with a licence loaded the rules on the
   * holder's fields do not block the form.
   */
  readonly form = new FormGroup({
    licenseType: needed(), isAdharCardAvailable: text('0'), adharCardNo: needed(),
    firstName: needed('', KelmoraValidators.validName), middleName: text('', KelmoraValidators.validName),
    lastName: needed('', KelmoraValidators.validName), dateOfBirth: needed(), mobileCode: text(), mobileNumber: mobile(),
    mailId: needed('', KelmoraValidators.validEmail), phone: text(), licenseIssueDate: needed(),
    cancellationType: needed(), cancellationRemarks: needed(), cancellationDate: needed(),
  }) as FormGroup;

  get hasAadhaar(): boolean {
    // Compared as text, so that a 1 from the licence counts like the '1' of the form.
    return String(this.form.controls['isAdharCardAvailable'].value) === '1';
  }

  override ngOnInit(): void {
    super.ngOnInit();
    // Read once, so the licence has to be set before Angular calls this method; one set later
    // would not fill the form.
    const licence = this.LicenseModel;
    if (licence) {
      // The licence itself is changed, not a copy, so save sends the converted days too. A value
      // that asIsoDay cannot turn into a day stays as it was.
      DAYS.forEach((name) => (licence[name] = asIsoDay(licence[name]) ?? licence[name]));
      // patchValue skips properties of the licence that have no control; adharCardNo comes last,
      // so the value from aadhaarOf replaces the licence's own.
      this.form.patchValue({ ...licence, adharCardNo: aadhaarOf(licence) });
      this.common.setDisableFormControl(this.form,
        Object.keys(this.form.controls).filter((name) => !CANCELLATION.includes(name)));
    }
    const langId = this.common.langId;
    void this.offered.load('licenseType', () =>
      this.common.getDropDownFromDBFromParentId(langId, 'CMN_LOOKUP_MST', LICENCE_TYPES));
    // The only way: this form sends its English word.
    void this.offered.load('cancellationType', async () => (await this.common.getDropDownFromDB(langId, 'BP_CANCELLATION_TYPE'))
      .map((type) => ({ ...type, dropdownId: 'Surrender' })));
  }

  chkSurrenderFromDate(): void {
    const day = this.form.controls['cancellationDate'];
    // A refused date is emptied, and since the field is needed, the form stays incomplete until
    // another one is entered. Without a licence the date is checked against an empty object.
    if (!this.accepts(surrenderFault(day.value, this.LicenseModel ?? {}, this.say))) {
      day.setValue('');
    }
  }

  /**
   * An arrow function, because surrenderFault calls it on its own and it still needs this.
   */
  private readonly say: Say = (key, words) => this.common.translateKey(key, words);

  protected isComplete(): boolean {
    // The number is needed by its own rule, so it is named as an exception when the holder has no
    // card.
    return this.isFormValid(this.hasAadhaar ? [] : ['adharCardNo']);
  }

  protected async save(): Promise<SaveOutcome | undefined> {
    const { userId, langId } = this.userDetails;
    // form.value leaves out disabled controls, so the holder's data comes from LicenseModel and
    // only the three cancellation answers are laid over it. Without a licence getRawValue supplies
    // all controls. The last object wins over both, so ulbCode is the municipality of the search
    // and not one held by the licence.
    const saved = await firstValueFrom(this.service.searchSurrenderLicenseDetail(Object.assign(
      new LicenseBp(), this.LicenseModel, this.LicenseModel ? this.form.value : this.form.getRawValue(),
      { serviceName: 'handleSaveLicenseCancellation', ulbCode: this.ulbCode, userId, langId })));
    // The outcome is drawn from errorMsg alone: a message gives '-1', an empty or absent one '1'.
    // A missing reply is passed on unchanged.
    return saved && { result: saved.errorMsg ? '-1' : '1', errorMsg: saved.errorMsg };
  }
}
