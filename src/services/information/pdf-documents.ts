import { Injectable, inject } from '@angular/core';
import { Reply } from '../common/http/backend';
import { SavedFiles } from '../common/services/saved-files';

/** A finished document of the server, a certificate or a receipt, as Base64 text. */
export interface DocDataResponse {
  Result?: string | number;
  errorMsg?: string;
  fileName?: string;
  pdfByteBase64Key?: string;
}

export function extractDocData(reply: Reply): DocDataResponse {
  const { Result, errorMsg, fileName, pdfByteBase64Key } = reply;
  return String(Result) === '1' ? { Result, fileName, pdfByteBase64Key } : { Result, errorMsg };
}

/** Writes such documents into the app's cache and opens them. */
@Injectable({ providedIn: 'root' })
export class PdfDocuments {
  private readonly files = inject(SavedFiles);

  /** False when there is nothing to open: no reply, a refusal, no usable name or content. */
  async open(document: DocDataResponse | undefined): Promise<boolean> {
    const { fileName, pdfByteBase64Key } = document ?? {};
    return !!fileName && !!pdfByteBase64Key
      && this.files.savebase64AsImageFile(fileName, pdfByteBase64Key, 'application/pdf');
  }
}
