/*
 * Runs the countdown on fake timers and a fake clock, with one tick a second. Each case gets a
 * fresh countdown and a network that is on; NETWORK is shared state, so it is set back before
 * every test.
 */
import { NETWORK } from '../config/common/common.config';
import { SessionCountdown } from './session-countdown';

describe('the session countdown', () => {
  const renew = vi.fn();
  const tellOffline = vi.fn();
  let countdown: SessionCountdown;
  let isSilent: boolean;

  beforeEach(() => {
    vi.useFakeTimers();
    // Also drops the implementation that one test gives it, which would restart the countdown in
    // the next.
    renew.mockReset();
    NETWORK.isNetworkAvailable = true;
    isSilent = true;
    countdown = new SessionCountdown(renew, () => undefined, tellOffline, () => isSilent);
  });
  afterEach(() => {
    countdown.stop();
    vi.useRealTimers();
  });

  it('renews once, when 15 of 30 minutes are left', () => {
    countdown.setSession();
    vi.advanceTimersByTime(899_000);
    expect(renew).not.toHaveBeenCalled();
    // The tick at second 0 sees 1800 seconds left, so the one at second 900 sees 900 and is due.
    vi.advanceTimersByTime(1000);
    expect(renew).toHaveBeenCalledTimes(1);
    vi.advanceTimersByTime(3_600_000);
    expect(renew).toHaveBeenCalledTimes(1);
    expect(vi.getTimerCount()).toBe(0);
  });

  it('leaves whoever has to type for it alone until the 30 minutes are over', () => {
    isSilent = false;
    countdown.setSession();
    vi.advanceTimersByTime(1_799_000);
    expect(renew).not.toHaveBeenCalled();
    vi.advanceTimersByTime(2000);
    expect(renew).toHaveBeenCalledTimes(1);
  });

  it('renews every 15 minutes while the server accepts, with one tick pending', () => {
    renew.mockImplementation(() => countdown.setSession());
    countdown.setSession();
    // The second start clears the timer of the first; otherwise two ticks would be pending.
    countdown.setSession();
    vi.advanceTimersByTime(3_600_000);
    expect(renew).toHaveBeenCalledTimes(4);
    expect(vi.getTimerCount()).toBe(1);
  });

  it('waits for the network, however long, and says so once', () => {
    NETWORK.isNetworkAvailable = false;
    countdown.setSession();
    vi.advanceTimersByTime(7_200_000);
    expect([renew.mock.calls.length, tellOffline.mock.calls.length]).toEqual([0, 1]);
    NETWORK.isNetworkAvailable = true;
    vi.advanceTimersByTime(1000);
    expect(renew).toHaveBeenCalledTimes(1);
  });

  it('renews at the first tick after a sleep past the deadline', () => {
    countdown.setSession();
    vi.advanceTimersByTime(5000);
    // Moves the clock without firing timers: the next tick still counts 1794 seconds left, but
    // finds the deadline passed.
    vi.setSystemTime(Date.now() + 7_200_000);
    vi.advanceTimersByTime(1000);
    expect(renew).toHaveBeenCalledTimes(1);
  });
});
