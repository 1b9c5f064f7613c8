import { openPage } from '../../testing/open-form';
import { HallBookingRegPage } from './hall-booking-reg.page';

const ROW = {
  subsectionCodeName: 'Lawn', bookingDateStr: '05-03-2027', shiftTiming: '09:00 - 13:00', totalFee: 500, shiftCode: '41',
  shortlistedId: 1,
};
const held = { Result: '1', sessionExpireTime: 10, hbShortlistedTempBeanList: [ROW] };

/** The calendar of 10 February 2027, with the shift of 5 March ticked. */
async function openCalendar() {
  const calendar = {
    Result: '1', daysCodeList: [1, 2, 3, 4, 5, 6, 7], shiftIdListString: '__',
    hbShiftMstBeanList: [{ shiftCode: '41', fromTime: '09:00', toTime: '13:00' }],
  };
  const opened = await openPage(HallBookingRegPage, { params: { categoryCodeList: [] }, answers: {
    saveHallShortlistedShift: ({ hallRegistrationBean }) => (hallRegistrationBean.selectedShortList ? held : calendar),
    getshiftStatusDetails_AJAX: { Result: '1', shiftStatusString: '__' },
    getFinalAvailabilityAndLockPortalApp: held,
    loadHallBookingRegistrationFormPortalApp: held,
  } });
  const { page } = opened;
  page.form.patchValue({ categoryCode: '12', hallCode: '305', purposeCode: '7', subsectionCode: '2' });
  await page.gethalldetails();
  await page.onMonthSelect(page['calendar'].months[1]);
  page['calendar'].tick(page['calendar'].eventSource[4].shift[0].id);
  await opened.settle();
  const run = async (action: Parameters<typeof page.run>[0]) => {
    page.run(action);
    await opened.settle();
  };
  return { opened, page, run };
}

describe('a reservation', () => {
  beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 1, 10, 12) }));
  afterEach(() => void vi.useRealTimers());

  it('lets go of a shift that somebody else has taken meanwhile', async () => {
    const { opened, page, run } = await openCalendar();
    const asked = opened.requests.at(-1)!['hallRegistrationBookingBean'];
    expect(asked).toMatchObject({ todayDate: '2027-03-01', monthName: '2' });
    const [id] = page['calendar'].selectedShortList;
    expect(id).toBe('12~305~2~7~05032027~6~41~1');
    opened.answers['getshiftStatusDetails_AJAX'] = { Result: '1', shiftStatusString: `${id}__` };
    opened.answers['saveHallShortlistedShift'] = { Result: '-1', errorMsg: 'One of them has gone' };
    await run('shortlist');
    expect([page.mode, opened.told, page['calendar'].selectedShortList]).toEqual(['calendar', ['One of them has gone'], []]);
  });

  it('does not lock a shift that was removed', async () => {
    const { opened, page, run } = await openCalendar();
    page['calendar'].tick(page['calendar'].eventSource[5].shift[0].id);
    const other = { ...ROW, bookingDateStr: '06-03-2027', shortlistedId: 2 };
    opened.answers['saveHallShortlistedShift'] = { ...held, hbShortlistedTempBeanList: [ROW, other] };
    opened.answers['getShortlistedShiftRemovePortalApp'] = { ...held, hbShortlistedTempBeanList: [other] };
    await run('shortlist');
    await page.remove(page['rows'][0]);
    await run('lock');
    expect(opened.requests.at(-1)!['hallRegistrationBean'].selectedShortList).toBe('12~305~2~7~06032027~7~41~1');
  });

  it('does not go on without shifts, nor with more guests than this hall takes', async () => {
    const { opened, page, run } = await openCalendar();
    await run('shortlist');
    opened.answers['getFinalAvailabilityAndLockPortalApp'] = { Result: '1' };
    await run('lock');
    expect([page.mode, opened.told.length]).toEqual(['shortlisted', 1]);
    opened.answers['getFinalAvailabilityAndLockPortalApp'] = held;
    await run('lock');
    page.form.patchValue({ numOfGuest: '300' });
    opened.answers['loadHallBookingRegistrationFormPortalApp'] = {
      ...held, hbHallSubsectionMstBeanList: [{ subsectionCapacity: '200' }],
    };
    await run('loadFees');
    expect([page.mode, page.form.value.numOfGuest]).toEqual(['feeForm', '']);
  });
});
