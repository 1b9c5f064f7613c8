import { Component, OnInit, ViewChild, forwardRef } from '@angular/core';
import { FormGroup, Validators } from '@angular/forms';
import { parseDay, toIsoDay } from '../../common/util/days';
import { heldRows } from '../../common/util/rows';
import { amountOf } from '../../common/util/rupees';
import { PlaceFields } from '../../components/place/place-fields.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { HOME_COUNTRY, HOME_STATE, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import {
  BPM_LETTER, COMPLETION_PLAN_DWG, COMPLETION_PLAN_PDF, FIRE_NOC, FORM_12, FORM_2A, LIFT_NOC, OTHERS, OWNERSHIP_PROOF,
  PROGRESS_ENTRY_FORM, REGISTRATION_CERTIFICATE,
} from '../../config/module/building/bplicense.config';
import {
  BuildingBlockFloorDetailsModel, BuildingFloorDetailsModel, BuildingUsePermissionModel,
} from '../../model/building/use-certificate';
import {
  areasOf, lastDayOfPermission, sumOf, totalsOf, withoutBlock, withoutFloor,
} from '../../services/building/blocks-and-floors';
import { holderLookUp } from '../../services/building/licence-holders';
import { Reply } from '../../services/common/http/backend';
import { generateDropDownData, extractDropDownData } from '../../services/common/services/option-lists';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { ChecklistPage } from '../common/checklist/checklist.page';
import { TableField, controlsOf } from '../common/wizard/table-fields';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome } from '../common/wizard/wizard-page';
import { PermissionLetter, letterGroup } from './permission-letter.component';
import { PermissionWizard, dayOf } from './permission-wizard';
import { RowCards } from './row-cards.component';
import {
  BLOCK, BLOCK_LINES, BUILDING, FEE, FLOOR, FLOOR_LINES, LIFT, OWNER, OWNER_CONTACT, OWNER_PLACE, PLOT, PROFESSIONALS,
  TOTALS,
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
const LETTER_LISTS = {
  administrativeZone: 'zoneList', cmbfloorNumber: 'floorNumberList', landSubUse: 'landSubUseList',
};
/** The amounts of the fee, and what the reply calls them. */
const AMOUNTS = {
  bucResiScrutinyAmt: 'totalFeeRes', bucNonResiScrutinyAmt: 'totalFeeNonRes', totalBucScrutinyAmt: 'totalFeeScrutiny',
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
  @ViewChild(PlaceFields) private readonly ownerPlace?: PlaceFields;

  protected readonly letter = 'rajachithhiNumber';
  protected readonly bean = 'useCertificateBean';
  protected readonly fields = {
    PLOT, OWNER, OWNER_CONTACT, LIFT, PROFESSIONALS, BUILDING, BLOCK, FLOOR, TOTALS, FEE, BLOCK_LINES, FLOOR_LINES,
  };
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

  readonly generalDetails = letterGroup(this.letter, this.userDetails.ulbCode);
  readonly plotDetails = new FormGroup(controlsOf(PLOT));
  readonly ownerDetails = new FormGroup(controlsOf([...OWNER, ...placeFields(), ...OWNER_CONTACT]));
  readonly liftDetails = new FormGroup(controlsOf(LIFT));
  readonly professionalDetails = new FormGroup(controlsOf(PROFESSIONALS));
  readonly blockDetails = new FormGroup(controlsOf([...BUILDING, ...BLOCK]));
  readonly floorDetails = new FormGroup(controlsOf([...FLOOR, ...TOTALS]));
  readonly bucDetails = new FormGroup(controlsOf(FEE));
  readonly form = new FormGroup({
    generalDetails: this.generalDetails, plotDetails: this.plotDetails, ownerDetails: this.ownerDetails,
    liftDetails: this.liftDetails, professionalDetails: this.professionalDetails, blockDetails: this.blockDetails,
    floorDetails: this.floorDetails, bucDetails: this.bucDetails,
  }) as FormGroup;
  protected override readonly slideGroups = Object.values(this.form.controls) as FormGroup[];

  blocks: BuildingBlockFloorDetailsModel[] = [];
  floors: BuildingFloorDetailsModel[] = [];
  /** The blocks that the fee is asked for, by name. */
  readonly selected = new Set<string>();
  private permission: Reply = {};
  /** The height that the fee was asked for last. */
  private chargedHeight = '';
  /** The newest question for the fee: an earlier answer changes nothing. */
  private feeQuestion?: symbol;

  override ngOnInit(): void {
    super.ngOnInit();
    this.loadList('typeOfApplication', 'BP_TYPE_OF_APPLICATION');
    this.loadList('typeOfArea', 'BP_TYPE_OF_AREA');
    this.loadList('ownershipType', 'BP_OWNERSHIP_TYPE');
    (['state', 'district', 'city'] as const).forEach((level) =>
      // Where no place can be chosen, none is asked for.
      this.ownerDetails.controls[OWNER_PLACE[level]].addValidators((control) =>
        (this.ownerPlace && !this.ownerPlace.isNeeded(level) ? null : Validators.required(control))));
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

  protected loadApplicationData(reply: Reply): void {
    const options: Reply = reply['useCertificateCustomBean'] ?? {};
    Object.entries(LETTER_LISTS).forEach(([name, list]) => (this.lists[name] = extractDropDownData(options, list)));
    if (this.isLoaded) {
      this.fillFromPermission(reply[this.bean]);
    }
  }

  private fillFromPermission(found: Reply): void {
    const owner: Reply = found['bpmOwnerDtlsBean'] ?? {};
    const address: Reply = owner['bpmAddressDtlsBean'] ?? {};
    this.permission = Object.fromEntries(PERMISSION.map((name) => [name, found[name]]));
    const known = Object.fromEntries(FROM_LETTER.map((name) => [name, found[name] ?? '']));
    [this.plotDetails, this.professionalDetails, this.blockDetails, this.floorDetails].forEach((group) =>
      group.patchValue(known));
    this.plotDetails.patchValue({
      commenceCertIssueDate: dayOf(found['commenceCertIssueDate']), certificateExpiryDate: dayOf(found['certificateExpiryDate']),
    });
    this.ownerDetails.patchValue({
      ...owner, ...Object.fromEntries(Object.entries(OWNER_ADDRESS).map(([name, line]) => [name, address[line]?.[0] ?? ''])),
    });
    this.blocks = heldRows(found['bpmBuildingBlockDtlsBean'])
      .map((row) => Object.assign(new BuildingBlockFloorDetailsModel(), row, { operationFlag: 'N' }));
    this.floors = heldRows(found['bpmBuildFloorDtlsTxnBean'])
      .map((row) => Object.assign(new BuildingFloorDetailsModel(), row, { operationFlag: 'N' }));
    this.listBlocks();
    void this.ownerPlace?.refresh();
    void this.loadVillages();
    void this.loadWards();
  }

  protected clearSlides(): void {
    this.slideGroups.slice(1).forEach((group) => group.reset());
    this.ownerDetails.patchValue({ ownerCountry: HOME_COUNTRY, ownerState: HOME_STATE });
    this.permission = {};
    this.blocks = [];
    this.floors = [];
    this.selected.clear();
    this.feeQuestion = undefined;
    this.chargedHeight = '';
    this.floorDetails.patchValue(totalsOf([]));
    this.listBlocks();
    [...Object.keys(LETTER_LISTS), 'administrativeWard', 'ownerVillage'].forEach((name) => (this.lists[name] = []));
    void this.ownerPlace?.refresh();
  }

  /** What follows an answer, by the name of its field. */
  private readonly follow: Record<string, () => unknown> = {
    commenceCertIssueDate: () => this.onChangeDate(),
    administrativeZone: () => this.onChangeZone(),
    ownershipType: () => this.resetFee(),
    buildingHeight: () => this.onBuildingHeight(),
  };

  onAnswer(field: string): void {
    this.follow[field]?.();
    if (field in this.holders) {
      this.validateLicenseNumber(field);
    }
  }

  // --- plot and owner ---

  onChangeDate(): void {
    const begins = parseDay(this.plotDetails.value.commenceCertIssueDate);
    this.plotDetails.patchValue({ certificateExpiryDate: begins ? toIsoDay(lastDayOfPermission(begins)) : '' });
  }

  /** Villages hang on the city, and with it on every place above. */
  onCitySelect(): void {
    this.ownerDetails.patchValue({ ownerVillage: '' });
    void this.loadVillages();
  }

  private async loadVillages(): Promise<void> {
    const city = this.ownerDetails.value.ownerCity;
    this.lists['ownerVillage'] = [];
    const villages = city ? await this.places.villages(city) : [];
    if (city === this.ownerDetails.value.ownerCity) {
      this.lists['ownerVillage'] = villages ?? [];
    }
  }

  // --- blocks and floors ---

  get isBlockIncomplete(): boolean {
    return isIncomplete(this.blockDetails, BLOCK);
  }

  addBlockDetails(): void {
    const row = this.typedRow(this.blockDetails, BLOCK);
    if (row && this.blocks.some((block) => block.buildingBlockName === row['buildingBlockName'])) {
      void this.common.tell('BLOCK_NAME_USED');
    } else if (row) {
      this.blocks.push(Object.assign(new BuildingBlockFloorDetailsModel(), row, { operationFlag: 'A' }));
      this.listBlocks();
      emptyRow(this.blockDetails, BLOCK);
    }
  }

  onRemoveBlock(position: number): void {
    const name = this.blocks[position].buildingBlockName;
    Object.assign(this, withoutBlock(name, this.blocks, this.floors));
    this.listBlocks();
    if (this.floorDetails.value.blockName === name) {
      this.floorDetails.patchValue({ blockName: '' });
    }
    this.recount();
    void this.reCalculateScrutiny();
  }

  private listBlocks(): void {
    this.lists['blockName'] = generateDropDownData(this.blocks.map((block) => block.buildingBlockName), false);
  }

  isFloorDetailsInvalid(): boolean {
    return isIncomplete(this.floorDetails, FLOOR);
  }

  addFloorDetails(): void {
    const row = this.typedRow(this.floorDetails, FLOOR);
    if (row) {
      const name = this.lists['cmbfloorNumber'].find((one) => String(one.dropdownId) === row['cmbfloorNumber']);
      this.floors.push(Object.assign(new BuildingFloorDetailsModel(), row, {
        floorDetailsId: '0', floorNumberName: name?.dropdownValue, operationFlag: 'A',
      }));
      emptyRow(this.floorDetails, FLOOR);
      this.recount();
      this.resetFee();
    }
  }

  onRemoveFloor(position: number): void {
    this.floors = withoutFloor(this.floors[position], this.floors);
    this.recount();
    void this.reCalculateScrutiny();
  }

  /** What was typed for the next row. Nothing when one of its fields can't be taken. */
  private typedRow(group: FormGroup, fields: TableField[]): Record<string, string> | undefined {
    if (isIncomplete(group, fields)
      || !fields.every(({ name }) => this.common.validateStaticControl(group.controls[name], name))) {
      return undefined;
    }
    return Object.fromEntries(fields.map(({ name }) => [name, String(group.controls[name].value).trim()]));
  }

  private recount(): void {
    this.floorDetails.patchValue(totalsOf(this.floors));
  }

  // --- the fee ---

  private onBuildingHeight(): void {
    if (String(this.blockDetails.value.buildingHeight ?? '') !== this.chargedHeight) {
      void this.reCalculateScrutiny();
    }
  }

  onChangeBlockState(name: string, isSelected: boolean): void {
    if (isSelected) {
      this.selected.add(name);
    } else {
      this.selected.delete(name);
    }
    if (this.floors.some((floor) => floor.blockName === name)) {
      this.askFee();
    }
  }

  /** The fee for the floors of the chosen blocks. */
  private askFee(): void {
    const charged = this.floors.filter((floor) => this.selected.has(String(floor.blockName)));
    void this.calculateScrutinyAmount(
      this.blockDetails.value.buildingHeight, sumOf(charged, 'areaOfResidentUnit'), sumOf(charged, 'areaOfNonresidentUnit'));
  }

  /** A fee that was asked for belongs to another building now. */
  private resetFee(): void {
    if (this.selected.size || amountOf(this.bucDetails.value.totalBucScrutinyAmt)) {
      void this.reCalculateScrutiny();
    }
  }

  async reCalculateScrutiny(): Promise<void> {
    this.selected.clear();
    await this.calculateScrutinyAmount(this.blockDetails.value.buildingHeight || 0, 0, 0);
  }

  async calculateScrutinyAmount(buildingHeight: unknown, residential: number, nonResidential: number): Promise<void> {
    const question = (this.feeQuestion = Symbol());
    this.chargedHeight = String(this.blockDetails.value.buildingHeight ?? '');
    // The old amounts belong to other ticks.
    this.bucDetails.reset();
    const { langId, userId } = this.userDetails;
    const answer = await this.common.ask({
      serviceName: 'handleCalculateBuildingUseScrutinyAmt', requestIdentifire: REQUEST_IDENTIFIER, langId, userId,
      ulbCode: this.generalDetails.value.ulbCode ?? '', ownershipType: this.ownerDetails.value.ownershipType, buildingHeight,
      totalAreaResiScrutinyAmt: residential, totalAreaNonResiScrutinyAmt: nonResidential,
    }, { refusals: true });
    if (!answer || question !== this.feeQuestion) {
      return;
    }
    if (answer.result !== '1') {
      this.refuse(answer.errorMsg);
      return;
    }
    const fee: Reply = answer.resultObj['buildingDevelopmentBean'] ?? {};
    this.bucDetails.patchValue({
      totalAreaResiScrutinyAmt: fee['totalAreaResidentialUnits'],
      totalAreaNonResiScrutinyAmt: fee['totalAreaNonResidentialArea'],
      ...Object.fromEntries(Object.entries(AMOUNTS).filter(([, source]) => amountOf(fee[source]) !== undefined)
        .map(([name, source]) => [name, String(fee[source])])),
    });
  }

  // --- slides and submission ---

  /** What a slide lacks beside its fields. */
  private get missingRows(): string | undefined {
    const needs: Record<number, [isThere: boolean, what: string]> = {
      5: [this.blocks.length > 0, 'BLOCK_DETAILS'], 6: [this.floors.length > 0, 'FLOOR_NUMBER'],
      7: [this.selected.size > 0, 'BLOCK_DETAILS'],
    };
    const [isThere, what] = needs[this.activeSlide] ?? [true, ''];
    return isThere ? undefined : what;
  }

  override isSlideInvalid(): boolean {
    return super.isSlideInvalid() || !!this.missingRows;
  }

  override async goToNextSlide(): Promise<void> {
    if (this.takesTypedRow()) {
      await super.goToNextSlide();
    }
  }

  /** A block or floor that was typed and not added belongs to the building too. False when it can't be added yet. */
  private takesTypedRow(): boolean {
    const group = this.slideGroups[this.activeSlide];
    const fields = group === this.blockDetails ? BLOCK : group === this.floorDetails ? FLOOR : [];
    const isBegun = () => fields.some((field) => field.kind !== 'list' && !isBlank(group, field));
    if (this.isLoaded || group?.invalid || !isBegun()) {
      return true;
    }
    const missing = fields.find((field) => isBlank(group, field));
    if (missing) {
      this.common.showToast(this.common.translateKey('FIELD_REQUIRED', [this.text(missing.label)]));
    } else if (fields === BLOCK) {
      this.addBlockDetails();
    } else {
      this.addFloorDetails();
    }
    return !isBegun();
  }

  protected override tellSlideFault(): void {
    if (this.missingRows) {
      this.common.showToast(this.common.translateKey('FIELD_REQUIRED', [this.text(this.missingRows)]));
    } else if (this.slideGroups[this.activeSlide] === this.bucDetails) {
      // An answer was lost.
      this.askFee();
    } else {
      super.tellSlideFault();
    }
  }

  protected async save(checklistId?: string): Promise<SaveOutcome | undefined> {
    const envelope = this.envelope();
    const { langId, userId, postCode, ulbCode } = envelope;
    const useCertificateBean = Object.assign(new BuildingUsePermissionModel(), this.permission, this.filledFields,
      areasOf(this.floors), {
        langId, userId, postCode, ulbCode, checklistId, bpmBuildingBlockDtlsBean: this.blocks,
        bpmBuildFloorDtlsTxnBean: this.floors, blockNames: this.blocks.map((block) => block.buildingBlockName),
      });
    const saved = await this.common.ask({
      useCertificateBean, serviceName: 'handleSaveUseCertificateForMobileApp', ...envelope,
    }, { loader: null, refusals: true, quiet: true });
    return saved && { result: saved.result, number: saved.resultObj?.['useCertificateBean']?.['applicationNumber'] };
  }
}

function placeFields(): TableField[] {
  return Object.values(OWNER_PLACE).map((name) => ({ name, label: '', ...(name === OWNER_PLACE.country ? { isNeeded: true } : {}) }));
}

const isBlank = (group: FormGroup, { name }: TableField) => !String(group.controls[name].value ?? '').trim();

function isIncomplete(group: FormGroup, fields: TableField[]): boolean {
  return fields.some((field) => group.controls[field.name].invalid || isBlank(group, field));
}

function emptyRow(group: FormGroup, fields: TableField[]): void {
  fields.forEach(({ name }) => group.controls[name].reset());
}
