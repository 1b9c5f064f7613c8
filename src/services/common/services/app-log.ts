import { Injectable, inject } from '@angular/core';
import { CMN_VARIABLE } from '../../../config/common/common.config';
import { LogUtil } from '../../../common/util/log-util';
import { Files } from '../../../platform/files';

const FOLDER = 'applicationLog';
const FILE = 'toviraLog.txt';

/** The debug log. In developer mode its lines also go to a file, one write at a time and in their order. */
@Injectable({ providedIn: 'root' })
export class AppLog {
  private readonly files = inject(Files);
  isTestingEnabled = false;

  test(message: string): void {
    LogUtil.log(message);
    if (!this.isTestingEnabled) {
      return;
    }
    CMN_VARIABLE.logsInQueue += `${new Date()}: ${message}\n`;
    if (!CMN_VARIABLE.isWritingLog) {
      this.flush();
    }
    LogUtil.log(`actual Msg > ${message} In Queue > ${CMN_VARIABLE.logsInQueue}`);
  }

  flush(): void {
    const waiting = CMN_VARIABLE.logsInQueue;
    CMN_VARIABLE.logsInQueue = '';
    if (waiting) {
      void this.writeLog(waiting);
    }
  }

  /** A text that can't be written is lost; nothing else happens. */
  async writeLog(text: string): Promise<void> {
    const header = CMN_VARIABLE.isReadyToWriteLog ? '' : `\n------- Active Log as of ${new Date()} -------\n\n`;
    CMN_VARIABLE.isReadyToWriteLog = true;
    CMN_VARIABLE.isWritingLog = true;
    try {
      await this.files.append(FOLDER, FILE, header + text);
    } catch (error) {
      LogUtil.log(' :: writeLog :: Error while storing file.', error);
      CMN_VARIABLE.isReadyToWriteLog &&= !header;
    } finally {
      CMN_VARIABLE.isWritingLog = false;
    }
  }
}
