import { Injectable, inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../../config/common/common.config';
import { LogUtil } from '../../../common/util/log-util';
import { textOf } from '../../../common/util/metadata-text';
import { listOf } from '../../../common/util/rows';
import { LoginService } from '../../login/login.service';
import { SqlStorage } from '../db/sql-storage';
import { Backend, Reply } from '../http/backend';
import { Inbox } from './inbox';
import { isAccepted } from '../services/reply';

/** Asks the server for the messages that it has sent to the citizen, and keeps each in the inbox. */
@Injectable({ providedIn: 'root' })
export class NotificationService {
  private readonly backend = inject(Backend);
  private readonly login = inject(LoginService);
  private readonly inbox = inject(Inbox);
  private readonly storage = inject(SqlStorage);

  /** Ends when the fetch is over, however it went. The server gives each notice once: who can't keep it doesn't ask. */
  async getNewNotifications(): Promise<void> {
    if (!this.storage.lasting) {
      return;
    }
    const { ulbCode, langId, mobileNo, userId } = this.login.getUserDetails();
    const reply = await firstValueFrom(this.backend.post(undefined, {
      serviceName: 'handleMobileAppSmsRequest',
      ulbCode,
      langId,
      mobileNo,
      requestIdentifire: REQUEST_IDENTIFIER,
      postCode: userId,
      userId,
      receivedFrom: '3',
    }, { operation: 'getNewNotifications' }), { defaultValue: undefined });
    if (reply && isAccepted(reply)) {
      const notices = listOf<Reply>(reply['NotificationList'])
        .map((notice): [string, string] => [textOf(notice['applicationNumber']) ?? '', textOf(notice['sentSmsData']) ?? ''])
        .filter(([, text]) => text.trim());
      if (notices.length) {
        await this.inbox.store(notices, userId)
          .catch((error: unknown) => LogUtil.error('getNewNotifications failed: ', error));
      }
    }
  }
}
