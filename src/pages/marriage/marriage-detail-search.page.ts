/*
 * Turns found marriages into cards and opens the one that is tapped. The page that opens this one
 * sets `marrigedataList` and `ulbCode`; ngOnInit maps them once into `rows`, so a later change of
 * the list would not show. Each row carries its whole source record under `hidden`, which the
 * template hands back to open. There the full registration is loaded, and on success it is passed
 * to the details page.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { asIsoDay } from '../../common/util/times';
import { PageHeader } from '../../components/header/page-header.component';
import { MarriageDetails, MarriageSearch } from '../../model/marriage/marriage';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { MarriageSearchService } from '../../services/marriage/marriage-search.service';
import { CardRow } from '../common/search-status/card-lines';
import { SearchStatusPage } from '../common/search-status/search-status.page';

/** The lines of a card in both languages; the last one is never shown. */
const LABELS = {
  1: ['Marriage Registration Number', 'Application Number', 'Marriage Date', 'Marriage Registration Date', 'Bride Name',
    'Bridegroom Name', 'Marriage Place', 'hidden'],
  2: ['विवाह पंजीकरण नंबर', 'आवेदन नंबर', 'विवाह की तारीख', 'विवाह पंजीकरण की तारीख', 'वधू का नाम', 'वर का नाम',
    'विवाह की जगह', 'hidden'],
};

/** The marriages that a search has found; each opens with all that was registered. */
@Component({
  selector: 'page-marriagedetailsearch',
  imports: [IonContent, PageHeader, SearchStatusPage, TranslatePipe],
  template: `
    <app-page-header [heading]="'MARRIAGE_SEARCH_DTLS' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        <page-searchlist [searchStatusList]="rows" [searchLableList]="labels" [hasEvent]="true" [displaySearchBar]="true"
          [daysAsGiven]="true" searchBy="applicationNumber" (processStatusList)="open($event['hidden'])"></page-searchlist>
      </div>
    </ion-content>
  `,
})
export class MarriageDetailSearchPage implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly service = inject(MarriageSearchService);
  /**
   * Read once when the page is built, and used for each registration that is opened.
   */
  private readonly userDetails = this.common.getUserDetails();
  marrigedataList: MarriageSearch[] = [];
  /** The municipality that was searched. */
  ulbCode = '';
  rows: CardRow[] = [];
  /**
   * Chosen once: a change of language while the page is open doesn't reach the labels.
   */
  readonly labels = this.common.isEnglish ? LABELS[1] : LABELS[2];

  ngOnInit(): void {
    this.common.translate();
    // The eight keys stand in the same order as the eight labels, so a new line has to go into
    // both languages and into this object at the same place. A date that asIsoDay can't read is
    // shown as it was given, not left blank.
    this.rows = this.marrigedataList.map((found) => ({
      marriageRegNo: found.marriageRegNo, applicationNumber: found.applicationNumber,
      marriageDate: asIsoDay(found.marriageDate) ?? found.marriageDate,
      marriageRegDate: asIsoDay(found.marriageRegDate) ?? found.marriageRegDate,
      brideNameEng: found.brideNameEng, groomNameEng: found.groomNameEng, marriagePlace: found.marriagePlace,
      hidden: found,
    }));
  }

  /**
   * The two keys name the registration; the municipality comes from the search, not from the found
   * record.
   */
  async open({ rbdMarriageMstId, marriageRegNo }: MarriageSearch): Promise<void> {
    const { userId, langId } = this.userDetails;
    const loaded = await this.common.waitFor(this.service.loadmarriageform(Object.assign(new MarriageDetails(), {
      serviceName: 'handleLoadRbdAppCombo', ulbCode: this.ulbCode, langId, userId, rbdMarriageMstId, marriageRegNo,
    })));
    // A missing reply and a reply with an error message both end in tellFailure; the first has no
    // message to give.
    if (loaded && !loaded.errorMsg) {
      // The details page reads the municipality through getUlbCode when it fills its form, so it
      // has to be set before the push. After a failure it stays unchanged.
      this.common.setUlbCode(this.ulbCode);
      // The loaded record is copied, so adding `Type` leaves it as it came.
      await this.navCtrl.push('MarriageDetailsPage', { marriageRegistrationBean: { ...loaded, Type: '1' } });
    } else {
      void this.common.tellFailure(loaded?.errorMsg);
    }
  }
}
