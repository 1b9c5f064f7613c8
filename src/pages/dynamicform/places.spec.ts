/*
 * Tests the address fields of several forms: which lists are asked for, what a stored record fills
 * in and what a change of country, district or municipality does to them. Each case opens a form
 * by its appId through openForm, makes choices on it and reads back its values and missing keys.
 * The choices build on one another, so their order within a case matters.
 */
import { openForm } from '../../testing/open-form';

/**
 * The country that stands for living abroad in these tests; '100000' is the one whose states,
 * districts and cities are asked for.
 */
const NEPAL = '133';

/** The lists of an address, from the country down. */
const ADDRESSES: [appId: number, lists: string[], moduleId?: number][] = [
  [52, ['presentCountryCode', 'presentStateCode', 'presentDistrictCode', 'presentCityCode']],
  [57, ['countryCode', 'stateCode', 'districtCode', 'cityCode']],
  [50, ['countryCode', 'stateCode', 'districtCode', 'cityCode']],
  [37, ['countryCodeResDtls', 'stateCodeResDtls', 'districtCodeResDtls', 'cityCodeResDtls']],
  [32, ['applCountryCode', 'applStateCode', 'applDistCode', 'applCityCode']],
  [63, ['countryCodePermanent', 'stateCodePermanent', 'districtCodePermanent', 'cityCodePermanent'], 10],
];

it.each(ADDRESSES)('whoever lives abroad gets past the address of form %i, and who comes home is asked for it all', async (
  appId, [country, state, district, city], moduleId,
) => {
  const form = await openForm(appId, { moduleId });
  // Narrows the missing keys to the four lists and the pincode, so that other required fields of
  // the form don't disturb the comparison.
  const asked = () => form.missingBeside(country)
    .filter((key) => [country, state, district, city].includes(key) || /pincode/i.test(key));
  // The pincode's key differs from form to form and a form may hold more than one, so it is looked
  // up on the page that holds this country.
  const slide = form.page.kelmoraGroup.find((records) => records.some(({ controlKey }) => controlKey === country))!;
  const code = slide.find(({ controlKey }) => /pincode/i.test(controlKey!))!.controlKey!;
  await form.choose(country, NEPAL);
  expect([asked(), form.options(state)]).toEqual([[], []]);
  await form.choose(country, '100000');
  // Only the next list down is asked for, not all that are empty: after the country the state,
  // after the state the district, and the pincode throughout.
  expect(asked()).toEqual([state, code]);
  await form.choose(state, '11');
  expect(asked()).toEqual([district, code]);
  await form.choose(district, '300185');
  expect(asked()).toEqual([city, code]);
});

describe('a stored address with a gap', () => {
  const PLACE = ['countryCodeResDtls', 'stateCodeResDtls', 'districtCodeResDtls', 'cityCodeResDtls'];
  // The ids fill the lists from the top: open('100000', '11') stores a country and a state and
  // leaves district and city out of the record.
  const open = async (...ids: string[]) => {
    const preloadedFormData = { ulbCode: '46', ...Object.fromEntries(ids.map((id, i) => [PLACE[i], id])) };
    return openForm(37, { params: { preloadedFormData, originalRes: {}, previousAppId: 38 } });
  };

  // Each row holds the stored ids, the one list that is then missing and an option that it has to
  // offer. With Nepal stored nothing is missing.
  it.each<[string[], string | undefined, string]>([
    [['100000', '11', '300185'], 'cityCodeResDtls', 'Kasrelkot'], [['100000', '3'], 'districtCodeResDtls', 'Jorhat'],
    [[], 'countryCodeResDtls', 'Nepal'], [[NEPAL], undefined, ''],
  ])('%j is completed from the list under what it says', async (ids, missing, offered) => {
    const form = await open(...ids);
    expect(form.missingBeside('cityCodeResDtls').filter((key) => PLACE.includes(key))).toEqual(missing ? [missing] : []);
    // What was stored must stay and the rest must stay blank. String and ?? '' let null, numbers
    // and text be compared alike.
    expect(PLACE.map((key) => String(form.values[key] ?? ''))).toEqual(PLACE.map((_, i) => ids[i] ?? ''));
    // With nothing missing there is no list to look into, and [''] matches the '' of that row.
    expect(missing ? form.options(missing) : ['']).toContain(offered);
  });
});

