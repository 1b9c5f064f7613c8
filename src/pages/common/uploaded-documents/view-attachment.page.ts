/*
 * Draws a button while at least one of the two document lists has an entry, and on a tap opens the
 * list page with both. It fetches nothing itself; the lists and ulbCode come from the host and are
 * passed along untouched.
 */
import { Component, Input } from '@angular/core';
import { IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { attach } from 'ionicons/icons';
import { injectPageStack } from '../../../common/nav/page-stack';
import { UploadedDocument } from '../../../model/attachment/uploaded-document';
import { TranslatePipe } from '../../../services/common/translate/translate.pipe';

/** A floating button that leads to the documents of a request; without documents there is none. */
@Component({
  selector: 'page-viewattachment',
  imports: [IonIcon, TranslatePipe],
  template: `
    @if (citizenAttachmentList.length || officerAttachmentList.length) {
      <button type="button" [class.small]="isFabMiniButton" (click)="getAttachmentList()"
        [attr.aria-label]="'UPLOADED_DOC' | translate">
        <ion-icon name="attach" aria-hidden="true"></ion-icon>
      </button>
    }
  `,
  styles: `
    button {
      position: fixed; right: 20px; bottom: 20px; z-index: 5; width: 56px; height: 56px; border: 0; border-radius: 50%;
      display: grid; place-items: center; background: var(--app-deep-blue); color: #fff; font-size: 1.75rem;
      box-shadow: 0 3px 10px rgb(28 39 51 / 35%);
    }
    .small { position: static; width: 44px; height: 44px; font-size: 1.375rem }
  `,
})
export class ViewAttachmentPage {
  private readonly navCtrl = injectPageStack();

  /**
   * The template reads the length of both lists, so a host must pass an empty list, not null,
   * where there are no documents.
   */
  @Input() citizenAttachmentList: UploadedDocument[] = [];
  @Input() officerAttachmentList: UploadedDocument[] = [];
  /**
   * The small form also gives up the fixed corner and stands where the host places it.
   */
  @Input() isFabMiniButton = false;
  @Input() ulbCode?: string;

  constructor() {
    // Registers the drawing under the name that the template's icon asks for.
    addIcons({ attach });
  }

  /** The very lists go on: pictures that were fetched stay with them. */
  getAttachmentList(): void {
    const { citizenAttachmentList, officerAttachmentList, ulbCode } = this;
    // The keys match the fields of AttachmentListPage, so a field renamed there has to be renamed
    // here too.
    void this.navCtrl.push('AttachmentListPage', { citizenAttachmentList, officerAttachmentList, ulbCode });
  }
}
