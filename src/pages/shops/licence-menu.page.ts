/*
 * Offers five cards, one for each licence action, and leaves drawing them to the shared menu
 * component.
 */
import { Component } from '@angular/core';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';

/** The hand-written ways to a licence. */
@Component({
  selector: 'page-licencemenu',
  imports: [MenuCards],
  template: '<app-menu-cards heading="SHOP_ESTABLISMENT" [cards]="cards"></app-menu-cards>',
})
export class LicenceMenuPage {
  /**
   * Each `page` repeats the name of a page class as text, so the two must be renamed together.
   */
  readonly cards: MenuCard[] = [
    { label: 'NEW_LICENCE_REG', page: 'NewLicencePage' },
    { label: 'RENEW_LICENCE_REG', page: 'RenewLicencePage' },
    { label: 'DUPLICATE_LICENCE_REG', page: 'DuplicateLicencePage' },
    { label: 'MODIFY_LICENCE_REG', page: 'ModifyLicencePage' },
    { label: 'CANCEL_LICENCE_REG', page: 'CancelLicencePage' },
  ];
}
