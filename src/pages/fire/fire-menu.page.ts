/*
 * Lists three ways into the fire department. Two open their page directly, while the one for the
 * certificate first fetches the stations of the user's municipality.
 */
import { Component, inject } from '@angular/core';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { cmnServices } from '../../services/common/services/services.service';
import { FireStations } from '../../services/fire/fire-stations.service';

/** The hand-written ways into the fire department. */
@Component({
  selector: 'page-firemenu',
  imports: [MenuCards],
  template: '<app-menu-cards heading="FIRE_DETAILS" [cards]="cards"></app-menu-cards>',
})
export class FireMenuPage {
  private readonly common = inject(cmnServices);
  private readonly stations = inject(FireStations);
  readonly cards: MenuCard[] = [
    { label: 'FIRE_NOC', page: 'FireNocPage', prepare: async () => {
      const fireStationCodeList = await this.stations.stationsOf(this.common.getUserDetails().ulbCode, 'TRYAGAIN');
      // An empty list still counts as a list and goes along as { fireStationCodeList: [] },
      // whereas without a list no parameters are made.
      return fireStationCodeList && { fireStationCodeList };
    } },
    { label: 'FIREEMERGENCYSERVICES_RENEW', page: 'RenewFireNOCPage' },
    { label: 'FIRE_EMERGENCY_CALL', page: 'EmergencyPage' },
  ];
}
