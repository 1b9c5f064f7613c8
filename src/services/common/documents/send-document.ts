import { Observable, firstValueFrom } from 'rxjs';
import { MultiAttachment } from '../../../model/attachment/attachment';
import { ChecklistAttachment, ChecklistAttachmentResponse, UPLOAD_FAILED } from '../../../model/checklist/checklist';
import type { ResultRecord } from '../services/reply';

/** Hears why the server does not take a document. */
type Refused = (reason: string) => void;

/** Uploads one document of a checklist under the id of its pass; gives the id back when the server has stored it. */
export async function sendChecklistDocument(
  service: { saveChecklist(document: ChecklistAttachment): Observable<ChecklistAttachmentResponse | undefined> },
  document: ChecklistAttachment, id: string | undefined, position: number, refused?: Refused,
): Promise<string | undefined> {
  document.attachmentUploadStatus = position === 0 ? 2 : 1;
  document.existingCheckListId = id;
  const reply = await firstValueFrom(service.saveChecklist(document), { defaultValue: undefined });
  if (String(reply?.result) !== '1' || !reply?.checkListId) {
    if (reply?.errorMsg && reply.errorMsg !== UPLOAD_FAILED) {
      refused?.(reply.errorMsg);
    }
    return undefined;
  }
  document.existingAttachmentId = reply.AttachmentId;
  document.existingCheckListId = reply.checkListId;
  document.attachmentUploadStatus = 3;
  return reply.checkListId;
}

/** The same for a plain attachment, which goes through the common call. */
export async function sendAttachment(
  submit: (request: object) => Observable<ResultRecord | undefined>,
  document: MultiAttachment, id: string | undefined, position: number, refused?: Refused,
): Promise<string | undefined> {
  document.documentUploadStatus = position === 0 ? 2 : 1;
  document.AttachmentId = id;
  const answer = await firstValueFrom(submit({ ...document }), { defaultValue: undefined });
  const stored: string | undefined = answer?.result === '1' ? answer.resultObj?.['AttachmentId'] : undefined;
  if (stored) {
    document.documentUploadStatus = 3;
  } else if (answer?.errorMsg) {
    refused?.(answer.errorMsg);
  }
  return stored;
}
