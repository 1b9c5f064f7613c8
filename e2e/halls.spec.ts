/*
 * Plays the life of a hall reservation in the browser: finding a free evening, holding it,
 * applying, paying in a popup, moving it and cancelling it. The booking tests share openCalendar,
 * tickFreeEvening and fillApplication, which have to run in that order because each works on what
 * the one before left on the screen. The sandbox plays the server: its switches make a named
 * service fail, stall or answer with a given reply, and its recorded requests and state show what
 * was really sent and stored. Where time matters, the browser's clock is replaced so that a test
 * can leap over a deadline.
 */
import { Locator, Page } from '@playwright/test';
import { HOME_ULB } from '../sandbox/state';
import { rupees } from '../src/common/util/rupees';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { choose, closeAlert, form, ok } from './forms';

/**
 * The bean travels as a JSON string inside the request. A request that was not found becomes the
 * text "undefined", which JSON.parse rejects, so a missing save fails here and not in a later
 * comparison.
 */
const bean = (request: Record<string, unknown> | undefined, name: string) => JSON.parse(String(request?.[name]));

async function openMenu(page: Page, entry: string): Promise<void> {
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Hall Booking' }).click();
  await page.locator('page-dynamic-menu').getByRole('button', { name: entry, exact: true }).click();
}

/** From the menu to the calendar of the next month. */
async function openCalendar(page: Page): Promise<Locator> {
  await openMenu(page, 'Hall Reservation');
  const screen = page.locator('page-hall-booking-reg');
  await choose(page, 'Category', 'Community halls', screen);
  await choose(page, 'Hall Name', 'Town Hall', screen);
  await choose(page, 'Purpose', 'Wedding', screen);
  await checkScreen(page);
  await screen.getByRole('button', { name: 'Main floor' }).click();
  await screen.locator('.months button').nth(1).click();
  // Callers look for days right after this, so the month must have changed first, or they would
  // tick a day of the month before.
  await expect(screen.locator('.months button').nth(1)).toHaveAttribute('aria-pressed', 'true');
  return screen;
}

/** A day whose evening is free, by its number. */
async function tickFreeEvening(screen: Locator): Promise<string> {
  // The label ends with the state of the day, which is why the suffix is matched: Available here,
  // Booked in the tests that look for a taken evening.
  const day = screen.locator('[data-day][aria-label$="Available"]').first();
  await day.click();
  await screen.getByRole('checkbox', { name: '18:00 - 23:00' }).check();
  // The locator is looked up again here, so this is the ticked day only as long as a tick leaves
  // the end of its label as it was.
  return (await day.getAttribute('data-day'))!;
}

