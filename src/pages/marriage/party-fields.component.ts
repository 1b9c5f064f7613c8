/*
 * Draws one party's part of the registration form and keeps its dependent fields in step. The form
 * group belongs to the parent; `party` supplies the control names, so the same code serves
 * bridegroom and bride. Place and residence depend on each other in both directions: `followPlace`
 * derives the residence from the place, `setSelected` presets the place from the residence.
 * `unseen` and `closedLists` change nothing themselves, they only name controls for the caller to
 * deal with.
 */
import { Component, EventEmitter, Input, OnInit, Output, ViewChild } from '@angular/core';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { isSame } from '../../common/util/values';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { NumberText } from '../../components/field/number-text.directive';
import { Field } from '../../components/field/field.component';
import { Answer, RadioChoice } from '../../components/field/radio-choice.component';
import { PlaceFields } from '../../components/place/place-fields.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { DropDown } from '../../model/common/drop-down';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { residenceOf } from '../../services/marriage/marriage-rules';
import { ABROAD, IN_HOME_STATE, IN_INDIA, Party, addressLines, placeOf } from '../../services/marriage/parties';

/** A religion that the list does not offer. */
const OTHER_RELIGION = '7';
/**
 * Goes by position: each English line is followed by its regional twin, in the order that
 * `ngOnInit` weaves them.
 */
const LINE_LABELS = ['HOUSE_BUILDING_PLOT', 'HOUSE_BUILDING_PLOT_VND', 'STREET_LANE_ROAD', 'STREET_LANE_ROAD_VND',
  'LANDMARK_ENG', 'LANDMARK_VND', 'SOCIETY_ROAD_AREA', 'SOCIETY_ROAD_AREA_VND'];
const RESIDENCES: Answer[] = [[ABROAD, 'OUTSIDE_INDIA'], [IN_INDIA, 'WITHIN_INDIA'], [IN_HOME_STATE, 'WITHIN_VANDARA']];

/** Everything that the registration asks of the bridegroom, or of the bride. */
@Component({
  selector: 'app-party-fields',
  imports: [Field, NumberText, PlaceFields, RadioChoice, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  templateUrl: './party-fields.component.html',
})
export class PartyFields implements OnInit {
  @Input({ required: true }) form = new FormGroup({}) as FormGroup;
  @Input({ required: true }) party!: Party;
  @Input() religions: DropDown[] = [];
  /**
   * The events carry no value; a listener reads the shared form instead.
   */
  @Output() readonly bornChanged = new EventEmitter<void>();
  @Output() readonly statusChanged = new EventEmitter<void>();
  @Output() readonly parentAgeLeft = new EventEmitter<void>();
  @ViewChild(PlaceFields) readonly place!: PlaceFields;

  protected readonly residences = RESIDENCES;
  /**
   * Filled in `ngOnInit`, because `party` is not yet set while the constructor runs.
   */
  protected names!: ReturnType<typeof placeOf>;
  protected lines: { name: string; label: string; required: boolean }[] = [];

  ngOnInit(): void {
    this.names = placeOf(this.party);
    const { country, pincode } = this.names;
    // Angular validates a changed control and its parents, not its siblings. Without this the
    // pincode would keep the verdict it got under the previous country.
    this.form.controls[country].valueChanges.subscribe(() => this.form.controls[pincode].updateValueAndValidity());
    const [english, regional] = [addressLines(this.party, 'Eng'), addressLines(this.party, 'Vnd')];
    // Weaves two lists into one: `[e0, e1]` and `[r0, r1]` become `[e0, r0, e1, r1]`, so `r1` at
    // index 3 gets `LINE_LABELS[3]`. `hasValidator` compares by reference and is asked once, so
    // `required` does not follow validators that are changed later.
    this.lines = english.flatMap((line, i) => [line, regional[i]]).map((name, i) => ({
      name, label: LINE_LABELS[i], required: this.form.controls[name].hasValidator(Validators.required),
    }));
  }

  protected get hasOtherReligion(): boolean {
    return isSame(this.form.controls[this.party.religion].value, OTHER_RELIGION);
  }

  /** Names of the fields that a later choice has hidden. */
  unseen(): string[] {
    // Reads the `PlaceFields` child, so it can be called only once the view exists.
    return [...this.place.unseen(), ...(this.hasOtherReligion ? [] : [this.party.otherReligion])];
  }

  protected get isAbroad(): boolean {
    // Any country but the home country counts, and so does one that is not chosen yet.
    return !isSame(this.form.controls[this.names.country].value, HOME_COUNTRY);
  }

  /** Abroad a place is typed: the server gets the lists empty. */
  closedLists(): string[] {
    const { state, district, city } = this.names;
    return this.isAbroad ? [state, district, city] : [];
  }

  /** Who chooses a country lives there, whatever was said before. */
  protected followPlace(): void {
    this.form.patchValue({ [this.party.residence]: residenceOf(this.party, this.form.value) });
  }

  /** What is clear from where the party lives is filled in; the rest is chosen anew. */
  protected setSelected(): void {
    const { country, state, district, city, typedState, typedDistrict, typedCity } = this.names;
    const residence = this.form.controls[this.party.residence].value;
    // What was typed below a gap hung on no other place.
    const isGap = residence === ABROAD && !this.form.controls[country].value;
    // `isGap` has to be worked out before this patch, which itself empties the country. Within the
    // home state country and state are preset and district and city emptied; elsewhere in India
    // only the country is preset; abroad even the country is left open.
    this.form.patchValue({
      [country]: residence === ABROAD ? '' : HOME_COUNTRY, [state]: residence === IN_HOME_STATE ? HOME_STATE : '',
      ...Object.fromEntries([district, city, ...(isGap ? [] : [typedState, typedDistrict, typedCity])].map((name) => [name, ''])),
    });
  }
}
