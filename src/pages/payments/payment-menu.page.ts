/*
 * Describes the payment menu as data for the shared menu cards. Two entries just name their page;
 * the third also has a prepare step that fetches the parameters LinkDelinkPage starts with.
 */
import { Component, inject } from '@angular/core';
import { PageParams } from '../../common/nav/page-stack';
import { MenuCard, MenuCards } from '../../components/menu-cards/menu-cards.component';
import { cmnServices } from '../../services/common/services/services.service';

/** The three payment screens. */
@Component({
  selector: 'page-paymentmenu',
  imports: [MenuCards],
  template: '<app-menu-cards heading="PAYMENT" [cards]="cards"></app-menu-cards>',
})
export class PaymentMenuPage {
  private readonly common = inject(cmnServices);

  /**
   * The arrow function keeps this bound to the page when the card calls prepare.
   */
  readonly cards: MenuCard[] = [
    { label: 'MAKE_PAYMENT', page: 'MakePaymentPage' },
    { label: 'PAYMENT_HISTORY', page: 'PaymentHistoryPage' },
    { label: 'LinkDelink', page: 'LinkDelinkPage', prepare: () => this.linkdlinkapllication() },
  ];

  /** The server says which kinds of registrations can be linked. */
  async linkdlinkapllication(): Promise<PageParams | undefined> {
    const { langId, ulbCode } = this.common.getUserDetails();
    const answer = await this.common.ask(
      { serviceName: 'GET_LINK_APPL_PROFILE_DTLS', langId, ulbCode }, { server: 'P' });
    // The empty object stands in when there is no result, since taking fields out of undefined
    // would throw.
    const { applicationNameList, cmnUserRegDtlsMpgBeanlist } = answer?.resultObj ?? {};
    // No answer gives no parameters. An answer without a result still gives an object, and
    // LinkDelinkPage reads its missing applicationNameList as empty.
    return answer && { applicationNameList, cmnUserRegDtlsMpgBeanlist };
  }
}
