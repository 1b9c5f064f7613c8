/*
 * Shows the form with which somebody applies for a water or drainage connection, or for a change
 * to one already found, and saves it. One abstract page holds the behaviour; two thin components
 * share its template and differ in a settings object. Opening either starts an empty form or fills
 * it from the found connection and locks most of it, and then the option lists are loaded. Answers
 * come in through onAnswer, whose look-ups of property, society member or plumber write back into
 * the same form. For submission, isComplete checks what is not hidden, and save lays the form's
 * values over the record kept since opening.
 */
import { Component, Directive, OnInit, forwardRef, inject } from '@angular/core';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { distinctUntilChanged, firstValueFrom, startWith } from 'rxjs';
import { openOverlays } from '../../common/overlays/open-overlays';
import { isSame } from '../../common/util/values';
import { listOf } from '../../common/util/rows';
import { AddressFields } from '../../components/place/address-fields.component';
import { ZoneFields } from '../../components/place/zone-fields.component';
import { RowList } from '../../components/row-list/row-list.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import {
  NOT_CLOSED, OLD_CONNECTION, OWN_USE, SOCIETY_USE, TEMPORARY_USE,
} from '../../config/module/water/waterconnection.config';
import { DropDown } from '../../model/common/drop-down';
import { WaterConnectionBean } from '../../model/water/water';
import { Reply } from '../../services/common/http/backend';
import { RecordForm } from '../../services/common/services/form-source';
import { isBlank } from '../../services/common/services/form-values';
import { LookUp, forgetAnswer, isLookedUp, valuesOf } from '../../services/common/services/look-up';
import { dropUnlisted, missingOptions } from '../../services/common/services/offered-lists';
import { SameAs } from '../../services/common/services/same-as';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { CONNECTION_TYPES, Process, actionOf } from '../../services/water/actions';
import { plumberListRequest } from '../../services/water/requests';
import {
  MEMBER, NO_PLUMBER, PLUMBER, PROPERTY, PROPERTY_FIELDS, unknownOf,
} from '../../services/water/water-look-ups';
import { WaterConnectionService } from '../../services/water/water-requests.service';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { needed } from '../common/wizard/fields';
import { FormRows, TO_STORE } from '../common/wizard/form-rows';
import { TableField, controlsOf } from '../common/wizard/table-fields';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome } from '../common/wizard/wizard-page';
import { ACTION_BLOCKS, CONNECTION } from './connection.fields';
import { SAME_AS_ABOVE, WaterFormPage, addressControls } from './water-form-page';

/** What tells water from drainage. */
interface Settings {
  /**
   * 'W' or 'D' here. It picks the action and the connection type that plumbers are asked for and
   * that is saved; 'D' also drops serviceType and makes ownerName required.
   */
  process: Process;
  title: string;
  /**
   * Sent twice with the record, as applicationId and as applicationTypeId.
   */
  applicationId: string;
  /** Drainage is always saved under one name, whatever is done with the connection. */
  processNameForm?: string;
  successKey: string;
  /** Codes of the local database. */
  sizes: string;
  /**
   * With a parent, only the options below that code are read, as for water; without one the whole
   * list is, as for drainage.
   */
  properties: [code: string, parent?: string];
  /** Options that this kind of connection doesn't have. */
  without: Record<string, string[]>;
}

/**
 * There is no processNameForm here, so save adds none to the name that the filled record brings.
 */
const WATER: Settings = {
  process: 'W', title: 'WATER_CONNECTION_REG', applicationId: '1500002', successKey: 'WATER_DETAIL_SUCCESS_MSG',
  sizes: 'WD_CONNECTION_SIZE_MST_WATER', properties: ['PT_CMP_DATA', '150310900'], without: {},
};
/**
 * The keys of `without` are names of form fields and must match those that ngOnInit loads lists
 * for; under another key nothing would be filtered.
 */
const DRAINAGE: Settings = {
  process: 'D', title: 'DRAINAGE_CONNECTION', applicationId: '1500003', processNameForm: 'DrainageConnectionRegistration',
  successKey: 'WAP_DRAINAGE_SUCCESS_MSG', sizes: 'WD_CONNECTION_SIZE_MST', properties: ['WD_TYPE_OF_PROPERTY'],
  without: { connectionUse: [TEMPORARY_USE], applicationType: [OLD_CONNECTION] },
};

