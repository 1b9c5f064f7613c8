/*
 * Gives a desktop browser the traits of a phone and then walks through the screens that have to
 * cope with them. Each test changes Navigator, and where needed window.open or the date field, in
 * an init script, which runs before the app's own code and so has to be added before the first
 * page is opened. After that the tests use the app as a citizen would and check alerts, downloads,
 * windows and requests.
 */
import { Page } from '@playwright/test';
import { expect, login, openByAddress, test } from './app';
import { choose, closeAlert } from './forms';

/** What phones do that a browser on a desk doesn't. */

test('an iPhone makes an empty birth date today before a day is chosen, and the page waits for the chosen one', async ({ page, sandbox }) => {
  await page.addInitScript(`
    Object.defineProperty(Navigator.prototype, 'standalone', { value: false });
    // The wheel closes when something else takes the focus.
    globalThis.turnTo = (date) => {
      const day = document.activeElement;
      if (day.type === 'date') {
        day.value = date;
        ['input', 'change'].forEach((name) => day.dispatchEvent(new Event(name, { bubbles: true })));
      }
    };
    addEventListener('click', ({ target }) => {
      if (target.type === 'date' && !target.value) {
        setTimeout(() => turnTo(new Date().toISOString().slice(0, 10)));
      }
    });`);
  // From here a click on an empty date field fills in today, just after the click. turnTo writes
  // only while a date field has the focus, so an alert that took the focus would stop the wheel.
  const menu = await openByAddress(page, sandbox, 'plumberconnectionmenu', 'page-plumberconnectionmenu');
  await menu.getByRole('button', { name: 'Plumber License', exact: true }).click();
  const screen = page.locator('page-plumberlicense');
  await choose(page, 'License Type', 'Drainage plumber', screen);
  const birth = screen.getByLabel('Date of Birth');
  await birth.click();
  await expect(birth).not.toHaveValue('');
  // The wheel passes two birth dates under 18 years before it reaches the right one. Judging each
  // change would raise the alert on the first, so the check has to wait for the blur.
  for (const day of ['2026-05-25', '2026-05-04', '1990-05-04']) {
    await page.evaluate(`turnTo('${day}')`);
  }
  await birth.blur();
  await expect(birth).toHaveValue('1990-05-04');
  await expect(page.locator('ion-alert')).toHaveCount(0);
  // Reckoned from the current year, so the age stays below two whenever the test runs.
  await birth.fill(`${new Date().getFullYear() - 1}-01-01`);
  await birth.blur();
  await closeAlert(page, 'It must be above 18 years');
  await expect(birth).toHaveValue('');
});

test('a certificate goes to the downloads of a phone that shows no PDF, and the citizen hears of it', async ({ page }) => {
  await page.addInitScript('Object.defineProperty(Navigator.prototype, "pdfViewerEnabled", { value: false })');
  await login(page);
  await page.locator('page-tabs > nav button').nth(1).click();
  await page.locator('page-certificatemenu').getByRole('button', { name: 'Marriage' }).click();
  await page.locator('ion-action-sheet').getByText('English').click();
  // The wait is started before the click and awaited after it, so that a quick download isn't
  // missed.
  const download = page.waitForEvent('download');
  await page.locator('page-certificatelist').getByRole('button', { name: 'Download Certificates' }).click();
  const name = (await download).suggestedFilename();
  expect(name).toMatch(/^\w.*\.pdf$/);
  await expect(page.locator('ion-toast')).toContainText(`${name} is in the downloads of your phone`);
});

test('an installed iPhone opens a payment page by a link alone, and asks before a due is paid again', async ({ page, context, sandbox }) => {
  await page.addInitScript(`
    Object.defineProperty(Navigator.prototype, 'standalone', { value: true });
    window.open = () => null;`);
  // Tied directly in the state, before the login, so that one due is there when the list opens.
  sandbox.state.keep('link', '4600101', { userId: '700001', regNo: '4600101', applicationId: '1400001' });
  await login(page);
  await page.getByText('Quick Payment').click();
  const dues = page.locator('page-makepayment');
  const payButton = dues.locator('article').getByText('Pay Now');
  const asked = () => sandbox.requests.filter((one) => one['serviceName'] === 'PORTAL_GET_USER_DUES').length;
  const windows: Page[] = [];
  context.on('page', (opened) => windows.push(opened));
  /** The payment page covers the app until the citizen closes it. */
  const openLink = async () => {
    const portal = context.waitForEvent('page');
    // The double click is deliberate: two quick taps on the link must still open one window, which
    // the count below confirms.
    await page.locator('ion-toast').getByRole('link', { name: 'Open' }).dblclick();
    await expect((await portal).locator('table')).toContainText('amountPayable1,840');
    return portal;
  };
  const comeBack = async (portal: Page) => {
    await portal.close();
    // window.open gives null here, so the app has no window to watch; the focus event is what
    // tells it that the citizen is back.
    await page.evaluate('void dispatchEvent(new Event("focus"))');
  };

  await payButton.click();
  const first = await openLink();
  // One request and one window: an open payment page alone must not make the app ask again.
  expect([asked(), windows.length]).toEqual([1, 1]);
  await first.locator('#leave').click();
  await comeBack(first);
  await expect.poll(asked).toBe(2);
  await payButton.click();
  const question = page.locator('ion-alert');
  await expect(question).toContainText('“Receipts” on the home screen');
  await question.getByRole('button', { name: 'Pay Now' }).click();
  const second = await openLink();
  await second.locator('#pay').click();
  // Here the page stays open after the payment and tells the citizen to go back, so the test
  // closes it itself.
  await expect(second.getByText('You can go back to Tovira')).toBeVisible();
  await comeBack(second);
  await expect(dues).toContainText('Nothing is due on what you have linked');
  expect(windows).toHaveLength(2);
});
