import { Injectable, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { distinctUntilChanged, skip, startWith } from 'rxjs';
import { PageStack } from '../../../common/nav/page-stack';
import { isSame } from '../../../common/util/values';
import { NETWORK } from '../../../config/common/common.config';
import { Reply } from '../../common/http/backend';
import { generateDropDownData } from '../../common/services/option-lists';
import {
  blockFault, certificatesIn, documentsOf, renewalFault, typeFault, typeOfHeight, zeroFault,
} from '../../fire/fire-rules';
import { FireStations, stationsIn } from '../../fire/fire-stations.service';
import { StationChoice } from '../../fire/station-choice';
import { FormPage } from '../form-page';
import { FormRules } from '../rule-tools';

/** The application for a fire safety certificate, which a renewal opens too. */
const CERTIFICATE = 37;

/** The rules of the fire certificate's forms: stations, heights, documents by building, and what can be renewed. */
@Injectable()
export class DyFireEmergencyService extends FormRules {
  readonly indispensable = ['fireStationCode'];
  private readonly stations = inject(FireStations);
  private menuStack?: PageStack;
  /** The municipality whose stations are listed. */
  private listedUlb?: unknown;
  private station!: StationChoice;
  /** The height to which type and documents belong. */
  private height?: unknown;
  /** The number of the certificate that is renewed. */
  private renewedNo?: unknown;

  override onPageLoad(form: FormGroup, page: FormPage): void {
    super.onPageLoad(form, page);
    this.height = this.value('buildingHeight');
    this.station = new StationChoice(this.stations, {
      form, offer: (key, question) => this.offer(key, question), accepts: (fault) => this.accepts(fault),
    });
    if (isSame(page.applicationMenu.appId, CERTIFICATE)) {
      void this.offer('basementZoneNumber', generateDropDownData(['1', '2']));
      void this.station.loadAddresses();
      this.followHome(form);
    }
  }

  /** A town that was typed lies where it was when the citizen typed it. */
  private followHome(form: FormGroup): void {
    ['countryCodeResDtls', 'stateCodeResDtls'].map((key) => form.controls[key]).forEach((place) =>
      place.valueChanges.pipe(startWith(place.value), distinctUntilChanged(isSame), skip(1)).subscribe(() => {
        if (place.dirty) {
          form.patchValue({ cityCodeResNameDtls: '' });
        }
      }));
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
      this.station.empty();
    }
    this.listedUlb = ulbCode;
    await this.station.loadStations();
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

  onFireStationSelect(): Promise<void> {
    return this.station.choose();
  }

  // --- the building and its documents ---

  onBuildingBlockChange(): void {
    this.isAboveZero('noOfBlocks');
  }

  onBuildingHeightChange(form: FormGroup): void {
    if (isSame(this.value('buildingHeight'), this.height)) {
      return;
    }
    const type = this.isAboveZero('buildingHeight') ? typeOfHeight(this.value('buildingHeight')) : '';
    this.height = this.value('buildingHeight');
    form.patchValue({ buildingCode: type });
    this.onBuildingTypeSelect(form);
  }

  onBuildingTypeSelect(form: FormGroup): void {
    const type = this.value('buildingCode');
    const isRight = this.accepts(typeFault(type, this.value('buildingHeight')));
    if (!isRight) {
      form.patchValue({ buildingCode: '' });
    }
    this.askForDocuments(type && isRight ? documentsOf(type).shown : []);
  }

  /** These are shown and mandatory, and no others. */
  private askForDocuments(ids: string[]): void {
    const [documents] = this.page.checklistPage;
    documents?.setAllAttachmentHidden();
    documents?.setAttachmentVisiblewithPresentState(ids);
    documents?.setAttachmentsMandatory(ids);
  }

  /** A number that is refused is emptied. */
  private isAboveZero(key: string): boolean {
    const isRight = this.accepts(zeroFault(key, this.value(key)));
    if (!isRight) {
      this.form.patchValue({ [key]: '' });
    }
    return isRight;
  }

  /** A wrong number stays for the citizen to correct: its field says what is wrong. */
  clearInvalidMobile(): void {
    return;
  }

  async validateForm(form: FormGroup): Promise<boolean> {
    const rows = this.page.dcs.filledPositions(form, 'fneFireBlockDtlsBean').length;
    return await this.station.hasAddress()
      && this.accepts(blockFault(this.value('noOfBlocks'), rows, 'fneFireBlockDtlsBean'));
  }

  /** The papers that were ticked by hand belong to the former application: here they go up. */
  sent(values: Reply): Reply {
    return { ...this.withoutUnseen(values), selectedChkList: null };
  }

  // --- renewal ---

  readonly resultsIn = certificatesIn;

  /** A certificate need not repeat the number by which it was found. */
  preloadFor(_appId: number, certificate: Reply): Reply {
    return { ...certificate, fireAckNo: certificate['fireAckNo'] || this.renewedNo };
  }

  /** A certificate that has run out opens as a new application, filled with what it says. */
  async processRenewSeachClick({ fireAckNo, hidden }: Reply): Promise<void> {
    const fault = renewalFault(hidden ?? {});
    if (fault) {
      await this.common.tell(fault);
      return;
    }
    this.renewedNo = fireAckNo;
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
