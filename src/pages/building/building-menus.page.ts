/*
 * Two menus that consist of data only: each card joins a translation key to the name of the page
 * it opens, and MenuCards draws them.
 */
import { Component } from '@angular/core';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';

/** The hand-written ways into building permission. */
@Component({
  selector: 'page-buildingpermissionMenu',
  imports: [MenuCards],
  template: '<app-menu-cards heading="Building_Permission" [cards]="cards"></app-menu-cards>',
})
export class buildingperMenuPage {
  /**
   * The first card leads by name to the second menu below, so renaming that class means changing
   * this text too.
   */
  readonly cards: MenuCard[] = [
    { label: 'APPLY_LICENSE', page: 'applylicenseMenuPage' },
    { label: 'SEARCH_LICENSE', page: 'searchlicensePage' },
    { label: 'SURRENDER_LICENSE', page: 'SurrenderLicensesearchPage' },
    { label: 'BUILDINGPLAN_ISSUANCE_OF_PART_PLAN__ZONING__F_FORM', page: 'BuildingPlanPage' },
  ];
}

/** The applications for a professional's licence. */
@Component({
  selector: 'page-applylicenseMenu',
  imports: [MenuCards],
  template: '<app-menu-cards heading="APPLY_LIC" [cards]="cards"></app-menu-cards>',
})
export class applylicenseMenuPage {
  /**
   * One card for each kind of application; every one has an entry page of its own.
   */
  readonly cards: MenuCard[] = [
    { label: 'NEW_LICENSE', page: 'NewLicensePage' },
    { label: 'RENEW_LICENSE', page: 'RenewLicensePage' },
    { label: 'GRADE_CHANGE', page: 'GradechangePage' },
    { label: 'DUPLICATE_LICENSE', page: 'duplicateLicensePage' },
  ];
}
