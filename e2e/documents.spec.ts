/*
 * Drives the attachment field of the complaint form through a real file chooser, with files built
 * in memory. One test feeds it good and bad files in turn and checks that only what could be drawn
 * ends up in the list. The other sends a photo over a throttled line while the page's clock is
 * moved by hand, so that three quarters of a minute pass for the app within a short test. It reads
 * the progress of requests from counters planted in the page, which must be in place before the
 * app loads.
 */
import { randomBytes } from 'node:crypto';
import { Page } from '@playwright/test';
import { expect, login, openByAddress, test } from './app';
import { choose, form, openEntry } from './forms';

/** A picture without any compression, as large as a modern phone's. */
function largePicture(width = 1600, height = 1200): Buffer {
  // 54 bytes of header and three bytes for each pixel: 1600 × 1200 × 3 + 54 = 5,760,054 bytes.
  // Rows of a BMP are padded to a multiple of four bytes and nothing is padded here, so keep the
  // width a multiple of four, as 1600 and 20 are.
  const file = Buffer.alloc(54 + width * height * 3, 200);
  file.write('BM');
  // Each pair is an offset and a 32-bit little-endian value. The zeros have to be written too,
  // since the buffer was filled with 200 and not with 0.
  [[2, file.length], [6, 0], [10, 54], [14, 40], [18, width], [22, height], [30, 0], [34, 0]]
    .forEach(([at, value]) => file.writeUInt32LE(value, at));
  // Two 16-bit fields in one write: 1 plane at offset 26 and 24 bits per pixel at offset 28.
  file.writeUInt32LE(1 + (24 << 16), 26);
  return file;
}

/**
 * The kind is given as image/bmp whatever the name says, so a caller varies only the name and the
 * bytes. Pass the screen when the form is not the one that form(page) finds.
 */
async function takePicture(page: Page, name: string, buffer: Buffer, screen = form(page)): Promise<void> {
  await screen.locator('.upload').click();
  // Waiting starts before the tap and is awaited after it; begun later, it could miss the chooser.
  const chooser = page.waitForEvent('filechooser');
  await page.locator('ion-action-sheet').getByText('Take Picture').click();
  await (await chooser).setFiles({ name, mimeType: 'image/bmp', buffer });
  // The next call looks for an action sheet by its tag alone, so this one has to be gone first.
  await expect(page.locator('ion-action-sheet')).toHaveCount(0);
}

test('a picture that is too large or of another kind is drawn anew; what can\'t be drawn is refused', async ({ page }) => {
  await login(page);
  await openEntry(page, 'Complaint', 'New Complaint');
  await takePicture(page, 'empty.bmp', Buffer.alloc(0));
  await expect(page.locator('ion-toast')).toContainText('The file empty.bmp is empty');
  // The worker script can't be loaded now, so even a sound little picture of 20 × 20 fails, and
  // the user is asked to try again.
  await page.route('**/worker-*.js', (route) => route.abort());
  await takePicture(page, 'lost.bmp', largePicture(20, 20));
  await expect(page.locator('ion-toast').last()).toContainText('please try again');
  // Without this the large picture below would fail like the one before.
  await page.unrouteAll();
  await takePicture(page, 'street.bmp', largePicture());
  await expect(form(page).locator('page-attachment li')).toHaveText(/street\.jpg/);
  await takePicture(page, 'photo.heic', Buffer.from('of another phone'));
  await expect(page.locator('ion-toast').last()).toContainText('Please take a photo of it instead');
  // Some phones name no kind.
  await takePicture(page, 'image', largePicture(20, 20));
  // The list holds just these two, in the order they were taken: the three files that failed left
  // no entry behind.
  await expect(form(page).locator('page-attachment li .name')).toHaveText(['street.jpg', 'image.jpg']);
  // What was drawn is a picture still.
  expect(await form(page).locator('page-attachment li .picture').count()).toBe(2);
});

