/*
 * Exchanges the citizen's profile with the server and fetches the option lists of its form.
 * Reading goes through `cmnServices` and ends in a promise, while saving goes through `Backend`
 * and ends in an observable, so callers wait for the two in different ways. The list methods hand
 * over to the look-up service; country, state, district and city form a chain in which the id
 * chosen in one list is the parent for the next. Nothing is kept here between calls.
 */
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DropDown } from '../../model/common/drop-down';
import { Profile, ProfileResponse } from '../../model/account/profile';
import { CmnLookupService } from '../common/db/cmn-lookup.service';
import { Backend } from '../common/http/backend';
import { TranslateService } from '../common/translate/translate.service';
import { isAccepted } from '../common/services/reply';
import { cmnServices } from '../common/services/services.service';

type Id = string | number;

export interface StoredProfile {
  userDetailBean: Record<string, string>;
}

/** Saves the citizen's profile, and reads the lists that a full profile form needs. */
@Injectable({ providedIn: 'root' })
export class ProfileService {
  private readonly common = inject(cmnServices);
  private readonly backend = inject(Backend);
  private readonly translations = inject(TranslateService);
  private readonly lookups = inject(CmnLookupService);

  /** The profile as the server keeps it. Nothing when it can't be had, which has been said then. */
  async stored(): Promise<StoredProfile | undefined> {
    // The request names the user who is logged in, so a caller can't ask for another citizen's
    // profile.
    const { userName, langId, ulbCode } = this.common.getUserDetails();
    const found = await this.common.ask(
      { userName, langId, ulbCode, serviceName: 'FETCH_CITIZEN_PROFILE_FROM_MOBILE' }, { server: 'P' });
    // An empty `found` passes silently here; only an answer that came without a profile in it is
    // reported at this point.
    if (found && !found.resultObj?.userDetailBean) {
      await this.common.tellFailure('SOMETHINGRONG');
    }
    // Hands out the whole result object, but only when the bean is in it, so that a caller may
    // read `userDetailBean` without another check.
    return found?.resultObj?.userDetailBean && found.resultObj;
  }

  /** One result, or nothing when no usable reply came. */
  saveProfile(profile: Profile): Observable<ProfileResponse | undefined> {
    return this.backend.post('P', profile, { operation: 'saveProfile' }).pipe(map((reply) => {
      if (!reply) {
        return undefined;
      }
      // `result` is filled for accepted and refused replies alike; what differs below is the flag
      // and the message.
      const response = Object.assign(new ProfileResponse(), { result: reply['Result'] });
      if (isAccepted(reply)) {
        response.successFlag = reply['successFlag'];
        // An accepted reply may still carry words. An empty text becomes undefined, so a test for
        // a message finds none.
        response.errorMsg = reply['errorMsg'] || undefined;
      } else {
        // A refusal leaves with a text: the server's own or, when that is empty, the translated
        // general one. The flag is not copied in this case.
        response.errorMsg = reply['errorMsg'] || this.translations.instant('ERROR_WHILE_PROCESS');
      }
      return response;
    }));
  }

  getsecqueFromDB(langId: Id): Promise<DropDown[]> {
    return this.lookups.getCmnLookUpMstFromParent('CMN_LOOKUP_MST', langId, '322');
  }

  getsalutationFromDB(langId: Id): Promise<DropDown[]> {
    return this.lookups.getCmnLookUpMstFromParent('CMN_LOOKUP_MST', langId, '2900000');
  }

  getgenderFromDB(langId: Id): Promise<DropDown[]> {
    return this.lookups.getCmnLookUpMstFromParent('CMN_LOOKUP_MST', langId, '300090');
  }

  getulbFromDB(langId: Id): Promise<DropDown[]> {
    return this.lookups.getCmnLookUpMst('CMN_ULB_MST', langId);
  }

  getcountryFromDB(langId: Id): Promise<DropDown[]> {
    return this.lookups.getCmnLookUpMst('CMN_COUNTRY_MST', langId);
  }

  /**
   * The parent comes first here and the language second, the reverse of the look-up call below.
   * Both are of type `Id`, so the compiler would not notice if they were swapped.
   */
  getStateFromDB(countryId: Id, langId: Id): Promise<DropDown[]> {
    return this.lookups.getCmnLookUpMstFromParent('CMN_STATE_MST', langId, countryId);
  }

  getDistrictFromDB(stateId: Id, langId: Id): Promise<DropDown[]> {
    return this.lookups.getCmnLookUpMstFromParent('CMN_DISTRICT_MST', langId, stateId);
  }

  getCityFromDB(districtId: Id, langId: Id): Promise<DropDown[]> {
    return this.lookups.getCmnLookUpMstFromParent('CMN_CITY_MST', langId, districtId);
  }
}
