import { NETWORK } from '../config/common/common.config';
import { LogUtil } from '../common/util/log-util';
import { Network } from '../platform/network';

/** A connection that changes is often not settled yet. */
const SETTLES_AFTER = 3000;

/** Keeps the shared network flag current, and says when the connection is lost or slow. */
export function watchNetwork(network: Network, tell: (messageKey: string) => void): void {
  let known = network.type;
  setNetwork(known);
  network.onChange(() => {
    LogUtil.log('network is changed');
    setTimeout(() => {
      const { type } = network;
      // The browser also reports that the same connection has become a little faster or slower.
      if (type === known) {
        return;
      }
      known = type;
      setNetwork(type);
      if (type === 'none') {
        tell('NO_NETWORK');
      } else if (type === '2g') {
        tell('SLOWER_NETWORK');
      }
      LogUtil.log(`Network Typr >> ${type}`);
    }, SETTLES_AFTER);
  });
}

function setNetwork(type: string): void {
  NETWORK.NetworkType = type;
  NETWORK.isNetworkAvailable = type !== 'none';
}
