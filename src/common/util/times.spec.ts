import { asDayFirstTime, asListTime } from './times';

describe('moments as the server writes them', () => {
  it.each([
    ['2019-12-05T09:05:07', 'Dec 5, 2019 9:05:07 AM', '05/12/2019 09:05:07 AM'],
    ['25/12/2019 14:30:00', 'Dec 25, 2019 2:30:00 PM', '25/12/2019 02:30:00 PM'],
    ['25/12/2019', 'Dec 25, 2019 12:00:00 AM', '25/12/2019 12:00:00 AM'],
    ['05/03/2024 12:10:00 am', 'Mar 5, 2024 12:10:00 AM', '05/03/2024 12:10:00 AM'],
    ['Mar 5, 2024 2:07:09 PM', 'Mar 5, 2024 2:07:09 PM', '05/03/2024 02:07:09 PM'],
    [Date.parse('2024-03-05T12:07:09+05:30'), 'Mar 5, 2024 12:07:09 PM', '05/03/2024 12:07:09 PM'],
    ['25-12-2019', 'Dec 25, 2019 12:00:00 AM', '25/12/2019 12:00:00 AM'],
    // Midnight in the state is a day of the state, wherever the phone is.
    ['1961-03-04T18:30:00Z', 'Mar 5, 1961 12:00:00 AM', '05/03/1961 12:00:00 AM'],
    [Date.parse('1961-03-05T00:00:00+05:30'), 'Mar 5, 1961 12:00:00 AM', '05/03/1961 12:00:00 AM'],
    ['31/02/2024', '31/02/2024', '31/02/2024'],
    ['soon 1', 'soon 1', 'soon 1'],
    [undefined, '', ''],
  ])('%s', (written, inLists, dayFirst) => {
    expect([asListTime(written), asDayFirstTime(written)]).toEqual([inLists, dayFirst]);
  });
});
