/*
 * Offers two cards, one for hoarding contracts and one for rented estate units, and each names the
 * search page on which the citizen looks up the dues.
 */
import { Component } from '@angular/core';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';

/** The hand-written ways to dues of municipal estate. */
@Component({
  selector: 'page-estate-menu',
  imports: [MenuCards],
  template: '<app-menu-cards heading="ESTATE_MENU_TITLE" [cards]="cards"></app-menu-cards>',
})
export class EstateMenuPage {
  readonly cards: MenuCard[] = [
    { label: 'RENTING_HOARDING_ULB', page: 'HoardingEstateSearchPage' },
    { label: 'RENT_ESTATE_UNIT', page: 'RentEstateSearchPage' },
  ];
}
