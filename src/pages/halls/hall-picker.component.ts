/*
 * Narrows down a hall through a chain of choices kept in a form that is handed in. The order of
 * LEVELS drives it: a change empties the levels after it, and loadBelow fetches the options of the
 * next one, either the categories or the list named in the table. The options sit in one
 * OfferedLists instance, which the template and nameOf both read. The last level is drawn as
 * buttons, and a tap on one completes the form and emits the event that ends the choice.
 */
import { Component, EventEmitter, Input, OnInit, Output, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { Field } from '../../components/field/field.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { DropDown } from '../../model/common/drop-down';
import { OfferedLists, Options } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { HallRequests } from '../../services/halls/hall-requests.service';

interface Level {
  /**
   * Both the name of the control in the form and the key of its options, so the form handed in
   * needs a control for each of these names.
   */
  name: 'ulbCode' | 'categoryCode' | 'hallCode' | 'purposeCode' | 'subsectionCode';
  label: string;
  /** What brings its options; `by` is the choice that is sent. */
  from?: { service: string; by: 'categoryCode' | 'hallCode'; list: string };
}

/** Each choice brings the options of the next one. */
const LEVELS: Level[] = [
  { name: 'ulbCode', label: 'FIREEMERGENCYSERVICES_ULB_CODE' },
  { name: 'categoryCode', label: 'HALLBOOKING_CATEGORY_NAME' },
  { name: 'hallCode', label: 'HALLBOOKING_HALL_NAME',
    from: { service: 'loadHallListFromCategory_AJAX', by: 'categoryCode', list: 'hallComboList' } },
  { name: 'purposeCode', label: 'HALLBOOKING_PURPOSE_NAME',
    from: { service: 'loadPurposeListFromHall_AJAX', by: 'hallCode', list: 'purposeComboList' } },
  { name: 'subsectionCode', label: 'HALLBOOKING_SUBSECTION_NAME',
    from: { service: 'loadSubsectionListFromHall_AJAX', by: 'hallCode', list: 'subsectionList' } },
];

/** What shall be booked: municipality, kind of hall, hall, purpose, and at last the part of the hall. */
@Component({
  selector: 'app-hall-picker',
  imports: [Field, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  template: `
    @if (locked) {
      <p class="card chosen"><b>{{ nameOf('hallCode') }}, {{ nameOf('subsectionCode') }}</b>
        {{ nameOf('purposeCode') }} · {{ nameOf('categoryCode') }} · {{ nameOf('ulbCode') }}</p>
    } @else {
      <div class="card" [formGroup]="form">
        @for (level of fields; track level.name) {
          <app-field [label]="level.label | translate" [control]="form.controls[level.name]" required>
            <app-searchable-choice [formControlName]="level.name" [options]="lists[level.name]"
              (replaced)="loadBelow($index)"></app-searchable-choice></app-field>
        }
        @if (parts.length || parts.again) {
          <p class="field-label" id="parts">{{ 'HALLBOOKING_SUBSECTION_NAME' | translate }}</p>
          <div class="parts" role="group" aria-labelledby="parts">
            @for (part of parts; track part.dropdownId) {
              <button type="button" class="button button-quiet" (click)="pickPart(part)">{{ part.dropdownValue }}</button>
            } @empty {
              <button type="button" class="button button-quiet" (click)="parts.again?.()">{{ 'HALL_ASK_AGAIN' | translate }}</button>
            }
          </div>
        }
      </div>
    }
  `,
  styles: `
    .chosen b { display: block; }
    .parts { display: grid; gap: 8px; }
  `,
})
export class HallPicker implements OnInit {
  private readonly common = inject(cmnServices);
  private readonly requests = inject(HallRequests);

  @Input({ required: true }) form = new FormGroup({}) as FormGroup;
  @Input() categories?: DropDown[];
  /** The choice stands: only its names are shown. */
  @Input() locked = false;
  /** The part of a hall was tapped: everything is chosen. */
  @Output() readonly chosen = new EventEmitter<void>();

  /**
   * Without subsectionCode, which is drawn as buttons. The index in the template thus runs from 0
   * to 3, and position + 1 in loadBelow stays inside LEVELS.
   */
  protected readonly fields = LEVELS.slice(0, -1);
  private readonly offered = new OfferedLists();
  protected readonly lists = this.offered.lists;

  protected get parts(): Options {
    return this.lists['subsectionCode'];
  }

  ngOnInit(): void {
    // Each level starts with an empty list, because the template reads the length of parts before
    // any options have arrived.
    LEVELS.forEach(({ name }) => this.offered.set(name, []));
    void this.offered.load('ulbCode', () => this.common.getUlbsToChoose());
    if (this.categories) {
      // Categories that are handed in take the place of the request, so loadBelow does not run and
      // does not clear the choices below the municipality.
      this.offered.set('categoryCode', this.categories);
      this.refuseWithoutHalls(this.categories);
    } else if (this.form.controls['ulbCode'].value) {
      // A municipality that is already set is treated like a fresh choice: the values from
      // categoryCode down are cleared and the categories are loaded.
      void this.loadBelow(0);
    }
  }

  /** Back to the choice of a category. */
  reset(): void {
    // Index 2 is hallCode: from there on values and options both go. The category loses only its
    // value, so its options can be chosen from again without a request.
    this.clearFrom(2);
    this.form.controls['categoryCode'].reset('');
  }

  protected nameOf(name: Level['name']): string {
    // Compared as text, since an id may be a number while the form holds a string: 12 matches
    // '12'. A code that is not among the loaded options gives an empty name.
    const value = String(this.form.controls[name].value);
    return this.lists[name]?.find((one) => String(one.dropdownId) === value)?.dropdownValue ?? '';
  }

  /**
   * Takes the index of the level that changed. After a hall it is 2: purposeCode and
   * subsectionCode are emptied and the purposes are asked for. After a purpose it is 3, and the
   * parts are asked for, again by hallCode.
   */
  protected async loadBelow(position: number): Promise<void> {
    // Done before the request, so that no choice made under the former parent stays in the form
    // while the answer is awaited.
    this.clearFrom(position + 1);
    const { name, from } = LEVELS[position + 1];
    await this.offered.load(name, () => (from ? this.load(from) : this.loadCategories()));
  }

  protected pickPart(part: DropDown): void {
    // The form is filled before the event goes out, so a listener already finds the part in it.
    this.form.controls['subsectionCode'].setValue(String(part.dropdownId));
    this.chosen.emit();
  }

  private clearFrom(position: number): void {
    LEVELS.slice(position).forEach(({ name }) => {
      this.form.controls[name].reset('');
      this.offered.set(name, []);
    });
  }

  private async loadCategories(): Promise<DropDown[] | undefined> {
    const found = await this.requests.categories(this.form.controls['ulbCode'].value, { receivedFrom: '3' });
    this.refuseWithoutHalls(found);
    return found;
  }

  /**
   * Gives up the municipality when its list of categories is empty. An undefined list is no such
   * finding and leaves the choice alone, and with no municipality chosen nothing is said.
   */
  private refuseWithoutHalls(categories?: DropDown[]): void {
    if (categories && !categories.length && this.form.controls['ulbCode'].value) {
      this.form.controls['ulbCode'].setValue('');
      void this.common.tell('NO_HALL');
    }
  }

  private async load({ service, by, list }: NonNullable<Level['from']>): Promise<DropDown[] | undefined> {
    const found = await this.requests.ask(service, this.form.controls['ulbCode'].value,
      { [by]: this.form.controls[by].value, receivedFrom: '3' });
    // A missing answer is passed on as it is, so that it differs from an answer with an empty
    // list.
    return found && this.common.extractDropDownData(found, list);
  }
}
