/*
 * Drives HallBookingRegPage through a reservation against canned answers: shifts are ticked,
 * shortlisted, locked, given fees and saved, and answers are refused, emptied or lost on the way.
 * openCalendar brings the page to a ticked shift and returns run, which performs one action and
 * lets it settle; openUnanswered continues from there to a save that got no answer. Tests replace
 * entries of opened.answers between steps, so an answer must be set before the run that needs it.
 * The reservation tests fix the date, on which the months and the hold time depend.
 */
import { TestBed } from '@angular/core/testing';
import { Events } from '../../common/util/events';
import { cmnServices } from '../../services/common/services/services.service';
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
    hbShiftMstBeanList: [null, { shiftCode: '41', fromTime: '09:00', toTime: '13:00' },
      { shiftCode: '42', fromTime: '18:00', toTime: '23:00' }],
  };
  const opened = await openPage(HallBookingRegPage, { params: { categoryCodeList: [{ dropdownId: '12', dropdownValue: 'Halls' }] }, answers: {
    // One service both loads the calendar and shortlists. The page sends selectedShortList only
    // for the latter, so that field decides between the two answers.
    saveHallShortlistedShift: ({ hallRegistrationBean }) => (hallRegistrationBean.selectedShortList ? held : calendar),
    getshiftStatusDetails_AJAX: { Result: '1', shiftStatusString: '__' },
    getFinalAvailabilityAndLockPortalApp: held,
    loadHallBookingRegistrationFormPortalApp: held,
  } });
  const { page } = opened;
  page.form.patchValue({ categoryCode: '12', hallCode: '305', purposeCode: '7', subsectionCode: '2' });
  await page.gethalldetails();
  await page.onMonthSelect(page['calendar'].months[1]);
  // Indexes start at 0: entry 4 is 5 March, and its first shift is the one from 09:00 with code
  // 41.
  page['calendar'].tick(page['calendar'].eventSource[4].shift[0].id);
  await opened.settle();
  const run = async (action: Parameters<typeof page.run>[0]) => {
    page.run(action);
    await opened.settle();
  };
  return { opened, page, run };
}

it('is not begun where there is no hall', async () => {
  const { told, values } = await openPage(HallBookingRegPage, { params: { categoryCodeList: [] } });
  // An empty list of halls is told at once, and the municipality code is emptied as well.
  expect([told, values['ulbCode']]).toEqual([['No hall found'], '']);
});

