import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { APPLICATIONID } from '../../config/common/common.config';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** The ways to pay the tax of a property: one that is linked to the citizen, or any by its number. */
@Component({
  selector: 'page-propertytaxmenu',
  imports: [IonContent, MenuCards, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'PROPERTY_TAX' | translate"></app-page-header>
    <ion-content><app-menu-cards [cards]="cards"></app-menu-cards></ion-content>
  `,
})
export class PropertyTaxMenuPage implements OnInit {
  private readonly common = inject(cmnServices);
  readonly cards: MenuCard[] = [
    { label: 'LINK_PROPERTY', page: 'LinkDelinkPage', prepare: async () => ({
      applicationNameList: [{
        columnId: Number(APPLICATIONID.PTAX_APP_ID), columnName: this.common.translateKey('PROPERTY_TAX_PAYMENT'),
      }],
      cmnUserRegDtlsMpgBeanlist: [],
    }) },
    { label: 'QUICK_PAY', page: 'QuickPayPage', params: { applicationId: APPLICATIONID.PTAX_APP_ID } },
    { label: 'LINKED_PROPERTY_PAYMENT', page: 'PropertyTaxPaymentPage' },
  ];

  ngOnInit(): void {
    this.common.translate();
  }
}
