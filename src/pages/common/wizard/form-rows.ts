import { FormArray, FormGroup } from '@angular/forms';
import { isSame } from '../../../common/util/values';
import { Reply } from '../../../services/common/http/backend';
import { noteSource } from '../../../services/common/services/form-source';
import { isBlank } from '../../../services/common/services/form-values';

/** The mark of a row that the server is to store. */
export const TO_STORE = { operationFlag: 'A' };

/**
 * Repeated rows of a hand-written form. They stand in its group, so that the check of the form walks them too:
 *
 *     form = new FormGroup({ name: needed(), banks: new FormRows('BANK_DETAILS', bankRow) })
 *
 * What a row needs is said by its fields: `neededInRow()` when the list may stay empty, `needed()` when it may not.
 * There is always one row at least; blank ones are not sent.
 */
export class FormRows extends FormArray<FormGroup> {
  private readonly start: Reply;

  /** The heading is the key of a text. With `countsShown`, a row is filled too when it only shows something. */
  constructor(
    readonly headingKey: string, private readonly newRow: () => FormGroup, private readonly countsShown = false,
  ) {
    super([]);
    this.start = newRow().getRawValue();
    this.addBlank();
  }

  addBlank(values: Reply = {}): void {
    const row = this.newRow();
    noteSource(row, values);
    row.patchValue(values);
    // What one field needs may hang on the others.
    row.valueChanges.subscribe(() => Object.values(row.controls)
      .forEach((control) => control.updateValueAndValidity({ onlySelf: true, emitEvent: false })));
    this.push(row);
  }

  /** The only row can be emptied, but not taken away. */
  override removeAt(position: number): void {
    super.removeAt(position);
    this.markAsDirty();
    if (!this.length) {
      this.addBlank();
    }
  }

  /** Shows stored rows in the place of all others. What they lack is empty, whatever a new row starts with. */
  load(rows: Reply[]): void {
    const answers = Object.keys(this.newRow().value as Reply);
    const unanswered = Object.fromEntries(answers.map((name) => [name, '']));
    this.clear();
    (rows.length ? rows.map((values) => ({ ...unanswered, ...values })) : [{}])
      .forEach((values) => this.addBlank(values));
  }

  /** The rows that hold more than every row starts with. What can't be entered counts in rows that are locked. */
  get filled(): FormGroup[] {
    return this.controls.filter((row) => Object.entries(row.controls).some(([name, { value, enabled }]) =>
      (enabled || row.disabled || this.countsShown) && !isBlank(value) && String(value).trim() !== String(this.start[name] ?? '')));
  }

  /** What goes out: the filled rows, each with the same marks beside its fields. */
  values(marks: Reply = {}): Reply[] {
    return this.filled.map((row) => ({ ...row.getRawValue(), ...marks }));
  }
}

/** The fields of a form without its repeated rows, which most requests name differently. */
export function fieldsOf(form: FormGroup): Reply {
  return Object.fromEntries(Object.entries(form.controls).filter(([, control]) => !(control instanceof FormRows))
    .map(([name, control]) => [name, control.value]));
}

/** A record from the tile's form has names beside its choices: those of former choices go out empty. */
export function formerNames(fields: Reply, stored: Reply = {}): Reply {
  return Object.fromEntries(Object.keys(fields).filter((name) => !isSame(fields[name], stored[name]))
    .map((name) => `${name}Name`).filter((name) => !isBlank(stored[name]) && !(name in fields)).map((name) => [name, '']));
}

/**
 * What goes out of a form's fields: nothing for those that were never filled. What the citizen has emptied in a stored
 * record goes out empty, or the stored value would stay.
 */
export function sentFields(fields: Reply, stored: Reply = {}): Reply {
  const sent = Object.entries(fields).filter(([name, value]) => !isBlank(value) || !isBlank(stored[name]))
    .map(([name, value]) => [name, value ?? '']);
  return { ...Object.fromEntries(sent), ...formerNames(fields, stored) };
}

/** Boxes whose ticks the tile's form has stored in the record, as they stand now. */
export function storedTicks(ticks: Record<string, boolean>, stored: Reply = {}): Reply {
  return Object.fromEntries(Object.entries(ticks)
    .flatMap(([name, isTicked]) => [[name, isTicked ? '1' : '0'], [`${name}_boolean`, String(isTicked)]])
    .filter(([name]) => name in stored));
}
