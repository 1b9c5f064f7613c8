/*
 * A home screen whose tiles and quick ways are fixed lists in the code instead of rows from the
 * local database. Each entry carries a translation key, a picture and the name of a page, while
 * counting notices and opening pages come from `HomeScreen`. The count is fetched once at the
 * start and afterwards renewed by the event that the base class listens to. The worklist is the
 * exception among the ways on: it is requested first, and its page opens only if the answer is
 * good.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent, IonHeader, IonIcon, IonToolbar } from '@ionic/angular';
import { addIcons } from 'ionicons';
import {
  calendarOutline, cashOutline, hammerOutline, listOutline, notificationsOutline, powerOutline, searchOutline,
} from 'ionicons/icons';
import { Banner } from '../../components/banner/banner.component';
import { ServerImages } from '../../services/common/services/server-images';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { StatusService } from '../../services/information/status.service';
import { BarButton } from './bar-button.component';
import { HomeScreen } from './home-screen';
import { moduleIcon } from './module-icons';

/** The home screen with hand-made menus of the departments: every tile opens its page. */
@Component({
  selector: 'page-home',
  imports: [Banner, BarButton, IonContent, IonHeader, IonIcon, IonToolbar, TranslatePipe],
  templateUrl: './older-home.page.html',
  styleUrl: './dynamic-module-form.page.css',
})
export class HomePage extends HomeScreen implements OnInit {
  private readonly worklists = inject(StatusService);

  readonly imageArray = inject(ServerImages).imageArray;

  /**
   * The numbers are module ids as `moduleIcon` knows them, so 2 gives "chatbubbles". Calling it
   * here also registers those pictures before the first tile is drawn.
   */
  readonly tiles = [
    { text: 'COMPLAIN_DETAILS', icon: moduleIcon(2), page: 'ComplaintMenuPage' },
    { text: 'ESTATE', icon: moduleIcon(9), page: 'EstateMenuPage' },
    { text: 'FIRE_DETAILS', icon: moduleIcon(6), page: 'FireMenuPage' },
    { text: 'HALL_DETAILS', icon: moduleIcon(8), page: 'hallbookingMenuPage' },
    { text: 'MARRIAGE_DETAIL', icon: moduleIcon(3), page: 'MarriageMenuPage' },
    { text: 'PROFESSIONAL_TAX', icon: moduleIcon(5), page: 'ProfessionaltaxMenuPage' },
    { text: 'PROPERTY_TAX', icon: moduleIcon(1), page: 'PropertyTaxMenuPage' },
    { text: 'SHOP_ESTABLISMENT', icon: moduleIcon(4), page: 'LicenceMenuPage' },
    { text: 'WATER_DETAILS', icon: moduleIcon(7), page: 'WaterMenuPage' },
  ];
  /**
   * These names are the hyphenated forms of the icons registered in the constructor,
   * "cash-outline" for `cashOutline`. An entry with a new icon needs it added there too.
   */
  readonly quick = [
    { text: 'PAYMENT', icon: 'cash-outline', page: 'PaymentMenuPage' },
    { text: 'MYREQUEST', icon: 'list-outline', page: 'CitizenRequestListPage' },
    { text: 'NEWSEVENTS', icon: 'calendar-outline', page: 'NewsEventsPage' },
    { text: 'FORM_GENERATOR', icon: 'hammer-outline', page: 'DynamicModuleForm' },
  ];

  constructor() {
    super();
    addIcons({ calendarOutline, cashOutline, hammerOutline, listOutline, notificationsOutline, powerOutline,
      searchOutline });
  }

  async ngOnInit(): Promise<void> {
    this.common.translate();
    // Later recounts come by the event only, as this page has no hook of its own for coming into
    // view.
    await this.refreshNotificationCount();
  }

  // Ways to pages that have no tile here.

  onClickbuildper(): Promise<void> {
    return this.open('buildingperMenuPage');
  }

  onProfileitem(): Promise<void> {
    return this.open('ProfilePage');
  }

  onChangeUlb(): Promise<void> {
    return this.open('ChangeUlbPage');
  }

  onChangePassword(): Promise<void> {
    return this.open('ChangePasswordPage');
  }

  onCMMessage(): Promise<boolean> {
    // Replaces the whole stack instead of pushing, so there is no way back to this page. It also
    // goes past `open` and the telling that belongs to it.
    return this.navCtrl.setRoot('CMMessagePage');
  }

  onSubmit(): Promise<boolean> {
    return this.navCtrl.setRoot('NewsEventsPage');
  }

  onLogout(): void {
    this.common.logout();
  }

  /** Asks for the worklist and shows it on a page of its own. */
  async onStatus(): Promise<void> {
    // `ulbCode` is sent under two names in the request below, as `ulbCode` and as `ulbId`.
    const { fullName, ulbCode, userId, langId } = this.common.getUserDetails();
    const found = await this.common.waitFor(this.worklists.searchDetails({
      serviceName: 'handleLoadWorklistMobileApp', userName: fullName, ulbCode, ulbId: ulbCode, userId, langId,
    }));
    // The result is the text "1", not a number. A missing answer fails this test as well and is
    // told as a failure without a message of its own.
    if (found?.result === '1') {
      await this.navCtrl.push('StatusPage', { trackStatus: found.trackStatusList });
    } else {
      await this.common.tellFailure(found?.errorMsg);
    }
  }
}
