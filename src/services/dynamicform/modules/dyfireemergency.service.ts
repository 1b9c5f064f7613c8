import { Injectable, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { PageStack } from '../../../common/nav/page-stack';
import { isSame } from '../../../common/util/values';
import { NETWORK } from '../../../config/common/common.config';
import { DropDown } from '../../../model/common/drop-down';
import { Reply } from '../../common/http/backend';
import { generateDropDownData } from '../../common/services/option-lists';
import { addressOf, documentsOf, isAboveZero, renewalFault, typeFault, typeOfHeight } from '../../fire/fire-rules';
import { FireStations, stationsIn } from '../../fire/fire-stations.service';
import { FormPage } from '../form-page';
import { FormRules, rowsOf } from '../rule-tools';

/** The application for a fire safety certificate, which a renewal opens too. */
const CERTIFICATE = 37;

/** The rules of the fire certificate's forms: stations, heights, documents by building, and what can be renewed. */
@Injectable()
export class DyFireEmergencyService extends FormRules {
  private readonly stations = inject(FireStations);
  private menuStack?: PageStack;
  /** The municipality whose stations are listed. */
  private listedUlb?: unknown;

  override onPageLoad(form: FormGroup, page: FormPage): void {
    super.onPageLoad(form, page);
    if (isSame(page.applicationMenu.appId, CERTIFICATE)) {
      this.offer('basementZoneNumber', generateDropDownData(['1', '2']));
      // A certificate keeps its address until the station's own has come.
      void this.loadAddresses(form);
    }
  }

  initilize(navCtrl: PageStack): void {
    this.menuStack = navCtrl;
  }

  // --- stations ---

  /** Of the form's municipality; from a menu, of the citizen's own, for the hand-written application. */
  async loadFireStation(form?: FormGroup): Promise<void> {
    if (!form) {
      await this.openApplication();
      return;
    }
    const ulbCode = this.value('ulbCode');
    if (this.listedUlb !== undefined && !isSame(ulbCode, this.listedUlb)) {
      form.patchValue({ fireStationCode: '', fireStationAddressCode: '' });
      this.offer('fireStationAddressCode', []);
    }
    this.listedUlb = ulbCode;
    const stations = await this.stations.stationsOf(ulbCode);
    if (isSame(ulbCode, this.value('ulbCode'))) {
      this.offer('fireStationCode', stations ?? []);
    }
  }

  /** When the answer is lost, the application offers the stations that it knows itself. */
  private async openApplication(): Promise<void> {
    const { ulbCode } = this.common.getUserDetails();
    const answer = await this.stations.askForStations(ulbCode, { refusals: true, quiet: true });
    if (answer?.result === '-1') {
      await this.common.tellFailure(answer.errorMsg);
    } else if (answer || NETWORK.isNetworkAvailable) {
      await this.menuStack?.push('FireNocPage', { fireStationCodeList: stationsIn(answer) });
    }
  }

  async onFireStationSelect(form: FormGroup): Promise<void> {
    form.patchValue({ fireStationAddressCode: '' });
    this.offer('fireStationAddressCode', []);
    await this.loadAddresses(form);
  }

  private async loadAddresses(form: FormGroup): Promise<void> {
    const station = this.value('fireStationCode');
    const addresses = station ? await this.stations.addressesOf(station, this.value('ulbCode')) : undefined;
    if (addresses && isSame(station, this.value('fireStationCode'))) {
      this.offer('fireStationAddressCode', addresses);
      form.patchValue({ fireStationAddressCode: addressOf(addresses, this.value('fireStationAddressCode')) });
    }
  }

  private offer(key: string, options: DropDown[]): void {
    this.change([key], { dropDown: options });
  }

  // --- the building and its documents ---

  onBuildingBlockChange(): void {
    this.refuseZero('noOfBlocks');
  }

  onBuildingHeightChange(form: FormGroup): void {
    const type = this.refuseZero('buildingHeight') ? '' : typeOfHeight(this.value('buildingHeight'));
    form.patchValue({ buildingCode: type });
    this.onBuildingTypeSelect(form);
  }

  onBuildingTypeSelect(form: FormGroup): void {
    const type = this.value('buildingCode');
    const fault = typeFault(type, this.value('buildingHeight'));
    if (fault) {
      void this.common.tell(fault);
      form.patchValue({ buildingCode: '' });
    }
    this.askForDocuments(type && !fault ? documentsOf(type).shown : []);
  }

  /** These are shown and mandatory, and no others. */
  private askForDocuments(ids: string[]): void {
    const [documents] = this.page.checklistPage;
    documents?.setAllAttachmentHidden();
    documents?.setAttachmentVisiblewithPresentState(ids);
    documents?.setAttachmentsMandatory(ids);
  }

  private refuseZero(key: string): boolean {
    const refused = !isAboveZero(this.value(key));
    if (refused) {
      this.form.patchValue({ [key]: '' });
      void this.common.tell('VALID_VAL_ZERO');
    }
    return refused;
  }

  /** A wrong number stays for the citizen to correct: its field says what is wrong. */
  clearInvalidMobile(): void {
    return;
  }

  validateForm(form: FormGroup): boolean {
    const fault = !this.value('fireStationAddressCode')
      ? this.text('FIELD_REQUIRED', [this.text('FIREEMERGENCYSERVICES_FIRE_STATION_ADDRESS_CODE')])
      : Number(this.value('noOfBlocks')) !== rowsOf(form, 'fneFireBlockDtlsBean').length ? 'CEHCK_BLOCK_DETAILS' : undefined;
    if (fault) {
      void this.common.tell(fault);
    }
    return !fault;
  }

  sent(values: Reply): Reply {
    return this.withoutUnseen(values);
  }

  // --- renewal ---

  /** A certificate that has run out opens as a new application, filled with what it says. */
  async processRenewSeachClick({ fireAckNo, hidden }: Reply): Promise<void> {
    const fault = renewalFault(hidden ?? {});
    if (fault) {
      await this.common.tell(fault);
      return;
    }
    // Another municipality may be chosen already for the next search.
    const ulbCode = String(hidden?.ulbCode ?? this.value('ulbCode') ?? '');
    const answer = await this.ask({
      modulePk: '10001153', serviceName: 'handleLoadRenewalFireNoc', ulbCode, langId: this.value('langId'),
      receivedFrom: undefined,
      fireemergencyservicesBean: {
        fireAckNo, plotArea: '0', renewSearch: '0', renewSite: '0', clerkSearch: '0', paymentSearch: '0',
      },
    }, { key: 'fireemergencyservicesBean' });
    const { nextPageAppId } = this.page.applicationMenu;
    if (answer && nextPageAppId) {
      this.common.setUlbCode(ulbCode);
      await this.page.openNext(nextPageAppId, { record: answer.resultObj, reply: answer.actualRes ?? undefined });
    }
  }
}
