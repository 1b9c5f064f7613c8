import { isFilled, isSame } from '../../common/util/values';
import { HOME_COUNTRY } from '../../config/common/common.config';
import { formControls } from '../../model/dynamicform/form-control';

const AT_HOME = { inputType: 'tel', minInputLength: 6, maxInputLength: 6, validatorPattern: '[0-9]{6}' };
/** Codes look otherwise there, and some places have none. */
const ABROAD = { isRequired: 0, inputType: 'text', minInputLength: 0, maxInputLength: 15, validatorPattern: '' };

/** An enrolment calls it "cityInput" where the city is typed. */
const CODE = /pincode|^cityInput$/i;

/** The postal codes of each address follow its country, which stands on the same slide. */
export class PostalCodes {
  private readonly addresses: [code: formControls, country: formControls][];

  constructor(slides: formControls[][]) {
    this.addresses = slides.flatMap((records) => {
      const country = records.find(({ ddTableName }) => ddTableName === 'CMN_COUNTRY_MST');
      return country ? records.filter(({ controlKey = '' }) => CODE.test(controlKey))
        .map((code): [formControls, formControls] => [code, country]) : [];
    });
  }

  /** Those that an address in this country lacks. */
  missingIn(control: formControls): formControls[] {
    return this.addresses.filter(([code, country]) => country === control && !isFilled(code.value))
      .map(([code]) => code);
  }

  follow(): void {
    this.addresses.forEach(([code, { value, isRequired }]) => Object.assign(
      code, isSame(value, HOME_COUNTRY) ? { ...AT_HOME, isRequired } : ABROAD));
  }
}
