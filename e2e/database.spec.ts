import { DEPARTMENTS } from '../src/config/db/dbscript';
import { expect, login, test } from './app';

/** That of property tax is none of the rows'. */
const TILES = 1 + DEPARTMENTS.filter(({ tile }) => tile).length;

test('the notices on this phone outlive reloads and the renewal of lists and menus', async ({ page, sandbox, context }) => {
  sandbox.state.citizen('9000000001').notices.push({ applicationNumber: 'PT-1', sentSmsData: 'Your tax is due' });
  // A tab that waits at its login has the engine, and leaves the files to the others.
  const waiting = await context.newPage();
  const engine = waiting.waitForResponse('**/sqlite3.wasm');
  await waiting.goto('/');
  await waiting.locator('app-splashscreen button').click();
  await (await engine).finished();
  await login(page);
  const badge = page.getByRole('button', { name: 'Notification' }).locator('.badge');
  await expect(badge).toHaveText('1');
  // The second login renews everything else, the third only compares versions.
  for (let i = 0; i < 2; i++) {
    await page.reload();
    await login(page, undefined, { sheet: true });
    await expect(page.locator('page-dynamic-home .tiles button')).toHaveCount(TILES);
    await expect(badge).toHaveText('1');
  }
  expect(sandbox.requests.filter((request) => request['serviceName'] === 'logErrorMsgMobile')).toEqual([]);
});

test('a second tab works too, while the first one holds the files', async ({ page, sandbox, context }) => {
  await login(page);
  await expect(page.locator('page-dynamic-home .tiles button')).toHaveCount(TILES);
  const second = await context.newPage();
  await login(second, undefined, { sheet: true });
  await expect(second.locator('page-dynamic-home .tiles button')).toHaveCount(TILES);
  await expect(second.locator('ion-alert')).toContainText('Tovira can store nothing here');
  // The server gives each notice once: it stays there for a tab that keeps it.
  expect(sandbox.requests.filter((one) => one['serviceName'] === 'handleMobileAppSmsRequest')).toHaveLength(1);
});

test('a database whose files were damaged is made anew', async ({ page }) => {
  await login(page);
  await expect(page.locator('page-dynamic-home .tiles button')).toHaveCount(TILES);
  await page.reload();
  // Behind the name of the file and the first page of the database.
  const damaged = await page.evaluate(`(async () => {
    const damage = async (folder) => {
      let files = 0;
      for await (const entry of folder.values()) {
        if (entry.kind === 'directory') {
          files += await damage(entry);
        } else if ((await entry.getFile()).size > 10000) {
          const file = await entry.createWritable({ keepExistingData: true });
          await file.write({ type: 'write', position: 8192, data: new Uint8Array(200000).fill(7) });
          await file.close();
          files++;
        }
      }
      return files;
    };
    return damage(await navigator.storage.getDirectory());
  })()`);
  expect(damaged).toBe(1);
  await login(page, undefined, { sheet: true });
  await expect(page.locator('page-dynamic-home .tiles button')).toHaveCount(TILES);
});
