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
  private leaving = false;
  private guarded = false;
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
    const guard = () => {
      if (!this.guarded && !this.leaving) {
        this.guarded = true;
        history.pushState({ guard: true }, '');
      }
    };
    // A reload stays on the entry that was on top before it.
    this.guarded = isGuard();
    guard();
    addEventListener('popstate', () => {
      if (this.leaving || isGuard()) {
        return;
      }
      const typedAddress = location.hash !== this.hash;
      this.hash = location.hash;
      this.guarded = false;
      if (!typedAddress) {
        guard();
        this.press();
      }
    });
    addEventListener('pointerdown', guard, { capture: true });
  }

  /** Leaves the app: its window closes, or the browser goes back to where the citizen came from. */
  leave(): void {
    this.leaving = true;
    window.close();
    history.go(-2);
    // Where there is nowhere to go, the app stays, and back must still end here.
    setTimeout(() => (this.leaving = false), STILL_HERE_AFTER);
  }
}

function isGuard(): boolean {
  return !!(history.state as { guard?: boolean } | null)?.guard;
}
