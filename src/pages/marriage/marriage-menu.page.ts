import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** The hand-written ways to the register of marriages. */
@Component({
  selector: 'page-marriagemenu',
  imports: [IonContent, MenuCards, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'MARRIAGE_DETAILS' | translate"></app-page-header>
    <ion-content><app-menu-cards [cards]="cards"></app-menu-cards></ion-content>
  `,
})
export class MarriageMenuPage implements OnInit {
  private readonly common = inject(cmnServices);
  readonly cards: MenuCard[] = [
    { label: 'MARRIAGE_REGISTRATION', page: 'MarriageDetailsPage' },
    { label: 'MARRIAGE_SEARCH', page: 'MarriageSearchPage' },
  ];

  ngOnInit(): void {
    this.common.translate();
  }
}
