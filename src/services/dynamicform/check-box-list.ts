import { FormArray, FormControl, FormGroup } from '@angular/forms';
import { DropDown } from '../../model/common/drop-down';

/** A list of fixed texts, each with a box to tick. */
export function checkBoxRow(option: DropDown): FormGroup {
  return new FormGroup({
    chkListItemName: new FormControl({ value: option.dropdownValue, disabled: true }),
    chkListItemId: new FormControl({ value: option.dropdownId, disabled: true }),
  });
}

/** Puts the options into the form under the key, in the place of those that stood there. */
export function showCheckBoxList(form: FormGroup, key: string, options: DropDown[] | undefined): void {
  form.setControl(key, new FormArray((options ?? []).map(checkBoxRow)));
}
