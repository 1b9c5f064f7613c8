import { FormControl, FormGroup, ValidatorFn, Validators } from '@angular/forms';
import { isSame } from '../../../common/util/values';
import { KelmoraValidators, patternValidator } from '../../../common/validators/kelmora-validators';
import { whenTyped } from '../../../common/validators/typed';
import { HOME_COUNTRY } from '../../../config/common/common.config';
import { FormRows } from './form-rows';

/**
 * Fields of hand-written forms: `{ name: needed('', KelmoraValidators.validName), street: text(), tax: shown() }`.
 * Their rules hold for what the citizen types.
 */
export const text = (value: unknown = '', ...rules: ValidatorFn[]) =>
  new FormControl(value, rules.map(whenTyped));
export const needed = (value: unknown = '', ...rules: ValidatorFn[]) =>
  new FormControl(value, [Validators.required, ...rules.map(whenTyped)]);
const requiredOnceBegun: ValidatorFn = (control) => {
  const row = control.parent as FormGroup | null;
  const isBegun = row?.parent instanceof FormRows && row.parent.filled.includes(row);
  return isBegun ? Validators.required(control) : null;
};

/** In a repeated row: needed as soon as anything else in the row is filled. */
export const neededInRow = (value: unknown = '', ...rules: ValidatorFn[]) =>
  new FormControl(value, [requiredOnceBegun, ...rules.map(whenTyped)]);
/** The citizen only reads it. */
export const shown = (value: unknown = '') => new FormControl({ value, disabled: true });

export const PINCODE = patternValidator('[0-9]{6}');
/** The PIN code of an address that may lie abroad: codes look otherwise there, and some places have none. */
export const pincodeIn = (country: string) => new FormControl('', (control) => {
  const isAbroad = !isSame(control.parent?.get(country)?.value, HOME_COUNTRY);
  return isAbroad ? Validators.maxLength(15)(control) : Validators.required(control) ?? whenTyped(PINCODE)(control);
});
/** Telephone and fax. */
export const PHONE = patternValidator('[0-9]{6,12}');
/** So many people, rooms or copies: a whole number of 1 or more. */
export const COUNT = patternValidator('0*[1-9][0-9]*');

export const mobile = () => needed('', KelmoraValidators.validMobile);
export const email = () => text('', KelmoraValidators.validEmail);
