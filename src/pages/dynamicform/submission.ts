/*
 * Takes a filled form through its submission, from the check of the fields to the message at the
 * end. The usual path starts in preProgress, which covers the screen and runs hooks, preparation
 * and documents before processForm builds and sends the request; a hook may also call processForm
 * directly. The answer is then sorted into unanswered, refused, saved, or a record that opens the
 * next form. The loader and the sending flag are shared between both ways in, so that whichever
 * part ends last uncovers the screen.
 */
import { firstValueFrom } from 'rxjs';
import { Loader } from '../../common/overlays/loader';
import { LogUtil } from '../../common/util/log-util';
import { NETWORK } from '../../config/common/common.config';
import { uploadChain } from '../../services/common/documents/upload-chain';
import { Reply } from '../../services/common/http/backend';
import { ResultRecord, savedPart } from '../../services/common/services/reply';
import { FormDocuments } from './form-documents';
import { FormValidity } from './form-validity';
import { holdsRecord } from './next-application';
import { OpenForm } from './open-form';
import { saveRequest } from './request';

/** Sends a form: check, hooks, preparation, documents, request, outcome. Until it has succeeded, the form stays. */
export class FormSubmission {
  /**
   * Present while the screen is covered by this submission; closeLoader takes it away.
   */
  private loader?: Loader;
  /**
   * True from just before the request goes out until it is answered or fails; preProgress reads it
   * to decide whether the screen may be uncovered.
   */
  private isSending = false;
  /** A draft is stored as it stands, without checks. */
  saveAsDraft = false;

  /**
   * The validity comes as a function, so it is fetched anew for each check.
   */
  constructor(
    private readonly page: OpenForm,
    private readonly documents: Pick<FormDocuments, 'lists' | 'uploadChecklist' | 'uploadAttachments'>,
    private readonly validity: () => Pick<FormValidity, 'fault'>,
  ) {}

  private get common() {
    return this.page.cmnservices;
  }

  async preProgress(): Promise<void> {
    const { page, common } = this;
    page.takeUlb();
    page.setService(page.applicationMenu.onSaveServiceName);
    // A fault is shown by accepts, which then returns false; the form stays open and no loader has
    // been started yet.
    if (!this.saveAsDraft && !page.accepts(await this.validity().fault())) {
      return;
    }
    this.loader = page.presentLoading(common.translateKey('PROCESSING_FORM'));
    // One turn of the event loop lets the loader appear before the preparation starts.
    await new Promise((shown) => setTimeout(shown));
    try {
      await this.onProcess();
    } catch (error) {
      LogUtil.error('a form could not be sent', error);
      void common.tellFailure();
    } finally {
      // A hook that sends the form itself ends the submission here, not the request.
      if (!this.isSending) {
        void this.closeLoader();
      }
    }
  }

  private async onProcess(): Promise<void> {
    const { page } = this;
    // A hook that sends the form itself takes it as it stands.
    page.dcs.setDropDownNames(page.form);
    // A hook that does not agree ends the submission here, also when it has started the request
    // itself.
    if (!await page.checkForFunctionCall(page.applicationMenu.onSaveFunctionList)) {
      return;
    }
    this.setNumberFields();
    page.dcs.settingUpAddRow(page.form);
    page.dcs.settingUpMultiSelect(page.form);
    page.dcs.settingUpFormKeyControls(page.form);
    // Done a second time because the hook and the steps above may have changed the form since the
    // first run.
    page.dcs.setDropDownNames(page.form);
    if (await this.sendDocuments()) {
      await this.processForm();
    }
  }

  /** Empty numbers are no numbers. */
  private setNumberFields(): void {
    const { kelmoraGroup, form } = this.page;
    // An untouched number field holds '' and becomes null, while '0' stays. The check of the value
    // also skips controls without a counterpart in the form.
    kelmoraGroup.flat().filter((control) => control.controlType === 'input'
      && ['tel', 'number'].includes(control.inputType ?? '') && form.controls[control.controlKey!]?.value === '')
      .forEach((control) => form.controls[control.controlKey!].setValue(null));
  }

