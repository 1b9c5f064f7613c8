import { Injectable, inject } from '@angular/core';
import { Events } from '../common/util/events';
import { Device } from './device';
import { TapNotice } from './in-app-browser';

const PDF = 'application/pdf';
const TEXT = 'text/plain';
const SHOWN_BY_BROWSERS = /^(application\/pdf|text\/plain|image\/)/;

/**
 * Shows a file by its type; what a browser can't show is handed over as a download under its own name. Where neither
 * could be left again, the phone's share sheet takes the file.
 */
@Injectable({ providedIn: 'root' })
export class FileOpener {
  private readonly device = inject(Device);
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

  /** False when it went to the downloads. */
  open(content: Blob, name: string, type: string | undefined, notice: TapNotice): boolean {
    const file = new File([content], name, { type });
    if (this.device.standsAlone && navigator.canShare?.({ files: [file] })) {
      void this.share(file, notice);
      return true;
    }
    // Without a word about its signs, browsers take a text for a Western one.
    const shownAs = type === TEXT ? `${TEXT};charset=utf-8` : type;
    const address = URL.createObjectURL(new Blob([content], { type: shownAs }));
    this.addresses.push(address);
    if (!type || !SHOWN_BY_BROWSERS.test(type) || (type === PDF && !this.device.showsPdf)) {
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

  /** When the tap is too long ago, it takes another one. A sheet that the citizen has closed is no fault. */
  private async share(file: File, notice: TapNotice): Promise<void> {
    try {
      await navigator.share({ files: [file] });
    } catch (error) {
      if ((error as Error).name !== 'AbortError') {
        notice(() => void this.share(file, notice));
      }
    }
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
