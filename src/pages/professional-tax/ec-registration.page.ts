import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormArray, FormGroup, ReactiveFormsModule } from '@angular/forms';
import { IonContent } from '@ionic/angular';
import { firstValueFrom } from 'rxjs';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { Field } from '../../components/field/field.component';
import { PageHeader } from '../../components/header/page-header.component';
import { PlaceFields } from '../../components/place/place-fields.component';
import { RowList } from '../../components/row-list/row-list.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide, FormSlides } from '../../components/slides/form-slides.component';
import { SlideButtons } from '../../components/slides/slide-buttons.component';
import { DropDown } from '../../model/common/drop-down';
import { EcRegistration } from '../../model/professional-tax/registrations';
import { Reply } from '../../services/common/http/backend';
import { ResultRecord } from '../../services/common/services/reply';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { ecprofessionaltaxservice } from '../../services/professional-tax/ecprofessionaltax.service';
import { OTHER_OWNER_TYPE, isCommencementAllowed, joinedName } from '../../services/professional-tax/tax-rules';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { SaveOutcome } from '../common/wizard/wizard-page';
import { ActRows } from './act-rows.component';
import { BankRows } from './bank-rows.component';
import { FirmAddress } from './firm-address.component';
import { PINCODE, RowRule, TaxRegistrationPage, bankRow, firmFields, needed, shown, text } from './registration-page';

/** The registered address beside the firm's, field by field. */
const SAME_AS_ABOVE: [to: string, from: string][] = [
  ['resHouseName', 'houseName'], ['resStreetName', 'streetName'], ['resLandMarkName', 'landMarkName'],
  ['resAreaName', 'areaName'], ['rescountry', 'estcountry'], ['resstate', 'eststate'],
  ['rescmnAddressDistrict', 'estcmnAddressDistrict'], ['rescmnAddressCity', 'estcmnAddressCity'],
  ['respinCode', 'pinCode'],
];
const LICENCE_FIELDS: [to: string, from: string][] = [
  ['estblismntName', 'estName'], ['tenementNumber', 'estTenementNo'], ['houseName', 'estHouseName'],
  ['streetName', 'estStreetName'], ['landMarkName', 'estLandmarkName'], ['areaName', 'estAreaName'],
  ['estcountry', 'estCountryCode'], ['eststate', 'estStateCode'], ['estcmnAddressDistrict', 'estDistCode'],
  ['estcmnAddressCity', 'estCityCode'], ['pinCode', 'estPincode'], ['ownerMobileNumber', 'estMobileNo'],
  ['ownerEmailId', 'estMailId'],
];

/** Enrols an individual or a company for professional tax. */
@Component({
  selector: 'page-ecregistration',
  imports: [ActRows, BankRows, ChecklistPage, Field, FirmAddress, FormSlide, FormSlides, IonContent, PageHeader,
    PlaceFields,
    ReactiveFormsModule, RowList, SearchableChoice, SlideButtons, TranslatePipe],
  templateUrl: './ec-registration.page.html',
})
export class EcRegistrationPage extends TaxRegistrationPage implements OnInit {
  private readonly service = inject(ecprofessionaltaxservice);
  @ViewChild(FirmAddress) private readonly firm?: FirmAddress;
  @ViewChild('registered') private readonly registered?: PlaceFields;
  protected readonly successKey = 'PROF_EC_REG_SUCCESS_MSG';
  protected readonly registeredPlace = {
    country: 'rescountry', state: 'resstate', district: 'rescmnAddressDistrict', city: 'rescmnAddressCity',
  };
  subCategories: DropDown[] = [];
  saveSameAsPerAdd = false;

  readonly bankdetails = new FormArray([bankRow()]);
  readonly registrationActDetails = new FormArray([actRow()]);
  readonly tenementDetails = new FormArray([tenementRow()]);

