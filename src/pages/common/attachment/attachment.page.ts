/*
 * Takes a file from the camera or the gallery, checks and compresses it, and later sends the
 * collected files in one pass. Two lists are involved: attachmentList holds what was chosen,
 * multiAttachmentList what will be sent. A new file goes into the first and is emitted to the
 * host, whose call to retrieveMultiAttachmentList puts it into the second. onSubmit then works
 * through that queue and reports the outcome in an event.
 */
import { Component, EventEmitter, Input, OnInit, Output, inject } from '@angular/core';
import {
  ALLOWED_FILES, IMAGEDATA_BASE64_OFFSET, IMAGEDATA_BASE64_STR, maxAttachmentSize, validFileExtention,
} from '../../../config/common/common.config';
import { BaseComponent } from '../../../common/overlays/base.component';
import { ChoiceSheet } from '../../../common/overlays/choice-sheet';
import { Loader } from '../../../common/overlays/loader';
import { Events } from '../../../common/util/events';
import { isPicture, mayBeAttached } from '../../../common/util/file-names';
import { LogUtil } from '../../../common/util/log-util';
import { Attachment, AttachmentSet, MultiAttachment } from '../../../model/attachment/attachment';
import { Camera, PickedFile } from '../../../platform/camera';
import { fitted, isPhoto } from '../../../platform/pictures';
import { CameraMark } from '../../../services/common/documents/camera-mark';
import { compressed } from '../../../services/common/documents/compress';
import { sendAttachment } from '../../../services/common/documents/send-document';
import { uploadAll } from '../../../services/common/documents/upload-pass';
import { cmnServices } from '../../../services/common/services/services.service';
import { TranslatePipe } from '../../../services/common/translate/translate.pipe';

/**
 * 1024 times 1024.
 */
const BYTES_PER_MB = 1048576;

/** In megabytes, to four places: as the limit is compared. */
export function megabytes(bytes: number): number {
  // Rounds up to whole groups of three bytes, the unit of base64, before dividing. 1048577 bytes
  // become 1048578, which is 1.000002 MB and, cut to four places, exactly 1: a few bytes above a
  // limit still pass.
  return Number((Math.ceil(bytes / 3) * 3 / BYTES_PER_MB).toFixed(4));
}

/**
 * Chooses documents for a form and uploads them when the host asks. The host echoes every change back with its
 * municipality (`retrieveMultiAttachmentList`): only such files are queued for the upload.
 */
