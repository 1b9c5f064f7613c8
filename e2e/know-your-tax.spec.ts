/*
 * Checks the tax calculators behind "Know Your Tax": property tax, professional tax and the tables
 * of fixed rates. `openMenu` goes from the home to a card, `openCard` picks another card when the
 * menu is already open, and `pick` answers a field that opens a list. The tests change answers in
 * an order that matters, since one choice can keep, empty or outdate what was entered before. The
 * amounts are compared as they stand on the screen, so they break when a rate or the rounding
 * changes.
 */
import { Page } from '@playwright/test';
import { checkScreen, expect, login, test } from './app';
import { closeAlert } from './forms';

async function openMenu(page: Page, card: string): Promise<void> {
  await page.locator('page-dynamic-home').getByRole('button', { name: 'Menu' }).click();
  await page.locator('page-dynamic-home').getByRole('button', { name: 'Know Your Tax' }).click();
  await openCard(page, card);
}

/**
 * Needs the menu of cards on the screen, as after the back button of a calculator.
 */
async function openCard(page: Page, name: string): Promise<void> {
  await page.locator('app-know-your-tax-menu').getByRole('button', { name }).click();
}

async function pick(page: Page, label: string, option: string | RegExp): Promise<void> {
  // Takes the last match, since the same label can be found more than once.
  await page.getByRole('button', { name: label }).last().click();
  await page.locator('page-searchdd .options').getByText(option).first().click();
  // Waits until the list has gone; otherwise the next click could land on it.
  await expect(page.locator('page-searchdd')).toHaveCount(0);
}

test('a citizen works out the tax of a house and sees how it comes about', async ({ page }) => {
  await login(page);
  await openMenu(page, 'Property Tax');
  const screen = page.locator('app-know-your-pt');
  const general = screen.locator('.result', { hasText: 'General Property Tax(A)' });
  const total = screen.locator('.total');
  // The year is locked until the choices above it have been made.
  await expect(screen.getByLabel('Construction Year')).not.toBeEditable();
  await checkScreen(page);
  await pick(page, 'Nagarpalika Name', 'Sahelgarh');
  await pick(page, 'Property Type', 'Residential');
  await pick(page, 'Location Type', /^A /);
  // Counted from today, so the house stays 15 years old and the expected amount holds in later
  // years.
  await screen.getByLabel('Construction Year').fill(String(new Date().getFullYear() - 15));
  await pick(page, 'Type of Occupancy', /SELF/);
  await pick(page, 'Building Group', /House in the old town/);
  await expect(screen.getByRole('button', { name: 'Building Group' })).toContainText('House in the old town');
  // A second choice replaces the first, and the amounts below belong to the bungalow.
  await pick(page, 'Building Group', /bungalow/);
  const area = screen.getByLabel('Total Area');
  // Typed key by key, as a citizen would. The x stays in the field, gets a message, and the whole
  // entry counts as nothing: ₹ 0, not the tax for 100.
  await area.pressSequentially('100x');
  await area.blur();
  await expect(screen).toContainText('Only numbers allowed');
  await expect(total).toContainText('₹ 0');
  // Devanagari digits for 100; they have to count like the Latin ones.
  await area.fill('१००');
  await area.blur();
  // 100 × 10 × 1.25 × 1.25 = 1,562.5, and the line below shows the citizen the same factors.
  await expect(general).toContainText('₹ 1,562.5');
  await expect(general).toContainText('100 × 10 × 1.25 × 1.00 × 1.00 × 1.25');
  await screen.getByLabel('General Water Tax').fill('500');
  await screen.getByLabel('General Cleaning Tax').fill('200.50');
  await screen.getByLabel('General Cleaning Tax').blur();
  // 1,562.5 + 500 + 200.5 = 2,263.
  await expect(total).toContainText('₹ 2,263');
  await checkScreen(page);

  await area.fill('12345');
  // The cursor goes behind the first digit, so the 9 turns 12345 into 192345. A field that rewrote
  // its value on the way would move the cursor or lose the digit.
  await area.press('Home');
  await area.press('ArrowRight');
  await area.press('9');
  // Nothing is swallowed, and a number that is too long counts as none.
  await expect(area).toHaveValue('192345');
  await area.press('Enter');
  // With no valid area the property part falls away, and 500 + 200.5 = 700.5 is left.
  await expect(total).toContainText('₹ 700.5');
  await area.fill('1345');

  await screen.getByLabel('Construction Year').fill(String(new Date().getFullYear() + 1));
  await screen.getByLabel('Construction Year').blur();
  await expect(page.locator('ion-toast').last()).toContainText('Construction year can not be greater than current year');
  await expect(screen.getByLabel('Construction Year')).toHaveValue('');
  // The area is valid again, but the year was refused and emptied, so the property part is still
  // missing.
  await expect(total).toContainText('₹ 700.5');
  await pick(page, 'Property Type', 'Non-Residential');
  // Another property type keeps the area but drops the building group, which has to be chosen
  // anew.
  await expect(area).toHaveValue('1345');
  await expect(screen.getByRole('button', { name: 'Building Group' })).toContainText('Select');
  // Choosing the municipality again, even the same one, starts the form over.
  await pick(page, 'Nagarpalika Name', 'Sahelgarh');
  await expect(total).toContainText('₹ 0');
  await expect(area).toHaveValue('');
});

