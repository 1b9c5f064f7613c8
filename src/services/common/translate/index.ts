export { TranslateService } from './translate.service';
export { TRANSLATION_PROVIDERS } from './translations';
