/*
 * Builds a search form from small tables of fields and sends what was typed to the marriage search
 * service. The same tables drive the template and the form group, so inputs and controls can't
 * drift apart. A submit passes through the form check and the period check, becomes a request in
 * which blanks are null, and ends either on the result page or in a failure message. The
 * municipality that was chosen is also stored in the common service on the way.
 */
import { Component, OnInit, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { injectPageStack } from '../../common/nav/page-stack';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { LANG_ID } from '../../config/common/common.config';
import { MarriageSearchreq } from '../../model/marriage/marriage';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { periodFault } from '../../services/marriage/marriage-rules';
import { MarriageSearchService } from '../../services/marriage/marriage-search.service';
import { acceptOn } from '../common/wizard/accept';
import { needed, text } from '../common/wizard/fields';

/**
 * Pairs of control name and label key. A pair added here gets both its control and its input,
 * since the form group and the template loop over the same table.
 */
const NUMBERS = [['marriageRegNo', 'MARRIAGE_REGISTRATION_NUM'], ['applicationNumber', 'APPLICATION_NUMBER']];
/**
 * Kept apart from `NUMBERS` because these controls also get the `validName` check, and their
 * inputs stop at 50 characters.
 */
const NAMES = [['groomNameEng', 'BRIDEGROOM_FULLNAME'], ['groomGarNameEng', 'BRIDEGROOM_PARENTS_FULLNAME'],
  ['brideNameEng', 'BRIDE_FULLNAME'], ['brideGarNameEng', 'BRIDE_PARENTS_FULLNAME']];
/**
 * Both days are built with `needed()`, unlike the other tables, so a search can't go out without a
 * period.
 */
const DAYS = [['frommarriageDate', 'MARRIAGE_DATE_FROM'], ['tomarriageDate', 'MARRIAGE_DATE_TO']];

/** Looks for registered marriages of a municipality. */
@Component({
  selector: 'page-marriagesearch',
  imports: [Field, IonContent, NumberText, PageHeader, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  template: `
    <app-page-header [heading]="'SEARCH_DETAILS' | translate"></app-page-header>
    <ion-content>
      <form class="page" [formGroup]="form" (submit)="$event.preventDefault(); onSearchClick()">
        <div class="card">
          <app-field [label]="'ULB' | translate" [control]="form.controls['ulbCode']" required>
            <app-searchable-choice formControlName="ulbCode" [options]="offered.lists['ulbCode']">
            </app-searchable-choice></app-field>
          @for (field of numbers; track field[0]) {
            <app-field [label]="field[1] | translate" [control]="form.controls[field[0]]">
              <input [formControlName]="field[0]"></app-field>
          }
          <app-field [label]="'APPLICANT_MOBILE' | translate" [control]="form.controls['applicantMob']"
            holds="mobile"><input formControlName="applicantMob" type="tel" appNumber="figures"></app-field>
          @for (field of names; track field[0]) {
            <app-field [label]="field[1] | translate" [control]="form.controls[field[0]]"
              [message]="'VALID_NAME' | translate: [field[1] | translate]">
              <input [formControlName]="field[0]" maxlength="50"></app-field>
          }
          @for (field of days; track field[0]) {
            <app-field [label]="field[1] | translate" [control]="form.controls[field[0]]" required>
              <input type="date" [formControlName]="field[0]"></app-field>
          }
          <button type="submit" class="button wide">{{ 'RENEWSHOPS_EST_SEARCH' | translate }}</button>
        </div>
      </form>
    </ion-content>
  `,
})
export class MarriageSearchPage implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly service = inject(MarriageSearchService);
  /**
   * Has to stand above `form`: field initializers run from top to bottom, and the form takes its
   * first `ulbCode` from here.
   */
  private readonly userDetails = this.common.getUserDetails();
  protected readonly numbers = NUMBERS;
  protected readonly names = NAMES;
  protected readonly days = DAYS;
  readonly offered = new OfferedLists();

  /**
   * The cast is there because names that come out of `Object.fromEntries` are unknown to the
   * compiler; a misspelt control name shows only at run time.
   */
  readonly form = new FormGroup({
    ulbCode: needed(this.userDetails.ulbCode ?? ''),
    ...Object.fromEntries(NUMBERS.map(([name]) => [name, text()])),
    applicantMob: text('', KelmoraValidators.validMobile),
    ...Object.fromEntries(NAMES.map(([name]) => [name, text('', KelmoraValidators.validName)])),
    ...Object.fromEntries(DAYS.map(([name]) => [name, needed()])),
  }) as FormGroup;

  ngOnInit(): void {
    this.common.translate();
    // Not awaited: the form can be used while the list of municipalities is still on its way.
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(this.common.langId));
  }

  async onSearchClick(): Promise<void> {
    // `periodFault` is asked only when `check` finds nothing, so one fault at a time reaches
    // `acceptOn`.
    if (!acceptOn(this.navCtrl, this.common, this.common.check(this.form) ?? periodFault(this.form.value))) {
      return;
    }
    const { ulbCode } = this.form.value;
    const { userId, userName } = this.userDetails;
    // A blank field goes out as null, not as an empty text: `['marriageRegNo', '']` becomes
    // `['marriageRegNo', null]`, while a typed `'52'` stays `'52'`.
    const typed = Object.entries(this.form.getRawValue()).map(([name, value]) => [name, value || null]);
    // Set before the request, so the choice stays in the common service even when the search finds
    // nothing.
    this.common.setUlbCode(ulbCode);
    // Later sources win in `Object.assign`: the typed values replace the defaults of the model,
    // and the fixed values at the end can't be replaced by a control of the same name.
    const criteria = Object.assign(new MarriageSearchreq(), Object.fromEntries(typed), {
      serviceName: 'handleSearchPortalMarriageRegRequest', userId, createdBy: userId, langId: LANG_ID, userName,
    });
    const found = await this.common.waitFor(this.service.searchMarriageDtls(criteria));
    // A strict comparison with the number 1; a missing answer and a text `'1'` both end in the
    // failure branch.
    if (found?.result === 1) {
      await this.navCtrl.push('MarriageDetailSearchPage', { marrigedataList: found.marrigedataList, ulbCode });
    } else {
      void this.common.tellFailure(found?.errorMsg);
    }
  }
}
