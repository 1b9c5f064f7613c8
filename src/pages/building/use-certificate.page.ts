/*
 * Leads a citizen through the application for a building use certificate, slide by slide. The
 * reply to the permission letter's number sets the offered lists and, when a permission was
 * loaded, fills the slides; otherwise the citizen types the answers. An answer passes through
 * onAnswer to what depends on it, such as the expiry date or the fee. Blocks and floors are rows
 * in building, outside the form, so the methods that change them also have to bring the lists,
 * totals and fee up to date. At the end, save joins the form's values, the rows and the
 * permission's numbers in one record.
 */
import { Component, OnInit, ViewChild, forwardRef } from '@angular/core';
import { FormControl, FormGroup, Validators } from '@angular/forms';
import { parseDay, toIsoDay } from '../../common/util/days';
import { firstOf } from '../../common/util/rows';
import { isSame } from '../../common/util/values';
import { PlaceFields } from '../../components/place/place-fields.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import {
  BPM_LETTER, COMPLETION_PLAN_DWG, COMPLETION_PLAN_PDF, FIRE_NOC, FORM_12, FORM_2A, LIFT_NOC, OTHERS, OWNERSHIP_PROOF,
  PROGRESS_ENTRY_FORM, REGISTRATION_CERTIFICATE,
} from '../../config/module/building/bplicense.config';
import { BuildingUsePermissionModel } from '../../model/building/use-certificate';
import { BlocksAndFloors, lastDayOfPermission } from '../../services/building/blocks-and-floors';
import { holderLookUp } from '../../services/building/licence-holders';
import { ScrutinyFee } from '../../services/building/scrutiny-fee';
import { Reply } from '../../services/common/http/backend';
import { dropUnlisted } from '../../services/common/services/offered-lists';
import { extractDropDownData, generateDropDownData } from '../../services/common/services/option-lists';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { pincodeIn } from '../common/wizard/fields';
import { TableField, controlsOf } from '../common/wizard/table-fields';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome } from '../common/wizard/wizard-page';
import { PermissionLetter, letterGroup } from './permission-letter.component';
import { PermissionWizard, dayOf } from './permission-wizard';
import { RowCards } from './row-cards.component';
import {
  BLOCK, BLOCK_LINES, BUILDING, FEE, FLOOR, FLOOR_LINES, LIFT, OWNER, OWNER_CONTACT, OWNER_PLACE, OWNER_PLACE_FIELDS,
  OWN_ANSWERS, PLOT, PROFESSIONALS, TOTALS,
} from './use-certificate.fields';

/** What the letter's reply has of the address, and the owner's field for it. */
const OWNER_ADDRESS = {
  ownerHouseName: 'houseName', ownerStreetName: 'streetName', ownerLandmarkName: 'landmarkName',
  ownerAreaName: 'areaName', ownerCountry: 'countryCode', ownerState: 'stateCode', ownerDistrict: 'districtCode',
  ownerCity: 'cityCode', ownerVillage: 'villageCode', ownerPinCode: 'pincode',
};
/** The permission's own numbers: they go along with the application. */
const PERMISSION = ['applicationNumber', 'buildingPermissionAppId', 'buildingPermissionAppCode'];
/** What else the letter tells of the building. */
const FROM_LETTER = [
  'administrativeZone', 'administrativeWard', 'typeOfApplication', 'typeOfArea', 'tpScheme', 'tpSchemeNumber',
  'revenueSurveyNumber', 'gamtalCitySurveyNumber', 'architectLicense', 'architectName', 'buildingHeight', 'landSubUse',
  'noOfBlocks', 'totalNonResidentialUnits', 'totalResidentialUnits', 'totalBuildUpArea',
];
/**
 * The control's name leads to the key of its list in the reply. clearSlides empties the lists by
 * the same names, so one added here is cleared as well.
 */
