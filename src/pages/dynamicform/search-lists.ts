/*
 * Loads what a form shows from the server and reacts to taps on the rows. A load remembers the
 * control and the list it was given, asks the server or takes the preloaded data, turns the
 * entries into rows and hands them to the list; a reload repeats this with the same pair. A tap
 * then selects the row, calls the control's handler or opens the details, depending on the
 * control. The selection lives on the page and holds the row objects themselves, so a row must be
 * the same object in the list and in the selection.
 */
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { isOn } from '../../common/util/values';
import { heldRows } from '../../common/util/rows';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../../services/common/http/backend';
import { ResultRecord } from '../../services/common/services/reply';
import { selectionMark } from '../common/search-status/card-lines';
import { OpenForm, ResultList } from './open-form';
import { envelope } from './request';

/** Who sends a form, and how: no reply changes these. */
const IDENTITY = ['serviceName', 'receivedFrom', 'userId', 'postCode', 'loggedinPostCode', 'requestIdentifire',
  'userName', 'langId', 'locationCode', 'createdUserId', 'createdBy', 'createdPostCode'];

/** One row: the wanted fields of an entry, "-" where it has none; "hidden" keeps the whole entry. */
export function rowOf(entry: Reply, keys: string[]): Reply {
  // Just null and undefined become "-"; 0 and an empty text stay as they are. With the keys no and
  // status, { no: 1, other: 2 } gives { no: 1, status: '-' }.
  return Object.fromEntries(keys.map((key) => [key, key === 'hidden' ? entry : entry[key] ?? '-']));
}

/** Reads what a form shows from the server: values of its own, or lists of results. */
export class SearchLists {
  /**
   * Set by load and used again by reload and redraw; before the first load both have no list to
   * work on.
   */
  private list?: ResultList;

  constructor(private readonly page: OpenForm) {}

  private get common() {
    return this.page.cmnservices;
  }

  private mark(selected: boolean): Reply {
    return selectionMark(selected, (key) => this.common.translateKey(key));
  }

  /** The values that a plain form starts with. Who sends the form is not the server's to say. */
  async loadForm(): Promise<void> {
    const answer = await this.ask();
    const part = (answer?.resultObj ?? {}) as Reply;
    // A field of the reply needs a control of the same name, and must not be one that says who
    // sends the form. Without an answer the part is empty and the form stays as it is.
    Object.keys(part).filter((key) => this.page.form.controls[key] && !IDENTITY.includes(key))
      .forEach((key) => this.page.form.controls[key].setValue(part[key]));
  }

  /**
   * A service to load from goes before preloaded data; with neither, the list is left untouched.
   */
  async load(control: formControls, list: ResultList): Promise<void> {
    const { page } = this;
    page.searchControl = control;
    this.list = list;
    if (page.applicationMenu.onLoadServiceName) {
      const ulb = control.ulbKey && page.form.controls[control.ulbKey];
      if (ulb) {
        // This has to happen before the request is built, because ask reads the code for the
        // envelope.
        this.common.setUlbCode(String(ulb.value ?? ''));
      }
      const answer = await this.ask();
      if (answer) {
        this.show(control, answer.resultObj);
      } else {
        // The list gets a way to try again, which runs the same load with the remembered control
        // and list.
        list.again = () => this.reload();
      }
    } else if (page.preloadedFormData) {
      const data = page.preloadedFormData;
      const hasKeys = !!control.searchKeyToAccessFromBean?.length;
      // Without wanted keys, or without the name of a list in it, the preloaded data as a whole is
      // the source of the rows.
      this.show(control, hasKeys && control.searchPreloadedList ? data[control.searchPreloadedList] : data);
    }
  }

  async reload(): Promise<void> {
    if (this.page.searchControl && this.list) {
      await this.load(this.page.searchControl, this.list);
    }
  }

  /**
   * Asks the load service with the form's current values, wrapped in an envelope where the menu
   * names a bean.
   */
  private async ask(): Promise<ResultRecord | undefined> {
    const { page, common } = this;
    const menu = page.applicationMenu;
    page.takeUlb();
    page.setService(menu.onLoadServiceName);
    // The values are read after the two calls above, so that what these put into the form is part
    // of the request.
    const value = page.form.getRawValue();
    const request = menu.beanName
      ? envelope(page.form, menu, value, menu.onLoadServiceName, common.getUlbCode()) : value;
    const { rules } = page.dcs;
    if (!rules?.resultsIn) {
      // Without a rule of the department, the menu's response key goes along with the request.
      // With one, the answer is asked for without that key and the rule picks the results out of
      // it.
      return common.ask(request, { key: menu.loadResponseKeyToReceive });
    }
    const answer = await common.ask(request);
    return answer && { ...answer, resultObj: rules.resultsIn(answer.resultObj) };
  }

