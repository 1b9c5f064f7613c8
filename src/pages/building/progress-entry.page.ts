/*
 * The page collects a progress report in five form groups, fills most of them from the building
 * permission and sends the result with the ids of the uploaded files. Loading a permission
 * replaces the values that belong to it but leaves the citizen's own answers, named in REPORTED.
 * Zones depend on who grants the permission and wards on the zone, so both lists are loaded again
 * when these change. On submission the files come first, because save puts the ids gathered in
 * stored into the bean.
 */
import { Component, OnInit, QueryList, ViewChildren, forwardRef } from '@angular/core';
import { FormGroup, ReactiveFormsModule, Validators } from '@angular/forms';
import { heldRows } from '../../common/util/rows';
import { Answer, RadioChoice } from '../../components/field/radio-choice.component';
import { FormSlide } from '../../components/slides/form-slides.component';
import { NO_AUTHORITY } from '../../config/module/building/licence-types.config';
import { MultiAttachment } from '../../model/attachment/attachment';
import { BuildingProgressEntry } from '../../model/building/progress-entry';
import { grantorCode, isForUlb, ulbCodeOf } from '../../services/building/building-lookups.service';
import { holderLookUp } from '../../services/building/licence-holders';
import { Reply } from '../../services/common/http/backend';
import { TranslatePipe } from '../../services/common/translate/translate.pipe';
import { AttachmentPage } from '../common/attachment/attachment.page';
import { text } from '../common/wizard/fields';
import { TableField, controlsOf } from '../common/wizard/table-fields';
import { TableFields, TableForm } from '../common/wizard/table-fields.component';
import { WizardFrame } from '../common/wizard/wizard-frame.component';
import { SaveOutcome } from '../common/wizard/wizard-page';
import { PermissionLetter, letterGroup } from './permission-letter.component';
import { PermissionWizard, dayOf } from './permission-wizard';
import { BLOCK, BUILDING, COMPLETION, HEIGHT, PLOT, PROFESSIONALS, STAGE } from './progress-entry.fields';

/** What the citizen reports: it never comes with the permission, and stays when another one is meant. */
const REPORTED = ['isComplete', 'buildingCompletionDate', 'nameOfBlock', 'stage', 'stageCompletionDate'];

/** The files of a report, each kind stored under an id of its own. */
const SECTIONS = [
  { heading: 'Attach Form 11', name: 'Form 11', field: 'progressForm11Attachment', mandatory: 'Y' },
  { heading: 'Site Photograph', name: 'Site Photographs', field: 'sitePhotographs', mandatory: 'Y' },
  { heading: 'Other Documents', name: '', field: 'otherAttachment', mandatory: 'N' },
];

/**
 * Merges several tables into one flat group; a name that occurred twice would leave a single
 * control.
 */
const groupOf = (...fields: TableField[][]) => new FormGroup(controlsOf(fields.flat()));

/** A citizen reports how far a permitted building has come. */
@Component({
  selector: 'app-apply-building-progress',
  imports: [AttachmentPage, FormSlide, PermissionLetter, RadioChoice, ReactiveFormsModule, TableFields, TranslatePipe,
    WizardFrame],
  providers: [{ provide: TableForm, useExisting: forwardRef(() => ApplyBuildingProgressPage) }],
  templateUrl: './progress-entry.page.html',
  styles: 'h3 { margin-top: 0 }',
})
export class ApplyBuildingProgressPage extends PermissionWizard implements OnInit {
  /**
   * Matched to SECTIONS by position in hasDocuments, so the template has to render one widget for
   * each section in the same order.
   */
  @ViewChildren(AttachmentPage) private readonly widgets!: QueryList<AttachmentPage>;

