/*
 * Builds the cancellation form on top of AmendmentPage, which receives the kind of amendment
 * through the amendment field. One map of address names serves both the controls and the address
 * component, and setup runs after that of the base class. The form's own validity alone decides
 * whether it is complete.
 */
import { Component, OnInit } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { AddressFields, AddressNames } from '../../components/place/address-fields.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { CANCELLATION } from '../../services/professional-tax/amendments';
import { needed } from '../common/wizard/fields';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { AmendmentPage } from './amendment-page';
import { ADDRESS_LABELS } from './firm-address.component';

/**
 * The keys are the roles in an address and the values are control names. Changing a value here
 * also renames the control in form.
 */
const PLACE: AddressNames = {
  house: 'houseName', street: 'streetName', area: 'areaName', country: 'countryCode', state: 'stateCode',
  district: 'distCode', city: 'cityCode', pincode: 'pincode',
};

/** Gives a tax number back. It needs no documents. */
@Component({
  selector: 'page-registrationcancellation',
  imports: [AddressFields, Field, FormSlide, ReactiveFormsModule, TranslatePipe, WizardFrame],
  templateUrl: './registration-cancellation.page.html',
})
export class registrationcancellationPage extends AmendmentPage implements OnInit {
  protected readonly amendment = CANCELLATION;
  protected readonly successKey = 'PROF_REG_CANCEL_DETAIL_SUCCESS_MSG';
  protected readonly firmNames = PLACE;
  protected readonly addressLabels = ADDRESS_LABELS;
  /**
   * The spread makes one needed control for each of the eight names in PLACE, such as houseName
   * and pincode.
   */
  readonly form = new FormGroup({
    applFirstName: needed('', KelmoraValidators.validName), estblismntName: needed(),
    tenementNumber: needed(), ...Object.fromEntries(Object.values(PLACE).map((name) => [name, needed()])),
    cancelRemarks: needed(), cancelEffectDate: needed(),
  }) as FormGroup;

  override ngOnInit(): void {
    super.ngOnInit();
    // Takes its names from PLACE too, so a field added to the address is covered here without
    // another change. Angular leaves disabled controls out of both validation and form.value.
    this.common.setDisableFormControl(this.form, Object.values(PLACE));
    // Set after the base setup, so today is the value that remains when ngOnInit ends.
    this.form.patchValue({ cancelEffectDate: this.today });
  }

  protected isComplete(): boolean {
    return this.isFormValid();
  }
}
