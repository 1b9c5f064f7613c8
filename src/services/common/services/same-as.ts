import { FormGroup } from '@angular/forms';
import { isFilled, isSame } from '../../../common/util/values';

interface SameAsForm {
  readonly form: FormGroup;
  enableControl(names: string[]): void;
  disbleControl(names: string[]): void;
}

interface SameAsBox {
  copies: string[];
  sources: string[];
  /** What the copies hold, if not the same as the sources one by one. What is undefined leaves its copy as it is. */
  read?: () => unknown[];
  /** While nobody sees the box, or it is locked, the copies are on their own. */
  isAtWork?: () => boolean;
}

/**
 * A "same as" box: while it is ticked, its copies are closed and follow their sources. What is stored stays until a
 * source changes; only what it lacks comes from there at once.
 */
export class SameAs {
  /** The copies that were open before. */
  private readonly closed = new Set<string>();
  /** What the sources of a stored record held. */
  private stored?: string;

  constructor(private readonly page: SameAsForm, private readonly box: SameAsBox, public isTicked = false) {
    this.stored = isTicked ? this.held() : undefined;
    page.form.valueChanges.subscribe(() => this.follow());
    this.follow();
  }

  tick(isTicked: boolean): void {
    this.isTicked = isTicked;
    this.stored = undefined;
    if (!isTicked) {
      this.copy(this.box.copies.map(() => ''));
      // Nobody has left them empty yet.
      this.box.copies.forEach((copy) => this.page.form.controls[copy]?.markAsUntouched());
      this.page.enableControl([...this.closed]);
      this.closed.clear();
    }
    this.follow();
  }

  private follow(): void {
    const { copies, sources, isAtWork, read } = this.box;
    if (!this.isTicked || isAtWork?.() === false) {
      return;
    }
    const open = copies.filter((copy) => this.page.form.controls[copy]?.enabled);
    open.forEach((copy) => this.closed.add(copy));
    this.page.disbleControl(open);
    if (this.stored !== this.held()) {
      this.stored = undefined;
    }
    this.copy(read?.() ?? sources.map((source) => this.value(source)));
  }

  private copy(values: unknown[]): void {
    const isKept = (copy: string) => this.stored !== undefined && isFilled(this.value(copy));
    const changed = this.box.copies.map((copy, i) => [copy, values[i]] as const).filter(([copy, value]) =>
      this.page.form.controls[copy] && value !== undefined && !isSame(value, this.value(copy)) && !isKept(copy));
    if (changed.length) {
      this.page.form.patchValue(Object.fromEntries(changed));
    }
  }

  private value(name: string): unknown {
    return this.page.form.controls[name]?.value;
  }

  private held(): string {
    return this.box.sources.map((source) => String(this.value(source) ?? '')).join('\n');
  }
}