  protected readonly letter = 'applicationNumber';
  protected readonly bean = 'buildingProgressEntryBean';
  protected readonly fields = { BUILDING, PLOT, COMPLETION, HEIGHT, BLOCK, STAGE, PROFESSIONALS };
  /**
   * Fields are initialised from top to bottom: this needs fields above it, just as form needs the
   * groups and slideGroups needs form.
   */
  protected readonly allFields = Object.values(this.fields).flat();
  protected readonly ownAnswers = REPORTED;
  protected readonly sections = SECTIONS;
  /**
   * Keyed by the field of the registration number, so that onAnswer can tell by the key alone
   * whether an answer calls for a look-up.
   */
  protected readonly holders = {
    aorEorRegistrationNo: holderLookUp('architect', 'aorEorRegistrationNo', 'nameOfAorEor', 'AOR_EOR_NUMBER'),
    seorRegistrationNo: holderLookUp('designer', 'seorRegistrationNo', 'nameOfSeor', 'STRUCTURAL_ENGG_LICENSE_NUM'),
    coworRegistrationNo: holderLookUp('clerkOfWork', 'coworRegistrationNo', 'nameOfCowor', 'CLERK_LICENSE_NO'),
    ownerLicenseNumber: holderLookUp('developer', 'ownerLicenseNumber', 'developerOwnerName', 'DEVELOPER_LICENSE_NUM'),
  };

  readonly generalDetails = letterGroup(this.letter, this.userDetails.ulbCode);
  readonly buildingDetails = groupOf(BUILDING);
  /**
   * isComplete is no table field, so loadApplicationData does not touch it; it starts as false,
   * which fits a completion day that is not required yet.
   */
  readonly plotDetails = new FormGroup({
    ...controlsOf([...PLOT, ...COMPLETION]), isComplete: text(false),
  }) as FormGroup;
  readonly progressDetails = groupOf(HEIGHT, BLOCK, STAGE);
  readonly professionalDetails = groupOf(PROFESSIONALS);
  readonly form = new FormGroup({
    generalDetails: this.generalDetails, buildingDetails: this.buildingDetails, plotDetails: this.plotDetails,
    progressDetails: this.progressDetails, professionalDetails: this.professionalDetails,
  }) as FormGroup;
  /**
   * The order of the groups in form is the order here.
   */
  protected override readonly slideGroups = Object.values(this.form.controls) as FormGroup[];

  /** The blocks of the permission, to choose from. */
  buildingBlock: Answer[] = [];
  /** The ids under which the files are stored, by the names of their fields. */
  private stored: Reply = {};

  protected override isLetterAsked(): boolean {
    return this.isLoaded;
  }

  /**
   * Wards are not asked for here, since they need a zone; the zones stay empty too if no grantor
   * is known yet.
   */
  override ngOnInit(): void {
    super.ngOnInit();
    this.loadList('typeOfArea', 'BP_TYPE_OF_AREA');
    this.loadList('stage', 'BP_BUILDING_STAGE');
    void this.offered.load('administrativeZone', this.zones);
  }

  // --- the permission letter ---

  override changePermission(): void {
    super.changePermission();
    void this.refill('administrativeZone', this.zones);
  }

  /** Those of who grants the permission. */
  private readonly zones = async () => {
    // Without a code for the grantor the list is empty and the server is not asked. As an arrow
    // function it keeps its this when handed to load and refill.
    const grantor = this.generalDetails.value;
    return grantorCode(grantor) ? this.places.zones(grantor, {}, this.askingFor('administrativeZone')) : [];
  };

  /**
   * The grantor's details go out twice, beside the bean and inside it. For a municipality
   * NO_AUTHORITY replaces whatever authorityCode the form still holds.
   */
  protected letterRequest(applicationNumber: string): Reply {
    const grantor = this.generalDetails.value;
    const asked = {
      applicationFor: grantor.applicationFor, ulbCode: ulbCodeOf(grantor),
      authorityCode: isForUlb(grantor) ? NO_AUTHORITY : grantor.authorityCode,
    };
    return {
      serviceName: 'getBuildingProgressEntryForLoad', ...asked,
      buildingProgressEntryBean: { applicationNumber, ...asked, isDelete: 'N' },
    };
  }