const LETTER_LISTS = {
  administrativeZone: 'zoneList', cmbfloorNumber: 'floorNumberList', landSubUse: 'landSubUseList',
};
const MANDATORY = [FORM_12, FORM_2A, COMPLETION_PLAN_DWG, COMPLETION_PLAN_PDF, PROGRESS_ENTRY_FORM];
const OPTIONAL = [OWNERSHIP_PROOF, FIRE_NOC, LIFT_NOC, BPM_LETTER, REGISTRATION_CERTIFICATE, OTHERS];

/** A citizen applies for the certificate that a finished building may be used. */
@Component({
  selector: 'app-apply-building',
  imports: [ChecklistPage, FormSlide, PermissionLetter, PlaceFields, RowCards, TableFields, TranslatePipe,
    WizardFrame],
  providers: [{ provide: TableForm, useExisting: forwardRef(() => ApplyBuildingUsePermissionPage) }],
  templateUrl: './use-certificate.page.html',
  styles: '.button { margin-bottom: 16px }',
})
export class ApplyBuildingUsePermissionPage extends PermissionWizard implements OnInit {
  /**
   * Undefined until the view is drawn; the validators added in ngOnInit allow for that.
   */
  @ViewChild(PlaceFields) private readonly ownerPlace?: PlaceFields;

  protected readonly letter = 'rajachithhiNumber';
  protected readonly bean = 'useCertificateBean';
  protected readonly fields = {
    PLOT, OWNER, OWNER_CONTACT, LIFT, PROFESSIONALS, BUILDING, BLOCK, FLOOR, TOTALS, FEE, BLOCK_LINES, FLOOR_LINES,
  };
  protected readonly allFields = [
    ...PLOT, ...OWNER, ...OWNER_PLACE_FIELDS, ...OWNER_CONTACT, ...PROFESSIONALS, ...BUILDING, ...TOTALS,
  ];
  protected readonly ownAnswers = OWN_ANSWERS;
  protected readonly place = OWNER_PLACE;
  protected readonly processName = 'BpmUseCertificate';
  protected readonly hideDocuments: string[] = [];
  protected readonly visibleDocuments = [...MANDATORY, ...OPTIONAL];
  protected readonly mandatoryDocuments = MANDATORY;
  protected readonly holders = {
    architectLicense: holderLookUp('architect', 'architectLicense', 'architectName', 'ARCHITECT_LICENSE_NUM'),
    designerLicense: holderLookUp('designer', 'designerLicense', 'designerName', 'STRUCTURAL_ENGG_LICENSE_NUM'),
    clerkLicense: holderLookUp('clerkOfWork', 'clerkLicense', 'clerkName', 'CLERK_LICENSE_NO'),
    developerLicense: holderLookUp('developer', 'developerLicense', 'developerName', 'DEVELOPER_LICENSE_NUM'),
    fireProtConsultantLicense: holderLookUp('fireProtConsultant', 'fireProtConsultantLicense', 'fireProtConsultantName',
      'FIRE_PROTECTION_CONSULTANT_LICENSE'),
  };

