import { Injectable } from '@angular/core';

/** Browsers wait for ever for a file of which nothing more comes, and ask for it again only after a new start. */
const PATIENCE = 180_000;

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

  /**
   * Gives nothing, and has said why, when the page's file can't be fetched, or takes too long. A page that is open
   * already and can't do without the file leaves first: what is said stands on the one below.
   */
  async of<T>(page: Promise<T>, leave?: () => Promise<unknown>): Promise<{ found: T } | undefined> {
    this.underWay++;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const late = new Promise<never>((_, giveUp) => (timer = setTimeout(giveUp, PATIENCE)));
    try {
      return { found: await Promise.race([page, late]) };
    } catch {
      await leave?.();
      this.tellUnreachable();
      return undefined;
    } finally {
      clearTimeout(timer);
      this.underWay--;
    }
  }
}
