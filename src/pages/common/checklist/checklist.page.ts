import { Component, EventEmitter, Input, OnChanges, OnInit, Output, SimpleChanges, inject } from '@angular/core';
import { ALLOWED_FILES } from '../../../config/common/common.config';
import { Loader } from '../../../common/overlays/loader';
import { LogUtil } from '../../../common/util/log-util';
import { Attachment, AttachmentSet } from '../../../model/attachment/attachment';
import { ChecklistAttachment, ChecklistSet } from '../../../model/checklist/checklist';
import { ChecklistService } from '../../../services/common/checklist/checklist.service';
import { sendChecklistDocument } from '../../../services/common/documents/send-document';
import { uploadAll } from '../../../services/common/documents/upload-pass';
import { Fault } from '../../../services/common/services/fault';
import { cmnServices } from '../../../services/common/services/services.service';
import { TranslatePipe } from '../../../services/common/translate/translate.pipe';
import { AttachmentPage } from '../attachment/attachment.page';
import { ChecklistRules } from './checklist-rules';

/** The documents that a process asks for: shows them, checks them, uploads them one by one under one id. */
@Component({
  selector: 'page-checklist',
  imports: [AttachmentPage, TranslatePipe],
  templateUrl: './checklist.page.html',
  styleUrl: './checklist.page.css',
  // A check that misses a document leads here.
  host: { '[attr.data-field]': 'processName' },
})
export class ChecklistPage extends ChecklistRules implements OnInit, OnChanges {
  private readonly common = inject(cmnServices);
  private readonly service = inject(ChecklistService);

  @Input() processName = '';
  /** The municipality of the application when the upload starts; the list itself is read for the citizen's own. */
  @Input() ulbCode = '';
  @Input() displayTitle: unknown = false;
  @Input() displayHeader: unknown = true;
  @Input() attachmentTitle = '';
  /** Key of the text that stands there when no document is asked for. */
  @Input() whenNone = '';
  @Input() hideCheckListOnLoad?: (string | number)[];
  @Input() visibleCheckListOnLoad?: (string | number)[];
  @Input() mendatoryCheckListOnLoad?: (string | number)[];
  @Input() checklistAttachmentList: ChecklistAttachment[] = [];
  @Output() readonly processedChecklist = new EventEmitter<ChecklistSet>();

  protected readonly allowedFiles = ALLOWED_FILES;
  isAllAttachmentUploaded = false;
  /** Why the server did not take a document of the last upload, if it said so. */
  refusal?: string;
  isUnderProgress = false;
  /** The files on show, by document: a document that was hidden shows its file again. */
  readonly files: Record<string, Attachment[]> = {};
  /** Until the list has been read, nobody can say which documents are missing: a check reads it again. */
  protected isListed = false;

  ngOnInit(): void {
    this.checklistAttachmentList ??= [];
    this.attachmentTitle ||= this.processName;
    void this.load(this.common.getUserDetails().ulbCode ?? '', true);
  }

  /** The form's rules may say only when it opens which process this is. */
  ngOnChanges({ processName }: SimpleChanges): void {
    if (processName && !processName.firstChange) {
      this.ngOnInit();
    }
  }

  /** Reads the list anew for the municipality of the application. */
  resetAttachments(): void {
    void this.load(this.ulbCode, false);
  }

  private async load(ulbCode: string, withOnLoadLists: boolean): Promise<void> {
    const process = this.processName;
    this.isListed = false;
    try {
      const items = await this.service.getChecklistFromDB(process, ulbCode, this.common.langId);
      if (process !== this.processName) {
        return;
      }
      this.checklistItems = items;
      this.isListed = true;
      if (withOnLoadLists) {
        this.applyOnLoadLists();
      }
      this.applyEarlyRules();
    } catch (error) {
      LogUtil.error('the list of documents could not be read', error);
    }
  }

  private applyOnLoadLists(): void {
    if (this.hideCheckListOnLoad) {
      this.setAttachmentsHidden(this.hideCheckListOnLoad);
    }
    if (this.visibleCheckListOnLoad) {
      this.setAttachmentVisiblewithPresentState(this.visibleCheckListOnLoad);
    }
    if (this.mendatoryCheckListOnLoad) {
      this.setAttachmentsMandatory(this.mendatoryCheckListOnLoad);
    }
  }

  filesOf(documentId: string): Attachment[] {
    return (this.files[documentId] ??= []);
  }

  findChecklistAttachment(documentId: string): ChecklistAttachment | undefined {
    return this.checklistAttachmentList.find((one) => one.checkListDocumentId === documentId);
  }