  protected loadApplicationData(reply: Reply): void {
    // Kept whole as the record of the permission, beside the values copied into the controls.
    const found: Reply = reply[this.bean];
    this.onRecord = found;
    const names = this.allFields.map(({ name }) => name).filter((name) => !REPORTED.includes(name));
    // A value that is null or absent becomes an empty string, so nothing of an earlier permission
    // is left; 0 and false are kept.
    names.forEach((name) => this.control(name)?.setValue(found[name] ?? ''));
    // The loop has just written these two days as the server sent them, so they are set once more
    // in the form that dayOf gives.
    this.buildingDetails.patchValue({
      commenceCertIssueDate: dayOf(found['commenceCertIssueDate']),
      buildingCommencementDate: dayOf(found['buildingCommencementDate']),
    });
    // Blocks without a name are dropped; the others serve as both value and label, so a block A
    // becomes ['A', 'A'].
    this.buildingBlock = heldRows<Reply>(found['bpmBuildingBlockDtlsBean']).filter((block) => block['buildingBlockName'])
      .map(({ buildingBlockName }) => [String(buildingBlockName), String(buildingBlockName)]);
    const { nameOfBlock } = this.progressDetails.controls;
    // nameOfBlock outlives a change of permission, so it may name a block of the former one: with
    // A entered and B and C loaded, it is emptied. If the permission brings no blocks, the entered
    // name stays.
    if (this.buildingBlock.length && !this.buildingBlock.some(([name]) => name === nameOfBlock.value)) {
      nameOfBlock.setValue('');
    }
    // Started after the loop because the request for wards carries the zone, which has to be in
    // the form by then.
    void this.offered.load('administrativeWard', this.wards);
  }

  /**
   * Blocks and wards belong to the permission being dropped, so their options go with its values.
   */
  protected override clearSlides(): void {
    super.clearSlides();
    this.buildingBlock = [];
    this.offered.set('administrativeWard', []);
  }

  // --- answers that change others ---

  onAnswer(field: string): void {
    if (field === 'administrativeZone') {
      void this.onChangeZone();
    } else if (field in this.holders) {
      void this.validateLicenseNumber(field);
    }
  }

  /** Only a finished building has a day on which it was finished. */
  onCompletedChange(): void {
    // setValidators does not check the control again by itself; the setValue after it does, so the
    // order matters. Setting isComplete leaves an empty, invalid day, and taking it back leaves an
    // empty, valid one.
    const day = this.plotDetails.controls['buildingCompletionDate'];
    day.setValidators(this.plotDetails.value.isComplete ? Validators.required : null);
    day.setValue('');
  }

  // --- submission ---

  protected override hasDocuments(): boolean {
    // Each widget is checked even after one has failed, so that a single message can name all the
    // missing kinds, such as "Form 11,Site Photographs". The first of them is then handed to
    // accepts as the field at fault.
    const missing = this.widgets.toArray().flatMap((widget, i) => (widget.validateAttachment() ? [] : SECTIONS[i]));
    if (!missing.length) {
      return true;
    }
    const names = missing.map(({ name }) => this.text(name)).join(',');
    void this.common.tell(this.common.translateKey('MANDATORY_DOCS', [names]), 'Mandatory');
    return this.accepts({ field: missing[0].field });
  }

  protected override async sendDocuments(): Promise<boolean> {
    // Emptied first, so that ids from an earlier attempt do not go out with this one. The widgets
    // upload one after another, and the first that is incomplete ends the submission.
    this.stored = {};
    for (const widget of this.widgets) {
      await widget.onSubmit();
      if (!widget.isAllAttachmentUploaded) {
        return false;
      }
    }
    return true;
  }

  /** One kind of files is with the server. */
  processedAttachment(field: string, { AttachmentId }: MultiAttachment): void {
    // The key is the section's field, for example sitePhotographs, and becomes a property of the
    // bean in save.
    this.stored[field] = AttachmentId;
  }

  protected async save(): Promise<SaveOutcome | undefined> {
    const { sender } = this;
    const isComplete = !!this.plotDetails.value.isComplete;
    // Later sources win: the stored ids replace form values of the same name, and sender and the
    // completion flags replace both. A finished building is sent as isComplete true and
    // isBuildingComplete 'Y'.
    const buildingProgressEntryBean = Object.assign(new BuildingProgressEntry(), this.filledFields, this.stored, {
      ...sender, isComplete, isBuildingComplete: isComplete ? 'Y' : 'N',
    });
    const saved = await this.common.ask({
      buildingProgressEntryBean, serviceName: 'saveProgressEntryForMobileApp', receivedFrom: '3', ...sender,
    }, { loader: null, refusals: true, quiet: true });
    // Without a reply the result is passed on as it is. A refusal may lack resultObj, so the
    // number can be undefined, and a null errorMsg is turned into undefined.
    return saved && {
      result: saved.result, number: saved.resultObj?.[this.bean]?.['appRefNumber'], errorMsg: saved.errorMsg ?? undefined,
    };
  }
}
