/*
 * Takes the answer with one enrolment, shows its fields in two steps and starts the payment.
 * ngOnInit turns the answer into ecpaymentBean and the year cards, so ecPaymentTxnBean has to be
 * set before it runs. The template reads the fields through the lines in steps and the helper
 * shown, viewBreakup passes the year cards to a page of their own, and proceedToPay hands the
 * paying amount on with PaymentURL.
 */
import { AfterViewInit, Component, OnInit, ViewChild, inject } from '@angular/core';
import { IonContent, IonFab, IonFabButton, IonIcon } from '@ionic/angular';
import { addIcons } from 'ionicons';
import { arrowBack, arrowForward, checkmark } from 'ionicons/icons';
import { isAmount } from '../../config/common/amount-fields.config';
import { APPLICATIONID } from '../../config/common/common.config';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { rupees } from '../../common/util/rupees';
import { PageHeader } from '../../components/header/page-header.component';
import { FormSlide, FormSlides } from '../../components/slides/form-slides.component';
import { ECPaymentBean } from '../../model/payments/payment';
import { toPay } from '../../services/common/services/payment-tap';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { CardRow } from '../common/search-status/card-lines';

/**
 * The field is tied to ECPaymentBean, so renaming a property there breaks the build here rather
 * than leaving a line blank.
 */
type Line = [field: keyof ECPaymentBean, label: string];

const APPLICANT: Line[] = [
  ['applFirstName', 'APPLICANTREGISTRATION_APPLICANT_FIRST_NAME'],
  ['estblismntName', 'APPLICANTREGISTRATION_ESTABLISHMENT_NAME'],
  ['tenementNumber', 'APPLICANTREGISTRATION_TENEMENT_NUMBER'],
  ['mobileNo', 'MOBILE_NUMBER'],
  ['mailId', 'EMAIL'],
];
const AMOUNTS: Line[] = [
  ['totalTaxAmount', 'TAX_AMT'],
  ['totalPreviousInterest', 'PRE_INTEREST'],
  ['totalInterest', 'INTEREST'],
  ['penalty', 'PENALTY'],
  ['noticeFee', 'CHEQUE_BOUNCE'],
  ['previousCreditAmount', 'PRE_CREDIT_AMT'],
  ['totalPayableAmount', 'PAYABLE_AMT'],
  ['payingAmount', 'PAYING_AMT'],
  ['outstandingAmount', 'OUTSTANDING_AMT'],
  ['creditAmount', 'CREDIT_AMT'],
];
/** The fields of a year, with their names in both languages. */
const YEAR = [
  ['finYear', 'Financial Year', 'वित्तीय वर्ष'],
  ['year', 'Year', 'साल'],
  ['taxAmount', 'Tax Amount', 'कर की राशि'],
  ['previousInterest', 'Previous Interest', 'पिछला ब्याज'],
  ['intrest', 'Interest', 'ब्याज'],
  ['penalty', 'Penalty', 'जुर्माना'],
  ['paymentDate', 'Due Date', 'अंतिम तारीख'],
];

/**
 * Fields that isAmount knows go through rupees, the others come back as they are. The template and
 * the year cards share this, so an amount looks the same in both.
 */
const shown = <T extends object>(record: T, field: keyof T & string) =>
  (isAmount(field) ? rupees(record[field]) : record[field]);

/** What is due on a professional-tax enrolment, to be looked through before it is paid. */
@Component({
  selector: 'page-ecpaymentdetail',
  imports: [FormSlide, FormSlides, IonContent, IonFab, IonFabButton, IonIcon, PageHeader, TranslatePipe],
  templateUrl: './ec-payment-detail.page.html',
  styleUrl: './payments.css',
})
export class ECPaymentDetailPage extends BaseComponent implements OnInit, AfterViewInit {
  private readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  @ViewChild(FormSlides) private readonly formSlides!: FormSlides;

  /** The answer that holds the enrolment, and the address where it is paid. */
  ecPaymentTxnBean?: { resultObj?: ECPaymentBean };
  PaymentURL = '';

  /**
   * Set in ngOnInit. With an answer it is the very object in resultObj, not a copy, so writing to
   * one changes the other.
   */
  ecpaymentBean!: ECPaymentBean;
  paymentTxnList: CardRow[] = [];
  position = 0;
  /**
   * A template reaches members of its class only, so the function of the module is handed through
   * here.
   */
  protected readonly shown = shown;
  readonly steps: { title: string; lines: Line[] }[] = [
    { title: 'FIREEMERGENCYSERVICES_APPLICANT_DETAILS', lines: APPLICANT },
    { title: 'BAL_AMT_PAYABLE', lines: AMOUNTS },
  ];

  constructor() {
    super();
    addIcons({ arrowBack, arrowForward, checkmark });
  }

  /**
   * Without a record an empty bean takes its place and the list of years stays empty, so later
   * reads of ecpaymentBean still find an object.
   */
  ngOnInit(): void {
    const record = this.ecPaymentTxnBean?.resultObj;
    this.common.test(`ECPaymentBean Model ${record ? 'already' : 'not'} initilized`);
    this.ecpaymentBean = record ?? new ECPaymentBean();
    if (record) {
      // The whole amount due is what will be paid: with 1200 payable, payingAmount becomes 1200,
      // whatever the answer held there. proceedToPay reads it from the bean later, so this has to
      // come first.
      record.payingAmount = record.totalPayableAmount;
      this.formateBreakup();
    }
  }

  /**
   * The view child exists only once the view has been built; in ngOnInit formSlides would still be
   * undefined.
   */
  ngAfterViewInit(): void {
    this.initializeSlides(this.formSlides);
  }

  private formateBreakup(): void {
    // A missing list counts as no years, and empty entries are dropped because shown reads a field
    // from each one.
    const years = (this.ecpaymentBean.ecBalancePayableBeans ?? []).filter(Boolean);
    // Each year becomes a row with the keys of YEAR in that order, the same order from which
    // viewBreakup takes its labels. Other fields of the year are left behind.
    this.paymentTxnList = years.map((year) => Object.fromEntries(YEAR.map(([field]) => [field, shown(year, field)])));
  }

  viewBreakup(): void {
    // A list of cards leaves the last label out.
    const labels = (language: number) => [...YEAR.map((names) => names[language]), ''];
    void this.navCtrl.push('BalanceAmountListPage', {
      searchStatusList: this.paymentTxnList, searchLableList_en: labels(1), searchLableList_vd: labels(2),
    });
  }

  proceedToPay(): void {
    const { estblismntName, payingAmount } = this.ecpaymentBean;
    // The arguments go by position: the two undefined hold the places before the payment that
    // toPay builds.
    void this.common.intiatePaymentURL(this.PaymentURL, this.navCtrl, undefined, undefined, toPay(
      APPLICATIONID.PROFESSIONAL_APP_ID, this.common.translateKey('PROFESSIONAL_TAX_PAYMENT'), estblismntName, payingAmount));
  }
}
