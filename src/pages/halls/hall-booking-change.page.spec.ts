/*
 * Checks how HallBookingChangePage prices a move, saves it and behaves when the answer to a save
 * is lost. openPriced walks the page from the choice of booking 301 to the price; the tests then
 * change the canned answers or the record and call prceedToChange. Requests and messages are
 * collected in opened, where the tests count and read them.
 */
import { Type } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { FormGroup } from '@angular/forms';
import { Reply } from '../../services/common/http/backend';
import { openPage } from '../../testing/open-form';
import { HallBookingChangePage } from './hall-booking-change.page';

const SAVE = 'saveHallChangeRegistrationMobileApp';
const BOOKING = { bookingId: 301, subsectionCode: '111', subsectionCodeName: 'Lawn', bookingDate: '2027-03-05', shiftTime: '09:00 - 13:00' };
/**
 * The null entry stands in front of the booking, so the page has to cope with gaps in the server's
 * list.
 */
const reservation = (booking: object) => (
  { Result: '1', hallRegistrationBean: { regNo: 'HB1', hbBookingDtlsBeanList: [null, { ...BOOKING, ...booking }] } });

/** One booking, whose move has been priced. */
async function openPriced(day = '2027-03-06') {
  const opened = await openPage(HallBookingChangePage as unknown as Type<{ form: FormGroup }>, {
    params: { hallChangeRegistrationModel: reservation({}) },
    answers: {
      loadSelectedHallChangeRegPortalApp: { Result: '1', hbBookingDtlsBeanList: [{}, { ...BOOKING, bookingId: '301' }] },
      getShortlistChangeRegistrationAjax: { Result: '1', netAmount: 2200 },
    },
  });
  const page = opened.page as unknown as Reply;
  page['record'].selectedBookingId = [301];
  await page['onChangeBtn']();
  page['rows'][0].day.setValue(day);
  await page['onFinalProcessBtnSelected']();
  return { opened, page };
}

it('shows the bookings that move, also when the price comes without them', async () => {
  const { page } = await openPriced();
  expect([page['stage'], page['old'], page['new']])
    .toMatchObject(['charges', [{ bookingDate: '2027-03-05' }], [{ bookingDate: '2027-03-06' }]]);
});

it.each([
  [-400, false],
  [0, false],
  [2200, true],
])('says that the change is saved; with a price of %s, payment is spoken of: %s', async (netAmount, isPriced) => {
  const { opened, page } = await openPriced();
  // The price is set after pricing: -400 and 0 leave nothing to pay, 2200 does.
  page['record'].netAmount = netAmount;
  opened.answers[SAVE] = { Result: '1', hallChangeRegistrationBean: { regNo: 'HB1' } };
  vi.spyOn(page['payments'], 'mayBegin').mockResolvedValue(true);
  vi.spyOn(page['requests'], 'pay').mockResolvedValue(true);
  await page['prceedToChange']();
  await opened.settle();
  expect(opened.told.at(-1)).toContain('Saved Successfully');
  expect(opened.told.at(-1)!.includes('not paid yet')).toBe(isPriced);
});

it('is not taken for another change that was just paid', async () => {
  const dues: unknown[] = [];
  for (const day of ['2027-03-06', '2027-03-07']) {
    const { page } = await openPriced(day);
    // push returns the new length, which is never below 0, so mayBegin answers false: the due is
    // recorded and nothing is saved.
    vi.spyOn(page['payments'], 'mayBegin').mockImplementation(async (toPay) => dues.push((toPay as Reply)['due']) < 0);
    await page['prceedToChange']();
    TestBed.resetTestingModule();
  }
  // The two changes differ in their day alone, and still their dues must differ.
  expect(new Set(dues).size).toBe(2);
});

it.each([
  ['is sent again while the booking stands where it stood', {}, 2],
  ['is not sent again when its day has changed', { bookingDate: '2027-03-06' }, 1],
  ['is not sent again when its shift has changed', { shiftTime: '18:00 - 23:00' }, 1],
  ['is not sent again when another booking has taken its place', { bookingId: 302 }, 1],
])('a change whose answer was lost %s', async (_, now, sent) => {
  const { opened, page } = await openPriced();
  // No answer is set for the save service, so this first try is the lost one; the second must look
  // up the reservation before it sends.
  await page['prceedToChange']();
  opened.answers['loadHallChangeRegistrationPortalApp'] = reservation(now);
  await page['prceedToChange']();
  // The count includes the first try: 1 means that nothing was sent again.
  expect(opened.requests.filter(({ serviceName }) => serviceName === SAVE)).toHaveLength(sent);
});
