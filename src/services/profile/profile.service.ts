/*
 * Sends the citizen's profile to the backend and turns the reply into a ProfileResponse, and reads
 * the choices of the form through CmnLookupService. Lists are asked for by language, some also by
 * a parent: a fixed id, or the place chosen one level above, from country to state, district and
 * city.
 */
import { Injectable, inject } from '@angular/core';
import { Observable, map } from 'rxjs';
import { DropDown } from '../../model/common/drop-down';
import { Profile } from '../../model/profile/profile';
import { ProfileResponse } from '../../model/profile/profile-response';
import { CmnLookupService } from '../common/db/cmn-lookup.service';
import { Backend, Reply } from '../common/http/backend';
import { TranslateService } from '../common/translate/translate.service';

type Id = string | number;

/** Saves the citizen's profile, and knows the lists that a profile may choose from. */
@Injectable({ providedIn: 'root' })
export class ProfileService {
  private readonly backend = inject(Backend);
  private readonly lookUp = inject(CmnLookupService);
  private readonly translations = inject(TranslateService);

  /** Delivers how it went, or nothing usable when no reply came. The record of the citizen stays as it is. */
  saveProfile(profile: Profile): Observable<ProfileResponse | undefined> {
    // A missing reply passes through as it is, so extractData is only called here with a real one
    // and callers must expect undefined.
    return this.backend.post('P', profile, { operation: 'saveProfile', confidential: true })
      .pipe(map((reply) => reply && this.extractData(reply)));
  }

  extractData(reply: Reply): ProfileResponse {
    const response = new ProfileResponse();
    response.result = reply['Result'];
    // Compared as text, so 1 and "1" both count as success; response.result keeps the raw value
    // either way.
    if (String(reply['Result']) === '1') {
      response.successFlag = reply['successFlag'];
    } else {
      // A refusal without a message of its own gets a translated general one, so errorMsg is not
      // left blank by an empty reply field.
      response.errorMsg = reply['errorMsg'] || this.translations.instant('ERROR_WHILE_PROCESS');
    }
    return response;
  }

  getsecqueFromDB(langId: Id): Promise<DropDown[]> {
    // Lists that share CMN_LOOKUP_MST are told apart by the parent id alone.
    return this.lookUp.getCmnLookUpMstFromParent('CMN_LOOKUP_MST', langId, '322');
  }

  getsalutationFromDB(langId: Id): Promise<DropDown[]> {
    return this.lookUp.getCmnLookUpMstFromParent('CMN_LOOKUP_MST', langId, '2900000');
  }

  getgenderFromDB(langId: Id): Promise<DropDown[]> {
    return this.lookUp.getCmnLookUpMstFromParent('CMN_LOOKUP_MST', langId, '300090');
  }

  getulbFromDB(langId: Id): Promise<DropDown[]> {
    return this.lookUp.getCmnLookUpMst('CMN_ULB_MST', langId);
  }

  getcountryFromDB(langId: Id): Promise<DropDown[]> {
    return this.lookUp.getCmnLookUpMst('CMN_COUNTRY_MST', langId);
  }

  getStateFromDB(countryId: Id, langId: Id): Promise<DropDown[]> {
    // The parent comes first here but last in the look-up call; both are of type Id, so the
    // compiler would not notice a swap.
    return this.lookUp.getCmnLookUpMstFromParent('CMN_STATE_MST', langId, countryId);
  }

  getDistrictFromDB(stateId: Id, langId: Id): Promise<DropDown[]> {
    return this.lookUp.getCmnLookUpMstFromParent('CMN_DISTRICT_MST', langId, stateId);
  }

  getCityFromDB(districtId: Id, langId: Id): Promise<DropDown[]> {
    return this.lookUp.getCmnLookUpMstFromParent('CMN_CITY_MST', langId, districtId);
  }
}