/** Where the owner gets letters is taken for the present address, if the register knows it. */
const POSTAL = {
  presentHouseName: 'Postal_Apartment_Building_ShopNo', presentStreetName: 'PostalStreetName',
  presentLandmarkName: 'PostalLandmark', presentAreaName: 'PostalArea', presentPincode: 'PostalPinCode',
  presentCountryCode: 'PostalCountry', presentStateCode: 'PostalState', presentDistrictCode: 'PostalDistrict',
  presentCityCode: 'PostalCity',
};
/**
 * The map goes from form field to field of the answer. An answer with a PostalCity also fills
 * presentCityCode from it, along with the other postal fields; one without leaves the whole group
 * out. POSTAL is spread last, so it wins where PROPERTY.offers names the same form field.
 */
const OWN_PROPERTY: LookUp = {
  ...PROPERTY, offers: (found) => valuesOf({ ...PROPERTY.offers, ...(found['PostalCity'] ? POSTAL : {}) }, found),
};

/** Applies for a connection, or for a change to one that a search has found: then only what changes can be written. */
@Directive()
abstract class ConnectionPage extends WaterFormPage implements TableForm, OnInit {
  private readonly service = inject(WaterConnectionService);
  /**
   * Subclasses assign this after the field initialisers of this class have run, so no initialiser
   * here may read it. What differs for drainage is therefore applied in ngOnInit.
   */
  protected abstract readonly settings: Settings;

  /** The connection that a search has found. */
  waterConnectionBean?: WaterConnectionBean;
  /** The plumbers of the citizen's municipality. */
  plumberLicList?: DropDown[];
  /** What the form doesn't show goes back as it came. */
  private record = new WaterConnectionBean();
  /**
   * The municipality that the present answers belong to. onSelectULB compares with it to notice a
   * real change, and the requests for dues and plumbers are sent with it.
   */
  private ulbCode = '';

  protected readonly addressLabels = { house: 'NEWSHOPS_EST_BUILDING_APART_NUM' };
  protected readonly fields = CONNECTION;
  /**
   * Drainage replaces this with a filtered copy. CONNECTION.type itself is shared by both pages
   * and must stay as it is.
   */
  protected typeFields: TableField[] = CONNECTION.type;
  /**
   * The function makes fresh controls for each row. The same object is also the control of this
   * name in `form`, so locking or reading it there reaches these rows.
   */
  readonly societydetails = new FormRows('SOCIETY_DETAILS', () => new FormGroup(controlsOf(CONNECTION.member)));
  /**
   * Holds the fields of all action blocks at once, not just those of the present action; `hidden`
   * sorts out later which of them count.
   */
  readonly form = new RecordForm({
    ...controlsOf([CONNECTION.type, CONNECTION.applicant, CONNECTION.pipe].flat()),
    ...controlsOf(Object.values(ACTION_BLOCKS).flatMap(({ fields }) => fields)),
    zone: needed(), ward: needed(), ...addressControls(), societydetails: this.societydetails,
  }) as FormGroup;
  readonly sameAddress = new SameAs(this, SAME_AS_ABOVE);

  protected get successKey(): string {
    return this.settings.successKey;
  }

  /**
   * The action that belongs to appType comes first, the stored record second. Because of that
   * second source, showConnection has to set the record before it asks for isClosing or `action`.
   */
  get processName(): string {
    return actionOf(this.settings.process, this.appType)?.documents ?? this.record.processName;
  }

  /**
   * Undefined for a new connection and for a process without a block of its own, so whoever reads
   * it must allow for that.
   */
  protected get action() {
    return this.isNew ? undefined : ACTION_BLOCKS[this.processName];
  }

  get isClosing(): boolean {
    return this.processName === 'WDCloseWaterConnection';
  }

  /**
   * Decides whether the member rows are checked and sent: for another use save sends an empty
   * list, even if rows were filled in before.
   */
  get isForSociety(): boolean {
    return isSame(this.value('connectionUse'), SOCIETY_USE);
  }

