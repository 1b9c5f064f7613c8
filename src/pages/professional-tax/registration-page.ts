import { Directive, OnInit } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { patternValidator } from '../../common/validators/kelmora-validators';
import { stateToday, toIsoDay } from '../../common/util/days';
import { Answer } from '../../components/field/radio-choice.component';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { Reply } from '../../services/common/http/backend';
import { BANK } from '../../services/professional-tax/tax-look-ups';
import { Say } from '../../services/professional-tax/tax-rules';
import { PHONE, email, mobile, needed, neededInRow, pincodeIn, shown, text } from '../common/wizard/fields';
import { FormRows } from '../common/wizard/form-rows';
import { WizardPage } from '../common/wizard/wizard-page';
import { FirmNames } from './firm-address.component';

/** The firm's place and how to reach it: an enrolment and an employer call them the same. */
export const FIRM: FirmNames = {
  house: 'houseName', street: 'streetName', area: 'areaName', country: 'estcountry', state: 'eststate',
  district: 'estcmnAddressDistrict', city: 'estcmnAddressCity', pincode: 'pinCode', phone: 'ownerLandlineNumber',
  mobile: 'ownerMobileNumber', fax: 'ownerFaxNumber', email: 'ownerEmailId',
};

export const ENROLLED_AS: Answer[] = [['2', 'INDIVIDUAL'], ['3', 'COMPANY']];

export function firmFields() {
  return {
    houseName: needed(), streetName: text(), areaName: needed(),
    estcountry: needed(HOME_COUNTRY), eststate: needed(HOME_STATE), estcmnAddressDistrict: needed(),
    estcmnAddressCity: needed(), pinCode: pincodeIn('estcountry'), ownerLandlineNumber: text('', PHONE),
    ownerMobileNumber: mobile(), ownerFaxNumber: text('', PHONE), ownerEmailId: email(),
  };
}

/** No bank without an account. The fields are needed always, or once the row is begun. */
export function bankRow(field: typeof needed = neededInRow): FormGroup {
  return new FormGroup({
    mircCode: field('', patternValidator('[0-9]{9}')),
    accountNo: field('', patternValidator('[0-9]{1,16}')),
    ifscCode: shown(), bankCodeName: shown(), branchCodeName: shown(), branchCode: shown(), bankCode: shown(),
  });
}

/** What the two registrations for professional tax have in common. */
@Directive()
export abstract class TaxRegistrationPage extends WizardPage implements OnInit {
  readonly userDetails = this.common.getUserDetails();
  /** The field that shows the day of the registration. */
  protected abstract readonly dayKey: string;
  protected readonly say: Say = (key, words) => this.common.translateKey(key, words);

  protected readonly firmNames = FIRM;
  readonly bankdetails = new FormRows('BANK_DETAILS', () => bankRow());

  override ngOnInit(): void {
    super.ngOnInit();
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(this.common.langId));
    this.offer('actCode', '2900028');
  }

  /** Offers a list of descriptions in the field. */
  protected offer(field: string, parent: string): void {
    void this.offered.load(field, () =>
      this.common.getDropDownFromDBFromParentId(this.common.langId, 'PFSNL_TAX_CMN_DESC_MST', parent));
  }

  get today(): string {
    return toIsoDay(stateToday());
  }

  /** The form may have been open since yesterday. */
  protected keepDay(): void {
    this.form.patchValue({ [this.dayKey]: this.today });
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
