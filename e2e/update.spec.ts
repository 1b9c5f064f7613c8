import { createHash } from 'node:crypto';
import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from '@playwright/test';
import { startServer } from '../sandbox/server';
import { login } from './app';

const folders: string[] = [];
test.afterEach(() => folders.splice(0).forEach((folder) => rmSync(folder, { recursive: true })));

test.use({ serviceWorkers: 'allow' });

test('"Update" opens the new version, not the one that the phone has kept', async ({ page }) => {
  const appFolder = mkdtempSync(join(tmpdir(), 'tovira-'));
  folders.push(appFolder);
  cpSync('dist/tovira/browser', appFolder, { recursive: true });
  const sandbox = await startServer({ appFolder });
  await page.goto(sandbox.address);
  await login(page);
  await expect.poll(() => page.evaluate('fetch("ngsw/state").then((state) => state.text())'), { timeout: 40_000 })
    .toContain('Driver state: NORMAL');

  sandbox.switch({ serviceName: 'checkForApplicationUpdate', mode: 'reply', reply: { isUpdateAvl: 'Y' } });
  await page.reload();
  await page.locator('app-splashscreen button').click();
  await page.locator('ion-alert button').waitFor();

  const file = (name: string) => join(appFolder, name);
  const index = readFileSync(file('index.html'), 'utf8').replace('<html', '<html data-version="new"');
  const versions = JSON.parse(readFileSync(file('ngsw.json'), 'utf8'));
  versions.hashTable['/index.html'] = createHash('sha1').update(index).digest('hex');
  writeFileSync(file('index.html'), index);
  writeFileSync(file('ngsw.json'), JSON.stringify(versions));
  const update = async () => {
    await Promise.all([page.waitForEvent('load', { timeout: 120_000 }), page.locator('ion-alert button').click()]);
    return await page.locator('html[data-version="new"]').count() > 0;
  };
  // A phone that takes longer than the app waits is asked again, and has most of the new version by then.
  if (!await update()) {
    await page.locator('app-splashscreen button').click();
    expect(await update()).toBe(true);
  }
  await sandbox.close();
});
