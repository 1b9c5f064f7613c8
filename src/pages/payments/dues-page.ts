import { Directive, OnDestroy, OnInit, ViewChild, inject } from '@angular/core';
import { LANG_ID } from '../../config/common/common.config';
import { PayableService } from '../../config/module/payments/payable-services';
import { injectPageStack } from '../../common/nav/page-stack';
import { showsAgain } from '../../common/nav/shown';
import { BaseComponent } from '../../common/overlays/base.component';
import { Events } from '../../common/util/events';
import { listOf } from '../../common/util/rows';
import { amountOf, rupees } from '../../common/util/rupees';
import { Due, Payment } from '../../model/payments/payment';
import { AskOptions } from '../../services/common/services/ask';
import { PaymentPage } from '../../services/common/services/payment-page';
import { toPay } from '../../services/common/services/payment-tap';
import { cmnServices } from '../../services/common/services/services.service';
import { Toasts } from '../../services/common/services/toasts';
import { dueAddress } from '../../services/payments/payment-address';
import { SearchStatusPage } from '../common/search-status/search-status.page';

const PAGE_SIZE = 5;
const NOTHING_DUE = rupees(0);

/** A due as a card shows it; the order of the fields is the order on the card. */
interface DueRow {
  ulbName?: string;
  applicationName?: string;
  regNo?: string;
  totalAmount: string;
  hidden: Due;
  needAction: true;
}

const isSameDue = (one: Due, other: Due) =>
  (['applicationId', 'ulbId', 'regNo', 'totalAmount'] as const).every((field) => one[field] === other[field]);

/**
 * The dues of the registrations that the citizen has linked, the largest first. What was paid is known to the server
 * alone: after a payment page, of whatever screen, the list asks again, and nothing can be paid before
 * the answer is there. The same when the citizen comes back to the app, but then the list stays to be read meanwhile.
 */
@Directive()
export abstract class DuesPage extends BaseComponent implements OnInit, OnDestroy {
  protected readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  private readonly payments = inject(PaymentPage);
  private readonly toasts = inject(Toasts);
  private readonly events = inject(Events);
  @ViewChild('cards') private readonly cards!: SearchStatusPage;
  private readonly payment = new Payment();
  private readonly outdated = () => {
    this.isKnown = false;
    this.isLoading = false;
    this.latest++;
    void this.refresh();
  };
  private readonly cameBack = () => {
    this.mayBeOutdated = true;
    void this.refresh();
  };
  private readonly refresh = async () => {
    if (!await showsAgain(this.navCtrl.element) || this.isLoading) {
      return;
    }
    if (this.isKnown) {
      this.looking = this.lookAgain().finally(() => (this.looking = undefined));
    } else {
      this.reload();
    }
  };
  /** Settles when it is known whether the dues are still those of the list, or can't be known. */
  private looking?: Promise<void>;
  /** The citizen has been elsewhere, and no answer has come since. */
  private mayBeOutdated = false;
  /** The request whose reply counts: a late one to an earlier question is left alone. */
  private latest = 0;
  protected isLoading = false;
  protected readonly pageSize = PAGE_SIZE;
  private nextPage = 1;

  abstract readonly title: string;
  abstract readonly searchPlaceholder: string;
  abstract readonly numberCaption: [english: string, regional: string];
  /** The one service whose dues are shown. */
  readonly only?: PayableService;

  rows: DueRow[] = [];
  total = 0;
  /** The server has said what is due, and nothing was paid since. */
  isKnown = false;

  ngOnInit(): void {
    this.common.translate();
    this.events.subscribe('duesOutdated', this.outdated);
    this.events.subscribe('cameBack', this.cameBack);
    this.events.subscribe('startSession', this.cameBack);
    void this.loadPendingPayments();
  }

  ionViewDidEnter(): void {
    if (!this.isKnown && !this.isLoading) {
      this.reload();
    }
  }

  ngOnDestroy(): void {
    this.latest++;
    this.events.unsubscribe('duesOutdated', this.outdated);
    this.events.unsubscribe('cameBack', this.cameBack);
    this.events.unsubscribe('startSession', this.cameBack);
  }

  /** With a loader, but when the end of the list was reached. */
  async loadPendingPayments(scrolled = false): Promise<void> {
    const request = ++this.latest;
    this.isLoading = true;
    const dues = await this.ask(this.nextPage, scrolled ? { loader: null, page: this.navCtrl } : {});
    if (request !== this.latest) {
      return;
    }
    this.isLoading = false;
    if (dues) {
      this.isKnown = true;
      this.processPaymentResponse(dues);
    }
  }

  private async ask(page: number, options: AskOptions): Promise<Due[] | undefined> {
    const { fullName, ulbCode, userId } = this.common.getUserDetails();
    Object.assign(this.payment, {
      userName: fullName,
      ulbCode,
      userId,
      langId: LANG_ID,
      serviceName: 'PORTAL_GET_USER_DUES',
      pageSize: String(PAGE_SIZE),
      pageNumber: String(page),
      fromMobileFlag: '1',
      ...(this.only && { applicationId: this.only.applicationId }),
    });
    const answer = await this.common.ask({ ...this.payment }, { server: 'P', key: 'userRegDtlsMpgBeanList', ...options });
    return answer && listOf<Due>(answer.resultObj);
  }

