import { Injectable, inject } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { HQR_ULB_CODE, LANG_ID, REQUEST_IDENTIFIER, STORE_URLS } from '../../config/common/common.config';
import { LogUtil } from '../../common/util/log-util';
import { Device } from '../../platform/device';
import { InitializeDb } from '../common/db/initialize-db';

/** How long a login waits for the answer. */
const PATIENCE = 1000;

/** Asks the portal whether this version of the app is still the newest. */
@Injectable({ providedIn: 'root' })
export class UpdateCheck {
  private readonly portal = inject(InitializeDb);
  private readonly device = inject(Device);

  /** A missing or unusable answer means that there is nothing newer: it never blocks a login. */
  async isNewerAvailable(): Promise<boolean> {
    const AppVersion = await this.device.getVersionNumber();
    LogUtil.log(`Current Application Version: ${AppVersion}`);
    const reply = await firstValueFrom(this.portal.checkForAppUpdate({
      AppVersion,
      langId: LANG_ID,
      ulbCode: HQR_ULB_CODE,
      requestIdentifire: REQUEST_IDENTIFIER,
      serviceName: 'checkForApplicationUpdate',
      appType: 'C',
    }), { defaultValue: undefined });
    return !!reply && !reply['errorMsg'] && reply['isUpdateAvl'] === 'Y';
  }

  /** Waits for a check that is under way, at most a second from the tap. */
  settled(check: Promise<void>, tapped: number): Promise<unknown> {
    const left = Math.max(0, tapped + PATIENCE - Date.now());
    return Promise.race([check, new Promise((resolve) => setTimeout(resolve, left))]);
  }

  storeAddress(platform: keyof typeof STORE_URLS): string {
    return STORE_URLS[platform];
  }
}
