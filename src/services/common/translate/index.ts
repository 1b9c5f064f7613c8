export { TranslateService } from './translate.service';
export { TRANSLATION_PROVIDERS, loadTexts } from './translations';