  /**
   * Field initialisers run from top to bottom, so letter has to stand above this line, and each
   * group above form.
   */
  readonly generalDetails = letterGroup(this.letter, this.userDetails.ulbCode);
  readonly plotDetails = new FormGroup(controlsOf(PLOT));
  /**
   * The ownerPinCode given here follows the spread and so replaces the control made from the
   * table, where that name stands twice. It is told the name of the country's control because the
   * rule for a pincode depends on the country.
   */
  readonly ownerDetails = new FormGroup({
    ...controlsOf([...OWNER, ...OWNER_PLACE_FIELDS, ...OWNER_CONTACT]), ownerPinCode: pincodeIn(OWNER_PLACE.country),
  } as Record<string, FormControl>);
  readonly liftDetails = new FormGroup(controlsOf(LIFT));
  readonly professionalDetails = new FormGroup(controlsOf(PROFESSIONALS));
  readonly blockDetails = new FormGroup(controlsOf([...BUILDING, ...BLOCK]));
  readonly floorDetails = new FormGroup(controlsOf([...FLOOR, ...TOTALS]));
  readonly bucDetails = new FormGroup(controlsOf(FEE));
  /**
   * The order of these groups is the order of the slides. slideGroups lists them in this order and
   * activeSlide is an index into it: 5 is blockDetails, 6 is floorDetails. Moving an entry here
   * without moving its slide would check the wrong group.
   */
  readonly form = new FormGroup({
    generalDetails: this.generalDetails, plotDetails: this.plotDetails, ownerDetails: this.ownerDetails,
    liftDetails: this.liftDetails, professionalDetails: this.professionalDetails, blockDetails: this.blockDetails,
    floorDetails: this.floorDetails, bucDetails: this.bucDetails,
  }) as FormGroup;
  protected override readonly slideGroups = Object.values(this.form.controls) as FormGroup[];

  readonly building = new BlocksAndFloors();
  /**
   * The values are passed as a function, so the fee reads them as they are when it asks, not as
   * they were when the page was created.
   */
  readonly fee = new ScrutinyFee(this.common, this.bucDetails, () => ({
    ulbCode: this.generalDetails.value.ulbCode, ownershipType: this.ownerDetails.value.ownershipType,
    height: this.blockDetails.controls['buildingHeight'], floorsOf: (blocks) => this.building.floorsOf(blocks),
  }));
  /**
   * The numbers named in PERMISSION, for which the form has no controls. Filled by
   * fillFromPermission, emptied by clearSlides, and sent along by save.
   */
  private permission: Reply = {};

  override ngOnInit(): void {
    super.ngOnInit();
    this.loadList('typeOfApplication', 'BP_TYPE_OF_APPLICATION');
    this.loadList('typeOfArea', 'BP_TYPE_OF_AREA');
    this.loadList('ownershipType', 'BP_OWNERSHIP_TYPE');
    // ownerPlace is looked up on every validation, not once here. As long as the place component
    // isn't there, the level counts as required.
    (['state', 'district', 'city'] as const).forEach((level) =>
      // Where no place can be chosen, none is asked for.
      this.ownerDetails.controls[OWNER_PLACE[level]].addValidators((control) =>
        (this.ownerPlace && !this.ownerPlace.isNeeded(level) ? null : Validators.required(control))));
    const { ownerCountry, ownerPinCode } = this.ownerDetails.controls;
    // Angular validates a control when its own value changes, not when a sibling's does. Without
    // this line a pincode would keep the verdict it got under the former country.
    ownerCountry.valueChanges.subscribe(() => ownerPinCode.updateValueAndValidity());
    this.clearSlides();
  }

  // --- the permission letter ---

  protected letterRequest(rajachithhiNumber: string): Reply {
    return {
      serviceName: 'handleLoadUseCertificate',
      useCertificateBean: {
        rajachithhiNumber, grantFromToviraSystem: this.generalDetails.value.grantFromToviraSystem,
      },
    };
  }

  /**
   * The lists are set first, because both branches work with them. Without a loaded permission the
   * citizen's choices stay, but they may stem from former lists: a land use or zone that the new
   * lists don't offer is dropped, and then the steps that follow a change of zone are run.
   */
  protected loadApplicationData(reply: Reply): void {
    const options: Reply = reply['useCertificateCustomBean'] ?? {};
    Object.entries(LETTER_LISTS).forEach(([name, list]) => this.offered.set(name, extractDropDownData(options, list)));
    if (this.isLoaded) {
      this.fillFromPermission(reply[this.bean]);
    } else {
      dropUnlisted(this.blockDetails.controls['landSubUse'], this.lists['landSubUse']);
      dropUnlisted(this.plotDetails.controls['administrativeZone'], this.lists['administrativeZone']);
      void this.onChangeZone();
    }
  }

