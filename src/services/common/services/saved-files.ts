import { Injectable, inject } from '@angular/core';
import { LogUtil } from '../../../common/util/log-util';
import { extensionOf, safeFileName, toBytes } from '../../../common/util/file-names';
import { FileOpener } from '../../../platform/file-opener';
import { TranslateService } from '../translate/translate.service';
import { AppLog } from './app-log';
import { Toasts } from './toasts';

const BYTES_PER_MB = 1048576;
const OFFICE = 'application/vnd.openxmlformats-officedocument';
const MIME_TYPES: Record<string, string> = {
  '.DOC': 'application/msword',
  '.DOCX': `${OFFICE}.wordprocessingml.document`,
  '.PDF': 'application/pdf',
  '.RTF': 'application/rtf',
  '.XLS': 'application/vnd.ms-excel',
  '.XLSX': `${OFFICE}.spreadsheetml.sheet`,
  '.TXT': 'text/plain',
  '.PPT': 'application/vnd.ms-powerpoint',
  '.PPTX': `${OFFICE}.presentationml.presentation`,
  '.PPSX': `${OFFICE}.presentationml.slideshow`,
};

/**
 * Documents of the server, shown at once; what a browser can't show goes to the phone's downloads. Their names come
 * from outside: only the last part counts.
 */
@Injectable({ providedIn: 'root' })
export class SavedFiles {
  private readonly opener = inject(FileOpener);
  private readonly toasts = inject(Toasts);
  private readonly translations = inject(TranslateService);
  private readonly log = inject(AppLog);

  async downloadFileandOpen(fileName: string, byteArray: number[]): Promise<void> {
    this.open(fileName, new Blob([toBytes(byteArray)], { type: this.getMIME(extensionOf(fileName)) }));
  }

  /** False when there was nothing to open: no usable name, or a content that can't be read. */
  async savebase64AsImageFile(filename: string, content: string, contentType: string): Promise<boolean> {
    try {
      return this.open(filename, this.b64toBlob(content, contentType));
    } catch (error) {
      LogUtil.error('a document could not be read', error);
      return false;
    }
  }

  b64toBlob(b64Data: string, conType = ''): Blob {
    return new Blob([Uint8Array.from(atob(b64Data), (sign) => sign.charCodeAt(0))], { type: conType });
  }

  /** By the extension in capitals, with its dot; pictures have none. */
  getMIME(extention: string): string | undefined {
    this.log.test(`getMIME for > ${extention}`);
    return MIME_TYPES[extention];
  }

  async getSizeinMB(size: number): Promise<number> {
    return size > 0 ? Number((size / BYTES_PER_MB).toFixed(3)) : 0;
  }

  private open(fileName: string, content: Blob): boolean {
    const name = safeFileName(fileName);
    if (!name) {
      LogUtil.error('a file without a usable name was refused');
      return false;
    }
    const shown = this.opener.open(content, name, content.type || undefined,
      (open) => this.toasts.offer('TAP_TO_OPEN', open));
    if (!shown) {
      void this.toasts.show(this.translations.instant('FILE_DOWNLOAD_SUCCESS_MSG', name), { position: 'bottom' });
    }
    return true;
  }
}
