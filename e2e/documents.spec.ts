import { Page } from '@playwright/test';
import { expect, login, test } from './app';
import { form, openEntry } from './forms';

/** A picture without any compression, as large as a modern phone's. */
function largePicture(width = 1600, height = 1200): Buffer {
  const file = Buffer.alloc(54 + width * height * 3, 200);
  file.write('BM');
  [[2, file.length], [6, 0], [10, 54], [14, 40], [18, width], [22, height], [30, 0], [34, 0]]
    .forEach(([at, value]) => file.writeUInt32LE(value, at));
  file.writeUInt32LE(1 + (24 << 16), 26);
  return file;
}

async function takePicture(page: Page, name: string, buffer: Buffer): Promise<void> {
  await form(page).locator('.upload').click();
  const chooser = page.waitForEvent('filechooser');
  await page.locator('ion-action-sheet').getByText('Take Picture').click();
  await (await chooser).setFiles({ name, mimeType: 'image/bmp', buffer });
  await expect(page.locator('ion-action-sheet')).toHaveCount(0);
}

test('a large picture just taken is made smaller; an empty file is refused', async ({ page }) => {
  await login(page);
  await openEntry(page, 'Complaint', 'New Complaint');
  await takePicture(page, 'empty.bmp', Buffer.alloc(0));
  await expect(page.locator('ion-toast')).toContainText('The file empty.bmp is empty');
  await takePicture(page, 'street.bmp', largePicture());
  await expect(form(page).locator('page-attachment li')).toHaveText(/street\.jpg/);
  // What was drawn is a picture still.
  expect(await form(page).locator('page-attachment li .picture').count()).toBe(1);
});
