/*
 * Collects a comment with contact details, prefilled from the user's record, and sends it as one
 * request. On submit the form is checked first; then the filled values are packed into a JSON
 * string that travels beside the session data. The thanks and the return to the previous page
 * follow only when the request yields a result, so after a failure the citizen keeps what was
 * typed.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { HOME_COUNTRY, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { acceptOn } from '../common/wizard/accept';
import { PINCODE, needed, shown, text } from '../common/wizard/fields';

/** A comment to the portal, with ways to answer it. */
@Component({
  selector: 'page-feedback',
  imports: [Field, IonContent, NumberText, PageHeader, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  templateUrl: './feedback.page.html',
})
export class FeedbackPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  /**
   * Must stand before the form, which takes its first values from it while the fields are
   * initialised.
   */
  private readonly userDetails = this.common.getUserDetails();
  /**
   * A static query is resolved before ngOnInit, where the header is already needed; otherwise it
   * would still be undefined there. The header must therefore not stand inside a conditional block
   * of the template.
   */
  @ViewChild(PageHeader, { static: true }) private readonly navBar!: PageHeader;

  private readonly offered = new OfferedLists();
  readonly lists = this.offered.lists;
  /** In the order in which they are checked. Fields that nobody filled are not sent. */
  readonly form = new FormGroup({
    empName: shown(this.userDetails.fullName),
    contactNo: needed(this.userDetails.mobileNo, KelmoraValidators.validMobile),
    emailId: needed(this.userDetails.emailId, KelmoraValidators.validEmail),
    city: needed(null),
    address: text(null),
    pincode: text(null, PINCODE),
    country: text(HOME_COUNTRY),
    comments: needed(null),
  });

  ngOnInit(): void {
    this.common.popWithConfirmation(this.navCtrl, this.navBar);
    // Not awaited, so the form can be filled in while the countries are still loading.
    void this.offered.load('country', () => this.common.getcountryFromDB(this.common.langId));
  }

  async onSubmit(): Promise<void> {
    if (!acceptOn(this.navCtrl, this.common, this.common.check(this.form))) {
      return;
    }
    const { userId, langId, ulbCode } = this.userDetails;
    // getRawValue also includes disabled controls, which form.value would leave out. Only null and
    // undefined are removed: an address of null is not sent, but one that is an empty string is.
    const filled = Object.entries(this.form.getRawValue()).filter(([, value]) => value !== null && value !== undefined);
    const saved = await this.common.ask({
      feedbackFormBean: JSON.stringify({ requestIdentifier: REQUEST_IDENTIFIER, ...Object.fromEntries(filled) }),
      userSessionInfo: { userId, langId, loggedinPostCode: '10', loggedInLocationCode: '1' },
      langId,
      serviceName: 'SAVE_FEEDBACK_FORM_MOBILE_APP',
      ulbCode,
    }, { server: 'P', unanswered: 'SENT_UNANSWERED' });
    if (saved) {
      // The message is not awaited, so leaving the page does not depend on the citizen closing it.
      void this.common.tell('FEEDBACK_CONFIRMATION', 'SUCCESS');
      await this.common.onPopView(this.navCtrl);
    }
  }
}
