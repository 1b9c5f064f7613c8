import { Component, inject } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { chevronForward } from 'ionicons/icons';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { PageHeader } from '../../components/header/page-header.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** The three payment screens. */
@Component({
  selector: 'page-paymentmenu',
  imports: [IonContent, IonIcon, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'PAYMENT' | translate"></app-page-header>
    <ion-content>
      <ul class="page menu">
        @for (card of cards; track card.title) {
          <li>
            <button type="button" class="card menu-card" (click)="card.open()">
              <span>{{ card.title | translate }}</span>
              <ion-icon name="chevron-forward" aria-hidden="true"></ion-icon>
            </button>
          </li>
        }
      </ul>
    </ion-content>
  `,
})
export class PaymentMenuPage extends BaseComponent {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);

  readonly cards = [
    { title: 'MAKE_PAYMENT', open: () => void this.navCtrl.push('MakePaymentPage') },
    { title: 'PAYMENT_HISTORY', open: () => void this.navCtrl.push('PaymentHistoryPage') },
    { title: 'LinkDelink', open: () => void this.linkdlinkapllication() },
  ];

  constructor() {
    super();
    addIcons({ chevronForward });
  }

  /** The server says which kinds of registrations can be linked. */
  async linkdlinkapllication(): Promise<void> {
    const { userId, langId, ulbCode } = this.common.getUserDetails();
    const answer = await this.common.ask(
      { serviceName: 'GET_LINK_APPL_PROFILE_DTLS', userId, langId, ulbCode }, { server: 'P' });
    if (answer) {
      const { applicationNameList, cmnUserRegDtlsMpgBeanlist } = answer.resultObj;
      await this.navCtrl.push('LinkDelinkPage', { applicationNameList, cmnUserRegDtlsMpgBeanlist });
    }
  }
}
