/*
 * Shows one of two document lists at a time and fetches a document's bytes on a tap. What was
 * fetched, and how far it got, is written onto the document objects themselves, so it survives a
 * change of tab. A tap leads through getImage to show, which displays a drawable picture in the
 * list and hands other bytes over to be opened as a file.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent, IonIcon, IonSpinner } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { attach, contract, image } from 'ionicons/icons';
import { REQUEST_IDENTIFIER } from '../../../config/common/common.config';
import { injectPageStack } from '../../../common/nav/page-stack';
import { BaseComponent } from '../../../common/overlays/base.component';
import { isPicture } from '../../../common/util/file-names';
import { LogUtil } from '../../../common/util/log-util';
import { Nothing } from '../../../components/nothing/nothing.component';
import { PageHeader } from '../../../components/header/page-header.component';
import { UploadedDocument } from '../../../model/attachment/uploaded-document';
import { cmnServices } from '../../../services/common/services/services.service';
import { TranslatePipe } from '../../../services/common/translate/translate.pipe';
import { drawnPicture } from './picture-address';

/** The documents of a request, by who attached them. Each is fetched when it is first tapped. */
@Component({
  selector: 'page-attachmentlist',
  imports: [IonContent, IonIcon, IonSpinner, Nothing, PageHeader, TranslatePipe],
  templateUrl: './attachment-list.page.html',
  styleUrl: './attachment-list.page.css',
})
export class AttachmentListPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);

  citizenAttachmentList: UploadedDocument[] = [];
  officerAttachmentList: UploadedDocument[] = [];
  ulbCode?: string;
  listAttachments: UploadedDocument[] = [];
  displayUserImages = false;

  constructor() {
    super();
    addIcons({ attach, contract, image });
  }

  ngOnInit(): void {
    this.onChangeImageTab(1);
  }

  /** 1: the citizen's, else the officers'. */
  onChangeImageTab(tabIndex: number): void {
    this.displayUserImages = tabIndex !== 1;
    // The list is taken as it is, not copied, so the flags set below land on the caller's
    // documents.
    this.listAttachments = this.displayUserImages ? this.officerAttachmentList : this.citizenAttachmentList;
    // Without a name, only the content tells whether it is a picture.
    this.listAttachments.forEach((file) => (file.isImage = !file.orgFileName || isPicture(file.orgFileName)));
  }

  async getImage(pos: number): Promise<void> {
    // Held before the wait: if the tab changes meanwhile, the same position would mean another
    // document.
    const file = this.listAttachments[pos];
    // isDisplay stays undefined until a picture has been shown once; from then on a tap only folds
    // or unfolds it, without a request. A document opened as a file never gets it, so the next tap
    // fetches again.
    if (file.isDisplay !== undefined) {
      file.isDisplay = !file.isDisplay;
    } else if (file.displayProgress) {
      this.common.showToast(this.common.translateKey('LOADING_FILE_WAIT', [this.nameOf(file)]));
    } else {
      // Set before the request so that a second tap meets the branch above and does not ask twice.
      file.displayProgress = true;
      const found = await this.common.ask({
        requestIdentifire: REQUEST_IDENTIFIER,
        serviceName: 'fetchAttachmentForMobileApp',
        langId: '1',
        attachmentId: file.attachmentId,
        attachmentSerialNumber: file.srNo,
        locationId: '1',
        receivedFrom: '3',
        ulbCode: this.ulbCode || undefined,
      }, { loader: null, quiet: true, page: this.navCtrl });
      const bytes: number[] | undefined = found?.resultObj?.byteArray;
      // Undefined when there are no bytes, when the name is not a picture's, or when the browser
      // can't decode them. The progress mark stays until decoding is over.
      const picture = bytes && file.isImage ? await drawnPicture(bytes) : undefined;
      file.displayProgress = false;
      // If the page was left during the wait, nothing is shown or opened.
      if (this.navCtrl.element.isConnected) {
        this.show(file, bytes, picture);
      }
    }
  }

  closeModal(): void {
    void this.navCtrl.pop();
  }

  /** Some rows come without a name. */
  protected nameOf(file: UploadedDocument): string {
    return file.orgFileName || this.common.translateKey('UPLOADED_DOC');
  }

  /**
   * Three outcomes: no bytes give a message, a drawn picture unfolds in the list, and anything
   * else is opened as a file.
   */
  private show(file: UploadedDocument, byteArray?: number[], picture?: string): void {
    if (!byteArray) {
      this.common.showToast(this.common.translateKey('UNABLE_TO_LOAD', [this.nameOf(file)]));
    } else if (picture) {
      file.base64String = picture;
      file.isDisplay = true;
    } else {
      // A PDF begins with the bytes 37, 80, 68, 70, which read '%PDF'. The ending is added only to
      // a document without a name; a given name is used unchanged.
      const isPdf = String.fromCharCode(...byteArray.slice(0, 4)) === '%PDF';
      // A failed opening is only logged; the row stays ready for another tap.
      this.common.downloadFileandOpen(file.orgFileName || `${this.nameOf(file)}${isPdf ? '.pdf' : ''}`, byteArray)
        .catch((error: unknown) => LogUtil.error('a document could not be opened', error));
    }
  }
}