  readonly form = new FormGroup({
    ulbCode: needed(this.userDetails.ulbCode ?? ''), regFor: needed('2'), birthDate: needed(), tenementNumber: text(),
    seLicenseNo: text(), registrationDate: shown(this.today), applFirstName: needed('', KelmoraValidators.validName),
    commDate: needed(), estblismntName: needed('', KelmoraValidators.validName),
    ...firmFields(), landMarkName: text(),
    resHouseName: needed(), resStreetName: text(), resLandMarkName: text(), resAreaName: needed(),
    rescountry: needed('100000'), resstate: needed('11'), rescmnAddressDistrict: needed(), rescmnAddressCity: needed(),
    respinCode: needed('', PINCODE),
    professionSubCatCode: needed(), professionCodeName: shown(), totalAmount: shown(), professionCode: shown(),
    empStatusCode: needed(), otherEmpStatusDesc: needed(),
    areOtherTenementDtls: text(false),
  }) as FormGroup;

  private readonly banks: RowRule = {
    list: this.bankdetails, headingKey: 'BANK_DETAILS', entered: ['mircCode', 'accountNo'],
    needed: ['mircCode', 'bankCodeName', 'branchCode', 'accountNo'],
  };
  private readonly registrationActs: RowRule = {
    list: this.registrationActDetails, headingKey: 'REG_ACT_DETAILS',
    entered: ['actCode', 'registrationNo', 'actRegDate'],
    needed: ['actCode', 'registrationNo', 'actRegDate'],
  };
  private readonly tenements: RowRule = {
    list: this.tenementDetails, headingKey: 'TENEMENT_DETAILS', entered: ['ecTenementNumber', 'ecSELicenseNo'],
    needed: ['ecTenementNumber', 'ecSELicenseNo'], anyOne: true,
  };

  get isIndividual(): boolean {
    return this.form.value.regFor === '2';
  }

  get isOtherOwner(): boolean {
    return String(this.form.value.empStatusCode) === OTHER_OWNER_TYPE;
  }

  get hasOtherTenements(): boolean {
    return !!this.form.value.areOtherTenementDtls;
  }

  override ngOnInit(): void {
    super.ngOnInit();
    void this.common.getDropDownFromDB(this.userDetails.langId ?? '1', 'PFSNL_TAX_PROF_SUB_CAT_MST')
      .then((list) => (this.subCategories = list));
    this.form.valueChanges.subscribe(() => this.followFirm());
  }

  checkDate(): boolean {
    const birth = this.form.controls['birthDate'];
    const allowed = !this.isIndividual || this.common.valideDate(birth.value);
    if (!allowed) {
      birth.setValue('');
    }
    return allowed;
  }

  compareDate(): void {
    const { commDate, registrationDate } = this.form.controls;
    if (!isCommencementAllowed(commDate.value, registrationDate.value)) {
      commDate.setValue('');
      this.refuse(this.text('COMM_DATE_VALIDATION_MSG'));
    }
  }

  async getLicenseDetails(): Promise<void> {
    const licenseNo = this.form.value.seLicenseNo;
    if (!licenseNo) {
      return;
    }
    const loader = this.presentLoading(this.text('PLEASE_WAIT'));
    const answer: ResultRecord | undefined | null = await firstValueFrom(this.common.onSubmit(
      { ...this.request('getLicenseDetailsMap', { licenseNo: String(licenseNo) }), langId: '1' }, undefined,
      'licenseDetailsMap'), { defaultValue: null });
    await loader.dismiss();
    const licence = answer?.resultObj as Reply | undefined;
    if (answer === null) {
      return;
    }
    if (!answer) {
      this.refuse(undefined);
    } else if (answer.result !== '1') {
      this.refuse(answer.errorMsg, 'Error');
    } else if (!licence || licence['licenseStatus'] === 'F') {
      this.refuse(this.text('NOT_VALIDE_EST_NO'));
    } else {
      this.form.patchValue({
        ...Object.fromEntries(LICENCE_FIELDS.map(([to, from]) => [to, licence[from] ?? ''])),
        applFirstName: joinedName(
          licence['applicantFirstName'], licence['applicantMiddleName'], licence['applicantLastName']),
      });
      await this.firm?.place.refresh();
    }
  }

  setSameasabove(isSame: boolean): void {
    this.saveSameAsPerAdd = isSame;
    SAME_AS_ABOVE.forEach(([to]) => {
      const control = this.form.controls[to];
      if (isSame) {
        control.disable();
      } else {
        control.enable();
        control.setValue('');
      }
    });
    this.followFirm();
  }

