import { Component, DestroyRef, EventEmitter, Input, OnInit, Output, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { distinctUntilChanged, startWith } from 'rxjs';
import { isSame } from '../../common/util/values';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { replaceBelow } from '../../services/common/services/form-source';
import { dropUnchosen, isChosen } from '../../services/common/services/offered-lists';
import { LEVELS, Level, PlaceLists } from '../../services/common/services/place-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { Field } from '../field/field.component';
import { SearchableChoice } from '../searchable-choice/searchable-choice.component';

/** Controls for what is typed: cities outside the home state, and all below the country outside India. */
export interface TypedPlace {
  typedState?: string;
  typedDistrict?: string;
  typedCity?: string;
}
export type PlaceNames = Record<Level, string> & TypedPlace;

const TYPED: Partial<Record<Level, keyof TypedPlace>> = {
  state: 'typedState', district: 'typedDistrict', city: 'typedCity',
};

/**
 * Country, state, district and city of a form, by the names of its controls. Each list follows the answer above it,
 * whoever has set that; a choice of the citizen also empties what hung on the former one.
 */
@Component({
  selector: 'app-place-fields',
  imports: [Field, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  template: `
    <div [formGroup]="form">
      @for (level of levels; track level) {
        @if (isTyped(level)) {
          <app-field [label]="labels[level] | translate" [control]="form.controls[typedName(level)!]"
            [required]="form.controls[typedName(level)!].hasValidator(needed)">
            <input [formControlName]="typedName(level)!" [readonly]="locked" maxlength="200"></app-field>
        } @else if (level !== 'city' || !isCityLeftOut) {
          <app-field [label]="labels[level] | translate" [control]="isNeeded(level) ? form.controls[names[level]] : null"
            [required]="!optional && isNeeded(level)">
            <app-searchable-choice [formControlName]="names[level]" [options]="places.lists[level]" [locked]="locked"
              (replaced)="onPicked(level, $event)"></app-searchable-choice>
          </app-field>
        }
      }
    </div>
  `,
})
export class PlaceFields implements OnInit {
  readonly places = new PlaceLists(inject(cmnServices),
    (level, options) => dropUnchosen(this.form.controls[this.names[level]], options));
  protected readonly needed = Validators.required;
  private readonly gone = inject(DestroyRef);

  @Input({ required: true }) form = new FormGroup({}) as FormGroup;
  /** Those that the citizen sees: a form may keep to one country. */
  @Input() levels = LEVELS;
  /** Keys of their texts. */
  @Input() labels: Record<Level, string> = { country: 'COUNTRY', state: 'STATE', district: 'DISTRICT', city: 'CITY' };
  /** Nothing of the place has to be answered. */
  @Input({ transform: (value: unknown) => value === '' || value === true }) optional = false;
  /** Only shown; it is checked all the same. */
  @Input() locked = false;
  /** The citizen has chosen another place; what hung on the former one is empty. */
  @Output() readonly picked = new EventEmitter<Level>();
  /** Outside the home state no city is asked for. */
  @Input() cityAtHomeOnly = false;
  @Input({ required: true }) names: PlaceNames = { country: '', state: '', district: '', city: '' };

  protected get isCityLeftOut(): boolean {
    const state = this.valueOf('state');
    return this.cityAtHomeOnly && !!state && !isSame(state, HOME_STATE);
  }

  protected typedName(level: Level): string | undefined {
    const typed = TYPED[level];
    return typed && this.names[typed];
  }

  protected isTyped(level: Level): boolean {
    return level !== 'country' && !!this.typedName(level) && (!isSame(this.valueOf('country'), HOME_COUNTRY)
      || (level === 'city' && !isSame(this.valueOf('state'), HOME_STATE)));
  }

  private valueOf(level: Level): unknown {
    return this.form.controls[this.names[level]].value;
  }

  ngOnInit(): void {
    void this.load('country');
    LEVELS.slice(1).forEach((level, i) => {
      const above = this.form.controls[this.names[LEVELS[i]]];
      above.valueChanges.pipe(startWith(above.value), distinctUntilChanged(isSame), takeUntilDestroyed(this.gone))
        .subscribe((id) => void this.load(level, id as string));
    });
  }

  private async load(level: Level, above?: string): Promise<void> {
    await this.places.load(level, above);
    this.checkAgain();
  }

  /** What is asked for hangs on the lists. */
  private checkAgain(): void {
    LEVELS.forEach((level) => this.form.controls[this.names[level]].updateValueAndValidity({ emitEvent: false }));
  }

  /** Whether the place has no such level. One that is on record has it, whatever the phone knows. */
  private hasNone(level: Level): boolean {
    return this.places.hasNone(level) && !isChosen(this.valueOf(level));
  }

  /** A level without options can't be chosen, so it isn't asked for. */
  isNeeded(level: Level): boolean {
    return !this.hasNone(level) && !this.isTyped(level) && !(level === 'city' && this.isCityLeftOut);
  }

  /** Names of the controls that a check leaves out. */
  unneeded(): string[] {
    const chosen = LEVELS.filter((level) => !this.isNeeded(level)).map((level) => this.names[level]);
    const typed = LEVELS.slice(1).filter((level) => !this.isTyped(level)).map((level) => this.typedName(level) ?? '');
    return [...chosen, ...typed.filter(Boolean)];
  }

  /**
   * Names of the controls that nobody can fill: a place is either chosen or typed, and some have no such level. What
   * stands there does not go out.
   */
  unseen(): string[] {
    return LEVELS.slice(1).flatMap((level) => [
      ...(this.isTyped(level) || this.hasNone(level) ? [this.names[level]] : []),
      ...(this.isTyped(level) ? [] : [this.typedName(level) ?? '']),
    ]).filter(Boolean);
  }

  protected onPicked(level: Level, former: string): void {
    const place = LEVELS.indexOf(level) + 1;
    const below = LEVELS.slice(place);
    const [above, choices] = [LEVELS.slice(0, place), below].map((levels) => levels.map((one) => this.names[one]));
    const typed = below.map((one) => this.typedName(one) ?? '');
    // What was typed below a gap hung on no other place.
    replaceBelow(this.form, above, [...choices, ...(former ? typed : [])]);
    // Only a gap could be filled in a record that is closed otherwise: what hung on it is open too then.
    [...choices, ...typed].forEach((name) => this.form.controls[name]?.enable({ emitEvent: false }));
    this.picked.emit(level);
  }
}
