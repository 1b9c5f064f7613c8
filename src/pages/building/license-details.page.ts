import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { Reply } from '../../services/common/http/backend';
import { heldRows } from '../../common/util/rows';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

const LINES: [label: string, ...fields: string[]][] = [
  ['License Registration Number :', 'licenseRegistrationNo'],
  ['Application Number :', 'tempRegistrationNo'],
  ['License Holder Name :', 'firstName', 'middleName', 'lastName'],
  ['License Type :', 'licenseTypeName'],
  ['Mobile Number :', 'mobileNumber'],
  ['Email ID :', 'mailId'],
  ['License Expiry Date :', 'licenseExpiryDate'],
  ['Status :', 'applicationStatusName'],
];

/** Licences as the server lists them, only to be read. */
@Component({
  selector: 'page-licensedetails',
  imports: [IonContent, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'Worklist' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        <p>Total Search Result : {{ rows.length }}</p>
        @for (row of rows; track $index) {
          <dl class="card">
            <div><dt>S.No :</dt><dd>{{ $index + 1 }}</dd></div>
            @for (line of lines; track line[0]) {
              <div><dt>{{ line[0] }}</dt><dd>{{ shown(row, line) }}</dd></div>
            }
          </dl>
        }
      </div>
    </ion-content>
  `,
  styles: `
    dl > div { display: flex; justify-content: space-between; gap: 16px; padding: 6px 0 }
    dt { color: var(--app-quiet-ink) }
    dd { margin: 0; text-align: end; overflow-wrap: anywhere }
  `,
})
export class licensedetailsPage {
  LicenseModel: Reply = {};
  protected readonly lines = LINES;

  get rows(): Reply[] {
    return heldRows<Reply>(this.LicenseModel['licenseRegistrationBeanList']);
  }

  protected shown(row: Reply, [, ...fields]: string[]): string {
    return fields.map((field) => row[field] ?? '').join(' ');
  }
}