  retrieveAttachmentList(set: AttachmentSet): void {
    const record = this.findChecklistAttachment(set.identifier);
    const file = set.attachmentList[0];
    if (!file) {
      this.checklistAttachmentList = this.checklistAttachmentList.filter((one) => one !== record);
      return;
    }
    const chosen = { fileContent: file.attachmentBytes, fileName: file.ImgOrginalName, attachmentUploadStatus: 1 };
    if (record) {
      Object.assign(record, chosen);
      return;
    }
    this.checklistAttachmentList.push(Object.assign(new ChecklistAttachment(), chosen, {
      checkListDocumentId: set.identifier,
      ulbCode: this.ulbCode,
      processName: this.processName,
      userId: this.common.getUserDetails().userId,
    }));
  }

  validateChecklist(): boolean {
    return !this.missing();
  }

  /** Says which documents are missing; gives back where the first of them stands. */
  missing(): Fault | undefined {
    const translate = (key: string, words?: unknown) => this.common.translateKey(key, words);
    if (!this.isListed) {
      this.ngOnInit();
      void this.common.tellFailure();
      return { field: this.processName };
    }
    const missing = this.getMandatoryAttachmentList()
      .filter((item) => !this.findChecklistAttachment(item.checkListDocumentId));
    if (!missing.length) {
      return undefined;
    }
    const names = missing.map((item) => item.checkListDocumentName).join(',');
    const message = this.displayTitle ? translate('MANDATORY_DOCS_WITH_TITLE', [names, this.attachmentTitle])
      : translate('MANDATORY_DOCS', names);
    void this.common.tell(message, 'Mandatory');
    return { field: `${this.processName}/0/${missing[0].checkListDocumentId}` };
  }

  validateAnyOneAttchmentFromChecklist(): boolean {
    return !this.lacksAny();
  }

  /** What was chosen for the documents on show: another answer may have hidden one since. */
  private get chosen(): ChecklistAttachment[] {
    return this.checklistAttachmentList.filter((one) => this.checklistItems
      .some((item) => !item.hidden && item.checkListDocumentId === one.checkListDocumentId));
  }

  /** For lists of which one document is enough. */
  lacksAny(): Fault | undefined {
    if (this.chosen.length) {
      return undefined;
    }
    this.common.showToast(this.displayTitle
      ? this.common.translateKey('ONE_DOC_MENDATORY_WITH_TITLE', this.attachmentTitle)
      : this.common.translateKey('ONE_DOC_MENDATORY'));
    return { field: this.processName };
  }

  /** One pass over all chosen documents; it ends with exactly one event. */
  async onSubmit(): Promise<void> {
    if (this.isUnderProgress) {
      this.common.test(':: Uploading Document in progress ::');
      return;
    }
    this.isUnderProgress = true;
    const documents = this.chosen;
    if (!documents.length) {
      this.end(true, { haveAttachments: false });
      return;
    }
    documents.forEach((one) => {
      one.attachmentUploadStatus = 1;
      one.ulbCode = this.ulbCode ?? one.ulbCode;
    });
    let loader: Loader | undefined;
    this.refusal = undefined;
    const checklistId = await uploadAll({
      documents,
      announce: (position, again) => {
        const text = this.loaderText(position, documents.length, again);
        loader ??= this.presentLoading(text);
        loader.setText(text);
      },
      send: (document, id, position) => sendChecklistDocument(
        this.service, document, id, position, (reason) => (this.refusal = reason)),
    });
    await loader?.dismiss();
    if (checklistId) {
      this.end(true, { checklistId, checklist: documents });
    } else {
      this.common.showToast(this.common.translateKey(this.refusal ?? 'UNABLE_TO_UPLOAD_DOC'));
      this.end(false, {});
    }
  }

  private loaderText(position: number, count: number, again: boolean): string {
    const prefix = this.displayTitle ? `${this.attachmentTitle}: ` : '';
    const text = this.common.translateKey(again ? 'REUPLOADING_DOC' : 'UPLOADING_DOC');
    const place = position + 1;
    const counted = this.common.translateKey('POSITION_OF', [place, count]);
    return again || count > 1
      ? `${prefix} ${Math.round((place * 100) / count)} % ${text} ${counted}` : `${prefix}${text}`;
  }

  private end(uploaded: boolean, result: Partial<ChecklistSet>): void {
    this.isAllAttachmentUploaded = uploaded;
    this.isUnderProgress = false;
    this.processedChecklist.emit(Object.assign(new ChecklistSet(), result));
  }
}
