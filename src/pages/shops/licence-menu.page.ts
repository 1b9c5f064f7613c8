import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** The hand-written ways to a licence. */
@Component({
  selector: 'page-licencemenu',
  imports: [IonContent, MenuCards, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'SHOP_ESTABLISMENT' | translate"></app-page-header>
    <ion-content><app-menu-cards [cards]="cards"></app-menu-cards></ion-content>
  `,
})
export class LicenceMenuPage implements OnInit {
  private readonly common = inject(cmnServices);
  readonly cards: MenuCard[] = [
    { label: 'NEW_LICENCE_REG', page: 'NewLicencePage' },
    { label: 'RENEW_LICENCE_REG', page: 'RenewLicencePage' },
    { label: 'DUPLICATE_LICENCE_REG', page: 'DuplicateLicencePage' },
    { label: 'MODIFY_LICENCE_REG', page: 'ModifyLicencePage' },
    { label: 'CANCEL_LICENCE_REG', page: 'CancelLicencePage' },
  ];

  ngOnInit(): void {
    this.common.translate();
  }
}
