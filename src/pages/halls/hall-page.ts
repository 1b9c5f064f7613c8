import { Directive, inject } from '@angular/core';
import { leadTo } from '../../common/nav/focus';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { LogUtil } from '../../common/util/log-util';
import { findField } from '../../components/slides/find-field';
import { HallFields } from '../../model/halls/hall-booking';
import { Fault } from '../../services/common/services/fault';
import { cmnServices } from '../../services/common/services/services.service';
import { HallRequests } from '../../services/halls/hall-requests.service';

/** What the pages of hall booking have in common: one screen, whose buttons take one step after another. */
@Directive()
export abstract class HallPage extends BaseComponent {
  protected readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  protected readonly requests = inject(HallRequests);
  protected isBusy = false;

  /** One step at a time: a second tap may be quicker than the loader. However it ends, the buttons work again. */
  protected async once(step: () => unknown): Promise<void> {
    if (this.isBusy) {
      return;
    }
    this.isBusy = true;
    try {
      await step();
    } catch (error) {
      LogUtil.error('a step of hall booking broke off', error);
      void this.common.tellFailure();
    } finally {
      this.isBusy = false;
    }
  }

  /** True when nothing is wrong. A fault is said, unless that was done, and the page leads to its field. */
  protected accepts(fault: Fault | undefined): boolean {
    if (fault?.message) {
      void this.common.tell(fault.message);
    }
    if (fault?.field) {
      leadTo(findField(this.navCtrl.element, fault.field));
    }
    return !fault;
  }

  /** Names the reservation: who pays, moves or cancels it needs its number. */
  protected savedText({ regNo }: HallFields): string {
    return this.common.translateKey(regNo ? 'HALLBOOKINGREQUESTSAVED' : 'REQUESTSAVED') + (regNo ?? '');
  }

  /** Only the server knows whether it was paid on the portal's page; without that page it was not. */
  protected tellSaved(record: HallFields, wasPageOpened: boolean): void {
    const payment = this.common.translateKey(wasPageOpened ? 'HALL_IF_UNPAID' : 'HALL_UNPAID');
    void this.common.tellSaved(this.savedText(record), wasPageOpened ? 'SUCCESS' : 'Alert', payment);
  }

  /** Says so when no booking of a reservation was chosen. */
  protected hasChosen({ selectedBookingId }: { selectedBookingId: unknown[] }): boolean {
    if (!selectedBookingId.length) {
      this.common.showToast(this.common.translateKey('SELECTEDSHIFT'));
    }
    return this.accepts(selectedBookingId.length ? undefined : { field: 'selectedBookingId' });
  }
}
