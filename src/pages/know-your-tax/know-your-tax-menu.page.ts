/*
 * Hands a fixed list of cards to the shared menu component; the last three open one and the same
 * page and differ in the `type` parameter, whose value is also the card's label.
 */
import { Component } from '@angular/core';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';

/** The ways to what taxes and fees will be. */
@Component({
  selector: 'app-know-your-tax-menu',
  imports: [MenuCards],
  template: '<app-menu-cards heading="KNOW_YOUR_TAX" [cards]="cards"></app-menu-cards>',
})
export class KnowYourTaxMenuPage {
  readonly cards: MenuCard[] = [
    { label: 'PROFESSIONAL_TAX', page: 'KnowYourTaxPage' },
    { label: 'PROPERTY_TAX', page: 'KnowYourPropertyTaxPage' },
    ...['WATER_DETAILS', 'SHOP_ESTABLISMENT', 'MARRIAGE_REGISTRATION']
      .map((type) => ({ label: type, page: 'WaterShopMarriageRatePage', params: { type } })),
  ];
}
