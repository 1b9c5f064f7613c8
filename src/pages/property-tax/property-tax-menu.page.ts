import { Component, inject } from '@angular/core';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { APPLICATIONID } from '../../config/common/common.config';
import { cmnServices } from '../../services/common/services/services.service';

/** The ways to pay the tax of a property: one that is linked to the citizen, or any by its number. */
@Component({
  selector: 'page-propertytaxmenu',
  imports: [MenuCards],
  template: '<app-menu-cards heading="PROPERTY_TAX" [cards]="cards"></app-menu-cards>',
})
export class PropertyTaxMenuPage {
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
}
