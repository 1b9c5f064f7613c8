/*
 * Gives home screens their page stack, the common services and a count of new notices. The count
 * is renewed by the `refreshNotificationCount` event from construction until destruction, and
 * whenever a subclass asks for it.
 */
import { Directive, OnDestroy, inject } from '@angular/core';
import { PageParams, injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { Events } from '../../common/util/events';
import { cmnServices } from '../../services/common/services/services.service';

/** What home screens have in common: ways to other pages, and the number of unread notices on the bell. */
@Directive()
export abstract class HomeScreen extends BaseComponent implements OnDestroy {
  protected readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  private readonly events = inject(Events);
  /**
   * One function kept in a field, because `unsubscribe` must be given the same one as `subscribe`.
   */
  private readonly recount = () => void this.refreshNotificationCount();

  notificationCount = 0;

  constructor() {
    super();
    this.events.subscribe('refreshNotificationCount', this.recount);
  }

  ngOnDestroy(): void {
    // A subclass with an `ngOnDestroy` of its own has to call this one, or the subscription
    // outlives the page.
    this.events.unsubscribe('refreshNotificationCount', this.recount);
  }

  async refreshNotificationCount(): Promise<void> {
    this.notificationCount = (await this.common.getNewNotificationCount()).res.rows.length;
  }

  open(page: string, params?: PageParams): Promise<void> {
    return this.common.tellUnlessOpened(this.navCtrl.push(page, params));
  }
}
