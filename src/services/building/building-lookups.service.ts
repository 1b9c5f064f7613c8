import { Injectable, inject } from '@angular/core';
import { DropDown } from '../../model/common/drop-down';
import { Reply } from '../common/http/backend';
import { AskOptions } from '../common/services/ask';
import { extractDropDownData } from '../common/services/option-lists';
import { ResultRecord } from '../common/services/reply';
import { cmnServices } from '../common/services/services.service';

/** The municipality's code in requests that are meant for a development authority. */
export const AUTHORITY_ULB = '201';

/** Who grants a permission: a municipality, or one of the development authorities. The forms name them so. */
export interface Grantor {
  applicationFor?: unknown;
  ulbCode?: unknown;
  authorityCode?: unknown;
}

export function isForUlb({ applicationFor }: Grantor): boolean {
  return (applicationFor ?? 'ULB') === 'ULB';
}

/** The code of who grants it; nothing while nobody is chosen. */
export function grantorCode(grantor: Grantor): unknown {
  return isForUlb(grantor) ? grantor.ulbCode : grantor.authorityCode;
}

export function ulbCodeOf(grantor: Grantor): unknown {
  return isForUlb(grantor) ? grantor.ulbCode : AUTHORITY_ULB;
}

/** Small questions that every building-permission screen asks. Without an answer, what went wrong has been said. */
@Injectable({ providedIn: 'root' })
export class BuildingLookUps {
  private readonly common = inject(cmnServices);

  /** `more`: fields that a caller adds to the request, or sends otherwise. */
  zones(grantor: Grantor, more: Reply = {}, options?: AskOptions): Promise<DropDown[] | undefined> {
    return this.list('zoneList', {
      serviceName: 'handleGetZoneForUlb', ulbCode: ulbCodeOf(grantor),
      ...(isForUlb(grantor) ? {} : { authorityCode: grantor.authorityCode }), ...more,
    }, options);
  }

  wards(grantor: Grantor, zone: unknown, options?: AskOptions): Promise<DropDown[] | undefined> {
    return this.list('wardList', {
      serviceName: 'getWardListByZoneForMobileApp', ulbCode: ulbCodeOf(grantor), zone,
    }, options);
  }

  /** The villages around a city, as the citizen's own municipality knows them. */
  villages(city: unknown, options?: AskOptions): Promise<DropDown[] | undefined> {
    return this.list('villageList', {
      serviceName: 'getVillageListForMobileApp', ulbCode: this.common.getUserDetails().ulbCode, talukaId: city,
      villageTxt: '',
    }, options);
  }

  private async list(key: string, request: Reply, options: AskOptions = {}): Promise<DropDown[] | undefined> {
    const answer = await this.ask(request, options);
    if (!answer) {
      return undefined;
    }
    const { result, resultObj, errorMsg } = answer;
    const isRefused = result !== '1';
    const words = isRefused ? errorMsg || 'ERROR_WHILE_PROCESS' : !resultObj[key] && resultObj['message'];
    if (words && !options.quiet) {
      void this.common.tell(words);
    }
    return isRefused ? undefined : extractDropDownData(resultObj, key);
  }

  private ask(request: Reply, options: AskOptions): Promise<ResultRecord | undefined> {
    return this.common.ask({ langId: this.common.langId, ...request }, { refusals: true, ...options });
  }
}
