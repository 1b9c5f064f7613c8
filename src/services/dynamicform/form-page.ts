import { FormGroup } from '@angular/forms';
import { PageStack } from '../../common/nav/page-stack';
import { AttachmentSet } from '../../model/attachment/attachment';
import { ChecklistSet } from '../../model/checklist/checklist';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { formControls } from '../../model/dynamicform/form-control';
import { LoginResponse } from '../../model/login/login-response';
import { Reply } from '../common/http/backend';
import { Fault } from '../common/services/fault';
import { ResultRecord } from '../common/services/reply';
import { DynamicFormService } from './dynamicform.service';
import type { KelmoraControlService } from './kelmora-control.service';

type Ids = (string | number)[];

/**
 * A list of documents on a form. Departments change which are asked for, also before the list has been read; sending
 * uploads what was chosen.
 */
export interface ChecklistWidget {
  processName: string;
  checklistAttachmentList: unknown[];
  isAllAttachmentUploaded: boolean;
  refusal?: string;
  /** These are hidden, all others shown. */
  setAttachmentsHidden(ids: Ids): void;
  setAttachmentsHiddenWithReverseState(ids: Ids): void;
  setAllAttachmentHidden(): void;
  setAllAttachmentVisible(): void;
  /** The others stay as they are. */
  setAttachmentHiddenwithPresentState(ids: Ids): void;
  setAttachmentVisiblewithPresentState(ids: Ids): void;
  /** These are mandatory, all others not. */
  setAttachmentsMandatory(ids: Ids): void;
  setAttachmentsMandatoryWithReverseState(ids: Ids): void;
  setAllAttachmentsMandatory(): void;
  setAllAttachmentsOptional(): void;
  /** The others stay as they are. */
  setAttachmentsMandatorywithPresentState(ids: Ids): void;
  setAttachmentsNonMandatorywithPresentState(ids: Ids): void;
  resetAttachments(): void;
  validateChecklist(): boolean;
  validateAnyOneAttchmentFromChecklist(): boolean;
  /** The same checks, and where the missing document stands. */
  missing(): Fault | undefined;
  lacksAny(): Fault | undefined;
  onSubmit(): Promise<void>;
}

export interface AttachmentWidget {
  multiAttachmentList: unknown[];
  isAllAttachmentUploaded: boolean;
  retrieveMultiAttachmentList(set: AttachmentSet, ulbCode: string): void;
  onSubmit(): Promise<void>;
}

/** How the next application of a chain opens. */
export interface NextForm {
  /** The part of the reply that it starts with, and the whole reply. */
  record: unknown;
  reply?: Reply;
  /** Under its own name and module, not under those of the form that leads to it. */
  underOwnName?: boolean;
}

/** What a department's rules may use of the form that they belong to. */
export interface FormPage {
  applicationMenu: formApplicationMenu;
  form: FormGroup;
  kelmoraGroup: formControls[][];
  module: unknown;
  /** The part of an earlier reply that this form was opened with, and that whole reply. */
  preloadedFormData?: Reply;
  actualDataFromServer?: Reply;
  previousAppId?: number;
  readonly navCtrl: PageStack;
  readonly dynamicFormService: DynamicFormService;
  readonly dcs: KelmoraControlService;
  readonly userDetails: LoginResponse;
  /** In the order in which the form shows them. */
  readonly checklistPage: ChecklistWidget[];
  readonly attachmentPage?: AttachmentWidget;
  searchControl?: formControls;
  selectedStatusList: Reply[];

  /** The live record: what is changed in it shows at once, and "required" is checked as it says. */
  getControlDetails(controlKey: string, addrowName?: string): formControls | undefined;
  enableControl(names: string[]): void;
  disbleControl(names: string[]): void;
  /** True when nothing is wrong. A fault is said, unless that was done, and the form leads to its field. */
  accepts(fault: Fault | undefined): boolean;
  /** Keeps values out of the request. */
  removePerameter(names: string[]): void;
  processEventResponse(res: ResultRecord | undefined): void;
  /** Sends the form as it stands, without hooks, preparation and documents. */
  processForm(): Promise<void>;
  processedChecklist(set: ChecklistSet): void;
  /** Takes the mark from rows of a selection list. */
  unselect(rows: Reply[]): void;
  /** Opens the application with this id. */
  openNext(appId: number, next: NextForm): Promise<void>;
  /** Runs these hooks; the last one's answer says whether the form may be sent or the row be added. */
  checkForFunctionCall(names: string[] | undefined, addrowKey?: string, position?: number): unknown;
}
