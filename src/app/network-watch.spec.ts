/*
 * Feeds network reports to watchNetwork under fake timers and checks its messages and the shared
 * flag.
 */
import { NETWORK } from '../config/common/common.config';
import { Network } from '../platform/network';
import { watchNetwork } from './network-watch';

afterEach(() => vi.useRealTimers());

it('a slow or missing network is told when it comes, not with every report of the browser', () => {
  vi.useFakeTimers();
  let report: () => void = () => undefined;
  const network = { type: '4g', onChange: (changed: () => void) => (report = changed) };
  const told: string[] = [];
  watchNetwork(network as unknown as Network, (key) => told.push(key));
  // Starting from 4g, repeats stay silent, and the return to 4g changes the flag without a
  // message.
  for (const type of ['2g', '2g', '2g', 'none', '2g', '4g', '4g']) {
    network.type = type;
    report();
    // Lets each report settle before the next type is set.
    vi.advanceTimersByTime(3000);
  }
  expect(told).toEqual(['SLOWER_NETWORK', 'NO_NETWORK', 'SLOWER_NETWORK']);
  expect(NETWORK).toEqual({ NetworkType: '4g', isNetworkAvailable: true });
});
