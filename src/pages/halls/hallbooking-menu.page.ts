/*
 * Hands a fixed list of cards to the shared menu component, which gets a label and a target page
 * with each.
 */
import { Component, inject } from '@angular/core';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { HallRequests } from '../../services/halls/hall-requests.service';

/** The hand-written ways to reserve a hall, and to change or cancel a reservation. */
@Component({
  selector: 'page-hallbooking-menu',
  imports: [MenuCards],
  template: '<app-menu-cards heading="HALLBOOKING" [cards]="cards"></app-menu-cards>',
})
export class hallbookingMenuPage {
  private readonly requests = inject(HallRequests);
  /**
   * The arrow in prepare puts off the call: the parameters of a reservation are requested when
   * prepare runs, not when the menu is created.
   */
  readonly cards: MenuCard[] = [
    { label: 'HALLBOOKING_REGISTERATION', page: 'HallBookingRegPage', prepare: () => this.requests.reservationParams() },
    { label: 'CHANGE_HALL_RESER', page: 'HallBookingChangeSearchPage' },
    { label: 'CANCEL_HALL_RESER', page: 'HallBookingCancelSearchPage' },
  ];
}
