/*
 * Draws a stretch of a form from a table of field descriptions and reports the answers to the page
 * around it. The page, injected as `TableForm`, supplies the form, the options and the loaded
 * state, so no answers are kept here. For each entry the template first asks whether it is seen,
 * then picks the input by amount or kind and takes keypad, lock and message from the entry.
 * Picking, changing or leaving an input ends in the page's `onAnswer`, with the same group that
 * the controls come from.
 */
import { Component, Input, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { AmountText } from '../../../components/field/amount-text.directive';
import { Field } from '../../../components/field/field.component';
import { NumberKind, NumberText } from '../../../components/field/number-text.directive';
import { RadioChoice, YES_NO } from '../../../components/field/radio-choice.component';
import { SearchableChoice } from '../../../components/searchable-choice/searchable-choice.component';
import { isAmount } from '../../../config/common/amount-fields.config';
import { DropDown } from '../../../model/common/drop-down';
import { lacksAnswer } from '../../../services/common/services/look-up';
import { cmnServices } from '../../../services/common/services/services.service';
import { TranslatePipe } from '../../../services/common/translate/translate.pipe';
import { TableField } from './table-fields';

/**
 * Checks without an entry, such as 'name' or 'pan', get the plain 'text' keypad from `keypadOf`.
 */
const KEYPADS: Partial<Record<NonNullable<TableField['check']>, string>> = {
  mobile: 'numeric', pincode: 'numeric', homePincode: 'numeric', figures: 'numeric', decimal: 'decimal',
  coordinate: 'decimal', phone: 'tel',
};

/**
 * Keyed by keypad, not by check: 'pincode' leads to 'numeric' and so to 'figures', while 'text'
 * finds nothing and leaves the input unrestricted in kind.
 */
const NUMBERS: Record<string, NumberKind> = { numeric: 'figures', decimal: 'decimal', tel: 'phone' };

/** The page to which the fields belong: it provides itself under this name. */
export abstract class TableForm {
  abstract readonly form: FormGroup;
  /** The options of the lists, by the fields' names. */
  abstract readonly lists: Record<string, DropDown[]>;
  /** Whether the form holds what was loaded: some fields are locked then. */
  readonly isLoaded?: boolean;
  /** The citizen has chosen something, or left a text: in the form, or in the row that is given. */
  abstract onAnswer(field: string, group: FormGroup): void;
}

/** A stretch of a form, drawn from its table: `<app-table-fields [fields]="FIELDS.applicant">`. */
@Component({
  selector: 'app-table-fields',
  imports: [AmountText, Field, NumberText, RadioChoice, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  template: `
    <div [formGroup]="group">
      @for (field of fields; track field) {
        @if (isSeen(field)) {
          @if (field.heading) { <h3 class="section-title">{{ field.heading | translate }}</h3> }
          @if (field.kind === 'choice') {
            <app-radio-choice [label]="field.label | translate" [control]="group.controls[field.name]"
              [answers]="field.answers || yesNo" [required]="!!field.isMarked" [locked]="isLocked(field)"
              (picked)="host.onAnswer(field.name, group)"></app-radio-choice>
          } @else {
            <app-field [label]="field.label | translate" [control]="group.controls[field.name]"
              [required]="isMarked(field)" [message]="messageOf(field)" [holds]="heldBy(field)">
              @switch (isAmount(field) ? 'amount' : field.kind) {
                @case ('list') {
                  <app-searchable-choice #choice [formControlName]="field.name" [options]="host.lists[field.name]"
                    [locked]="isLocked(field)" (picked)="choose(field, choice.isAgain)"></app-searchable-choice>
                }
                @case ('day') {
                  <input type="date" [formControlName]="field.name" [readonly]="isLocked(field)"
                    (change)="host.onAnswer(field.name, group)">
                }
                @case ('amount') {
                  <input [formControlName]="field.name" appAmount>
                }
                @default {
                  <input [formControlName]="field.name"
                    [inputMode]="keypadOf(field)" [appNumber]="numberIn(field)" [maxFigures]="field.max" [readonly]="isLocked(field)"
                    (blur)="leave(field)">
                }
              }
            </app-field>
          }
        }
      }
    </div>
  `,
})
export class TableFields {
  private readonly common = inject(cmnServices);
  /**
   * Creating the component fails unless something above it provides `TableForm`.
   */
  protected readonly host = inject(TableForm);
  @Input({ required: true }) fields: TableField[] = [];
  /** A repeated row of the form, where the fields stand in one. */
  @Input() row?: FormGroup;

  protected readonly yesNo = YES_NO;

  /**
   * Worked out at each reading, so a changed `row` takes effect at once. It must hold a control
   * for every field that is drawn.
   */
  protected get group(): FormGroup {
    return this.row ?? this.host.form;
  }

  protected keypadOf({ check }: TableField): string {
    return (check && KEYPADS[check]) ?? 'text';
  }

  /**
   * The coordinate is picked out first, since its keypad is 'decimal' too and would make it an
   * ordinary decimal.
   */
  protected numberIn(field: TableField): NumberKind | undefined {
    return field.check === 'coordinate' ? 'coordinate' : NUMBERS[this.keypadOf(field)];
  }

  /**
   * Raw values include disabled controls, so a condition may hang on a locked answer. Hiding a
   * field stops the drawing only: its control stays in the group with its value and its
   * validators.
   */
  protected isSeen({ kind, when }: TableField): boolean {
    return kind !== 'kept' && (!when || when(this.group.getRawValue()));
  }

  /** What has to be filled may hang on other answers. */
  protected isMarked({ name, isMarked, isUnmarked }: TableField): boolean {
    // `isMarked` wins over `isUnmarked`. Otherwise the control is asked anew each time, so
    // validators added later show up; `hasValidator` compares by reference and finds
    // `Validators.required` itself, not a function wrapped around it.
    return !!isMarked || (!isUnmarked && this.group.controls[name].hasValidator(Validators.required));
  }

  /**
   * A page without `isLoaded` counts as not loaded. Plain inputs and days become read-only rather
   * than disabled, so their controls are still validated.
   */
  protected isLocked({ locked }: TableField): boolean {
    return locked === 'always' || (locked === 'loaded' && !!this.host.isLoaded);
  }

  /** Amounts that the citizen types are figures like others. */
  protected isAmount(field: TableField): boolean {
    // The inner call is the imported test by name, not this method. A result of true overrides the
    // field's kind in the template, and an amount open to typing falls through to the ordinary
    // input.
    return isAmount(field.name) && (!!field.isShown || this.isLocked(field));
  }

  /** The same answer again changes nothing; but what got no answer from the server is asked once more. */
  protected choose({ name }: TableField, isAgain: boolean): void {
    if (!isAgain || lacksAnswer(this.group.controls[name])) {
      this.host.onAnswer(name, this.group);
    }
  }

  /**
   * A read-only input can still gain and lose focus, so without this test merely passing through a
   * locked field would be reported as an answer.
   */
  protected leave(field: TableField): void {
    if (!this.isLocked(field)) {
      this.host.onAnswer(field.name, this.group);
    }
  }

  protected heldBy({ check }: TableField): Field['holds'] {
    return check === 'mobile' || check === 'email' ? check : undefined;
  }

  /**
   * The label is translated before it is set into the name's message. 'mobile' and 'email', which
   * `heldBy` hands to the field, get an empty text here, like all kinds without a case.
   */
  protected messageOf({ label, check }: TableField): string {
    switch (check) {
      case 'name': return this.common.translateKey('VALID_NAME', [this.common.translateKey(label)]);
      case 'pan': return this.common.translateKey('PAN_VALID_MSG');
      case 'decimal': return this.common.translateKey('ONLY_DECIMAL_ALLOWED');
      case 'coordinate': return this.common.translateKey('GEOGRAPHIC_DECIMAL_ALLOWED');
      case 'homePincode':
      case 'pincode': return this.common.translateKey('PINCODE_VALID_MSG');
      default: return '';
    }
  }
}
