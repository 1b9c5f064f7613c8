import { Component, ViewChild, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { PageHeader } from '../../components/header/page-header.component';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** The ways to what taxes and fees will be. */
@Component({
  selector: 'app-know-your-tax-menu',
  imports: [IonContent, MenuCards, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'KNOW_YOUR_TAX' | translate"></app-page-header>
    <ion-content><app-menu-cards [cards]="cards"></app-menu-cards></ion-content>
  `,
})
export class KnowYourTaxMenuPage {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  @ViewChild(PageHeader) private readonly nav!: PageHeader;

  readonly cards: MenuCard[] = [
    { label: 'PROFESSIONAL_TAX', page: 'KnowYourTaxPage' },
    { label: 'PROPERTY_TAX', page: 'KnowYourPropertyTaxPage' },
    ...['WATER_DETAILS', 'SHOP_ESTABLISMENT', 'MARRIAGE_REGISTRATION']
      .map((type) => ({ label: type, page: 'WaterShopMarriageRatePage', params: { type } })),
  ];

  ionViewDidEnter(): void {
    this.common.goToHomePage(this.navCtrl, this.nav);
  }
}
