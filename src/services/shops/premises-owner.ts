import { FormGroup } from '@angular/forms';
import { isSame } from '../../common/util/values';
import { EMPLOYER, OWNER, OptionsOf, employerName, ownerOf } from './people';

/** Owned premises belong to the employer, and follow that person until somebody else is written there. */
export class PremisesOwner {
  /** The owner as the form has filled it in, and from which employer. */
  private offered: unknown[];
  private employer: string;

  constructor(private readonly form: FormGroup, private readonly optionsOf: OptionsOf) {
    const [name] = this.values(OWNER);
    this.employer = this.read(EMPLOYER);
    this.offered = isSame(name, employerName(form.getRawValue())) ? this.values(OWNER) : [];
    form.valueChanges.subscribe(() => this.follow());
  }

  offer(): void {
    this.employer = this.read(EMPLOYER);
    this.offered = ownerOf(this.form.getRawValue(), this.optionsOf);
    this.form.patchValue(Object.fromEntries(OWNER.map((field, i) => [field, this.offered[i]])));
  }

  private follow(): void {
    const isOffered = this.values(OWNER).every((value, i) => isSame(value, this.offered[i]));
    if (isOffered && isSame(this.form.controls['estPropOnRent'].value, 0) && this.employer !== this.read(EMPLOYER)) {
      this.offer();
    }
  }

  private values(fields: string[]): unknown[] {
    return fields.map((field) => this.form.controls[field]?.value as unknown);
  }

  /** A field that is hidden and empty holds nothing in one way or another. */
  private read(fields: string[]): string {
    return this.values(fields).map((value) => String(value ?? '')).join('\n');
  }
}
