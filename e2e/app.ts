import { Locator, Page, test as base, expect } from '@playwright/test';
import { Sandbox, startServer } from '../sandbox/server';
import { look } from './look';

interface Fixtures {
  sandbox: Sandbox;
}

/** Every journey has a back end of its own, and the app open in its page. */
export const test = base.extend<Fixtures>({
  sandbox: async ({}, use) => {
    const sandbox = await startServer();
    await use(sandbox);
    await sandbox.close();
  },
  page: async ({ page, sandbox }, use) => {
    const faults: string[] = [];
    page.on('pageerror', (error) => faults.push(error.message));
    await page.goto(sandbox.address);
    await use(page);
    expect(faults, 'errors on the page').toEqual([]);
  },
});

export { expect };

/** The screen that shows can be read and reached by everybody. */
export async function checkScreen(page: Page): Promise<void> {
  await expect(page.locator('ion-loading')).toHaveCount(0);
  expect(await look(page)).toEqual([]);
}

/** From the splash to the screen behind the login. */
export async function login(
  page: Page, userName = '9000000001', { password = 'Citizen@123', language = 'English', sheet = false } = {},
): Promise<void> {
  await page.locator('app-splashscreen button').click();
  const screen = page.locator('app-login');
  if (sheet) {
    await page.locator('ion-action-sheet').getByText(userName).click();
  }
  await screen.getByText(language, { exact: true }).click();
  await screen.locator('input[formcontrolname=userName]').fill(userName);
  await screen.locator('input[formcontrolname=password]').fill(password);
  await screen.locator('button[type=submit]').first().click();
}

/** Logs in and opens the page that has this address; gives the screen by its element's name. */
export async function openByAddress(
  page: Page, sandbox: Sandbox, segment: string, element: string, options: Parameters<typeof login>[2] = {},
): Promise<Locator> {
  await page.goto(`${sandbox.address}/#/${segment}.component`);
  await page.reload();
  await login(page, '9000000001', options);
  const screen = page.locator(`${element}:not(.ion-page-hidden)`);
  await expect(screen).toBeVisible();
  return screen;
}
