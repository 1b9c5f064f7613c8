import { Injectable, inject } from '@angular/core';
import { Events } from '../common/util/events';
import { TapNotice } from './in-app-browser';

const SHOWN_BY_BROWSERS = /^(application\/pdf|text\/plain|image\/)/;

/** Shows a file by its type; what a browser can't show is handed over as a download under its own name. */
@Injectable({ providedIn: 'root' })
export class FileOpener {
  private addresses: string[] = [];
  private windows: Window[] = [];

  constructor() {
    // The browser's history would open them for whoever has the phone next.
    inject(Events).subscribe('stopSession', () => {
      this.windows.forEach((window) => window.close());
      this.addresses.forEach((address) => URL.revokeObjectURL(address));
      [this.windows, this.addresses] = [[], []];
    });
  }

  /** False when it was handed over. */
  open(content: Blob, name: string, type: string | undefined, notice: TapNotice): boolean {
    const address = URL.createObjectURL(type ? new Blob([content], { type }) : content);
    this.addresses.push(address);
    if (!type || !SHOWN_BY_BROWSERS.test(type)) {
      const link = document.createElement('a');
      link.href = address;
      link.download = name;
      link.click();
      return false;
    }
    if (!this.show(address)) {
      notice(() => void this.show(address));
    }
    return true;
  }

  private show(address: string): boolean {
    const window = globalThis.open(address, '_blank');
    if (window) {
      // A file from outside has no business with the app's window.
      window.opener = null;
      this.windows.push(window);
    }
    return !!window;
  }
}
