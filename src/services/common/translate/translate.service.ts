import { Injectable } from '@angular/core';

@Injectable({ providedIn: 'root' })
export class TranslateService {
  private _currentLang = 'en';

  get currentLang(): string {
    return this._currentLang;
  }

  use(lang: string): void {
    this._currentLang = lang;
  }

  instant(key: string, words?: unknown): string {
    const list = words === undefined ? [] : [words].flat();
    return list.reduce<string>((text, word, i) => text.replace(`%${i}`, () => String(word)), key);
  }
}
