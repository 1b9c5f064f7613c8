/*
 * Supplies the generic hall search with the service, bean and follow-up page for moving bookings,
 * and decides when an answer counts as a find.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { NumberSearch } from '../../components/number-search/number-search.component';
import { HallBookingChange, HallFields } from '../../model/halls/hall-booking';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { HallSearchPage } from './hall-search-page';

/** Finds the reservation whose bookings shall move. */
@Component({
  selector: 'page-hall-booking-change-search',
  imports: [IonContent, NumberSearch, PageHeader, TranslatePipe],
  templateUrl: './hall-search.page.html',
})
export class HallBookingChangeSearchPage extends HallSearchPage {
  readonly title = 'CHANGE_HALL_RESER';
  protected readonly serviceName = 'loadHallChangeRegistrationPortalApp';
  protected readonly bean = 'hallChangeRegistrationBean';
  /**
   * HallBookingChangePage reads its reservation from the field named in takes, so both names must
   * change together.
   */
  protected readonly next = { page: 'HallBookingChangePage', takes: 'hallChangeRegistrationModel' };

  protected newRecord(): object {
    return new HallBookingChange();
  }

  /**
   * A missing registration or a null list is no find; an empty list is one, because an empty array
   * is truthy.
   */
  protected isFound(registration?: HallFields): boolean {
    return !!registration?.['hbBookingDtlsBeanList'];
  }
}
