import { Injectable, inject } from '@angular/core';
import { Events } from '../../../common/util/events';
import { textOf } from '../../../common/util/metadata-text';
import { NotificationBean } from '../../../model/notification/notification';
import { SqlRow } from '../../../platform/sqlite/run-batch';
import { LoginService } from '../../login/login.service';
import { CmnLookupService } from '../db/cmn-lookup.service';
import { SqlStorage, StatementResult } from '../db/sql-storage';

/** The notices that this phone has received. Each citizen sees the own ones, also after a logout and another login. */
@Injectable({ providedIn: 'root' })
export class Inbox {
  private readonly database = inject(CmnLookupService);
  private readonly storage = inject(SqlStorage);
  private readonly events = inject(Events);
  private readonly login = inject(LoginService);

  /** For the citizen who is logged in, if nobody else is named. */
  async store(notices: [title: string, value: string][], userId = this.userId): Promise<void> {
    await this.database.newNotifications(notices, userId);
    this.events.publish('refreshNotificationCount');
  }

  /** All notices, oldest first, as they were; those that were read here count as read from now on. */
  async load(): Promise<NotificationBean[]> {
    const { res } = await this.database.viewNotification(this.userId);
    const notices = this.storage.fetchAll(res).map(readNotice);
    if (notices.length) {
      await this.storage.query('UPDATE NOTIFICATION_MST SET IS_NEW = 0 WHERE IS_NEW = 1'
        + ' AND NOTIFICATION_ID IN (SELECT value FROM json_each(?))', [JSON.stringify(idsOf(notices))]);
      this.events.publish('refreshNotificationCount');
    }
    return notices;
  }

  /** Only these go: a notice that came in meanwhile has not been seen yet. */
  remove(notices: NotificationBean[]): Promise<void> {
    return this.database.removeNotification(idsOf(notices));
  }

  unread(): Promise<StatementResult> {
    return this.database.viewNotification(this.userId, true);
  }

  private get userId(): string | undefined {
    return this.login.getUserDetails().userId;
  }
}

const idsOf = (notices: NotificationBean[]) => notices.map((notice) => notice.notificationId);

function readNotice(row: SqlRow): NotificationBean {
  return Object.assign(new NotificationBean(), {
    notificationId: row['NOTIFICATION_ID'],
    notificationTitle: textOf(row['NOTIFICATION_TITLE']),
    notificationValue: textOf(row['NOTIFICATION_VALUE']),
    isNotificationNew: Number(row['IS_NEW']),
  });
}
