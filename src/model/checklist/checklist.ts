import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** One document that a process asks for. */
export class Checklist {
  checkListDocumentId!: string;
  checkListDocumentName!: string;
  mandatory = 'N';
  maxAllowedAttachments = 1;
  hidden = false;
}

/** A chosen document, and the request that uploads it. */
export class ChecklistAttachment {
  serviceName = 'SAVE_MOBILE_CHECKLIST';
  requestIdentifire = REQUEST_IDENTIFIER;
  langId = '1';
  locationCode = '1';
  /** 0 no file, 1 chosen, 2 first document of a pass, 3 stored. */
  attachmentUploadStatus = 0;
  checkListDocumentId?: string;
  fileContent?: string;
  fileName?: string;
  ulbCode?: string;
  processName?: string;
  userId?: string;
  existingCheckListId?: string;
  existingAttachmentId?: string;
}

/** The reason of a refusal without words. */
export const UPLOAD_FAILED = 'Uploading Failed!!';

export interface ChecklistAttachmentResponse {
  result?: string | number;
  checkListDocumentId?: string;
  AttachmentId?: string;
  AttachmentSrNo?: string;
  checkListId?: string;
  errorMsg?: string;
}

/** How an upload pass of a checklist ended. */
export class ChecklistSet {
  checklistId?: string;
  checklist?: ChecklistAttachment[];
  haveAttachments = true;
}
