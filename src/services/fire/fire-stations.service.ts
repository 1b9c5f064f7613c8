import { Injectable, inject } from '@angular/core';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../common/http/backend';
import { extractDropDownData } from '../common/services/option-lists';
import { cmnServices } from '../common/services/services.service';

/** The stations of a municipality and their addresses, as the server lists them. */
@Injectable({ providedIn: 'root' })
export class FireStations {
  private readonly common = inject(cmnServices);

  stationsRequest(ulbCode: unknown): Reply {
    const { userId } = this.common.getUserDetails();
    return {
      fireemergencyservicesBean: { ulbCode, langId: '1', userId, locationCode: '1' },
      requestIdentifire: REQUEST_IDENTIFIER, langId: '1', ulbCode, serviceName: 'handleLoadFneFireNocReg', userId,
    };
  }

  addressRequest(station: unknown, ulbCode: unknown): Reply {
    return {
      srcElementValue: station, requestIdentifire: REQUEST_IDENTIFIER, langId: '1', ulbCode,
      serviceName: 'getFireStationAddressList', userId: this.common.getUserDetails().userId,
    };
  }

  stationsOf(reply: Reply | undefined): DropDown[] {
    return extractDropDownData(reply, 'fireStationCodeList');
  }

  addressesOf(reply: Reply | undefined): DropDown[] {
    return extractDropDownData(reply, 'fireStationAddress');
  }
}
