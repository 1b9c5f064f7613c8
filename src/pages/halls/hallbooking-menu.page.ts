import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { HallRequests } from '../../services/halls/hall-requests.service';

/** The hand-written ways to reserve a hall, and to change or cancel a reservation. */
@Component({
  selector: 'page-hallbooking-menu',
  imports: [IonContent, MenuCards, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'HALLBOOKING' | translate"></app-page-header>
    <ion-content><app-menu-cards [cards]="cards"></app-menu-cards></ion-content>
  `,
})
export class hallbookingMenuPage {
  private readonly requests = inject(HallRequests);
  readonly cards: MenuCard[] = [
    { label: 'HALLBOOKING_REGISTERATION', page: 'HallBookingRegPage', prepare: () => this.requests.reservationParams() },
    { label: 'CHANGE_HALL_RESER', page: 'HallBookingChangeSearchPage' },
    { label: 'CANCEL_HALL_RESER', page: 'HallBookingCancelSearchPage' },
  ];
}
