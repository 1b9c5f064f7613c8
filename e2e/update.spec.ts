import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test } from '@playwright/test';
import { startServer } from '../sandbox/server';
import { publish } from '../scripts/publish.mjs';
import { expectKept, login } from './app';

test.use({ serviceWorkers: 'allow' });

test('an app in a folder, with its server elsewhere, is kept by the phone until "Update" opens the next release', async ({ page }) => {
  const site = mkdtempSync(join(tmpdir(), 'tovira-'));
  const backEnd = await startServer();
  const web = await startServer({ appFolder: site });
  const release = (streetLights: string) => publish('dist/tovira/browser', join(site, 'citizens'),
    { server: backEnd.address, 'street-lights': streetLights });
  const opened = () => page.locator('meta[name=street-lights]').getAttribute('content');
  try {
    release('https://first.example.org');
    await page.goto(`${web.address}/citizens/`);
    await login(page);
    await expectKept(page);

    backEnd.switch({ serviceName: 'checkForApplicationUpdate', mode: 'reply', reply: { isUpdateAvl: 'Y' } });
    await page.reload();
    await page.locator('app-splashscreen button').click();
    await page.locator('ion-alert button').waitFor();
    release('https://second.example.org');
    const update = async () => {
      await Promise.all([page.waitForEvent('load', { timeout: 120_000 }), page.locator('ion-alert button').click()]);
      return await opened() === 'https://second.example.org';
    };
    // A phone that takes longer than the app waits is asked again, and has most of the new version by then.
    if (!await update()) {
      await page.locator('app-splashscreen button').click();
      expect(await update()).toBe(true);
    }
  } finally {
    await web.close();
    await backEnd.close();
    rmSync(site, { recursive: true });
  }
});
