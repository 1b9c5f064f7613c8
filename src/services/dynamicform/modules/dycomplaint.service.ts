import { Injectable, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { HQR_ULB_CODE, STREET_LIGHTS_URL, URL_TARGET_SYSTEM } from '../../../config/common/common.config';
import { Device } from '../../../platform/device';
import { InAppBrowser } from '../../../platform/in-app-browser';
import { Toasts } from '../../common/services/toasts';
import { ComplaintService } from '../../complaint/complaint.service';
import { FIND_RESOLVER, resolverFault } from '../../complaint/resolver';
import { FormPage } from '../form-page';
import { FormRules, fill } from '../rule-tools';

const STREET_LIGHTS = '5';

/** The rules of the form that lodges a complaint. */
@Injectable()
export class DyComplaintService extends FormRules {
  private readonly complaints = inject(ComplaintService);
  private readonly browser = inject(InAppBrowser);
  private readonly device = inject(Device);
  private readonly toasts = inject(Toasts);

  override onPageLoad(form: FormGroup, page: FormPage): void {
    super.onPageLoad(form, page);
    // Another number would not be kept: the account's own is the one that goes out.
    if (this.ownNumber) {
      page.disbleControl(['mobileNo']);
    }
  }

  private get ownNumber(): string | undefined {
    return this.common.getUserDetails().mobileNo;
  }

  /** Only headquarters resolve everybody's categories. The form itself empties what hangs on another city. */
  setCategoryForHQR(): void {
    const categories = this.page.getControlDetails('complainCategoryId')!;
    const city = String(this.value('cityId') ?? '');
    if (city === HQR_ULB_CODE) {
      this.page.dcs.refreshDropDown([categories], this.page);
    } else {
      void this.page.dcs.offer(categories, () => this.complaints.getCategories(city, this.common.langId));
    }
  }

  /** Where street lights have a supplier, he takes complaints on a page of his own. */
  async onCategoryChange(form: FormGroup): Promise<void> {
    if (!STREET_LIGHTS_URL || String(this.value('complainCategoryId')) !== STREET_LIGHTS) {
      return;
    }
    const answer = await this.common.showButtons(this.text('INFO'), this.text('STREET_LIGHTS_ELSEWHERE'),
      [this.text('NEWSHOPS_EST_NO'), this.text('NEWSHOPS_EST_YES')], true);
    if (answer < 0) {
      return;
    }
    fill(form, { complainCategoryId: '', complainSubCategoryId: '' });
    if (answer === 1 && this.device.platform !== 'desktop') {
      this.browser.open(STREET_LIGHTS_URL, URL_TARGET_SYSTEM,
        (open, link) => this.toasts.offer('TAP_TO_OPEN', open, undefined, link));
    }
  }

  /** Sends the form itself, once an officer is known to look after it: nothing is left for the form to send. */
  async validateandSubmit(form: FormGroup): Promise<false> {
    this.page.dcs.setDropDownNames(form);
    fill(form, { serviceName: FIND_RESOLVER, ...(this.ownNumber ? { mobileNo: this.ownNumber } : {}) });
    const fault = await resolverFault(this.common, form.getRawValue());
    if (!this.accepts(fault)) {
      return false;
    }
    // An id that is left from an earlier try would bring back photos that were taken out since.
    fill(form, { serviceName: this.page.applicationMenu.onSaveServiceName, checklistId: null, attachmentId: null });
    // The form follows the upload of its photos by itself.
    await (this.page.attachmentPage?.multiAttachmentList.length ? this.page.attachmentPage.onSubmit()
      : this.page.processForm());
    return false;
  }
}
