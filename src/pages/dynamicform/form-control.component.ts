/*
 * Draws one described control and turns what the citizen does with it into calls on the page
 * behind OPEN_FORM. Record and form group come in as inputs, and the answer itself stays in the
 * form, where it is found by the record's key as a single control or as an array of rows.
 * Checklist, attachment and result widgets are announced to the page after the view is ready, and
 * the first two are withdrawn again on destruction. Leaving, changing and tapping are passed on
 * only when the record's eventName asks for exactly that event.
 */
import { NgTemplateOutlet } from '@angular/common';
import { AfterViewInit, Component, ElementRef, Input, OnDestroy, ViewChild, inject } from '@angular/core';
import { AbstractControl, FormArray, FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { goOnInNewRow } from '../../common/nav/focus';
import { isFilled, isOn, isSame } from '../../common/util/values';
import { PATTERNS } from '../../common/validators/patterns';
import { AmountText } from '../../components/field/amount-text.directive';
import { Field } from '../../components/field/field.component';
import { NumberKind, NumberText } from '../../components/field/number-text.directive';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { isAmount } from '../../config/common/amount-fields.config';
import { formControls } from '../../model/dynamicform/form-control';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { isRequired, lastDay, mayHaveFraction } from '../../services/dynamicform/control-factory';
import { AttachmentPage } from '../common/attachment/attachment.page';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { SearchStatusPage } from '../common/search-status/search-status.page';
import { OPEN_FORM, RowPlace } from './open-form';

const OLDEST_YEAR = 1900;

/** Draws one control of a dynamic form as its description says, and tells the form what the citizen does with it. */
@Component({
  selector: 'app-kelmora',
  imports: [AmountText, AttachmentPage, ChecklistPage, Field, NgTemplateOutlet, NumberText, ReactiveFormsModule,
    SearchStatusPage, SearchableChoice, TranslatePipe],
  templateUrl: './form-control.component.html',
  styleUrl: './form-control.component.css',
})
export class DynamicFormDetailComponent implements AfterViewInit, OnDestroy {
  protected readonly page = inject(OPEN_FORM);
  private readonly common = inject(cmnServices);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  @ViewChild(ChecklistPage) private readonly checklist?: ChecklistPage;
  @ViewChild(AttachmentPage) private readonly attachment?: AttachmentPage;
  @ViewChild(SearchStatusPage) private readonly results?: SearchStatusPage;

  @Input({ required: true }) kelmora!: formControls;
  @Input({ required: true }) form!: FormGroup;

  /**
   * Templates reach only members of the class, so imported functions have to be repeated here.
   */
  protected readonly isAmount = isAmount;
  protected readonly isOn = isOn;
  protected readonly isRequired = isRequired;
  protected readonly lastDay = lastDay;

  ngAfterViewInit(): void {
    if (this.checklist) {
      this.page.initCheckList(this.kelmora, this.checklist);
    }
    if (this.attachment) {
      this.page.initAttachment(this.attachment);
    }
    if (this.results) {
      // The constant keeps hold of the widget found now, whatever the query says when the
      // microtask runs.
      const list = this.results;
      // The list is filled when the whole form stands.
      queueMicrotask(() => this.page.onLoadSearchService(this.kelmora, list));
    }
  }

  ngOnDestroy(): void {
    if (this.checklist) {
      this.page.dropCheckList(this.kelmora);
    }
    // Another control may have registered its own widget in the meantime. Only the widget that is
    // still registered may clear the entry, or the page would lose the newer one.
    if (this.attachment && this.page.attachmentPage === this.attachment) {
      this.page.initAttachment(undefined);
    }
  }

  get controlVisibleHideOn(): boolean {
    return this.page.isControlShown(this.kelmora);
  }

  /**
   * Undefined for a missing key and also for an array, so repeated rows are never taken for a
   * single field.
   */
  get control(): FormControl | undefined {
    const control = this.form.controls[this.kelmora.controlKey ?? ''];
    return control instanceof FormControl ? control : undefined;
  }

  get rows(): FormGroup[] {
    const list = this.form.controls[this.kelmora.controlKey ?? ''];
    return list instanceof FormArray ? list.controls as FormGroup[] : [];
  }

  /**
   * Casts without a check, unlike rows: use it only where the key is known to hold an array.
   */
  get list(): FormArray {
    return this.form.controls[this.kelmora.controlKey!] as FormArray;
  }

  protected heldBy({ validatorPattern }: formControls): Field['holds'] {
    return validatorPattern === PATTERNS.validMobile ? 'mobile' : undefined;
  }

  /** What is wrong with a filled field: the form's own words, when its description has some. */
  protected messageOf(record: formControls, control: AbstractControl): string {
    // For a mobile number the field is told through heldBy() what it holds, so no text is given
    // from here.
    if (this.heldBy(record)) {
      return '';
    }
    const general = this.common.translateKey('LENGTH_MISSMATCH', [record.controlTitle]);
    // The record's own words follow the general sentence only when the pattern failed, as in
    // "<general>. Ten digits". Any other error gets the general sentence alone.
    return control.hasError('pattern') && record.patternMsg ? `${general}. ${record.patternMsg}` : general;
  }

  protected inputModeOf(record: formControls): string {
    return this.numberIn(record) ? 'numeric' : 'text';
  }

  /** The letters of a number are capitals, and servers know them only so: the phone's keyboard starts with them. */
  protected lettersIn({ controlKey }: formControls): 'characters' | null {
    // Case and position both matter: "pfsnlTaxNo" matches, while "Notes" and "mobileNo1" do not.
    return /(No|Number)$/.test(controlKey ?? '') ? 'characters' : null;
  }

  /** What a number has to look like is said by the record's own pattern. */
  protected numberIn(record: formControls): NumberKind | undefined {
    // Both input types are treated alike; whether fractions are allowed decides between the two
    // kinds.
    return ['tel', 'number'].includes(record.inputType ?? '') ? (mayHaveFraction(record) ? 'decimal' : 'phone')
      : undefined;
  }

  /** The newest first, and one that is on record but not on offer. An app may stay open over New Year. */
  protected yearsOf({ firstYear = OLDEST_YEAR }: formControls, held: unknown): unknown[] {
    const newest = new Date().getFullYear();
    // In 2026 with firstYear 2025 this gives 2026 and 2025. A firstYear in the future still leaves
    // one entry, the current year, because the length never falls below 1.
    const years = Array.from({ length: Math.max(1, newest - firstYear + 1) }, (_, i) => newest - i);
    // A held year may be text, hence the conversion for the comparison. A held 1999 outside that
    // range is appended at the end as it is, so the list can still show it.
    return !isFilled(held) || years.includes(Number(held)) ? years : [...years, held];
  }

  /** While there is nothing to choose, a list is locked, and neither marked nor named as missing. */
  protected isClosed(record: formControls): boolean {
    return this.page.dcs.isClosed(record);
  }

  /**
   * Silent until the box was touched, and silent while it is disabled, so nobody is reproached for
   * a box that cannot be ticked.
   */
  protected isUnticked(record: formControls, control: AbstractControl): boolean {
    return isRequired(record) && control.enabled && control.touched && !control.value;
  }

  protected isHiddenControl(record: formControls): boolean {
    return isOn(record.isHidden);
  }

  protected canChangeRows(): boolean {
    // The page writes 1 or 0 here when a department rule enables or disables the list.
    return isSame(this.kelmora.isEnabled, 1);
  }

  /** The only row can be emptied, but not taken away. */
  protected isRowFilled(): boolean {
    return this.page.dcs.filledPositions(this.form, this.kelmora.controlKey!).length > 0;
  }

  protected left(record: formControls, place?: RowPlace): void {
    if (record.eventName === 'ionblur') {
      this.page.controlEventHandler(record, place);
    }
  }

  protected changed(record: formControls, place?: RowPlace): void {
    if (record.eventName === 'ionchange') {
      this.page.controlEventHandler(record, place);
    }
  }

  protected tapped(record: formControls, place?: RowPlace): void {
    if (record.eventName === 'click') {
      this.page.controlEventHandler(record, place);
    }
  }

  protected ulbCode(): string {
    // A record with a known ulbKey follows that control even when it has no value yet, which gives
    // an empty code. The app-wide municipality counts only when no such control is named or found.
    const ulb = this.kelmora.ulbKey ? this.page.getControlDetails(this.kelmora.ulbKey) : undefined;
    return String((ulb ? ulb.value : this.common.getUlbCode()) ?? '');
  }

  protected addRow(): void {
    // Adding the row is passed as a function, so that goOnInNewRow() controls when it happens in
    // relation to moving the focus.
    void goOnInNewRow(this.host, () =>
      this.page.dcs.addRowDetails(this.form, this.kelmora.controlKey!, this.kelmora.addrowControls, this.page));
  }

  protected removeRow(position: number): void {
    this.page.dcs.removeRowDetails(
      this.list, position, this.kelmora.controlKey!, this.kelmora.addrowControls, this.page);
  }
}
