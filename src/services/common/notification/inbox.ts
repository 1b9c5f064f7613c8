import { Injectable, inject } from '@angular/core';
import { Events } from '../../../common/util/events';
import { textOf } from '../../../common/util/metadata-text';
import { NotificationBean } from '../../../model/notification/notification';
import { SqlRow } from '../../../platform/sqlite/run-batch';
import { CmnLookupService } from '../db/cmn-lookup.service';
import { SqlStorage, StatementResult } from '../db/sql-storage';

/** The notices that this phone has received, whoever is logged in. */
@Injectable({ providedIn: 'root' })
export class Inbox {
  private readonly database = inject(CmnLookupService);
  private readonly storage = inject(SqlStorage);
  private readonly events = inject(Events);

  async store(title: string | null, value: string): Promise<void> {
    await this.database.newNotification(title, value);
    this.events.publish('refreshNotificationCount');
  }

  /** All notices, oldest first, as they were; those that were read here count as read from now on. */
  async load(): Promise<NotificationBean[]> {
    const { res } = await this.database.viewNotification();
    const notices = this.storage.fetchAll(res).map(readNotice);
    if (notices.length) {
      await this.change('UPDATE NOTIFICATION_MST SET IS_NEW = 0 WHERE IS_NEW = 1 AND', notices);
      this.events.publish('refreshNotificationCount');
    }
    return notices;
  }

  /** Only these go: a notice that came in meanwhile has not been seen yet. */
  async remove(notices: NotificationBean[]): Promise<void> {
    await this.change('DELETE FROM NOTIFICATION_MST WHERE', notices);
  }

  unread(): Promise<StatementResult> {
    return this.database.executeQuery('SELECT * FROM NOTIFICATION_MST WHERE IS_NEW=1');
  }

  private change(statement: string, notices: NotificationBean[]): Promise<StatementResult> {
    const ids = JSON.stringify(notices.map((notice) => notice.notificationId));
    return this.storage.query(`${statement} NOTIFICATION_ID IN (SELECT value FROM json_each(?))`, [ids]);
  }
}

function readNotice(row: SqlRow): NotificationBean {
  return Object.assign(new NotificationBean(), {
    notificationId: row['NOTIFICATION_ID'],
    notificationTitle: textOf(row['NOTIFICATION_TITLE']),
    notificationValue: textOf(row['NOTIFICATION_VALUE']),
    isNotificationNew: Number(row['IS_NEW']),
  });
}
