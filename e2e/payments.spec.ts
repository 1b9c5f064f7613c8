/*
 * Drives the app in a browser against a sandbox server and follows a due from linking, through the
 * payment page, to the receipt. Registrations get in through the form (tie) or straight into the
 * sandbox state (link), which must happen before the dues are opened. A tap on a due opens the
 * portal in a second window, and once that window has closed the app asks for the dues again, so
 * the tests wait for the close first and then look at the cards. Failures and delays are armed
 * with sandbox.switch before the step that sends the request, and sandbox.requests shows what was
 * asked.
 */
import { Page } from '@playwright/test';
import { Sandbox } from '../sandbox/server';
import { checkScreen, expect, login, openedBy, test } from './app';

async function tab(page: Page, name: string): Promise<void> {
  await page.locator('page-tabs > nav').getByText(name).click();
}

/**
 * Pages left behind stay in the document, marked as hidden, so the field is looked for on the
 * visible page alone; otherwise a field of the same name on an earlier page could match too. The
 * wait for the list to go keeps the next click from landing on it.
 */
async function choose(page: Page, field: string, option: string): Promise<void> {
  await page.locator('.ion-page:not(.ion-page-hidden) app-field', { hasText: field }).getByRole('button').click();
  const list = page.locator('page-searchdd');
  await list.getByText(option, { exact: true }).click();
  await expect(list).toHaveCount(0);
}

/**
 * Fits alerts with a single button: the click fails when the locator matches several. The text is
 * checked first, so an unexpected alert ends the test here instead of being dismissed. Waiting for
 * it to go matters because an open alert covers the page.
 */
async function closeAlert(page: Page, text: string): Promise<void> {
  await expect(page.locator('ion-alert')).toContainText(text);
  await page.locator('ion-alert button').click();
  await expect(page.locator('ion-alert')).toHaveCount(0);
}

/** Registrations that the citizen has tied to the profile, in this order. */
function link({ state }: Sandbox, ...numbers: string[]): void {
  // The first pattern that matches decides, so the catch-all has to stay last.
  // 'KRK-MR-2026-000001' passes the first three and gets 1200001, while '4600101' falls through to
  // 1400001. An empty number would match none of them and fail at the index.
  const kinds = [[/^PEC/, '1002'], [/NSE/, '1110004'], [/^WD/, '1500002'], [/-MR-/, '1200001'], [/./, '1400001']] as const;
  numbers.forEach((regNo) => state.keep('link', regNo, {
    userId: '700001', regNo, applicationId: kinds.find(([pattern]) => pattern.test(regNo))![1] }));
}

/**
 * Returns as soon as the form is sent. The answer arrives as an alert, which the caller has to
 * close before it goes on.
 */
async function tie(page: Page, kind: string, number: string): Promise<void> {
  await choose(page, 'Application Name', kind);
  await page.locator('page-linkdelink input[formcontrolname=regNo]').fill(number);
  await page.locator('page-linkdelink button[type=submit]').click();
}

/** A due whose payment page was open a short time ago. */
async function payAgain(page: Page): Promise<void> {
  // The due has to be tapped before this is called. Checking the text first makes sure that it is
  // the question about an earlier payment that gets answered, and not some other alert.
  const question = page.locator('ion-alert');
  await expect(question).toContainText('“Receipts” on the home screen');
  await question.getByRole('button', { name: 'Pay Now' }).click();
}

