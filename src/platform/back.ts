import { Injectable } from '@angular/core';

interface BackHandler {
  run: () => void;
  page?: HTMLElement;
}

/**
 * The phone's back button or gesture and the browser's own back. A press goes to the newest handler whose page is
 * the one that can be seen; handlers without a page answer when no page does. A page that has gone has no say.
 */
@Injectable({ providedIn: 'root' })
export class BackButton {
  private handlers: BackHandler[] = [];

  /** Gives back how to remove the handler. */
  register(run: () => void, page?: HTMLElement): () => void {
    const handler = { run, page };
    this.handlers.push(handler);
    return () => {
      this.handlers = this.handlers.filter((one) => one !== handler);
    };
  }

  press(): void {
    const asked = [...this.handlers].reverse();
    (asked.find((one) => one.page && isVisible(one.page)) ?? asked.find((one) => !one.page))?.run();
  }
}

function isVisible(page: HTMLElement): boolean {
  return page.isConnected && !page.closest('.ion-page-hidden, .tab-hidden');
}
