/*
 * Pays estate rent and hoarding instalments from the search to the payment page, which opens as a
 * popup, and compares three things: what the screen shows, what the request carried and what the
 * sandbox still holds as due. The sandbox plays the server; tests change its state or switch a
 * single service to make it fail or answer differently. The first two tests walk through pages of
 * their own with English labels, the last through the general form in Vandarai. A popup or its
 * closing is awaited together with the click that causes it, so that the event can't be missed.
 */
import { Page } from '@playwright/test';
import { checkScreen, expect, login, openByAddress, test } from './app';
import { closeAlert, form, ok, openEntry } from './forms';

/**
 * The bean travels as JSON text within the request, so it has to be parsed before it can be
 * compared.
 */
const record = (request: Record<string, unknown>, bean: string) => JSON.parse(String(request[bean]));

/**
 * Pages left behind stay in the document but hidden, so the last visible one is searched. Leaving
 * the field lets the form take in the number before the button is tapped.
 */
async function search(page: Page, label: string, number: string): Promise<void> {
  const field = page.locator('.ion-page:not(.ion-page-hidden)').last().getByLabel(label);
  await field.fill(number);
  await field.blur();
  await page.getByRole('button', { name: 'Search' }).last().click();
}

test('a tenant pays the two oldest of five months and finds three left', async ({ page, sandbox }) => {
  // What stands in a name must not become part of the payment's address.
  sandbox.state.find('rent', 'RA1', 'no agreement')['firmName'] = 'Rao & Sons = 1&amtTopay=5';
  await login(page);
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Estate Management' }).click();
  await page.locator('page-dynamic-menu').getByRole('button', { name: 'Payment of Estate Rent' }).click();
  await expect(page.locator('page-rent-estate-search').getByRole('button', { name: 'Search' })).toBeDisabled();
  // Each number is refused for a reason of its own, and the search page must stay usable after
  // each.
  for (const [number, reason] of [['RA9', 'No agreement has this number'], ['RA2', 'No rent due'], ['RA3', 'valid rent agreement']]) {
    await search(page, 'Agreement Number', number);
    await expect(page.locator('ion-alert')).toContainText(reason);
    await page.locator(ok).click();
    // The next round must not read the alert of this one while it fades.
    await expect(page.locator('ion-alert')).toHaveCount(0);
  }
  await checkScreen(page);
  // The form itself objects to the quotation mark, and the same field then takes the proper
  // number.
  await search(page, 'Agreement Number', 'RA1\' OR 1=1');
  await expect(page.locator('page-rent-estate-search')).toContainText('This can\'t hold: \'');
  await search(page, 'Agreement Number', 'RA1');

  const screen = page.locator('page-rent-estate-detail');
  // Locators are looked up anew at each use, so this one follows along to whichever slide is open.
  const slide = screen.locator('section:not([hidden])');
  const next = screen.getByRole('button', { name: 'Next' });
  await next.click();
  await expect(slide).toContainText('Kirankot');
  await next.click();
  await slide.getByLabel('Mobile No').fill('5123456789');
  await next.click();
  await expect(slide).toContainText('Mobile Number should be only start with 6,7,8 or 9');
  await slide.getByLabel('Mobile No').fill('9876543210');
  await next.click();
  const boxes = slide.getByRole('checkbox');
  await expect(boxes).toHaveCount(5);
  // The date must not be followed by a blank and a digit, as it would be if a time of day were
  // shown.
  await expect(slide).toContainText(/31\/12\/2026(?! \d)/);
  await checkScreen(page);
  // A plain click, since check() would itself fail when the box does not stay checked. The third
  // month can't be paid before the first two.
  await boxes.nth(2).click();
  await expect(page.locator('ion-toast').last()).toContainText('Please do the payment for Previous month');
  await expect(boxes.nth(2)).not.toBeChecked();
  for (const month of [0, 1, 2]) {
    await boxes.nth(month).check();
  }
  await expect(page.locator('ion-toast')).toHaveCount(0);
  // Taking back the second month takes the third with it, for no gap may remain. Checking the
  // second again does not bring the third back, which leaves August and September.
  await boxes.nth(1).uncheck();
  await expect(boxes.nth(2)).not.toBeChecked();
  await boxes.nth(1).check();
  // What was said of the months goes with their slide.
  await boxes.nth(3).click();
  await expect(page.locator('ion-toast')).toBeVisible();
  await next.click();
  await expect(slide).toContainText('₹ 4,885');
  await checkScreen(page);
  await expect(page.locator('ion-toast')).toHaveCount(0);
  await next.click();
  // Two taps in one moment are one payment.
  const [portal] = await Promise.all([page.waitForEvent('popup'),
    screen.getByRole('button', { name: 'Submit' }).evaluate((button: HTMLElement) => [1, 2].forEach(() => button.click()))]);
  // A cell's name and value follow each other without a blank in the table's text. The name
  // arrives whole, and the amount in it does not replace the real 4885 below.
  await expect(portal.locator('table')).toContainText('firmNameRao & Sons = 1&amtTopay=5');
  await expect(portal.locator('table')).toContainText('amtTopay4885');
  // The first match is the payment; anything in the rest would be a second one caused by the
  // double tap.
  const [sent, ...more] = sandbox.requests.filter((one) => one['serviceName'] === 'saveRentPaymentMobileAppRequest');
  expect(more).toEqual([]);
  // The list must have five entries, though an empty object accepts whatever a month contains. The
  // third month was checked and dropped again, and has to be sent as 0.
  expect(record(sent, 'rentPaymentDetailsBean')).toMatchObject({
    checkedVales: 'August2026,September2026,', unCheckedVales: 'October2026,November2026,December2026,',
    amtTopay: 4885, mobileNo: '9876543210', createdPostCode: '10', ulbCode: '46',
    estRentDemandDtlsBean: [{ checked: 1 }, { checked: 1 }, { checked: 0 }, {}, {}],
  });
  await Promise.all([portal.waitForEvent('close'), portal.locator('#pay').click()]);
  await expect(screen).toHaveCount(0);
  // The number is still in the field, so the search only has to be tapped again to ask for what is
  // due now: five months less the two paid.
  await page.locator('page-rent-estate-search').getByRole('button', { name: 'Search' }).click();
  await next.click();
  await next.click();
  await next.click();
  await expect(boxes).toHaveCount(3);
});

