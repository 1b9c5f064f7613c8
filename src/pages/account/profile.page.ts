import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { isSame } from '../../common/util/values';
import { KelmoraValidators, patternValidator } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { Profile } from '../../model/account/profile';
import { profileRecord } from '../../services/account/profile-record';
import { ProfileService, StoredProfile } from '../../services/account/profile.service';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { LoginService } from '../../services/login/login.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { acceptOn } from '../common/wizard/accept';
import { mobile, needed, shown, text } from '../common/wizard/fields';
import { ProfileSteps } from './profile-steps';

/** The citizen's name, municipality and ways to be reached. The first login can't go on without it. */
@Component({
  selector: 'page-profile',
  imports: [Field, IonContent, NumberText, PageHeader, ReactiveFormsModule,
    SearchableChoice, TranslatePipe],
  templateUrl: './profile.page.html',
})
export class ProfilePage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  private readonly loginService = inject(LoginService);
  private readonly profiles = inject(ProfileService);
  @ViewChild(PageHeader, { static: true }) private readonly navBar!: PageHeader;

  /** Opened right after a first login. */
  fromLogin = false;
  /** The reply with the profile that the server keeps. */
  profileData?: StoredProfile;

  readonly userDetails = this.common.getUserDetails();
  profileDetail = new Profile();
  private readonly offered = new OfferedLists();
  readonly lists = this.offered.lists;
  readonly loginDetailsForm = new FormGroup({
    userName: shown(),
    ulbCode: needed(),
    fname: needed('', KelmoraValidators.validName),
    mname: text('', patternValidator('[^\\u0021-\\u007F]+|[a-zA-Z]+')),
    lname: needed('', KelmoraValidators.validName),
    mobileNo: mobile(),
    emailId: needed('', KelmoraValidators.validEmail),
    notification: needed(),
  });

  /** For a page that shows the profile in steps. */
  readonly steps = new ProfileSteps(this.common, this.loginDetailsForm, () => this.profileDetail);

  async ngOnInit(): Promise<void> {
    this.common.translate();
    this.common.popWithConfirmation(this.navCtrl, this.navBar, this.fromLogin ? 'INCOMPLETE_PROFILE' : undefined);
    if (this.fromLogin) {
      void this.common.tell(['WELCOME_MESSAGE', 'PROFILE_FIRST'], 'INFO');
    }
    void this.offered.load('ulbCode', () => this.common.getUlbsToChoose());
    if (!this.fromLogin) {
      // What the page doesn't show goes back with the save: it has to be known, whatever way led here.
      this.profileData ??= await this.profiles.stored();
      if (!this.profileData) {
        await this.common.onPopView(this.navCtrl);
        return;
      }
    }
    this.profileDetail = profileRecord(this.userDetails, this.profileData?.userDetailBean);
    const { notification = '' } = this.profileDetail;
    this.loginDetailsForm.patchValue({ ...this.profileDetail, notification });
  }

  async fstLogin(): Promise<void> {
    if (!acceptOn(this.navCtrl, this.common, this.common.check(this.loginDetailsForm))) {
      return;
    }
    const { mname, ...entered } = this.loginDetailsForm.getRawValue();
    Object.assign(this.profileDetail, entered, mname || this.profileDetail.mname ? { mname } : {}, {
      userId: this.userDetails.userId, langId: '1', serviceName: 'SAVE_CITIZEN_DETAILS', mode: 'save',
    });
    const saved = await this.common.waitFor(this.profiles.saveProfile(this.profileDetail));
    if (!saved) {
      void this.common.tellUnanswered('SENT_UNANSWERED');
      return;
    }
    if (String(saved.successFlag) !== '1') {
      void this.common.tellFailure(saved.errorMsg);
      return;
    }
    if (!this.fromLogin) {
      await this.renewRecord();
    }
    void this.common.tell('PROFILE_MSG', 'SUCCESS');
    await this.common.onPopView(this.navCtrl);
  }

  /** The next application starts with what was saved here. */
  private async renewRecord(): Promise<void> {
    const { ulbCode, mobileNo, emailId, notification } = this.profileDetail;
    const hasMoved = !isSame(ulbCode, this.profileData?.userDetailBean['ulbCode']);
    if (hasMoved) {
      this.common.getUserDetails().chosenUlbCode = undefined;
    }
    if (await this.common.waitFor(this.loginService.refresh()) === false) {
      // Only the name as the server writes it has to wait for the next login.
      Object.assign(this.common.getUserDetails(), { mobileNo, emailId, notification }, hasMoved ? { ulbCode } : {});
    }
  }

  fillForDemonstration(): void {
    this.common.generateFackFormGroupDeta(this.loginDetailsForm);
  }

  goToNextSlide(): void {
    if (this.slides) {
      this.steps.next(this.slides);
    }
  }

  goToPreviousSlide(): void {
    this.goPreviousSlide();
  }

  /** For pickers that are pages of their own. */
  ddCallbackFunction({ id, controlKey }: { id: string | number; controlKey: string }): Promise<void> {
    return this.steps.choose(controlKey, String(id));
  }

  onSubmit(): void {
    void this.navCtrl.push('HomePage');
  }
}
