import { FormGroup } from '@angular/forms';
import { isSame } from '../../common/util/values';
import { Reply } from '../common/http/backend';
import { isBlank } from '../common/services/form-values';
import { EMPLOYER, OWNER, OptionsOf, ofEmployer, ownerOf } from './people';

/** Owned premises belong to the employer: what comes from there follows, until something else is written. */
export class PremisesOwner {
  /** The fields as the form has filled them in, and from which employer. */
  private offered: unknown[];
  private employer: string;

  constructor(private readonly form: FormGroup, private readonly optionsOf: OptionsOf) {
    const { values } = this;
    const isEmployers = ofEmployer(values);
    this.employer = this.read();
    this.offered = OWNER.map((field, i) => (isEmployers[i] ? values[field] : undefined));
    form.valueChanges.subscribe(() => this.follow());
  }

  /** The citizen has said whose the premises are: who stands there already stays, if that is true of them. */
  offer(): void {
    const { values } = this;
    const [isEmployer] = ofEmployer(values);
    if (isBlank(values['premiseOwnerName']) || isEmployer !== isSame(values['estPropOnRent'], 0)) {
      this.fill(OWNER);
    }
  }

  private follow(): void {
    const { controls } = this.form;
    if (isSame(controls['estPropOnRent'].value, 0) && this.employer !== this.read()) {
      const isOffered = OWNER.map((field, i) =>
        this.offered[i] !== undefined && isSame(controls[field].value, this.offered[i]));
      this.fill(OWNER.filter((_, i) => isOffered[0] && isOffered[i]));
    }
  }

  private fill(fields: string[]): void {
    const owner = ownerOf(this.values, this.optionsOf);
    this.employer = this.read();
    this.offered = OWNER.map((field, i) => (fields.includes(field) ? owner[i] : undefined));
    this.form.patchValue(Object.fromEntries(fields.map((field) => [field, owner[OWNER.indexOf(field)]])));
  }

  private get values(): Reply {
    return this.form.getRawValue();
  }

  /** A field that is hidden and empty holds nothing in one way or another. */
  private read(): string {
    return EMPLOYER.map((field) => String(this.form.controls[field]?.value ?? '')).join('\n');
  }
}
