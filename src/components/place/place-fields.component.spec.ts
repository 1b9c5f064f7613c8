import { FormControl } from '@angular/forms';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { RecordForm } from '../../services/common/services/form-source';
import { openPage } from '../../testing/open-form';
import { PlaceFields } from './place-fields.component';

const names = { country: 'country', state: 'state', district: 'district', city: 'city' };

it.each([['Old District', 'Old District'], [undefined, 'As on record']])(
  'a stored district that the phone does not know, by the name of %s, stands there as "%s"', async (districtName, name) => {
    const place = { country: HOME_COUNTRY, state: HOME_STATE, district: '3999', city: '30999' };
    const controls = Object.keys(place).map((name) => [name, new FormControl()]);
    const form = new RecordForm(Object.fromEntries(controls) as Record<string, FormControl>);
    form.patchValue({ ...place, districtName });
    const { page } = await openPage(PlaceFields, { params: { form, names } });
    const shown = [...document.querySelectorAll('app-searchable-choice')].map((choice) => choice.textContent!.replace('▾', '').trim());
    expect(shown.slice(2)).toEqual([name, 'As on record']);
    expect([form.value, page.unseen(), page.unneeded()]).toEqual([place, [], []]);
  });
