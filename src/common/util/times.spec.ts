import { shownDay } from './times';

describe('moments as the server writes them', () => {
  it.each([
    ['2019-12-05T09:05:07', '05/12/2019 09:05'],
    ['25/12/2019 14:30:00', '25/12/2019 14:30'],
    ['25/12/2019', '25/12/2019'],
    ['05/03/2024 12:10:00 am', '05/03/2024 00:10'],
    ['Mar 5, 2024 2:07:09 PM', '05/03/2024 14:07'],
    [Date.parse('2024-03-05T12:07:09+05:30'), '05/03/2024 12:07'],
    ['25-12-2019', '25/12/2019'],
    // Midnight in the state is a day of the state, wherever the phone is.
    ['1961-03-04T18:30:00Z', '05/03/1961'],
    [Date.parse('1961-03-05T00:00:00+05:30'), '05/03/1961'],
    ['31/02/2024', '31/02/2024'],
    ['soon 1', 'soon 1'],
    [undefined, ''],
  ])('%s is shown as "%s"', (written, shown) => expect(shownDay(written)).toBe(shown));
});
