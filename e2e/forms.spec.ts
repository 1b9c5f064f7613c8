/*
 * Walks app-dynamic-form screens in a browser against a sandbox server and checks what the citizen
 * sees as well as what the server was sent. The tests open a form from a tile and use helpers that
 * look up the topmost visible form at the moment of use, so one locator can point at different
 * forms as pages open and close. The sandbox records requests and can be switched to refuse one,
 * which lets a test compare a repeated save with the first. Waiting for a page or an alert to go
 * is therefore part of the order of steps.
 */
import { Page } from '@playwright/test';
import { checkScreen, expect, login, test } from './app';
import { attachDocuments, choose, closeAlert, form, next, openEntry, submit } from './forms';

const openForm = (page: Page, entry: string) => openEntry(page, 'Professional Tax', entry);

test('two forms on one stack each send their own data', async ({ page, sandbox }) => {
  await login(page);
  await openForm(page, 'Professional Tax Exemption');
  // A locator is resolved at every use, so after Back this one finds the field of the first form
  // again.
  const number = form(page).getByLabel('Professional Tax Number');
  await submit(page);
  await expect(form(page).getByText('Professional Tax Number is required')).toBeInViewport();
  await number.fill('PEC1');
  await submit(page);
  await expect(form(page).getByLabel('Owner Name')).toHaveValue('Asha Mohan Verma');
  // The first press warns: what was entered goes.
  await form(page).locator('.page-back').click();
  await expect(page.locator('ion-toast').last()).toContainText('press Back again');
  await form(page).locator('.page-back').click();
  await expect(page.locator('app-dynamic-form')).toHaveCount(1);
  await expect(number).toHaveValue('PEC1');
  await number.fill('PEC404');
  await submit(page);
  await closeAlert(page, 'No registration has this professional tax number');
  await expect(number).toHaveValue('PEC404');
  const searches = sandbox.requests.filter((one) => one['serviceName'] === 'getEcExemptionDtls');
  // Three presses came from this form but only two searches: the empty one was stopped before it
  // reached the server.
  expect(searches.map((one) => one['pfsnlTaxNo'])).toEqual(['PEC1', 'PEC404']);
  expect(new Set(searches.map((one) => one['ulbCode'])).size).toBe(1);
});

test('an address abroad is written, and one at home is chosen anew', async ({ page }) => {
  await login(page);
  await openForm(page, 'Applicant Registration (EC)');
  const slide = form(page).locator('section:not([hidden])');
  const fill = async (fields: Record<string, string>) => {
    for (const [label, text] of Object.entries(fields)) {
      await slide.getByLabel(label).fill(text);
    }
    await next(page);
  };
  await fill({ 'Date of Birth': '1980-05-05', 'Owner Name': 'Meera Rao', 'Commencement Date': '2026-01-10',
    'Establishment Name': 'Rao Traders' });
  await fill({ 'Building or Shop Number': '12', Area: 'New Town', Pincode: '390046', 'Mobile Number': '9876501234' });
  await expect(slide.getByRole('button', { name: 'City' })).toContainText('Kirankot');
  await choose(page, 'Country', 'Angola');
  // The country decides the kind of field: City is a button with a list at home and a text input
  // abroad, and it starts empty after a change in either direction.
  await expect(slide.getByRole('button', { name: 'City' })).toHaveCount(0);
  await expect(slide.getByLabel('City')).toHaveValue('');
  await slide.getByLabel('City').fill('Luanda');
  await choose(page, 'Country', 'India');
  await expect(slide.getByText('State is required')).toHaveCount(0);
  await choose(page, 'State', 'Vandara');
  await choose(page, 'District', 'Umrelpur');
  await expect(slide.getByRole('button', { name: 'City' })).toContainText('Select');
  await next(page);
  await expect(slide.locator('.field-message').first()).toBeInViewport();
  await checkScreen(page);
});

test('a refused save keeps rows and documents, and goes through the second time, in Vandarai', async ({ page, sandbox }) => {
  await login(page, '9000000001', { language: 'वंदाराई' });
  await openEntry(page, 'व्यवसाय कर', 'बैंक का विवरण बदलें');
  const forward = form(page).locator('button.button').last();
  const send = async () => {
    await forward.click();
    await page.locator('ion-alert button').last().click();
  };
  await form(page).locator('input:visible').first().fill('PEC1');
  await send();
  const rows = form(page).locator('fieldset.row');
  await expect(page.locator('app-dynamic-form')).toHaveCount(2);
  await forward.click();
  const bank = rows.last().getByLabel('बैंक का नाम');
  const before = await bank.inputValue();
  await rows.last().getByLabel('एमआईसीआर कोड').fill('390003002');
  await rows.last().getByLabel('एमआईसीआर कोड').blur();
  // The bank name is looked up once the code loses focus, so the old value has to be read before,
  // and the wait here keeps the next steps behind the answer.
  await expect(bank).not.toHaveValue(before);
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await rows.last().getByLabel('खाता नंबर').fill('998877');
  await forward.click();
  await attachDocuments(page);
  const serviceName = 'savePfsnlTaxEcRcUpdatedBankDtls';
  sandbox.switch({ serviceName, mode: 'refuse', errorMsg: 'आज बंद है', times: 1 });
  await send();
  await expect(page.locator('ion-alert').last()).toContainText('आज बंद है');
  await page.locator('ion-alert button').last().click();
  await expect(page.locator('ion-alert')).toHaveCount(0);
  await expect(rows.last().getByLabel('खाता नंबर')).toHaveValue('998877');
  // The server has ended the session meanwhile: the citizen doesn't hear of it.
  sandbox.state.tokens.clear();
  await send();
  await expect(page.locator('ion-alert').last()).toContainText('BU');
  const [first, second] = sandbox.requests.filter((one) => one['serviceName'] === serviceName)
    .map((one) => one['pfsnlTaxUpdateEcRcBankDtlsBean']);
  expect(second.pfsnlTaxEcRcBankDtlsBean.at(-1)).toMatchObject({ accountNo: '998877', operationFlag: 'A' });
  // checklistId is set to 0 on both sides because only that field may differ; a row doubled or
  // lost by the refusal would show here.
  expect({ ...second, checklistId: 0 }).toEqual({ ...first, checklistId: 0 });
});