  /** False when a document is missing or could not be uploaded, which has been said then. */
  private async sendDocuments(): Promise<boolean> {
    const { page } = this;
    const { lists } = this.documents;
    if (lists.length) {
      // The form carries its documents in one of two ways. The id of the way not taken is cleared,
      // so that one from an earlier try does not go along.
      page.clear('attachmentId');
      // The check stops at the first list with something missing, so one fault is shown at a time.
      // A draft goes straight to the upload.
      return (this.saveAsDraft || lists.every((list) => page.accepts(list.missing()))) && this.sendChecklists();
    }
    if (page.attachmentPage?.multiAttachmentList.length) {
      page.clear('checklistId');
      const set = await this.documents.uploadAttachments();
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
    const { lists } = this.documents;
    const ends = await uploadChain(lists, (list) => this.documents.uploadChecklist(list));
    if (!ends) {
      page.clear('checklistId');
      void this.common.tell(lists.find(({ refusal }) => refusal)?.refusal ?? 'TRYAGAIN', 'Error');
      return false;
    }
    lists.forEach((list, i) => {
      // Several lists store their ids under their own names; a single one uses whichever of the
      // two spellings the form has.
      const keys = lists.length > 1 ? [list.processName] : ['checklistId', 'checkListId'];
      const control = keys.map((key) => page.form.controls[key]).find(Boolean);
      // The ends stand in the order of the lists. A list without an id writes null, which also
      // removes an id from an earlier try.
      control?.setValue(ends[i].checklistId ?? null);
    });
    return true;
  }

  async processForm(): Promise<void> {
    const { page, common } = this;
    const text = common.translateKey('SUBMIT_REQ');
    // A loader from preProgress is used further with a new text; a call without one starts its
    // own.
    if (this.loader) {
      this.loader.setText(text);
    } else {
      this.loader = page.presentLoading(text);
    }
    if (!NETWORK.isNetworkAvailable) {
      common.showToast(common.translateKey('NO_NETWORK'));
      await this.closeLoader();
      return;
    }
    // Built from the form as it is now, so the ids of the documents must have been written before.
    const request = saveRequest({
      form: page.form, menu: page.applicationMenu, ulbCode: common.getUlbCode(), userId: page.userDetails.userId,
      blankRowLists: page.dcs.blankAddrowKeyList, emptied: page.dcs.emptied(page.form),
      rowLists: page.dcs.addrowControlKeyList, isDraft: this.saveAsDraft,
      sent: (values) => page.dcs.rules?.sent?.(values) ?? values,
    });
    // With a network there is no wait between the start of this method and this line. A hook that
    // calls it without waiting has therefore set the flag before preProgress checks it.
    this.isSending = true;
    // A stream that ends without a value counts as no answer. The flag is reset on failure too, so
    // that the error path of preProgress can close the loader.
    const answer = await firstValueFrom(common.onSubmit(request), { defaultValue: undefined })
      .finally(() => (this.isSending = false));
    await this.closeLoader();
    await this.processResponse(withPart(answer, page.applicationMenu.saveResponseKeyToReceive));
  }

  private async closeLoader(): Promise<void> {
    const { loader } = this;
    // Forgotten before the wait, so a second call in the meantime finds nothing to dismiss.
    this.loader = undefined;
    await loader?.dismiss();
  }

  async processResponse(res: ResultRecord | undefined): Promise<void> {
    const { saveResponseKeyToReceive: key, nextPageAppId } = this.page.applicationMenu;
    const part = res?.resultObj as Reply | string | number | undefined | null;
    // An error can stand in a reply that calls itself a success; the one in the whole reply goes
    // before the one in the wanted part.
    const refusal = (res?.actualRes?.['errorMessage'] || (part as Reply | undefined)?.['errorMsg']) as string | undefined;
    // Without a next page a missing answer may still mean a saved form, so it gets its own
    // message. With one it falls through to the failure below.
    if (!res && !nextPageAppId) {
      await this.common.tellUnanswered();
    } else if (res?.result !== '1' || refusal) {
      await this.common.tellFailure(refusal || res?.errorMsg);
    } else if (!nextPageAppId) {
      // A number is shown just when the menu names a key for it. The part 0 becomes the text '0'
      // and still counts as a number.
      await this.confirm(key && part !== undefined && part !== null ? String(part) : undefined);
    } else if (holdsRecord(part)) {
      await this.page.openNext(nextPageAppId, { record: part, reply: res.actualRes ?? undefined });
    } else {
      // A search without a result has saved nothing.
      await this.common.tell('NO_RECORD', 'Alert');
    }
  }

  /** The form has gone when its success is read; "Ok" then closes the page under it too. */
  private async confirm(number: string | undefined): Promise<void> {
    const { common, page } = this;
    // A draft that got a number is confirmed like any other saved form, with that number.
    const isStoredDraft = this.saveAsDraft && !number;
    await common.onPopView(page.navCtrl);
    await (isStoredDraft ? common.tell('SAVE_DRAFT_SUCCESS', 'SUCCESS')
      : common.tellSaved(number ? common.translateKey('REQUESTSAVED_WITH_ID', [number]) : 'REQUESTSAVED'));
    void page.navCtrl.pop();
  }
}

/** What the form wants of a reply. */
function withPart(answer: ResultRecord | undefined, key: string | undefined): ResultRecord | undefined {
  // Refusals and missing answers pass unchanged, so their error texts stay where processResponse
  // looks for them.
  if (answer?.result !== '1' || !key) {
    return answer;
  }
  const reply = answer.resultObj as Reply;
  // With the key 'no', the reply { no: 'EC5' } gives 'EC5' as resultObj. The whole reply moves to
  // actualRes, where an errorMessage in it is still found.
  return { ...answer, resultObj: savedPart(reply, key), actualRes: reply };
}
