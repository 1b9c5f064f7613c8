import { Component, DestroyRef, Input, OnInit, ViewChild, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { isFilled, isSame } from '../../common/util/values';
import { HOME_COUNTRY } from '../../config/common/common.config';
import { LEVELS } from '../../services/common/services/place-lists';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { Field } from '../field/field.component';
import { NumberText } from '../field/number-text.directive';
import { PlaceFields, PlaceNames } from './place-fields.component';

/** The controls of an address. A form without landmarks leaves that name out. */
export type AddressNames = PlaceNames & {
  house: string;
  street: string;
  landmark?: string;
  area: string;
  pincode: string;
};

type Line = 'house' | 'street' | 'landmark' | 'area';
const PARTS = ['house', 'street', 'landmark', 'area', ...LEVELS, 'pincode'] as const;

/** All of them in one order: for an address beside another one. */
export function partsOf(names: AddressNames): string[] {
  return PARTS.map((part) => names[part]).filter((name) => name !== undefined);
}

/**
 * An address: house, street, landmark and area, the place chosen from lists, and the PIN code. A department that has
 * its own word for a line gives the text's key: `[labels]="{ house: 'FIREEMERGENCYSERVICES_ADDRESS_LINE_1' }"`.
 */
@Component({
  selector: 'app-address-fields',
  imports: [Field, NumberText, PlaceFields, ReactiveFormsModule, TranslatePipe],
  template: `
    <div [formGroup]="form">
      @for (line of lines; track line.name) {
        <app-field [label]="line.label | translate" [control]="form.controls[line.name]"
          [required]="line.required">
          <input [formControlName]="line.name" maxlength="200"></app-field>
      }
      <app-place-fields [form]="form" [names]="names" [cityAtHomeOnly]="cityAtHomeOnly"
        (picked)="openPincode()"></app-place-fields>
      @if (isAbroad) {
        <app-field [label]="'NEWSHOPS_EST_PINCODE' | translate" [control]="form.controls[names.pincode]">
          <input [formControlName]="names.pincode" maxlength="15"></app-field>
      } @else {
        <app-field [label]="'NEWSHOPS_EST_PINCODE' | translate" required [control]="form.controls[names.pincode]"
          [message]="'PINCODE_VALID_MSG' | translate">
          <input [formControlName]="names.pincode" type="tel" appNumber="figures"></app-field>
      }
    </div>
  `,
})
export class AddressFields implements OnInit {
  private readonly gone = inject(DestroyRef);
  @Input({ required: true }) form = new FormGroup({}) as FormGroup;
  @Input({ required: true }) names!: AddressNames;
  @Input() cityAtHomeOnly = false;
  @Input() labels: Partial<Record<Line, string>> = {};
  @ViewChild(PlaceFields) readonly place!: PlaceFields;
  protected lines: { name: string; label: string; required: boolean }[] = [];

  /** Postal codes look otherwise there, and some places have none. */
  protected get isAbroad(): boolean {
    return !isSame(this.form.controls[this.names.country].value, HOME_COUNTRY);
  }

  /** A stored address that is closed otherwise may have lacked it together with the country. */
  protected openPincode(): void {
    const pincode = this.form.controls[this.names.pincode];
    if (!isFilled(pincode.value)) {
      pincode.enable();
    }
  }

  ngOnInit(): void {
    const { country, pincode } = this.names;
    this.form.controls[country].valueChanges.pipe(takeUntilDestroyed(this.gone))
      .subscribe(() => this.form.controls[pincode].updateValueAndValidity());
    const words: Record<Line, string> = {
      house: 'APPLICANTREGISTRATION_HOUSE_NAME', street: 'NEWSHOPS_EST_STREET', landmark: 'NEWSHOPS_EST_LANDMARK',
      area: 'NEWSHOPS_EST_AREA', ...this.labels,
    };
    this.lines = (Object.keys(words) as Line[]).filter((line) => this.names[line]).map((line) => ({
      name: this.names[line]!, label: words[line],
      required: this.form.controls[this.names[line]!].hasValidator(Validators.required),
    }));
  }
}
