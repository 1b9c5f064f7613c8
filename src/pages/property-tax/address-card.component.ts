/*
 * Draws an address in three parts on the form of the surrounding page, which it gets by injecting
 * TableForm. The country decides which description of the postal code is shown, and a change of
 * country also has the code checked again.
 */
import { Component, DestroyRef, Input, OnInit, ViewChild, inject } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { isSame } from '../../common/util/values';
import { PlaceFields } from '../../components/place/place-fields.component';
import { HOME_COUNTRY } from '../../config/common/common.config';
import { TableField } from '../common/wizard/table-fields';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { AddressTable } from './property-fields';

/** An address of the form to which it belongs, with the names and words of its table. */
@Component({
  selector: 'app-address-card',
  imports: [PlaceFields, TableFields],
  template: `
    <app-table-fields [fields]="address.lines"></app-table-fields>
    <app-place-fields [form]="host.form" [names]="address.place" [labels]="address.labels"></app-place-fields>
    <app-table-fields [fields]="isAbroad ? codeAbroad : address.code"></app-table-fields>
  `,
})
export class AddressCard implements OnInit {
  private readonly gone = inject(DestroyRef);
  protected readonly host = inject(TableForm);
  @Input({ required: true }) address!: AddressTable;
  @ViewChild(PlaceFields) readonly place!: PlaceFields;
  /** Postal codes look otherwise there, and some places have none. */
  protected codeAbroad: TableField[] = [];

  /**
   * An empty country counts as home, so the usual postal code field shows until another country is
   * chosen.
   */
  protected get isAbroad(): boolean {
    const country = this.host.form.controls[this.address.place.country];
    return !!country.value && !isSame(country.value, HOME_COUNTRY);
  }

  ngOnInit(): void {
    const { place, code: [{ name, label }] } = this.address;
    // Only name and label are kept, which drops whatever else the home field prescribes.
    this.codeAbroad = [{ name, label }];
    const { [place.country]: country, [name]: code } = this.host.form.controls;
    // Angular does not recheck a control when its neighbour changes, so a code judged by the old
    // country would keep its old result. The form belongs to the host, so the subscription must
    // end with this card.
    country.valueChanges.pipe(takeUntilDestroyed(this.gone)).subscribe(() => code.updateValueAndValidity());
  }
}
