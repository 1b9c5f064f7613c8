import { Injectable, inject } from '@angular/core';
import { URL_TARGET_SYSTEM } from '../config/common/common.config';
import { Device } from './device';

/**
 * Shows a notice with a button, whose tap runs `open`: browsers refuse a window that no tap asked for. With `link`, the
 * button is a link to it, which opens the window itself.
 */
export type TapNotice = (open: () => void, link?: string) => void;

export type BrowserEvent = 'loadstart' | 'loadstop' | 'loaderror' | 'exit';
type Handler = (url: string) => void;

const LOOK_EVERY = 250;
/** All pages beside the app share one window: after a restart of the app, the next one takes the place of the last. */
const WINDOW_NAME = 'tovira';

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
    if (!this.window) {
      this.opened();
    } else if (this.isOurs && !this.hasGone) {
      // A page that has let go of the app comes to the front only by its name.
      globalThis.open('', WINDOW_NAME);
    } else {
      this.window.focus();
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

  /** A foreign page can't be closed from here: it stays open. */
  close(): void {
    this.window?.close();
    this.look();
  }

  /** It was closed, or cut off from the app. */
  get hasGone(): boolean {
    return !!this.window?.closed;
  }

  /** Tells at once what has happened since the last look. */
  look(): void {
    if (this.watch === undefined) {
      return;
    }
    if (!this.window || this.hasGone) {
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

  private get isOurs(): boolean {
    try {
      return !!this.window!.location.href;
    } catch {
      return false;
    }
  }

  private address(): string {
    if (!this.isOurs) {
      this.started = '';
      return '';
    }
    const { href } = this.window!.location;
    return href === 'about:blank' ? '' : href;
  }

  protected tell(event: BrowserEvent, url: string): void {
    this.handlers[event].forEach((handler) => handler(url));
  }
}

/**
 * A window that only a link can open, and of which the app hears nothing. It covers the app: so it has gone when the
 * app is in front again.
 */
class LinkedWindow extends BrowserWindow {
  private isTapped = false;
  private isOver = false;

  tapped(): void {
    this.isTapped = true;
  }

  override get wasOpened(): boolean {
    return this.isTapped;
  }

  override get hasGone(): boolean {
    return this.isTapped && !document.hidden;
  }

  /** Its link does that. */
  override show(): void {
    return;
  }

  /** To be asked when the citizen is seen in the app. */
  override look(): void {
    if (this.hasGone && !this.isOver) {
      this.isOver = true;
      this.tell('exit', '');
    }
  }
}

/** Opens addresses beside the app. */
@Injectable({ providedIn: 'root' })
export class InAppBrowser {
  private readonly device = inject(Device);

  /** `notice` is used when the browser refuses the window: too much time has passed since the tap. */
  open(url: string, target: string, notice: TapNotice): BrowserWindow {
    if (this.device.standsAlone) {
      const linked = new LinkedWindow();
      notice(() => linked.tapped(), url);
      return linked;
    }
    const open = (): boolean => {
      const window = globalThis.open('', target === URL_TARGET_SYSTEM ? '_blank' : WINDOW_NAME);
      if (window) {
        // While it is blank, it lets go of the app: no page that comes into it can turn the app into something else.
        window.opener = null;
        window.location.replace(url);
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
