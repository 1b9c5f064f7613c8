import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { toIsoDay } from '../../common/util/days';
import { listOf } from '../../common/util/rows';
import { asIsoDay } from '../../common/util/times';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { NumberText } from '../../components/field/number-text.directive';
import { Field } from '../../components/field/field.component';
import { Answer, RadioChoice } from '../../components/field/radio-choice.component';
import { AddressFields, AddressNames } from '../../components/place/address-fields.component';
import { RowList } from '../../components/row-list/row-list.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { FIRE_LISTS, HIGH_RISE, LOW_RISE } from '../../config/module/fire/fire.config';
import { DropDown } from '../../model/common/drop-down';
import { FireEmergencyServicesBean } from '../../model/fire/fire-noc';
import { generateDropDownData } from '../../services/common/services/option-lists';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { FireNocService } from '../../services/fire/fire-noc.service';
import { addressOf, isAboveZero, typeFault, typeOfHeight } from '../../services/fire/fire-rules';
import { FireStations } from '../../services/fire/fire-stations.service';
import { FormRows, TO_STORE, fieldsOf, sentFields } from '../common/wizard/form-rows';
import { SameAs } from '../common/wizard/same-as';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';
import { PINCODE, needed, text } from '../common/wizard/fields';

const SITE: AddressNames = {
  house: 'houseName', street: 'streetName', landmark: 'landmarkName', area: 'areaName', country: 'countryCode',
  state: 'stateCode', district: 'districtCode', city: 'cityCode', pincode: 'pincode',
};
const HOME: AddressNames = {
  house: 'houseNameResDtls', street: 'streetNameResDtls', landmark: 'landmarkNameResDtls', area: 'areaNameResDtls',
  country: 'countryCodeResDtls', state: 'stateCodeResDtls', district: 'districtCodeResDtls', city: 'cityCodeResDtls',
  typedCity: 'cityCodeResNameDtls', pincode: 'pincodeResDtls',
};
/** The applicant's address beside the building's, field by field. */
const SAME_AS_ABOVE = (Object.keys(SITE) as (keyof AddressNames)[])
  .map((line): [string, string] => [HOME[line]!, SITE[line]!]);

/** What a renewal may still change; everything else stands as the certificate has it. */
const OPEN_IN_RENEWAL = ['applicantName', 'emailId', 'mobileNumber', HOME.country, HOME.state, HOME.district, HOME.city,
  HOME.typedCity];
/** What is said when no answer came. */
const UNANSWERED = 'TRYAGAIN';
const ALWAYS_LOCKED = ['fireStationAddressCode', 'applicationDate', SITE.country, SITE.state, SITE.district, SITE.city];

/** An application for a fire safety certificate, or for its renewal. The documents are only ticked, not sent. */
@Component({
  selector: 'page-firenoc',
  imports: [AddressFields, Field, FormSlide, NumberText, RadioChoice, ReactiveFormsModule, RowList, SearchableChoice,
    TranslatePipe, WizardFrame],
  templateUrl: './fire-noc.page.html',
  styles: `
    .note { margin: 0 4px 20px; color: var(--app-quiet-ink) }
    .documents { border: 0; margin-inline: 0; min-width: 0 }
  `,
})
export class FireNocPage extends WizardPage implements OnInit {
  private readonly service = inject(FireNocService);
  private readonly stations = inject(FireStations);
  private readonly userDetails = this.common.getUserDetails();
  @ViewChild('site') private readonly site?: AddressFields;
  @ViewChild('home') private readonly home?: AddressFields;

  /** The certificate to renew. */
  fireemergencyservicesBean?: FireEmergencyServicesBean;
  /** The stations that the opener has asked for already; a municipality may have none. */
  fireStationCodeList?: DropDown[];

  protected readonly successKey = 'FIRE_NOC_SUCCESS_MSG';
  protected override readonly failureTitle = 'Error';
  protected readonly siteAddress = SITE;
  protected readonly homeAddress = HOME;
  protected readonly houseLabel = { house: 'FIREEMERGENCYSERVICES_ADDRESS_LINE_1' };
  /** Of blocks and basements; here "No" is 2. */
  protected readonly answers: Answer[] = [['1', 'NEWSHOPS_EST_YES'], ['2', 'NEWSHOPS_EST_NO']];
  readonly basements = generateDropDownData(['1', '2']);
  ulbs: DropDown[] = [];
  addresses: DropDown[] = [];
  ownerships: DropDown[] = [];
  buildings: DropDown[] = [];
  occupancies: DropDown[] = [];
  /** The documents to tick, once it is clear which. */
  checkListDropDown?: DropDown[];
  /** The ticked ones, in the order of ticking. */
  checkListArray: (string | number)[] = [];

