import { FormGroup } from '@angular/forms';
import { PageStack } from '../../common/nav/page-stack';
import { ChecklistSet } from '../../model/checklist/checklist';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { formControls } from '../../model/dynamicform/form-control';
import { LoginResponse } from '../../model/login/login-response';
import { Reply } from '../common/http/backend';
import { ResultRecord } from '../common/services/reply';
import { DynamicFormService } from './dynamicform.service';
import type { KelmoraControlService } from './kelmora-control.service';

type Ids = (string | number)[];

/** A list of documents on a form. Departments change which are asked for; sending uploads what was chosen. */
export interface ChecklistWidget {
  processName: string;
  isAllAttachmentUploaded: boolean;
  setAttachmentsHidden(ids: Ids): void;
  setAttachmentHiddenwithPresentState(ids: Ids): void;
  setAttachmentVisiblewithPresentState(ids: Ids): void;
  setAttachmentsMandatory(ids: Ids): void;
  setAttachmentsMandatorywithPresentState(ids: Ids): void;
  setAttachmentsNonMandatorywithPresentState(ids: Ids): void;
  setAllAttachmentsOptional(): void;
  resetAttachments(): void;
  validateChecklist(): boolean;
  onSubmit(): Promise<void>;
}

export interface AttachmentWidget {
  multiAttachmentList: unknown[];
  isAllAttachmentUploaded: boolean;
  onSubmit(): Promise<void>;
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
  checklistPage: ChecklistWidget[];
  attachmentPage?: AttachmentWidget;
  searchControl?: formControls;
  selectedStatusList: Reply[];
  /** Takes the mark from rows of a list in which the citizen selects. */
  unselect(rows: Reply[]): void;

  /** The live record: what is changed in it shows at once. */
  getControlDetails(controlKey: string, addrowName?: string): formControls | undefined;
  enableControl(names: string[]): void;
  disbleControl(names: string[]): void;
  /** Keeps values out of the request. */
  removePerameter(names: string[]): void;
  processEventResponse(res: ResultRecord | undefined): void;
  /** Sends the form as it stands, without hooks, preparation and documents. */
  processForm(): Promise<void>;
  processedChecklist(set: ChecklistSet): void;
  pushHideControl(controlKey: string): void;
  checkForFunctionCall(
    names: string[] | undefined, isChecked?: boolean, submitMode?: boolean, addrowKey?: string, position?: number,
  ): unknown;
}
