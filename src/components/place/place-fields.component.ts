import { Component, Input, OnInit, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { isSame } from '../../common/util/metadata-text';
import { HOME_STATE } from '../../config/common/common.config';
import { LEVELS, Level, PlaceLists } from '../../services/common/services/place-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { Field } from '../field/field.component';
import { SearchableChoice } from '../searchable-choice/searchable-choice.component';

export type PlaceNames = Record<Level, string> & {
  /** The control for a city that is typed: outside the home state there is no list of cities. */
  typedCity?: string;
};

/**
 * Country, state, district and city of a form, by the names of its controls. A choice of the citizen empties what hung
 * on the former one; a place that code has set is shown with `refresh`.
 */
@Component({
  selector: 'app-place-fields',
  imports: [Field, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  template: `
    <div [formGroup]="form">
      @for (level of levels; track level) {
        @if (level === 'city' && isCityTyped) {
          <app-field [attr.data-field]="names.typedCity" [label]="labels.city | translate" required
            [control]="form.controls[names.typedCity!]">
            <input [formControlName]="names.typedCity!" maxlength="200"></app-field>
        } @else if (level !== 'city' || !isCityLeftOut) {
          <app-field [attr.data-field]="names[level]" [label]="labels[level] | translate"
            [control]="form.controls[names[level]]" [required]="isNeeded(level)">
            <app-searchable-choice [formControlName]="names[level]" [options]="places.lists[level]"
              (picked)="onPicked(level, $event)"></app-searchable-choice>
          </app-field>
        }
      }
    </div>
  `,
})
export class PlaceFields implements OnInit {
  readonly places = new PlaceLists(inject(cmnServices));
  protected readonly levels = LEVELS;
  protected readonly labels = { country: 'COUNTRY', state: 'STATE', district: 'DISTRICT', city: 'CITY' } as const;

  @Input({ required: true }) form = new FormGroup({}) as FormGroup;
  /** Outside the home state no city is asked for. */
  @Input() cityAtHomeOnly = false;
  @Input({ required: true }) names: PlaceNames = { country: '', state: '', district: '', city: '' };

  private get isAwayFromHome(): boolean {
    const state: unknown = this.form.controls[this.names.state].value;
    return !!state && !isSame(state, HOME_STATE);
  }

  protected get isCityLeftOut(): boolean {
    return this.cityAtHomeOnly && this.isAwayFromHome;
  }

  get isCityTyped(): boolean {
    return !!this.names.typedCity && this.isAwayFromHome;
  }

  ngOnInit(): void {
    void this.refresh();
  }

  /** Shows the lists that belong to the place that stands in the form. */
  async refresh(): Promise<void> {
    const ids = Object.fromEntries(LEVELS.map((level) => [level, this.form.controls[this.names[level]].value]));
    await this.places.loadAll(ids);
  }

  /** A level without options can't be chosen, so it isn't asked for. */
  isNeeded(level: Level): boolean {
    return this.places.lists[level].length > 0
      && !(level === 'city' && (this.isCityTyped || this.isCityLeftOut));
  }

  /** Names of the controls that a check leaves out. */
  unneeded(): string[] {
    const { typedCity } = this.names;
    return [...LEVELS.filter((level) => !this.isNeeded(level)).map((level) => this.names[level]),
      ...(typedCity && !this.isCityTyped ? [typedCity] : [])];
  }

  protected onPicked(level: Level, id: string): void {
    const below = LEVELS.slice(LEVELS.indexOf(level) + 1);
    below.forEach((one) => this.form.controls[this.names[one]].setValue(''));
    this.form.controls[this.names.typedCity ?? '']?.setValue('');
    below.slice(1).forEach((one) => (this.places.lists[one] = []));
    if (below.length) {
      void this.places.load(below[0], id);
    }
  }
}
