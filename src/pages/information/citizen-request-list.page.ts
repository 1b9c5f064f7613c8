/*
 * Pages through the citizen's applications, with a filter by application and status and a text
 * search over the loaded rows. Reloading, pulling to refresh and scrolling on share loadDetail,
 * which numbers its requests, drops overtaken answers and hands good ones to processList. The
 * first two ask for page 1 with the filter in the form; scrolling asks for the next page with the
 * filter of the list on screen, so form edits that are not yet applied cannot mix two results.
 * Opening the rating page leaves a mark that makes the list reload on return.
 */
import { Component, OnInit, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent, IonIcon, IonRefresher, IonRefresherContent } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { chevronDown, chevronUp, star } from 'ionicons/icons';
import { firstValueFrom } from 'rxjs';
import { APPLICATION_LIST } from '../../config/common/applicationList.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { showsAgain } from '../../common/nav/shown';
import { BaseComponent } from '../../common/overlays/base.component';
import { filterByText } from '../../common/util/filter-by-text';
import { LogUtil } from '../../common/util/log-util';
import { shownDay } from '../../common/util/times';
import { isSame } from '../../common/util/values';
import { Endless } from '../../components/endless/endless.component';
import { Field } from '../../components/field/field.component';
import { Nothing } from '../../components/nothing/nothing.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { DropDown } from '../../model/common/drop-down';
import { CitizenRequestListBean } from '../../model/information/citizen-request';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { CitizenRequestListService, PAGE_SIZE } from '../../services/information/citizen-request-list.service';

type Row = CitizenRequestListBean & { unfolded?: boolean };

/**
 * A snapshot of the form at the moment of asking. The names are stored with the ids, so they still
 * describe the listed rows after the form has been edited.
 */
interface Filter {
  applicationId: string | number;
  statusId: string | number;
  /** The chosen names, for the citizen. */
  names: string;
}