test('a linked property is paid, leaves the dues, and its receipt opens', async ({ page, sandbox }) => {
  await login(page);
  await tab(page, 'My Services');
  await tie(page, 'Property Tax Payment', '4600101');
  await closeAlert(page, 'processed successfully');
  // The number is typed with a space after it and must still be accepted; the two articles
  // expected below depend on it.
  await tie(page, 'Water Drainage Payment', 'WD46202600000001 ');
  await closeAlert(page, 'processed successfully');
  await expect(page.locator('page-linkdelink article')).toHaveCount(2);
  await checkScreen(page);

  await tab(page, 'Home');
  await page.getByText('Quick Payment').click();
  const dues = page.locator('page-makepayment');
  await expect(dues.locator('article').first()).toContainText('₹ 1,840');
  await checkScreen(page);

  // Leaving without paying changes nothing.
  const tap = () => dues.locator('article').first().getByText('Pay Now').click();
  // The act is already running when it is passed in. That works because nothing is awaited before
  // waitForEvent, so the listener is in place before the popup can be reported. An await put ahead
  // of it could miss the window.
  const pay = async (act: Promise<void>, button: string) => {
    const [portal] = await Promise.all([page.waitForEvent('popup'), act]);
    // Each table row reads as the field name and its value with nothing between, hence
    // 'tenementNumber' directly followed by '4600101'.
    await expect(portal.locator('table')).toContainText('tenementNumber4600101');
    await expect(portal.locator('table')).toContainText('amountPayable1,840');
    await Promise.all([portal.waitForEvent('close'), portal.locator(button).click()]);
  };
  await pay(tap(), '#leave');
  // The first request came from opening the dues, the second from the closed portal. Only after
  // that second one does a count of two cards say something about leaving without payment.
  await expect.poll(() => sandbox.requests.filter((one) => one['serviceName'] === 'PORTAL_GET_USER_DUES').length).toBe(2);
  await expect(dues.locator('article')).toHaveCount(2);
  await page.locator('ion-toast', { hasText: '“Receipts” on the home screen' }).getByRole('button').click();
  await tap();
  await page.locator('ion-alert').getByRole('button', { name: 'Cancel' }).click();
  await tap();
  // Cancel has not used up the question: the next tap raises it again, and this time it is
  // answered with Pay Now.
  await pay(payAgain(page), '#pay');
  await expect(dues.locator('article')).toHaveCount(1);
  await expect(dues.locator('article')).toContainText('₹ 960.50');

  await dues.locator('.page-back').click();
  // Armed before the tab is tapped, since opening the screen sends the request. It holds for one
  // answer, so 'Try again' gets the real history.
  sandbox.switch({ serviceName: 'PG_GET_TXN_HISTORY', mode: 'refuse', times: 1 });
  await tab(page, 'Receipts');
  const history = page.locator('page-paymenthistory');
  await closeAlert(page, 'There is an error');
  // A failed load must not look like an empty history, or the citizen would take the payment for
  // lost.
  await expect(history.getByText('No Record Found')).toBeHidden();
  // A payment that never reached a gateway names none.
  sandbox.state.all('transaction').forEach((payment) => (payment['merchantName'] = null));
  await history.getByRole('button', { name: 'Try again' }).click();
  await expect(history.locator('article')).toContainText('PENDING');
  // This canned answer is used once and leaves the stored payment as it was, so the app reports it
  // as pending. The next check reaches the sandbox's own answer.
  sandbox.switch({ serviceName: 'PG_CHECK_PAYMENT_STATUS', mode: 'reply', reply: { Result: '1', checked: true }, times: 1 });
  await history.getByText('Check Status').click();
  await closeAlert(page, 'still pending');
  // The merchant name was set to null in the state above, and the request has to carry it as an
  // empty string.
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'PG_CHECK_PAYMENT_STATUS')).toMatchObject({ merchantName: '' });
  // The server has checked it, and its answer was lost.
  sandbox.state.all('transaction').forEach((payment) => (payment['paymentStatus'] = '1'));
  await history.getByText('Check Status').click();
  await expect(history.locator('article')).toContainText('SUCCESS');
  await checkScreen(page);
  expect(await openedBy(history.getByText('Download Receipt'))).toMatch(/^%PDF/);
});

test('quick pay finds a due by its number and carries all of it to the portal', async ({ page }) => {
  await login(page);
  await page.getByText('Quick Payment').click();
  await page.locator('page-makepayment ion-footer button').click();
  const quick = page.locator('page-quickpay');
  await choose(page, 'Type of application', 'Property Tax Payment');
  const search = quick.getByRole('button', { name: 'Search' });
  // Four digits keep the search disabled; the seven of '4600999' enable it, although no such
  // number is found.
  await quick.locator('input[formcontrolname=tenementNumber]').fill('4600');
  await expect(search).toBeDisabled();
  await quick.locator('input[formcontrolname=tenementNumber]').fill('4600999');
  await search.click();
  await closeAlert(page, 'No record was found');
  await quick.locator('input[formcontrolname=tenementNumber]').fill('4600101');
  await search.click();
  await expect(quick.locator('details[open]')).toHaveCount(1);
  await checkScreen(page);
  const [portal] = await Promise.all([page.waitForEvent('popup'), quick.getByText('Make Payment').click()]);
  // The comma and the ampersand show that the address arrives whole: an unescaped '&' in a query
  // string would cut it off after 'Verma'.
  await expect(portal.locator('table')).toContainText('propertyAddress12 Lake View, Verma & Sons');
  // The first and the last row are compared in full, which pins both the values and the places of
  // these two fields.
  await expect(portal.locator('tr').first()).toHaveText('actionFlagdoHandlePtPayment');
  await expect(portal.locator('tr').last()).toHaveText('pagedispstatic');
  await Promise.all([portal.waitForEvent('close'), portal.locator('#pay').click()]);
  // It is asked what is owed now.
  await closeAlert(page, 'Nothing is due on this number');
  await expect(quick.locator('.found')).toHaveCount(0);
});

