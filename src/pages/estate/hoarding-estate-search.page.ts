/*
 * Gives the inherited search the settings for a hoarding's contract. The base class sends the
 * request and weighs the answer, and only an answer without a fault reaches open.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { NumberSearch } from '../../components/number-search/number-search.component';
import { ResultRecord } from '../../services/common/services/reply';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { instalmentFault } from '../../services/estate/dues';
import { EstateSearchPage } from './estate-search-page';

/** Finds the contract of a hoarding. */
@Component({
  selector: 'page-hoarding-estate-search',
  imports: [IonContent, NumberSearch, PageHeader, TranslatePipe],
  templateUrl: './estate-search.page.html',
})
export class HoardingEstateSearchPage extends EstateSearchPage {
  readonly title = 'RENTING_HOARDING_ULB';
  readonly numberLabel = 'CONTRACT_NO';
  /**
   * The base class sends the typed number under this name and passes the same name to foundBy when
   * it completes the record.
   */
  protected readonly numberKey = 'contractNumber';
  protected readonly serviceName = 'getInstallmentPaymentDtls';
  protected readonly bean = 'instalmentdetailsBean';

  protected readonly faultIn = instalmentFault;

  protected open(found: ResultRecord): void {
    // The detail page reads the answer from its field estatePayDetailBean, so the two names have
    // to change together.
    void this.navCtrl.push('RentULBHoardingDetailPage', { estatePayDetailBean: found });
  }
}
