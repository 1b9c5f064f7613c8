/*
 * Checks the text that `clock` makes and, with fake timers that also drive `Date.now()`, how a
 * `Hold` counts down, waits and ends.
 */
import { Hold, clock } from './hold';

it.each([[599, '00:09:59'], [3600, '01:00:00'], [360_061, '100:01:01'], [0, '00:00:00']])('%s s are %s', (seconds, text) => {
  expect(clock(seconds)).toBe(text);
});

describe('the hold of shifts', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => void vi.useRealTimers());

  it('ends at its moment, also on a phone that slept, but not in the middle of a save', () => {
    const ended = vi.fn();
    let busy = false;
    const hold = new Hold(ended, () => busy);
    hold.start('10');
    vi.advanceTimersByTime(1000);
    expect(hold.left).toBe('00:09:59');
    // Moves the time without running a timer, as sleep does: of 599 seconds 540 go, and the next
    // tick takes 59 to 58.
    vi.setSystemTime(Date.now() + 9 * 60_000);
    vi.advanceTimersByTime(1000);
    expect(hold.left).toBe('00:00:58');
    busy = true;
    vi.advanceTimersByTime(120_000);
    expect(ended).not.toHaveBeenCalled();
    busy = false;
    // The interval went on while busy, so the first free tick stops it and calls `ended`; the
    // later seconds add no second call.
    vi.advanceTimersByTime(5000);
    expect(ended).toHaveBeenCalledTimes(1);
    expect(hold.isRunning).toBe(false);
  });

  it.each([undefined, '', '0', 'soon'])('does not begin with %s', (minutes) => {
    const ended = vi.fn();
    const hold = new Hold(ended, () => false);
    hold.start(minutes);
    vi.advanceTimersByTime(5000);
    expect([hold.isRunning, hold.left, ended.mock.calls.length]).toEqual([false, '', 0]);
  });
});
