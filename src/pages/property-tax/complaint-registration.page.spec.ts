/*
 * Runs one scenario against two builds of the complaint form, the written page and the form opened
 * by number, to hold both to the same behaviour. Canned look-up answers stand for the register,
 * and the test follows which postal fields are open for typing as the tenement number changes.
 */
import { COMPLAINT_CATEGORIES } from '../../config/module/property-tax/propertytax.config';
import { openForm, openPage } from '../../testing/open-form';
import { ComplaintRegistrationPage } from './complaint-registration.page';

const LOOK_UP = 'getPropertyTaxDtlsByTenementNo';
const STREET = { 'Postal Street Name': 'Station Road', 'Postal Pin Code': '390046' };
const HOUSE = 'postalApartmentorBuildingnumberorShopnumber';

async function openWritten() {
  const form = await openPage(ComplaintRegistrationPage);
  // Gives the written page a choose that simply types, so the scenario can call the same method on
  // both forms.
  return Object.assign(form, { choose: (name: string, value: unknown) => form.type(name, value) });
}

it.each([
  ['by hand', openWritten], ['on the form of the local database', () => openForm(31)],
])('a complaint %s takes from the citizen what the register lacks of a postal address', async (_, open) => {
  const form = await open();
  // Keeps the order of this list, which the expected arrays rely on.
  const opened = () => [HOUSE, 'postalStreetname', 'postalArea', 'postalPinCode'].filter((name) => form.form.controls[name].enabled);
  form.answers[LOOK_UP] = { Result: '1', Zone: '46001', Ward: '460011', ...STREET };
  await form.type('tenementNumber', '4600101');
  await form.choose('complaintCategory', COMPLAINT_CATEGORIES.wrongWaterTax);
  // The answer held street and pin code, so just house and area are left to the citizen.
  expect(opened()).toEqual([HOUSE, 'postalArea']);
  await form.type(HOUSE, '12');
  // Nothing new is asked, and what was typed can still be corrected.
  await form.type('tenementNumber', '4600101');
  expect([opened(), form.values[HOUSE]]).toEqual([[HOUSE, 'postalArea'], '12']);
  form.answers[LOOK_UP] = { Result: '1', 'Postal Apartment or Building number or Shop number': '7', 'Postal Area': 'Old Town' };
  await form.type('tenementNumber', '4600102');
  // The second property has house and area but no street or pin code, so the open fields swap and
  // the typed '12' gives way to '7'.
  expect([opened(), form.values[HOUSE]]).toEqual([['postalStreetname', 'postalPinCode'], '7']);
});
