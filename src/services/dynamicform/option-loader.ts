import { firstValueFrom } from 'rxjs';
import { HOME_COUNTRY, LANG_ID, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { isFilled, isOn, isSame } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../common/http/backend';
import { OfferedLists, Options, comingOptions } from '../common/services/offered-lists';
import { partOf } from '../common/services/reply';
import type { FormPage } from './form-page';
import type { KelmoraControlService } from './kelmora-control.service';

/** Ids are the same as texts, or as numbers when one of them is one. */
export function isSameId(first: unknown, second: unknown): boolean {
  return isSame(first, second)
    || ((typeof first === 'number' || typeof second === 'number') && isFilled(first) && isFilled(second)
      && Number(first) === Number(second));
}

/** The options of a list, or the question that gives them. */
export type Offer = Options | (() => Promise<DropDown[] | undefined>);

/** On what the options of a list of the local database hang. */
interface Source {
  langId: string;
  table: string;
  /** The answer above the list; absent for a list that hangs on none. */
  parent?: string;
  ulbCode?: string;
  everyUlb?: boolean;
  removed: (string | number)[];
}

/** A list of the local database, with the records that it follows, and what it was read for last. */
interface Followed {
  parent?: formControls;
  ulb?: formControls;
  source?: string;
}

const nameOf = ({ formId, controlId, controlKey }: formControls) => `${formId}/${controlId}/${controlKey}`;

/**
 * The one place that says what the lists of a form offer. A list of the local database follows the answer above it, the
 * municipality and the language by itself, whoever has set them; what a department knows better, it hands in.
 */
export class OptionLoader {
  private readonly offered = new OfferedLists();
  /** What comes from elsewhere follows nothing. */
  private readonly lists = new Map<formControls, Followed | undefined>();
  private readonly waiting: (() => void)[] = [];
  private isAsking = false;

  constructor(private readonly builder: KelmoraControlService) {}

  private get common() {
    return this.builder.cmnservices;
  }

  /** The records of every row share their list: it is there already when another row comes. */
  add(control: formControls, earlierReply?: Reply, page?: FormPage): void {
    if (this.lists.has(control)) {
      return;
    }
    if (control.ddTableName) {
      const recordOf = (key?: string) => (key ? this.builder.getControlDetails(key) : undefined);
      this.lists.set(control, { parent: recordOf(control.parentKey), ulb: recordOf(control.ulbKey) });
    } else if (control.ddServiceName && page) {
      void this.offer(control, () => this.inTurn(() => this.ask(control, page)));
    } else if (control.ddKeyToLoadFromBean && earlierReply) {
      const list = partOf(earlierReply, control.ddKeyToLoadFromBean) as Reply;
      void this.offer(control, this.common.extractDropDownData(list));
    } else if (!control.dropDown.length) {
      // The department hands them in.
      control.dropDown = comingOptions();
    }
  }

  /** Reads the list anew, from its own source, whatever was handed in. */
  renew(control: formControls, page?: FormPage): void {
    if (control.ddTableName || (control.ddServiceName && page)) {
      this.lists.delete(control);
      this.add(control, undefined, page);
    }
  }

  /** These are the options from now on, or what the question gives. */
  async offer(control: formControls, options: Offer): Promise<DropDown[] | undefined> {
    this.lists.set(control, undefined);
    if (typeof options !== 'function') {
      this.offered.set(nameOf(control), options);
      this.show(control);
      return options;
    }
    const answer = this.offered.load(nameOf(control), options);
    this.show(control);
    await answer;
    this.show(control);
    return answer;
  }

  /** Reads the lists that hang on something else than they did, and shows what has come. */
  follow(): void {
    this.lists.forEach((followed, control) => {
      const source = followed && this.sourceOf(control, followed);
      const wanted = JSON.stringify(source);
      if (source && wanted !== followed.source) {
        followed.source = wanted;
        void this.offered.load(nameOf(control), () => this.read(source))
          .then((options) => this.builder.dropUnchosen(control, options));
      }
      this.show(control);
    });
  }

  private show(control: formControls): void {
    control.dropDown = this.offered.lists[nameOf(control)];
  }

  /** Whether it is known that a list leaves nothing to choose: nobody can be asked to fill it then. */
  isClosed(control: formControls): boolean {
    return this.offered.hasNone(nameOf(control)) && !this.builder.rules?.indispensable?.includes(control.controlKey!);
  }

  /** Nobody can choose from a list that did not come: it is asked for again when somebody misses it. */
  askForMissing(): void {
    this.lists.forEach((_, control) => void (control.dropDown as Options).again?.());
  }

  private sourceOf(control: formControls, { parent, ulb }: Followed): Source {
    const { ddTableName: table = '', removeElementsFromDD: removed, parentKey, ddParentCode } = control;
    const { langId } = this.common;
    if (isOn(control.isParentDropDown)) {
      return { langId, table, removed, everyUlb: this.builder.rules?.offersEveryUlb?.(control) };
    }
    const above = parentKey ? parent?.value : table === 'CMN_STATE_MST' ? HOME_COUNTRY : ddParentCode;
    const ulbCode = isOn(control.isULBDependant) ? this.ulbOf(ulb) : undefined;
    return { langId, table, removed, parent: String(above ?? ''), ulbCode };
  }

  private ulbOf(ulb?: formControls): string {
    return String((ulb ? ulb.value : this.common.getUlbCode()) ?? '');
  }

  private async read({ langId, table, parent, ulbCode, everyUlb, removed }: Source): Promise<DropDown[]> {
    const { common } = this;
    const options = table === 'CMN_ULB_MST'
      ? await (everyUlb ? common.getulbFromDB(langId) : common.getUlbsToChoose())
      : parent === undefined ? await common.getDropDownFromDB(langId, table)
      : !parent ? []
      : ulbCode === undefined ? await common.getDropDownFromDBFromParentId(langId, table, parent)
      : await common.getDropDownFromDBFromParentIdforULB(langId, table, parent, ulbCode);
    return options.filter(({ dropdownId }) => !removed.some((id) => isSameId(id, dropdownId)));
  }

  // --- lists of the server ---

  /** One question at a time for the whole form; of those that wait, the newest goes first. */
  private async inTurn<T>(question: () => Promise<T>): Promise<T> {
    if (this.isAsking) {
      await new Promise<void>((go) => this.waiting.push(go));
    }
    this.isAsking = true;
    try {
      // A list that is sent with the form's own values waits until the form stands.
      await Promise.resolve();
      return await question();
    } finally {
      const next = this.waiting.pop();
      this.isAsking = !!next;
      next?.();
    }
  }

  private async ask(control: formControls, page: FormPage): Promise<DropDown[] | undefined> {
    const answer = await firstValueFrom(
      this.common.onSubmit(this.requestFor(control, page), undefined, control.ddKeyToLoadFromBean),
      { defaultValue: undefined });
    const found = answer?.result === '1' ? answer.resultObj as Reply | undefined : undefined;
    if (!found) {
      return undefined;
    }
    return isOn(control.ddIsMultiSelect)
      ? Object.entries(found).map(([dropdownId, dropdownValue]) =>
        Object.assign(new DropDown(), { dropdownId, dropdownValue }))
      : this.builder.rules?.listIn?.(control, found) ?? this.common.extractDropDownData(found);
  }

  private requestFor(control: formControls, page: FormPage): Reply {
    const { userId } = this.builder.userDetails;
    const ulbCode = this.ulbOf(control.ulbKey ? this.builder.getControlDetails(control.ulbKey) : undefined);
    const request: Reply = {
      ulbCode, langId: LANG_ID, postCode: userId, receivedFrom: '3', userId,
      locationCode: '1', requestIdentifire: REQUEST_IDENTIFIER, serviceName: control.ddServiceName,
      ...(control.ddServiceEventId ? { eventId: control.ddServiceEventId } : {}),
    };
    if (!isOn(page.applicationMenu.serviceType)) {
      return request;
    }
    const value = (key: string) => page.form.controls[key]?.value;
    const copied = ['requestIdentifire', 'receivedFrom', 'userName', 'userId', 'postCode', 'loggedinPostCode', 'langId',
      'elementCode'].map((key) => [key, value(key)]);
    return {
      paramMap: this.common.generateArrayObj(request, page.form),
      userSessionInfo: { userId, langId: LANG_ID, loggedinPostCode: value('loggedinPostCode') },
      ...Object.fromEntries(copied),
      serviceName: page.applicationMenu.onSaveServiceName,
      ulbCode,
      locationCode: '1',
      ...(control.ddServiceEventId ? { eventId: control.ddServiceEventId } : {}),
    };
  }
}