  private fillFromPermission(found: Reply): void {
    const owner: Reply = found['bpmOwnerDtlsBean'] ?? {};
    const address: Reply = owner['bpmAddressDtlsBean'] ?? {};
    this.permission = Object.fromEntries(PERMISSION.map((name) => [name, found[name]]));
    // All four groups get the whole set, since patchValue ignores names for which a group has no
    // control. A field that the reply lacks becomes '', so nothing of a former permission stays
    // behind. The totals are among these names, which is why recount isn't called here.
    const known = Object.fromEntries(FROM_LETTER.map((name) => [name, found[name] ?? '']));
    [this.plotDetails, this.professionalDetails, this.blockDetails, this.floorDetails].forEach((group) =>
      group.patchValue(known));
    this.plotDetails.patchValue({
      commenceCertIssueDate: dayOf(found['commenceCertIssueDate']), certificateExpiryDate: dayOf(found['certificateExpiryDate']),
    });
    // The address lines come after the owner's own fields and win where both have the same name.
    // OWNER_ADDRESS translates the names: ownerPinCode takes the address's pincode, or '' when
    // there is none.
    this.ownerDetails.patchValue({
      ...owner, ...Object.fromEntries(Object.entries(OWNER_ADDRESS).map(([name, line]) => [name, firstOf(address[line]) ?? ''])),
    });
    this.building.load(found);
    this.listBlocks();
    // Has to wait until ownerDetails is filled, since villages reads the city from it.
    void this.offered.load('ownerVillage', this.villages);
    void this.offered.load('administrativeWard', this.wards);
  }

  /**
   * Home country and state are put back after the base class has cleared the slides. The rows are
   * emptied before recount and listBlocks, which read them; in another order the old totals and
   * block names would return.
   */
  protected override clearSlides(): void {
    super.clearSlides();
    this.ownerDetails.patchValue({ ownerCountry: HOME_COUNTRY, ownerState: HOME_STATE });
    this.permission = {};
    this.building.load({});
    this.fee.forget();
    this.recount();
    this.listBlocks();
    [...Object.keys(LETTER_LISTS), 'administrativeWard', 'ownerVillage'].forEach((name) => this.offered.set(name, []));
  }

  /** Every municipality has fees of its own. */
  override changePermission(): void {
    super.changePermission();
    this.fee.forget();
  }

  /** What follows an answer, by the name of its field. */
  private readonly follow: Record<string, () => unknown> = {
    commenceCertIssueDate: () => this.onChangeDate(),
    administrativeZone: () => this.onChangeZone(),
    ownershipType: () => this.fee.follow(),
    buildingHeight: () => this.fee.followHeight(),
  };

  /**
   * A field without an entry in follow has no consequence there. Licence numbers are recognised by
   * their key in holders and looked up without waiting for the result.
   */
  onAnswer(field: string): void {
    this.follow[field]?.();
    if (field in this.holders) {
      void this.validateLicenseNumber(field);
    }
  }

  // --- plot and owner ---

  onChangeDate(): void {
    const begins = parseDay(this.plotDetails.value.commenceCertIssueDate);
    // The expiry date is locked, so this line fills it for the citizen. When the start can't be
    // read as a day, it is emptied instead of keeping the end of the former period.
    this.plotDetails.patchValue({ certificateExpiryDate: begins ? toIsoDay(lastDayOfPermission(begins)) : '' });
  }

  /** Villages hang on the city, and with it on every place above. */
  onCitySelect(): void {
    void this.refill('ownerVillage', this.villages);
  }

  /**
   * An arrow function, so that this stays the page when it is passed on as a loader. Without a
   * city it gives an empty list and asks for nothing.
   */
  private readonly villages = async () => {
    const city = this.ownerDetails.value.ownerCity;
    return city ? this.places.villages(city, this.askingFor('ownerVillage')) : [];
  };

  // --- blocks and floors ---

