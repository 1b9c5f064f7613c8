/*
 * Sends a municipality and number to a service and, when a reservation comes back, opens the next
 * page with the whole answer. The subclass supplies what differs: the service, the blank record,
 * the test for a hit and the page to go to.
 */
import { Directive, OnInit } from '@angular/core';
import { TypedNumber } from '../../components/number-search/number-search.component';
import { LANG_ID } from '../../config/common/common.config';
import { HallFields } from '../../model/halls/hall-booking';
import { HallPage } from './hall-page';

/** Finds a reservation by its municipality and number. */
@Directive()
export abstract class HallSearchPage extends HallPage implements OnInit {
  abstract readonly title: string;
  protected abstract readonly serviceName: string;
  /** Key of the record in the request. */
  protected abstract readonly bean: string;
  protected abstract newRecord(): object;
  protected abstract isFound(registration?: HallFields): boolean;
  /** The page that goes on, and the name under which it takes the answer. */
  protected abstract readonly next: { page: string; takes: string };

  ngOnInit(): void {
    this.common.translate();
  }

  async searchuserbookedhalls({ ulbCode, number }: TypedNumber): Promise<void> {
    const { userId } = this.common.getUserDetails();
    // The values given here overwrite fields of the same name in the blank record.
    const record = Object.assign(
      this.newRecord(), { ulbCode, regNo: number, langId: LANG_ID, createdUserId: userId, locationCode: '1', userId });
    const found = await this.requests.ask(
      this.serviceName, ulbCode, { [this.bean]: record }, { unanswered: undefined });
    // There are three outcomes: a hit goes on, an answer without one shows NO_RECORD, and no
    // answer does neither.
    if (found && this.isFound(found['hallRegistrationBean'])) {
      // Set before the push, so the code is in place when the next page starts.
      this.common.setUlbCode(ulbCode);
      await this.navCtrl.push(this.next.page, { [this.next.takes]: found });
    } else if (found) {
      this.common.showToast(this.common.translateKey('NO_RECORD'));
    }
  }
}
