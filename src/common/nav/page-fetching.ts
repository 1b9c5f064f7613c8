import { Injectable } from '@angular/core';

/**
 * Pages, and what belongs to them, are fetched when they are first needed. On a slow network that takes a while, or
 * fails: the shell shows it.
 */
@Injectable({ providedIn: 'root' })
export class PageFetching {
  /** How many pages are on their way. */
  underWay = 0;
  /** Set by the shell: tells the citizen that a page can't be had. */
  tellUnreachable: () => void = () => undefined;

  /** Gives nothing, and has said why, when the page's file can't be fetched. */
  async of<T>(page: Promise<T>): Promise<{ found: T } | undefined> {
    this.underWay++;
    try {
      return { found: await page };
    } catch {
      this.tellUnreachable();
      return undefined;
    } finally {
      this.underWay--;
    }
  }
}
