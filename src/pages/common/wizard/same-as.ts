import { FormGroup } from '@angular/forms';

/**
 * A "Same as Above" box: while it is ticked, the copies are closed and follow their sources. `copied` shows what came
 * with them, like the lists of a place. While the box is not `seen`, the copies are on their own.
 */
export class SameAs {
  isTicked = false;

  constructor(
    private readonly form: FormGroup, private readonly pairs: [copy: string, source: string][],
    private readonly copied: () => unknown, private readonly seen = () => true,
  ) {
    form.valueChanges.subscribe(() => this.follow());
  }

  tick(isTicked: boolean): void {
    this.isTicked = isTicked;
    for (const [copy] of this.pairs) {
      const control = this.form.controls[copy];
      if (isTicked) {
        control.disable({ emitEvent: false });
      } else {
        control.enable({ emitEvent: false });
        control.setValue('');
      }
    }
    this.follow();
  }

  private follow(): void {
    const { controls } = this.form;
    const stale = this.pairs.filter(([copy, source]) => this.isTicked && this.seen()
      && controls[copy].value !== controls[source].value);
    if (stale.length) {
      this.form.patchValue(Object.fromEntries(stale.map(([copy, source]) => [copy, controls[source].value])));
      void this.copied();
    }
  }
}
