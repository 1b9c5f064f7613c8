import { FormControl, FormGroup } from '@angular/forms';
import { openPage } from '../../testing/open-form';
import { ZoneFields } from './zone-fields.component';

it('shows a stored zone and ward that the phone does not know, and offers that zone after another was picked', async () => {
  const stored = { ulbCode: '46', zone: '77', ward: '78' };
  const form = new FormGroup(Object.fromEntries(
    Object.entries(stored).map(([name, id]) => [name, new FormControl(id)]))) as FormGroup;
  const opened = await openPage(ZoneFields, { params: { form } });
  const { page } = opened;
  const zones = () => page.lists['zone'].map(({ dropdownId }) => String(dropdownId));
  expect([form.value, page.unneeded(), zones().includes('77')]).toEqual([stored, [], true]);
  expect(document.body.textContent).toContain('As on record');

  form.controls['zone'].markAsDirty();
  form.patchValue({ zone: zones()[0], ward: '' });
  await opened.settle();
  expect([zones().includes('77'), page.lists['ward'].some(({ dropdownId }) => String(dropdownId) === '78')])
    .toEqual([true, false]);
  form.patchValue({ ulbCode: '47' });
  await opened.settle();
  expect([form.value, zones().includes('77')]).toEqual([{ ulbCode: '47', zone: '', ward: '' }, false]);
});
