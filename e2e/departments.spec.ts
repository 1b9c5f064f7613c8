/*
 * Takes two services of the dynamic forms from the menu to what the sandbox server received. The
 * first test hands in documents for an application number; the second finds a rent agreement,
 * picks months and pays in a portal that opens as a window of its own. The amount to pay follows
 * from the months picked, so the order of the taps matters.
 */
import { checkScreen, expect, login, test } from './app';
import { attachDocuments, form, openEntry, submit } from './forms';

test('documents are handed in after a building application', async ({ page, sandbox }) => {
  await login(page);
  await openEntry(page, 'Building Permission', 'Building Development Permission', 'Checklist - General Documents');
  await form(page).getByLabel('ZELP Application number').fill('ZELP1');
  await attachDocuments(page);
  await submit(page);
  await expect(page.locator('ion-alert').last()).toContainText('Saved Successfully');
  const { checklistId } = sandbox.requests.findLast((one) => one['serviceName'] === 'updateZELPChecklistNumber')!;
  expect(sandbox.state.find('file', checklistId, 'nothing was uploaded')['files']).toHaveLength(4);
});

test('a tenant pays the dues of a rent agreement in Vandarai', async ({ page, sandbox }) => {
  await login(page, '9000000001', { language: 'वंदाराई' });
  await openEntry(page, 'संपदा प्रबंधन', 'संपदा किराए का भुगतान');
  await form(page).locator('input:visible').last().fill('RA1');
  await form(page).locator('button.button').last().click();
  await page.locator('ion-alert button').last().click();
  await expect(page.locator('app-dynamic-form')).toHaveCount(2);
  for (let slide = 0; slide < 3; slide++) {
    await form(page).locator('button.button').last().click();
  }
  const slide = form(page).locator('section:not([hidden])');
  await expect(slide).toContainText('2405');
  await checkScreen(page);
  const month = (position: number) => slide.locator('article').nth(position).getByRole('button');
  await month(1).click();
  await expect(page.locator('ion-toast').last()).toContainText('कृपया पिछले महीने का भुगतान करें');
  // Five taps have to leave two months. The first three set 0, 1 and 2; the fourth clears 1 and
  // must take 2 along, since no month may be paid before an earlier one; the fifth sets 1 again.
  // Were 2 left standing, three would be pressed.
  for (const position of [0, 1, 2, 1, 1]) {
    await month(position).click();
  }
  await expect(slide.locator('[aria-pressed=true]')).toHaveCount(2);
  for (let left = 0; left < 2; left++) {
    await form(page).locator('button.button').last().click();
  }
  // Of the 4885, 4000 are rent and 165 penalty, as the request shows; 720 come on top.
  await expect(slide.locator('input').last()).toHaveValue('4885');
  await form(page).locator('button.button').last().click();
  // The wait for the window has to begin with the tap, or its opening could be missed.
  const [portal] = await Promise.all([
    page.waitForEvent('popup'), page.locator('ion-alert button').last().click()]);
  await expect(portal.locator('table')).toContainText('amtTopay4885');
  const sent = sandbox.requests.findLast((one) => one['serviceName'] === 'saveRentPaymentMobileAppRequest')!;
  expect(JSON.parse(sent['rentPaymentDetailsBean'])).toMatchObject({
    checkedVales: 'August2026,September2026,', dueRent: 4000, penaltyCalc: 165, langId: '2', ulbCode: '46',
  });
  await Promise.all([portal.waitForEvent('close'), portal.locator('#pay').click()]);
  await expect(page.locator('app-dynamic-form')).toHaveCount(1);
  expect(sandbox.state.find('rent', 'RA1', 'no agreement')['estRentDemandDtlsBean']).toHaveLength(3);
});
