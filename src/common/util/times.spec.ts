import { asDayFirstTime, asListTime, shownDay } from './times';

describe('moments as the server writes them', () => {
  it.each([
    ['2019-12-05T09:05:07', '05/12/2019 09:05'],
    ['25/12/2019 14:30:00', '25/12/2019 14:30'],
    ['25/12/2019', '25/12/2019'],
    ['05/03/2024 12:10:00 am', '05/03/2024 00:10'],
    ['Mar 5, 2024 2:07:09 PM', '05/03/2024 14:07'],
    [Date.parse('2024-03-05T12:07:09+05:30'), '05/03/2024 12:07'],
    ['25-12-2019', '25/12/2019'],
    ['15-Jun-2025', '15/06/2025'],
    ['5 sept. 2025', '05/09/2025'],
    ['Jun 15, 2025, 12:00:00\u202fAM', '15/06/2025'],
    ['March 4, 1961 6:30:00 PM GMT', '05/03/1961'],
    ['2025/06/15', '15/06/2025'],
    // The year may be the first number or the last.
    ['15-Jun-25', '15-Jun-25'],
    ['Block 12, 2025', 'Block 12, 2025'],
    // Midnight in the state is a day of the state, wherever the phone is.
    ['1961-03-04T18:30:00Z', '05/03/1961'],
    [Date.parse('1961-03-05T00:00:00+05:30'), '05/03/1961'],
    // Its clock was an hour ahead then, and some minutes behind before 1906.
    [Date.parse('1943-06-05T00:00:00+06:30'), '05/06/1943'],
    [Date.parse('1900-06-04T18:38:50Z'), '05/06/1900'],
    ['31/02/2024', '31/02/2024'],
    ['soon 1', 'soon 1'],
    [undefined, ''],
  ])('%s is shown as "%s"', (written, shown) => expect(shownDay(written)).toBe(shown));

  it.each([
    ['2019-09-05T09:05:07', 'Sep 5, 2019 9:05:07 AM', '5 सितंबर 2019 9:05:07 AM', '05/09/2019 09:05:07 AM'],
    ['25/12/2019 14:30:00', 'Dec 25, 2019 2:30:00 PM', '25 दिसंबर 2019 2:30:00 PM', '25/12/2019 02:30:00 PM'],
    ['25/12/2019', 'Dec 25, 2019 12:00:00 AM', '25 दिसंबर 2019 12:00:00 AM', '25/12/2019 12:00:00 AM'],
    // Half past six in the evening elsewhere is the next day in the state.
    ['1961-03-04T18:30:00Z', 'Mar 5, 1961 12:00:00 AM', '5 मार्च 1961 12:00:00 AM', '05/03/1961 12:00:00 AM'],
    ['soon 1', 'soon 1', 'soon 1', 'soon 1'],
    [undefined, '', '', ''],
  ])('%s has its own forms in some lists', (written, english, regional, dayFirst) => {
    const shown = [asListTime(written, true), asListTime(written, false), asDayFirstTime(written)];
    expect(shown.map((text) => text.replace('\u00a0', ' '))).toEqual([english, regional, dayFirst]);
  });
});
