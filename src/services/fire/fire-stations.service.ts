import { Injectable, inject } from '@angular/core';
import { DropDown } from '../../model/common/drop-down';
import { AskOptions } from '../common/services/ask';
import { extractDropDownData } from '../common/services/option-lists';
import { ResultRecord } from '../common/services/reply';
import { cmnServices } from '../common/services/services.service';

/**
 * The stations of a municipality and their addresses. What goes wrong is said, a missing answer in the words of the key
 * `unanswered`; then there is no list.
 */
@Injectable({ providedIn: 'root' })
export class FireStations {
  private readonly common = inject(cmnServices);

  async stationsOf(ulbCode: unknown, unanswered?: string): Promise<DropDown[] | undefined> {
    return stationsIn(await this.askForStations(ulbCode, { unanswered }));
  }

  /** The answer itself, for those who have to know why there is no list. */
  askForStations(ulbCode: unknown, options: AskOptions): Promise<ResultRecord | undefined> {
    const { userId } = this.common.getUserDetails();
    return this.common.ask({
      fireemergencyservicesBean: { ulbCode, langId: '1', userId, locationCode: '1' },
      ulbCode, serviceName: 'handleLoadFneFireNocReg',
    }, options);
  }

  async addressesOf(station: unknown, ulbCode: unknown, unanswered?: string): Promise<DropDown[] | undefined> {
    const answer = await this.common.ask({
      srcElementValue: station, ulbCode, serviceName: 'getFireStationAddressList',
    }, { unanswered });
    return answer && extractDropDownData(answer.resultObj, 'fireStationAddress');
  }
}

export function stationsIn(answer: ResultRecord | undefined): DropDown[] | undefined {
  return answer && extractDropDownData(answer.resultObj, 'fireStationCodeList');
}
