import { InjectionToken } from '@angular/core';
import { LANG_EN_TRANS } from '../../../config/localeconfig/lang-en';
import { LANG_VD_TRANS } from '../../../config/localeconfig/lang-vd';

export type Dictionary = Record<string, Record<string, string>>;

const dictionary: Dictionary = { en: LANG_EN_TRANS, vd: LANG_VD_TRANS };

/** Both text tables by language code. */
export const TRANSLATIONS = new InjectionToken<Dictionary>('translations', {
  providedIn: 'root', factory: () => dictionary,
});

export const TRANSLATION_PROVIDERS = [{ provide: TRANSLATIONS, useValue: dictionary }];
