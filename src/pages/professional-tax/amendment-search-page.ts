import { Directive, OnInit, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { injectPageStack } from '../../common/nav/page-stack';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../../services/common/http/backend';
import { cmnServices } from '../../services/common/services/services.service';
import { Amendment, registrationOf, searchRequest, yearsOf } from '../../services/professional-tax/amendments';
import { needed } from '../common/wizard/fields';

/** Finds the registration that is to be changed and opens the form of the change with it. */
@Directive()
export abstract class AmendmentSearchPage implements OnInit {
  private readonly navCtrl = injectPageStack();
  private readonly common = inject(cmnServices);
  private readonly userDetails = this.common.getUserDetails();

  abstract readonly title: string;
  abstract readonly amendment: Amendment;
  /** Name of the page that opens. */
  protected abstract readonly formPage: string;
  ulbs: DropDown[] = [];

  readonly form = new FormGroup({
    ulbCode: needed(this.userDetails.ulbCode ?? ''), pfsnlTaxNo: needed(), professionType: needed('1'),
  }) as FormGroup;

  ngOnInit(): void {
    this.common.translate();
    void this.common.getulbFromDB(this.userDetails.langId ?? '1').then((list) => (this.ulbs = list));
  }

  async onSubmit(): Promise<void> {
    if (!this.common.validateFormGroup(this.form)) {
      return;
    }
    const inputs: Reply = this.form.getRawValue();
    this.common.setUlbCode(String(inputs['ulbCode']));
    const answer = await this.common.ask(searchRequest(this.amendment, inputs, this.userDetails.userId));
    const registration = answer && registrationOf(this.amendment, answer.resultObj);
    if (registration) {
      await this.navCtrl.push(this.formPage, { registration, years: yearsOf(answer.resultObj) });
    } else if (answer) {
      void this.common.tellFailure();
    }
  }
}
