/*
 * Checks with fake timers how fetching a page ends: with what was found, or given up after three
 * minutes.
 */
import { PageFetching } from './page-fetching';

afterEach(() => void vi.useRealTimers());

it('says that a page can not be had when its file never comes to an end, and nothing of one that came', async () => {
  vi.useFakeTimers();
  const fetching = new PageFetching();
  fetching.tellUnreachable = vi.fn();
  expect(await fetching.of(Promise.resolve('home'))).toEqual({ found: 'home' });
  await vi.advanceTimersByTimeAsync(180_000);
  expect(fetching.tellUnreachable).not.toHaveBeenCalled();
  const stuck = fetching.of(new Promise(() => undefined));
  await vi.advanceTimersByTimeAsync(180_000);
  expect(await stuck).toBeUndefined();
  expect(fetching.tellUnreachable).toHaveBeenCalledOnce();
  // The count goes down after a failure too, so both fetches have left it.
  expect(fetching.underWay).toBe(0);
});
