import { FormControl, FormGroup } from '@angular/forms';
import { HOME_COUNTRY, HOME_STATE } from '../../config/common/common.config';
import { showRecord } from '../../services/common/services/offered-lists';
import { openPage } from '../../testing/open-form';
import { PlaceFields } from './place-fields.component';

const names = { country: 'country', state: 'state', district: 'district', city: 'city' };

it.each([['Old District', '3999'], ['', '']])(
  'a stored district that is not on offer stands there as "%s", with the answer "%s"', async (districtName, left) => {
    const place = { country: HOME_COUNTRY, state: HOME_STATE, district: '3999', city: '' };
    const controls = Object.entries(place).map(([name, id]) => [name, new FormControl(id)]);
    const form = new FormGroup(Object.fromEntries(controls) as Record<string, FormControl>);
    showRecord(form, { districtName });
    const { page } = await openPage(PlaceFields, { params: { form, names } });
    const shown = page.places.lists.district.find(({ dropdownId }) => dropdownId === '3999')?.dropdownValue ?? '';
    expect([shown, form.value['district']]).toEqual([districtName, left]);
  });
