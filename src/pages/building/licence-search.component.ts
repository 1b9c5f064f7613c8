import { Component, Input, OnInit, inject } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { PageHeader } from '../../components/header/page-header.component';
import { NumberSearch, TypedNumber } from '../../components/number-search/number-search.component';
import { LANG_ID } from '../../config/common/common.config';
import { valideLicenseTypeFroGradeChange } from '../../config/module/building/licence-types.config';
import { LicenseBp } from '../../model/building/license';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { applylicensebpservice } from '../../services/building/applylicense.service';

/** Finds a professional's licence and opens the licence form on it, as one kind of application. */
@Component({
  selector: 'app-licence-search',
  imports: [IonContent, NumberSearch, PageHeader, TranslatePipe],
  template: `
    <app-page-header [heading]="heading | translate"></app-page-header>
    <ion-content>
      <app-number-search numberLabel="LIC_NUM" (searched)="onSearchClick($event)"></app-number-search>
    </ion-content>
  `,
  styles: ':host { display: contents }',
})
export class LicenceSearch implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly service = inject(applylicensebpservice);

  /** Key of the text. */
  @Input({ required: true }) heading = '';
  /** "2" renewal, "3" grade change, "4" duplicate. */
  @Input({ required: true }) applicationType = '';

  ngOnInit(): void {
    this.common.translate();
  }

  async onSearchClick({ ulbCode, number }: TypedNumber): Promise<void> {
    const { applicationType } = this;
    // The form takes the municipality from there.
    this.common.setUlbCode(ulbCode);
    const licence = await this.common.waitFor(this.service.searchLicenseApplication(Object.assign(new LicenseBp(), {
      ulbCode, licenseRegistrationNo: number, licenseRegistrationId: '0', userId: this.common.getUserDetails().userId,
      langId: LANG_ID, applicationType, serviceName: 'handleLoadLicenseRegistrationRequest',
    })));
    // A refusal and an empty record have no type either.
    if (!licence?.['licenseType']) {
      void this.common.tellFailure(licence?.errorMsg);
    } else if (applicationType === '3' && !licence.licenseTypeList?.length
      && !valideLicenseTypeFroGradeChange.includes(String(licence['licenseType']))) {
      void this.common.tell('NOT_ELIGIBLE_FOR_GRADE_CHANGE');
    } else {
      void this.navCtrl.push('applylicensePage', { licenseModelDataLoaded: Object.assign(licence, { applicationType }) });
    }
  }
}
