import { Directive, OnInit, inject } from '@angular/core';
import { FormArray, FormControl, FormGroup, ValidatorFn, Validators } from '@angular/forms';
import { Observable, firstValueFrom } from 'rxjs';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { KelmoraValidators, patternValidator } from '../../common/validators/kelmora-validators';
import { toIsoDay } from '../../common/util/days';
import { firstUnfinishedRow, isBlankRow } from '../../common/util/rows';
import { DropDown } from '../../model/common/drop-down';
import { BankRow } from '../../model/professional-tax/registrations';
import { Reply } from '../../services/common/http/backend';
import { emailMessage, mobileMessage } from '../../services/common/services/field-messages';
import { ecprofessionaltaxservice } from '../../services/professional-tax/ecprofessionaltax.service';
import { WizardPage } from '../common/wizard/wizard-page';

const PHONE = patternValidator('[0-9]{6,12}');
export const PINCODE = patternValidator('[0-9]{6}');

export const text = (value: unknown = '', ...rules: ValidatorFn[]) => new FormControl(value, rules);
export const needed = (value: unknown = '', ...rules: ValidatorFn[]) =>
  new FormControl(value, [Validators.required, ...rules]);
export const shown = (value: unknown = '') => new FormControl({ value, disabled: true });

/** The firm's place and how to reach it: both registrations ask for the same. */
export function firmFields() {
  return {
    houseName: needed(), streetName: text(), areaName: needed(),
    estcountry: needed('100000'), eststate: needed('11'), estcmnAddressDistrict: needed(), estcmnAddressCity: needed(),
    pinCode: needed('', PINCODE), ownerLandlineNumber: text('', PHONE),
    ownerMobileNumber: needed('', Validators.minLength(10), Validators.maxLength(10), KelmoraValidators.validMobile),
    ownerFaxNumber: text('', PHONE), ownerEmailId: text('', KelmoraValidators.validEmail),
  };
}

export function bankRow(): FormGroup {
  return new FormGroup({
    mircCode: text('', patternValidator('[0-9]{9}')), accountNo: text('', patternValidator('[0-9]{1,16}')),
    ifscCode: shown(), bankCodeName: shown(), branchCodeName: shown(), branchCode: shown(), bankCode: shown(),
  });
}

/** How one list of rows is checked before it is sent. */
export interface RowRule {
  list: FormArray;
  headingKey: string;
  entered: string[];
  needed: string[];
  anyOne?: boolean;
}

/** What the two registrations for professional tax have in common. */
@Directive()
export abstract class TaxRegistrationPage extends WizardPage implements OnInit {
  private readonly bankRequests = inject(ecprofessionaltaxservice);
  readonly userDetails = this.common.getUserDetails();
  protected readonly today = toIsoDay(new Date());
  readonly firmPlace = {
    country: 'estcountry', state: 'eststate', district: 'estcmnAddressDistrict', city: 'estcmnAddressCity',
  };
  ulbs: DropDown[] = [];
  ownerTypes: DropDown[] = [];
  acts: DropDown[] = [];

  abstract readonly bankdetails: FormArray;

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
    const row = this.bankdetails.at(position) as FormGroup;
    const inputMicrCode = String(row.controls['mircCode'].value ?? '').trim();
    if (!inputMicrCode) {
      return;
    }
    const bank = await this.lookUp(this.bankRequests.getDetailsFromMICRCode(
      this.request('handleGetBankDtlsFromMICR', { inputMicrCode })));
    if (bank) {
      const { errorMsg, ...found } = bank as BankRow;
      row.patchValue({ ifscCode: '', bankCodeName: '', branchCodeName: '', branchCode: '', bankCode: '', ...found });
      this.sayRefusal(errorMsg, found);
    }
  }

  /** Asks behind a loader; a missing answer is said here and changes nothing. */
  protected async lookUp<T>(question: Observable<T | undefined>): Promise<T | undefined> {
    const loader = this.presentLoading(this.text('PLEASE_WAIT'));
    const answer = await firstValueFrom(question, { defaultValue: undefined });
    await loader.dismiss();
    if (!answer) {
      this.refuse(undefined);
    }
    return answer;
  }

  /** A refusal has no result, whether it has words or not. */
  protected sayRefusal(errorMsg: string | undefined, found: object): void {
    if (errorMsg || !Object.keys(found).length) {
      this.refuse(errorMsg);
    }
  }

  protected request(serviceName: string, fields: Reply): Reply {
    const { userId, langId } = this.userDetails;
    return {
      ...fields, serviceName, ulbCode: this.form.controls['ulbCode'].value, langId, userId,
      requestIdentifire: REQUEST_IDENTIFIER, receivedFrom: '3',
    };
  }

  /** Another row, when the last one holds something. */
  protected addRow({ list, entered }: RowRule, row: FormGroup): void {
    if (isBlankRow((list.at(-1) as FormGroup).getRawValue(), entered)) {
      this.common.showToast(this.text('BLANK_NOT_ADDED'));
    } else {
      list.push(row);
    }
  }

  /** Names the first row that was begun and not finished. */
  protected areRowsFinished(rules: RowRule[]): boolean {
    const unfinished = rules.map((rule) => ({ rule, position: firstUnfinishedRow(
      rule.list.getRawValue(), rule.entered, rule.needed, rule.anyOne) })).find(({ position }) => position >= 0);
    if (unfinished) {
      const name = `${this.text(unfinished.rule.headingKey)} ${unfinished.position + 1}`;
      this.common.showToast(this.common.translateKey('PLEASE_CHK_DETAIL', [name]));
    }
    return !unfinished;
  }

  protected finishedRows({ list, entered }: RowRule): Reply[] {
    return (list.getRawValue() as Reply[]).filter((row) => !isBlankRow(row, entered))
      .map((row) => ({ ...row, operationFlag: 'A' }));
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
