import { Component, OnDestroy, OnInit, inject } from '@angular/core';
import { IonContent, IonHeader, IonIcon, IonToolbar } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { cashOutline, listOutline, menuOutline, newspaperOutline, notificationsOutline, pieChartOutline, searchOutline }
  from 'ionicons/icons';
import { PageParams, injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { Events } from '../../common/util/events';
import { LogUtil } from '../../common/util/log-util';
import { isOn } from '../../common/util/metadata-text';
import { STORE_URLS } from '../../config/common/common.config';
import { Banner } from '../../components/banner/banner.component';
import { formModule } from '../../model/dynamicform/form-module';
import { Device } from '../../platform/device';
import { NotificationService } from '../../services/common/notification/notification.service';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { DynamicFormService } from '../../services/dynamicform/dynamicform.service';
import { HomeMenu, MenuEntry } from './home-menu.component';
import { moduleIcon } from './module-icons';

/** The home screen: a tile for every department, quick ways to dues and requests, and the citizen's own menu. */
@Component({
  selector: 'page-dynamic-home',
  imports: [Banner, HomeMenu, IonContent, IonHeader, IonIcon, IonToolbar, TranslatePipe],
  templateUrl: './dynamic-module-form.page.html',
  styleUrl: './dynamic-module-form.page.css',
})
export class DynamicModuleForm extends BaseComponent implements OnInit, OnDestroy {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly forms = inject(DynamicFormService);
  private readonly notices = inject(NotificationService);
  private readonly events = inject(Events);
  private readonly device = inject(Device);
  private readonly recount = () => void this.refreshNotificationCount();

  readonly userDetails = this.common.getUserDetails();
  readonly moduleIcon = moduleIcon;
  formModules: formModule[] = [];
  notificationCount = 0;
  versionNumber = '';
  menuOpen = false;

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
    this.events.subscribe('refreshNotificationCount', this.recount);
  }

  async ngOnInit(): Promise<void> {
    void this.device.getVersionNumber().then((version) => (this.versionNumber = version));
    if (this.userDetails.notification === 'Y') {
      void this.notices.getNewNotifications().then(() => LogUtil.log('notices fetched'));
    }
    const modules = await this.common.getModulesFromDatabase(this.userDetails.langId ?? '1');
    this.formModules = this.forms.populateFormModule(modules).formModuleGroup;
  }

  ngOnDestroy(): void {
    this.events.unsubscribe('refreshNotificationCount', this.recount);
  }

  ionViewDidEnter(): void {
    void this.refreshNotificationCount();
  }

  async refreshNotificationCount(): Promise<void> {
    this.notificationCount = (await this.common.getNewNotificationCount()).res.rows.length;
  }

  isTileShown(module: formModule): boolean {
    return module.isEnable === undefined || isOn(module.isEnable);
  }

  loadSubMenu(module: formModule): void {
    if (isOn(module.isEnable)) {
      this.open('DynamicMenuList', { module, moduleId: module.moduleId });
    }
  }

  /** A page that this version of the app does not have yet says so. */
  open(page: string, params?: PageParams): void {
    void this.navCtrl.push(page, params).then((opened) => {
      if (!opened) {
        this.common.showToast(this.common.translateKey('NOT_IN_APP_YET'));
      }
    });
  }

  async onProfile(): Promise<void> {
    const { userId, userName, langId, ulbCode } = this.userDetails;
    const found = await this.common.ask(
      { userId, userName, langId, ulbCode, serviceName: 'FETCH_CITIZEN_PROFILE_FROM_MOBILE' }, { server: 'P' });
    if (found?.resultObj?.userDetailBean) {
      await this.navCtrl.push('ProfilePage', { profileData: found.resultObj });
    } else if (found) {
      this.showAlert(this.common.translateKey('Error'), this.common.translateKey('SOMETHINGRONG'),
        this.common.translateKey('Ok'), 'onOkClick');
    }
  }

  onTest(): void {
    this.open('TestPage');
  }

  onOkClick(): void {
    // The alert has only to be closed.
  }

  onCancel(): void {
    LogUtil.log('Cancel clicked');
  }

  private onShareUs(): void {
    this.device.share(STORE_URLS[this.device.platform]).catch(() => undefined);
  }
}
