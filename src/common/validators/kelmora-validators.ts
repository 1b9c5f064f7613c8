import { AbstractControl, ValidationErrors, ValidatorFn, Validators } from '@angular/forms';
import { isFilled } from '../util/values';
import { PATTERNS, wholeValue } from './patterns';

/**
 * Refuses a value that does not match as a whole; an empty value passes. Phone keyboards put a blank behind a word,
 * which is taken away before the form is sent.
 */
export function patternValidator(pattern: string): ValidatorFn {
  const expression = wholeValue(pattern);
  return ({ value }) => (!isFilled(value) || expression.test(String(value).trim()) ? null
    : { pattern: { requiredPattern: expression.source, actualValue: value } });
}

function requiredAnd(pattern: ValidatorFn): ValidatorFn {
  return Validators.compose([Validators.required, pattern])!;
}

function isTrimmed(value: unknown): boolean {
  return String(value).trim() === String(value);
}

/** Validators that the hand-written forms attach to their controls. */
export class KelmoraValidators {
  static readonly noWhitespace = patternValidator(PATTERNS.noWhitespace);
  static readonly validLanguageCode = patternValidator(PATTERNS.validLanguageCode);
  static readonly positiveWholeNumber = patternValidator(PATTERNS.positiveWholeNumber);
  static readonly requiredPositiveWholeNumber = requiredAnd(KelmoraValidators.positiveWholeNumber);
  static readonly positiveNumber = patternValidator(PATTERNS.positiveNumber);
  static readonly requiredPositiveNumber = requiredAnd(KelmoraValidators.positiveNumber);
  static readonly nonZeroPositiveNumber = patternValidator(PATTERNS.nonZeroPositiveNumber);
  static readonly requiredNonZeroPositiveNumber = requiredAnd(KelmoraValidators.nonZeroPositiveNumber);
  static readonly validPhone = patternValidator(PATTERNS.validPhone);
  static readonly validEmail = patternValidator(PATTERNS.validEmail);
  static readonly requiredValidEmail = requiredAnd(KelmoraValidators.validEmail);
  static readonly specialChar = patternValidator(PATTERNS.specialChar);
  static readonly vandaraiChar = patternValidator(PATTERNS.vandaraiChar);
  static readonly alphaNumeric = patternValidator(PATTERNS.alphaNumeric);
  static readonly validName = patternValidator(PATTERNS.validName);
  static readonly validMobile = patternValidator(PATTERNS.validMobile);
  static readonly validDate = patternValidator(PATTERNS.validDate);
  static readonly password = patternValidator(PATTERNS.password);

  /** A year of two figures is one that was only begun: the browser takes "26" for the year 26. */
  static wholeYear({ value }: AbstractControl): ValidationErrors | null {
    return isFilled(value) && String(value) < '1000' ? { year: true } : null;
  }

  static nonBlankTrimmed(control: AbstractControl): ValidationErrors | null {
    const { value } = control;
    return !value || isTrimmed(value) ? null : { invalidValue: true };
  }

  static requiredNonBlankTrimmed(control: AbstractControl): ValidationErrors | null {
    const { value } = control;
    return value && isTrimmed(value) ? null : { invalidValue: true };
  }
}

/** What a new password has to be. */
export const NEW_PASSWORD = [
  Validators.required, Validators.minLength(8), Validators.maxLength(16), KelmoraValidators.password,
];
