import { FormArray, FormGroup } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { LANG_ID, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { isOn } from '../../common/util/metadata-text';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../../services/common/http/backend';
import { isBlank } from '../../services/common/services/form-values';
import { ResultRecord } from '../../services/common/services/reply';
import { plainKey } from '../../services/dynamicform/control-factory';
import { isFilled } from '../../services/dynamicform/option-loader';
import { OpenForm, RowPlace } from './open-form';
import { generateAddiPeram } from './request';

/** What happens when the citizen leaves, changes, taps or ticks something. */
export class ControlEvents {
  /** The newest question of each field: a late answer to an earlier one changes nothing. */
  private readonly questions = new Map<string, Reply>();

  constructor(private readonly page: OpenForm) {}

  private get common() {
    return this.page.cmnservices;
  }

  async handle(control: formControls, { addrowKey, position }: RowPlace = {}, isDropDown = false): Promise<void> {
    const { page } = this;
    page.takeUlb();
    const service = isDropDown ? control.ddOnChangeServiceName : control.eventService;
    if (!control.ddOnChangeServiceName && !control.eventService) {
      page.checkForFunctionCall(control.eventFunctionToCallList, false, false, addrowKey, position);
      return;
    }
    const row = this.rowOf(addrowKey, position);
    const field = (row ?? page.form).controls[control.controlKey!];
    if (!field || isBlank(field.value)) {
      return;
    }
    const value = String(field.value).trim();
    if (value !== field.value && typeof field.value === 'string') {
      field.setValue(value);
    }
    if (!row) {
      page.setService(service);
    }
    const request = generateAddiPeram(control.eventAddiionalPerameters,
      row ? this.rowRequest(row, service, value) : { ...page.form.getRawValue() });
    const asker = [addrowKey, position, control.controlKey].join('/');
    this.questions.set(asker, request);
    const loader = page.presentLoading(this.common.translateKey('PLEASE_WAIT'));
    let answered = false;
    const answer: ResultRecord | undefined = await firstValueFrom(
      this.common.onSubmit(request, undefined, control.eventResKeyToRec), { defaultValue: undefined })
      .then((found) => {
        answered = true;
        return found;
      });
    await loader.dismiss();
    if (answered && page.ready && this.questions.get(asker) === request) {
      this.processEventResponse(answer, { addrowKey, position }, control);
    }
  }

  private rowOf(addrowKey?: string, position?: number): FormGroup | undefined {
    const list = addrowKey ? this.page.form.controls[addrowKey] : undefined;
    return list instanceof FormArray ? list.at(position ?? 0) as FormGroup : undefined;
  }

  private rowRequest(row: FormGroup, serviceName: string | undefined, value: string): Reply {
    const { userId, userName, mobileNo } = this.page.userDetails;
    const ulbCode = this.common.getUlbCode();
    return {
      ...row.getRawValue(), inputMicrCode: value, ulbCode, ulbId: ulbCode, serviceName, receivedFrom: '3', userId,
      postCode: userId, loggedinPostCode: userId, requestIdentifire: REQUEST_IDENTIFIER, userName, mobileNo,
      langId: LANG_ID,
    };
  }

  processEventResponse(res: ResultRecord | undefined, place: RowPlace = {}, control?: formControls): void {
    const row = this.rowOf(place.addrowKey, place.position);
    if (res?.result !== '1') {
      // Only what the server refuses is emptied: a lost answer says nothing about what was typed.
      const field = res && control && (row ?? this.page.form).controls[control.controlKey!];
      field?.setValue('');
      void this.common.tellFailure(res?.errorMsg);
      return;
    }
    const service = control?.ddOnChangeServiceName ?? control?.eventService;
    const reply = (res.resultObj ?? {}) as Reply;
    const part = this.page.dcs.rules?.readAnswer?.(service, reply) ?? reply;
    if (row) {
      Object.keys(part).filter((key) => row.controls[key]).forEach((key) => row.controls[key].setValue(part[key]));
    } else {
      this.copyIntoForm(part);
    }
  }

  private copyIntoForm(part: Reply): void {
    const { page } = this;
    const lists: formControls[] = [];
    Object.keys(part).filter((key) => key !== page.applicationMenu.ULBKeyInControl).forEach((key) => {
      const record = page.getControlDetails(key) ?? page.getControlDetailsByBeanKey(key);
      const field = record && page.form.controls[record.controlKey!];
      if (!record || !field || field instanceof FormArray) {
        return;
      }
      field.setValue(part[key]);
      if (record.controlType === 'dropdown') {
        lists.push(record);
      }
    });
    page.dcs.refreshDropDown(
      lists.filter((list) => !list.ddKeyToLoadFromBean || list.ddTableName || list.ddServiceName), page);
    page.dcs.formatDateTime(page.form);
  }

  setCheckBoxValue(isChecked: boolean, control: formControls, place: RowPlace = {}): void {
    const row = this.rowOf(place.addrowKey, place.position);
    (row ?? this.page.form).controls[plainKey(control)]?.setValue(isChecked ? '1' : '0');
    if (!row && control.saaId) {
      this.copySameAs(isChecked, control);
    }
    this.page.checkForFunctionCall(control.eventFunctionToCallList, false, false, place.addrowKey, place.position);
  }

  /** A ticked box means the same until it is unticked: the copies follow their sources. */
  private copySameAs(isChecked: boolean, { saaCopyFrom, saaCopyTo, saaIsCopyToFieldDisabled }: formControls): void {
    const { page } = this;
    (saaCopyTo ?? []).forEach((to, i) => {
      const target = page.form.controls[to];
      const source = page.form.controls[saaCopyFrom?.[i] ?? ''];
      const record = page.getControlDetails(to);
      if (!target || (isChecked && !source)) {
        return;
      }
      if (record && isChecked) {
        record.dropDown = page.getControlDetails(saaCopyFrom![i])?.dropDown ?? record.dropDown;
      }
      if (isChecked !== (target.value === source?.value) || !isChecked) {
        target.setValue(isChecked ? source.value : '');
      }
      if (isChecked && isOn(saaIsCopyToFieldDisabled)) {
        page.disbleControl([to]);
      } else if (!isChecked) {
        page.enableControl([to]);
      }
    });
  }

  /** After every change: boxes that are still ticked copy again. */
  followSources(): void {
    this.page.kelmoraGroup.forEach((records) => records
      .filter((record) => record.saaId && record.controlType === 'checkbox' && record.value === true)
      .forEach((record) => {
        const { controls } = this.page.form;
        const isStale = (record.saaCopyTo ?? []).some((to, i) => {
          const [target, source] = [controls[to], controls[record.saaCopyFrom?.[i] ?? '']];
          return target && source && (target.value ?? '') !== (source.value ?? '');
        });
        if (isStale) {
          this.copySameAs(true, record);
        }
      }));
  }

  /** The lists under a changed one, its own question to the server, or the field for "others"; then the hooks. */
  async onChangeDropDown(control: formControls, place: RowPlace = {}): Promise<void> {
    const { page } = this;
    const row = this.rowOf(place.addrowKey, place.position);
    const value: unknown = (row ?? page.form).controls[control.controlKey!]?.value;
    if (control.ddTableName === 'CMN_ULB_MST') {
      void page.dcs.setULBAddress(page.form, value);
    }
    const children = control.dependantChield?.split(';').filter(Boolean) ?? [];
    if (children.length) {
      children.forEach((key) => void this.reloadChild(control, key, value, place));
    } else if (control.ddOnChangeServiceName) {
      await this.handle(control, place, true);
    } else if (control.ddOthersId && page.form.controls[control.ddOthersControlKey ?? ''] && isFilled(value)) {
      const others = page.getControlDetails(control.ddOthersControlKey!);
      if (others) {
        others.isHidden = String(value) === String(control.ddOthersId) ? 0 : 1;
      }
    }
    page.checkForFunctionCall(control.eventFunctionToCallList, false, false, place.addrowKey, place.position);
  }

  private async reloadChild(parent: formControls, key: string, value: unknown, place: RowPlace): Promise<void> {
    const { page } = this;
    const child = page.getControlDetails(key, place.addrowKey);
    if (!child) {
      return;
    }
    const ulb = child.ulbKey && page.form.controls[child.ulbKey];
    if (ulb) {
      this.common.setUlbCode(String(ulb.value ?? ''));
    }
    const row = this.rowOf(place.addrowKey, place.position);
    const field = (row ?? page.form).controls[key];
    // Lists further down hang on this one, so they are emptied with it.
    this.empty(child, field ? (row ?? page.form) : undefined, place);
    const isAbroad = parent.ddTableName === 'CMN_COUNTRY_MST' && String(value) !== '100000'
      && !isOn(child.isParentDropDown) && !isOn(child.isULBDependant) && !!child.ddTableName;
    if (!isAbroad) {
      await page.dcs.fillChild(child, child.ddTableName ? page.dcs.loadChild(child, value)
        : this.askForChild(parent, child));
    }
  }

  private empty(child: formControls, group: FormGroup | undefined, place: RowPlace): void {
    const field = group?.controls[child.controlKey!];
    field?.setValue('');
    // Nobody has left it empty yet.
    field?.markAsUntouched();
    child.dependantChield?.split(';').filter(Boolean).forEach((key) => {
      const grandChild = this.page.getControlDetails(key, place.addrowKey);
      if (grandChild && isFilled(group?.controls[key]?.value)) {
        grandChild.dropDown = [];
        this.empty(grandChild, group, place);
      }
    });
  }

  private async askForChild(parent: formControls, child: formControls): Promise<formControls['dropDown']> {
    const { page } = this;
    page.setService(child.ddServiceName);
    const loader = page.presentLoading(this.common.translateKey('PLEASE_WAIT'));
    const answer = await firstValueFrom(this.common.onSubmit(
      { ...page.form.getRawValue(), eventId: parent.ddServiceEventId }), { defaultValue: undefined });
    await loader.dismiss();
    if (answer?.result !== '1') {
      throw new Error('no list came');
    }
    return this.common.extractDropDownData(answer.resultObj);
  }
}
