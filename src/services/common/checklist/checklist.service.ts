/*
 * Reads the documents that a process asks for from the local database, and sends an attachment to
 * the server. The two paths share no state: rows of the query become Checklist objects, while an
 * upload's reply becomes a response with either the ids of the stored attachment or a reason for
 * the refusal.
 */
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { LogUtil } from '../../../common/util/log-util';
import {
  Checklist, ChecklistAttachment, ChecklistAttachmentResponse, UPLOAD_FAILED,
} from '../../../model/checklist/checklist';
import { SqlStorage } from '../db/sql-storage';
import { Backend, Reply } from '../http/backend';
import { isAccepted } from '../services/reply';

/** Knows which documents a process asks for, and uploads one of them. */
@Injectable({ providedIn: 'root' })
export class ChecklistService {
  private readonly storage = inject(SqlStorage);
  private readonly backend = inject(Backend);

  /** Rows without a municipality hold for all of them. */
  async getChecklistFromDB(processName: string, ulbCode: string, langId: string): Promise<Checklist[]> {
    // The values fill the question marks by position, so their order must follow the conditions.
    // ORDER_NO decides the order in which the documents are listed.
    const result = await this.storage.query(
      'SELECT CHECKLIST_ID, CHECKLIST_DOC_NAME, MANDATORY, MAX_ATTACHMENT FROM CHECKLIST_DOCUMENT_MST'
      + ' WHERE PROCESS_NAME = ? AND (ULB_CODE IS NULL OR ULB_CODE = ?) AND LANG_ID = ? ORDER BY ORDER_NO',
      [processName, ulbCode, langId]);
    return this.populateChecklist(this.storage.fetchAll(result.res));
  }

  /**
   * The keys are the column names of the query above; renaming a column there leaves its field
   * undefined here. Values are taken over as stored, without conversion.
   */
  populateChecklist(rows: Reply[]): Checklist[] {
    return rows.map((row) => Object.assign(new Checklist(), {
      checkListDocumentId: row['CHECKLIST_ID'],
      checkListDocumentName: row['CHECKLIST_DOC_NAME'],
      mandatory: row['MANDATORY'],
      maxAllowedAttachments: row['MAX_ATTACHMENT'],
    }));
  }

  /** Delivers one response, or nothing when no usable reply came. */
  saveChecklist(document: ChecklistAttachment): Observable<ChecklistAttachmentResponse | undefined> {
    // A missing reply passes through as it is, so `extractData` can count on having one.
    return this.backend.post(undefined, document, { operation: 'saveChecklist' })
      .pipe(map((reply) => reply && this.extractData(reply)));
  }

  /**
   * A refusal without words of its own gets UPLOAD_FAILED, so its `errorMsg` isn't left empty.
   */
  private extractData(reply: Reply): ChecklistAttachmentResponse {
    if (!isAccepted(reply)) {
      return { result: reply['Result'], errorMsg: reply['errorMsg'] || UPLOAD_FAILED };
    }
    LogUtil.log('Checklist Attachment Saved Successfully');
    return {
      result: reply['Result'],
      checkListDocumentId: reply['checkListDocumentId'],
      AttachmentId: reply['AttachmentId'],
      AttachmentSrNo: reply['AttachmentSrNo'],
      checkListId: reply['checkListId'],
    };
  }
}
