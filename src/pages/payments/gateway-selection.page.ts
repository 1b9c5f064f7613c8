/*
 * Lists the gateways as buttons and leads on to two other pages. It keeps no choice: whichever
 * gateway is tapped, showRefundPolicy runs without an argument, and the last button opens the
 * charges instead.
 */
import { Component } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { cardOutline, chevronForward } from 'ionicons/icons';
import { GATEWAYS } from '../../config/module/payments/gateways';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { PageHeader } from '../../components/header/page-header.component';

/** The gateways of the portal. A choice opens the refund policy, which is the same for all. */
@Component({
  selector: 'page-gatewayselection',
  imports: [IonContent, IonIcon, PageHeader],
  template: `
    <app-page-header heading="Select Payment Gateway"></app-page-header>
    <ion-content>
      <ul class="page menu">
        @for (gateway of gateways; track gateway.id) {
          <li>
            <button type="button" class="card menu-card" (click)="showRefundPolicy()">
              <ion-icon name="card-outline" aria-hidden="true"></ion-icon>
              <span>{{ gateway.name }}</span>
              <ion-icon name="chevron-forward" aria-hidden="true"></ion-icon>
            </button>
          </li>
        }
        <li>
          <button type="button" class="button wide" (click)="viewTransactionCharges()">View Transction Charges</button>
        </li>
      </ul>
    </ion-content>
  `,
  styleUrl: './payments.css',
  styles: '.menu-card span { flex: 1 }',
})
export class GatewaySelectionPage extends BaseComponent {
  private readonly navCtrl = injectPageStack();
  readonly gateways = GATEWAYS;

  constructor() {
    super();
    // Makes the two icons known under the names that the template uses: cardOutline answers to
    // 'card-outline', chevronForward to 'chevron-forward'. An icon added to the template has to be
    // registered here as well.
    addIcons({ cardOutline, chevronForward });
  }

  /**
   * Pushed without parameters, so the next page isn't told which gateway was tapped.
   */
  showRefundPolicy(): void {
    void this.navCtrl.push('RefundPolicyPage');
  }

  viewTransactionCharges(): void {
    // Nothing is passed along; GatewayChargesPage starts with the first gateway by itself.
    void this.navCtrl.push('GatewayChargesPage');
  }
}
