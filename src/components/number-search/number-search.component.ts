/*
 * Asks for a municipality and a record number and emits both once the form may be sent. The
 * municipality starts with the one from the user's details, and its list is loaded when the
 * component starts. Tapping the button and pressing Enter both end in the same submit handler,
 * which checks again, because the button only looks disabled.
 */
import { Component, EventEmitter, Input, OnInit, Output, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { Field } from '../field/field.component';
import { SearchableChoice } from '../searchable-choice/searchable-choice.component';

export interface TypedNumber {
  ulbCode: string;
  number: string;
}

/**
 * Finds a record by its municipality and its number; what was typed stays for the next search:
 * `<app-number-search numberLabel="LIC_NUM" (searched)="onSearchClick($event)">`
 */
@Component({
  selector: 'app-number-search',
  imports: [Field, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  template: `
    <form class="page" [formGroup]="form" (submit)="$event.preventDefault(); search()">
      <div class="card">
        <app-field [label]="'ULB_NAME' | translate" [control]="form.controls.ulbCode" required>
          <app-searchable-choice formControlName="ulbCode" [options]="offered.lists['ulbCode']"></app-searchable-choice></app-field>
        <app-field [label]="numberLabel | translate" [control]="form.controls.number" required>
          <input formControlName="number" [class.capitals]="capitals" [maxlength]="maxLength" autocapitalize="characters" autocomplete="off"
            (keydown.enter)="form.markAllAsTouched()"></app-field>
        <!-- What else the department asks. -->
        <ng-content></ng-content>
        <!-- The tap that leaves the field has to search at once: a truly disabled button would swallow it. -->
        <button type="submit" class="button" [attr.aria-disabled]="!canSearch">{{ 'RENEWSHOPS_EST_SEARCH' | translate }}</button>
      </div>
    </form>
  `,
  styles: `
    .capitals { text-transform: uppercase }
    .button { width: 100% }
    .button[aria-disabled=true] { opacity: .55 }
  `,
})
export class NumberSearch implements OnInit {
  private readonly common = inject(cmnServices);

  /** Offers only the municipalities that citizens choose elsewhere too. */
  @Input() fewerUlbs = false;
  /** Key of the text. */
  @Input({ required: true }) numberLabel = '';
  /** Show the number in capitals, as it is printed. */
  @Input({ transform: (value: unknown) => value === '' || value === true }) capitals = false;
  /**
   * Becomes a length rule of the form control, with null for no limit. The surrounding field
   * removes the attribute itself, so a longer text is reported and not cut.
   */
  @Input() maxLength: number | null = null;
  @Output() readonly searched = new EventEmitter<TypedNumber>();

  /**
   * Reads the user's details while the class is being set up, so the common service has to be
   * declared above it. An undefined code falls back to the empty string.
   */
  readonly form = new FormGroup({ ulbCode: needed(this.common.getUserDetails().ulbCode), number: needed() });

  protected readonly offered = new OfferedLists();

  ngOnInit(): void {
    // The list is fetched by a function, and ngOnInit is the earliest place for it: fewerUlbs has
    // not been set yet in the constructor.
    void this.offered.load('ulbCode',
      () => this.fewerUlbs ? this.common.getUlbsToChoose() : this.common.getulbFromDB(this.common.langId));
  }

  /**
   * Valid alone is not enough: one of the fields must have been left once. Enter sends the form
   * without leaving the field, so the template marks everything as touched on that key, before the
   * submit follows.
   */
  get canSearch(): boolean {
    return this.form.valid && this.form.touched;
  }

  /** What may not be sent is marked, and said. */
  search(): void {
    // The common check runs only for a form that is valid and touched, and a truthy result from it
    // stops the search.
    if (this.canSearch && !this.common.check(this.form)) {
      const { ulbCode, number } = this.form.getRawValue();
      // The style sheet changes only how the letters look. For a typed "ab12" the control still
      // holds "ab12", and "AB12" is made here for the listener.
      this.searched.emit({ ulbCode, number: this.capitals ? number.toUpperCase() : number });
    }
  }
}

/**
 * Non-nullable, so a reset returns to the starting value, and the listener gets strings without
 * null.
 */
function needed(value = ''): FormControl<string> {
  return new FormControl(value, { nonNullable: true, validators: [Validators.required] });
}
