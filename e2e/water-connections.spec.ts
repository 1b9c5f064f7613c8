/*
 * Walks through three journeys on the water and drainage connection screens and checks what the
 * sandbox recorded. A test opens its menu by address, moves through the slides, attaches documents
 * and submits; bean then picks the last request saved under an operation's name. The page and the
 * sandbox run side by side, so a switch has to be set before the tap that meets it, and a request
 * is read only after its answer has shown.
 */
import { Page } from '@playwright/test';
import { Sandbox } from '../sandbox/server';
import { checkScreen, expect, openByAddress, test } from './app';
import { attachDocuments, choose, closeAlert, fill, nextOf, ok, pass, slideOf } from './forms';

const HEADINGS = ['Permanent Address', 'Present Address', 'Connection Detail'];
/**
 * Takes the latest match, because one test may save twice under the same name. If nothing was
 * sent, reading the property throws and the test fails here.
 */
const bean = (sandbox: Sandbox, serviceName: string) =>
  sandbox.requests.findLast((one) => one['serviceName'] === serviceName)!['waterConnectionBean'];

/**
 * A save takes two taps, Submit and then the confirmation, and ends when the alert with the answer
 * is closed. A refusal and a success both come as an alert, so either text can be passed.
 */
async function submit(page: Page, answer: string): Promise<void> {
  await page.getByRole('button', { name: 'Submit' }).click();
  await page.locator(ok).last().click();
  await closeAlert(page, answer);
}

test('a house gets water by hand; what was typed for it does not go with the society', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'waterconnectionmenu', 'page-waterconnectionmenu');
  await menu.getByRole('button', { name: 'Water Connection Registration' }).click();
  const screen = page.locator('page-waterconnection');
  const slide = slideOf(screen);
  await choose(page, 'Use of Connection', 'Individual', screen);
  await choose(page, 'Type of Application', 'New connection', screen);
  await expect(slide.getByLabel('Mobile Number')).not.toBeEditable();
  const tenement = slide.getByLabel('Tenement Number');
  // Leaving the field starts the lookup, hence blur after fill. House 4600102 owes nothing and
  // 4600101 owes 1,840, so the dues tell which one was found.
  await tenement.fill('4600102');
  await tenement.blur();
  await expect(slide.getByLabel('Property Tax Dues')).toHaveValue('₹ 0');
  // Another municipality doesn't know the house.
  await choose(page, 'Nagarpalika Name', 'Sorvanganj', screen);
  await expect(tenement).toHaveValue('');
  await expect(slide.getByRole('button', { name: 'Ward' })).toContainText('–');
  await choose(page, 'Nagarpalika Name', 'Kirankot', screen);
  // The change of municipality emptied the field, so coming back to the first one means typing a
  // number again.
  await tenement.fill('4600101');
  await tenement.blur();
  await expect(slide.getByLabel('Property Tax Dues')).toHaveValue('₹ 1,840');
  await expect(slide.getByRole('button', { name: 'Ward' })).toContainText('Ward');
  await checkScreen(page);
  // Stops at the present address, since the box has to be ticked while that slide shows.
  await pass(screen, ...HEADINGS.slice(0, 2));
  await slide.getByLabel('Same as Above').check();
  await pass(screen, ...HEADINGS.slice(2));
  // Nothing here chooses the usage, so by now it must have been filled without a tap.
  await expect(slide.getByRole('button', { name: 'Type of Usage' })).not.toContainText(/Select|–/);
  await choose(page, 'Connection Size', '15 mm', slide);
  await choose(page, 'Select Plumber\'s Name', 'Kiran Shah', slide);
  await expect(slide.getByLabel('Plumber\'s Mobile Number')).toHaveValue('9000000012');
  await checkScreen(page);
  await nextOf(screen).click();
  await attachDocuments(page, screen);
  // Refuses one save only: the second, for the society, goes through from the same form.
  sandbox.switch({ serviceName: 'handleSaveWaterConnectionPortalApp', mode: 'refuse', errorMsg: 'Closed', times: 1 });
  await submit(page, 'Closed');
  // A refused request is recorded too. Arrays must agree in length, so the empty list allows no
  // member at all.
  expect(bean(sandbox, 'handleSaveWaterConnectionPortalApp')).toMatchObject({
    connectionUse: '1', tenementNumber: '4600101', closeType: '-1', serviceType: '2', WdWaterSocietyDtlsBean: [],
    presentCityCode: '301046', applicationId: '1500002', processNameForm: 'WaterConnectionRegistration',
  });

  // Four slides lie behind this one: from the documents over the three headings to the first
  // slide, where the use is chosen.
  for (let left = 4; left; left--) {
    await screen.getByRole('button', { name: 'Back' }).last().click();
  }
  await choose(page, 'Use of Connection', 'Society', screen);
  await fill(screen, { 'Society Name': 'Lake View Society' });
  const member = slide.getByRole('group', { name: 'Society' }).last();
  await member.getByLabel('Tenement Number').fill('4600102');
  await member.getByLabel('Tenement Number').blur();
  await expect(member.getByLabel('Property Tax')).toHaveValue('₹ 0');
  await member.getByLabel('Block').fill('A2');
  await member.getByLabel('Email').fill('ravi@example.com');
  await pass(screen, ...HEADINGS);
  await nextOf(screen).click();
  // The documents attached before the refusal are still there, so they aren't attached again.
  await submit(page, 'WD46');
  const sent = bean(sandbox, 'handleSaveWaterConnectionPortalApp');
  expect(sent).toMatchObject({ societyName: 'Lake View Society', WdWaterSocietyDtlsBean: [
    { operationFlag: 'A', tenementNumberSoc: '4600102', propertyTaxSoc: '0', blockNumberSoc: 'A2' },
  ] });
  // The house number typed earlier must be gone as a key; an empty value would fail as well.
  expect(sent).not.toHaveProperty('tenementNumber');
  await expect(screen).toHaveCount(0);
});

