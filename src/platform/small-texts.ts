import { Injectable } from '@angular/core';

/** Short texts that outlast the run, by name. A browser that keeps nothing is no reason to fail. */
@Injectable({ providedIn: 'root' })
export class SmallTexts {
  get(name: string): string | null {
    try {
      return localStorage.getItem(name);
    } catch {
      return null;
    }
  }

  set(name: string, text: string): void {
    try {
      localStorage.setItem(name, text);
    } catch {
      // Full or forbidden: the text is only a convenience.
    }
  }
}