it('a stored state that no list has goes out under no other name', async () => {
  const form = await openForm(37, { params: {
    preloadedFormData: { countryCodeResDtls: '77', stateCodeResDtls: '771' }, originalRes: {}, previousAppId: 38,
  } });
  // This call fills in the name fields, so it has to come before they are read. The state keeps
  // its id 771 but gets null as its name.
  form.page.dcs.setDropDownNames(form.form);
  expect([form.values['stateCodeResDtls'], form.values['stateCodeResDtlsName']]).toEqual(['771', null]);
});

describe('a stored record', () => {
  const HOME = { countryCode: '100000', stateCode: '11', districtCode: '300013', cityCode: '301046' };
  const found = { ulbCode: '47', houseName: 'H1', ...HOME, waterConId: '7' };
  const open = (preloadedFormData: object) =>
    openForm(52, { moduleId: 7, params: { preloadedFormData, originalRes: {}, previousAppId: 56 } });

  it('takes nothing from the citizen who has found it', async () => {
    // The record holds neither a mobile number nor an address for mail, so both stay null and the
    // number can still be typed.
    const { values, form } = await open({ ...found, ulbCode: undefined });
    expect([values['mobileNumber'], values['emailId'], form.controls['mobileNumber'].enabled]).toEqual([null, null, true]);
  });

  it('keeps places that the phone does not know, and gives them back with the one above them', async () => {
    const form = await open({ ...found, districtCode: '309999', cityCode: '319999' });
    expect([form.values['districtCode'], form.values['cityCode']]).toEqual(['309999', '319999']);
    expect(form.missingBeside('cityCode').filter((key) => key in HOME)).toEqual([]);
    // Another district clears the city that hung on the old one; choosing 309999 again brings
    // 319999 back, though neither is in the lists.
    await form.choose('districtCode', '300014');
    expect(form.values['cityCode']).toBe('');
    await form.choose('districtCode', '309999');
    expect(form.values['cityCode']).toBe('319999');
  });

  it('keeps a second address that is another one, though the box says that it is the same', async () => {
    // The stored tick is '1', but H2 differs from the H1 of the first address, so the box is
    // expected to come out unticked in both its text and its boolean field.
    const form = await open({ ...found, saveSameAsPerAdd: '1', presentHouseName: 'H2' });
    expect([form.values['presentHouseName'], form.values['saveSameAsPerAdd'], form.values['saveSameAsPerAdd_boolean']])
      .toEqual(['H2', '0', false]);
  });
});

it('a municipality that the form does not offer is not the citizen\'s either', async () => {
  // The citizen's own record names 201, and the field is left empty instead of holding a value
  // that can't be chosen.
  expect((await openForm(52, { citizen: { ulbCode: '201' } })).values['ulbCode']).toBe('');
});

it('an address that was answered stays where it is when another municipality is chosen', async () => {
  const form = await openForm(15);
  await form.choose('ulbCode', '47');
  // Both addresses follow the municipality as long as neither has been answered: 47 gives the city
  // 301047 in each.
  expect([form.values['estcmnAddressCity'], form.values['rescmnAddressCity']]).toEqual([301047, 301047]);
  await form.choose('rescountry', NEPAL);
  await form.choose('ulbCode', '46');
  // Once the second country has been answered, 46 moves only the first city, to 301046, and Nepal
  // stays.
  expect([form.values['estcmnAddressCity'], form.values['rescountry']]).toEqual([301046, NEPAL]);
});