test('more dues follow when the end of the list is reached, the largest first', async ({ page, sandbox }) => {
  // The order matters. Five cards come first, so 'PEC0460001' and '4600103' wait for the second
  // load, and the former, with 2,500 the largest due, then has to go above cards that are already
  // shown.
  link(sandbox, '4600102', 'KRK-MR-2026-000001', 'KRK/NSE/2026/01', 'WD46202600000001', '4600101', 'PEC0460001', '4600103');
  // On a screen this small the end of the list lies out of view, so the second load waits for the
  // scroll below.
  await page.setViewportSize({ width: 360, height: 640 });
  await login(page);
  await page.getByText('Quick Payment').click();
  const dues = page.locator('page-makepayment');
  const cards = dues.locator('article');
  await expect(cards).toHaveCount(5);
  const plot = cards.filter({ hasText: '4600102' });
  const place = async () => Math.round((await plot.boundingBox())!.y);
  // The delay leaves time to measure the card after the scroll and before the new rows arrive.
  // Without it the position could be taken when the list has already moved.
  sandbox.switch({ serviceName: 'PORTAL_GET_USER_DUES', mode: 'slow', ms: 1500, times: 1 });
  await dues.locator('app-endless').scrollIntoViewIfNeeded();
  const before = await place();
  // The moment in which cards that have moved take no taps is over before anybody can look.
  await page.evaluate(`{
    const { animate } = Element.prototype;
    Element.prototype.animate = function (frames, time) {
      return animate.call(this, frames, this.localName === 'article' ? 1e6 : time);
    };
  }`);
  await expect(cards).toHaveCount(7);
  await expect(cards.first()).toContainText('₹ 2,500');
  await expect(cards.last()).toContainText('No dues pending');
  // One has come above: the card in view stays under the thumb.
  await expect.poll(place).toBe(before);
  // The stretched animation, 1e6 milliseconds for articles alone, keeps the blocked state long
  // enough to be seen. The card that kept its place on the screen must take taps even then, while
  // the last one must not.
  await expect(plot).toHaveCSS('pointer-events', 'auto');
  await expect(cards.last()).toHaveCSS('pointer-events', 'none');
  await expect(dues.locator('app-endless')).toHaveCount(0);

  // A search goes on in the rows that come.
  await page.setViewportSize({ width: 390, height: 844 });
  await dues.locator('.page-back').click();
  await page.getByText('Quick Payment').click();
  await expect(cards).toHaveCount(5);
  // Of the first five rows only '4600102' and '4600101' match. The third card is '4600103', so the
  // search must have fetched the remaining rows as well.
  await dues.getByRole('searchbox').fill('46001');
  await expect(cards).toHaveCount(3);
  await expect(cards.first()).toContainText('₹ 1,840');
});

