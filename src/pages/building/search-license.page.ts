/*
 * The page searches the signed-in citizen's licences and applications and hands the rows to the
 * embedded result list. The first search runs on opening, with the citizen's own municipality
 * filled in; later ones start from the form. The rows go to the list together with labels in the
 * current language, matched by position.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { ReactiveFormsModule, FormGroup } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { LANG_ID } from '../../config/common/common.config';
import { LicenceRow, LicenseBp } from '../../model/building/license';
import { licensebpservice } from '../../services/building/license.service';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { SearchStatusPage } from '../common/search-status/search-status.page';
import { needed, text } from '../common/wizard/fields';

/** What a card says, in the order of its row; the last label of a list is never shown. */
const LABELS = [
  ['hidden', 'hidden'],
  ['License Registration Number', 'लाइसेंस नंबर'],
  ['Application Number', 'आवेदन नंबर'],
  ['License Holder Name', 'लाइसेंसधारी का नाम'],
  ['License Type', 'लाइसेंस का प्रकार'],
  ['Mobile Number', 'मोबाइल नंबर'],
  ['Email ID', 'ईमेल पता'],
  ['License Expiry Date', 'लाइसेंस खत्म होने की तारीख'],
  ['Status', 'स्थिति'],
  ['hidden', 'hidden'],
];

/** The citizen's own licences and applications in one municipality. */
@Component({
  selector: 'page-searchlicense',
  imports: [Field, IonContent, PageHeader, ReactiveFormsModule, SearchStatusPage, SearchableChoice, TranslatePipe],
  template: `
    <app-page-header [heading]="'SEARCH_LICENSE' | translate"></app-page-header>
    <ion-content>
      <div class="page">
        <form class="card" [formGroup]="form" (submit)="$event.preventDefault(); onSearchClick()">
          <app-field [label]="'ULB' | translate" [control]="form.controls['ulbCode']" required>
            <app-searchable-choice formControlName="ulbCode" [options]="offered.lists['ulbCode']"></app-searchable-choice></app-field>
          <app-field [label]="'APPLICATION_NUMBER' | translate" [control]="form.controls.tempRegistrationNo">
            <input formControlName="tempRegistrationNo" autocapitalize="characters"></app-field>
          <app-field [label]="'LICENSE_REGISTRATION_NUMBER' | translate" [control]="form.controls.licenseRegistrationNo">
            <input formControlName="licenseRegistrationNo" autocapitalize="characters"></app-field>
          <button type="submit" class="button">{{ 'RENEWSHOPS_EST_SEARCH' | translate }}</button>
        </form>
        <page-searchlist searchBy="tempRegistrationNo" [displaySearchBar]="true"></page-searchlist>
      </div>
    </ion-content>
  `,
  styles: '.button { width: 100% }',
})
export class searchlicensePage implements OnInit {
  private readonly common = inject(cmnServices);
  private readonly service = inject(licensebpservice);
  private readonly userDetails = this.common.getUserDetails();
  /**
   * Angular sets this only after ngOnInit, while the first search starts inside it. The list is
   * reached after the reply has been awaited, and the ?. covers the case that it is still not
   * there.
   */
  @ViewChild(SearchStatusPage) private readonly list?: SearchStatusPage;
  protected readonly offered = new OfferedLists();
  searchStatusList: LicenceRow[] = [];
  /**
   * Only the municipality is needed; the two numbers may stay empty. If the user's details hold no
   * ulbCode, it starts empty instead of undefined.
   */
  readonly form = new FormGroup({
    ulbCode: needed(this.userDetails.ulbCode ?? ''), licenseRegistrationNo: text(), tempRegistrationNo: text(),
  });

  ngOnInit(): void {
    this.common.translate();
    // Neither call is awaited: the search takes its municipality from the form and does not need
    // the options to have arrived.
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(this.common.langId));
    void this.onSearchClick();
  }

  async onSearchClick(): Promise<void> {
    const { userId } = this.userDetails;
    // The fixed values come after the form's, so they win over a control of the same name. The
    // user's id goes out as both portalUser and userId.
    const found = await this.common.waitFor(this.service.searchBpLicenseDetail(Object.assign(new LicenseBp(), {
      ...this.form.getRawValue(), portalUser: userId, userId, langId: LANG_ID, licenseRegistrationId: '0',
      serviceName: 'handleSearchLicenseRegistration',
    })));
    // No reply at all is handled like a refusal: the failure is told and the method ends before
    // the rows are touched, so the results of the last successful search stay.
    if (found?.result !== '1') {
      void this.common.tellFailure(found?.errorMsg);
      return;
    }
    this.searchStatusList = found.licensedetailslist;
    // Each label is a pair of English and Hindi, so index 0 or 1 picks one column: the second
    // label is 'License Registration Number' in English. The language is read here, so a later
    // change of language reaches the cards with the next search. Adding or moving a label shifts
    // the ones after it against the values of the row.
    this.list?.setSearchList(this.searchStatusList, LABELS.map((label) => label[this.common.isEnglish ? 0 : 1]));
  }
}