  get isBlockIncomplete(): boolean {
    return isIncomplete(this.blockDetails, BLOCK);
  }

  /**
   * The fields are emptied only once the block has been accepted. A refused block stays in them,
   * and by that takesTypedRow sees that the slide can't be left yet.
   */
  addBlockDetails(): void {
    const row = this.typedRow(this.blockDetails, BLOCK);
    if (row && this.accepts(this.building.addBlock(row))) {
      this.listBlocks();
      emptyRow(this.blockDetails, BLOCK);
    }
  }

  /**
   * The name comes from removeBlock, as the row can't be asked for it afterwards. If the floor
   * being typed has this block chosen, the choice is emptied, or the floor could be added to a
   * block that is gone. Totals and fee come last, from the rows that remain.
   */
  onRemoveBlock(position: number): void {
    const name = this.building.removeBlock(position);
    this.listBlocks();
    if (this.floorDetails.value.blockName === name) {
      this.floorDetails.patchValue({ blockName: '' });
    }
    this.recount();
    this.fee.renew();
  }

  private listBlocks(): void {
    this.offered.set('blockName', generateDropDownData(this.building.names, false));
  }

  get isFloorIncomplete(): boolean {
    return isIncomplete(this.floorDetails, FLOOR);
  }

  addFloorDetails(): void {
    const row = this.typedRow(this.floorDetails, FLOOR);
    if (row) {
      // The form knows just the id of the chosen floor. Its text goes into the row for the card,
      // and is undefined if the id isn't among the options.
      const floor = this.lists['cmbfloorNumber'].find((one) => isSame(one.dropdownId, row['cmbfloorNumber']));
      this.building.addFloor({ ...row, floorNumberName: floor?.dropdownValue });
      emptyRow(this.floorDetails, FLOOR);
      this.recount();
      this.fee.follow();
    }
  }

  onRemoveFloor(position: number): void {
    this.building.removeFloor(position);
    this.recount();
    this.fee.renew();
  }

  /** What was typed for the next row. Nothing when one of its fields can't be taken. */
  private typedRow(group: FormGroup, fields: TableField[]): Record<string, string> | undefined {
    const names = fields.map(({ name }) => name);
    // The check is limited to the row's own names, because the group also holds BUILDING beside
    // BLOCK, or TOTALS beside FLOOR. The values become trimmed strings: ' A ' turns into 'A' and 3
    // into '3'.
    return isIncomplete(group, fields) || !this.accepts(this.common.checkGroups(group, names)) ? undefined
      : Object.fromEntries(names.map((name) => [name, String(group.controls[name].value).trim()]));
  }

  /**
   * Has to be called after the rows change, since building isn't part of the form and nothing here
   * watches it.
   */
  private recount(): void {
    this.floorDetails.patchValue(this.building.totals);
  }

  // --- slides and submission ---

  /** Key of what the slide in view lacks beside its fields. */
  private get missingRows(): string | undefined {
    const { blocks, floors } = this.building;
    // The slide is recognised by its group and not by a number, so this survives a change of
    // order. A slide beyond the last group gives undefined, and nothing is missing there.
    switch (this.slideGroups[this.activeSlide]) {
      case this.blockDetails: return blocks.length ? undefined : 'BLOCK_DETAILS';
      case this.floorDetails: return floors.length ? undefined : 'FLOOR_NUMBER';
      case this.bucDetails: return this.fee.blocks.size ? undefined : 'BLOCK_DETAILS';
      default: return undefined;
    }
  }

  /**
   * A valid group isn't enough: with correct building fields but no block added, the slide still
   * can't be left.
   */
  override isSlideInvalid(): boolean {
    return super.isSlideInvalid() || !!this.missingRows;
  }

  override async goToNextSlide(): Promise<void> {
    // The typed row is added before the base class takes over, so a first block that was typed but
    // not added already counts as a row by then.
    if (this.takesTypedRow()) {
      await super.goToNextSlide();
    }
  }