/** Who reserves, where the own name and number stand already. */
async function fillApplication(page: Page, screen: Locator): Promise<void> {
  await screen.getByLabel('Expected Number of Guests').fill('300');
  await screen.getByLabel('Building/Appartment Number').fill('Gate 2, Lake View');
  await screen.getByLabel('Area Name').fill('Old Town');
  await choose(page, 'District', 'Umrelpur', screen);
  await choose(page, 'City', 'Kirankot', screen);
  await screen.getByLabel('Pincode').fill('390046');
  await checkScreen(page);
  // The first press is meant to fail: everything but the document is filled in, so the app has to
  // ask for it and bring the upload button into view.
  await screen.getByRole('button', { name: 'Proceed', exact: true }).click();
  await expect(page.locator('ion-toast').last()).toContainText('attach');
  await expect(screen.getByRole('button', { name: 'Upload Document' })).toBeInViewport();
  await screen.getByRole('button', { name: 'Upload Document' }).click();
  // The wait starts before the click that opens the chooser; started afterwards, it could miss the
  // event.
  const chooser = page.waitForEvent('filechooser');
  await page.locator('ion-action-sheet button').nth(1).click();
  await (await chooser).setFiles({ name: 'id.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
  await expect(screen.locator('page-attachment')).toContainText('id.pdf');
}

test('a citizen books a free evening, which is taken from then on', async ({ page, sandbox }) => {
  await login(page);
  const screen = await openCalendar(page);
  const [opening] = sandbox.requests.filter((one) => one['serviceName'] === 'loadHallReservationPortalApp');
  // Sorted keys compared with toEqual allow neither a missing field nor an extra one in the
  // opening request.
  expect(Object.keys(opening).sort()).toEqual(
    ['hallRegistrationBean', 'langId', 'requestIdentifire', 'serviceName', 'ulbCode', 'userId']);
  await checkScreen(page);
  await screen.getByRole('button', { name: 'Add to List' }).click();
  await closeAlert(page, 'Please select shift first!');
  const day = await tickFreeEvening(screen);
  // A step without an answer leaves the ticks as they are.
  sandbox.switch({ serviceName: 'saveHallShortlistedShift', mode: 'broken', times: 1 });
  await screen.getByRole('button', { name: 'Add to List' }).click();
  await page.locator(ok).click();
  // The count in the label proves that the tick outlived the failed step, as nothing was ticked
  // again in between.
  await screen.getByRole('button', { name: 'Add to List (1)' }).click();
  await expect(screen.locator('page-searchlist')).toContainText(rupees(6300));
  // The hold lasts ten minutes and the countdown is already running, so any value from 00:09:59
  // down to 00:09:00 passes.
  await expect(screen.getByRole('timer')).toContainText('00:09:');
  await checkScreen(page);
  await screen.getByRole('button', { name: 'Check Availability and Proceed' }).click();
  await expect(screen.getByText('Shifts Held for You')).toBeVisible();
  await screen.getByRole('button', { name: 'Proceed', exact: true }).click();

  const guests = screen.getByLabel('Expected Number of Guests');
  // 301 and 300 stand on both sides of the hall's limit. The check runs when the field loses
  // focus, and it empties a number that is too high, so 300 has to be typed anew.
  await guests.fill('301');
  await guests.blur();
  await expect(page.locator('ion-toast').last()).toContainText('more than the hall can hold');
  await expect(guests).toHaveValue('');
  await guests.fill('300');
  await screen.getByRole('button', { name: 'Proceed', exact: true }).click();
  // Proceed with the address still empty leads to the first field that is missing.
  await expect(screen.getByLabel('Building/Appartment Number')).toBeInViewport();
  await fillApplication(page, screen);
  // The payment page opens in a window of its own, so the wait for it and the click have to start
  // together.
  const [portal] = await Promise.all([
    page.waitForEvent('popup'), screen.getByRole('button', { name: 'Proceed', exact: true }).click()]);
  await expect(portal.locator('table')).toContainText('totalFee6300');
  const saved = bean(sandbox.requests.findLast(
    (one) => one['serviceName'] === 'saveHallReservationFromMobileApp'), 'hallRegistrationBean');
  // Code 43 is the shift from 18:00 to 23:00 that was ticked. The group code is made during the
  // run, so only its type is compared.
  expect(saved).toMatchObject({
    ulbCode: HOME_ULB, hallCode: '11', shiftCodeList: ['43'], groupCode: expect.any(String), numOfGuest: '300', stateId: '11',
  });
  // selectedShortList belongs to the request that locks the shifts and must not slip into the
  // save.
  expect(saved).not.toHaveProperty('selectedShortList');
  // Paying closes the popup, and only then does the app tell the registration number.
  await Promise.all([portal.waitForEvent('close'), portal.locator('#pay').click()]);
  await closeAlert(page, /Registration Number HB\d+/);
  await expect(screen).toHaveCount(0);

  await page.locator('page-dynamic-menu').getByRole('button', { name: 'Back' }).click();
  await openCalendar(page);
  // The page was closed and opened again, and the locator finds the new one. The same month is in
  // view, so the day has the same number as when it was booked.
  await expect(screen.locator(`[data-day="${day}"]`)).toHaveAttribute('aria-label', /Booked$/);
});

test('who finds an evening taken asks to be told when it is free', async ({ page, sandbox }) => {
  // A citizen of its own gives this test a known name, which the form for the notice has to bring
  // along as Meera Rao.
  sandbox.state.addCitizen('9000000004', { fname: 'Meera', lname: 'Rao', ulbCode: HOME_ULB }, {});
  await login(page, '9000000004');
  const screen = await openCalendar(page);
  await screen.locator('[data-day][aria-label$="Booked"]').first().click();
  await expect(screen.getByRole('checkbox', { name: '18:00 - 23:00' })).toHaveCount(0);
  await screen.getByRole('button', { name: 'Notify Me' }).click();
  // The mode for notices turns the choice round: the taken shift, which had no checkbox before, is
  // now the only one offered.
  await expect(screen.getByRole('checkbox')).toHaveCount(1);
  await screen.getByRole('checkbox', { name: '18:00 - 23:00' }).check();
  await checkScreen(page);
  await screen.getByRole('button', { name: 'Select for Notice' }).click();
  await expect(screen.getByLabel('Full Name')).toHaveValue('Meera Rao');
  await checkScreen(page);
  // Without an answer the month that was in view stays, with what was known of it.
  sandbox.switch({ serviceName: 'saveHallShortlistedShift', mode: 'broken', times: 1 });
  await screen.getByRole('button', { name: 'Go Back' }).click();
  await page.locator(ok).click();
  // Going back asks the server for the calendar again. When that fails, the second month has to
  // stay pressed and its booked days have to stay usable, which the next steps try out.
  await expect(screen.locator('.months button').nth(1)).toHaveAttribute('aria-pressed', 'true');
  await screen.locator('[data-day][aria-label$="Booked"]').first().click();
  await screen.getByRole('button', { name: 'Notify Me' }).click();
  await screen.getByRole('checkbox', { name: '18:00 - 23:00' }).check();
  await screen.getByRole('button', { name: 'Select for Notice' }).click();
  await screen.getByRole('button', { name: 'Save for Notice' }).click();
  await expect(page.locator('ion-alert')).toContainText('We will tell you');
  await expect(screen).toHaveCount(0);
});

test('a removed shift is not locked, and shifts that nobody locks in time are let go', async ({ page, sandbox }) => {
  await login(page);
  const screen = await openCalendar(page);
  const day = Number(await tickFreeEvening(screen));
  // The arrow key moves the focus to the following day, and the shifts shown are then those of
  // that day. Ticking one there gives two ticks on neighbouring days.
  await screen.locator(`[data-day="${day}"]`).press('ArrowRight');
  await expect(screen.locator(`[data-day="${day + 1}"]`)).toBeFocused();
  await screen.getByRole('checkbox').first().check();
  // Other months keep the ticks of this one.
  await screen.locator('.months button').nth(2).click();
  await expect(screen.locator('.ticked')).toHaveCount(0);
  await screen.locator('.months button').nth(1).click();
  await expect(screen.locator('.ticked')).toHaveCount(2);
  // The clock is replaced before the shifts are listed, because that step starts the countdown
  // which the test later has to outrun.
  await page.clock.install();
  await screen.getByRole('button', { name: 'Add to List (2)' }).click();
  await screen.getByRole('button', { name: 'REMOVE' }).first().click();
  await page.locator('ion-alert').getByText('Yes').click();
  // Wait for the row to go before locking, or the lock could still be sent with both shifts.
  await expect(screen.getByRole('button', { name: 'REMOVE' })).toHaveCount(1);
  await screen.getByRole('button', { name: 'Check Availability and Proceed' }).click();
  await expect(screen.getByText('Shifts Held for You')).toBeVisible();
  const locked = sandbox.requests.findLast((one) => one['serviceName'] === 'getFinalAvailabilityAndLockPortalApp');
  // The shifts are sent as one text joined by semicolons, so one part means that the removed shift
  // was left out.
  expect((locked!['hallRegistrationBean'] as Record<string, string>)['selectedShortList'].split(';')).toHaveLength(1);
  await screen.getByRole('button', { name: 'Proceed', exact: true }).click();
  await expect(screen.getByLabel('Applicant Name')).toBeVisible();
  // One second more than the ten minutes of the hold. The form is already open by then, and the
  // citizen has to land on the calendar again.
  await page.clock.fastForward('10:01');
  await closeAlert(page, 'no longer held');
  await expect(screen.locator('table')).toBeVisible();
});

test('nobody pays for shifts that have gone', async ({ page, sandbox }) => {
  await login(page);
  const screen = await openCalendar(page);
  const proceed = screen.getByRole('button', { name: 'Proceed', exact: true });
  // The message carries markup on purpose: the screen must show "This shift is already booked" as
  // plain words, without the tags.
  const gone = { Result: '1', mainMessage: 'This shift is <b>already booked</b>', hbShortlistedTempBeanList: [] };
  const hold = async () => {
    await tickFreeEvening(screen);
    await screen.getByRole('button', { name: 'Add to List (1)' }).click();
    await screen.getByRole('button', { name: 'Check Availability and Proceed' }).click();
  };
  const expectNoWayOn = async () => {
    await expect(screen.getByText('This shift is already booked')).toBeVisible();
    await expect(screen.getByText('Shifts Held for You')).toHaveCount(0);
    await expect(screen.getByLabel('Applicant Name')).toHaveCount(0);
    // A list given to toHaveText fixes the number of buttons too, so a leftover Proceed beside Go
    // Back would fail.
    await expect(screen.locator('ion-footer button')).toHaveText(['Go Back']);
    await checkScreen(page);
  };
  // The shift is lost at two different moments: first when the lock is asked for, and later, with
  // the lock granted, when the application form is loaded. Both must end on the same screen.
  sandbox.switch({ serviceName: 'getFinalAvailabilityAndLockPortalApp', mode: 'reply', reply: gone, times: 1 });
  await hold();
  await expectNoWayOn();
  await screen.getByRole('button', { name: 'Go Back' }).click();
  // hold ticks a day of the month in view, so the second month is chosen again after going back.
  await screen.locator('.months button').nth(1).click();
  sandbox.switch({ serviceName: 'loadHallBookingRegistrationFormPortalApp', mode: 'reply', reply: gone, times: 1 });
  await hold();
  await expect(screen.getByText('Shifts Held for You')).toBeVisible();
  await proceed.click();
  await expectNoWayOn();
  expect(sandbox.requests.map((one) => one['serviceName'])).not.toContain('saveHallReservationFromMobileApp');
});

test('who goes away from held shifts gives them back', async ({ page, sandbox }) => {
  await login(page);
  const screen = await openCalendar(page);
  // Counts the held rows in the server's own state, because the screen could look right while a
  // hold lives on there.
  const held = () => [...sandbox.state.all('hallHold').values()].flatMap((hold) => hold['rows']).length;
  const hold = async () => {
    await tickFreeEvening(screen);
    await screen.getByRole('button', { name: 'Add to List (1)' }).click();
    await expect(screen.getByRole('timer')).toBeVisible();
    // A plain check is enough, as the countdown is only seen once the server has answered.
    expect(held()).toBe(1);
  };
  await hold();
  await screen.getByRole('button', { name: 'Go Back' }).click();
  await expect(screen.locator('table')).toBeVisible();
  expect(held()).toBe(0);
  await screen.locator('.months button').nth(1).click();
  await hold();
  await screen.getByRole('button', { name: 'Back', exact: true }).click();
  await screen.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(screen).toHaveCount(0);
  // Leaving the page altogether does not show when the server has let go, so the count is polled
  // instead of read once.
  await expect.poll(held).toBe(0);
});

test('a reservation whose answer was lost is made once, whether it had arrived or not', async ({ page, sandbox }) => {
  // Replaced before the login, so that the app's timeouts run on this clock and a lost answer need
  // not be waited for in real time.
  await page.clock.install();
  await login(page);
  const screen = await openCalendar(page);
  await tickFreeEvening(screen);
  await screen.getByRole('button', { name: 'Add to List (1)' }).click();
  await screen.getByRole('button', { name: 'Check Availability and Proceed' }).click();
  const proceed = screen.getByRole('button', { name: 'Proceed', exact: true });
  await proceed.click();
  await fillApplication(page, screen);
  sandbox.switch({ serviceName: 'saveHallReservationFromMobileApp', mode: 'broken', times: 1 });
  await proceed.click();
  await closeAlert(page, 'may have arrived');
  await proceed.click();
  await expect(page.locator('ion-alert')).toContainText('not known whether your reservation was saved');
  // The sandbox starts with one reservation, so 1 means that the broken request stored nothing,
  // though the app cannot know that and has to ask.
  expect(sandbox.state.all('hall').size).toBe(1);
  sandbox.switch({ serviceName: 'saveHallReservationFromMobileApp', mode: 'lost', times: 1 });
  await page.locator('ion-alert').getByText('Yes').click();
  // The request must be on its way before the clock leaps, or the leap would be over before the
  // wait for the answer began.
  await expect.poll(() => sandbox.requests.at(-1)!['serviceName']).toBe('saveHallReservationFromMobileApp');
  await page.clock.fastForward('00:21');
  await closeAlert(page, 'may have arrived');
  await expect(screen.getByLabel('Area Name')).toHaveValue('Old Town');
  // A lost answer differs from a broken request: the server has stored the reservation, 1 + 1 = 2,
  // and only the reply is missing.
  await expect.poll(() => sandbox.state.all('hall').size).toBe(2);
  await proceed.click();
  await closeAlert(page, /check My Requests.*not paid yet/);
  await expect(screen).toHaveCount(0);
  // Still 2 after another press: the app found the stored reservation and did not make a second
  // one.
  expect(sandbox.state.all('hall').size).toBe(2);
});

test('a booking moves to a free day once its price is paid', async ({ page, sandbox }) => {
  await login(page);
  await openMenu(page, 'Change Reservation Date');
  await form(page).getByLabel('Registration No.').fill('HB1');
  await form(page).getByRole('button', { name: /Submit|Search/ }).click();
  await page.locator(ok).click();
  const screen = page.locator('page-hall-booking-change');
  await screen.getByRole('button', { name: 'Next' }).click();
  await expect(page.locator('ion-toast').last()).toContainText('Please select shift first!');
  await screen.getByRole('button', { name: 'Select' }).first().click();
  await checkScreen(page);
  await screen.getByRole('button', { name: 'Next' }).click();
  const inDays = (days: number) => new Date(Date.now() + days * 86_400_000);
  // The 15th and Saturdays are passed over. Of three days in a row at most one is a Saturday and
  // one the 15th, so one is left: if day 50 is Saturday the 14th, day 51 is the 15th and day 52 is
  // taken.
  const free = [50, 51, 52].map(inDays).find((day) => day.getDate() !== 15 && day.getDay() !== 6)!;
  // Built from the local parts of the date, since toISOString would give the day in UTC, which can
  // be another one. Months count from 0, hence the 1 added.
  const text = [free.getFullYear(), free.getMonth() + 1, free.getDate()].map((part) => String(part).padStart(2, '0')).join('-');
  await screen.getByLabel('New Booking Date').fill(text);
  sandbox.switch({ serviceName: 'getAvailabilityOfHallByAjax', mode: 'broken', times: 1 });
  await screen.getByLabel('New Shift Time').selectOption('18:00 - 23:00');
  await page.locator(ok).click();
  // A failed question about the shift is no permission: the way on stays shut until a second try
  // says Available.
  await expect(screen.getByRole('button', { name: 'Next' })).toHaveCount(0);
  await screen.getByRole('button', { name: 'Ask again' }).click();
  await expect(screen.getByRole('status')).toContainText('Available');
  await checkScreen(page);
  await screen.getByRole('button', { name: 'Next' }).click();
  await expect(screen).toContainText(`Net Amount${rupees(2200)}`);
  await checkScreen(page);
  const [portal] = await Promise.all([
    page.waitForEvent('popup'), screen.getByRole('button', { name: 'Proceed to Change' }).click()]);
  await expect(portal.locator('table')).toContainText('netAmount2200');
  await Promise.all([portal.waitForEvent('close'), portal.locator('#pay').click()]);
  await closeAlert(page, 'If you have not paid yet');
  await expect(screen).toHaveCount(0);
  const { hbBookingDtlsBeanList: bookings } = sandbox.state.find('hall', 'HB1', 'no reservation');
  // A list in toMatchObject must have the same length, so the old booking 301 is gone, 302 is
  // untouched and the new one stands last.
  expect(bookings).toMatchObject([{ bookingId: '302' }, { bookingDate: text, shiftCode: '43' }]);
});

test('one of two bookings is cancelled, with the refund in view', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'hallbookingmenu', 'page-hallbooking-menu');
  await menu.getByRole('button', { name: 'Cancel Hall Reservation' }).click();
  const search = page.locator('page-hall-booking-cancel-search');
  await search.getByLabel('Registeration No.').fill('HB1');
  await search.getByLabel('Registeration No.').blur();
  await search.getByRole('button', { name: 'Search' }).click();
  const screen = page.locator('page-hall-booking-cancel');
  await screen.getByRole('button', { name: 'Select' }).last().click();
  await checkScreen(page);
  await screen.getByRole('button', { name: 'Next' }).click();
  // Only the chosen booking goes on to this step, so the amount checked next is the refund for
  // that one alone.
  await expect(screen.locator('article')).toHaveCount(1);
  await expect(screen.locator('article')).toContainText(rupees(2400));
  await expect(screen.locator('article')).toContainText(/\d{4}-\d\d-\d\d/);
  await screen.getByLabel('Reason for Cancellation').fill('Other plans');
  // The first Back only warns. The reason must still be there, since the citizen may decide to
  // stay.
  await page.goBack();
  await expect(page.locator('ion-toast').last()).toContainText('will be cleared');
  await expect(screen.getByLabel('Reason for Cancellation')).toHaveValue('Other plans');
  await checkScreen(page);
  await screen.getByRole('button', { name: 'Cancel Reservation' }).click();
  await expect(page.locator('ion-alert')).toContainText('Saved Successfully');
  await expect(screen).toHaveCount(0);
  expect(sandbox.state.find('hall', 'HB1', 'no reservation')['hbBookingDtlsBeanList']).toMatchObject([{ bookingId: '301' }]);

  // What has no bookings left leads no further.
  sandbox.state.find('hall', 'HB1', 'no reservation')['hbBookingDtlsBeanList'] = [];
  // The alert is closed only now, with the bookings already emptied, so the search below meets a
  // reservation that exists but has nothing to cancel.
  await page.locator(ok).click();
  await search.getByRole('button', { name: 'Search' }).click();
  await expect(screen).toContainText('No Record Found !!!');
  await expect(screen.getByRole('button', { name: 'Next' })).toHaveCount(0);
  await checkScreen(page);
});
