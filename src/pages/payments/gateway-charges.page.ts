/*
 * Shows the charges of one gateway at a time. The field shown is the only state: a tap on a button
 * replaces it, and the note, the cards and the marked button follow from it.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { GATEWAYS, Gateway } from '../../config/module/payments/gateways';
import { BaseComponent } from '../../common/overlays/base.component';
import { PageHeader } from '../../components/header/page-header.component';

/** What a payment costs, by gateway and way of paying. */
@Component({
  selector: 'page-gatewaycharges',
  imports: [IonContent, PageHeader],
  template: `
    <app-page-header heading="Transaction Charges"></app-page-header>
    <ion-content>
      <div class="page">
        <div class="actions">
          @for (gateway of gateways; track gateway.id) {
            <button type="button" class="button" [class.button-quiet]="gateway !== shown" (click)="shown = gateway"
              [attr.aria-pressed]="gateway === shown">{{ gateway.name }}</button>
          }
        </div>
        <p class="field-message note">{{ shown.note }}</p>
        @for (card of shown.cards; track card.title) {
          <section class="card">
            <h2 class="section-title">{{ card.title }}</h2>
            @for (group of card.groups; track $index) {
              @if (group.title) { <h3>{{ group.title }}</h3> }
              <dl class="facts">
                @for (row of group.rows; track row[0]) { <div><dt>{{ row[0] }}</dt><dd>{{ row[1] }}</dd></div> }
              </dl>
            }
          </section>
        }
      </div>
    </ion-content>
  `,
  styleUrl: './payments.css',
  styles: '.note { text-align: end } h3 { font-size: 1rem; margin: 12px 0 0 }',
})
export class GatewayChargesPage extends BaseComponent {
  readonly gateways = GATEWAYS;
  /**
   * Begins with the first gateway, so GATEWAYS must not be empty: the template reads shown.note
   * without a check. It has to be an entry of that list and not a copy, because the buttons
   * compare by identity to find the one that is pressed.
   */
  shown: Gateway = GATEWAYS[0];

  /**
   * Worked out from shown on each read, so the id can't fall behind the choice.
   */
  get gateWay(): Gateway['id'] {
    return this.shown.id;
  }
}
