/*
 * Shows a hoarding's contract in five slides and lets the citizen pay its instalments from the
 * oldest on. The record that the base class builds from found is shared by all steps: the slides
 * show it, the answer about the discount is written into it, and payFault weighs it against the
 * ticked instalments before anything is paid.
 */
import { Component, OnInit } from '@angular/core';
import { ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { Field } from '../../components/field/field.component';
import { NumberText } from '../../components/field/number-text.directive';
import { PageHeader } from '../../components/header/page-header.component';
import { FormSlide, FormSlides } from '../../components/slides/form-slides.component';
import { SlideButtons } from '../../components/slides/slide-buttons.component';
import { EstateDetailsBean, EstateRecord } from '../../model/estate/estate';
import { Fault } from '../../services/common/services/fault';
import { ResultRecord } from '../../services/common/services/reply';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { discountFault } from '../../services/estate/dues';
import { INSTALMENTS } from '../../services/estate/estate-payment';
import { ADDRESS, DuesSlide, EstateDuesPage, Line } from './estate-dues-page';

/** The unpaid instalments of a hoarding's contract, less what the municipality gives off. */
@Component({
  selector: 'page-rent-ulb-hoarding-detail',
  imports: [Field, FormSlide, FormSlides, IonContent, NumberText, PageHeader, ReactiveFormsModule, SlideButtons,
    TranslatePipe],
  templateUrl: './estate-dues.page.html',
  styleUrl: './estate.css',
})
export class RentULBHoardingDetailPage extends EstateDuesPage implements OnInit {
  /** The search's answer. */
  estatePayDetailBean?: ResultRecord;
  readonly title = 'RENTING_HOARDING_ULB';
  readonly emailKey = 'emailId';
  /**
   * This names both the form control and the field of the record, and it is written differently
   * from the rent page's emailid, so the two can't be swapped.
   */
  readonly dayKey = 'currentDate';
  protected readonly kind = INSTALMENTS;

  /**
   * This page has no faultOn of its own, so forward isn't held back by the contact fields or by a
   * missing tick. Both are checked in proceedToPay, which then shows the field at fault.
   */
  readonly parts: DuesSlide[] = [
    { heading: 'INSTALLMENT_DETAIL', lines: [
      ['FIRM_NAME', 'firmName'], ['CONTRACT_START_DATE', 'cStartDate', 'day'], ['CONTRACT_END_DATE', 'cEndDate', 'day'],
      ...ADDRESS] },
    { heading: 'PERSON_DETAIL', lines: [['PERSON_NAME', 'autherisedName']], below: 'contact' },
    { heading: 'INSTALLMENT_DETAIL', lines: [], below: 'dues' },
    { heading: 'EST_AMOUNT_PAY', lines: [
      ['INSTALLMENT_AMOUNT', 'dueRent', 'amount'], ['ULB_DISC', 'ulbDiscount', 'amount'], ['CGST', 'cgstTotal', 'amount'],
      ['SGST', 'sgstTotal', 'amount'], ['TOTAL_TAX', 'taxCalc', 'amount'], ['PENALTY', 'penaltyCalc', 'amount'],
      ['INSTALLMENT_PAY_DATE', 'currentDate', 'day'], ['TOTAL_AMT_PAY', 'totalAmountPayable', 'amount']] },
    { heading: 'AMOUNT_TO_PAY', lines: [['AMOUNT_TO_PAY', 'amtTopay', 'amount']] },
  ];
  readonly dueLines: Line[] = [
    ['INSTALLMENT_NUMBER', 'instalmntNumber'], ['INSTALLMENT_AMOUNT', 'instalmnttotalAmount', 'amount'],
    ['PENALTY', 'penalty', 'amount'], ['DUE_DATE', 'dueDate', 'day'],
  ];

  override ngOnInit(): void {
    // This has to come first: until it has run, the record is empty and the discount would be
    // asked for without contract number and municipality.
    super.ngOnInit();
    void this.getDiscount();
  }

  protected found(): EstateRecord {
    // The answer is copied into a new bean, so the assignments below leave the search's own object
    // as it was. Object.assign skips an undefined source, so a page opened without an answer still
    // gets a record.
    const record: EstateRecord = Object.assign(new EstateDetailsBean(), this.estatePayDetailBean?.resultObj);
    return Object.assign(record, {
      cStartDate: this.isoDay(record['contractStartDate']),
      cEndDate: this.isoDay(record['contractEndDate']),
    });
  }

  /** Without an answer the discount stays that of the search; an answer without a figure means that there is none. */
  private async getDiscount(): Promise<void> {
    // The record's ulbCode was filled by the base class, from UlbCode in the search's answer or
    // else from the municipality in use.
    const answer = await this.common.ask({
      contractNumber: this.record['contractNumber'],
      serviceName: 'getDiscountDtls',
      receivedFrom: '3',
      ulbCode: this.record['ulbCode'],
    }, { quiet: true });
    if (answer) {
      // With 100 from the search, an answer whose res is 150 sets 150, an answer without resultObj
      // sets undefined, and no answer at all leaves 100.
      this.record['ulbDiscount'] = answer.resultObj?.res;
    }
  }

  protected override payFault(): Fault | undefined {
    // Called only when at least one due is ticked, and before the contact fields are checked, so a
    // fault here is the one the citizen sees first. With run at 2 the slice holds the first two
    // dues.
    return discountFault(this.dues.slice(0, this.run), this.record);
  }
}
