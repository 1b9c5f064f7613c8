import { Injectable, inject } from '@angular/core';
import { isFilled } from '../../common/util/values';
import { REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { APPLICATION_TYPE } from '../../config/module/shops/licence.config';
import { DropDown } from '../../model/common/drop-down';
import { Licence } from '../../model/shops/licence';
import { Reply } from '../common/http/backend';
import { extractJSONDropDownData } from '../common/services/option-lists';
import { cmnServices } from '../common/services/services.service';
import { LICENCE_ACTIONS, LicenceAction } from './licence-actions';
import { headCount } from './staff';

/** The requests of licences by hand. Each says what went wrong and gives nothing then, but for the save. */
@Injectable({ providedIn: 'root' })
export class ShopLicenceService {
  private readonly common = inject(cmnServices);

  /** The whole licence, in the municipality that was searched; for a renewal, with the years that can be chosen. */
  async loadLicence({ load }: LicenceAction, ulbCode: string, licRegNo: string): Promise<Reply | undefined> {
    const answer = await this.common.ask({
      ...new Licence(), langId: this.common.langId, serviceName: load, ulbCode, licRegNo,
    });
    const reply = answer?.resultObj as Reply | undefined;
    const licence: Reply | undefined = reply?.['lsGumLicTxnBean'];
    if (reply && !Object.keys(licence ?? {}).length) {
      void this.common.tellFailure();
      return undefined;
    }
    const years = extractJSONDropDownData(reply?.['renewDurationMap']);
    if (licence && load === LICENCE_ACTIONS[APPLICATION_TYPE.renewal].load && !years.length) {
      void this.common.tell('NO_YEARS_TO_RENEW');
      return undefined;
    }
    return licence && {
      ...licence, licRegNo: licence['licRegNo'] || licRegNo, ulbCode,
      ...(years.length ? { renewDurationDropDown: years } : {}),
    };
  }

  /** Behind the loader of the page that saves. Nothing when no answer came. */
  async saveLicence({ save }: LicenceAction, filled: Reply) {
    const licence = { ...filled, userId: this.common.getUserDetails().userId, requestIdentifire: REQUEST_IDENTIFIER };
    const answer = await this.common.ask(
      { lsGumLicTxnBean: licence, serviceName: save, ulbCode: filled['ulbCode'] },
      { loader: null, refusals: true, quiet: true });
    return answer && {
      result: answer.result, errorMsg: answer.errorMsg ?? undefined,
      number: (answer.resultObj as Reply | undefined)?.['ackReceiptNo'] as string | undefined,
    };
  }

  async getFees(licence: Reply): Promise<string | undefined> {
    const { estCategory, ulbCode, renewDuration, licRegNo } = licence;
    const answer = await this.common.ask({
      langId: this.common.langId, ulbCode, estCategoryValue: String(estCategory),
      totalEmployees: String(headCount(licence)),
      ...(renewDuration ? { serviceName: 'getRenewShopsAndEstRegFeesMobApp', licNo: String(licRegNo), renewDuration }
        : { serviceName: 'getNewShopsAndEstRegFees' }),
    });
    const fees = (answer?.resultObj as Reply | undefined)?.['fees'];
    if (answer && !isFilled(fees)) {
      void this.common.tellFailure();
    }
    return isFilled(fees) ? String(fees) : undefined;
  }

  /** The server knows their names in one language only, which is that of requests without one. */
  async loadNatureofBusList(ulbCode: string): Promise<DropDown[] | undefined> {
    const answer = await this.common.ask({ serviceName: 'getNatureOfBusinessMobApp', ulbCode });
    return answer && extractJSONDropDownData((answer.resultObj as Reply)['natOfBusMap']);
  }
}
