import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** The hand-written ways into building permission. */
@Component({
  selector: 'page-buildingpermissionMenu',
  imports: [IonContent, MenuCards, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'Building_Permission' | translate"></app-page-header>
    <ion-content><app-menu-cards [cards]="cards"></app-menu-cards></ion-content>
  `,
})
export class buildingperMenuPage implements OnInit {
  private readonly common = inject(cmnServices);
  readonly cards: MenuCard[] = [
    { label: 'APPLY_LICENSE', page: 'applylicenseMenuPage' },
    { label: 'SEARCH_LICENSE', page: 'searchlicensePage' },
    { label: 'SURRENDER_LICENSE', page: 'SurrenderLicensesearchPage' },
    { label: 'BUILDINGPLAN_ISSUANCE_OF_PART_PLAN__ZONING__F_FORM', page: 'BuildingPlanPage' },
  ];

  ngOnInit(): void {
    this.common.translate();
  }
}

/** The applications for a professional's licence. */
@Component({
  selector: 'page-applylicenseMenu',
  imports: [IonContent, MenuCards, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'APPLY_LIC' | translate"></app-page-header>
    <ion-content><app-menu-cards [cards]="cards"></app-menu-cards></ion-content>
  `,
})
export class applylicenseMenuPage {
  readonly cards: MenuCard[] = [
    { label: 'NEW_LICENSE', page: 'NewLicensePage' },
    { label: 'RENEW_LICENSE', page: 'RenewLicensePage' },
    { label: 'GRADE_CHANGE', page: 'GradechangePage' },
    { label: 'DUPLICATE_LICENSE', page: 'duplicateLicensePage' },
  ];
}
