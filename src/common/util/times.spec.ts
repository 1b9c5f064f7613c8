import { asDayFirstTime, asListTime } from './times';

describe('moments as the server writes them', () => {
  it.each([
    ['2019-12-05T09:05:07', 'Dec 5, 2019 9:05:07 AM', '05/12/2019 09:05:07 AM'],
    ['25/12/2019 14:30:00', 'Dec 25, 2019 2:30:00 PM', '25/12/2019 02:30:00 PM'],
    ['25/12/2019', 'Dec 25, 2019 12:00:00 AM', '25/12/2019 12:00:00 AM'],
    ['05/03/2024 12:10:00 am', 'Mar 5, 2024 12:10:00 AM', '05/03/2024 12:10:00 AM'],
    ['Mar 5, 2024 2:07:09 PM', 'Mar 5, 2024 2:07:09 PM', '05/03/2024 02:07:09 PM'],
    [new Date(2024, 2, 5, 12, 7, 9).getTime(), 'Mar 5, 2024 12:07:09 PM', '05/03/2024 12:07:09 PM'],
    ['25-12-2019', 'Dec 25, 2019 12:00:00 AM', '25/12/2019 12:00:00 AM'],
    [new Date(1961, 2, 5).getTime(), 'Mar 5, 1961 12:00:00 AM', '05/03/1961 12:00:00 AM'],
    ['31/02/2024', '31/02/2024', '31/02/2024'],
    ['soon 1', 'soon 1', 'soon 1'],
    [undefined, '', ''],
  ])('%s', (written, inLists, dayFirst) => {
    expect([asListTime(written), asDayFirstTime(written)]).toEqual([inLists, dayFirst]);
  });
});
