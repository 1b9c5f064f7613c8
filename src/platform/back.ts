import { Injectable } from '@angular/core';
import { isBeingCovered, isShown } from '../common/nav/shown';

const STILL_HERE_AFTER = 1000;

interface BackHandler {
  run: () => void;
  page?: HTMLElement;
}

/**
 * The phone's back button or gesture and the browser's own back. A press goes to the newest handler whose page is
 * the one that can be seen; handlers without a page answer when no page does. A page that has gone has no say. An open
 * choice of actions is closed first.
 */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private handlers: BackHandler[] = [];
  private guarded = false;
  /** Runs while presses are the browser's own. */
  private aside?: ReturnType<typeof setTimeout>;
  private hash = location.hash;

  /** Gives back how to remove the handler. */
  register(run: () => void, page?: HTMLElement): () => void {
    const handler = { run, page };
    this.handlers.push(handler);
    return () => {
      this.handlers = this.handlers.filter((one) => one !== handler);
    };
  }

  press(): void {
    const sheet = document.querySelector<HTMLElement & { dismiss(): unknown }>('ion-action-sheet');
    if (sheet) {
      sheet.dismiss();
      return;
    }
    const asked = [...this.handlers].reverse();
    const ofPage = asked.find(({ page }) => page && isShown(page) && !isBeingCovered(page));
    (ofPage ?? asked.find(({ page }) => !page))?.run();
  }

  /**
   * Lets the browser's back end here instead of leaving the app: an entry of ours lies on top of the history. Browsers
   * skip entries that were added without a tap, so it is renewed with the next tap too.
   */
  connect(): void {
    // A reload stays on the entry that was on top before it.
    this.stay();
    addEventListener('popstate', () => {
      if (this.aside !== undefined || isGuard()) {
        return;
      }
      const typedAddress = location.hash !== this.hash;
      this.hash = location.hash;
      this.guarded = false;
      if (!typedAddress) {
        this.guard();
        this.press();
      }
    });
    addEventListener('pointerdown', () => (this.aside === undefined ? this.guard() : this.stay()), { capture: true });
    // Browsers may keep an app that was left, and show it again as it was.
    addEventListener('pageshow', () => this.stay());
  }

  /**
   * For this many milliseconds, a press is the browser's own: it leads to where the citizen came from, or closes the
   * installed app, which no script may do. Where there is nowhere to go, the app stays, and back ends here again.
   */
  stepAside(time: number, entries = 1): void {
    clearTimeout(this.aside);
    this.aside = setTimeout(() => this.stay(), time);
    if (isGuard()) {
      history.go(-entries);
    }
  }

  /** Leaves the app: its window closes, or the browser goes back to where the citizen came from. */
  leave(): void {
    this.stepAside(STILL_HERE_AFTER, 2);
    window.close();
  }

  private guard(): void {
    if (!this.guarded) {
      this.guarded = true;
      history.pushState({ guard: true }, '');
    }
  }

  private stay(): void {
    clearTimeout(this.aside);
    this.aside = undefined;
    this.hash = location.hash;
    this.guarded = isGuard();
    this.guard();
  }
}

function isGuard(): boolean {
  return !!(history.state as { guard?: boolean } | null)?.guard;
}