/** The citizen's applications in all departments, ten at a time; completed ones can be rated. */
@Component({
  selector: 'page-citizenrequestlist',
  imports: [Endless, Field, IonContent, IonIcon, IonRefresher, IonRefresherContent, Nothing, PageHeader,
    ReactiveFormsModule, SearchableChoice, TranslatePipe],
  templateUrl: './citizen-request-list.page.html',
  styleUrl: './citizen-request-list.page.css',
})
export class CitizenRequestListPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly service = inject(CitizenRequestListService);

  /** A filter to start with, as the dashboard gives it. */
  applicationId?: string | number;
  statusId?: string | number;
  applicationName?: string;
  statusName?: string;

  readonly filter = new FormGroup({
    applicationId: new FormControl<string | number>('', { nonNullable: true }),
    statusId: new FormControl<string | number>('', { nonNullable: true }),
  });
  /**
   * Calls a method during construction, so it relies on common being initialised further up.
   */
  applicationTypeDropdown: DropDown[] = this.named(APPLICATION_LIST);
  statusList: DropDown[] = [];
  showFilter = false;

  citizenRequestList: Row[] = [];
  typed = '';
  protected readonly shownDay = shownDay;
  /** All that match the filter, as the server counts them; nothing before its first answer. */
  total?: number;
  /** Whether the server may have more rows than those that are loaded. */
  hasMore = false;
  failed = false;
  /** The filter of the list that is shown, and the next page to ask for. */
  listed: Filter = { applicationId: '', statusId: '', names: '' };
  private pageNumber = 1;
  private latest = 0;
  /**
   * Set when the rating page is opened and cleared by the next load, so coming back from other
   * pages does not reload the list.
   */
  private isRefresh = false;

  constructor() {
    super();
    addIcons({ chevronDown, chevronUp, star });
  }

  ngOnInit(): void {
    if (this.applicationId) {
      this.applicationTypeDropdown = offering(this.applicationTypeDropdown, this.applicationId, this.applicationName);
      // The given status name is a text key and is translated, whereas the application name above
      // is used as it comes. Both option lists must be complete before the reload, because chosen
      // looks the names up in them.
      this.statusList = offering(
        this.named(statusesOf(this.applicationId)), this.statusId, this.common.translateKey(this.statusName ?? ''));
      this.filter.setValue({ applicationId: this.applicationId, statusId: this.statusId ?? '' });
    }
    void this.reload();
  }

  ionViewDidEnter(): void {
    if (this.isRefresh) {
      void this.reload();
    }
  }

  get shown(): Row[] {
    return filterByText(this.citizenRequestList, this.typed, (row) => row.applicationNumber);
  }

  /** While a text narrows the list, only what it leaves counts. */
  get totalSearchResult(): number | undefined {
    // If the server counts 25 matches, 10 are loaded and the text leaves 3 of those, this gives 3.
    // A text of blanks alone is treated as no text, so the total is given.
    return this.typed.trim() ? this.shown.length : this.total;
  }

  readonly reload = async () => {
    const loader = this.presentLoading(this.common.translateKey('PLEASE_WAIT'));
    await this.loadDetail(1, this.chosen(), () => loader.dismiss());
  };

  async doRefresh(event: Event): Promise<void> {
    const refresher = event.target as HTMLIonRefresherElement;
    // An Ionic refresher keeps spinning until complete is called, so the call is handed over as
    // the step that loadDetail runs after the answer, whether that is used or dropped.
    await this.loadDetail(1, this.chosen(), () => refresher.complete());
  }

  readonly more = () => this.doInfinite();

  doInfinite(): Promise<void> {
    LogUtil.log('Begin async operation : doInfinite()');
    // The page number moves on only when rows have been processed, so a page that failed is asked
    // for again the next time.
    return this.loadDetail(this.pageNumber, this.listed);
  }

  // --- filter ---

  /** Options whose names are text keys. */
  private named(options: DropDown[]): DropDown[] {
    // Makes new objects, so the shared configuration keeps its untranslated keys. The nested
    // status lists are not copied, which is why statusesOf looks in the configuration and not in
    // the translated options.
    return options.map(({ dropdownId, dropdownValue }) =>
      ({ dropdownId, dropdownValue: this.common.translateKey(dropdownValue) }));
  }

  onShowFilter(): void {
    this.showFilter = !this.showFilter;
  }

  /** A status that the new application does not know is dropped. */
  getStatusList(applicationId: string): void {
    this.statusList = this.named(statusesOf(applicationId));
    const { statusId } = this.filter.controls;
    // Keeps a status that both applications have in common. Clearing the others prevents a reload
    // with a status that the options no longer offer.
    if (!this.statusList.some((status) => isSame(status.dropdownId, statusId.value))) {
      statusId.setValue('');
    }
  }

  clearForm(): void {
    // The controls are non-nullable, so they return to the empty string, not to null. The rows on
    // screen stay until the next reload.
    this.filter.reset();
    this.statusList = [];
  }

  showAll(): void {
    this.clearForm();
    void this.reload();
  }

  private chosen(): Filter {
    const { applicationId, statusId } = this.filter.getRawValue();
    const names = [nameOf(this.applicationTypeDropdown, applicationId), nameOf(this.statusList, statusId)];
    // A name that was not found is left out, so with just an application chosen the text is that
    // one name, without a comma after it.
    return { applicationId, statusId, names: names.filter(Boolean).join(', ') };
  }

  onTrackStatus(): void {
    void this.navCtrl.push('TrackStatusPage');
  }

  // --- ratings ---

  showRateExperience({ applicationStatusName, feedbackFlag }: Row): boolean {
    // A completed application can be rated while its flag is 0; isRated answers yes at 1. With a
    // flag that matches neither, both give no.
    return applicationStatusName === 'Completed' && isSame(feedbackFlag, 0);
  }

  isRated({ feedbackFlag }: Row): boolean {
    return isSame(feedbackFlag, 1);
  }

  onClickRateExperience(item: Row): void {
    this.isRefresh = true;
    void this.navCtrl.push('RateExperiencePage', { item });
  }

  /** An answer that a later question has overtaken, or that comes after the page has gone, changes nothing. */
  private async loadDetail(page: number, filter: Filter, done?: () => unknown): Promise<void> {
    // Taking a number at the start makes earlier requests stale at once, such as a scroll that is
    // still under way when the filter is applied anew.
    const load = ++this.latest;
    this.isRefresh = false;
    // A stream that completes without a value gives undefined here, where firstValueFrom would
    // otherwise reject; it is then handled like a failed answer.
    const answer = await firstValueFrom(
      this.service.getCitizenRequestList(page, filter.applicationId, filter.statusId), { defaultValue: undefined });
    // Comes before the check below, since the loader or refresher of an overtaken request would
    // otherwise stay on screen.
    await done?.();
    // The counter is compared after the wait for showsAgain, because a newer request may have
    // started in the meantime.
    if (!await showsAgain(this.navCtrl.element) || load !== this.latest) {
      return;
    }
    // A failure touches neither the rows nor the listed filter, so what was loaded before remains
    // visible.
    this.failed = !answer?.rows;
    if (answer?.rows) {
      this.listed = filter;
      this.processList(answer.rows, page);
    } else {
      void this.common.tellFailure(answer?.errorMsg);
    }
  }

  /** Without the server's count, a full page may have another one after it. */
  private processList(rows: Row[], page: number): void {
    this.citizenRequestList = page === 1 ? rows : [...this.citizenRequestList, ...rows];
    const loaded = this.citizenRequestList.length;
    // The count is read from the first row. An empty page, a missing count or one that is not a
    // number gives 0, which stands for unknown below.
    const counted = Number(rows[0]?.totalCount) || 0;
    this.total = counted || loaded;
    // With a count of 25, 20 loaded rows mean that there are more, and 25 mean the end.
    this.hasMore = counted ? rows.length > 0 && loaded < counted : rows.length === PAGE_SIZE;
    this.pageNumber = page + 1;
    // The number of pages can be told only from a count: with ten rows to a page, 25 rows round up
    // to 3 pages.
    if (counted) {
      this.common.showToast(
        this.common.translateKey('PAGE_OF_PAGES', [page, Math.ceil(counted / PAGE_SIZE)]), undefined, 'bottom');
    }
  }
}

/** The dashboard counts kinds of requests that the filter does not offer by itself. */
function offering(options: DropDown[], dropdownId: string | number | undefined, dropdownValue?: string): DropDown[] {
  // An option is added only if id and name are both given and the id has no name in the list yet.
  // The result is then a new array, and the one passed in stays as it was.
  const isMissing = dropdownId && dropdownValue && !nameOf(options, dropdownId);
  return isMissing ? [...options, { dropdownId, dropdownValue }] : options;
}

function nameOf(options: DropDown[], id: string | number): string | undefined {
  return options.find(({ dropdownId }) => isSame(dropdownId, id))?.dropdownValue;
}

/**
 * An id that is not found, or an application without statuses, gives an empty list, so callers can
 * map it without a check.
 */
function statusesOf(applicationId: string | number): DropDown[] {
  return APPLICATION_LIST.find(({ dropdownId }) => isSame(dropdownId, applicationId))?.statusList ?? [];
}
