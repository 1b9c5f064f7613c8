/*
 * Checks the ids of shifts, their colours and ticks by what is taken, and the span of days on
 * offer. The cases share one plan of two shifts with nothing taken, and replace `taken` where they
 * need it.
 */
import { ShiftPlan, dayEvents, monthsOnOffer, readTaken, shiftId } from './shifts';

const plan: ShiftPlan = {
  choice: { categoryCode: '12', hallCode: '305', subsectionCode: '2', purposeCode: '7' },
  shifts: [{ shiftCode: '41', fromTime: '09:00', toTime: '13:00' }, { shiftCode: '42', fromTime: '18:00', toTime: '23:00' }],
  dayCodes: [1, 2, 3, 4, 5, 6, 7],
  taken: readTaken(''),
};
/**
 * Local time in mid-afternoon, so the cases also show that the hour of "today" doesn't move the
 * first or last day.
 */
const at = (text: string) => new Date(`${text}T15:30`);
/**
 * 5 March 2027 is a Friday: `getDay()` gives 5, and `dayCodes[5]` is the 6 after the date.
 */
const evening = '12~305~2~7~05032027~6~42~1';

describe('the shifts of a hall', () => {
  it('have the id that the server gives them', () => {
    expect(shiftId(plan, at('2027-03-05'), '41')).toBe('12~305~2~7~05032027~6~41~1');
  });

  // The text splits into booked, shortlisted and blocked ids. In the second row the evening is
  // both shortlisted and blocked, and blocked wins.
  it.each([
    [`${evening}_${evening}_${evening}`, 'booked'],
    [`_x;${evening}_${evening}`, 'blocked'],
    [`x;y_${evening}`, 'shortlist'],
    ['x', 'available'],
    [undefined, 'available'],
  ])('are %s: %s', (text, color) => {
    const [day] = dayEvents({ ...plan, taken: readTaken(text) }, at('2027-03-05'), at('2027-03-05'));
    // The day takes the colour of its first shift, the morning, which is in none of the lists.
    expect(day.eventColor).toBe('available');
    expect(day.shift[1]).toMatchObject(
      { id: evening, title: '18:00 - 23:00', color, checked: color !== 'available', disabled: color !== 'available' });
  });

  it('stay ticked; for a notice only taken ones can be picked', () => {
    const [morning, night] = dayEvents(plan, at('2027-03-05'), at('2027-03-05'), [evening])[0].shift;
    expect([morning.checked, night.checked]).toEqual([false, true]);
    const [free, taken] = dayEvents({ ...plan, taken: readTaken(evening) }, at('2027-03-05'), at('2027-03-05'), [], true)[0].shift;
    expect(free).toMatchObject({ checked: false, disabled: true });
    expect(taken).toMatchObject({ checked: false, disabled: false, color: 'booked' });
  });

  // Both ends count, hence 91 days. From 31 January the ninetieth day ahead is 1 May, in a fifth
  // month; the limit of four months cuts it off, which leaves 90.
  it.each([
    ['2026-12-19', [11, 0, 1, 2], '2027-03-19'],
    ['2027-07-02', [6, 7, 8], '2027-09-30'],
    ['2027-07-03', [6, 7, 8, 9], '2027-10-01'],
    ['2027-01-31', [0, 1, 2, 3], '2027-04-30', 90],
  ])('are offered from %s for 90 days', (today, months, last, count = 91) => {
    const offered = monthsOnOffer(at(today));
    const days = offered.flatMap((month) => dayEvents(plan, month, at(today)));
    expect(days.length).toBe(count);
    expect(days[0].startTime).toEqual(new Date(`${today}T00:00`));
    expect(days.at(-1)!.endTime).toEqual(new Date(`${last}T23:59:59`));
    expect(offered.map((month) => month.getMonth())).toEqual(months);
  });
});
