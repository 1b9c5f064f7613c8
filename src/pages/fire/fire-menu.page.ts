import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { FireStations } from '../../services/fire/fire-stations.service';

/** The hand-written ways into the fire department. */
@Component({
  selector: 'page-firemenu',
  imports: [IonContent, MenuCards, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'FIRE_DETAILS' | translate"></app-page-header>
    <ion-content><app-menu-cards [cards]="cards"></app-menu-cards></ion-content>
  `,
})
export class FireMenuPage implements OnInit {
  private readonly common = inject(cmnServices);
  private readonly stations = inject(FireStations);
  readonly cards: MenuCard[] = [
    { label: 'FIRE_NOC', page: 'FireNocPage', prepare: async () => {
      const fireStationCodeList = await this.stations.stationsOf(this.common.getUserDetails().ulbCode);
      return fireStationCodeList && { fireStationCodeList };
    } },
    { label: 'FIREEMERGENCYSERVICES_RENEW', page: 'RenewFireNOCPage' },
    { label: 'FIRE_EMERGENCY_CALL', page: 'EmergencyPage' },
  ];

  ngOnInit(): void {
    this.common.translate();
  }
}
