import { InjectionToken } from '@angular/core';
import { FIRST_TEXTS } from '../../../config/localeconfig/first-texts';

export type Dictionary = Record<string, Record<string, string>>;

const dictionary: Dictionary = { en: { ...FIRST_TEXTS.en }, vd: { ...FIRST_TEXTS.vd } };
let loading: Promise<void> | undefined;

/** The whole tables, which are too large for the first screen. Every page waits for them. */
export function loadTexts(): Promise<void> {
  loading ??= Promise.all([
    import('../../../config/localeconfig/lang-en'), import('../../../config/localeconfig/lang-vd'),
  ]).then(([{ LANG_EN_TRANS }, { LANG_VD_TRANS }]) => {
    Object.assign(dictionary['en'], LANG_EN_TRANS);
    Object.assign(dictionary['vd'], LANG_VD_TRANS);
  }).catch((error: unknown) => {
    loading = undefined;
    throw error;
  });
  return loading;
}

/** Both text tables by language code. */
export const TRANSLATIONS = new InjectionToken<Dictionary>('translations', {
  providedIn: 'root', factory: () => dictionary,
});

export const TRANSLATION_PROVIDERS = [{ provide: TRANSLATIONS, useValue: dictionary }];