test('only what changes can be written when a connection opens again or gets another use', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'waterconnectionmenu', 'page-waterconnectionmenu');
  // Ionic keeps covered pages in the document, so the hidden ones are left out.
  const search = page.locator('page-searchconnection:not(.ion-page-hidden)');
  const screen = page.locator('page-waterconnection');
  const slide = slideOf(screen);
  // Waits for the read-only number, which shows that the connection has opened, before the caller
  // moves on.
  const find = async (action: RegExp, number: string) => {
    await menu.getByRole('button', { name: action }).click();
    await search.getByLabel('Consumer Number').fill(number);
    await search.getByLabel('Consumer Number').press('Enter');
    await expect(slide.getByLabel('Tenement Number')).not.toBeEditable();
  };
  await find(/Re-?open/i, 'WC2');
  await pass(screen, ...HEADINGS);
  await expect(slide.getByRole('button', { name: 'Connection Size' })).toBeDisabled();
  await nextOf(screen).click();
  await attachDocuments(page, screen);
  // Without remarks, Submit leads back to the slide that lacks them. One Next then returns to the
  // documents.
  await screen.getByRole('button', { name: 'Submit' }).click();
  await expect(slide.getByText('Remarks is required')).toBeVisible();
  await fill(screen, { Remarks: 'We are back' });
  await nextOf(screen).click();
  await submit(page, 'WD46');
  // The email and the house name were not typed here; they come from the connection that was
  // opened.
  expect(bean(sandbox, 'handleSaveRenewWaterConnectionPortalApp')).toMatchObject({
    waterConId: '1502', renewRemark: 'We are back', emailId: 'citizen1@example.com', presentHouseName: '7 Market Road',
    applicationId: '1500002', closeType: '-1',
  });
  // Goes back to the menu, where find starts.
  await page.locator('page-searchconnection app-page-header button').first().click();

  await find(/Change of use/i, 'WC1');
  await pass(screen, ...HEADINGS);
  await choose(page, 'Connection Size', '25 mm', slide);
  await fill(screen, { Remarks: 'A shop' });
  await nextOf(screen).click();
  await attachDocuments(page, screen);
  await submit(page, 'WD46');
  // One Remarks field travels under a different name for each operation: renewRemark above,
  // changeOfUseRemark here.
  expect(bean(sandbox, 'handleSaveChangeOfUseWDPortalApp'))
    .toMatchObject({ waterConId: '1501', changeOfUseRemark: 'A shop', connectionSize: '1500323' });
});

test('a drain is closed by hand, in Vandarai', async ({ page, sandbox }) => {
  const menu = await openByAddress(page, sandbox, 'drainageconnectionmenu', 'page-drainageconnectionmenu', {
    language: 'वंदाराई',
  });
  // The labels are in another language, so elements are found by position or by data-field.
  await menu.locator('button').last().click();
  const search = page.locator('page-searchconnection');
  await search.locator('input').last().fill('DC1');
  await search.locator('input').last().press('Enter');
  const screen = page.locator('page-drainageconnection');
  const slide = slideOf(screen);
  // The last button goes on from slide to slide and submits on the last one, so one locator serves
  // for both.
  const next = screen.locator('app-slide-buttons button').last();
  for (let left = 3; left; left--) {
    await next.click();
  }
  await slide.locator('[data-field=closeType] button').click();
  await page.locator('page-searchdd .options').getByText('हमेशा के लिए').click();
  await slide.locator('[data-field=closeRemark] input').fill('घर बिक गया');
  await checkScreen(page);
  await next.click();
  await attachDocuments(page, screen);
  await next.click();
  await page.locator('ion-alert button').last().click();
  await expect(page.locator('ion-alert').last()).toContainText('WD46');
  // Water connections are closed by the same operation; connectionType and the process name mark
  // this one as a drain.
  expect(bean(sandbox, 'handleSaveCloseWaterConnectionPortalApp')).toMatchObject({
    connectionType: '2', applicationId: '1500003', processNameForm: 'DrainageConnectionRegistration', closeType: '1500301',
  });
});