test('a firm pays an instalment of its hoarding, less the discount', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'estatemenu', 'page-estate-menu');
  await menu.getByRole('button', { name: 'Installment Payment' }).click();
  // What is shown in capitals is sent so.
  await search(page, 'Contract Number', 'hc1');
  const screen = page.locator('page-rent-ulb-hoarding-detail');
  const slide = screen.locator('section:not([hidden])');
  const next = screen.getByRole('button', { name: 'Next' });
  await next.click();
  await next.click();
  await slide.getByRole('checkbox').first().check();
  await checkScreen(page);
  await next.click();
  // The label is followed directly by the amount. It is taken off the instalment: 5,900 less 100
  // is the 5,800 on the next slide.
  await expect(slide).toContainText('Nagarpalika Discount₹ 100');
  await next.click();
  await expect(slide).toContainText('₹ 5,800');
  // The payment fails once. The form stays open after the alert, and the same button works at the
  // second attempt.
  sandbox.switch({ serviceName: 'saveInstallmentPaymentMobileAppRequest', mode: 'broken', times: 1 });
  await screen.getByRole('button', { name: 'Submit' }).click();
  await closeAlert(page, 'nothing was paid');
  const [portal] = await Promise.all([
    page.waitForEvent('popup'), screen.getByRole('button', { name: 'Submit' }).click()]);
  await expect(portal.locator('table')).toContainText('amtTopay5800');
  // The payment page is left without paying, so it closes and the form goes, but all three
  // instalments are still due.
  await Promise.all([portal.waitForEvent('close'), portal.locator('#leave').click()]);
  await expect(screen).toHaveCount(0);
  expect(sandbox.state.find('hoarding', 'HC1', 'no contract')['estInstalmentDemandDtlsBean']).toHaveLength(3);

  // The contract has no discount any more when the server names none.
  sandbox.switch({ serviceName: 'getDiscountDtls', mode: 'reply', reply: { Result: '1' }, times: 1 });
  await page.getByRole('button', { name: 'Search' }).last().click();
  await next.click();
  await next.click();
  await slide.getByRole('checkbox').first().check();
  await next.click();
  // A dash stands where the 100 was, and the total is the full 5,900: nothing is kept from the
  // contract opened before.
  await expect(slide).toContainText('Nagarpalika Discount–');
  await next.click();
  await expect(slide).toContainText('₹ 5,900');

  // It is paid on another phone meanwhile.
  sandbox.state.find('hoarding', 'HC1', 'no contract')['estInstalmentDemandDtlsBean'].shift();
  await screen.getByRole('button', { name: 'Submit' }).click();
  // The payment page was opened for this contract a moment ago, so the app asks before it opens
  // another. The filter picks this alert among others that may still be on the page.
  await page.locator('ion-alert', { hasText: 'was open a short time ago' }).getByText('Pay Now').last().click();
  await closeAlert(page, 'has been paid since');
  await expect(screen).toHaveCount(0);
  // One request was broken and one led to the payment page. The third attempt ended at the check
  // and sent no payment.
  expect(sandbox.requests.filter((one) => one['serviceName'] === 'saveInstallmentPaymentMobileAppRequest')).toHaveLength(2);
});

