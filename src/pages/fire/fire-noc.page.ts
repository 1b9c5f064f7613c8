/*
 * Collects an application for a fire safety certificate, or for the renewal of one that the opener
 * hands over. ngOnInit fills the form from the certificate or the user's details, locks the fields
 * that are never typed, loads the lists and, for a renewal, locks what has to stand. After that
 * the choices drive each other: the municipality gives the site's address and the stations, the
 * height gives the building type, and in a new application the type gives the documents to tick.
 * isComplete checks form, station, blocks and ticks; save merges certificate, fields and fixed
 * values into one record.
 */
import { Component, OnInit, ViewChild, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { stateToday, toIsoDay } from '../../common/util/days';
import { listOf } from '../../common/util/rows';
import { asIsoDay } from '../../common/util/times';
import { isFilled, isSame } from '../../common/util/values';
import { KelmoraValidators } from '../../common/validators/kelmora-validators';
import { NumberText } from '../../components/field/number-text.directive';
import { Field } from '../../components/field/field.component';
import { Answer, RadioChoice } from '../../components/field/radio-choice.component';
import { AddressFields, AddressNames, partsOf } from '../../components/place/address-fields.component';
import { RowList } from '../../components/row-list/row-list.component';
import { SearchableChoice } from '../../components/searchable-choice/searchable-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { FIRE_LISTS, HIGH_RISE, LOW_RISE } from '../../config/module/fire/fire.config';
import { DropDown } from '../../model/common/drop-down';
import { FireEmergencyServicesBean } from '../../model/fire/fire-noc';
import { Fault } from '../../services/common/services/fault';
import { RecordForm } from '../../services/common/services/form-source';
import { isBlank } from '../../services/common/services/form-values';
import { generateDropDownData } from '../../services/common/services/option-lists';
import { SameAs } from '../../services/common/services/same-as';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { FireNocService } from '../../services/fire/fire-noc.service';
import { blockFault, typeFault, typeOfHeight, zeroFault } from '../../services/fire/fire-rules';
import { FireStations } from '../../services/fire/fire-stations.service';
import { StationChoice } from '../../services/fire/station-choice';
import { FormRows, TO_STORE, fieldsOf, sentFields, storedTicks } from '../common/wizard/form-rows';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';
import { PINCODE, needed, pincodeIn, text } from '../common/wizard/fields';

const SITE: AddressNames = {
  house: 'houseName', street: 'streetName', landmark: 'landmarkName', area: 'areaName', country: 'countryCode',
  state: 'stateCode', district: 'districtCode', city: 'cityCode', pincode: 'pincode',
};
/**
 * Compared with the site's names this has one more, typedCity. The derived lists of copies and
 * sources are compared index by index in save, so both sides have to keep the same order.
 */
const HOME: AddressNames = {
  house: 'houseNameResDtls', street: 'streetNameResDtls', landmark: 'landmarkNameResDtls', area: 'areaNameResDtls',
  country: 'countryCodeResDtls', state: 'stateCodeResDtls', district: 'districtCodeResDtls', city: 'cityCodeResDtls',
  typedCity: 'cityCodeResNameDtls', pincode: 'pincodeResDtls',
};
/** The applicant's address may be the building's. */
const SAME_AS_ABOVE = { copies: partsOf(HOME), sources: partsOf(SITE) };

/** What a renewal may still change; everything else stands as the certificate has it. */
const OPEN_IN_RENEWAL = ['applicantName', 'emailId', 'mobileNumber', HOME.country, HOME.state, HOME.district, HOME.city,
  HOME.typedCity];
/**
 * The page fills these itself: keepDay writes the date and populateUlbData the four codes of the
 * site. Disabling a control doesn't stop patchValue, so they can still be written while locked.
 */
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
  private readonly userDetails = this.common.getUserDetails();
  /**
   * Undefined until the view has been rendered, so its readers fall back to an empty list of
   * names.
   */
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
  /** The ticked documents, in the order of ticking. */
  checkListArray: (string | number)[] = [];
  /** The height to which type and documents belong. */
  private height?: unknown;

  /**
   * Has to be declared before the form, which takes this same object as its control: the rows
   * count in the form's validity, and page and form can't drift apart.
   */
  readonly blockdetails = new FormRows('FIREEMERGENCYSERVICES_BLOCK_DETAILS', blockRow);
  /**
   * Fields that are needed only sometimes are marked as needed here all the same; isComplete names
   * those to leave out. The basement answer starts at "2", which is No, so its number isn't asked
   * for at first.
   */
  readonly form = new RecordForm({
    ulbCode: needed(), fireStationCode: needed(), fireStationAddressCode: needed(), applicationDate: needed(),
    ownershipCode: needed(), ownershipTitle: needed(), noOfBlocks: needed('', Validators.maxLength(2)),
    basementZone: text('2'), basementZoneNumber: needed(), buildingHeight: needed(), buildingCode: needed(),
    plotArea: needed(), occupancyCode: needed(),
    houseName: needed(), streetName: text(), landmarkName: text(), areaName: needed(),
    countryCode: needed(), stateCode: needed(), districtCode: needed(), cityCode: needed(), pincode: needed('', PINCODE),
    applicantName: needed('', KelmoraValidators.validName),
    houseNameResDtls: needed(), streetNameResDtls: text(), landmarkNameResDtls: text(), areaNameResDtls: needed(),
    countryCodeResDtls: needed(HOME_COUNTRY), stateCodeResDtls: needed(HOME_STATE), districtCodeResDtls: needed(),
    cityCodeResDtls: needed(), cityCodeResNameDtls: needed(), pincodeResDtls: pincodeIn('countryCodeResDtls'),
    emailId: text('', KelmoraValidators.validEmail),
    mobileNumber: needed('', KelmoraValidators.validMobile),
    blockdetails: this.blockdetails,
  }) as FormGroup;

  /**
   * Works on the page's own form, so it has to come after it. The two functions let it fill the
   * page's lists and report its faults the way the page does.
   */
  protected readonly station = new StationChoice(inject(FireStations), {
    form: this.form,
    offer: (field, question) => this.offered.load(field, question),
    accepts: (fault) => this.accepts(fault),
  }, 'TRYAGAIN');
  readonly sameAsSite = new SameAs(this, SAME_AS_ABOVE);

  get isRenew(): boolean {
    return !!this.fireemergencyservicesBean;
  }

  /**
   * Compared as text, because a stored certificate may bring the number 1 where the radio choice
   * gives "1".
   */
  get hasBasement(): boolean {
    return String(this.value('basementZone')) === '1';
  }

  get checklistHeading(): string {
    const type = String(this.value('buildingCode'));
    return this.isRenew ? 'LIST_OF_DOC_TO_BE_SUBMITTED'
      : type === HIGH_RISE ? 'FIREEMERGENCYSERVICES_HIGHRISE_FORM'
      : type === LOW_RISE ? 'FIREEMERGENCYSERVICES_LOWRISE_FORM' : 'FIREEMERGENCYSERVICES_OTHERS_FORM';
  }

  /**
   * The order matters: values first, then the remembered height, the day and the locks, and the
   * renewal last, because it reads the height and the number of blocks from the filled form.
   */
  override ngOnInit(): void {
    super.ngOnInit();
    const { ulbCode, fullName, emailId, mobileNo } = this.userDetails;
    const { fireemergencyservicesBean: certificate } = this;
    // A server may send nothing in the place of what it doesn't know.
    const known = Object.fromEntries(Object.entries(certificate ?? {}).filter(([, value]) => isFilled(value)));
    // The form starts with a default country and state for the applicant. A renewal empties them
    // first, so that a certificate without them doesn't seem to state the defaults; what the
    // certificate does know is spread last and wins.
    this.form.patchValue(certificate ? { ulbCode: this.common.getUlbCode(), [HOME.country]: '', [HOME.state]: '', ...known } : {
      ulbCode, applicantName: fullName, emailId, mobileNumber: mobileNo,
    });
    // Taken after the patch. Otherwise the first change event on an untouched height would count
    // as a new height and empty the certificate's building type.
    this.height = this.value('buildingHeight');
    this.keepDay();
    this.common.setDisableFormControl(this.form, ALWAYS_LOCKED);
    this.loadLists();
    if (this.fireemergencyservicesBean) {
      this.openForRenewal(this.fireemergencyservicesBean);
    }
    void this.populateUlbData();
  }

  private loadLists(): void {
    const langId = this.common.langId;
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(langId));
    void this.offered.load('ownershipCode', () => this.common.getDropDownFromDB(langId, 'FNE_OWNERSHIP_MST'));
    void this.offered.load('occupancyCode', () => this.common.getDropDownFromDB(langId, 'FNE_OCCUPANCY_MST'));
    void this.offered.load('buildingCode', () => this.listUnder(FIRE_LISTS.buildings));
    this.offered.set('fireStationAddressCode', []);
    // A list from the opener is used even when it is empty, since ?? asks the server only for null
    // or undefined. Whichever list comes is passed on, so that a lack of stations can be told.
    void this.offered.load('fireStationCode', async () => this.fireStationCodeList
      ?? this.common.getDropDownFromDBFromParentId(langId, 'FNE_FIRE_STATION_MST', FIRE_LISTS.stations))
      .then((stations) => this.station.tellIfNone(stations));
  }

  /**
   * Serves for building types and for documents alike: the id of a building type is itself the
   * parent of its documents.
   */
  private listUnder(parent: string): Promise<DropDown[]> {
    return this.common.getDropDownFromDBFromParentId(this.common.langId, 'FNE_CMN_LOOKUP_MST', parent);
  }

  /**
   * Needs the patched form. The block rows are loaded first, because their number decides whether
   * blocks may be edited: with no filled row, or with a number of blocks that blockFault objects
   * to, both the number and the rows stay open.
   */
  private openForRenewal(certificate: FireEmergencyServicesBean): void {
    this.blockdetails.load(listOf(certificate.fneFireBlockDtlsBean));
    const blocks = this.blockdetails.filled.length;
    const open = [
      ...OPEN_IN_RENEWAL,
      // The height decides on the type.
      ...(isBlank(this.value('buildingHeight')) ? ['buildingCode'] : []),
      // Its blocks can be written where the certificate doesn't name them.
      ...(!blocks || blockFault(this.value('noOfBlocks'), blocks, '') ? ['noOfBlocks', 'blockdetails'] : []),
    ];
    // The fields that are locked in any case are kept out as well, so lockStored gets only names
    // that ngOnInit hasn't disabled already.
    const kept = [...open, ...ALWAYS_LOCKED];
    this.lockStored(Object.keys(this.form.controls).filter((name) => !kept.includes(name)));
    // A renewal has one list of its own, whatever the building type; onBuildingTypeSelect
    // therefore leaves it alone.
    this.loadDocuments(FIRE_LISTS.renewalDocuments);
    void this.station.loadAddresses();
  }

  /** The building stands where its municipality is. */
  private async populateUlbData(): Promise<void> {
    const ulbCode = this.value('ulbCode') as string;
    const { countryId, stateId, distictId, cityId } = await this.common.getUlbAddress(ulbCode);
    // Another municipality may have been chosen during the wait. Without this check a slow answer
    // for the first would overwrite the address of the second.
    if (ulbCode !== this.value('ulbCode')) {
      return;
    }
    this.form.patchValue({ countryCode: countryId, stateCode: stateId, districtCode: distictId, cityCode: cityId });
  }

  onSelectULB(): void {
    void this.populateUlbData();
    void this.station.loadStations();
  }

  onFireStationSelect(): Promise<void> {
    return this.station.choose();
  }

  onBuildingBlockChange(): void {
    this.isAboveZero('noOfBlocks');
  }

  /**
   * A new height makes the old type and its documents doubtful, so the type is emptied before the
   * height is checked. A refused height thus leaves no type behind, and an accepted one sets its
   * own.
   */
  onBuildingHeightChange(): void {
    // The event may come without a real change; going on would throw away a type that still fits.
    if (isSame(this.value('buildingHeight'), this.height)) {
      return;
    }
    this.form.patchValue({ buildingCode: '' });
    const isRight = this.isAboveZero('buildingHeight');
    // Read again after the check, because a refused number has been emptied by then. What is
    // remembered is what the field really holds.
    this.height = this.value('buildingHeight');
    if (isRight) {
      this.form.patchValue({ buildingCode: typeOfHeight(this.value('buildingHeight')) });
      this.onBuildingTypeSelect();
    }
  }

  /** A number that is refused is emptied. */
  private isAboveZero(name: string): boolean {
    const isRight = this.accepts(zeroFault(name, this.value(name)));
    if (!isRight) {
      this.form.patchValue({ [name]: '' });
    }
    return isRight;
  }

  /**
   * Runs for a choice by hand and for a type that follows from the height. A type that doesn't fit
   * the height is emptied; an empty type that passes loads nothing.
   */
  onBuildingTypeSelect(): void {
    const type = this.value('buildingCode') as string;
    if (!this.accepts(typeFault(type, this.value('buildingHeight')))) {
      this.form.patchValue({ buildingCode: '' });
    } else if (type && !this.isRenew) {
      this.loadDocuments(type);
    }
  }

  /** The documents to tick; another list starts with nothing ticked. */
  private loadDocuments(parent: string): void {
    this.checkListArray = [];
    void this.offered.load('selectedChkList', () => this.listUnder(parent));
  }

  /**
   * Takes the index in the list on offer, not the id. Ticking 5 and 7, then 5 twice more, gives
   * [5, 7], [7] and [7, 5]; save would send "7,5".
   */
  checkListSelectBox(position: number): void {
    const id = this.lists['selectedChkList'][position].dropdownId;
    this.checkListArray = this.checkListArray.includes(id) ? this.checkListArray.filter((one) => one !== id)
      : [...this.checkListArray, id];
  }

  /**
   * A new row comes only when the present ones are valid, so blank rows can't pile up.
   */
  addblockdetails(): void {
    if (this.common.validateAllFormArray(this.blockdetails, 'BLOCK_DETAILS_REQUIRED')) {
      this.blockdetails.addBlank();
    }
  }

  removeblockdetails(position: number): void {
    this.blockdetails.removeAt(position);
  }

  /** The form may have been open since yesterday. */
  private keepDay(): void {
    // Runs at the start and again in isComplete. A certificate keeps its own date where that can
    // be read as a day; otherwise today's date is written, replacing the one set when the page was
    // opened.
    const applied = asIsoDay(this.fireemergencyservicesBean?.['applicationDate']);
    this.form.patchValue({ applicationDate: applied ?? toIsoDay(stateToday()) });
  }

  /**
   * The checks run from left to right and stop at the first that fails, so later faults aren't
   * reported before earlier ones are mended. The station's address is waited for only once the
   * form itself is valid.
   */
  protected async isComplete(): Promise<boolean> {
    this.keepDay();
    const left = [...(this.hasBasement ? [] : ['basementZoneNumber']), ...(this.home?.place.unneeded() ?? [])];
    return this.isFormValid(left) && await this.station.hasAddress()
      && this.accepts(blockFault(this.value('noOfBlocks'), this.blockdetails.filled.length, 'blockdetails'))
      && this.accepts(this.documentFault());
  }

  /**
   * Every document on offer has to be ticked: with four on the list, three ticks are a fault and
   * four are none. A list that is empty or hasn't come is a fault too, because its length is then
   * zero or undefined.
   */
  private documentFault(): Fault | undefined {
    const asked = this.lists['selectedChkList']?.length;
    return asked && this.checkListArray.length === asked ? undefined
      : { field: 'selectedChkList', message: 'ALL_CHECKLIST_MENDATORY' };
  }

  protected async save(): Promise<SaveOutcome | undefined> {
    const { userId } = this.userDetails;
    const hidden = this.home?.place.unseen() ?? [];
    const { copies, sources } = SAME_AS_ABOVE;
    // Found by comparing the addresses rather than by asking whether the box was ticked, so an
    // address edited after the copying no longer counts as the same.
    const isAtHome = copies.every((copy, i) => isSame(this.value(copy), this.value(sources[i])));
    // The blanks come second and win: an address field that isn't on view is sent empty, whatever
    // it still holds.
    const fields = { ...fieldsOf(this.form), ...Object.fromEntries(hidden.map((name) => [name, ''])) };
    // Later sources win: the certificate gives the base, the form's fields go over it, and the
    // fixed values go over both. Moving the certificate further back would undo the user's
    // changes.
    const record: FireEmergencyServicesBean = Object.assign(new FireEmergencyServicesBean(),
      this.fireemergencyservicesBean, sentFields(fields, this.fireemergencyservicesBean), {
        fneFireBlockDtlsBean: this.blockdetails.values(TO_STORE),
        ...(this.hasBasement ? {} : { basementZoneNumber: null }),
        fireStationAddressCode: String(this.value('fireStationAddressCode')),
        // What was uploaded from the tile belongs to the former application.
        selectedChkList: this.checkListArray.join(','), checklistId: undefined,
        fromPortal: 'Y', portalUser: userId, createdBy: userId, langId: '1',
      }, storedTicks({ saveSameAsPerAdd: isAtHome }, this.fireemergencyservicesBean));
    // The default keeps firstValueFrom from rejecting when the request completes without a value;
    // the outcome is then undefined.
    const saved = await firstValueFrom(this.service.onSubmit(record, this.userDetails), { defaultValue: undefined });
    return saved && { result: saved.result, number: saved.fireAckNo, errorMsg: saved.errorMsg ?? undefined };
  }

  /**
   * Asks the control itself, because form.value leaves out disabled controls and much of this form
   * is locked. The name has to exist in the form, or this throws.
   */
  private value(name: string): unknown {
    return this.form.controls[name].value;
  }
}

/**
 * Builds a new group at each call, since rows that shared controls would change together. The
 * hollow zone starts at "2", which is No.
 */
function blockRow(): FormGroup {
  return new FormGroup({ nameOfBlock: needed(), noOfStoreys: needed(), hollowZone: needed('2') });
}
