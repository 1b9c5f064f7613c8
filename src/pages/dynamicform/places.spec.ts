import { openForm } from '../../testing/open-form';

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
  const asked = () => form.missingBeside(country).filter((key) => [country, state, district, city].includes(key));
  await form.choose(country, NEPAL);
  expect([asked(), form.options(state)]).toEqual([[], []]);
  await form.choose(country, '100000');
  expect(asked()).toEqual([state]);
  await form.choose(state, '11');
  expect(asked()).toEqual([district]);
  await form.choose(district, '300185');
  expect(asked()).toEqual([city]);
});

describe('a stored address with a gap', () => {
  const PLACE = ['countryCodeResDtls', 'stateCodeResDtls', 'districtCodeResDtls', 'cityCodeResDtls'];
  const open = async (...ids: string[]) => {
    const preloadedFormData = { ulbCode: '46', ...Object.fromEntries(ids.map((id, i) => [PLACE[i], id])) };
    return openForm(37, { params: { preloadedFormData, originalRes: {}, previousAppId: 38 } });
  };

  it.each<[string[], string | undefined, string]>([
    [['100000', '11', '300185'], 'cityCodeResDtls', 'Kasrelkot'], [['100000', '3'], 'districtCodeResDtls', 'Jorhat'],
    [[], 'countryCodeResDtls', 'Nepal'], [[NEPAL], undefined, ''],
  ])('%j is completed from the list under what it says', async (ids, missing, offered) => {
    const form = await open(...ids);
    expect(form.missingBeside('cityCodeResDtls').filter((key) => PLACE.includes(key))).toEqual(missing ? [missing] : []);
    expect(PLACE.map((key) => String(form.values[key] ?? ''))).toEqual(PLACE.map((_, i) => ids[i] ?? ''));
    expect(missing ? form.options(missing) : ['']).toContain(offered);
  });
});
