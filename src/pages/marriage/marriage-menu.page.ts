/*
 * Two fixed cards, one for the registration and one for the search, are handed to `MenuCards`;
 * each names its target page by a string.
 */
import { Component } from '@angular/core';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';

/** The hand-written ways to the register of marriages. */
@Component({
  selector: 'page-marriagemenu',
  imports: [MenuCards],
  template: '<app-menu-cards heading="MARRIAGE_DETAILS" [cards]="cards"></app-menu-cards>',
})
export class MarriageMenuPage {
  readonly cards: MenuCard[] = [
    { label: 'MARRIAGE_REGISTRATION', page: 'MarriageDetailsPage' },
    { label: 'MARRIAGE_SEARCH', page: 'MarriageSearchPage' },
  ];
}
