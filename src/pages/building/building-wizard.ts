import { Directive, inject } from '@angular/core';
import { FormControl } from '@angular/forms';
import { isFilled, isSame } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { BuildingLookUps } from '../../services/building/building-lookups.service';
import { Reply } from '../../services/common/http/backend';
import { AskOptions } from '../../services/common/services/ask';
import { dropUnlisted } from '../../services/common/services/offered-lists';
import { TableField } from '../common/wizard/table-fields';
import { TableForm } from '../common/wizard/table-fields.component';
import { WizardPage } from '../common/wizard/wizard-page';

/**
 * A long form about a building or land, one group of fields a slide. Most of it comes with a record that the citizen
 * names by its number and can't change here.
 */
@Directive()
export abstract class BuildingWizard extends WizardPage implements TableForm {
  protected readonly places = inject(BuildingLookUps);
  protected readonly userDetails = this.common.getUserDetails();
  protected override readonly successTitle = 'Alert';
  protected override readonly failureTitle = 'Error';

  /** Every field that is drawn from a table. */
  protected abstract readonly allFields: TableField[];
  /** Key of the text that says what the record lacks, and who can add it. */
  protected abstract readonly lackKey: string;
  /** Whether the field comes with the record, so that nobody can fill it here. */
  protected abstract isFromRecord(field: TableField): boolean;
  /** What the record has brought, by the names of the fields. */
  protected onRecord: Reply = {};
  /** The record lacks something: once that was added, its number is asked about anew. */
  protected isRecordIncomplete = false;

  abstract onAnswer(field: string): void;

  // --- the fields, whatever slide they stand on ---

  protected control(name: string): FormControl | undefined {
    return this.slideGroups.find(({ controls }) => controls[name])?.controls[name] as FormControl | undefined;
  }

  protected value(name: string): unknown {
    return this.control(name)?.value;
  }

  protected loadList(name: string, code: string): void {
    void this.offered.load(name, () => this.common.getDropDownFromDB(this.common.langId, code));
  }

  /** Nobody waits for a list of another slide, or is told that it did not come: it is asked for again there. */
  protected askingFor(name: string): AskOptions {
    const isInView = name in (this.slideGroups[this.activeSlide]?.controls ?? {});
    return { page: this.navCtrl, ...(isInView ? {} : { loader: null, quiet: true }) };
  }

  /**
   * The citizen has chosen what is above a list: a choice that the new list does not hold goes, and the one on record
   * comes back with its list. What a record has brought since then stays.
   */
  protected async refill(name: string, question: () => Promise<DropDown[] | undefined>): Promise<void> {
    const control = this.control(name)!;
    const before: unknown = control.value;
    await this.offered.load(name, question);
    if (control.value !== before) {
      return;
    }
    dropUnlisted(control, this.lists[name]);
    const stored = this.lists[name].find(({ dropdownId }) => isSame(dropdownId, this.onRecord[name]));
    if (stored && !isFilled(control.value)) {
      control.setValue(stored.dropdownId);
    }
    if (control.value !== before) {
      this.onAnswer(name);
    }
  }

  // --- the way through the slides ---

  override goToNextSlide(): void | Promise<void> {
    super.goToNextSlide();
    // What stands in a field has no name without its list.
    Object.keys(this.slideGroups[this.activeSlide]?.controls ?? {}).forEach((name) => void this.lists[name]?.again?.());
  }

  protected override tellSlideFault(): void {
    const [name] = Object.entries(this.slideGroups[this.activeSlide].controls).find(([, { invalid }]) => invalid) ?? [];
    const field = this.allFields.find((one) => one.name === name);
    if (field && this.isFromRecord(field)) {
      this.tellLack(field.label, field.name);
    } else {
      super.tellSlideFault();
    }
  }

  /** `what` is the key of its name. */
  protected tellLack(what: string, field?: string): void {
    this.isRecordIncomplete = true;
    this.accepts({ field, message: this.common.translateKey(this.lackKey, [this.text(what)]) });
  }

  /** Leads to what has to be answered on this slide. */
  protected tellMissing(what: string, field?: string): void {
    this.common.showToast(this.common.translateKey('FIELD_REQUIRED', [this.text(what)]));
    this.accepts({ field });
  }
}
