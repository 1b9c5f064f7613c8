import { isOn, isSame } from '../../common/util/values';
import { FormPage } from '../dynamicform/form-page';
import { EMPLOYER, OWNER, SAME_AS, copyOf, employerName, ownerOf } from './people';

type BoxPage = Pick<FormPage, 'form' | 'getControlDetails' | 'enableControl' | 'disbleControl'>;

/**
 * The boxes of a form by which one person's details stand for another's: while one is ticked, the copy is closed and
 * follows. The owner of owned premises follows the employer too, until somebody else is written there.
 */
export class SameAsBoxes {
  /** What the sources of each ticked box held when it was copied last. */
  private readonly copied: Record<string, string> = {};
  /** The owner as the form has filled it in, and from which employer; what the citizen has written there stays. */
  private offeredOwner: unknown[] = [];
  private ownerFrom = '';

  constructor(private readonly page: BoxPage) {}

  private readonly optionsOf = (field: string) => this.page.getControlDetails(field)?.dropDown ?? [];

  private value(field: string): unknown {
    return this.page.form.controls[field]?.value;
  }

  /** What is locked stays as it came. */
  watch(): void {
    const { form } = this.page;
    const boxes = Object.keys(SAME_AS).filter((box) => form.controls[`${box}_boolean`]?.enabled);
    boxes.filter((box) => isOn(this.value(box))).forEach((box) => {
      this.copied[box] = this.read(SAME_AS[box][1]);
      this.page.disbleControl(SAME_AS[box][0]);
    });
    const address = this.page.getControlDetails('saveSameAsPerAdd_boolean');
    if (isOn(this.value('saveSameAsPerAdd'))) {
      this.page.disbleControl(address?.saaCopyTo ?? []);
    }
    const hasOwner = !!form.controls['premiseOwnerName']?.enabled;
    this.ownerFrom = this.read(EMPLOYER);
    this.offeredOwner = isSame(this.value('premiseOwnerName'), employerName(form.getRawValue()))
      ? OWNER.map((field) => this.value(field)) : [];
    form.valueChanges.subscribe(() => {
      boxes.filter((box) => isOn(this.value(box)) && this.copied[box] !== this.read(SAME_AS[box][1]))
        .forEach((box) => this.copy(box));
      if (hasOwner && isSame(this.value('estPropOnRent'), 0)) {
        this.followOwner();
      }
    });
  }

  /** Nobody is the same as two people: of two boxes for one person, the one that was ticked last holds. */
  tick(box: string, other?: string): void {
    const [filled] = SAME_AS[box];
    if (isOn(this.value(box))) {
      if (other) {
        this.page.form.patchValue({ [other]: '0', [`${other}_boolean`]: false });
      }
      this.copy(box);
      this.page.disbleControl(filled);
    } else {
      this.setAll(filled, ['', '', '91', '', '', '']);
      this.page.enableControl(filled);
    }
  }

  private copy(box: string): void {
    this.copied[box] = this.read(SAME_AS[box][1]);
    this.setAll(SAME_AS[box][0], copyOf(box, this.page.form.getRawValue(), this.optionsOf));
  }

  /** A field that is hidden and empty holds nothing in one way or another. */
  private read(fields: string[]): string {
    return JSON.stringify(fields.map((field) => String(this.value(field) ?? '')));
  }

  private setAll(fields: string[], values: unknown[]): void {
    fields.forEach((field, i) => {
      if (values[i] !== undefined) {
        this.page.form.controls[field].setValue(values[i]);
      }
    });
  }

  /** The citizen has said whose the premises are. */
  offerOwner(): void {
    this.ownerFrom = this.read(EMPLOYER);
    this.offeredOwner = ownerOf(this.page.form.getRawValue(), this.optionsOf);
    this.setAll(OWNER, this.offeredOwner);
  }

  private followOwner(): void {
    const isOffered = OWNER.every((field, i) => isSame(this.value(field), this.offeredOwner[i]));
    if (isOffered && this.ownerFrom !== this.read(EMPLOYER)) {
      this.offerOwner();
    }
  }
}
