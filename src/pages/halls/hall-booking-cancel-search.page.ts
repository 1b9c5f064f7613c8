/*
 * Supplies the inherited search with what it needs for cancelling: the title, the service, the
 * bean's name, an empty record, the test for a hit and the page that comes next with its
 * parameter.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { NumberSearch } from '../../components/number-search/number-search.component';
import { HallBookingCancel, HallFields } from '../../model/halls/hall-booking';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { HallSearchPage } from './hall-search-page';

/** Finds the reservation of which bookings shall be cancelled. */
@Component({
  selector: 'page-hall-booking-cancel-search',
  imports: [IonContent, NumberSearch, PageHeader, TranslatePipe],
  templateUrl: './hall-search.page.html',
})
export class HallBookingCancelSearchPage extends HallSearchPage {
  readonly title = 'CANCEL_HALL_RESER';
  protected readonly serviceName = 'loadHallRegCancellationPortalApp';
  protected readonly bean = 'hallRegCancellationBean';
  protected readonly next = { page: 'HallBookingCancelPage', takes: 'hallCancelRegistrationModel' };

  protected newRecord(): object {
    return new HallBookingCancel();
  }

  /**
   * Any registration in the answer counts as found; none of its fields is looked at, so an empty
   * object would pass as well.
   */
  protected isFound(registration?: HallFields): boolean {
    return !!registration;
  }
}
