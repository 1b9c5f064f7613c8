import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** The hand-written ways to a new complaint and to those that were lodged. */
@Component({
  selector: 'page-complaintmenu',
  imports: [IonContent, MenuCards, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'COMPLAINT' | translate"></app-page-header>
    <ion-content><app-menu-cards [cards]="cards"></app-menu-cards></ion-content>
  `,
})
export class ComplaintMenuPage implements OnInit {
  private readonly common = inject(cmnServices);
  readonly cards: MenuCard[] = [
    { label: 'NEW_COMPLAIN', page: 'ComplaintPage' },
    { label: 'TRACK_STATUS', page: 'TrackStatusPage' },
  ];

  ngOnInit(): void {
    this.common.translate();
  }
}
