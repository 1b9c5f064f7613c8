/// <reference lib="dom" />
/// <reference lib="dom.iterable" />
import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import type { AxeResults } from 'axe-core';
import { Page } from '@playwright/test';

const AXE = readFileSync(createRequire(import.meta.url).resolve('axe-core/axe.min.js'), 'utf8');
const SMALL_PHONE = { width: 320, height: 640 };

declare global {
  interface Window { axe?: { run(context: string, options: object): Promise<AxeResults> } }
  /** The browser's own `checkVisibility`, which old phones lack. */
  interface Element { isSeen: Element['checkVisibility'] }
}

/**
 * What is wrong with the screen that shows: grave findings for assistive technology, and what is cut or out of reach,
 * also on a small phone with letters twice as large.
 */
export async function look(page: Page): Promise<string[]> {
  if (!await page.evaluate(() => !!window.axe)) {
    await page.evaluate(AXE);
  }
  const { violations } = await page.evaluate(() => window.axe!.run('ion-app', { resultTypes: ['violations'] }));
  const grave = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .map(({ id, nodes }) => `${id}: ${nodes.map((node) => node.html.slice(0, 160)).join(' | ')}`);
  const faults = await page.evaluate(findFaults);
  const size = page.viewportSize()!;
  await page.setViewportSize(SMALL_PHONE);
  await page.evaluate(() => document.documentElement.style.fontSize = '200%');
  const withLargeLetters = await page.evaluate(findFaults);
  await page.evaluate(() => document.documentElement.style.fontSize = '');
  await page.setViewportSize(size);
  return [...grave, ...faults, ...withLargeLetters.map((fault) => `large letters: ${fault}`)];
}

/** Runs in the browser, so it may use nothing from here. */
function findFaults(): string[] {
  const faults: string[] = [];
  const blame = (fault: string, element: Element) => faults.push(
    `${fault}: <${element.localName} class="${element.className}"> ${element.textContent!.replace(/\s+/g, ' ').trim().slice(0, 60)}`);
  document.querySelectorAll('app-field [maxlength]').forEach((field) => blame('cuts what is typed', field));
  const hasText = (element: Element) => [...element.childNodes]
    .some((node) => node.nodeType === Node.TEXT_NODE && node.textContent!.trim());
  const scrollsAside = (element: Element | null): boolean => !!element
    && (['auto', 'scroll'].includes(getComputedStyle(element).overflowX) || scrollsAside(element.parentElement));

  for (const element of document.querySelectorAll<HTMLElement>('ion-app *')) {
    const isControl = element.matches('button, a[href], input, select, textarea, [role=button], [role=tab]');
    if (!(isControl || hasText(element)) || element.closest('.unseen, [aria-hidden=true]')
      || !element.isSeen({ visibilityProperty: true, opacityProperty: true })) {
      continue;
    }
    const { left, right, width } = element.getBoundingClientRect();
    if (width > 1 && (left < -1 || right > innerWidth + 1) && !scrollsAside(element.parentElement)) {
      blame('wider than the screen', element);
    }
    const { display, overflowX } = getComputedStyle(element);
    if (hasText(element) && display !== 'inline' && ['hidden', 'clip'].includes(overflowX)
      && (element.scrollWidth > element.clientWidth + 1 || element.scrollHeight > element.clientHeight + 2)) {
      blame('cut', element);
    }
    // In a grid, arrows lead on from the one cell that the tab key reaches.
    if (isControl && !element.matches(':disabled, [role=grid]:has([tabindex="0"]) *') && element.tabIndex < 0) {
      blame('no key leads to', element);
    }
  }
  return faults;
}
