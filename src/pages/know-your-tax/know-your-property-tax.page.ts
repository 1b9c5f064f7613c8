/*
 * Estimates the property tax of a building from rates that come with the app. The choices build on
 * each other: the municipality gives the base rates and property types, and the property type
 * gives the factors and their options. The estimate is worked out from the form, `baseRates` and
 * `factors`, so a handler updates these first and calls `calculateBasicTax` last. Nothing here
 * listens to the form; a change counts only after such a call.
 */
import { Component, OnInit, inject } from '@angular/core';
import { AbstractControl, FormControl, FormGroup, ReactiveFormsModule, ValidatorFn } from '@angular/forms';
import { IonContent, IonFooter } from '@ionic/angular';
import { BaseComponent } from '../../common/overlays/base.component';
import { stateToday } from '../../common/util/days';
import { rupees } from '../../common/util/rupees';
import { NumberText } from '../../components/field/number-text.directive';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { Factor, PropertyFactors } from '../../config/module/property-tax/propertytaxrate.config';
import { DropDown } from '../../model/common/drop-down';
import { option } from '../../services/common/db/drop-down.service';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { baseRatesOf, estimatePropertyTax, factorsOf } from '../../services/know-your-tax/property-tax';

/**
 * Blanks for the entries that depend on the property type. They are patched into the form, so the
 * names must match its controls.
 */
const FACTORS = { locationType: '', occupancyType: '', buildingGroup: '', constructionYear: '' };
/**
 * Blanks for the amounts typed by hand. They survive a change of property type, but not a change
 * to a municipality that has rates.
 */
const AMOUNTS = { totalArea: '', waterTax: '', cleaningTax: '', otherTax: '' };

/** Works out the tax of a building from the rates in the app. Amounts follow when a field is left. */
@Component({
  selector: 'app-know-your-pt',
  imports: [Field, IonContent, IonFooter, NumberText, PageHeader, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  templateUrl: './know-your-property-tax.page.html',
  styleUrl: './know-your-tax.css',
})
export class KnowYourPropertyTaxPage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  private readonly offered = new OfferedLists();
  readonly lists = this.offered.lists;
  protected readonly rupees = rupees;

  readonly ptTaxForm = new FormGroup({
    ulbCode: text(), propertyType: text(), locationType: text(), constructionYear: text(), totalArea: text(upTo(3)),
    occupancyType: text(), buildingGroup: text(), waterTax: amount(), cleaningTax: amount(), otherTax: amount(),
  });
  readonly additionalTaxes = [
    { name: 'waterTax', label: 'G_WATER_TAX' }, { name: 'cleaningTax', label: 'G_CLEANING_TAX' },
    { name: 'otherTax', label: 'OTHER_TAX' },
  ];
  private baseRates: Factor[] = [];
  private factors?: PropertyFactors;
  /**
   * Field order matters: this runs while the page is being created and reads the form, so it has
   * to stay below it.
   */
  estimate = this.estimated();

  ngOnInit(): void {
    this.common.translate();
    void this.offered.load('ulbCode', () => this.common.getUlbsToChoose());
    // The list starts empty until a municipality is chosen.
    this.offered.set('propertyType', []);
    this.offerFactors();
  }

  /** Another municipality has other rates: everything below it is asked again. */
  getPropertyTypeDetails(): void {
    this.baseRates = baseRatesOf(this.ptTaxForm.value.ulbCode ?? '');
    this.offered.set('propertyType', this.baseRates.map(({ type, value }) => option(type, this.common.translateKey(value))));
    // Without rates the length is 0 and spreading 0 adds nothing, so only the property type is
    // emptied. With rates the factors and amounts are emptied as well.
    this.ptTaxForm.patchValue({ propertyType: '', ...(this.baseRates.length && { ...FACTORS, ...AMOUNTS }) });
    this.calculateBasicTax();
  }

  /**
   * The factors are replaced before the options are built from them. The earlier choices are then
   * emptied, as they belong to the previous type, while the area and the other taxes stay.
   */
  loadDropDownDetails(): void {
    this.factors = factorsOf(this.ptTaxForm.value.propertyType ?? '');
    this.offerFactors();
    this.ptTaxForm.patchValue(FACTORS);
    this.calculateBasicTax();
  }

  /**
   * Before a property type is chosen there are no factors, and all three lists become empty.
   */
  private offerFactors(): void {
    this.offered.set('locationType', optionsOf(this.factors?.locationType));
    this.offered.set('occupancyType', optionsOf(this.factors?.occupancyFactor));
    this.offered.set('buildingGroup', optionsOf(this.factors?.buildingUsageFactor));
  }

  calculateAge(): void {
    const year = this.ptTaxForm.getRawValue().constructionYear;
    // An empty year is no mistake and only leads to a new estimate. '198' is refused as too short
    // and a year after the present one as too late; the present year itself passes.
    const isShort = year.length < 4;
    if (year && (isShort || Number(year) > stateToday().getFullYear())) {
      this.common.showToast(this.common.translateKey(
        isShort ? 'Invalid year entered' : 'Construction year can not be greater than current year'));
      // Emptied before the estimate below, so that a refused year does not count in it.
      this.ptTaxForm.patchValue({ constructionYear: '' });
    }
    this.calculateBasicTax();
  }

  calculateBasicTax(): void {
    this.estimate = this.estimated();
  }

  /** What is no number counts as nothing: its field says so. */
  private estimated() {
    // Pairs of name and control for the fields whose rules are broken.
    const wrong = Object.entries(this.ptTaxForm.controls).filter(([, control]) => control.invalid);
    // The later spread wins: a water tax of '12.345' is invalid and counts as '', while the other
    // values stay. Only this copy changes; the field keeps what was typed.
    const values = { ...this.ptTaxForm.getRawValue(), ...Object.fromEntries(wrong.map(([name]) => [name, ''])) };
    return estimatePropertyTax(values, this.baseRates, this.factors, stateToday().getFullYear());
  }
}

/**
 * With `nonNullable` a reset goes back to '' instead of null, so the code that reads these values
 * as text keeps working.
 */
function text(...rules: ValidatorFn[]): FormControl<string> {
  return new FormControl('', { nonNullable: true, validators: rules });
}

/** Five figures, and so many behind the point. What is no number has words of its own. */
function upTo(decimals: 2 | 3): ValidatorFn {
  // With two decimals '12345.67' fits, while '123456' and '1.234' do not. The backslashes are
  // doubled because the pattern is built from a string.
  const fits = new RegExp(`^\\d{0,5}(\\.\\d{0,${decimals}})?$`);
  // Reports only a plain number that is too long. Empty text and 'abc' fail the first pattern and
  // give null here. The error carries the key of its message, one for amounts and one for the
  // area.
  return ({ value }: AbstractControl) => (/^\d+(\.\d*)?$/.test(value) && !fits.test(value)
    ? { number: decimals === 2 ? 'AMOUNT_LIMIT' : 'AREA_LIMIT' } : null);
}

/**
 * A constant is not available before this line has run, unlike the functions around it. The class
 * above uses it only when a page is created, which is later.
 */
const amount = () => text(upTo(2));

/**
 * Missing factors count as an empty list through the default. The values are shown as they stand,
 * whereas the names of property types are translated.
 */
function optionsOf(factors: Factor[] = []): DropDown[] {
  return factors.map(({ type, value }) => option(type, value));
}
