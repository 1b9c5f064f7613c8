import { Injectable, inject } from '@angular/core';
import { LANG_ID, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { DropDown } from '../../model/common/drop-down';
import { Licence } from '../../model/shops/licence';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';
import { extractJSONDropDownData } from '../common/services/option-lists';
import { cmnServices } from '../common/services/services.service';
import { LicenceAction } from './licence-actions';
import { headCount } from './shop-rules';

/** The requests of licences by hand. Each says what went wrong and gives nothing then, but for the save. */
@Injectable({ providedIn: 'root' })
export class ShopLicenceService {
  private readonly common = inject(cmnServices);

  private get citizen(): Reply {
    const { userId, langId } = this.common.getUserDetails();
    return { userId, langId, requestIdentifire: REQUEST_IDENTIFIER };
  }

  /** The whole licence; for a renewal, with the years that can be chosen. */
  async loadLicence({ load }: LicenceAction, ulbCode: string, licRegNo: string): Promise<Reply | undefined> {
    const answer = await this.common.ask({ ...new Licence(), ...this.citizen, serviceName: load, ulbCode, licRegNo });
    const reply = answer?.resultObj as Reply | undefined;
    const licence: Reply | undefined = reply?.['lsGumLicTxnBean'];
    if (reply && !Object.keys(licence ?? {}).length) {
      void this.common.tellFailure();
      return undefined;
    }
    const years = reply?.['renewDurationMap'];
    return licence && {
      licRegNo, ...licence, ...(years ? { renewDurationDropDown: extractJSONDropDownData(years) } : {}),
    };
  }

  /** Behind the loader of the page that saves. */
  async saveLicence({ save }: LicenceAction, licence: Reply) {
    const { ulbCode, userId, requestIdentifire } = licence;
    const answer = await this.common.ask(
      { lsGumLicTxnBean: licence, serviceName: save, requestIdentifire, ulbCode, userId },
      { loader: null, refusals: true, quiet: true });
    const { result, errorMsg, resultObj } = answer ?? {};
    return { result, errorMsg: errorMsg ?? undefined, number: (resultObj as Reply | undefined)?.['ackReceiptNo'] };
  }

  async getFees(licence: Reply): Promise<string | undefined> {
    const { estCategory, ulbCode, renewDuration, licRegNo } = licence;
    const answer = await this.common.ask({
      ...this.citizen, ulbCode, estCategoryValue: String(estCategory), totalEmployees: String(headCount(licence)),
      ...(renewDuration ? { serviceName: 'getRenewShopsAndEstRegFeesMobApp', licNo: String(licRegNo), renewDuration }
        : { serviceName: 'getNewShopsAndEstRegFees' }),
    });
    const fees = (answer?.resultObj as Reply | undefined)?.['fees'];
    if (answer && isBlank(fees)) {
      void this.common.tellFailure();
    }
    return isBlank(fees) ? undefined : String(fees);
  }

  /** The server knows their names in one language only. */
  async loadNatureofBusList(ulbCode: string): Promise<DropDown[] | undefined> {
    const answer = await this.common.ask({
      ...this.citizen, langId: LANG_ID, serviceName: 'getNatureOfBusinessMobApp', ulbCode,
    });
    return answer && extractJSONDropDownData((answer.resultObj as Reply)['natOfBusMap']);
  }
}
