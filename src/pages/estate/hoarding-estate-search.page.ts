import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { DropDown } from '../../model/common/drop-down';
import { ResultRecord } from '../../services/common/services/reply';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { EstateSearchPage } from './estate-search-page';

/** Finds the contract of a hoarding. */
@Component({
  selector: 'page-hoarding-estate-search',
  imports: [Field, IonContent, PageHeader, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  templateUrl: './estate-search.page.html',
  styleUrl: './estate.css',
})
export class HoardingEstateSearchPage extends EstateSearchPage {
  readonly title = 'RENTING_HOARDING_ULB';
  readonly numberLabel = 'CONTRACT_NO';
  protected readonly numberKey = 'contractNumber';
  protected readonly serviceName = 'getInstallmentPaymentDtls';
  protected readonly bean = 'instalmentdetailsBean';

  protected loadUlbs(): Promise<DropDown[]> {
    return this.common.getulbFromDB(this.userDetails.langId ?? '1');
  }

  protected open(found: ResultRecord): void {
    void this.navCtrl.push('RentULBHoardingDetailPage', { estatePayDetailBean: found });
  }
}
