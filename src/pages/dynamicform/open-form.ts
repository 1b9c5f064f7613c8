import { InjectionToken } from '@angular/core';
import { Loader } from '../../common/overlays/loader';
import { AttachmentSet, MultiAttachment } from '../../model/attachment/attachment';
import { ChecklistSet } from '../../model/checklist/checklist';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../../services/common/http/backend';
import { cmnServices } from '../../services/common/services/services.service';
import { AttachmentWidget, ChecklistWidget, FormPage } from '../../services/dynamicform/form-page';

/** Where a control stands when it is one of a repeated row. */
export interface RowPlace {
  addrowKey?: string;
  position?: number;
}

/** What shows the rows of a list. */
export interface ResultList {
  setSearchList(rows: Reply[], labels?: string[]): void;
  /** Asks anew for rows that could not be had. */
  again?: () => unknown;
}

/** The open form as its own parts know it: those that check, ask, list and send. */
export interface OpenForm extends FormPage {
  readonly cmnservices: cmnServices;
  /** False until the form stands, and once it has gone. */
  readonly ready: boolean;
  presentLoading(message: string): Loader;
  /** The municipality of the form becomes the one that requests name. */
  takeUlb(): void;
  setService(serviceName: string | undefined): void;
  clear(key: string): void;
  getControlDetailsByBeanKey(beanKey: string): formControls | undefined;
  checkForSearchFunctionCall(
    names: string[] | undefined, row: Reply, control: formControls, position?: number,
  ): Promise<unknown>;
}

/** The form as its controls know it: what they show, and what the citizen does with them. */
export interface ControlHost extends FormPage {
  isControlShown(control: formControls): boolean;
  controlEventHandler(control: formControls, place?: RowPlace): void;
  /** `isAgain`: the answer is the same as before, and what hangs on it stays. */
  onChangeDropDown(control: formControls, place?: RowPlace, isAgain?: boolean): void;
  setCheckBoxValue(isTicked: boolean, control: formControls, place?: RowPlace): void;
  initCheckList(control: formControls, widget: ChecklistWidget): void;
  dropCheckList(control: formControls): void;
  processedChecklist(set: ChecklistSet): void;
  initAttachment(widget: AttachmentWidget | undefined): void;
  retrieveAttachmentList(set: AttachmentSet): void;
  processedAttachment(set: MultiAttachment): void;
  onLoadSearchService(control: formControls, list: ResultList): void;
  processStatusList(row: Reply, control: formControls): void;
}

/** The form that a control stands in. */
export const OPEN_FORM = new InjectionToken<ControlHost>('the open form');
