import { Locator, Page, test as base, expect } from '@playwright/test';
import { Sandbox, startServer } from '../sandbox/server';
import { look } from './look';

interface Fixtures {
  sandbox: Sandbox;
}

/** Every journey has a back end of its own, at its base address. Its first step opens the app: `login`, or `goto`. */
export const test = base.extend<Fixtures>({
  sandbox: async ({}, use) => {
    const sandbox = await startServer();
    await use(sandbox);
    await sandbox.close();
  },
  baseURL: async ({ sandbox }, use) => use(sandbox.address),
  page: async ({ page }, use) => {
    const faults: string[] = [];
    await page.context().addInitScript(asOnOldPhone);
    page.on('pageerror', (error) => faults.push(error.message));
    await use(page);
    expect(faults, 'errors on the page').toEqual([]);
  },
});

export { expect };

/** Phones that get no newer browser lack these: who writes for them finds out here. */
function asOnOldPhone(): void {
  Element.prototype.isSeen = Element.prototype.checkVisibility;
  const lacking: [object, string[]][] = [
    [AbortSignal, ['any', 'timeout']],
    [Array, ['fromAsync']],
    [Array.prototype, ['toReversed', 'toSorted', 'toSpliced', 'with']],
    [Element.prototype, ['checkVisibility']],
    [Map, ['groupBy']],
    [Object, ['groupBy']],
    [Promise, ['try', 'withResolvers']],
    [Set.prototype, ['difference', 'intersection', 'isSubsetOf', 'isSupersetOf', 'symmetricDifference', 'union']],
    [URL, ['canParse']],
    [globalThis, ['Iterator', 'navigation', 'scheduler', 'structuredClone']],
  ];
  lacking.forEach(([holder, names]) => names.forEach((name) => Reflect.deleteProperty(holder, name)));
}

/** The screen that shows can be read and reached by everybody. */
export async function checkScreen(page: Page): Promise<void> {
  await expect(page.locator('ion-loading')).toHaveCount(0);
  expect(await look(page)).toEqual([]);
}

const isNew = (page: Page) => page.url() === 'about:blank';

/** From the splash to the screen behind the login; a new page opens the app first. */
export async function login(
  page: Page, userName = '9000000001', { password = 'Citizen@123', language = 'English', sheet = false } = {},
): Promise<void> {
  if (isNew(page)) {
    await page.goto('/');
  }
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

/** The phone has the whole app, as its table names it. The worker is there long before that. */
export async function expectKept(page: Page): Promise<void> {
  await expect.poll(() => page.evaluate(async () => {
    const { caches, document } = globalThis as unknown as {
      caches: { match(url: string): Promise<unknown> }; document: { baseURI: string };
    };
    const table = await (await fetch('ngsw.json')).json() as { hashTable: Record<string, string> };
    const files = Object.keys(table.hashTable).map((url) => new URL(url, document.baseURI).href);
    return (await Promise.all(files.map((url) => caches.match(url)))).every(Boolean);
  }), { timeout: 120_000 }).toBe(true);
}

/** Logs in and opens the page that has this address; gives the screen by its element's name. */
export async function openByAddress(
  page: Page, sandbox: Sandbox, segment: string, element: string, options: Parameters<typeof login>[2] = {},
): Promise<Locator> {
  const wasOpen = !isNew(page);
  await page.goto(`${sandbox.address}/#/${segment}.component`);
  if (wasOpen) {
    // Another address of the same page loads nothing.
    await page.reload();
  }
  await login(page, '9000000001', options);
  const screen = page.locator(`${element}:not(.ion-page-hidden)`);
  await expect(screen).toBeVisible();
  return screen;
}

/** What a tap opens in a window of its own, as text: not every browser can show it there. */
export async function openedBy(tap: Locator): Promise<string> {
  const content = tap.page().evaluate<string>(`new Promise((opened) => {
    Object.defineProperty(navigator, 'pdfViewerEnabled', { value: true, configurable: true });
    const keep = URL.createObjectURL.bind(URL);
    let file;
    URL.createObjectURL = (blob) => keep(file = blob);
    window.open = () => { opened(file.text()); return { close() {} }; };
  })`);
  await tap.click();
  return content;
}
