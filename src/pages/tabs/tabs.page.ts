import { Component, ElementRef, OnDestroy, OnInit, QueryList, Type, ViewChildren, inject } from '@angular/core';
import { IonIcon, IonNav } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { cardOutline, clipboardOutline, homeOutline, linkOutline } from 'ionicons/icons';
import { PageFetching } from '../../common/nav/page-fetching';
import { PAGE_REGISTRY, PageParams, PageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { APPLICATIONID } from '../../config/common/common.config';
import { BackButton } from '../../platform/back';
import { CameraMark } from '../../services/common/documents/camera-mark';
import { cmnServices } from '../../services/common/services/services.service';
import { Toasts } from '../../services/common/services/toasts';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

interface Tab {
  title: string;
  icon: string;
  page: string;
  params?: PageParams;
  /** Loaded when the tab is first shown, so that its page asks the server no sooner. */
  root?: Type<unknown>;
  /** Pages lie above the tab's first one: they use the whole screen. */
  covered?: boolean;
}

/** What a citizen works in: four tabs, each with a stack of pages of its own. */
@Component({
  selector: 'page-tabs',
  imports: [IonIcon, IonNav, TranslatePipe],
  templateUrl: './tabs.page.html',
  styleUrl: './tabs.page.css',
})
export class TabsPage extends BaseComponent implements OnInit, OnDestroy {
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly registry = inject(PAGE_REGISTRY);
  private readonly fetching = inject(PageFetching);
  private readonly backButton = inject(BackButton);
  private readonly toasts = inject(Toasts);
  /** The stack that the tabs stand on. An address opens its page there whatever shows. */
  private readonly navCtrl = new PageStack(inject(IonNav), this.registry, this.fetching, document.body);
  private readonly common = inject(cmnServices);
  private readonly cameraMark = inject(CameraMark);
  @ViewChildren(IonNav) private readonly stacks!: QueryList<IonNav>;
  @ViewChildren(IonNav, { read: ElementRef }) private readonly elements!: QueryList<ElementRef<HTMLElement>>;
  private readonly openAddressed = () => void this.openPageOfAddress();
  private withdrawBack?: () => void;
  private asked?: Tab;
  /** An address opens its page once: later tabs of the run start with the home. */
  private static addressed = '';

  /** The registrations that a citizen can link, named in the language of the login. */
  readonly data = { applicationNameList: [
    [APPLICATIONID.RBD_APP_ID, 'MARRIAGE_REGISTRATION_PAYMENT'],
    [APPLICATIONID.PROFESSIONAL_APP_ID, 'PROFESSIONAL_TAX_PAYMENT'],
    [APPLICATIONID.PTAX_APP_ID, 'PROPERTY_TAX_PAYMENT'],
    [APPLICATIONID.SHOPS_EST_APP_ID, 'SHOPS_PAYMENT'],
    [APPLICATIONID.WATER_REG_APP_ID, 'WATER_DRAINAGE_PAYMENT'],
  ].map(([id, key]) => ({ columnId: Number(id), columnName: this.common.translateKey(key) })) };

  readonly tabs: Tab[] = [
    { title: 'HOME', icon: 'home-outline', page: 'DynamicModuleForm', params: this.data },
    { title: 'CERTIFICATES', icon: 'clipboard-outline', page: 'PagesCertificateMenuPage' },
    { title: 'PAYMENT_RECEIPTS', icon: 'card-outline', page: 'PaymentHistoryPage' },
    { title: 'MY_SERVICES', icon: 'link-outline', page: 'LinkDelinkPage', params: this.data },
  ];
  active = this.tabs[0];
  /** The tab that was open before it. */
  private before = this.active;

  constructor() {
    super();
    addIcons({ cardOutline, clipboardOutline, homeOutline, linkOutline });
  }

  async ngOnInit(): Promise<void> {
    addEventListener('hashchange', this.openAddressed);
    this.withdrawBack = this.backButton.register(() => void this.goBack(), this.host);
    await this.load(this.active);
    if (this.cameraMark.isNews(this.common.getUserDetails().userId)) {
      void this.common.tell('CAMERA_CLOSED_APP');
    }
    if (!this.common.isEnglish) {
      void this.common.learnMunicipalities();
    }
    if (location.hash !== TabsPage.addressed) {
      await this.openPageOfAddress();
    }
  }

  ngOnDestroy(): void {
    removeEventListener('hashchange', this.openAddressed);
    this.withdrawBack?.();
  }

  async show(tab: Tab): Promise<void> {
    this.asked = tab;
    const first = !tab.root;
    // A first page that could not be fetched is asked for again by a tap on its tab.
    if (!await this.load(tab) || tab !== this.asked || tab === this.active) {
      return;
    }
    this.toasts.pageChanged();
    tell(await this.topPage(this.active), 'ionViewWillLeave', 'ionViewDidLeave');
    this.before = this.active;
    this.active = tab;
    if (!first) {
      tell(await this.topPage(tab), 'ionViewWillEnter', 'ionViewDidEnter');
    }
  }

  /** For pages without a back action of their own: one page back, and from the first one out of the app. */
  private async goBack(): Promise<void> {
    const position = this.positionOf(this.active);
    const [stack, element] = [this.stacks.get(position), this.elements.get(position)?.nativeElement];
    if (BaseComponent.alertShown || !stack || !element) {
      return;
    }
    const pages = new PageStack(stack, this.registry, this.fetching, element);
    if (await pages.canGoBack()) {
      await pages.pop();
    } else if (!pages.giveUp()) {
      this.common.logout();
    }
  }

  async stackChanged(tab: Tab, stack: IonNav): Promise<void> {
    tab.covered = await stack.canGoBack();
  }

  /** A tab whose first page can't start is left again. The next tap on it tries anew. */
  async pageFailed(tab: Tab, stack: IonNav): Promise<void> {
    if (!await stack.getActive()) {
      tab.root = undefined;
      if (tab === this.active && tab !== this.before) {
        await this.show(this.before);
      }
    }
  }

  private async load(tab: Tab): Promise<boolean> {
    tab.root ??= (await this.fetching.of(this.registry.load(tab.page)))?.found;
    return !!tab.root;
  }

  /** Only tabs that were shown have a stack. */
  private positionOf(tab: Tab): number {
    return this.tabs.filter((one) => one.root).indexOf(tab);
  }

  /** The element of the page on top of a tab. */
  private async topPage(tab: Tab): Promise<HTMLElement | undefined> {
    const position = this.positionOf(tab);
    return (await this.stacks.get(position)?.getActive())?.element
      ?? this.elements.get(position)?.nativeElement.querySelector<HTMLElement>('.ion-page') ?? undefined;
  }

  /** An address that ends in a page's segment opens that page. */
  private async openPageOfAddress(): Promise<void> {
    TabsPage.addressed = location.hash;
    const name = this.registry.nameOf(location.hash.replace(/^#\/?/, ''));
    if (name) {
      await this.navCtrl.push(name);
    }
  }
}

/** Pages ask the server when they are entered: a switch of tabs is such a moment. */
function tell(page: HTMLElement | undefined, ...hooks: string[]): void {
  hooks.forEach((hook) => page?.dispatchEvent(new CustomEvent(hook, { bubbles: false })));
}
