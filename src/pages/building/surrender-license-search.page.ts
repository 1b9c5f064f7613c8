/*
 * Looks up a licence by municipality and registration number and hands the record to the form
 * where it is given up. What was typed in app-number-search arrives in onSearchClick, which asks
 * the service and waits for the reply. A reply without a licence type ends in a failure message.
 * Otherwise the municipality is stored in the common services and the form page is pushed with the
 * record as LicenseModel.
 */
import { Component, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { PageHeader } from '../../components/header/page-header.component';
import { NumberSearch, TypedNumber } from '../../components/number-search/number-search.component';
import { LicenseBp } from '../../model/building/license';
import { surrenderservice } from '../../services/building/surrenderlicense.service';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';

/** Finds the licence that a professional gives up. */
@Component({
  selector: 'page-surrenderlicensesearch',
  imports: [IonContent, NumberSearch, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="'SURRENDER_LICENSE' | translate"></app-page-header>
    <ion-content>
      <app-number-search numberLabel="LICENSE_REGISTRATION_NUMBER" (searched)="onSearchClick($event)">
      </app-number-search>
    </ion-content>
  `,
})
export class SurrenderLicensesearchPage implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly service = inject(surrenderservice);
  /**
   * Read once, when the page is created; the userId and langId of each search come from here.
   */
  private readonly userDetails = this.common.getUserDetails();

  ngOnInit(): void {
    this.common.translate();
  }

  async onSearchClick({ ulbCode, number }: TypedNumber): Promise<void> {
    const { userId, langId } = this.userDetails;
    // The citizen types a number and no id, so the id goes out as '0'.
    const licence = await this.common.waitFor(this.service.searchSurrenderLicenseDetail(Object.assign(new LicenseBp(), {
      ulbCode, licenseRegistrationNo: number, licenseRegistrationId: '0', userId, langId,
      serviceName: 'handleLoadLicenseCancellationRequest',
    })));
    // A refusal and an empty record have no type either.
    if (!licence?.['licenseType']) {
      // A reply that is undefined gets here too, in which case tellFailure is called without a
      // message.
      void this.common.tellFailure(licence?.errorMsg);
      return;
    }
    // The form takes the municipality from there.
    this.common.setUlbCode(ulbCode);
    void this.navCtrl.push('surrenderlicenseformPage', { LicenseModel: licence });
  }
}
