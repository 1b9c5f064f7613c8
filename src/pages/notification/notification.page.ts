/*
 * Shows the stored notices and lets the citizen remove one, remove all, or pull for new ones.
 * `notificationList` is the page's own copy for display: removals go to the inbox first and only
 * then leave the list, so a removal that fails leaves its notice visible. Loading runs through the
 * common service both on opening and after a pull. The marking comes from each notice's
 * `isNotificationNew`, which this page reads but does not change.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent, IonRefresher, IonRefresherContent } from '@ionic/angular';
import { BaseComponent } from '../../common/overlays/base.component';
import { LogUtil } from '../../common/util/log-util';
import { PageHeader } from '../../components/header/page-header.component';
import { Nothing } from '../../components/nothing/nothing.component';
import { NotificationBean } from '../../model/notification/notification';
import { Inbox } from '../../services/common/notification/inbox';
import { NotificationService } from '../../services/common/notification/notification.service';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** The inbox behind the bell. Notices that were new when it opened stay marked for this visit. */
@Component({
  selector: 'page-notification',
  imports: [IonContent, IonRefresher, IonRefresherContent, Nothing, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'NOTIFICATION' | translate">
      @if (notificationList.length) {
        <button type="button" class="clear" (click)="clearAllNotification()">{{ 'CLEAR_ALL' | translate }}</button>
      }
    </app-page-header>
    <ion-content>
      <ion-refresher slot="fixed" (ionRefresh)="doRefresh($event.target)">
        <ion-refresher-content [pullingText]="'PULL_TO_REFRESH' | translate"
          [refreshingText]="'REFRESHING' | translate"></ion-refresher-content>
      </ion-refresher>
      <div class="page">
        @for (notice of notificationList; track notice.notificationId) {
          <article class="card" [class.new]="notice.isNotificationNew === 1">
            @if (notice.notificationTitle) {
              <h2>{{ notice.notificationTitle }}</h2>
            }
            <p>{{ notice.notificationValue }}</p>
            <button type="button" class="button-link" (click)="onRemove(notice)">{{ 'REMOVE' | translate }}</button>
          </article>
        } @empty {
          @if (loaded) {
            <app-nothing text="NONOTIFICATION"></app-nothing>
          }
        }
      </div>
    </ion-content>
  `,
  styles: `
    .clear { background: none; border: 0; color: inherit; font: inherit; min-height: 48px; padding: 0 12px }
    .new { background: #dff6fb }
    h2 { font-size: 1rem; margin: 0 0 6px }
    p { margin: 0; overflow-wrap: anywhere; white-space: pre-line }
    article .button-link { padding: 10px 0 0; min-height: 40px }
  `,
})
export class NotificationPage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  private readonly notices = inject(NotificationService);
  private readonly inbox = inject(Inbox);

  notificationList: NotificationBean[] = [];
  /**
   * Tells an empty inbox from one that is still being read: the text for no notices waits for this
   * flag, and would otherwise flash up on opening.
   */
  loaded = false;

  async ngOnInit(): Promise<void> {
    // The flag below must follow this line; if loading fails it stays false, and the page does not
    // claim that there are no notices.
    this.notificationList = await this.common.loadAllNotification();
    this.loaded = true;
  }

  async onRemove(notice: NotificationBean): Promise<void> {
    await this.inbox.remove([notice]);
    // The list is read again after the wait, so two removals that overlap both count. The
    // comparison is by object, not by id, and the new array leaves the old one untouched.
    this.notificationList = this.notificationList.filter((one) => one !== notice);
  }

  async clearAllNotification(): Promise<void> {
    LogUtil.log('in clearAllNotification');
    // The inbox gets the whole list at once, and the page is emptied only when that has succeeded.
    await this.inbox.remove(this.notificationList);
    this.notificationList = [];
  }

  async doRefresh(refresher: unknown): Promise<void> {
    LogUtil.log('Begin async operation > ');
    // New notices have to be fetched before the list is loaded, or they would show only after the
    // next pull.
    await this.notices.getNewNotifications();
    // The refresher is handed on with the request; this page does not end its spinner itself.
    this.notificationList = await this.common.loadAllNotification(refresher as HTMLIonRefresherElement);
  }
}
