import { FormControl, FormGroup, ValidatorFn, Validators } from '@angular/forms';
import { isSame } from '../../../common/util/values';
import { KelmoraValidators, patternValidator } from '../../../common/validators/kelmora-validators';
import { HOME_COUNTRY } from '../../../config/common/common.config';
import { FormRows } from './form-rows';

/** Fields of hand-written forms: `{ name: needed('', KelmoraValidators.validName), street: text(), tax: shown() }`. */
export const text = (value: unknown = '', ...rules: ValidatorFn[]) => new FormControl(value, rules);
export const needed = (value: unknown = '', ...rules: ValidatorFn[]) =>
  new FormControl(value, [Validators.required, ...rules]);
const requiredOnceBegun: ValidatorFn = (control) => {
  const row = control.parent as FormGroup | null;
  const isBegun = row?.parent instanceof FormRows && row.parent.filled.includes(row);
  return isBegun ? Validators.required(control) : null;
};

/** In a repeated row: needed as soon as anything else in the row is filled. */
export const neededInRow = (value: unknown = '', ...rules: ValidatorFn[]) =>
  new FormControl(value, [requiredOnceBegun, ...rules]);
/** The citizen only reads it. */
export const shown = (value: unknown = '') => new FormControl({ value, disabled: true });

/** A rule for what the citizen types: what was stored long ago may look otherwise, and stays as it is. */
export const whenTyped = (rule: ValidatorFn): ValidatorFn => (control) => (control.dirty ? rule(control) : null);

export const PINCODE = patternValidator('[0-9]{6}');
/** The PIN code of an address that may lie abroad: codes look otherwise there, and some places have none. */
export const pincodeIn = (country: string) => text('', (control) => {
  const isAbroad = !isSame(control.parent?.get(country)?.value, HOME_COUNTRY);
  return isAbroad ? null : Validators.required(control) ?? PINCODE(control);
});
/** Telephone and fax. */
export const PHONE = patternValidator('[0-9]{6,12}');
/** So many people, rooms or copies: a whole number of 1 or more. */
export const COUNT = patternValidator('0*[1-9][0-9]*');

export const mobile = () => needed('', KelmoraValidators.validMobile);
export const email = () => text('', KelmoraValidators.validEmail);