  // --- opening ---

  override ngOnInit(): void {
    super.ngOnInit();
    const { common: { langId }, settings } = this;
    if (settings.process === 'D') {
      this.typeFields = CONNECTION.type.filter(({ name }) => name !== 'serviceType');
      // This replaces the validators that the control was made with. Angular doesn't check the
      // control again by itself here; the new rule counts from its next update.
      this.form.controls['ownerName'].setValidators(Validators.required);
    }
    if (this.waterConnectionBean) {
      this.showConnection(this.waterConnectionBean);
    } else {
      this.beginConnection();
    }
    // Read after the form has been filled, so that the municipality shown from the start doesn't
    // pass for a change in onSelectULB.
    this.ulbCode = String(this.value('ulbCode') ?? '');
    const lists = {
      connectionUse: 'WD_CONNECTION_USE_MST', applicationType: 'WD_APPLICATION_TYPE_MST', serviceType: 'WD_SERVICE_TYPE_MST',
      closeType: 'WD_CLOSE_CONNECTION_TYPE_MST', connectionSize: settings.sizes,
    };
    // Each list is read on its own and none is waited for. The ids are turned into text because
    // includes compares strictly and `without` holds texts. For drainage, applicationType loses
    // OLD_CONNECTION; for water there is no entry, and every option stays.
    Object.entries(lists).forEach(([name, code]) => void this.offered.load(name, async () =>
      (await this.common.getDropDownFromDB(langId, code))
        .filter(({ dropdownId }) => !settings.without[name]?.includes(String(dropdownId)))));
    const [code, parent] = settings.properties;
    void this.offered.load('typeOfProperty', () => (parent
      ? this.common.getDropDownFromDBFromParentId(langId, code, parent) : this.common.getDropDownFromDB(langId, code)));
    // The two calls form a chain: a new property type brings new building groups, and the usage
    // types are read again only once buildingGroup itself changes.
    this.follow('typeOfProperty', 'buildingGroup');
    this.follow('buildingGroup', 'usageType');
  }

  /**
   * Nothing is stored yet, so save will start from the empty bean. The plumbers either came with
   * the page or are fetched on demand.
   */
  private beginConnection(): void {
    this.title = this.settings.title;
    this.serviceName = 'handleSaveWaterConnectionPortalApp';
    // A list that came but is empty counts as an answer too: offerPlumbers then tells at once that
    // there is no plumber.
    if (this.plumberLicList) {
      this.offerPlumbers(this.plumberLicList);
    } else {
      // The menu did not get them: they are asked for when somebody wants to choose.
      this.lists['plumberLicId'] = missingOptions(() => this.getPlumberList());
    }
    this.begin({ mobileNumber: this.userDetails.mobileNo, serviceType: '2' });
  }

  /**
   * Writes into the very object that the search gave and keeps it as the record. The order
   * matters: the record comes before isClosing and `action`, which may read its process name; the
   * form's values come before offerPlumbers, which compares the chosen plumber with the list; the
   * rows come before `open`, which asks whether any is filled.
   */
  private showConnection(connection: WaterConnectionBean): void {
    const { processNameForm } = this;
    this.record = Object.assign(connection, { processNameForm, ulbCode: this.common.getUlbCode() });
    const { closeType, propertyTax, plumberLicList } = connection;
    // patchValue passes over names without a control, so the whole bean can be spread in. A
    // missing propertyTax becomes '0', while an empty text stays empty.
    this.form.patchValue({
      ...connection, propertyTax: propertyTax ?? '0',
      // Nothing chosen must not pass for a choice, and what it was once closed for says nothing of today.
      closeType: this.isClosing || isSame(closeType, NOT_CLOSED) ? '' : closeType,
    });
    this.offerPlumbers(plumberLicList ?? []);
    this.societydetails.load(listOf<Reply>(connection.WdWaterSocietyDtlsBean));
    // What may still be written. For a closing that is the plumber and the fields of its action
    // block. Otherwise the copied address fields are added, the member rows if none came filled,
    // and the pipe size for a change of use.
    const open = [
      'plumberLicId', ...(this.isClosing || this.societydetails.filled.length ? [] : ['societydetails']),
      ...(this.action?.fields ?? []).map(({ name }) => name),
      ...(this.isClosing ? [] : SAME_AS_ABOVE.copies),
      ...(this.processName === 'WDChangeOfUseWaterConnection' ? ['connectionSize'] : []),
    ];
    this.lockStored(Object.keys(this.form.controls).filter((name) => !open.includes(name)));
    if (isSame(connection['connectionUse'], TEMPORARY_USE)) {
      // It need not belong to a house.
      this.disbleControl(['tenementNumber']);
    }
  }

