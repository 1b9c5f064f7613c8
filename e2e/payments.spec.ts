import { Page } from '@playwright/test';
import { checkScreen, expect, login, openedBy, test } from './app';

async function tab(page: Page, name: string): Promise<void> {
  await page.locator('page-tabs > nav').getByText(name).click();
}

async function choose(page: Page, field: string, option: string): Promise<void> {
  await page.locator('.ion-page:not(.ion-page-hidden) app-field', { hasText: field }).getByRole('button').click();
  const list = page.locator('page-searchdd');
  await list.getByText(option, { exact: true }).click();
  await expect(list).toHaveCount(0);
}

async function closeAlert(page: Page, text: string): Promise<void> {
  await expect(page.locator('ion-alert')).toContainText(text);
  await page.locator('ion-alert button').click();
  await expect(page.locator('ion-alert')).toHaveCount(0);
}

async function link(page: Page, kind: string, number: string): Promise<void> {
  await choose(page, 'Application Name', kind);
  await page.locator('page-linkdelink input[formcontrolname=regNo]').fill(number);
  await page.locator('page-linkdelink button[type=submit]').click();
}

test('a linked property is paid, leaves the dues, and its receipt opens', async ({ page, sandbox }) => {
  await login(page);
  await tab(page, 'My Services');
  await link(page, 'Property Tax Payment', '4600101');
  await closeAlert(page, 'processed successfully');
  await link(page, 'Water Drainage Payment', 'WD46202600000001');
  await closeAlert(page, 'processed successfully');
  await expect(page.locator('page-linkdelink article')).toHaveCount(2);
  await checkScreen(page);

  await tab(page, 'Home');
  await page.getByText('Quick Payment').click();
  const dues = page.locator('page-makepayment');
  await expect(dues.locator('article').first()).toContainText('₹ 1,840');
  await checkScreen(page);

  // Leaving without paying changes nothing.
  const pay = async (button: string) => {
    const [portal] = await Promise.all([
      page.waitForEvent('popup'), dues.locator('article').first().getByText('Pay Now').click()]);
    await expect(portal.locator('table')).toContainText('tenementNumber4600101');
    await expect(portal.locator('table')).toContainText('amountPayable1,840');
    await Promise.all([portal.waitForEvent('close'), portal.locator(button).click()]);
  };
  await pay('#leave');
  await expect.poll(() => sandbox.requests.filter((one) => one['serviceName'] === 'PORTAL_GET_USER_DUES').length).toBe(2);
  await expect(dues.locator('article')).toHaveCount(2);
  await pay('#pay');
  await expect(dues.locator('article')).toHaveCount(1);
  await expect(dues.locator('article')).toContainText('₹ 960.50');

  await dues.locator('.page-back').click();
  sandbox.switch({ serviceName: 'PG_GET_TXN_HISTORY', mode: 'refuse', times: 1 });
  await tab(page, 'Receipts');
  const history = page.locator('page-paymenthistory');
  await closeAlert(page, 'There is an error');
  await expect(history.getByText('No Record Found')).toBeHidden();
  await history.getByRole('button', { name: 'Try again' }).click();
  await expect(history.locator('article')).toContainText('PENDING');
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
  await expect(portal.locator('table')).toContainText('propertyAddress12 Lake View, Verma & Sons');
  await expect(portal.locator('tr').first()).toHaveText('actionFlagdoHandlePtPayment');
  await expect(portal.locator('tr').last()).toHaveText('pagedispstatic');
  await Promise.all([portal.waitForEvent('close'), portal.locator('#pay').click()]);
  await expect(quick.locator('.found')).toHaveCount(0);
});

test('more dues follow when the end of the list is reached, the largest first', async ({ page, sandbox }) => {
  const due = (regNo: number, totalAmount: string) => ({ regNo: `R${regNo}`, totalAmount, totalCount: 7, applicationId: 1 });
  const reply = (...amounts: string[]) => sandbox.switch({ serviceName: 'PORTAL_GET_USER_DUES', mode: 'reply',
    reply: { Result: '1', userRegDtlsMpgBeanList: amounts.map((amount, i) => due(i, amount)) } });
  reply('40', '2,500', '0', '100', '7');
  await login(page);
  await page.getByText('Quick Payment').click();
  const cards = page.locator('page-makepayment article');
  await expect(cards).toHaveCount(5);
  await expect(cards.last()).toContainText('No dues pending');
  reply('900', '20');
  await cards.last().scrollIntoViewIfNeeded();
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 3000);
  await expect(cards).toHaveCount(7);
  await expect(cards.nth(1)).toContainText('₹ 900');
  await expect(page.locator('page-makepayment app-endless')).toHaveCount(0);
});

test('what was paid, or may have been, can\'t be paid again', async ({ page, sandbox }) => {
  await login(page);
  await tab(page, 'My Services');
  await link(page, 'Property Tax Payment', '4600101');
  await closeAlert(page, 'processed successfully');
  await tab(page, 'Home');
  await page.getByText('Quick Payment').click();
  const dues = page.locator('page-makepayment');
  const payButton = dues.locator('article').getByText('Pay Now');

  // One payment page at a time, whichever screen asks for it.
  const opened: unknown[] = [];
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
  const [second] = await Promise.all([page.waitForEvent('popup'), quick.getByText('Make Payment').click()]);
  await Promise.all([second.waitForEvent('close'), second.locator('#pay').click()]);
  sandbox.switch({ serviceName: 'PORTAL_GET_USER_DUES', mode: 'broken', times: 1 });
  await quick.locator('.page-back').click();
  await closeAlert(page, 'There is an error');
  await expect(payButton).toBeHidden();
  await dues.getByRole('button', { name: 'Try again' }).click();
  await expect(dues.getByText('No Record Found')).toBeVisible();
});

test('a bank that cuts its page off from the app can still be paid, once', async ({ page, context, sandbox }) => {
  await login(page);
  await tab(page, 'My Services');
  await link(page, 'Property Tax Payment', '4600101');
  await closeAlert(page, 'processed successfully');
  await tab(page, 'Home');
  await page.getByText('Quick Payment').click();
  const cards = page.locator('page-makepayment article');
  const asked = () => sandbox.requests.filter((one) => one['serviceName'] === 'PORTAL_GET_USER_DUES').length;
  const [portal] = await Promise.all([page.waitForEvent('popup'), cards.getByText('Pay Now').click()]);
  const payment = new URL(portal.url());
  await context.route('**/bank', (route) => route.fulfill({
    contentType: 'text/html', body: 'Bank', headers: { 'Cross-Origin-Opener-Policy': 'same-origin' },
  }));
  await portal.goto(`${sandbox.address}/bank`);
  // To the app the page has gone now; the citizen pays there all the same, and comes back.
  await expect.poll(asked).toBe(2);
  await expect(cards).toHaveCount(1);
  await portal.goto(`${payment}&paid=1`);
  await page.evaluate('void dispatchEvent(new Event("focus"))');
  await expect(page.locator('page-makepayment')).toContainText('No Record Found');
});
