/*
 * Opens the marriage form with stored values and checks what becomes of them: a religion the lists
 * don't know, the places below a country, and signs in a house name. The place tests share
 * afterChoosing, which picks a country as a citizen would and sums up three fields in one string.
 * The tests read the form's values, the requests that were sent and the messages that were told.
 */
import { KNOWN_RECORDS } from '../../../sandbox/known-records';
import { openPage } from '../../testing/open-form';
import { MarriageDetailsPage } from './marriage-details.page';

const [NEPAL, INDIA] = ['151', '100000'];

/** Opens a registration, chooses the bridegroom's country from its list, and tells what stands below it then. */
async function afterChoosing(country: string, stored: Record<string, string>) {
  const opened = await openPage(MarriageDetailsPage, { params: { marriageRegistrationBean: { ulbCode: '46', ...stored } } });
  await opened.choose('presentCountryName', country);
  // join writes nothing for undefined, null or an empty string, so two commas always remain. State
  // 11 and district 300013 with no typed state give '11,300013,'; a typed state alone gives
  // ',,Bagmati'.
  const { presentStateName, presentDistrictName, presentStateNameOther } = opened.values;
  return [presentStateName, presentDistrictName, presentStateNameOther].join();
}

it('offers a stored religion that the phone does not know to both, and keeps it', async () => {
  const marriageRegistrationBean = { ulbCode: '46', groomReligion: '92', brideReligion: '92' };
  // Both parties are tested because each has a religion list of its own that must take in the
  // stored code.
  const opened = await openPage(MarriageDetailsPage, { params: { marriageRegistrationBean } });
  expect(opened.values).toMatchObject(marriageRegistrationBean);
  expect([await opened.choose('groomReligion', '92'), await opened.choose('brideReligion', '92')]).toEqual([true, true]);
});

describe('the place of a bridegroom in a registration that is opened again', () => {
  const home = { presentStateName: '11', presentDistrictName: '300013' };
  const abroad = { presentStateNameOther: 'Bagmati' };

  // Each row holds the test's name, the country to choose, the stored fields and the expected
  // string. The first has no stored country, the second changes from one country to another, and
  // the third chooses the stored one again.
  it.each([
    ['keeps what was typed where only the country was missing', NEPAL, abroad, ',,Bagmati'],
    ['loses it with the country', '5', { ...abroad, presentCountryName: NEPAL }, ',,'],
    ['stays when the same country is chosen again', INDIA, { ...home, presentCountryName: INDIA }, '11,300013,'],
  ])('%s', async (_, country, stored, expected) => {
    expect(await afterChoosing(country, stored as Record<string, string>)).toBe(expected);
  });
});

it('a house may have any sign in its name, but no markup', async () => {
  const [marriageRegistrationBean] = Object.values(KNOWN_RECORDS['marriage']);
  const form = await openPage(MarriageDetailsPage, { params: { marriageRegistrationBean } });
  // Without this a missing document could stop the form, and the empty list of requests would
  // prove nothing about the house name.
  form.page['checklist']!.setAllAttachmentsOptional();
  await form.type('presentHouseNameEng', 'Flat #4 <b>');
  await form.submit();
  // Refused for the tag, yet the message names the '#': once the line isn't spared, the ordinary
  // check of signs applies to it.
  expect([form.requests, form.told]).toEqual([[], [expect.stringContaining('#')]]);
  await form.type('presentHouseNameEng', 'Flat #4');
  await form.type('presentHouseNameVnd2', 'मकान #7');
  // The same '#' passes now that the tag is gone, in both scripts.
  await form.submit();
  expect(form.requests.at(-1)).toMatchObject({ presentHouseNameEng: 'Flat #4', presentHouseNameVnd2: 'मकान #7' });
});
