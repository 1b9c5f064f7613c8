import { ageOn, isFuture, parseDay, stateToday, toIsoDay } from './days';

describe('days of the calendar', () => {
  it.each([
    ['2026-02-28', true],
    ['2026-02-30', false],
    ['2026-02-28T10:00:00+05:30', true],
    ['Gate 2', false],
    ['12', false],
  ])('"%s" is a date: %s', (text, is) => expect(!!parseDay(text)).toBe(is));

  it('reads a year as it is written', () => expect(parseDay('0026-01-05')!.getFullYear()).toBe(26));

  it('today is the day of the state, where the next one begins while it is evening elsewhere', () => {
    vi.useFakeTimers({ now: new Date('2026-03-31T20:00:00Z') });
    expect(toIsoDay(stateToday())).toBe('2026-04-01');
    vi.useRealTimers();
  });

  it('does not take today for a future date, early in the morning', () => {
    const morning = new Date(2026, 5, 10, 4, 0);
    expect(isFuture(parseDay('2026-06-10')!, morning)).toBe(false);
    expect(isFuture(parseDay('2026-06-11')!, morning)).toBe(true);
  });

  it.each([
    ['2008-06-10', 18],
    ['2008-06-11', 17],
    ['2027-01-01', -1],
  ])('born on %s, one is %i on 10 June 2026', (birth, age) => {
    expect(ageOn(parseDay(birth)!, new Date(2026, 5, 10))).toBe(age);
  });
});
