import { readTime } from '../../common/util/times';
import { CitizenRequestListBean } from '../../model/information/citizen-request';

interface Reason {
  label: string;
  field: string;
}

/** What a citizen can tick, by the keys of its texts; which of the two groups shows depends on the stars. */
export const REASONS: Record<'belowFive' | 'five', { reasons: Reason[]; remark: string }> = {
  belowFive: {
    reasons: [
      { label: 'Application process can be further simplified.', field: 'processFrthrSmplfy' },
      { label: 'User-friendliness of portal.', field: 'usrFrndlnessPort' },
      { label: 'Response from the department.', field: 'rspnsFrmDept' },
      { label: 'Server/Payment/Web site related Issues.', field: 'srvrPymntWbstIssue' },
    ],
    remark: 'belowFiveStarOtherSpecify',
  },
  five: {
    reasons: [
      { label: 'Process was smooth.', field: 'processHslFree' },
      { label: 'Application was easy to understand.', field: 'appEasyUndrstd' },
      { label: 'Portal is user-friendly.', field: 'portUsrFrndly' },
      { label: 'Satisfied with the prompt response from the department.', field: 'satisfiedPrmptRspnsDept' },
    ],
    remark: 'fiveStarOtherSpecify',
  },
};

export function reasonsFor(rating: number) {
  return REASONS[rating === 5 ? 'five' : 'belowFive'];
}

/** The rating of a request as the server keeps it: only the reasons that belong to the stars, ticked ones as 1. */
export function feedbackRecord(
  request: CitizenRequestListBean, rating: number, ticked: ReadonlySet<string>, otherComment: string,
): Record<string, unknown> {
  const { reasons, remark } = reasonsFor(rating);
  return {
    reqIdFk: request.requestId,
    fdbkRating: rating,
    applicantName: request.applicantName,
    applicationName: request.applicationName,
    applicationNumber: request.applicationNumber,
    applicationStatus: request.applicationStatusName,
    applInitDate: startedAt(request.initDate),
    emailId: null,
    mobileNo: null,
    ulbId: request.ulbId,
    createdUserId: request.initUserId,
    userId: request.initUserId,
    ...Object.fromEntries(reasons.map(({ field }) => [field, ticked.has(field) ? 1 : null])),
    [remark]: otherComment,
  };
}

/** "2024-3-5 14:07:09"; a text that is no moment goes as it came. */
function startedAt(written: string | undefined): string | undefined {
  const time = readTime(written);
  if (!time) {
    return written;
  }
  const clock = [time.getHours(), time.getMinutes(), time.getSeconds()].map((part) => String(part).padStart(2, '0'));
  return `${time.getFullYear()}-${time.getMonth() + 1}-${time.getDate()} ${clock.join(':')}`;
}
