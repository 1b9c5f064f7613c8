import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { LogUtil } from '../../../common/util/log-util';
import { Backend, Reply } from '../http/backend';
import { ColumnTexts, DbUpdateReply, columnTexts, mapUpdateReply } from './server-changes';

/** The two questions to the portal about versions. Each delivers one empty value when no good reply came. */
@Injectable({ providedIn: 'root' })
export class InitializeDb {
  private readonly backend = inject(Backend);

  /** The whole reply: `isUpdateAvl` says whether the store has a newer app. */
  checkForAppUpdate(body: object): Observable<Reply | undefined> {
    return this.backend.post('P', body, { operation: 'checkForAppUpdate' });
  }

  /** The changes that the portal has for the local database. */
  checkForDBUpdate(body: object): Observable<DbUpdateReply | undefined> {
    LogUtil.log(`checkForDBUpdate >> ${JSON.stringify(body)}`);
    return this.backend.post('P', body, { operation: 'checkForDBUpdate' })
      .pipe(map((reply) => reply && mapUpdateReply(reply)));
  }

  getDBColVal(DBData?: Record<string, unknown> | null, isWhereClouse = false): ColumnTexts {
    return columnTexts(DBData, isWhereClouse);
  }
}
