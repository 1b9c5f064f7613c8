/*
 * Checks how the app starts, and that neither a lost network, an opening page nor a reload takes
 * away what the user has. Each test begins with its own page and sets up its own hindrance, such
 * as held-back scripts or unsaved input. It then expects the app's own screen or question.
 */
import { expect, expectKept, login, test } from './app';
import { form as dynamicForm, openEntry } from './forms';

test.describe('without network', () => {
  // Once the network is gone, the reload can only be answered by a service worker.
  test.use({ serviceWorkers: 'allow' });

  test('one login is enough for the app to start and to hold all its pages, also once the phone is full', async ({
    page, context, sandbox,
  }) => {
    await login(page);
    await expectKept(page);
    const phone = await context.newCDPSession(page);
    // The quota of one byte comes after expectKept, so the files are already stored when the space
    // runs out.
    await phone.send('Storage.overrideQuotaForOrigin', { origin: sandbox.address, quotaSize: 1 });
    await context.setOffline(true);
    await page.reload();
    await page.locator('app-splashscreen button').click();
    await expect(page.locator('app-login input[formcontrolname=userName]')).toBeVisible();
  });
});

test('after a reload, the first press of back is answered too', async ({ page }) => {
  await page.goto('/');
  await page.locator('app-splashscreen button').waitFor();
  await page.reload();
  await login(page);
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: 'Estate Management' }).click();
  // Going back waits until the menu has covered the home page.
  await expect(page.locator('page-dynamic-home')).toHaveClass(/ion-page-hidden/);
  await page.goBack();
  await expect(page.locator('page-dynamic-menu')).toHaveCount(0);
});

test('the first screen is there before anything else has come, and keeps a tap', async ({ page }) => {
  let letThrough: () => void = () => undefined;
  // The function given to a Promise runs at once, so letThrough can open the gate before any
  // script is asked for.
  const gate = new Promise<void>((open) => letThrough = open);
  await page.route('**/*.js', async (route) => {
    await gate;
    await route.continue();
  });
  // With the scripts held back the load event may not come, so goto returns as soon as the
  // response begins.
  await page.goto('/', { waitUntil: 'commit' });
  await expect(page.getByText('Tovira', { exact: true })).toBeVisible();
  await page.getByLabel('Login').click();
  await expect(page.getByText('Please wait...')).toBeVisible();
  letThrough();
  await expect(page.locator('app-login')).toBeVisible();
  await expect(page.locator('.before-start')).toHaveCount(0);
});

test('a page that has opened the app can not put another one in its place', async ({ page, context, sandbox }) => {
  await context.route('https://elsewhere.example/*', (route) => route.fulfill({ contentType: 'text/html', body: 'Elsewhere' }));
  await page.goto('https://elsewhere.example/');
  const opened = page.waitForEvent('popup');
  await page.evaluate(`void (globalThis.app = open('${sandbox.address}/', 'app'))`);
  const app = await opened;
  await app.locator('app-splashscreen button').waitFor();
  // The opened window is reached in two ways, by the kept handle and then by its name. Both must
  // leave the app in place.
  await page.evaluate("void (globalThis.app.location = 'https://elsewhere.example/app')");
  await page.evaluate("void open('https://elsewhere.example/app', 'app')");
  await expect(app.locator('app-splashscreen button')).toBeVisible();
});

test('a reload in the middle of a form asks first', async ({ page }) => {
  await login(page);
  // dispatchEvent returns false once a listener has prevented the event, so asks() is true when
  // the app would hold up a reload. No dialog comes up for such a made event.
  const asks = () => page.evaluate(() => !dispatchEvent(new Event('beforeunload', { cancelable: true })));
  await openEntry(page, 'Complaints and Grievance', 'New Complaint');
  const complaint = dynamicForm(page);
  expect(await asks()).toBe(false);
  await complaint.getByLabel('Complaint Location').fill('Market Road');
  expect(await asks()).toBe(true);
  // So does the first "back", in the app's own words.
  await complaint.getByRole('button', { name: 'Back' }).first().click();
  await expect(page.locator('ion-toast').last()).toContainText('press Back again');
  await complaint.getByRole('button', { name: 'Back' }).first().click();
  await expect(page.locator('app-dynamic-form')).toHaveCount(0);
  expect(await asks()).toBe(false);
  await page.locator('page-dynamic-menu').getByRole('button', { name: 'Back' }).click();
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Feedback' }).click();
  const form = page.locator('page-feedback');
  await form.getByLabel('Comments').fill('The lamp in our street');
  const question = page.waitForEvent('dialog');
  // The timer lets evaluate return before the reload brings up its dialog.
  await page.evaluate('void setTimeout(() => location.reload())');
  const dialog = await question;
  expect(dialog.type()).toBe('beforeunload');
  // Dismissing means staying on the page, so the typed text must still be there.
  await dialog.dismiss();
  await expect(form.getByLabel('Comments')).toHaveValue('The lamp in our street');
});
