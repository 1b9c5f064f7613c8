import { Injectable } from '@angular/core';
import { shownDay } from '../../../common/util/times';
import { isOn, isSame } from '../../../common/util/values';
import { Reply } from '../../common/http/backend';
import { LookUp } from '../../common/services/look-up';
import {
  PROPERTY_COMPLAINT, PROPERTY_REQUEST, PropertyForm, applyCategory, askForDocuments, completePlaces, ofCategory,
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

  setAttachementForComplaintReg(): Promise<void> {
    applyCategory(this.kind, this.page, this.isAtCentre);
    return this.restorePlaces();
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
    const { countryId, stateId, distictId, cityId } = await this.common.getUlbAddress(String(this.value('ulbCode')));
    completePlaces(this.kind, this.page, [countryId, stateId, distictId, cityId]);
  }

  /** One proof of who the citizen is, and one of the birth date. */
  validateChecklist(): boolean {
    const proofs = this.page.checklistPage.slice(0, 2);
    return this.isAtCentre || proofs.every((list) => this.accepts(list.lacksAny()));
  }

  /** The workflow reads its days as the citizen does, whichever form they come from. */
  sent(values: Reply): Reply {
    const days = ['requestDate', 'complaintDate'].filter((key) => values[key]);
    return ofCategory(this.kind, { ...values, ...Object.fromEntries(days.map((key) => [key, shownDay(values[key])])) });
  }
}