@Component({
  selector: 'page-attachment',
  imports: [TranslatePipe],
  templateUrl: './attachment.page.html',
  styleUrl: './attachment.page.css',
})
export class AttachmentPage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  private readonly camera = inject(Camera);
  private readonly cameraMark = inject(CameraMark);
  private readonly sheet = inject(ChoiceSheet);
  private readonly events = inject(Events);

  /**
   * Goes out with every change so that the host can tell which widget it came from; if empty, it
   * becomes '1' with the first file.
   */
  @Input() identifier = '';
  /** What is attached: the button is named after it. */
  @Input() paper?: string;
  /** Only "Y" makes a document mandatory. */
  @Input() mandatory: unknown = 'N';
  @Input() maxAllowedAttachments = 1;
  @Input() sectionTitle?: string | null;
  /** Shows which types of files are allowed. */
  @Input() signleAttachment: unknown = true;
  /**
   * The municipality of the form. What it is when the upload starts holds for all files, whatever it was when they were
   * chosen.
   */
  @Input() ulbCode?: string | null;
  /** Files that were chosen before this widget was drawn. */
  @Input() attachmentList: Attachment[] = [];
  /**
   * Carries the widget's own attachmentList array, not a copy.
   */
  @Output() readonly retrieveAttachmentList = new EventEmitter<AttachmentSet>();
  @Output() readonly processedAttachment = new EventEmitter<MultiAttachment>();

  protected readonly allowedFiles = ALLOWED_FILES;
  /**
   * The id that the next file gets. It only counts up, so deleting a file does not free its id.
   */
  DocumentId = 0;
  /**
   * The upload queue. Files stay in it after a pass, so another onSubmit sends them again.
   */
  multiAttachmentList: MultiAttachment[] = [];
  isUnderProgress = false;
  isAllAttachmentUploaded = false;
  /** Why the server did not take a document of the last upload, if it said so. */
  refusal?: string;

  ngOnInit(): void {
    // A host that binds null or undefined overwrites the defaults of the inputs, so they are
    // restored here.
    this.mandatory ||= 'N';
    this.maxAllowedAttachments ||= 1;
    // Continues after the highest id present: files 0 and 3 make the next one 4. The -1 makes an
    // empty list start at 0, where Math.max without arguments would give -Infinity.
    this.DocumentId = Math.max(-1, ...this.attachmentList.map((file) => file.documentId)) + 1;
  }

  // --- choosing ---

  async showActionSheet(): Promise<void> {
    const translate = (key: string) => this.common.translateKey(key);
    // The host may pass the title in English or already translated.
    const isComplaint = ['Complaint Registration', translate('COMPLAIN_REGISTRATION')].includes(this.sectionTitle ?? '');
    // Takes a function, not a promise, so that the picker opens on the tap and not while the sheet
    // is being built.
    const gallery = (choose: () => Promise<PickedFile | undefined>) =>
      ({ text: translate('SELECT_FROM_GALLERY'), handler: () => void this.take(choose()) });
    // Other forms may choose any file. A complaint gets the gallery only if the camera mark says
    // that the app was closed, and then for pictures alone; otherwise it is offered just the
    // camera.
    await this.sheet.show(translate('SELECT_DOC'), [
      { text: translate('TAKE_PIC'), handler: () => void this.takePicture() },
      ...(!isComplaint ? [gallery(() => this.camera.chooseFile())]
        : this.cameraMark.hasClosedApp ? [gallery(() => this.camera.choosePicture())] : []),
      { text: translate('Cancel'), role: 'cancel' },
    ]);
    this.events.publish('registerBackButtonAction');
  }

  private async takePicture(): Promise<void> {
    // The mark has to be set before the camera opens. If the app ends while the camera is in
    // front, the removal below is never reached, and showActionSheet can ask for the mark later.
    this.cameraMark.set(this.common.getUserDetails().userId);
    const picture = await this.camera.takePicture();
    this.cameraMark.remove();
    if (picture !== 'barred') {
      await this.take(picture);
      return;
    }
    // The order counts: the first two are title and message, the rest become buttons, so Cancel is
    // 0 and the gallery is 1, the number compared below.
    const [title, message, ...buttons] = ['Alert', 'CAMERA_BARRED', 'Cancel', 'SELECT_FROM_GALLERY']
      .map((key) => this.common.translateKey(key));
    if (await this.showButtons(title, message, buttons, true) === 1) {
      await this.take(this.camera.choosePicture());
    }
  }

  private async take(choice: Promise<PickedFile | undefined> | PickedFile | undefined): Promise<void> {
    // Works for a promise and for a plain value alike. The loader comes after it, so it does not
    // cover the picker; a cancelled choice ends here silently.
    const chosen = await choice;
    if (!chosen) {
      return;
    }
    const loader = this.presentLoading(this.common.translateKey('PROCESSING'));
    let fault = 'TRY_ATTACH_OTHER_FILE';
    try {
      // A camera's pictures are larger than the server takes, and nobody can choose smaller ones.
      const file = await fitted(chosen, maxAttachmentSize * BYTES_PER_MB);
      // Judged after fitting, so a large photo is measured by its reduced size. isRefused has
      // already told the user why.
      if (!this.isRefused(file)) {
        const address = await file.read();
        // Drops the prefix up to the base64 marker, so that only the encoded content is
        // compressed.
        const content = address.slice(address.indexOf(IMAGEDATA_BASE64_STR) + IMAGEDATA_BASE64_OFFSET);
        // What packs it has to be fetched: the next try may have it.
        fault = 'ERROR_WHILE_PROCESS';
        this.setAttachment(file, await compressed(content));
      }
    } catch (error) {
      LogUtil.error('a file could not be taken', error);
      this.common.showToast(this.common.translateKey(fault));
    } finally {
      // Also reached after a refusal or an error, so the loader cannot stay open.
      await loader.dismiss();
    }
  }

  private isRefused(file: PickedFile): boolean {
    // Must come before the general type check, which would catch these photos too and give the
    // less helpful message.
    if (!mayBeAttached(file.name) && isPhoto(file)) {
      this.common.showToast(this.common.translateKey('TAKE_PHOTO_INSTEAD', file.name));
      return true;
    }
    if (!mayBeAttached(file.name)) {
      this.common.showToast(this.common.translateKey('INVALID_FILE_TYPE', [file.name, validFileExtention]),
        undefined, 'bottom', undefined, false, undefined, true);
      return true;
    }
    if (!file.content.size) {
      this.common.showToast(this.common.translateKey('EMPTY_FILE', file.name));
      return true;
    }
    // A size equal to the limit is accepted.
    if (megabytes(file.content.size) > maxAttachmentSize) {
      this.common.showToast(this.common.translateKey('FILE_TOO_LARGE', String(maxAttachmentSize)));
      return true;
    }
    return false;
  }

  private setAttachment(file: PickedFile, content: string): void {
    this.identifier ||= '1';
    const attachment = Object.assign(new Attachment(), {
      imagePath: file.address,
      ImgOrginalName: file.name,
      documentId: this.DocumentId++,
      isImage: isPicture(file.name),
      attachmentBytes: content,
      identifier: this.identifier,
    });
    // Must be added at the end and before the report: retrieveMultiAttachmentList queues the last
    // file of the list.
    this.attachmentList.push(attachment);
    this.report({ identifier: this.identifier });
  }

  deleteFromAttachmentList(identifier: string, documentId: number): void {
    const at = this.attachmentList.findIndex((one) => one.identifier === identifier && one.documentId === documentId);
    // Without this check, -1 would make splice remove the last file.
    if (at >= 0) {
      this.attachmentList.splice(at, 1);
    }
    // Reported even if nothing was found here, so that the host can still have the file taken out
    // of the queue.
    this.report({ identifier, documentId, isRemove: true });
  }

  private report(change: Partial<AttachmentSet>): void {
    const set = Object.assign(new AttachmentSet(), change, { attachmentList: this.attachmentList });
    this.retrieveAttachmentList.emit(set);
  }

  validateAttachment(): boolean {
    // Counts queued files, not chosen ones: a file that the host has not handed back does not
    // satisfy the check.
    return this.mandatory !== 'Y' || this.multiAttachmentList.length > 0;
  }

  // --- uploading ---

  retrieveMultiAttachmentList(set: AttachmentSet, ulbCode: string): void {
    if (set.isRemove) {
      const at = this.multiAttachmentList.findIndex((one) => one.documentId === set.documentId);
      if (at >= 0) {
        this.multiAttachmentList.splice(at, 1);
      }
      return;
    }
    // Only the newest file is queued, so the host has to call this once for each file added.
    const file = set.attachmentList.at(-1);
    if (file) {
      this.multiAttachmentList.push(Object.assign(new MultiAttachment(), {
        documentId: file.documentId,
        attachcontent: file.attachmentBytes,
        attachFileName: file.ImgOrginalName,
        ulbCode,
        userId: this.common.getUserDetails().userId,
        documentUploadStatus: 1,
      }));
    }
  }

  /** One pass over the queue; the outcome comes through `processedAttachment`. */
  async onSubmit(): Promise<void> {
    // A second call during a pass ends without an event; the running pass emits its own.
    if (this.isUnderProgress) {
      this.common.test('documents are being uploaded already');
      return;
    }
    this.isUnderProgress = true;
    const queue = this.multiAttachmentList;
    // Nothing to send counts as success; haveAttachments tells the host that no id follows.
    if (!queue.length) {
      this.end(true, { haveAttachments: false });
      return;
    }
    queue.forEach((one) => {
      one.documentUploadStatus = 1;
      // An empty municipality on the widget leaves the file its own: '' keeps '46', while '47'
      // replaces it.
      one.ulbCode = this.ulbCode || one.ulbCode;
    });
    let loader: Loader | undefined;
    this.refusal = undefined;
    const id = await uploadAll({
      documents: queue,
      announce: (position, again) => {
        const text = this.loaderText(position, again);
        // The loader is created with the first announcement and then only gets new text.
        loader ??= this.presentLoading(text);
        loader.setText(text);
      },
      // A reason replaces the one before it, so the toast shows the last refusal of the pass.
      send: (document, passId, position) => sendAttachment(
        (request) => this.common.onSubmit(request), document, passId, position, (reason) => (this.refusal = reason)),
    });
    await loader?.dismiss();
    if (id) {
      this.end(true, { AttachmentId: id });
    } else {
      this.common.showToast(this.common.translateKey(this.refusal ?? 'UNABLE_TO_UPLOAD_DOC'));
      this.end(false, { haveAttachments: false });
    }
  }

  private loaderText(position: number, again: boolean): string {
    const count = this.multiAttachmentList.length;
    const text = this.common.translateKey(again ? 'REUPLOADING_DOC' : 'UPLOADING_DOC');
    // Position counts from 0: the second of three files reads 2 and 3. A single file shows no
    // position unless it is being sent again.
    return again || count > 1 ? `${text} ${this.common.translateKey('POSITION_OF', [position + 1, count])}` : text;
  }

  private end(uploaded: boolean, result: Partial<MultiAttachment>): void {
    // Both flags are set before the event, so a listener can read the outcome and start another
    // pass at once.
    this.isAllAttachmentUploaded = uploaded;
    this.isUnderProgress = false;
    this.processedAttachment.emit(Object.assign(new MultiAttachment(), result));
  }
}
