/*
 * Gives DuesPage the texts for the screen that covers all services: the title, the hint in the
 * search field and the caption of the number. It has no logic of its own, so loading, searching
 * and paying have to be looked up in the base class or its template.
 */
import { Component } from '@angular/core';
import { IonContent, IonFooter } from '@ionic/angular';
import { Endless } from '../../components/endless/endless.component';
import { PageHeader } from '../../components/header/page-header.component';
import { Nothing } from '../../components/nothing/nothing.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { SearchStatusPage } from '../common/search-status/search-status.page';
import { DuesPage } from './dues-page';

/** The dues of every service. */
@Component({
  selector: 'page-makepayment',
  imports: [Endless, IonContent, IonFooter, Nothing, PageHeader, SearchStatusPage, TranslatePipe],
  templateUrl: './dues.page.html',
  styleUrl: './payments.css',
})
export class MakePaymentPage extends DuesPage {
  readonly title = 'MAKE_PAYMENT';
  readonly searchPlaceholder = 'APPLICATION_REGISTERATION_NUMBER';
  /**
   * English first, then Hindi.
   */
  readonly numberCaption: [string, string] = ['Registration Number', 'नंबर'];
}
