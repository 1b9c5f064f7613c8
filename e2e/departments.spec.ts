import { checkScreen, expect, login, test } from './app';
import { attachDocuments, choose, form, next, ok, openEntry, submit } from './forms';

test('a shop sends its annual return, which starts from its licence', async ({ page, sandbox }) => {
  await login(page);
  await openEntry(page, 'Shops & Establishment', 'Application for Annual Return');
  await form(page).getByLabel('License No.').fill('SE999');
  await submit(page);
  await expect(page.locator('ion-alert').last()).toContainText('No licence has this number');
  await page.locator(ok).last().click();
  await form(page).getByLabel('License No.').fill('SE1');
  await submit(page);

  await expect(form(page).getByLabel('Establishment Name')).toHaveValue('Verma Stores');
  await checkScreen(page);
  await form(page).getByLabel('Year of Return').selectOption('2025');
  await next(page);
  await expect(form(page).getByLabel('Full Name')).toHaveValue('Ravi Joshi');
  await next(page);
  for (const count of await form(page).locator('section:not([hidden]) input:not([readonly]):not(:disabled)').all()) {
    await count.fill('2');
  }
  await next(page);
  await choose(page, 'Weekly Holiday', 'Monday');
  await next(page);
  for (const yes of await form(page).locator('section:not([hidden])').getByLabel('Yes').all()) {
    await yes.check();
  }
  await submit(page);
  await expect(page.locator('ion-alert').last()).toContainText('application no. AR');
  expect(sandbox.requests.findLast((one) => one['serviceName'] === 'saveAnnualReturnTxn')).toMatchObject({
    ulbCode: '46',
    lsAnnualReturnTxnBean: {
      existingRegNo: 'SE1', returnYear: '2025', empMaleWor: '2', weeklyHoliday: '1100058', crecheAvl: '1',
      lsPartnershipDtlsBean: [{ partnerName: 'Ravi Joshi' }],
    },
  });
});

test('a form whose department has no checks yet says so, sends nothing and keeps what was typed', async ({ page, sandbox }) => {
  await login(page);
  await openEntry(page, 'Marriage Registration', 'Marriage Search');
  await expect(page.locator('ion-toast').last()).toContainText('not in the app yet');
  await form(page).getByLabel('From Marriage Date').fill('2026-01-01');
  await submit(page);
  await expect(page.locator('ion-toast').last()).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await expect(form(page).getByLabel('From Marriage Date')).toHaveValue('2026-01-01');
  expect(sandbox.requests.map((one) => one['serviceName'])).not.toContain('handleSearchPortalMarriageRegRequest');
});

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

test('a tenant finds the dues of a rent agreement in Vandarai', async ({ page }) => {
  await login(page, '9000000001', { language: 'वंदाराई' });
  await openEntry(page, 'संपदा प्रबंधन', 'संपदा किराए का भुगतान');
  await form(page).locator('input:visible').last().fill('RA1');
  await form(page).locator('button.button').last().click();
  await page.locator('ion-alert button').last().click();
  await expect(page.locator('app-dynamic-form')).toHaveCount(2);
  for (let slide = 0; slide < 3; slide++) {
    await form(page).locator('button.button').last().click();
  }
  await expect(form(page).locator('section:not([hidden])')).toContainText('October');
  await expect(form(page).locator('section:not([hidden])')).toContainText('2405');
  await checkScreen(page);
});
