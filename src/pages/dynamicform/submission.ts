import { firstValueFrom } from 'rxjs';
import { BaseComponent } from '../../common/overlays/base.component';
import { Loader } from '../../common/overlays/loader';
import { isSame } from '../../common/util/metadata-text';
import { ChecklistSet } from '../../model/checklist/checklist';
import { formApplicationMenu } from '../../model/dynamicform/form-app-menu';
import { Reply } from '../../services/common/http/backend';
import { ResultRecord } from '../../services/common/services/reply';
import type { DynamicFormComponent } from './dynamic-form.page';
import { saveRequest } from './request';

const MOST_REPEATS = 3;
/** The form that changes a profession's category asks for these anew. */
const CATEGORY_UPDATE = 20;

/** Sends a form: check, hooks, preparation, documents, request, outcome. Until it has succeeded, the form stays. */
export class FormSubmission {
  private loader?: Loader;
  private isSending = false;
  /** A draft is stored as it stands, without checks. */
  saveAsDraft = false;

  constructor(private readonly page: DynamicFormComponent) {}

  private get common() {
    return this.page.cmnservices;
  }

  async preProgress(): Promise<void> {
    const { page, common } = this;
    page.takeUlb();
    page.setService(page.applicationMenu.onSaveServiceName);
    BaseComponent.slideTo = undefined;
    if (!this.saveAsDraft && !page.isWholeFormValid()) {
      page.showFailedField();
      return;
    }
    this.loader = page.presentLoading(common.translateKey('PROCESSING_FORM'));
    await new Promise((shown) => setTimeout(shown));
    try {
      await this.onProcess();
    } finally {
      // A hook that sends the form itself ends the submission here, not the request.
      if (!this.isSending) {
        void this.closeLoader();
      }
    }
  }

  private async onProcess(): Promise<void> {
    const { page } = this;
    if (!page.checkForFunctionCall(page.applicationMenu.onSaveFunctionList, true, true)) {
      return;
    }
    page.setNumberFields();
    page.dcs.settingUpAddRow(page.form);
    page.dcs.settingUpMultiSelect(page.form);
    page.dcs.settingUpFormKeyControls(page.form);
    page.dcs.setDropDownNames(page.form);
    if (await this.sendDocuments()) {
      await this.processForm();
    }
  }

  /** False when a document is missing or could not be uploaded, which has been said then. */
  private async sendDocuments(): Promise<boolean> {
    const { page } = this;
    const lists = page.checklistPage;
    if (lists.length) {
      page.clear('attachmentId');
      return (this.saveAsDraft || lists.every((list) => list.validateChecklist())) && this.sendChecklists();
    }
    if (page.attachmentPage?.multiAttachmentList.length) {
      page.clear('checklistId');
      const set = await page.uploadAttachments();
      if (set) {
        page.form.controls['attachmentId']?.setValue(set.AttachmentId);
      }
      return !!set;
    }
    ['attachmentId', 'checklistId'].forEach((key) => page.clear(key));
    return true;
  }

  private async sendChecklists(): Promise<boolean> {
    const { page } = this;
    const lists = page.checklistPage;
    let repeats = 0;
    for (const list of lists) {
      let set = await page.uploadChecklist(list);
      while (!isDone(set) && lists.length > 1 && repeats++ < MOST_REPEATS) {
        set = await page.uploadChecklist(list);
      }
      if (!isDone(set)) {
        page.clear('checklistId');
        this.tell('Error', this.common.translateKey('TRYAGAIN'));
        return false;
      }
      const keys = lists.length > 1 ? [list.processName] : ['checklistId', 'checkListId'];
      const control = keys.map((key) => page.form.controls[key]).find(Boolean);
      control?.setValue(set.checklistId ?? null);
    }
    return true;
  }

