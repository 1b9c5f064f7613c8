/*
 * Answers two questions about professional tax. For a profession, onSubCatSelect asks the server
 * with the category and the municipality in `knowtaxFormec`, and showAnswer puts the result into
 * `amount` or tells why there is none. For an employer, onRCSelect reckons the tax from the
 * numbers in `employees` without a request and tells it in a message. The `question` counter ties
 * a reply to the choice that caused it, because a citizen may choose again while an earlier
 * request is still running.
 */
import { Component, ElementRef, OnInit, inject } from '@angular/core';
import { FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { leadTo } from '../../common/nav/focus';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { rupees } from '../../common/util/rupees';
import { NumberText } from '../../components/field/number-text.directive';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { findField } from '../../components/slides/find-field';
import { NETWORK } from '../../config/common/common.config';
import { OfferedLists } from '../../services/common/services/offered-lists';
import { ResultRecord } from '../../services/common/services/reply';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { SALARY_SLABS, employerTax } from '../../services/know-your-tax/employer-tax';
import { professionIn } from '../../services/professional-tax/tax-look-ups';

/** What a profession or an employer pays in professional tax. */
@Component({
  selector: 'app-know-your-tax',
  imports: [Field, IonContent, NumberText, PageHeader, ReactiveFormsModule, SearchableChoice, TranslatePipe],
  templateUrl: './know-your-tax.page.html',
  styleUrl: './know-your-tax.css',
})
export class KnowYourTaxPage extends BaseComponent implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly offered = new OfferedLists();
  readonly lists = this.offered.lists;
  protected readonly rupees = rupees;

  taxtype: 'ec' | 'rc' = 'ec';
  /**
   * Both fields carry the required rule, but onSubCatSelect demands the category alone: without a
   * municipality the request goes out and leaves `ulbCode` away.
   */
  readonly knowtaxFormec = new FormGroup({ ulbCode: needed(), subcategory: needed() });
  amount: number | string = 0;
  isAsking = false;
  /** Counts the questions: only the answer to the latest one is shown. */
  private question = 0;

  readonly slabs = SALARY_SLABS;
  /** How many are paid in each range, by the range's key. */
  readonly employees = new FormGroup(Object.fromEntries(SALARY_SLABS
    .map(({ label }) => [label, new FormControl('', { nonNullable: true })])));

  ngOnInit(): void {
    this.common.translate();
    void this.offered.load('ulbCode', () => this.common.getUlbsToChoose());
    void this.offered.load('subcategory', () =>
      this.common.getDropDownFromDB(this.common.langId, 'PFSNL_TAX_PROF_SUB_CAT_MST'));
  }

  /** The amount belongs to the category and the municipality that are chosen now. */
  async onSubCatSelect(): Promise<void> {
    // Without a category there is nothing to ask, so the amount that is shown stays as it is.
    const { ulbCode, subcategory } = this.knowtaxFormec.getRawValue();
    if (!subcategory) {
      return;
    }
    // With two quick choices the first question is number 1 and the second number 2. When the
    // reply to 1 arrives, the counter stands at 2, so the reply is dropped and `isAsking` stays
    // true until the second one comes.
    const question = ++this.question;
    this.amount = 0;
    this.isAsking = true;
    // A stream that ends without a value and an empty reply both become null, which counts as a
    // failure to be told. That keeps undefined free for navCtrl.answer itself, and undefined is
    // passed over in silence.
    const answer = await this.navCtrl.answer<ResultRecord | null>(firstValueFrom(this.common.onSubmit({
      professionSubCatCode: subcategory,
      serviceName: 'handleGetSubCatFromProfCatCode',
      ...(ulbCode && { ulbCode }),
      receivedFrom: '3',
    }), { defaultValue: null }).then((reply) => reply ?? null));
    if (answer !== undefined && question === this.question) {
      this.isAsking = false;
      this.showAnswer(answer);
    }
  }

  /** What is no number makes no sum: its field says so. */
  onRCSelect(): void {
    // The controls are built without validators, so what makes one invalid comes from outside this
    // group. The first wrong range in the order of the slabs is the one that is led to.
    this.employees.markAllAsTouched();
    const wrong = this.slabs.find(({ label }) => this.employees.controls[label].invalid);
    if (wrong) {
      // The timeout lets the view take in the touched state before the field is looked up.
      setTimeout(() => leadTo(findField(this.host, wrong.label)));
      return;
    }
    const tax = rupees(employerTax(this.employees.getRawValue()));
    void this.common.tell(this.common.translateKey('YOUR_TAX_IS', [tax]), 'YOUR_TAX');
  }

  private showAnswer(answer: ResultRecord | null): void {
    // The amount is the third entry of the profession. An amount of 0 is a valid answer, which is
    // why undefined and null are tested by name instead of testing for a falsy value.
    const amount = professionIn(answer?.resultObj ?? {})?.[2];
    if (answer?.result === '1' && amount !== undefined && amount !== null) {
      this.amount = amount;
    } else {
      // The server's own message comes first; without one, a missing network is named, and
      // otherwise tellFailure gets no text. The amount stays at the 0 that was set before asking.
      void this.common.tellFailure(answer?.errorMsg || (NETWORK.isNetworkAvailable ? undefined : 'NO_NETWORK'));
    }
  }
}

/**
 * Being non-nullable, the control goes back to an empty string on a reset, so its value is a
 * string at all times.
 */
function needed(): FormControl<string> {
  return new FormControl('', { nonNullable: true, validators: [Validators.required] });
}
