/*
 * Collects an application for plans and certificates of a plot, made by either a professional or a
 * citizen. Both sets of applicant fields live in one form, and buildPlanSelect decides which set
 * is shown, checked and sent. Field descriptions produce the controls as well as the template, and
 * onAnswer passes changes on to the dependent lists or to the licence look-up. Zones follow the
 * ULB and wards follow the zone, so a change higher up clears what lies below.
 */
import { Component, OnInit, forwardRef, inject } from '@angular/core';
import { FormGroup } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { Answer, RadioChoice } from '../../components/field/radio-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { BuildingPlan } from '../../model/building/building-plan';
import { buildingplanservice } from '../../services/building/buildingplan.service';
import { holderLookUp } from '../../services/building/licence-holders';
import { LookUp, keepLookedUp, lacksAnswer } from '../../services/common/services/look-up';
import { dropUnlisted } from '../../services/common/services/offered-lists';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { needed } from '../common/wizard/fields';
import { TableField, controlsOf } from '../common/wizard/table-fields';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome, WizardPage } from '../common/wizard/wizard-page';

/**
 * The value of buildPlanSelect for a citizen; the other answer, '0', is the professional and the
 * default.
 */
const CITIZEN = '1';

/**
 * These tables drive both the controls and their display, so a field added here appears in the
 * form and in the saved record without further code.
 */
const ULB: TableField[] = [{ name: 'ulbCode', label: 'ULB_NAME', kind: 'list', isNeeded: true }];
/** Who asks: one of the two. */
const PROFESSIONAL: TableField[] = [
  { name: 'architectLicense', label: 'BUILDINGPLAN_ARCHITECT_ENGINEER_STRUCTURAL_ENGINEER_S_LICENSE', isNeeded: true },
  { name: 'architectName', label: 'BUILDINGPLAN_ARCHITECT_ENGINEER_STRUCTURAL_ENGINEER_S_NAME', isNeeded: true },
];
const APPLICANT: TableField[] = [
  { name: 'citizenName', label: 'BUILDINGPLAN_CITIZEN_NAME', isNeeded: true },
  { name: 'citizenMobile', label: 'BUILDINGPLAN_CITIZEN_MOBILE', check: 'mobile', isNeeded: true, max: 10 },
  { name: 'citizenAddress', label: 'BUILDINGPLAN_CITIZEN_ADDRESS', isNeeded: true },
  { name: 'citizenEmail', label: 'BUILDINGPLAN_CITIZEN_EMAIL', check: 'email', isNeeded: true },
];
const LOCATION: TableField[] = [
  { name: 'zone', label: 'ZONE', kind: 'list', isNeeded: true },
  { name: 'electionWardNumber', label: 'WARD', kind: 'list', isNeeded: true },
  { name: 'typeOfArea', label: 'BUILDINGPLAN_TYPE_OF_AREA', kind: 'list', isNeeded: true },
  { name: 'tpScheme', label: 'BUILDINGPLAN_TP_SCHEME_GAMTAL_VIDC__OTHER', kind: 'list', isNeeded: true },
  { name: 'plotNumber', label: 'BUILDINGPLAN_PLOT_NUMBER', isNeeded: true },
  { name: 'subPlotNumber', label: 'BUILDINGPLAN_SUB_PLOT_NUMBER' },
  { name: 'tenementNumber', label: 'BUILDINGPLAN_BLOK_NO__TENAMENT_NUMBER' },
];
/** The papers that can be asked for: field and key of the name. */
const SERVICES = [
  ['partPlan', 'BUILDINGPLAN_PART_PLAN'], ['zoningCertificate', 'BUILDINGPLAN_ZONING_CERTIFICATE'],
  ['partPlanfForm', 'BUILDINGPLAN_F_FORM_'], ['tpiOpinion', 'BUILDINGPLAN_TPI_OPINION'],
  ['tpSchemePlan', 'BUILDINGPLAN_TP_SCHEME_PLAN'], ['naLayout', 'BUILDINGPLAN_NA_LAYOUT'],
];
/** The kind of professional, for the server too. */
const HOLDER = 'partPlan';
/** The name can be typed too, whatever the server knows of the licence. */
const LICENCE: LookUp = {
  ...holderLookUp(HOLDER, 'architectLicense', 'architectName', PROFESSIONAL[0].label),
  emptiesRefused: false, fills: {}, offers: { architectName: 'erName' },
};
/**
 * Preset as the type of area and also used as the parent of the scheme list, so the two have to
 * stay in step.
 */
const AREA = '1300005';
const SCHEME = '10';

/** A professional or a citizen asks for plans and certificates of a plot. */
@Component({
  selector: 'page-buildingplan',
  imports: [FormSlide, RadioChoice, TableFields, TranslatePipe, WizardFrame],
  providers: [{ provide: TableForm, useExisting: forwardRef(() => BuildingPlanPage) }],
  template: `
    <app-wizard heading="BUILDINGPLAN_ISSUANCE_OF_PART_PLAN__ZONING__F_FORM" [page]="this">
      <ng-template appSlide>
        <div class="card">
          <app-radio-choice [label]="'APPLICANT_TYPE' | translate" [control]="form.controls['buildPlanSelect']"
            [answers]="applicants"></app-radio-choice>
          <app-table-fields [fields]="ulb"></app-table-fields>
          <app-table-fields [fields]="isCitizen ? applicant : professional"></app-table-fields>
        </div>
      </ng-template>
      <ng-template appSlide="BUILDINGPLAN_LOCATION_DETAILS">
        <app-table-fields [fields]="location"></app-table-fields>
      </ng-template>
      <ng-template appSlide="BUILDINGPLAN_REQUIRED_SERVICES">
        @for (service of services; track service[0]) {
          <app-radio-choice [label]="service[1] | translate" [control]="form.controls[service[0]]"></app-radio-choice>
        }
      </ng-template>
    </app-wizard>
  `,
})
export class BuildingPlanPage extends WizardPage implements TableForm, OnInit {
  private readonly service = inject(buildingplanservice);
  private readonly userDetails = this.common.getUserDetails();
  protected readonly successKey = 'BUILDINGPLAN_MSG';
  protected override readonly successTitle = 'Alert';
  protected override readonly failureTitle = 'Error';
  protected readonly applicants: Answer[] = [['0', 'BUILDINGPLAN_APPLICANT_TYPE'], [CITIZEN, 'BUILDINGPLAN_CITIZEN']];
  protected readonly ulb = ULB;
  protected readonly professional = PROFESSIONAL;
  protected readonly applicant = APPLICANT;
  protected readonly location = LOCATION;
  protected readonly services = SERVICES;

