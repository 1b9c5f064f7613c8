import { Component, Input } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Field } from '../../components/field/field.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { Facility, hasRemarks } from './development.fields';

/** Questions that are answered by ticking boxes, with room for words where the last box is "Other". */
@Component({
  selector: 'app-facilities',
  imports: [Field, ReactiveFormsModule, TranslatePipe],
  template: `
    @for (facility of facilities; track facility.title) {
      <div class="card">
        <fieldset class="choice" [formGroup]="group">
          <legend class="field-label">{{ facility.title | translate }}@if (facility.isNeeded) {
            <span class="field-mark" aria-hidden="true"> *</span>}</legend>
          @for (box of facility.boxes; track box[0]) {
            <label class="check"><input type="checkbox" [formControlName]="box[0]"> {{ box[1] | translate }}</label>
          }
          @if (hasRemarks(facility, group.value)) {
            <app-field [label]="(facility.title | translate) + ': ' + ('FACILITY_OTHER' | translate)"
              [control]="group.get(facility.remarks!)">
              <input [formControlName]="facility.remarks!" maxlength="50"></app-field>
          }
        </fieldset>
      </div>
    }
  `,
})
export class Facilities {
  @Input({ required: true }) facilities: Facility[] = [];
  @Input({ required: true }) group = new FormGroup({}) as FormGroup;
  protected readonly hasRemarks = hasRemarks;
}