test('what was paid, or may have been, can\'t be paid again', async ({ page, sandbox }) => {
  await login(page);
  await tab(page, 'My Services');
  await tie(page, 'Property Tax Payment', '4600101');
  await closeAlert(page, 'processed successfully');
  await tab(page, 'Home');
  await page.getByText('Quick Payment').click();
  const dues = page.locator('page-makepayment');
  const payButton = dues.locator('article').getByText('Pay Now');

  // One payment page at a time, whichever screen asks for it.
  const opened: unknown[] = [];
  // Collects each popup, so that the second tap, made while the first page is open, can be shown
  // to have opened nothing. The count is read after the portal has closed, when a late window
  // would have had time to appear.
  page.on('popup', (popup) => opened.push(popup));
  const [portal] = await Promise.all([page.waitForEvent('popup'), payButton.click()]);
  await payButton.click();
  await Promise.all([portal.waitForEvent('close'), portal.locator('#leave').click()]);
  await expect(payButton).toBeVisible();
  expect(opened).toHaveLength(1);

  // Paid by its number, while the list of dues lies below.
  await dues.locator('ion-footer button').click();
  const quick = page.locator('page-quickpay');
  await choose(page, 'Type of application', 'Property Tax Payment');
  await quick.locator('input[formcontrolname=tenementNumber]').fill('4600101');
  await quick.getByRole('button', { name: 'Search' }).click();
  await quick.getByText('Make Payment').click();
  // The question comes up here too, although the earlier page was opened from the list of dues:
  // what counts is the due, not the screen it is paid from.
  const [second] = await Promise.all([page.waitForEvent('popup'), payAgain(page)]);
  await Promise.all([second.waitForEvent('close'), second.locator('#pay').click()]);
  await closeAlert(page, 'Nothing is due on this number');
  // Going back loads the dues again, and this makes that load fail. The old card must then
  // disappear, because its Pay Now would offer a due that has just been paid.
  sandbox.switch({ serviceName: 'PORTAL_GET_USER_DUES', mode: 'broken', times: 1 });
  await quick.locator('.page-back').click();
  await closeAlert(page, 'There is an error');
  await expect(payButton).toBeHidden();
  await dues.getByRole('button', { name: 'Try again' }).click();
  await expect(dues.getByText('Nothing is due on what you have linked')).toBeVisible();
});

test('whatever has become of other payment pages, the one that opens is that of the tapped due', async ({ page, context, sandbox }) => {
  const due = { property: '4600101', tax: 'PEC0460001', water: 'WD46202600000001', plot: '4600102' };
  link(sandbox, ...Object.values(due));
  await login(page);
  await page.getByText('Quick Payment').click();
  const cards = page.locator('page-makepayment article');
  await expect(cards).toHaveCount(4);
  const tap = (number: string) => cards.filter({ hasText: number }).getByText('Pay Now').click();
  const windows: Page[] = [];
  // Counts windows over the whole test, and the lengths checked below rest on that: tax, property,
  // tax again, water and plot make five. Blocked attempts and returns to an open page add none.
  context.on('page', (opened) => windows.push(opened));
  /** The window that the tap, or the answer to its question, has opened. */
  const opened = async (act: Promise<void>, ...shown: string[]) => {
    // As with the payment above, the act has already started, so the wait must be set up without
    // an await before it.
    const [portal] = await Promise.all([page.waitForEvent('popup'), act]);
    for (const text of shown) {
      await expect(portal.locator('table')).toContainText(text);
    }
    // The payment page must have no way back into the app's window, so the app has to notice for
    // itself that the page has closed.
    expect(await portal.evaluate('window.opener')).toBeNull();
    return portal;
  };
  /** Its page is there already, which is said for three seconds: a busy machine may miss them. */
  const tapOpen = (number: string) => expect(async () => {
    await tap(number);
    await expect(page.locator('ion-toast', { hasText: 'open already' })).toBeVisible({ timeout: 5000 });
  }).toPass();
  const question = page.locator('ion-alert');
  const leave = () => question.getByRole('button', { name: 'Leave it' }).click();

  // Open.
  const tax = await opened(tap(due.tax), due.tax, 'payableAmount2500');
  await tap(due.property);
  await expect(question).toContainText(`${due.tax}, ₹ 2,500 is still open`);
  await expect(question).toContainText(`pay Property Tax ${due.property}, ₹ 1,840`);
  // Going on there closes the question and leaves the tax page as it is; the same tap then raises
  // the question again.
  await question.getByRole('button', { name: 'Go on there' }).click();
  await expect(question).toHaveCount(0);
  await tap(due.property);
  const property = await opened(leave(), due.property, 'amountPayable1,840');
  // Leaving has closed the tax page and opened one for the property: two windows so far, one of
  // them still open.
  expect([tax.isClosed(), windows.length]).toEqual([true, 2]);

  // Reloaded: it is the same page, and closes as it would have.
  await property.reload();
  await tapOpen(due.property);
  expect(windows).toHaveLength(2);
  await Promise.all([property.waitForEvent('close'), property.locator('#pay').click()]);
  await expect(cards).toHaveCount(3);

  // Closed by hand.
  await tap(due.tax);
  await (await opened(payAgain(page), 'payableAmount2500')).close();
  // Three cards were there before the window was closed, so their number alone proves nothing. The
  // fourth request shows that the app has noticed the close, and the cards are counted after it.
  await expect.poll(() => sandbox.requests.filter((one) => one['serviceName'] === 'PORTAL_GET_USER_DUES').length).toBe(4);
  await expect(cards).toHaveCount(3);

  // Blocked.
  await page.evaluate('window.mayOpen = window.open; window.open = () => null');
  await tap(due.tax);
  await payAgain(page);
  // A null from window.open is what a blocked popup gives. The app answers with an offer in a
  // toast, which has to go once another payment page opens.
  await expect(page.locator('ion-toast.offer')).toBeVisible();
  await page.evaluate('window.open = window.mayOpen');
  const water = await opened(tap(due.water), due.water, 'payAmount960.50');
  await expect(page.locator('ion-toast.offer')).toHaveCount(0);

  // At a bank, whose page the app can't close: it is left, and still there for its own due.
  const payment = water.url();
  // The address of the payment page was saved just before, as the window needs it to return from
  // the bank.
  await context.route('http://bank.example/', (route) => route.fulfill({ contentType: 'text/html', body: 'Bank' }));
  await water.evaluate('location.href = "http://bank.example/"');
  await expect(water.getByText('Bank')).toBeVisible();
  await tap(due.plot);
  const plot = await opened(leave(), due.plot, 'amountPayable75');
  // The water page survived being left and is recognised by its due, so this tap must not open a
  // sixth window.
  await tapOpen(due.water);
  expect(windows).toHaveLength(5);
  // Coming back with 'paid=1' settles the due, and the page closes itself. The wait starts
  // together with the navigation, as the close may follow at once.
  await Promise.all([water.waitForEvent('close'), water.evaluate(`location.href = "${payment}&paid=1"`)]);
  await expect(cards).toHaveCount(2);
  await Promise.all([plot.waitForEvent('close'), plot.locator('#pay').click()]);
  await expect(cards).toHaveCount(1);
  await expect(cards).toContainText('₹ 2,500');
});

