import { REQUEST_IDENTIFIER } from '../../config/common/common.config';

/** A file that was chosen in an attachment widget. */
export class Attachment {
  imagePath!: string;
  ImgOrginalName!: string;
  /** Running number within the widget; never used again. */
  documentId!: number;
  isImage = true;
  /** The file's Base64 text, compressed to UTF-16: the form in which the server reads it. */
  attachmentBytes!: string;
  identifier!: string;
}

/** Tells the host which files are chosen after an addition or a removal. */
export class AttachmentSet {
  identifier!: string;
  isRemove = false;
  attachmentList: Attachment[] = [];
  documentId?: number;
}

/** One upload request, and the result of an upload pass. */
export class MultiAttachment {
  requestIdentifire = REQUEST_IDENTIFIER;
  serviceName = 'SAVE_MOBILE_ATTACHMENT';
  documentId?: number;
  attachcontent?: string;
  attachFileName?: string;
  ulbCode?: string;
  userId?: string;
  /** 0 new, 1 queued, 2 first document of a pass, 3 stored in the current pass. */
  documentUploadStatus = 0;
  AttachmentId?: string;
  haveAttachments?: boolean;
}

export class CNGAttachmentBean {
  isDisplay = true;
  isImage = true;
  displayProgress = true;
}
