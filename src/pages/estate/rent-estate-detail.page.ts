/*
 * Shows a rent agreement in six slides, from the unit's details through the contact fields and the
 * monthly dues to the amount to be paid. The inherited ngOnInit calls found once and builds the
 * record, the dues and the contact form from it. Ticking and payment run in the base class with
 * the settings given here, while this class adds the checks that hold the citizen on a slide.
 */
import { Component } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { PageHeader } from '../../components/header/page-header.component';
import { FormSlide, FormSlides } from '../../components/slides/form-slides.component';
import { SlideButtons } from '../../components/slides/slide-buttons.component';
import { EstateRecord, EstateRentPaymentDetailsBean } from '../../model/estate/estate';
import { ResultRecord } from '../../services/common/services/reply';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { RENT } from '../../services/estate/estate-payment';
import { ADDRESS, DuesSlide, EstateDuesPage, Line } from './estate-dues-page';

/** The unpaid months of an estate unit's rent. */
@Component({
  selector: 'page-rent-estate-detail',
  imports: [Field, FormSlide, FormSlides, IonContent, NumberText, PageHeader, ReactiveFormsModule, SlideButtons,
    TranslatePipe],
  templateUrl: './estate-dues.page.html',
  styleUrl: './estate.css',
})
export class RentEstateDetailPage extends EstateDuesPage {
  /** The search's answer. */
  rentPaymentDetailsBean?: ResultRecord;
  readonly title = 'RENT_ESTATE_UNIT';
  readonly emailKey = 'emailid';
  /**
   * The base class writes today's date into this field on opening and again just before payment,
   * and the slide with the amounts shows it.
   */
  readonly dayKey = 'rentPaymentDate';
  protected readonly kind = RENT;

  /**
   * The inherited forward picks the entry at the index of the active slide, so the order here has
   * to be the order of the slides on screen.
   */
  readonly parts: DuesSlide[] = [
    { heading: 'ESTATE_DETAIL', lines: [
      ['AGMENT_START_DATE', 'aStartDate', 'day'], ['AGMENT_END_DATE', 'aEndDate', 'day'],
      ['TENEMENT_NUMBER', 'tenementNo']] },
    { heading: 'ESTATE_ADD', lines: ADDRESS },
    { heading: 'TENANT_DETAIL', lines: [['FIRM_NAME', 'firmName'], ['TENANT_NAME', 'tenantName']], below: 'contact' },
    { heading: 'RENT_DETAIL', lines: [], below: 'dues' },
    { heading: 'EST_AMOUNT_PAY', lines: [
      ['DUE_RENT', 'dueRent', 'amount'], ['CGST', 'cgstTotal', 'amount'], ['SGST', 'sgstTotal', 'amount'],
      ['PENALTY', 'penaltyCalc', 'amount'], ['RENT_PAY_DATE', 'rentPaymentDate', 'day'],
      ['TOTAL_AMT_PAY', 'totalAmountPayable', 'amount']] },
    { heading: 'AMOUNT_TO_PAY', lines: [['AMOUNT_TO_PAY', 'amtTopay', 'amount']] },
  ];
  /**
   * 'monthName-year' names two fields, which the base class translates one by one and joins: texts
   * April and 2024 give April-2024.
   */
  readonly dueLines: Line[] = [
    ['FIN_YEAR', 'finYear'], ['RENT_YEAR', 'monthName-year'], ['RENT_AMT', 'renAmt', 'amount'],
    ['PENALTY', 'penalty', 'amount'], ['RENT_TOTAL_AMT', 'totalAmtToPay', 'amount'], ['DUE_DATE', 'dueDate', 'day'],
  ];

  protected found(): EstateRecord {
    const record: EstateRecord = this.rentPaymentDetailsBean?.resultObj ?? new EstateRentPaymentDetailsBean();
    // This writes into the search's own object, not into a copy. The dates are stored under new
    // names because the slide lines read aStartDate and aEndDate, and a value that yields no day
    // becomes ''.
    return Object.assign(record, {
      aStartDate: this.isoDay(record['agremntStartDate']),
      aEndDate: this.isoDay(record['agremntEndDate']),
      langId: '1',
      userId: this.userDetails.userId,
    });
  }

  protected override faultOn(part: DuesSlide): string | undefined {
    if (part.below === 'contact') {
      // Fields that the citizen has passed over count as touched from here on, so errors that wait
      // for that state can appear.
      this.contact.markAllAsTouched();
      return this.contact.invalid ? 'CORRECT_ALL' : undefined;
    }
    // run is the number of ticked dues, so 0 on the slide with the dues keeps the citizen there,
    // while 1 or more gives undefined and lets forward go on.
    return part.below === 'dues' && !this.run ? 'SELECT_RENT' : undefined;
  }
}
