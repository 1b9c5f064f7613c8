import { Injectable, inject } from '@angular/core';
import { Subject } from 'rxjs';
import { TRANSLATIONS } from './translations';

/** Looks texts up by key in the table of the current language, and fills their marks with words. */
@Injectable({ providedIn: 'root' })
export class TranslateService {
  private readonly _translations = inject(TRANSLATIONS);
  private readonly PLACEHOLDER = '%';
  private _defaultLang = 'en';
  private _currentLang?: string;
  private _fallback = false;
  /** Of English texts, as they were asked for. */
  private readonly keys = new Map<string, string | undefined>();
  /** Of municipalities, by what servers call them. */
  private readonly names = new Map<string, string>();
  readonly onLangChanged = new Subject<string>();

  get currentLang(): string {
    return this._currentLang || this._defaultLang;
  }

  setDefaultLang(lang: string): void {
    this._defaultLang = lang;
  }

  enableFallback(enable: boolean): void {
    this._fallback = enable;
  }

  use(lang: string): void {
    this._currentLang = lang;
    document.documentElement.lang = lang === 'en' ? 'en' : 'hi';
    this.onLangChanged.next(lang);
  }

  /** A key that the table lacks comes back as it is: messages of the server pass through here too. */
  translate(key: string): string {
    return this.textIn(this.currentLang, key) || (this._fallback && this.textIn(this._defaultLang, key))
      || this.named(key) || key;
  }

  /** Names that no table has, each in English and in the other language. */
  learn(names: [english: string, regional: string][]): void {
    names.forEach(([english, regional]) => this.names.set(english, regional));
  }

  /** Some answers are English whatever the language. What the English table says too, this one can say. */
  private named(text: string): string | undefined {
    const english = this._translations['en'];
    if (this.currentLang === 'en' || !english) {
      return undefined;
    }
    if (!this.keys.has(text)) {
      this.keys.set(text, Object.keys(english).find((key) => english[key] === text));
    }
    const key = this.keys.get(text);
    return key ? this.textIn(this.currentLang, key) : this.names.get(text);
  }

  /** Words go in one after another, each at the first mark of its number, as plain text; a missing one leaves a gap. */
  replace(text: string, words: unknown): string {
    return [words].flat().reduce<string>(
      (filled, word, i) => filled.replace(`${this.PLACEHOLDER}${i}`, () => asWords(word)), text);
  }

  instant(key: string, words?: unknown): string {
    const text = this.translate(key);
    return words === undefined || words === null || words === '' ? text : this.replace(text, words);
  }

  private textIn(lang: string, key: string): string | undefined {
    const table = this._translations[lang];
    return table && Object.hasOwn(table, key) ? table[key] : undefined;
  }
}

/** Alerts know a few marks of the tables, like "<b>". An unseen sign (word joiner) keeps words from being one. */
function asWords(word: unknown): string {
  return String(word ?? '').replace(/</g, '<\u2060');
}
