/*
 * Shows a place as linked choices of country, state, district and city, and keeps the result in an
 * address record. Each change of the form runs through keep into that record, which getAddress
 * hands to the host, while a choice or a typed city is also emitted. Choosing a level empties
 * those below it and loads the options of the next one. Two blocks can be joined by copyAddress;
 * they then write to the same record, and each redraws the other.
 */
import { Component, EventEmitter, Input, OnInit, Output, inject } from '@angular/core';
import { AbstractControl, FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { isFilled, isSame } from '../../../common/util/values';
import { BaseComponent } from '../../../common/overlays/base.component';
import { Field } from '../../../components/field/field.component';
import { SelectSearchable } from '../../../components/select-searchable/select-searchable.component';
import { HOME_STATE } from '../../../config/common/common.config';
import { AddressModel } from '../../../model/address/address';
import { DropDown } from '../../../model/common/drop-down';
import { LEVELS, Level, PlaceLists } from '../../../services/common/services/place-lists';
import { cmnServices } from '../../../services/common/services/services.service';
import { TranslatePipe } from '../../../services/common/translate/translate.pipe';

type Id = string | number | null | undefined;

/** An option without an id is no choice. */
function chosen(control: AbstractControl): { required: true } | null {
  const { dropdownId } = (control.value ?? {}) as Partial<DropDown>;
  return isFilled(dropdownId) ? null : { required: true };
}

/** A place as four linked choices. Outside the home state the city is typed. */
@Component({
  selector: 'page-address',
  imports: [Field, ReactiveFormsModule, SelectSearchable, TranslatePipe],
  template: `
    <div [formGroup]="addressForm">
      @for (level of levels; track level) {
        @if (level !== 'city' || !isCityTyped) {
          <app-field [label]="labels[level] | translate" [control]="addressForm.controls[keys[level]]" required>
            <select-searchable [formControlName]="keys[level]" [items]="places.lists[level]" itemValueField="dropdownId"
              itemTextField="dropdownValue" [title]="labels[level] | translate" [canSearch]="true"
              [isdisabled]="isAddDisabled" (onChange)="onSelect(level)"></select-searchable>
          </app-field>
        } @else {
          <app-field [label]="labels.city | translate" [control]="addressForm.controls.cityCodeName" required>
            <input formControlName="cityCodeName" (blur)="onCityNameSelect()">
          </app-field>
        }
      }
    </div>
  `,
})
export class AddressPage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  readonly places = new PlaceLists(this.common);

  @Input() selectedulbCode = '';
  @Input() hasChangeAddressFromUlb = false;
  @Input() isAddDisabled = false;
  @Input() country: Id;
  @Input() state: Id;
  @Input() district: Id;
  @Input() city: Id;
  @Input() cityName = '';
  @Output() readonly countryChange = new EventEmitter<Id>();
  @Output() readonly stateChange = new EventEmitter<Id>();
  @Output() readonly districtChange = new EventEmitter<Id>();
  @Output() readonly cityChange = new EventEmitter<Id>();
  @Output() readonly cityNameChange = new EventEmitter<string>();

  protected readonly levels = LEVELS;
  protected readonly keys = {
    country: 'countryCode', state: 'stateCode', district: 'districtCode', city: 'cityCode',
  } as const;
  protected readonly labels = {
    country: 'NEWSHOPS_EST_COUNTRY', state: 'NEWSHOPS_EST_STATE', district: 'NEWSHOPS_EST_DISTRICT',
    city: 'NEWSHOPS_EST_CITY',
  } as const;
  /** The record that hosts read; another block may share it. */
  private address = new AddressModel();
  /**
   * The joined block that has to redraw when this one changes. copyAddress sets it on both sides.
   */
  private followed?: AddressPage;

  /**
   * Both city controls have a validator although one of them is drawn at a time. The form as a
   * whole can thus be invalid because of the hidden one, so ask validateAddress rather than the
   * form's own state.
   */
  readonly addressForm = new FormGroup({
    countryCode: new FormControl<Partial<DropDown>>({}, { nonNullable: true, validators: chosen }),
    stateCode: new FormControl<Partial<DropDown>>({}, { nonNullable: true, validators: chosen }),
    districtCode: new FormControl<Partial<DropDown>>({}, { nonNullable: true, validators: chosen }),
    cityCode: new FormControl<Partial<DropDown>>({}, { nonNullable: true, validators: chosen }),
    cityCodeName: new FormControl('', { nonNullable: true, validators: Validators.required }),
  });

  /**
   * Without a chosen state the answer is false, so the list of cities is drawn until a state other
   * than the home state is chosen.
   */
  get isCityTyped(): boolean {
    const { dropdownId } = this.addressForm.controls.stateCode.value ?? {};
    return dropdownId !== undefined && dropdownId !== null && !isSame(dropdownId, HOME_STATE);
  }

  async ngOnInit(): Promise<void> {
    this.common.translate();
    if (this.isAddDisabled) {
      this.addressForm.controls.cityCodeName.disable();
    }
    // Subscribed before the first setAddress, so that the place given by the host also reaches the
    // record.
    this.addressForm.valueChanges.subscribe(() => this.keep());
    await this.setAddress(this.country, this.state, this.district, this.city, this.cityName);
    if (this.hasChangeAddressFromUlb) {
      // Runs after the inputs were applied, so the municipality's address replaces them wherever
      // it has an id.
      await this.refreshAddressFromULB(this.selectedulbCode);
    }
  }

  /** Shows the place with these ids; a level without an id keeps its choice. Nothing is emitted. */
  async setAddress(country: Id, state: Id, district: Id, city: Id, cityName?: string): Promise<void> {
    const ids = { country, state, district, city };
    this.addressForm.controls.cityCodeName.setValue(cityName ?? '');
    // The options have to be there before the ids are looked up in them.
    await this.places.loadAll(ids);
    LEVELS.filter((level) => ids[level] !== undefined && ids[level] !== null).forEach((level) => {
      const option = this.places.lists[level].find((one) => isSame(one.dropdownId, ids[level]));
      // An id that isn't among the options leaves {}, which the validator chosen treats as no
      // choice.
      this.addressForm.controls[this.keys[level]].setValue(option ?? {});
    });
  }

  async refreshAddressFromULB(ulbCode: string): Promise<void> {
    const { countryId, stateId, distictId, cityId } = await this.common.getUlbAddress(ulbCode);
    // No city name is passed, so a typed city is emptied.
    await this.setAddress(countryId, stateId, distictId, cityId);
  }

  getAddress(): AddressModel {
    return this.address;
  }

  validateAddress(): boolean {
    // The name passed is that of the city control which isn't drawn: cityCode when the city is
    // typed, cityCodeName when it is chosen from the list.
    return this.common.validateFormGroup(
      this.addressForm, [this.isCityTyped ? 'cityCode' : 'cityCodeName'], true, true);
  }

  /** From now on both blocks show and change one record, and the lists of the other one. */
  copyAddress(address: AddressModel, other?: AddressPage): void {
    // The record is taken by reference, not copied; that is what makes a change in one block
    // visible in the other.
    this.address = address;
    if (other) {
      Object.assign(this.places.lists, other.places.lists);
      this.followed = other;
      other.followed = this;
    }
    this.show();
  }

  protected onSelect(level: Level): void {
    const id = this.addressForm.controls[this.keys[level]].value?.dropdownId;
    this[level] = id;
    this[`${level}Change`].emit(id);
    const below = LEVELS.slice(LEVELS.indexOf(level) + 1);
    // What hung on the former choice doesn't fit the new one.
    below.forEach((one) => this.addressForm.controls[this.keys[one]].setValue({}));
    // The list of the next level is replaced by the load below, and those further down are
    // emptied. After a new state, the districts are loaded for its id, and the cities stay empty
    // until a district is chosen. Below the last level there is nothing to load.
    below.slice(1).forEach((one) => (this.places.lists[one] = []));
    if (below.length) {
      void this.places.load(below[0], id);
    }
  }

  protected onCityNameSelect(): void {
    this.cityName = this.addressForm.controls.cityCodeName.value;
    this.cityNameChange.emit(this.cityName);
  }

  private keep(): void {
    // getRawValue also includes disabled controls, so a city name that can't be edited still
    // reaches the record. Assigning into the existing object keeps it shared with a joined block.
    Object.assign(this.address, this.addressForm.getRawValue());
    this.followed?.show();
  }

  private show(): void {
    // Without emitEvent: false, two joined blocks would call each other without end: the patch
    // would run keep, keep would redraw the other block, and that one would do the same.
    this.addressForm.patchValue({ ...this.address }, { emitEvent: false });
  }
}
