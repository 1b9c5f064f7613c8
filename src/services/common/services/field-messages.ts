/*
 * Builds the translated texts for mobile and e-mail fields that failed.
 */
import { AbstractControl } from '@angular/forms';
import type { cmnServices } from './services.service';

const SAMPLE_ADDRESS = 'asha@example.com';

/** What is wrong with a mobile number that is not empty. */
export function mobileMessage(common: cmnServices, control: AbstractControl): string {
  // Null counts as length 0. A number can be short and break the pattern too; then both texts are
  // joined.
  const short = String(control.value ?? '').length < 10;
  return [...(short ? ['MOBILE_SHOULD_10_DIGIT_MSG'] : []), ...(control.hasError('pattern') ? ['MOBILE_START_WITH_789_MSG'] : [])]
    .map((key) => common.translateKey(key)).join(' ');
}

export function emailMessage(common: cmnServices): string {
  return `${common.translateKey('EMAIL_VALID_MSG')} ${SAMPLE_ADDRESS}`;
}
