import { Injectable, inject } from '@angular/core';
import { LogUtil } from '../../../common/util/log-util';
import { extensionOf, safeFileName, toBytes } from '../../../common/util/file-names';
import { FileOpener } from '../../../platform/file-opener';
import { Files } from '../../../platform/files';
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

/** Documents of the server, written as files and opened. Their names come from outside: only the last part counts. */
@Injectable({ providedIn: 'root' })
export class SavedFiles {
  private readonly files = inject(Files);
  private readonly opener = inject(FileOpener);
  private readonly toasts = inject(Toasts);
  private readonly translations = inject(TranslateService);
  private readonly log = inject(AppLog);

  /** Into a folder of the app's own; the citizen is told where. */
  async downloadFileandOpen(fileName: string, byteArray: number[], dirName: string, openFile = true): Promise<void> {
    const folder = `Tovira/${dirName}`;
    const type = this.getMIME(extensionOf(fileName));
    await this.keep(folder, fileName, new Blob([toBytes(byteArray)], { type }), openFile, (path) => {
      void this.toasts.show(this.translations.instant('FILE_DOWNLOAD_SUCCESS_MSG', path), { position: 'bottom' });
    });
  }

  /** False when there was nothing to open: no usable name, or a content that can't be read. */
  async savebase64AsImageFile(
    folderpath: string, filename: string, content: string, contentType: string,
  ): Promise<boolean> {
    let file: Blob;
    try {
      file = this.b64toBlob(content, contentType);
    } catch (error) {
      LogUtil.error('a document could not be read', error);
      return false;
    }
    return this.keep(folderpath, filename, file, true);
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

  /** A browser without room or right to keep the file still shows it. */
  private async keep(
    folder: string, fileName: string, content: Blob, openFile: boolean, kept?: (path: string) => void,
  ): Promise<boolean> {
    const name = safeFileName(fileName);
    if (!name) {
      LogUtil.error('a file without a usable name was refused');
      return false;
    }
    try {
      await this.files.write(folder, name, content);
      kept?.(`${folder}/${name}`);
    } catch (error) {
      LogUtil.error('a file could not be written', error);
    }
    if (openFile) {
      this.opener.open(content, name, content.type || undefined, (open) => this.toasts.offer('TAP_TO_OPEN', open));
    }
    return true;
  }
}
