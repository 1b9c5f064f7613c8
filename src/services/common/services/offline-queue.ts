/*
 * Stores requests and their documents in the local database and replays them for the citizen who
 * is logged in. A run takes the rows one after the other: the documents are uploaded first, the id
 * they get is written into the request, and then the request is sent. Only a saved request leaves
 * the table, with a toast and a notification; a failed upload or a refusal ends the run, so later
 * requests keep their place. The login is checked again after the slow steps, because the citizen
 * can change while a run waits.
 */
import { Injectable, inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { Events } from '../../../common/util/events';
import { LogUtil } from '../../../common/util/log-util';
import { isOn } from '../../../common/util/values';
import { SqlRow } from '../../../platform/sqlite/run-batch';
import { LoginService } from '../../login/login.service';
import { ChecklistService } from '../checklist/checklist.service';
import { CmnLookupService } from '../db/cmn-lookup.service';
import { SqlStorage } from '../db/sql-storage';
import { compressed } from '../documents/compress';
import { sendAttachment, sendChecklistDocument } from '../documents/send-document';
import { uploadAll } from '../documents/upload-pass';
import { Reply } from '../http/backend';
import { TranslateService } from '../translate/translate.service';
import { AppLog } from './app-log';
import { BackEndCall } from './back-end-call';
import { partOf } from './reply';
import { Toasts } from './toasts';

/** Keeps requests that can't be sent without network, with their documents, and sends them later. */
@Injectable({ providedIn: 'root' })
export class OfflineQueue {
  private readonly database = inject(CmnLookupService);
  private readonly storage = inject(SqlStorage);
  private readonly calls = inject(BackEndCall);
  private readonly checklists = inject(ChecklistService);
  private readonly login = inject(LoginService);
  private readonly toasts = inject(Toasts);
  private readonly translations = inject(TranslateService);
  private readonly events = inject(Events);
  private readonly log = inject(AppLog);
  /**
   * The run that is under way. Callers who come meanwhile get the same promise, so two runs never
   * send the same rows side by side.
   */
  private replay?: Promise<void>;

  /** Gives the documents the form in which the server reads them. */
  compress = compressed;

  /** The documents of a request are queued before the request itself, under the same name. */
  async addtoOfflineServiceCall(
    jsondata: Reply, appName: string, serverName?: string | null, RootKeyToReceive?: string | null,
    isChecklistCall = false, haveAttach = false, haveChklist = false,
  ): Promise<void> {
    this.log.test(`addtoOfflineServiceCall called... ${appName}`);
    const userId: string | null = jsondata['userId'] ?? null;
    if (isChecklistCall) {
      const { attachmentBase64, ...document } = jsondata;
      // The content goes into a column of its own, so it is taken out of the JSON. `upload` puts
      // it back under the name that fits: `fileContent` for checklists, `attachcontent` for
      // attachments.
      delete document['attachcontent' in document ? 'attachcontent' : 'fileContent'];
      // An error thrown here reaches the caller, whereas one for a request is logged and shown
      // below.
      await this.database.addtoOfflineAttachExec(
        JSON.stringify(document), appName, serverName ?? null, userId, attachmentBase64 ?? null);
      return;
    }
    try {
      // The flags are stored as 0 or 1 and read back with `isOn`; they decide later whether
      // documents are looked up.
      await this.database.addtoOfflineAppExec(JSON.stringify(jsondata), appName, RootKeyToReceive ?? null,
        Number(haveAttach), Number(haveChklist), serverName ?? null, userId);
    } catch (error) {
      LogUtil.error('a request could not be kept', error);
      void this.toasts.show(this.translations.instant('ERROR_WHILE_PROCESS'));
      return;
    }
    void this.toasts.show(this.translations.instant('APP_PUSH_TO_OFFLINE'), { position: 'bottom', closeButton: true });
  }

  /** Sends what the citizen's queue holds, oldest first, up to the first request that does not go through. */
  checkForOfflineService(): Promise<void> {
    // `finally` clears the field after a failure too; otherwise each later call would get the old,
    // settled promise and nothing would be sent any more.
    this.replay ??= this.sendAll().finally(() => (this.replay = undefined));
    return this.replay;
  }

  private async sendAll(): Promise<void> {
    const { userId } = this.login.getUserDetails();
    if (!userId) {
      return;
    }
    this.log.test('checkForOfflineService called...');
    const applications = this.storage.fetchAll((await this.database.getOfflineApp(userId)).res);
    if (!applications.length) {
      this.log.test('checkForOfflineService no offline transaction recorded for this user...');
    }
    for (const application of applications) {
      // One at a time and awaited: the next request may go only when this one has gone through.
      if (!this.isLoggedIn(userId) || !(await this.processApplication(application))) {
        return;
      }
    }
  }

  /** What one citizen has entered never goes out in the name of the next. */
  private isLoggedIn(userId: unknown): boolean {
    return this.login.getUserDetails().userId === userId;
  }

  /** True when the next one may follow. */
  private async processApplication(application: SqlRow): Promise<boolean> {
    const request: Reply = JSON.parse(String(application['APP_JSON']));
    const isChecklist = isOn(application['HAVE_CHECKLIST']);
    const documents = isChecklist || isOn(application['HAVE_ATTACH']) ? await this.documentsOf(application) : [];
    // With no documents found, the request goes out without an id.
    if (documents.length) {
      const id = await this.upload(documents, isChecklist);
      if (!id) {
        return false;
      }
      // All documents of a request share one id, and the kind of document decides the field that
      // carries it.
      request[isChecklist ? 'checklistId' : 'attachmentId'] = id;
    }
    // The upload may have taken long. If the citizen has changed since, the request stays in the
    // table for the next run of its owner.
    if (!this.isLoggedIn(application['USER_ID'])) {
      return false;
    }
    const server = String(application['SERVER_NAME'] ?? '');
    // Without the default, a call that completes without a value would reject, and the run would
    // end with an error instead of a plain stop.
    const answer = await firstValueFrom(this.calls.submit(request, server), { defaultValue: undefined });
    if (answer?.result !== '1') {
      return false;
    }
    await this.processOfflineServiceRes(answer.resultObj, application);
    return true;
  }

  private async documentsOf(application: SqlRow): Promise<SqlRow[]> {
    const id = Number(application['OFFLINE_SERVICE_ID']);
    return this.storage.fetchAll((await this.database.getOfflineAppAttach(id)).res);
  }

  private async upload(documents: SqlRow[], isChecklist: boolean): Promise<string | undefined> {
    const id = await uploadAll({
      documents,
      // Only a repeated try is logged. Positions count from 0, so position 1 is logged as 2.
      announce: (position, again) => again
        && this.log.test(`processSubSeqentDocument Failed at ${position + 1}`),
      // `chainId` is the id given for the earlier documents; sending it along joins this one to
      // them.
      send: async (row, chainId, position) => {
        const document = JSON.parse(String(row['ATTACH_JSON']));
        document[isChecklist ? 'fileContent' : 'attachcontent'] = await this.compress(String(row['ATTACH_BASE64']));
        // Checked after the compression, during which another citizen may have logged in.
        // Undefined counts as a failed upload, so `upload` gives no id and the run stops.
        if (!this.isLoggedIn(row['USER_ID'])) {
          return undefined;
        }
        return isChecklist ? sendChecklistDocument(this.checklists, document, chainId, position)
          : sendAttachment((request) => this.calls.submit(request), document, chainId, position);
      },
    });
    this.log.test(`:: End Uploading Document :: ${id ? '' : 'processSubSeqentDocument Failed'}`);
    return id;
  }

  /** The server has saved the request: it leaves the queue, also when the reply does not say under which number. */
  private async processOfflineServiceRes(reply: Reply, application: SqlRow): Promise<void> {
    const saved = wantedPart(reply, application['ACK_KEY']);
    if ((saved as Reply | undefined)?.['errorMsg']) {
      return;
    }
    // Comes before the toast and the notification: should one of those fail, the request is
    // already gone and isn't sent a second time.
    await this.database.removeAppFromOfflineSerivce(Number(application['OFFLINE_SERVICE_ID']));
    const name = String(application['APP_NAME']);
    // With the key 'bean.number' and the reply {bean: {number: 5}}, `saved` is 5 and the text
    // names it. Without a key or a value, the text only says that the request was saved.
    const text = saved === undefined ? this.translations.instant('REQUESTSAVED')
      : this.translations.instant('REQUESTSAVED_WITH_ID', String(saved));
    void this.toasts.show(`${name} : ${text}`);
    await this.database.newNotification(
      name, `${text}, ${this.translations.instant('MORE_DETAIL_CHK_MY_REQ')}`, String(application['USER_ID']));
    // Published after the notification is stored, so that whoever counts now finds it.
    this.events.publish('refreshNotificationCount');
  }
}

/**
 * A missing key, a null and a path that can't be followed all come out as undefined, so the caller
 * has a single case to test.
 */
function wantedPart(reply: Reply, key: unknown): unknown {
  try {
    return key ? partOf(reply, String(key)) ?? undefined : undefined;
  } catch {
    return undefined;
  }
}
