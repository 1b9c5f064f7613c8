/// <reference lib="dom" />
/// <reference lib="dom.iterable" />
import { Locator, Page } from '@playwright/test';
import { expect, login } from './app';
import { look } from './look';

/** Opens screens one after the other in one login, and gathers what is wrong with them. */
export class Screens {
  readonly faults: string[] = [];
  private underWay = 0;
  /** What the screen has said in an alert. */
  private said = '';

  private constructor(private readonly page: Page) {
    page.on('request', () => this.underWay++);
    page.on('requestfinished', () => this.underWay--);
    page.on('requestfailed', () => this.underWay--);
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
    const [depth, known] = [await this.depth(), this.faults.length];
    this.said = '';
    await open();
    await this.settle();
    if (await this.depth() === depth && !this.said) {
      this.faults.push('leads nowhere');
    }
    this.faults.push(...await look(this.page));
    await goOn?.();
    this.faults.splice(known, Infinity, ...this.faults.slice(known).map((fault) => `${name}: ${fault}`));
    await this.goBackTo(depth);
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

  private depth(): Promise<number> {
    return this.page.locator('ion-nav > .ion-page').count();
  }

  private async goBackTo(depth: number): Promise<void> {
    await this.page.evaluate(async (wanted) => {
      for (const stack of [...document.querySelectorAll('ion-nav')].reverse()) {
        while (document.querySelectorAll('ion-nav > .ion-page').length > wanted && await stack.canGoBack()) {
          await stack.pop();
        }
      }
    }, depth);
  }

  /** Waits until the screen has all that it asked for. What it says in alerts is read and closed. */
  private async settle(): Promise<void> {
    const busy = this.page.locator('ion-loading, .fetching, .ion-page-invisible');
    const alert = this.page.locator('ion-alert');
    await expect(async () => {
      if (await alert.count()) {
        this.said = await alert.last().innerText();
        await alert.last().locator('button').first().click();
      }
      expect([await alert.count(), await busy.count(), this.underWay]).toEqual([0, 0, 0]);
    }).toPass({ intervals: [20] });
  }
}
