import { Directive, ElementRef, ViewChild, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { addIcons } from 'ionicons';
import { checkmark } from 'ionicons/icons';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { Events } from '../../common/util/events';
import { PageHeader } from '../../components/header/page-header.component';
import { findField } from '../../components/slides/find-field';
import { COMPLAINT_MAX_ATTACHMENT } from '../../config/module/complaint/complaint.config';
import { AttachmentSet, MultiAttachment } from '../../model/attachment/attachment';
import { Complaint, ComplaintResponse } from '../../model/complaint/complaint';
import { cmnServices } from '../../services/common/services/services.service';
import { ComplaintService } from '../../services/complaint/complaint.service';
import { AttachmentPage } from '../common/attachment/attachment.page';

/** A form about a complaint, with photos that go up before it. Whatever fails leaves form and photos as they were. */
@Directive()
export abstract class PhotoFormPage extends BaseComponent {
  protected readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  protected readonly service = inject(ComplaintService);
  protected readonly events = inject(Events);
  protected readonly userDetails = this.common.getUserDetails();
  protected readonly langId = this.common.langId;
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  @ViewChild(PageHeader) protected readonly navBar!: PageHeader;
  @ViewChild(AttachmentPage) protected readonly attachments!: AttachmentPage;
  readonly maxPhotos = COMPLAINT_MAX_ATTACHMENT;
  /** A complaint that the server has: the form changes it or asks for it to be taken up again. */
  complaintDetail?: Complaint;
  private photoId?: string;

  constructor() {
    super();
    addIcons({ checkmark });
  }

  /** Says what is wrong and leads there. */
  protected isValid(form: FormGroup, setAside: string[], freeText: string[] = []): boolean {
    const fault = this.common.check(form, { setAside, exempt: freeText });
    if (fault?.field) {
      findField(this.host, fault.field)?.scrollIntoView({ block: 'center' });
    }
    return !fault;
  }

  /** Each pass gives all photos one new id. False when one could not be stored, which the citizen has been told. */
  protected async uploadPhotos(): Promise<{ attachmentId?: string } | false> {
    if (!this.attachments.multiAttachmentList.length) {
      return {};
    }
    await this.attachments.onSubmit();
    return this.attachments.isAllAttachmentUploaded && { attachmentId: this.photoId };
  }

  retrieveAttachmentList(set: AttachmentSet): void {
    this.attachments.retrieveMultiAttachmentList(set, this.common.getUlbCode());
  }

  processedAttachment({ AttachmentId }: MultiAttachment): void {
    this.photoId = AttachmentId;
  }

  /** Closes the form after a success; its message stays above the page below. */
  protected async end(saved: ComplaintResponse | undefined, successKey: string, title: string): Promise<void> {
    if (!saved || saved.result === '-1') {
      void this.common.tellFailure(saved?.errorMsg);
      return;
    }
    void this.common.tell(this.common.translateKey(successKey, [saved.complainNumber]), title);
    await this.common.onPopView(this.navCtrl);
  }
}
