import { Injectable } from '@angular/core';
import { CLIENT_VERSION } from '../config/common/common.config';

const phone: Navigator & { standalone?: boolean } = navigator;

/** What the phone says about the app, and the little that the app asks of it. */
@Injectable({ providedIn: 'root' })
export class Device {
  get platform(): 'android' | 'ios' | 'desktop' {
    const agent = navigator.userAgent;
    return /android/i.test(agent) ? 'android' : /iphone|ipad|ipod/i.test(agent) ? 'ios' : 'desktop';
  }

  /** An empty day becomes today as soon as its wheel opens, and every turn of the wheel changes it. */
  get opensDaysWithToday(): boolean {
    return 'standalone' in phone;
  }

  /**
   * The app was installed and has no browser around it: only a link that is tapped opens a window, and a file that
   * shows in place of the app can't be left.
   */
  get standsAlone(): boolean {
    return phone.standalone === true;
  }

  get showsPdf(): boolean {
    return phone.pdfViewerEnabled !== false;
  }

  /** The camera is an app of its own, which hides this one. */
  get hidesForCamera(): boolean {
    return 'capture' in HTMLInputElement.prototype && !('standalone' in phone);
  }

  async getVersionNumber(): Promise<string> {
    return CLIENT_VERSION;
  }

  /** The colour of the phone's own bar above the app. */
  setStatusBarColour(colour: string): void {
    let meta = document.querySelector<HTMLMetaElement>('meta[name=theme-color]');
    if (!meta) {
      meta = document.head.appendChild(document.createElement('meta'));
      meta.name = 'theme-color';
    }
    meta.content = colour;
  }

  /** Hands a link to the phone's share sheet; where there is none, the link is copied. */
  async share(url: string): Promise<void> {
    if (navigator.share) {
      await navigator.share({ url });
    } else {
      await navigator.clipboard?.writeText(url);
    }
  }
}
