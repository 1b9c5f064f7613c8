/*
 * Passes rows and labels to the shared search list, with a search bar over the financial year,
 * cards that fold, and no count of results. The page works out nothing but the language of the
 * labels.
 */
import { Component, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { PageHeader } from '../../components/header/page-header.component';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { CardRow } from '../common/search-status/card-lines';
import { SearchStatusPage } from '../common/search-status/search-status.page';

/** What a professional-tax balance is made of, year by year. */
@Component({
  selector: 'page-balanceamountlist',
  imports: [IonContent, PageHeader, SearchStatusPage, TranslatePipe],
  template: `
    <app-page-header [heading]="'VIEW_PAYMENT_BREAKUPS' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        <page-searchlist [searchStatusList]="searchStatusList" [searchLableList]="searchLableList" searchBy="finYear"
          [displaySearchCount]="false" [needExpColleps]="true" [displaySearchBar]="true"></page-searchlist>
      </div>
    </ion-content>
  `,
})
export class BalanceAmountListPage {
  private readonly common = inject(cmnServices);
  /**
   * The three lists start empty and are not assigned in this class; their contents have to be set
   * from outside.
   */
  searchStatusList: CardRow[] = [];
  searchLableList_en: string[] = [];
  searchLableList_vd: string[] = [];

  /**
   * A getter, so the labels follow the language at each change detection instead of keeping the
   * one of the opening.
   */
  get searchLableList(): string[] {
    return this.common.isEnglish ? this.searchLableList_en : this.searchLableList_vd;
  }
}
