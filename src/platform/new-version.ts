import { Injectable, inject } from '@angular/core';
import { SwUpdate } from '@angular/service-worker';
import { LogUtil } from '../common/util/log-util';

const PATIENCE = 60_000;

/** The phone keeps the app and would go on showing the version that it has: the new one has to be fetched first. */
@Injectable({ providedIn: 'root' })
export class NewVersion {
  private readonly worker = inject(SwUpdate, { optional: true });

  /** Settles when the next start shows the newest version, or when it could not be fetched in time. */
  async fetch(): Promise<void> {
    if (!this.worker?.isEnabled || !navigator.serviceWorker.controller) {
      return;
    }
    const late = new Promise<false>((resolve) => setTimeout(() => resolve(false), PATIENCE));
    try {
      if (await Promise.race([this.worker.checkForUpdate(), late])) {
        await this.worker.activateUpdate();
      }
    } catch (error) {
      LogUtil.error('the new version could not be fetched', error);
    }
  }

  /** Leaves this version for the address, which may be the app's own. */
  open(address: string): void {
    location.assign(address);
  }
}
