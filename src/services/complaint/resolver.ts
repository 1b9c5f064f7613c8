import { LANG_ID, REQUEST_IDENTIFIER } from '../../config/common/common.config';
import { Reply } from '../common/http/backend';
import { cmnServices } from '../common/services/services.service';

export const FIND_RESOLVER = 'getEmployeeFromCategoryAndWardPortalApp';

/** Asks whether an officer looks after this category in this ward. Gives what to tell the citizen if none does. */
export async function resolverFault(common: cmnServices, complaint: Reply): Promise<string | undefined> {
  const { userId, wardId, complainCategoryId, cityId } = complaint;
  const answer = await common.ask({
    cngComplainAndGrievanceTxnBean: complaint, userId, wardId, complainCategoryId, serviceName: FIND_RESOLVER,
    requestIdentifire: REQUEST_IDENTIFIER, ulbCode: cityId, langId: LANG_ID,
  }, { loader: null, quiet: true, refusals: true });
  if (!answer) {
    return 'TRY_LATER';
  }
  return answer.result === '1' && answer.resultObj?.employeeStatus === 'True' ? undefined
    : answer.errorMsg || 'COMPLAIN_MAPPING_CONFIRMATION';
}
