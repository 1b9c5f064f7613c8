import { Directive, OnInit } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { patternValidator } from '../../common/validators/kelmora-validators';
import { toIsoDay } from '../../common/util/days';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../../services/common/http/backend';
import { emailMessage, mobileMessage } from '../../services/common/services/field-messages';
import { BANK } from '../../services/professional-tax/tax-look-ups';
import { PHONE, PINCODE, email, mobile, needed, neededInRow, shown, text } from '../common/wizard/fields';
import { FormRows } from '../common/wizard/form-rows';
import { WizardPage } from '../common/wizard/wizard-page';

/** The firm's place and how to reach it: both registrations ask for the same. */
export function firmFields() {
  return {
    houseName: needed(), streetName: text(), areaName: needed(),
    estcountry: needed(HOME_COUNTRY), eststate: needed(HOME_STATE), estcmnAddressDistrict: needed(),
    estcmnAddressCity: needed(), pinCode: needed('', PINCODE), ownerLandlineNumber: text('', PHONE),
    ownerMobileNumber: mobile(), ownerFaxNumber: text('', PHONE), ownerEmailId: email(),
  };
}

/** No bank without an account. */
export function bankRow(): FormGroup {
  return new FormGroup({
    mircCode: neededInRow('', patternValidator('[0-9]{9}')), accountNo: neededInRow('', patternValidator('[0-9]{1,16}')),
    ifscCode: shown(), bankCodeName: shown(), branchCodeName: shown(), branchCode: shown(), bankCode: shown(),
  });
}

/** What the two registrations for professional tax have in common. */
@Directive()
export abstract class TaxRegistrationPage extends WizardPage implements OnInit {
  readonly userDetails = this.common.getUserDetails();
  protected readonly today = toIsoDay(new Date());
  readonly firmPlace = {
    country: 'estcountry', state: 'eststate', district: 'estcmnAddressDistrict', city: 'estcmnAddressCity',
  };
  ulbs: DropDown[] = [];
  ownerTypes: DropDown[] = [];
  acts: DropDown[] = [];

  readonly bankdetails = new FormRows('BANK_DETAILS', bankRow);

  override ngOnInit(): void {
    super.ngOnInit();
    const langId = this.userDetails.langId ?? '1';
    void this.common.getulbFromDB(langId).then((list) => (this.ulbs = list));
    void this.descriptions('2900009').then((list) => (this.ownerTypes = list));
    void this.descriptions('2900028').then((list) => (this.acts = list));
  }

  protected descriptions(parent: string): Promise<DropDown[]> {
    return this.common.getDropDownFromDBFromParentId(this.userDetails.langId ?? '1', 'PFSNL_TAX_CMN_DESC_MST', parent);
  }

  mobileMessage(): string {
    return mobileMessage(this.common, this.form.controls['ownerMobileNumber']);
  }

  emailMessage(): string {
    return emailMessage(this.common);
  }

  async getDetailsFromMICRCode(position: number): Promise<void> {
    await this.lookUp(BANK, this.bankdetails.at(position));
  }

  /** What both requests say beside their form. */
  protected envelope(serviceName: string, checklistId?: string): Reply {
    const { ownerFaxNumber, ownerLandlineNumber } = this.form.getRawValue();
    return {
      serviceName, userId: this.userDetails.userId, langId: '1', checklistId,
      ownerFaxNumber: ownerFaxNumber || '0', ownerLandlineNumber: ownerLandlineNumber || '0',
    };
  }
}
