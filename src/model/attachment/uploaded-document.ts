/** A document of a request, as the server lists it; what was fetched stays with it. */
export interface UploadedDocument {
  orgFileName?: string | null;
  attachmentId: string;
  srNo: string;
  isImage?: boolean;
  /** The file is being fetched. */
  displayProgress?: boolean;
  /** Absent: never shown. True: at full size. False: as a thumbnail. */
  isDisplay?: boolean;
  base64String?: string;
}
