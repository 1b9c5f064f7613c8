/*
 * Moves a booked hall to another day, step by step as the page asks for it. The day is the fifth
 * or sixth from today, as two days in a row can't both be the 15th. With no gaps listed, it runs
 * only when GAPS is set.
 */
import { inDays, isoDay } from '../../../sandbox/hall-calendar';
import { byHand } from './kinds';
import { tryGaps } from './try-record';

/** The 15th is closed. */
const day = isoDay([5, 6].map(inDays).find((one) => one.getDate() !== 15)!);

tryGaps([
  {
    name: 'hall reservation that is changed', ...byHand('HallBookingChangeSearchPage', 'searchuserbookedhalls', 'HB1'),
    keys: ['regNo'], gaps: [],
    // The day of a row is set and its handler awaited before the shift is chosen, and all rows are
    // done before the change is confirmed.
    send: async (page) => {
      page['record'].selectedBookingId = ['301'];
      await page['onChangeBtn']();
      for (const row of page['rows']) {
        row.day.setValue(day);
        await page['onDateSelect'](row);
        row.shift.setValue('41');
        await page['onShiftSelect'](row);
      }
      await page['onFinalProcessBtnSelected']();
      await page['prceedToChange']();
    },
  },
]);
