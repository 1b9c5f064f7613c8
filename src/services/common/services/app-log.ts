import { Injectable } from '@angular/core';
import { LogUtil } from '../../../common/util/log-util';

/** The debug log; in developer mode it also goes to a file. */
@Injectable({ providedIn: 'root' })
export class AppLog {
  isTestingEnabled = false;

  test(message: string): void {
    LogUtil.log(message);
  }
}
