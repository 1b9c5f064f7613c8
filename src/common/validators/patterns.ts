/** The Unicode script of the regional language: a setting of the deployment. */
export const REGIONAL_SCRIPT = 'Devanagari';

/** Its figures, from nought to nine. */
export const REGIONAL_FIGURES = '०१२३४५६७८९';

const EMAIL = '[_A-Za-z0-9-]+(\\.[_A-Za-z0-9-]+)*@[A-Za-z0-9-]+(\\.[A-Za-z0-9-]+)*(\\.[A-Za-z]{2,4})';

/** What values may look like, from their first to their last character. */
export const PATTERNS = {
  noWhitespace: '\\S+',
  validLanguageCode: '[a-z]{2}',
  positiveWholeNumber: '[0-9]+',
  positiveNumber: '[0-9]+(\\.[0-9]+)?',
  nonZeroPositiveNumber: '[1-9][0-9]*(\\.[0-9]+)?',
  validPhone: '([+]){0,1}([()0-9- ]){5,}',
  validEmail: EMAIL,
  specialChar: '[!@#$%^&*()<>,./?|[\\]{}\'~`+=_]+',
  vandaraiChar: '[^\\u0000-\\u007F]+',
  alphaNumeric: '[a-zA-Z][a-zA-Z ]+',
  validName: '[^\\u0021-\\u007F]+|[a-zA-Z ]+',
  validMobile: '[6789][0-9]{9}',
  validDate: '[0-9]{4}\\-([0][1-9]|[1][0-2])\\-([0][1-9]|[1-2][0-9]|[3][0-1])'
    + '( ([0][0-9]|[1][0-9]|[2][0-3]):[0-5][0-9]:[0-5][0-9])?',
  password: '.*(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[!@_#$%\\^&\\*]).*',
} as const;

/** The whole value has to match, each alternative of a pattern included. */
export function wholeValue(pattern: string): RegExp {
  return new RegExp(`^(?:${pattern.replace(/^\^/, '').replace(/(?<!\\)\$$/, '')})$`);
}
