/*
 * Searches the user's fire certificates by municipality and a few optional fields, and hands the
 * tapped one to the application page. A first search runs on opening with the user's own
 * municipality; later ones follow a click. search checks the form, sends the criteria and lets
 * processResponse show the rows. A tap fetches the whole certificate through processStatusList,
 * and processNextPage opens it or tells the failure. The municipality of the last successful
 * search is kept apart from the form, because the details have to be asked for where the row was
 * found.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { leadTo, leadToFound } from '../../common/nav/focus';
import { injectPageStack } from '../../common/nav/page-stack';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { findField } from '../../components/slides/find-field';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { FireEmergencyServicesBean, RenewFireNOC, RenewFireNOCRes, RenewalList } from '../../model/fire/fire-noc';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { FireNocService } from '../../services/fire/fire-noc.service';
import { SearchStatusPage } from '../common/search-status/search-status.page';
import { needed, text } from '../common/wizard/fields';

/** Lists the citizen's own fire certificates of a municipality; one that is tapped opens for its renewal. */
@Component({
  selector: 'page-renewfirenoc',
  imports: [Field, IonContent, NumberText, PageHeader, ReactiveFormsModule, SearchableChoice, SearchStatusPage,
    TranslatePipe],
  templateUrl: './renew-fire-noc.page.html',
})
export class RenewFireNOCPage implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly service = inject(FireNocService);
  private readonly userDetails = this.common.getUserDetails();
  /**
   * Not filled yet while ngOnInit runs. It is used only after an answer has been waited for and
   * accepted.
   */
  @ViewChild(SearchStatusPage) private readonly list!: SearchStatusPage;
  private readonly offered = new OfferedLists();
  protected readonly lists = this.offered.lists;
  /** Absent until the server has answered. */
  rows?: RenewFireNOCRes[];
  /** The list never shows its last label. */
  readonly labels = [...['APPLICATION_NUMBER', 'FIREEMERGENCYSERVICES_OWNERSHIP_TITLE', 'HALLBOOKING_FINAL_APPLICANTNAME',
    'MOBILE_NUMBER'].map((key) => this.common.translateKey(key)), 'hidden'];
  /** The municipality whose certificates are listed: another may be chosen already for the next search. */
  private searchedUlb = '';

  /**
   * Only the municipality is needed. It is preset from the user's details, so those have to be
   * read in a field above this one.
   */
  readonly form = new FormGroup({
    ulbCode: needed(this.userDetails.ulbCode ?? ''), fireAckNo: text(), ownershipTitle: text(),
    applicantName: text('', KelmoraValidators.validName),
    mobileNumber: text('', KelmoraValidators.validMobile),
  }) as FormGroup;

  ngOnInit(): void {
    this.common.translate();
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(this.common.langId));
    void this.search();
  }

  /**
   * The focus moves to the results only after a click; the search on opening leaves it where it
   * is.
   */
  async onSearchClick(): Promise<void> {
    if (await this.search()) {
      leadToFound(this.navCtrl.element, 'page-searchlist > *');
    }
  }

  /** True when a list has come. */
  private async search(): Promise<boolean> {
    // A faulty form sends nothing: the user is led to the field at fault, and earlier rows stay.
    const fault = this.common.check(this.form);
    if (fault) {
      leadTo(findField(this.navCtrl.element, fault.field ?? ''));
      return false;
    }
    const { userId, langId } = this.userDetails;
    // Fields left empty go out as null instead of an empty text. The fixed values come last and
    // would win over a field of the same name.
    const criteria = Object.assign(new RenewFireNOC(), Object.fromEntries(
      Object.entries(this.form.getRawValue()).map(([name, value]) => [name, value || null])), {
      plotArea: '0', renewSearch: '1', renewSite: '0', clerkSearch: '0', paymentSearch: '0', portalUser: userId,
      postCode: '10', langId, serviceName: 'handleGetSearchFireNoc',
    });
    // Shared through the common service: the application page starts a renewal with this
    // municipality unless the certificate names its own.
    this.common.setUlbCode(criteria.ulbCode!);
    const found = await this.common.waitFor(this.service.getRenewList(criteria));
    // Passes on the municipality that was sent, not the form's present value, which may have
    // changed during the wait.
    return this.processResponse(found, criteria.ulbCode!);
  }

  /**
   * No answer at all is treated like a refusal. In both cases the former rows and their
   * municipality stay together, so a tap on an old row still asks in the right place.
   */
  private processResponse(found: RenewalList | undefined, ulbCode: string): boolean {
    if (found?.result !== '1') {
      void this.common.tellFailure(found?.errorMsg);
      return false;
    }
    this.searchedUlb = ulbCode;
    this.rows = found.RenewFireNOCList;
    this.list.setSearchList(this.rows, this.labels);
    return true;
  }

  async processStatusList({ fireAckNo }: RenewFireNOCRes): Promise<void> {
    const { userId, langId } = this.userDetails;
    const certificate = await this.common.waitFor(this.service.getRenewDetails({
      modulePk: '10001153',
      fireemergencyservicesBean: {
        fireAckNo, plotArea: '0', renewSearch: '0', renewSite: '0', clerkSearch: '0', paymentSearch: '0',
      },
      langId, requestIdentifire: REQUEST_IDENTIFIER, ulbCode: this.searchedUlb, userId,
      serviceName: 'handleLoadRenewalFireNoc',
    }));
    // Filled in only where the number is missing or empty; one that the server sent is kept.
    if (certificate) {
      // It need not repeat its number.
      certificate.fireAckNo ||= fireAckNo;
    }
    await this.processNextPage(certificate);
  }

  private async processNextPage(certificate: FireEmergencyServicesBean | undefined): Promise<void> {
    // The parameter carries the name of the application page's own field, and a certificate in
    // that field is what makes the page a renewal. Without a certificate the failure is told with
    // no message from the server.
    if (certificate?.result === '1') {
      await this.common.tellUnlessOpened(
        this.navCtrl.push('FireNocPage', { fireemergencyservicesBean: certificate }));
    } else {
      void this.common.tellFailure(certificate?.errorMsg);
    }
  }
}
