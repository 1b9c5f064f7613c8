import { Injectable } from '@angular/core';
import { TapNotice } from './in-app-browser';

const SHOWN_BY_BROWSERS = /^(application\/pdf|text\/plain|image\/)/;
const KEPT_FOR = 10 * 60 * 1000;

/** Shows a file by its type; what a browser can't show is handed over as a download under its own name. */
@Injectable({ providedIn: 'root' })
export class FileOpener {
  /** False when it was handed over. */
  open(content: Blob, name: string, type: string | undefined, notice: TapNotice): boolean {
    const address = URL.createObjectURL(type ? new Blob([content], { type }) : content);
    setTimeout(() => URL.revokeObjectURL(address), KEPT_FOR);
    if (!type || !SHOWN_BY_BROWSERS.test(type)) {
      const link = document.createElement('a');
      link.href = address;
      link.download = name;
      link.click();
      return false;
    }
    if (!globalThis.open(address, '_blank')) {
      notice(() => void globalThis.open(address, '_blank'));
    }
    return true;
  }
}