test('professional tax: the amount belongs to the latest choice', async ({ page, sandbox }) => {
  await login(page);
  await openMenu(page, 'Professional Tax');
  const amount = page.locator('app-know-your-tax .result');
  // A function, so that each call reads the requests sent up to that moment.
  const asked = () => sandbox.requests.filter((one) => one['serviceName'] === 'handleGetSubCatFromProfCatCode');
  await pick(page, 'Professional Category', 'Doctor');
  await expect(amount).toContainText('₹ 2,500');
  // Before a municipality is chosen the field is left out of the request, not sent empty.
  expect(asked()[0]).not.toHaveProperty('ulbCode');
  await pick(page, 'Nagarpalika Name', 'Kirankot');
  await expect(amount).toContainText('₹ 2,500');
  expect(asked()[1]).toMatchObject({ ulbCode: '46', professionSubCatCode: '2901002', langId: '1', receivedFrom: '3' });
  await checkScreen(page);

  // The answer for the lawyer takes 1.5 seconds and is overtaken by the shopkeeper's, whose ₹
  // 1,200 has to show. Doctor, Kirankot, lawyer and shopkeeper make the four requests.
  sandbox.switch({ serviceName: 'handleGetSubCatFromProfCatCode', mode: 'slow', ms: 1500, times: 1 });
  await pick(page, 'Professional Category', 'Lawyer');
  await pick(page, 'Professional Category', 'Shopkeeper');
  await expect(amount).toContainText('₹ 1,200');
  await expect.poll(() => asked().length).toBe(4);
  sandbox.switch({ serviceName: 'handleGetSubCatFromProfCatCode', mode: 'refuse', errorMsg: 'Closed today', times: 1 });
  await pick(page, 'Professional Category', 'Doctor');
  await closeAlert(page, 'Closed today');
  // After a refusal the shopkeeper's amount must not stay beside the doctor's name.
  await expect(amount).toContainText('₹ 0');

  await page.getByRole('button', { name: 'RC', exact: true }).click();
  const counts = page.getByLabel('Number of Employees');
  // Counted from zero: one employee each in the third, fourth and fifth row, which together give
  // the ₹ 430 at the end.
  for (const slab of [2, 3, 4]) {
    await counts.nth(slab).fill('1');
  }
  await checkScreen(page);
  const work = page.locator('app-know-your-tax').getByRole('button', { name: 'Know Your Tax' });
  await counts.nth(4).fill('x');
  await work.click();
  await expect(page.locator('app-know-your-tax')).toContainText('Only digits are allowed');
  // Checked after the message has appeared, so the press was handled and gave no amount.
  await expect(page.locator('ion-alert')).toHaveCount(0);
  await counts.nth(4).fill('1');
  await work.click();
  await expect(page.locator('ion-alert')).toContainText('Your Tax is ₹ 430');
});

test('the rates in the app are shown, and where to ask for others', async ({ page }) => {
  await login(page);
  await openMenu(page, 'Water and Drainage');
  const screen = page.locator('app-water-shop-marriage-rate');
  // Each text has to be found in a row of its own, in this order, with other rows allowed between
  // them.
  await expect(screen.getByRole('row')).toContainText(['Building Group', 'Water', 'Drainage', '₹ 50,000', '₹ 0']);
  await checkScreen(page);
  await pick(page, 'Nagarpalika Name', 'Velkarganj');
  // Without rates of its own, a municipality gets no table, rather than another one's figures, and
  // a link instead.
  await expect(screen.getByRole('table')).toHaveCount(0);
  await expect(screen).toContainText('The rates of this municipality are not in the app');
  await expect(screen.getByRole('link').first()).toBeVisible();
  await screen.locator('.page-back').click();
  await openCard(page, 'Shops and Establishment');
  await expect(screen.getByRole('row')).toHaveCount(5);
  await screen.locator('.page-back').click();
  await openCard(page, 'Marriage Registration');
  await expect(screen.getByRole('row')).toHaveCount(3);
  await checkScreen(page);
});
