/*
 * Turns a typed number into a question to the server and hands what is found to the page of the
 * change. A subclass supplies the amendment, which shapes the question and the reading of the
 * answer, and the name of the page to open.
 */
import { Directive, OnInit, inject } from '@angular/core';
import { FormControl } from '@angular/forms';
import { injectPageStack } from '../../common/nav/page-stack';
import { Answer } from '../../components/field/radio-choice.component';
import { TypedNumber } from '../../components/number-search/number-search.component';
import { cmnServices } from '../../services/common/services/services.service';
import {
  Amendment, registrationOf, searchRequest, withAsked, yearsOf,
} from '../../services/professional-tax/amendments';

/** Finds the registration that is to be changed and opens the form of the change with it. */
@Directive()
export abstract class AmendmentSearchPage implements OnInit {
  private readonly navCtrl = injectPageStack();
  protected readonly common = inject(cmnServices);
  private readonly userDetails = this.common.getUserDetails();

  abstract readonly title: string;
  abstract readonly amendment: Amendment;
  /** Name of the page that opens. */
  protected abstract readonly formPage: string;
  protected readonly professionTypes: Answer[] = [['1', 'ORGANIZATION_FIRM'], ['0', 'EMPLOYEE']];
  readonly professionType = new FormControl('1');

  ngOnInit(): void {
    this.common.translate();
  }

  async onSubmit({ ulbCode, number }: TypedNumber): Promise<void> {
    // Comes before the form page is opened, because that page reads the municipality from here
    // once, when it is made.
    this.common.setUlbCode(ulbCode);
    const inputs = { ulbCode, pfsnlTaxNo: number, professionType: this.professionType.value };
    const answer = await this.common.ask(
      searchRequest(this.amendment, inputs, this.userDetails.userId), { page: this.navCtrl });
    const registration = answer && registrationOf(this.amendment, answer.resultObj);
    if (registration) {
      // The keys are the names of the fields that AmendmentPage fills its form from.
      await this.navCtrl.push(this.formPage, {
        registration: withAsked(registration, this.amendment, inputs), years: yearsOf(answer.resultObj),
      });
    } else if (answer) {
      // Reached when an answer came but held no registration; without an answer nothing is added
      // here.
      void this.common.tellFailure();
    }
  }
}