test('a bank that cuts its page off from the app can still be paid, once', async ({ page, context, sandbox }) => {
  await login(page);
  await tab(page, 'My Services');
  await tie(page, 'Property Tax Payment', '4600101');
  await closeAlert(page, 'processed successfully');
  await tab(page, 'Home');
  await page.getByText('Quick Payment').click();
  const cards = page.locator('page-makepayment article');
  const asked = () => sandbox.requests.filter((one) => one['serviceName'] === 'PORTAL_GET_USER_DUES').length;
  const [portal] = await Promise.all([page.waitForEvent('popup'), cards.getByText('Pay Now').click()]);
  const payment = new URL(portal.url());
  // This header makes the browser cut the link between the two windows, and to the app its handle
  // then looks closed although the page is still there.
  await context.route('**/bank', (route) => route.fulfill({
    contentType: 'text/html', body: 'Bank', headers: { 'Cross-Origin-Opener-Policy': 'same-origin' },
  }));
  await portal.goto(`${sandbox.address}/bank`);
  // To the app the page has gone now; the citizen pays there all the same, and comes back.
  await expect.poll(asked).toBe(2);
  await expect(cards).toHaveCount(1);
  await portal.goto(`${payment}&paid=1`);
  // The app can no longer see this window close, so its own return to the front has to make it ask
  // again.
  await page.evaluate('void dispatchEvent(new Event("focus"))');
  await expect(page.locator('page-makepayment')).toContainText('Nothing is due on what you have linked');
});

