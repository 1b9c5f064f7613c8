/*
 * Collects the reason for reopening a complaint, with optional photos, and sends the whole
 * complaint back to the server. The complaint arrives through the inherited `complaintDetail` and
 * is put into the form once, when the page starts. Saving runs in a fixed order: validation, a
 * confirmation, the photos, and then the record, which carries the id that the photos were given.
 * What `send` returns is a function, so that `sendAndTell` shows the outcome only after its wait
 * has ended.
 */
import { Component, OnInit } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { Complaint, ComplaintResponse } from '../../model/complaint/complaint';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { AttachmentPage } from '../common/attachment/attachment.page';
import { mobile, needed, shown } from '../common/wizard/fields';
import { PhotoFormPage } from './photo-form-page';

/** The reason that asks for words of the citizen's own. */
const OTHER = '7600146';

/** Asks for a closed complaint to be taken up again. */
@Component({
  selector: 'page-reopencomplaint',
  imports: [AttachmentPage, Field, IonContent, PageHeader, ReactiveFormsModule,
    SearchableChoice, TranslatePipe],
  templateUrl: './reopen-complaint.page.html',
})
export class ReopenComplaintPage extends PhotoFormPage implements OnInit {
  /**
   * Empty until `ngOnInit` puts the loaded complaint here. `reopen` uses it as the base of the
   * record, so fields that the form doesn't have go back too.
   */
  cngComplainAndGrievanceTxnBean = new Complaint();
  /** The municipality that has the complaint. */
  readonly ulbCode = this.common.getUlbCode();
  readonly lists = this.offered.lists;

  readonly reopencomplaintForm = new FormGroup({
    complainNumber: shown(),
    // Another number would not be kept: the account's own is the one that goes out.
    mobileNo: this.userDetails.mobileNo ? shown(this.userDetails.mobileNo) : mobile(),
    reopenRemarks: needed(),
    reopenOtherRemarks: needed(),
  });

  ngOnInit(): void {
    this.common.translate();
    this.cngComplainAndGrievanceTxnBean = this.complaintDetail ?? new Complaint();
    const { complainNumber, reopenRemarks, reopenOtherRemarks } = this.cngComplainAndGrievanceTxnBean;
    // The mobile number is left out, so the one given when the form was built stays. Patching from
    // code doesn't mark the form dirty, so an untouched form doesn't count as changed on leaving.
    this.reopencomplaintForm.patchValue({ complainNumber, reopenRemarks, reopenOtherRemarks });
    void this.offered.load('reopenRemarks', () => this.service.getRemarkFromDB(this.langId));
  }

  ionViewDidEnter(): void {
    // The condition is passed as a function and reads the state at the moment it is called. Photos
    // are counted separately because they are not controls of the form.
    this.common.popWithConfirmation(this.navCtrl, this.navBar, undefined,
      () => this.reopencomplaintForm.dirty || !!this.attachments.multiAttachmentList.length);
  }

  get asksForWords(): boolean {
    // Compared as text, so the number 7600146 and the string '7600146' both match.
    return String(this.reopencomplaintForm.value.reopenRemarks) === OTHER;
  }

  async onSave(): Promise<void> {
    // Own words are demanded only for that one reason; otherwise their empty field must not block
    // saving.
    const setAside = this.asksForWords ? [] : ['reopenOtherRemarks'];
    if (this.accepts(this.common.check(this.reopencomplaintForm, { setAside }))
      && await this.common.confirm('REOPEN_CONFIRMATION')) {
      await this.sendAndTell(() => this.send());
    }
  }

  private async send(): Promise<(() => Promise<void>) | undefined> {
    const photos = await this.uploadPhotos();
    // Only `false` stops here, and the citizen has been told by then. Without photos the result is
    // `{}`, which is truthy, so sending goes on without an attachment id.
    if (!photos) {
      return undefined;
    }
    const saved = await this.reopen(photos.attachmentId);
    // The same test by which `end` recognises a success, so listeners hear of saved reopenings
    // only.
    if (saved && saved.result !== '-1') {
      this.events.publish('onSearchClick');
    }
    return () => this.end(saved, 'COMPLAINT_DETAIL_SUCCESS_MSG', 'Alert');
  }

  private reopen(attachmentId?: string): Promise<ComplaintResponse | undefined> {
    const { userId, userName } = this.userDetails;
    const loaded = this.cngComplainAndGrievanceTxnBean;
    // Unlike `value`, `getRawValue` includes disabled controls.
    const entered = this.reopencomplaintForm.getRawValue() as Partial<Complaint>;
    const { mobileNo, reopenRemarks, reopenOtherRemarks } = entered;
    // The server knows it by the one, and need not repeat what was tapped.
    const registrationNumber = loaded.registrationNumber ?? loaded.complainNumber;
    // Later keys win over the loaded complaint. With any other reason, earlier words such as 'abc'
    // become '', while a missing value stays undefined.
    const record: Complaint = {
      ...loaded, mobileNo, userId, userName, attachmentId, reopenRemarks, serviceName: 'reopenCngMobileApp',
      // Words that belonged to another reason don't go with this one, nor do those of an earlier reopening.
      reopenOtherRemarks: this.asksForWords ? reopenOtherRemarks : loaded.reopenOtherRemarks && '',
      ulbCode: this.ulbCode, langId: this.langId, requestIdentifire: REQUEST_IDENTIFIER,
      registrationNumber, complainNumber: registrationNumber,
    };
    const { serviceName, requestIdentifire, ulbCode, langId, complainantName, hidden } = record;
    // A stream that completes without a value gives undefined, which `end` reports as unanswered;
    // an error still rejects and is caught in `sendAndTell`.
    return firstValueFrom(this.service.saveComplaints({
      cngComplainAndGrievanceTxnBean: record, serviceName, requestIdentifire, ulbCode, userName, userId, langId,
      complainantName, reopenRemarks, registrationNumber, hidden, reopenOtherRemarks: record.reopenOtherRemarks,
      attachmentId,
    }), { defaultValue: undefined });
  }
}