test('a tenant pays the dues of a rent agreement in Vandarai', async ({ page, sandbox }) => {
  await login(page, '9000000001', { language: 'वंदाराई' });
  await openEntry(page, 'संपदा प्रबंधन', 'संपदा किराए का भुगतान');
  // The labels are in another language here, so field and buttons are found by their position. The
  // last click answers the alert that the search button brings up.
  const find = async (number: string) => {
    await form(page).locator('input:visible').last().fill(number);
    await form(page).locator('button.button').last().click();
    await page.locator('ion-alert button').last().click();
  };
  await find('RA2');
  // Picked by its text, since the alert answered in find may still be closing.
  const alert = page.locator('ion-alert', { hasText: 'कोई किराया बाकी नहीं है' });
  await alert.locator('button').click();
  await expect(alert).toHaveCount(0);
  await find('RA1');
  // The payment form lies on top of the search form, which stays in the document; once the payment
  // is done, one is left.
  await expect(page.locator('app-dynamic-form')).toHaveCount(2);
  for (let slide = 0; slide < 3; slide++) {
    await form(page).locator('button.button').last().click();
  }
  const slide = form(page).locator('section:not([hidden])');
  await expect(slide).toContainText('₹ 2,405');
  await expect(slide).toContainText('अगस्त');
  await expect(slide).toContainText(/31\/12\/2026(?! \d)/);
  await checkScreen(page);
  // No month is chosen yet, so the form says that at least one is needed and stays on this slide.
  await form(page).locator('button.button').last().click();
  await expect(page.locator('ion-toast').last()).toContainText('कम से कम एक महीने');
  await expect(slide).toContainText('₹ 2,405');
  // Months are buttons that stay pressed here, not checkboxes, hence the count by aria-pressed
  // below.
  const month = (position: number) => slide.locator('article').nth(position).getByRole('button');
  await month(1).click();
  await expect(page.locator('ion-toast').last()).toContainText('कृपया पिछले महीने का भुगतान करें');
  // Traced by month: the first three go on, the second goes off and takes the third along, then
  // the second goes on again. Two remain pressed; if the third had stayed, it would be three.
  for (const position of [0, 1, 2, 1, 1]) {
    await month(position).click();
  }
  await expect(page.locator('ion-toast')).toHaveCount(0);
  await expect(slide.locator('[aria-pressed=true]')).toHaveCount(2);
  for (let left = 0; left < 2; left++) {
    await form(page).locator('button.button').last().click();
  }
  await expect(slide.locator('input').last()).toHaveValue('₹ 4,885');
  await form(page).locator('button.button').last().click();
  const [portal] = await Promise.all([
    page.waitForEvent('popup'), page.locator('ion-alert button').last().click()]);
  await expect(portal.locator('table')).toContainText('amtTopay4885');
  const sent = sandbox.requests.findLast((one) => one['serviceName'] === 'saveRentPaymentMobileAppRequest')!;
  // The form in Vandarai sends the same months as the one in English, with its own language number
  // and the names of the places in that language.
  expect(JSON.parse(sent['rentPaymentDetailsBean'])).toMatchObject({
    checkedVales: 'August2026,September2026,', dueRent: 4000, penaltyCalc: 165, langId: '2', ulbCode: '46',
    stateName: 'वंदारा', districtName: 'उमरेलपुर', cityName: 'किरणकोट',
  });
  await Promise.all([portal.waitForEvent('close'), portal.locator('#pay').click()]);
  await expect(page.locator('app-dynamic-form')).toHaveCount(1);
  expect(sandbox.state.find('rent', 'RA1', 'no agreement')['estRentDemandDtlsBean']).toHaveLength(3);
});
