/*
 * Searches the requests of a chosen municipality, optionally by registration number, and opens the
 * receipt of one of them. The form feeds `onSearchClick`, whose answer goes through
 * `processResponse` into the list; a chosen row goes through `processStatusList` to the details
 * page. Two things keep overlapping work in order: a search counter drops late answers, and
 * `listedUlb` remembers which municipality the rows belong to. The page also searches again when
 * another page publishes 'onSearchClick'.
 */
import { Component, OnDestroy, OnInit, ViewChild, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { Events } from '../../common/util/events';
import { asListTime } from '../../common/util/times';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { TrackStatus, Worklist, WorklistRequest } from '../../model/information/track-status';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { TrackStatusSearchService, TrackStatusService } from '../../services/information/track-status.service';
import { SearchStatusPage } from '../common/search-status/search-status.page';

/** Of the cards, by position; the last one only ends the row. */
const LABELS = {
  en: ['Registration Number', 'Status', 'Registation Date', 'Category', 'hidden', 'Sub Category', ''],
  vd: ['आवेदन नंबर', 'स्थिति', 'आवेदन की तारीख', 'विषय', 'hidden', 'समस्या', ''],
};

/** Finds the citizen's requests in a municipality and leads to what is known of each. */
@Component({
  selector: 'page-trackstatus',
  imports: [Field, IonContent, PageHeader, ReactiveFormsModule, SearchStatusPage, SearchableChoice, TranslatePipe],
  templateUrl: './track-status.page.html',
})
export class TrackStatusPage extends BaseComponent implements OnInit, OnDestroy {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly events = inject(Events);
  private readonly worklists = inject(TrackStatusService);
  private readonly receipts = inject(TrackStatusSearchService);
  /**
   * Kept in a field because subscribing and unsubscribing need the same function; a new arrow
   * function at each place would never be removed.
   */
  private readonly searchAgain = () => void this.onSearchClick();
  /**
   * Undefined as long as the list is not drawn, which is why it is called with `?.`.
   */
  @ViewChild(SearchStatusPage) private readonly list?: SearchStatusPage;

  /**
   * The fields below read this one while they are set up, so it has to stay above `form`.
   */
  private readonly userDetails = this.common.getUserDetails();
  /**
   * Chosen once when the page is created; a later change of language does not reach these labels.
   */
  readonly labels = LABELS[this.common.isEnglish ? 'en' : 'vd'];
  /**
   * Starts with the citizen's own municipality, or with an empty choice when there is none.
   */
  readonly form = new FormGroup({
    ulbCode: new FormControl(this.userDetails.ulbCode ?? '', { nonNullable: true }),
    registrationNumber: new FormControl('', { nonNullable: true }),
  });
  private readonly offered = new OfferedLists();
  readonly lists = this.offered.lists;
  /** Absent until the server has answered. */
  searchStatusList?: TrackStatus[];
  /** The municipality whose requests are listed. */
  private listedUlb = '';
  /**
   * Number of the latest search, by which an older one finds out that it was overtaken.
   */
  private searches = 0;

  constructor() {
    super();
    // In force until the page is destroyed, so it also hears a complaint being closed on the
    // details page that it opened itself.
    this.events.subscribe('onSearchClick', this.searchAgain);
  }

  ngOnInit(): void {
    this.common.translate();
    // Without a municipality of one's own the search would only ask to choose one, so it is left
    // to the citizen.
    if (this.userDetails.ulbCode) {
      void this.onSearchClick();
    }
    // Not awaited: the first search takes its code from the form and does not need the list of
    // choices.
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(this.common.langId));
  }

  ngOnDestroy(): void {
    this.common.test('TrackStatusPage Destroying....Clean Up Events Subscription');
    // Without this the event would keep calling a page that is gone.
    this.events.unsubscribe('onSearchClick', this.searchAgain);
  }

  async onSearchClick(): Promise<void> {
    const { ulbCode, registrationNumber } = this.form.getRawValue();
    if (!ulbCode) {
      void this.common.tell('SELECT_ULB_FIRST');
      return;
    }
    // If search 1 is still waiting when search 2 starts, the counter is 2 and the answer to 1 is
    // dropped, along with any failure message it would have shown.
    const search = ++this.searches;
    this.common.setUlbCode(ulbCode);
    // `ulbCode` is the chosen municipality and `ulbId` the citizen's own, so the two may differ.
    // An empty number is sent as undefined, not as empty text.
    const found = await this.common.waitFor(this.worklists.trackSearch({
      ...this.request('handleLoadWorklistMobileApp', ulbCode),
      ulbId: this.userDetails.ulbCode,
      registrationNumber: registrationNumber || undefined,
    }));
    if (search === this.searches) {
      this.processResponse(found, ulbCode);
    }
  }

  processResponse(found: Worklist | undefined, ulbCode: string): void {
    // A failed search leaves the earlier rows and `listedUlb` untouched, so they still belong
    // together.
    if (found?.result !== '1') {
      void this.common.tellFailure(found?.errorMsg);
      return;
    }
    // Set only along with new rows. If the form is switched from A to B without a search, a tap on
    // a row still asks A.
    this.listedUlb = ulbCode;
    // Copies the rows instead of changing the answer; the status is translated and the date
    // rewritten for display.
    this.searchStatusList = found.trackStatusList.map((row) => ({
      ...row, status: this.common.translateKey(row.status ?? ''),
      registrationOn: asListTime(row.registrationOn, this.common.isEnglish),
    }));
    // Hands the rows to a list that is already drawn; when it is not, only the field is set.
    this.list?.setSearchList(this.searchStatusList, this.labels);
  }

  /** Opens a request; the municipality that listed it is the one to ask. */
  async processStatusList({ registrationNumber, hidden }: WorklistRequest): Promise<void> {
    // The details page reads the shared municipality when it is created, so what is set here also
    // decides where its actions go.
    this.common.setUlbCode(this.listedUlb);
    const found = await this.common.waitFor(this.receipts.trackDetailSearch({
      ...this.request('handleLoadComplainReceiptMobileApp', this.listedUlb), registrationNumber, hidden,
    }));
    if (found?.result === '1') {
      // The tapped number goes along because the details page falls back to it when the receipt
      // has none.
      await this.navCtrl.push('TrackStatusDetailsPage', { citizenWorklistDetails: found, registrationNumber });
    } else {
      void this.common.tellFailure(found?.errorMsg);
    }
  }

  /**
   * The part that both requests share. The municipality is a parameter, since it need not be the
   * citizen's own; the full name is sent as `userName`.
   */
  private request(serviceName: string, ulbCode: string): WorklistRequest {
    const { fullName, userId, langId } = this.userDetails;
    return { requestIdentifire: REQUEST_IDENTIFIER, serviceName, userName: fullName, userId, langId, ulbCode };
  }
}
