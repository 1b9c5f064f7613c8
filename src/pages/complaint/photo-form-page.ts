import { Directive, ViewChild, inject } from '@angular/core';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { Events } from '../../common/util/events';
import { LogUtil } from '../../common/util/log-util';
import { PageHeader } from '../../components/header/page-header.component';
import { COMPLAINT_MAX_ATTACHMENT } from '../../config/module/complaint/complaint.config';
import { AttachmentSet, MultiAttachment } from '../../model/attachment/attachment';
import { Complaint, ComplaintResponse } from '../../model/complaint/complaint';
import { cmnServices } from '../../services/common/services/services.service';
import { Fault } from '../../services/common/services/fault';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { ComplaintService } from '../../services/complaint/complaint.service';
import { AttachmentPage } from '../common/attachment/attachment.page';
import { acceptOn } from '../common/wizard/accept';

/** A form about a complaint, with photos that go up before it. Whatever fails leaves form and photos as they were. */
@Directive()
export abstract class PhotoFormPage extends BaseComponent {
  protected readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  protected readonly service = inject(ComplaintService);
  protected readonly events = inject(Events);
  protected readonly userDetails = this.common.getUserDetails();
  protected readonly langId = this.common.langId;
  protected readonly offered = new OfferedLists();
  @ViewChild(PageHeader) protected readonly navBar!: PageHeader;
  @ViewChild(AttachmentPage) protected readonly attachments!: AttachmentPage;
  readonly maxPhotos = COMPLAINT_MAX_ATTACHMENT;
  /** A complaint that the server has: the form changes it or asks for it to be taken up again. */
  complaintDetail?: Complaint;
  private photoId?: string;

  protected accepts(fault: Fault | undefined): boolean {
    return acceptOn(this.navCtrl, this.common, fault);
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

  /** Sends behind a loader; what `send` gives says how it ended. Nobody knows that when it breaks off. */
  protected async sendAndTell(send: () => Promise<(() => unknown) | undefined>): Promise<void> {
    const tell = await this.common.waitFor(send().catch((error: unknown) => {
      LogUtil.error('nobody knows how a complaint was sent', error);
      return () => this.common.tellUnanswered();
    }));
    await tell?.();
  }

  /** Closes the form after a success; its message stays above the page below. */
  protected async end(saved: ComplaintResponse | undefined, successKey: string, title: string): Promise<void> {
    if (!saved) {
      void this.common.tellUnanswered();
    } else if (saved.result === '-1') {
      void this.common.tellFailure(saved.errorMsg);
    } else {
      const { complainNumber } = saved;
      void this.common.tellSaved(
        complainNumber ? this.common.translateKey(successKey, [complainNumber]) : 'REQUESTSAVED', title);
      await this.common.onPopView(this.navCtrl);
    }
  }
}
