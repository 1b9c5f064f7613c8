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
  const menu = await openByAddress(page, sandbox, 'plumberconnectionmenu', 'page-plumberconnectionmenu');
  await menu.getByRole('button', { name: 'Plumber License', exact: true }).click();
  const screen = page.locator('page-plumberlicense');
  await choose(page, 'License Type', 'Drainage plumber', screen);
  const birth = screen.getByLabel('Date of Birth');
  await birth.click();
  await expect(birth).not.toHaveValue('');
  for (const day of ['2026-05-25', '2026-05-04', '1990-05-04']) {
    await page.evaluate(`turnTo('${day}')`);
  }
  await birth.blur();
  await expect(birth).toHaveValue('1990-05-04');
  await expect(page.locator('ion-alert')).toHaveCount(0);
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
  const download = page.waitForEvent('download');
  await page.locator('page-certificatelist').getByRole('button', { name: 'Download Certificates' }).click();
  const name = (await download).suggestedFilename();
  expect(name).toMatch(/^\w.*\.pdf$/);
  await expect(page.locator('ion-toast')).toContainText(`${name} is in the downloads of your phone`);
});
