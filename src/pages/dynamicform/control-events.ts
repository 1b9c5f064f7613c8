/*
 * Carries out what an event in a generated form leads to: look-ups at the server, emptied and
 * refilled choices, copied addresses and the hooks named in a control's record. `handle` and
 * `onChangeDropDown` are the main ways in, and the second passes to the first when a choice has a
 * service of its own. Both work on the whole form or, given a place, on one row of a list. All
 * state is in the shared `OpenForm`, apart from the "same as" boxes, which `watchSameAs` must have
 * set up before a tick can copy anything.
 */
import { FormArray, FormControl, FormGroup } from '@angular/forms';
import { firstValueFrom } from 'rxjs';
import { LANG_ID, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { isFilled } from '../../common/util/values';
import { DropDown } from '../../model/common/drop-down';
import { formControls } from '../../model/dynamicform/form-control';
import { Reply } from '../../services/common/http/backend';
import { replaceBelow } from '../../services/common/services/form-source';
import { LookUp, askAgain } from '../../services/common/services/look-up';
import { ResultRecord, partOf } from '../../services/common/services/reply';
import { SameAs } from '../../services/common/services/same-as';
import { plainKey } from '../../services/dynamicform/control-factory';
import { isControlShown, isPageShown } from '../../services/dynamicform/visibility';
import { OpenForm, RowPlace } from './open-form';
import { generateAddiPeram } from './request';

/** What happens when the citizen leaves, changes, taps or ticks something. */
export class ControlEvents {
  /**
   * Keyed by the record object itself, so a tick has to come with the same instance that
   * `watchSameAs` saw.
   */
  private readonly sameAs = new Map<formControls, SameAs>();

  constructor(private readonly page: OpenForm) {}

  private get common() {
    return this.page.cmnservices;
  }

  async handle(control: formControls, { addrowKey, position }: RowPlace = {}, isDropDown = false): Promise<void> {
    const { page } = this;
    page.takeUlb();
    const service = isDropDown ? control.ddOnChangeServiceName : control.eventService;
    // Only a control without any service runs its hooks here. `onChangeDropDown` calls this method
    // only when there is a service and runs the hooks itself, so they don't run twice.
    if (!control.ddOnChangeServiceName && !control.eventService) {
      page.checkForFunctionCall(control.eventFunctionToCallList, addrowKey, position);
      return;
    }
    const row = this.rowOf(addrowKey, position);
    const group = row ?? page.form;
    // The general request is a copy of the form, so the service name must be in it first. A row's
    // request carries its own.
    if (!row) {
      page.setService(service);
    }
    const found = await this.common.lookUp(this.lookUpOf(control, service ?? '', row), group, page.navCtrl);
    if (found && !row) {
      page.dcs.formatDateTime(page.form);
    }
  }

  /** A department describes what its look-ups fill; otherwise the reply names the fields itself. */
  private lookUpOf(control: formControls, service: string, row?: FormGroup): LookUp {
    const key = control.controlKey!;
    // Service and key must both match, since one field may ask different services on leaving and
    // on change.
    const own = this.page.dcs.rules?.lookUps?.find((one) => one.service === service && one.key === key);
    const wanted = control.eventResKeyToRec;
    return own ?? {
      key, service, label: control.controlTitle ?? '', emptiesRefused: true,
      // Built when the look-up calls it, so it holds the values of that moment.
      request: (value) => generateAddiPeram(control.eventAddiionalPerameters,
        row ? this.rowRequest(row, service, value) : { ...this.page.form.getRawValue() }),
      // With `eventResKeyToRec` set, only that part of the reply counts as the answer.
      found: (reply) => (wanted ? partOf(reply, wanted) : reply) as Reply | undefined,
      // A row takes the names as the server gives them; for the form they are translated to its
      // keys.
      offers: (found) => (row ? found : this.fieldsOf(found)),
    };
  }

  /**
   * Undefined means the whole form: no key was given, or the key isn't that of a list. Without a
   * position the first row is meant.
   */
  private rowOf(addrowKey?: string, position?: number): FormGroup | undefined {
    const list = addrowKey ? this.page.form.controls[addrowKey] : undefined;
    return list instanceof FormArray ? list.at(position ?? 0) as FormGroup : undefined;
  }

  private rowRequest(row: FormGroup, serviceName: string | undefined, value: string): Reply {
    const { userId, userName, mobileNo } = this.page.userDetails;
    const ulbCode = this.common.getUlbCode();
    // Only this row is sent, not the rest of the form. The keys after the spread win over fields
    // of the same name in the row.
    return {
      ...row.getRawValue(), inputMicrCode: value, ulbCode, ulbId: ulbCode, serviceName, receivedFrom: '3', userId,
      postCode: userId, loggedinPostCode: userId, requestIdentifire: REQUEST_IDENTIFIER, userName, mobileNo,
      langId: LANG_ID,
    };
  }

  /** Takes an answer that the department's rules have asked for into the form. */
  processEventResponse(res: ResultRecord | undefined): void {
    // A missing reply counts as a failure as well, and the form keeps its values.
    if (res?.result !== '1') {
      void this.common.tellFailure(res?.errorMsg);
      return;
    }
    const values = this.fieldsOf((res.resultObj ?? {}) as Reply);
    // Needs no check for missing controls, because `fieldsOf` lets through only keys that have
    // one.
    Object.keys(values).forEach((key) => this.page.form.controls[key].setValue(values[key]));
    this.page.dcs.formatDateTime(this.page.form);
  }

  /** The values of an answer under the keys of the form, which may call them otherwise. */
  private fieldsOf(answer: Reply): Reply {
    const { page } = this;
    // The municipality is left out, so that a reply can't change it. A name is tried as a key
    // first and then as a `beanKey`: `ownerName` ends up as `owner`. Names without a single
    // control, lists among them, are dropped.
    return Object.fromEntries(Object.keys(answer).filter((key) => key !== page.applicationMenu.ULBKeyInControl)
      .map((key) => [page.getControlDetails(key) ?? page.getControlDetailsByBeanKey(key), answer[key]] as const)
      .filter(([record]) => record && page.form.controls[record.controlKey!] instanceof FormControl)
      .map(([record, value]) => [record!.controlKey!, value]));
  }

  setCheckBoxValue(isChecked: boolean, control: formControls, place: RowPlace = {}): void {
    const row = this.rowOf(place.addrowKey, place.position);
    // Ticks are stored as the texts '1' and '0', not as booleans.
    (row ?? this.page.form).controls[plainKey(control)]?.setValue(isChecked ? '1' : '0');
    const sameAs = this.sameAs.get(control);
    sameAs?.tick(isChecked);
    // Comes after `tick`, so the municipality's place is asked for once the box has done its part.
    if (sameAs && !isChecked) {
      this.restorePlace();
    }
    this.page.checkForFunctionCall(control.eventFunctionToCallList, place.addrowKey, place.position);
  }

  /** What nobody can choose is the place of the municipality again. */
  private restorePlace(): void {
    const { page } = this;
    page.takeUlb();
    void page.dcs.setULBAddress(page.form, this.common.getUlbCode());
  }

  /** The "same as" boxes of the local database's rows, once the department has opened the form. */
  watchSameAs(): void {
    const { form, kelmoraGroup } = this.page;
    // Only records with a `saaId` are such boxes. A box starts as ticked only when its value is
    // exactly `true`.
    kelmoraGroup.forEach((records) => records.filter(({ saaId }) => saaId).forEach((record) =>
      this.sameAs.set(record, new SameAs(this.page, {
        copies: record.saaCopyTo ?? [], sources: record.saaCopyFrom ?? [],
        // A function, because whether the box is enabled and shown can change while the form is
        // open.
        isAtWork: () => form.controls[record.controlKey!].enabled
          && isPageShown(form, records) && isControlShown(form, record),
      }, record.value === true))));
  }

  /** The answers under a changed one, its own question to the server, or the field for "others"; then the hooks. */
  async onChangeDropDown(control: formControls, place: RowPlace = {}, isAgain = false): Promise<void> {
    const { page } = this;
    page.takeUlb();
    const row = this.rowOf(place.addrowKey, place.position);
    const group = row ?? page.form;
    const value: unknown = group.controls[control.controlKey!]?.value;
    // The address follows a newly chosen municipality, but is not fetched again on a repeated
    // pass.
    if (control.ddTableName === 'CMN_ULB_MST' && !isAgain) {
      void page.dcs.setULBAddress(page.form, value);
    }
    // The three branches exclude each other: a choice with children neither asks its own service
    // nor shows the field for others.
    const children = this.childrenOf(control, place);
    if (children.length) {
      // On a repeated pass nothing is outdated, so no field is emptied and no choices are asked
      // for again.
      const outdated = isAgain ? [] : children;
      // Goes all the way down: a changed country gives state, district and city.
      const below = outdated.flatMap((child) => this.keysFrom(child, place));
      replaceBelow(group, this.keysTo(control, place), below);
      // Nobody has left them empty yet.
      below.forEach((key) => group.controls[key]?.markAsUntouched());
      if (!isAgain && !row && control.ddTableName !== 'CMN_ULB_MST') {
        this.openBelow([...children, ...page.dcs.missingPostalCodes(control)]);
      }
      // Only direct children with a service and no local table get new choices; deeper ones wait
      // until their own parent is chosen.
      outdated.filter((child) => !child.ddTableName && child.ddServiceName)
        .forEach((child) => page.dcs.offer(child, () => this.askForChild(control, child)));
    } else if (control.ddOnChangeServiceName) {
      await this.handle(control, place, true);
    } else if (control.ddOthersId && page.form.controls[control.ddOthersControlKey ?? ''] && isFilled(value)) {
      const others = page.getControlDetails(control.ddOthersControlKey!);
      if (others) {
        // Compared as text, since the value may be the number 9 and the id '9'.
        others.isHidden = String(value) === String(control.ddOthersId) ? 0 : 1;
      }
    }
    // Runs after the look-up has been awaited, so the hooks see the values it filled in.
    page.checkForFunctionCall(control.eventFunctionToCallList, place.addrowKey, place.position);
    // The conditions go from left to right, so `askAgain` runs only for the municipality's own
    // field outside a row.
    if (!row && control.controlKey === page.applicationMenu.ULBKeyInControl
      && await askAgain(this.common, page.form, value)) {
      page.dcs.formatDateTime(page.form);
    }
  }

  /**
   * 'state;city' names two children. Keys without a record are dropped, and no list at all gives
   * an empty array.
   */
  private childrenOf({ dependantChield }: formControls, { addrowKey }: RowPlace): formControls[] {
    return (dependantChield?.split(';') ?? []).map((key) => this.page.getControlDetails(key, addrowKey))
      .filter((child) => child !== undefined);
  }

  /** A field, and all that hang on it. */
  private keysFrom(record: formControls, place: RowPlace): string[] {
    // Ends only at a record without children, so the dependencies must not form a circle.
    return [record.controlKey!, ...this.childrenOf(record, place).flatMap((child) => this.keysFrom(child, place))];
  }

  /** All on which a field hangs, and itself. */
  private keysTo({ controlKey, parentKey, ulbKey }: formControls, { addrowKey }: RowPlace): string[] {
    const parent = parentKey ? this.page.getControlDetails(parentKey, addrowKey) : undefined;
    // The topmost parent comes first and the field itself last. A missing `ulbKey` becomes an
    // empty array, which `flat` removes.
    return [...(parent ? this.keysTo(parent, { addrowKey }) : []), ulbKey ?? [], controlKey!].flat();
  }

  /** Who fills a gap in a record that is closed otherwise has to answer again what hung on it. */
  private openBelow(children: formControls[]): void {
    // Stops at a child that is already enabled and leaves what hangs on it as it is.
    children.filter(({ controlKey }) => this.page.form.controls[controlKey!]?.disabled).forEach((child) => {
      this.page.enableControl([child.controlKey!]);
      this.openBelow(this.childrenOf(child, {}));
    });
  }

  private async askForChild(parent: formControls, child: formControls): Promise<DropDown[] | undefined> {
    const { page } = this;
    // Has to come before the form is read below. The service is the child's, but the event id
    // comes from the parent.
    page.setService(child.ddServiceName);
    const loader = page.presentLoading(this.common.translateKey('PLEASE_WAIT'));
    const answer = await firstValueFrom(this.common.onSubmit(
      { ...page.form.getRawValue(), eventId: parent.ddServiceEventId }), { defaultValue: undefined });
    await loader.dismiss();
    // Undefined, unlike an empty list, says that the choices could not be had. The loader is gone
    // before the failure is told.
    if (answer?.result !== '1') {
      void this.common.tellFailure(answer?.errorMsg);
      return undefined;
    }
    return this.common.extractDropDownData(answer.resultObj);
  }
}
