/*
 * Loads the payment history on each entry, filters it on the device and shows it as cards.
 * searchStatusList keeps the rows as the server sent them, while doFilter makes translated copies
 * for the cards. A tap therefore goes back to the stored rows to learn the real status: a pending
 * payment is checked with the server and the list reloaded, any other opens its receipt.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { refreshCircle } from 'ionicons/icons';
import { MODULE_APP_MAPPING } from '../../config/common/applicationList.config';
import { LANG_ID } from '../../config/common/common.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { isSame } from '../../common/util/values';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { Payment } from '../../model/payments/payment';
import { SmallTexts } from '../../platform/small-texts';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { MyDocumentsService } from '../../services/information/my-documents.service';
import { DocDataResponse, PdfDocuments } from '../../services/information/pdf-documents';
import { PaymentService } from '../../services/payments/payment.service';
import { CardRow } from '../common/search-status/card-lines';
import { SearchStatusPage } from '../common/search-status/search-status.page';

/**
 * Both lists name the same nine columns in the same order, so a change in one needs the same
 * change in the other.
 */
const LABELS_EN = [
  'Track Id', 'Payment Amount', 'Payment Date', 'Merchant Name', 'Payment Status', 'Application Name', 'ULB Name',
  'needAction', 'hidden',
];
const LABELS_VD = [
  'भुगतान नंबर', 'भुगतान की राशि', 'भुगतान की तारीख', 'भुगतान की कंपनी', 'भुगतान की स्थिति', 'आवेदन का नाम',
  'नगरपालिका का नाम', 'needAction', 'hidden',
];