  /** Whoever has lost the licence since has to be replaced: the list would only show that nobody is chosen. */
  private offerPlumbers(plumbers: DropDown[]): void {
    this.offered.set('plumberLicId', plumbers);
    this.tellIfNone(plumbers);
    // Only a list with entries can show that the stored plumber is gone; an empty one leaves the
    // choice alone. With 5 and 7 offered and 6 stored, the choice and the phone number are emptied
    // together, so that no number is left beside an empty choice.
    if (plumbers.length && !plumbers.some(({ dropdownId }) => isSame(dropdownId, this.value('plumberLicId')))) {
      this.form.patchValue({ plumberLicId: '', plumberMobNo: '' });
    }
  }

  /** Nothing can be sent without a plumber: better told before anything is filled in. */
  private tellIfNone(plumbers: DropDown[]): void {
    // An empty list is no obstacle while a plumber is already chosen.
    if (!plumbers.length && isBlank(this.value('plumberLicId'))) {
      void this.common.tell(NO_PLUMBER.message);
    }
  }

  /**
   * The options of a list hang on what stands above it, whoever has set that. When the citizen has, a choice that they
   * don't hold is made anew.
   */
  private follow(above: string, below: string): void {
    const [control, choice] = [this.form.controls[above], this.form.controls[below]];
    const read = async () => {
      // Filling in by code leaves a control pristine, so dirty means that somebody has answered.
      // The mark is handed down before the wait, because dropUnlisted may change the choice, and
      // the list below that one must then see it as answered too. Without the mark a stored choice
      // stays, even if the new options lack it.
      if (control.dirty) {
        choice.markAsDirty();
      }
      // With nothing chosen above, no request is made and the list is empty.
      const options = await this.offered.load(below, async () => (control.value
        ? this.common.getDropDownFromDBFromParentId(this.common.langId, 'PT_CMP_DATA', control.value) : []));
      // Only a choice that ends up blank is named for enabling; one that the new options still
      // hold stays as open or locked as it was.
      if (control.dirty) {
        dropUnlisted(choice, options);
        this.common.setEnableFormControl(this.form, isBlank(choice.value) ? [below] : []);
      }
    };
    // startWith reads the list once for the value that is already there, so a found connection
    // gets its options without an answer from anybody. Values that isSame holds equal don't cause
    // another request.
    control.valueChanges.pipe(startWith(control.value), distinctUntilChanged(isSame)).subscribe(() => void read());
  }

  // --- answers that change others ---

  private readonly reactions: Record<string, (row: FormGroup) => unknown> = {
    // The keys are names of controls. Only the members' property number needs the row, since the
    // others work on the form itself.
    ulbCode: () => this.onSelectULB(),
    connectionUse: () => this.onConnectionUseSelect(),
    tenementNumber: () => this.getTenementDetails(),
    tenementNumberSoc: (row) => this.lookUpProperty(MEMBER, row, 'propertyTaxSoc'),
    plumberLicId: () => this.lookUp(PLUMBER),
  };

  /**
   * Serves the form and, with `row`, a single member row. An empty property number is refused with
   * a message, yet its reaction still runs afterwards. Fields without a reaction need nothing
   * more.
   */
  onAnswer(field: string, row = this.form): void {
    // A loader takes the focus too: nobody has left the field empty then.
    if ([PROPERTY.key, MEMBER.key].includes(field) && isBlank(row.controls[field].value) && !openOverlays.size) {
      this.refuse(this.common.translateKey('SELECT_MSG', [this.text('TENEMENT_NUMBER')]));
    }
    void this.reactions[field]?.(row);
  }

