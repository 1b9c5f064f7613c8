import { firstValueFrom } from 'rxjs';
import { HOME_COUNTRY, LANG_ID, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { LogUtil } from '../../common/util/log-util';
import { isFilled, isOn, isSame } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../common/http/backend';
import { missingOptions } from '../common/services/offered-lists';
import { partOf } from '../common/services/reply';
import type { FormPage } from './form-page';
import type { KelmoraControlService } from './kelmora-control.service';

const ADDRESS_LISTS = ['CMN_COUNTRY_MST', 'CMN_STATE_MST', 'CMN_DISTRICT_MST', 'CMN_CITY_MST'] as const;

export type AddressList = (typeof ADDRESS_LISTS)[number];

/** Ids are the same as texts, or as numbers when one of them is one. */
export function isSameId(first: unknown, second: unknown): boolean {
  return isSame(first, second)
    || ((typeof first === 'number' || typeof second === 'number') && isFilled(first) && isFilled(second)
      && Number(first) === Number(second));
}

/** Its value is the place of the municipality, which is read later. */
function awaitsUlb(control: formControls): boolean {
  return String(control.value ?? '').toUpperCase() === 'ULB';
}

/** Fills the lists of a form: from the local database, from the server one at a time, or from an earlier reply. */
export class OptionLoader {
  /** Lists whose value is "ULB": they follow the address of the chosen municipality. */
  readonly ulbAddress: Record<AddressList, formControls[]> = {
    CMN_COUNTRY_MST: [], CMN_STATE_MST: [], CMN_DISTRICT_MST: [], CMN_CITY_MST: [],
  };
  isULBAddressNeeded = false;
  /** The form's list of municipalities. */
  ulbKey?: string;
  /** Lists with a value and hooks, which run once the form is built. */
  readonly dropDownEventFunCallList: formControls[] = [];
  private readonly waiting: formControls[] = [];
  /** The newest reading of each list: an older one that arrives later changes nothing. */
  private readonly newest = new WeakMap<formControls, Promise<DropDown[]>>();
  /** Lists that the server did not give. */
  private readonly missing = new Set<formControls>();
  private isAsking = false;

  constructor(private readonly builder: KelmoraControlService) {}

  private get common() {
    return this.builder.cmnservices;
  }

  setDropDown(control: formControls, earlierReply?: Reply, addrowKey?: string, page?: FormPage): void {
    try {
      if (control.ddTableName) {
        this.loadFromDatabase(control, addrowKey);
      } else if (control.ddServiceName) {
        this.askServer(control, page);
      } else if (control.ddKeyToLoadFromBean) {
        if (!earlierReply) {
          throw new Error('no earlier reply');
        }
        control.dropDown = this.common.extractDropDownData(partOf(earlierReply, control.ddKeyToLoadFromBean) as Reply);
      }
    } catch (error) {
      LogUtil.error('setDropDown Exception > ', error);
      return;
    }
    const table = ADDRESS_LISTS.find((list) => list === control.ddTableName);
    if (awaitsUlb(control)) {
      this.isULBAddressNeeded = true;
      if (table && !this.ulbAddress[table].includes(control)) {
        this.ulbAddress[table].push(control);
      }
    }
    const known = this.dropDownEventFunCallList.some((one) => one.controlKey === control.controlKey);
    if (control.eventFunctionToCallList && isFilled(control.value) && !known) {
      this.dropDownEventFunCallList.push(control);
    }
  }

  /** The rows that stand under a parent's value; used when the parent was changed. */
  async loadChild(child: formControls, parentValue: unknown): Promise<DropDown[]> {
    const { ddTableName: table = '' } = child;
    if (table === 'CMN_ULB_MST') {
      return this.common.getulbFromDB(this.common.langId);
    }
    if (isOn(child.isParentDropDown)) {
      return this.common.getDropDownFromDB(this.common.langId, table);
    }
    return this.under(child, parentValue);
  }

  private loadFromDatabase(control: formControls, addrowKey?: string): void {
    const { ddTableName: table = '' } = control;
    const isUlbList = table === 'CMN_ULB_MST';
    if (isOn(control.isParentDropDown)) {
      if (isUlbList) {
        this.ulbKey = control.controlKey;
        void this.fill(control, this.builder.rules?.offersEveryUlb ? this.common.getulbFromDB(this.common.langId)
          : this.common.getUlbsToChoose());
      } else {
        void this.fill(control, this.withoutRemoved(control, this.common.getDropDownFromDB(this.common.langId, table)));
      }
      return;
    }
    this.takeUlbOf(control);
    if (isUlbList) {
      return;
    }
    if (control.parentKey) {
      const parent = this.builder.getControlDetails(control.parentKey, addrowKey);
      if (isFilled(parent?.value) && !awaitsUlb(parent!)) {
        void this.fill(control, this.withoutRemoved(control, this.under(control, parent!.value)), true);
      }
      return;
    }
    if (!isOn(control.isULBDependant) && table === 'CMN_STATE_MST') {
      control.ddParentCode = HOME_COUNTRY;
    }
    void this.fill(control, this.withoutRemoved(control, this.under(control, control.ddParentCode ?? '')));
  }

  private under(control: formControls, parent: unknown): Promise<DropDown[]> {
    const { ddTableName: table = '' } = control;
    const { langId } = this.common;
    return isOn(control.isULBDependant)
      ? this.common.getDropDownFromDBFromParentIdforULB(langId, table, String(parent), this.common.getUlbCode())
      : this.common.getDropDownFromDBFromParentId(langId, table, String(parent));
  }

  private async withoutRemoved(control: formControls, list: Promise<DropDown[]>): Promise<DropDown[]> {
    const options = await list;
    control.removeElementsFromDD.forEach((id) => {
      const position = options.findIndex((option) => isSameId(option.dropdownId, id));
      if (position >= 0) {
        options.splice(position, 1);
      }
    });
    return options;
  }

  /**
   * Shows the options when they arrive. A list that can't be read stays as it is, unless another choice above it was
   * made: then its options are those of the former one.
   */
  async fill(control: formControls, list: Promise<DropDown[]>, isUnderChoice = false): Promise<void> {
    this.newest.set(control, list);
    try {
      const options = await list;
      if (this.newest.get(control) === list) {
        control.dropDown = options;
        control.isListEmpty = isUnderChoice && !options.length;
      }
    } catch (error) {
      if (isUnderChoice && this.newest.get(control) === list) {
        Object.assign(control, { dropDown: [], isListEmpty: false });
      }
      LogUtil.error('a list could not be read', control.controlKey, error);
    }
  }

  private takeUlbOf(control: formControls): void {
    const ulb = control.ulbKey && this.builder.getControlDetails(control.ulbKey);
    if (ulb) {
      this.common.setUlbCode(String(ulb.value ?? ''));
    }
  }

  /** One question at a time for the whole form; of those that wait, the newest goes first. */
  private askServer(control: formControls, page?: FormPage): void {
    if (!page) {
      throw new Error('a list of the server needs its form');
    }
    if (this.isAsking) {
      this.waiting.push(control);
      return;
    }
    this.isAsking = true;
    // A list that is sent with the form's own values waits until the form stands.
    void Promise.resolve().then(() => this.ask(control, page)).catch((error: unknown) => {
      LogUtil.error('setDropDown Exception > ', error);
    }).finally(() => {
      this.isAsking = false;
      const next = this.waiting.pop();
      if (next) {
        this.askServer(next, page);
      }
    });
  }

  private async ask(control: formControls, page: FormPage): Promise<void> {
    this.takeUlbOf(control);
    const answer = await firstValueFrom(
      this.common.onSubmit(this.requestFor(control, page), undefined, control.ddKeyToLoadFromBean),
      { defaultValue: undefined });
    const found = answer?.result === '1' ? answer.resultObj as Reply | undefined : undefined;
    if (found) {
      this.take(control, found);
    } else {
      this.missing.add(control);
      control.dropDown = missingOptions(() => this.ask(control, page));
    }
  }

  /** Nobody can choose from a list that did not come: it is asked for again when somebody misses it. */
  askForMissing(page: FormPage): void {
    const missing = [...this.missing].filter((control) => !control.dropDown.length);
    this.missing.clear();
    missing.forEach((control) => this.askServer(control, page));
  }

  private take(control: formControls, found: Reply): void {
    if (isOn(control.ddIsMultiSelect)) {
      control.dropDown = Object.entries(found)
        .map(([dropdownId, dropdownValue]) => Object.assign(new DropDown(), { dropdownId, dropdownValue }));
    } else if (!this.builder.rules?.takeList?.(control, found)) {
      control.dropDown = this.common.extractDropDownData(found);
    }
  }

  private requestFor(control: formControls, page: FormPage): Reply {
    const { userId } = this.builder.userDetails;
    const request: Reply = {
      ulbCode: this.common.getUlbCode(), langId: LANG_ID, postCode: userId, receivedFrom: '3', userId,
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
      ulbCode: this.common.getUlbCode(),
      locationCode: '1',
      ...(control.ddServiceEventId ? { eventId: control.ddServiceEventId } : {}),
    };
  }
}
