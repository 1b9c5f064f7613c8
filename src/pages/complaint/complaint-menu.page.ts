import { Component } from '@angular/core';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';

/** The hand-written ways to a new complaint and to those that were lodged. */
@Component({
  selector: 'page-complaintmenu',
  imports: [MenuCards],
  template: '<app-menu-cards heading="COMPLAINT" [cards]="cards"></app-menu-cards>',
})
export class ComplaintMenuPage {
  readonly cards: MenuCard[] = [
    { label: 'NEW_COMPLAIN', page: 'ComplaintPage' },
    { label: 'TRACK_STATUS', page: 'TrackStatusPage' },
  ];
}
