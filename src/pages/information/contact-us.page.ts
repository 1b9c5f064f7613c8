/*
 * Shows fixed contact details in one card, with no logic of its own. The labels, address lines and
 * working hours are text keys and follow the chosen language, while the phone number and the mail
 * address come from the configuration and stay the same in each language.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { HELP_DESK } from '../../config/common/help-desk.config';
import { PageHeader } from '../../components/header/page-header.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Where the help desk is, and how to reach it. */
@Component({
  selector: 'page-contactus',
  imports: [IonContent, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'CONTACT_US' | translate"></app-page-header>
    <ion-content>
      <div class="page"><address class="card">
        <b>{{ 'REGISTERED_OFFICE' | translate }} :</b>
        <p>{{ 'ADDRESS_1' | translate }}<br>{{ 'ADDRESS_2' | translate }}<br>{{ 'ADDRESS_3' | translate }}</p>
        <b>{{ 'CONTACT_NUMBER' | translate }} :</b>
        <p><a [href]="'tel:' + desk.phone">{{ desk.phone }}</a></p>
        <p><b>{{ 'TIMING' | translate }}</b> - {{ 'WORKING_HOURS' | translate }}</p>
        <b>{{ 'EMAILID' | translate }} :</b>
        <p><a [href]="'mailto:' + desk.mail">{{ desk.mail }}</a></p>
      </address></div>
    </ion-content>
  `,
  styles: `
    address { font-style: normal }
    a { display: inline-block; padding: 12px 0; color: var(--app-deep-blue); font-size: 1.125rem }
    p { margin: 4px 0 12px }
  `,
})
export class ContactUsPage {
  /**
   * Both values serve as visible text and as link targets, so each must be readable and also valid
   * directly after its tel: or mailto: prefix.
   */
  readonly desk = HELP_DESK;
}