  /**
   * Builds new row objects from the entries, so rows from an earlier load no longer match anything
   * in the list.
   */
  private show(control: formControls, source: unknown): void {
    const entries: Reply[] = heldRows(source);
    const keys = control.searchKeyToAccessFromBean ?? [];
    // What was marked belongs to the rows that go.
    this.page.selectedStatusList = [];
    const { rules } = this.page.dcs;
    // The department's rule sees the row before the mark is added, and may replace it; returning
    // nothing keeps the row. The mark comes last so that such a replacement can't lose it.
    control.searchList = (keys.length ? entries.map((entry) => rowOf(entry, keys)) : inOneOrder(entries))
      .map((row) => rules?.shownRow?.(row) ?? row)
      .map((row) => (isOn(control.needSelection) ? { ...row, selectionList: this.mark(false) } : row));
    this.redraw(control);
  }

  private redraw(control: formControls): void {
    this.list?.setSearchList(control.searchList as Reply[], control.searchLabelList);
  }

  /**
   * Selection wins over a handler: a control that needs selection calls its own event functions in
   * toggle, and its searchResultHandler is not used here.
   */
  async open(row: Reply, control: formControls): Promise<void> {
    if (isOn(control.needSelection)) {
      await this.toggle(row, control);
    } else if (control.searchResultHandler) {
      await this.page.checkForSearchFunctionCall([control.searchResultHandler], row, control);
    } else {
      await this.showDetails(row, control);
    }
  }

  private async toggle(row: Reply, control: formControls): Promise<void> {
    const { page } = this;
    // Position and earlier state are taken before the wait for the hook. A row that is not in the
    // list has position -1: the hook is still called, but nothing gets selected.
    const position = control.searchList.indexOf(row);
    const wasSelected = page.selectedStatusList.includes(row);
    const allowed = await page.checkForSearchFunctionCall(control.eventFunctionToCallList, row, control, position);
    // Anything other than true counts as a refusal, and leaves selection and mark as they were.
    if (allowed !== true || position < 0) {
      return;
    }
    // The row is taken out first and added again if it was not selected, so it can't stand in the
    // selection twice. With [may, june], a tap on may leaves [june].
    page.selectedStatusList = page.selectedStatusList.filter((one) => one !== row);
    if (!wasSelected) {
      page.selectedStatusList.push(row);
    }
    // The row is changed in place, which keeps it the same object for the next tap.
    row['selectionList'] = this.mark(!wasSelected);
    this.redraw(control);
  }

  /**
   * Takes rows out of the selection and resets their marks in place; the list is not redrawn here.
   */
  unselect(rows: Reply[]): void {
    this.page.selectedStatusList = this.page.selectedStatusList.filter((one) => !rows.includes(one));
    rows.forEach((row) => (row['selectionList'] = this.mark(false)));
  }

  private async showDetails(row: Reply, control: formControls): Promise<void> {
    const { page, common } = this;
    page.takeUlb();
    const { userId, langId, fullName } = page.userDetails;
    // The fields of the sender come after the row's own, so a row with a userId or serviceName
    // can't replace them.
    const request: Reply = {
      ...row, ...(row['Number'] ? { registrationNumber: row['Number'] } : {}),
      serviceName: control.searchServiceName, ulbCode: common.getUlbCode(), userId, langId, userName: fullName,
      requestIdentifire: REQUEST_IDENTIFIER,
    };
    const answer = await common.ask(request, { page: page.navCtrl });
    const reply = answer?.resultObj as Reply | undefined;
    if (!reply?.['commonReceiptMap']) {
      // An answer without a receipt is told as a failure; when no answer came at all, nothing is
      // said here.
      if (answer) {
        await common.tellFailure();
      }
      return;
    }
    // The conversion lets the number 1 count as well as the text '1'.
    const hasHistory = String(reply['isHistoryAvl']) === '1';
    await page.navCtrl.push('TrackStatusDetailsPage', {
      citizenWorklistDetails: {
        result: '1',
        trackSearchDetail: {
          ...reply['commonReceiptMap'],
          ...(reply['hidden'] ? { hidden: reply['hidden'] } : {}),
          actionList: reply['actionList'],
          ...(hasHistory ? { isHistoryAvl: reply['isHistoryAvl'], commonHistoryList: reply['commonHistoryList'] } : {}),
        },
        complainAttachmentByCitizenList: reply['complainAttachmentByCitizenList'],
        complainAttachmentByOfficerList: reply['complainAttachmentByOfficerList'],
      },
      isDynamicForm: true,
      registrationNumber: request['registrationNumber'],
    });
  }
}

/** Labels go by position: a field that the server left out of a row keeps its place. */
function inOneOrder(rows: Reply[]): Reply[] {
  // Among rows with equally many fields the first one sets the order, and an empty list gives an
  // empty list.
  const fullest = rows.reduce((most, row) => (Object.keys(row).length > Object.keys(most).length ? row : most), {});
  const blank = Object.fromEntries(Object.keys(fullest).map((field) => [field, undefined]));
  // With rows { a, c } and { a, b, c }, the first becomes a, b, c with b undefined, so the third
  // label still stands at c. Fields that the fullest row lacks follow at the end.
  return rows.map((row) => ({ ...blank, ...row }));
}
