/*
 * Fits the shared dues page to property tax: this class supplies texts and one service, while the
 * behaviour is inherited from DuesPage and the markup comes from dues.page.html.
 */
import { Component } from '@angular/core';
import { IonContent, IonFooter } from '@ionic/angular';
import { APPLICATIONID } from '../../config/common/common.config';
import { payableService } from '../../config/module/payments/payable-services';
import { Endless } from '../../components/endless/endless.component';
import { PageHeader } from '../../components/header/page-header.component';
import { Nothing } from '../../components/nothing/nothing.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { SearchStatusPage } from '../common/search-status/search-status.page';
import { DuesPage } from './dues-page';

/** Only the dues of linked properties. */
@Component({
  selector: 'page-propertytaxpayment',
  imports: [Endless, IonContent, IonFooter, Nothing, PageHeader, SearchStatusPage, TranslatePipe],
  templateUrl: './dues.page.html',
  styleUrl: './payments.css',
})
export class PropertyTaxPaymentPage extends DuesPage {
  readonly title = 'TAX_PAYMENT';
  readonly searchPlaceholder = 'TENEMENT_NUMBER';
  /**
   * The English text stands first; the quick-pay page reads pairs in this order too, with index 0
   * for English and 1 otherwise.
   */
  readonly numberCaption: [string, string] = ['Tenement Number', 'टेनमेंट नंबर'];
  /**
   * Looked up once, when the page is made.
   */
  override readonly only = payableService(APPLICATIONID.PTAX_APP_ID);
}
