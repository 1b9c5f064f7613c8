import { Component, Input, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { NumberText } from '../../components/field/number-text.directive';
import { Field } from '../../components/field/field.component';
import { AddressFields, AddressNames } from '../../components/place/address-fields.component';
import { Fault } from '../../services/common/services/fault';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { AttachmentPage } from '../common/attachment/attachment.page';
import { CHOICE, CONTACT } from './reservation-form';

/** Who reserves a hall, with the document that goes with it; for a notice, only whom to tell. */
@Component({
  selector: 'app-applicant-fields',
  imports: [AddressFields, AttachmentPage, Field, NumberText, ReactiveFormsModule, TranslatePipe],
  templateUrl: './applicant-fields.component.html',
  styles: '.capitals { text-transform: uppercase; }',
})
export class ApplicantFields implements OnInit {
  protected readonly common = inject(cmnServices);
  @ViewChild(AddressFields) private readonly address?: AddressFields;
  @ViewChild(AttachmentPage) private readonly attachment?: AttachmentPage;

  @Input({ required: true }) form = new FormGroup({}) as FormGroup;
  @Input({ required: true }) whole = false;
  /** So many guests fit into the hall, where that is known. */
  @Input() capacity: unknown;

  protected readonly addressNames: AddressNames = {
    house: 'houseName', street: 'streetName', landmark: 'landmarkName', area: 'areaName', country: 'countryId',
    state: 'stateId', district: 'districtId', city: 'cityId', pincode: 'pincode',
  };
  protected readonly addressLabels = {
    house: 'HALLBOOKING_FINAL_BUILDING_APPARTMENT_NO', street: 'HALLBOOKING_FINAL_STREETNAME',
    landmark: 'HALLBOOKING_FINAL_LANDMARK', area: 'HALLBOOKING_FINAL_AREANAME',
  };
  /** Of the last upload. */
  protected documentId?: string;

  ngOnInit(): void {
    if (this.whole && this.form.value.numOfGuest) {
      // Typed for another hall, perhaps.
      this.onChangeNoOfGuest();
    }
  }

  /** What is no number stays, with its field's own message. */
  protected onChangeNoOfGuest(): void {
    const guests = this.form.controls['numOfGuest'];
    const count = Number(guests.value);
    if (count <= 0) {
      guests.setValue('');
      this.common.showToast(
        this.common.translateKey('PLEASE_CHK_DETAIL', this.common.translateKey('HALLBOOKING_FINAL_EXPECTED_ATTENDEES')));
    } else if (Number(this.capacity || count) < count) {
      guests.setValue('');
      this.common.showToast(this.common.translateKey('HALL_NO_GUEST_MORE'), undefined, undefined, undefined, true,
        this.common.translateKey('Ok'));
    }
  }

  /** What is missing or wrong, which has been said. */
  fault(): Fault | undefined {
    const unneeded = [...CHOICE, ...this.address?.place.unneeded() ?? []];
    const only = this.whole ? Object.keys(this.form.controls).filter((name) => !unneeded.includes(name)) : CONTACT;
    const fault = this.common.check(this.form, { only });
    if (fault || !this.attachment || this.attachment.validateAttachment()) {
      return fault;
    }
    this.common.showToast(this.common.translateKey('MANDATORY_ATTACHMENT'));
    return { field: 'docAttachmentId' };
  }

  /** Gives the id of the document; nothing when it could not be stored, which has been said. */
  async upload(): Promise<string | undefined> {
    this.documentId = undefined;
    await this.attachment?.onSubmit();
    return this.documentId;
  }
}