  async processForm(): Promise<void> {
    const { page, common } = this;
    const text = common.translateKey('SUBMIT_REQ');
    if (this.loader) {
      this.loader.setText(text);
    } else {
      this.loader = page.presentLoading(text);
    }
    const request = saveRequest({
      form: page.form, menu: page.applicationMenu, ulbCode: common.getUlbCode(), userId: page.userDetails.userId,
      blankRowLists: page.dcs.blankAddrowKeyList, rowLists: page.dcs.addrowControlKeyList, isDraft: this.saveAsDraft,
    });
    this.isSending = true;
    const answer = await firstValueFrom(
      common.onSubmit(request, undefined, page.applicationMenu.saveResponseKeyToReceive), { defaultValue: undefined });
    this.isSending = false;
    await this.closeLoader();
    await this.processResponse(answer);
  }

  private async closeLoader(): Promise<void> {
    const { loader } = this;
    this.loader = undefined;
    await loader?.dismiss();
  }

  async processResponse(res: ResultRecord | undefined): Promise<void> {
    const { saveResponseKeyToReceive: key, nextPageAppId } = this.page.applicationMenu;
    const part = res?.resultObj as Reply | string | number | undefined | null;
    const refusal = !res ? this.common.translateKey('ERROR_WHILE_PROCESS')
      : res.result !== '1' ? res.errorMsg || this.common.translateKey('ERROR_WHILE_PROCESS')
      : (res.actualRes?.['errorMessage'] || (part as Reply | undefined)?.['errorMsg']) as string | undefined;
    if (refusal) {
      this.tell('Error', refusal);
    } else if (nextPageAppId) {
      // A search without a result has saved nothing.
      await (part ? this.openNext(nextPageAppId, part as Reply, res?.actualRes ?? undefined)
        : this.tell('Alert', this.common.translateKey('NO_RECORD')));
    } else {
      await this.confirm(key && part !== undefined && part !== null ? String(part) : undefined);
    }
  }

  /** The form has gone when its success is read; "Ok" then closes the page under it too. */
  private async confirm(number: string | undefined): Promise<void> {
    const { common, page } = this;
    const isStoredDraft = this.saveAsDraft && !number;
    await common.onPopView(page.navCtrl);
    page.showAlert(common.translateKey(isStoredDraft ? 'SUCCESS' : 'CONFIRM_MSG'),
      isStoredDraft ? common.translateKey('SAVE_DRAFT_SUCCESS')
        : number ? common.translateKey('REQUESTSAVED_WITH_ID', [number]) : common.translateKey('REQUESTSAVED'),
      common.translateKey('Ok'), 'onOkClick');
  }

  private async openNext(appId: number, part: Reply, reply: Reply | undefined): Promise<void> {
    const { page, common } = this;
    const { moduleId, appName, appDesc } = page.applicationMenu;
    const [next] = page.dynamicFormService.populateMenuForModule(
      await common.getApplicationsFromAppId(appId, page.userDetails.langId ?? '1'));
    if (!next) {
      this.tell('Error', common.translateKey('ERROR_WHILE_PROCESS'));
      return;
    }
    Object.assign(next, { moduleId, appName, appDesc });
    const preloadedFormData = isSame(appId, CATEGORY_UPDATE) && typeof part === 'object'
      ? { ...part, totalAmount: undefined, professionSubCatCode: undefined } : part;
    const params = {
      applicationMenu: next, module: page.module, preloadedFormData, originalRes: reply,
      previousAppId: page.applicationMenu.appId,
    };
    const opened = await this.push(next, params);
    if (!opened) {
      common.showToast(common.translateKey('NOT_IN_APP_YET'));
    }
  }

  private async push(next: formApplicationMenu, params: Reply): Promise<boolean> {
    if (next.appType !== 'static') {
      return this.page.navCtrl.push('DynamicFormComponent', params);
    }
    const extra = Object.fromEntries((next.staticPageParam ?? []).map(({ id, value }) => [id, value]));
    return !!next.staticPageName
      && this.page.navCtrl.pushFromMetadata(next.staticPageName, { ...params, ...extra });
  }

  private tell(titleKey: string, message: string): void {
    this.page.showAlert(this.common.translateKey(titleKey), message, this.common.translateKey('Ok'), 'onCancel');
  }
}

function isDone(set: ChecklistSet): boolean {
  return !!set.checklistId || !set.haveAttachments;
}
