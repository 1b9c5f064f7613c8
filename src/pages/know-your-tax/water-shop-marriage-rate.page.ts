/*
 * Shows price lists that are looked up without a request: fixed fees by `type`, and water rates by
 * municipality. The page that opens this one sets `type`. The municipality starts as the citizen's
 * own, and the rates in `waterRates` are a copy for one municipality, so getWaterRateDetails has
 * to run again whenever `ulbCode` changes.
 */
import { Component, OnInit, inject } from '@angular/core';
import { FormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { BaseComponent } from '../../common/overlays/base.component';
import { rupees } from '../../common/util/rupees';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { HELP_DESK } from '../../config/common/help-desk.config';
import { WaterDrainageRate } from '../../config/module/water/waterdrainage.config';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { FIXED_FEES, waterRatesOf } from '../../services/know-your-tax/fees';

/** What a connection, a shop's licence or a marriage certificate costs. The page that opens it says which. */
@Component({
  selector: 'app-water-shop-marriage-rate',
  imports: [Field, FormsModule, IonContent, PageHeader, SearchableChoice, TranslatePipe],
  templateUrl: './water-shop-marriage-rate.page.html',
  styleUrl: './know-your-tax.css',
})
export class WaterShopMarriageRatePage extends BaseComponent implements OnInit {
  private readonly common = inject(cmnServices);
  private readonly offered = new OfferedLists();
  readonly lists = this.offered.lists;
  protected readonly rupees = rupees;
  protected readonly desk = HELP_DESK;

  /** Which fees are shown, and the key of the title. */
  type = '';
  /**
   * Empty when the user details name no municipality.
   */
  ulbCode = this.common.getUserDetails().ulbCode ?? '';
  waterRates: WaterDrainageRate[] = [];

  /**
   * A type without an entry gives an empty list, so the view can loop over the result without a
   * check.
   */
  get fees(): [string, number][] {
    return FIXED_FEES[this.type] ?? [];
  }

  ngOnInit(): void {
    this.common.translate();
    // The rates don't wait for the list of municipalities, since `ulbCode` has its first value
    // from the moment the page is built.
    this.getWaterRateDetails();
    void this.offered.load('ulbCode', () => this.common.getUlbsToChoose());
  }

  /**
   * The lookup is given text, so a code that is held as a number is turned into a string first.
   */
  getWaterRateDetails(): void {
    this.waterRates = waterRatesOf(String(this.ulbCode));
  }

  /**
   * No matching row gives an empty array.
   */
  ratesFor(type: string): WaterDrainageRate[] {
    return this.waterRates.filter((row) => row.type === type);
  }
}
