import { Injectable } from '@angular/core';
import { Subject } from 'rxjs';
import { LogUtil } from '../common/util/log-util';

/** What the browser keeps of the app from one run to the next: its files, and the citizen's data. */
@Injectable({ providedIn: 'root' })
export class Keeping {
  /** The service worker waits for this: while it stores the app, it takes the line and holds back the screens. */
  readonly wanted = new Subject<void>();

  /** Without being asked, the browser may clear everything when the phone runs short of room. */
  begin(): void {
    this.wanted.next();
    navigator.storage?.persist?.().catch((error: unknown) => LogUtil.error('the data may be cleared', error));
  }
}
