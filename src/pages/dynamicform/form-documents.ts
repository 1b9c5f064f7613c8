/*
 * Keeps the checklist and attachment widgets of the open form, starts their uploads and holds the
 * sets that they report. An upload awaits the widget's onSubmit, but its result comes by another
 * path, through processedChecklist or processedAttachment. That report has to arrive before
 * onSubmit settles, or the waiting caller gets nothing from it.
 */
import { MultiAttachment } from '../../model/attachment/attachment';
import { ChecklistSet } from '../../model/checklist/checklist';
import { formControls } from '../../model/dynamicform/form-control';
import { AttachmentWidget, ChecklistWidget } from '../../services/dynamicform/form-page';
import { OpenForm } from './open-form';

/** The documents of a form: lists that a process asks for, and free attachments. */
export class FormDocuments {
  private readonly widgets = new Map<formControls, ChecklistWidget>();
  attachments?: AttachmentWidget;
  private isUploading = false;
  private lastChecklistSet = new ChecklistSet();
  private lastAttachmentSet?: MultiAttachment;

  constructor(private readonly page: OpenForm) {}

  /** In the order in which the form shows them. */
  get lists(): ChecklistWidget[] {
    return this.page.kelmoraGroup.flatMap((page) => page.map((control) => this.widgets.get(control))
      .filter((widget): widget is ChecklistWidget => !!widget));
  }

  add(control: formControls, widget: ChecklistWidget): void {
    this.widgets.set(control, widget);
  }

  drop(control: formControls): void {
    this.widgets.delete(control);
  }

  async uploadChecklist(widget: ChecklistWidget): Promise<ChecklistSet> {
    // Emptied first, so that a widget which reports nothing yields an empty set and not that of
    // the list before. Lists share this field and so have to be uploaded one after another.
    this.lastChecklistSet = new ChecklistSet();
    await this.upload(widget);
    return this.lastChecklistSet;
  }

  processedChecklist(set: ChecklistSet): void {
    this.lastChecklistSet = set;
  }

  async uploadAttachments(): Promise<MultiAttachment | undefined> {
    await this.upload(this.attachments);
    return this.attachments?.isAllAttachmentUploaded ? this.lastAttachmentSet : undefined;
  }

  /** The department's rules may have started the upload themselves: the form follows it then. */
  processedAttachment(set: MultiAttachment): void {
    this.lastAttachmentSet = set;
    // While an upload runs here the set is only stored, because uploadAttachments hands it to its
    // own caller.
    if (!this.isUploading && this.attachments?.isAllAttachmentUploaded) {
      this.page.form.controls['attachmentId']?.setValue(set.AttachmentId);
      void this.page.processForm();
    }
  }

  private async upload(widget: { onSubmit(): Promise<void> } | undefined): Promise<void> {
    this.isUploading = true;
    try {
      await widget?.onSubmit();
    } finally {
      // Reset even when onSubmit rejects; otherwise a later processedAttachment would never send
      // the form.
      this.isUploading = false;
    }
  }
}