  /** A block or floor that was typed and not added belongs to the building too. False when it can't be added yet. */
  private takesTypedRow(): boolean {
    const group = this.slideGroups[this.activeSlide];
    const fields = group === this.blockDetails ? BLOCK : group === this.floorDetails ? FLOOR : [];
    // A choice from a list alone doesn't count as begun. A floor for which just the block was
    // chosen holds nobody back.
    const isBegun = () => fields.some((field) => field.kind !== 'list' && !isBlank(group, field));
    // An invalid group is let through as well, because the slide's own check deals with it. On
    // slides without rows, fields is empty and nothing is ever begun.
    if (this.isLoaded || group?.invalid || !isBegun()) {
      return true;
    }
    // If a block is named 'A' and its number of floors is blank, noOfFloors is reported, the name
    // stays and the method returns false. With all three fields filled and the block accepted,
    // they are emptied and it returns true.
    const missing = fields.find((field) => isBlank(group, field));
    if (missing) {
      this.tellMissing(missing.label, missing.name);
    } else if (fields === BLOCK) {
      this.addBlockDetails();
    } else {
      this.addFloorDetails();
    }
    // The add methods return nothing, so the fields are asked: emptied means added.
    return !isBegun();
  }

  /**
   * Wrong fields are told before missing rows. The fee slide is the exception, as its fields are
   * locked and nobody can correct them: with a ticked block the fee is asked for again, without
   * one the citizen is told that a block is missing.
   */
  protected override tellSlideFault(): void {
    const { missingRows } = this;
    const group = this.slideGroups[this.activeSlide];
    const isFee = group === this.bucDetails;
    if (isFee && !missingRows) {
      // An answer was lost.
      void this.fee.ask();
    } else if (!missingRows || (group.invalid && !isFee)) {
      super.tellSlideFault();
    } else if (this.isLoaded && !isFee) {
      // The rows of a loaded permission came with its letter, so their lack is told differently
      // from a row that is still to be typed.
      this.tellLack(missingRows);
    } else {
      this.tellMissing(missingRows);
    }
  }

  protected async save(checklistId?: string): Promise<SaveOutcome | undefined> {
    const { sender, building } = this;
    // Later sources win over earlier ones: the form's values over the permission's numbers, then
    // the areas, then the sender.
    const useCertificateBean = Object.assign(new BuildingUsePermissionModel(), this.permission, this.filledFields,
      building.areas, sender, {
        checklistId, bpmBuildingBlockDtlsBean: building.blocks, bpmBuildFloorDtlsTxnBean: building.floors,
        blockNames: building.names,
      });
    const saved = await this.common.ask({
      useCertificateBean, serviceName: 'handleSaveUseCertificateForMobileApp', receivedFrom: '3', ...sender,
    }, { loader: null, refusals: true, quiet: true });
    // Without an answer the caller gets undefined. The number is read through optional links
    // because resultObj or the record in it may be absent.
    return saved && {
      result: saved.result, number: saved.resultObj?.[this.bean]?.['applicationNumber'], errorMsg: saved.errorMsg ?? undefined,
    };
  }
}

/**
 * 0 isn't blank, since it becomes '0'. Spaces alone are blank, and so is the null that reset() can
 * leave.
 */
const isBlank = (group: FormGroup, { name }: TableField) => !String(group.controls[name].value ?? '').trim();

/**
 * An empty field can be valid here, as the tables only mark the row's fields; that is why blank is
 * tested besides invalid.
 */
function isIncomplete(group: FormGroup, fields: TableField[]): boolean {
  return fields.some((field) => group.controls[field.name].invalid || isBlank(group, field));
}

/**
 * Resets the row's controls alone; the building's fields or the totals in the same group keep
 * their values.
 */
function emptyRow(group: FormGroup, fields: TableField[]): void {
  fields.forEach(({ name }) => group.controls[name].reset());
}
