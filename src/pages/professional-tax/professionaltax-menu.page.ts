/*
 * Hands a fixed list of cards to MenuCards, which shows them under one heading; the class itself
 * holds no logic.
 */
import { Component } from '@angular/core';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';

/** The hand-written ways into professional tax. */
@Component({
  selector: 'page-professionaltax',
  imports: [MenuCards],
  template: '<app-menu-cards heading="PROFESSIONAL_TAX" [cards]="cards"></app-menu-cards>',
})
export class ProfessionaltaxMenuPage {
  /**
   * The two registrations name their own pages, while the other five name one ending in
   * searchPage: cancelling gives registrationcancellationsearchPage, not
   * registrationcancellationPage.
   */
  readonly cards: MenuCard[] = [
    { label: 'EC_REG', page: 'EcRegistrationPage' },
    { label: 'RC_REG', page: 'RcRegistrationPage' },
    { label: 'APP_NAME_ADD_UPDATE', page: 'nameaddressupdatesearchPage' },
    { label: 'APP_PROF_CAT_UPDATE', page: 'categoryupdatesearchPage' },
    { label: 'BANK_DETAIL_UPDATE', page: 'bankdetailsupdatesearchPage' },
    { label: 'REGISTRATION_CANCELLATION', page: 'registrationcancellationsearchPage' },
    { label: 'EXEMPTION', page: 'exemptionsearchPage' },
  ];
}