describe('a reservation', () => {
  // Only Date is faked; real timers go on, so waiting for the page to settle still works. Month 1
  // is February.
  beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: new Date(2027, 1, 10, 12) }));
  afterEach(() => void vi.useRealTimers());

  it('lets go of a shift that somebody else has taken meanwhile', async () => {
    const { opened, page, run } = await openCalendar();
    const asked = opened.requests.at(-1)!['hallRegistrationBookingBean'];
    // monthName comes from getMonth, which counts from 0, so March is '2'.
    expect(asked).toMatchObject({ todayDate: '2027-03-01', monthName: '2' });
    const [id] = page['calendar'].selectedShortList;
    // The id joins the form's choices 12, 305, 2 and 7 with the day, a number that goes from 6 to
    // 7 for 6 March, and the shift code 41.
    expect(id).toBe('12~305~2~7~05032027~6~41~1');
    // Here the id stands in the first of three parts divided by underscores, the part for booked
    // shifts.
    opened.answers['getshiftStatusDetails_AJAX'] = { Result: '1', shiftStatusString: `${id}__` };
    opened.answers['saveHallShortlistedShift'] = { Result: '-1', errorMsg: 'One of them has gone' };
    await run('shortlist');
    // The refusal makes the page load the month again, which unticks the lost shift. That second
    // request is quiet, so there is one message.
    expect([page.mode, opened.told, page['calendar'].selectedShortList]).toEqual(['calendar', ['One of them has gone'], []]);
  });

  it.each([
    ['names those that are left', (left: object) => [left]],
    ['names none', () => []],
  ])('does not lock a shift that was removed, when the answer %s', async (_, named) => {
    const { opened, page, run } = await openCalendar();
    page['calendar'].tick(page['calendar'].eventSource[5].shift[0].id);
    const other = { ...ROW, bookingDateStr: '06-03-2027', shortlistedId: 2 };
    opened.answers['saveHallShortlistedShift'] = { ...held, hbShortlistedTempBeanList: [ROW, other] };
    // In the second case the answer lists nothing although 6 March is still held; the page must
    // keep that row by itself.
    opened.answers['getShortlistedShiftRemovePortalApp'] = { ...held, hbShortlistedTempBeanList: named(other) };
    await run('shortlist');
    await page['remove'](page['held'].rows[0]);
    await run('lock');
    expect(opened.requests.at(-1)!['hallRegistrationBean'].selectedShortList).toBe('12~305~2~7~06032027~7~41~1');
  });

  it('locks all shifts of the list, also one of an earlier try', async () => {
    const { opened, run } = await openCalendar();
    // This shift is not ticked in the calendar and is known from the answer alone, so the ids to
    // lock must be built from the list, in its order.
    const earlier = { ...ROW, bookingDateStr: '06-03-2027', shortlistedId: 2 };
    opened.answers['saveHallShortlistedShift'] = { ...held, hbShortlistedTempBeanList: [earlier, ROW] };
    await run('shortlist');
    await run('lock');
    expect(opened.requests.at(-1)!['hallRegistrationBean'].selectedShortList)
      .toBe('12~305~2~7~06032027~7~41~1;12~305~2~7~05032027~6~41~1');
  });

  it('shows nothing as held that has gone, and gives back what may be held all the same', async () => {
    const { opened, page, run } = await openCalendar();
    await run('shortlist');
    opened.answers['getFinalAvailabilityAndLockPortalApp'] = {
      Result: '1', successFlag: '0', mainMessage: '<b class="before-start" style="top:0">Gone</b>: <a href="https://hall.example.org">more</a>',
    };
    await run('lock');
    // Without a grant loadFees is hidden, which leaves goBack.
    expect([page.mode, page['held'].rows, page['actions']]).toEqual(['locked', [], ['goBack']]);
    // Class and style are dropped from the server's markup, and the link gains a target and rel.
    expect(document.querySelector('.warning')!.innerHTML)
      .toBe('<b>Gone</b>: <a href="https://hall.example.org" target="_blank" rel="noopener">more</a>');
    await run('goBack');
    // goBack releases first and then loads the calendar, so the release is the last request but
    // one. It names the shift of the shortlist, though the page no longer shows it.
    expect(opened.requests.at(-2)).toMatchObject({
      serviceName: 'getShortlistedShiftRemovePortalApp', hallRegistrationBean: { shortlistedId: 1 } });
  });

  it.each([
    ['getFinalAvailabilityAndLockPortalApp', { mainMessage: 'Already booked' }, 'Already booked'],
    ['loadHallBookingRegistrationFormPortalApp', {}, 'no longer held'],
  ])('ends when %s finds that no shift is left', async (service, told, message) => {
    const { opened, page, run } = await openCalendar();
    opened.answers[service] = { Result: '1', hbShortlistedTempBeanList: [], ...told };
    await run('shortlist');
    await run('lock');
    // The first case already ends at the lock, where loadFees is not offered; the second needs
    // this further step.
    if (page['actions'].includes('loadFees')) {
      await run('loadFees');
    }
    expect([page['held'].rows, page['actions'], !!page['applicant']]).toEqual([[], ['goBack'], false]);
    // A message of the server is shown as it came. Where it sends none, goOn fills in the one
    // about the time being over.
    expect(document.querySelector('.warning')!.textContent).toContain(message);
  });

  it('names the ticked shifts also where the server leaves out their codes', async () => {
    const { opened, page, run } = await openCalendar();
    const [, second] = page['calendar'].eventSource[4].shift;
    page['calendar'].tick(second.id);
    const ticked = [...page['calendar'].selectedShortList];
    // Neither row has a code, and the second writes its time in another form than the calendar's
    // 18:00 to 23:00. The page must still arrive at codes 41 and 42.
    const rows = [{ ...ROW, shiftCode: undefined }, { ...ROW, shiftCode: null, shiftTiming: '6 PM to 11 PM', shortlistedId: 2 }];
    // Each request gets a fresh copy, so whatever the page adds to the rows of one answer cannot
    // turn up in the next.
    const answer = () => ({ ...held, hbShortlistedTempBeanList: structuredClone(rows) });
    opened.answers['saveHallShortlistedShift'] = opened.answers['getFinalAvailabilityAndLockPortalApp'] = answer;
    await run('shortlist');
    await run('lock');
    expect(opened.requests.at(-1)!['hallRegistrationBean'].selectedShortList).toBe(ticked.join(';'));
    expect(page['held'].listed.shiftCodeList).toEqual(['41', '42']);
  });

  it('gives held shifts back before the citizen is logged out', async () => {
    const { opened, run } = await openCalendar();
    await run('shortlist');
    let last: unknown;
    // The last request is noted while the event is being handed round, so the release must have
    // been sent by then and not merely afterwards.
    TestBed.inject(Events).subscribe('onLogoutClick', () => (last = opened.requests.at(-1)!['serviceName']));
    TestBed.inject(cmnServices).onLogoutClick();
    expect(last).toBe('getShortlistedShiftRemovePortalApp');
  });

  describe('whose answer was lost', () => {
    const SAVE = 'saveHallReservationFromMobileApp';

    /** Sent once without an answer. `stands` says how the held shift does; `tapAgain` counts what was sent. */
    async function openUnanswered() {
      const { opened, page, run } = await openCalendar();
      const [id] = page['calendar'].selectedShortList;
      await run('shortlist');
      await run('lock');
      await run('loadFees');
      // The applicant's fields and the upload are replaced, so that the save gets as far as
      // sending.
      vi.spyOn(page['applicant']!, 'fault').mockReturnValue(undefined);
      vi.spyOn(page['applicant']!, 'upload').mockResolvedValue('77');
      await run('save');
      // Messages of the first try are dropped; the tests read those of the next one from index 0.
      opened.told.length = 0;
      const stands = (taken: string) => {
        // ID marks the place of the held shift: 'ID__' is booked, '_ID_' kept and '__ID' blocked.
        opened.answers['getshiftStatusDetails_AJAX'] = { Result: '1', shiftStatusString: taken.replace('ID', id) };
      };
      const tapAgain = async () => {
        await run('save');
        // The lost first save is counted too, so 1 means not sent again and 2 means sent once
        // more.
        return opened.requests.filter(({ serviceName }) => serviceName === SAVE).length;
      };
      return { opened, page, stands, tapAgain };
    }

    it.each([
      ['is saved when its shift is booked', 'ID__', 'Yes', 1, 'Saved Successfully'],
      ['can be sent again while its shift is only kept', '_ID_', 'Yes', 2, 'not known'],
      ['can be sent again while its shift is blocked', '__ID', 'Yes', 2, 'not known'],
      ['waits for who looks first whether it has arrived', '_ID_', 'No', 1, 'not known'],
    ])('%s', async (_, taken, button, sent, text) => {
      const { opened, stands, tapAgain } = await openUnanswered();
      stands(taken);
      opened.tap = button;
      expect(await tapAgain()).toBe(sent);
      expect(opened.told[0]).toContain(text);
    });

    it('is not taken for saved when its shift was booked after the time was over', async () => {
      const { opened, page, stands, tapAgain } = await openUnanswered();
      stands('ID__');
      // The shifts were held for 10 minutes, and this moves the clock to their end. From then on a
      // booking may be somebody else's, so it no longer proves that the save arrived.
      vi.setSystemTime(Date.now() + 10 * 60_000);
      expect(await tapAgain()).toBe(1);
      expect([page.mode, opened.told]).toEqual(['calendar', [expect.stringContaining('may have arrived')]]);
    });

    it.each([
      ['because the first one came late', 'ID__', 'Saved Successfully'],
      ['for a reason of its own', '_ID_', 'Closed today'],
    ])('may be refused the second time %s', async (_, taken, text) => {
      const { opened, stands, tapAgain } = await openUnanswered();
      stands('_ID_');
      // The shift is only kept when the page looks before sending, so the save goes out again. Its
      // state changes during that request, and the page looks once more after the refusal: booked
      // means saved, otherwise the server's reason is told.
      opened.answers[SAVE] = () => {
        stands(taken);
        return { Result: '-1', errorMsg: 'Closed today' };
      };
      expect(await tapAgain()).toBe(2);
      // The first entry is the question whether to send again; one message must follow it.
      expect(opened.told.slice(1)).toEqual([expect.stringContaining(text)]);
    });
  });

  it('can be tried again when a step breaks off', async () => {
    const { opened, page, run } = await openCalendar();
    // Only the first read fails. The page has taken the held shifts before it reads the calendar,
    // so the lock still has something to name.
    const broken = vi.spyOn(page['calendar'], 'read').mockImplementationOnce(() => {
      throw new Error('of the page itself');
    });
    await run('shortlist');
    expect(opened.told.at(-1)).toContain('There is an error');
    await run('lock');
    expect([broken.mock.calls.length, page.mode]).toEqual([2, 'locked']);
  });

  it('does not go on without shifts, nor with more guests than this hall takes', async () => {
    const { opened, page, run } = await openCalendar();
    opened.answers['saveHallShortlistedShift'] = { Result: '1' };
    await run('shortlist');
    // A consent without shifts is told as a failure and leaves the calendar open.
    expect([page.mode, opened.told.length]).toEqual(['calendar', 1]);
    opened.answers['saveHallShortlistedShift'] = held;
    await run('shortlist');
    // The shifts are known by now.
    opened.answers['getFinalAvailabilityAndLockPortalApp'] = { Result: '1', hbShortlistedTempBeanList: null };
    await run('lock');
    // A null list in a granted lock does not wipe the shifts known from the shortlist.
    expect([page.mode, page['held'].listed.shiftCodeList]).toEqual(['locked', ['41']]);
    page.form.patchValue({ numOfGuest: '300' });
    opened.answers['loadHallBookingRegistrationFormPortalApp'] = {
      ...held, hbHallSubsectionMstBeanList: [{ subsectionCapacity: '200' }],
    };
    await run('loadFees');
    // 300 guests exceed the capacity of 200, so the number is emptied and has to be given again,
    // while the page does move on to the fees.
    expect([page.mode, page.form.value.numOfGuest]).toEqual(['feeForm', '']);
  });
});
