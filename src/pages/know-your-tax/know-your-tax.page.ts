import { Component, OnInit, inject } from '@angular/core';
import { FormArray, FormControl, FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { injectPageStack } from '../../common/nav/page-stack';
import { BaseComponent } from '../../common/overlays/base.component';
import { rupees } from '../../common/util/rupees';
import { NumberText } from '../../components/field/number-text.directive';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { NETWORK, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { DropDown } from '../../model/common/drop-down';
import { ResultRecord } from '../../services/common/services/reply';
import { cmnServices } from '../../services/common/services/services.service';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { SALARY_SLABS, employerTax } from '../../services/know-your-tax/employer-tax';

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
  private readonly userDetails = this.common.getUserDetails();
  protected readonly rupees = rupees;

  taxtype: 'ec' | 'rc' = 'ec';
  ulbDropDown: DropDown[] = [];
  subcatDropDown: DropDown[] = [];
  readonly knowtaxFormec = new FormGroup({ ulbCode: needed(), subcategory: needed() });
  amount: number | string = 0;
  isAsking = false;
  /** Counts the questions: only the answer to the latest one is shown. */
  private question = 0;

  readonly slabs = SALARY_SLABS;
  readonly employees = new FormArray(SALARY_SLABS.map(() => new FormControl('', { nonNullable: true })));

  ngOnInit(): void {
    this.common.translate();
    void this.common.getUlbsToChoose().then((list) => (this.ulbDropDown = list));
    void this.common.getDropDownFromDB(this.common.langId, 'PFSNL_TAX_PROF_SUB_CAT_MST')
      .then((list) => (this.subcatDropDown = list));
  }

  /** The amount belongs to the category and the municipality that are chosen now. */
  async onSubCatSelect(): Promise<void> {
    const { ulbCode, subcategory } = this.knowtaxFormec.getRawValue();
    if (!subcategory) {
      return;
    }
    const question = ++this.question;
    this.amount = 0;
    this.isAsking = true;
    const answer = await this.navCtrl.answer<ResultRecord | null>(firstValueFrom(this.common.onSubmit({
      professionSubCatCode: subcategory,
      serviceName: 'handleGetSubCatFromProfCatCode',
      ...(ulbCode && { ulbCode }),
      langId: '1',
      userId: this.userDetails.userId,
      requestIdentifire: REQUEST_IDENTIFIER,
      receivedFrom: '3',
    }), { defaultValue: null }).then((reply) => reply ?? null));
    if (answer !== undefined && question === this.question) {
      this.isAsking = false;
      this.showAnswer(answer);
    }
  }

  onRCSelect(): void {
    this.showAlert('Your Tax', `Your Tax is ${rupees(employerTax(this.employees.getRawValue()))}`, 'ok');
  }

  private showAnswer(answer: ResultRecord | null): void {
    const amount = answer?.resultObj?.subCatList?.[0]?.[2];
    if (answer?.result === '1' && amount !== undefined && amount !== null) {
      this.amount = amount;
    } else {
      void this.common.tellFailure(answer?.errorMsg || (NETWORK.isNetworkAvailable ? undefined : 'NO_NETWORK'));
    }
  }
}

function needed(): FormControl<string> {
  return new FormControl('', { nonNullable: true, validators: [Validators.required] });
}
