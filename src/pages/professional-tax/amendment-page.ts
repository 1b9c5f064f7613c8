import { Directive, OnInit, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { stateToday, toIsoDay } from '../../common/util/days';
import { isSame } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../../services/common/http/backend';
import { LookUp } from '../../services/common/services/look-up';
import { Amendment, amendmentRecord } from '../../services/professional-tax/amendments';
import { TaxRequests } from '../../services/professional-tax/tax-requests';
import { fieldsOf } from '../common/wizard/form-rows';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';

/** Changes a registration that was found. The form is filled from it, and only what the change is about is sent. */
@Directive()
export abstract class AmendmentPage extends WizardPage implements OnInit {
  private readonly requests = inject(TaxRequests);
  protected readonly userDetails = this.common.getUserDetails();
  /** The municipality in which it was found. */
  protected readonly ulbCode = this.common.getUlbCode();

  /** What the search has found, and the financial years that it offers. */
  registration: Reply = {};
  years: DropDown[] = [];

  protected abstract readonly amendment: Amendment;

  override ngOnInit(): void {
    super.ngOnInit();
    this.form.patchValue(this.registration);
    // A year that is not on offer would go out unseen.
    const { finYear } = this.form.controls;
    if (finYear && !this.years.some(({ dropdownId }) => isSame(dropdownId, finYear.value))) {
      finYear.setValue('');
    }
  }

  get today(): string {
    return toIsoDay(stateToday());
  }

  /** Another page may have been in another municipality meanwhile. */
  protected override lookUp(lookUp: LookUp, group?: FormGroup): Promise<Reply | undefined> {
    this.common.setUlbCode(this.ulbCode);
    return super.lookUp(lookUp, group);
  }

  /** What the record says beside its listed fields. */
  protected extras(): Reply {
    return {};
  }

  protected async save(checklistId?: string): Promise<SaveOutcome | undefined> {
    const { bean, service, number } = this.amendment.save;
    const record = {
      ...amendmentRecord(this.amendment, { ...this.registration, ...fieldsOf(this.form) }), ulbCode: this.ulbCode,
      userId: this.userDetails.userId, checklistId, ...this.extras(),
    };
    const saved = await firstValueFrom(this.requests.save(bean, record, service, number), { defaultValue: undefined });
    return saved && { ...saved, number: saved.ackReceiptNo };
  }
}
