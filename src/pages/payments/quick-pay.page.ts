import { Component, OnDestroy, OnInit, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, ValidatorFn, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { Observable, firstValueFrom } from 'rxjs';
import { isAmount } from '../../config/common/amount-fields.config';
import { APPLICATIONID } from '../../config/common/common.config';
import { PAYABLE_SERVICES, PayableService, payableService } from '../../config/module/payments/payable-services';
import { leadToFound } from '../../common/nav/focus';
import { injectPageStack } from '../../common/nav/page-stack';
import { showsAgain } from '../../common/nav/shown';
import { BaseComponent } from '../../common/overlays/base.component';
import { financialYearOf, stateToday } from '../../common/util/days';
import { Events } from '../../common/util/events';
import { amountOf, rupees } from '../../common/util/rupees';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { DropDown } from '../../model/common/drop-down';
import { QuickPayment, QuickPaymentResponse } from '../../model/payments/payment';
import { option } from '../../services/common/db/drop-down.service';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { PaymentPage } from '../../services/common/services/payment-page';
import { toPay } from '../../services/common/services/payment-tap';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { quickPayAddress } from '../../services/payments/payment-address';
import { PaymentService } from '../../services/payments/payment.service';
import { YearOfTax, yearsOfTax } from '../../services/payments/years-of-tax';
import { acceptOn } from '../common/wizard/accept';
import { needed } from '../common/wizard/fields';

const SHORTEST_TENEMENT_NUMBER = 5;

/** Finds what is due on a number, without a link to the profile, and pays it. */
@Component({
  selector: 'page-quickpay',
  imports: [Field, IonContent, NumberText, PageHeader, ReactiveFormsModule, SearchableChoice,
    TranslatePipe],
  templateUrl: './quick-pay.page.html',
  styleUrl: './payments.css',
})
export class QuickPayPage extends BaseComponent implements OnDestroy, OnInit {
  private readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  private readonly payments = inject(PaymentService);
  private readonly paymentPage = inject(PaymentPage);
  private readonly events = inject(Events);
  private readonly user = this.common.getUserDetails();
  /** The search whose answer counts. */
  private latest = 0;
  private isSearching = false;
  private isOutdated = false;
  /** What a search found can be paid once: then it is asked what is owed now. */
  private readonly outdated = () => {
    this.isOutdated ||= this.dataAvailable || this.isSearching;
    this.forget();
    void this.refresh();
  };
  private readonly cameBack = () => {
    this.mayBeOutdated = true;
    this.looking ??= this.lookAgain().finally(() => (this.looking = undefined));
  };
  /** Settles when it is known whether what was found still holds, or can't be known. */
  private looking?: Promise<void>;
  /** The citizen has been elsewhere, and no answer has come since. */
  private mayBeOutdated = false;

  /** The type with which the page opens. */
  applicationId?: string;

  readonly quickPayForm = new FormGroup({
    ulbCode: text(this.user.ulbCode, Validators.required),
    applicationType: text('', Validators.required),
    applicationNumber: text('', atMost(18)),
    tenementNumber: text('', atMost(12)),
    zone: text(),
    ward: text(),
    oldTenamentNumber: text(),
  });
  readonly typeList = PAYABLE_SERVICES.filter((service) => service.name)
    .map((service) => option(service.applicationId, this.common.translateKey(service.name!)));
  private readonly offered = new OfferedLists();
  readonly lists = this.offered.lists;
  /** The tenement number is typed; else it is put together from zone, ward and the old number. */
  isNew = true;
  found: QuickPaymentResponse = {};
  dataAvailable = false;
  yearBreakdown: YearOfTax[] = [];
  /** Where the portal tells how the payment has ended. */
  readonly contact = new FormGroup({
    mobile: needed(this.user.mobileNo, KelmoraValidators.validMobile),
    email: needed(this.user.emailId, KelmoraValidators.validEmail),
  });
  /** Where the language of the citizen stands in a pair of texts. */
  readonly language = this.common.isEnglish ? 0 : 1;
  protected readonly rupees = rupees;

  get service(): PayableService | undefined {
    return payableService(this.quickPayForm.value.applicationType);
  }

  get isPropertyTax(): boolean {
    return this.quickPayForm.value.applicationType === APPLICATIONID.PTAX_APP_ID;
  }

  protected shown(field: string): unknown {
    const value = this.found[field];
    return isAmount(field) ? rupees(value) : value;
  }

  ngOnInit(): void {
    this.events.subscribe('duesOutdated', this.outdated);
    this.events.subscribe('cameBack', this.cameBack);
    this.quickPayForm.patchValue({ applicationType: this.applicationId ?? '' });
    this.onUlbSelect();
    void this.offered.load('ulbCode', () => this.common.getUlbsToChoose());
  }

  private async refresh(): Promise<void> {
    if (await showsAgain(this.navCtrl.element) && this.isOutdated) {
      await this.searchApplication();
    }
  }

  /** It may have been paid elsewhere. Where nothing has changed, nothing changes for whoever reads it. */
  private async lookAgain(): Promise<void> {
    if (await showsAgain(this.navCtrl.element) && this.dataAvailable) {
      const search = this.latest;
      const found = await firstValueFrom(this.search(), { defaultValue: undefined });
      if (found && search === this.latest) {
        this.mayBeOutdated = false;
        if (!this.isAsFound(found)) {
          this.outdated();
        }
      }
    }
  }

  private isAsFound(found: QuickPaymentResponse): boolean {
    return JSON.stringify(found) === JSON.stringify(this.found);
  }

  ngOnDestroy(): void {
    this.latest++;
    this.events.unsubscribe('duesOutdated', this.outdated);
    this.events.unsubscribe('cameBack', this.cameBack);
  }

  // --- choices ---

  onUlbPicked(): void {
    this.clearValues();
    this.onUlbSelect();
  }

  onTypePicked(): void {
    this.clearValues();
  }

  /** What was found belongs to the number that was searched for. */
  forget(): void {
    this.latest++;
    this.isSearching = false;
    this.dataAvailable = false;
  }

  /** Something else will be searched for. */
  onChange(): void {
    this.isOutdated = false;
    this.forget();
  }

  clearValues(): void {
    this.onChange();
    this.quickPayForm.patchValue(
      { applicationNumber: '', tenementNumber: '', oldTenamentNumber: '', zone: '', ward: '' });
  }

  /** Zones and wards of the municipality, as the server names them. */
  onUlbSelect(): void {
    const { ulbCode } = this.quickPayForm.getRawValue();
    const { userId } = this.user;
    const load = (field: string, question: () => Observable<DropDown[] | undefined>) =>
      void this.offered.load(field, async () => (ulbCode ? firstValueFrom(question()) : []));
    load('zone', () => this.payments.getUlbZoneList(ulbCode, userId));
    load('ward', () => this.payments.getUlbWardList(ulbCode, userId));
  }

  /** Empty while a part of it is missing. */
  generateTenementNumber(): string {
    const { zone, ward, oldTenamentNumber } = this.quickPayForm.getRawValue();
    const old = oldTenamentNumber.trim();
    return zone && ward && old ? `${zone}${ward}${old}` : '';
  }

  // --- search ---

  disableButton(): boolean {
    const { service } = this;
    const [least, most] = service?.length ?? [0, 0];
    const { length } = this.number;
    const isWrong = this.isPropertyTax ? length < SHORTEST_TENEMENT_NUMBER : !length || length < least || length > most;
    return !service || isWrong;
  }

  /** As the server knows it. All letters of these numbers are capitals; only those of a property may be any. */
  private get number(): string {
    const { tenementNumber, applicationNumber } = this.quickPayForm.getRawValue();
    return !this.isPropertyTax ? applicationNumber.trim().toUpperCase()
      : this.isNew ? tenementNumber.trim() : this.generateTenementNumber();
  }

  validateFields(): boolean {
    const { service } = this;
    if (!acceptOn(this.navCtrl, this.common, this.common.check(this.quickPayForm, { only: ['ulbCode'] }))) {
      return false;
    }
    const isShort = this.number.length < (this.isPropertyTax ? SHORTEST_TENEMENT_NUMBER : 1);
    if (!service || isShort) {
      void this.common.tell(service?.noNumber ?? 'SELECT_APPLICATION_TYPE');
    }
    return !!service && !isShort;
  }

  async searchApplication(): Promise<void> {
    this.yearBreakdown = [];
    this.isOutdated = false;
    if (!this.validateFields()) {
      return;
    }
    this.forget();
    this.isSearching = true;
    const search = this.latest;
    const found = await this.common.waitFor(this.search());
    if (search !== this.latest) {
      return;
    }
    this.isSearching = false;
    if (found?.['result'] !== 1) {
      const reason = found?.['errorMsg'] || this.common.translateKey('ERROR_WHILE_PROCESS');
      void this.common.tell(String(reason), found ? 'Alert' : 'Error');
      return;
    }
    this.found = found;
    this.dataAvailable = true;
    this.mayBeOutdated = false;
    if (this.isPropertyTax) {
      await this.getPropertyTaxBifurcation();
    }
    leadToFound(this.navCtrl.element, '.found');
  }

  private search(): Observable<QuickPaymentResponse | undefined> {
    const { applicationId, search, numberField } = this.service!;
    return this.payments.getSearchForQuickPayment(Object.assign(new QuickPayment(), {
      ulbCode: this.quickPayForm.getRawValue().ulbCode,
      langId: this.user.langId,
      userId: this.user.userId,
      applicationId,
      [numberField]: this.number,
      ...(this.isPropertyTax && { zone: '-1', ward: '-1', oldTenamentNumber: '' }),
      serviceName: search,
    }));
  }

  /** What the tax of each year is made of; without an answer the rest can be paid all the same. */
  private async getPropertyTaxBifurcation(): Promise<void> {
    const answer = await this.common.ask({
      ulbCode: this.quickPayForm.getRawValue().ulbCode,
      langId: this.user.langId,
      serviceName: 'readPtFormBaseDataRefNumForQuickPay',
      tenementNumber: this.found['tenementNumber'],
      moduleId: 'PROPERTY_TAX',
    }, { quiet: true });
    this.yearBreakdown = yearsOfTax(answer?.resultObj['ptDuestable'], financialYearOf(stateToday()));
  }

  // --- payment ---

  /** What the portal's page will ask for. Where it has two names, the server need not fill both. */
  get amount(): unknown {
    return this.service?.amountKeys.map((key) => this.found[key]).find((amount) => amountOf(amount) !== undefined);
  }

  get isDue(): boolean {
    return (amountOf(this.amount) ?? 0) > 0;
  }

  async initiatePayment(): Promise<void> {
    if (!this.dataAvailable || !acceptOn(this.navCtrl, this.common, this.common.check(this.contact))) {
      return;
    }
    const { found } = this;
    const { mobile, email } = this.contact.getRawValue();
    const { ulbCode } = this.quickPayForm.getRawValue();
    const { applicationId = '', name = '' } = this.service ?? {};
    // A property that was found by its old number is known by its own one elsewhere.
    const number = (this.isPropertyTax && found['tenementNumber']) || this.number;
    const due = toPay(applicationId, this.common.translateKey(name), number, this.amount, ulbCode);
    const address = quickPayAddress(found, {
      ulbId: ulbCode,
      mobile: String(mobile),
      email: String(email),
      userId: this.user.userId,
    });
    if (await this.paymentPage.mayBegin(due) && await this.isStillOwed(found)) {
      void this.paymentPage.open(address, due);
    }
  }

  /** It may have been paid elsewhere, or in part, also while a question stood there. */
  private async isStillOwed(found: QuickPaymentResponse): Promise<boolean> {
    if (!this.dataAvailable) {
      // When the page of another due was left for this one, the search has only just begun anew.
      return this.isOutdated || this.isSearching;
    }
    if (this.looking) {
      await this.common.waitFor(this.looking);
    }
    if (this.mayBeOutdated) {
      await this.common.waitFor(this.lookAgain());
      if (this.mayBeOutdated) {
        void this.common.tellFailure();
      }
    }
    return this.dataAvailable && !this.mayBeOutdated && this.isAsFound(found);
  }
}

function text(value = '', ...validators: ValidatorFn[]): FormControl<string> {
  return new FormControl(value, { nonNullable: true, validators });
}

/** Blanks at the ends of a number don't count. */
function atMost(length: number): ValidatorFn {
  return ({ value }) => Validators.maxLength(length)(new FormControl(String(value).trim()));
}
