import { Injectable, inject } from '@angular/core';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { DropDown } from '../../model/common/drop-down';
import { extractDropDownData } from '../common/services/option-lists';
import { cmnServices } from '../common/services/services.service';

/**
 * The stations of a municipality and their addresses. What goes wrong is said, a missing answer in the words of the key
 * `unanswered`; then there is no list.
 */
@Injectable({ providedIn: 'root' })
export class FireStations {
  private readonly common = inject(cmnServices);

  async stationsOf(ulbCode: unknown, unanswered?: string): Promise<DropDown[] | undefined> {
    const { userId } = this.common.getUserDetails();
    const answer = await this.common.ask({
      fireemergencyservicesBean: { ulbCode, langId: '1', userId, locationCode: '1' },
      requestIdentifire: REQUEST_IDENTIFIER, langId: '1', ulbCode, serviceName: 'handleLoadFneFireNocReg', userId,
    }, { unanswered });
    return answer && extractDropDownData(answer.resultObj, 'fireStationCodeList');
  }

  async addressesOf(station: unknown, ulbCode: unknown, unanswered?: string): Promise<DropDown[] | undefined> {
    const answer = await this.common.ask({
      srcElementValue: station, requestIdentifire: REQUEST_IDENTIFIER, langId: '1', ulbCode,
      serviceName: 'getFireStationAddressList', userId: this.common.getUserDetails().userId,
    }, { unanswered });
    return answer && extractDropDownData(answer.resultObj, 'fireStationAddress');
  }
}
