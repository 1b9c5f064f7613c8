import { AbstractControl, ValidatorFn } from '@angular/forms';
import { LogUtil } from '../../../common/util/log-util';
import { isFilled, isSame } from '../../../common/util/values';
import { DropDown } from '../../../model/common/drop-down';

/**
 * The options of a field. When they could not be had, the field is tapped to ask for them once more. While they are
 * coming, nobody knows the name of what the field holds.
 */
export type Options = DropDown[] & { again?: () => Promise<unknown>; areComing?: boolean };

export function comingOptions(): Options {
  return Object.assign([], { areComing: true });
}

/** Whether the question for these options was answered, and there are none. */
export function areNone({ length, again, areComing }: Options): boolean {
  return !length && !again && !areComing;
}

/** The rules of choices that nobody can make now. */
const lifted = new WeakMap<AbstractControl, ValidatorFn | null>();

/** Nobody has to choose from an empty list: its field is asked for again when there is something to choose. */
export function askIfOffered(control: AbstractControl, options: Options): void {
  const isLifted = lifted.has(control);
  if (areNone(options) === isLifted) {
    return;
  }
  if (isLifted) {
    control.addValidators(lifted.get(control) ?? []);
    lifted.delete(control);
  } else {
    lifted.set(control, control.validator);
    control.clearValidators();
  }
  control.updateValueAndValidity({ emitEvent: false });
}

export function isAskedFor(control: AbstractControl | null | undefined): boolean {
  return !control || !lifted.has(control);
}

/** An empty list in the place of one that did not come. */
export function missingOptions(again: () => Promise<unknown>): Options {
  return Object.assign([], { again });
}

/**
 * The lists that a page offers, by the names of their fields:
 *
 *     this.offered.load('ward', () => this.common.getWardFromDB(ulbCode, zone, langId));
 *
 * Of several questions for one field only the newest counts.
 */
export class OfferedLists {
  readonly lists: Record<string, Options> = {};
  private readonly newest: Record<string, symbol> = {};
  private readonly answered = new Set<string>();

  /** `arrived` is told of every list that comes. */
  constructor(private readonly arrived?: (field: string, options: DropDown[]) => void) {}

  /**
   * Offers what the question gives. The list of a former answer goes at once: nobody shall choose from it. Gives the
   * options; nothing when they did not come, or when there is a newer question.
   */
  load(field: string, question: () => Promise<DropDown[] | undefined>): Promise<DropDown[] | undefined> {
    this.lists[field] = comingOptions();
    return this.refresh(field, question);
  }

  /** The same for a list that is probably the one that stands there: it stays until the answer comes. */
  async refresh(field: string, question: () => Promise<DropDown[] | undefined>): Promise<DropDown[] | undefined> {
    const asked = this.begin(field);
    // The answer that came with the question may only stand in the new list.
    this.lists[field] = Object.assign([...(this.lists[field] ?? [])], { areComing: true });
    let options: DropDown[] | undefined;
    try {
      options = await question();
    } catch (error) {
      LogUtil.error('a list could not be read', field, error);
    }
    if (this.newest[field] !== asked) {
      return undefined;
    }
    this.lists[field] = options ?? missingOptions(() => this.load(field, question));
    if (options) {
      this.answered.add(field);
      this.arrived?.(field, options);
    }
    return options;
  }

  /** Offers options that are known already; what was asked before changes nothing any more. */
  set(field: string, options: DropDown[]): void {
    this.begin(field);
    this.lists[field] = options;
    this.answered.add(field);
  }

  /** Whether it is known that there is nothing to choose: nobody can be asked to fill such a field. */
  hasNone(field: string): boolean {
    return this.answered.has(field) && areNone(this.lists[field]);
  }

  private begin(field: string): symbol {
    this.answered.delete(field);
    return (this.newest[field] = Symbol());
  }
}

const isUnlisted = ({ value }: AbstractControl, options: DropDown[]) =>
  isFilled(value) && !options.some(({ dropdownId }) => isSame(dropdownId, value));

/** A choice that a new list does not hold any more is emptied. */
export function dropUnlisted(control: AbstractControl, options: DropDown[] | undefined): void {
  if (options && isUnlisted(control, options)) {
    control.setValue('');
  }
}

/** Servers write 0 or -1 where nothing was chosen. */
export function isChosen(value: unknown): boolean {
  return !['', '0', '-1'].includes(String(value ?? ''));
}

/**
 * What a field starts with is no answer when its list doesn't have it: a code for "nothing chosen", or the citizen's
 * own municipality, which is given as `own`. Every other code that a list lacks stays, and the field shows it.
 */
export function dropUnchosen(control: AbstractControl | undefined, options: DropDown[], own?: string): void {
  const isAnswer = isChosen(control?.value) && !isSame(control?.value, own);
  if (control?.pristine && control.enabled && options.length && !isAnswer) {
    dropUnlisted(control, options);
  }
}