  /**
   * Every control exists from the start, whoever applies. The six papers start with '0', so an
   * untouched one is sent as "No" and not left out.
   */
  readonly form = new FormGroup({
    ...controlsOf([...ULB, ...PROFESSIONAL, ...APPLICANT, ...LOCATION]),
    ...Object.fromEntries(SERVICES.map(([name]) => [name, needed('0')])),
    buildPlanSelect: needed('0'),
  }) as FormGroup;

  get isCitizen(): boolean {
    return this.form.value.buildPlanSelect === CITIZEN;
  }

  override ngOnInit(): void {
    super.ngOnInit();
    // Comes before the loads, because loadZones reads the ULB from the form.
    this.form.patchValue({ ulbCode: this.userDetails.ulbCode ?? '', typeOfArea: AREA, tpScheme: SCHEME });
    const langId = this.common.langId;
    void this.offered.load('ulbCode', () => this.common.getulbFromDB(langId));
    void this.offered.load('typeOfArea', () => this.common.getDropDownFromDB(langId, 'BP_PLAN_AREA'));
    // The schemes are always those under AREA, whatever type of area is chosen later.
    void this.offered.load('tpScheme', () =>
      this.common.getDropDownFromDBFromParentId(langId, 'BP_PLAN_SCHEME', AREA));
    this.loadZones();
  }

  /**
   * Called with the name of the answered field; fields without a case here need no follow-up.
   */
  onAnswer(field: string): void {
    if (field === 'ulbCode') {
      this.onSelectULB();
    } else if (field === 'zone') {
      void this.onZoneSelect();
    } else if (field === 'architectLicense') {
      void this.lookUp(LICENCE);
    }
  }

  onSelectULB(): void {
    // Zone and ward belong to the former ULB, so both go before the new zones are asked for.
    this.form.patchValue({ zone: '', electionWardNumber: '' });
    // Without a zone there are no wards to offer, and this list is not reloaded until one is
    // chosen.
    this.offered.set('electionWardNumber', []);
    this.loadZones();
  }

  private loadZones(): void {
    const { ulbCode } = this.form.value;
    // Without a ULB the list is emptied without asking the database.
    void this.offered.load('zone', async () => (ulbCode ? this.common.getZoneFromDB(ulbCode, this.common.langId) : []));
  }

  /** A ward of another zone does not stay. */
  async onZoneSelect(): Promise<void> {
    const { ulbCode, zone } = this.form.value;
    // The loaded list is needed at once: the ward in the form is compared with it, and one that
    // the new zone lacks is dropped.
    const wards = await this.offered.load(
      'electionWardNumber', () => this.common.getWardFromDB(ulbCode, zone, this.common.langId));
    dropUnlisted(this.form.controls['electionWardNumber'], wards);
  }

  /** The fields that the other kind of applicant would see. */
  private get hidden(): string[] {
    // Used for both the validation and the record, so a field that is not checked is not sent
    // either. For a citizen these are architectLicense and architectName.
    return (this.isCitizen ? PROFESSIONAL : APPLICANT).map(({ name }) => name);
  }

  /** Everything that was filled and shows. */
  private get record(): BuildingPlan {
    // Drops empty texts and nulls but keeps '0', which is a real answer. Leftovers from before a
    // switch of applicant are dropped with the hidden fields.
    const filled = Object.entries(this.form.getRawValue())
      .filter(([name, value]) => value !== '' && value !== null && !this.hidden.includes(name));
    // Only a professional's record carries the type of holder.
    return Object.assign(new BuildingPlan(), Object.fromEntries(filled), this.isCitizen ? {} : { type: HOLDER });
  }

  protected isComplete(): boolean {
    // A licence whose look-up gave no answer must not block the form for good, so this is settled
    // before the validation runs.
    if (lacksAnswer(this.form.controls['architectLicense'])) {
      // The name decides, and is asked for where it is missing.
      keepLookedUp(LICENCE, this.form);
    }
    return this.isFormValid(this.hidden);
  }

  protected override successText(number?: string): string {
    // The full stop becomes part of the inserted number: BP7 is shown as "BP7.".
    return super.successText(`${number}.`);
  }

  protected async save(): Promise<SaveOutcome | undefined> {
    const { userId, langId } = this.userDetails;
    // The fixed values are laid over the record last, so no form field can replace them.
    const saved = await firstValueFrom(this.service.savebuildingplan(Object.assign(this.record, {
      serviceName: 'handleSaveBuildingPlanRequest', userId, langId, locationCode: '1', createdPostCode: '10',
    })));
    // The error text alone decides: a reply with one counts as '-1', a reply without one as '1'.
    // An absent reply is passed on unchanged.
    return saved && { result: saved.errorMsg ? '-1' : '1', number: saved.ackReceiptNo, errorMsg: saved.errorMsg };
  }
}
