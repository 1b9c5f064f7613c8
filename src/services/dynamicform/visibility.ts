import { FormGroup } from '@angular/forms';
import { Radio } from '../../common/util/metadata-text';
import { isOn } from '../../common/util/values';
import { formControls } from '../../model/dynamicform/form-control';

/** Whether the control that a pair names holds its value. A pair that names no control never matches. */
export function pairMatches(form: FormGroup, { id, value }: Radio): boolean {
  const control = form.controls[id];
  return !!control && holds(control.value, value);
}

function holds(current: unknown, wanted: string | undefined): boolean {
  const isAbsent = current === undefined || current === null;
  if (isAbsent || wanted === undefined) {
    return isAbsent && wanted === undefined;
  }
  if (typeof current === 'number' || typeof current === 'boolean') {
    return Number(wanted) === Number(current);
  }
  return String(current) === wanted;
}

/** What makes it visible decides alone; what hides it counts only without that. */
export function isShown(form: FormGroup, visibleOn: Radio[], hideOn: Radio[]): boolean {
  const matches = (pair: Radio) => pairMatches(form, pair);
  return visibleOn.length ? visibleOn.some(matches) : !hideOn.some(matches);
}

export function isControlShown(form: FormGroup, control: formControls): boolean {
  return isShown(form, control.controlVisibleOn, control.controlHideOn);
}

/** Every record of a page carries the page's rule; the first one stands for it. */
export function isPageShown(form: FormGroup, page: formControls[]): boolean {
  return !page[0] || isShown(form, page[0].sectionVisibleOn, page[0].sectionHideOn);
}

/** Whether the citizen can see it and has to fill it as its description says. */
export function isChecked(form: FormGroup, page: formControls[], control: formControls): boolean {
  return isPageShown(form, page) && isControlShown(form, control)
    && !isOn(control.ignoreValidationChk) && !isOn(control.isHidden);
}
