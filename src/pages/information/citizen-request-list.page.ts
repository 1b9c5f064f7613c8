import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent, IonIcon, IonRefresher, IonRefresherContent } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { chevronDown, chevronUp, star } from 'ionicons/icons';
import { firstValueFrom } from 'rxjs';
import { APPLICATION_LIST } from '../../config/common/applicationList.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { filterByText } from '../../common/util/filter-by-text';
import { LogUtil } from '../../common/util/log-util';
import { isSame } from '../../common/util/metadata-text';
import { Endless } from '../../components/endless/endless.component';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { DropDown } from '../../model/common/drop-down';
import { CitizenRequestListBean, CitizenRequests } from '../../model/information/citizen-request';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { CitizenRequestListService, PAGE_SIZE } from '../../services/information/citizen-request-list.service';

type Row = CitizenRequestListBean & { unfolded?: boolean };

/** The citizen's applications in all departments, ten at a time; completed ones can be rated. */
@Component({
  selector: 'page-citizenrequestlist',
  imports: [Endless, Field, IonContent, IonIcon, IonRefresher, IonRefresherContent, PageHeader, ReactiveFormsModule,
    SearchableChoice, TranslatePipe],
  templateUrl: './citizen-request-list.page.html',
  styleUrl: './citizen-request-list.page.css',
})
export class CitizenRequestListPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly service = inject(CitizenRequestListService);
  @ViewChild(PageHeader) private readonly navBar!: PageHeader;

  /** A filter to start with, as the dashboard gives it. */
  applicationId?: string | number;
  statusId?: string | number;

  readonly filter = new FormGroup({
    applicationId: new FormControl<string | number>('', { nonNullable: true }),
    statusId: new FormControl<string | number>('', { nonNullable: true }),
  });
  readonly applicationTypeDropdown: DropDown[] = APPLICATION_LIST.map(({ dropdownId, dropdownValue }) =>
    ({ dropdownId, dropdownValue: this.common.translateKey(dropdownValue) }));
  statusList: DropDown[] = [];
  showFilter = false;

  citizenRequestList: Row[] = [];
  typed = '';
  /** All that match the filter, as the server counts them; nothing before its first answer. */
  total?: number;
  /** The next page to ask for, and the filter of the list that is shown. */
  private pageNumber = 1;
  private listed = this.filter.getRawValue();
  private latest = 0;
  private isRefresh = false;

  constructor() {
    super();
    addIcons({ chevronDown, chevronUp, star });
  }

  ngOnInit(): void {
    if (this.applicationId) {
      this.statusList = statusesOf(this.applicationId);
      this.filter.setValue({ applicationId: this.applicationId, statusId: this.statusId ?? '' });
    }
    void this.reload();
  }

  ionViewDidEnter(): void {
    this.common.goToHomePage(this.navCtrl, this.navBar);
    if (this.isRefresh) {
      void this.reload();
    }
  }

  get shown(): Row[] {
    return filterByText(this.citizenRequestList, this.typed, (row) => row.applicationNumber);
  }

  /** While a text narrows the list, only what it leaves counts. */
  get totalSearchResult(): number | undefined {
    return this.typed.trim() ? this.shown.length : this.total;
  }

  get hasMore(): boolean {
    return !this.typed.trim() && this.citizenRequestList.length < (this.total ?? 0);
  }

  async reload(): Promise<void> {
    const loader = this.presentLoading(this.common.translateKey('PLEASE_WAIT'));
    await this.loadDetail(1, this.filter.getRawValue(), () => loader.dismiss());
  }

  async doRefresh(event: Event): Promise<void> {
    const refresher = event.target as HTMLIonRefresherElement;
    await this.loadDetail(1, this.filter.getRawValue(), () => refresher.complete());
  }

  readonly more = () => this.doInfinite();

  doInfinite(): Promise<void> {
    LogUtil.log('Begin async operation : doInfinite()');
    return this.loadDetail(this.pageNumber, this.listed);
  }

  // --- filter ---

  onShowFilter(): void {
    this.showFilter = !this.showFilter;
  }

  /** A status that the new application does not know is dropped. */
  getStatusList(applicationId: string): void {
    this.statusList = statusesOf(applicationId);
    const { statusId } = this.filter.controls;
    if (!this.statusList.some((status) => isSame(status.dropdownId, statusId.value))) {
      statusId.setValue('');
    }
  }

  clearForm(): void {
    this.filter.reset();
    this.statusList = [];
  }

  // --- ratings ---

  showRateExperience({ applicationStatusName, feedbackFlag }: Row): boolean {
    return applicationStatusName === 'Completed' && isSame(feedbackFlag, 0);
  }

  isRated({ feedbackFlag }: Row): boolean {
    return isSame(feedbackFlag, 1);
  }

  onClickRateExperience(item: Row): void {
    this.isRefresh = true;
    void this.navCtrl.push('RateExperiencePage', { item });
  }

  /** An answer that a later question has overtaken changes nothing. */
  private async loadDetail(page: number, filter: typeof this.listed, done?: () => unknown): Promise<void> {
    const load = ++this.latest;
    this.isRefresh = false;
    const answer = await firstValueFrom(
      this.service.getCitizenRequestList(page, filter.applicationId, filter.statusId), { defaultValue: undefined });
    await done?.();
    if (load !== this.latest) {
      return;
    }
    if (answer?.rows) {
      this.listed = filter;
      this.processList(answer.rows, page);
    } else {
      this.refuse(answer);
    }
  }

  private processList(rows: Row[], page: number): void {
    this.citizenRequestList = page === 1 ? rows : [...this.citizenRequestList, ...rows];
    this.total = rows.length ? Number(rows[0].totalCount) : page === 1 ? 0 : this.citizenRequestList.length;
    this.pageNumber = page + 1;
    this.common.showToast(
      this.common.translateKey('PAGE_OF_PAGES', [page, Math.ceil(this.total / PAGE_SIZE)]), undefined, 'bottom');
  }

  private refuse(answer: CitizenRequests | undefined): void {
    this.showAlert(this.common.translateKey('Error'),
      answer?.errorMsg || this.common.translateKey('ERROR_WHILE_PROCESS'), this.common.translateKey('Ok'));
  }
}

function statusesOf(applicationId: string | number): DropDown[] {
  return APPLICATION_LIST.find(({ dropdownId }) => isSame(dropdownId, applicationId))?.statusList ?? [];
}