test('what was paid on another phone goes when the app comes back to the front', async ({ page, context, sandbox }) => {
  link(sandbox, '4600102', 'KRK-MR-2026-000001', 'WD46202600000001', '4600101', 'PEC0460001', '4600103');
  await login(page);
  await page.getByText('Quick Payment').click();
  const cards = page.locator('page-makepayment article');
  await page.locator('page-makepayment app-endless').scrollIntoViewIfNeeded();
  await expect(cards).toHaveCount(6);
  const button = (number: string) => cards.filter({ hasText: number }).getByRole('button');
  await button('KRK-MR').scrollIntoViewIfNeeded();
  await button('KRK-MR').focus();
  const place = async () => (await button('KRK-MR').boundingBox())!.y;
  const before = await place();
  const windows: Page[] = [];
  context.on('page', (opened) => windows.push(opened));
  const comeBack = async () => {
    // Waits for the request and not for its answer. The steps after it can therefore act while the
    // answer is still on its way. The listener is set before the event, or a quick request would
    // be missed.
    const asked = page.waitForRequest((one) => !!one.postData()?.includes('PORTAL_GET_USER_DUES'));
    await page.evaluate('void dispatchEvent(new Event("focus"))');
    await asked;
  };

  // Whoever reads goes on reading.
  sandbox.state.keep('paid', '1002 PEC0460001', {});
  // The state keeps a payment under application number, space and registration number, as in '1002
  // PEC0460001'. Delaying the answers opens a gap in which the loading sign can be looked for.
  sandbox.switch({ serviceName: 'PORTAL_GET_USER_DUES', mode: 'slow', ms: 500, times: 2 });
  await comeBack();
  // count() looks once and doesn't retry. An expect with toHaveCount(0) would wait until a loading
  // sign had gone and pass all the same.
  expect(await page.locator('ion-loading').count()).toBe(0);
  await expect(cards).toHaveCount(5);
  // The paid due, 2,500, stood above this card. The list has to make up for the lost height,
  // within two pixels, and keep the focus on the same button.
  await expect.poll(async () => Math.abs(await place() - before)).toBeLessThan(2);
  await expect(button('KRK-MR')).toBeFocused();

  // Whoever taps waits until it is known what is owed.
  sandbox.state.keep('paid', '1400001 4600102', {});
  sandbox.switch({ serviceName: 'PORTAL_GET_USER_DUES', mode: 'slow', ms: 1500, times: 1 });
  await comeBack();
  // Tapped while the answer is held back for 1500 ms. By then this due is paid, so the tap must
  // end with the card gone and no window.
  await button('4600102').click();
  await expect(cards).toHaveCount(4);

  // Without an answer it is not known: the tap asks once more.
  sandbox.state.keep('paid', '1400001 4600101', {});
  sandbox.switch({ serviceName: 'PORTAL_GET_USER_DUES', mode: 'broken', times: 1 });
  await comeBack();
  await button('4600101').click();
  await expect(cards).toHaveCount(3);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  // Neither of the two taps on paid dues may have opened a window.
  expect(windows).toEqual([]);

  // Nor is it paid when that turns out while the question stands there.
  const [portal] = await Promise.all([page.waitForEvent('popup'), button('WD').click()]);
  await portal.close();
  await page.locator('ion-toast', { hasText: '“Receipts” on the home screen' }).getByRole('button').click();
  await expect(cards).toHaveCount(3);
  await button('WD').click();
  await expect(page.locator('ion-alert')).toBeVisible();
  sandbox.state.keep('paid', '1500002 WD46202600000001', {});
  await comeBack();
  // The question was raised before the payment became known. Pay Now must still go by the newer
  // answer: the card goes, and the count stays at the one window opened earlier.
  await payAgain(page);
  await expect(cards).toHaveCount(2);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  expect(windows).toHaveLength(1);
});

test('dues load by themselves after a login that was asked for during a payment', async ({ page, sandbox }) => {
  link(sandbox, '4600101');
  await page.goto('/');
  // Installed before the login, so that timers started by it run on a clock the test can move.
  await page.clock.install();
  await login(page);
  await page.getByText('Quick Payment').click();
  const cards = page.locator('page-makepayment article');
  const [portal] = await Promise.all([page.waitForEvent('popup'), cards.getByText('Pay Now').click()]);
  // Armed after the first login, which would otherwise use it up. Moving the clock on by 30
  // minutes and 5 seconds makes the app log in again by itself, and that attempt is refused.
  sandbox.switch({ serviceName: 'DO_LOGIN_FROM_MOBILE', mode: 'refuse', times: 1 });
  await page.clock.fastForward('30:05');
  await closeAlert(page, 'There is an error');
  const screen = page.locator('app-login:not(.ion-page-hidden)');
  await expect(screen.locator('input[formcontrolname=userName]')).toHaveValue('9000000001');
  // The portal closes while the login screen is in front, so the dues can't be shown yet. They
  // have to be there after the login without another tap.
  await Promise.all([portal.waitForEvent('close'), portal.locator('#leave').click()]);
  await screen.locator('input[formcontrolname=password]').fill('Citizen@123');
  await screen.locator('button[type=submit]').first().click();
  await expect(cards).toHaveCount(1);
});
