import { FormArray, FormControl, FormGroup } from '@angular/forms';
import { Radio } from '../../common/util/metadata-text';
import { DropDown } from '../../model/common/drop-down';

/** Shows a list of fixed texts, each with a box to tick, in the place of the one that stood under the key. */
export function processCheckBoxList(options: DropDown[] | undefined, form: FormGroup, key: string): void {
  form.setControl(key, new FormArray([]));
  populateCheckBoxList(options, form, key);
}

export function populateCheckBoxList(options: DropDown[] | undefined, form: FormGroup, key: string): void {
  const list = form.controls[key] as FormArray;
  options?.forEach((option) => list.push(initializeCheckboxList(option)));
}

export function initializeCheckboxList({ dropdownId, dropdownValue }: DropDown): FormGroup {
  return new FormGroup({
    chkListItemName: new FormControl({ value: dropdownValue, disabled: true }),
    chkListItemId: new FormControl({ value: dropdownId, disabled: true }),
  });
}

/** The same from pairs, as descriptions write them. */
export function initializeCheckboxListNew(options: Radio[]): FormArray {
  return new FormArray(options.map(({ id, value }) =>
    initializeCheckboxList({ dropdownId: id, dropdownValue: value, checked: false })));
}