  /** While the box is ticked, the registered address is the firm's, whatever changes there. */
  private followFirm(): void {
    const stale = SAME_AS_ABOVE.filter(([to, from]) => this.saveSameAsPerAdd
      && this.form.controls[to].value !== this.form.controls[from].value);
    if (stale.length) {
      this.form.patchValue(Object.fromEntries(stale.map(([to, from]) => [to, this.form.controls[from].value])));
      void this.registered?.refresh();
    }
  }

  async getSubCatFromProfCatCode(): Promise<void> {
    const professionSubCatCode = String(this.form.value.professionSubCatCode ?? '');
    this.form.patchValue({ professionCodeName: '', totalAmount: '', professionCode: '' });
    if (!professionSubCatCode) {
      return;
    }
    const found = await this.lookUp(this.service.getSubCatFromProfCatCode(
      { ...this.request('handleGetSubCatFromProfCatCode', { professionSubCatCode }), langId: '1' }));
    if (found && professionSubCatCode === String(this.form.value.professionSubCatCode)) {
      const { errorMsg, ...category } = found;
      this.form.patchValue(category);
      this.sayRefusal(errorMsg, category);
    }
  }

  addBankDetails(): void {
    const last = this.bankdetails.at(-1).getRawValue();
    if (last['mircCode'] && !last['accountNo']) {
      this.common.showToast(this.text('PROVIDE_ACC_NO'));
    } else {
      this.addRow(this.banks, bankRow());
    }
  }

  addRegistrationActDetails(): void {
    this.addRow(this.registrationActs, actRow());
  }

  addTenementDetails(): void {
    this.addRow(this.tenements, tenementRow());
  }

  protected isComplete(): boolean {
    const left = [
      ...(this.isIndividual ? [] : ['birthDate']), ...(this.isOtherOwner ? [] : ['otherEmpStatusDesc']),
      ...(this.firm?.place.unneeded() ?? []), ...(this.registered?.unneeded() ?? []),
    ];
    const { professionCodeName, totalAmount } = this.form.getRawValue();
    const hasCategory = !!professionCodeName && totalAmount !== '' && totalAmount !== null;
    if (!this.common.validateFormGroup(this.form, left, true, true, ['applFirstName', ...left])) {
      return false;
    }
    if (!hasCategory) {
      this.common.showToast(this.common.translateKey('PLEASE_CHK_DETAIL', [this.text('PROFESSION_CATEGORY')]));
      return false;
    }
    return this.checkDate()
      && this.areRowsFinished([this.banks, this.registrationActs, ...(this.hasOtherTenements ? [this.tenements] : [])]);
  }

  protected async save(checklistId?: string): Promise<SaveOutcome | undefined> {
    const fields = this.form.getRawValue();
    const record = Object.assign(new EcRegistration(), fields, {
      ...this.envelope('handleSaveEcRegistration', checklistId),
      applMiddleName: '',
      areOtherTenemnetDtls: this.hasOtherTenements ? '1' : '0',
      // What a later choice has hidden is not part of the enrolment.
      birthDate: this.isIndividual ? fields.birthDate : undefined,
      otherEmpStatusDesc: this.isOtherOwner ? fields.otherEmpStatusDesc : undefined,
      pfsnlTaxECBankDtlsBean: this.finishedRows(this.banks),
      pfsnlTaxApplRegActTxnDtlsBean: this.finishedRows(this.registrationActs),
      pfsnlTaxECTenementDtlsBean: this.hasOtherTenements ? this.finishedRows(this.tenements) : [],
    });
    const saved = await firstValueFrom(this.service.saveECProfessionalReg(record), { defaultValue: undefined });
    return saved && { ...saved, number: saved.ackReceiptNo };
  }
}

function actRow(): FormGroup {
  return new FormGroup({ actCode: text(), registrationNo: text(), actRegDate: text() });
}

function tenementRow(): FormGroup {
  return new FormGroup({ ecTenementNumber: text(), ecSELicenseNo: text() });
}
