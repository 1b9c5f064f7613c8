import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** The hand-written ways into professional tax. */
@Component({
  selector: 'page-professionaltax',
  imports: [IonContent, MenuCards, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'PROFESSIONAL_TAX' | translate"></app-page-header>
    <ion-content><app-menu-cards [cards]="cards"></app-menu-cards></ion-content>
  `,
})
export class ProfessionaltaxMenuPage implements OnInit {
  private readonly common = inject(cmnServices);
  readonly cards: MenuCard[] = [
    { label: 'EC_REG', page: 'EcRegistrationPage' },
    { label: 'RC_REG', page: 'RcRegistrationPage' },
    { label: 'APP_NAME_ADD_UPDATE', page: 'nameaddressupdatesearchPage' },
    { label: 'APP_PROF_CAT_UPDATE', page: 'categoryupdatesearchPage' },
    { label: 'BANK_DETAIL_UPDATE', page: 'bankdetailsupdatesearchPage' },
    { label: 'REGISTRATION_CANCELLATION', page: 'registrationcancellationsearchPage' },
    { label: 'EXEMPTION', page: 'exemptionsearchPage' },
  ];

  ngOnInit(): void {
    this.common.translate();
  }
}