/** The citizen's online payments as the portal records them, with their receipts. */
@Component({
  selector: 'page-paymenthistory',
  imports: [Field, FormsModule, IonContent, IonIcon, PageHeader, SearchStatusPage, TranslatePipe],
  templateUrl: './payment-history.page.html',
  styleUrl: './payments.css',
})
export class PaymentHistoryPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly payments = inject(PaymentService);
  private readonly documents = inject(MyDocumentsService);
  private readonly pdfs = inject(PdfDocuments);
  private readonly texts = inject(SmallTexts);
  @ViewChild('cards') private readonly cards!: SearchStatusPage;
  /**
   * Counts the loads, so that only the answer to the newest one is used.
   */
  private latest = 0;

  readonly modules = MODULE_APP_MAPPING.filter((module) => module.enable);
  /**
   * These are the codes of the server, compared as they stand in doFilter. For the citizen nameOf
   * turns them into words.
   */
  readonly statusList = ['PENDING', 'SUCCESS', 'FAILURE', 'REFUND'];
  /** The chosen module and status; empty for all. */
  applicationName = '';
  paymentStatus = '';
  showFilter = false;
  /**
   * The unfiltered rows with untranslated codes. doFilter and isPending rely on that, so
   * translated rows must not be stored here.
   */
  searchStatusList: CardRow[] = [];
  /** Not as the first page of its tab. */
  canGoBack = false;

  constructor() {
    super();
    addIcons({ refreshCircle });
  }

  async ngOnInit(): Promise<void> {
    this.canGoBack = await this.navCtrl.nav.canGoBack();
  }

  /**
   * Comes with each entry, so a payment made in the meantime shows up when the citizen returns.
   */
  ionViewWillEnter(): void {
    this.common.translate();
    void this.onSearchClick();
  }

  ionViewDidEnter(): void {
    this.texts.set('currentPage', 'PaymentHistory');
  }

  /** True when the list is as the server knows it now. */
  async onSearchClick(): Promise<boolean> {
    // If load 1 is still running when load 2 starts, the answer to 1 finds latest at 2 and is
    // ignored. It returns false, as its caller can't rely on the list.
    const request = ++this.latest;
    const { fullName, ulbCode, userId } = this.common.getUserDetails();
    const history = await this.common.waitFor(this.payments.trackPaymentHistory(Object.assign(new Payment(), {
      userName: fullName, ulbCode, userId, langId: LANG_ID, serviceName: 'PG_GET_TXN_HISTORY',
    })));
    if (request !== this.latest) {
      return false;
    }
    // Just result 1 counts as a list; another result or no answer at all is a failure.
    const isKnown = history?.result === 1;
    if (isKnown) {
      this.searchStatusList = history.PaymentHistoryList;
      // Goes through the filter rather than straight to the cards, so the chosen module and status
      // outlast a reload.
      this.doFilter();
    } else {
      // The earlier rows stay in place, and the cards get this load to repeat. The reason for a
      // failure is read from the first row of the list.
      this.cards.again = () => this.onSearchClick();
      void this.common.tellFailure(history?.PaymentHistoryList[0]['errorMsg']);
    }
    return isKnown;
  }

  // --- filter ---

  onShowFilter(): void {
    this.showFilter = !this.showFilter;
  }

  clearForm(): void {
    this.applicationName = this.paymentStatus = '';
    this.doFilter();
  }

  doFilter(): void {
    // When no module fits the choice, the test for the module is skipped and rows of all modules
    // pass.
    const module = this.modules.find((one) => isSame(one.dropdownId, this.applicationName));
    // A row has to pass both tests. In these rows hidden holds the id of the application, and a
    // module can cover several ids. With SUCCESS chosen and no module, each row whose code is
    // SUCCESS stays, whatever its id.
    const rows = this.searchStatusList.filter((row) =>
      (!module || module.appIds.some((id) => isSame(id, row['hidden'])))
      && (!this.paymentStatus || row['paymentStatus'] === this.paymentStatus));
    // Copies, so the stored row keeps 'PENDING' while its card shows the translated word.
    // Replacing a key after the spread leaves it in its place among the columns.
    const shown = rows.map((row) => ({
      ...row, paymentStatus: this.nameOf(row['paymentStatus']),
      applicationName: this.common.translateKey(row['applicationName'] ?? ''),
      ulbName: this.common.translateKey(row['ulbName'] ?? ''),
    }));
    this.cards.setSearchList(shown, this.common.isEnglish ? LABELS_EN : LABELS_VD);
  }

  /**
   * REFUND is looked up as PAYMENT_REFUND. A missing or empty status comes back untouched and
   * isn't looked up.
   */
  protected nameOf(status?: string): string | undefined {
    return status && this.common.translateKey(`PAYMENT_${status}`);
  }

  // --- what can be done with a payment ---

  async processStatusList(row: CardRow): Promise<void> {
    // Asks about the code and not the word on the card. Whatever isn't pending goes to the
    // receipt, a failed payment too.
    if (this.isPending(row)) {
      await this.checkStatus(row);
    } else {
      await this.openReceipt(String(row['trackId']));
    }
  }

  /** As the last answer has told it: the card holds the word that the citizen reads. */
  private isPending({ trackId }: CardRow): boolean {
    // Found by trackId, because the tapped row is a copy made in doFilter and not the stored
    // object.
    return this.searchStatusList.some((row) => row['trackId'] === trackId && row['paymentStatus'] === 'PENDING');
  }

  private async openReceipt(trackId: string): Promise<void> {
    await this.processDoc(await this.common.waitFor(this.documents.getDocData(trackId)));
  }

  /**
   * The order matters: the server checks the payment, the list is loaded again, and only then does
   * isPending look at the new rows. If the reload fails or a newer one overtakes it, onSearchClick
   * gives false and the citizen isn't told that the payment is still pending on the strength of an
   * old list.
   */
  private async checkStatus(row: CardRow): Promise<void> {
    const { fullName, ulbCode, langId } = this.common.getUserDetails();
    const answer = await this.common.ask({
      trackId: String(row['trackId']),
      merchantName: String(row['merchantName'] ?? ''),
      userName: fullName,
      ulbCode,
      langId,
      serviceName: 'PG_CHECK_PAYMENT_STATUS',
    }, { server: 'P' });
    // Also when nothing was left to check: an earlier answer may have been lost.
    if (answer && await this.onSearchClick() && this.isPending(row)) {
      void this.common.tell('PAYMENT_STILL_PENDING');
    }
  }

  async processDoc(document: DocDataResponse | undefined): Promise<void> {
    // Without a document there is no text of its own to show, so tellFailure is then called with
    // undefined.
    if (!await this.pdfs.open(document)) {
      await this.common.tellFailure(document?.errorMsg);
    }
  }
}