  /** Another municipality has other places, properties and plumbers. */
  async onSelectULB(): Promise<void> {
    const ulbCode = String(this.value('ulbCode') ?? '');
    // Choosing the same municipality again must not wipe the property numbers and the plumber.
    if (ulbCode === this.ulbCode) {
      return;
    }
    // Set before anything is asked for, because the requests below send this field and not the
    // control's value.
    this.ulbCode = ulbCode;
    this.form.patchValue({ tenementNumber: '', plumberLicId: '' });
    this.societydetails.controls.forEach((row) => row.patchValue({ tenementNumberSoc: '' }));
    // The look-ups run on the emptied keys, since what the former numbers brought belongs to the
    // former municipality. They are done before the new plumbers are asked for; the places are
    // filled without waiting.
    await Promise.all([
      this.getTenementDetails(), this.lookUp(PLUMBER),
      ...this.societydetails.controls.map((row) => this.lookUp(MEMBER, row)),
    ]);
    void this.fillFromUlb();
    await this.getPlumberList();
  }

  /**
   * Gives undefined when the list could not be got, after the reason has been told. An empty array
   * is a real answer: the municipality has no plumbers, which tellIfNone passes on.
   */
  private async getPlumberList(): Promise<void> {
    await this.offered.load('plumberLicId', async () => {
      if (!this.ulbCode) {
        void this.common.tell('SELECT_ULB_FIRST');
        return undefined;
      }
      const request = plumberListRequest(CONNECTION_TYPES[this.settings.process], this.ulbCode, this.userDetails);
      const answer = await this.navCtrl.answer(this.common.waitFor(this.service.loadPlumberList(request)));
      // Success is the text '1'. An answer that never came ends up here as well, only without a
      // message of its own.
      if (answer?.result !== '1') {
        void this.common.tellFailure(answer?.errorMsg);
        return undefined;
      }
      const plumbers = answer.plumberLicList ?? [];
      this.tellIfNone(plumbers);
      return plumbers;
    });
  }

  /** Who applies for the own house is looked up; who applies for others writes. */
  onConnectionUseSelect(): void {
    // Another use opens the property fields for writing, and a choice that was taken back changes
    // nothing.
    if (isSame(this.value('connectionUse'), OWN_USE)) {
      // What stands there may have been written for others since.
      forgetAnswer(this.form.controls['tenementNumber']);
      void this.getTenementDetails();
    } else if (this.value('connectionUse')) {
      this.common.setEnableFormControl(this.form, PROPERTY_FIELDS);
    }
  }

  /**
   * Looks the property up and settles which of its fields can be written. For own use they are
   * locked first, unless the number has been looked up already, and after a find only those that
   * unknownOf names are opened; without a find they stay locked. For other uses nothing is opened
   * here, as onConnectionUseSelect has done that.
   */
  async getTenementDetails(): Promise<void> {
    if (!this.isNew) {
      // An old connection keeps what is stored of it.
      return;
    }
    const isOwn = isSame(this.value('connectionUse'), OWN_USE);
    if (isOwn && !isLookedUp(this.form.controls['tenementNumber'])) {
      this.common.setDisableFormControl(this.form, PROPERTY_FIELDS);
    }
    if (await this.lookUpProperty(OWN_PROPERTY, this.form, 'propertyTax')) {
      this.common.setEnableFormControl(this.form, isOwn ? unknownOf(this.form) : []);
    }
  }

  /** True when the property was found. What it owes is asked after it. */
  private async lookUpProperty(lookUp: LookUp, group: FormGroup, dues: string): Promise<boolean> {
    if (!await this.lookUp(lookUp, group)) {
      return false;
    }
    // Kept before the wait and compared after it. If 101 has become 102 meanwhile, the dues of 101
    // are dropped instead of being shown beside 102.
    const tenementNumber = group.controls[lookUp.key].value;
    const answer = await this.common.ask({
      serviceName: 'getPtDues', tenementNumber, ulbCode: this.ulbCode, langId: this.userDetails.langId, receivedFrom: '3',
    }, { page: this.navCtrl });
    if (tenementNumber === group.controls[lookUp.key].value) {
      // `dues` names the field to fill, propertyTax or propertyTaxSoc. Dues that the answer lacks
      // become an empty text and not '0', so that unknown doesn't read as nothing owed.
      group.patchValue({ [dues]: String(answer?.resultObj?.['DUES'] ?? '') });
      if (!answer) {
        forgetAnswer(group.controls[lookUp.key]);
      }
    }
    // True even if the dues could not be got: the caller only wants to know whether the property
    // was found.
    return true;
  }

