import { Locator, Page } from '@playwright/test';
import { expect } from './app';

/** The button that closes an alert. */
export const ok = 'ion-alert button:has-text("Ok")';

/** The app says this; the citizen has read it. */
export async function closeAlert(page: Page, text: string | RegExp): Promise<void> {
  const alert = page.locator('ion-alert').last();
  await expect(alert).toContainText(text);
  await alert.locator('button', { hasText: 'Ok' }).click();
  await expect(page.locator('ion-alert', { hasText: text })).toHaveCount(0);
}

/** Opens an entry of a tile's menu, through a menu between them where there is one. */
export async function openEntry(page: Page, tile: string, ...entries: (string | RegExp)[]): Promise<void> {
  await page.locator('page-dynamic-home .tiles').getByRole('button', { name: tile }).click();
  for (const name of entries) {
    await page.locator('page-dynamic-menu:not(.ion-page-hidden)').last().getByRole('button', { name }).click();
  }
  await expect(page.locator('app-dynamic-form app-kelmora').first()).toBeVisible();
}

/** The form in view, with the slide in view. */
export function form(page: Page): Locator {
  return page.locator('app-dynamic-form:not(.ion-page-hidden)').last();
}

export async function choose(
  page: Page, label: string, option: string | RegExp, screen = form(page),
): Promise<void> {
  await screen.getByRole('button', { name: label, exact: false }).first().click();
  await page.locator('page-searchdd .options').getByText(option).first().click();
  await expect(page.locator('page-searchdd')).toHaveCount(0);
}

/** What a tap has changed is drawn with the next frames: who only looks once what is there has to wait for them. */
export async function drawn(page: Page): Promise<void> {
  await page.evaluate('new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(done))))');
}

export async function next(page: Page): Promise<void> {
  await form(page).getByRole('button', { name: 'Next' }).click();
  await drawn(page);
}

/** Sends the form and confirms that it shall go. */
export async function submit(page: Page): Promise<void> {
  await form(page).getByRole('button', { name: 'Submit' }).click();
  await page.locator(ok).last().click();
}

/** Gives every document that the slide in view asks for. */
export async function attachDocuments(page: Page, screen = form(page)): Promise<void> {
  const missing = screen.locator('section:not([hidden]) .document:has(.field-mark) .upload');
  await drawn(page);
  for (let left = await missing.count(); left; left--) {
    await missing.first().click();
    const chooser = page.waitForEvent('filechooser');
    await page.locator('ion-action-sheet button').nth(1).click();
    await (await chooser).setFiles({ name: 'proof.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-1.4') });
    await expect(page.locator('ion-action-sheet')).toHaveCount(0);
    await expect(missing).toHaveCount(left - 1);
  }
}

/** What a hand-written form shows now. */
export const slideOf = (screen: Locator) => screen.locator('section.slide:not([hidden])');
export const nextOf = (screen: Locator) => screen.getByRole('button', { name: 'Next' });

/** Fills fields by their labels. */
export async function fill(screen: Locator, fields: Record<string, string>): Promise<void> {
  for (const [label, value] of Object.entries(fields)) {
    await slideOf(screen).getByLabel(label, { exact: false }).first().fill(value);
  }
}

/** Goes through slides whose fields are right as they stand. */
export async function pass(screen: Locator, ...headings: string[]): Promise<void> {
  for (const heading of headings) {
    await nextOf(screen).click();
    await expect(slideOf(screen).getByRole('heading', { name: heading }).first()).toBeVisible();
  }
}
