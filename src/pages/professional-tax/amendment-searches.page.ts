/*
 * Five search pages that differ in three values each and take the rest of their behaviour from
 * AmendmentSearchPage. They share a single template, so a change in amendment-search.page.html
 * shows on all five. Each subclass gives the heading as a translation key, the amendment it
 * searches for, and the name of the form page that belongs to it. That name is plain text and not
 * a class reference, so the compiler does not notice when a page class is renamed.
 */
import { Component } from '@angular/core';
import { IonContent } from '@ionic/angular';
import { RadioChoice } from '../../components/field/radio-choice.component';
import { PageHeader } from '../../components/header/page-header.component';
import { NumberSearch } from '../../components/number-search/number-search.component';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import {
  BANK_DETAILS, CANCELLATION, CATEGORY, EXEMPTION, NAME_AND_ADDRESS,
} from '../../services/professional-tax/amendments';
import { AmendmentSearchPage } from './amendment-search-page';

/**
 * One list for all five pages, because they render the same template: whatever that template uses
 * has to be imported by each of them.
 */
const PIECES = [IonContent, NumberSearch, PageHeader, RadioChoice, TranslatePipe];

@Component({
  selector: 'page-bankdetailsupdatesearch', imports: PIECES, templateUrl: './amendment-search.page.html',
})
export class bankdetailsupdatesearchPage extends AmendmentSearchPage {
  readonly title = 'BANK_DETAIL_UPDATE';
  readonly amendment = BANK_DETAILS;
  protected readonly formPage = 'bankdetailsupdatePage';
}

@Component({ selector: 'page-categoryupdatesearch', imports: PIECES, templateUrl: './amendment-search.page.html' })
export class categoryupdatesearchPage extends AmendmentSearchPage {
  readonly title = 'APP_PROF_CAT_UPDATE';
  readonly amendment = CATEGORY;
  /**
   * Has to match the class name letter for letter: categoryupdateformPage carries "form" in it,
   * which the names beside it do not.
   */
  protected readonly formPage = 'categoryupdateformPage';
}

@Component({ selector: 'page-exemptionsearch', imports: PIECES, templateUrl: './amendment-search.page.html' })
export class exemptionsearchPage extends AmendmentSearchPage {
  readonly title = 'EXEMPTION';
  readonly amendment = EXEMPTION;
  protected readonly formPage = 'exemptionPage';
}

@Component({
  selector: 'page-nameaddressupdatesearch', imports: PIECES, templateUrl: './amendment-search.page.html',
})
export class nameaddressupdatesearchPage extends AmendmentSearchPage {
  readonly title = 'APP_NAME_ADD_UPDATE';
  readonly amendment = NAME_AND_ADDRESS;
  protected readonly formPage = 'nameaddressupdatePage';
}

@Component({
  selector: 'page-registrationcancellationsearch', imports: PIECES, templateUrl: './amendment-search.page.html',
})
export class registrationcancellationsearchPage extends AmendmentSearchPage {
  readonly title = 'REG_CANCEL';
  readonly amendment = CANCELLATION;
  protected readonly formPage = 'registrationcancellationPage';
}