  readonly blockdetails = new FormRows('FIREEMERGENCYSERVICES_BLOCK_DETAILS', blockRow);
  readonly form = new FormGroup({
    ulbCode: needed(), fireStationCode: needed(), fireStationAddressCode: needed(), applicationDate: needed(),
    ownershipCode: needed(), ownershipTitle: needed(), noOfBlocks: needed('', Validators.maxLength(2)),
    basementZone: text('2'), basementZoneNumber: needed(), buildingHeight: needed(), buildingCode: needed(),
    plotArea: needed(), occupancyCode: needed(),
    houseName: needed(), streetName: text(), landmarkName: text(), areaName: needed(),
    countryCode: needed(), stateCode: needed(), districtCode: needed(), cityCode: needed(), pincode: needed('', PINCODE),
    applicantName: needed('', KelmoraValidators.validName),
    houseNameResDtls: needed(), streetNameResDtls: text(), landmarkNameResDtls: text(), areaNameResDtls: needed(),
    countryCodeResDtls: needed(HOME_COUNTRY), stateCodeResDtls: needed(HOME_STATE), districtCodeResDtls: needed(),
    cityCodeResDtls: needed(), cityCodeResNameDtls: needed(), pincodeResDtls: needed('', PINCODE),
    emailId: text('', KelmoraValidators.validEmail),
    mobileNumber: needed('', KelmoraValidators.validMobile),
    blockdetails: this.blockdetails,
  }) as FormGroup;

  readonly sameAsSite = new SameAs(this.form, SAME_AS_ABOVE, () => this.home?.place.refresh());

  get isRenew(): boolean {
    return !!this.fireemergencyservicesBean;
  }

  get hasBasement(): boolean {
    return String(this.value('basementZone')) === '1';
  }

  get checklistHeading(): string {
    const type = String(this.value('buildingCode'));
    return this.isRenew ? 'LIST_OF_DOC_TO_BE_SUBMITTED'
      : type === HIGH_RISE ? 'FIREEMERGENCYSERVICES_HIGHRISE_FORM'
      : type === LOW_RISE ? 'FIREEMERGENCYSERVICES_LOWRISE_FORM' : 'FIREEMERGENCYSERVICES_OTHERS_FORM';
  }

  override ngOnInit(): void {
    super.ngOnInit();
    const { ulbCode, fullName, emailId, mobileNo } = this.userDetails;
    this.form.patchValue(this.fireemergencyservicesBean ?? {
      ulbCode, applicantName: fullName, emailId, mobileNumber: mobileNo,
    });
    const applied = asIsoDay(this.fireemergencyservicesBean?.['applicationDate']);
    this.form.patchValue({ applicationDate: applied ?? toIsoDay(new Date()) });
    this.common.setDisableFormControl(this.form, ALWAYS_LOCKED);
    this.loadLists();
    if (this.fireemergencyservicesBean) {
      this.openForRenewal(this.fireemergencyservicesBean);
    }
    void this.populateUlbData();
  }

  private loadLists(): void {
    const langId = this.common.langId;
    void this.common.getulbFromDB(langId).then((list) => (this.ulbs = list));
    void this.common.getDropDownFromDB(langId, 'FNE_OWNERSHIP_MST').then((list) => (this.ownerships = list));
    void this.common.getDropDownFromDB(langId, 'FNE_OCCUPANCY_MST').then((list) => (this.occupancies = list));
    void this.listUnder(FIRE_LISTS.buildings).then((list) => (this.buildings = list));
    void this.common.getDropDownFromDBFromParentId(langId, 'FNE_FIRE_STATION_MST', FIRE_LISTS.stations)
      .then((list) => (this.fireStationCodeList ??= list));
  }

  private listUnder(parent: string): Promise<DropDown[]> {
    return this.common.getDropDownFromDBFromParentId(this.common.langId, 'FNE_CMN_LOOKUP_MST', parent);
  }

  private openForRenewal(certificate: FireEmergencyServicesBean): void {
    this.blockdetails.load(listOf(certificate.fneFireBlockDtlsBean));
    this.common.setDisableFormControl(this.form,
      Object.keys(this.form.controls).filter((name) => !OPEN_IN_RENEWAL.includes(name)));
    this.checkListDropDown = [];
    void this.listUnder(FIRE_LISTS.renewalDocuments).then((list) => this.processChkList(list));
    // What the certificate says stays while the station's address has not come.
    void this.loadAddresses();
  }

  /** The building stands where its municipality is. */
  private async populateUlbData(): Promise<void> {
    const { countryId, stateId, distictId, cityId } = await this.common.getUlbAddress(this.value('ulbCode') as string);
    this.form.patchValue({ countryCode: countryId, stateCode: stateId, districtCode: distictId, cityCode: cityId });
    await this.site?.place.refresh();
  }

  async onSelectULB(): Promise<void> {
    this.form.patchValue({ fireStationCode: '', fireStationAddressCode: '' });
    this.addresses = [];
    void this.populateUlbData();
    const ulbCode = this.value('ulbCode');
    const stations = await this.stations.stationsOf(ulbCode, UNANSWERED);
    if (ulbCode === this.value('ulbCode')) {
      this.fireStationCodeList = stations ?? [];
    }
  }

