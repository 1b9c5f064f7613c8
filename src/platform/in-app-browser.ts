import { Injectable } from '@angular/core';
import { URL_TARGET_SYSTEM } from '../config/common/common.config';

/** Shows a notice with a button, whose tap runs `open`: browsers refuse a window that no tap asked for. */
export type TapNotice = (open: () => void) => void;

export type BrowserEvent = 'loadstart' | 'loadstop' | 'loaderror' | 'exit';
type Handler = (url: string) => void;

const LOOK_EVERY = 250;

/**
 * A window that the app has opened and watches. The pages of our own server are seen with their whole address; a
 * foreign page, a bank's say, is simply away until the window comes back.
 */
export class BrowserWindow {
  private readonly handlers: Record<BrowserEvent, Handler[]> = { loadstart: [], loadstop: [], loaderror: [], exit: [] };
  private window?: Window;
  private watch?: ReturnType<typeof setInterval>;
  private started = '';
  private stopped = '';

  /** `opened` opens the window; false when the browser refused it. */
  constructor(private readonly opened: () => boolean = () => true) {}

  on(event: BrowserEvent, handler: Handler): this {
    this.handlers[event].push(handler);
    return this;
  }

  attach(window: Window): void {
    this.window = window;
    this.watch = setInterval(() => this.look(), LOOK_EVERY);
  }

  /** False while the browser still refuses it. */
  get wasOpened(): boolean {
    return !!this.window;
  }

  /** Brings the window to the front; one that the browser refused before is opened, with the tap that asks now. */
  show(): void {
    if (this.window) {
      this.window.focus();
    } else {
      this.opened();
    }
  }

  /** Runs a script in the page that shows, where that page is ours. */
  executeScript(code: string): void {
    try {
      const page = this.window!.document;
      const script = page.createElement('script');
      script.textContent = code;
      page.head.append(script);
    } catch {
      this.tell('loaderror', this.started);
    }
  }

  close(): void {
    this.window?.close();
    this.look();
  }

  private look(): void {
    if (this.watch === undefined) {
      return;
    }
    if (!this.window || this.window.closed) {
      // A bank may cut its page off from the app, which looks the same. As long as the app is hidden, a page is still
      // in front of it.
      if (document.hidden) {
        return;
      }
      clearInterval(this.watch);
      this.watch = undefined;
      this.tell('exit', this.started);
      return;
    }
    const url = this.address();
    if (url && url !== this.started) {
      this.started = url;
      this.stopped = '';
      this.tell('loadstart', url);
    }
    if (url && url !== this.stopped && this.window?.document.readyState === 'complete') {
      this.stopped = url;
      this.tell('loadstop', url);
    }
  }

  private address(): string {
    try {
      const { href } = this.window!.location;
      return href === 'about:blank' ? '' : href;
    } catch {
      this.started = '';
      return '';
    }
  }

  private tell(event: BrowserEvent, url: string): void {
    this.handlers[event].forEach((handler) => handler(url));
  }
}

/** Opens addresses beside the app. */
@Injectable({ providedIn: 'root' })
export class InAppBrowser {
  /** `notice` is used when the browser refuses the window: too much time has passed since the tap. */
  open(url: string, target: string, notice: TapNotice): BrowserWindow {
    const open = (): boolean => {
      const window = globalThis.open(url, target === URL_TARGET_SYSTEM ? '_blank' : `tovira${Date.now()}`);
      if (window) {
        if (target === URL_TARGET_SYSTEM) {
          // An outside page has no business with the app's window.
          window.opener = null;
        }
        shown.attach(window);
      }
      return !!window;
    };
    const shown = new BrowserWindow(open);
    if (!open()) {
      notice(() => shown.show());
    }
    return shown;
  }
}