  override addRow(rows: FormRows): void {
    // A blank row is added only once the rows already there pass the check.
    if (this.common.validateAllFormArray(rows, 'SOCIETY_DETAILS_REQUIRED')) {
      rows.addBlank();
    }
  }

  // --- submission ---

  /** What nobody sees now: it holds nothing up, and stays at home. */
  private get hidden(): string[] {
    // The raw value includes locked controls, which `value` leaves out; a `when` may hang on one
    // of them.
    const values = this.form.getRawValue() as Reply;
    const all: TableField[] = [...CONNECTION.type, ...CONNECTION.applicant];
    // For a new connection `action` is undefined and equals no block, so the fields of all blocks
    // are listed.
    return [
      ...all.filter(({ when }) => when && !when(values)).map(({ name }) => name),
      ...(this.isForSociety ? [] : ['societydetails']),
      ...(this.settings.process === 'D' ? ['serviceType'] : []),
      ...Object.values(ACTION_BLOCKS).filter((block) => block !== this.action)
        .flatMap(({ fields }) => fields.map(({ name }) => name)),
    ];
  }

  protected isComplete(): boolean {
    const { plumberLicId } = this.form.controls;
    // Comes before the general check, so that the missing plumbers are given as the reason and not
    // merely a required field.
    if (this.offered.hasNone('plumberLicId') && isBlank(plumberLicId.value)) {
      plumberLicId.markAsTouched();
      return this.accepts(NO_PLUMBER);
    }
    return this.isFormValid([...this.hidden, ...this.unneededPlaces()]);
  }

  protected async save(checkListId?: string): Promise<SaveOutcome | undefined> {
    const { applicationId, process, processNameForm } = this.settings;
    // The record is copied first, one level deep, so a failed attempt leaves its own fields as
    // they were and the next attempt starts from the same values. What is assigned here comes last
    // and wins over fields of the same name from the record or the form.
    const record = Object.assign(this.fillRecord({ ...this.record }, checkListId, this.hidden), {
      serviceName: this.serviceName, connectionType: CONNECTION_TYPES[process], applicationId,
      applicationTypeId: applicationId, ...(processNameForm ? { processNameForm } : {}),
      WdWaterSocietyDtlsBean: this.isForSociety ? this.societydetails.values(TO_STORE) : [],
    });
    // Takes the first reply; a stream that ends without one makes this reject.
    const saved = await firstValueFrom(this.service.onSubmit(record, this.userDetails));
    // An empty reply is passed on as it is. Otherwise the outcome carries the application number
    // under the name `number`.
    return saved && { ...saved, number: (saved as WaterConnectionBean).applicationNumber };
  }
}

/**
 * Both components use one template and therefore need the same imports.
 */
const PARTS = [AddressFields, ChecklistPage, FormSlide, ReactiveFormsModule, RowList, TableFields, TranslatePipe,
  WizardFrame, ZoneFields];

/**
 * Whatever asks for TableForm inside this page gets the page itself, not a second instance.
 * forwardRef is needed because the decorator names the class before it exists.
 */
@Component({
  selector: 'page-waterconnection',
  imports: PARTS,
  templateUrl: './connection.page.html',
  providers: [{ provide: TableForm, useExisting: forwardRef(() => WaterConnectionPage) }],
})
export class WaterConnectionPage extends ConnectionPage {
  protected readonly settings = WATER;
}

/**
 * Needs a provider of its own, since useExisting has to name the class that is really on screen.
 */
@Component({
  selector: 'page-drainageconnection',
  imports: PARTS,
  templateUrl: './connection.page.html',
  providers: [{ provide: TableForm, useExisting: forwardRef(() => DrainageConnectionPage) }],
})
export class DrainageConnectionPage extends ConnectionPage {
  protected readonly settings = DRAINAGE;
}
