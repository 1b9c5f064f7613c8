/*
 * Fetches the worklist of the citizen's own municipality when the page opens and again at each tap
 * on the refresh button. Both ways go through `loadDetail`, which replaces the rows and their
 * count together. When a load fails, both keep their earlier values and only a message is shown.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { calendarOutline, pricetagOutline, readerOutline, refresh, timeOutline } from 'ionicons/icons';
import { BaseComponent } from '../../common/overlays/base.component';
import { PageHeader } from '../../components/header/page-header.component';
import { TrackStatus } from '../../model/information/track-status';
import { cmnServices } from '../../services/common/services/services.service';
import { StatusService } from '../../services/information/status.service';

/** The requests in the citizen's own municipality, as a plain list. */
@Component({
  selector: 'page-status',
  imports: [IonContent, IonIcon, PageHeader],
  template: `
    <app-page-header heading="Worklist"></app-page-header>
    <ion-content>
      <div class="page">
        <p class="above">
          <span>Total Search Result : {{ totalSearchResult }}</span>
          <button type="button" (click)="loadDetail()" aria-label="Refresh">
            <ion-icon name="refresh" aria-hidden="true"></ion-icon>
          </button>
        </p>
        @for (row of searchStatusList; track row.registrationNumber) {
          <article class="card">
            <p><ion-icon name="reader-outline" aria-hidden="true"></ion-icon>Number : {{ row.registrationNumber }}</p>
            <p><ion-icon name="calendar-outline" aria-hidden="true"></ion-icon>Registration On : {{ row.registrationOn }}</p>
            <p><ion-icon name="time-outline" aria-hidden="true"></ion-icon>Status : {{ row.status }}</p>
            <p><ion-icon name="pricetag-outline" aria-hidden="true"></ion-icon>Category : {{ row.category }}</p>
          </article>
        }
      </div>
    </ion-content>
  `,
  styles: `
    .above { display: flex; justify-content: space-between; align-items: center; margin: 0 }
    .above button { width: 48px; height: 48px; border: 0; background: none; color: var(--app-deep-blue); font-size: 1.5rem }
    .card p { display: flex; gap: 10px; align-items: center; margin: 0; padding: 4px 0; overflow-wrap: anywhere }
    .card ion-icon { flex: none; color: var(--app-deep-blue) }
  `,
})
export class StatusPage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  private readonly service = inject(StatusService);

  /**
   * The template tracks the rows by `registrationNumber`, so within one list that number has to be
   * unique for cards to be reused properly.
   */
  searchStatusList: TrackStatus[] = [];
  totalSearchResult = 0;

  constructor() {
    super();
    // Icons are registered under their camel case names and found by the template in kebab case:
    // `calendarOutline` is drawn as `calendar-outline`. An icon used in the template must be
    // listed here.
    addIcons({ calendarOutline, pricetagOutline, readerOutline, refresh, timeOutline });
  }

  /**
   * Angular does not wait for this promise, so the page is first drawn with an empty list and a
   * count of 0.
   */
  async ngOnInit(): Promise<void> {
    await this.loadDetail();
  }

  async loadDetail(): Promise<void> {
    // Read anew at each load rather than kept in a field, so a refresh uses the details as they
    // are at that moment.
    const { fullName, ulbCode, userId, langId } = this.common.getUserDetails();
    // The citizen's municipality goes out twice, as `ulbCode` and as `ulbId`.
    const found = await this.common.waitFor(this.service.searchDetails({
      serviceName: 'handleLoadWorklistMobileApp', userName: fullName, ulbCode, ulbId: ulbCode, userId, langId,
    }));
    // Only the text '1' counts as success. No answer at all also ends in the other branch, where
    // `found?.errorMsg` is then undefined.
    if (found?.result === '1') {
      this.searchStatusList = found.trackStatusList;
      // The count is that of the rows received, so the number shown and the cards below it agree.
      this.totalSearchResult = found.trackStatusList.length;
    } else {
      void this.common.tellFailure(found?.errorMsg);
    }
  }
}
