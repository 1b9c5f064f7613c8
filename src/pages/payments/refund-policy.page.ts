/*
 * Lays out the texts of REFUND_POLICY as paragraphs, a numbered list and a closing footnote.
 */
import { Component } from '@angular/core';
import { IonContent, IonFooter } from '@ionic/angular';
import { REFUND_POLICY } from '../../config/module/payments/gateways';
import { BaseComponent } from '../../common/overlays/base.component';
import { PageHeader } from '../../components/header/page-header.component';

/**
 * The heading, the texts and the button's caption don't pass through the translate pipe, so they
 * read the same whatever language the citizen has chosen.
 */
@Component({
  selector: 'page-refundpolicy',
  imports: [IonContent, IonFooter, PageHeader],
  template: `
    <app-page-header heading="Refund / Chargeback* Policy"></app-page-header>
    <ion-content>
      <div class="page">
        <div class="card">
          @for (paragraph of policy.paragraphs; track paragraph) { <p>{{ paragraph }}</p> }
          <ol>
            @for (detail of policy.details; track detail) { <li>{{ detail }}</li> }
          </ol>
          <p>{{ policy.footnote }}</p>
        </div>
      </div>
    </ion-content>
    <ion-footer>
      <div class="foot"><button type="button" class="button">I Agree</button></div>
    </ion-footer>
  `,
  styleUrl: './payments.css',
  styles: 'p { margin: 0 0 12px; line-height: 1.5 }',
})
export class RefundPolicyPage extends BaseComponent {
  /**
   * The wording is kept in the gateways' configuration, so a change of text belongs there.
   * Paragraphs and details are tracked by their own text, which should therefore differ within
   * each list.
   */
  readonly policy = REFUND_POLICY;
}
