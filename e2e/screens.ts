/// <reference lib="dom" />
/// <reference lib="dom.iterable" />
import { Locator, Page, Request } from '@playwright/test';
import { LANG_EN_TRANS } from '../src/config/localeconfig/lang-en';
import { LANG_VD_TRANS } from '../src/config/localeconfig/lang-vd';
import { expect, login } from './app';
import { look } from './look';

const NOT_THERE = new RegExp([LANG_EN_TRANS, LANG_VD_TRANS].map((texts) => texts['NOT_IN_APP_YET']).join('|'));

/** Menus of departments, the search, and the older home. */
const ENTRIES = '.menu-card, page-search li button, page-home .tiles button, page-home .quick button';

/** Opens screens one after the other in one login, and gathers what is wrong with them. */
export class Screens {
  readonly faults: string[] = [];
  private readonly underWay = new Set<Request>();
  private readonly words: Locator;

  private constructor(private readonly page: Page) {
    this.words = page.locator('ion-alert, ion-action-sheet, ion-toast').filter({ hasText: /\S/ });
    page.on('request', (request) => this.underWay.add(request));
    page.on('requestfinished', (request) => this.underWay.delete(request));
    page.on('requestfailed', (request) => this.underWay.delete(request));
    // Behind a payment page, time goes slowly.
    page.on('popup', (popup) => void popup.close());
    page.on('pageerror', ({ message }) => this.faults.push(`error: ${message}`));
  }

  static async open(page: Page, language: string): Promise<Screens> {
    await login(page, '9000000001', { language });
    await expect(page.locator('page-dynamic-home .tiles button').first()).toBeVisible();
    await page.evaluate(() => document.documentElement.classList.add('whole-forms'));
    return new Screens(page);
  }

  /** Opens a screen, looks at it and at what lies behind it, and goes back to where it was. */
  async visit(name: string, open: () => Promise<unknown>, goOn?: () => Promise<unknown>): Promise<void> {
    await this.follow(name, open, async () => {
      if (await this.page.evaluate(() => document.activeElement === document.body)) {
        this.faults.push('opens without a word: the focus is lost');
      }
      this.faults.push(...await look(this.page));
      await goOn?.();
    });
  }

  /** Opens a menu entry, and all entries of the menu that it may lead to. */
  async visitEntry(entry: Locator): Promise<void> {
    const menus = this.page.locator('page-dynamic-menu');
    const menusBefore = await menus.count();
    await this.visit(await entry.innerText(), () => entry.click(), async () => {
      const entries = await menus.count() > menusBefore ? await menus.last().locator('li button').all() : [];
      for (const one of entries) {
        await this.visitEntry(one);
      }
    });
  }

  /** Every entry of the menu that shows leads somewhere. */
  async followEntries(): Promise<void> {
    for (const entry of await this.page.locator(ENTRIES).locator('visible=true').all()) {
      await this.follow(await entry.innerText(), () => entry.click());
    }
  }

  /** Goes a step, sees whether it leads somewhere, and comes back. What is found on the way is named after the step. */
  private async follow(name: string, open: () => Promise<unknown>, then?: () => Promise<unknown>): Promise<void> {
    const [depth, known] = [await this.depth(), this.faults.length];
    await open();
    await expect.poll(async () => await this.depth() !== depth || await this.words.count(), { timeout: 10_000 })
      .toBeTruthy().catch(() => this.faults.push('leads nowhere'));
    await this.settle();
    if (await this.page.locator('ion-toast').filter({ hasText: NOT_THERE }).count()) {
      this.faults.push('is not in the app yet');
    }
    await then?.();
    this.faults.splice(known, Infinity, ...this.faults.slice(known).map((fault) => `${name}: ${fault}`));
    await this.goBackTo(depth);
  }

  private depth(): Promise<number> {
    return this.page.locator('ion-nav > .ion-page').count();
  }

  private async goBackTo(depth: number): Promise<void> {
    await this.page.evaluate(async (wanted) => {
      const stacks = [...document.querySelectorAll<HTMLElement & Record<'canGoBack' | 'pop', () => Promise<boolean>>>('ion-nav')];
      for (const stack of stacks.reverse()) {
        const isAhead = () => document.querySelectorAll('ion-nav > .ion-page').length > wanted;
        while (isAhead() && await stack.canGoBack() && await stack.pop()) { /* one page after the other */ }
      }
    }, depth);
  }

  /** Waits until the screen has all that it asked for. Questions are closed without an answer. */
  private async settle(): Promise<void> {
    const busy = this.page.locator('ion-loading, .fetching, .ion-page-invisible');
    const questions = this.page.locator('ion-alert, ion-action-sheet');
    const ways = this.page.locator('ion-alert button >> nth=0').or(this.page.locator('ion-action-sheet button').last());
    await expect(async () => {
      if (await questions.count()) {
        await ways.first().click({ timeout: 1000 });
      }
      expect([await questions.count(), await busy.count(), this.underWay.size]).toEqual([0, 0, 0]);
    }).toPass({ intervals: [20] });
  }
}
