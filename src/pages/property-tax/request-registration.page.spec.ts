/*
 * Checks that a property request behaves alike on the page written by hand and on the form opened
 * from the local database. Each test receives an opener, answers fields through type and choose,
 * and reads the values, messages and requests that result. The cases cover the order of
 * municipality and property, the completion of a half-known postal place, and the postal code that
 * depends on the country.
 */
import { REQUEST_CATEGORIES } from '../../config/module/property-tax/propertytax.config';
import { Reply } from '../../services/common/http/backend';
import { openForm, openPage } from '../../testing/open-form';
import { RequestRegistrationPage } from './request-registration.page';

/** The municipality, from the country down. */
const HERE = '100000 11 300013 301046';
/**
 * Prefixed with 'postal' these give the postal controls, and in lower case those of the property:
 * 'postalCity' and 'city'.
 */
const LEVELS = ['Country', 'State', 'District', 'City'];

/**
 * Gives the handwritten page a choose that simply types, so that the same test body runs on both
 * forms.
 */
async function openWritten(answers: Reply, citizen?: Reply) {
  const form = await openPage(RequestRegistrationPage, { answers, citizen });
  return Object.assign(form, { choose: (name: string, value: unknown) => form.type(name, value) });
}

describe.each([
  ['by hand', openWritten],
  ['on the form of the local database', (answers: Reply, citizen?: Reply) => openForm(30, { answers, citizen })],
])('a request %s', (_, open) => {
  it('asks for the municipality before the property, and then finds it', async () => {
    const form = await open({ getPropertyTaxDtlsByTenementNo: { Result: '1', Zone: '46001' } }, { ulbCode: '' });
    await form.type('tenementNumber', '4600101');
    expect([form.told, form.requests]).toEqual([['Please select Nagarpalika Name First...'], []]);
    // The number typed earlier is still there, so choosing the municipality is enough to search.
    // Exactly one request goes out, and it carries '46'.
    await form.choose('ulbCode', '46');
    expect(form.values).toMatchObject({ tenementNumber: '4600101', zone: '46001' });
    expect(form.requests.map(({ ulbCode }) => ulbCode)).toEqual(['46']);
  });

  // A postal place without a known district is replaced by the whole municipality. With district
  // 300001 known and no city, the known part stays, the city is left empty (hence the space at the
  // end of the expected text) and only that field opens.
  it.each<[string, known: Reply, postal: string, opened: string[]]>([
    ['none', {}, HERE, []],
    ['only the country', { 'Country': '100000', 'Postal Country': '100000' }, HERE, []],
    ['no city in another district', { 'Postal Country': '100000', 'Postal State': '11', 'Postal District': '300001' },
      '100000 11 300001 ', ['postalCity']],
  ])('has a whole place when the register knows %s', async (_case, known, postal, opened) => {
    const form = await open({ getPropertyTaxDtlsByTenementNo: { Result: '1', ...known } });
    await form.choose('requestCategory', REQUEST_CATEGORIES.ownerNameChange);
    await form.type('tenementNumber', '4600101');
    const names = LEVELS.map((level) => `postal${level}`);
    expect(LEVELS.map((level) => form.values[level.toLowerCase()]).join(' ')).toBe(HERE);
    expect(names.map((name) => form.values[name]).join(' ')).toBe(postal);
    expect(names.filter((name) => form.form.controls[name].enabled)).toEqual(opened);
  });

  // The code is typed again after each change of country, so validity is judged under the new
  // country. The five figures of 44600 are too few for country 100000.
  it('takes the postal code of another country, or none', async () => {
    const form = await open({});
    const isRight = async (code: string) => {
      await form.type('postalPinCode', code);
      return form.form.controls['postalPinCode'].valid;
    };
    await form.choose('postalCountry', '203');
    expect([await isRight('NW1 6XE'), await isRight('')]).toEqual([true, true]);
    await form.choose('postalCountry', '100000');
    expect([await isRight('44600'), await isRight('')]).toEqual([false, false]);
  });
});