  async onFireStationSelect(): Promise<void> {
    this.form.patchValue({ fireStationAddressCode: '' });
    this.addresses = [];
    await this.loadAddresses();
  }

  private async loadAddresses(): Promise<void> {
    const station = this.value('fireStationCode');
    const addresses = station ? await this.stations.addressesOf(station, this.value('ulbCode'), UNANSWERED) : undefined;
    if (addresses && station === this.value('fireStationCode')) {
      this.addresses = addresses;
      this.form.patchValue({ fireStationAddressCode: addressOf(addresses, this.value('fireStationAddressCode')) });
    }
  }

  onBuildingBlockChange(): void {
    this.refuseZero('noOfBlocks');
  }

  async onBuildingHeightChange(): Promise<void> {
    this.form.patchValue({ buildingCode: '' });
    if (!this.refuseZero('buildingHeight')) {
      this.form.patchValue({ buildingCode: typeOfHeight(this.value('buildingHeight')) });
      await this.onBuildingTypeSelect();
    }
  }

  private refuseZero(name: string): boolean {
    const refused = !isAboveZero(this.value(name));
    if (refused) {
      this.form.patchValue({ [name]: '' });
      void this.common.tell('VALID_VAL_ZERO', 'Alert');
    }
    return refused;
  }

  async onBuildingTypeSelect(): Promise<void> {
    const type = this.value('buildingCode') as string;
    const fault = typeFault(type, this.value('buildingHeight'));
    if (fault) {
      this.form.patchValue({ buildingCode: '' });
      void this.common.tell(fault, 'Alert');
    } else if (type) {
      this.checkListDropDown = [];
      const documents = await this.listUnder(type);
      if (type === this.value('buildingCode')) {
        this.processChkList(documents);
      }
    }
  }

  /** Another list starts with nothing ticked. */
  private processChkList(documents: DropDown[]): void {
    this.checkListDropDown = documents;
    this.checkListArray = [];
  }

  checkListSelectBox(position: number): void {
    const id = this.checkListDropDown![position].dropdownId;
    this.checkListArray = this.checkListArray.includes(id) ? this.checkListArray.filter((one) => one !== id)
      : [...this.checkListArray, id];
  }

  addblockdetails(): void {
    if (this.common.validateAllFormArray(this.blockdetails, 'BLOCK_DETAILS_REQUIRED')) {
      this.blockdetails.addBlank();
    }
  }

  removeblockdetails(position: number): void {
    this.blockdetails.removeAt(position);
  }

  protected isComplete(): boolean {
    const left = [...(this.hasBasement ? [] : ['basementZoneNumber']), ...(this.home?.place.unneeded() ?? [])];
    return this.isFormValid(left)
      && this.hasAddressOfStation() && this.hasItsBlocks() && this.hasAllDocuments();
  }

  private hasAddressOfStation(): boolean {
    return this.tellUnless(!!this.value('fireStationAddressCode'), this.common.translateKey('FIELD_REQUIRED',
      [this.text('FIREEMERGENCYSERVICES_FIRE_STATION_ADDRESS_CODE')]));
  }

  private hasItsBlocks(): boolean {
    return this.tellUnless(Number(this.value('noOfBlocks')) === this.blockdetails.filled.length, 'CEHCK_BLOCK_DETAILS');
  }

  private hasAllDocuments(): boolean {
    const asked = this.checkListDropDown?.length ?? 0;
    return this.tellUnless(asked > 0 && this.checkListArray.length === asked, 'ALL_CHECKLIST_MENDATORY');
  }

  private tellUnless(isRight: boolean, fault: string): boolean {
    if (!isRight) {
      void this.common.tell(fault, 'Alert');
    }
    return isRight;
  }

  protected async save(): Promise<SaveOutcome | undefined> {
    const { userId } = this.userDetails;
    const hidden = this.home?.place.unseen() ?? [];
    const fields = { ...fieldsOf(this.form), ...Object.fromEntries(hidden.map((name) => [name, ''])) };
    const record: FireEmergencyServicesBean = Object.assign(new FireEmergencyServicesBean(),
      this.fireemergencyservicesBean, sentFields(fields, this.fireemergencyservicesBean), {
        fneFireBlockDtlsBean: this.blockdetails.values(TO_STORE),
        ...(this.hasBasement ? {} : { basementZoneNumber: null }),
        fireStationAddressCode: String(this.value('fireStationAddressCode')),
        selectedChkList: this.checkListArray.join(','),
        fromPortal: 'Y', portalUser: userId, createdBy: userId, langId: '1',
      });
    const saved = await firstValueFrom(this.service.onSubmit(record, this.userDetails), { defaultValue: undefined });
    return saved ? { result: saved.result, number: saved.fireAckNo, errorMsg: saved.errorMsg ?? undefined }
      : { errorMsg: UNANSWERED };
  }

  private value(name: string): unknown {
    return this.form.controls[name].value;
  }
}

function blockRow(): FormGroup {
  return new FormGroup({ nameOfBlock: needed(), noOfStoreys: needed(), hollowZone: needed('2') });
}
