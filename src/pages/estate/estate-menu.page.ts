import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** The hand-written ways to dues of municipal estate. */
@Component({
  selector: 'page-estate-menu',
  imports: [IonContent, MenuCards, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'ESTATE_MENU_TITLE' | translate"></app-page-header>
    <ion-content><app-menu-cards [cards]="cards"></app-menu-cards></ion-content>
  `,
})
export class EstateMenuPage {
  readonly cards: MenuCard[] = [
    { label: 'RENTING_HOARDING_ULB', page: 'HoardingEstateSearchPage' },
    { label: 'RENT_ESTATE_UNIT', page: 'RentEstateSearchPage' },
  ];
}
