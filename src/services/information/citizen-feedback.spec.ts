/*
 * Checks which reasons and which remark field go into a rating for its stars, and how the start of
 * the request is written.
 */
import { feedbackRecord } from './citizen-feedback';

const request = {
  requestId: 7, applicantName: 'Asha', applicationName: 'Shops', applicationNumber: 'SH1', applicationStatusName:
  'Completed', ulbId: '46', initUserId: '9', initDate: '2024-03-05T14:07:09',
};

describe('the rating of a request', () => {
  it('carries only the reasons of its stars, as 1 or null', () => {
    // One reason from each group is ticked, so each record has one to carry and one to leave out.
    const ticked = new Set(['rspnsFrmDept', 'processHslFree']);
    const three = feedbackRecord(request, 3, ticked, 'slow');
    expect(three).toMatchObject({
      fdbkRating: 3, rspnsFrmDept: 1, processFrthrSmplfy: null, usrFrndlnessPort: null, srvrPymntWbstIssue: null,
      belowFiveStarOtherSpecify: 'slow', userId: '9', createdUserId: '9', applicationStatus: 'Completed', emailId: null,
    });
    // `toMatchObject` ignores surplus keys, so the fields of the other group need this test of
    // their own.
    expect('processHslFree' in three || 'fiveStarOtherSpecify' in three).toBe(false);
    const five = feedbackRecord(request, 5, ticked, 'good');
    expect(five).toMatchObject({ processHslFree: 1, portUsrFrndly: null, fiveStarOtherSpecify: 'good' });
    expect('rspnsFrmDept' in five).toBe(false);
  });

  it.each([
    ['2024-03-05T14:07:09', '2024-3-5 14:07:09'],
    ['20/11/2023 09:05:00', '2023-11-20 09:05:00'],
    ['long ago', 'long ago'],
  ])('writes the start %s as %s', (initDate, written) => {
    // Month and day lose their leading zeros while the time keeps two digits; a text that can't be
    // read passes unchanged.
    expect(feedbackRecord({ ...request, initDate }, 5, new Set(), '')['applInitDate']).toBe(written);
  });
});
