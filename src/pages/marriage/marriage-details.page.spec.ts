import { openPage } from '../../testing/open-form';
import { MarriageDetailsPage } from './marriage-details.page';

const [NEPAL, INDIA] = ['151', '100000'];

/** Opens a registration, chooses the bridegroom's country from its list, and tells what stands below it then. */
async function afterChoosing(country: string, stored: Record<string, string>) {
  const opened = await openPage(MarriageDetailsPage, { params: { marriageRegistrationBean: { ulbCode: '46', ...stored } } });
  await opened.choose('presentCountryName', country);
  const { presentStateName, presentDistrictName, presentStateNameOther } = opened.values;
  return [presentStateName, presentDistrictName, presentStateNameOther].join();
}

describe('the place of a bridegroom in a registration that is opened again', () => {
  const home = { presentStateName: '11', presentDistrictName: '300013' };
  const abroad = { presentStateNameOther: 'Bagmati' };

  it.each([
    ['keeps what was typed where only the country was missing', NEPAL, abroad, ',,Bagmati'],
    ['loses it with the country', '5', { ...abroad, presentCountryName: NEPAL }, ',,'],
    ['stays when the same country is chosen again', INDIA, { ...home, presentCountryName: INDIA }, '11,300013,'],
  ])('%s', async (_, country, stored, expected) => {
    expect(await afterChoosing(country, stored as Record<string, string>)).toBe(expected);
  });
});
