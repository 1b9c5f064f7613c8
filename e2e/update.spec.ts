/*
 * Checks with a real service worker how a phone moves from one release to the next, and that it
 * keeps the old one if that fails. Each test serves a temporary folder as the site, waits until
 * the phone holds the app, and only then changes the folder. Servers are closed before the folder
 * is removed.
 */
import { cpSync, mkdtempSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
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
  // The street-lights address serves as the mark of a release: opened reads it from the page to
  // tell which one is running.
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
      // The wait for the load event starts together with the click, so that a quick reload is not
      // missed.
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

test('an update that fails leaves a phone without network the app that it has', async ({ page, context }) => {
  const site = mkdtempSync(join(tmpdir(), 'tovira-'));
  cpSync('dist/tovira/browser', site, { recursive: true });
  const server = await startServer({ appFolder: site });
  try {
    await page.goto(server.address);
    await login(page);
    await expectKept(page);
    // A release whose page never arrives whole.
    const table = join(site, 'ngsw.json');
    // Changes the recorded hash of index.html, say from ab12 to another, so that the served page
    // no longer fits it and the worker rejects the release.
    writeFileSync(table, readFileSync(table, 'utf8').replace(/(index\.html": ")\w+/, '$1another'));
    // The nonce ties the worker's answer to this question, as other messages may arrive too.
    const updated = await page.evaluate(`new Promise((checked) => {
      navigator.serviceWorker.addEventListener('message', ({ data }) => data.nonce === 1 && checked(data.result));
      navigator.serviceWorker.controller.postMessage({ action: 'CHECK_FOR_UPDATES', nonce: 1 });
    })`);
    expect(updated).toBe(false);
    await context.setOffline(true);
    await page.reload();
    await expect(page.locator('app-splashscreen button')).toBeVisible();
  } finally {
    await server.close();
    rmSync(site, { recursive: true });
  }
});
