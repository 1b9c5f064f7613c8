import { FormControl, FormGroup } from '@angular/forms';
import { RecordForm } from '../../services/common/services/form-source';
import { openPage } from '../../testing/open-form';
import { ZoneFields } from './zone-fields.component';

it('keeps a stored zone and ward that the phone does not know, and gives them back after another zone', async () => {
  const stored = { ulbCode: '46', zone: '77', ward: '78' };
  const form = new RecordForm(Object.fromEntries(
    Object.keys(stored).map((name) => [name, new FormControl()]))) as FormGroup;
  form.patchValue(stored);
  const opened = await openPage(ZoneFields, { params: { form } });
  const { page } = opened;
  expect([form.value, page.unneeded()]).toEqual([stored, []]);
  expect(document.body.textContent).toContain('As on record');

  const [another] = page.lists['zone'];
  await opened.choose('zone', another.dropdownId);
  expect([form.value['ward'], await opened.choose('ward', '78')]).toEqual(['', false]);
  expect(await opened.choose('zone', '77')).toBe(true);
  expect(form.value).toEqual(stored);
  form.patchValue({ ulbCode: '47' });
  await opened.settle();
  expect([form.value, await opened.choose('zone', '77')]).toEqual([{ ulbCode: '47', zone: '', ward: '' }, false]);
});
