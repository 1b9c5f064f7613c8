import { Component, Input, ViewChild, inject } from '@angular/core';
import { PlaceFields } from '../../components/place/place-fields.component';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { AddressTable } from './property-fields';

/** An address of the form to which it belongs, with the names and words of its table. */
@Component({
  selector: 'app-address-card',
  imports: [PlaceFields, TableFields],
  template: `
    <app-table-fields [fields]="address.lines"></app-table-fields>
    <app-place-fields [form]="host.form" [names]="address.place" [labels]="address.labels"></app-place-fields>
    <app-table-fields [fields]="address.code"></app-table-fields>
  `,
})
export class AddressCard {
  protected readonly host = inject(TableForm);
  @Input({ required: true }) address!: AddressTable;
  @ViewChild(PlaceFields) readonly place!: PlaceFields;
}