  /** Asks for as much of the list as there is. */
  private async lookAgain(options: AskOptions = { loader: null, page: this.navCtrl, quiet: true }): Promise<void> {
    const request = ++this.latest;
    this.isLoading = true;
    const parts = await Promise.all(Array.from({ length: Math.ceil(this.rows.length / PAGE_SIZE) || 1 },
      (_, part) => this.ask(part + 1, options)));
    if (request !== this.latest) {
      return;
    }
    this.isLoading = false;
    if (parts.every((part) => part)) {
      this.isKnown = true;
      this.mayBeOutdated = false;
      const dues = parts.flatMap((part) => part!);
      const before = [...this.rows];
      this.show(dues.map((due) => this.rowFrom(before, due)), dues[0]);
      this.nextPage = Math.ceil(this.rows.length / PAGE_SIZE) + 1;
    }
  }

  /** A due that is still owed keeps its card, and with it the focus. */
  private rowFrom(rows: DueRow[], due: Due): DueRow {
    const position = rows.findIndex(({ hidden }) => isSameDue(hidden, due));
    const [row] = position < 0 ? [this.rowOf(due)] : rows.splice(position, 1);
    Object.assign(row.hidden, due);
    return row;
  }

  protected readonly reload = () => {
    this.nextPage = 1;
    void this.loadPendingPayments();
  };

  readonly more = () => this.doInfinite();

  async doInfinite(): Promise<void> {
    await this.looking;
    if (!this.isLoading) {
      await this.loadPendingPayments(true);
    }
  }

  async processStatusList({ hidden: due, totalAmount }: Partial<DueRow>): Promise<void> {
    if (due && totalAmount && totalAmount !== NOTHING_DUE) {
      const { applicationId, applicationName = '', regNo, totalAmount: amount, ulbId } = due;
      const { userId } = this.common.getUserDetails();
      const tapped = toPay(applicationId, this.common.translateKey(applicationName), regNo, amount, ulbId);
      if (await this.payments.mayBegin(tapped) && await this.isStillOwed(due)) {
        void this.payments.open(dueAddress(due, userId, this.only), tapped);
      }
    }
  }

  /** It may have been paid elsewhere, also while a question stood there. */
  private async isStillOwed(due: Due): Promise<boolean> {
    if (!this.isKnown) {
      // When the page of another due was left for this one, the list has only just begun to ask anew.
      return true;
    }
    if (this.looking) {
      await this.common.waitFor(this.looking);
    }
    if (this.mayBeOutdated) {
      await this.lookAgain({});
    }
    return !this.mayBeOutdated && this.rows.some(({ hidden }) => isSameDue(hidden, due));
  }

  onClickPayment(): void {
    void this.navCtrl.push('QuickPayPage');
  }

  private processPaymentResponse(dues: Due[]): void {
    const isFirst = this.nextPage === 1;
    if (isFirst) {
      this.mayBeOutdated = false;
    }
    this.show([...(isFirst ? [] : this.rows), ...dues.map((due) => this.rowOf(due))], dues[0]);
    if (this.total > 0) {
      const pages = Math.ceil(this.total / PAGE_SIZE);
      this.tell('PAGE_OF_PAGES', [this.nextPage++, pages]);
    } else if (!isFirst) {
      this.tell('END_OF_LIST');
    }
  }

  /** `newest`: a due of the last answer, which knows how many there are. */
  private show(rows: DueRow[], newest?: Due): void {
    this.rows = rows.sort((a, b) => (amountOf(b.totalAmount) ?? 0) - (amountOf(a.totalAmount) ?? 0));
    this.total = newest ? Math.max(Number(newest.totalCount) || 0, rows.length) : 0;
    void this.cards.renewSearchList(this.rows, this.common.isEnglish
      ? ['ULB Name', 'Application Name', this.numberCaption[0], 'Pending Amount', 'hidden', 'needAction']
      : ['नगरपालिका का नाम', 'आवेदन का नाम', this.numberCaption[1], 'बाकी राशि', 'hidden', 'needAction']);
  }

  private tell(key: string, words?: unknown[]): void {
    void this.toasts.show(this.common.translateKey(key, words),
      { position: 'bottom', anchor: this.navCtrl.element.querySelector<HTMLElement>('ion-footer') });
  }

  private rowOf(due: Due): DueRow {
    const { ulbName = '', applicationName = '', regNo, totalAmount } = due;
    const isDue = (amountOf(totalAmount) ?? 0) > 0;
    return {
      ulbName: this.common.translateKey(ulbName),
      applicationName: this.common.translateKey(applicationName),
      regNo,
      totalAmount: isDue ? rupees(totalAmount) : NOTHING_DUE,
      hidden: due,
      needAction: true,
    };
  }
}