test.describe('with the service worker on', () => {
  // Holds for this group only.
  test.use({ serviceWorkers: 'allow' });

  test('a photo and a long reply take their time on a slow line', async ({ page, sandbox, context }) => {
    // The clock has to be installed before the app sets its timers, or pausing and forwarding
    // below would not move them.
    await page.clock.install();
    // How far the largest request has come, each way, as it tells the app itself.
    await page.addInitScript(`
      const send = XMLHttpRequest.prototype.send;
      globalThis.moved = { up: 0, down: 0 };
      XMLHttpRequest.prototype.send = function (body) {
        this.upload.addEventListener('progress', ({ loaded }) => moved.up = Math.max(moved.up, loaded));
        this.addEventListener('progress', ({ loaded }) => moved.down = Math.max(moved.down, loaded));
        send.call(this, body);
      };`);
    const throughWorker: string[] = [];
    // Only POST answers that came by way of the service worker are noted; the list must still be
    // empty at the end.
    page.on('response', (response) => response.request().method() === 'POST' && response.fromServiceWorker()
      && throughWorker.push(response.url()));
    const menu = await openByAddress(page, sandbox, 'complaintmenu', 'page-complaintmenu');
    // Until the worker controls the page nothing can pass through it, and the empty list at the
    // end would prove nothing.
    await expect.poll(() => page.evaluate('!!navigator.serviceWorker.controller')).toBe(true);
    await menu.getByRole('button', { name: 'New Complaint' }).click();
    const complaint = page.locator('page-complaint');
    await choose(page, 'Zone', 'East Zone', complaint);
    await choose(page, 'Ward', 'Ward 2', complaint);
    await choose(page, 'Complaint Category', 'Roads and footpaths', complaint);
    await choose(page, 'Complaint Sub Category', 'Pothole', complaint);
    await complaint.getByLabel('Complaint Location').fill('Market Road');
    await takePicture(page, 'street.jpg', randomBytes(1_700_000), complaint);
    await expect(complaint.locator('page-attachment li')).toHaveCount(1);

    const line = await context.newCDPSession(page);
    // The browser wants bytes per second: 250,000 bits are 31,250 bytes. The photo's 1,700,000
    // bytes thus need at least 54 seconds, which leaves time to watch it on its way.
    const slow = 250_000 / 8;
    // A value of -1 lifts the limit in that direction.
    const speed = (uploadThroughput: number, downloadThroughput: number) => line.send(
      'Network.emulateNetworkConditions', { offline: false, latency: 0, uploadThroughput, downloadThroughput });
    /** Three quarters of a minute pass for the app, in which the request moves on, and no moment more. */
    const outlast = async (way: 'up' | 'down') => {
      const moved = () => page.evaluate<number>(`moved.${way}`);
      // Small requests don't get this far, so the clock is stopped only when the large one is
      // under way.
      await expect.poll(moved).toBeGreaterThan(50_000);
      await page.clock.pauseAt(await page.evaluate<number>('Date.now() + 1000'));
      // Three jumps of 15 seconds make the 45; the fourth round only checks that bytes still move
      // after the last jump. Real progress is awaited before each jump, so a time limit renewed by
      // progress holds, while a fixed one of less than 45 seconds would run out.
      for (let i = 0; i < 4; i++) {
        await expect.poll(moved).toBeGreaterThan(await moved());
        await page.clock.fastForward(i < 3 ? 15_000 : 0);
      }
      await page.clock.resume();
    };
    // The million characters make the answer long enough to be watched on its way down, about 32
    // seconds at this speed if sent as they are.
    const reply = { Result: '1', complainNumber: 'CMP7', photo: 'x'.repeat(1_000_000) };
    sandbox.switch({ serviceName: 'saveCngMobileApp', mode: 'reply', reply });
    await speed(slow, slow);
    await complaint.getByRole('button', { name: 'Submit' }).click();
    await page.locator('ion-alert').getByRole('button', { name: 'Ok' }).click();
    await outlast('up');
    // What is left of the photo may go up at full speed; the way down stays slow for the reply.
    await speed(-1, slow);
    await outlast('down');
    await speed(-1, -1);
    await expect(page.locator('ion-alert')).toContainText('Saved Successfully with application no. CMP7');
    // A request given up and sent again would show here as a second one.
    expect(sandbox.requests.filter((one) => one['serviceName'] === 'SAVE_MOBILE_ATTACHMENT')).toHaveLength(1);
    expect(throughWorker).toEqual([]);
  });
});
