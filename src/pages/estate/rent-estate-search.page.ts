/*
 * Gives the inherited search the settings for rent agreements. The citizen enters a municipality
 * and an agreement number, and an answer that rentFault lets pass opens the page with the unpaid
 * months.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { NumberSearch } from '../../components/number-search/number-search.component';
import { ResultRecord } from '../../services/common/services/reply';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { rentFault } from '../../services/estate/dues';
import { EstateSearchPage } from './estate-search-page';

/** Finds the rent agreement of a municipal estate unit. */
@Component({
  selector: 'page-rent-estate-search',
  imports: [IonContent, NumberSearch, PageHeader, TranslatePipe],
  templateUrl: './estate-search.page.html',
})
export class RentEstateSearchPage extends EstateSearchPage {
  readonly title = 'RENT_ESTATE_UNIT';
  readonly numberLabel = 'AGREEMENT_NO';
  override readonly fewerUlbs = true;
  protected readonly numberKey = 'rentLeaveLicenseNo';
  protected readonly serviceName = 'getRentPaymentDtls';
  /**
   * The record is looked up in the reply under this key. The parameter pushed in open has the same
   * name but serves another purpose: it has to match the field that the detail page reads.
   */
  protected readonly bean = 'rentPaymentDetailsBean';

  protected readonly faultIn = rentFault;

  protected open(found: ResultRecord): void {
    void this.navCtrl.push('RentEstateDetailPage', { rentPaymentDetailsBean: found });
  }
}
