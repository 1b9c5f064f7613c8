import { Injectable } from '@angular/core';
import { isOn, isSame } from '../../../common/util/values';
import { Reply } from '../../common/http/backend';
import { isBlank } from '../../common/services/form-values';
import { LookUp } from '../../common/services/look-up';
import {
  PROPERTY_COMPLAINT, PROPERTY_REQUEST, PropertyForm, applyCategory, askForDocuments, ofCategory,
} from '../../property-tax/property-forms';
import { TENEMENT } from '../../property-tax/tenement';
import { FormRules } from '../rule-tools';

/** Requests about a property; the other form of the module takes complaints. */
const REQUEST_REGISTRATION = 30;
/** Nobody's name can be changed to none: a category that asks for people needs one at least. */
const PEOPLE = ['ownerDetailsMultipleAdd', 'occupierDetailsMultipleAdd', 'occupierName', 'occupierMobileNo'];
const STRICT_TENEMENT: LookUp = { ...TENEMENT, emptiesRefused: true };

/** The rules of requests and complaints about a property: the category decides on fields and documents. */
@Injectable()
export class DyPropertyTaxService extends FormRules {
  private get kind(): PropertyForm {
    return isSame(this.page.applicationMenu.appId, REQUEST_REGISTRATION) ? PROPERTY_REQUEST : PROPERTY_COMPLAINT;
  }

  /** The documents will be handed in at a centre. */
  private get isAtCentre(): boolean {
    return isOn(this.value('submitDocument'));
  }

  setAttachementForReqReg(): Promise<void> {
    this.change(PEOPLE, { isRequired: 1 });
    applyCategory(this.kind, this.page, this.isAtCentre);
    return this.restorePlaces();
  }

  setAttachementForComplaintReg(): void {
    applyCategory(this.kind, this.page, this.isAtCentre);
  }

  setDocSelected(): void {
    askForDocuments(this.kind, this.page, this.isAtCentre);
  }

  async getDetailsFromTenementNumber(): Promise<void> {
    // A new property has no number yet.
    if (this.form.controls['tenementNumber'].enabled) {
      await this.fillFrom(STRICT_TENEMENT);
      await this.restorePlaces();
    }
  }

  /** What belonged to another number has gone, and nobody could choose a place that is closed. */
  private async restorePlaces(): Promise<void> {
    if (isBlank(this.value('postalCountry'))) {
      await this.page.dcs.setULBAddress(this.form, this.value('ulbCode'));
    }
  }

  /** One proof of who the citizen is, and one of the birth date. */
  validateChecklist(): boolean {
    const proofs = this.page.checklistPage.slice(0, 2);
    return this.isAtCentre || proofs.map((list) => list.validateAnyOneAttchmentFromChecklist()).every(Boolean);
  }

  sent(values: Reply): Reply {
    return ofCategory(this.kind, values);
  }
}
