import { Reply } from '../common/http/backend';
import { Fault } from '../common/services/fault';
import { cmnServices } from '../common/services/services.service';

export const FIND_RESOLVER = 'getEmployeeFromCategoryAndWardPortalApp';

/** Asks whether an officer looks after this category in this ward. Without an answer, that has been said. */
export async function resolverFault(common: cmnServices, complaint: Reply): Promise<Fault | undefined> {
  const { wardId, complainCategoryId, cityId } = complaint;
  const answer = await common.ask({
    cngComplainAndGrievanceTxnBean: complaint, wardId, complainCategoryId, serviceName: FIND_RESOLVER, ulbCode: cityId,
  }, { loader: null, refusals: true, unanswered: 'TRY_LATER' });
  if (!answer) {
    return {};
  }
  return answer.result === '1' && answer.resultObj?.employeeStatus === 'True' ? undefined
    : { field: 'complainCategoryId', message: answer.errorMsg || 'COMPLAIN_MAPPING_CONFIRMATION' };
}
