/*
 * Draws the address of a firm together with its telephone, mobile, fax and email fields. The owner
 * hands in its form and a map from each part to the name of a control, so forms with different
 * field names can share this component. The address itself is drawn by AddressFields on the same
 * form, so nothing has to be copied back.
 */
import { Component, Input, ViewChild } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { AddressFields, AddressNames } from '../../components/place/address-fields.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** How a form calls the lines of a firm's address and the ways to reach it. */
export type FirmNames = AddressNames & Record<'phone' | 'mobile' | 'fax' | 'email', string>;

/**
 * Translation keys for three parts of the address. They are exported because the enrolment page
 * uses them for the registered address too.
 */
export const ADDRESS_LABELS = {
  street: 'APPLICANTREGISTRATION_STREET_NAME', landmark: 'LANDMARK', area: 'APPLICANTREGISTRATION_AREA_NAME',
};

/** Where the firm is and how to reach it. */
@Component({
  selector: 'app-firm-address',
  imports: [AddressFields, Field, NumberText, ReactiveFormsModule, TranslatePipe],
  template: `
    <div [formGroup]="form">
      <app-address-fields [form]="form" [names]="names" [labels]="labels"></app-address-fields>
      <app-field [label]="'PHONE_NUMBER' | translate" [control]="form.controls[names.phone]"
        [message]="'PHONE_12_DIGIT_VALID_MSG' | translate">
        <input [formControlName]="names.phone" type="tel" appNumber="phone" [maxFigures]="12"></app-field>
      <app-field [label]="'MOBILE_NUMBER' | translate" [control]="form.controls[names.mobile]" required
        holds="mobile"><input [formControlName]="names.mobile" type="tel" appNumber="figures"></app-field>
      <app-field [label]="'FAX' | translate" [control]="form.controls[names.fax]"
        [message]="'FAX_12_DIGIT_VALID_MSG' | translate">
        <input [formControlName]="names.fax" type="tel" appNumber="phone"></app-field>
      <app-field [label]="'EMAIL' | translate" [control]="form.controls[names.email]" holds="email">
        <input [formControlName]="names.email" type="email" maxlength="50"></app-field>
    </div>
  `,
})
export class FirmAddress {
  @Input({ required: true }) form = new FormGroup({}) as FormGroup;
  /**
   * Each name must be that of a control in the form. In the exemption form, for example, phone is
   * 'phoneNo', and in that way the input finds its control.
   */
  @Input({ required: true }) names!: FirmNames;
  @ViewChild(AddressFields) private readonly address!: AddressFields;
  protected readonly labels = ADDRESS_LABELS;

  /**
   * Gives pages access to the place logic of the inner address, which tells them through unneeded
   * which parts need no value. It can be read once the view exists, not while the page is being
   * set up.
   */
  get place() {
    return this.address.place;
  }
}
