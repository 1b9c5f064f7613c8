import { expect, login, test } from './app';

test('the notices on this phone outlive reloads and the renewal of lists and menus', async ({ page, sandbox }) => {
  sandbox.state.citizen('9000000001').notices.push({ applicationNumber: 'PT-1', sentSmsData: 'Your tax is due' });
  await login(page);
  const badge = page.getByRole('button', { name: 'Notification' }).locator('.badge');
  await expect(badge).toHaveText('1');
  // The second login renews everything else, the third only compares versions.
  for (let i = 0; i < 2; i++) {
    await page.reload();
    await login(page, undefined, { sheet: true });
    await expect(page.locator('page-dynamic-home .tiles button')).toHaveCount(9);
    await expect(badge).toHaveText('1');
  }
  expect(sandbox.requests.filter((request) => request['serviceName'] === 'logErrorMsgMobile')).toEqual([]);
});

test('a second tab works too, while the first one holds the files', async ({ page, sandbox, context }) => {
  await login(page);
  await expect(page.locator('page-dynamic-home .tiles button')).toHaveCount(9);
  const second = await context.newPage();
  await second.goto(sandbox.address);
  await login(second, undefined, { sheet: true });
  await expect(second.locator('page-dynamic-home .tiles button')).toHaveCount(9);
  await expect(second.locator('ion-alert')).toContainText('Tovira can store nothing here');
  // The server gives each notice once: it stays there for a tab that keeps it.
  expect(sandbox.requests.filter((one) => one['serviceName'] === 'handleMobileAppSmsRequest')).toHaveLength(1);
});

test('a database whose files were damaged is made anew', async ({ page }) => {
  await login(page);
  await expect(page.locator('page-dynamic-home .tiles button')).toHaveCount(9);
  await page.reload();
  const damaged = await page.evaluate(async () => {
    const folders = [await navigator.storage.getDirectory()];
    let files = 0;
    for (const folder of folders) {
      for await (const entry of (folder as unknown as { values(): AsyncIterable<FileSystemHandle> }).values()) {
        if (entry.kind === 'directory') {
          folders.push(entry as FileSystemDirectoryHandle);
        } else if ((await (entry as FileSystemFileHandle).getFile()).size > 10_000) {
          const file = await (entry as FileSystemFileHandle).createWritable({ keepExistingData: true });
          // Behind the name of the file and the first page of the database.
          await file.write({ type: 'write', position: 8192, data: new Uint8Array(200_000).fill(7) });
          await file.close();
          files++;
        }
      }
    }
    return files;
  });
  expect(damaged).toBe(1);
  await login(page, undefined, { sheet: true });
  await expect(page.locator('page-dynamic-home .tiles button')).toHaveCount(9);
});
