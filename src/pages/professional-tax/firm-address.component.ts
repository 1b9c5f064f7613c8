import { Component, Input, ViewChild } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Field } from '../../components/field/field.component';
import { PlaceFields } from '../../components/place/place-fields.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import type { TaxRegistrationPage } from './registration-page';

/** Where the firm is and how to reach it. */
@Component({
  selector: 'app-firm-address',
  imports: [Field, PlaceFields, ReactiveFormsModule, TranslatePipe],
  template: `
    <div [formGroup]="form">
      <app-field [label]="'APPLICANTREGISTRATION_HOUSE_NAME' | translate" [control]="form.controls['houseName']" required>
        <input formControlName="houseName" maxlength="200"></app-field>
      <app-field [label]="'APPLICANTREGISTRATION_STREET_NAME' | translate" [control]="form.controls['streetName']">
        <input formControlName="streetName" maxlength="200"></app-field>
      @if (form.controls['landMarkName']) {
        <app-field [label]="'LANDMARK' | translate" [control]="form.controls['landMarkName']">
          <input formControlName="landMarkName" maxlength="200"></app-field>
      }
      <app-field [label]="'APPLICANTREGISTRATION_AREA_NAME' | translate" [control]="form.controls['areaName']" required>
        <input formControlName="areaName" maxlength="200"></app-field>
      <app-place-fields [form]="form" [names]="page.firmPlace"></app-place-fields>
      <app-field [label]="'NEWSHOPS_EST_PINCODE' | translate" [control]="form.controls['pinCode']" required
        [message]="'PINCODE_VALID_MSG' | translate"><input formControlName="pinCode" type="tel" maxlength="6"></app-field>
      <app-field [label]="'PHONE_NUMBER' | translate" [control]="form.controls['ownerLandlineNumber']"
        [message]="'PHONE_12_DIGIT_VALID_MSG' | translate">
        <input formControlName="ownerLandlineNumber" type="tel" maxlength="12"></app-field>
      <app-field [label]="'MOBILE_NUMBER' | translate" [control]="form.controls['ownerMobileNumber']" required
        [message]="page.mobileMessage()"><input formControlName="ownerMobileNumber" type="tel" maxlength="10"></app-field>
      <app-field [label]="'FAX' | translate" [control]="form.controls['ownerFaxNumber']"
        [message]="'FAX_12_DIGIT_VALID_MSG' | translate">
        <input formControlName="ownerFaxNumber" type="tel" maxlength="12"></app-field>
      <app-field [label]="'EMAIL' | translate" [control]="form.controls['ownerEmailId']" [message]="page.emailMessage()">
        <input formControlName="ownerEmailId" type="email" maxlength="50"></app-field>
    </div>
  `,
})
export class FirmAddress {
  @Input({ required: true }) page!: TaxRegistrationPage;
  @ViewChild(PlaceFields) readonly place!: PlaceFields;

  get form(): FormGroup {
    return this.page.form;
  }
}
