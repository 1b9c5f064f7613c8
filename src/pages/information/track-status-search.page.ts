/*
 * Shows a set of request rows as cards and does no search of its own. The rows come in through
 * `trackStatus` and go straight to the embedded list together with the fixed labels.
 */
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { CardRow } from '../common/search-status/card-lines';
import { SearchStatusPage } from '../common/search-status/search-status.page';

/** Shows requests that the opener has found. */
@Component({
  selector: 'page-trackstatussearch',
  imports: [IonContent, PageHeader, SearchStatusPage, TranslatePipe],
  template: `
    <app-page-header [heading]="'Worklist' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        <page-searchlist [searchStatusList]="trackStatus" [searchLableList]="labels"></page-searchlist>
      </div>
    </ion-content>
  `,
})
export class TrackStatusSearchPage {
  private readonly common = inject(cmnServices);
  /**
   * Empty until it is set from outside, so the page can be drawn without rows.
   */
  trackStatus: CardRow[] = [];
  /**
   * Kept in a field, so the list gets the same array at each change detection and sees no new
   * input.
   */
  readonly labels = ['registrationNumber', 'status', 'registationdt', 'category', 'hidden', 'landmark'];

  constructor() {
    // Called in the constructor, which is before the template and its translate pipe are first
    // evaluated.
    this.common.translate();
  }
}
