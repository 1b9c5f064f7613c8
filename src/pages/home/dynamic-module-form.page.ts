/*
 * Reads the modules from the local database into tiles and turns taps on tiles and menu entries
 * into page pushes, mostly through the inherited `open`. The version number and new notices are
 * asked for at the start without waiting, so neither holds up the tiles. `keeping` begins only
 * once the modules are in place. The inherited notice count is renewed whenever the page comes
 * into view.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent, IonHeader, IonIcon, IonToolbar } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { cashOutline, listOutline, menuOutline, newspaperOutline, notificationsOutline, pieChartOutline, searchOutline }
  from 'ionicons/icons';
import { LogUtil } from '../../common/util/log-util';
import { isOn } from '../../common/util/values';
import { STORE_URLS } from '../../config/common/common.config';
import { Banner } from '../../components/banner/banner.component';
import { formModule } from '../../model/dynamicform/form-module';
import { LoginResponse } from '../../model/login/login-response';
import { Device } from '../../platform/device';
import { Keeping } from '../../platform/keeping';
import { ProfileService } from '../../services/account/profile.service';
import { NotificationService } from '../../services/common/notification/notification.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { DynamicFormService } from '../../services/dynamicform/dynamicform.service';
import { BarButton } from './bar-button.component';
import { HomeMenu, MenuEntry } from './home-menu.component';
import { HomeScreen } from './home-screen';
import { moduleIcon } from './module-icons';

/** The home screen: a tile for every department, quick ways to dues and requests, and the citizen's own menu. */
@Component({
  selector: 'page-dynamic-home',
  imports: [Banner, BarButton, HomeMenu, IonContent, IonHeader, IonIcon, IonToolbar, TranslatePipe],
  templateUrl: './dynamic-module-form.page.html',
  styleUrl: './dynamic-module-form.page.css',
})
export class DynamicModuleForm extends HomeScreen implements OnInit {
  private readonly forms = inject(DynamicFormService);
  private readonly notices = inject(NotificationService);
  private readonly device = inject(Device);
  private readonly profiles = inject(ProfileService);
  private readonly keeping = inject(Keeping);

  /**
   * The template can call only what the component itself holds, so the imported function is made a
   * member.
   */
  readonly moduleIcon = moduleIcon;
  formModules: formModule[] = [];
  versionNumber = '';
  menuOpen = false;

  /**
   * `text` is a translation key and also what `HomeMenu` tracks its buttons by, so it has to be
   * unique in this list. The services are looked up when an entry runs, not when the list is
   * built.
   */
  readonly menuEntries: MenuEntry[] = [
    { text: 'EDIT_PROFILE', run: () => void this.onProfile() },
    { text: 'KNOW_YOUR_TAX', run: () => this.open('KnowYourTaxMenuPage') },
    { text: 'CONTACT_US', run: () => this.open('ContactUsPage') },
    { text: 'ABOUT_US', run: () => this.open('AboutUsPage') },
    { text: 'QANDA', run: () => this.open('QueAndAnsPage') },
    { text: 'FEEDBACK', run: () => this.open('FeedbackPage') },
    { text: 'CHANGE_PASSWORD', run: () => this.open('ChangePasswordPage') },
    { text: 'SHARE_US', run: () => this.onShareUs() },
    { text: 'LOGOUT', run: () => this.common.logout() },
  ];

  constructor() {
    super();
    addIcons({ cashOutline, listOutline, menuOutline, newspaperOutline, notificationsOutline, pieChartOutline,
      searchOutline });
  }

  /** A renewed session has a new record. */
  get userDetails(): LoginResponse {
    return this.common.getUserDetails();
  }

  async ngOnInit(): Promise<void> {
    // Not awaited: `versionNumber` stays empty until the answer comes, and the tiles need not wait
    // for it.
    void this.device.getVersionNumber().then((version) => (this.versionNumber = version));
    // Only exactly "Y" starts the fetch. Its result is not used here; the number on the bell comes
    // from `refreshNotificationCount`.
    if (this.userDetails.notification === 'Y') {
      void this.notices.getNewNotifications().then(() => LogUtil.log('notices fetched'));
    }
    // If this fails, the method ends here: no tiles are set and `keeping` does not begin.
    const modules = await this.common.getModulesFromDatabase(this.common.langId);
    this.formModules = this.forms.populateFormModule(modules).formModuleGroup;
    this.keeping.begin();
  }

  ionViewDidEnter(): void {
    // Notices may have been read on a page opened from here, so the number is counted again on
    // return.
    void this.refreshNotificationCount();
  }

  isTileShown(module: formModule): boolean {
    // A module that says nothing about `isEnable` counts as shown; only a value that is set is put
    // to `isOn`.
    return module.isEnable === undefined || isOn(module.isEnable);
  }

  loadSubMenu(module: formModule): void {
    if (isOn(module.isEnable)) {
      // No `childData` is given, so the menu page queries its first level by `moduleId`; `module`
      // is for the heading and for the entries opened from there.
      void this.open('DynamicMenuList', { module, moduleId: module.moduleId });
    }
  }

  async onProfile(): Promise<void> {
    // The profile page is opened with the stored record, so without one nothing is pushed.
    const profileData = await this.profiles.stored();
    if (profileData) {
      await this.navCtrl.push('ProfilePage', { profileData });
    }
  }

  onTest(): void {
    void this.open('TestPage');
  }

  private onShareUs(): void {
    // The address is chosen by platform. A rejected share is dropped here, as nobody waits for it
    // and it would otherwise end as an unhandled rejection.
    this.device.share(STORE_URLS[this.device.platform]).catch(() => undefined);
  }
}
