import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { HOME_COUNTRY, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { KelmoraValidators, patternValidator } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { DropDown } from '../../model/common/drop-down';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';


/** A comment to the portal, with ways to answer it. */
@Component({
  selector: 'page-feedback',
  imports: [Field, IonContent, NumberText, PageHeader, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  templateUrl: './feedback.page.html',
})
export class FeedbackPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly userDetails = this.common.getUserDetails();
  @ViewChild(PageHeader, { static: true }) private readonly navBar!: PageHeader;

  countries: DropDown[] = [];
  /** In the order in which they are checked. Fields that nobody filled are not sent. */
  readonly form = new FormGroup({
    empName: new FormControl({ value: this.userDetails.fullName, disabled: true }),
    contactNo: new FormControl(this.userDetails.mobileNo, [
      Validators.required, Validators.minLength(10), Validators.maxLength(10), patternValidator('[6789][0-9]*'),
    ]),
    emailId: new FormControl(this.userDetails.emailId, [Validators.required, KelmoraValidators.validEmail]),
    city: new FormControl<string | undefined>(undefined, Validators.required),
    address: new FormControl<string | undefined>(undefined),
    pincode: new FormControl<string | undefined>(undefined, patternValidator('[0-9]{6}')),
    country: new FormControl(HOME_COUNTRY),
    comments: new FormControl<string | undefined>(undefined, Validators.required),
  });

  async ngOnInit(): Promise<void> {
    this.common.popWithConfirmation(this.navCtrl, this.navBar);
    this.countries = await this.common.getcountryFromDB(this.common.langId);
  }

  async onSubmit(): Promise<void> {
    if (!this.common.validateFormGroup(this.form, [], true, true)) {
      return;
    }
    const { userId, langId, ulbCode } = this.userDetails;
    const filled = Object.entries(this.form.getRawValue()).filter(([, value]) => value !== null && value !== undefined);
    const saved = await this.common.ask({
      feedbackFormBean: JSON.stringify({ requestIdentifier: REQUEST_IDENTIFIER, ...Object.fromEntries(filled) }),
      userSessionInfo: { userId, langId, loggedinPostCode: '10', loggedInLocationCode: '1' },
      langId,
      serviceName: 'SAVE_FEEDBACK_FORM_MOBILE_APP',
      requestIdentifire: REQUEST_IDENTIFIER,
      ulbCode,
      userId,
    }, { server: 'P' });
    if (saved) {
      void this.common.tell('FEEDBACK_CONFIRMATION', 'SUCCESS');
      await this.common.onPopView(this.navCtrl);
    }
  }
}
