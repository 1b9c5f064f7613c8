import { FormControl, ValidatorFn, Validators } from '@angular/forms';
import { KelmoraValidators, patternValidator } from '../../../common/validators/kelmora-validators';
import { whenTyped } from '../../../common/validators/typed';
import { Reply } from '../../../services/common/http/backend';
import { Answer } from '../../../components/field/radio-choice.component';
import { PINCODE } from './fields';

/** Kinds of texts, with what they have to look like when the citizen types them. */
export const CHECKS = {
  name: [KelmoraValidators.validName],
  email: [KelmoraValidators.validEmail],
  mobile: [KelmoraValidators.validMobile],
  pan: [patternValidator('[A-Za-z]{5}[0-9]{4}[A-Za-z]')],
  pincode: [patternValidator('[0-9]{6,15}')],
  /** Six figures, where no other country's code can stand. */
  homePincode: [PINCODE],
  figures: [patternValidator('[0-9]+')],
  /** Metres and square metres, up to three figures behind the point. */
  decimal: [patternValidator('[0-9]+(\\.[0-9]{0,3})?')],
  /** A place on the map, up to six figures behind the point. */
  coordinate: [patternValidator('[0-9]+(\\.[0-9]{0,6})?')],
  /** Any way to write a telephone number. */
  phone: [],
} satisfies Record<string, ValidatorFn[]>;

/** A field that is drawn from a table. */
export interface TableField {
  name: string;
  /** Key of the text. */
  label: string;
  /** A text, if nothing else. "kept" stands in the form and is never seen. */
  kind?: 'list' | 'day' | 'choice' | 'kept';
  /** Of a list: the code of its options in the local database, for pages that read them so. */
  source?: string;
  /** Of a choice: "Yes" and "No", if nothing else. */
  answers?: Answer[];
  /** Key of the heading above it. */
  heading?: string;
  /** It shows only while the other fields of its group say so. */
  when?: (values: Reply) => boolean;
  check?: keyof typeof CHECKS;
  isNeeded?: true;
  /** Marked as needed, but not checked. */
  isMarked?: true;
  /** Needed, though no mark says so. */
  isUnmarked?: true;
  /** The citizen only reads it. */
  isShown?: true;
  /** Only shown, but checked all the same: always, or while the form holds what was loaded. */
  locked?: 'always' | 'loaded';
  /** The most signs that it may have. */
  max?: number;
}

const LONGEST = 200;

/** The controls of a form, by name. */
export function controlsOf(fields: TableField[], value: '' | null = ''): Record<string, FormControl> {
  return Object.fromEntries(fields.map(({ name, check, isNeeded, isShown, max = LONGEST }) => [name, new FormControl(
    { value, disabled: !!isShown }, [
      ...(isNeeded ? [Validators.required] : []),
      ...[...(check ? CHECKS[check] : []), Validators.maxLength(max)].map(whenTyped),
    ])]));
}
