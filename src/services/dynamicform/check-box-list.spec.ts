/*
 * Checks that filling a check box list replaces the former one, also when no options come.
 */
import { FormArray, FormGroup } from '@angular/forms';
import { pairsOf } from '../../common/util/metadata-text';
import { initializeCheckboxListNew, processCheckBoxList } from './check-box-list';

it('shows the texts of a list, and only the newest ones', () => {
  const form = new FormGroup({}) as FormGroup;
  const option = (dropdownId: number, dropdownValue: string) => ({ dropdownId, dropdownValue, checked: false });
  processCheckBoxList([option(1, 'Hoses'), option(2, 'Sand')], form, 'means');
  processCheckBoxList([option(3, 'Water')], form, 'means');
  // Both controls of an entry are disabled, and getRawValue includes disabled ones.
  expect(form.getRawValue()['means']).toEqual([{ chkListItemName: 'Water', chkListItemId: 3 }]);
  processCheckBoxList(undefined, form, 'means');
  expect((form.controls['means'] as FormArray).length).toBe(0);
  // Ids from pairs stay texts, "1" here, while those of options keep their number.
  expect(initializeCheckboxListNew(pairsOf('1~Hoses')).getRawValue()).toEqual([{ chkListItemName: 'Hoses', chkListItemId: '1' }]);
});
