/*
 * Fills a form from the user details and the server's profile, and sends the changed entries back.
 * Whoever opens the page must set fromLogin and profileData before ngOnInit, which reads both.
 * profileDetail keeps the state as loaded, so that request can tell an emptied field from one that
 * never had a value. Failures and successes alike are shown through tell, and only a success
 * leaves the page.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { removeulbList } from '../../config/common/common.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { KelmoraValidators, patternValidator } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { Profile } from '../../model/account/profile';
import { DropDown } from '../../model/common/drop-down';
import { profileRecord } from '../../services/account/profile-record';
import { ProfileService } from '../../services/account/profile.service';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** One word in Latin letters, or anything in the regional script. */
const middleName = patternValidator('[^\\u0021-\\u007F]+|[a-zA-Z]+');

/**
 * The citizen's own entries. After a first login it has to be filled before anything else opens; saving it leads back
 * to the login.
 */
@Component({
  selector: 'page-profile',
  imports: [Field, IonContent, PageHeader, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  templateUrl: './profile.page.html',
  styleUrl: './profile.page.css',
})
export class ProfilePage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  private readonly profiles = inject(ProfileService);
  private readonly userDetails = this.common.getUserDetails();
  /**
   * static makes the header available in ngOnInit, which already passes it on.
   */
  @ViewChild('navBar', { static: true }) private readonly navBar!: PageHeader;

  /** The page came right after a first login. */
  fromLogin = false;
  /** The server's answer with the profile that it keeps. */
  profileData?: { userDetailBean?: Record<string, string> };

  profileDetail = new Profile();
  ulbDropDown: DropDown[] = [];

  /**
   * userName is disabled, so Angular leaves it out of value; request takes it from profileDetail
   * instead.
   */
  readonly loginDetailsForm = new FormGroup({
    userName: new FormControl({ value: '', disabled: true }),
    ulbCode: new FormControl('', Validators.required),
    fname: new FormControl('', [Validators.required, KelmoraValidators.validName]),
    mname: new FormControl('', middleName),
    lname: new FormControl('', [Validators.required, KelmoraValidators.validName]),
    mobileNo: new FormControl('', [
      Validators.required, Validators.minLength(10), Validators.maxLength(10), KelmoraValidators.validMobile,
    ]),
    emailId: new FormControl('', [Validators.required, KelmoraValidators.validEmail]),
    notification: new FormControl('', Validators.required),
  });

  async ngOnInit(): Promise<void> {
    this.common.translate();
    this.common.popWithConfirmation(this.navCtrl, this.navBar, this.fromLogin ? 'INCOMPLETE_PROFILE' : undefined);
    this.profileDetail = profileRecord(this.userDetails, this.profileData?.userDetailBean);
    // The default replaces an undefined notification with '', so that the control starts empty and
    // its required rule still asks for a choice.
    const { notification = '' } = this.profileDetail;
    this.loginDetailsForm.patchValue({ ...this.profileDetail, notification });
    if (this.fromLogin) {
      this.tell('INFO', this.common.translateKey('WELCOME_MESSAGE'));
    }
    // Comes last, so the form is filled and the welcome shown without waiting for the list.
    const municipalities = await this.common.getulbFromDB(this.userDetails.langId ?? '1');
    // includes compares strictly, so an id that arrives as the text '12' must become 12 before it
    // can match.
    this.ulbDropDown = municipalities.filter(({ dropdownId }) => !removeulbList.includes(Number(dropdownId)));
  }

  /**
   * A number of five digits breaks the length rule and gives that message; if the pattern fails
   * too, both are joined with '. '. An empty field breaks neither rule in Angular, so the result
   * is then ''.
   */
  get mobileMessage(): string {
    const { mobileNo } = this.loginDetailsForm.controls;
    return [
      mobileNo.hasError('minlength') && 'MOBILE_SHOULD_10_DIGIT_MSG',
      mobileNo.hasError('pattern') && 'MOBILE_START_WITH_789_MSG',
    ].filter((key) => key !== false).map((key) => this.common.translateKey(key)).join('. ');
  }

  /**
   * Runs for a later change of the profile as well as after a first login, since nothing here
   * looks at fromLogin.
   */
  async fstLogin(): Promise<void> {
    if (!this.common.validateFormGroup(this.loginDetailsForm)) {
      return;
    }
    const loader = this.presentLoading(this.common.translateKey('PLEASE_WAIT'));
    // The default turns a reply that ends without a value into undefined instead of a rejection;
    // the check below then treats it as a failure.
    const answer = await firstValueFrom(this.profiles.saveProfile(this.request()), { defaultValue: undefined });
    // The loader is closed before either alert opens, so that it does not cover the message.
    await loader.dismiss();
    // String accepts the flag as 1 or '1'. A missing answer becomes 'undefined' and fails, with
    // the general error text in place of errorMsg.
    if (String(answer?.successFlag) !== '1') {
      this.tell('Error', answer?.errorMsg || this.common.translateKey('ERROR_WHILE_PROCESS'));
      return;
    }
    this.tell('SUCCESS', this.common.translateKey('PROFILE_MSG'));
    // Keeps the user details in step with what was just saved; null becomes undefined.
    this.common.getUserDetails().notification = this.loginDetailsForm.controls.notification.value ?? undefined;
    await this.common.onPopView(this.navCtrl);
  }

  /**
   * tell passes this name as a string, so a rename has to be made in both places.
   */
  onOkClick(): void {
    // The alerts of this page need nothing more than to be closed.
  }

  /** Fields that were never filled are not sent; one that was emptied is. */
  private request(): Profile {
    // If a middle name was stored and is now '', the stored value lets the empty one through and
    // it replaces the old. If both are empty, the entry is dropped.
    const entered = Object.entries(this.loginDetailsForm.value)
      .filter(([name, value]) => value || this.profileDetail[name as keyof Profile]);
    // Later sources win: the loaded profile, then the entries, then the fixed values of the
    // request.
    return Object.assign(new Profile(), this.profileDetail, Object.fromEntries(entered), {
      serviceName: 'SAVE_CITIZEN_DETAILS',
      mode: 'save',
      userId: this.userDetails.userId,
      langId: '1',
    });
  }

  private tell(titleKey: string, message: string): void {
    this.showAlert(this.common.translateKey(titleKey), message, this.common.translateKey('Ok'), 'onOkClick');
  }
}
